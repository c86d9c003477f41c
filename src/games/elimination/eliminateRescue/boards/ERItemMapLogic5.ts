import { SoundMgr } from '../../../../core/services/SoundMgr';
import { Camera, type Node, type Point, type TouchEvent } from '../../../../engine';
import { runsOf } from '../model';
import { ERSwapBoard } from './ERSwapBoard';

/** Straight runs clear and the rest drop, with no refill and no second check. Line 0 is the lowest. */
export class ERItemMapLogic5 extends ERSwapBoard {
  cameraNode?: Node;
  /** Where the finger came down, in the world. */
  private startPlace: Point = { x: 0, y: 0 };

  override touchNodeStart(event: TouchEvent): void {
    const { location } = event;
    this.startPlace = this.cameraNode?.get(Camera)?.toWorld(location) ?? location;
    super.touchNodeStart(event);
  }

  checkEliminate(): void {
    const matched = runsOf(this.kinds);
    if (!matched.length) {
      this.openInput();
      return;
    }
    this.vanish(matched.map(([l, c]) => this.gridMap[l][c]));
    SoundMgr.playSound('xiaochu');
    this.scheduleOnce(() => this.resetMapInfo(), 0.3);
  }

  resetMapInfo(): void {
    this.fall('first', true);
    this.scheduleOnce(() => this.openInput(), 0.2);
  }

  protected override placeOf(l: number, c: number): Point {
    return { x: (c + 0.5 - this.row / 2) * this.blockWidth, y: (l + 0.5) * this.blockWidth };
  }
  /** While the camera sinks, the blocks move under the finger: only its own way counts. */
  protected override worldOf({ location, startLocation }: TouchEvent): Point {
    const { x, y } = this.startPlace;
    return { x: x + location.x - startLocation.x, y: y + location.y - startLocation.y };
  }
}

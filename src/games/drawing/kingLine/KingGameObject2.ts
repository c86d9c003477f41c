import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Point } from '../../../engine';
import { pop } from '../common/joining/pieces';

/** A place of the grid. It is in play where a sprout stands. */
export class KingGameObject2 extends Component {
  isDraw = false;

  get pointCanDraw(): boolean {
    return this.node.child('SprNode')?.active ?? false;
  }
  getTouchWorldPos(): Point {
    return this.node.worldPlace;
  }
  checkTouchPointInRect(world: Point): boolean {
    return this.node.holds(world);
  }

  get isInBloom(): boolean {
    return this.node.find('SprNode/flower')!.active;
  }
  bloom(): void {
    this.show(true);
    pop(this.node.child('SprNode')!);
    PlaySoundMgr.playSound('lianxian');
  }
  /** The path has been taken back. */
  onReset(): void {
    this.isDraw = false;
    this.show(false);
  }

  private show(isInBloom: boolean): void {
    this.node.find('SprNode/sprout')!.active = !isInBloom;
    this.node.find('SprNode/flower')!.active = isInBloom;
  }
}

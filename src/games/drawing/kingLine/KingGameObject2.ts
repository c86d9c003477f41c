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
    const plant = this.node.child('SprNode')!;
    plant.child('sprout')!.active = false;
    plant.child('flower')!.active = true;
    pop(plant);
    PlaySoundMgr.playSound('lianxian');
  }
}

/*
 * Measures a swipe along checkDir and, once it is long enough, slides the whole appliance away and
 * asks for a win check. A touch that starts while the plug is in is not passed on to TouchBase,
 * and a drag then ends in a refusal.
 */
import { App } from '../../../core/app/App';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { type TouchEvent, tween } from '../../../engine';
import { physics } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { isDrag } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { TouchBase } from '../../../kits/input/TouchBase';
import { refuseAt } from '../../../kits/screen/refusal';
import { PSItemLogic } from './PSItemLogic';

const ways = { Up: [0, 1], Left: [-1, 0], Down: [0, -1], Right: [1, 0] } as const;

/** On a child of an appliance: a swipe sends it out of the level, unless it is plugged in. */
export class PSTouchMoveLogic extends TouchBase {
  checkDir: keyof typeof ways = 'Right';
  checkDis = 30;

  override onTouchStart(event: TouchEvent): void {
    if (!this.node.parent!.get(PSItemLogic)!.getIsAdsorbed()) super.onTouchStart(event);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (!isDrag(event) || !this.node.parent!.get(PSItemLogic)!.getIsAdsorbed()) return;
    refuseAt(LevelRoot.inst.levelNode!, event.startLocation, '先拔下插头，再送走');
  }
  override onTouchMove({ location, startLocation }: TouchEvent): void {
    const [x, y] = ways[this.checkDir];
    // Only the part along the direction counts: for Left, a finger going from x 100 to 60 gives -1
    // * -40 = 40, which is past 30.
    const travel = x * (location.x - startLocation.x) + y * (location.y - startLocation.y);
    if (x + y > 0 ? travel < this.checkDis : travel <= this.checkDis) return;
    // Keeps a second swipe from starting another departure; the level's guide hand reads this flag
    // too.
    this.enabled = false;
    const item = this.node.parent!;
    BlockTouchUI.showUI(notYet);
    physics.enabled = false;
    tween(item)
      .by(1.5, { x: 1000 * x, y: 1000 * y })
      .call(() => {
        // The appliance must be gone before the event, because checkWin wants every appliance
        // still in the level to run.
        item.destroy();
        physics.enabled = true;
        BlockTouchUI.hide();
        App.inst.dispatchEventWith('checkGameOver');
      })
      .start();
  }
}

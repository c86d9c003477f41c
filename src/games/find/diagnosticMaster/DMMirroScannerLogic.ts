/*
 * Decides how a finding leaves the hidden layer: passing the lens over it takes it out at once, a
 * tap magnifies it first, and both ways end in takeOut.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../engine';
import type { HiddenTarget } from '../common/lens/HiddenTarget';
import { MirroScannerLogic } from '../common/lens/MirroScannerLogic';
import { DMFindNodeLogic } from './DMFindNodeLogic';

/** Takes what it finds out of the hidden layer. */
export class DMMirroScannerLogic extends MirroScannerLogic {
  override moveFind(point: Point): void {
    for (const target of this.sortInReach(point)) this.takeOut(target);
  }
  override clickDouble(event: TouchEvent): void {
    for (const target of this.tappedBy(event)) {
      // Set before the magnifying, so that a diagnosis pressed meanwhile waits for this finding.
      if (target instanceof DMFindNodeLogic) target.isUnderWay = true;
      this.magnify(target, () => this.takeOut(target));
    }
  }

  private takeOut(target: HiddenTarget): void {
    if (target.isFind) return;
    PlaySoundMgr.playSound('xiaoshi');
    // The move precedes setFind, whose tween reads endPos in the new parent's space.
    target.node.moveTo(this.endNode, 'local');
    target.node.group = 'default';
    target.setFind();
  }
}

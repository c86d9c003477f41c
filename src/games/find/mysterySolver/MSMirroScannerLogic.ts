/*
 * Handles the double tap of the lens: dusty clues are uncovered, the others magnified, and each is
 * then marked as found. Clues in between are kept in a set that the game logic reads.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { TouchEvent } from '../../../engine';
import type { HiddenTarget } from '../common/lens/HiddenTarget';
import { MirroScannerLogic } from '../common/lens/MirroScannerLogic';
import { MSFindNodeLogic } from './MSFindNodeLogic';

/** Its double tap also uncovers clues. */
export class MSMirroScannerLogic extends MirroScannerLogic {
  /** The clues that have been tapped and are about to be found. */
  readonly opening = new Set<HiddenTarget>();

  override clickDouble(event: TouchEvent): void {
    for (const clue of this.tappedBy(event)) {
      if (!clue.isFind) this.opening.add(clue);
      // The clue leaves the set before it is announced as found, so the game logic does not count
      // it twice.
      const find = () => {
        this.opening.delete(clue);
        clue.setFind();
      };
      if (clue instanceof MSFindNodeLogic && clue.isClickToShow) this.uncover(clue, find);
      else this.magnify(clue, find);
    }
  }

  private uncover(clue: MSFindNodeLogic, done: () => void): void {
    PlaySoundMgr.playSound('xiaoshi');
    clue.dropHint();
    // A second double tap within the 0.3 wait finds no dust left.
    clue.node.child('dust')?.destroy();
    clue.picture.active = true;
    this.scheduleOnce(done, 0.3);
  }
}

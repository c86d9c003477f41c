import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { TouchEvent } from '../../../engine';
import { MirroScannerLogic } from '../common/lens/MirroScannerLogic';
import { MSFindNodeLogic } from './MSFindNodeLogic';

/** Its double tap also uncovers clues. */
export class MSMirroScannerLogic extends MirroScannerLogic {
  override clickDouble(event: TouchEvent): void {
    for (const clue of this.tappedBy(event)) {
      if (clue instanceof MSFindNodeLogic && clue.isClickToShow) this.uncover(clue);
      else this.magnify(clue, () => clue.setFind());
    }
  }

  private uncover(clue: MSFindNodeLogic): void {
    PlaySoundMgr.playSound('xiaoshi');
    clue.dropHint();
    clue.node.child('dust')?.destroy();
    clue.picture.active = true;
    this.scheduleOnce(() => clue.setFind(), 0.3);
  }
}

import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { RubCtrl } from '../../../kits/input/RubCtrl';
import { type Behind, BSEventDef, type RubHandle } from './BSEventDef';

/** The mud on a cup: rubbed off, it shows whose cup that is. */
export class BSRub extends RubCtrl {
  behind!: Behind;
  /** Coarse, so that mud which is all but gone can still be seen until it opens the cup. */
  override rubOpacity = 32;

  override setFinishActionState(finished: boolean): void {
    super.setFinishActionState(finished);
    if (!finished) return;
    PlaySoundMgr.playSound('dui');
    const handle: RubHandle = { target: this.node.parent!, type: 0, data: this.behind };
    App.inst.dispatchEventWith(BSEventDef.ExecuteRubHandle, handle);
  }
}

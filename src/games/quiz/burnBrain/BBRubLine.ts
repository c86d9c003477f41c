import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node } from '../../../engine';
import { RubCtrl } from '../../../kits/input/RubCtrl';
import { BBPlayerType } from './BBDef';
import { BBGameLogic1 } from './BBGameLogic1';
import { BBLine } from './BBLine';

/** Wet paint on a line: once it is rubbed off, the pursuer's line is the player's. */
export class BBRubLine extends RubCtrl {
  override rubOpacity = 24;
  /** Shows whose the line is afterwards. */
  sign?: Node;

  override setFinishActionState(finished: boolean): void {
    super.setFinishActionState(finished);
    if (!finished) return;
    const line = this.node.get(BBLine)!;
    line.movePlayerType = BBPlayerType.自己;
    line.setSpr(BBPlayerType.自己);
    if (this.sign) this.sign.active = true;
    PlaySoundMgr.playSound('bianse');
    BBGameLogic1.inst.moves.updateFloyd([line.pair], false);
    BBGameLogic1.inst.showChoices();
  }
}

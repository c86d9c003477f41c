import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';
import { EMGameData } from './EMDef';

/** Holds the level's settings, and ends it when the table says that a hand is empty. */
export class EndgameMasterGameLogic extends PlainGameLogic {
  static inst: EndgameMasterGameLogic;

  /** False hides all option buttons at the start; the player leads either way. */
  isSelfPutPoker = true;
  clickPokerUpDis = 20;

  override onLoad(): void {
    EndgameMasterGameLogic.inst = this;
    super.onLoad();
    EMGameData.aiNoPut = true;
  }
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }
}

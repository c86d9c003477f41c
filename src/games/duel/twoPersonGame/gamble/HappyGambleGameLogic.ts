import { DuelLogic } from '../../common/turns/DuelLogic';
import { HGGameResultType, HGGameType } from './HGDef';

/** The settings of a duel at one pile. */
export class HappyGambleGameLogic extends DuelLogic {
  static inst: HappyGambleGameLogic;

  gameType = HGGameType.拿;
  resultType = HGGameResultType['拿/放完嬴'];
  /** The units are nodes that the hands carry off, not stages of one picture. */
  isHold = true;

  get lastWins(): boolean {
    return this.resultType === HGGameResultType['拿/放完嬴'];
  }

  override onLoad(): void {
    super.onLoad();
    HappyGambleGameLogic.inst = this;
  }
}

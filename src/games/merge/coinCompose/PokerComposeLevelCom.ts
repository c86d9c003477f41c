/*
 * Ties the shared merge components to this game: the level names PokerComposeSystem as its system,
 * while board and card add nothing.
 */
import { MergeBoardCom } from '../common/compose/MergeBoardCom';
import { MergeCardCom } from '../common/compose/MergeCardCom';
import { MergeLevelCom } from '../common/compose/MergeLevelCom';
import { PokerComposeSystem } from './PokerComposeSystem';

export class PokerComposeLevelCom extends MergeLevelCom {
  readonly system = PokerComposeSystem;
}
export class PokerComposeBoardCom extends MergeBoardCom {}
export class PokerComposePokerCom extends MergeCardCom {}

import { MergeBoardCom } from '../../../kits/merge/MergeBoardCom';
import { MergeCardCom } from '../../../kits/merge/MergeCardCom';
import { MergeLevelCom } from '../../../kits/merge/MergeLevelCom';
import { PokerComposeSystem } from './PokerComposeSystem';

export class PokerComposeLevelCom extends MergeLevelCom {
  readonly system = PokerComposeSystem;
}
export class PokerComposeBoardCom extends MergeBoardCom {}
export class PokerComposePokerCom extends MergeCardCom {}

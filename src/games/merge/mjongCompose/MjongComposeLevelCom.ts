/*
 * Ties the shared merge level to the tile game's system; the board and card classes add nothing to
 * their bases.
 */
import { MergeBoardCom } from '../common/compose/MergeBoardCom';
import { MergeCardCom } from '../common/compose/MergeCardCom';
import { MergeLevelCom } from '../common/compose/MergeLevelCom';
import { MjongComposeSystem } from './MjongComposeSystem';

export class MjongComposeLevelCom extends MergeLevelCom {
  readonly system = MjongComposeSystem;
}
export class MjongComposeBoardCom extends MergeBoardCom {}
export class MjongComposeMjongCom extends MergeCardCom {}

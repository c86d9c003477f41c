/*
 * Holds the settings of one duel and publishes itself as inst on load, so that other classes can
 * read them without a reference. Nothing may read inst before onLoad has run.
 */
import { Component } from '../../../../engine';
import { HGGameResultType1, HGGameType1, HGOptionType, HGPlayerType } from './HGDef1';

/** The settings of the running duel. */
export class HGGameConfig extends Component {
  static inst: HGGameConfig;

  gameType = HGGameType1.拿;
  resultType = HGGameResultType1.操作完嬴;
  optionType = HGOptionType.分多次操作;
  firstOptionPlayer = HGPlayerType.自己;
  totalNum = 0;
  noSelfFirstOptionDelay = 1.2;
  optionTimeInterval = 0.4;

  override onLoad(): void {
    HGGameConfig.inst = this;
  }
}

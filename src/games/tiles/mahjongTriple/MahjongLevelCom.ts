import { Component } from '../../../engine';
import type { DealRules, MahjongConfig } from './things';

/** Stands on the node that holds a layout's tiles. */
export class MahjongLevelCom extends Component implements DealRules {
  typeNum = 1;
  posNum = 6;
  offX = 0;
  offY = 0;
  isUseNewConfig = false;
  MahjongGroupNum: number[] = [];
  levelConfig: MahjongConfig[] = [];
  spreadOver = 0;
}

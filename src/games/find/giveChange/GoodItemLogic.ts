import { Component } from '../../../engine';
import type { GoodInfo } from './GoodsConfig';

/** An item on the counter. Its first child is where it is scanned, its second the mark of having been. */
export class GoodItemLogic extends Component {
  isSanner = false;
  private info!: GoodInfo;

  setGoodItemInfo(record: GoodInfo): void {
    this.info = record;
  }
  getGoodItemInfo(): GoodInfo {
    return this.info;
  }
}

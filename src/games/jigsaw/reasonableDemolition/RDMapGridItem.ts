/*
 * Lets a cell of the site raise a house and answer for its height. The house prefab has to be set
 * before BulidHouse is called. A cell without a house has height 0, the same as one whose house is
 * wholly gone, so callers need not tell them apart.
 */
import { Component, instantiate, type Prefab } from '../../../engine';
import { RDHouseItem } from './RDHouseItem';

/** A cell of the site, perhaps with a house. */
export class RDMapGridItem extends Component {
  houseItemPrefab!: Prefab;
  private currHouseLogic?: RDHouseItem;

  get isHide(): boolean {
    return !this.node.active;
  }
  set isHide(hidden: boolean) {
    this.node.active = !hidden;
  }

  BulidHouse(): RDHouseItem {
    this.node.add(instantiate(this.houseItemPrefab));
    this.currHouseLogic = this.node.first(RDHouseItem)!;
    return this.currHouseLogic;
  }
  getHouseLogic(): RDHouseItem | undefined {
    return this.currHouseLogic;
  }
  getHouseLayer(): number {
    return this.currHouseLogic?.getCurrHouseLayer() ?? 0;
  }
}

import { Component } from '../../../engine';

/** A cell of the map. Its first child is active where the level has a stake. */
export class CRMapItemLogic extends Component {
  /** Paved, or somebody stands here. */
  refuses = false;
  /** The player has set a stake here. */
  isPut = false;

  /** True where no stake may go. */
  getIsCanPut(): boolean {
    return this.refuses;
  }
  getIsPut(): boolean {
    return this.isPut || this.node.children[0].active;
  }
  putObstacle(): void {
    this.isPut = true;
  }
}

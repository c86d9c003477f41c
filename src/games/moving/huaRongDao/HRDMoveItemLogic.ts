import { Component } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import type { BlockFace } from '../../../kits/slideMerge/BlockFace';

/** A block: where it lies and how many cells it covers. Its node bears its name and stands at its upper left corner. */
export class HRDMoveItemLogic extends Component {
  currPos: Cell = { x: 0, y: 0 };
  itemMatix: Cell = { x: 1, y: 1 };
  /** The large block that has to leave. */
  isCC = false;
  /** What is seen of it. */
  face!: BlockFace;

  override onLoad(): void {
    this.face.settle();
  }

  getCurrPos(): Cell {
    return this.currPos;
  }
  setCurrPos({ x, y }: Cell): void {
    this.currPos = { x, y };
  }
  getItemMatix(): Cell {
    return this.itemMatix;
  }
  getIsCC(): boolean {
    return this.isCC;
  }
}

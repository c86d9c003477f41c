import { FillBoxComOld } from '../../../kits/grids/FillBoxComOld';

/** The cells of the board, line by line around its middle. */
export class HRDGridMap extends FillBoxComOld {
  _createBox(): void {
    this._createCommonBox();
    const { node, row } = this;
    node.children.forEach((cell, i) => {
      cell.x = ((i % row) + 0.5) * cell.width - node.width / 2;
      cell.y = node.height / 2 - (Math.floor(i / row) + 0.5) * cell.height;
    });
  }
}

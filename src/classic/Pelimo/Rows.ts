import { Component } from '../../engine';

/** Puts its node's children in centred rows, as even as they go. */
export class Rows extends Component {
  perRow = 3;
  width = 196;
  height = 206;

  override lateUpdate(): void {
    const { children } = this.node;
    const rows = Math.ceil(children.length / this.perRow);
    for (const [i, child] of children.entries()) {
      const row = Math.floor(i / this.perRow);
      const inRow = Math.min(this.perRow, children.length - row * this.perRow);
      child.x = this.width * ((i % this.perRow) - (inRow - 1) / 2);
      child.y = this.height * ((rows - 1) / 2 - row);
    }
  }
}

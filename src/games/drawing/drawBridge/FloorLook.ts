import { Component } from '../../../engine';

/** A floor is thinner than the place in which it feels the finger: its pictures follow the node's width. */
export class FloorLook extends Component {
  dirX = 1;
  /** The width for which the board is drawn. */
  full = 1;

  override update(): void {
    const { node } = this;
    node.child('board')!.scaleX = node.width / this.full;
    node.child('grip')!.x = this.dirX * (node.width - 70);
  }
}

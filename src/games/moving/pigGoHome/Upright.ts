import { Component } from '../../../engine';

/** Keeps a figure on its feet while its parent turns. */
export class Upright extends Component {
  override lateUpdate(): void {
    this.node.angle = -this.node.parent!.angle;
  }
}

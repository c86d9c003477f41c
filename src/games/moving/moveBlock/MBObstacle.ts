import { Component, type Point } from '../../../engine';

/** A strip of tape: the blocks under it may move only along its axis. */
export class MBObstacle extends Component {
  dir: Point = { x: 0, y: 0 };

  remove(): void {
    this.node.destroy();
  }
}

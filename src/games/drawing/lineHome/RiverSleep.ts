import { Component } from '../../../engine';
import { RiverMoveObject } from './RiverMoveObject';

/** Once its way has ended, a hunter sees nobody: it sleeps. */
export class RiverSleep extends Component {
  override update(): void {
    const { node } = this;
    if (!node.get(RiverMoveObject)?.isMoveAllWay) return;
    node.child('sight')!.active = false;
    const sleep = node.child('sleep')!;
    sleep.active = true;
    // The hunter may be mirrored; letters are not.
    sleep.scaleX = Math.sign(node.scaleX);
  }
}

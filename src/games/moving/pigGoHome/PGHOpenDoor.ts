import { Component, type Node, tween } from '../../../engine';

/** The open gate before which a queue of pigs waits. */
export class PGHOpenDoor extends Component {
  /** The two wings, each hinged at its post. */
  wings: readonly Node[] = [];
  /** Until the last pig is through. */
  wait = 0.22;

  playCloseAnimation(): void {
    for (const wing of this.wings) tween(wing).delay(this.wait).to(0.2, { angle: 0 }).start();
  }
}

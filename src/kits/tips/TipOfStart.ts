import { Component, type Node } from '../../engine';
import { stillOf } from './stillOf';

/** Draws the tip of the running level while nothing has been moved yet, and keeps it for the tip window. */
export class TipOfStart extends Component {
  paint!: () => Node;
  private static running?: TipOfStart;
  private picture?: Node;

  /** Another copy each time: the window destroys what it has shown. */
  static copy(): Node {
    const picture = TipOfStart.running?.picture;
    if (!picture) throw new Error('No level with a tip picture is running.');
    return stillOf(picture);
  }

  start(): void {
    TipOfStart.running = this;
    // Other pieces may still put something up in their first steps.
    this.scheduleOnce(() => {
      this.picture = this.paint();
    }, 0.1);
  }
  onDestroy(): void {
    if (TipOfStart.running === this) TipOfStart.running = undefined;
    this.picture?.destroy();
  }
}

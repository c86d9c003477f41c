import { Component, type Node } from '../../engine';
import { stillOf } from './stillOf';

/** Draws the tip of the running level while nothing has been moved yet, and keeps it for the tip window. */
export class TipOfStart extends Component {
  paint!: () => Node;
  /** Other pieces may still put something up in their first steps. */
  delay = 0.1;
  private static running?: TipOfStart;
  private picture?: Node;

  /** Another copy each time: the window destroys what it has shown. */
  static copy(): Node {
    if (!TipOfStart.running) throw new Error('No level with a tip picture is running.');
    return stillOf(TipOfStart.running.draw());
  }

  override onLoad(): void {
    TipOfStart.running = this;
  }
  override start(): void {
    if (this.delay) this.scheduleOnce(() => this.draw(), this.delay);
  }
  /** At the end of the first step: a timer would come after the next step's touches. */
  override lateUpdate(): void {
    if (!this.delay) this.draw();
  }
  override onDestroy(): void {
    if (TipOfStart.running === this) TipOfStart.running = undefined;
    this.picture?.destroy();
  }

  /** Once; earlier than planned for a player who asks at once. */
  private draw(): Node {
    this.picture ??= this.paint();
    return this.picture;
  }
}

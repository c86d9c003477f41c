import { Component, ease, stopTweens, tween } from '../engine';

/** Grows a little and shrinks again, for as long as it is seen. */
export class Breathe extends Component {
  onEnable(): void {
    this.node.scale = 1;
    tween(this.node).to(0.5, { scale: 1.08 }, ease.smooth).to(0.5, { scale: 1 }, ease.smooth).forever().start();
  }
  onDisable(): void {
    stopTweens(this.node);
  }
}

/*
 * Switches a pillar's glow on with a short shrinking tween and a sound, and off at once; while it
 * glows, a further onLight does nothing, so neither starts again.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, stopTweens, tween } from '../../../engine';

/** A pillar, which glows while the arm lies round it. */
export class LTColumn extends Component {
  light!: Node;

  onLight(): void {
    if (this.light.active) return;
    this.light.active = true;
    stopTweens(this.light);
    tween(this.light).set({ scale: 1.6 }).to(0.2, { scale: 1 }, ease.quadOut).start();
    PlaySoundMgr.playSound('xuanzhong');
  }
  cancelLight(): void {
    this.light.active = false;
  }
}

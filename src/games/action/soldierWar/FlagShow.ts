import { Component, ease, type Node, tween } from '../../../engine';

/** Where a foe has been beaten his fence falls, and the hero's flag rises: the way through is free. */
export class FlagShow extends Component {
  foe!: Node;
  fence!: Node;
  flag!: Node;
  /** The ground in the hero's colour. */
  taken!: Node;

  override update(): void {
    if (this.foe.active) return;
    tween(this.fence).to(0.2, { opacity: 0, scale: 1.12 }).start();
    for (const one of [this.taken, this.flag]) one.active = true;
    tween(this.taken).set({ opacity: 0 }).to(0.2, { opacity: 255 }).start();
    tween(this.flag).set({ scaleY: 0.2 }).to(0.26, { scaleY: 1 }, ease.backOut).start();
    this.enabled = false;
  }
}

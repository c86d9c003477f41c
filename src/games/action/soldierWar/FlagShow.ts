import { Component, ease, type Node, tween } from '../../../engine';

/** Raises the hero's flag where a foe has been beaten. */
export class FlagShow extends Component {
  foe!: Node;
  /** In the hero's colour, over the foe's place. */
  taken!: Node;

  update(): void {
    if (this.foe.active) return;
    this.taken.active = true;
    tween(this.taken).set({ scaleY: 0.7 }).to(0.26, { scaleY: 1 }, ease.backOut).start();
    this.enabled = false;
  }
}

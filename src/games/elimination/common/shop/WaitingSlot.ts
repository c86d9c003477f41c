import { Component, ease, type Node, tween } from '../../../../engine';

/** A place in which a piece waits; its child "lock" shows while it is shut. */
export class WaitingSlot extends Component {
  get isLock(): boolean {
    return this.node.child('lock')!.active;
  }
  set isLock(value: boolean) {
    this.node.child('lock')!.active = value;
    if (!value) tween(this.node).set({ scale: 1.3 }).to(0.3, { scale: 1 }, ease.backOut).start();
  }
}

/** Shows that the row is what lost the stage. */
export function alarm(row: Node): void {
  tween(row).to(0.12, { scale: 1.05, color: '#FF8C9C' }).to(0.18, { scale: 1, color: '#FFFFFF' }).repeat(3).start();
}

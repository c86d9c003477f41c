import { Component, ease, type Node, tween } from '../../../../engine';
import { sayLocked } from '../../../../kits/screen/refusal';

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

/** Whoever taps a place that is shut hears which key opens it. */
export function explainLocks(board: Node): void {
  for (const { node } of board.all(WaitingSlot))
    node.child('lock')!.on('start', (event) => sayLocked(board, node, false, event, '加一格'), board);
}

/** Shows that the row is what lost the stage. */
export function alarm(row: Node): void {
  tween(row).to(0.12, { scale: 1.05, color: '#FF8C9C' }).to(0.18, { scale: 1, color: '#FFFFFF' }).repeat(3).start();
}

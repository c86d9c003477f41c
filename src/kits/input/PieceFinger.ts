import type { Node, TouchEvent } from '../../engine';

/**
 * One finger for a board: while it is on a piece, no piece hears another. Each piece has one of these. It differs from
 * a shared `FirstFinger` in that pieces may lie in each other, and that they need not know each other.
 */
export class PieceFinger {
  /** Of the piece on which a finger has come down last. */
  private static last?: PieceFinger;
  private id?: number;
  private node?: Node;

  /** `isShared`: several fingers work its piece, so one that joins in has no turn of its own. */
  constructor(private readonly isShared = false) {}

  /** Ask once for every event. */
  leads(event: TouchEvent): boolean {
    const { type, id, touches, currentTarget } = event;
    if (type === 'start') {
      const last = PieceFinger.last;
      // A finger may have gone without a word, as when its node was hidden.
      const first = last?.node?.activeInTree ? last.id : undefined;
      if (first !== id && touches.some((finger) => finger.id === first)) {
        if (!this.isShared && !last?.isShared) event.wait();
        return false;
      }
      PieceFinger.last = this;
      this.id = id;
      this.node = currentTarget;
      return true;
    }
    if (id !== this.id) return false;
    if (type !== 'move') this.id = undefined;
    return true;
  }
  /** The piece hears nothing more of its finger, and others may be taken. */
  letGo(): void {
    this.id = undefined;
  }
}

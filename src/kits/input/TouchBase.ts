import { Component, type TouchEvent } from '../../engine';

/**
 * The base of touchable pieces: hears its own node's touches, and moves only while one is down. While one finger is on
 * a piece, no piece hears another.
 */
export abstract class TouchBase extends Component {
  /** The piece that a finger has come down on last. */
  private static held?: TouchBase;

  /** For pinches and for games of two players. */
  protected hearsAllFingers = false;
  private heldBy?: number;

  onLoad(): void {
    this.node.on('start', this.hearStart, this);
    this.node.on('end', this.hearEnd, this);
    this.node.on('cancel', this.hearEnd, this);
  }
  /** For good: enabling it again does not bring the listeners back. */
  onDisable(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
    if (TouchBase.held === this) TouchBase.held = undefined;
  }

  /** Without this call of the base a subclass refuses the touch: no moves follow. */
  onTouchStart(_event: TouchEvent): void {
    this.node.on('move', this.hearMove, this);
  }
  onTouchMove(_event: TouchEvent): void {}
  onTouchEnd(_event: TouchEvent): void {
    this.node.off('move', this.hearMove, this);
  }

  private hearStart(event: TouchEvent): void {
    if (!this.hearsAllFingers) {
      // A finger may have gone without a word, as when its node was hidden.
      const first = TouchBase.held?.on ? TouchBase.held.heldBy : undefined;
      if (first !== event.id && event.touches.some(({ id }) => id === first)) return;
      TouchBase.held = this;
      this.heldBy = event.id;
    }
    this.onTouchStart(event);
  }
  private hearMove(event: TouchEvent): void {
    if (this.hearsAllFingers || event.id === this.heldBy) this.onTouchMove(event);
  }
  private hearEnd(event: TouchEvent): void {
    if (!this.hearsAllFingers && event.id !== this.heldBy) return;
    this.heldBy = undefined;
    this.onTouchEnd(event);
  }
}

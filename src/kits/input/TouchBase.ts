import { Component, type TouchEvent } from '../../engine';
import { PieceFinger } from './PieceFinger';

/** The base of touchable pieces: hears its own node's touches, one finger on a board, and moves only while it is down. */
export abstract class TouchBase extends Component {
  /** For pinches and for games of two players. */
  protected hearsAllFingers = false;
  protected readonly pieceFinger = new PieceFinger();

  override onLoad(): void {
    this.listen();
  }
  /** For good: enabling it again does not bring the listeners back. */
  override onDisable(): void {
    this.stopListening();
  }
  protected listen(): void {
    this.node.on('start', this.hearStart, this);
    this.node.on('end', this.hearEnd, this);
    this.node.on('cancel', this.hearEnd, this);
  }
  /** Also ends what is under way. */
  protected stopListening(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
    this.pieceFinger.letGo();
  }

  /** Without this call of the base a subclass refuses the touch: no moves follow. */
  onTouchStart(_event: TouchEvent): void {
    this.node.on('move', this.hearMove, this);
  }
  onTouchMove(_event: TouchEvent): void {}
  onTouchEnd(_event: TouchEvent): void {
    this.node.off('move', this.hearMove, this);
  }

  private isHeard(event: TouchEvent): boolean {
    return this.hearsAllFingers || this.pieceFinger.leads(event);
  }
  protected hearStart(event: TouchEvent): void {
    if (this.isHeard(event)) this.onTouchStart(event);
  }
  private hearMove(event: TouchEvent): void {
    if (this.isHeard(event)) this.onTouchMove(event);
  }
  protected hearEnd(event: TouchEvent): void {
    if (this.isHeard(event)) this.onTouchEnd(event);
  }
}

import { Component, type Type } from '../../../engine';

interface Piece {
  onUpdate?(dt: number): void;
}

/** Keeps the pieces of one kind below its node, and drives them. */
export abstract class FFMgrBase<P extends Component & Piece> extends Component {
  ctrls: P[] = [];
  protected abstract readonly pieceType: Type<P>;

  get childNum(): number {
    return this.ctrls.length;
  }
  getChildAt(i: number): P {
    return this.ctrls[i];
  }

  override onLoad(): void {
    this.ctrls = this.node.all(this.pieceType);
  }
  onUpdate(dt: number): void {
    for (const piece of this.ctrls) piece.onUpdate?.(dt);
  }
}

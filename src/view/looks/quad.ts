import { Sprite } from 'pixi.js';

/** A quad whose place is worked out by its owner every frame, which spares the way over position, angle and skew. */
export class Quad extends Sprite {
  /** Maps the texture's pixels to the parent's space, both with y down. */
  place(a: number, b: number, c: number, d: number, tx: number, ty: number): void {
    this.localTransform.set(a, b, c, d, tx, ty);
    this._onUpdate();
  }

  updateLocalTransform(): void {}
}

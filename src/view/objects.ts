import { Container, Sprite } from 'pixi.js';

/**
 * Objects whose place is written as a matrix (y down, as in PixiJS). That spares the way over position, angle, scale
 * and skew, which costs more than all else when thousands move.
 */
export interface Placed extends Container {
  place(a: number, b: number, c: number, d: number, tx: number, ty: number): void;
}

function place(this: Container, a: number, b: number, c: number, d: number, tx: number, ty: number): void {
  const matrix = this.localTransform;
  matrix.a = a;
  matrix.b = b;
  matrix.c = c;
  matrix.d = d;
  matrix.tx = tx;
  matrix.ty = ty;
  this._onUpdate();
}

export class Holder extends Container implements Placed {
  declare place: typeof place;
  override updateLocalTransform(): void {}
}

export class Quad extends Sprite implements Placed {
  declare place: typeof place;
  override updateLocalTransform(): void {}
}
Holder.prototype.place = place;
Quad.prototype.place = place;

/** Gives a container these children in this order. PixiJS's own sorting would keep the order for good. */
export function putInOrder(container: Container, objects: readonly Container[]): void {
  const { children } = container;
  if (children.length === objects.length && objects.every((object, i) => object === children[i])) return;
  const wanted = new Set(objects);
  for (let i = children.length - 1; i >= 0; i--) if (!wanted.has(children[i])) container.removeChild(children[i]);
  for (const object of objects) if (object.parent !== container) container.addChild(object);
  objects.forEach((object, i) => {
    children[i] = object;
  });
  const group = container.renderGroup ?? container.parentRenderGroup;
  if (group) group.structureDidChange = true;
}

import { type Container, Matrix as PixiMatrix } from 'pixi.js';
import { type Matrix, multiply } from '../engine/matrix';

const turned = new PixiMatrix();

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

/** Places an object by matrices with y up: first its own, then the one it is seen through. */
export function placeThrough(lens: Matrix, local: Matrix, object: Container, kx: number, ky: number): void {
  const { a, b, c, d, tx, ty } = multiply(lens, local);
  turned.set(a * kx, -b * kx, -c * ky, d * ky, tx, -ty);
  object.setFromMatrix(turned);
}

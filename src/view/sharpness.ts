import type { Container } from 'pixi.js';
import type { Node } from '../engine/node';

/**
 * The scale to paint with, so that things are never drawn enlarged. It comes in steps of √2 from the stage's own scale:
 * what stands still at scale 1 meets the pixels exactly, and what grows for a moment is not painted anew each time.
 */
export function paintScale(needed: number, stageScale: number): number {
  const steps = Math.ceil(2 * Math.log2(needed / stageScale / 1.13));
  return stageScale * 2 ** (Math.max(-6, Math.min(6, steps)) / 2);
}

/** Pixels of the screen for each unit of a node that has not been drawn yet. */
export function expectedScale(node: Node, stageScale: number): number {
  let scale = 1;
  for (let at: Node | undefined = node; at; at = at.parent) scale *= Math.max(Math.abs(at.scaleX), Math.abs(at.scaleY));
  // What grows out of nothing will soon be large.
  return stageScale * Math.max(0.5, scale);
}

/** Pixels of the screen for each unit of an object's own space, as it was last drawn. */
export function shownScale(object: Container): number {
  const { a, b, c, d } = object.relativeGroupTransform;
  const group = object.parentRenderGroup?.worldTransform;
  const outer = group ? Math.sqrt(group.a * group.a + group.b * group.b) : 1;
  return outer * Math.sqrt(Math.max(a * a + b * b, c * c + d * d));
}

/** Whether something painted for `painted` pixels a unit should be painted again for `shown`. */
export const isUnsharp = (shown: number, painted: number) =>
  shown > painted * 1.14 || (shown > 0 && shown < painted * 0.4);

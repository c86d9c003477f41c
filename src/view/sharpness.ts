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
  for (let at: Node | undefined = node; at; at = at.parent) {
    const own = Math.max(Math.abs(at.scaleX), Math.abs(at.scaleY));
    // What pops up is small only for a moment.
    scale *= at.tweens?.some(({ done }) => !done) ? Math.max(1, own) : own;
  }
  // What grows out of nothing will soon be large.
  return stageScale * (scale < growing ? 1 : Math.max(0.5, scale));
}

/** Nothing stays as small as this. */
const growing = 0.1;
/** Shown much smaller than they were painted when they were last looked at; most of these only pop up or vanish. */
const small = new WeakSet<Container>();

/** Pixels of the screen for each unit of an object's own space, as it was last drawn. */
function shownScale(object: Container): number {
  const { a, b, c, d } = object.relativeGroupTransform;
  const group = object.parentRenderGroup?.worldTransform;
  const outer = group ? Math.sqrt(group.a * group.a + group.b * group.b) : 1;
  return outer * Math.sqrt(Math.max(a * a + b * b, c * c + d * d));
}

/**
 * The scale to paint anew with what was painted for `asked` pixels a unit, if that is worth it: when it is shown larger
 * or much smaller, or when the stage itself has another scale (`anew`). `unit` is a picture's unit in the object's space.
 */
export function betterScale(
  object: Container,
  unit: number,
  asked: number,
  stageScale: number,
  anew: boolean,
): number | undefined {
  const shown = shownScale(object) * unit;
  const isSmall = shown < asked * 0.4;
  const wasSmall = small.has(object);
  if (isSmall !== wasSmall) small[isSmall ? 'add' : 'delete'](object);
  if (!shown || (!anew && shown <= asked * 1.14 && !(isSmall && wasSmall))) return undefined;
  const scale = paintScale(shown, stageScale);
  return scale === asked ? undefined : scale;
}

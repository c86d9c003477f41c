import type { Container } from 'pixi.js';
import type { Node } from '../engine/node';

/**
 * The scale to paint with, so that things are never drawn enlarged. It comes in steps of √2 from the stage's own scale:
 * what stands still at scale 1 meets the pixels exactly, and what grows for a moment is not painted anew each time.
 */
function paintScale(needed: number, stageScale: number): number {
  const steps = Math.ceil(2 * Math.log2(needed / stageScale / 1.13));
  return stageScale * 2 ** (Math.max(-6, Math.min(6, steps)) / 2);
}

/** One for the width of a picture, one for its height. */
export type Sides = readonly [x: number, y: number];

/**
 * The same for a picture that may be stretched: it is painted larger only the way in which it is shown larger. Where that
 * saves little, one painting for both ways serves more of those who show it.
 */
function paintScales([x, y]: Sides, stageScale: number): Sides {
  const scales = [paintScale(x, stageScale), paintScale(y, stageScale)] as const;
  const larger = Math.max(...scales);
  return Math.min(...scales) * 1.5 > larger ? [larger, larger] : scales;
}

/** What is squeezed flat is so for a moment only: cards turn over, bars fill. */
const unsqueezed = ([x, y]: Sides, full: number): Sides => [
  Math.max(x, Math.min(full, y)),
  Math.max(y, Math.min(full, x)),
];

/** The scales to paint with what a node will show, `stretch` times as large. */
export const firstScales = (node: Node, stageScale: number, stretch?: Sides): Sides =>
  paintScales(expectedScales(node, stageScale, stretch), stageScale);

/** For what is painted alike both ways. */
export const larger = (scales: Sides): number => Math.max(...scales);

/** Pixels of the screen for each unit of a picture that has not been drawn yet. */
function expectedScales(node: Node, stageScale: number, stretch: Sides = [1, 1]): Sides {
  let [x, y] = [1, 1];
  let isTurned = false;
  for (let at: Node | undefined = node; at; at = at.parent) {
    // What pops up is small only for a moment.
    const least = at.tweens?.some(({ done }) => !done) ? 1 : 0;
    const own = [at.scaleX, at.scaleY].map((scale) => Math.max(least, Math.abs(at.growsTo ?? scale)));
    const larger = Math.max(...own);
    x *= isTurned ? larger : own[0];
    y *= isTurned ? larger : own[1];
    isTurned ||= at.angle % 180 !== 0;
  }
  const larger = Math.max(x, y);
  // What grows out of nothing will soon be large.
  if (larger < growing) x = y = 1;
  else if (larger < 0.5) [x, y] = [(x * 0.5) / larger, (y * 0.5) / larger];
  const [wide, high] = unsqueezed([x, y], 1);
  const sides = unsqueezed([wide * Math.abs(stretch[0]), high * Math.abs(stretch[1])], 1);
  return [stageScale * sides[0], stageScale * sides[1]];
}

/** Whether it grows or shrinks just now, to a scale that it has been painted for. */
export function isGrowing(node: Node): boolean {
  for (let at: Node | undefined = node; at; at = at.parent) if (at.growsTo !== undefined) return true;
  return false;
}

/** What is shown at a smaller scale than this has just begun to grow: nothing stays so small. */
const growing = 0.1;
/** Shown much smaller than they were painted when they were last looked at; most of these only pop up or vanish. */
const small = new WeakSet<Container>();

/** Pixels of the screen for each unit of an object's own space, as it was last drawn. */
function shownScales(object: Container): Sides {
  const { a, b, c, d } = object.relativeGroupTransform;
  const group = object.parentRenderGroup?.worldTransform;
  const outer = group ? Math.sqrt(group.a * group.a + group.b * group.b) : 1;
  return [outer * Math.sqrt(a * a + b * b), outer * Math.sqrt(c * c + d * d)];
}

/**
 * The scales to paint anew with what was painted for `asked` pixels a unit, if that is worth it: when it is shown larger
 * or much smaller, or when the stage itself has another scale (`anew`). `unit` is a picture's unit in the object's space.
 */
export function betterScales(
  object: Container,
  asked: Sides,
  stageScale: number,
  anew: boolean,
  unit: Sides = [1, 1],
): Sides | undefined {
  const scales = shownScales(object);
  const shown = [scales[0] * unit[0], scales[1] * unit[1]] as const;
  const isLarge = shown[0] > asked[0] * 1.14 || shown[1] > asked[1] * 1.14;
  const isSmall = shown[0] < asked[0] * 0.4 && shown[1] < asked[1] * 0.4;
  const wasSmall = small.has(object);
  if (isSmall !== wasSmall) small[isSmall ? 'add' : 'delete'](object);
  if (!(shown[0] || shown[1]) || !(anew || isLarge || (isSmall && wasSmall))) return undefined;
  const [x, y] = unsqueezed(shown, stageScale);
  // What has only grown one way may be squeezed the other way just now.
  const keeps = isLarge && !anew;
  const wanted = keeps ? ([Math.max(x, asked[0]), Math.max(y, asked[1])] as const) : ([x, y] as const);
  const better = paintScales(wanted, stageScale);
  return better[0] === asked[0] && better[1] === asked[1] ? undefined : better;
}

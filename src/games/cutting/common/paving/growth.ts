/*
 * Sets plants along the fixed land of a level and lays strips of growth on the upper edges of a
 * fallen piece. The two jobs share no state: each works from the corners it is handed, y up, and
 * returns new nodes that its caller must put into the tree. Only the plants involve chance, and
 * all of it comes from one generator started with the caller's seed.
 */
import blossom from '~icons/fluent-emoji-flat/blossom?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import evergreen from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import seedling from '~icons/fluent-emoji-flat/seedling?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { at, chance, drawing } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { type GroundKind, grassTop } from '../../../../art/things/ground';
import { type Node, type Point, pictureNode } from '../../../../engine';
import { signedArea } from '../../../../engine/geometry';
import type { PavingLevel } from './level';
import { type CountryName, tread } from './look';

/**
 * In a drawing y runs down and the foot is at 0. The art sits 4 lower than the middle of its box:
 * at size 84 its centre is at -38, not -42.
 */
const plant = (name: string, raw: string, size: number, angle = 0) =>
  drawing(`growth ${name}`, [-size / 2, -size, size, size], () =>
    at(0, -size / 2 + 4, placed(raw, 0, 0, size), 1, angle),
  );

/** What stands by the wayside. */
const growing = {
  canyon: () => [plant('cactus', cactus, 84), plant('rock', rock, 54), plant('blossom', blossom, 44)],
  noon: () => [plant('tulip', tulip, 64), plant('sunflower', sunflower, 78), plant('seedling', seedling, 46)],
  desert: () => [plant('cactus', cactus, 84), plant('rock', rock, 54)],
  snow: () => [plant('fir', evergreen, 96), plant('snowman', snowman, 78)],
  dusk: () => [plant('mushroom', mushroom, 56), plant('fir', evergreen, 96), plant('rock', rock, 54)],
  candy: () => [plant('lollipop', lollipop, 84, 45), plant('tulip', tulip, 64)],
} as const satisfies Record<CountryName, () => unknown>;

/** Room that whoever sets out, and the goal, have to themselves. */
const apart = 82;
const step = 88;

/** Plants along the way, but not down in its gaps; the same level always has the same ones. */
export function growth({ land, soils, country, from, to, aim }: PavingLevel, seed: number): Node[] {
  const random = chance(seed);
  const kinds = growing[country]();
  const [taken, lowest] = [[from[0], to[0]], Math.min(from[1], to[1])];
  // Drops the first and last corner, the two at the bottom. An outline that began elsewhere would
  // lose part of its top here.
  const top = land[0].slice(1, -1);
  /** Nothing stands where ground may land. */
  const isBelow = (x: number) =>
    soils.some(({ outline }) => {
      const xs = outline.map(([x]) => x);
      return x > Math.min(...xs) - 20 && x < Math.max(...xs) + 20;
    });
  /** A ball would seem to be stopped by it. */
  const isOnBallsWay = (x: number) =>
    (aim === 'golf' || aim === 'football') && Math.sign(x - from[0]) !== Math.sign(x - to[0]);
  return top.slice(1).flatMap(([right, y], i) => {
    const [left, before] = top[i];
    // Walls and slopes differ in height from end to end. A gap's floor is level but lies below
    // both ends of the way: -300 against -200, say.
    if (y !== before || y < lowest) return [];
    const plants: Node[] = [];
    for (let x = Math.max(left, -375) + 34 + 20 * random(); x < Math.min(right, 375) - 30; x += step + 50 * random()) {
      const isFree = !isBelow(x) && !isOnBallsWay(x) && taken.every((one) => Math.abs(one - x) > apart);
      // The dice are thrown only for a free place, so one more draw, or one moved, changes the
      // plants after it.
      if (isFree && random() < 0.75)
        plants.push(
          pictureNode('plant', kinds[Math.floor(kinds.length * random())], { x, y: y - 4, anchor: [0.5, 0] }),
        );
    }
    return plants;
  });
}

/** What grows over the upper edges of a fallen piece; sand stays bare. */
export function turf(outline: readonly Point[], turned: number, kind: GroundKind): Node[] {
  if (kind !== 'soil' && kind !== 'snow' && kind !== 'cake') return [];
  // Clockwise with y up, an upper edge runs from left to right. Swapping the corners otherwise
  // keeps undersides near 180 degrees, where the test below drops them.
  const isClockwise = signedArea(outline) < 0;
  return outline.flatMap((corner, i) => {
    const next = outline[(i + 1) % outline.length];
    const [left, right] = isClockwise ? [corner, next] : [next, corner];
    const length = Math.hypot(right.x - left.x, right.y - left.y);
    const angle = (Math.atan2(right.y - left.y, right.x - left.x) * 180) / Math.PI;
    if (length < 40 || Math.abs(angle + turned) > 50) return [];
    const strip = grassTop(10 * Math.round(length / 10), kind);
    // Its edge runs 24 below its top.
    const anchor = [0, 1 - (24 - tread) / strip.height] as const;
    // The anchor is 24 - 9 = 15 below the strip's top, so the drawn edge ends up 9 below the solid
    // one, as on the land.
    return [pictureNode('turf', strip, { ...left, angle, anchor })];
  });
}

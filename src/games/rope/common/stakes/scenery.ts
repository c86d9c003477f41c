/*
 * Draws two rows of landmarks and plants to suit a kind of ground, one for above the yard and one
 * for below. The ground selects three pictures, `row` stands them on a fixed list of places, and
 * `scenery` puts both drawings under one node. Within a row y grows downward, while the nodes that
 * carry the rows are placed with y upward.
 */
import castle from '~icons/fluent-emoji-flat/castle?raw';
import moon from '~icons/fluent-emoji-flat/crescent-moon?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import island from '~icons/fluent-emoji-flat/desert-island?raw';
import dolphin from '~icons/fluent-emoji-flat/dolphin?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import house from '~icons/fluent-emoji-flat/house-with-garden?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import snowflake from '~icons/fluent-emoji-flat/snowflake?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import fish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { ink } from '../../../../art/drawing/palette';
import { drawing, faded, oval } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import type { Ground } from '../../../../art/scenery/seasons';
import { type Node, node, pictureNode } from '../../../../engine';

/** A landmark, what stands around it, and something small. */
const sets: Record<Ground, readonly [string, string, string]> = {
  meadow: [house, tree, tulip],
  beach: [island, sailboat, fish],
  autumn: [hut, sunflower, mushroom],
  snow: [snowman, fir, snowflake],
  dusk: [castle, tent, star],
};
/** What takes the landmark's place on the far side. */
const far: Partial<Record<Ground, string>> = { beach: dolphin, dusk: moon };

/**
 * `what` is an index into a set: 0 the landmark, 1 what stands around it, 2 something small.
 * `foot` is the y of its lower edge, so [1, -300, 60, 130] is centred at y = 60 - 65 = -5.
 */
type Place = readonly [what: 0 | 1 | 2, x: number, foot: number, size: number];

/** The middle stays free for a counter. */
const above: Place[] = [
  [1, -300, 60, 130],
  [2, -195, 56, 60],
  [2, 180, 60, 54],
  [0, 285, 60, 130],
];
/** Between and above the keys. */
const below: Place[] = [
  [2, -310, -30, 62],
  [1, -190, -10, 130],
  [1, 175, 10, 140],
  [2, 305, -35, 66],
  [0, -10, 70, 200],
  [2, -145, 95, 60],
  [2, 140, 110, 54],
];

/**
 * `things` must have an entry for each index that `places` uses. Places are drawn in their order,
 * so a later thing covers an earlier one where they meet.
 */
function row(name: string, things: readonly string[], places: readonly Place[]) {
  // The shadow comes first so that the thing stands on it; it scales along, at size 130 about 109
  // wide and 23 high.
  const stand = ([what, x, foot, size]: Place) =>
    oval(x, foot - 0.05 * size, 0.42 * size, 0.09 * size, ink, faded(0.13)) +
    placed(things[what], x, foot - size / 2, size);
  return drawing(`stakes scenery ${name}`, [-375, -150, 750, 300], () => places.map(stand).join(''), 0);
}

/** What stands beyond the hedges, where a tall screen has room that the yard is too wide to use. */
export function scenery(ground: Ground): Node {
  // Only the landmark of the upper row is replaced: a beach shows the dolphin above and the island
  // below. A ground without an entry in `far`, such as the meadow, shows its landmark in both
  // rows.
  const [landmark, ...rest] = sets[ground];
  return node('scenery', {}, [
    pictureNode('above', row(`${ground} above`, [far[ground] ?? landmark, ...rest], above), { y: 575 }),
    pictureNode('below', row(`${ground} below`, sets[ground], below), { y: -655 }),
  ]);
}

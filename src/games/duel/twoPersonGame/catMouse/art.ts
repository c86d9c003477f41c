/*
 * Draws the board of a chase between hunters and a runner: floors, ways, places, exits and the
 * rings shown on places. The table of casts supplies figures, names, bait, floors and rug colours,
 * and waysPicture combines a board's graph with the bait of one cast. Places are named by their
 * index throughout, so links and exits mean nothing without the list of places they belong to. On
 * the board y grows upwards, in the pictures downwards, which is why each y is negated when a
 * place is drawn.
 */
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import moneyBag from '~icons/fluent-emoji-flat/money-bag?raw';
import { ink, material, night, tone, white } from '../../../../art/drawing/palette';
import { area, at, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { cat, dog, mouse, policeman, rabbit, raccoon } from '../../../../art/figures/cast';
import { groundPicture } from '../../../../art/scenery/beyond';
import type { Link } from '../../../../kits/graphs/links';
import type { Spot } from '../../../../kits/replay/solution';

/** Floorboards. */
const parquet = (width: number, height: number) =>
  drawing(
    `twoPersonGame parquet ${width}×${height}`,
    [0, 0, width, height],
    () => {
      // The count is rounded up so that a part of a board still covers the last strip. The upright
      // joint moves on by 290 per row and wraps at the width: at 750 it lies at 130, 420, 710,
      // then 250.
      const boards = Array.from({ length: Math.ceil(height / 110) }, (_, i) => {
        const joint = `M0 ${110 * i}H${width}M${(130 + 290 * i) % width} ${110 * i}v110`;
        return (
          rect(0, 110 * i, width, 110, 0, i % 2 ? material.woodHi : '#EDB880') +
          line(joint, material.woodGrain, 4, faded(0.6))
        );
      });
      return boards.join('');
    },
    0,
  );
/**
 * Third argument for groundPicture; its cover answers false whatever it is asked.
 */
const nothing = { name: 'catMouse', cover: () => false };

/** Who plays where, what lures the runner, and the colours of the ways. */
export const casts = {
  cats: {
    hunter: cat,
    runner: mouse,
    WName: '小猫',
    DName: '老鼠',
    bait: cheese,
    // Ignores the seed, unlike the floors of the other casts, but is called in the same way.
    floor: () => parquet,
    cloths: ['teal', 'grape', 'sky'],
  },
  dogs: {
    hunter: dog,
    runner: rabbit,
    WName: '猎狗',
    DName: '兔子',
    bait: carrot,
    // Odd seeds give autumn, even ones beach. catMouseLevel passes number % 4, so number 3 gives
    // autumn and number 6, as seed 2, beach.
    floor: (seed: number) => groundPicture(seed % 2 ? 'autumn' : 'beach', seed, nothing),
    cloths: ['leaf', 'teal'],
  },
  police: {
    hunter: policeman,
    runner: raccoon,
    WName: '警察',
    DName: '小偷',
    bait: moneyBag,
    floor: (seed: number) => groundPicture(seed % 2 ? 'snow' : 'meadow', seed, nothing),
    cloths: ['orange', 'pink'],
  },
} as const;
/**
 * Derived from the table, but levelFor in plans.ts lists the names itself, so a new cast must be
 * added there as well.
 */
export type Cast = keyof typeof casts;

/**
 * A board as a graph. The numbers in the links are indices into places, and the exits have entries
 * there too.
 */
export interface Ways {
  places: readonly Spot[];
  links: readonly Link[];
  /** Ways that only the runner fits through. */
  tunnels?: readonly Link[];
  /** Ways that only the hunters know. */
  planks?: readonly Link[];
  /** Each from the place in front to the exit. */
  exits: readonly Link[];
}

/**
 * Painted from back to front: shadow, lip, face. The lip lies 9 lower than the face and so shows
 * as a rim below it.
 */
const stone = (face: string, lip: string) =>
  oval(0, 14, 62, 44, ink, faded(0.16)) + oval(0, 9, 60, 42, lip) + oval(0, 0, 60, 42, face);

/**
 * The bait comes last, or the dark opening would cover it.
 */
const burrow = (bait: string) =>
  [
    oval(0, 22, 92, 30, ink, faded(0.16)),
    area('M-80 26V-6A80 80 0 0 1 80-6V26Q0 44-80 26Z', tone.berry.lip),
    area('M-72 24V-8A72 72 0 0 1 72-8V24Q0 40-72 24Z', tone.berry.base),
    area('M-52 29V-6A52 54 0 0 1 52-6V29Q0 38-52 29Z', night),
    placed(bait, 0, -6, 66),
  ].join('');

/**
 * Round caps would add half the stroke, 11, to both ends of each dash and close the gaps of 13.
 */
const slats = (path: string) => line(path, tone.sky.base, 22, 'stroke-dasharray="5 13" stroke-linecap="butt"');

/** The places with their ways. Red is where the runner gets away; dark dashes are its own ways, blue bridges the hunters'. */
export const waysPicture = (name: string, { places, links, tunnels = [], planks = [], exits }: Ways, cast: Cast) =>
  drawing(`twoPersonGame ways ${name}`, [-375, -660, 750, 1320], () => {
    // One stroke per link in a single path: places [10, 20] and [30, -40] give "M10 -20L30 40". An
    // empty list gives an empty path.
    const path = (list: readonly Link[]) =>
      list.map((link) => `M${link.map((p) => `${places[p][0]} ${-places[p][1]}`).join('L')}`).join('');
    // Exits are tested first and get the burrow with the bait; then the place in front of one gets
    // the red stone, and the others a white one.
    const look = (p: number) => {
      if (exits.some(([, exit]) => exit === p)) return burrow(casts[cast].bait);
      return exits.some(([front]) => front === p) ? stone('#FFD0D6', tone.berry.base) : stone(white, tone.paper.lip);
    };
    // Later entries cover earlier ones: the places come last so that they hide the ends of the
    // ways.
    return [
      at(0, 6, line(path(links), ink, 28, faded(0.18))),
      line(path(links), tone.paper.base, 26),
      tunnels.length ? line(path(tunnels), night, 13, 'stroke-dasharray="6 22"') : '',
      planks.length
        ? line(path(planks), tone.sky.lip, 32) + line(path(planks), tone.sky.hi, 22) + slats(path(planks))
        : '',
      line(path(exits), tone.berry.base, 26),
      line(path(exits), white, 8, 'stroke-dasharray="1 20"'),
      ...places.map(([x, y], p) => at(x, -y, look(p))),
    ].join('');
  });

/**
 * With half its stroke the ring reaches 69.5 to either side, just within the box's 70. A wider
 * ring needs a wider box.
 */
export const marker = () =>
  drawing(
    'twoPersonGame marker',
    [-70, -52, 140, 104],
    () =>
      oval(0, 2, 66, 48, tone.sun.hi, `stroke="${tone.sun.lip}" stroke-width="7"`) +
      area('M-12-26H12V-4H28L0 24L-28-4H-12Z', tone.sun.lip),
  );
export const chosenRing = () =>
  drawing('twoPersonGame chosen', [-70, -52, 140, 104], () =>
    oval(0, 2, 66, 48, tone.sky.hi, `stroke="${tone.sky.lip}" stroke-width="8"`),
  );

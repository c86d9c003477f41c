/*
 * Draws all that is seen in the harbour: water, islands, sights, ships, arrows and wakes. The
 * coast number picks colours and sights from one table, while a ship's string of turns picks its
 * hull colour and the arrow on its deck. Each drawing's name carries whatever its content depends
 * on, so two different pictures don't share a name. Sizes of land come from the harbour's own
 * measures.
 */
import blossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fountain from '~icons/fluent-emoji-flat/fountain?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import cottage from '~icons/fluent-emoji-flat/house-with-garden?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import castle from '~icons/fluent-emoji-flat/japanese-castle?raw';
import maple from '~icons/fluent-emoji-flat/maple-leaf?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import seal from '~icons/fluent-emoji-flat/seal?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, drawing, faded, fall, line, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import type { Picture } from '../../../engine';
import { channelWidth, pitch } from './harbour';

/** Water from top to bottom; land's face, rim and side; what stands on it. */
export const coasts = [
  {
    water: ['#4FC3F2', '#2A9FDB'],
    land: ['#B9EC94', '#FFF3D2', '#C9A877'],
    sights: [tree, cottage, tree, fountain, house],
  },
  { water: ['#35D0D0', '#14A9BD'], land: ['#FFE2A0', '#FFF3D2', '#DDA85C'], sights: [palm, hut, palm, shell, palm] },
  { water: ['#4C9BE0', '#2F74C4'], land: ['#E6F4FF', '#FFFFFF', '#8FC6EC'], sights: [fir, penguin, fir, seal, house] },
  { water: ['#43B5C4', '#2B8AA8'], land: ['#F7D28A', '#FBE9C4', '#B9824F'], sights: [fir, maple, tent, fir, cottage] },
  {
    water: ['#2F6FA8', '#1F4580'],
    land: ['#F6D9F0', '#FFF5FB', '#B08AC4'],
    sights: [blossom, castle, tree, house, tree],
  },
] as const;

export const water = (coast: number) => (w: number, h: number) =>
  drawing(
    `commandChannel/water ${coast} ${w}×${h}`,
    [0, 0, w, h],
    () => {
      // The ripples draw on a source made from the coast number. Each is a pair of small waves, 28
      // wide, starting at a whole unit.
      const random = chance(coast);
      const ripples = Array.from(
        { length: 150 },
        () => `M${Math.round(w * random())} ${Math.round(h * random())}q7 6 14 0q7 6 14 0`,
      );
      return (
        fall('sea', ...coasts[coast].water) +
        rect(0, 0, w, h, 0, 'url(#sea)') +
        line(ripples.join(''), white, 3, faded(0.3))
      );
    },
    0,
  );

/** A block of land between four channels. */
export function island(coast: number): Picture {
  const [face, rim, side] = coasts[coast].land;
  // A pitch of 200 less a channel of 88 leaves 112. The layers go from foam up to the face, and
  // the rim ends at 105 while the side reaches 115, so 10 units of side show below as the land's
  // height.
  const size = pitch - channelWidth;
  return drawing(`commandChannel/island ${coast}`, [0, 0, size, size], () =>
    [
      rect(-5, -3, size + 10, size + 12, 32, white, faded(0.3)),
      rect(0, 6, size, size - 3, 28, side),
      rect(0, 0, size, size - 7, 28, rim),
      rect(7, 7, size - 14, size - 21, 22, face),
    ].join(''),
  );
}

/**
 * The index may run past the list and wraps around: with five sights, index 7 shows the one at 2.
 */
export function sight(coast: number, index: number): Picture {
  const { sights } = coasts[coast];
  return emoji(`commandChannel/sight ${coast} ${index % sights.length}`, sights[index % sights.length], 64);
}

/** Ships that steer alike at the start have one colour. */
const hullTones: Record<string, ToneName> = { '': 'leaf', L: 'berry', R: 'orange', LL: 'grape', RR: 'grape' };

/** From above, bow up, with a clear deck for its arrow. */
export function shipPicture(turns: string): Picture {
  // Strings missing from the table, such as LR, become pink. The picture is named by colour, not
  // by turns, so LL and RR share one.
  const name = hullTones[turns] ?? 'pink';
  const t = tone[name];
  // One outline serves for shadow, white edge, lip and deck, at scales 1.08, 1, 0.92 and 0.82; the
  // larger ones must be drawn first or they would cover the rest.
  const shape = 'M0-69C24-56 38-36 38-8V46Q38 66 18 66H-18Q-38 66-38 46V-8C-38-36-24-56 0-69z';
  return drawing(`commandChannel/ship ${name}`, [-38, -68, 76, 136], () =>
    [
      at(0, 0, area(shape, ink), 1.08, 0, faded(0.2)),
      area(shape, white),
      at(0, 0, area(shape, t.lip), 0.92),
      at(0, 1, area(shape, t.base), 0.82),
      line('M-18-38Q-12-48 0-55Q12-48 18-38', t.hi, 4),
      rect(-22, 42, 44, 21, 8, t.deep),
      rect(-22, 39, 44, 20, 8, white),
      rect(-16, 42, 32, 8, 4, tone.sky.hi),
    ].join(''),
  );
}

/** The rest of a ship's course in small, for a first turn to the left. */
const courses: Record<string, string> = {
  '': 'M0 26V-32M-14-18L0-33L14-18',
  L: 'M14 26V0q0-12-12-12H-21M-9-25L-22-12L-9 1',
  LL: 'M18 26V-14a15 15 0 0 0-30 0V15M-23 4L-12 16L-1 4',
  LR: 'M17 28V12q0-8-8-8H-3q-8 0-8-8V-31M-22-20L-11-32L0-20',
};

/**
 * Takes at most two turns, since the table lists no longer course. An empty string has no first
 * letter, so it gives the straight arrow.
 */
export function arrowPicture(turns: string): Picture {
  const isRight = turns[0] === 'R';
  // A first turn to the right uses the mirrored course: RL is looked up as LR and then flipped
  // from side to side. A change to a left course therefore changes its right twin too.
  const d = courses[isRight ? turns.replace(/./g, (turn) => (turn === 'R' ? 'L' : 'R')) : turns];
  return drawing(`commandChannel/arrow ${turns}`, [-32, -40, 64, 80], () => {
    // The dark line is 4 wider than the white one, which leaves an edge of 2 on either side.
    const arrow = line(d, ink, 13, faded(0.3)) + line(d, white, 9);
    return isRight ? `<g transform="scale(-1 1)">${arrow}</g>` : arrow;
  });
}

/**
 * The frame starts at y 0 and the strokes run down from there, spreading from 22 to 36 on each
 * side, as fits a ship drawn bow up.
 */
export const wake = (): Picture =>
  drawing('commandChannel/wake', [-40, 0, 80, 70], () =>
    line('M-22 4Q-26 30-36 50M22 4Q26 30 36 50M0 10v24M-10 46v8M10 52v10', white, 7, faded(0.7)),
  );

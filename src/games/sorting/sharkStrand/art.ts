/*
 * Draws everything that the shark game shows and hands it to the packing kit as one `looks`
 * object. A kind, counted from 1, picks a sign, and the sign gives the colours of the shark, the
 * flag and the hull, so that a shark and its boat match. The sharks are made once when the module
 * loads; boats and shores are put together when the kit asks for them. Within each drawing, later
 * shapes cover earlier ones, so the order of the lists matters.
 */
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import sail from '~icons/fluent-emoji-flat/sailboat?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  fall,
  light,
  line,
  lit,
  oval,
  rect,
} from '../../../art/drawing/shapes';
import { whole } from '../../../art/figures/build/whole';
import { cat } from '../../../art/figures/cast/cat';
import { frog } from '../../../art/figures/cast/frog';
import { polarBear } from '../../../art/figures/cast/polarBear';
import { afloat } from '../../../art/figures/motions';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { PackingLooks } from '../../../kits/packingGrid/PackingDef';
import { band, below, boxPart, litTile, row, sky, standing } from '../../../kits/packingGrid/scenery';

/** The colours and signs of the seven kinds. */
const signs = [5, 0, 2, 3, 6, 7, 1];

/** A plump shark that rears up and looks right, with its sign on its flank. */
function sharkMarkup(sign: number): string {
  // Tail and fin come first, so that the body hides where they join it. The shark is drawn lying
  // level and only tilted at the end, by 28 degrees with the nose up.
  const t = kindTones(sign);
  // Used twice: filled as the body, and as the edge that clips the white belly, whose own shape
  // reaches down to 40, below the body. The clip's name carries the sign, so that each kind has
  // its own.
  const body = 'M50-6C44-26 20-33-2-28C-22-24-32-8-38 4C-28 22-10 29 10 28C32 27 46 14 50-6z';
  const shark = [
    area('M-16-22Q-16-44-22-52Q4-48 14-27zM-32-2Q-40-20-54-24Q-50-6-47 4Q-52 14-52 28Q-38 22-30 10z', t.lip),
    area(body, t.base),
    clipped(`shark${sign}`, area(body, white), area('M54-4Q24-2 12 10Q-6 22-34 16V40H54z', white)),
    area('M16 8Q32 8 44 2Q38 20 26 19Q19 17 16 8z', t.deep),
    area('M19 8l4 7l4-7l5 6l3-8l4 4l3-7z', white),
    area('M-10 16Q-12 32-18 38Q2 36 6 18z', t.lip),
    disc(24, -12, 8, white),
    disc(26, -12, 5, ink),
    disc(27.5, -14, 1.7, white),
    at(-7, -5, kindSign(sign, 22)),
  ].join('');
  return `<svg viewBox="0 0 100 100">${at(51, 54, shark, 0.96, -28)}</svg>`;
}
/**
 * In the order of `signs`, so kind 1 is at index 0 and has sign 5.
 */
const sharks = signs.map((sign) => whole(`sharkStrand shark ${sign}`, sharkMarkup(sign), { kind: afloat }));

/**
 * One entry for each theme; `themes` takes its number from here, so a new shore needs no other
 * change in this file.
 */
const shores = [
  { time: 'day', sea: ['#2A9FDB', '#7FE3EE'], sand: '#FBE3AE' },
  { time: 'dawn', sea: ['#5FA8E8', '#A9EEE4'], sand: '#FFE6CC' },
  { time: 'dusk', sea: ['#5C7FD0', '#8FD6DD'], sand: '#F6CE96' },
  { time: 'night', sea: ['#27418F', '#4FA5CC'], sand: '#CDBBB0' },
] as const;

/**
 * Paints from back to front: sky, sea, waves, island, pier and beach. The waves are scattered by a
 * remainder instead of by chance, so a theme looks the same each time: wave 1 lies 67 below the
 * top one, wave 2 134, and wave 3 only 11, as 201 wraps at 190.
 */
function scenery(theme: number): string {
  const { time, sea, sand } = shores[theme];
  // One edge of the beach with all that lies below it; every second scallop sits 6 lower. The
  // white one is laid first and the sand 12 lower, which leaves a rim of foam.
  const surf = (y: number, fill: string) => row(110, (x, i) => oval(x, y + 6 * (i % 2), 74, 24, fill)) + below(y, fill);
  return [
    sky(time),
    fall('sea', ...sea),
    band(-450, -160, 'url(#sea)'),
    row(120, (x, i) => line(`M${x} ${-420 + ((i * 67) % 190)}q12 10 24 0q12 10 24 0`, white, 4, faded(0.45))),
    oval(-250, -442, 84, 18, sand),
    standing([palm, -252, -444, 104], [sail, 70, -424, 44]),
    ...[180, 270, 360, 450].map((x) => rect(x, -384, 14, 36, 5, material.woodLip)),
    rect(160, -394, 600, 18, 6, material.woodHi),
    surf(-186, white),
    surf(-174, sand),
  ].join('');
}

/**
 * The kit's view of this game. Kinds start at 1, because 0 is `SharkType.None`, hence the `kind -
 * 1` in the lookups.
 */
export const looks: PackingLooks = {
  piece: (kind) => ({ figure: sharks[kind - 1], scale: 1, y: -42 }),
  // The hull has a higher `zIndex` than the wake and the mast, so it covers the lower part of what
  // sits in the boat. The wake has one name for all kinds, as no colour of the kind goes into it;
  // mast and hull carry the kind in theirs.
  box(kind) {
    const sign = signs[kind - 1];
    const t = kindTones(sign);
    return [
      boxPart('wake', 'sharkStrand wake', [-270, 20, 120, 50], () =>
        [
          [-180, 24],
          [-218, 17],
          [-250, 10],
        ]
          .map(([x, r]) => disc(x, 66 - r, r, white, faded(0.85)))
          .join(''),
      ),
      boxPart('back', `sharkStrand mast ${kind}`, [-170, -120, 350, 130], () =>
        [
          rect(-160, -64, 282, 74, 14, material.waterHi, `stroke="${white}" stroke-width="6"`),
          line('M138 0V-112', material.woodLip, 7),
          area('M141-114h42l-12 19l12 19h-42z', t.base),
        ].join(''),
      ),
      boxPart(
        'front',
        `sharkStrand boat ${kind}`,
        [-186, -24, 384, 100],
        () =>
          [
            light(t),
            area('M-174-4H110Q160-6 192-20Q176 46 122 62H-144Q-170 40-174-4z', lit(t)),
            line('M-174-4H110Q160-6 190-19', white, 11),
            ...[-110, -20, 70].map((x) => at(x, 28, disc(0, 0, 20, t.lip) + kindSign(sign, 26))),
            line(`M-170 62${'q20 12 40 0'.repeat(8)}`, white, 9, faded(0.9)),
          ].join(''),
        { zIndex: 1 },
      ),
    ];
  },
  seats: [-112, -20, 72].map((x) => ({ x, y: 40 })),
  seatScale: 1,
  lane: { x: 112, y: 326, scale: 0.8 },
  // Thirty ripples, six across and five down. Number 8, for example, is in column 2 of row 1: a
  // third of the width plus 16 across, and 1.88 fifths of the height down.
  ground: (width, height) =>
    drawing('sharkStrand flat', [0, 0, width, height], () =>
      [
        rect(-12, -8, width + 24, height + 14, 46, '#C98F4A', faded(0.22)),
        ...Array.from({ length: 30 }, (_, i) =>
          line(
            `M${((i % 6) * width) / 6 + 16} ${((Math.floor(i / 6) + 0.88) * height) / 5}q15 8 30 0t30 0`,
            '#B9803F',
            4,
            faded(0.3),
          ),
        ),
      ].join(''),
    ),
  slot: drawing('sharkStrand ring', [-46, -46, 92, 92], () =>
    [
      disc(0, 5, 45, ink, faded(0.15)),
      disc(0, 0, 37, material.water, `stroke="${white}" stroke-width="16"`),
      ...[45, 135, 225, 315].map((angle) => at(0, 0, rect(-11, -45, 22, 17, 3, tone.berry.base), 1, angle)),
    ].join(''),
  ),
  marker: litTile('#D2F4FF', white, 36),
  scenery,
  themes: shores.length,
  hosts: [polarBear, cat, frog].map((guard) => guard.with({ dress: ['stripes'] })),
};

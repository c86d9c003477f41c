/*
 * Paints foods as vector pictures from an outline and a finish. `foodPicture` looks both up in
 * `foods`, lets `lookOf` turn the finish into a `Look`, and stacks body colour, inner markup and
 * rims inside a clip of the outline. Markup is drawn in the outline's own units, and only the
 * finished face is scaled by radius / 100 and turned. Scattered toppings come from `strewer`,
 * which keeps them off the rim. The line round cut pieces takes its colour from the same looks
 * through `rimOf`.
 */
import { type Tones, tone, white } from '../../../../art/drawing/palette';
import {
  area,
  at,
  chance,
  clipped,
  dashes,
  disc,
  drawing,
  faded,
  line,
  oval,
  polygon,
  rect,
  star,
} from '../../../../art/drawing/shapes';
import type { Picture } from '../../../../engine';
import { distanceToSegment, pointInPolygon } from '../../../../engine/geometry';
import { type Corner, type Finish, foods, type Served } from './foods';

/** Markup at places that keep `apart` from each other and `inset` from the rim. */
type Strew = (apart: number, inset: number, thing: (i: number) => string) => string;

/**
 * At least one rim is needed, as `rimOf` takes the colour of the first. Reaches must grow from
 * entry to entry: rims are painted in reverse, so a wider one listed earlier would cover those
 * after it.
 */
interface Look {
  body: string;
  /** From the outside inwards: colour and how far in it reaches. */
  rims: readonly (readonly [string, number])[];
  inner: (strew: Strew) => string;
}

/**
 * Nine by nine cells with the middle one at the origin, so centres run from -4 to 4 steps: ±96 at
 * step 24, ±136 at step 34. What lies past the outline is clipped later.
 */
const grid = (step: number, cell: string) =>
  Array.from({ length: 81 }, (_, i) => at(((i % 9) - 4) * step, (Math.floor(i / 9) - 4) * step, cell)).join('');
const ring = (count: number, thing: string) =>
  Array.from({ length: count }, (_, i) => at(0, 0, thing, 1, (360 * i) / count)).join('');
const dough = [
  ['#B9712F', 2],
  ['#E9A957', 8],
] as const;
const sprinkles = [white, tone.sun.hi, tone.sky.hi, white, tone.berry.lip];

const iced = ({ hi, base }: Tones): Look => ({
  body: base,
  rims: [
    ['#B9712F', 2],
    ['#E9A957', 6],
    [hi, 8.5],
  ],
  // One in four is a white dot, the rest are sprinkles. Four and five share no factor, so the mix
  // repeats only after 20 spots.
  inner: (strew) =>
    strew(15, 12, (i) => (i % 4 ? rect(-4.5, -1.5, 9, 3, 1.5, sprinkles[i % 5]) : disc(0, 0, 2.8, white))),
});

const salami =
  disc(0, 1, 13, '#A82D2D') +
  disc(0, 0, 12.5, '#E04B42') +
  disc(-4, -3, 2, '#FF9C8A') +
  disc(5, 1, 1.6, '#FF9C8A') +
  disc(-1, 6, 1.4, '#FF9C8A');
const basil = area('M-9 0Q0-9 9 0Q0 9-9 0z', tone.leaf.base) + line('M-6 0H6', tone.leaf.lip, 1);
const olive = disc(0, 0, 5.5, '#4B3A55') + disc(0, 0, 2.2, '#FFD873');
const strawberry =
  area('M0 12C-13 4-12-9 0-8C12-9 13 4 0 12z', tone.berry.base) +
  at(0, -8, area(star(5, 6.5, 2.6), tone.leaf.base)) +
  [-4, 0, 4].map((x) => disc(x, x ? 0 : 5, 0.9, '#FFE9A8')).join('');

/**
 * `lookOf` takes a finish missing here for a tone. `Partial` and the cast there keep the compiler
 * silent, so a new finish that is no tone needs an entry, or `iced` gets undefined and throws.
 */
const looks: Partial<Record<Finish, Look>> = {
  pizza: {
    body: '#FFD873',
    rims: [dough[0], ['#EDAE5C', 11], ['#E2553E', 15]],
    // Salami stands twice in the cycle of four, so about half the toppings are salami. They keep
    // apart from each other only and may lie on the pale blobs, which a separate call places.
    inner: (strew) =>
      strew(30, 18, () => oval(0, 0, 13, 8, '#FFE9A6')) + strew(25, 26, (i) => [salami, basil, salami, olive][i % 4]),
  },
  melon: {
    body: '#FB5A6A',
    rims: [
      ['#128A48', 5],
      ['#7CD36B', 9],
      ['#F4FBD9', 14],
      ['#FF8E94', 18],
    ],
    inner: (strew) => strew(24, 26, () => area('M0-5Q6 3 0 5Q-6 3 0-5z', '#4B2438') + disc(-1, 1, 0.9, white)),
  },
  cheese: {
    body: '#FFD34F',
    rims: [
      ['#E8890C', 3],
      ['#FFE58A', 6],
    ],
    // Scales run 0.5, 0.72, 0.94 and 1.16, so the largest hole has radius 11.6. Two of those need
    // 23.2, less than the 29 between spots, so holes don't overlap.
    inner: (strew) =>
      strew(29, 10, (i) => at(0, 0, disc(0, 0, 10, '#E89F1C') + disc(1.2, 1.6, 8, '#F5B72E'), 0.5 + (i % 4) * 0.22)),
  },
  chocolate: {
    body: '#5E3420',
    rims: [['#452313', 3]],
    inner: () =>
      grid(
        34,
        rect(-15, -15, 30, 30, 3, '#A56A48') + area('M15-14V15H-14z', '#6E3F26') + rect(-11, -11, 22, 22, 2, '#8A5234'),
      ),
  },
  waffle: {
    body: '#F5C06A',
    rims: [dough[0], ['#F5C06A', 7]],
    inner: (strew) =>
      grid(24, rect(-8, -8, 16, 16, 3, '#C9802F') + rect(-6, -5, 14, 13, 3, '#E2A04A')) +
      strew(56, 16, (i) => (i % 2 ? strawberry : disc(0, 0, 7, tone.navy.base) + disc(-2, -2, 2, tone.navy.hi))),
  },
  citrus: {
    body: '#FFF3D0',
    rims: [['#F07812', 7]],
    // Ten segments stand 36° apart. Each has its outer corners at atan(23 / 78), about 16.4° to
    // either side, which leaves some 3° of pale body between neighbours.
    inner: () =>
      ring(10, area('M0-9L-23-78Q0-90 23-78z', '#FFA52E') + line('M-7-62l-2-10M7-54l2-12M0-32v-10', '#FFCB70', 3)),
  },
  kiwi: {
    body: '#8FD13F',
    rims: [
      ['#8A5E34', 4],
      ['#6FB52C', 10],
    ],
    inner: () =>
      line(dashes(24, 30, 72), '#BDE873', 3) +
      oval(0, 0, 27, 22, '#F3F9CF') +
      ring(18, oval(0, -36, 1.9, 4, '#33301F')),
  },
  cake: {
    body: '#FFF1F3',
    rims: [
      ['#E0679F', 2.5],
      ['#FF9FCB', 11],
      [white, 15],
    ],
    inner: (strew) =>
      strew(13, 18, (i) => disc(0, 0, 1.8, [tone.pink.base, tone.sun.base, tone.sky.hi][i % 3])) +
      strew(35, 27, () => strawberry),
  },
  salmon: {
    body: '#FF8A5C',
    rims: [['#C9553A', 3]],
    // The head and tail patches reach x ±110, past the outline, and the clip gives them the shape
    // of the fish.
    inner: () =>
      [-28, -10, 8, 26].map((x) => line(`M${x - 12}-52q32 52 0 104`, '#FFD9C2', 4)).join('') +
      area('M-110-70H-56Q-30 0-56 70H-110zM58-70H110V70H58z', '#7FB4DB') +
      line('M68-8l22-22M68 8l22 22', '#5A8FBD', 3) +
      disc(-70, -9, 8, white) +
      disc(-71, -9, 4.5, '#3B2B5C'),
  },
  ham: {
    body: '#EE6F7B',
    rims: [
      ['#A8402F', 3],
      ['#FFE6DA', 9],
    ],
    inner: (strew) =>
      strew(21, 15, (i) => (i % 2 ? line('M-7 0q4-5 7 0t7 0', '#FFC9C4', 2.4) : disc(0, 0, 3, '#FFD9D2'))),
  },
  mooncake: {
    body: '#E0973E',
    rims: [
      ['#9C5A1E', 3],
      ['#F3B964', 9],
    ],
    inner: () =>
      disc(0, 0, 68, '#B9712F') +
      disc(0, 0, 63, '#EBA94F') +
      ring(8, area('M0-16Q-22-40 0-58Q22-40 0-16z', '#B9712F') + area('M0-22Q-14-40 0-52Q14-40 0-22z', '#FBCF85')) +
      disc(0, 0, 13, '#B9712F') +
      disc(0, 0, 9, '#FBCF85'),
  },
  gold: {
    body: tone.sun.base,
    rims: [
      [tone.sun.lip, 4],
      [tone.sun.hi, 11],
      ['#F2A616', 13],
    ],
    inner: (strew) =>
      line('M-70 90L10-90M-36 90L44-90', tone.sun.hi, 13, faded(0.7)) +
      strew(48, 22, () => area(star(4, 9, 2.4), white)),
  },
  jade: {
    body: '#4FCB9B',
    rims: [
      ['#12806A', 3],
      ['#A5EFD0', 8],
    ],
    inner: (strew) =>
      strew(30, 16, () => line('M-12 0q6-9 12 0t12 0', '#2FAE84', 4)) +
      line('M-42 34Q-44 8-24-18', white, 6, faded(0.7)),
  },
};

const lookOf = (finish: Finish): Look => looks[finish] ?? iced(tone[finish as keyof typeof tone]);

/**
 * Each call of the returned function starts with no spots, so spacing holds within one call. The
 * random sequence is shared, though: a call added or moved in an `inner` shifts whatever is strewn
 * after it.
 */
function strewer(outline: readonly Corner[]): Strew {
  const points = outline.map(([x, y]) => ({ x, y }));
  const random = chance(outline.length);
  return (apart, inset, thing) => {
    const spots: { x: number; y: number }[] = [];
    // The number of tries is fixed, so a narrow or full outline ends with few spots or none
    // instead of looping on.
    for (let i = 0; i < 500; i++) {
      const spot = { x: 200 * random() - 100, y: 200 * random() - 100 };
      if (spots.some(({ x, y }) => Math.hypot(x - spot.x, y - spot.y) < apart) || !pointInPolygon(spot, points))
        continue;
      // For the first corner `at(-1)` gives the last one, which brings in the closing edge.
      if (points.every((a, k) => distanceToSegment(spot, a, points.at(k - 1)!) > inset)) spots.push(spot);
    }
    return spots.map(({ x, y }, i) => at(x, y, thing(i), 1, 120 * random() - 60)).join('');
  };
}

/** The colour of the line round its pieces. */
export const rimOf = ({ food }: Served): string => lookOf(foods[food][1]).rims[0][0];

/** Square, and large enough for the food however it is turned. */
export function foodPicture({ food, radius, turn = 0 }: Omit<Served, 'at'>): Picture {
  const [outline, finish] = foods[food];
  // Radius 100 gives 106, or 136 for a turned food, whose corners can swing out past its upright
  // bounds.
  const half = Math.ceil(radius * (turn ? 1.36 : 1.06));
  const paint = () => {
    const { body, rims, inner } = lookOf(finish);
    const d = polygon(outline);
    // A stroke, unlike a fill, doesn't close an open path: without the z the edge from the last
    // corner to the first would lack its rims.
    const closed = /z$/i.test(d) ? d : `${d}z`;
    // A stroke lies half on each side of its path and the clip removes the outer half, hence twice
    // the reach. Pizza gets widths 30, 22 and 4 in that order, each narrower line leaving a band
    // of the one before.
    const edges = [...rims].reverse().map(([colour, reach]) => line(closed, colour, 2 * reach));
    const face = area(d, body) + inner(strewer(outline)) + edges.join('');
    return at(0, 0, clipped('food', area(d, white), face), radius / 100, turn);
  };
  // The key names the values the painting depends on; a further one that changes the picture
  // belongs in it too.
  return drawing(`kitchen ${food} ${radius} ${turn}`, [-half, -half, 2 * half, 2 * half], paint, 0);
}

export const coloursOf = (served: Served) => ({ body: lookOf(foods[served.food][1]).body, rim: rimOf(served) });

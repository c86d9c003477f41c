/*
 * Turns what a board is made of into pictures: homes, mats, obstacles, prizes, a hunter's sight
 * and the ways of strangers. Small helpers return SVG markup as strings, and `drawing` takes the
 * joined strings with a name and a box; what comes first in a string lies at the back.
 * `thingPicture` is the way in for obstacles: it reads the half size, picks a helper by kind and
 * lets tables keyed by `Ground` choose emoji or colours. Where size or season changes the markup,
 * the name carries it, so that different pictures don't share one.
 */
import brownMushroom from '~icons/fluent-emoji-flat/brown-mushroom?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import deciduousTree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import duck from '~icons/fluent-emoji-flat/duck?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import pencil from '~icons/fluent-emoji-flat/pencil?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import swan from '~icons/fluent-emoji-flat/swan?raw';
import wood from '~icons/fluent-emoji-flat/wood?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import {
  bear,
  type CastFigure,
  cat,
  cow,
  dog,
  fox,
  frog,
  hamster,
  hedgehog,
  koala,
  lion,
  monkey,
  mouse,
  panda,
  pig,
  prince,
  princess,
  rabbit,
  raccoon,
  sheep,
  tiger,
  turtle,
  wolf,
} from '../../../art/figures/cast';
import { type Ground, grounds, recoloured } from '../../../art/scenery/seasons';
import { house } from '../../../art/things/houses';
import { wayLook } from '../../../art/things/lines';
import { pond, rock } from '../../../art/things/nature';
import { crate } from '../../../art/things/wood';
import type { Color, Picture } from '../../../engine';
import { halfSize, type Thing } from './things';

/** Everyone who goes home, in the colour of their line and their roof. */
export const animals = {
  cat: { figure: cat, colour: 'orange' },
  pig: { figure: pig, colour: 'pink' },
  dog: { figure: dog, colour: 'sky' },
  rabbit: { figure: rabbit, colour: 'grape' },
  frog: { figure: frog, colour: 'leaf' },
  panda: { figure: panda, colour: 'navy' },
  monkey: { figure: monkey, colour: 'cocoa' },
  sheep: { figure: sheep, colour: 'teal' },
  cow: { figure: cow, colour: 'berry' },
  fox: { figure: fox, colour: 'orange' },
  tiger: { figure: tiger, colour: 'sun' },
  bear: { figure: bear, colour: 'cocoa' },
  koala: { figure: koala, colour: 'grape' },
  lion: { figure: lion, colour: 'sun' },
  hamster: { figure: hamster, colour: 'berry' },
  mouse: { figure: mouse, colour: 'sky' },
  raccoon: { figure: raccoon, colour: 'navy' },
} as const satisfies Record<string, { figure: CastFigure; colour: ToneName }>;
/**
 * Follows the keys of `animals`: an entry added there is at once a valid `who` for `home`, `mat`
 * and the drafts.
 */
export type Animal = keyof typeof animals;

/** Those who go their own way, and whom the frog turns into and goes to. */
export const others = { turtle, hedgehog, wolf, prince, princess } as const satisfies Record<string, CastFigure>;

/** The strokes of a drawn way, by the colour that the rules know. */
export const lineLooks = new Map(
  Object.values(animals).map(({ colour }): [Color, ReturnType<typeof wayLook>] => [tone[colour].base, wayLook(colour)]),
);

/**
 * Picks the part named 'head' out of a figure and gives its markup, or an empty string for a
 * figure without such a part.
 */
const headOf = ({ parts }: CastFigure) => parts.find(({ name }) => name === 'head')?.picture.svg() ?? '';

/**
 * Tones repeat, cat and fox both being orange, so the head is handed over as well as the colour.
 */
export function home(who: Animal, scale: number): Picture {
  const { figure, colour } = animals[who];
  return house(who, headOf(figure), colour, false, scale);
}

/** The mat on which a friend waits. */
export function mat(who: Animal): Picture {
  const { hi, base, lip } = tone[animals[who].colour];
  // Nothing but the tone changes this markup, so its base colour is name enough, and cat and fox
  // share a mat. The lip lies 5 lower and shows as the front edge; the smaller ovals on top make
  // the rings.
  return drawing(`mat ${base}`, [-70, -26, 140, 52], () =>
    [oval(0, 5, 70, 24, lip), oval(0, 0, 70, 24, base), oval(0, 0, 56, 17, hi), oval(0, 0, 42, 11, base)].join(''),
  );
}

// ── Things in the way ──

const trees: Record<Ground, string> = {
  meadow: deciduousTree,
  beach: palmTree,
  autumn: deciduousTree.replaceAll('#44911b', '#EE7B2D'),
  snow: evergreenTree,
  dusk: evergreenTree,
};

/**
 * The bush gets its look here. Keyed by `Ground`, so a new ground without a plant fails the type
 * check.
 */
const plants: Record<Ground, string> = {
  meadow: sunflower,
  beach: cactus,
  autumn: brownMushroom,
  snow: snowman,
  dusk: sunflower,
};

/**
 * The shadow's middle lies at 0.93 of the size and its half height is 0.07, so it ends at the
 * lower edge of the box: for a tree of 132 it reaches from about 114 to 132.
 */
const standing = (name: string, raw: string, size: number) =>
  drawing(`${name} ${size}`, [0, 0, size, size], () =>
    [
      oval(size / 2, 0.93 * size, 0.36 * size, 0.07 * size, ink, faded(0.18)),
      placed(raw, size / 2, size / 2, size),
    ].join(''),
  );

/** What stands in the way must not have the colour of the ground or of its harmless bushes. */
const hedges: Record<Ground, readonly [base: string, hi: string]> = {
  meadow: ['#2E9450', '#6FD077'],
  beach: ['#2E9450', '#6FD077'],
  autumn: ['#B8452A', '#EE8248'],
  snow: ['#2F8C80', '#BFF0E6'],
  dusk: ['#1FAE96', '#9CF2D8'],
};

/** A trimmed hedge along its longer side. */
function hedge(width: number, height: number, ground: Ground): Picture {
  const [base, hi] = hedges[ground];
  return drawing(`wall ${width}×${height} ${ground}`, [0, 0, width, height], () => {
    const thick = Math.min(width, height);
    const isFlat = width >= height;
    const length = Math.max(width, height) - thick;
    // At least one step, so that a square hedge, whose `length` is 0, doesn't make `place` divide
    // by zero. A hedge of 340×46 has a length of 294 and gets 10 steps of 29.4, which makes 11
    // places for knobs.
    const count = Math.max(1, Math.round(length / (0.62 * thick)));
    const place = (i: number) => thick / 2 + (length * i) / count;
    // Two rows of discs, 0.2 of the thickness to either side of the middle and staggered by 5.
    // `shift` is added to y whichever way the hedge runs, so shadow and shading fall downwards on
    // an upright one too.
    const knobs = (r: number, shift: number, fill: string) =>
      Array.from({ length: count + 1 }, (_, i) =>
        [-0.2, 0.2].map((aside) => {
          const [along, across] = [place(i) + (aside > 0 ? 5 : -5), thick / 2 + aside * thick];
          return isFlat ? disc(along, across + shift, r, fill) : disc(across, along + shift, r, fill);
        }),
      )
        .flat()
        .join('');
    const gleams = Array.from({ length: count + 1 }, (_, i) => {
      const [x, y] = isFlat ? [place(i) - 10, 0.24 * thick] : [0.3 * thick, place(i) - 8];
      return `M${x} ${y}q4-7 12-7`;
    }).join('');
    const r = 0.36 * thick;
    // From back to front: shadow, light discs, darker discs, gleams. The darker discs are 3
    // smaller and 4 lower, so a light rim of 7 stays at the top of a knob and none at the bottom.
    // The shadow's opacity sits on the group, because overlapping discs with an opacity of their
    // own would darken twice.
    return [
      `<g opacity=".16">${knobs(r + 1, 10, ink)}</g>`,
      knobs(r + 1, 0, hi),
      knobs(r - 2, 4, base),
      line(gleams, hi, 4, faded(0.8)),
    ].join('');
  });
}

/** Water from edge to edge, dark where the bank throws its shadow. */
function river(width: number, height: number): Picture {
  return drawing(`river ${width}×${height}`, [0, 0, width, height], () => {
    // A gleam 34 long for each 90 begun, on two heights by turns: a river 520 wide gets 6, the
    // last from 470 to 504.
    const gleams = Array.from(
      { length: Math.ceil(width / 90) },
      (_, i) => `M${20 + 90 * i} ${i % 2 ? 0.72 * height : 0.5 * height}h34`,
    );
    // The bank goes first and sticks out by 7 above and below. The lighter water starts 12 further
    // down than the dark, which leaves the dark strip under the upper bank.
    return [
      rect(0, -7, width, height + 14, 12, '#7FCB6C'),
      rect(0, 0, width, height, 8, material.waterLow),
      rect(0, 12, width, height - 12, 8, material.water),
      line(gleams.join(''), material.waterHi, 7),
    ].join('');
  });
}

/** Planks from bank to bank. */
export function bridge(width: number, height: number): Picture {
  return drawing(`bridge ${width}×${height}`, [0, 0, width, height], () => {
    // The count is rounded first and the step follows from it, so that whole planks fill the
    // height: 124 gives 5 planks with a step of 24.8.
    const count = Math.round(height / 26);
    const step = height / count;
    const planks = Array.from({ length: count }, (_, i) =>
      [
        rect(6, i * step + 2, width - 12, step - 3, 5, material.woodLip),
        rect(6, i * step + 2, width - 12, step - 7, 5, material.wood),
        rect(6, i * step + 2, width - 12, 4, 2, material.woodHi),
      ].join(''),
    );
    const rail = (x: number) =>
      rect(x, -8, 12, height + 16, 6, material.woodLip) + rect(x, -8, 12, height + 9, 6, material.woodHi);
    // The rails come last, since they are 12 wide and cover the outer 6 of the planks on both
    // sides.
    return planks.join('') + rail(0) + rail(width - 12);
  });
}

/** Fallen leaves, raked together. */
const heapOfLeaves = () =>
  drawing('heap of leaves', [-74, -56, 148, 112], () => {
    const colours = ['#E8890C', '#FFB938', '#D9622B', '#FFD257'];
    // No chance is involved: sine, remainders and row number scatter the leaves in the same way
    // whenever this is drawn. Leaf 7 is the second in row 1: its x is 14 - 35 + 5 = -16 and its
    // turn 469 % 180 = 109.
    const leaf = (i: number) => {
      // Rows from the top down, so that the lower ones lie over the upper ones.
      const row = Math.floor(i / 6);
      // Half the width of a row: 22, 35, 48 and 61 from the top down, which gives the heap its
      // broad foot.
      const wide = 22 + 13 * row;
      const x = ((i % 6) / 5) * 2 * wide - wide + (row % 2 ? 5 : -5);
      const y = -34 + 19 * row + 5 * Math.sin(7 * i);
      const blade = area('M-19 0Q-8-13 8-10Q18-7 21 0Q18 7 8 10Q-8 13-19 0z', colours[(5 * i + row) % 4]);
      return at(x, y, blade + line('M-14 0H12', '#A8501A', 2.5, faded(0.5)), 1, (i * 67) % 180);
    };
    const leaves = Array.from({ length: 24 }, (_, i) => leaf(i)).join('');
    return oval(0, 36, 68, 16, ink, faded(0.18)) + oval(0, 12, 60, 34, '#C9601F') + leaves;
  });

/**
 * Ponds, walls and rivers are drawn from the thing's half size. The other kinds have fixed sizes
 * here, so a new half size in `things` alone would not change how they look.
 */
export function thingPicture(thing: Thing, ground: Ground): Picture {
  const [kind] = thing;
  const [rx, ry] = halfSize(thing);
  // Drawn 16 wider and higher than twice the half size. `pond` is not told the ground, so the
  // season is put on afterwards.
  if (kind === 'pond') return recoloured(pond(2 * rx + 16, 2 * ry + 16), ground, grounds[ground]);
  if (kind === 'wall') return hedge(2 * rx, 2 * ry, ground);
  if (kind === 'river') return river(2 * rx, 2 * ry);
  if (kind === 'rock') return rock(104);
  if (kind === 'tree') return standing(`tree ${ground}`, trees[ground], 132);
  // A stump looks the same on all grounds, so its name goes without one.
  if (kind === 'stump') return standing('stump', wood, 92);
  if (kind === 'crate') return crate(92, 84);
  if (kind === 'leaves') return heapOfLeaves();
  return standing(`plant ${ground}`, plants[ground], 104);
}

/**
 * `swimmerOf` hands these out to ponds with a half width of 100 or more; smaller ones stay empty.
 */
const swimmers: Record<Ground, Picture> = {
  meadow: emoji('duck', duck, 62),
  beach: emoji('duck', duck, 62),
  autumn: emoji('swan', swan, 66),
  snow: emoji('penguin', penguin, 60),
  dusk: emoji('swan', swan, 66),
};
/** Larger ponds have somebody to swim there. */
export const swimmerOf = (thing: Thing, ground: Ground): Picture | undefined =>
  thing[0] === 'pond' && halfSize(thing)[0] >= 100 ? swimmers[ground] : undefined;

/** On a light of its own, so that it is seen as a prize and not as a flower. */
const starMarkup = () =>
  [
    disc(0, 0, 43, white, faded(0.45)),
    disc(0, 0, 34, white, faded(0.6)),
    oval(0, 30, 20, 5, ink, faded(0.16)),
    placed(star, 0, -2, 62),
  ].join('');
/**
 * The raft carries the same markup, so a change to `starMarkup` shows on both prizes.
 */
export const starPicture = drawing('star to fetch', [-44, -44, 88, 88], starMarkup);

/** What is of wood can be moved. */
export const raftPicture = drawing('star on a raft', [-60, -50, 120, 104], () =>
  [
    oval(0, 44, 52, 8, ink, faded(0.16)),
    ...[-32, -10, 12, 34].map((y) =>
      [rect(-56, y - 8, 112, 20, 10, material.woodLip), rect(-56, y - 10, 112, 18, 9, material.wood)].join(''),
    ),
    ...[-40, 32].map((x) => rect(x, -44, 8, 88, 4, material.ropeHi)),
    starMarkup(),
  ].join(''),
);

/** Where a hunter is at home; its feet stand before it. */
export const denPicture = drawing('den', [-84, -108, 168, 128], () =>
  [
    oval(0, 8, 82, 11, ink, faded(0.16)),
    area('M-78 8Q-84-60-44-84Q-10-112 30-96Q72-78 78 8z', '#8A8FB0'),
    area('M-62-20Q-58-64-30-76Q0-98 26-84Q-20-70-62-20z', '#B4B9D3'),
    area('M-46 8Q-48-66 0-68Q48-66 46 8z', '#39345C'),
  ].join(''),
);
export const pencilPicture = emoji('drawing pencil', pencil, 84);

/** A speech bubble whose tip is its origin. */
export const bubble = drawing('bubble of doubt', [-44, -104, 88, 104], () =>
  [
    area('M0 0L-16-24H16z', white),
    disc(0, -52, 40, ink, `${faded(0.14)} transform="translate(0 5)"`),
    disc(0, -52, 40, white),
    area('M0-2L-17-22H17z', white),
  ].join(''),
);

/** How far a hunter sees. */
export const sight = (radius: number) =>
  drawing(`sight ${radius}`, [-radius, -radius, 2 * radius, 2 * radius], () =>
    [
      disc(0, 0, radius, tone.berry.base, faded(0.13)),
      `<circle r="${radius - 4}" fill="none" stroke="${tone.berry.base}" stroke-width="5" stroke-dasharray="18 14" stroke-linecap="round" opacity=".55"/>`,
    ].join(''),
  );

/** The way of somebody who can't be drawn for. */
export function trail(way: readonly (readonly [number, number])[]): Picture {
  const key = way.flat().join(' ');
  // On the board y grows upwards, in SVG downwards, hence the minus: [-320, 100] and [60, 40]
  // become "M-320 -100L60 -40".
  const d = `M${way.map(([x, y]) => `${x} ${-y}`).join('L')}`;
  // A dash of 0.1 has next to no length of its own, so what shows is the caps of the stroke, one
  // dot about every 30 units.
  const dots = (colour: string, width: number) => line(d, colour, width, 'stroke-dasharray="0.1 30"');
  // The box has its origin in the middle, so the way's own coordinates need no shift. White 17
  // wide lies under grey 11 wide and leaves a rim of 3.
  return drawing(`trail ${key}`, [-375, -480, 750, 960], () => dots(white, 17) + dots(tone.grey.lip, 11), 0);
}

/** The doorstep that lights up while its owner's way is drawn. */
export const doorstep = () =>
  drawing('doorstep', [-90, -34, 180, 68], () =>
    [oval(0, 0, 88, 32, white, faded(0.75)), oval(0, 0, 72, 24, tone.sun.hi)].join(''),
  );

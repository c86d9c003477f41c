import fish from '~icons/fluent-emoji-flat/fish?raw';
import type { Picture } from '../../engine/picture';
import { white } from '../drawing/palette';
import { area, at, chance, disc, faded, fall, line, oval, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { mix, shaded } from '../figures/build/colour';
import { cloudMarkup } from '../things/nature';
import { type Country, countries } from './countries';
import { lamplight } from './lamplight';
import { type Ground, grounds, recoloured, type Season } from './seasons';
import {
  type Beyond,
  boards,
  cactus,
  castle,
  circusTent,
  deciduousTree,
  ferrisWheel,
  hill,
  isBehind,
  type Pieces,
  sailboat,
  side,
  tent,
  type View,
  type WorldName,
  world,
} from './worlds';

interface Growth {
  /** The darkest and the lightest tone of what grows there. */
  plants: readonly [dark: string, bright: string];
  /** Strewn over the near bank. */
  litter: string;
}

/** What lies round a ground, in few tones: it is a step paler than the board, and nothing in it calls for a finger. */
interface Surroundings extends Growth {
  /** Sun or moon. */
  light: string;
  /** Behind the board, from far to near; where they are water, they lie flat. */
  hills: readonly [string, string, string];
  /** Before the board: the slope, the brook, the near bank. */
  slope: string;
  brook: string;
  bank: string;
  landmarks: readonly string[];
  isSea?: boolean;
  isDark?: boolean;
}

const petals = (colour: string, heart: string) =>
  [0, 72, 144, 216, 288].map((angle) => at(0, 0, disc(0, -6, 5.5, colour), 1, angle)).join('') + disc(0, 0, 4, heart);
const shell = area('M-4 8h8l8-10a12 10 0 0 0-24 0z', white) + line('M0 5v-11M4 5l5-9M-4 5l-5-9', '#EFC58B', 2);
const leaf = area('M-11 6q2-16 20-15q2 17-15 16l-5 5z', '#FFD08C') + line('M-9 9L5-5', '#E9995A', 2);
const flake = line('M-10 0H10M-5-8.6L5 8.6M5-8.6L-5 8.6', white, 3.5);

const surroundings: Record<Ground, Surroundings> = {
  meadow: {
    light: '#FFFBE0',
    hills: ['#C3ECD3', '#ABE3B4', '#98DA92'],
    slope: '#8AD580',
    brook: '#A9E6F3',
    bank: '#7BCB78',
    plants: ['#4FAE6C', '#B9EDA6'],
    landmarks: [ferrisWheel, circusTent, castle],
    litter: petals('#E9FADF', '#F6E08A'),
  },
  beach: {
    light: '#FFFBE0',
    hills: ['#BFEBDD', '#8EDFEC', '#74D3EA'],
    slope: '#7DD8EC',
    brook: '#5CC8E8',
    bank: '#F7DFA4',
    plants: ['#23865F', '#7CCB7E'],
    landmarks: [sailboat],
    litter: shell,
    isSea: true,
  },
  autumn: {
    light: '#FFFBE6',
    hills: ['#FBDDB4', '#F8CD97', '#F5BE80'],
    slope: '#F3B26E',
    brook: '#C7E3DC',
    bank: '#EDA25C',
    plants: ['#D0743A', '#FFD798'],
    landmarks: [tent, circusTent],
    litter: leaf,
  },
  snow: {
    light: white,
    hills: ['#D6E8F7', '#C6DFF3', '#DCEDF9'],
    slope: '#C6E1F3',
    brook: '#E9F7FF',
    bank: '#B4D6ED',
    plants: ['#74ABCF', '#F2FAFF'],
    landmarks: [castle],
    litter: flake,
  },
  dusk: {
    light: '#FFF3D0',
    hills: ['#A387CC', '#8C78C6', '#8072C8'],
    slope: '#7267C0',
    brook: '#A99AE8',
    bank: '#6257B0',
    plants: ['#483D96', '#AFA2EC'],
    landmarks: [castle, ferrisWheel],
    litter: petals('#A79BE6', '#D9CCFF'),
    isDark: true,
  },
};

/** A ground with its country. The five that take turns go by their names; a game may bring one of its own. */
export interface Land extends Country, Surroundings {
  readonly name: string;
  readonly ground: Season;
}
export const landOf = (land: Ground | Land): Land =>
  typeof land === 'string' ? { name: land, ground: grounds[land], ...countries[land], ...surroundings[land] } : land;

/** What the display and the keys take of the screen's height. */
const [display, keys] = [150, 150];
/** Free heights above and below the board for which the landscape is drawn, and the share from which on there is one. */
const [above, below, least] = [170, 150, 0.3];

const lowShare = (v: View) => (v.bottom - keys - 1180) / below;

/** A landscape for the bare bands of tall screens, or none where keys lie there. */
const beyond = (land: Land): Beyond => ({
  name: `in ${land.name}`,
  paint: (v) => {
    const high = (176 - v.top - display) / above;
    const low = lowShare(v);
    if (Math.min(high, low) < least) return undefined;
    return { far: farSide(v, land, high), near: nearSide(v, land, low) };
  },
});

/** Draws at heights over the line `y`, all `k` times as large. */
function brush(v: View, { plants }: Growth, y: number, k: number, air: string) {
  const up = (height: number) => y - height * k;
  return {
    up,
    put: (markup: string, x: number, height: number, scale = 1, angle = 0, more = '') =>
      isBehind(side(v, x), up(height), 40 * k) ? '' : at(side(v, x), up(height), markup, scale * k, angle, more),
    /** A picture of the set in the tones of the country; farther ones fade into the air. */
    stand: (raw: string, x: number, foot: number, size: number, haze = 0) => {
      const [dark, bright] = plants.map((tone) => mix(tone, air, haze));
      const middle = up(foot) - 0.42 * size * k;
      if (isBehind(side(v, x), middle, size * k)) return '';
      return placed(shaded(raw, dark, bright), side(v, x), middle, size * k);
    },
    /** A crest through heights that lie evenly from one side to the other. */
    ridge: (fill: string, edge: string, heights: readonly number[], low?: number) => {
      const points = heights.map((height, i) => [-40 + (830 * i) / (heights.length - 1), up(height)] as const);
      return hill(v, points, edge, fill, low);
    },
  };
}
const lit = (colour: string) => mix(colour, white, 0.35);

/** Sky, three rows of hills or a sea, and the ground from its far edge on. */
function farSide(v: View, country: Land, k: number): string {
  const { sky, light, hills, tree, landmarks, isSea, isDark } = country;
  const { up, put, stand, ridge } = brush(v, country, 176, k, sky[1]);
  const crests = isSea
    ? [
        [56, 60, 90, 74, 56, 52, 52],
        [52, 54, 52, 54, 52],
        [28, 32, 27, 32, 28],
      ]
    : [
        [78, 106, 70, 82, 118, 88, 74],
        [72, 50, 64, 86, 52, 66],
        [46, 34, 20, 24, 18, 44],
      ];
  const row = (i: number) => ridge(hills[i], lit(hills[i]), crests[i], 230);
  const foot = isSea ? 10 : 28;
  const random = chance(5);
  const star = () => disc(830 * random() - 40, up(100 + 180 * random()), 1.5 + 2.5 * random(), white, faded(0.7));
  const clouds = [
    [90, 120, 0.5],
    [440, 142, 0.56],
    [690, 150, 0.6],
  ] as const;
  return [
    fall('beyond', ...sky),
    rect(v.left, v.top, v.right - v.left, up(40) - v.top, 0, 'url(#beyond)'),
    ...(isDark ? Array.from({ length: 34 }, star) : []),
    ...[
      [70, 0.25],
      [46, 0.35],
      [30, 0.9],
    ].map(([radius, opacity]) => put(disc(0, 0, radius, light), 250, 128, 1, 0, faded(opacity))),
    ...(isDark ? [] : clouds.map(([x, height, scale]) => put(cloudMarkup, x, height, scale, 0, faded(0.75)))),
    row(0),
    stand(landmarks[v.seed % landmarks.length], 590, isSea ? 44 : 84, 100, 0.4),
    isSea ? '' : stand(tree, 120, 88, 46, 0.4) + stand(tree, 160, 80, 36, 0.4),
    row(1),
    isSea ? '' : stand(tree, 360, 62, 52, 0.2) + stand(tree, 404, 66, 40, 0.2),
    row(2),
    stand(tree, 44, foot, 104),
    stand(tree, 112, foot - 6, 70),
    stand(tree, 706, foot, 110),
    stand(tree, 640, foot - 6, 76),
    ridge('url(#ground)', '#CDF4A8', [6, 14, 2, 12, 4]),
  ].join('');
}

/** A slope, a brook, and the bank on which the keys lie. */
function nearSide(v: View, country: Land, k: number): string {
  const { slope, brook, bank, tree, isSea } = country;
  const { put, stand, ridge } = brush(v, country, 1180, k, slope);
  const gleam = (x: number, depth: number, length: number) =>
    put(line(`M0 0h${length}`, lit(lit(brook)), 5), x, -depth);
  return [
    ridge(slope, lit(slope), [-6, -16, 0, -14, -2]),
    ...(isSea
      ? [stand(sailboat, 250, -66, 60, 0.2), stand(sailboat, 500, -50, 44, 0.35)]
      : [stand(tree, 250, -66, 66, 0.35), stand(tree, 300, -72, 50, 0.35), stand(tree, 520, -70, 60, 0.35)]),
    ridge(brook, lit(brook), [-82, -100, -92, -78, -96, -86]),
    gleam(330, 112, 52) + gleam(460, 108, 34) + gleam(200, 120, 30),
    ridge(bank, lit(bank), [-108, -138, -142, -122, -136, -112]),
    foreground(v, country, k),
  ].join('');
}

/** The meadow of any country, with that country round it. */
export function groundPicture(country: Ground | Land, seed: number, pieces?: Pieces) {
  const land = landOf(country);
  return (width: number, height: number) =>
    recoloured(world('meadow', width, height, seed, pieces, beyond(land)), land.name, land.ground);
}

/** What grows and lies on the near bank, between the board and the keys and between those. */
const foreground = (v: View, land: Growth & Pick<Country, 'tree'>, k: number): string => {
  const { put, stand } = brush(v, land, 1180, k, white);
  const strewn = [
    [250, 190],
    [330, 232],
    [420, 176],
    [505, 214],
    [190, 250],
    [560, 262],
    [400, 270],
  ];
  return [
    stand(land.tree, 66, -138, 136),
    stand(land.tree, 150, -146, 90),
    stand(land.tree, 690, -138, 142),
    stand(land.tree, 604, -146, 84),
    ...strewn.map(([x, depth], i) => put(land.litter, x, -depth, i % 2 ? 1 : 1.25, 24 * (i % 3) - 24)),
  ].join('');
};

const pebbles = oval(0, 0, 15, 10, '#F6B8A0') + oval(22, 5, 9, 6, '#F6B8A0');
const bubbles = disc(0, 0, 11, 'none', 'stroke="#5FB8E4" stroke-width="4"') + disc(20, -16, 5, '#5FB8E4');

/** The same for worlds whose lower end is bare. */
const shores: Partial<Record<WorldName, Growth & Pick<Country, 'tree'>>> = {
  park: { plants: ['#17703A', '#3FAA62'], tree: deciduousTree, litter: '' },
  canyon: { plants: ['#BE6A52', '#E59A80'], tree: cactus, litter: pebbles },
  sea: { plants: ['#0B5484', '#1173AE'], tree: fish, litter: bubbles },
};

/** What some worlds have besides where a game's board lies on them. */
const settings: Partial<Record<WorldName, (v: View) => string>> = {
  // A wall ends on a floor, so that boards have something to stand on.
  shop: (v) => boards(v, 1090),
  table: (v) => lamplight('#7A5AD6', '#2A176B', v.left, v.top, v.right - v.left, v.bottom - v.top),
};

const setting = (name: WorldName): Beyond => ({
  name: 'in play',
  paint: (v) => {
    const [land, low] = [shores[name], lowShare(v)];
    return { near: settings[name]?.(v) ?? (land && low >= least ? foreground(v, land, low) : '') };
  },
});

/** Any world for a game's board: a meadow lies in its country. */
export function landscape(name: WorldName, seed = 0) {
  if (name === 'meadow') return groundPicture(name, seed);
  return (width: number, height: number): Picture => world(name, width, height, seed, undefined, setting(name));
}

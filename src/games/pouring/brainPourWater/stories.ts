/*
 * Sets up what each level of the game shows: a kind of story, mostly a picture, perhaps a
 * character, and the liquid that the target wants. The data is written as sets of five scenes,
 * built by two small helpers that turn colour names into liquid numbers. The sets are then dealt
 * out into one flat list, mixed for most levels and whole for the tree and the rocket. The
 * position in that list is the level, so the order of the sets and their length of five both
 * matter.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { WaterColors } from '../../../kits/pouring/colors';
import type { PictureName } from './pictures';

/** What a filled target sets going. */
export type Story =
  /** A brush carries the colour onto a picture. */
  | 'picture'
  /** The same for a guest, who says what they think of it. */
  | 'guest'
  /** A painter waits for the full pot. */
  | 'pot'
  | 'tree'
  | 'rocket';

/**
 * Not guests alone: the painters of the "pot" sets and the figure at the tree are named here as
 * well.
 */
export type Guest = 'girl' | 'boy' | 'panda' | 'rabbit' | 'cat' | 'monkey' | 'pig' | 'artist' | 'paintress' | 'santa';

export interface Scene {
  story: Story;
  /**
   * Left out for the tree and the rocket.
   */
  picture?: PictureName;
  /**
   * Undefined in "picture" scenes and for the rocket.
   */
  who?: Guest;
  /** The colour that the target wants. */
  wants: number;
}

/** The liquid of each colour that levels use. */
const liquidOf = {
  berry: 9,
  sun: 3,
  leaf: 22,
  sky: 4,
  orange: 8,
  grape: 13,
  teal: 5,
  cocoa: 1,
  lime: 2,
  navy: 7,
} as const;
/**
 * In the order in which the colours are written above, so it begins 9, 3, 22.
 */
export const liquidIds: readonly number[] = Object.values(liquidOf);

/**
 * Partial, as a tone may have no word here.
 */
const colourWords: Partial<Record<ToneName, string>> = {
  berry: '红色',
  sun: '黄色',
  leaf: '绿色',
  sky: '蓝色',
  orange: '橙色',
  grape: '紫色',
  teal: '青色',
  cocoa: '棕色',
  lime: '嫩绿色',
  navy: '深蓝色',
};
/**
 * Goes from a liquid's number to its tone and from there to the word. A colour without a tone, or
 * with one that has no word, gives an empty string; a number that WaterColors lacks throws.
 */
export const colourWord = (id: number): string => colourWords[WaterColors[id].tone!] ?? '';

type Colour = keyof typeof liquidOf;
/**
 * A tuple, so that a set with four or six entries does not compile. The dealing below reads places
 * 0 to 4 of each set, and a short one would leave undefined among the levels.
 */
type Five<T> = [T, T, T, T, T];

/**
 * The pair ['strawberry', 'berry'] in a "picture" set becomes { story: 'picture', picture:
 * 'strawberry', who: undefined, wants: 9 }.
 */
const five = (story: Story, pictures: Five<[PictureName, Colour]>, who?: Guest): Scene[] =>
  pictures.map(([picture, colour]) => ({ story, picture, who, wants: liquidOf[colour] }));
/**
 * For stories that bring their own target instead of a picture. Colours may repeat: the rocket
 * asks for liquid 9 five times, which its task text about red fuel relies on.
 */
const without = (story: Story, colours: Five<Colour>, who?: Guest): Scene[] =>
  colours.map((colour) => ({ story, who, wants: liquidOf[colour] }));

/**
 * Sets are picked by their index further down, so one put in or moved shifts the levels. Sets 0 to
 * 3 fill 20 levels and sets 4 to 10 another 35, which makes 55; set 11 therefore starts at level
 * 56 and set 12 at level 61, the very numbers that the texts test for.
 */
const sets: readonly Scene[][] = [
  five('picture', [
    ['strawberry', 'berry'],
    ['banana', 'sun'],
    ['eggplant', 'grape'],
    ['cucumber', 'leaf'],
    ['tangerine', 'orange'],
  ]),
  five(
    'guest',
    [
      ['frog', 'leaf'],
      ['fox', 'orange'],
      ['elephant', 'sky'],
      ['bear', 'cocoa'],
      ['koala', 'navy'],
    ],
    'girl',
  ),
  five('picture', [
    ['automobile', 'berry'],
    ['taxi', 'sun'],
    ['tractor', 'leaf'],
    ['pickup', 'teal'],
    ['minibus', 'sky'],
  ]),
  five(
    'pot',
    [
      ['heart', 'berry'],
      ['umbrella', 'sky'],
      ['teapot', 'orange'],
      ['frog', 'lime'],
      ['handbag', 'grape'],
    ],
    'artist',
  ),
  five(
    'guest',
    [
      ['dress', 'teal'],
      ['shirt', 'sky'],
      ['scarf', 'berry'],
      ['jeans', 'navy'],
      ['gloves', 'orange'],
    ],
    'rabbit',
  ),
  five('picture', [
    ['fish', 'sky'],
    ['octopus', 'grape'],
    ['dolphin', 'teal'],
    ['squid', 'orange'],
    ['crab', 'berry'],
  ]),
  five(
    'guest',
    [
      ['rex', 'lime'],
      ['sauropod', 'teal'],
      ['crocodile', 'leaf'],
      ['snail', 'cocoa'],
      ['seal', 'navy'],
    ],
    'boy',
  ),
  five('picture', [
    ['cupcake', 'grape'],
    ['doughnut', 'cocoa'],
    ['iceCream', 'lime'],
    ['heart', 'berry'],
    ['candy', 'teal'],
  ]),
  five(
    'pot',
    [
      ['bell', 'sun'],
      ['backpack', 'navy'],
      ['butterfly', 'berry'],
      ['whale', 'teal'],
      ['chair', 'orange'],
    ],
    'paintress',
  ),
  five(
    'guest',
    [
      ['ladybird', 'berry'],
      ['caterpillar', 'leaf'],
      ['bee', 'sun'],
      ['beetle', 'grape'],
      ['butterfly', 'sky'],
    ],
    'panda',
  ),
  five('picture', [
    ['guitar', 'orange'],
    ['trumpet', 'sun'],
    ['saxophone', 'teal'],
    ['yoyo', 'leaf'],
    ['violin', 'cocoa'],
  ]),
  without('tree', ['leaf', 'sky', 'berry', 'lime', 'grape'], 'santa'),
  without('rocket', ['berry', 'berry', 'berry', 'berry', 'berry']),
  five(
    'guest',
    [
      ['star', 'sun'],
      ['helicopter', 'teal'],
      ['saucer', 'lime'],
      ['moon', 'orange'],
      ['spaceship', 'berry'],
    ],
    'monkey',
  ),
  five('picture', [
    ['teapot', 'sky'],
    ['chair', 'cocoa'],
    ['clock', 'orange'],
    ['umbrella', 'grape'],
    ['bell', 'sun'],
  ]),
  five(
    'pot',
    [
      ['parrot', 'berry'],
      ['dress', 'grape'],
      ['automobile', 'leaf'],
      ['owl', 'navy'],
      ['fish', 'orange'],
    ],
    'artist',
  ),
  five(
    'guest',
    [
      ['handbag', 'navy'],
      ['gift', 'teal'],
      ['backpack', 'berry'],
      ['cap', 'orange'],
      ['hat', 'lime'],
    ],
    'pig',
  ),
  five('picture', [
    ['teddy', 'cocoa'],
    ['yoyo', 'berry'],
    ['gem', 'sky'],
    ['balloon', 'grape'],
    ['sailboat', 'orange'],
  ]),
  five(
    'guest',
    [
      ['parrot', 'leaf'],
      ['owl', 'cocoa'],
      ['crown', 'sun'],
      ['fire', 'orange'],
      ['socks', 'grape'],
    ],
    'cat',
  ),
];

/** One of each set after the other. */
const inTurn = (from: number, to: number): Scene[] =>
  [0, 1, 2, 3, 4].flatMap((i) => sets.slice(from, to).map((set) => set[i]));

/** The first sets come by and by: the set of each level, which takes its next scene. */
const opening = [0, 0, 1, 0, 3, 1, 0, 3, 2, 1, 0, 2, 3, 1, 2, 3, 1, 2, 3, 2];

/** One for each level, in their order. The tree has levels 56 to 60, the rocket the five after them. */
export const scenes: readonly Scene[] = [
  ...opening.map((set, level) => sets[set][opening.slice(0, level).filter((other) => other === set).length]),
  ...inTurn(4, 11),
  ...sets[11],
  ...sets[12],
  ...inTurn(13, sets.length),
];

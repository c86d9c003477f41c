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

export type Guest = 'girl' | 'boy' | 'panda' | 'rabbit' | 'cat' | 'monkey' | 'pig' | 'artist' | 'paintress' | 'santa';

export interface Scene {
  story: Story;
  picture?: PictureName;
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
export const liquidIds: readonly number[] = Object.values(liquidOf);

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
export const colourWord = (id: number): string => colourWords[WaterColors[id].tone!] ?? '';

type Colour = keyof typeof liquidOf;
type Five<T> = [T, T, T, T, T];

const five = (story: Story, pictures: Five<[PictureName, Colour]>, who?: Guest): Scene[] =>
  pictures.map(([picture, colour]) => ({ story, picture, who, wants: liquidOf[colour] }));
const without = (story: Story, colours: Five<Colour>, who?: Guest): Scene[] =>
  colours.map((colour) => ({ story, who, wants: liquidOf[colour] }));

/** One for each level, in their order. */
export const scenes: readonly Scene[] = [
  ...five('picture', [
    ['strawberry', 'berry'],
    ['banana', 'sun'],
    ['cucumber', 'leaf'],
    ['eggplant', 'grape'],
    ['tangerine', 'orange'],
  ]),
  ...five(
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
  ...five('picture', [
    ['automobile', 'berry'],
    ['taxi', 'sun'],
    ['tractor', 'leaf'],
    ['minibus', 'sky'],
    ['pickup', 'teal'],
  ]),
  ...five(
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
  ...five(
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
  ...five('picture', [
    ['fish', 'sky'],
    ['octopus', 'grape'],
    ['crab', 'berry'],
    ['dolphin', 'teal'],
    ['squid', 'orange'],
  ]),
  ...five(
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
  ...five('picture', [
    ['cupcake', 'grape'],
    ['doughnut', 'cocoa'],
    ['iceCream', 'lime'],
    ['candy', 'teal'],
    ['heart', 'berry'],
  ]),
  ...five(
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
  ...five(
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
  ...five('picture', [
    ['guitar', 'orange'],
    ['trumpet', 'sun'],
    ['saxophone', 'teal'],
    ['violin', 'cocoa'],
    ['yoyo', 'leaf'],
  ]),
  ...without('tree', ['leaf', 'sky', 'grape', 'lime', 'berry'], 'santa'),
  ...without('rocket', ['berry', 'berry', 'berry', 'berry', 'berry']),
  ...five(
    'guest',
    [
      ['star', 'sun'],
      ['helicopter', 'teal'],
      ['saucer', 'lime'],
      ['spaceship', 'berry'],
      ['moon', 'orange'],
    ],
    'monkey',
  ),
  ...five('picture', [
    ['teapot', 'sky'],
    ['chair', 'cocoa'],
    ['clock', 'orange'],
    ['umbrella', 'grape'],
    ['bell', 'sun'],
  ]),
  ...five(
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
  ...five(
    'guest',
    [
      ['backpack', 'berry'],
      ['handbag', 'navy'],
      ['gift', 'teal'],
      ['cap', 'orange'],
      ['hat', 'lime'],
    ],
    'pig',
  ),
  ...five('picture', [
    ['teddy', 'cocoa'],
    ['yoyo', 'berry'],
    ['gem', 'sky'],
    ['sailboat', 'orange'],
    ['balloon', 'grape'],
  ]),
  ...five(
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

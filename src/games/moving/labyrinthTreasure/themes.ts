/*
 * Holds the looks of the levels: for each theme a hero, colours and a set of small pictures. A
 * level stores only an index into `themes`, and the level builder and the tip text look the entry
 * up by it. The order therefore matters: moving an entry gives existing levels another hero and
 * other colours. The `?raw` suffix makes each icon import the text of its SVG, so the picture
 * fields hold markup and not an address.
 */
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import bat from '~icons/fluent-emoji-flat/bat?raw';
import battery from '~icons/fluent-emoji-flat/battery?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import camel from '~icons/fluent-emoji-flat/camel?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import dragon from '~icons/fluent-emoji-flat/dragon-face?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import saucer from '~icons/fluent-emoji-flat/flying-saucer?raw';
import gem from '~icons/fluent-emoji-flat/gem-stone?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import moai from '~icons/fluent-emoji-flat/moai?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import bamboo from '~icons/fluent-emoji-flat/pine-decoration?raw';
import lantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import scroll from '~icons/fluent-emoji-flat/scroll?raw';
import shield from '~icons/fluent-emoji-flat/shield?raw';
import cake from '~icons/fluent-emoji-flat/shortcake?raw';
import snowflake from '~icons/fluent-emoji-flat/snowflake?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sun from '~icons/fluent-emoji-flat/sun?raw';
import { type Tones, tone } from '../../../art/drawing/palette';
import { detective } from '../../../art/figures/cast/detective';
import { monkey } from '../../../art/figures/cast/monkey';
import { ninja } from '../../../art/figures/cast/ninja';
import { penguin } from '../../../art/figures/cast/penguin';
import { pig } from '../../../art/figures/cast/pig';
import { princess } from '../../../art/figures/cast/princess';
import { robot } from '../../../art/figures/cast/robot';
import type { FigureData } from '../../../engine';

/**
 * All fields are required, so a new theme has to bring every picture and colour. Its place at the
 * end keeps the stored indexes valid, but the maker takes the level's position modulo the number
 * of themes, so levels made afterwards are dealt out differently.
 */
export interface Theme {
  name: string;
  /** As the tip calls the hero. */
  called: string;
  /**
   * Stands at the shoulder at 1.5 times its size and plays its animation 'daiji' from the start,
   * so the data of a new hero needs one of that name.
   */
  hero: FigureData;
  /**
   * The `base` tone is the stroke colour of the arm, which is 16 wide.
   */
  sleeve: Tones;
  /**
   * Four tones of one material. Three themes use the sets defined below, the others take theirs
   * from the shared palette.
   */
  stone: Tones;
  /** What lies on the roofs. */
  trim: string;
  /**
   * The upper colour comes first. It is the darker one in each theme, so swapping the pair turns
   * the sky upside down.
   */
  sky: readonly [top: string, low: string];
  /**
   * The distant ground comes first, then the ground in front.
   */
  land: readonly [far: string, near: string];
  /**
   * SVG text, like the emblem, the plant and the flier.
   */
  treasure: string;
  emblem: string;
  /** Stand on the ground, and fly in the sky. */
  plant: string;
  flier: string;
}

/**
 * Used by the pyramid. As in the two sets after it, the tones run from the lightest, `hi`, to the
 * darkest, `deep`.
 */
const sandstone: Tones = { hi: '#FFE6A6', base: '#F2B856', lip: '#C9812B', deep: '#6B3F1A' };
/**
 * Used by the igloo, whose treasure, snowman and sky are separate fields and don't follow a change
 * here.
 */
const ice: Tones = { hi: '#E6F8FF', base: '#9FDCFA', lip: '#55AEE0', deep: '#1F4F86' };
/**
 * Used by the temple, whose roof trim is a brighter green of its own.
 */
const moss: Tones = { hi: '#D3E6C0', base: '#9DBB8E', lip: '#5F8562', deep: '#28452F' };

/** Each is five levels long. */
export const themes: readonly Theme[] = [
  {
    name: 'pyramid',
    called: '侦探',
    hero: detective,
    sleeve: tone.berry,
    stone: sandstone,
    trim: '#12BFB0',
    sky: ['#4DB8F5', '#D5F1FF'],
    land: ['#F6C98A', '#FFE2A8'],
    treasure: gem,
    emblem: camel,
    plant: cactus,
    flier: sun,
  },
  {
    name: 'cake',
    called: '小猪',
    hero: pig,
    sleeve: tone.orange,
    stone: tone.pink,
    trim: '#FFFFFF',
    sky: ['#9C8CF5', '#FFE3F1'],
    land: ['#C8F0DF', '#93E0C2'],
    treasure: cake,
    emblem: strawberry,
    plant: lollipop,
    flier: candy,
  },
  {
    name: 'temple',
    called: '小猴',
    hero: monkey,
    sleeve: tone.orange,
    stone: moss,
    trim: '#4FBF62',
    sky: ['#3CC5C9', '#E5FBD2'],
    land: ['#7BD592', '#B4E57F'],
    treasure: banana,
    emblem: moai,
    plant: palm,
    flier: balloon,
  },
  {
    name: 'castle',
    called: '公主',
    hero: princess,
    sleeve: tone.pink,
    stone: tone.grey,
    trim: '#8458E8',
    sky: ['#FF9F80', '#FFEBC2'],
    land: ['#A5D98C', '#6CC56A'],
    treasure: crown,
    emblem: shield,
    plant: tree,
    flier: bat,
  },
  {
    name: 'igloo',
    called: '企鹅',
    hero: penguin,
    sleeve: tone.orange,
    stone: ice,
    trim: '#FFFFFF',
    sky: ['#3A55B8', '#9FE5E8'],
    land: ['#C7E2F7', '#F2F9FF'],
    treasure: fish,
    emblem: snowman,
    plant: fir,
    flier: snowflake,
  },
  {
    name: 'pagoda',
    called: '忍者',
    hero: ninja,
    sleeve: tone.lime,
    stone: tone.berry,
    trim: '#28378A',
    sky: ['#FFB36B', '#FFF0D0'],
    land: ['#E8B9A6', '#D9DDB0'],
    treasure: scroll,
    emblem: dragon,
    plant: bamboo,
    flier: lantern,
  },
  {
    name: 'base',
    called: '机器人',
    hero: robot,
    sleeve: tone.pink,
    stone: tone.teal,
    trim: '#FFBF1F',
    sky: ['#1E1650', '#6B47C4'],
    land: ['#7C6BC4', '#A99BE0'],
    treasure: battery,
    emblem: saucer,
    plant: rocket,
    flier: planet,
  },
];

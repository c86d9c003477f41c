/*
 * Lists what is seen in each level, as raw SVG text with the settings needed to draw it. The
 * position in a list is the level: the entry at index 0 belongs to level 1, so inserting or moving
 * an entry changes the picture of every level it shifts. Each of the three lists has fifteen
 * entries, and pictures.ts turns them into the finished pictures. A cut in the last list is
 * measured on the icon's full square, so 0.62 lies 0.62 * 350 = 217 below its top, whatever empty
 * margin the icon has.
 */
import airplane from '~icons/fluent-emoji-flat/airplane?raw';
import astronaut from '~icons/fluent-emoji-flat/astronaut?raw';
import automobile from '~icons/fluent-emoji-flat/automobile?raw';
import birthdayCake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import bus from '~icons/fluent-emoji-flat/bus?raw';
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import christmasTree from '~icons/fluent-emoji-flat/christmas-tree?raw';
import circusTent from '~icons/fluent-emoji-flat/circus-tent?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import dolphin from '~icons/fluent-emoji-flat/dolphin?raw';
import elephant from '~icons/fluent-emoji-flat/elephant?raw';
import ferrisWheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import flamingo from '~icons/fluent-emoji-flat/flamingo?raw';
import giraffe from '~icons/fluent-emoji-flat/giraffe?raw';
import guitar from '~icons/fluent-emoji-flat/guitar?raw';
import hamburger from '~icons/fluent-emoji-flat/hamburger?raw';
import helicopter from '~icons/fluent-emoji-flat/helicopter?raw';
import lion from '~icons/fluent-emoji-flat/lion?raw';
import monkeyFace from '~icons/fluent-emoji-flat/monkey-face?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import nestingDolls from '~icons/fluent-emoji-flat/nesting-dolls?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import parrot from '~icons/fluent-emoji-flat/parrot?raw';
import peacock from '~icons/fluent-emoji-flat/peacock?raw';
import penguin from '~icons/fluent-emoji-flat/penguin?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import pizza from '~icons/fluent-emoji-flat/pizza?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import robot from '~icons/fluent-emoji-flat/robot?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import snowmanWithoutSnow from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import softIceCream from '~icons/fluent-emoji-flat/soft-ice-cream?raw';
import spoutingWhale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import star from '~icons/fluent-emoji-flat/star?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import umbrella from '~icons/fluent-emoji-flat/umbrella?raw';
import unicorn from '~icons/fluent-emoji-flat/unicorn?raw';
import { tint } from '../../art/drawing/palette';

/** What has to slide into its hole, by level. */
export const shapes: readonly string[] = [
  redApple,
  star,
  mushroom,
  tropicalFish,
  automobile,
  butterfly,
  elephant,
  sailboat,
  turtle,
  rocket,
  dolphin,
  umbrella,
  helicopter,
  guitar,
  airplane,
];

/** The outline of the piece that a card lacks. */
export type PieceForm = 'tile' | 'disc' | 'heart' | 'star';

/**
 * One card with the shape of its gap. Where the gap lies is not told here, since pictures.ts gets
 * that from gapOf() by level. Level 9, for example, is a birthday cake on a grape floor that lacks
 * a heart. The open card, the missing piece and the whole card are all drawn from this one entry,
 * so they cannot differ in subject or colour.
 */
export interface Card {
  /**
   * The icon's SVG markup itself, not a path or a name; it is placed in the drawing as it is, with
   * its own colours.
   */
  raw: string;
  /**
   * Fills the whole card behind the rays and the subject, so it shows wherever the icon leaves
   * room.
   */
  floor: string;
  /**
   * Used for the hole as well as for the piece, which is why the two fit. A 'tile' has no case of
   * its own in form() but takes the default, a rounded square as large as a cell, and so would a
   * new form without a case.
   */
  form: PieceForm;
}

/** What is seen on the cards, by level. */
export const cards: readonly Card[] = [
  { raw: cupcake, floor: tint.mint, form: 'tile' },
  { raw: panda, floor: tint.leaf, form: 'tile' },
  { raw: carrot, floor: tint.sky, form: 'tile' },
  { raw: bus, floor: tint.mint, form: 'tile' },
  { raw: spoutingWhale, floor: tint.peach, form: 'tile' },
  { raw: lion, floor: tint.sky, form: 'tile' },
  { raw: hamburger, floor: tint.sun, form: 'tile' },
  { raw: sunflower, floor: tint.sky, form: 'disc' },
  { raw: birthdayCake, floor: tint.grape, form: 'heart' },
  { raw: pizza, floor: tint.leaf, form: 'disc' },
  { raw: monkeyFace, floor: tint.sun, form: 'star' },
  { raw: circusTent, floor: tint.sky, form: 'heart' },
  { raw: parrot, floor: tint.mint, form: 'disc' },
  { raw: ferrisWheel, floor: tint.berry, form: 'star' },
  { raw: unicorn, floor: tint.sky, form: 'heart' },
];

/** What is cut in two, and where: as a share of its height, from the top. */
export const halved: readonly (readonly [raw: string, cut: number])[] = [
  [teddyBear, 0.47],
  [robot, 0.62],
  [penguin, 0.5],
  [softIceCream, 0.55],
  [owl, 0.5],
  [cactus, 0.5],
  [snowmanWithoutSnow, 0.5],
  [pineapple, 0.42],
  [nestingDolls, 0.57],
  [christmasTree, 0.5],
  [flamingo, 0.5],
  [giraffe, 0.5],
  [peacock, 0.5],
  [castle, 0.5],
  [astronaut, 0.5],
];

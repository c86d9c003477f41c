/*
 * Draws what is sorted in classSort and dresses its levels: four themes of hanging chains and one
 * of birds on lamps. Each theme is built by a function of the level, because its place changes
 * with the level while the rest stays the same. A theme holds six items, and for chains each item
 * is paired with the tone of its colour. classSortLevel picks a chain theme by the level's group,
 * or calls birdTheme when the board has stacks. The pictures are put together as SVG text, in
 * which y grows downwards and later shapes cover earlier ones.
 */
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import pear from '~icons/fluent-emoji-flat/pear?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import { ink, kinds, type ToneName, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  oval,
  polygon,
  rect,
  star,
} from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import * as who from '../../../art/figures/cast';
import { ball, coinDisc, kindSign, kindTones } from '../../../art/things/signs';
import { woodTones } from '../../../art/things/wood';
import type { Picture } from '../../../engine';
import { holder } from '../../../kits/stackSort/looks/holders';
import type { ChainTheme } from '../common/chains/level';
import { ledge } from '../common/stacks/beds';
import type { StackTheme } from '../common/stacks/level';
import { placeOf } from './places';

/**
 * Pairs each picture with the tone of its kind. The item function gets the kind for its colour and
 * the position in the list for its shape.
 */
const inColours = (list: readonly number[], item: (kind: number, i: number) => Picture) =>
  list.map((kind, i) => [item(kind, i), kinds[kind].tone] as const);

/** Each colour has a cut of its own: corners, and how far they are turned. */
const cuts = [
  [6, 0],
  [3, -90],
  [4, -90],
  [8, 22.5],
  [5, -90],
  [4, 45],
] as const;
/**
 * The colour comes from the kind, the cut from the position in the theme's list. The drawing's
 * name holds the kind alone, which is enough as long as a kind stands in that list once.
 */
const jewel = (kind: number, cut: number) =>
  drawing(`classSort jewel ${kind}`, [-50, -50, 100, 100], () => {
    const { hi, base, lip } = kindTones(kind);
    const [count, turn] = cuts[cut];
    // A triangle reaches half as far below its centre as above it, so it is made larger and moved
    // down: with 54 and 12 it spans from -42 to 39. The square lying on its side, cut 5, gets a
    // longer reach too, as its corners point away from the axes.
    const [reach, drop] = count === 3 ? [54, 12] : [cut === 5 ? 53 : 47, 0];
    const ring = (r: number) =>
      Array.from({ length: count }, (_, i) => {
        // At a turn of -90 the first corner points straight up, since y grows downwards.
        const angle = ((turn + (360 * i) / count) * Math.PI) / 180;
        return [r * Math.cos(angle), drop + r * Math.sin(angle)] as const;
      });
    const [outer, inner] = [ring(reach), ring(0.54 * reach)];
    // One facet for each side, between the outer ring and the smaller inner one. The modulo joins
    // the last corner to the first and so closes the ring.
    const facets = outer.map((corner, i) => {
      const j = (i + 1) % count;
      // Tells which way a side faces, as if light fell from above and a little from the left;
      // height counts twice. For the cut [4, -90] with reach 47, the upper right side gives 47 -
      // 94 = -47 and is bright, the lower right one 47 + 94 = 141 and is dark. Taking off the drop
      // keeps the shift of the triangle out of the sum.
      const lean = corner[0] + outer[j][0] + 2 * (corner[1] + outer[j][1] - 2 * drop);
      return area(polygon([corner, outer[j], inner[j], inner[i]]), lean < -40 ? hi : lean > 40 ? lip : base);
    });
    return [
      area(polygon(outer), base, `stroke="${white}" stroke-width="8" stroke-linejoin="round"`),
      ...facets,
      area(polygon(inner), hi, faded(0.55)),
      at(-14, drop - 14, area(star(4, 15, 4), white)),
    ].join('');
  });

/** As blue as their sign: purple ones are taken for grapes. */
const blueOnes = Object.entries({
  '#533566': tone.sky.deep,
  '#6b438b': tone.sky.lip,
  '#8d65c5': tone.sky.base,
  '#aa7de5': tone.sky.hi,
  '#bca4eb': tone.sky.hi,
}).reduce((raw, [purple, blue]) => raw.replaceAll(purple, blue), blueberries);

/**
 * The tone also goes into the name of the fruit's drawing, so two fruits must not share one.
 */
const fruits: readonly (readonly [string, ToneName])[] = [
  [redApple, 'berry'],
  [lemon, 'sun'],
  [grapes, 'grape'],
  [pear, 'leaf'],
  [blueOnes, 'sky'],
  [tangerine, 'orange'],
];

/**
 * The keys are the names of the groups that have chains, by which classSortLevel looks them up.
 * Checking with satisfies keeps these keys exact in the type, where a plain Record would widen
 * them to any string.
 */
export const chainThemes = {
  gems: (level) => ({
    name: 'gems',
    items: inColours([0, 2, 5, 3, 6, 1], jewel),
    sign: 'M-28-52H28L58 0L28 52H-28L-58 0z',
    beam: woodTones,
    cord: oval(0, 18, 8, 18, 'none', `stroke="${tone.sun.base}" stroke-width="5"`) + line('M0 32V64', tone.sun.hi, 6),
    place: placeOf('gems', level),
    guests: [who.builder, who.dragon, who.hamster.with({ wears: [who.rescueHelmet] }), who.elf],
    leaving: 'bounce',
  }),
  fruit: (level) => ({
    name: 'fruit',
    items: fruits.map(([raw, colour]) => [emoji(`classSort fruit ${colour}`, raw, 100), colour]),
    sign: star(10, 60, 50),
    beam: woodTones,
    cord:
      line('M0 0q12 15 0 30t0 30', tone.leaf.lip, 7) +
      area('M4 20Q14 0 34 4Q28 24 4 20zM-4 48Q-14 30-32 34Q-26 52-4 48z', tone.leaf.base),
    place: placeOf('fruit', level),
    guests: [who.fox, who.farmer, who.monkey, who.rabbit],
    leaving: 'bounce',
  }),
  beads: (level) => ({
    name: 'beads',
    items: inColours([0, 2, 5, 3, 6, 1], (kind) => ball(kind, 100)),
    sign: 'M0 60C-84 10-56-58-22-54Q-8-54 0-46Q8-54 22-54C56-58 84 10 0 60z',
    beam: tone.sun,
    cord: line('M0 0V60', white, 4) + disc(0, 14, 7, white) + disc(0, 44, 7, tone.sun.hi),
    place: placeOf('beads', level),
    guests: [who.cat, who.girl, who.oldWoman, who.koala],
    leaving: 'bounce',
  }),
  coins: (level) => ({
    name: 'coins',
    items: inColours([2, 3, 5, 6, 7, 9], (kind) => coinDisc(kind, 100)),
    sign: 'M0-62L62 0L0 62L-62 0z',
    beam: tone.sun,
    cord: line('M0 0V60', tone.berry.deep, 8) + area('M0 18L12 30L0 42L-12 30z', tone.sun.base),
    place: placeOf('coins', level),
    guests: [who.dragon, who.pig.with({ wears: [who.redEnvelope] }), who.lion, who.mouse],
    leaving: 'bounce',
  }),
} satisfies Record<string, (level: number) => ChainTheme>;

/** Round birds; each kind has its own crest, and its sign on its breast. */
const crests = [
  'M-8-30Q-18-48-2-44Q4-54 10-42Q24-44 12-28z',
  'M-2-32Q-10-46-2-46Q0-38 4-46Q12-44 4-32z',
  'M10-30L-30-48L-18-26z',
  'M0-32Q-20-44-14-48Q0-46 0-36Q2-48 16-48Q18-40 0-32z',
  'M-32-18L-34-44L-10-32zM32-18L34-44L10-32z',
  'M-3-30V-40A6 6 0 1 1 3-40V-30z',
];
/**
 * The position picks the crest, so the list of birds must not be longer than the crests. The wings
 * come before the body, which covers their inner edges. The pupils sit at 0.9 of the eyes'
 * distance, which turns the look slightly inwards.
 */
const bird = (kind: number, i: number) =>
  drawing(`classSort bird ${kind}`, [-50, -46, 100, 92], () => {
    const t = kindTones(kind);
    return [
      light(t),
      line('M-12 30v10M12 30v10', tone.orange.lip, 6),
      area(crests[i], t.lip),
      at(-37, 6, oval(0, 0, 10, 21, t.lip), 1, 22) + at(37, 6, oval(0, 0, 10, 21, t.lip), 1, -22),
      oval(0, 0, 38, 35, lit(t), `stroke="${t.lip}" stroke-width="2.5"`),
      oval(0, 18, 22, 15, white, faded(0.9)),
      at(0, 20, kindSign(kind, 17, t.base)),
      ...[-14, 14].map((x) => disc(x, -11, 9, white) + disc(0.9 * x, -11, 5, ink)),
      area('M-8-4H8L0 8z', tone.orange.base, `stroke="${tone.orange.lip}" stroke-width="2" stroke-linejoin="round"`),
    ].join('');
  });

/**
 * The distance from bird to bird. The lamp spaces its perches by it and birdTheme passes it on, so
 * that both stay in step.
 */
const pitch = 84;
const lamp = (isLit: boolean) =>
  holder(`lamp ${isLit}`, 84, 40, (height) => {
    const [dark, bright] = ['#2A2550', '#5B5694'];
    const top = -height;
    // One perch for each place, counted upwards from the foot: a height of 336 gives 336 / 84 = 4
    // perches, at 0, -84, -168 and -252.
    const perches = Array.from(
      { length: height / pitch },
      (_, i) =>
        rect(-42, -i * pitch - 4, 84, 9, 4.5, dark) +
        disc(-42, -i * pitch, 7, tone.sun.lip) +
        disc(42, -i * pitch, 7, tone.sun.lip),
    );
    // The glow comes first so that the post and the lantern are painted over it. An unlit lamp
    // puts an empty string there, which leaves no trace in the joined text.
    return [
      isLit
        ? area(`M-20 ${top - 20}H20L60 36H-60z`, tone.sun.hi, faded(0.4)) +
          disc(0, top - 38, 54, tone.sun.hi, faded(0.45))
        : '',
      rect(-7, top - 14, 14, height + 40, 4, dark),
      rect(-5, top - 14, 4, height + 40, 2, bright),
      ...perches,
      area('M-14 10H14L28 40H-28z', dark),
      area(
        `M-26 ${top - 56}H26L17 ${top - 14}H-17z`,
        isLit ? '#FFF3A8' : '#B9C4EC',
        `stroke="${dark}" stroke-width="6" stroke-linejoin="round"`,
      ),
      oval(0, top - 33, 8, 11, isLit ? tone.sun.base : white),
      area(`M-35 ${top - 55}L0 ${top - 82}L35 ${top - 55}z`, dark),
    ].join('');
  })(['navy']);

/**
 * Map hands each bird its kind and its position, so the third bird has kind 5 and crest 2. A
 * finished stack swaps the dark lamp for the lit one, which has the same measures.
 */
export const birdTheme = (level: number): StackTheme => ({
  items: [0, 2, 5, 3, 8, 7].map(bird),
  pitch,
  holder: lamp(false),
  finishedHolder: lamp(true),
  place: placeOf('birds', level),
  bed: ledge('pavement', tone.grey, 0.1),
  guests: [who.oldMan.with({ colour: tone.teal }), who.cat, who.girl, who.dog],
  finish: 'picture',
  isAlive: true,
  isFree: true,
});

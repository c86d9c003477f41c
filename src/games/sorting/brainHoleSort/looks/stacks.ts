import banana from '~icons/fluent-emoji-flat/banana?raw';
import billedCap from '~icons/fluent-emoji-flat/billed-cap?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import bread from '~icons/fluent-emoji-flat/bread?raw';
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import brownMushroom from '~icons/fluent-emoji-flat/brown-mushroom?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheeseWedge from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import coconut from '~icons/fluent-emoji-flat/coconut?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import custard from '~icons/fluent-emoji-flat/custard?raw';
import cutOfMeat from '~icons/fluent-emoji-flat/cut-of-meat?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import dumpling from '~icons/fluent-emoji-flat/dumpling?raw';
import earOfCorn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import fishCakeWithSwirl from '~icons/fluent-emoji-flat/fish-cake-with-swirl?raw';
import friedShrimp from '~icons/fluent-emoji-flat/fried-shrimp?raw';
import garlic from '~icons/fluent-emoji-flat/garlic?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import greenApple from '~icons/fluent-emoji-flat/green-apple?raw';
import kiwiFruit from '~icons/fluent-emoji-flat/kiwi-fruit?raw';
import leafyGreen from '~icons/fluent-emoji-flat/leafy-green?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import militaryHelmet from '~icons/fluent-emoji-flat/military-helmet?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import oyster from '~icons/fluent-emoji-flat/oyster?raw';
import poultryLeg from '~icons/fluent-emoji-flat/poultry-leg?raw';
import pretzel from '~icons/fluent-emoji-flat/pretzel?raw';
import rescueWorkersHelmet from '~icons/fluent-emoji-flat/rescue-workers-helmet?raw';
import roastedSweetPotato from '~icons/fluent-emoji-flat/roasted-sweet-potato?raw';
import shortcake from '~icons/fluent-emoji-flat/shortcake?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sushi from '~icons/fluent-emoji-flat/sushi?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import topHat from '~icons/fluent-emoji-flat/top-hat?raw';
import womansHat from '~icons/fluent-emoji-flat/womans-hat?raw';
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, oval, rect } from '../../../../art/drawing/shapes';
import * as who from '../../../../art/figures/cast';
import { kindSign, kindTones } from '../../../../art/things/signs';
import type { Picture } from '../../../../engine';
import { holder } from '../../../../kits/stackSort/looks/holders';
import { items } from '../../../../kits/stackSort/looks/pictures';
import { every, ledge, platter } from '../../common/stacks/beds';
import type { StackTheme } from '../../common/stacks/level';
import * as places from './places';

const wood: Tones = { hi: material.woodHi, base: material.wood, lip: material.woodLip, deep: tone.cocoa.deep };
const iron: Tones = { hi: '#9AA0BF', base: '#6A6F92', lip: '#41445F', deep: ink };

// ── Holders ──

const spike = (height: number, light: string, dark: string) =>
  area(`M0 ${-height - 30}L7 ${-height - 8}V24H-7V${-height - 8}z`, dark) +
  area(`M0 ${-height - 30}L2 ${-height - 8}V24H-7V${-height - 8}z`, light);

const ironSkewer = holder(
  'iron skewer',
  32,
  62,
  (height) =>
    spike(height, material.metalHi, material.metalLip) +
    rect(-26, 6, 52, 10, 5, material.metal) +
    rect(-14, 14, 28, 46, 12, wood.lip) +
    rect(-14, 14, 22, 41, 11, wood.base),
);
const paddle = holder(
  'bamboo paddle',
  32,
  62,
  (height, colour) =>
    spike(height, wood.hi, wood.lip) +
    rect(-17, 8, 34, 52, 8, tone[colour].lip) +
    rect(-17, 8, 34, 45, 8, tone[colour].base) +
    line('M-8 22H8M-8 36H8', white, 5, faded(0.8)),
);
const ribbonStick = holder('ribbon stick', 32, 62, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  return [
    rect(-7, -height - 26, 14, height + 86, 7, white),
    every(height + 50, 26, (y) => (y < height + 60 ? line(`M-4 ${y - height - 8}l8-7`, base, 6) : '')),
    area('M0 26L-34 8Q-42 26-34 46zM0 26L34 8Q42 26 34 46z', lip),
    area('M0 25L-31 10Q-36 24-31 38zM0 25L31 10Q36 24 31 38z', base),
    disc(0, 26, 10, hi),
  ].join('');
});
const needle = holder(
  'needle',
  32,
  62,
  (height, colour) =>
    spike(height, white, material.metalLip) +
    rect(-20, 12, 40, 42, 4, tone[colour].base) +
    line('M-18 24H18M-18 33H18M-18 42H18', tone[colour].hi, 3) +
    rect(-29, 5, 58, 11, 5, wood.hi) +
    rect(-29, 50, 58, 11, 5, wood.hi),
);
const kelp = holder('kelp', 30, 50, (height) => {
  const way = `M0 24${every(height - 30, 60, (_, i) => `q${i % 2 ? 18 : -18}-30 0-60`)}`;
  const blades = every(height - 40, 60, (y, i) =>
    at(0, -y - 14, area('M0 0Q12-22 36-20Q30 4 0 0z', tone.teal.base), 1, i % 2 ? 0 : -120),
  );
  return (
    blades +
    line(way, tone.teal.lip, 16) +
    line(way, tone.teal.hi, 7) +
    oval(0, 30, 42, 20, tone.grey.lip) +
    oval(-3, 24, 37, 16, tone.grey.base)
  );
});
const cone = holder('cone', 24, 132, (height, colour) => {
  const shape = 'M-44 4H44L7 126Q0 134-7 126z';
  return [
    rect(-46, -height - 16, 92, height + 30, 44, white, faded(0.4)),
    area(shape, '#E9A84F'),
    clipped(
      'waffle',
      area(shape, white),
      line(
        every(180, 22, (y) => `M-50 ${y - 70}l100 70M50 ${y - 70}l-100 70`),
        '#BF7629',
        4,
      ),
    ),
    rect(-49, -4, 98, 22, 10, '#F7C87A'),
    area('M-28 78H28L38 130H-38z', tone[colour].lip),
    area('M-28 78H22L28 130H-38z', tone[colour].base),
    rect(-32, 72, 64, 13, 6, tone[colour].hi),
  ].join('');
});
const hatStand = holder('hat stand', 44, 64, (height, colour) =>
  [
    rect(-8, -height - 26, 16, height + 70, 8, wood.lip),
    rect(-8, -height - 26, 10, height + 70, 5, wood.base),
    disc(0, -height - 28, 14, tone.sun.lip),
    disc(-2, -height - 30, 11, tone.sun.base),
    oval(0, 14, 36, 11, tone[colour].base),
    area('M-42 62Q-40 36 0 34Q40 36 42 62z', wood.lip),
    area('M-38 55Q-32 37 0 35Q32 37 38 55z', wood.base),
  ].join(''),
);

// ── Items that the set lacks ──

const piece = (name: string, inner: () => string): Picture =>
  drawing(`brainHoleSort ${name}`, [-50, -46, 100, 92], inner, 8);
/** Colours that nobody takes for one another. */
const clear = [0, 2, 5, 3, 6, 1, 7];
const face = (y: number) => disc(-13, y, 4.5, ink) + disc(13, y, 4.5, ink) + line(`M-5 ${y + 6}q5 5 10 0`, ink, 3);

/** Each has the shape of its kind's sign. */
const bead = (kind: number) =>
  piece(`bead ${kind}`, () => {
    const t = kindTones(kind);
    const shape = (fill: string) => `<g stroke="${fill}" stroke-width="5">${kindSign(kind, 74, fill)}</g>`;
    return (
      at(0, 6, shape(t.lip)) +
      shape(t.base) +
      kindSign(kind, 42, t.hi) +
      line('M-16-8Q-14-16-8-18', white, 6, faded(0.9))
    );
  });

const jellyfish = (kind: number) =>
  piece(`jellyfish ${kind}`, () => {
    const t = kindTones(kind);
    const bell = 'M-44 14Q-48-42 0-42T44 14q-11 10-22 2q-11 9-22 1q-11 8-22-1q-11 8-22-2z';
    return [
      light(t),
      line('M-28 16q-8 12 0 24M-9 16q8 12 0 26M10 16q-8 12 0 26M28 16q8 12 0 24', t.hi, 8),
      area(bell, lit(t), `stroke="${white}" stroke-width="4" stroke-linejoin="round"`),
      at(0, -24, kindSign(kind, 24)),
      face(-2),
    ].join('');
  });

const scoop = (name: string, base: string, lip: string, topping: string) =>
  piece(`scoop ${name}`, () => {
    const shape = 'M-42 12Q-46-40 0-40T42 12Q54 28 34 31Q24 40 12 33Q0 41-12 33Q-24 40-34 31Q-54 28-42 12z';
    return (
      at(0, 5, area(shape, lip)) +
      area(shape, base) +
      line('M-34 18q10 8 20 2t20 2t26-3', lip, 4, faded(0.5)) +
      topping +
      line('M-33-4Q-31-18-22-25', white, 6, faded(0.7))
    );
  });
const strewn = (bit: (i: number) => string) =>
  [
    [-20, 6],
    [-4, -8],
    [10, 9],
    [26, -2],
    [14, -22],
    [-12, -24],
  ]
    .map(([x, y], i) => at(x, y, bit(i), 1, 50 * i))
    .join('');
const scoops = () => [
  scoop(
    'strawberry',
    '#FF8FB3',
    '#D9517F',
    strewn(() => kindSign(0, 13, tone.berry.lip)),
  ),
  scoop(
    'chocolate',
    '#8E5634',
    '#5A3019',
    strewn(() => rect(-5, -3, 10, 6, 2, '#F6DDB4')),
  ),
  scoop(
    'matcha',
    '#8FD35C',
    '#559A2C',
    strewn(() => kindSign(3, 13, '#3E7D22')),
  ),
  scoop(
    'mango',
    '#FFC62E',
    '#E08A0B',
    strewn(() => kindSign(2, 14)),
  ),
  scoop(
    'blueberry',
    '#7FA6FF',
    '#4A63CC',
    strewn(() => disc(0, 0, 5.5, tone.navy.lip)),
  ),
  scoop(
    'vanilla',
    '#FFF8E8',
    '#DCC39A',
    strewn((i) => line('M-5 0H5', kindTones(2 * i).base, 5)),
  ),
];

// ── What the rows lie in ──

const grill = platter(
  'grill',
  iron,
  '#B9C1DE',
  (w, h) =>
    every(h, 52, (y, row) =>
      every(w, 66, (x, i) => oval(x + 33 * (row % 2), y, 27, 19, (i + 2 * row) % 3 ? '#B2B9D8' : '#D9B4BC')),
    ) + every(h, 46, (y) => rect(0, y, w, 6, 0, white, faded(0.4))),
);
const cloth = platter(
  'cloth',
  tone.paper,
  '#FFFBF2',
  (w, h) =>
    every(w, 100, (x) => rect(x + 25, 0, 50, h, 0, tone.berry.hi, faded(0.2))) +
    every(h, 100, (y) => rect(0, y + 25, w, 50, 0, tone.berry.hi, faded(0.2))),
  18,
);
const mat = platter(
  'mat',
  tone.berry,
  '#CFC3EE',
  (w, h) => every(h, 26, (y) => rect(0, y, w, 3, 0, white, faded(0.45))),
  20,
);
const chopping = platter(
  'board',
  wood,
  '#FCEBC8',
  (w, h) => every(h, 74, (y, i) => line(`M${40 + 130 * (i % 3)} ${y + 40}h${w / 2}`, wood.hi, 5, faded(0.6))),
  56,
);
const ice = platter('ice', tone.grey, '#DDF4FF', (w, h) =>
  every(h, 70, (y, row) =>
    every(w, 78, (x, i) => at(x + 39 * (row % 2), y, rect(-22, -22, 44, 44, 10, white, faded(0.6)), 1, 23 * (i + row))),
  ),
);
const doily = (name: string, rim: Tones, face: string) =>
  platter(
    name,
    rim,
    face,
    (w, h) => every(w, 36, (x) => disc(x + 8, 16, 19, white) + disc(x + 8, h - 14, 19, white)),
    44,
  );
const velvet = platter('velvet', tone.sun, '#3D2C7A', (w, h) =>
  every(h, 60, (y, row) => every(w, 60, (x) => disc(x + 30 * (row % 2), y, 4, white, faded(0.12)))),
);

const skewered = (name: string, raws: readonly string[]) => ({
  items: items(`brainHoleSort ${name}`, raws, 98),
  pitch: 78,
});
const hats = (): StackTheme => ({
  items: items('brainHoleSort hats', [billedCap, womansHat, topHat, rescueWorkersHelmet, crown, militaryHelmet], 100),
  pitch: 64,
  holder: hatStand(['berry']),
  place: places.hatShop,
  bed: ledge('hats', tone.grape),
  guests: [who.rabbit, who.fox, who.bear, who.cat],
  finish: 'plain',
  isShowNum: true,
});

/** Made when a level asks for one. */
export const stackThemes = {
  fruit: () => ({
    ...skewered('fruit', [strawberry, kiwiFruit, grapes, banana, blueberries, tangerine, coconut]),
    holder: paddle(['leaf']),
    place: places.picnic,
    bed: cloth,
    guests: [who.rabbit, who.monkey, who.pig, who.panda],
    finish: 'fruit',
  }),
  grill: () => ({
    ...skewered('grill', [cutOfMeat, earOfCorn, garlic, broccoli, poultryLeg, fish, eggplant]),
    holder: ironSkewer(['cocoa']),
    place: places.market,
    bed: grill,
    guests: [who.tiger, who.dog, who.wolf, who.lion],
    finish: 'food',
  }),
  sweets: () => ({
    ...skewered('sweets', [doughnut, candy, shortcake, custard, greenApple, strawberry, blueberries]),
    holder: ribbonStick(['berry']),
    place: places.sweetShop,
    bed: doily('sweets', tone.teal, '#C9F3EA'),
    guests: [who.girl, who.hamster, who.cat, who.mouse],
    finish: 'picture',
  }),
  oden: () => ({
    ...skewered('oden', [fishCakeWithSwirl, sushi, leafyGreen, dumpling, mushroom, cheeseWedge, roastedSweetPotato]),
    holder: paddle(['lime']),
    place: places.snackBar,
    bed: mat,
    guests: [who.raccoon, who.oldMan, who.fox, who.cat],
    finish: 'food',
  }),
  greens: () => ({
    ...skewered('greens', [tomato, broccoli, eggplant, carrot, earOfCorn, brownMushroom, garlic]),
    holder: paddle(['sky']),
    place: places.farmStall,
    bed: chopping,
    guests: [who.cow, who.rabbit, who.sheep, who.horse],
    finish: 'picture',
  }),
  seafood: () => ({
    ...skewered('seafood', [crab, fish, lemon, octopus, friedShrimp, oyster, leafyGreen]),
    holder: paddle(['navy']),
    place: places.beach,
    bed: ice,
    guests: [who.cat, who.polarBear, who.frog, who.koala],
    finish: 'food',
  }),
  bakery: () => ({
    ...skewered('bakery', [pretzel, cheeseWedge, bread, strawberry, doughnut, kiwiFruit, blueberries]),
    holder: ribbonStick(['sky']),
    place: places.bakery,
    bed: doily('bakery', tone.navy, '#C5E2FA'),
    guests: [who.bear, who.oldWoman, who.mouse, who.hen],
    finish: 'picture',
  }),
  beads: () => ({
    items: [0, 2, 4, 3, 7, 1].map(bead),
    pitch: 80,
    holder: needle(['berry']),
    place: places.workshop,
    bed: velvet,
    guests: [who.princess, who.cat, who.girl],
    finish: 'picture',
  }),
  jellyfish: () => ({
    items: clear.map(jellyfish),
    pitch: 82,
    holder: kelp(['teal']),
    place: places.reef,
    bed: ledge('reef', { ...tone.sun, hi: '#FFF3CF', base: '#FBE3A6', lip: '#DDB56E' }, 0.08),
    guests: [who.crab, who.octopus, who.turtle],
    finish: 'figure',
    isAlive: true,
  }),
  cones: () => ({
    items: scoops(),
    pitch: 58,
    holder: cone(['pink']),
    place: places.parlour,
    bed: ledge('parlour', tone.pink, 0),
    guests: [who.polarBear, who.boy, who.pig, who.girl],
    finish: 'figure',
    isShowNum: true,
  }),
  hats,
  fewHats: hats,
} satisfies Record<string, () => StackTheme>;

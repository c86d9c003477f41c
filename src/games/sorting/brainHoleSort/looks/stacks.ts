/*
 * Draws pieces and holders as SVG strings and joins them with places, beds and guests into the
 * themes of the stacking boards, grouped under named keys. The small shape helpers return strings
 * that are added or joined, so what comes first lies underneath. The shop functions fill in what
 * boards of one sort share, and the table at the end keeps each board as a function, so its theme
 * is built only when asked for. The length of a theme's items matters beyond the looks: the maker
 * reads it as the number of kinds to deal with.
 */
import billedCap from '~icons/fluent-emoji-flat/billed-cap?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import militaryHelmet from '~icons/fluent-emoji-flat/military-helmet?raw';
import rescueWorkersHelmet from '~icons/fluent-emoji-flat/rescue-workers-helmet?raw';
import topHat from '~icons/fluent-emoji-flat/top-hat?raw';
import womansHat from '~icons/fluent-emoji-flat/womans-hat?raw';
import { ink, type ToneName, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, oval, rect } from '../../../../art/drawing/shapes';
import * as who from '../../../../art/figures/cast';
import { kindSign, kindTones } from '../../../../art/things/signs';
import { woodTones } from '../../../../art/things/wood';
import type { Picture } from '../../../../engine';
import type { Place } from '../../../../kits/screen/layers';
import { holder } from '../../../../kits/stackSort/looks/holders';
import { items } from '../../../../kits/stackSort/looks/pictures';
import { every, ledge } from '../../common/stacks/beds';
import type { StackTheme } from '../../common/stacks/level';
import { fruit, sweets } from './foods';
import * as places from './places';
import { needle, shell, velvet } from './skewers';
import { stalls } from './stalls';

// ── Holders ──

const kelp = holder('kelp', 30, 50, (height) => {
  // The stem starts at the foot, at y 24, and climbs with negative y, 60 with each curve. Even
  // curves bend to -18 and odd ones to 18, which makes it sway. The step of 60 has to equal the 60
  // that a curve climbs, or the stem would no longer follow the height asked for.
  const way = `M0 24${every(height - 30, 60, (_, i) => `q${i % 2 ? 18 : -18}-30 0-60`)}`;
  // The leaf is drawn pointing up to the right. Odd ones stay so, and the turn of -120 sends even
  // ones up to the left, so they alternate along the stem.
  const blades = every(height - 40, 60, (y, i) =>
    at(0, -y - 14, area('M0 0Q12-22 36-20Q30 4 0 0z', tone.teal.base), 1, i % 2 ? 0 : -120),
  );
  // The leaves come first so that the stem covers their roots, and the two ovals come last to hide
  // the stem's lower end. The callback takes no colour, so these parts stay teal and grey whatever
  // tone the holder is asked for.
  return (
    blades +
    line(way, tone.teal.lip, 16) +
    line(way, tone.teal.hi, 7) +
    oval(0, 30, 42, 20, tone.grey.lip) +
    oval(-3, 24, 37, 16, tone.grey.base)
  );
});
/**
 * Zero is the mouth of the cone: scoops stand above it on negative y, and the cone hangs below,
 * down to about 130. The height stretches just the pale tube; the cone keeps its size. The colour
 * shows only in the paper sleeve near the tip.
 */
const cone = holder('cone', 24, 132, (height, colour) => {
  // Kept apart because it is used twice, as the filled cone and as the edge to which the waffle
  // lines are cut. One outline keeps the two from drifting apart.
  const shape = 'M-44 4H44L7 126Q0 134-7 126z';
  // The tube begins 16 above the height and is 30 longer than it, so it ends at y 14: for a height
  // of 580 it runs from -596 to 14. The rim, from -4 to 18, is drawn later and covers that end.
  // The waffle lines run from -50 to 50, wider than the cone, and so need the clipping.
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
/**
 * The pole starts at -height - 26 and is height + 70 long, so its lower end is at y 44 for any
 * height. The foot spans 34 to 62 and is drawn after it, which hides that end, as the knob hides
 * the top. The oval at y 14 alone takes the board's colour.
 */
const hatStand = holder('hat stand', 44, 64, (height, colour) =>
  [
    rect(-8, -height - 26, 16, height + 70, 8, woodTones.lip),
    rect(-8, -height - 26, 10, height + 70, 5, woodTones.base),
    disc(0, -height - 28, 14, tone.sun.lip),
    disc(-2, -height - 30, 11, tone.sun.base),
    oval(0, 14, 36, 11, tone[colour].base),
    area('M-42 62Q-40 36 0 34Q40 36 42 62z', woodTones.lip),
    area('M-38 55Q-32 37 0 35Q32 37 38 55z', woodTones.base),
  ].join(''),
);

// ── Items that the set lacks ──

const piece = (name: string, inner: () => string): Picture =>
  drawing(`brainHoleSort ${name}`, [-50, -46, 100, 92], inner, 8);
/** Colours that nobody takes for one another. */
const clear = [0, 2, 5, 3, 6, 1, 7];
/**
 * The number is the height of the eyes; the mouth hangs from it, 6 lower, so the whole face moves
 * as one.
 */
const face = (y: number) => disc(-13, y, 4.5, ink) + disc(13, y, 4.5, ink) + line(`M-5 ${y + 6}q5 5 10 0`, ink, 3);

/** Each has the shape of its kind's sign. */
const bead = (kind: number) =>
  piece(`bead ${kind}`, () => {
    // The three tones of the kind become the layers: lip for the lower edge, base for the body and
    // hi for the raised sign.
    const t = kindTones(kind);
    // The outline has the colour of the fill and is 5 wide, half of it outside the edge, so it
    // fattens the sign and rounds off its look without a visible border.
    const shape = (fill: string) => `<g stroke="${fill}" stroke-width="5">${kindSign(kind, 74, fill)}</g>`;
    // The darker copy has to come first and 6 lower, so that just a strip of it shows below the
    // body and reads as thickness. The sign inside is 42 against 74 for the body, which leaves a
    // band of the base tone around it.
    return (
      at(0, 6, shape(t.lip)) +
      shape(t.base) +
      kindSign(kind, 42, t.hi) +
      line('M-16-8Q-14-16-8-18', white, 6, faded(0.9))
    );
  });

/** Pale, with a gleam of its colour, and a sign that is pressed into it. */
const pearl = (kind: number) =>
  piece(`pearl ${kind}`, () => {
    // Both the gleam and the darker edge below come from these tones, so the pearl still tells its
    // kind by colour although its middle is pale.
    const t = kindTones(kind);
    // The pale disc has radius 33 and sits 4 left and 5 up on one of radius 41. That leaves a
    // coloured rim under 2 wide at the upper left and about 14 at the lower right, which makes the
    // ball look round. The white sign must follow the pale disc, or it would be veiled by it.
    return [
      light(t),
      disc(0, 3, 42, t.lip),
      disc(0, 0, 41, lit(t)),
      disc(-4, -5, 33, white, faded(0.42)),
      kindSign(kind, 42, white),
      line('M-29-14Q-24-25-12-31', white, 7, faded(0.95)),
    ].join('');
  });

/**
 * A jellyfish shows its kind twice, by the tones of its body and by a small sign above the face.
 * It takes the kind alone, which lets it be handed straight to map: the index that map adds is
 * ignored.
 */
const jellyfish = (kind: number) =>
  piece(`jellyfish ${kind}`, () => {
    const t = kindTones(kind);
    // A dome from -44 to 44, closed by a hem of four scallops going back to the left, each 22
    // wide. Their ends lie at y 16, 17, 16 and 14, so the steps of 2, 1, -1 and -2 add up to
    // nothing and the hem meets its start.
    const bell = 'M-44 14Q-48-42 0-42T44 14q-11 10-22 2q-11 9-22 1q-11 8-22-1q-11 8-22-2z';
    // The tentacles start at y 16, right at the hem, and are drawn before the bell so that it
    // covers their upper ends. Sign and face follow, since the bell would hide them.
    return [
      light(t),
      line('M-28 16q-8 12 0 24M-9 16q8 12 0 26M10 16q-8 12 0 26M28 16q8 12 0 24', t.hi, 8),
      area(bell, lit(t), `stroke="${white}" stroke-width="4" stroke-linejoin="round"`),
      at(0, -24, kindSign(kind, 24)),
      face(-2),
    ].join('');
  });

/**
 * The topping arrives as finished SVG and lies between the body and the white gleam, so the gleam
 * passes over the sprinkles as well.
 */
const scoop = (name: string, base: string, lip: string, topping: string) =>
  piece(`scoop ${name}`, () => {
    // Drawn twice from the same outline, 5 apart, so the darker copy peeks out evenly under the
    // wavy lower edge.
    const shape = 'M-42 12Q-46-40 0-40T42 12Q54 28 34 31Q24 40 12 33Q0 41-12 33Q-24 40-34 31Q-54 28-42 12z';
    return (
      at(0, 5, area(shape, lip)) +
      area(shape, base) +
      line('M-34 18q10 8 20 2t20 2t26-3', lip, 4, faded(0.5)) +
      topping +
      line('M-33-4Q-31-18-22-25', white, 6, faded(0.7))
    );
  });
/**
 * Puts six bits on fixed spots, the same on each scoop, and turns them by 50 more each time: 0,
 * 50, 100 and so on to 250. The fixed list keeps a flavour looking the same whenever it is drawn.
 * The index is passed on for bits that change along the way, as the vanilla strokes do with kinds
 * 0, 2, 4 up to 10.
 */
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
/**
 * A function, because the toppings are put together as soon as the list is written out; this way
 * that work waits until a cone board is asked for. Adding or dropping a flavour also changes the
 * number of kinds for the boards that use the list.
 */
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

/** Scoops that look back at you. */
const friend = (name: string, base: string, lip: string, ears: string) =>
  piece(`friend ${name}`, () =>
    [
      ears,
      at(0, 5, oval(0, 0, 43, 36, lip)),
      oval(0, 0, 43, 36, base),
      face(-2),
      oval(-26, 9, 7, 4, tone.pink.base, faded(0.5)) + oval(26, 9, 7, 4, tone.pink.base, faded(0.5)),
      line('M-32-12Q-28-22-18-27', white, 6, faded(0.7)),
    ].join(''),
  );
/**
 * Draws the left side with -1, then the right with 1. The callback multiplies its x values by the
 * side, so 12 becomes -12 while y stays. In a path the y has to begin with its minus sign, since
 * nothing else parts it from the x before it: M12-30.
 */
const inPairs = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);
/**
 * The ears are drawn before the head, so they may reach into it and the head hides their roots.
 * The six animals differ in colour and ears alone; eyes, mouth and cheeks are shared.
 */
const friends = () => [
  friend(
    'pig',
    '#FFA9C6',
    '#E0709A',
    inPairs((side) => area(`M${12 * side}-30L${38 * side}-44L${37 * side}-14z`, '#E0709A')),
  ),
  friend(
    'bear',
    '#A9693F',
    '#6E3F20',
    inPairs((side) => disc(30 * side, -27, 13, '#6E3F20') + disc(30 * side, -27, 7, '#D9A06A')),
  ),
  friend(
    'frog',
    '#7FD14F',
    '#4B9A28',
    inPairs((side) => disc(24 * side, -29, 14, '#4B9A28') + disc(24 * side, -30, 9, white)),
  ),
  friend('chick', '#FFD23F', '#E69A0C', line('M0-34Q-12-42-14-46M0-34Q2-44 0-46M0-34Q12-42 14-45', '#E69A0C', 6)),
  friend('whale', '#6FA8FF', '#3E63C4', line('M0-32V-44M0-44Q-4-48-14-42M0-44Q4-48 14-42', '#3E63C4', 6)),
  friend(
    'sheep',
    '#FFFDF6',
    '#D9CBB4',
    inPairs((side) => oval(39 * side, -16, 11, 7, '#8D7768')),
  ),
];

/**
 * What differs from one cone or hat board to the next. Everything else is settled in coneShop and
 * hatShop, so a change there reaches all their boards.
 */
interface Shop {
  /**
   * A name and not the tones themselves, because it serves three ways: as the holder's colour, as
   * the key to the bed's tones and as part of the bed's name.
   */
  colour: ToneName;
  place: Place;
  /**
   * Borrowed from the theme's own type, so the two cannot come to differ.
   */
  guests: StackTheme['guests'];
}

/**
 * The pitch of 58 is much closer than the 80 and 82 of beads, pearls and jellyfish, though all are
 * drawn on the same field, 92 high. The bed's name contains the colour, so beds of different tones
 * have different names; the four cone boards use four colours.
 */
const coneShop = (scoops: readonly Picture[], { colour, place, guests }: Shop): StackTheme => ({
  items: scoops,
  pitch: 58,
  holder: cone([colour]),
  place,
  bed: ledge(`cones ${colour}`, tone[colour], 0),
  guests,
  finish: 'figure',
  isShowNum: true,
});

/**
 * Each hat board has the same six hats and differs just in colour, place and guests, so these
 * boards are all dealt with six kinds.
 */
const hatShop = ({ colour, place, guests }: Shop): StackTheme => ({
  items: items('brainHoleSort hats', [billedCap, womansHat, topHat, rescueWorkersHelmet, crown, militaryHelmet], 100),
  pitch: 64,
  holder: hatStand([colour]),
  place,
  bed: ledge(`hats ${colour}`, tone[colour]),
  guests,
  finish: 'plain',
  isShowNum: true,
});

/**
 * The items follow the order of clear: seven kinds, with 4 left out. The bed is named after the
 * base colour of its sand, since a board may bring tones of its own, as the first one does by
 * replacing three shades of the sun tone.
 */
const jellyfishIn = (place: Place, sand: Tones, guests: StackTheme['guests']): StackTheme => ({
  items: clear.map(jellyfish),
  pitch: 82,
  holder: kelp(['teal']),
  place,
  bed: ledge(`reef ${sand.base}`, sand, 0.08),
  guests,
  finish: 'figure',
  isAlive: true,
});

/** The boards of each group, in their order. */
export const stackThemes = {
  fruit,
  sweets,
  ...stalls,
  beads: [
    () => ({
      items: [0, 2, 4, 3, 7, 1].map(bead),
      pitch: 80,
      holder: needle(['berry']),
      place: places.workshop,
      bed: velvet,
      guests: [who.woman, who.cat, who.girl, who.oldWoman, who.fox],
      finish: 'picture',
      served: 'kept',
    }),
    () => ({
      items: [7, 5, 2, 3, 6, 0].map(pearl),
      pitch: 82,
      holder: needle(['teal']),
      place: places.reef,
      bed: shell,
      guests: [who.frog, who.polarBear, who.girl, who.koala, who.boy].map((one) => one.with({ wears: [who.goggles] })),
      finish: 'picture',
      served: 'kept',
    }),
  ],
  jellyfish: [
    () =>
      jellyfishIn(places.reef, { ...tone.sun, hi: '#FFF3CF', base: '#FBE3A6', lip: '#DDB56E' }, [
        who.crab,
        who.octopus,
        who.turtle,
      ]),
    () => jellyfishIn(places.abyss, tone.grape, [who.blowfish, who.octopus, who.shark]),
    () => jellyfishIn(places.lagoon, tone.pink, [who.turtle, who.dolphin, who.crab]),
  ],
  cones: [
    () =>
      coneShop(scoops(), {
        colour: 'pink',
        place: places.parlour,
        guests: [who.polarBear, who.boy, who.pig, who.girl],
      }),
    () =>
      coneShop(friends(), {
        colour: 'sky',
        place: places.promenade,
        guests: [who.frog, who.child, who.hen, who.bear],
      }),
    () =>
      coneShop(scoops(), { colour: 'sun', place: places.funfair, guests: [who.clown, who.mouse, who.rabbit, who.cat] }),
    () =>
      coneShop(friends(), {
        colour: 'teal',
        place: places.iceCave,
        guests: [who.polarBear, who.fox, who.elf, who.wolf],
      }),
  ],
  hats: [
    () => hatShop({ colour: 'grape', place: places.hatShop, guests: [who.rabbit, who.fox, who.bear, who.cat] }),
    () => hatShop({ colour: 'berry', place: places.backstage, guests: [who.clown, who.pig, who.joker, who.monkey] }),
    () => hatShop({ colour: 'sky', place: places.armoury, guests: [who.king, who.dog, who.princess, who.lion] }),
  ],
  fewHats: [
    () => hatShop({ colour: 'leaf', place: places.fancyDress, guests: [who.panda, who.alien, who.robot, who.koala] }),
  ],
} satisfies Record<string, readonly (() => StackTheme)[]>;

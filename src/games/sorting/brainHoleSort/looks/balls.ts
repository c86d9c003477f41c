/*
 * Builds six looks for chain levels, each joining five pieces with a sign outline, a beam, a cord,
 * a scene and the guests. Pieces are pairs of a picture and a tone name, either ready emoji or
 * balls drawn by a shared routine that lays a pattern under one common glint. The looks are
 * functions, so their pictures are requested when a look is asked for and not when the module
 * loads. Within a look the five tones differ, which keeps the kinds apart.
 */
import americanFootball from '~icons/fluent-emoji-flat/american-football?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import beachWithUmbrella from '~icons/fluent-emoji-flat/beach-with-umbrella?raw';
import christmasTree from '~icons/fluent-emoji-flat/christmas-tree?raw';
import couchAndLamp from '~icons/fluent-emoji-flat/couch-and-lamp?raw';
import fullMoon from '~icons/fluent-emoji-flat/full-moon?raw';
import earth from '~icons/fluent-emoji-flat/globe-showing-asia-australia?raw';
import palmTree from '~icons/fluent-emoji-flat/palm-tree?raw';
import pool8Ball from '~icons/fluent-emoji-flat/pool-8-ball?raw';
import ringedPlanet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import snowman from '~icons/fluent-emoji-flat/snowman?raw';
import soccerBall from '~icons/fluent-emoji-flat/soccer-ball?raw';
import softball from '~icons/fluent-emoji-flat/softball?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';
import { material, type ToneName, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, oval, rect } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import * as who from '../../../../art/figures/cast';
import { kindSign } from '../../../../art/things/signs';
import { woodTones } from '../../../../art/things/wood';
import type { Picture } from '../../../../engine';
import {
  clouds,
  curtains,
  floor,
  hills,
  lanterns,
  place,
  planks,
  props,
  sky,
  specks,
  stripes,
} from '../../../../kits/screen/layers';
import type { ChainTheme } from '../../common/chains/level';
import { gym } from './places';

/** Five colours that nobody takes for one another; each ball has a mark of its own as well. */
const colours: readonly ToneName[] = ['berry', 'sky', 'sun', 'leaf', 'grape'];
/**
 * Matched to the colours by position, so the ball at index 2 bears the same sign whether it is
 * wool, a beach ball or a bauble. A further colour needs a further entry here and in the dots
 * below.
 */
const marks = [0, 5, 2, 3, 6];

/** A ball in each colour, its pattern between the shade and the glint. */
const round = (name: string, pattern: (t: Tones, i: number) => string, over = ''): ChainTheme['items'] =>
  colours.map((colour, i): [Picture, ToneName] => {
    const t = tone[colour];
    // Later strings paint over earlier ones. The lip disc reaches down to 49 and the ball to 45,
    // which leaves a rim of 4 below as shade. The pattern is clipped to the ball and may overshoot
    // it; the glint and whatever is passed as over lie on top, outside the clip.
    const draw = () =>
      [
        light(t),
        disc(0, 3, 46, t.lip),
        clipped('ball', disc(0, 0, 45, white), disc(0, 0, 45, lit(t)) + pattern(t, i)),
        line('M-33-15Q-27-28-14-34', white, 6, faded(0.85)),
        over,
      ].join('');
    // Name and index together give each ball a drawing name of its own, so a new pattern needs a
    // name not used before.
    return [drawing(`brainHoleSort ${name} ${i}`, [-50, -50, 100, 100], draw), colour];
  });

/**
 * The emoji names are built from the tone, so a tone may stand in this list just once.
 */
const sports = (): ChainTheme['items'] =>
  (
    [
      [basketball, 'orange'],
      [soccerBall, 'sky'],
      [softball, 'leaf'],
      [pool8Ball, 'grape'],
      [americanFootball, 'berry'],
    ] as const
  ).map(([raw, colour]) => [emoji(`brainHoleSort ball ${colour}`, raw, 100), colour]);

/** Wound in two directions, with the paper band that wool is sold in. */
const wool = () =>
  round('wool', (t, i) => {
    // Offsets of five threads, used for both directions. Threads run from -50 to 50, past the
    // ball's radius of 45, so that the clip ends them at the edge.
    const strands = [-36, -18, 0, 18, 36];
    // For y = -36 this gives M-50 -44Q0 -62 50 -22, a thread that bulges upwards and ends lower on
    // the right.
    const across = strands.map((y) => `M-50 ${y - 8}Q0 ${y - 26} 50 ${y + 14}`).join('');
    // No space is needed before -50, because a minus sign starts a new number in path data: x = 18
    // gives M4-50.
    const down = strands.map((x) => `M${x - 14}-50Q${x + 14} 0 ${x - 10} 50`).join('');
    // The darker threads go first so that the bright ones cross over them; the band comes last and
    // hides the threads behind the sign.
    return [
      line(down, t.lip, 5, faded(0.55)),
      line(across, t.hi, 6),
      at(0, 2, rect(-25, -18, 50, 36, 9, white) + kindSign(marks[i], 30, t.lip), 1, -8),
    ].join('');
  });

const beachBalls = () =>
  round('beach ball', (t, i) => {
    // The tip sits in the ball's centre and the far edge at 60 lies outside the ball, so the clip
    // gives it a round end. Three copies stand 120 degrees apart, and each ball is turned 24
    // degrees further: index 2 has them at 48, 168 and 288.
    const wedge = 'M0 0L-26-60H26z';
    return (
      [0, 120, 240].map((turn) => at(0, 0, area(wedge, white), 1, turn + 24 * i)).join('') +
      disc(0, 0, 21, white) +
      kindSign(marks[i], 30, t.base)
    );
  });

/** The dots of a die. */
const dots = [
  [[0, 0]],
  [
    [-7, -7],
    [7, 7],
  ],
  [
    [-9, -9],
    [0, 0],
    [9, 9],
  ],
  [
    [-8, -8],
    [8, -8],
    [-8, 8],
    [8, 8],
  ],
  [
    [-9, -9],
    [9, -9],
    [0, 0],
    [-9, 9],
    [9, 9],
  ],
];
/** Whole and striped ones by turns, numbered by dots. */
const billiards = () =>
  round('billiard ball', (t, i) =>
    [
      i % 2 ? rect(-50, -50, 100, 24, 0, white) + rect(-50, 26, 100, 24, 0, white) : '',
      disc(0, 0, 23, white),
      ...dots[i].map(([x, y]) => disc(x, y, 4.5, t.deep)),
    ].join(''),
  );

/**
 * Odd balls have a dark band with white signs, even ones a white band with coloured signs. The
 * metal cap goes in as the last argument because it rises above the ball's edge, where the clip
 * would cut it off.
 */
const baubles = () =>
  round(
    'bauble',
    (t, i) =>
      [
        rect(-50, -17, 100, 34, 0, i % 2 ? t.lip : white, faded(0.9)),
        line('M-50-21H50M-50 21H50', tone.sun.hi, 5),
        ...[-32, 0, 32].map((x) => at(x, 0, kindSign(marks[i], 25, i % 2 ? white : t.base))),
      ].join(''),
    rect(-11, -54, 22, 14, 5, tone.sun.lip) + rect(-11, -54, 22, 10, 5, tone.sun.base),
  );

const planets = (): ChainTheme['items'] => {
  const craters = [
    [-18, 12, 13],
    [16, -14, 9],
    [20, 22, 7],
    [-8, -26, 6],
  ];
  // Keeps just the first and the last of the five balls, with their tones berry and grape; emoji
  // take the places between. Index 0 gets the craters and the others get bands, so the position
  // decides which pattern a planet has.
  const [red, , , , purple] = round('planet', (t, i) =>
    i
      ? [-30, -6, 18].map((y) => rect(-50, y, 100, 11, 0, t.hi, faded(0.6))).join('') + oval(14, 4, 13, 8, white)
      : craters.map(([x, y, r]) => disc(x, y, r, t.lip, faded(0.6))).join(''),
  );
  return [
    red,
    [emoji('brainHoleSort earth', earth, 96), 'sky'],
    [emoji('brainHoleSort ringed planet', ringedPlanet, 116), 'orange'],
    [emoji('brainHoleSort moon', fullMoon, 96), 'grey'],
    purple,
  ];
};

/**
 * The outlines are centred on the origin and reach about 54 to 64 units from it to each side; a
 * new one should keep to that size.
 */
const shield = 'M-54-48Q0-64 54-48V8Q50 44 0 60Q-50 44-54 8z';
/**
 * Two half arcs, because an arc that ends where it starts is not drawn at all.
 */
const disk = 'M-56 0A56 56 0 1 1 56 0A56 56 0 1 1-56 0z';
const tag = 'M-50-34L-28-56H28L50-34V46Q50 56 40 56H-40Q-50 56-50 46z';
const hexagon = 'M-30-54H30L60 0L30 54H-30L-60 0z';
const metal: Tones = { hi: material.metalHi, base: material.metal, lip: material.metalLip, deep: tone.navy.deep };
/**
 * Cords start at 0 and run downwards over about 60 units, as do those written directly in the
 * looks below.
 */
const net = line('M0 0L20 30L0 60L-20 30z', white, 4, faded(0.8));
const rope = line('M0 0V44', white, 7, faded(0.85)) + disc(0, 52, 5, white);

/** Whatever is called a ball: one place after the other. */
export const balls: readonly (() => ChainTheme)[] = [
  () => ({
    name: 'balls',
    items: sports(),
    sign: shield,
    beam: tone.sun,
    cord: net,
    place: gym,
    guests: [who.boy.with({ colour: tone.berry }), who.panda, who.tiger, who.girl],
    leaving: 'bounce',
  }),
  () => ({
    name: 'wool',
    items: wool(),
    sign: tag,
    beam: woodTones,
    cord: line('M0 0q12 15 0 30t0 30', tone.berry.hi, 6),
    place: place(
      'cat room',
      sky('#FFCB94', '#FFEBD0'),
      stripes(white, 0.35, 90),
      planks,
      curtains('teal'),
      props([yarn, -300, 540, 84], [couchAndLamp, 292, 520, 130]),
    ),
    guests: [who.cat, who.oldWoman, who.cat.with({ colour: tone.sky }), who.mouse],
    leaving: 'bounce',
  }),
  () => ({
    name: 'beach',
    items: beachBalls(),
    sign: disk,
    beam: tone.teal,
    cord: rope,
    place: place(
      'shore',
      sky('#4FC3F5', '#C9F2FF'),
      clouds,
      floor(material.water, material.waterHi, 210),
      floor(material.waterLow, material.water, 340),
      floor('#FBE3A6', '#FFF3CF'),
      props([palmTree, -300, 470, 170], [beachWithUmbrella, 296, 520, 120]),
    ),
    guests: [who.dog, who.girl, who.frog, who.boy],
    leaving: 'bounce',
  }),
  () => ({
    name: 'billiards',
    items: billiards(),
    sign: 'M-46-56H46L58-40V40L46 56H-46L-58 40V-40z',
    beam: woodTones,
    cord: net,
    place: place(
      'billiard hall',
      sky('#17604F', '#2B8A6B'),
      stripes('#0F4A3E', 0.35, 110),
      floor('#8C4B2C', '#C27B4E'),
      lanterns,
      props([trophy, -296, 530, 90]),
    ),
    guests: [who.gentleman, who.fox, who.raccoon, who.bear],
    leaving: 'bounce',
  }),
  () => ({
    name: 'baubles',
    items: baubles(),
    sign: disk,
    beam: tone.leaf,
    cord: line('M0 0V60', tone.sun.hi, 5),
    place: place(
      'winter night',
      sky('#26357E', '#5674CC', '#BFD4FF'),
      specks(5, 0.85),
      hills(260, '#A9C1F2'),
      floor('#EAF3FF', white),
      lanterns,
      props([christmasTree, -296, 480, 150], [snowman, 300, 520, 110]),
    ),
    guests: [who.santa, who.polarBear, who.elf, who.rabbit],
    leaving: 'bounce',
  }),
  () => ({
    name: 'planets',
    items: planets(),
    sign: hexagon,
    beam: metal,
    cord: disc(0, 12, 4, white, faded(0.9)) + disc(0, 42, 4, white, faded(0.5)),
    place: place(
      'orbit',
      sky('#120B33', '#2D1D6B', '#6341A8'),
      specks(4, 0.9),
      hills(300, '#7D76B4'),
      floor('#B5AEDC', '#DAD5F2'),
      props([rocket, 296, 500, 120]),
    ),
    guests: [who.astronaut, who.alien, who.robot],
    leaving: 'rise',
  }),
];

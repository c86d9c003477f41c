/*
 * Draws the oranges and rooms of five school lessons and hands out one lesson's theme at a time. A
 * theme joins a dressed orange, the colours of box, floor and table, a furnished room and three
 * guests. The themes are stored as functions, so the drawings of a lesson are put together when
 * lesson picks it and not when the module loads. All oranges share one face and body from pupil;
 * the dress is an SVG string laid over them last, and an empty one leaves the orange plain.
 */
import abacus from '~icons/fluent-emoji-flat/abacus?raw';
import palette from '~icons/fluent-emoji-flat/artist-palette?raw';
import backpack from '~icons/fluent-emoji-flat/backpack?raw';
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import crayon from '~icons/fluent-emoji-flat/crayon?raw';
import drum from '~icons/fluent-emoji-flat/drum?raw';
import picture from '~icons/fluent-emoji-flat/framed-picture?raw';
import earth from '~icons/fluent-emoji-flat/globe-showing-asia-australia?raw';
import guitar from '~icons/fluent-emoji-flat/guitar?raw';
import magnet from '~icons/fluent-emoji-flat/magnet?raw';
import microscope from '~icons/fluent-emoji-flat/microscope?raw';
import notes from '~icons/fluent-emoji-flat/musical-notes?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import rainbow from '~icons/fluent-emoji-flat/rainbow?raw';
import ringedPlanet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import runningShoe from '~icons/fluent-emoji-flat/running-shoe?raw';
import medal from '~icons/fluent-emoji-flat/sports-medal?raw';
import stopwatch from '~icons/fluent-emoji-flat/stopwatch?raw';
import telescope from '~icons/fluent-emoji-flat/telescope?raw';
import testTube from '~icons/fluent-emoji-flat/test-tube?raw';
import triangularRuler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import trumpet from '~icons/fluent-emoji-flat/trumpet?raw';
import violin from '~icons/fluent-emoji-flat/violin?raw';
import { ink, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import * as who from '../../../art/figures/cast';
import { bunting, chequers, floor, type Layer, place, planks, props, sky, stripes } from '../../../kits/screen/layers';
import type { OrangeTheme } from '../common/oranges/level';

/** An orange that goes to school, dressed for its lesson. */
const pupil = (subject: string, dress: string) =>
  drawing(`intellectOrange pupil ${subject}`, [-43, -43, 86, 86], () =>
    [
      light(tone.orange),
      oval(0, 7, 37, 33, tone.orange.lip),
      oval(0, 3, 37, 33, lit(tone.orange)),
      area('M0-28Q8-46 28-38Q18-22 0-28z', tone.leaf.base),
      ...[-14, 14].map((x) => disc(x, 0, 11, white, `stroke="${ink}" stroke-width="3.5"`) + disc(x, 1, 4, ink)),
      line('M-3-1H3M-7 19q7 6 14 0', ink, 3.5),
      dress,
    ].join(''),
  );

/**
 * One picture for props: its raw SVG, its position and its size. The room builder takes x from the
 * place in the list: hung things get -260, 190 and 286, so the two on the right stand 96 apart at
 * size 88 and leave a gap of 8. A fourth hung thing would find no x, and a third standing one
 * would land on the second at 300, so keep to three and two.
 */
type Thing = readonly [raw: string, x: number, y: number, size: number];
/**
 * Made by hand because it mixes a green surface with a brown lip, as a framed board has; it serves
 * as the table of the sums lesson. The other lessons take their table from the palette, science
 * with its base and lip replaced.
 */
const board: Tones = { hi: '#4E9A7E', base: '#2F6B59', lip: '#9C6036', deep: ink };

/** The room of a lesson: its walls, three things on them, and two on the floor. */
const room = (name: string, wall: readonly string[], ground: Layer, hung: readonly string[], standing: string[]) =>
  place(
    `${name} room`,
    sky(...wall),
    stripes(white, 0.3, 100),
    ground,
    bunting,
    props(
      ...hung.map((raw, i): Thing => [raw, [-260, 190, 286][i], -432, 88]),
      ...standing.map((raw, i): Thing => [raw, i ? 300 : -300, 540, 92]),
    ),
  );

/** One lesson after the other. */
const lessons: readonly (() => OrangeTheme)[] = [
  () => ({
    name: 'sums',
    piece: pupil('sums', ''),
    box: tone.sky,
    floor: white,
    table: board,
    place: room('sums', ['#FFE9B8', '#FFF6DF'], planks, [abacus, triangularRuler, earth], [books, backpack]),
    guests: [who.teacher, who.student, who.rabbit.with({ wears: [who.mortarboard] })],
  }),
  () => ({
    name: 'music',
    piece: pupil(
      'music',
      line('M-33 2Q-34-32 0-33T33 2', tone.berry.base, 6) +
        rect(-42, -6, 12, 24, 6, tone.berry.lip) +
        rect(30, -6, 12, 24, 6, tone.berry.lip),
    ),
    box: tone.pink,
    floor: '#FFF3FA',
    table: tone.grape,
    place: room('music', ['#FFC9DF', '#FFEAF3'], planks, [notes, trumpet, violin], [guitar, drum]),
    guests: [who.girl, who.bear, who.boy],
  }),
  () => ({
    name: 'science',
    piece: pupil('science', line('M-36-14H36', tone.sky.lip, 9) + line('M-36-15H36', tone.sky.hi, 4)),
    box: tone.teal,
    floor: '#EFFFFC',
    table: { ...tone.grey, base: '#DCE5F2', lip: '#94A3BD' },
    place: room(
      'science',
      ['#9FD4EE', '#DDF3FB'],
      chequers('#B9DDEB'),
      [testTube, magnet, ringedPlanet],
      [microscope, telescope],
    ),
    guests: [who.doctor, who.technologist, who.astronaut],
  }),
  () => ({
    name: 'painting',
    piece: pupil(
      'painting',
      area('M-31-20Q-34-42 2-42Q36-42 30-22Q0-32-31-20z', tone.grape.base) + disc(2, -42, 4, tone.grape.lip),
    ),
    box: tone.sun,
    floor: '#FFFBEA',
    table: tone.cocoa,
    place: room('painting', ['#D3C4FF', '#F1EBFF'], planks, [picture, crayon, rainbow], [palette, pottedPlant]),
    guests: [who.fox, who.cat, who.panda],
  }),
  () => ({
    name: 'sport',
    piece: pupil('sport', line('M-33-14Q0-27 33-14', white, 10) + line('M-33-14Q0-27 33-14', tone.berry.base, 4)),
    box: tone.grape,
    floor: '#F6F1FF',
    table: tone.leaf,
    place: room(
      'sport',
      ['#8CD3F7', '#E4F7FF'],
      floor('#E98B62', '#FFC3A0'),
      [stopwatch, medal, trophy],
      [basketball, runningShoe],
    ),
    guests: [who.tiger, who.frog, who.pig],
  }),
];

/**
 * Counts from 0 and wraps round, so the turns 0 to 4 give sums to sport and turn 5 gives sums
 * again. The turn must be a whole number that is not negative: -1 % 5 stays -1 in JavaScript,
 * finds no lesson, and the call would throw. Each call builds a new theme object.
 */
export const lesson = (turn: number): OrangeTheme => lessons[turn % lessons.length]();

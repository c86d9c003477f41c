/*
 * Holds the look of the number game: four themes, each with a backdrop of layers, a host, point
 * shapes and colours. Layers are functions that return markup for the width and height they are
 * given, and shape functions return markup in one colour, so that pointPicture can stack the same
 * outline in several tones. A theme pairs a shape for waiting points with a bloom for reached
 * ones.
 */
import comet from '~icons/fluent-emoji-flat/comet?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import lotus from '~icons/fluent-emoji-flat/lotus?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import cake from '~icons/fluent-emoji-flat/shortcake?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import tea from '~icons/fluent-emoji-flat/teacup-without-handle?raw';
import telescope from '~icons/fluent-emoji-flat/telescope?raw';
import { type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, dashes, disc, drawing, faded, line, rect, star } from '../../../art/drawing/shapes';
import { cat } from '../../../art/figures/cast/cat';
import { frog } from '../../../art/figures/cast/frog';
import { octopus } from '../../../art/figures/cast/octopus';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { pawMarkup } from '../../../art/things/nature';
import {
  beams,
  canopy,
  floor,
  hills,
  type Layer,
  place,
  planks,
  props,
  sky,
  specks,
  stripes,
} from '../../../kits/screen/layers';
import { ripples } from '../common/joining/places';
import { pictures } from './pictures';

/**
 * The bands are 60 high and start 120 apart: the first at -1230, the eleventh at -30 and the last
 * at 1170. Each runs from -w to w, so twice the width is covered.
 */
const tablecloth: Layer = ({ w, h }) =>
  Array.from({ length: 21 }, (_, i) => rect(-w, 120 * (i - 10) - 30, 2 * w, 60, 0, white, faded(0.3))).join('') +
  stripes(white, 0.3)({ w, h });

/** A dish for all the biscuits. */
const dish: Layer = () =>
  [
    rect(-362, -470, 724, 946, 120, tone.berry.lip, faded(0.16)),
    rect(-362, -482, 724, 946, 120, white),
    rect(-334, -454, 668, 890, 94, tone.berry.hi, faded(0.3)),
    rect(-322, -442, 644, 866, 84, '#FFF6F2'),
    [
      [-190, -290, -14],
      [150, -130, 12],
      [-150, 60, -8],
      [180, 250, 16],
    ]
      .map(([x, y, turn]) => at(x, y, pawMarkup(tone.berry.hi), 2.6, turn, faded(0.3)))
      .join(''),
  ].join('');
/** On both banks, where no number lies. */
const reeds: Layer = ({ h }) =>
  [-1, 1]
    .flatMap((side) =>
      [0, 1, 2, 3].map((i) => {
        // The four reeds of a bank stand 372, 357, 342 and 327 from the middle, mirrored by side,
        // and every second one starts 24 higher.
        const [x, y] = [side * (372 - 15 * i), 500 - 24 * (i % 2)];
        const tip = -0.3 * h + 70 * i;
        return (
          line(`M${x} ${y}Q${x - side * 6} ${(y + tip) / 2} ${x - side * 4} ${tip}`, '#3FAE66', 8, faded(0.65)) +
          (i % 2 ? rect(x - side * 4 - 9, tip - 12, 18, 62, 9, tone.cocoa.base) : '')
        );
      }),
    )
    .join('');
/** Softly lit dust across the whole sky. */
const milkyWay: Layer = ({ h }) => {
  const random = chance(11);
  const stars = Array.from({ length: 60 }, () => {
    // Runs from -1 to 1 and carries the star along much the same slant as the band, from lower
    // left to upper right. The other random terms scatter it by at most 90 sideways and 80 up or
    // down.
    const along = 2 * random() - 1;
    return disc(300 * along + 180 * (random() - 0.5), -h * along + 160 * (random() - 0.5), 2 + 3 * random(), white);
  });
  return `${line(`M-330 ${h}Q-40 60 330 ${-h}`, '#B9A2FF', 330, faded(0.1))}<g ${faded(0.6)}>${stars.join('')}</g>`;
};
/**
 * A colour that the icon does not contain is passed over silently, so a changed icon would simply
 * keep its own colours.
 */
const darkFir = fir.replaceAll('#44911b', '#4A3A9E').replaceAll('#6d4534', '#372A7E');
/** So large and pale that the stars stand before it. */
const fullMoon: Layer = () =>
  [
    disc(0, -30, 330, '#FFF0B8', faded(0.07)),
    disc(0, -30, 270, '#FFF0B8', faded(0.13)),
    disc(-110, -130, 52, '#2B1E6D', faded(0.1)),
    disc(120, -40, 74, '#2B1E6D', faded(0.1)),
    disc(-50, 120, 40, '#2B1E6D', faded(0.1)),
  ].join('');
const kelp: Layer = ({ h }) =>
  [-1, 1]
    .flatMap((side) =>
      [0, 1, 2].map((i) => {
        const x = side * (366 - 26 * i);
        // Each t mirrors the bend before it, which makes the stalk sway from side to side. With h
        // at 800 the three stalks get 9, 7 and 5 further bends. The count must not fall below
        // zero, or repeat throws, so h has to be at least about 312.
        const bends = `q${-side * 22}-40 0-80t0-80${'t0-80'.repeat(Math.round((0.9 * h) / 80) - 2 * i)}`;
        return line(`M${x} 540${bends}`, i % 2 ? '#1C9E8E' : '#158577', 20 - 4 * i, faded(0.55));
      }),
    )
    .join('');

const starShape = (colour: string) =>
  area(star(5, 47, 31), colour, `stroke="${colour}" stroke-width="14" stroke-linejoin="round"`);
const padShape = (colour: string) =>
  area('M0-24L14-48A50 50 0 1 1-10-49z', colour, `stroke="${colour}" stroke-width="3" stroke-linejoin="round"`);
const biscuitShape = (colour: string) =>
  disc(0, 0, 42, colour) + Array.from({ length: 12 }, (_, i) => at(0, 0, disc(39, 0, 11, colour), 1, 30 * i)).join('');
/**
 * Nine petals at steps of 40 degrees close the circle and reach 68 from the centre. With the lip
 * drawn 7 lower in pointPicture that makes 75, still inside the 80 of its box.
 */
const lotusShape = (colour: string) =>
  disc(0, 0, 38, colour) +
  Array.from({ length: 9 }, (_, i) => at(0, 0, area('M-19-24Q-16-56 0-68Q16-56 19-24z', colour), 1, 40 * i)).join('');
const starfishShape = (colour: string) =>
  area(star(5, 52, 32), colour, `stroke="${colour}" stroke-width="26" stroke-linejoin="round"`);
const bubbleShape = (colour: string) => disc(0, 0, 48, colour) + line('M-37-14Q-32-32-14-37', white, 5, faded(0.8));

/**
 * The order of the keys matters: the level maker picks a theme by its place, so level 1 gets pond,
 * 2 night, 3 table, 4 sea and 5 pond again. The keys waiting and reached must match the states
 * that pointPicture looks up.
 */
export const themes = {
  pond: {
    place: place(
      'numLine pond',
      sky('#8FE3F2', '#48BEE8'),
      ripples,
      reeds,
      canopy('#3FAE66', '#63C878'),
      floor('#7BD592', '#B5EFA9', 530),
      props([lotus, -250, 540, 110], [lotus, 240, 520, 84]),
    ),
    host: frog,
    shape: padShape,
    bloom: lotusShape,
    detail: disc(0, 0, 32, tone.pink.base),
    waiting: tone.leaf,
    reached: tone.pink,
    line: 'pink',
  },
  night: {
    place: place(
      'numLine night',
      sky('#221A5C', '#4B3BA8', '#8A63D2'),
      milkyWay,
      fullMoon,
      specks(3, 0.7),
      props([darkFir, -310, 432, 190], [darkFir, -214, 450, 130], [darkFir, 322, 440, 170], [planet, -260, -540, 96]),
      hills(500, '#372A7E'),
      props([comet, 262, -545, 104], [telescope, 190, 600, 150]),
    ),
    host: rabbit,
    shape: starShape,
    bloom: starShape,
    detail: line(dashes(10, 66, 76, 18), tone.sun.hi, 7),
    waiting: tone.sky,
    reached: tone.sun,
    line: 'sun',
  },
  table: {
    place: place(
      'numLine table',
      sky('#FFC9CF', '#FFB4C2'),
      tablecloth,
      dish,
      planks,
      props([cake, -210, 570, 130], [tea, 210, 570, 120]),
    ),
    host: cat,
    shape: biscuitShape,
    bloom: biscuitShape,
    detail: line(dashes(9, 37, 42), white, 7),
    waiting: tone.cocoa,
    reached: tone.berry,
    line: 'berry',
  },
  sea: {
    place: place(
      'numLine sea',
      sky('#45D0DB', '#1B78C8'),
      beams(-900, 0.08),
      specks(9, 0.14),
      kelp,
      hills(500, '#F7DCA0'),
      props([coral, -235, 555, 150], [shell, 220, 590, 90]),
    ),
    host: octopus,
    shape: bubbleShape,
    bloom: starfishShape,
    detail: line(dashes(5, 42, 56, -90), tone.orange.hi, 8, 'stroke-dasharray="0 13"'),
    waiting: tone.grape,
    reached: tone.orange,
    line: 'orange',
  },
} as const;
export type Theme = keyof typeof themes;

/** The shadow of a fish that crosses the water now and then, heading left. */
export const passer = () =>
  drawing('numLine passer', [-130, -100, 260, 200], () => at(0, 0, pictures.koi.shape(white), 0.3, -90));

/** Whatever is reached comes to life: pads flower, stars shine, biscuits are iced, bubbles hold a starfish. */
export function pointPicture(theme: Theme, state: 'waiting' | 'reached') {
  const { shape, bloom, detail } = themes[theme];
  const isWaiting = state === 'waiting';
  const drawn = isWaiting ? shape : bloom;
  const { hi, base, lip }: Tones = themes[theme][state];
  // The lip lies 7 lower and shows as thickness, hi keeps the full size and base is shrunk to
  // 0.86, which leaves hi showing as a rim. A bubble of 48 gets a base of 41.28.
  return drawing(`numLine ${theme} ${state}`, [-80, -80, 160, 160], () =>
    [at(0, 7, drawn(lip)), drawn(hi), at(0, 1, drawn(base), 0.86), isWaiting ? '' : detail].join(''),
  );
}

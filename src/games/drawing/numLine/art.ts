import coral from '~icons/fluent-emoji-flat/coral?raw';
import moon from '~icons/fluent-emoji-flat/crescent-moon?raw';
import lotus from '~icons/fluent-emoji-flat/lotus?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import cake from '~icons/fluent-emoji-flat/shortcake?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import tea from '~icons/fluent-emoji-flat/teacup-without-handle?raw';
import telescope from '~icons/fluent-emoji-flat/telescope?raw';
import { type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect, star } from '../../../art/drawing/shapes';
import { cat } from '../../../art/figures/cast/cat';
import { frog } from '../../../art/figures/cast/frog';
import { octopus } from '../../../art/figures/cast/octopus';
import { rabbit } from '../../../art/figures/cast/rabbit';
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

const tablecloth: Layer = ({ w, h }) =>
  Array.from({ length: 21 }, (_, i) => rect(-w, 120 * (i - 10) - 30, 2 * w, 60, 0, white, faded(0.3))).join('') +
  stripes(white, 0.3)({ w, h });

const starShape = (colour: string) =>
  area(star(5, 47, 31), colour, `stroke="${colour}" stroke-width="14" stroke-linejoin="round"`);
const padShape = (colour: string) =>
  area('M0-24L14-48A50 50 0 1 1-10-49z', colour, `stroke="${colour}" stroke-width="3" stroke-linejoin="round"`);
const biscuitShape = (colour: string) =>
  disc(0, 0, 42, colour) + Array.from({ length: 12 }, (_, i) => at(0, 0, disc(39, 0, 11, colour), 1, 30 * i)).join('');
const bubbleShape = (colour: string) => disc(0, 0, 48, colour) + line('M-37-14Q-32-32-14-37', white, 5, faded(0.8));

export const themes = {
  pond: {
    place: place(
      'numLine pond',
      sky('#8FE3F2', '#48BEE8'),
      ripples,
      canopy('#3FAE66', '#63C878'),
      floor('#7BD592', '#B5EFA9', 530),
      props([lotus, -250, 540, 110], [lotus, 240, 520, 84]),
    ),
    host: frog,
    shape: padShape,
    waiting: tone.leaf,
    reached: tone.pink,
    line: 'pink',
  },
  night: {
    place: place(
      'numLine night',
      sky('#221A5C', '#4B3BA8', '#8A63D2'),
      specks(3, 0.7),
      hills(500, '#372A7E'),
      props([moon, 250, -545, 120], [planet, -260, -540, 96], [telescope, 190, 600, 150]),
    ),
    host: rabbit,
    shape: starShape,
    waiting: tone.sky,
    reached: tone.sun,
    line: 'sun',
  },
  table: {
    place: place(
      'numLine table',
      sky('#FFC9CF', '#FFB4C2'),
      tablecloth,
      planks,
      props([cake, -210, 570, 130], [tea, 210, 570, 120]),
    ),
    host: cat,
    shape: biscuitShape,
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
      hills(500, '#F7DCA0'),
      props([coral, -235, 555, 150], [shell, 220, 590, 90]),
    ),
    host: octopus,
    shape: bubbleShape,
    waiting: tone.grape,
    reached: tone.orange,
    line: 'orange',
  },
} as const;
export type Theme = keyof typeof themes;

export function pointPicture(theme: Theme, state: 'waiting' | 'reached') {
  const { shape } = themes[theme];
  const { hi, base, lip }: Tones = themes[theme][state];
  return drawing(`numLine ${theme} ${state}`, [-60, -60, 120, 120], () =>
    [at(0, 7, shape(lip)), shape(hi), at(0, 1, shape(base), 0.86)].join(''),
  );
}

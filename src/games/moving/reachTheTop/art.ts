import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import bird from '~icons/fluent-emoji-flat/bird?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import tent from '~icons/fluent-emoji-flat/circus-tent?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import eagle from '~icons/fluent-emoji-flat/eagle?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import bolt from '~icons/fluent-emoji-flat/high-voltage?raw';
import home from '~icons/fluent-emoji-flat/house-with-garden?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import sleeper from '~icons/fluent-emoji-flat/sleeping-face?raw';
import snail from '~icons/fluent-emoji-flat/snail?raw';
import snowflake from '~icons/fluent-emoji-flat/snowflake?raw';
import flag from '~icons/fluent-emoji-flat/triangular-flag?raw';
import turtle from '~icons/fluent-emoji-flat/turtle?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import { cat } from '../../../art/figures/cast/cat';
import { frog } from '../../../art/figures/cast/frog';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import type { FigureData } from '../../../engine';
import { beams, place, sky, specks } from '../../../kits/screen/layers';
import type { Gait } from './gaits';
import { blockSize } from './ReachTheTopDef';

const own = (name: string) => `reachTheTop ${name}`;

/** Here whoever loses is knocked over, not just sad. */
const toppling = (figure: FigureData): FigureData => ({
  ...figure,
  motion: (name) => figure.motion(name === 'shibai' ? 'siwang' : name),
});

export const themes = [
  {
    hero: toppling(rabbit),
    sky: ['#35ABF7', '#D5F1FF'],
    far: '#A5E3C4',
    top: '#4FBF62',
    soil: material.soil,
    plant: tree,
    flier: bird,
  },
  {
    hero: toppling(pig),
    sky: ['#A48BF5', '#FFE0EF'],
    far: '#F9BFDD',
    top: '#7CE588',
    soil: material.soil,
    plant: tent,
    flier: balloon,
  },
  {
    hero: toppling(cat),
    sky: ['#FF9A76', '#FFEBC2'],
    far: '#F2AE8E',
    top: '#FFE2A8',
    soil: '#E0A063',
    plant: cactus,
    flier: eagle,
  },
  {
    hero: toppling(panda),
    sky: ['#5C8FE0', '#DDF3FF'],
    far: '#BBD9F5',
    top: white,
    soil: '#8FC4E8',
    plant: fir,
    flier: snowflake,
  },
  {
    hero: toppling(frog),
    sky: ['#1E1650', '#7450CE'],
    far: '#5A43A8',
    top: '#38AC62',
    soil: '#6B4A5C',
    plant: home,
    flier: planet,
  },
];
export type Theme = (typeof themes)[number];

export const heaven = (theme: number) =>
  place(own(`sky ${theme}`), sky(...themes[theme].sky), theme === 4 ? specks(4, 0.7) : beams(300, 0.07));

/** Hills, plants and the soil; the figure stands on its origin. */
export function landPicture(theme: number) {
  const { far, top, soil, plant } = themes[theme];
  return drawing(
    own(`land ${theme}`),
    [-420, -380, 840, 760],
    () =>
      [
        oval(-230, 20, 290, 250, mix(far, white, 0.3)),
        oval(250, 20, 300, 180, far),
        placed(plant, -215, -78, 170),
        placed(plant, 255, -54, 120),
        rect(-420, 0, 840, 380, 0, soil),
        ...[
          [-240, 150],
          [-60, 230],
          [120, 190],
          [260, 290],
          [230, 90],
          [-190, 320],
        ].map(([x, y]) => oval(x, y, 22, 12, ink, faded(0.12))),
        ...Array.from({ length: 18 }, (_, i) => disc(48 * i - 408, 22, 26, top)),
        rect(-420, -4, 840, 28, 0, top),
        rect(-72, 62, 144, 96, 18, material.woodLip),
        rect(-72, 58, 144, 92, 18, material.woodHi),
      ].join(''),
    0,
  );
}
export const flierPicture = (theme: number) => emoji(own(`flier ${theme}`), themes[theme].flier, 70);

export const gaitLooks: Record<Gait, { colour: ToneName; sign?: string }> = {
  steady: { colour: 'sun' },
  slow: { colour: 'leaf', sign: snail },
  fast: { colour: 'berry', sign: bolt },
  rocket: { colour: 'grape', sign: rocket },
  brakes: { colour: 'teal', sign: turtle },
  halts: { colour: 'sky', sign: sleeper },
  feints: { colour: 'orange', sign: fox },
};

/** A toy block with its sign at both ends, so that it is known as soon as it peeps in. */
export function blockPicture(gait: Gait) {
  const { colour, sign } = gaitLooks[gait];
  const { width, height } = blockSize;
  const t = tone[colour];
  const mark = (x: number) =>
    sign
      ? disc(x, 30, 24, white, faded(0.9)) + placed(sign, x, 30, 38)
      : disc(x - 9, 25, 4, t.deep) + disc(x + 9, 25, 4, t.deep) + line(`M${x - 8} 36q8 8 16 0`, t.deep, 4);
  return drawing(own(`block ${gait}`), [0, 0, width, height], () =>
    [
      light(t),
      rect(0, 0, width, height, 14, t.lip),
      rect(0, 0, width, height - 8, 14, lit(t)),
      rect(66, 5, 68, 5, 3, white, faded(0.5)),
      mark(33),
      mark(width - 33),
    ].join(''),
  );
}

export const flagPicture = () => emoji(own('flag'), flag, 96);
export const startPlate = () =>
  drawing(
    own('start'),
    [0, 0, 440, 100],
    () => rect(0, 8, 440, 100, 50, ink, faded(0.2)) + rect(0, 0, 440, 100, 50, tone.paper.base),
  );

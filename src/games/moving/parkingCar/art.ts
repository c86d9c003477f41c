/*
 * Draws the game's pictures from SVG shapes: cars in three views, their bays, the tick, the road
 * surface and the sights beside it. Shapes are painted in list order, so later ones cover earlier
 * ones, and much of the look of depth rests on that order. A picture's name holds whatever it
 * varies by, such as view, colour or road path, so different pictures do not share a name.
 */
import bear from '~icons/fluent-emoji-flat/bear?raw';
import cat from '~icons/fluent-emoji-flat/cat-face?raw';
import store from '~icons/fluent-emoji-flat/convenience-store?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import dog from '~icons/fluent-emoji-flat/dog-face?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fountain from '~icons/fluent-emoji-flat/fountain?raw';
import fox from '~icons/fluent-emoji-flat/fox?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import cottage from '~icons/fluent-emoji-flat/house-with-garden?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import pig from '~icons/fluent-emoji-flat/pig-face?raw';
import rabbit from '~icons/fluent-emoji-flat/rabbit-face?raw';
import school from '~icons/fluent-emoji-flat/school?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import sunshade from '~icons/fluent-emoji-flat/umbrella-on-ground?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import type { Ground } from '../../../art/scenery/seasons';
import type { Picture } from '../../../engine';
import { type Car, type CarColour, cornersOf, town } from './town';

const tyre = '#2F2B45';
/**
 * Cars and bays both read this table, so a car and its place show the same animal as well as the
 * same colour. A new colour without a driver does not compile.
 */
const drivers: Record<CarColour, string> = {
  berry: rabbit,
  pink: pig,
  sky: cat,
  orange: fox,
  leaf: panda,
  teal: bear,
  sun: frog,
  grape: dog,
};

/** An open car with its driver: from the side, facing left, from behind, or from the front. */
export function carPicture(colour: CarColour, view: 'heng' | 'up' | 'down'): Picture {
  const t = tone[colour];
  const driver = (x: number, y: number) => placed(drivers[colour], x, y, 68);
  // Left edges of -52 and 34 with a width of 18 give wheels from -52 to -34 and from 34 to 52,
  // even on both sides. The side view draws round wheels of its own instead.
  const wheels = [-52, 34].map((x) => rect(x, 14, 18, 38, 8, tyre)).join('');
  // Each view is a function, so only the one asked for is put together.
  const views = {
    // The body comes after the driver and hides the lower part of the figure. The white shape from
    // -66 to 66 reaches 3 beyond the coloured one from -63 to 63 and so becomes its outline.
    heng: () => [
      oval(0, 42, 64, 11, ink, faded(0.3)),
      rect(28, -26, 16, 36, 7, t.deep),
      driver(8, -33),
      area('M-36-4L-24-38h8L-20-4z', '#BFE9FF', `stroke="${white}" stroke-width="4" stroke-linejoin="round"`),
      rect(-66, -10, 132, 47, 22, white),
      rect(-63, -7, 126, 42, 19, t.lip),
      rect(-63, -7, 126, 34, 17, lit(t)),
      line('M-14-1v14q0 5 5 5h24q5 0 5-5V-1', t.lip, 3),
      oval(-57, 7, 6, 8, '#FFF6B8'),
      ...[-36, 36].map((x) => disc(x, 32, 17, tyre) + disc(x, 32, 8, material.metalHi)),
    ],
    // From the front the pane is painted over the driver, but faded, so the face shows through.
    down: () => [
      oval(0, 46, 56, 12, ink, faded(0.3)),
      wheels,
      rect(-44, -40, 88, 70, 22, t.lip),
      driver(0, -36),
      rect(-38, -16, 76, 22, 8, '#BFE9FF', faded(0.8)),
      rect(-51, -5, 102, 52, 22, white),
      rect(-48, -2, 96, 46, 19, lit(t)),
      ...[-29, 29].map((x) => disc(x, 20, 12, white) + disc(x, 20, 8, tone.sun.hi)),
      line('M-10 24q10 9 20 0', t.deep, 4),
      rect(-44, 37, 88, 10, 5, material.metal),
    ],
    // From behind the pane comes before the driver, whose head therefore covers it.
    up: () => [
      oval(0, 46, 56, 12, ink, faded(0.3)),
      wheels,
      rect(-42, -58, 84, 80, 26, white),
      rect(-39, -55, 78, 76, 23, t.base),
      rect(-33, -40, 66, 22, 8, '#BFE9FF'),
      driver(0, -22),
      rect(-51, 0, 102, 47, 20, white),
      rect(-48, 3, 96, 41, 17, lit(t)),
      ...[-41, 23].map((x) => rect(x, 15, 18, 11, 5, tone.berry.deep)),
      disc(0, 22, 14, tyre) + disc(0, 22, 6, material.metalHi),
      rect(-44, 37, 88, 10, 5, material.metal),
    ],
  };
  // The three views share one frame, from -68 to 68 across and -70 to 70 down, so they have the
  // same centre when one replaces another.
  return drawing(`parkingCar/${view} ${colour}`, [-68, -70, 136, 140], () => light(t) + views[view]().join(''));
}

/**
 * Squares with half widths of 52, 47 and 38 leave a white rim of 5 and a coloured band of 9. The
 * thick line on top draws a letter P.
 */
export const bay = (colour: CarColour): Picture =>
  drawing(`parkingCar/bay ${colour}`, [-52, -52, 104, 104], () =>
    [
      rect(-52, -52, 104, 104, 20, white),
      rect(-47, -47, 94, 94, 16, tone[colour].base),
      rect(-38, -38, 76, 76, 10, mix(tone[colour].hi, white, 0.55)),
      line('M-24 14V-25H-12a11 11 0 0 1 0 23H-24', tone[colour].lip, 9),
      placed(drivers[colour], 12, 12, 52),
    ].join(''),
  );

export const tick = (): Picture =>
  drawing('parkingCar/tick', [-20, -20, 40, 40], () =>
    [disc(0, 0, 20, white), disc(0, 0, 16, tone.leaf.base), line('M-8 0l6 6l10-11', white, 5)].join(''),
  );

/** The asphalt under all roads, with its kerbs. */
export function streets(cars: readonly Car[]): Picture {
  const [w, h] = town.size;
  const ways = cars.map((car) => cornersOf(car).map((cell) => town.middleOf(cell)));
  // Node positions grow upwards and SVG positions downwards, so y changes its sign: corners (0,
  // 144) and (138, 144) become M0 -144L138 -144.
  const d = ways.map((way) => `M${way.map(({ x, y }) => `${x} ${-y}`).join('L')}`).join('');
  // Each road ends in a square 16 wider than the road. At a width of 100 that is 116, which leaves
  // 6 of asphalt on every side of a bay 104 wide.
  const layer = (width: number, colour: string) =>
    line(d, colour, width) +
    ways
      .map((way) =>
        rect(way.at(-1)!.x - width / 2 - 8, -way.at(-1)!.y - width / 2 - 8, width + 16, width + 16, 28, colour),
      )
      .join('');
  // All kerbs are painted before any asphalt, so at a crossing no kerb cuts through the other
  // road. Widths of 116 and 100 leave a kerb of 8 on either side; the lowest layer, moved down by
  // 6, is the shadow.
  return drawing(`parkingCar/streets ${d}`, [-w / 2, -h / 2, w, h], () =>
    [`<g transform="translate(0 6)">${layer(116, '#B9B4CF')}</g>`, layer(116, '#F4F7FD'), layer(100, '#6F7699')].join(
      '',
    ),
  );
}

const sights: Record<Ground, readonly string[]> = {
  meadow: [cottage, tree, store, tree, fountain, house, tree],
  beach: [palm, hut, palm, sunshade, store],
  autumn: [fir, house, school, fir, cottage],
  snow: [fir, house, fir, snowman, store],
  dusk: [house, tree, store, fir, school, fountain, tree],
};

/** What stands between the roads. */
export function sight(ground: Ground, index: number): Picture {
  // The index wraps round: meadow has 7 sights, so 9 shows number 2. The name uses the wrapped
  // number, which gives equal pictures equal names.
  const which = index % sights[ground].length;
  return emoji(`parkingCar/sight ${ground} ${which}`, sights[ground][which], 104);
}

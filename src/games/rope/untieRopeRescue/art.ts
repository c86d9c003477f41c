/*
 * Draws the scenery of the rope rescue: the knobs, the campfire, the pennants and the robbers'
 * wall with its ground. The colours and the build of a fort are passed in, so one drawing serves
 * each place. Drawings count y downward, while floorY is for nodes, which count it upward.
 */
import fire from '~icons/fluent-emoji-flat/fire?raw';
import { ink, kinds, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { asBoard, isHidden } from '../../../art/scenery/behind';
import type { Beyond } from '../../../art/scenery/worlds';
import { bushMarkup } from '../../../art/things/nature';
import { ball } from '../../../art/things/signs';
import type { RopeColour } from '../common/loops/tangle';
import { boarding, masonry, type WallColours } from '../common/walls/walls';

export const floorY = -470;

export interface Fort {
  build: 'boards' | 'stones';
  wall: WallColours;
  ground: WallColours;
}

/**
 * A ball is chosen by number, so the rope's tone is looked up in kinds for its index.
 */
export const knobPicture = (colour: RopeColour) =>
  ball(
    kinds.findIndex((kind) => kind.tone === colour),
    76,
  );

/** What the robbers cook on. */
export const campfire = drawing('untieRopeRescue fire', [-60, -60, 120, 100], () =>
  [
    line('M-44 30L38 14M44 30L-38 14', tone.cocoa.lip, 16),
    placed(fire, 0, -12, 92),
    line('M-34 34H34', tone.cocoa.base, 14),
  ].join(''),
);

/**
 * The cloth is 84 wide and points to the middle, so the place tested is 42 inward of the pole:
 * -254 for the pole at -296.
 */
const pennant = (x: number, colour: string) =>
  isHidden(x < 0 ? x + 42 : x - 42, -568, 90)
    ? ''
    : line(`M${x}-490v-120`, tone.cocoa.lip, 8) +
      area(`M${x + 3}-608l${x < 0 ? 84 : -84} 26L${x + 3}-552z`, colour) +
      disc(x, -612, 9, tone.sun.base);
/** They stand behind the wall. */
export const pennants: Beyond = {
  name: 'pennants',
  paint: () => ({ near: at(375, 667, pennant(-296, tone.berry.base) + pennant(296, tone.grape.base)) }),
};

/**
 * The wall reaches down to 410, and the ground, painted later from 400, covers its foot.
 */
const [wallX, wallY, wallWidth, wallHeight] = [-345, -470, 690, 880];

/** The robbers' wall, and the ground before it. */
export const fortPicture = (name: string, { build, wall, ground }: Fort) => {
  const fort = drawing(
    `untieRopeRescue fort ${name}`,
    [-500, -900, 1000, 1800],
    () => {
      const box = [wallX, wallY, wallWidth, wallHeight] as const;
      // Five blocks with gaps of 50 fill the width from -345 to 345. They reach down to -444,
      // below the wall's top at -470, so the masonry painted after them leaves no gap.
      const battlements = [-345, -197, -49, 99, 247].map(
        (x) => rect(x, -524, 98, 80, 12, wall[2]) + rect(x + 4, -520, 90, 60, 10, wall[0]),
      );
      const patches = [
        [-60, 590],
        [210, 520],
        [-270, 640],
        [90, 720],
        [330, 660],
      ];
      return [
        build === 'boards' ? boarding(box, wall) : battlements.join('') + masonry(box, wall),
        rect(-345, 372, 690, 40, 0, ink, faded(0.08)),
        at(-350, 392, bushMarkup, 0.9),
        at(340, 396, bushMarkup, 0.8),
        rect(-500, 400, 1000, 500, 0, ground[1]),
        rect(-500, 400, 1000, 14, 0, ground[0]),
        ...patches.map(
          ([x, y]) =>
            rect(x - 50, y, 100, 22, 11, ground[2], faded(0.5)) + rect(x + 10, y + 32, 50, 12, 6, white, faded(0.25)),
        ),
      ].join('');
    },
    0,
  );
  // The wall's box is given from the picture's upper left corner, so it starts at 155, 430. The
  // battlements stick out above it.
  return asBoard(fort, [{ x: 500 + wallX, y: 900 + wallY, width: wallWidth, height: wallHeight }]);
};

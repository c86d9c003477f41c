/*
 * Supplies what the maze looks like: the honey and the wrong goals as figures, the garden behind
 * them, and the floor, hedges and fog as drawings. Floor and hedges are centred on the same origin
 * as the boards' coordinates, so that they lie on each other exactly.
 */
import bomb from '~icons/fluent-emoji-flat/bomb?raw';
import honey from '~icons/fluent-emoji-flat/honey-pot?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { tone } from '../../../art/drawing/palette';
import { at, drawing, line, rect } from '../../../art/drawing/shapes';
import { whole } from '../../../art/figures/build/whole';
import { spider } from '../../../art/figures/cast/spider';
import { wallLook } from '../../../art/things/lines';
import { cloudMarkup } from '../../../art/things/nature';
import { canopy, clouds, fence, floor, hills, place, props, sky } from '../../../kits/screen/layers';
import type { Wall } from './boards';

export const honeyFigure = whole('lineMaze-honey', honey);
export const wrongGoals = { bomb: whole('lineMaze-bomb', bomb), spider };

export const garden = place(
  'lineMaze garden',
  sky('#8FD8FF', '#E2F7FF'),
  clouds,
  hills(200, '#A5E3C4'),
  canopy('#3FAE66', '#63C878'),
  fence(520),
  floor('#7BD592', '#B5EFA9', 520),
  props([sunflower, -140, 590, 130], [tulip, 0, 610, 100], [sunflower, 140, 590, 130]),
);

export const wallWidth = 28;

/**
 * The sheet is 640 by 800, four by five cells of 160, with 10 to spare on each side.
 */
export const floorPicture = () =>
  drawing('lineMaze floor', [-330, -410, 660, 820], () => rect(-320, -400, 640, 800, 12, tone.paper.base));

/**
 * The walls are part of the drawing's name, so that different mazes go by different names.
 */
export const hedgePicture = (walls: readonly Wall[]) =>
  drawing(`lineMaze hedges ${walls.join()}`, [-350, -430, 700, 860], () => {
    // Boards count y upwards and the drawing downwards, hence the minus: corner (0, 1) at -320,
    // -240 is drawn at -320, 240.
    const all = walls.map(([[ax, ay], [bx, by]]) => `M${ax} ${-ay}L${bx} ${-by}`).join('');
    return wallLook('leaf', wallWidth)
      .slice(1)
      .map(({ width, colour, below = 0 }) => at(0, below, line(all, colour, width)))
      .join('');
  });

export const fogPicture = () =>
  drawing('lineMaze fog', [-340, -230, 680, 460], () => {
    // Three clouds to a row and three rows make nine, overlapping the plain rounded sheet beneath.
    const row = (y: number) => [-180, 0, 180].map((x) => at(x, y, cloudMarkup, 1.5)).join('');
    return rect(-300, -160, 600, 330, 60, '#DCEBF8') + [-110, 30, 170].map(row).join('');
  });

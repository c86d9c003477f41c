/*
 * Draws everything the wiring game shows: three rooms with their boards, the batteries and bulbs,
 * the chips and the electrons. A wire is known by its number, which leads through wireKinds to a
 * sign and through wireTones to a tone, so the two ends of a pair and its electrons match. The
 * pictures are drawn around the origin, and the level puts them in place.
 */
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import radio from '~icons/fluent-emoji-flat/radio?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import dish from '~icons/fluent-emoji-flat/satellite-antenna?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import { kinds, material, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, dashes, disc, drawing, faded, line, rect, shade } from '../../../art/drawing/shapes';
import { assemble } from '../../../art/figures/build/parts';
import { alien } from '../../../art/figures/cast/alien';
import { mouse } from '../../../art/figures/cast/mouse';
import { robot } from '../../../art/figures/cast/robot';
import { kindSign } from '../../../art/things/signs';
import type { FigureData } from '../../../engine';
import {
  bricks,
  bunting,
  chequers,
  floor,
  lanterns,
  place,
  planks,
  props,
  sky,
  specks,
  stripes,
} from '../../../kits/screen/layers';

/** The kinds of the wires, in the order in which levels use them. */
const wireKinds = [0, 2, 5, 3, 7, 1, 6];
/**
 * The index is the number of the wire. There are seven entries, so a level can have at most seven
 * wires.
 */
export const wireTones = wireKinds.map((kind) => kinds[kind].tone);

/**
 * The maker picks a theme by its position among the keys, so a new order would give the levels
 * other rooms. The board colours are face, trace and lip, in that order.
 */
export const themes = {
  workshop: {
    place: place(
      'lineCircuit workshop',
      sky('#FFE2B0', '#FFC98A'),
      bricks(0.3),
      lanterns,
      planks,
      props([toolbox, -210, 580, 130], [radio, 210, 575, 130]),
    ),
    host: robot,
    board: ['#C9ECE5', '#ADDDD4', '#6FB5AA'],
  },
  playroom: {
    place: place(
      'lineCircuit playroom',
      sky('#C9EDFF', '#A5DCFA'),
      stripes(white, 0.3),
      bunting,
      chequers('#BFE3F7'),
      props([television, 215, 570, 140], [plant, -215, 570, 130]),
    ),
    host: mouse,
    board: ['#D8E1FB', '#BECCF4', '#8A9CD8'],
  },
  station: {
    place: place(
      'lineCircuit station',
      sky('#5B46B8', '#B58BE8'),
      specks(4, 0.7),
      floor('#B9B2DD', '#DDD8F5'),
      props([rocket, -215, 575, 130], [dish, 215, 575, 130]),
    ),
    host: alien,
    board: ['#E2D9F9', '#CDBFF1', '#9F8BD4'],
  },
} as const;
export type Theme = keyof typeof themes;

/**
 * Also the size of the touch area: a wire that leaves it is dropped.
 */
export const boardSize = [700, 930] as const;

export function boardPicture(theme: Theme) {
  const [face, trace, lip] = themes[theme].board;
  const [w, h] = [boardSize[0] / 2, boardSize[1] / 2];
  // The box leaves room for the rim and the shadow: the shadow ends at h + 30 = 495, which is the
  // lower edge of the box.
  return drawing(`lineCircuit board ${theme}`, [-w - 12, -h - 30, 2 * w + 24, 2 * h + 60], () => {
    const random = chance(3);
    const etched = Array.from({ length: 24 }, (_, i) => {
      // Four columns and six rows of traces, each shifted a little. Number 5 stands in the second
      // column and second row, at -145, -239 before the shift.
      const [x, y] = [-305 + 160 * (i % 4) + 20 * random(), -385 + 146 * Math.floor(i / 4) + 20 * random()];
      const bend = random() < 0.5 ? 36 : -36;
      // The pieces run 40 + 36 + 30 = 106 to the right, which is where the second disc sits; the
      // slanted one moves it up or down by the bend.
      return line(`M${x} ${y}h40l36 ${bend}h30`, trace, 6) + disc(x, y, 9, trace) + disc(x + 106, y + bend, 9, trace);
    });
    // Painted from back to front: shadow, metal rim, lip, face. The face begins 8 lower than the
    // lip, so a dark edge shows along the top.
    return [
      rect(-w - 10, -h + 14, 2 * w + 20, 2 * h + 16, 44, lip, faded(0.2)),
      rect(-w - 10, -h, 2 * w + 20, 2 * h + 20, 44, material.metalLip),
      rect(-w - 10, -h - 10, 2 * w + 20, 2 * h + 20, 44, material.metalHi),
      rect(-w, -h, 2 * w, 2 * h, 36, lip),
      rect(-w, -h + 8, 2 * w, 2 * h - 8, 36, face),
      ...etched,
    ].join('');
  });
}

/**
 * Shared by the dark and the lit bulb, so the glass keeps its shape when the light goes on.
 */
const glass = 'M0-46A38 38 0 0 1 23 22Q18 27 18 33H-18Q-18 27-23 22A38 38 0 0 1 0-46z';

/**
 * Draws one end of a wire. The number must be from 0 to 6, as there is no tone beyond that and the
 * lookup would throw.
 */
export function terminal(wire: number, part: 'battery' | 'dark' | 'lit') {
  const { hi, base, lip } = tone[wireTones[wire]];
  // Battery and bulb carry the same sign, so a pair can be told by shape as well as by colour.
  const sign = (y: number, fill: string) => at(0, y, kindSign(wireKinds[wire], 38, fill));
  const socket = rect(-17, 28, 34, 22, 9, material.metalLip) + line('M-14 36H14M-11 44H11', material.metalHi, 4);
  // The parts are functions, so just the one asked for is drawn.
  const parts = {
    battery: () => [
      rect(-13, -52, 26, 16, 5, material.metalHi),
      rect(-34, -36, 68, 88, 15, lip),
      rect(-34, -42, 68, 88, 15, base),
      area('M-34-18V-27a15 15 0 0 1 15-15H19a15 15 0 0 1 15 15V-18z', white),
      line('M0-37v14M-7-30h14', lip, 5),
      line('M-26-6V30', hi, 5),
      sign(13, white),
    ],
    dark: () => [
      socket,
      area(glass, lip, `stroke="${base}" stroke-width="8"`),
      line('M-27-14Q-24-28-13-33', white, 5, faded(0.6)),
      sign(-7, hi),
    ],
    lit: () => [
      disc(0, -8, 68, hi, faded(0.3)),
      at(0, -8, line(dashes(10, 54, 66), hi, 7)),
      socket,
      area(glass, white, `stroke="${hi}" stroke-width="9"`),
      sign(-7, base),
    ],
  };
  return drawing(`lineCircuit ${part} ${wire}`, [-80, -80, 160, 160], () => parts[part]().join(''));
}

/**
 * The level makes the solid body 14 smaller, 78, which lies just inside the casing of 82 drawn
 * below.
 */
export const chipSize = 92;

/** Electrons burst on it. */
export const chip = () =>
  drawing('lineCircuit chip', [-56, -56, 112, 112], () => {
    // Drawn first, so the casing covers the middle of the lines and their ends stick out as legs.
    const legs = line('M-24-50V50M0-50V50M24-50V50M-50-24H50M-50 0H50M-50 24H50', material.metal, 9);
    return [
      legs,
      `<rect x="-41" y="-33" width="82" height="82" rx="14" ${shade(0.4)}/>`,
      rect(-41, -41, 82, 82, 14, tone.grey.lip),
      rect(-35, -35, 70, 70, 10, '#20202E'),
      area('M0-22L24 20H-24z', tone.sun.base, `stroke="${tone.sun.base}" stroke-width="8" stroke-linejoin="round"`),
      area('M4-14L-8 5H-1L-4 19L9-1H2z', '#20202E'),
    ].join('');
  });

/**
 * The picture has a radius of 18, a little more than the 16 of the body, so the glow may touch a
 * neighbour before the bodies do.
 */
export function electron(wire: number): FigureData {
  const { hi } = tone[wireTones[wire]];
  const picture = drawing(`lineCircuit electron ${wire}`, [-18, -18, 36, 36], () =>
    [disc(0, 0, 18, hi, faded(0.45)), disc(0, 0, 13, hi), disc(1, 0, 9, white)].join(''),
  );
  return {
    name: `lineCircuit-electron-${wire}`,
    width: 36,
    height: 36,
    parts: assemble([{ name: 'spark', picture, left: -18, bottom: -18, at: [0, 0] }]),
    names: ['animation'],
    motion: () => ({
      seconds: 0.4,
      pose(t, part) {
        // The size swings between 0.9 and 1.1: t = 0.25 gives 1.1, t = 0.75 gives 0.9, and a whole
        // t is back at 1.
        part('spark').scaleX = part('spark').scaleY = 1 + 0.1 * Math.sin(2 * Math.PI * t);
      },
    }),
  };
}

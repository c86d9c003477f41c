/*
 * Builds the pictures of the game: number tiles, key icons, tray, selection frame, dimmer and
 * burst. The tray takes its size and its dots from the grid constants, so it follows a change to
 * the number or pitch of the cells.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import dice from '~icons/fluent-emoji-flat/game-die?raw';
import bulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import { ink, material, night, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, rect, star } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { mahjongTile } from '../../../art/panels/tiles';
import { cellsOf, columns, gap_x, gap_y, pngWidth, rows, wholeBoard } from './tens';

/**
 * Serves the first board and shuffles alike; 7 asks for the tile 'digit 7'.
 */
export const numberTile = (n: number) => mahjongTile(`digit ${n}`, pngWidth);

export const icons = {
  clock: emoji('mergeTen clock', alarmClock, 54),
  tip: emoji('mergeTen tip', bulb, 48),
  wash: emoji('mergeTen wash', dice, 48),
};

/**
 * Leaves 24 around the cells on each side, 48 in all.
 */
const [w, h] = [columns * gap_x + 48, rows * gap_y + 48];

/** The wooden tray of the tiles; cleared cells show a dot. */
export const tray = drawing('mergeTen tray', [0, 0, w, h], () =>
  [
    rect(0, 12, w, h, 30, ink, faded(0.2)),
    rect(0, 6, w, h, 30, material.woodLip),
    rect(0, 0, w, h, 30, material.woodHi),
    rect(0, 5, w, h - 7, 28, material.wood),
    rect(15, 15, w - 30, h - 30, 18, '#0E5C45'),
    rect(15, 21, w - 30, h - 36, 18, '#147657'),
    ...cellsOf(wholeBoard).map(([r, c]) => disc(50 + c * gap_x, 56 + r * gap_y, 5, white, faded(0.12))),
  ].join(''),
);

/**
 * A plain square, since its sprite is stretched to whatever width and height the finger drags.
 */
export const selection = drawing(
  'mergeTen selection',
  [0, 0, 40, 40],
  () => rect(0, 0, 40, 40, 0, tone.sun.hi, faded(0.45)),
  0,
);
export const dimmer = drawing('mergeTen dimmer', [0, 0, 40, 40], () => rect(0, 0, 40, 40, 0, night, faded(0.6)), 0);
/**
 * The smaller, lighter star must come second, so that it lies on top.
 */
export const burst = drawing('mergeTen burst', [0, 0, 140, 140], () =>
  at(70, 70, area(star(10, 70, 50), tone.sun.base) + area(star(10, 58, 42), tone.sun.hi)),
);
export const spark = drawing('mergeTen spark', [0, 0, 28, 28], () => at(14, 14, area(star(4, 14, 6), tone.sun.hi)));

/*
 * Supplies the shapes for a door leaf, its frame and a small keypad, as lists of pieces that the
 * scenes paint into larger pictures. The leaf has its own origin, while the other two are placed
 * by their arguments. The pad's nine keys go in threes: index 5 lands at x + 48 and y + 53.
 */
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { disc, faded, rect } from '../../../../art/drawing/shapes';
import { type Furniture, soft, times } from '../../common/scenes/furniture';

/** A door of 210 × 400 with its lock at the left. */
export const doorLeaf = (paint: Tones): Furniture => [
  rect(0, 0, 210, 400, 8, soft(paint).base),
  rect(24, 26, 162, 130, 12, soft(paint).hi),
  rect(24, 270, 162, 104, 12, soft(paint).hi),
  rect(14, 176, 56, 80, 14, tone.sun.lip) + rect(14, 172, 56, 78, 14, tone.sun.hi),
  disc(42, 202, 10, ink) + rect(37, 204, 10, 28, 4, ink),
];

/**
 * x is the middle and bottom the floor line. The opening is 210 by 400 like the leaf, so for 600
 * and 780 it spans 495 to 705 across and 380 to 780 down.
 */
export const doorFrame = (x: number, bottom: number): Furniture => [
  rect(x - 123, bottom - 418, 246, 418, 14, white),
  rect(x - 105, bottom - 400, 210, 400, 6, tone.sun.hi),
];

/** The little pad on whatever is locked by a code. */
export const miniPad = (x: number, y: number): Furniture => [
  rect(x, y + 4, 64, 84, 10, ink, faded(0.2)),
  rect(x, y, 64, 84, 10, tone.navy.base),
  rect(x + 8, y + 8, 48, 16, 5, tone.navy.deep),
  times(9, (i) => disc(x + 16 + (i % 3) * 16, y + 37 + Math.floor(i / 3) * 16, 5.5, material.metalHi)),
];

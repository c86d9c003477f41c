/*
 * Draws the pictures that belong to the units: the mark of the side that played one, the plate
 * beneath it and the prize for the last. Each drawing gets a name that contains whatever it varies
 * with, and a square centred on the origin, so that shapes are placed around 0, 0.
 */
import crownRaw from '~icons/fluent-emoji-flat/crown?raw';
import { ink, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, rays, star } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { sideTone } from '../turns/look';
import type { Side } from '../turns/TurnSeats';

/**
 * Left, top, width and height: a size of 40 gives -20, -20, 40, 40.
 */
const square = (size: number) => [-size / 2, -size / 2, size, size] as const;

/** Who played a unit: a blue disc for the player, a red diamond for the computer. */
export const markOf = (side: Side, size: number) =>
  drawing(`duel mark ${side} ${size}`, square(size), () => {
    const { base, lip, hi } = sideTone[side];
    const r = size / 2;
    // One outline serves for both the lip and the face, shifted by y. The diamond's corners sit 3
    // inside r, at 17 for a size of 40, and the round stroke in the same colour softens them.
    const shape = (y: number, colour: string) =>
      side === 'player'
        ? disc(0, y, r, colour)
        : area(
            `M0 ${y - r + 3}L${r - 3} ${y}L0 ${y + r - 3}L${3 - r} ${y}Z`,
            colour,
            `stroke="${colour}" stroke-width="10" stroke-linejoin="round"`,
          );
    // Later shapes cover earlier ones, so the lip shows only where its shift of 3 takes it past
    // the base.
    return shape(3, lip) + shape(0, base) + disc(-0.2 * r, -0.3 * r, 0.2 * r, hi);
  });

/** The plate under a unit. */
export const plate = (size: number) =>
  drawing(`duel plate ${size}`, square(size), () => {
    const r = size / 2;
    return disc(0, 5, r, ink, faded(0.16)) + disc(0, 0, r, white) + disc(0, 0, 0.76 * r, '#F1EDF8');
  });

/** The last unit, for whoever gets it. */
export const prize = (size: number) =>
  drawing(
    `duel prize ${size}`,
    square(size),
    () => {
      const r = size / 2;
      return [
        area(rays(10, 1.3 * r, 8), tone.sun.base, faded(0.75)),
        area(star(12, 1.08 * r, 0.9 * r), tone.grape.base),
        placed(crownRaw, 0, -0.04 * size, 0.8 * size),
      ].join('');
    },
    30,
  );

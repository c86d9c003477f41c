import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import dice from '~icons/fluent-emoji-flat/game-die?raw';
import { ink, material } from '../../../../art/drawing/palette';
import { drawing, faded, rect } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import { mahjongTile, type TileFace, type TileLook } from '../../../../art/panels/tiles';
import type { Picture } from '../../../../engine';

export const shuffleIcon = emoji('mahjong shuffle', dice, 48);
export const timeIcon = emoji('mahjong time', alarmClock, 46);

/** Painted once, as large as any board shows it; nodes give the size. */
export const tilePicture = (face: TileFace, look?: TileLook): Picture => mahjongTile(face, 120, look);
export const tileSize = (width: number) => [width, 1.34 * width] as const;

/** Lies over a covered tile. A shadow in a hue of the cloth keeps the heap colourful, where a black one turns it grey. */
export const tileShade = (hue: string, edge: string, isTilted = false): Picture =>
  drawing(`mahjong shade ${hue} ${edge} ${isTilted}`, [0, 0, 100, 134], () => {
    // Without the dark edge covered tiles run into one mass.
    const shade =
      rect(3, 0, 94, 127, 13, hue, faded(0.38)) +
      rect(3, 0, 94, 127, 13, 'none', `stroke="${edge}" stroke-width="3.5" ${faded(0.75)}`);
    return isTilted ? `<g transform="matrix(0.86 0 -0.1344 0.84 18 11)">${shade}</g>` : shade;
  });

/** Lies over a chosen tile. */
export const tileRim = drawing('mahjong rim', [0, 0, 100, 134], () =>
  [
    rect(3, 0, 94, 127, 13, '#FFD84A', faded(0.25)),
    rect(1, -2, 98, 131, 15, 'none', 'stroke="#FFBF1F" stroke-width="9"'),
  ].join(''),
);

/** The wooden rack of the bar. */
export const rack = (width: number): Picture =>
  drawing(`mahjong rack ${width}`, [0, 0, width, 156], () =>
    [
      rect(0, 16, width, 148, 30, ink, faded(0.22)),
      rect(0, 8, width, 148, 30, material.woodLip),
      rect(0, 0, width, 142, 30, material.woodHi),
      rect(0, 5, width, 139, 30, material.wood),
    ].join(''),
  );

export const rackSlot = drawing('mahjong rack slot', [0, 0, 84, 116], () =>
  [rect(0, 0, 84, 116, 14, '#6B3A1A'), rect(0, 7, 84, 109, 14, '#8F5428')].join(''),
);

/*
 * Draws the tray, the price board, the drop mark and the square of the shop. Each drawing gets a
 * name, a box as x, y, width and height, and a painter whose shapes are joined into one string,
 * the later ones covering the earlier.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { drawing, faded, line, rect } from '../../../art/drawing/shapes';

/**
 * Shadow, lip and rim come first, for painted last they would hide the inside. The two inner fills
 * both end at 92 but begin at -98 and -90, which leaves a darker strip 8 high along that edge.
 */
export const trayPicture = () =>
  drawing(
    'cutMaster tray',
    [-113, -110, 226, 220],
    () =>
      rect(-113, -92, 226, 220, 30, ink, faded(0.18)) +
      rect(-113, -100, 226, 220, 30, material.woodLip) +
      rect(-113, -110, 226, 220, 30, material.woodHi) +
      rect(-101, -98, 202, 190, 22, '#E6CB9C') +
      rect(-101, -90, 202, 182, 22, '#FFFBF0'),
    32,
  );
/** Stands before the tray, also before a tall share. */
export const priceBoard = (name: ToneName) =>
  drawing(
    `cutMaster price ${name}`,
    [-88, -32, 176, 64],
    () => rect(-88, -26, 176, 58, 22, tone[name].lip) + rect(-88, -32, 176, 56, 22, tone[name].base),
  );

/**
 * SVG counts y downwards, so a shaft from -26 to 24 with its tip at 26 points down.
 */
export const dropMark = drawing('cutMaster drop mark', [-50, -50, 100, 100], () =>
  line('M0-26V24M-22 4L0 26L22 4', '#E6CB9C', 12),
);

/** The square before the stall. */
export const squarePicture = drawing('cutMaster square', [-351, -200, 702, 400], () =>
  [
    rect(-351, -188, 702, 400, 44, ink, faded(0.18)),
    rect(-351, -200, 702, 400, 44, white),
    rect(-339, -188, 678, 376, 34, '#F3DDB6'),
    ...Array.from({ length: 30 }, (_, i) =>
      rect(-322 + (i % 6) * 104 + (Math.floor(i / 6) % 2) * 26, -172 + Math.floor(i / 6) * 70, 96, 62, 18, '#FBEBCD'),
    ),
  ].join(''),
);

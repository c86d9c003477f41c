import { brush } from '../../../../art/figures/accessories/brush';
import type { Accessory, CastFigure } from '../../../../art/figures/build/castFigure';
import { boy } from '../../../../art/figures/cast/boy';

/** A hat folded of paper. */
const paperHat: Accessory = {
  name: 'paperHat',
  raw: '<svg viewBox="0 0 32 32"><path fill="#FFFFFF" d="M16 6L28 19H4z"/><path fill="#DDE3F0" d="M16 6L28 19H16z"/><path fill="#C9CEE0" d="M1 17H31L28 23H4z"/></svg>',
  on: 'head',
  size: 88,
  x: 0,
  y: 134,
};

/** `with()` gives the colour later, so the outfit is repeated there. */
export const wearing = (figure: CastFigure, ...wears: Accessory[]): CastFigure => ({
  ...figure,
  with: (outfit) => figure.with({ wears, ...outfit }),
});

export const housePainter = wearing(boy, paperHat, brush);

import type { ToneName } from '../../art/drawing/palette';

/** A liquid as levels know it, and the piece colour nearest to it, which is the one that is drawn. */
export interface Liquid {
  readonly color: string;
  readonly tone?: ToneName;
}

const liquids = (...list: [color: string, tone: ToneName][]): Liquid[] => [
  { color: '#000000' },
  ...list.map(([color, tone]) => ({ color, tone })),
];

/** By colour id; 0 is an empty slot. No level uses two liquids of one tone. */
export const WaterColors = liquids(
  ['#AC403C', 'cocoa'],
  ['#93CD50', 'lime'],
  ['#F2C455', 'sun'],
  ['#00aaff', 'sky'],
  ['#08d1d6', 'teal'],
  ['#7be107', 'lime'],
  ['#4A5AB1', 'navy'],
  ['#DF8841', 'orange'],
  ['#d23c39', 'berry'],
  ['#ff4646', 'berry'],
  ['#ff007d', 'berry'],
  ['#d70068', 'berry'],
  ['#C94EDD', 'grape'],
  ['#4C4140', 'cocoa'],
  ['#F9F1DB', 'grey'],
  ['#E22A06', 'orange'],
  ['#cf161b', 'berry'],
  ['#1171ff', 'navy'],
  ['#006fff', 'navy'],
  ['#ff25ea', 'grape'],
  ['#d80028', 'berry'],
  ['#00C006', 'leaf'],
);

/** The same for the colour-sort game. */
export const PWColorConfig = liquids(
  ['#9e0001', 'berry'],
  ['#00cb03', 'leaf'],
  ['#f4b436', 'sun'],
  ['#00aaff', 'sky'],
  ['#08d1d6', 'teal'],
  ['#f4db5c', 'sun'],
  ['#c62924', 'berry'],
  ['#64d77f', 'leaf'],
  ['#126635', 'teal'],
  ['#656567', 'grey'],
  ['#804b09', 'cocoa'],
  ['#7a9710', 'lime'],
  ['#ea8c44', 'orange'],
  ['#ee5e7d', 'berry'],
  ['#56a4e9', 'sky'],
  ['#3d2fc6', 'grape'],
  ['#752b97', 'navy'],
);

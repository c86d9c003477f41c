import type { Spot } from '../../../../kits/replay/solution';

const colourNames = {
  sky: '蓝',
  berry: '红',
  leaf: '绿',
  sun: '黄',
  grape: '紫',
  orange: '橙',
  pink: '粉',
} as const;
export type RopeColour = keyof typeof colourNames;

export interface Tangle {
  /** In an order in which they come off. */
  ropes: readonly (readonly [colour: RopeColour, from: Spot, to: Spot])[];
  /** The halves from the lowest to the topmost: "a" is the first rope, and each letter stands twice. */
  weave: string;
  /** The middle of the captive's head, which no rope hides. */
  face: Spot;
  guide?: Spot;
}

export const letterOf = (rope: number) => String.fromCharCode(97 + rope);

/** The tip: the colours in the order in which they come off. */
export const orderTip = ({ ropes }: Tangle, knobs = '绳扣') =>
  `依次点击${[...new Set(ropes.map(([colour]) => `${colourNames[colour]}色`))].join('、')}的${knobs}。`;

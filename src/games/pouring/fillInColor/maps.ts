import type { Paint } from '../common/painting/paints';
import type { Ware } from '../common/painting/wares';

export const mapScale = 3.15;

/** In the figure's space, y down. */
export interface Region {
  /** x and y in turn. */
  outline: number[];
  /** Well inside it. */
  heart: [x: number, y: number];
  near: number[];
}

export interface ColourMap {
  idea: string;
  ware: Ware;
  regions: Region[];
  palette: Paint[];
  /** The first region takes this colour when it is tapped twice. */
  secret?: Paint;
  /** Blue and yellow give green. */
  mixes?: boolean;
  /** "red>3" colours a region, "blue>yellow" mixes, "0" taps a region twice. */
  solution: string[];
}

export const cornersOf = ({ outline }: Region): [x: number, y: number][] =>
  Array.from({ length: outline.length / 2 }, (_, i) => [outline[2 * i], outline[2 * i + 1]]);

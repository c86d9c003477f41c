import type { ToneName } from '../../../../art/drawing/palette';
import type { Lying } from '../../../../kits/pens/layout';

/** Its tab runs the way that it points. */
export interface Zipper extends Lying {
  /** A multiple of `zipperSize.link`. */
  length: number;
  tone: ToneName;
}

export const zipperSize = { width: 68, link: 48, tab: 44, touch: 96 };
export const tabSpeed = 1000;

/** From the zipper's middle to where the tab starts, and as far to where it ends. */
export const reachOf = ({ length }: Pick<Zipper, 'length'>): number => length / 2 - 30;

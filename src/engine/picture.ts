import type { Rect } from './math';

/**
 * Something painted: a key, a head, a tile. Rules and layouts see `width` × `height`;
 * `margin` is room on all sides for what is painted outside that box, such as the shadow below.
 */
export interface Picture {
  /** Unique for what is seen: pictures of one name share one painting. */
  readonly name: string;
  readonly width: number;
  readonly height: number;
  readonly margin: number;
  /**
   * Where one can't see through it, from the box's upper left corner, y down: backgrounds leave out what that mostly
   * hides.
   */
  readonly solid?: readonly Rect[];
  /**
   * The SVG text, painted when the picture is first shown. Its view box covers the margin too:
   * `viewBox="-margin -margin width+2·margin height+2·margin"`, y down, origin at the box's upper left corner.
   */
  svg(): string;
}

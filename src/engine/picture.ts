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
  /** Things behind a board can't be seen through it, and backgrounds leave out what it mostly hides. */
  readonly isBoard?: boolean;
  /**
   * The SVG text, painted when the picture is first shown. Its view box covers the margin too:
   * `viewBox="-margin -margin width+2·margin height+2·margin"`, y down, origin at the box's upper left corner.
   */
  svg(): string;
}

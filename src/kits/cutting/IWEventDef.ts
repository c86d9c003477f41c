import type { Node, Point } from '../../engine';

/** Events of games in which slices are weighed or sold. */
export const IWEventDef = {
  /** `DropQuery`: a piece was let go and asks for its place. */
  CheckAdsorb: 'CheckAdsorb',
} as const;

/** Whoever wants the piece elsewhere calls `callback` within the announcement. */
export interface DropQuery {
  id: number;
  price: number;
  /** The piece's centre. The receiver may change it and hand it back. */
  worldPos: Point;
  /** Puts the piece's centre there; a shop also names the zone that holds the piece now. */
  callback: (world: Point, gridNode?: Node | null) => void;
  textureNode?: Node;
  gridNode?: Node | null;
}

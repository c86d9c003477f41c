import type { Node, Point, Rect } from '../../../engine';

/** May a block take this room? `callback` says yes. */
export interface IntersectRequest {
  gid: number;
  worldRect: Rect;
  callback(): void;
}

/** Where does the grid let a block go? */
export interface RectRequest {
  isPlayer: boolean;
  /** Half the block's width and height. */
  w2: number;
  h2: number;
  worldPos: Point;
  worldRect: Rect;
  callback(worldPos: Point): void;
  /** With the way from the block to the exit. */
  winCallback(offset: Point): void;
}

export const SREventDef = { CheckBlockIntersect: 'CheckBlockIntersect', CheckBlockRect: 'CheckBlockRect' } as const;

export const pitch = 110;

/** A node's size around a point, whatever its scale and angle. */
export const rectAround = ({ x, y }: Point, { width, height }: Pick<Node, 'width' | 'height'>): Rect => ({
  x: x - width / 2,
  y: y - height / 2,
  width,
  height,
});

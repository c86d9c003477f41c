import type { Point } from '../math';
import type { Node } from '../node';
import type { Picture } from '../picture';
import { Drawable, drawn } from './drawable';

/** A picture clipped to a polygon, mapped by the box of `rootNode`. */
export class PolygonSprite extends Drawable {
  @drawn picture?: Picture;
  /** The caller's own list: after changing it, call `redraw`. */
  @drawn polygon: Point[] = [];
  /** Whose width and height the picture covers; the node itself without one. */
  @drawn rootNode?: Node;
  @drawn gray = false;

  /** Where a point of the polygon lies in the picture, from its upper left corner, each 0 to 1. */
  textureAt({ x, y }: Point): Point {
    const { width, height } = this.rootNode ?? this.node;
    const cut = (value: number) => Math.min(1, Math.max(0, value));
    return { x: cut((x + width / 2) / width), y: cut(1 - (y + height / 2) / height) };
  }
}

/** Draws the caller's triangles; each mesh owns its lists. The picture repeats beyond 1. */
export class MeshSprite extends Drawable {
  @drawn picture?: Picture;
  x: number[] = [];
  y: number[] = [];
  nu: number[] = [];
  nv: number[] = [];
  /** Three numbers of points for each triangle. */
  triangles: number[] = [];

  markDirty(): void {
    this.redraw();
  }

  override copyLook(from: MeshSprite): void {
    super.copyLook(from);
    for (const key of ['x', 'y', 'nu', 'nv', 'triangles'] as const) this[key] = [...from[key]];
  }
}

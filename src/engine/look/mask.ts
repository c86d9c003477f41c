import type { Point } from '../math';
import { Drawable, drawn } from './drawable';
import { fillCovers } from './filledAreas';
import { Graphics } from './graphics';

/** Clips what lies below its node, for the eye and for touches. */
export class Mask extends Drawable {
  /** `graphics`: the shapes of the node's own `Graphics`, which may be redrawn in play; `sprite`: its picture's outline. */
  @drawn shape: 'rect' | 'ellipse' | 'graphics' | 'sprite' = 'rect';
  @drawn inverted = false;
  /** Radii of a rectangle's upper and lower corners, for the eye only. */
  @drawn corners: readonly [upper: number, lower: number] = [0, 0];

  override onEnable(): void {
    this.node.clip = (world) => this.covers(world) !== this.inverted;
    this.redraw();
  }

  override onDisable(): void {
    this.node.clip = undefined;
    this.redraw();
  }

  private covers(world: Point): boolean {
    const { node } = this;
    if (this.shape === 'graphics') return this.drawnAt(node.toLocal(world));
    if (this.shape !== 'ellipse') return node.holds(world);
    const { x, y } = node.toLocal(world);
    const rx = node.width / 2;
    const ry = node.height / 2;
    return (
      ((x + (node.anchorX - 0.5) * node.width) / rx) ** 2 + ((y + (node.anchorY - 0.5) * node.height) / ry) ** 2 <= 1
    );
  }

  private drawnAt(point: Point): boolean {
    const shapes = this.node.get(Graphics)?.shapes ?? [];
    return shapes.some(({ kind, pieces }) => kind === 'fill' && fillCovers(pieces, point));
  }
}

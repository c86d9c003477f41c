import { type Picture, type Point, PolygonSprite } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';

/** A rectangle round the origin. */
export const rectangle = ({ width, height }: { width: number; height: number }): Point[] => [
  { x: width / 2, y: height / 2 },
  { x: -width / 2, y: height / 2 },
  { x: -width / 2, y: -height / 2 },
  { x: width / 2, y: -height / 2 },
];

/** Shows the part of a picture that lies inside a polygon. Without a polygon it shows the whole picture. */
export class PolgonSprite extends PolygonSprite {
  /** Setting it gives the node the picture's size. */
  get texture(): Picture | undefined {
    return this.picture;
  }
  set texture(value: Picture | undefined) {
    this.picture = value;
    if (this.node) this.takeSize();
  }

  override onAttach(): void {
    this.takeSize();
  }

  _hitTest(world: Point): boolean {
    return pointInPolygon(this.node.toLocal(world), this.polygon);
  }

  private takeSize(): void {
    if (!this.picture) return;
    this.node.width = this.picture.width;
    this.node.height = this.picture.height;
    if (!this.polygon.length) this.polygon = rectangle(this.picture);
  }
}

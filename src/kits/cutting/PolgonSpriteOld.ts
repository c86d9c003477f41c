import type { Point } from '../../engine';
import { PolgonSprite } from './PolgonSprite';

/** A polygon sprite that may be told where in the picture each of its corners lies. */
export class PolgonSpriteOld extends PolgonSprite {
  private places?: readonly Point[];

  set uvs(value: readonly Point[]) {
    this.places = value;
    this.redraw();
  }

  override textureAt(corner: Point): Point {
    return this.places?.[this.polygon.indexOf(corner)] ?? super.textureAt(corner);
  }
}

import { component, Sprite, type TouchEvent } from '../../../engine';
import { pointInPolygon, rectCorners } from '../../../engine/geometry';
import { PolygonCollider } from '../../../engine/overlaps';
import { RubBaseCtrl } from '../../../kits/input/RubBaseCtrl';
import { RiverGameObject } from './RiverGameObject';

/** A heap that is rubbed away. */
export class RiverRub extends RubBaseCtrl {
  /** How far the finger has to move over the heap. */
  length = 700;
  private done = 0;

  override onLoad(): void {
    const { width, height } = this.node;
    // All that a finger can touch of it; the node's own collider only stops lines.
    this.mPolygon ??= component(PolygonCollider, {
      points: rectCorners({ x: -width / 2, y: -height / 2, width, height }),
    });
    // Only what is seen of the piece gets smaller.
    this.mTarget ??= this.node.first(Sprite)?.node;
    super.onLoad();
  }

  onTouchMove({ location, delta }: TouchEvent): void {
    if (!pointInPolygon(this.node.toLocal(location), this.polygon?.points ?? [])) return;
    this.done += Math.hypot(delta.x, delta.y);
    const left = Math.max(0, 1 - this.done / this.length);
    const { target } = this;
    target.scale = 0.55 + 0.45 * left;
    target.opacity = 255 * Math.min(1, 0.35 + left);
    if (left > 0) return;
    this.setFinishActionState(true);
    this.node.get(RiverGameObject)!.needDestroy = true;
  }
}

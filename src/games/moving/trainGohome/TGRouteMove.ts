import { angleOf } from '../../../engine/geometry';
import { RouteMove } from '../../../kits/moving/RouteMove';

/** Drives along its route, and looks the way it went. */
export abstract class TGRouteMove extends RouteMove {
  beforeMoveCallback(): void {}

  override onUpdate(dt: number): void {
    const { node } = this;
    const { x, y } = node;
    super.onUpdate(dt);
    if (node.valid && (node.x !== x || node.y !== y)) node.angle = angleOf({ x: node.x - x, y: node.y - y });
  }
}

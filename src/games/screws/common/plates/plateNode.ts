import {
  assign,
  Component,
  component,
  type Node,
  node,
  type Pieces,
  type Point,
  sprite,
  stage,
} from '../../../../engine';
import { BodyPolygon, RigidBody } from '../../../../engine/physics';
import { platePicture } from './art';
import { onPlate, type Plate } from './plates';

/** Takes a plate out of the world once it has fallen off the screen, and lets it in again when it is put back. */
export class FallWatcher extends Component {
  /** Called in every step for which the plate is gone. */
  onGone?: (plate: Node) => void;

  override update(): void {
    const { node } = this;
    const body = node.get(RigidBody)!;
    const isGone = node.y < -stage.height / 2 - Math.hypot(node.width, node.height) / 2;
    if (isGone && body.simulated) assign(body, { velocity: { x: 0, y: 0 }, angularVelocity: 0 });
    body.simulated = !isGone;
    if (isGone) this.onGone?.(node);
  }
}

/** A plate as a body. It is damped so that a swing is over after two or three seconds. */
export const plateNode = (plate: Plate, holes: readonly Point[], group: string, pieces: Pieces): Node =>
  node('plate', { ...plate.middle, size: plate.size, group }, [
    sprite(platePicture(plate, holes)),
    component(RigidBody, { gravityScale: 5, damping: 1, angularDamping: 5, fixedRotation: true }),
    component(BodyPolygon, { points: plate.outline.map((point) => onPlate(plate, point)), density: 1 }),
    pieces,
  ]);

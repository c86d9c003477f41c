import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component, Figure } from '../../../engine';
import { distance } from '../../../engine/geometry';
import type { BodyShape, Contact } from '../../../engine/physics';
import { direction } from '../../../kits/moving/MoveBase';
import type { LineCircuitJoinPoint } from './LineCircuitJoinPoint';

/** An electron on its way along a line. */
export class LineCircuitElectric extends Component {
  /** Where the unflipped picture looks: 1 right, −1 left. */
  positiveX = 1;
  jointPoint!: LineCircuitJoinPoint;
  posIndex = 0;

  playAnim(skin: string, name: string): void {
    const figure = this.node.first(Figure)!;
    if (skin) figure.skin = skin;
    figure.play(name, true);
  }

  onUpdate(dt: number): void {
    const { node, jointPoint } = this;
    const { moveWayPoints, moveSpeed } = jointPoint;
    let step = moveSpeed * dt;
    let from = { x: node.x, y: node.y };
    for (; this.posIndex < moveWayPoints.length; this.posIndex++) {
      const next = node.parent!.toLocal(moveWayPoints[this.posIndex]);
      const far = distance(from, next);
      if (step <= far) {
        const { x, y } = direction(from, next);
        // Only the picture turns: a mirrored body would be built anew.
        const look = node.first(Figure)!.node;
        look.scaleX = Math.abs(look.scaleX) * ((from.x + step * x - node.x) * this.positiveX > 0 ? 1 : -1);
        node.x = from.x + step * x;
        node.y = from.y + step * y;
        return;
      }
      step -= far;
      from = next;
    }
    this.destroyNode();
  }

  destroyNode(): void {
    const { jointPoint } = this;
    jointPoint.removeElectric(this);
    jointPoint.targetPoint?.createAnim();
    jointPoint.levelLogic.setSuccess(jointPoint.id);
    this.node.destroy();
  }

  /** Nothing pushes it off its line. */
  onPreSolve(contact: Contact): void {
    contact.enabled = false;
  }
  onBeginContact({ points }: Contact, _self: BodyShape, other: BodyShape): void {
    // In a tight bend the electrons of one line come close to each other.
    if (other.node.get(LineCircuitElectric)?.jointPoint === this.jointPoint) return;
    this.jointPoint.levelLogic.setBoomAnim(points[0] ?? this.node.worldPlace);
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
}

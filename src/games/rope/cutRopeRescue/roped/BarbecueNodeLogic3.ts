import type { Node } from '../../../../engine';
import { BodyBox } from '../../../../engine/physics';
import { RescuePiece } from './RescuePiece';

/** Food that belongs on the grill, or something that must stay off it. */
export class BarbecueNodeLogic3 extends RescuePiece {
  isChangeBox = false;

  override update(): void {
    if (this.isChangeBox || !this.getIsAllRopeBroken()) return;
    this.isChangeBox = true;
    const box = this.node.get(BodyBox)!;
    box.size = { ...box.size, width: 100 };
    this.hideKnot();
  }

  startRun(target: Node): void {
    if (!this.isAttack) this.turnTo(target);
  }
}

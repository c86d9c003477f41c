import type { Event } from '../../../../core/app/Event';
import { AutoListener } from '../../../../core/loading/AutoListener';
import { ease, Figure, type Node, type Point, tween } from '../../../../engine';

/** A car that waits for the queues. Its art loads itself. */
export class CarNodeLogic extends AutoListener {
  /** Seconds of its drive; with none it stays. */
  carMoveTime = 0.5;
  /** Where it drives to; a y of 0 keeps its height. */
  endPos: Point = { x: -1000, y: 0 };
  carSpine?: Figure;

  onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    if (data === this.node) this.carSpine = this.node.children[0].get(Figure);
  }

  playOpenDoor(): void {
    this.carSpine?.play('kaimen');
  }

  carStartMove(callback?: () => void): void {
    this.carSpine?.play('guanmen');
    if (this.carMoveTime <= 0) {
      callback?.();
      return;
    }
    if (this.endPos.y === 0) this.endPos = { x: this.endPos.x, y: this.node.y };
    tween(this.node)
      .delay(0.5)
      .to(this.carMoveTime, this.endPos, ease.quadIn)
      .call(() => callback?.())
      .start();
  }
}

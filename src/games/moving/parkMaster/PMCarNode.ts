/*
 * Drives one car in a straight line to a place and reports back when it has come to rest. The
 * place that owns the car starts the drive and passes the callback, which runs only after the
 * settling pause, so the caller can treat it as the end of the whole move.
 */
import type { Event } from '../../../core/app/Event';
import { AutoListener } from '../../../core/loading/AutoListener';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, Figure, type Node, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { type Link, settling, TypeEnum } from './PMType';

export class PMCarNode extends AutoListener {
  currCarType = TypeEnum.None;
  /** Units a second. */
  carSpeed = 400;
  private exhaust?: Node;

  onGameLevelAutoLoadResFinish({ data }: Event<Node>): void {
    if (data === this.node) this.exhaust = this.node.children[0];
  }

  getCurrCarType(): TypeEnum {
    return this.currCarType;
  }

  /** It drives just above its lane, and so under the lanes that cross that one. */
  carMove(target: Node, [, lane]: Link, done: () => void): void {
    const { node } = this;
    node.zIndex = node.parent!.child(String(lane))!.zIndex + 1;
    // Target and car hang under different parents, so the world position is brought into the car's
    // own parent before distance and tween use it.
    const { x, y } = node.parent!.toLocal(target.worldPlace);
    this.playAnim();
    PlaySoundMgr.playSound('卡车开走音效');
    tween(node)
      .to(distance(node, { x, y }) / this.carSpeed, { x, y }, ease.quadInOut)
      .call(() => {
        if (this.exhaust) this.exhaust.active = false;
      })
      .delay(settling)
      .call(done)
      .start();
  }

  private playAnim(): void {
    if (!this.exhaust) return;
    this.exhaust.active = true;
    this.exhaust.get(Figure)!.play('animation', true);
  }
}

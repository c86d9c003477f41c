import { App } from '../../../core/App';
import type { Event } from '../../../core/Event';
import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import { Component, ease, Figure, type Node, stopTweens, tween } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { type DrawnWay, RiverEventDef } from './RiverDef';
import { RiverGameLogic } from './RiverGameLogic';

/** Rides on the end of the line, and lights up the home of the one who is being drawn for. */
export class RiverPencil extends Component {
  private id: number | null = null;

  onEnable(): void {
    App.inst.on(RiverEventDef.SetTouchWayPoint, this.onDrawn, this);
  }
  onDisable(): void {
    App.inst.off(RiverEventDef.SetTouchWayPoint, this.onDrawn, this);
  }

  lateUpdate(): void {
    const { drawLogic } = RiverGameLogic.inst;
    const id = drawLogic?.drawWays ? drawLogic.drawId : null;
    if (id !== this.id) this.change(id);
    if (id === null || !drawLogic) return;
    this.node.worldPlace = drawLogic.node.toWorld(drawLogic.tempPos);
  }

  private change(id: number | null): void {
    const before = this.doorstepOf(this.id);
    if (before) {
      stopTweens(before);
      tween(before).to(0.2, { opacity: 0 }).start();
    }
    this.id = id;
    this.node.opacity = id === null ? 0 : 255;
    if (id === null) return;
    PlaySoundMgr.playSound('xuanzhong');
    const figure = this.walkerOf(id)?.node.first(Figure)?.node;
    if (figure) hop(figure);
    const doorstep = this.doorstepOf(id);
    if (doorstep)
      tween(doorstep)
        .to(0.25, { opacity: 255 })
        .to(0.45, { opacity: 110 })
        .to(0.45, { opacity: 255 })
        .forever()
        .start();
  }

  /** A way that leads home is answered at once. */
  private onDrawn({ data: { id, ways } }: Event<DrawnWay>): void {
    const goal = RiverGameLogic.inst.endTarget.find(({ mId }) => mId === id);
    const end = ways.at(-1)?.point;
    if (!goal || !end || !rectHolds(goal.worldRect, this.node.parent!.toWorld(end))) return;
    PlaySoundMgr.playSound('fangxia');
    hop(goal.node);
  }

  private walkerOf(id: number | null) {
    return RiverGameLogic.inst.startTarget.find(({ mId }) => mId === id);
  }
  private doorstepOf(id: number | null): Node | undefined {
    return RiverGameLogic.inst.endTarget.find(({ mId }) => mId === id)?.node.child('doorstep');
  }
}

function hop(node: Node): void {
  const { scale } = node;
  tween(node)
    .to(0.1, { scaleY: 1.12 * scale }, ease.quadOut)
    .to(0.2, { scaleY: scale }, ease.backOut)
    .start();
}

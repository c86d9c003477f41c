import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { type Node, type Point, tween } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { RecaptureQYCutCount } from './RecaptureQYCutCount';
import type { MovedPiece } from './RecaptureQYDef';

/** What the pieces of a level share, above all the list of nodes that are sinking or busy. */
export class RecaptureQYUtils {
  /** While anything is in it, nothing can be cut or dragged. */
  static sinkArr?: Node[];

  static init(): void {
    RecaptureQYUtils.sinkArr ??= [];
  }
  static clear(): void {
    RecaptureQYUtils.sinkArr = [];
  }

  /** Answers whether the node was not in the list yet. */
  static addSkinCount(node: Node): boolean {
    const list = RecaptureQYUtils.sinkArr!;
    if (list.includes(node)) return false;
    list.push(node);
    return true;
  }
  static delSkinCount(node: Node): void {
    const list = RecaptureQYUtils.sinkArr!;
    const place = list.indexOf(node);
    if (place >= 0) list.splice(place, 1);
  }
  static haveSkinCount(): boolean {
    return Boolean(RecaptureQYUtils.sinkArr?.length);
  }

  /** The one way to go down. Who is on the way already goes on. */
  static rqySinkTweenAni(
    node: Node,
    distance: number,
    seconds: number,
    onStart?: () => void,
    onEnd?: () => void,
  ): void {
    if (!RecaptureQYUtils.addSkinCount(node)) return;
    onStart?.();
    tween(node)
      .by(seconds, { y: -distance })
      .call(() => {
        onEnd?.();
        RecaptureQYUtils.delSkinCount(node);
        node.destroy();
      })
      .start();
  }

  /** Who stands on a piece that is pushed belongs to it from now on and moves with it. */
  static splitBlockMoveChild(
    { gid, suc, worldPolygon }: MovedPiece,
    world: Point,
    setGid: (gid: number) => void,
    node: Node,
  ): void {
    if (!pointInPolygon(world, worldPolygon)) return;
    setGid(gid);
    suc(node, { x: node.x, y: node.y });
  }

  static getSoundName(name: string, win: boolean): string {
    return name + (win ? 'shengli' : 'shibai');
  }

  /** Has the level judged; the rules want to know whether this was the last cut. */
  static checkGameOver(): void {
    App.inst.dispatchEventWith(EventDef.GameOver, !RecaptureQYCutCount.inst.haveCutCount);
  }
}

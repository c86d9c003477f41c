import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { type Point, PolygonCollider } from '../../../engine';
import { pointInPolygon, segmentsMeet } from '../../../engine/geometry';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { KingGameObject1 } from './KingGameObject1';
import { KingLineGameLogic } from './KingLineGameLogic';
import { type DrawPoint, KLEventDef, TouchState } from './KLEventDef';

/** Points are joined in pairs, inside the area and across no other group's line. Any breach loses. */
export class KingGameLogic1 extends KingLineGameLogic {
  pointArr: KingGameObject1[] = [];
  /** All that each group has drawn, in the node's space. */
  readonly drawLineArr = new Map<number, Point[]>();
  private outline: readonly Point[] = [];
  /** Where a finger has slid that may only have tapped. It counts once that is seen to be a stroke. */
  private slip?: Point;

  override onLoad(): void {
    super.onLoad();
    this.pointArr = this.node.child('PointRoot')!.children.map((child) => child.get(KingGameObject1)!);
    this.outline = this.node.get(PolygonCollider)?.points ?? [];
    this.listenTo(App.inst, KLEventDef.AddKinglineDrawPoint, this.onAddKinglineDrawPoint);
  }

  override onUpdateFrameLoop(): void {
    this.checkGameOver();
  }
  checkGameOver(): void {
    if (this.pointArr.every((point) => point.isDraw)) this.win();
  }

  onAddKinglineDrawPoint({ data }: Event<DrawPoint>): void {
    const { id, groupId, point, touchState } = data;
    if (touchState === TouchState.TouchStart) this.slip = undefined;
    if (touchState === TouchState.Dropped) {
      this.drawLineArr.delete(groupId);
      data.failFn();
      return;
    }
    const line = this.drawLineArr.get(groupId) ?? [];
    this.drawLineArr.set(groupId, line);
    line.push(this.node.toLocal(point));
    if (line.length < 2) return;
    const isBreach = this.checkLineIntersect(groupId, line.at(-2)!, line.at(-1)!);
    const met = this.pointArr.find((one) => one.objectId !== id && one.checkTouchPosInTouchRect(point));
    if (!isBreach && !this.slip && met?.objectGroupId === groupId) {
      // The line ends below it.
      met.node.zIndex = 2;
      met.setDrawState();
      data.sucFn(met.node.worldPlace);
      Onlooker.cheer(this.node);
      return;
    }
    if (isBreach || met || touchState === TouchState.TouchEnd) this.slip ??= point;
    if (!this.slip || data.isTapYet) return;
    this.drawLineArr.delete(groupId);
    data.failFn();
    this.lose([this.slip]);
  }

  /** Whether a group's newest stretch ends outside the area, or meets the line of another group. */
  checkLineIntersect(groupId: number, from: Point, to: Point): boolean {
    if (this.outline.length && !pointInPolygon(to, this.outline)) return true;
    return [...this.drawLineArr].some(
      ([group, line]) => group !== groupId && line.some((end, i) => i > 0 && segmentsMeet(line[i - 1], end, from, to)),
    );
  }
}

/*
 * Decides whether an orange that asks for a place gets it. On load it publishes itself as `inst`,
 * gathers its boxes and listens for `CheckCanPut`; the answer goes back through the request's own
 * `suc` or `fail`. The `haveObj` marks of the slots are the state behind it: an orange accepted by
 * a box marks one slot and frees its old one, and then `BHSOMgr` counts the marks again.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { CommonTipSystem } from '../../../../core/services/CommonTipSystem';
import { Component, type Point } from '../../../../engine';
import { BHSOBox } from './BHSOBox';
import { BHSOEventDef, type PutRequest } from './BHSOEventDef';
import { BHSOMgr } from './BHSOMgr';

/** The grid of boxes, which are its children row by row, and where an orange may be put. */
export class BHSOBoxRoot extends Component {
  static inst: BHSOBoxRoot;
  /** Rows and columns. */
  row = 3;
  cow = 3;
  boxes: BHSOBox[] = [];

  override onLoad(): void {
    BHSOBoxRoot.inst = this;
    this.boxes = this.node.all(BHSOBox);
    this.listenTo(App.inst, BHSOEventDef.CheckCanPut, this.onCheckCanPut);
  }

  getBoxGameObjCountByIndex(index: number): number {
    return this.boxes[index].points.filter(({ haveObj }) => haveObj).length;
  }
  /** The number of boxes for a point outside all of them. */
  getPointInBoxIndex(worldPos: Point): number {
    const index = this.boxes.findIndex(({ node }) => node.holds(worldPos));
    return index < 0 ? this.boxes.length : index;
  }
  /** How an orange begins that lies there. */
  setGameObjectConfig(worldPos: Point): { isInOrignalRect: boolean; lastIndex: number } {
    const lastIndex = this.getPointInBoxIndex(worldPos);
    return { isInOrignalRect: this.boxes[lastIndex]?.canPut === false, lastIndex };
  }

  onCheckCanPut({ data: request }: Event<PutRequest>): void {
    const index = this.getPointInBoxIndex(request.curWorldPos);
    const box = this.boxes[index];
    const source = this.boxes[request.lastIndex];
    // A box gives its first free slot, not the spot under the finger. In the starting area no slot
    // is taken: an orange that never left it stays where it was dropped, and one that has left is
    // refused.
    const place = box && (box.canPut ? this.takeSlot(box, source) : request.isInOrignalRect && request.curWorldPos);
    if (!place) {
      request.fail();
      return;
    }
    // Freed only after the new slot is taken: a drop into the orange's own box moves it to another
    // slot or, if that box is full, fails with the marks unchanged.
    if (source.canPut) this.freeSlot(source, request.startWorldPos);
    // Must come before the count: it clears the orange's `isInOrignalRect`, without which the last
    // orange would still seem to lie in the starting area and the win would be missed.
    request.suc(place, request.isInOrignalRect && box.canPut, index);
    BHSOMgr.inst.updateCount();
  }

  private takeSlot(box: BHSOBox, source: BHSOBox): Point | undefined {
    const slot = box.points.find(({ haveObj }) => !haveObj);
    if (!slot) {
      if (box !== source) CommonTipSystem.showCommonTip('已经放不下了！');
      if (!box.points.length) console.error('没有配置坐标');
      return undefined;
    }
    slot.haveObj = true;
    return box.node.toWorld(slot.point);
  }

  private freeSlot({ node, points }: BHSOBox, worldPos: Point): void {
    const { x, y } = node.toLocal(worldPos);
    // The place went to world space and back, so a small rounding error is allowed for.
    const slot = points.find(({ point }) => Math.hypot(point.x - x, point.y - y) <= 0.5);
    if (slot) slot.haveObj = false;
  }
}

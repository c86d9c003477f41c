/*
 * Decides for the whole pile. Objects send their requests through the app's events, and the answer
 * goes back through the callbacks in the request. Sibling order is stacking order, so only later
 * siblings can cover an object. After each departure the root looks whether any object is left.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { Component } from '../../../../engine';
import { polygonsMeet } from '../../../../engine/geometry';
import { type LeaveRequest, OCEventDef } from './OCEventDef';
import { OCObj } from './OCObj';

/** Holds the pile, the lowest object first, and says who may leave it. */
export class OCObjRoot extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, OCEventDef.CheckCanLeave, this.onCheckCanLeave);
    this.listenTo(App.inst, OCEventDef.CheckGameOver, this.onCheckGameOver);
  }

  onCheckCanLeave({ data: { siblingIndex, leave, shake } }: Event<LeaveRequest>): void {
    const objects = this.node.children.map((child) => child.get(OCObj));
    const { polygon } = objects[siblingIndex]!;
    const above = objects.slice(siblingIndex + 1);
    // Also true for the topmost object, as nothing follows it, and when all that lay above is
    // already leaving.
    const isLast = above.every((object) => object?.isLeaved);
    const isCovered = above.some((object) => object && polygonsMeet(object.polygon, polygon));
    if (isLast || !isCovered) leave();
    else shake();
  }

  onCheckGameOver(): void {
    if (!this.node.first(OCObj)) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }
}

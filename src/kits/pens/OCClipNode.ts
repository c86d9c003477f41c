/*
 * Slides a clip off its pen and reacts when it hits something. A slide blocks input at its start
 * and ends in one of two ways: the clip arrives, vanishes and lets the pen show its way out, or a
 * collision turns it back a little. Either end lifts the block. The clip also notices collisions
 * on behalf of its pen, which turns on isCheckCollision here before it moves.
 */
import { App } from '../../core/app/App';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { Component, type Point, PolygonCollider, stopTweens } from '../../engine';
import { Outline } from '../shapes/outline';
import { slide } from './motions';
import { OCObjNode } from './OCObjNode';
import { PenEventDef } from './PenEventDef';

/** The only part of a pen that can run into something. */
export class OCClipNode extends Component {
  /** In the pen's space. */
  clipMoveEndPos: Point = { x: 0, y: 0 };
  clipMoveSpeed = 500;
  /** How far it backs off when it is stopped. */
  clipOffset = 10;
  isClipLeaved = false;
  isClipMoving = false;
  isCheckCollision = false;
  private outline!: Outline;

  get clipPolygon(): Point[] {
    return this.outline.world();
  }

  override onLoad(): void {
    this.outline = Outline.of(this.node, true);
  }

  clipMove(): void {
    if (this.isClipMoving) return;
    const { node } = this;
    this.isClipMoving = true;
    App.inst.dispatchEventWith(PenEventDef.OpenInputBlock);
    this.isCheckCollision = true;
    // The second child is the "rush" picture that penNode adds after the clip's own; the index
    // relies on that order.
    node.children[1].active = true;
    PlaySoundMgr.playSound('clip');
    slide(node, this.clipMoveEndPos, this.clipMoveSpeed)
      .call(() => {
        App.inst.dispatchEventWith(PenEventDef.HideInputBlock);
        App.inst.dispatchEventWith(PenEventDef.Freed, node.worldPlace);
        node.active = false;
        node.removeComponent(node.get(PolygonCollider)!);
        // From now on a tap at this spot goes to the pen.
        this.isClipLeaved = true;
        node.parent!.get(OCObjNode)!.showWayOut();
        this.rest();
      })
      .start();
  }

  clipMoveBack(): void {
    if (this.isClipMoving) return;
    const { node, clipMoveEndPos: end } = this;
    this.isClipMoving = true;
    this.isCheckCollision = true;
    node.children[1].active = false;
    // Share of the remaining way that equals clipOffset: with 100 units to go and an offset of 10
    // it is 0.1, which moves the clip 10 units away from its end. At the end itself the distance
    // is 0, and the 1 avoids a division by zero.
    const share = this.clipOffset / (Math.hypot(node.x - end.x, node.y - end.y) || 1);
    slide(node, { x: node.x + share * (node.x - end.x), y: node.y + share * (node.y - end.y) }, this.clipMoveSpeed)
      .call(() => {
        App.inst.dispatchEventWith(PenEventDef.HideInputBlock);
        this.rest();
      })
      .start();
  }

  onCollisionEnter(): void {
    if (!this.isCheckCollision) return;
    const pen = this.node.parent!.get(OCObjNode)!;
    if (this.isClipMoving) {
      // Cleared first, or clipMoveBack would return at its guard and the input block would stay.
      this.isClipMoving = false;
      stopTweens(this.node);
      this.clipMoveBack();
    } else if (pen.isPenMoving) {
      pen.isPenMoving = false;
      stopTweens(pen.node);
      pen.penShake();
    } else return;
    // Comes after clipMoveBack, which has just turned the check on: the short retreat is thus not
    // stopped by further contacts.
    this.isCheckCollision = false;
    PlaySoundMgr.playSound('pengzhuang');
    App.inst.dispatchEventWith(PenEventDef.Stopped, this.node.worldPlace);
  }

  private rest(): void {
    this.isClipMoving = false;
    this.isCheckCollision = false;
  }
}

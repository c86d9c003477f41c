/*
 * Gives a crowd member its walking, its swing and its shadow. The crowd's root repeats its orders
 * in each step, so the member itself refuses them while it swings or falls. The callback at the
 * end of the swing deals the damage and frees it for the next order.
 */
import { App } from '../../../core/app/App';
import type { Node, Point } from '../../../engine';
import { putEffect } from '../../../kits/screen/CommonSpineAni';
import { DigitalDrawingAniTarget } from './DigitalDrawingAniTarget';
import { DigitalDrawingEventDef, DigitalDrawingSpineAni } from './DigitalDrawingDef';

/** A member of the crowd. */
export class DigitalDrawingMoveTarget extends DigitalDrawingAniTarget {
  /** Seconds from the start of a swing to its dust. */
  attackDelay = 0.1;
  /** Only those who were there from the start set gates off. */
  isClone = false;
  isArriveTargetPos = false;
  shadow?: Node;
  private readonly lastCollideMsg = new Map<number, boolean>();
  private isAttacking = false;

  get noPlayAni(): boolean {
    return this.isAttacking || !this.isLive;
  }
  get attackWorldPos(): Point {
    return this.node.child('AttackNode')!.worldPlace;
  }

  getIsCollide(gateId: number): boolean {
    return this.lastCollideMsg.get(gateId) ?? false;
  }
  setCollide(gateId: number, overlaps: boolean): void {
    this.lastCollideMsg.set(gateId, overlaps);
  }
  setClone(): void {
    this.isClone = true;
  }

  updateShadowPos(layer: Node): void {
    // Made at the first update and kept; if putEffect returns nothing, the next update tries
    // again.
    this.shadow ??= putEffect('shadow', layer, { x: 0, y: 0 });
    if (this.shadow) this.shadow.worldPlace = this.node.child('shadow')!.worldPlace;
  }

  override startMove(point: Point | undefined, force = false): void {
    // A walking animation started now would replace the swing or the fall, whose completion
    // callback is still needed.
    if (this.noPlayAni) return;
    super.startMove(point, force);
    this.playAnimation(DigitalDrawingSpineAni.move, true);
  }
  override stopMove(): void {
    if (this.noPlayAni) return;
    super.stopMove();
    this.playAnimation(DigitalDrawingSpineAni.idle, true);
  }
  moveToTargetPos(point: Point, speed: number): void {
    this.moveSpeed = speed;
    this.startMove(point);
    this.setScaleX(this.getSpineNode());
  }

  /** One swing. If the enemy is still alive at its end, both lose a hit point. */
  attack(enemy: DigitalDrawingAniTarget): void {
    if (this.noPlayAni) return;
    // Set before anything is started, since attack is called again in the next steps and would
    // otherwise begin a new swing each time.
    this.isAttacking = true;
    const showDust = () => App.inst.dispatchEventWith(DigitalDrawingEventDef.ShowAttackEffect, this.attackWorldPos);
    this.scheduleOnce(showDust, this.attackDelay);
    this.playAnimation(DigitalDrawingSpineAni.gongji, false, () => {
      // The enemy may have been felled by others during the swing; then this member keeps its hit
      // point.
      if (enemy.isLive) {
        enemy.beAttack();
        this.beAttack();
      }
      // If the blow felled this member, noPlayAni stays true through isLive, so the fall is not
      // interrupted.
      this.isAttacking = false;
    });
  }
}

/*
 * Turns a roped piece's collisions into events for the level. Enter and stay both run through
 * meet, which lands a piece that has lost its ropes, reports its touch of the ground and lets a
 * landed attacker fight a landed prey. The flags isDrop and isDeath keep a landing and a fight
 * from being repeated.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Collider, type Node, stopTweens } from '../../../../engine';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { Tag } from '../../common/ropes/RopeDef';
import { RopedPiece } from '../../common/ropes/RopedPiece';

/** What a piece says of itself. */
export interface Report {
  animalNode: Node;
  isBeAttack: boolean;
  isDrop?: boolean;
}

/** A prey or an attacker on ropes: it reports its landing and its fight. */
export abstract class RescuePiece extends RopedPiece {
  /** A prey, else an attacker. */
  isBeAttack = false;
  /** As attacker it has had its one fight. */
  isDeath = false;
  /** Engaged: it is not sent anywhere again. */
  isAttack = false;

  onCollisionEnter(other: Collider, self: Collider): void {
    this.meet(other, self, true);
  }
  onCollisionStay(other: Collider, self: Collider): void {
    this.meet(other, self, false);
  }

  protected meet(other: Collider, self: Collider, isNew: boolean): void {
    // Tried on stay as well as on enter, so two pieces that touched before one of them had landed
    // still fight once both are down.
    if (self.tag === Tag.attacker && other.tag === Tag.prey) this.fight(other.node.get(RescuePiece)!);
    if (other.tag !== Tag.ground || this.isDrop) return;
    if (this.getIsAllRopeBroken()) this.land(isNew);
    // isDrop is read after land, so the touch that brings the piece down already reports true;
    // while a rope holds it, a touch reports false.
    this.report(RopeCutRescueEvent.AnimalDropGround, { isDrop: this.isDrop });
  }
  protected land(_isNew: boolean): void {
    this.isDrop = true;
    this.hideKnot();
    PlaySoundMgr.playSound('fangxia');
  }
  protected hideKnot(): void {
    this.node.children[2].active = false;
  }
  protected report(event: string, more?: Partial<Report>): void {
    App.inst.dispatchEventWith(event, { animalNode: this.node, isBeAttack: this.isBeAttack, ...more });
  }
  protected turnTo(target: Node): void {
    if (target.x < this.node.x) this.node.scaleX *= -1;
  }

  private fight(prey: RescuePiece): void {
    if (this.isDeath || !this.isDrop || !prey.isDrop) return;
    this.isDeath = true;
    this.isAttack = true;
    // An engaged prey is passed over when the level picks a target for its attackers.
    prey.isAttack = true;
    stopTweens(this.node);
    App.inst.dispatchEventWith(RopeCutRescueEvent.AnimalBeAttack, { animalNode: this.node, beAttackAnimal: prey.node });
  }
}

import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import {
  type Collider,
  type Node,
  type Point,
  PolygonCollider,
  stopTweens,
  type TouchEvent,
  tween,
} from '../../../../engine';
import { pointInPolygon, rectHolds } from '../../../../engine/geometry';
import { RigidBody } from '../../../../engine/physics';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { Actor } from '../../../../kits/actors/Actor';
import { isMereTap } from '../../../../kits/input/isTap';
import { TapCounter } from '../../../../kits/input/TapCounter';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { sayWish } from '../../../../kits/screen/nudge';
import { sayUntilTouch } from '../../../../kits/screen/refusal';
import { PolygonUtil } from '../../../../kits/shapes/PolygonUtil';
import { Tag } from '../../common/ropes/RopeDef';
import { RescuePiece } from './RescuePiece';

/** An animal on ropes. It lands, runs, dies and asks to be swapped; what follows from that is the logic's matter. */
export class AnimalNodeLogic3 extends RescuePiece {
  runSpeed = 200;
  /** A prey stays hidden after a fight. */
  isBeHide = true;
  /** It changes its pose as soon as its last rope breaks. */
  isBrokenDaiji2 = false;
  /** What a double tap turns it into. */
  doubleClickTarget?: Node;
  isDropToRemoveRig = true;
  /** A line across it kills it while it hangs. */
  canLineDead = false;
  isRun = false;
  isPlayDaiji2 = false;
  isDead = false;
  /** The line that is being handed round has cut a rope. */
  private hasCut = false;
  private dis = 0;
  private readonly taps = new TapCounter('fromLast', 1000);

  override onLoad(): void {
    if (!this.doubleClickTarget) return;
    this.node.hitTest = (world) => {
      const outline = this.node.get(PolygonCollider)?.points;
      return outline ? pointInPolygon(this.node.toLocal(world), outline) : rectHolds(this.node.worldBox(), world);
    };
  }
  override onEnable(): void {
    // Ropes listen from their load on, so they hear each line first.
    if (this.canLineDead) {
      this.listenTo(App.inst, RopeCutRescueEvent.BrokenRope, () => (this.hasCut = true));
      this.listenTo(App.inst, RopeCutRescueEvent.DrawLineEnd, this.onLine);
    }
    if (!this.doubleClickTarget) return;
    this.node.passTouches = true;
    this.listenTo(this.node, 'start', this.onTouchStart);
    this.listenTo(this.node, 'move', this.onTouchMove);
    this.listenTo(this.node, 'end', this.onTouchEnd);
  }
  override onDisable(): void {
    this.node.passTouches = false;
  }
  override update(): void {
    if (!this.isBrokenDaiji2 || this.isPlayDaiji2 || this.isAttack || !this.getIsAllRopeBroken()) return;
    this.isPlayDaiji2 = true;
    // Sent off in the very step of its landing, it keeps running.
    if (!this.isRun) this.play('daiji2');
    this.hideKnot();
  }

  play(...names: string[]): void {
    this.node.first(Actor)!.play(...names);
  }
  startRun(target: Node): void {
    if (this.isAttack || this.isRun) return;
    this.isRun = true;
    this.turnTo(target);
    this.play('yidong');
    tween(this.node)
      .to(Math.abs(this.node.x - target.x) / this.runSpeed, { x: target.x })
      .call(() => {
        this.isRun = false;
        this.isAttack = true;
      })
      .start();
  }

  protected override meet(other: Collider, self: Collider, isNew: boolean): void {
    if (self.tag === Tag.attacker && other.tag === Tag.hero && this.isDrop && !this.isDead) {
      this.isDead = true;
      stopTweens(this.node);
      // Not inside the report, or the hero would never hear of this contact.
      this.scheduleOnce(() => (this.node.active = false));
      this.report(RopeCutRescueEvent.AnimalDead);
    }
    super.meet(other, self, isNew);
    if (other.tag !== Tag.killer || !isNew) return;
    self.enabled = false;
    stopTweens(this.node);
    this.isPlayDaiji2 = true;
    this.hideKnot();
    // Its first child marks it as a danger, which it is no more.
    this.node.children[0].active = false;
    this.faceMiddle();
    this.play('siwang', 'siwang2');
    PlaySoundMgr.playSound('pengzhuang');
    this.report(RopeCutRescueEvent.AnimalDead);
  }
  protected override land(isNew: boolean): void {
    super.land(isNew);
    if (!this.isPlayDaiji2 && !this.isRun) {
      this.isBrokenDaiji2 = true;
      this.play('daiji2');
    }
    const body = this.node.get(RigidBody);
    if (body && (this.isDropToRemoveRig || !isNew)) this.node.removeComponent(body);
  }

  /** It falls over to where it is seen whole. */
  private faceMiddle(): void {
    const { x, scaleX } = this.node;
    const look = this.node.first(Actor)!.node;
    look.scaleX = Math.abs(look.scaleX) * Math.sign(scaleX) * (x < 0 ? -1 : 1);
  }
  private onLine({ data: { posArr, touch } }: Event<{ posArr: readonly Point[]; touch: TouchEvent }>): void {
    const { isDrop, hasCut } = this;
    this.hasCut = false;
    if (this.isDead || (!isDrop && this.getIsAllRopeBroken())) return;
    const [a, b] = posArr.map((point) => this.node.toLocal(point));
    const { points } = this.node.get(PolygonCollider)!;
    const isAcross = PolygonUtil.lineCutPolygon(a, b, points).length > 0;
    if (isDrop || !isAcross) {
      // Whoever has cut a rope meant that.
      if (!hasCut && (isAcross || pointInPolygon(a, points) || pointInPolygon(b, points)))
        this.refuse(isDrop ? '先点重来，再划散它' : '从身上整个划过去', touch);
      return;
    }
    this.isDead = true;
    PlaySoundMgr.playSound('xiaoshi');
    tween(this.node)
      .to(0.3, { opacity: 0 })
      .call(() => {
        this.brokenAllRope();
        this.node.active = false;
        this.report(RopeCutRescueEvent.AnimalDead);
      })
      .start();
  }

  private refuse(why: string, touch: TouchEvent): void {
    // Its run and its fight decide the level.
    if (this.isRun || this.isAttack || LevelOutcome.isDecided) return;
    // A line has no second half: the next one may be the right one, and begin at the same place.
    sayUntilTouch(LevelRoot.inst.levelNode!, this.node.worldPlace, why, isMereTap(touch) ? touch : undefined);
  }

  private onTouchStart(): void {
    this.dis = 0;
  }
  private onTouchMove({ delta }: TouchEvent): void {
    this.dis += Math.hypot(delta.x, delta.y);
  }
  private onTouchEnd(event: TouchEvent): void {
    const { from, until } = event.press;
    if (until - from > 1000 || this.dis > 25) this.taps.forget();
    else if (this.isDrop) this.refuse('先点重来，再双击', event);
    else if (!this.taps.tap(event)) sayWish(this.node, '双击');
    else App.inst.dispatchEventWith(RopeCutRescueEvent.ChangeAnim, { from: this.node, target: this.doubleClickTarget });
  }
}

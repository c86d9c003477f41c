/*
 * Moves one hanging animal through its fall, its run and its end, and reports each stage as an
 * event. `cutRope` starts the fall; on landing the game logic answers with `startRun`, to the exit
 * or to a place short of it. Collisions can break this off at any time, through deadly things or
 * through an attacker that meets a prey. The flags keep a finished animal from starting again.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { assign, type Collider, Component, ease, PolygonCollider, stopTweens, tween } from '../../../../engine';
import { Actor } from '../../../../kits/actors/Actor';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { Tag } from '../../common/ropes/RopeDef';

/** An animal under a ceiling. It falls and runs by the clock: no physics takes part. */
export class AnimalNodeLogic extends Component {
  /**
   * Distance per second, so a fall from 0 to -210 takes 1.05 seconds.
   */
  dropSpeed = 200;
  dropY = -210;
  runSpeed = 200;
  /** A prey, else an attacker. */
  isBeAttack = false;
  /** Off: after a fight it is seen dazed. */
  isBeHide = true;
  /** Its rope has been cut. */
  isDrop = false;
  isDeath = false;
  isAttack = false;
  isRun = false;

  play(name: string): void {
    this.node.first(Actor)!.play(name);
  }

  /** `length`: of the rope that it takes along. */
  cutRope(length: number): void {
    // Set before the fall starts, because the game logic tells by it who still hangs.
    const { node } = this;
    this.isDrop = true;
    const rest = node.child('ropeNode')!;
    rest.height = length;
    tween(rest).delay(0.1).to(0.5, { opacity: 0 }).start();
    this.play('xialuo');
    tween(node)
      .to(Math.abs(node.y - this.dropY) / this.dropSpeed, { y: this.dropY }, ease.smooth)
      .call(() => {
        node.child('ropeNode2')!.active = false;
        PlaySoundMgr.playSound('fangxia');
        App.inst.dispatchEventWith(RopeCutRescueEvent.AnimalDropGround, { animalNode: node });
      })
      .start();
  }

  /**
   * With `isExit` false the animal just stops at `x` and reports nothing; it can be sent on by a
   * later call.
   */
  startRun(x: number, isExit: boolean): void {
    // One who was caught or killed while falling still lands and reports it, and must not run
    // then.
    if (this.isAttack || this.isDeath) return;
    const { node, isBeAttack } = this;
    this.isRun = true;
    this.play('yidong');
    tween(node)
      .to(Math.abs(node.x - x) / this.runSpeed, { x })
      .call(() => {
        if (!isExit) return;
        // Without its collider it can't be caught any more while it fades out at the exit.
        node.removeComponent(node.get(PolygonCollider)!);
        tween(node).to(0.25, { opacity: 0, scale: 0.7 }).start();
        App.inst.dispatchEventWith(RopeCutRescueEvent.AnimalArriveEndPos, { animalNode: node, isBeAttack });
      })
      .start();
  }

  /**
   * The prey's side alone deals with a meeting, so it is handled once although both animals may be
   * told of it.
   */
  onCollisionEnter(other: Collider, self: Collider): void {
    if (other.tag === Tag.deadly && !this.isDeath) this.die();
    if (self.tag === Tag.prey && other.tag === Tag.attacker) this.suffer(other.node.get(AnimalNodeLogic)!);
  }

  private die(): void {
    this.isDeath = true;
    this.stopRun();
    PlaySoundMgr.playSound('pengzhuang');
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
    this.node.first(Actor)!.figure?.play('siwang');
    this.scheduleOnce(() => this.play('siwang2'), 0.5);
  }
  /**
   * Both flags are set before anything is sent, so a further contact of either animal is ignored.
   * The event carries the attacker, at whose place the fight is shown.
   */
  private suffer(attacker: AnimalNodeLogic): void {
    if (this.isAttack || attacker.isAttack) return;
    const { node } = this;
    this.isAttack = true;
    attacker.isAttack = true;
    assign(node, { x: attacker.node.x, y: attacker.node.y });
    this.stopRun();
    attacker.stopRun();
    // Sent before the prey is hidden or moved aside.
    App.inst.dispatchEventWith(RopeCutRescueEvent.AnimalBeAttack, { animalNode: attacker.node });
    if (this.isBeHide) node.active = false;
    else {
      this.play('zhuangche');
      node.x = attacker.node.x + node.width;
    }
    if (!attacker.isBeHide) attacker.play('zhuangche');
  }
  private stopRun(): void {
    // While it falls the tween has to go on, or it would stay in the air.
    if (this.isRun) stopTweens(this.node);
  }
}

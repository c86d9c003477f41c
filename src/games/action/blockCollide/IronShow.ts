import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Node } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { askForRestart } from '../../../kits/screen/refusal';
import { waterLine } from './things';

/** A little more than the seesaw lifts its end by itself. */
const lift = 60;

/** The heavy ball lands with a boom and dust, and sinks with a splash. */
export class IronShow extends Component {
  /** Who waits to be thrown by it. */
  rider!: Node;
  private riderY = 0;
  dust!: EffectPool;
  splashes!: EffectPool;
  private speed = 0;
  private isUnder = false;

  override onLoad(): void {
    this.riderY = this.rider.y;
  }
  override update(): void {
    const { x, y } = this.node.get(RigidBody)!.velocity;
    this.speed = Math.hypot(x, y);
    if (this.isUnder || this.node.y > waterLine) return;
    this.isUnder = true;
    this.splashes.play(this.node.worldPlace).scale = 2;
    PlaySoundMgr.playSound('sink');
    this.schedule(this.lookForRider, 0.5);
  }
  onBeginContact(_contact: Contact, _self: BodyShape, _other: BodyShape): void {
    if (this.speed <= 500) return;
    this.dust.play(this.node.worldPlace).scale = 1.4;
    PlaySoundMgr.playSound('铁球');
  }

  /** It may have done its work before it sank. Whoever lies below once all is quiet will never fly. */
  private readonly lookForRider = () => {
    const { x, y } = this.rider.get(RigidBody)!.velocity;
    if (LevelOutcome.isDecided || Math.hypot(x, y) > 5 || this.rider.y > this.riderY + lift) return;
    this.unschedule(this.lookForRider);
    askForRestart(LevelRoot.inst.levelNode!, '铁球掉进水里了');
  };
}

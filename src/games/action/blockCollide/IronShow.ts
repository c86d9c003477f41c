import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { waterLine } from './things';

/** The heavy ball lands with a boom and dust, and sinks with a splash. */
export class IronShow extends Component {
  dust!: EffectPool;
  splashes!: EffectPool;
  private speed = 0;
  private isUnder = false;

  override update(): void {
    const { x, y } = this.node.get(RigidBody)!.velocity;
    this.speed = Math.hypot(x, y);
    if (this.isUnder || this.node.y > waterLine) return;
    this.isUnder = true;
    this.splashes.play(this.node.worldPlace).scale = 2;
    PlaySoundMgr.playSound('sink');
  }
  onBeginContact(_contact: Contact, _self: BodyShape, _other: BodyShape): void {
    if (this.speed <= 500) return;
    this.dust.play(this.node.worldPlace).scale = 1.4;
    PlaySoundMgr.playSound('铁球');
  }
}

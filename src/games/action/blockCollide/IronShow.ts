import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { waterLine } from './things';

/** The heavy ball lands with a boom and dust, and sinks with a splash. */
export class IronShow extends Component {
  dust!: EffectPool;
  private speed = 0;
  private isUnder = false;

  update(): void {
    const { x, y } = this.node.get(RigidBody)!.velocity;
    this.speed = Math.hypot(x, y);
    if (this.isUnder || this.node.y > waterLine) return;
    this.isUnder = true;
    this.thud('sink', 1.8);
  }
  onBeginContact(_contact: Contact, _self: BodyShape, _other: BodyShape): void {
    if (this.speed > 500) this.thud('铁球', 1.4);
  }

  private thud(sound: string, scale: number): void {
    this.dust.play(this.node.worldPlace).scale = scale;
    PlaySoundMgr.playSound(sound);
  }
}

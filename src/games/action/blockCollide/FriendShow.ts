import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, stopTweens, tween } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { waterLine } from './things';

/** What is seen and heard of a rolling friend: thuds, hearts when it meets another, the splash. */
export class FriendShow extends Component {
  hearts!: EffectPool;
  splashes!: EffectPool;
  /** The heart over one who is still waiting. */
  wish?: Node;
  private speed = 0;
  private isUnder = false;
  private readonly met = new Set<number>();

  update(): void {
    const { node, wish } = this;
    const { x, y } = node.get(RigidBody)!.velocity;
    this.speed = Math.hypot(x, y);
    if (wish) {
      wish.x = node.x;
      wish.y = node.y;
    }
    if (this.isUnder || node.y > waterLine) return;
    this.isUnder = true;
    node.get(RigidBody)!.damping = 7;
    this.splashes.play(node.worldPlace).scale = 1.5;
    PlaySoundMgr.playSound('sink');
  }

  onBeginContact(contact: Contact, self: BodyShape, { tag }: BodyShape): void {
    const isMeeting = tag > 0 && !this.met.has(tag);
    if (!isMeeting && this.speed < 260) return;
    const look = this.node.child('look')!;
    stopTweens(look);
    tween(look)
      .set({ scale: isMeeting ? 1.3 : 0.86 })
      .to(0.3, { scale: 1 }, ease.backOut)
      .start();
    if (!isMeeting) {
      PlaySoundMgr.playSound('pengzhuang');
      return;
    }
    this.met.add(tag);
    // Friends who have met stay together.
    this.node.get(RigidBody)!.angularDamping = 12;
    if (tag !== 1) return;
    if (this.wish) this.wish.active = false;
    this.hearts.play(contact.points[0] ?? self.node.worldPlace).scale = 1.6;
    PlaySoundMgr.playSound('xiaomubiao');
  }
}

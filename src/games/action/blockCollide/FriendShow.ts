import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Component, ease, type Node, Sprite, stopTweens, tween } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import type { EffectPool } from '../../../kits/screen/EffectPool';
import { brokenHeart } from './art';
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

  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  override start(): void {
    const heart = this.wish?.child('heart');
    if (heart) tween(heart).to(0.4, { scale: 1.18 }, ease.quadOut).to(0.5, { scale: 1 }, ease.quadIn).forever().start();
  }

  override update(): void {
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

  /** Friends who have found each other hold on; whoever is still waiting has a broken heart. */
  private onOutcome({ data: { win } }: Event<{ win: boolean }>): void {
    const body = this.node.get(RigidBody)!;
    if (win) {
      assign(body, { velocity: { x: 0, y: 0 }, angularVelocity: 0, gravityScale: 0, damping: 30 });
      // The meeting that has decided still bumps the look, which would end the joy at once.
      this.scheduleOnce(() => this.rejoice());
    } else if (this.wish) this.wish.first(Sprite)!.picture = brokenHeart();
  }
  /** Whoever came rolling turns its face upright, and swells with joy. */
  private rejoice(): void {
    const look = this.node.child('look')!;
    const turned = (((this.node.angle % 360) + 540) % 360) - 180;
    tween(look).to(0.3, { angle: -turned }, ease.backOut).start();
    tween(look)
      .delay(0.3)
      .to(0.15, { scale: 1.14 }, ease.quadOut)
      .to(0.15, { scale: 1 }, ease.quadIn)
      .repeat(2)
      .start();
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

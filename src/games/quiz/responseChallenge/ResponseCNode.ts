/*
 * Decides whether a hammer blow strikes this item. HitStart and HitEnd open and close the time in
 * which contact counts; a contact in it plays the effect and reports HitRight or HitWrong, and a
 * nail sinks as well.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Collider, Component, Figure, tween } from '../../../engine';
import { hammerTag, ResponseCEventDef2 } from './ResponseCEventDef';

/** A nail, or a bomb. */
export class ResponseCNode extends Component {
  isWrong = false;
  /** Seconds in which a nail sinks. */
  moveTime = 0.15;
  isOnHit = false;
  private isGongJi = false;
  private isHit = false;

  override onLoad(): void {
    this.listenTo(App.inst, ResponseCEventDef2.HitStart, this.onHitStart);
    this.listenTo(App.inst, ResponseCEventDef2.HitEnd, this.onHitEnd);
  }

  onCollisionStay({ tag }: Collider): void {
    // Contact is reported again and again while it lasts; isHit lets it count once.
    if (!this.isGongJi || tag !== hammerTag || this.isHit) return;
    this.isHit = true;
    PlaySoundMgr.playSound(this.isWrong ? 'baozha' : 'cha');
    const effect = this.node.child('effect')!;
    effect.active = true;
    effect.get(Figure)!.play('animation');
    if (!this.isWrong) console.log('攻击时保持 HitRight');
    App.inst.dispatchEventWith(this.isWrong ? ResponseCEventDef2.HitWrong : ResponseCEventDef2.HitRight);
    // A nail sinks by 60 units once; isOnHit stays set, so it is not driven deeper.
    if (this.isWrong || this.isOnHit) return;
    this.isOnHit = true;
    tween(this.node).by(this.moveTime, { y: -60 }).start();
  }
  onCollisionExit({ tag }: Collider): void {
    if (this.isGongJi && tag === hammerTag) this.isHit = false;
  }

  private onHitStart(): void {
    this.isGongJi = true;
  }
  private onHitEnd(): void {
    this.isGongJi = false;
  }
}

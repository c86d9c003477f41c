/*
 * Lets a wanted thing perish when an unwanted one touches it. The contact picks the victim, and
 * its kind of death decides what is shown; the blink and the fight report the lost game once they
 * are through.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { Figure, tween } from '../../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../../engine/physics';
import { CommonSpineAni } from '../../../../kits/screen/CommonSpineAni';
import { DLPColliderBase } from './DLPColliderBase';

export enum DLPDieAniType {
  死亡闪烁,
  打架特效,
  自身失败动画,
  无,
}

const lose = () => App.inst.dispatchEventWith(EventDef.GameOver, false);

/** A thing that, if it is wanted, does not survive an attacker's touch. */
export class DLPGameObject2 extends DLPColliderBase {
  dieAniType = DLPDieAniType.打架特效;
  blinkTime = 0.5;
  blinkCount = 3;
  private _isPlayAni = false;

  onBeginContact(_contact: Contact, _self: BodyShape, { node }: BodyShape): void {
    const other = node.get(DLPGameObject2);
    // Only the wanted side acts, so a touch that both sides are told of still counts once.
    if (other && this.isWanted && !other.isWanted) this.playDieAni(other);
  }

  /** Called in every step while the rope tightens. */
  playMoveAni(): void {}

  playDieAni(attacker: DLPGameObject2): void {
    // The first touch decides: further attackers neither restart the motion nor report a second
    // loss.
    if (this._isPlayAni) return;
    this._isPlayAni = true;
    if (this.dieAniType === DLPDieAniType.死亡闪烁) this.playBlinkAni();
    else if (this.dieAniType === DLPDieAniType.打架特效) this.playSpineAni(attacker);
    else if (this.dieAniType === DLPDieAniType.自身失败动画) this.node.first(Figure)?.play('shibai', true);
  }

  private playBlinkAni(): void {
    tween(this.node)
      .blink(this.blinkTime, this.blinkCount)
      .call(() => {
        // Switched off only after the last blink, just before the loss is reported.
        this.node.active = false;
        lose();
      })
      .start();
  }

  private playSpineAni(attacker: DLPGameObject2): void {
    const { node } = this;
    const vanish = () => {
      attacker.node.active = false;
      // Without its body the thing can touch nothing more, while its node stays active and is
      // merely unseen.
      node.removeComponent(node.get(RigidBody)!);
      node.opacity = 0;
    };
    CommonSpineAni.showAttackEffect(node.parent!, node, -1, this, vanish, lose, 0.8);
  }
}

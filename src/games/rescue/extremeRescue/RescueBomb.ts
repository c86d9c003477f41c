/*
 * A bomb with two states, each with its own picture: the idle sprite or the blast. A contact is
 * first checked for a player by the base class and then sets off the blast, whose end switches the
 * whole node off.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Figure, type Node } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { RescueAttackCom } from './RescueAttackCom';

enum BombState {
  Idle,
  Boom,
}

/** Goes off at its first touch, and hurts until the blast is over. */
export class RescueBomb extends RescueAttackCom {
  state = BombState.Idle;
  sprNode!: Node;
  boomAni!: Figure;

  override onLoad(): void {
    super.onLoad();
    this.sprNode = this.node.child('SprNode')!;
    this.boomAni = this.node.child('Ani')!.get(Figure)!;
    this.boomAni.node.active = false;
  }
  override onReset(): void {
    super.onReset();
    this.node.active = true;
    // Drops the callback of an earlier blast, which could otherwise switch the restored bomb off.
    this.boomAni.onComplete = undefined;
    this.enter(BombState.Idle);
  }
  override onBeginContact(contact: Contact, self: BodyShape, other: BodyShape): void {
    // Runs on every contact, so a player who touches the bomb during the blast is reported too.
    super.onBeginContact(contact, self, other);
    this.playBombEffect();
  }

  playBombEffect(): void {
    // Further touches must not restart the animation or the sound.
    if (this.state !== BombState.Idle) return;
    this.enter(BombState.Boom);
    PlaySoundMgr.playSound('baozha');
    this.boomAni.play('animation', false);
    this.boomAni.onComplete = () => {
      this.node.active = false;
    };
  }

  /**
   * The single place where state and pictures change, so that they cannot disagree.
   */
  private enter(state: BombState): void {
    this.state = state;
    this.sprNode.active = state === BombState.Idle;
    this.boomAni.node.active = state === BombState.Boom;
  }
}

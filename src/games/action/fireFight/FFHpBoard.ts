/*
 * Boards that stand in the field and wear down as balls hit them. A contact lowers the number and
 * marks the ball and, at zero, the board; FFBoardMgr destroys marked boards at its next update,
 * outside the contact callback.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Label, type Tween, tween } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { FFBall } from './FFBall';
import { FFMgrBase } from './FFMgrBase';
import { FFVaryingObjBase } from './FFVaryingObjBase';

export class FFBoardBase extends FFVaryingObjBase {
  _needDestroy = false;
}

/** Swallows the balls of both camps until it is used up. */
export class FFHpBoard extends FFBoardBase {
  hp = 100;
  delHpByBall = 10;
  private swelling?: Tween;

  override onLoad(): void {
    this.showHp();
  }

  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    const ball = other.node.get(FFBall);
    if (!ball) return;
    this.playBeAttackAni();
    // Stops at exactly 0, which the next line relies on: 5 left less 10 is 0, not -5. With the
    // starting values a board takes ten balls.
    this.hp = Math.max(0, this.hp - this.delHpByBall);
    this._needDestroy = this.hp === 0;
    this.showHp();
    ball.needDestroy = true;
    PlaySoundMgr.playSound('diaoxue');
  }

  playBeAttackAni(): void {
    // A hit during a running swell does not restart it, so quick hits cause no jerks.
    if (this.swelling && !this.swelling.done) return;
    this.swelling = tween(this.node).set({ scale: 1 }).to(0.1, { scale: 1.3 }).to(0.1, { scale: 1 }).start();
  }

  private showHp(): void {
    this.node.first(Label)!.text = String(this.hp);
  }
}

export class FFBoardMgr extends FFMgrBase<FFBoardBase> {
  protected readonly pieceType = FFBoardBase;

  /**
   * Runs before the collision manager sets the boards' percent, so that no destroyed board is
   * still in the list by then.
   */
  override onUpdate(): void {
    for (const board of this.ctrls) if (board._needDestroy) board.node.destroy();
    this.ctrls = this.ctrls.filter((board) => !board._needDestroy);
  }
}

/*
 * Runs one frame of the fight: first the gates, plank, bombs, balls and boards are updated, then
 * the tests look at where they now are. The tests mostly leave marks on the balls, and the
 * managers act on these in the next frame's updates. Bombs concern stuck balls only, gates only
 * flying ones. Sticking is tested before the gates, so that a ball that has just stuck no longer
 * passes through one.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component } from '../../../engine';
import { circlesMeet, polygonMeetsCircle } from '../../../engine/geometry';
import { FFBallMgr } from './FFBallMgr';
import { FFBombMgr } from './FFBomb';
import { FFBallType } from './FFDef';
import { FFBoardMgr } from './FFHpBoard';
import { FFMaskRect } from './FFMaskRect';
import { FFOperationMgr } from './FFOperation';

/** Drives all pieces of the field, then tests what has met. */
export class FFCollisionMgr extends Component {
  operationMgr!: FFOperationMgr;
  ballMgr!: FFBallMgr;
  maskCtrl!: FFMaskRect;
  bombMgr!: FFBombMgr;
  boardMgr!: FFBoardMgr;

  override onLoad(): void {
    const { node } = this;
    this.operationMgr = node.first(FFOperationMgr)!;
    this.ballMgr = node.first(FFBallMgr)!;
    this.maskCtrl = node.first(FFMaskRect)!;
    this.bombMgr = node.first(FFBombMgr)!;
    this.boardMgr = node.first(FFBoardMgr)!;
  }

  onUpdate(dt: number): void {
    this.operationMgr.onUpdate(dt);
    this.maskCtrl.onUpdate();
    this.bombMgr.onUpdate(dt);
    this.ballMgr.onUpdate();
    this.boardMgr.onUpdate();
    this.checkBallColisionBomb();
    this.checkBallAttachMask();
    this.checkBallOperate();
    this.checkBoardVaryingMask();
  }

  checkBallColisionBomb(): void {
    const { attachBallList, ballRoot } = this.maskCtrl;
    for (const bomb of this.bombMgr.ctrls) {
      // Stuck balls have their places in ballRoot, so the outline is brought there too.
      const outline = bomb.worldPolygon.map((point) => ballRoot.toLocal(point));
      // After its blast a bomb has no outline until it lies there again.
      if (!outline.length) continue;
      for (const ball of attachBallList) {
        if (!polygonMeetsCircle(outline, ball.node, ball.radius)) continue;
        ball.needDestroy = true;
        // There is no break: one bomb takes all stuck balls it touches, and goOff does nothing
        // after the first call.
        bomb.goOff();
      }
    }
  }

  checkBallAttachMask(): void {
    const { maskCtrl } = this;
    const { worldPolygon, ballRoot } = maskCtrl;
    // Works on a copy, as reverse would otherwise turn the manager's own list round.
    for (const ball of [...this.ballMgr.ctrls].reverse()) {
      const { worldPos, radius } = ball;
      if (polygonMeetsCircle(worldPolygon, worldPos, radius)) {
        maskCtrl.addAttachBall(ball);
        continue;
      }
      const place = ballRoot.toLocal(worldPos);
      // Balls that stuck earlier in this same pass are in the list too, so a whole chain can form
      // in one frame.
      const anchor = maskCtrl.attachBallList.find((stuck) => circlesMeet(stuck.node, stuck.radius, place, radius));
      if (anchor) maskCtrl.addAttachBall(ball, anchor);
    }
  }

  checkBallOperate(): void {
    const gates = this.operationMgr.ctrls.map((gate) => ({ gate, outline: gate.worldPolygon }));
    // A ball that has just stuck belongs to the plank.
    for (const ball of this.ballMgr.ctrls.filter(({ needAttach }) => !needAttach)) {
      const { worldPos } = ball;
      for (const { gate, outline } of gates) {
        const meets = polygonMeetsCircle(outline, worldPos, ball.radius);
        // A ball fresh from a gate still overlaps it. Without this check it would be multiplied
        // again in every frame until it got clear.
        if (meets && !ball.isOperateTarget) {
          ball.needDestroy = true;
          gate.showPass();
          const { node, ballOffset } = gate;
          const balls = gate.getOperateOut(1);
          if (ball.battleType === FFBallType.Self) PlaySoundMgr.playSound(balls > 1 ? '过门' : '吞球');
          // The new balls carry the gate as their mark and keep the old ball's camp and velocity.
          // They join the manager's list but not the filtered copy looped over here.
          this.ballMgr.addBallByOperate(balls, node, ballOffset, ball.velocity, ball.battleType, node);
          break;
        }
        // Once clear of its own gate the ball may use gates again, from the next frame on.
        if (!meets && ball.isOperateTarget === gate.node) {
          ball.isOperateTarget = undefined;
          break;
        }
      }
    }
  }

  checkBoardVaryingMask(): void {
    for (const board of this.boardMgr.ctrls) {
      const { height, angle, worldPlace } = board.node;
      // Half the upright extent of a tilted board: a height of 200 at 60 degrees gives 100 * 0.5 =
      // 50.
      const half = (height / 2) * Math.abs(Math.cos((angle * Math.PI) / 180));
      // Runs from 0 with the plank at the board's top to 1 at its bottom. For a board at y = 0
      // with half = 50, a plank at y = 25 gives 25 / 100 = 0.25.
      board.percent = (worldPlace.y + half - this.maskCtrl.worldPos.y) / (2 * half);
    }
  }
}

/*
 * Drives the shaft level frame by frame: it moves the camera with the role and then lets the role
 * take its step, until the game is over. The end comes either through the base class or through
 * the countdown handled here.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import type { Node } from '../../../../engine';
import { ERLogicBase } from '../logics/ERLogicBase';
import { ERChiLunRoleLogic } from './ERChiLunRoleLogic';

/** A deep shaft: the camera follows the role down, past the gears. */
export class ERChiLunGameLogic extends ERLogicBase {
  camreaNode!: Node;
  roleLogic!: ERChiLunRoleLogic;

  override onLoad(): void {
    super.onLoad();
    this.roleLogic = this.node.first(ERChiLunRoleLogic)!;
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownFinish);
  }

  override onUpdateFrameLoop(): void {
    if (this.isGameOver) return;
    const { y } = this.roleNode;
    // Outside this range the camera keeps its last height, so it rests near the top and the bottom
    // of the shaft.
    if (y < 0 && y > -1600) this.camreaNode.y = y;
    this.roleLogic.onUpdateLoop();
  }

  onCountDownFinish(): void {
    // Goes on only if decide agrees, so that a refused decision plays no failure.
    if (!this.decide()) return;
    if (this.isBlink) this.playBlink();
    else this.roleLogic.playShiBai();
    this.gameFail();
  }

  protected decided(win: boolean): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}

/*
 * Watches the angle of a plank each frame while the board below is played. Above 70 degrees the
 * plank comes loose and the role walks on; below 5 the level is lost. Winning is left to a call of
 * gameWin, and decide() keeps the two outcomes apart.
 */
import { App } from '../../../../core/app/App';
import { type Node, tween } from '../../../../engine';
import { BodyBox, RigidBody, WeldJoint } from '../../../../engine/physics';
import { ERItemMapLogicNewGame2 } from '../boards/ERNewGameBoard';
import { EREventDef } from '../EREventDef';
import { ERLogicBase, loop } from './ERLogicBase';

/** A plank leans on a rising board: dug free it breaks off, pushed flat it loses the level. */
export class EliminateRescueGameLogicNew2 extends ERLogicBase {
  /** The plank. */
  boardNode!: Node;
  isDrop = false;
  mapLogic!: ERItemMapLogicNewGame2;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EREventDef.StartEliminate, this.showInputBlock);
    this.listenTo(App.inst, EREventDef.EndEliminate, this.hideInputBlock);
    // This board does not say when its fall has ended.
    this.listenTo(App.inst, EREventDef.UpdateNeedNum, () => this.scheduleOnce(() => this.hideInputBlock(), 0.4));
    this.mapLogic = this.node.first(ERItemMapLogicNewGame2)!;
    this.scheduleOnce(() => loop(this.roleNode, 'yidong'), 0.5);
  }

  override onUpdateFrameLoop(): void {
    const plank = this.boardNode;
    if (this.isGameOver || this.isDrop) return;
    if (plank.angle > 70) {
      // Without its joint the plank can fall, and as a sensor it no longer blocks other bodies.
      // isDrop ends the watch, as a second pass would find no joint to remove.
      plank.removeComponent(plank.get(WeldJoint)!);
      plank.get(BodyBox)!.sensor = true;
      loop(this.roleNode, 'yidong');
      this.isDrop = true;
    } else if (plank.angle < 5) {
      // Holds the plank at the limit instead of letting it sink further.
      plank.angle = 5;
      if (this.decide()) this.decided(false);
    }
  }

  gameWin(): void {
    if (!this.decide()) return;
    loop(this.roleNode, 'shengli');
    tween(this.roleNode)
      .to(0.4, { x: 500 })
      .call(() => this.gameOver(true, this.winDelay))
      .start();
  }

  protected decided(win: boolean): void {
    if (win) return;
    // Takes the role out of the physics before the losing motion, so that the plank and board no
    // longer push it.
    for (const part of [this.roleNode.get(BodyBox), this.roleNode.get(RigidBody)])
      if (part) this.roleNode.removeComponent(part);
    loop(this.roleNode, 'shibai');
    this.gameFail();
  }
}

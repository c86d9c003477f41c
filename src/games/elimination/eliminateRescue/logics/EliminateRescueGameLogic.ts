/*
 * Runs a level that is won by emptying the board before the clock ends. Board events block and
 * free the input, and the finished board sends the role walking to endPos, where the win is
 * declared. Time running out or a reported outcome can end the level too, so each path first asks
 * decide(), which lets only one through. Subclasses change the story by overriding walkOut,
 * arrived, timeOut and decided.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { type Point, tween } from '../../../../engine';
import { CountDown } from '../../../../flow/rules/CountDown';
import { ERBoard } from '../boards/ERBoard';
import { type BoardPlace, EREventDef, ERRolePos } from '../EREventDef';
import { ERLogicBase, loop } from './ERLogicBase';

/** The board is cleared against the clock; then the role walks out. */
export class EliminateRescueGameLogic extends ERLogicBase {
  roleMoveTime = 0.5;
  /** Only its x counts. */
  endPos: Point = { x: 0, y: 0 };
  isDoor = false;
  rolePos = ERRolePos.Left;
  roleEndAni = '';
  role2EndAni = '';
  roleScaleX = 1;
  isRoleRescued = false;
  countDown!: CountDown;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EREventDef.UpdateRolePos, this.updateRolePos);
    this.listenTo(App.inst, EREventDef.EliminateFinish, this.eliminateFinish);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownFinish);
    this.listenTo(App.inst, EREventDef.StartEliminate, this.showInputBlock);
    this.listenTo(App.inst, EREventDef.EndEliminate, this.hideInputBlock);
    this.countDown = this.node.first(CountDown)!;
    // Asked through an arrow function, so that a subclass's own mayStillWin answers.
    this.countDown.mayStillWin = () => this.mayStillWin();
    PlaySoundMgr.playMusic('bgm');
  }

  override onUpdateFrameLoop(dt: number): void {
    // The clock stands still during the walk out, though the outcome is not decided until the role
    // arrives.
    if (!this.isRoleRescued && !this.isGameOver) this.countDown.onUpdate(dt);
  }

  /**
   * Keeps the role at the edge of the board. On the right, a board at x 100 with width 200 and a
   * role 80 wide put the role at 340.
   */
  updateRolePos({ data }: Event<BoardPlace>): void {
    const { pos, width, height } = data.posInfo;
    if (this.rolePos === ERRolePos.Up) this.roleNode.y = pos.y + height;
    if (this.rolePos === ERRolePos.Right) this.roleNode.x = pos.x + width + this.roleNode.width / 2;
  }

  eliminateFinish(): void {
    if (this.isGameOver) return;
    this.isRoleRescued = true;
    this.walkOut();
  }

  roleMoveEnd(): void {
    // An outcome may have been reported during the walk; then the win is dropped.
    if (!this.decide()) return;
    if (this.isDoor) this.roleNode.active = false;
    if (this.roleEndAni) loop(this.roleNode, this.roleEndAni);
    if (this.role2EndAni) loop(this.role2Node, this.role2EndAni);
    this.gameOver(true, this.winDelay);
  }

  onCountDownFinish(): void {
    if (this.decide()) this.timeOut();
  }

  /** A move is under way, or the board is empty and about to say so. */
  protected mayStillWin(): boolean {
    // The input blocker doubles as the sign of a running move, as it is shown at StartEliminate
    // and hidden at EndEliminate.
    return this.clickInput.active || !this.node.first(ERBoard)!.currLine;
  }
  protected walkOut(): void {
    this.roleNode.children[0].scaleX = this.roleScaleX;
    loop(this.roleNode, 'yidong');
    tween(this.roleNode)
      .to(this.roleMoveTime, { x: this.endPos.x })
      .call(() => this.arrived())
      .start();
  }
  protected arrived(): void {
    this.roleMoveEnd();
  }
  protected timeOut(): void {
    this.decided(false);
  }
  /**
   * Callers must have claimed the outcome with decide() first, as nothing here guards against a
   * second gameOver.
   */
  protected decided(win: boolean): void {
    if (win) PlaySoundMgr.playSound('shengli');
    else if (this.isBlink) this.playBlink();
    else loop(this.roleNode, 'shiwang');
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}

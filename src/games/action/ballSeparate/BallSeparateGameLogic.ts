/*
 * Runs the level from load to its end. On load it gathers balls and cups and gives each cup its
 * need; at the start the balls get their safe area. Then every frame looks for lost balls, pushes
 * the others, counts those that enter a cup and checks for a win. Bursting balls report through
 * the `GameOver` event, and every result goes through `end`.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { pointInPolygon } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { askForRestart } from '../../../kits/screen/refusal';
import { BSBall } from './BSBall';
import { BSTerminal } from './BSTerminal';

/** Won when every cup holds its number of balls; lost when a ball gets away or bursts. */
export class BallSeparateGameLogic extends GameLogicBase {
  override winDelay = 2;
  override loseDelay = 1;
  balls: BSBall[] = [];
  terminals: BSTerminal[] = [];
  isGameOver = false;

  override onLoad(): void {
    super.onLoad();
    this.balls = this.node.all(BSBall);
    this.terminals = this.node.all(BSTerminal);
    // With three balls of kind 2, a cup of kind 2 needs 3. A kind without balls gives a need of 0,
    // which is full at once.
    for (const terminal of this.terminals) terminal.init(this.balls.filter(({ mId }) => mId === terminal.mId).length);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override start(): void {
    const safeArea = this.node.child('safeArea')!.worldBox();
    for (const ball of this.balls) ball.init(safeArea);
  }

  override onUpdateFrameLoop(): void {
    if (this.isGameOver) return;
    for (const ball of this.balls) {
      // A ball that a cup has counted can no longer lose the level by leaving the area.
      if (!ball.isAddTerminal && ball.isOutSafeArea) {
        this.end(false);
        return;
      }
      this.push(ball);
      if (ball.isAddTerminal) continue;
      for (const terminal of this.terminals) {
        // The outline is in the cup's coordinates, so the ball's place is brought there first.
        if (!pointInPolygon(terminal.node.toLocal(ball.worldPos), terminal.rangePolygon)) continue;
        ball.addTerminal();
        terminal.addBall();
        if (terminal.haveBall > terminal.needBallCount) askForRestart(this.node, '球进错地方了');
      }
    }
    this.checkGameOver();
  }

  checkGameOver(): void {
    if (this.terminals.every(({ isFillBall }) => isFillBall)) this.end(true);
  }
  onGameOver({ data }: Event<{ result: boolean }>): void {
    this.end(data.result);
  }
  getDelayTime(win: boolean): number {
    return win ? this.winDelay : this.loseDelay;
  }

  /** What acts on a ball in every step, besides its weight. */
  protected push(_ball: BSBall): void {}

  private end(win: boolean): void {
    // The first result stands; a burst after a win changes nothing.
    if (this.isGameOver) return;
    this.isGameOver = true;
    this.stopSchedule();
    this.gameOver(win, this.getDelayTime(win));
  }
}

import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { Figure, type Node, tween } from '../../../../engine';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';

type Reported = Event<{ result: boolean }>;

export const figureOf = (node: Node): Figure | undefined => node.children[0]?.get(Figure);
export const loop = (node: Node, motion: string): void => void figureOf(node)?.play(motion, true);
export const report = (result: boolean): void => void App.inst.dispatchEventWith(EventDef.GameOver, { result });

/** What the logics of the board levels share: a role, an input blocker, and pieces that report the outcome. */
export abstract class ERLogicBase extends GameLogicBase {
  roleNode!: Node;
  role2Node!: Node;
  /** On a loss the role blinks away. */
  isBlink = false;
  isGameOver = false;

  get clickInput(): Node {
    return this.node.child('inputNode')!;
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onGameOver({ data }: Reported): void {
    if (this.decide()) this.decided(data.result);
  }
  showInputBlock(): void {
    this.clickInput.active = true;
  }
  hideInputBlock(): void {
    this.clickInput.active = false;
  }
  gameFail(): void {
    this.gameOver(false, this.loseDelay);
  }
  playBlink(): void {
    tween(this.roleNode.children[0])
      .blink(1, 5)
      .call(() => {
        this.roleNode.active = false;
      })
      .start();
  }

  /** Shows an outcome that a piece has reported. */
  protected abstract decided(win: boolean): void;

  /** True for the first who asks. */
  protected decide(): boolean {
    if (this.isGameOver) return false;
    this.isGameOver = true;
    return true;
  }
}

/*
 * Counts cleared blocks against the needs written on three boxes. A box whose need reaches zero is
 * destroyed, the role steps up to the boxes, and once none is left it runs out and wins. Meanwhile
 * a danger on role2Node may advance and report a loss, which stops everything.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { ease, Label, type Node, tween } from '../../../../engine';
import { type Cleared, EREventDef } from '../EREventDef';
import { ERLogicBase, figureOf, loop } from './ERLogicBase';
import { ERMoveNodeLogic } from './ERMoveNodeLogic';

/** The boxes by the kind that they want. */
export const boxNames = ['fen', 'huang', 'lan'];

/** Three boxes bar the way; each goes when enough of its colour has been cleared. */
export class EliminateRescueGameLogicNew1 extends ERLogicBase {
  boxNode!: Node;
  /** By kind. */
  needNums: number[] = [];
  private labels: Label[] = [];
  private isRunning = false;

  get eRMoveNodeLogic(): ERMoveNodeLogic | undefined {
    return this.role2Node.get(ERMoveNodeLogic);
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EREventDef.StartEliminate, this.showInputBlock);
    this.listenTo(App.inst, EREventDef.EndEliminate, this.hideInputBlock);
    this.listenTo(App.inst, EREventDef.UpdateNeedNum, this.updateNum);
    // The position of a name in boxNames is the kind it stands for. Each label must sit directly
    // under its box, since the label's parent is what gets destroyed.
    this.labels = boxNames.map((name) => this.boxNode.child(name)!.first(Label)!);
    // The starting needs are read from the label texts, so these must hold plain numbers.
    this.needNums = this.labels.map(({ text }) => Number(text));
  }

  updateNum({ data }: Event<Cleared>): void {
    let filled = false;
    for (const [kind, label] of this.labels.entries()) {
      const count = data.numInfo.get(kind);
      // Passes over kinds that were not cleared and boxes already filled, so that no box is
      // destroyed twice.
      if (!count || !this.needNums[kind]) continue;
      // A surplus is lost: a need of 5 with 6 cleared becomes 0.
      this.needNums[kind] = Math.max(0, this.needNums[kind] - count);
      label.text = `${this.needNums[kind]}`;
      tween(label.node).set({ scale: 1.6 }).to(0.3, { scale: 1 }, ease.backOut).start();
      if (this.needNums[kind]) continue;
      filled = true;
      this.scheduleOnce(() => label.node.parent?.destroy(), 0.1);
    }
    // Waits longer than the 0.1 seconds to the destruction, so that the count of remaining boxes
    // is right when the role arrives.
    if (filled) this.scheduleOnce(() => this.updateRolePos(), 0.2);
  }

  updateRolePos(): void {
    if (this.isGameOver) return;
    loop(this.roleNode, 'shengli');
    tween(this.roleNode)
      .to(0.3, { x: this.boxNode.x - this.boxNode.width - 50 })
      .call(() => {
        // Things may have changed during the step, and two boxes filled shortly after each other
        // start two steps; only one may begin the final run.
        if (this.isGameOver || this.isRunning) return;
        loop(this.roleNode, 'daiji');
        if (!this.boxNode.children.length) this.gameWin();
      })
      .start();
  }

  gameWin(): void {
    this.isRunning = true;
    this.showInputBlock();
    loop(this.roleNode, 'shengli');
    this.eRMoveNodeLogic?.stopMove();
    tween(this.roleNode)
      .to(0.4, { x: 500 })
      .call(() => this.gameOver(true, this.winDelay))
      .start();
  }

  protected decided(win: boolean): void {
    if (win) return;
    this.showInputBlock();
    this.eRMoveNodeLogic?.stopMove();
    // Comes after stopMove, which may start an idle loop that would otherwise play on.
    figureOf(this.role2Node)?.stop();
    loop(this.roleNode, 'shibai');
    this.gameFail();
  }
}

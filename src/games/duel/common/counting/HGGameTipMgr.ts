/*
 * Redraws the readouts when the duel announces a change: one event refreshes whose turn it is, the
 * other the count and the progress marks. The tips keep no numbers of their own but read
 * HGGameData each time.
 */
import { App } from '../../../../core/app/App';
import { Component } from '../../../../engine';
import { TurnSeats } from '../turns/TurnSeats';
import { HGEventDef1 } from './HGDef1';
import { HGGameData } from './HGGameData';
import { showCount, Tally } from './Tally';

/** A readout of the duel's state. */
export abstract class HGGameTip extends Component {
  abstract changContent(): void;
}

export class HGGameOptionTip extends HGGameTip {
  changContent(): void {
    this.node.get(TurnSeats)!.show(HGGameData.inst.side);
  }
}

export class HGGameAmountTip extends HGGameTip {
  changContent(): void {
    showCount(this.node, `${HGGameData.inst.curNum}/${HGGameData.inst.totalNum}`);
  }
}

export class HGProgressTip extends HGGameTip {
  changContent(): void {
    const tally = this.node.get(Tally)!;
    // The tally still holds what was left before the move, so the difference is what was just
    // played: 10 against 7 gives 3 marks. They go to the current side, so this has to run before
    // the turn passes.
    tally.mark(HGGameData.inst.side, tally.left - HGGameData.inst.left);
  }
}

/** Keeps the readouts up to date. */
export class HGGameTipMgr extends Component {
  optionTips: HGGameOptionTip[] = [];
  amountTip!: HGGameAmountTip;
  progressTip?: HGProgressTip;

  override onLoad(): void {
    this.optionTips = this.node.all(HGGameOptionTip);
    this.amountTip = this.node.first(HGGameAmountTip)!;
    this.progressTip = this.node.first(HGProgressTip);
    this.listenTo(App.inst, HGEventDef1.ChangeOptionTipContent, () => this.showTurn());
    this.listenTo(App.inst, HGEventDef1.ChangeAmountTipContent, () => this.showAmount());
  }
  /**
   * HGGameData.init has to come first. Before it left is 0, and the progress tip would mark every
   * place of the tally as played.
   */
  override start(): void {
    this.showTurn();
    this.showAmount();
  }

  private showTurn(): void {
    for (const tip of this.optionTips) tip.changContent();
  }
  private showAmount(): void {
    this.amountTip.changContent();
    this.progressTip?.changContent();
  }
}

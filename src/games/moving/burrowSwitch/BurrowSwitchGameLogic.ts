import { App } from '../../../core/app/App';
import type { Node } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { BSMapNodeLogic } from './BSMapNodeLogic';
import { BSSwitchNodeLogic } from './BSSwitchNodeLogic';
import { ChangeSwitch, ChangeSwitchWin } from './board';

/** Seconds from a tap to the look at the board. */
const checkDelay = 0.2;

/** The level is won when somebody looks out of every burrow; it can't be lost. */
export class BurrowSwitchGameLogic extends GameLogicBase {
  mapNode!: Node;
  private isOver = false;

  override onLoad(): void {
    super.onLoad();
    this.mapNode = this.node.child('mapNode')!;
    const { row } = this.mapNode.get(BSMapNodeLogic)!;
    for (const [i, child] of this.mapNode.children.entries())
      child.get(BSSwitchNodeLogic)!.setNodeInfo(Math.floor(i / row), i % row);
    this.listenTo(App.inst, ChangeSwitch, this.onChangeSwitch);
  }

  onChangeSwitch(): void {
    // A function of its own, so that a quick second tap does not replace this check.
    this.scheduleOnce(() => this.checkResult(), checkDelay);
  }
  checkResult(): void {
    if (this.isOver) return;
    if (this.mapNode.children.some((child) => child.active && !child.get(BSSwitchNodeLogic)!.currSwitch)) return;
    this.isOver = true;
    App.inst.dispatchEventWith(ChangeSwitchWin);
    this.gameOver(true, this.winDelay);
  }
}

/*
 * Follows each pour from start to end. The node "clickInput" is active in between, and once a pour
 * ends the board is tested for a dead end. That test reads the sources and targets from the CupMgr
 * below this node and asks for a restart if no sequence of pours can help.
 */
import { App } from '../../../../core/app/App';
import { CupMgr } from '../../../../kits/pouring/CupMgr';
import { isHopeless, toStack } from '../../../../kits/pouring/cups';
import { PourWaterEvent } from '../../../../kits/pouring/PourWaterEvent';
import { askForRestart } from '../../../../kits/screen/refusal';
import { BrainHoleSortGameLogic } from '../../../../kits/stackSort/BrainHoleSortGameLogic';

/** Closes the cups while one pours. Their manager announces the outcome. */
export class PourWaterGameLogic extends BrainHoleSortGameLogic {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, PourWaterEvent.StartPourWater, this.onStartPourWater);
    this.listenTo(App.inst, PourWaterEvent.EndPourWater, this.onEndPourWater);
  }

  onStartPourWater(): void {
    this.node.child('clickInput')!.active = true;
  }
  onEndPourWater(): void {
    this.node.child('clickInput')!.active = false;
    this.tellIfStuck();
  }

  private tellIfStuck(): void {
    const { _cupNodeArr: cups, desCupArr: targets } = this.node.first(CupMgr)!;
    const results = targets.map((cup) => cup.checkIsGetWaterFinish());
    // A wrong target or a complete set has already settled the level, so a restart is offered only
    // while it is still undecided.
    if (results.some(({ isWrong }) => isWrong) || results.every(({ isFinish }) => isFinish)) return;
    const stacks = cups.map(({ info }) => toStack(info.colorIds));
    const wants = targets.map(({ desColorId }) => desColorId);
    if (isHopeless(stacks, wants)) askForRestart(this.node, '再倒也没用了');
  }
}

/*
 * Runs the turns of a duel. start fills the shared data and lets the computer open if the settings
 * say so. After that, each FinishOption either ends the duel or passes the turn; on the player's
 * turn nothing happens until a key is pressed. onDisable drops the shared data, so the next duel
 * begins with a new object.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { DataUtil } from '../../../../core/services/DataUtil';
import { Component } from '../../../../engine';
import { announce } from '../turns/announce';
import { HGButtonMgr } from './HGButtonMgr';
import { HGEventDef1, HGGameResultType1, HGPlayerType } from './HGDef1';
import { HGGameConfig } from './HGGameConfig';
import { HGGameData } from './HGGameData';
import { countToPlay } from './rule';

const lastWins = () => HGGameConfig.inst.resultType === HGGameResultType1.操作完嬴;

/** Passes the turn to and fro, plays for the computer and tells who has won. */
export class HGOptionLogic extends Component {
  private buttons!: HGButtonMgr;

  override onLoad(): void {
    this.buttons = this.node.first(HGButtonMgr)!;
    this.listenTo(App.inst, HGEventDef1.FinishOption, () => this.onFinishOption());
  }
  override start(): void {
    // The key row gathers its values in onLoad, so they are ready by the time start runs.
    HGGameData.inst.init(this.buttons.optionValues);
    this.aiStartOption(true, true);
  }
  override onDisable(): void {
    HGGameData.inst.destroy();
  }

  aiStartOption(isFirst = false, isAiFirstOption = false): void {
    if (HGGameData.inst.side !== 'ai') return;
    const { noSelfFirstOptionDelay, optionTimeInterval } = HGGameConfig.inst;
    this.buttons.setBtnsEnable(false);
    const delay = isFirst ? noSelfFirstOptionDelay : optionTimeInterval;
    announce(HGEventDef1.StartOption, { count: this.getAiActionCount(), delay, isAiFirstOption });
  }

  onFinishOption(): void {
    const data = HGGameData.inst;
    // Unlocks the row whoever is next; aiStartOption locks it again if that is the computer.
    this.buttons.setBtnsEnable(true);
    if (data.left <= 0) {
      console.log('查看最后是谁操作', HGPlayerType[data.curOptionPlayer]);
      // The turn hasn't passed yet, so side is whoever played the last unit. If the computer
      // played it and the last unit loses, false === false makes the player the winner.
      announce(EventDef.GameOver, (data.side === 'player') === lastWins());
      return;
    }
    // The side has to change before aiStartOption, which returns at once unless it is the
    // computer's turn.
    data.updateCurOptionPlayer();
    this.aiStartOption();
    announce(HGEventDef1.ChangeOptionTipContent);
  }

  getAiActionCount(): number {
    const { left, optionNumArr } = HGGameData.inst;
    return countToPlay(left, { counts: optionNumArr, lastWins: lastWins() }, DataUtil.randomMinToMax);
  }
}

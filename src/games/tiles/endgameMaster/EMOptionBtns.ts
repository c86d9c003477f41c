/*
 * Shows the player the buttons that fit the moment and turns their taps into requests to the hand.
 * Requests leave as `ClickOptionBtn`; `SetOptionBtnsVisible` and `ShowBtn` come in and decide what
 * is visible. That choice rests on `EMGameData`, so the table must have stored the latest move
 * before the buttons are opened.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type TouchEvent } from '../../../engine';
import { OneTap } from '../../../kits/input/OneTap';
import { EMEventDef, EMGameData, EMPutTip, type OptionRequest, EMPokerCombinationType as Type } from './EMDef';
import type { EMPokerMgr } from './EMPokerMgr';
import { EMPokerUtil } from './EMPokerUtil';
import { EndgameMasterGameLogic } from './EndgameMasterGameLogic';

/** The player's buttons, its node's children: play, pass and cannot-beat. */
export class EMOptionBtns extends Component {
  selfMgr!: EMPokerMgr;
  /** Where cards are refused, a key that passes comes under the finger. */
  private readonly taps = new OneTap();

  override start(): void {
    if (!EndgameMasterGameLogic.inst.isSelfPutPoker) this.showOnly();
    this.listenTo(App.inst, EMEventDef.SetOptionBtnsVisible, this.setChildrenVisible);
    this.listenTo(App.inst, EMEventDef.ShowBtn, this.onShowBtn);
  }

  onClickPut(event: TouchEvent): void {
    // The tap is noted but not tested here; the other two handlers drop theirs when `tap` says so.
    this.taps.tap(event);
    this.ask({
      put: true,
      suc: () => this.showOnly(),
      fail: () => App.inst.dispatchEventWith(EMEventDef.ShowBtn, false),
    });
  }
  onClickCancel(event: TouchEvent): void {
    if (this.taps.tap(event)) return;
    this.showOnly();
    this.ask({ put: false, type: EMPutTip.不出 });
  }
  onClickNoEnough(event: TouchEvent): void {
    if (this.taps.tap(event)) return;
    this.showOnly();
    this.ask({ put: false, type: EMPutTip.要不起 });
  }

  /** A rough test: any joker counts, a bomb only above the table's key. */
  checkYaodeqi(): boolean {
    // Without a key nothing exceeds infinity, so then only jokers can help.
    const { type, max = Number.POSITIVE_INFINITY } = EMPokerUtil.judgeCardType(EMGameData.lastPoker);
    const hand = this.selfMgr.getAllPoker();
    if (type === Type.无效手牌 || EMPokerUtil.getKingBomb(hand).length) return true;
    const least = { [Type.单张]: 1, [Type.对子]: 2, [Type.三张]: 3 }[type as number] ?? 4;
    // Needs equal values side by side. Against a pair with key 5, the hand 9, 7, 7, 3 passes at
    // the first 7, whose neighbour is 7 as well. Kinds other than single, pair and three ask for
    // four alike.
    return hand.some((value, i) => value > max && hand[i + least - 1] === value);
  }

  private ask(request: OptionRequest): void {
    PlaySoundMgr.playSound('点击出牌音效');
    App.inst.dispatchEventWith(EMEventDef.ClickOptionBtn, request);
  }

  private setChildrenVisible({ data }: Event<boolean>): void {
    // The turn opens as if no card were chosen, through the same event that follows a change of
    // choice.
    if (data) App.inst.dispatchEventWith(EMEventDef.ShowBtn, false);
    else this.showOnly();
  }
  private onShowBtn({ data: isSelected }: Event<boolean>): void {
    const canBeat = this.checkYaodeqi();
    // Play needs chosen cards, pass needs none. After a pass by the computer the player leads, so
    // pass stays hidden. A hand that can't beat the table gets the third button alone.
    this.showOnly(isSelected && canBeat, !EMGameData.aiNoPut && !isSelected && canBeat, !canBeat);
  }
  private showOnly(...shown: boolean[]): void {
    // Flags go by child order, and a missing one hides its button, so a call without arguments
    // hides them all.
    for (const [i, button] of this.node.children.entries()) button.active = shown[i] ?? false;
  }
}

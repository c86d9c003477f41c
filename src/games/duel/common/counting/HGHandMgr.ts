/*
 * Carries out a StartOption event as one or more trips of the acting side's hand. Each trip ends
 * in CompleteOneAction, which updates the count and then either starts the next trip or closes the
 * option with FinishOption. The action count, offset and delay belong to the running option, so a
 * new one must not start before the last has finished.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { DataUtil } from '../../../../core/services/DataUtil';
import { Component } from '../../../../engine';
import { announce } from '../turns/announce';
import { HGEventDef1, type HGOption, HGOptionType, type HGPlayerType } from './HGDef1';
import { HGGameConfig } from './HGGameConfig';
import { HGGameData } from './HGGameData';
import { HGHand } from './HGHand';

/** Splits a side's option into trips of its hand. */
export class HGHandMgr extends Component {
  readonly hands = new Map<HGPlayerType, HGHand>();
  curActionCount = 0;
  /** Units of each trip. */
  offset = 1;
  delay = 0;

  override onLoad(): void {
    // One hand for each side: a second with the same playerType would replace the first.
    for (const hand of this.node.all(HGHand)) this.hands.set(hand.playerType, hand);
    this.listenTo(App.inst, HGEventDef1.StartOption, ({ data: option }: Event<HGOption>) => this.onStartOption(option));
    this.listenTo(App.inst, HGEventDef1.CompleteOneAction, () => this.onCompleteOneAction());
    this.listenTo(App.inst, EventDef.GameOver, ({ data: win }: Event<boolean>) => this.onGameOver(win));
  }

  onStartOption({ count, delay = 0, isAiFirstOption }: HGOption): void {
    // A count of 3 with 2 left becomes 2.
    const units = Math.min(count, HGGameData.inst.left);
    const isStepwise = HGGameConfig.inst.optionType === HGOptionType.分多次操作;
    // Stepwise, 3 units make three trips of 1. At once they make one trip of 3, which brings the
    // count from 1 to -2 and so ends the option.
    this.curActionCount = isStepwise ? units : 1;
    if (isAiFirstOption) this.curActionCount = DataUtil.randomMinToMax(1, 2);
    this.delay = delay;
    this.offset = isStepwise ? 1 : units;
    this.executeAction();
  }
  executeAction(): void {
    // The delay comes before each trip of the option, not just the first.
    this.scheduleOnce(
      () => this.hands.get(HGGameData.inst.curOptionPlayer)!.playMoveAnimation(this.offset),
      this.delay,
    );
  }
  onCompleteOneAction(): void {
    this.curActionCount -= this.offset;
    // The count changes before FinishOption goes out, because its listener reads left to see
    // whether the duel is over.
    HGGameData.inst.updateCurNum(this.offset);
    if (this.curActionCount > 0) this.executeAction();
    else announce(HGEventDef1.FinishOption);
  }
  onGameOver(win: boolean): void {
    for (const hand of this.hands.values()) hand.playGameResultAnimation(win);
  }
}

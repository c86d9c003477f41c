/*
 * Keeps the turn sign, the tally and the count plaque of a pile duel up to date from three app
 * events. It holds no state of its own: the first count text is made from the coin root in start,
 * and later ones come ready with the update event.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { Component } from '../../../../engine';
import { showCount, Tally } from '../../common/counting/Tally';
import { TurnSeats } from '../../common/turns/TurnSeats';
import { HappyGambleCoinRoot } from './HappyGambleCoinRoot';
import { type HappyGambleHandType, HGEventDef, sideOf, type Take } from './HGDef';

/** Says whose turn it is and how far the duel has come. */
export class HappyGambleTip extends Component {
  override onLoad(): void {
    this.listenTo(App.inst, HGEventDef.HappyGambleShowDialog, ({ data: type }: Event<HappyGambleHandType>) =>
      this.node.first(TurnSeats)!.show(sideOf(type)),
    );
    this.listenTo(App.inst, HGEventDef.HappyGambleUpdateCount, ({ data: { count } }: Event<{ count: string }>) =>
      this.write(count),
    );
    // Marks by the length of coins, so entries without a node count too.
    this.listenTo(App.inst, HGEventDef.HappyGamblePlayTakeAni, ({ data: { type, coins } }: Event<Take>) =>
      this.node.get(Tally)!.mark(sideOf(type), coins.length),
    );
  }
  override start(): void {
    const pile = HappyGambleCoinRoot.inst;
    this.write(pile.countText(pile.allCount));
  }

  private write(text: string): void {
    showCount(this.node.find('count/numTip')!, text);
  }
}

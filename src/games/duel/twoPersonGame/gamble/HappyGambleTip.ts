import { showCount, Tally } from '../../common/counting/Tally';
import { DuelPiece } from '../../common/turns/Ears';
import { TurnSeats } from '../../common/turns/TurnSeats';
import { HappyGambleCoinRoot } from './HappyGambleCoinRoot';
import { type HappyGambleHandType, HGEventDef, sideOf, type Take } from './HGDef';

/** Says whose turn it is and how far the duel has come. */
export class HappyGambleTip extends DuelPiece {
  onLoad(): void {
    this.ears.on<HappyGambleHandType>(HGEventDef.HappyGambleShowDialog, (type) =>
      this.node.first(TurnSeats)!.show(sideOf(type)),
    );
    this.ears.on<{ count: string }>(HGEventDef.HappyGambleUpdateCount, ({ count }) => this.write(count));
    this.ears.on<Take>(HGEventDef.HappyGamblePlayTakeAni, ({ type, coins }) =>
      this.node.get(Tally)!.mark(sideOf(type), coins.length),
    );
  }
  start(): void {
    const pile = HappyGambleCoinRoot.inst;
    this.write(pile.countText(pile.allCount));
  }

  private write(text: string): void {
    showCount(this.node.find('count/numTip')!, text);
  }
}

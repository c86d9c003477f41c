import { Component, type Node, type TouchEvent } from '../../../../engine';
import { clickInput } from '../../../../kits/input/clickInput';
import { ringAt } from '../../../../kits/input/ringAt';
import type { PourCup } from './PourCup';
import type { PourCupMgr } from './PourCupMgr';

/** Lies over the cups during a pour. Who goes on meanwhile is not slowed down: the next pour waits for this one's end. */
class EarlyTaps extends Component {
  cups!: PourCupMgr<PourCup>;
  private waiting: PourCup[] = [];

  onLoad(): void {
    this.node.on('start', this.note, this);
  }
  onDisable(): void {
    if (this.waiting.length) this.cups.scheduleOnce(this.catchUp);
  }

  private note({ location }: TouchEvent): void {
    ringAt(this.node, location);
    const cup = this.cups.cupAt(location);
    // Who taps twice is impatient and means once.
    if (cup && cup !== this.waiting.at(-1) && this.waiting.length < 2) this.waiting.push(cup);
  }

  private readonly catchUp = () => {
    for (const cup of this.waiting.splice(0)) cup.onBtn_click();
  };
}

/** The cover of a board with cups, hidden at first. */
export function pourCover(cups: PourCupMgr<PourCup>): Node {
  const cover = clickInput();
  cover.addComponent(EarlyTaps, { cups });
  return cover;
}

import { white } from '../../art/palette';
import { disc, drawing } from '../../art/shapes';
import { Component, ease, type Node, type Point, pictureNode, type TouchEvent, tween } from '../../engine';
import { clickInput } from '../input/clickInput';
import type { PourCup } from './PourCup';
import type { PourCupMgr } from './PourCupMgr';

const ring = /*#__PURE__*/ drawing(
  'tap ring',
  [-37, -37, 74, 74],
  () => disc(0, 0, 34, 'none', `stroke="${white}" stroke-width="6"`),
  0,
);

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
    this.answer(this.node.toLocal(location));
    const cup = this.cups.cupAt(location);
    // Who taps twice is impatient and means once.
    if (cup && cup !== this.waiting.at(-1) && this.waiting.length < 2) this.waiting.push(cup);
  }
  private answer({ x, y }: Point): void {
    const seen = pictureNode('ring', ring, { x, y, scale: 0.27 });
    this.node.add(seen);
    tween(seen)
      .to(0.25, { scale: 1, opacity: 0 }, ease.quadOut)
      .call(() => seen.destroy())
      .start();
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

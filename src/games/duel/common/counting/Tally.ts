import { Component, ease, Label, type Node, pictureNode, stopTweens, tween } from '../../../../engine';
import { type Side, TurnSeats } from '../turns/TurnSeats';
import { markOf } from './art';
import type { CountRules } from './rule';

/** How a move is said: "拿" and "个". */
export type Wording = readonly [verb: string, measureWord: string];

/** Keeps the course of the duel in sight: each unit that was played leaves a mark in its side's colour. */
export class Tally extends Component {
  rules!: CountRules;
  /** One for each unit, in the order of play. */
  places: readonly Node[] = [];
  markSize = 40;
  wording!: Wording;
  /** Told how many units have been played. */
  onPlayed?: (played: number) => void;
  played = 0;
  private run = { side: undefined as Side | undefined, count: 0 };

  get left(): number {
    return this.places.length - this.played;
  }

  override start(): void {
    if (this.rules.lastWins) this.node.first(TurnSeats)!.note('player', '拿到皇冠就赢');
  }

  mark(side: Side, count: number): void {
    if (!count) return;
    this.run = { side, count: count + (side === this.run.side ? this.run.count : 0) };
    this.node.first(TurnSeats)!.note(side, this.wording.join(`了${this.run.count}`));
    for (const place of this.places.slice(this.played, this.played + count)) {
      const mark = pictureNode('mark', markOf(side, this.markSize), { scale: 0 });
      place.add(mark, 0);
      tween(mark).to(0.25, { scale: 1 }, ease.backOut).start();
    }
    this.played += count;
    this.onPlayed?.(this.played);
  }
}

/** Writes a count's text and lets it jump. */
export function showCount(node: Node, text: string): void {
  node.get(Label)!.text = text;
  stopTweens(node);
  tween(node).to(0.08, { scale: 1.25 }).to(0.18, { scale: 1 }, ease.backOut).start();
}

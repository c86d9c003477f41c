/*
 * Shows the state of the duel on two seats that are kept as child nodes named after the sides.
 * `show` stores whose turn it is and `note` stores a side's second line; both end in `write`,
 * which sets the labels of the two sides anew from that stored state. An announced `GameOver`
 * leads to `showEnd`, which sets `isOver`, reveals the verdict and starts the closing animations.
 * From then on turns and notes can still change the labels, but no longer the glow or the figures.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import {
  assign,
  type Color,
  Component,
  ease,
  Figure,
  type FigureData,
  Label,
  type Node,
  stopTweens,
  tween,
} from '../../../../engine';
import { outcomeOf } from '../../../../flow/rules/LevelOutcome';

export type Side = 'player' | 'ai';
const sides: readonly Side[] = ['player', 'ai'];

/** The two sides over the board: whose turn it is, and in a second line a name or the last move. */
export class TurnSeats extends Component {
  /** What the computer's side is called. */
  foe: '敌方' | '对方' = '敌方';
  actingColor: Color = '#0000FF';
  acting: Side = 'player';
  /** Why the duel is over, by its winner. */
  verdicts!: Readonly<Record<Side, string>>;
  /** How the winner looks from then on, where that changes. */
  winners?: Readonly<Record<Side, FigureData>>;
  private readonly notes: Record<Side, string> = { player: '', ai: '' };
  private isOver = false;

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameOver, ({ data }: Event) =>
      this.showEnd(outcomeOf(data).win ? 'player' : 'ai'),
    );
  }

  show(acting: Side): void {
    this.acting = acting;
    this.write();
    // A turn that comes after the end must not light a seat or replace the closing animations.
    if (this.isOver) return;
    this.light(acting);
    for (const side of sides) this.figureOf(side).play(side === acting && side === 'ai' ? 'sikao1' : 'daiji', true);
  }
  note(side: Side, text: string): void {
    this.notes[side] = text;
    this.write();
  }

  /**
   * Works from stored state alone, so turns and notes may come in either order; an empty note
   * leaves out the second line.
   */
  private write(): void {
    for (const side of sides) {
      const acts = side === this.acting;
      const label = this.seatOf(side).first(Label)!;
      const name = side === 'player' ? '我方' : this.foe;
      const first = this.isOver ? name : `${name}：${acts ? '操作中' : '等待中'}`;
      label.text = this.notes[side] ? `${first}\n${this.notes[side]}` : first;
      label.color = acts ? this.actingColor : '#FF0000';
    }
  }
  private showEnd(winner: Side): void {
    // Has to come before `write`, which drops the turn words by it.
    this.isOver = true;
    // It is nobody's turn any more.
    this.write();
    // Without a side both seats lose their glow and shrink to 0.9.
    this.light();
    const plaque = assign(this.node.child('verdict')!, { active: true, scale: 0.5 });
    plaque.first(Label)!.text = this.verdicts[winner];
    tween(plaque).to(0.2, { scale: 1 }, ease.backOut).start();
    if (this.winners) this.figureOf(winner).data = this.winners[winner];
    for (const side of sides) this.figureOf(side).play(side === winner ? 'shengli' : 'shibai', true);
  }
  private light(lit?: Side): void {
    for (const side of sides) {
      const seat = this.seatOf(side);
      seat.child('glow')!.active = side === lit;
      // A tween still running from the last turn would fight the new one over the scale.
      stopTweens(seat);
      tween(seat)
        .to(0.2, { scale: side === lit ? 1 : 0.9 }, ease.backOut)
        .start();
    }
  }
  private seatOf(side: Side): Node {
    return this.node.child(side)!;
  }
  private figureOf(side: Side): Figure {
    return this.seatOf(side).first(Figure)!;
  }
}

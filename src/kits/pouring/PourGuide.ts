import { pointer } from '../../art/figures/drawn/pointer';
import { App } from '../../core/app/App';
import { Component, component, Figure, type Node, node, stage } from '../../engine';
import { readMove, type StackMove } from '../stackSort/model';
import type { PourCup } from './PourCup';
import type { PourCupMgr } from './PourCupMgr';
import { PourWaterEvent } from './PourWaterEvent';

/** A hand that taps the cup whose turn it is. It leaves when the player knows better. */
class PourGuide extends Component {
  cups!: PourCupMgr<PourCup>;
  /** Pours still to show. */
  moves: StackMove[] = [];

  override onLoad(): void {
    this.listenTo(App.inst, PourWaterEvent.StartPourWater, this.onPour);
    this.listenTo(App.inst, PourWaterEvent.EndPourWater, this.show);
    this.node.opacity = 0;
    this.scheduleOnce(() => this.show(), 0.5);
  }
  override update(): void {
    const [move] = this.moves;
    const { selected, _cupNodeArr: all } = this.cups;
    if (!move || !all.length) return;
    const [from, to] = move.map((index) => all[index]);
    // After an undo the next pour may be none.
    const isRefused = this.node.opacity > 0 && !this.cups.checkPour(from, to).isCanPour;
    if (!isRefused && (!selected || selected === from)) this.pointAt(selected ? to : from);
    else this.node.destroy();
  }

  private pointAt({ node: cup }: PourCup): void {
    this.node.x = cup.x;
    this.node.y = cup.y - 0.1 * cup.height * cup.scale;
  }
  private onPour(): void {
    this.moves = this.moves.slice(1);
    this.node.opacity = 0;
  }
  private show(): void {
    if (this.moves.length) this.node.opacity = 255;
    // Not at once: who leaves the bus while it calls keeps the next one from hearing.
    else stage.defer(() => this.node.destroy());
  }
}

/** Shows the first pours of a solution. */
export const pourGuide = (cups: PourCupMgr<PourCup>, solution: readonly string[]): Node =>
  node('guide', { zIndex: 30 }, [
    component(Figure, { data: pointer, auto: 'tap' }),
    component(PourGuide, { cups, moves: solution.map(readMove) }),
  ]);

import { pointer } from '../../art/figures/drawn/pointer';
import { App } from '../../core/app/App';
import { Component, component, Figure, type Node, node } from '../../engine';
import { type FoodQueueGameLogic, StackMoveEnd, topOf } from './FoodQueueGameLogic';
import { readMove, type StackMove } from './model';

/** A hand that taps the stack whose turn it is. It leaves when the player lifts or sends something else. */
class StackGuide extends Component {
  logic!: FoodQueueGameLogic;
  /** Moves still to show. */
  moves: StackMove[] = [];

  override onLoad(): void {
    this.listenTo(App.inst, StackMoveEnd, this.onMoveEnd);
  }
  override update(): void {
    const [move] = this.moves;
    const { lastContainer, foodLayout, clickInput } = this.logic;
    if (!foodLayout || !move) return;
    this.node.opacity = clickInput.active ? 0 : 255;
    const [from, to] = move.map((index) => foodLayout.children[index]);
    if (lastContainer && lastContainer !== from) {
      this.node.destroy();
      return;
    }
    const stack = lastContainer ? to : from;
    // The item that moves, or that the lifted ones join; queues begin at the upper end.
    const item = topOf(stack)?.worldPlace;
    const foot = stack.toWorld({ x: 0, y: stack.anchorY ? -40 : 40 });
    this.node.worldPlace = item ?? foot;
  }

  private onMoveEnd(): void {
    const { foodLayout, moveNodeArr } = this.logic;
    const [from, to] = this.moves[0] ?? [];
    const place = foodLayout.children.indexOf(moveNodeArr[0].parent!);
    // A run that was refused or put down is back where it was, and the hand shows the move again.
    if (place === from) return;
    this.moves = place === to ? this.moves.slice(1) : [];
    // Not at once: who stops listening during an event makes the next listener miss it.
    if (!this.moves.length) this.scheduleOnce(() => this.node.destroy());
  }
}

/** Shows the first moves of a solution. */
export const stackGuide = (logic: FoodQueueGameLogic, solution: readonly string[]): Node =>
  node('guide', { zIndex: 30 }, [
    component(Figure, { data: pointer, auto: 'tap' }),
    component(StackGuide, { logic, moves: solution.map(readMove) }),
  ]);

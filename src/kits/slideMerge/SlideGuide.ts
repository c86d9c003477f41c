import { Component, type Node } from '../../engine';
import { steps } from '../grids/cells';
import { guideHand } from '../screen/GuideHand';
import { readSwipe } from './levels';
import { MathProblemGameLogic } from './MathProblemGameLogic';

/** How long the board rests before the hand comes. */
const patience = 0.6;
const reach = 130;

/** Shows the first swipes of a solution, one after the other. Each of them merges two blocks. */
export class SlideGuide extends Component {
  moves: readonly string[] = [];
  private rules!: MathProblemGameLogic;
  private hand?: Node;
  private rested = 0;
  /** How many there were when the hand came. */
  private merges = 0;

  override onLoad(): void {
    this.rules = this.node.get(MathProblemGameLogic)!;
  }

  override update(dt: number): void {
    const { isMoving, isTouched, moveItemLogic: blocks } = this.rules;
    this.rested = isMoving || isTouched ? 0 : this.rested + dt;
    const merges = blocks.filter(({ node }) => !node.active).length;
    // An undo has taken back what the swipe that it shows comes after.
    if (this.hand?.valid && merges < this.merges) this.hand.destroy();
    if (this.rested < patience || this.hand?.valid) return;
    this.merges = merges;
    const move = this.moves[merges];
    const [number, direction] = readSwipe(move ?? '0 up');
    const { node } = blocks[number];
    // The player may have found a way of their own.
    if (!move || !node.active) {
      this.enabled = false;
      return;
    }
    const step = steps[direction];
    this.hand = guideHand(() => {
      const { x, y } = this.node.toLocal(node.toWorld({ x: node.width / 2, y: -node.height / 2 }));
      return [
        [x, y],
        [x + reach * step.y, y - reach * step.x],
      ];
    });
    this.node.add(this.hand);
  }
}

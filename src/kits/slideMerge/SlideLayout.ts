import type { Node } from '../../engine';
import { playArea, ScreenLayout } from '../screen/playArea';

/** What the keys below take of the screen. */
const below = 160;
/** Between goal and board. */
const gap = 22;
const widest = 734;
/** Small boards don't fill the screen. */
const largest = 1.9;
/** How far a board reaches below its height. */
const thickness = 14;

/** Puts goal and board between display and keys, as large as they can be. */
export class SlideLayout extends ScreenLayout {
  goal!: Node;
  board!: Node;
  /** What the display above takes of the screen. */
  above = 128;

  fit(): void {
    const { goal, board, above } = this;
    const area = playArea({ above, below });
    const room = area.height - goal.height - gap;
    const scale = Math.min(widest / board.width, room / (board.height + thickness), largest);
    const rest = room - scale * board.height;
    // A little more below, where the board has its thickness.
    const top = area.y + area.height - 0.45 * rest;
    goal.y = top - goal.height / 2;
    board.scale = scale;
    board.y = top - goal.height - gap - (scale * board.height) / 2;
  }
}

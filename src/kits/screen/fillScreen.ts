import { Component, component, type Node, type Point, type Rect } from '../../engine';
import { playArea, ScreenLayout, type Taken } from './playArea';

/**
 * Scales and places a level's root so that its board fills the play area of any screen. The points of solutions lie in
 * the root's space, so that they hold wherever it lies. What shall not be scaled with it is `steady()` or `upright()`.
 */
export class FillScreen extends ScreenLayout {
  /** The board and those who stand on it, in the level's space. */
  board!: Rect;
  taken: Taken = {};
  /** Small boards don't grow beyond this. */
  largest = 1.4;
  /** Ground seen from above may grow so much more in height than in width: phones are tall. */
  stretch = 1.25;

  fit(): void {
    const { node, board, largest, stretch } = this;
    const area = playArea(this.taken);
    const [wide, high] = [area.width / board.width, area.height / board.height];
    const scaleX = Math.min(wide, largest, high * stretch);
    const scaleY = Math.min(high, scaleX * stretch);
    const middle = (from: number, length: number) => from + length / 2;
    node.scaleX = scaleX;
    node.scaleY = scaleY;
    node.x = middle(area.x, area.width) - scaleX * middle(board.x, board.width);
    node.y = middle(area.y, area.height) - scaleY * middle(board.y, board.height);
    for (const one of node.all(Steady)) one.suit(node);
    for (const one of node.all(Upright)) one.suit(node);
  }
}

/** Stays on the screen as if the level's root were not scaled. */
class Steady extends Component {
  suit({ x, y, scaleX, scaleY }: Node): void {
    Object.assign(this.node, { x: -x / scaleX, y: -y / scaleY, scaleX: 1 / scaleX, scaleY: 1 / scaleY });
  }
}

/** Grows with the board, but keeps its shape. */
class Upright extends Component {
  own = 1;

  suit({ scaleX, scaleY }: Node): void {
    const scale = this.own * Math.min(Math.sqrt(scaleX * scaleY), 1.1 * scaleX);
    this.node.scaleX = scale / scaleX;
    this.node.scaleY = scale / scaleY;
  }
}

export const fillScreen = (board: Rect, { largest, stretch, ...taken }: Taken & Partial<FillScreen> = {}) =>
  component(FillScreen, { board, taken, largest, stretch });
/** For children of the level's root. */
export const steady = () => component(Steady);
/** For figures on the board; `own` is their scale on a board of its own size. */
export const upright = (own = 1) => component(Upright, { own });

/** Moves a piece of the board with the finger. */
export function follow(piece: Node, delta: Point): void {
  const { x, y } = piece.worldPlace;
  piece.worldPlace = { x: x + delta.x, y: y + delta.y };
}

import { assign, Component, component, type Node, type Point, type Rect } from '../../engine';
import { playArea, ScreenLayout, type Taken } from './playArea';

interface Room extends Taken {
  /** Small boards don't grow beyond this. */
  largest?: number;
  /** Ground seen from above may grow so much more in height than in width: phones are tall. */
  stretch?: number;
}
type Place = Pick<Node, 'x' | 'y' | 'scaleX' | 'scaleY'>;

/** Where a level's root has to lie for its board, a part of the root's space, to fill the play area. */
export function placeOnScreen(board: Rect, { largest = 1.4, stretch = 1.25, ...taken }: Room = {}): Place {
  const area = playArea(taken);
  const [wide, high] = [area.width / board.width, area.height / board.height];
  const scaleX = Math.min(wide, largest, high * stretch);
  const scaleY = Math.min(high, scaleX * stretch);
  return {
    x: area.x + area.width / 2 - scaleX * (board.x + board.width / 2),
    y: area.y + area.height / 2 - scaleY * (board.y + board.height / 2),
    scaleX,
    scaleY,
  };
}

/**
 * Scales and places a level's root so that its board fills any screen. The points of solutions lie in the root's space,
 * so that they hold wherever it lies. What shall not be scaled with it is `steady()` or `upright()`.
 */
export class FillScreen extends ScreenLayout {
  /** The board and those who stand on it. */
  board!: Rect;
  room: Room = {};

  fit(): void {
    assign(this.node, placeOnScreen(this.board, this.room));
    for (const one of this.node.all(Unscaled)) one.suit(this.node);
  }
}

abstract class Unscaled extends Component {
  /** Pieces may join the board later. */
  override onEnable(): void {
    let root = this.node.parent;
    while (root && !root.get(FillScreen)) root = root.parent;
    if (root) this.suit(root);
  }
  abstract suit(root: Place): void;
}

/** Stays on the screen as if the level's root were not scaled. */
class Steady extends Unscaled {
  suit({ x, y, scaleX, scaleY }: Place): void {
    assign(this.node, { x: -x / scaleX, y: -y / scaleY, scaleX: 1 / scaleX, scaleY: 1 / scaleY });
  }
}

/** Grows with the board, but keeps its shape. */
class Upright extends Unscaled {
  own = 1;

  suit({ scaleX, scaleY }: Place): void {
    const scale = this.own * Math.min(Math.sqrt(scaleX * scaleY), 1.1 * scaleX);
    this.node.scaleX = scale / scaleX;
    this.node.scaleY = scale / scaleY;
  }
}

export const fillScreen = (board: Rect, room?: Room) => component(FillScreen, { board, room });
/** For children of the level's root. */
export const steady = () => component(Steady);
/** For figures on the board; `own` is their scale on a board of its own size. */
export const upright = (own = 1) => component(Upright, { own });

/** Moves a piece of the board with the finger. */
export function follow(piece: Node, delta: Point): void {
  const { x, y } = piece.worldPlace;
  piece.worldPlace = { x: x + delta.x, y: y + delta.y };
}

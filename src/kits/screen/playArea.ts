import { Component, component, type Node, type Point, type Rect, stage } from '../../engine';

/** What others take of the screen, from its edges. */
export interface Taken {
  /** The display with its plaque, and whatever the game puts below it. */
  above?: number;
  /** The keys. */
  below?: number;
  /** The margin on either side. */
  side?: number;
}

/** Where a board may lie on the screen as it is now, in the level's space: y from −513 to 491 on the shortest one. */
export function playArea({ above = 176, below = 154, side = 24 }: Taken = {}): Rect {
  const { width, height } = stage;
  return { x: side - width / 2, y: below - height / 2, width: width - 2 * side, height: height - above - below };
}

/** The nearest point of the screen that no key covers. */
export function inReach(point: Point): Point {
  const { x, y, width, height } = playArea();
  const within = (value: number, from: number, length: number) => Math.max(from, Math.min(from + length, value));
  return { x: within(point.x, stage.middle.x + x, width), y: within(point.y, stage.middle.y + y, height) };
}
/** Let go under a key or off the screen, a piece could never be taken again: it comes back as far as it must. */
export function keepInReach(piece: Node): void {
  const at = piece.worldPlace;
  const place = inReach(at);
  if (place.x !== at.x || place.y !== at.y) piece.worldPlace = place;
}

/** Marks a level that takes the whole play area of the screen on which it begins, though it doesn't follow it later. */
export class TakesPlayArea extends Component {}

/** Lays something out when it appears, and again whenever the screen changes. */
export abstract class ScreenLayout extends Component {
  onEnable(): void {
    this.fit();
    this.listenTo(stage, 'resize', this.fit);
  }

  abstract fit(): void;
}

/**
 * Scales and places its node, which needs a size, so that it fills the play area. The board then lies elsewhere on
 * every screen: its rules work in its own space, and its solutions are words, not points.
 */
export class FitBoard extends ScreenLayout {
  taken: Taken = {};
  /** Small boards don't grow beyond this. */
  largest = 1.9;
  /** The share of the spare height that lies above the board: 0 puts it at the top, 1 at the bottom. */
  spareAbove = 0.5;

  fit(): void {
    const { node } = this;
    const area = playArea(this.taken);
    const scale = Math.min(area.width / node.width, area.height / node.height, this.largest);
    const height = scale * node.height;
    node.scale = scale;
    node.x = (node.anchorX - 0.5) * scale * node.width;
    node.y = area.y + (1 - this.spareAbove) * (area.height - height) + node.anchorY * height;
  }
}

/** `node('board', { size }, [fitBoard({ above: 260 }), …])`. */
export const fitBoard = ({ largest, spareAbove, ...taken }: Taken & { largest?: number; spareAbove?: number } = {}) =>
  component(FitBoard, { taken, largest, spareAbove });

/** Keeps its node at a distance from the upper or lower edge, however tall the screen is. */
export class AtEdge extends ScreenLayout {
  edge: 'top' | 'bottom' = 'top';
  distance = 0;

  fit(): void {
    this.node.y = (this.edge === 'top' ? 1 : -1) * (stage.height / 2 - this.distance);
  }
}

export const atEdge = (edge: AtEdge['edge'], distance: number) => component(AtEdge, { edge, distance });

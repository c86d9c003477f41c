import { Component, component, type Node, type Point, type Rect, stage } from '../../engine';
import { distance, rectHolds } from '../../engine/geometry';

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

/** Marks a key on the board itself: what lies under it can't be taken. */
export class CoversPieces extends Component {}

/** Room for a fingertip between a piece's grip and a key. */
const fingertip = 24;

/** The nearest point of the screen that no key covers. */
function inReach(point: Point): Point {
  const { x, y, width, height } = playArea();
  const free = { x: stage.middle.x + x, y: stage.middle.y + y, width, height };
  const within = (value: number, from: number, length: number) => Math.max(from, Math.min(from + length, value));
  const place = { x: within(point.x, free.x, width), y: within(point.y, free.y, height) };
  for (const { node } of stage.root.all(CoversPieces)) {
    if (!node.activeInTree) continue;
    const key = node.worldBox();
    const [left, right] = [key.x - fingertip, key.x + key.width + fingertip];
    const [bottom, top] = [key.y - fingertip, key.y + key.height + fingertip];
    if (place.x <= left || place.x >= right || place.y <= bottom || place.y >= top) continue;
    const beside = [
      { ...place, x: left },
      { ...place, x: right },
      { ...place, y: bottom },
      { ...place, y: top },
    ].filter((one) => rectHolds(free, one));
    return beside.sort((a, b) => distance(a, place) - distance(b, place))[0];
  }
  return place;
}
/** How far a piece that is held at `grip` must come back, so that a finger can take it there again. */
export function wayIntoReach(grip: Point): Point {
  const { x, y } = inReach(grip);
  return { x: x - grip.x, y: y - grip.y };
}
/** Let go under a key or off the screen, a piece could never be taken again: it comes back as far as it must. */
export function keepInReach(piece: Node, grip = piece.worldPlace): void {
  const way = wayIntoReach(grip);
  const { x, y } = piece.worldPlace;
  if (way.x || way.y) piece.worldPlace = { x: x + way.x, y: y + way.y };
}

/** Marks a level that takes the whole play area of the screen on which it begins, though it doesn't follow it later. */
export class TakesPlayArea extends Component {}

/** Lays something out when it appears, and again whenever the screen changes. */
export abstract class ScreenLayout extends Component {
  override onEnable(): void {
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

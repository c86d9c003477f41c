import type { Ease, FigureData, Node, Picture, Point } from '../../engine';
import type { Field } from './deal';

/** How the boxes of a game move. Places lie in the space of their lane, times are seconds. */
interface Traffic {
  /** Off the screen, in view as the next one, and in place. */
  start: Point;
  next: Point;
  stop: Point;
  comeEase?: Ease;
  arriveSound?: string;
  /** Where pieces get in, from the box's own place. */
  door: Point;
  /** A piece's wait before it sets off, its way from the door to its seat, and its rest there. */
  board: { wait?: number; settle: number; rest?: number; motion?: string };
  /** All counted from the moment in which the box shuts. */
  leave: { sound: string; soundAt?: number; goAt: number; nextAt: number; seconds: number; ease?: Ease };
}

/** What differs between the games in their rules, words and paces. */
export interface PackingSettings extends Field {
  /** From cell to cell. */
  gridWidth: number;
  gridHeight: number;
  tapSound: string;
  /** Stands before the number of pieces left. */
  remainingText: string;
  /** How far above its slot's middle a piece waits. */
  slotLift?: number;
  /** A piece that is closing up answers no tap. */
  refusesSliding?: boolean;
  traffic: Traffic;
}

export interface PackingLooks {
  /** A picture about the piece's middle, or a figure with its scale and the height of its feet. */
  piece(kind: number): Picture | { figure: FigureData; scale: number; y: number };
  /** The parts of a box, for `PackingBox`. */
  box(kind: number): Node[];
  /** Where the three pieces sit in a box, and how large. */
  seats: readonly Point[];
  seatScale: number;
  /** Where the boxes' lane lies on the board. */
  lane: Point & { scale: number };
  /** What lies under the grid, a waiting place, and the light under a piece that can leave. */
  ground(width: number, height: number, theme: number, columns: number): Picture;
  slot: Picture;
  marker(width: number, height: number): Picture;
  /** Markup of the place around the board, in the board's space with y down. */
  scenery(theme: number): string;
  themes: number;
  hosts: readonly FigureData[];
}

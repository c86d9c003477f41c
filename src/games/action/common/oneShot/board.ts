import type { Spot } from '../../../../kits/replay/solution';

export enum JianCiMoveType {
  Up,
  Down,
  Left,
  Right,
}

/** Its middle and size; turned anticlockwise by `angle`. */
export type Box = readonly [x: number, y: number, width: number, height: number, angle?: number];
export type Bumper = readonly [x: number, y: number, radius: number];
export type Mover = readonly [x: number, y: number, way: JianCiMoveType];

/** Closes the way to the target until it is rubbed away, is dragged `by` so far, or slides there by itself. */
export interface Cover {
  how: 'rub' | 'drag' | 'gate';
  box: Box;
  by?: Spot;
}

/** A level. Shooter, target and bomb are given by their feet. */
export interface Board {
  theme: string;
  idea: string;
  /** The answer, as `Plan` explains, for the tip. */
  way?: string;
  shooter: Spot;
  target: Spot;
  walls: readonly Box[];
  bumpers?: readonly Bumper[];
  cover?: Cover;
  movers?: readonly Mover[];
  /** Lets a rock fall on the target. */
  bomb?: Spot;
  /** The way in; the way out is above the target. */
  portal?: Spot;
  /** How far the target can be dragged up. */
  lift?: number;
  /** How far the shooter can be dragged sideways. */
  walk?: number;
  /** The goal is tiny until it is stretched. */
  stretch?: boolean;
  /** What the hand shows. */
  guide?: readonly Spot[];
  /** The flight, dotted, for those who have never seen a shot bounce. */
  hint?: readonly Spot[];
}

/** The inside of the frame. */
export const room = { side: 325, floor: -430, ceiling: 450 };
export const thick = 30;
/** Left, right, ceiling, floor. */
export const frame: readonly Box[] = [
  [-room.side - thick / 2, 10, thick, 880],
  [room.side + thick / 2, 10, thick, 880],
  [0, room.ceiling + thick / 2, 2 * (room.side + thick), thick],
  [0, room.floor - 50, 800, 100],
];

/** The shot has no weight, so it goes where the line points; it tires in the air, and below `tired` it stops. */
export const shot = { radius: 26, speed: 1400, damping: 0.5, tired: 450 };

export const figureScale = 1.25;
export const goalScale = { small: 0.5, large: 1.5 };
/** What the shot has to touch, above the feet. */
export const areas = {
  shooter: [0, 80, 64, 150],
  figure: [0, 85, 100, 166],
  goal: [0, 64, 140, 124],
  bomb: [0, 48, 92, 92],
} as const satisfies Record<string, Box>;
export const portalSize = 104;
/** Heights above the target's feet. */
export const above = { support: 205, rock: 272, exit: 250 };

export const moverSize = (way: JianCiMoveType): Spot => (way === JianCiMoveType.Down ? [124, 100] : [96, 150]);

/** Everybody looks towards the middle. */
export const facing = ([x]: Spot) => (x > 0 ? -1 : 1);

/** Where the shot waits, from the feet of a shooter who looks right. */
export const mouthOf = (isKicked: boolean): Spot => (isKicked ? [66, 31] : [62, 62]);

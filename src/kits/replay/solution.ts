import type { Spot } from '../../engine/geometry';

/** Here x and y in the level root's space. */
export type { Spot };

/** One step of a stored solution. */
export type Move =
  /** A move in the game's own words. */
  | string
  /** `times` taps quickly again, `for` presses and holds; `at` counts seconds from the start or the last wait. */
  | { tap: Spot; times?: number; for?: number; at?: number }
  /** One finger along the points, each leg taking the same time; `with` is a second finger at the same time. */
  | { drag: readonly Spot[]; for?: number; times?: number; with?: readonly Spot[]; at?: number }
  /** Seconds, or until the game announces that event. */
  | { wait: number | string }
  /** The game's own player goes on to the end; of 20 runs with other luck it wins at least that many. */
  | { bot: number };

/** What fingers do. */
export type Touch = Extract<Move, { tap: Spot } | { drag: readonly Spot[] }>;

export type Solution = readonly Move[];

/**
 * A game's own player, asked in every step until the level is decided. It answers its next moves, which are played
 * before it is asked again, or nothing while it waits. It serves many runs, so it reads all it needs from the level.
 */
export type Bot = () => Solution | void;

/** What stands for the win in a game that never ends: a count of its rules that only playing raises. */
export interface Goal {
  /** "rounds", "points" */
  what: string;
  count(): number;
  least: number;
}

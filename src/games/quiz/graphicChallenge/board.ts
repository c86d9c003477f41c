import type { Ground } from '../../../art/scenery/seasons';
import type { Point } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';

export interface Piece {
  /** Fixed ones stay, loose ones are carried, gates turn about their origin, and poles also slide sideways. */
  kind: 'fixed' | 'loose' | 'gate' | 'pole';
  at: Spot;
  angle?: number;
  /** Its middle line, and the wider outline that feels the finger. */
  line: readonly Spot[];
  grip?: readonly Spot[];
}

export interface Board {
  ground: Ground;
  /** The closed outline that the pieces were cut from. */
  pen: readonly Spot[];
  /** It is marked on the ground. */
  isTraced?: boolean;
  pieces: readonly Piece[];
  /** The number of the pair of chaser and prey, and of their helper. */
  cast: number;
  prey: readonly Spot[];
  /** Without a chaser the animals only must not get out. */
  chaser?: Spot;
  /** Where the one waits who can deal with the chaser. */
  helper?: Spot;
  cage?: Spot;
  /** A pit in a gap that no piece can close. */
  trap?: Spot;
  /** The number of the piece that lies under a heap. */
  hidden?: number;
  /** The chaser stands among its prey, dressed up as one of them. */
  isDisguised?: boolean;
  guide?: readonly Spot[];
}

export const pointsOf = (spots: readonly Spot[]): Point[] => spots.map(([x, y]) => ({ x, y }));

export const startKey: Spot = [60, -580];

/** The levels whose fence is too short, so that only a helper wins them. */
export const helperLevels = [3, 8, 13, 18, 23, 28, 33, 38, 43];
export const cageLevel = 52;

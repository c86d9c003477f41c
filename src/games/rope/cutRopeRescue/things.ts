import type { ToneName } from '../../../art/drawing/palette';
import type { Spot } from '../../../kits/replay/solution';
import type { Tie } from '../common/ropes/RopeDef';

export const groundY = -430;
export const beamY = 445;
/** Of an animal's body. */
export const stature = { width: 72, height: 134 };
export const pitWidth = 230;
export const exitX = 322;
export const speeds = { drop: 300, prey: 190, attacker: 320, knife: 800 };
/** Spikes before the exit: where, and for how many seconds they are out and in. */
export const gate = { x: 222, out: 1.5, in: 4 };

/** Each rope of a board has its own colour, so that a tip can name it. */
const colours: readonly (readonly [ToneName, string])[] = [
  ['berry', '红'],
  ['sky', '蓝'],
  ['sun', '黄'],
  ['grape', '紫'],
  ['leaf', '绿'],
  ['grey', '灰'],
  ['pink', '粉'],
  ['cocoa', '棕'],
  ['orange', '橙'],
  ['teal', '青'],
];
export const colourOf = (rope: number) => colours[rope];

export type PlaceName = 'forest' | 'autumn' | 'snow' | 'blossom' | 'jungle' | 'night' | 'sea' | 'camp';

/** A ghost is an attacker that a line kills; a bewitched one is a prey in an attacker's shape. */
export type Role = 'prey' | 'attacker' | 'ghost' | 'bewitched';
/**
 * Where its middle lies, from where its ropes hold it. A ghost hangs by its crown: a line across it meets no rope, which
 * would let it go alive.
 */
export const middleOf = (role: Role): number => (role === 'ghost' ? -stature.height / 2 : 0);
export type Hanger = readonly [role: Role, x: number, y: number];
export type Stretch = readonly [left: number, right: number];
/** With the number of the rope or of the piece. */
export type Step = readonly [what: 'cut' | 'slash' | 'tap', index: number];

/** A board with physics ropes. In the sea all of it is upside down, and what is cut loose floats up. */
export interface RopedBoard {
  kind: 'roped' | 'barbecue';
  place: PlaceName;
  pieces: readonly Hanger[];
  ties: readonly Tie[];
  spikes?: readonly Stretch[];
  /** The middle of the trapdoor. */
  pit?: number;
  /** Where the helper hides. */
  hatch?: number;
  /** Swings hardly die down. */
  swings?: boolean;
  /** What the tip tells. */
  steps: readonly Step[];
  guide?: readonly Spot[];
}

export interface HangingBoard {
  kind: 'hanging';
  place: PlaceName;
  /** From left to right. */
  pieces: readonly Hanger[];
  gated?: boolean;
  /** The order of the cuts. */
  order: readonly number[];
  guide?: readonly Spot[];
}

export type CutRopeLevel = RopedBoard | HangingBoard;

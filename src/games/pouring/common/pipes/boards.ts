import type { Spot } from '../../../../kits/replay/solution';
import type { ThemeName } from './needs';
import type { LiquidType } from './PLCDef';

/** The board's middle is (0, 0). Tanks stand on its roof, the receivers' tubs on its floor. */
export const board = { width: 700, height: 1200, roof: 478, floor: -600 };
export const tubHeight = 200;
/** Few receivers are drawn large. */
export const tubScale = (count: number): number => (count < 3 ? 1.25 : count === 3 ? 1.1 : 0.88);
export const spoutGap = -4;
/** Where a pipe ends over such a tub. */
export const spoutY = (count: number): number => Math.round(board.floor + tubHeight * tubScale(count) + spoutGap);

/** A head rests this far from the end of its pipe. */
export const headRest = 86;
export const headRadius = 46;
export const mouthRadius = 22;

/** Degrees in which a mouth opens or a head rests: up or down. */
type Facing = 90 | -90;

export type PortData = { at: Spot } & (
  | { is: 'source' | 'converter'; liquid: LiquidType }
  | { is: 'mouth'; facing: Facing }
  | { is: 'head'; facing: Facing; reach: number }
  | { is: 'end'; state: LiquidType }
);

interface LineData {
  ends: readonly [left: number, right: number];
  /** Each point, then its handle. */
  vertices: readonly Spot[];
}

export interface GroupData {
  ports: readonly PortData[];
  lines: readonly LineData[];
}

interface Staged {
  theme: ThemeName;
  /** The hand shows this way. */
  guide?: readonly Spot[];
}

/** Hoses that are plugged. */
export interface NetworkLevel extends Staged {
  groups: readonly GroupData[];
}

/** Lines that are drawn between walls. */
export interface DrawnLevel extends Staged {
  taps: readonly Spot[];
  jars: readonly Spot[];
  /** The ports of each fixed pipe, in a row. */
  devices: readonly (readonly Spot[])[];
  /** The middle lines of the walls: x and y of both ends. */
  walls: readonly (readonly [number, number, number, number])[];
  seconds: number;
  /** The water starts by itself once the lines stand. */
  byItself?: boolean;
}

export type PipeLevel = NetworkLevel | DrawnLevel;

export const wallThickness = 26;
export const drawnPortRadius = 46;
export const drawnWaterSpeed = 640;

/** A move in words: the places of the board that a finger passes, "0,300 20,180"; one place is a tap. */
export const wordOf = (way: readonly Spot[]): string => way.map((spot) => spot.join(',')).join(' ');
export const wayOf = (word: string): Spot[] =>
  word.split(' ').map((place) => {
    const [x, y] = place.split(',').map(Number);
    return [x, y];
  });
/** The move that presses the start key. */
export const startWord = 'start';

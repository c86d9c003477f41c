import type { Solution, Spot } from '../../../kits/replay/solution';

export const earth = { width: 720, bottom: -260, top: 460 };
export const ballRadius = 22;
/** `y` is the height of the rim. */
export const cup = { width: 170, height: 135, y: -300 };
export const waterLine = -470;
export const thornRadius = 30;
const rockHalf = 24;
/** The wind blows through a cave from here down. */
export const windTop = -80;
/** The kind of the balls that no cup wants. */
export const stray = 9;

export type Pocket = readonly [kind: number, count: number, x: number, y: number];
export type Cup = readonly [kind: number, x: number, covered?: 1];
/** A bar of stone between two points. */
export type Rock = readonly [Spot, Spot];

export interface BallSeparateLevel {
  pockets: readonly Pocket[];
  cups: readonly Cup[];
  rocks?: readonly Rock[];
  thorns?: readonly Spot[];
  /** Hollows in which balls would stay, or fall through. */
  caves?: readonly (readonly [x: number, y: number, rx: number, ry: number])[];
  /** For each cup a tunnel that is there from the start, from its upper end. */
  chutes?: readonly (readonly Spot[])[];
  /** 1 blows to the right, −1 to the left. */
  wind?: number;
  /** Which of the grounds it is dug in. */
  place?: number;
  guide?: readonly Spot[];
  idea?: string;
  solution?: Solution;
}

const chuteRadius = 48;

/** Round a leg of a tunnel. */
export function legOutline([ax, ay]: Spot, [bx, by]: Spot): Spot[] {
  const along = Math.atan2(by - ay, bx - ax);
  const end = (x: number, y: number, from: number) =>
    Array.from({ length: 9 }, (_, i): Spot => {
      const angle = from + (i * Math.PI) / 8;
      return [x + chuteRadius * Math.cos(angle), y + chuteRadius * Math.sin(angle)];
    });
  return [...end(bx, by, along - Math.PI / 2), ...end(ax, ay, along + Math.PI / 2)];
}

export const pocketSize = [78, 56] as const;

export const ovalOutline = (x: number, y: number, rx: number, ry: number): Spot[] =>
  Array.from({ length: 20 }, (_, i) => [x + rx * Math.cos((i * Math.PI) / 10), y + ry * Math.sin((i * Math.PI) / 10)]);

/** Pointed at both ends, so that no ball stays on an upright one. */
export function rockOutline([[ax, ay], [bx, by]]: Rock): Spot[] {
  const along = Math.atan2(by - ay, bx - ax);
  const end = (x: number, y: number, from: number) =>
    [0, 1, 2, 3, 4].map((i): Spot => {
      const angle = from + (i * Math.PI) / 4;
      return [Math.round(x + rockHalf * Math.cos(angle)), Math.round(y + rockHalf * Math.sin(angle))];
    });
  return [...end(bx, by, along - Math.PI / 2), ...end(ax, ay, along + Math.PI / 2)];
}

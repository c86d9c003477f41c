import type { ToneName } from '../../../art/drawing/palette';
import type { Spot } from '../../../kits/replay/solution';

export const radius = 52;
export const waterLine = -500;

export type Who = 'cat' | 'dog' | 'pig' | 'rabbit' | 'panda' | 'frog';

export interface Block {
  at: Spot;
  size: Spot;
  angle?: number;
  /** A roof, point up, instead of a bar. */
  isWedge?: boolean;
  rail: readonly [Spot, Spot];
  colour: ToneName;
}

/** A plank on a pin, with a rim at its right end; `tilt` is how it lies at first. */
export interface Seesaw {
  at: Spot;
  tilt: number;
}
export const seesaw = { length: 480, height: 26, rim: 44 };
export const ironRadius = 62;

export interface BlockCollideLevel {
  idea: string;
  /** The first has to touch all the others. */
  friends: readonly (readonly [Who, x: number, y: number])[];
  /** Outlines, clockwise. */
  grounds: readonly (readonly Spot[])[];
  blocks: readonly Block[];
  seesaw?: Seesaw;
  /** A heavy ball. */
  iron?: Spot;
  guide?: readonly Spot[];
}

/** Clockwise round the block's middle, before it is turned. */
export function outlineOf({ size: [width, height], isWedge }: Block): Spot[] {
  const [x, y] = [width / 2, height / 2];
  const top: Spot[] = isWedge
    ? [[0, y]]
    : [
        [-x, y],
        [x, y],
      ];
  return [...top, [x, -y], [-x, -y]];
}

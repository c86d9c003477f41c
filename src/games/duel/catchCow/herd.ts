import type { Point } from '../../../engine';
import { area, rectCorners } from '../../../engine/geometry';
import { intersect } from '../../../engine/geometry/clipping';

export type Beast = 'cow' | 'ox' | 'buffalo' | 'bison' | 'pig' | 'darkPig';

export interface Herd {
  animal: 'cow' | 'pig';
  /** Who runs by, in any order. */
  beasts: readonly Beast[];
  ground: 'meadow' | 'beach' | 'autumn' | 'snow' | 'dusk';
  /** 1 runs to the right, −1 to the left. */
  direction: number;
  /** How far the track climbs from its middle to its end. */
  slope: number;
  /** Whether hay hides the last stretch before the loop. */
  hay?: boolean;
  /** For each animal the seconds after the one before, and those that it needs. */
  waits: readonly number[];
  times: readonly number[];
  difficult: number;
  need: number;
  seconds: number;
}

/** Where the loop lands, and the keys. */
export const landing: Point = { x: 0, y: 110 };
export const keyAt = [0, -578] as const;
/** Long enough that a throw needs a look ahead: at a walk it begins as the nose meets the ring. */
export const throwTime = 0.54;
export const pullTime = 0.6;
export const pullLength = 330;
/** Where the feet of a caught animal are when the pull ends. */
export const releasePoint: Point = { x: 0, y: landing.y - pullLength - 76 };
export const loopSize = { rx: 125, ry: 84 };

export const loopShape: Point[] = Array.from({ length: 16 }, (_, i) => ({
  x: loopSize.rx * Math.cos((i * Math.PI) / 8),
  y: loopSize.ry * Math.sin((i * Math.PI) / 8),
}));
export const bodyShape = rectCorners({ x: -90, y: -50, width: 180, height: 100 });

/** The ends of the track, out of sight on every screen. */
export const trackOf = ({ direction, slope }: Pick<Herd, 'direction' | 'slope'>): [Point, Point] => [
  { x: -620 * direction, y: landing.y - slope },
  { x: 620 * direction, y: landing.y + slope },
];

/** How much of an animal the loop covers; of several pieces the first counts. */
export function coveredShare(loop: readonly Point[], body: readonly Point[]): number {
  const [piece = []] = intersect([loop], [body]);
  return area(piece) / area(body);
}

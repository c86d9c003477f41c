import type { Point } from '../../../engine';
import type { Pose } from './poses';

export const hiderNames = {
  cat: '小猫',
  rabbit: '兔子',
  pig: '小猪',
  panda: '熊猫',
  frog: '青蛙',
  monkey: '猴子',
  fox: '狐狸',
  bear: '小熊',
} as const;
export type Who = keyof typeof hiderNames;

export const placeNames = ['gallery', 'garden', 'shops', 'theatre'] as const;
export type Place = (typeof placeNames)[number];

export interface Hider {
  who: Who;
  poses: Pose[];
}

/** One figure of a silhouette, from the middle of its frame and before scaling; a decoy is nobody's. */
export interface Shadow extends Point {
  who: Who;
  pose: Pose;
}

export interface Frame extends Point {
  width: number;
  height: number;
  shadows: Shadow[];
}

export interface PeekabooLevel {
  place: Place;
  paint: number;
  scale: number;
  time: number;
  hiders: Hider[];
  frames: Frame[];
  guide?: boolean;
}

/** Where the wall meets the floor. */
export const floorY = -250;

/** The pose, from 0, in which a hider fits a shadow; −1 where it does not. */
export const poseFor = ({ who, poses }: Hider, shadow: Shadow): number =>
  shadow.who === who ? poses.findIndex((pose) => `${pose}` === `${shadow.pose}`) : -1;

/** Where a hider belongs, and in which pose. */
export function answerOf({ frames, scale }: PeekabooLevel, hider: Hider): Point & { pose: number } {
  const fits = frames.flatMap(({ x, y, shadows }) =>
    shadows.map((shadow) => ({ x: x + scale * shadow.x, y: y + scale * shadow.y, pose: poseFor(hider, shadow) })),
  );
  return fits.find(({ pose }) => pose >= 0)!;
}

/** Hiders wait in a row; four stand by turns further back, so that their arms keep clear. */
export const startOf = (index: number, count: number): Point =>
  count > 3 ? { x: (index - 1.5) * 166, y: index % 2 ? -400 : -345 } : { x: (index - 1) * 232, y: -372 };

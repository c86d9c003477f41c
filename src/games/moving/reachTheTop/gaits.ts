import { type ReachTheTopSpeedInfo, ReachTheTopSpeedType } from './ReachTheTopDef';

const go = (num: number, time = 9) => ({ speedType: ReachTheTopSpeedType.Velocity, num, time });
const push = (num: number, time = 9) => ({ speedType: ReachTheTopSpeedType.Acceleration, num, time });

/**
 * The ways in which blocks come, towards the middle. Each has its own colour and sign, so that it can be learnt. Who
 * jumps when a block is a third of its length away clears them all. Who halts or turns does so far enough away that
 * eyes and thumb have time for what comes next.
 */
const gaits = {
  steady: [go(300)],
  slow: [go(215)],
  fast: [go(420)],
  rocket: [go(80, 0.4), push(400)],
  brakes: [go(560, 0.16), push(-1120, 0.25), go(280)],
  halts: [go(380, 0.25), go(0, 0.55), go(380)],
  feints: [go(440, 0.36), go(-270, 0.36), go(420)],
} satisfies Record<string, ReachTheTopSpeedInfo[]>;
export type Gait = keyof typeof gaits;

/** One block: how it comes, from the left (−1) or the right (1), after how many seconds, and where it stops. */
export type Floor = readonly [gait: Gait, side: number, wait: number, targetX: number];

export const speedInfosOf = ([gait, side, wait]: Floor): ReachTheTopSpeedInfo[] => [
  go(0, wait),
  ...gaits[gait].map((phase) => ({ ...phase, num: -side * phase.num })),
];

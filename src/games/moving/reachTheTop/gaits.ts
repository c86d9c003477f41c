import { type ReachTheTopSpeedInfo, ReachTheTopSpeedType } from './ReachTheTopDef';

const go = (num: number, time = 9) => ({ speedType: ReachTheTopSpeedType.Velocity, num, time });
const push = (num: number, time = 9) => ({ speedType: ReachTheTopSpeedType.Acceleration, num, time });

/** The ways in which blocks come, towards the middle. Each has its own colour and sign, so that it can be learnt. */
export const gaits = {
  steady: [go(220)],
  slow: [go(125)],
  fast: [go(390)],
  rocket: [go(60, 0.5), push(330)],
  brakes: [go(430, 0.2), push(-850, 0.38), go(105)],
  halts: [go(280, 0.62), go(0, 0.8), go(280)],
  feints: [go(330, 0.6), go(-200, 0.6), go(340)],
} satisfies Record<string, ReachTheTopSpeedInfo[]>;
export type Gait = keyof typeof gaits;

/** One block: how it comes, from the left (−1) or the right (1), after how many seconds, and where it stops. */
export type Floor = readonly [gait: Gait, side: number, wait: number, targetX: number];

export const speedInfosOf = ([gait, side, wait]: Floor): ReachTheTopSpeedInfo[] => [
  go(0, wait),
  ...gaits[gait].map((phase) => ({ ...phase, num: -side * phase.num })),
];

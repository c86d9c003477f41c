import { type CupSlots, checkTarget, cupSlots, toSlots } from '../../../kits/pouring/cups';
import type { StackRules, Stacks } from '../../../kits/stackSort/model';

/** One level as it stands in `levels.json`; its scene comes from its place in the list. */
export interface BrainPourWaterLevel {
  idea?: string;
  /** The colour ids of each cup, the top slot first; 0 is empty. The target is the cup after the last one. */
  cups: number[][];
  solution: string[];
}

const targetOf = (cups: Stacks): CupSlots => toSlots(cups[cups.length - 1]);

/** All of one colour has to get into the last cup, and nothing else. */
export const targetRules = (wants: number, target: number): StackRules => ({
  capacity: cupSlots,
  isSink: (index) => index === target,
  isWon: (cups) => checkTarget(targetOf(cups), wants).isFinish,
});

export const isLost = (wants: number, cups: Stacks): boolean => checkTarget(targetOf(cups), wants).isWrong;

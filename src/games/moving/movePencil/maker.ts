/*
 * Makes the six pencil stages from their plans. Each has a fixed seed of its own, so a change to
 * one plan leaves the other stages as they were.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { makePens, type PenPlan } from '../../../kits/makers/pens';

const plans: [idea: string, plan: PenPlan][] = [
  ['a clip catches on what lies ahead', { count: 5, turn: 90, guide: true }],
  ['a clip has to come off', { count: 8, turn: 90, clips: true, guide: true }],
  ['a lock and its key', { count: 7, turn: 45, clips: true, locks: 1 }],
  ['slanting ways', { count: 11, turn: 45, clips: true, locks: 1 }],
  ['two keys', { count: 10, turn: 30, clips: true, locks: 2 }],
  ['a spilled box', { count: 14, turn: 15, clips: true, locks: 3 }],
];

/**
 * Keys count from 1 but seeds from 0, so moving a plan changes both its stage number and its dice.
 */
export const make = (): Record<string, unknown> =>
  Object.fromEntries(
    plans.map(([idea, plan], i) => [i + 1, { idea, ...makePens(plan, new Dice(seeded(seedOf(116, 'stage', i)))) }]),
  );

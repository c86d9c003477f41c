/*
 * Picks a level's engine by the fields it holds: cats is tested first, then amount, and a level
 * with neither is a circle level.
 */
import type { Node } from '../../../engine';
import type { CircleLevel } from '../common/circleCat/board';
import { type CatMouseLevel, catMouseLevel } from './catMouse/level';
import { circleDuel } from './circle/level';
import { type CountLevel, countLevel } from './scenes/level';

export type DuelLevel = CatMouseLevel | CircleLevel | CountLevel;

/** What a level holds tells its engine. */
export function twoPersonLevel(level: DuelLevel, number: number): Node {
  if ('cats' in level) return catMouseLevel(level, number);
  return 'amount' in level ? countLevel(level, number) : circleDuel(level, number);
}

import type { Node } from '../../../engine';
import { type RunnerLevel, runnerLevel } from './circle/level';
import { type PenLevel, penLevel } from './pen/level';

/** What a level holds tells its game. */
export const fillBoxLevel = (level: PenLevel | RunnerLevel, number: number): Node =>
  'map' in level ? penLevel(level, number) : runnerLevel(level, number);

import { numbersOf } from '../../../flow/catalogue/levelRecords';

const within = (level: number, ...runs: (readonly [number, number])[]) =>
  runs.some(([first, last]) => level >= first && level <= last);

/** Of the levels with wolves: where, outside the board, an obstacle has to go. */
export function overhangOf(level: number): 'row' | 'corner' | undefined {
  if (within(level, [1, 8], [49, 49])) return 'row';
  return within(level, [50, 52], [68, 73]) ? 'corner' : undefined;
}

/** Of the levels with a runner: whether it is a girl. */
export const isGirlAt = (level: number) => within(level, [14, 18], [24, 28], [34, 38], [44, 48]);

/** Levels in which a held finger sets several obstacles in one stroke. */
export const strokeLevels = [23, 38, 57, 67, 83];

/** Levels with holes, into which the runner may fall. */
export const holeLevels = numbersOf('15-17,22,27,30-31,34,38,40-42,44,46-48,54,56-57,59-61,63,65-66,73-80,82-84,86-87');

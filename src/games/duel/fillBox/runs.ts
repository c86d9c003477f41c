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

/**
 * The board that a level has now stays as long as its maker finds it good, so that a list changes only where it has to;
 * otherwise another one is made. To have others, delete them from `levels.json`.
 */
export function keepOrMake<T>(
  levels: unknown,
  prefabId: number,
  isGood: (present: T) => boolean,
  make: (present?: T) => T,
): T {
  const present = (levels as Record<number, T | undefined>)[prefabId];
  return present !== undefined && isGood(present) ? present : make(present);
}

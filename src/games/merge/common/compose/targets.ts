/** The five values to reach next, rising. They move on together once the last one is reached. */
export function progressTargets(curMaxNum: number): number[] {
  if (curMaxNum < 10) return [5, 6, 7, 9, 10];
  const first = 5 + 6 * Math.floor((curMaxNum - 4) / 6);
  return [0, 1, 2, 4, 5].map((step) => first + step);
}

/** The position of the next target above the highest value; 0 when there is none. */
export function nextTargetIndex(curMaxNum: number): number {
  return Math.max(
    0,
    progressTargets(curMaxNum).findIndex((target) => target > curMaxNum),
  );
}

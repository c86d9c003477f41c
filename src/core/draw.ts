/** Draws for what is no rule of a game: groups, suggestions, figures to look at. */

type Source = () => number;

/** A whole number from `min` to `max`; both ends come half as often as the rest. */
export const getRandomNum = (min: number, max: number, random: Source = Math.random): number =>
  Math.round(min + (max - min) * random());

/** The index that the weights choose. */
export function getWeight(weights: readonly number[], random: Source = Math.random): number {
  const drawn = Math.round(weights.reduce((sum, weight) => sum + weight, 0) * random());
  let sum = 0;
  return Math.max(
    0,
    weights.findIndex((weight) => (sum += weight) >= drawn),
  );
}

/** Shuffles the list itself and answers it. */
export function shuffle<T>(list: T[], random: Source = Math.random): T[] {
  for (let i = list.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [list[i], list[j]] = [list[j], list[i]];
  }
  return list;
}

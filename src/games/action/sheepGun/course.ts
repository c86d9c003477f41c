export type ThemeName = 'farm' | 'football' | 'christmas' | 'girl' | 'hero' | 'grandpa';

/** The list in its order: how many levels each theme has in a row. */
const stretches: readonly (readonly [ThemeName, number])[] = [
  ['farm', 19],
  ['football', 25],
  ['christmas', 15],
  ['football', 5],
  ['christmas', 5],
  ['football', 6],
  ['girl', 20],
  ['hero', 10],
  ['grandpa', 20],
];

/** The theme of each level. */
export const course = stretches.flatMap(([theme, levels]) => Array.from({ length: levels }, () => theme));

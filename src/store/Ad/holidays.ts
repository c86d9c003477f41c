/** The public holidays that fall on the same days every year, as "month-day". */
export const holidays: ReadonlySet<string> = new Set([
  '1-1',
  '5-1',
  '5-2',
  '5-3',
  ...[1, 2, 3, 4, 5, 6, 7].map((day) => `10-${day}`),
]);

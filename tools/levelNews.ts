type Levels = Readonly<Record<string, unknown>>;

/** The levels of a file; none if it can't be read, as after a merge. */
export function levelsIn(text: string): Levels {
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}

/** What became of a game's levels, in lines that name them. */
export function levelNews(before: Levels, after: Levels): string[] {
  const numbers = Object.keys(after);
  const isOther = (number: string) => JSON.stringify(before[number]) !== JSON.stringify(after[number]);
  const changed = numbers.filter((number) => number in before && isOther(number));
  const groups: [string, string[]][] = [
    [`${changed.length} of ${numbers.length} levels changed`, changed],
    ['new', numbers.filter((number) => !(number in before))],
    ['dropped', Object.keys(before).filter((number) => !(number in after))],
  ];
  const news = groups.flatMap(([what, which]) => (which.length ? [`${what}: ${which.join(', ')}`] : []));
  return news.length ? news : [`none of ${numbers.length} levels changed`];
}

/** Places joined by ways, without nodes: for rules, solvers and makers. */

export type Link = readonly [from: number, to: number];
/** For each place those to which it leads. */
export type Links = readonly (readonly number[])[];

/** Neighbours come in the order of the pairs. */
export function linksOf(count: number, twoWay: readonly Link[], oneWay: readonly Link[] = []): number[][] {
  const links = Array.from({ length: count }, (): number[] => []);
  for (const [from, to] of [
    ...twoWay.flatMap(([a, b]): Link[] => [
      [a, b],
      [b, a],
    ]),
    ...oneWay,
  ])
    if (!links[from].includes(to)) links[from].push(to);
  return links;
}

/** Every way once, and which of them lead in one direction only. */
export function pairsOf(links: Links): { links: Link[]; arrows: Link[] } {
  const all = links.flatMap((row, from) => row.map((to): Link => [from, to]));
  const isOneWay = ([from, to]: Link) => !links[to].includes(from);
  return { links: all.filter((link) => link[0] < link[1] || isOneWay(link)), arrows: all.filter(isOneWay) };
}

/** For each place the fewest steps from any of the starts; infinite where no way over free places leads. */
export function stepCounts(links: Links, starts: readonly number[], isFree = (_place: number) => true): number[] {
  const counts = links.map((_, place) => (starts.includes(place) ? 0 : Number.POSITIVE_INFINITY));
  const row = [...starts];
  for (const from of row)
    for (const to of links[from])
      if (counts[to] === Number.POSITIVE_INFINITY && isFree(to)) {
        counts[to] = counts[from] + 1;
        row.push(to);
      }
  return counts;
}

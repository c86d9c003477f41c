/** How much worse than equal lengths a break within a clause is: a line may be a fifth longer than the next for its comma. */
const withinClause = 0.08;
/** The least length of a running text's last line. */
const lastShare = 0.25;
const endsClause = /[，。！？、；：…）》”]$/u;

/**
 * Lays pieces into as few lines as `room` allows, so that no single sign is left over: about equally long ones, or with
 * `fills` full ones, as running text has them. `widths` tells how wide the first pieces are, up to each one's end.
 */
export function evenLines(
  pieces: readonly string[],
  widths: readonly number[],
  room: number,
  fills: boolean,
): string[] {
  const { length } = pieces;
  const width = (from: number, to: number) => widths[to - 1] - (widths[from - 1] ?? 0);
  const fits = (from: number, to: number) => to === from + 1 || width(from, to) <= room;
  let count = 1;
  for (let from = 0, to = 1; to <= length; to++) {
    if (fits(from, to)) continue;
    count++;
    from = to - 1;
  }
  const ideal = fills ? room : width(0, length) / count;
  const lacking = (from: number, to: number) =>
    fills && to === length ? Math.max(0, lastShare * room - width(from, to)) : ideal - width(from, to);
  const brokenClause = (to: number) => (fills || to === length || endsClause.test(pieces[to - 1]) ? 0 : withinClause);
  // For each number of lines so far and each place: the best way there, and where its last line begins.
  let costs = [0];
  const starts: number[][] = [];
  for (let line = 1; line <= count; line++) {
    const next: number[] = [];
    const from: number[] = [];
    for (let to = line; to <= length; to++)
      for (let start = to - 1; start >= 0 && fits(start, to); start--) {
        if (costs[start] === undefined) continue;
        const cost = costs[start] + (lacking(start, to) / room) ** 2 + brokenClause(to);
        if (cost >= (next[to] ?? Number.POSITIVE_INFINITY)) continue;
        next[to] = cost;
        from[to] = start;
      }
    costs = next;
    starts.push(from);
  }
  const lines: string[] = [];
  for (let to = length; starts.length; ) {
    const start = starts.pop()![to];
    lines.unshift(pieces.slice(start, to).join(''));
    to = start;
  }
  return lines;
}

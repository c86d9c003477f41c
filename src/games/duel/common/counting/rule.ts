/** What a counting duel is played by. */
export interface CountRules {
  /** The allowed counts, ascending. */
  counts: readonly number[];
  /** Whether the side that plays the last unit wins. */
  lastWins: boolean;
}

/** The count that the computer is set on, or 0 where it draws one. */
function plannedCount(left: number, { counts, lastWins }: CountRules): number {
  if (lastWins) return left % (counts[counts.length - 1] + 1);
  // It reckons in threes here, whatever may be played.
  if (left > 3) return (left - 4) % 3;
  return left === 3 ? 2 : 1;
}

/** The computer's count; `draw` answers a whole number between its two, both included. */
export function countToPlay(left: number, rules: CountRules, draw: (min: number, max: number) => number): number {
  return Math.min(left, plannedCount(left, rules) || rules.counts[draw(0, rules.counts.length - 1)]);
}

/** The player's chances against the computer; `choose` makes one chance out of those of all his counts. */
export function chances(rules: CountRules, choose: (chances: number[]) => number) {
  const known = new Map<number, number>();
  const after = (left: number, count: number): number => {
    if (count >= left) return Number(rules.lastWins);
    return computerAt(left - count);
  };
  const playerAt = (left: number): number => {
    if (!known.has(left)) known.set(left, choose(rules.counts.map((count) => after(left, count))));
    return known.get(left)!;
  };
  const computerAt = (left: number): number =>
    mean(
      rules.counts.map((_, i) => {
        const rest = left - countToPlay(left, rules, () => i);
        return rest ? playerAt(rest) : Number(!rules.lastWins);
      }),
    );
  return { after, playerAt, computerAt };
}

export const mean = (list: number[]) => list.reduce((sum, x) => sum + x, 0) / list.length;
export const most = (list: number[]) => Math.max(...list);

/** The count with the best chance. */
export function bestCount(left: number, rules: CountRules): number {
  const { after } = chances(rules, most);
  return rules.counts.reduce((best, count) => (after(left, count) > after(left, best) ? count : best));
}

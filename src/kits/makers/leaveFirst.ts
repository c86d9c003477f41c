/** What a game of "who can leave first" tells the maker of its pieces. */
export interface Leaving<P> {
  /** Whether two pieces take the same room. */
  overlap(a: P, b: P): boolean;
  /** Whether `other` lies in the way by which `piece` leaves. */
  blocks(other: P, piece: P): boolean;
}

/**
 * Places up to `count` pieces in the reverse order of leaving: each new one has a free way past those that are there.
 * Of `choices` that fit, the one that blocks most pieces that were free is taken. The answer is in order of leaving.
 */
export function packBackwards<P>(rules: Leaving<P>, draft: () => P, count: number, choices = 6, tries = 400): P[] {
  const pieces: P[] = [];
  while (pieces.length < count) {
    const free = pieces.filter((piece) => isFree(rules, piece, pieces));
    const fitting: { piece: P; blocked: number }[] = [];
    for (let i = 0; i < tries && fitting.length < choices; i++) {
      const piece = draft();
      if (pieces.some((other) => rules.overlap(other, piece)) || !isFree(rules, piece, pieces)) continue;
      fitting.push({ piece, blocked: free.filter((other) => rules.blocks(piece, other)).length });
    }
    if (!fitting.length) break;
    pieces.unshift(fitting.sort((a, b) => b.blocked - a.blocked)[0].piece);
  }
  return pieces;
}

const isFree = <P>(rules: Leaving<P>, piece: P, pieces: readonly P[]) =>
  !pieces.some((other) => other !== piece && rules.blocks(other, piece));

/** Who is free at the start, who once those have left, and so on. Pieces that block each other for good are in no round. */
export function leavingRounds<P>(rules: Leaving<P>, pieces: readonly P[]): P[][] {
  const free = pieces.filter((piece) => isFree(rules, piece, pieces));
  const rest = pieces.filter((piece) => !free.includes(piece));
  return free.length ? [free, ...leavingRounds(rules, rest)] : [];
}

/** Of several boards the fullest; among those the one with the longest chain, then with the fewest free pieces. */
export function longestChainOf<P>(rules: Leaving<P>, boards: readonly P[][]): P[] {
  const rated = boards.map((pieces) => ({ pieces, rounds: leavingRounds(rules, pieces) }));
  return rated.sort(
    (a, b) =>
      b.pieces.length - a.pieces.length || b.rounds.length - a.rounds.length || a.rounds[0].length - b.rounds[0].length,
  )[0].pieces;
}

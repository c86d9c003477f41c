import type { Motif, Motifs } from './motifs';
import type { Wish } from './singer';
import { read } from './tablature';

/** A note that is asked for, and on which eighth of its phrase. */
type TimedWish = Wish & { at: number };

/** The notes that some motifs ask for, one after the other, over these chords, one for each bar. */
export function wishesOf(motifs: Motifs, names: readonly (keyof Motifs)[], chords: number[][], bar: number) {
  let start = 0;
  let ended: Wish['after'] = 'phrase';
  return names.flatMap((name): TimedWish[] => {
    const { rhythm, moves, ends }: Motif = motifs[name];
    const from = start;
    const after = ended;
    start += rhythm.length;
    ended = rhythm.endsWith('.') ? 'bar' : undefined;
    return read(rhythm).map(({ at, long }, i, notes) => {
      const isLast = i === notes.length - 1;
      const barAt = (eighth: number) => Math.floor((from + at + eighth) / bar);
      return {
        at: from + at,
        long,
        move: i ? moves[i - 1] : undefined,
        after: i ? undefined : after,
        // It may last into the next bar, for a quarter or longer.
        chords: chords.slice(barAt(0), barAt(Math.max(0, long - 2)) + 1),
        leans: at % bar === 0 || (isLast && name === 'open'),
        rung: isLast ? ends : undefined,
      };
    });
  });
}

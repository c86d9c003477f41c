/** Half tones above the root, for each rung of the ladder on which a melody climbs. */
export type Scale = readonly number[];

/** A note that a motif asks for. */
export interface Wish {
  /** In eighths. */
  long: number;
  /** Rungs from the note before; none where a motif begins. */
  move?: number;
  /** What ended before it with a breath. */
  after?: 'phrase' | 'bar';
  /** The chords that sound under it, in half tones above the key's root. The first one is there when it starts. */
  chords: readonly (readonly number[])[];
  /** It begins a bar, or closes a phrase: then it belongs to the chord. */
  leans?: boolean;
  /** The rung on which it should lie. */
  rung?: number;
}

interface Line {
  rungs: readonly number[];
  cost: number;
}

/** So many half told melodies are kept in mind. */
const HOPES = 24;
/** What never happens where there is any other way. */
const NEVER = 60;
/** Half tones of a fourth: whatever is wider than a third is heard as a leap. */
const FOURTH = 5;

export const toneOf = (scale: Scale, rung: number): number => {
  const octave = Math.floor(rung / scale.length);
  return 12 * octave + scale[rung - octave * scale.length];
};

/** Half tones between two tones, whatever their octaves. */
export const apart = (one: number, other: number) => {
  const up = (((one - other) % 12) + 12) % 12;
  return Math.min(up, 12 - up);
};

interface Voice {
  scale: Scale;
  lowest: number;
  highest: number;
}

/** What has been sung already, and the rung on which the next phrase begins. */
interface Around {
  before?: readonly number[];
  next?: number;
}

/**
 * Finds the rungs for a phrase: of all lines within the voice, the one that follows the motifs most closely, fits the
 * chords, and steps back after a leap.
 */
export function sing(
  wishes: readonly Wish[],
  { scale, lowest, highest }: Voice,
  { before = [], next }: Around = {},
): readonly number[] {
  const tone = (rung: number) => toneOf(scale, rung);

  const priceOf = (rung: number, { long, chords, leans, rung: wished = rung }: Wish) => {
    const isNear = (halfTones: number, chord: readonly number[]) =>
      chord.some((other) => apart(tone(rung), other) === halfTones);
    const stands = isNear(0, chords[0]) || long < 2;
    const rubs = long > 1 && chords.some((chord) => isNear(1, chord));
    return 10 * Math.abs(rung - wished) + (stands ? 0 : 1) + (rubs || (leans && !isNear(0, chords[0])) ? NEVER : 0);
  };

  /** From the last notes to the next one. */
  const stepTo = (rung: number, rungs: readonly number[], { move, after }: Pick<Wish, 'move' | 'after'>) => {
    const [last, earlier = last] = rungs.slice(-2).reverse();
    const by = rung - last;
    const wide = Math.abs(tone(rung) - tone(last));
    const leap = tone(last) - tone(earlier);
    // After a breath the voice is free, but a phrase that begins with the last note sounds like a mistake.
    if (after) return by ? Math.abs(by) / 3 : after === 'phrase' ? NEVER : 2;
    const strays = move === undefined ? Math.abs(by) + (wide < FOURTH ? 0 : 3) : 3 * Math.abs(by - move);
    const returns = Math.abs(leap) < FOURTH || (by * leap < 0 && wide < FOURTH);
    return strays + (by || move === 0 ? 0 : 4) + (returns ? 0 : 8) + (wide > 7 ? 4 * (wide - 7) : 0);
  };

  let lines: Line[] = [{ rungs: before, cost: 0 }];
  for (const wish of wishes) {
    const longer: Line[] = [];
    for (const { rungs, cost } of lines)
      for (let rung = lowest; rung <= highest; rung++)
        longer.push({
          rungs: [...rungs, rung],
          cost: cost + priceOf(rung, wish) + (rungs.length ? stepTo(rung, rungs, wish) : 0),
        });
    lines = longer.sort((a, b) => a.cost - b.cost).slice(0, HOPES);
  }
  const total = ({ rungs, cost }: Line) =>
    next === undefined ? cost : cost + stepTo(next, rungs, { after: 'phrase' });
  return lines.reduce((best, line) => (total(line) < total(best) ? line : best)).rungs.slice(before.length);
}

/** Half tones above the root, for each rung of the ladder on which a melody climbs. */
export type Scale = readonly number[];

/** A note that a motif asks for. */
export interface Wish {
  /** In eighths. */
  long: number;
  /** Rungs from the note before; none where a motif begins. */
  move?: number;
  /** It follows a breath. */
  opens?: boolean;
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

/** What has been sung already, and the rung on which the next phrase begins, after a breath or without one. */
interface Around {
  before?: readonly number[];
  next?: number;
  runsOn?: boolean;
}

/**
 * Finds the rungs for a phrase: of all lines within the voice, the one that follows the motifs most closely, fits the
 * chords, and steps back after a leap.
 */
export function sing(
  wishes: readonly Wish[],
  { scale, lowest, highest }: Voice,
  { before = [], next, runsOn }: Around = {},
): readonly number[] {
  const tone = (rung: number) => toneOf(scale, rung);
  const middle = (lowest + highest) / 2;

  const priceOf = ({ long, chords, leans, rung: wished }: Wish, rung: number) => {
    const belongs = chords[0].some((other) => apart(tone(rung), other) === 0);
    const rubs = long > 1 && chords.some((chord) => chord.some((other) => apart(tone(rung), other) === 1));
    const away = wished === undefined ? 0 : 10 * Math.abs(rung - wished);
    return (belongs ? 0 : leans ? NEVER : long > 1 ? 1 : 0) + (rubs ? NEVER : 0) + away;
  };

  /** From one note to the next. */
  const goingTo = (rung: number, rungs: readonly number[], { move, opens }: Pick<Wish, 'move' | 'opens'>) => {
    const last = rungs[rungs.length - 1];
    if (last === undefined) return 0;
    const by = rung - last;
    const wide = Math.abs(tone(rung) - tone(last));
    // After a breath the voice is free.
    if (opens) return 0.3 * Math.abs(by) + (wide > 9 ? 6 : 0) + (by ? 0 : NEVER);
    let cost = wide > 9 ? NEVER : wide > 7 ? 6 : wide === 6 ? 4 : 0;
    if (move !== undefined) cost += 2 * Math.abs(by - move) + (by * move < 0 || (!by && move) ? 3 : 0);
    else cost += by === 0 ? 4 : Math.abs(by) - 1 + (wide >= FOURTH ? 3 : 0);
    const earlier = rungs[rungs.length - 2];
    if (earlier === undefined) return cost;
    const leap = tone(last) - tone(earlier);
    if (Math.abs(leap) >= FOURTH && (by * leap >= 0 || wide >= FOURTH)) cost += by === 0 ? 4 : 8;
    return cost + (by === 0 && last === earlier ? 6 : 0);
  };

  let lines: Line[] = [{ rungs: before, cost: 0 }];
  for (const wish of wishes) {
    const longer: Line[] = [];
    for (const { rungs, cost } of lines) {
      for (let rung = lowest; rung <= highest; rung++) {
        const price = priceOf(wish, rung) + goingTo(rung, rungs, wish) + 0.15 * Math.abs(rung - middle);
        longer.push({ rungs: [...rungs, rung], cost: cost + price });
      }
    }
    lines = longer.sort((a, b) => a.cost - b.cost).slice(0, HOPES);
  }
  // A phrase that begins with the note that ended the last one sounds like a mistake.
  const repeats = ({ rungs }: Line) => rungs[rungs.length - 1] === next;
  const total = (line: Line) =>
    next === undefined
      ? line.cost
      : line.cost + goingTo(next, line.rungs, { opens: !runsOn }) + (repeats(line) ? NEVER : 0);
  return lines.reduce((best, line) => (total(line) < total(best) ? line : best)).rungs.slice(before.length);
}

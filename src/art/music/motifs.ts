import type { Random } from '../../engine/random';
import type { Key } from './keys';
import { read } from './tablature';

/** A bar of melody without its pitches. */
export interface Motif {
  /** One sign an eighth, as `read()` takes them. */
  rhythm: string;
  /** Rungs of the ladder from each note to the next. */
  moves: readonly number[];
  /** The rung on which it ends. */
  ends?: number;
}

export interface Manner {
  /** Eighths of a bar: four beats, or the three of a waltz. */
  bar: 6 | 8;
  /** How many notes a bar of melody has, from 0 (few) to 1 (many). */
  busy: number;
}

/** From few notes to many. */
const RHYTHMS = {
  8:
    'x---x--- x-----x- x---x-x- x--x--x- x-x-x--- x--xx--- x-x-x-x- x--xx-x- x-xx--x- x-xxx-x- xx--x-x- x-x-xxx- ' +
    'xxx-x-x- x-xxxxx-',
  6: 'x---x- x-x--- x--x-- x-x-x- x--xx- x-xxx- xx--x- xxx-x- x-xxxx xxxxx-',
};
/** How phrases end, with a breath, and how the last bar of all leads back to the first. */
const ENDS = { 8: ['x-----..', 'x-x---..', 'x---x-..'], 6: ['x---..', 'x-x-..'] };
const TURNS = { 8: ['x-x-x-..', 'x--xx-..', 'x-xxx-..'], 6: ['x-x-x.', 'x--xx.', 'x-xxx.'] };
/** As many neighbours in the list of rhythms make a song. */
const NEAR = 7;

const movesOf = (rhythm: string, shape: (i: number) => number) =>
  Array.from({ length: read(rhythm).length - 1 }, (_, i) => shape(i));
const mirrored = (motif: Motif): Motif => ({ ...motif, moves: motif.moves.map((move) => -move) });
/** At half its speed, over two bars. */
const slow = (motif: Motif): Motif => ({ ...motif, rhythm: motif.rhythm.replace(/./g, (sign) => `${sign}-`) });

export const pickBy =
  (random: Random) =>
  <T>(list: readonly T[]): T =>
    list[Math.floor(random() * list.length)];

/** The motifs of one song, whose call first goes up (1) or down (-1). */
export function invent(random: Random, { bar, busy }: Manner, { sung, closing }: Key, way: number) {
  const pick = pickBy(random);
  /** A leap and steps back from it, at once or later; a run that turns; a dip before a run. */
  const motif = (rhythm: string, way: number): Motif => {
    const steps = read(rhythm).length - 1;
    const turn = Math.floor(random() * Math.max(1, steps - 1));
    const far = steps < 2 ? 1 : sung.length > 5 ? pick([2, 3]) : 2;
    const before = pick([0, way, -way, -way]);
    const shape = pick([
      (i: number) => (i < turn ? before : i > turn ? -way : way * far),
      (i: number) => (i ? -way : way * far),
      (i: number) => (i > turn ? -way : way),
      (i: number) => (i ? way : -way),
    ]);
    return { rhythm, moves: movesOf(rhythm, shape) };
  };

  const rhythms = RHYTHMS[bar].split(' ');
  const first = Math.round(busy * (rhythms.length - NEAR));
  const near = new Set(rhythms.slice(first, first + NEAR));
  const [one, two, three] = [0, 1, 2].map(() => {
    const rhythm = pick([...near]);
    near.delete(rhythm);
    return rhythm;
  });
  const call = motif(one, way);
  const reply = motif(three.replace(/..$/, '..'), -way);
  // It goes to and fro, then falls. Two notes would be too few to lead anywhere.
  const last = [one, two, three].find((rhythm) => read(rhythm).length > 2)!;
  const falls = read(last).length - 2 - Math.floor(random() * 3);
  return {
    call,
    '~call': mirrored(call),
    slow: slow(call),
    reply,
    '~reply': mirrored(reply),
    other: motif(two, pick([1, -1])),
    closing: { rhythm: last, moves: movesOf(last, (i) => (i >= falls || i % 2 ? -1 : 1)), ends: closing[1] },
    open: { rhythm: pick(ENDS[bar]), moves: [pick([2, -2])] },
    home: { rhythm: pick(ENDS[bar]), moves: [-1], ends: 0 },
    turn: { rhythm: pick(TURNS[bar]), moves: [-1, -1, -1] },
  } satisfies Record<string, Motif>;
}

export type Motifs = ReturnType<typeof invent>;

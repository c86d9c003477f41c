import type { Random } from '../../engine/random';
import { type Key, keys } from './keys';
import { PHRASES } from './moods';
import { invent, type Manner, type Motif, pickBy } from './motifs';
import { sing, toneOf, type Wish } from './singer';
import { read } from './tablature';

/** How its phrases are sung, over which chords, and by which of the mood's three patterns they are accompanied. */
const FORM = [
  ['call reply call open', 'theme', 0],
  ['call reply closing home', 'return', 0],
  ['other other ~call open', 'middle', 1],
  ['call ~reply closing home', 'return', 0],
  ['slow reply open', 'verse', 2],
  ['slow closing home', 'return', 2],
  ['call reply other open', 'theme', 1],
  ['call closing home turn', 'end', 0],
] as const;
/** In the quiet verse the lead rests and another one sings; in the last two phrases they sing together. */
export const isQuiet = (phrase: number) => FORM[phrase][2] === 2;
export const isDuet = (phrase: number) => phrase > 5;

interface Note {
  phrase: number;
  /** Eighth of the phrase, and length in eighths. */
  at: number;
  long: number;
  /** Half tones above the key's root. */
  tone: number;
  /** The next note of the chord that lies a third or more below. */
  under: number;
}

export interface Song {
  /** Eighths of a bar. */
  bar: number;
  /** By phrase: three half tones above the key's root for each bar, and which pattern accompanies them. */
  phrases: { chords: number[][]; pattern: number }[];
  melody: Note[];
}

const numbers = (chords: string) => [...chords].map(Number);

/** A song that closes into a loop: a theme with its answer, a middle part, a quiet verse, and the theme for two. */
export function compose(random: Random, manner: Manner & { key: keyof typeof keys }): Song {
  const { bar } = manner;
  const key: Key = keys[manner.key];
  const { sung, closing } = key;
  const chordOn = (degree: number) => [0, 2, 4].map((third) => toneOf(key.notes, degree + third));
  const pick = pickBy(random);
  const theme = numbers(pick(key.themes));
  const middle = pick(key.middles);
  const plan = {
    theme,
    return: [theme[0], theme[1], closing[0], 0],
    middle: numbers(middle),
    verse: numbers(pick(key.middles.filter((other) => other !== middle))),
    end: [theme[0], closing[0], 0, 4],
  };

  const begin = pick(key.begins);
  const lowest = Math.min(begin, pick([-1, -2, -3]));
  const voice = { scale: sung, lowest, highest: lowest + sung.length + 1 };
  const way = begin < 0 ? 1 : pick([1, -1]);
  const motifs: Record<string, Motif> = invent(random, manner, key, way);

  /** The notes that some motifs ask for, one after the other, over these chords. */
  const wishesOf = (words: string, chords: number[][]): (Wish & { at: number })[] => {
    let start = 0;
    let ended: Wish['after'] = 'phrase';
    return words.split(' ').flatMap((word) => {
      const { rhythm, moves, ends } = motifs[word];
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
          leans: at % bar === 0 || (isLast && word === 'open'),
          rung: isLast ? ends : undefined,
        };
      });
    });
  };

  // The theme is told the same way each time.
  const opening = wishesOf('call reply', theme.map(chordOn));
  opening[0].rung = begin;
  const told = sing(opening, voice);
  const toldBy = (words: string) =>
    words.startsWith('call reply')
      ? told
      : words.startsWith('call')
        ? told.slice(0, read(motifs.call.rhythm).length)
        : [];

  const song: Song = { bar, phrases: [], melody: [] };
  let before: readonly number[] = [];
  for (const [phrase, [words, which, pattern]] of FORM.entries()) {
    const chords = plan[which].map(chordOn);
    const wishes = wishesOf(words, chords);
    // The middle part begins higher than the theme.
    if (which === 'middle') wishes[0].rung = told[0] + 2;
    // The last bar of all falls until it lies beside the first note.
    if (which === 'end') wishes[wishes.length - 1].rung = told[0] + (told[0] < 0 ? 1 : -1);
    const known = toldBy(words);
    const [next] = toldBy(FORM[(phrase + 1) % PHRASES][0]);
    const around = { before: [...before, ...known], next };
    const rungs = [...known, ...sing(wishes.slice(known.length), voice, around)];
    before = rungs.slice(-2);
    song.phrases.push({ chords, pattern });
    for (const [i, { at, long, chords }] of wishes.entries()) {
      const tone = toneOf(sung, rungs[i]);
      let under = tone - 3;
      while (!chords[0].some((other) => (other - under) % 12 === 0)) under--;
      song.melody.push({ phrase, at, long, tone, under });
    }
  }
  return song;
}

import type { Random } from '../../engine/random';
import { type Key, keys } from './keys';
import { PHRASES } from './moods';
import { invent, type Manner, type Motifs, pickBy } from './motifs';
import { sing, toneOf } from './singer';
import { read } from './tablature';
import { wishesOf } from './wishes';

/** Its phrases: by which motifs they are sung, over which chords, and by which of the mood's three patterns accompanied. */
const FORM: readonly (readonly [readonly (keyof Motifs)[], keyof ReturnType<typeof chordsOf>, pattern: number])[] = [
  [['call', 'reply', 'call', 'open'], 'theme', 0],
  [['call', 'reply', 'closing', 'home'], 'return', 0],
  [['other', 'other', '~call', 'open'], 'middle', 1],
  [['call', '~reply', 'closing', 'home'], 'return', 0],
  [['slow', 'reply', 'open'], 'verse', 2],
  [['slow', 'closing', 'home'], 'return', 2],
  [['call', 'reply', 'other', 'open'], 'theme', 1],
  [['call', 'closing', 'home', 'turn'], 'end', 0],
];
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

type Pick = ReturnType<typeof pickBy>;

/** The chords of the song's parts, one for each bar, as three half tones above the key's root. */
function chordsOf({ notes, themes, middles, closing }: Key, pick: Pick) {
  const degrees = (chords: string) => [...chords].map(Number);
  const theme = degrees(pick(themes));
  const middle = pick(middles);
  const verse = degrees(pick(middles.filter((other) => other !== middle)));
  const chordOn = (degree: number) => [0, 2, 4].map((third) => toneOf(notes, degree + third));
  return {
    theme: theme.map(chordOn),
    return: [theme[0], theme[1], closing[0], 0].map(chordOn),
    middle: degrees(middle).map(chordOn),
    verse: verse.map(chordOn),
    end: [theme[0], closing[0], 0, 4].map(chordOn),
  };
}

/** The next note of the chord that lies a third or more below a tone. */
function under(tone: number, chord: readonly number[]): number {
  let found = tone - 3;
  while (!chord.some((other) => (other - found) % 12 === 0)) found--;
  return found;
}

/** A song that closes into a loop: a theme with its answer, a middle part, a quiet verse, and the theme for two. */
export function compose(random: Random, manner: Manner & { key: keyof typeof keys }): Song {
  const { bar } = manner;
  const key: Key = keys[manner.key];
  const { sung } = key;
  const pick = pickBy(random);
  const plan = chordsOf(key, pick);
  const begin = pick(key.begins);
  const lowest = Math.min(begin, pick([-1, -2, -3]));
  const voice = { scale: sung, lowest, highest: lowest + sung.length + 1 };
  const motifs = invent(random, manner, key, begin < 0 ? 1 : pick([1, -1]));

  // The theme is told the same way each time.
  const opening = wishesOf(motifs, ['call', 'reply'], plan.theme, bar);
  opening[0].rung = begin;
  const told = sing(opening, voice);
  const toldBy = ([first, second]: readonly (keyof Motifs)[]) => {
    if (first !== 'call') return [];
    return second === 'reply' ? told : told.slice(0, read(motifs.call.rhythm).length);
  };

  const song: Song = { bar, phrases: [], melody: [] };
  let before: readonly number[] = [];
  for (const [phrase, [names, part, pattern]] of FORM.entries()) {
    const wishes = wishesOf(motifs, names, plan[part], bar);
    // The middle part begins higher than the theme.
    if (part === 'middle') wishes[0].rung = told[0] + 2;
    // The last bar of all falls until it lies beside the first note.
    if (part === 'end') wishes[wishes.length - 1].rung = told[0] + (told[0] < 0 ? 1 : -1);
    const known = toldBy(names);
    const [next] = toldBy(FORM[(phrase + 1) % PHRASES][0]);
    const around = { before: [...before, ...known], next };
    const rungs = [...known, ...sing(wishes.slice(known.length), voice, around)];
    before = rungs.slice(-2);
    song.phrases.push({ chords: plan[part], pattern });
    for (const [i, { at, long, chords }] of wishes.entries()) {
      const tone = toneOf(sung, rungs[i]);
      song.melody.push({ phrase, at, long, tone, under: under(tone, chords[0]) });
    }
  }
  return song;
}

/** Bars of a tune, and eighths of a bar. */
export const BARS = 16;
export const BAR = 8;

interface Note {
  bar: number;
  /** Eighth of the bar, and length in eighths. */
  at: number;
  long: number;
  /** Half tones above the key's root. */
  tone: number;
  strength: number;
}

interface Tune {
  /** Three half tones above the key's root for each bar. */
  chords: number[][];
  melody: Note[];
}

interface Manner {
  minor?: boolean;
  five?: boolean;
  busy: number;
}

const MAJOR = [0, 2, 4, 5, 7, 9, 11];
const MINOR = [0, 2, 3, 5, 7, 8, 10];
const MAJOR_FIVE = [0, 2, 4, 7, 9];
const MINOR_FIVE = [0, 3, 5, 7, 10];

/** Steps of the scale on which the chords of four bars stand: the theme, then the middle part that departs from it. */
const THEMES = {
  major: ['0534', '0354', '0314', '0234', '0514'],
  minor: ['0564', '0354', '0264', '0634'],
};
const MIDDLES = {
  major: ['3254', '5234', '3014', '5314'],
  minor: ['3064', '5264', '2634', '5034'],
};

/** Eighths on which the notes of a motif start, from few to many. */
const RHYTHMS = ['04', '03', '046', '034', '0346', '0246', '02346', '03456', '012456', '0234567'];

/** A bar of melody without its pitches: where notes start, and by how many steps each leaves the one before. */
interface Motif {
  starts: number[];
  moves: number[];
}

/**
 * A small composition: theme, theme with an ending, a middle part, theme with an ending and ornaments. The theme says
 * a motif, answers it, says it again over new chords and comes to rest.
 */
export function compose(random: () => number, { minor, five, busy }: Manner): Tune {
  const pick = <T>(list: ArrayLike<T>): T => list[Math.floor(random() * list.length)];
  const mode = minor ? 'minor' : 'major';
  const scale = minor ? MINOR : MAJOR;
  const ladder = minor ? MINOR_FIVE : five ? MAJOR_FIVE : MAJOR;
  const step = (from: readonly number[], i: number) => {
    const octave = Math.floor(i / from.length);
    return 12 * octave + from[i - octave * from.length];
  };
  const chordOn = (degree: number) => [0, 2, 4].map((third) => step(scale, degree + third));

  const theme = [...pick(THEMES[mode])].map(Number);
  const middle = [...pick(MIDDLES[mode])].map(Number);
  // The last bar but one leads home, the last one is home.
  const closing = [...theme.slice(0, 2), 4, 0];
  const chords = [theme, closing, middle, closing].flat().map(chordOn);

  const motif = (): Motif => {
    const about = busy * (RHYTHMS.length - 3) + random() * 2.99;
    const starts = [...RHYTHMS[Math.floor(about)]].map(Number);
    // Up and back, or down and back; a leap now and then.
    const turn = 1 + Math.floor(random() * (starts.length - 1));
    const way = random() < 0.6 ? 1 : -1;
    const moves = starts.map((_, i) => (i ? (i <= turn ? way : -way) * (random() < 0.22 ? 2 : 1) : 0));
    return { starts, moves };
  };
  const call = motif();
  const reply = motif();
  const other = motif();
  const mirrored: Motif = { starts: call.starts, moves: call.moves.map((move) => -move) };

  const melody: Note[] = [];
  /** The rung on the ladder nearest to `near` that belongs to the chord. */
  const settle = (near: number, chord: number[]) => {
    const fits = (rung: number) => chord.some((tone) => (step(ladder, rung) - tone) % 12 === 0);
    for (let away = 0; ; away++) {
      if (fits(near - away)) return near - away;
      if (fits(near + away)) return near + away;
    }
  };
  // Each tune has its own place in a voice of some one and a half octaves.
  const middleRung = ladder.length + 1 + Math.floor(random() * (five || minor ? 3 : 4));
  const lowest = ladder.length - 2;
  const highest = 2 * ladder.length + 1;
  let rung = middleRung;
  const say = (bar: number, { starts, moves }: Motif, ornate: boolean) => {
    // Every bar starts near the middle of the voice, so that a tune never climbs away.
    rung = settle(Math.round((rung + middleRung) / 2), chords[bar]);
    for (const [i, at] of starts.entries()) {
      const beyond = rung + moves[i] < lowest || rung + moves[i] > highest;
      rung += beyond ? -moves[i] : moves[i];
      if (at % 4 === 0) rung = settle(rung, chords[bar]);
      const long = (starts[i + 1] ?? BAR) - at;
      const strength = at % 4 === 0 ? 1 : at % 2 ? 0.7 : 0.82;
      const split = ornate && long > 1 && i % 2 === 1;
      melody.push({ bar, at, long: split ? long - 1 : long, tone: step(ladder, rung), strength });
      if (split) melody.push({ bar, at: at + long - 1, long: 1, tone: step(ladder, rung + 1), strength: 0.6 });
    }
  };
  const rest = (bar: number, home: boolean) => {
    // At home the tune ends on the root, elsewhere it stays open.
    const root = rung > middleRung + 1 ? 2 * ladder.length : ladder.length;
    rung = home ? root : settle(rung, chords[bar]);
    melody.push({ bar, at: 0, long: home ? 6 : 4, tone: step(ladder, rung), strength: 0.95 });
    if (!home) melody.push({ bar, at: 6, long: 2, tone: step(ladder, rung + 1), strength: 0.7 });
  };

  for (let part = 0; part < 4; part++) {
    const bar = part * 4;
    const [first, second] = part === 2 ? [other, mirrored] : [call, reply];
    // The theme is told the same way each time, so its start must not hang on what came before.
    rung = middleRung + (part === 2 ? 2 : 0);
    say(bar, first, false);
    say(bar + 1, second, part === 3);
    say(bar + 2, first, part === 3);
    rest(bar + 3, part % 2 === 1);
  }
  return { chords, melody };
}

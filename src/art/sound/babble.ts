import type { Tape, Tone } from './tape';

export type Temper = 'glad' | 'cross' | 'sleepy';

/** Where the mouth rings for "a", "e", "i", "o" and "u". */
const VOWELS = [
  [800, 1250],
  [480, 1900],
  [330, 2300],
  [500, 900],
  [350, 700],
];

/** Syllables, seconds each, pitch at the start and end of the sentence, how far each syllable bends. */
const TEMPERS: Record<Temper, [number, number, number, number, number]> = {
  glad: [7, 0.105, 1, 1.35, 1.15],
  cross: [6, 0.1, 1, 0.78, 0.88],
  sleepy: [5, 0.23, 0.86, 0.7, 0.92],
};

function vowel(pitch: number, [first, second]: number[]): Tone {
  const ring = (k: number, at: number, width: number) => 1 / (1 + ((k * pitch - at) / width) ** 2);
  return Array.from({ length: 14 }, (_, i) => (ring(i + 1, first, 130) + 0.5 * ring(i + 1, second, 180) + 0.03) / 1.3);
}

export const babbleSeconds = (temper: Temper) => TEMPERS[temper][0] * TEMPERS[temper][1] + 0.08;

/** A small figure talks in vowels only. */
export function babble(tape: Tape, p: number, temper: Temper): void {
  const [count, long, from, to, bend] = TEMPERS[temper];
  let last = -1;
  for (let i = 0; i < count; i++) {
    let next = Math.floor(tape.random() * VOWELS.length);
    if (next === last) next = (next + 1) % VOWELS.length;
    last = next;
    const melody = from * (to / from) ** (i / (count - 1)) * (0.92 + 0.16 * tape.random());
    const pitch = 330 * p * melody;
    const end = i === count - 1 ? 1.35 : 0.95;
    tape.glide(i * long, long * end, pitch, pitch * bend, 1, {
      tone: vowel(pitch, VOWELS[next]),
      attack: 0.018,
      release: long * 0.35,
      wobble: 7,
      depth: 0.008,
    });
  }
}

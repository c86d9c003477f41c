import type { Clip } from '../../engine/clip';
import { seedOf } from '../../engine/random';
import { babble, babbleSeconds, type Temper } from './babble';
import { EFFECT_LOUDNESS, level } from './loudness';
import type { Recipe } from './recipe';
import { results } from './results';
import { Tape } from './tape';
import { taps } from './taps';
import { things } from './things';

export { type Mood, moodOf } from '../music/moods';

export const recipes: Record<string, Recipe> = { ...taps, ...results, ...things };

/** Half tones by which the names of one recipe differ, so that two games don't sound alike. */
const TUNING = [0, 2, -2, 1, -1, 3, -3, 4, -4, 5];
/** Two octaves: a longer run stays on top. */
const HIGHEST_STEP = 10;
/** Calls within this many seconds climb. */
const CLIMB = 2;

const named = new Map<string, { recipe: Recipe; pitch: number }>();
for (const recipe of Object.values(recipes)) {
  for (const [i, name] of recipe.names.split(' ').entries()) named.set(name, { recipe, pitch: pitchOfName(i) });
}

/** Names that are made of a figure's name and what it does. */
const TALK: [RegExp, Temper, loop?: boolean][] = [
  [/^daiji_(.+)/, 'sleepy', true],
  [/^(?:chibao|shengli)_(.+)/, 'glad'],
  [/^(顺子)$/, 'glad'],
  [/^(要不起)$/, 'cross'],
  [/^(.+)shengli$/, 'glad'],
  [/^(.+)shibai$/, 'cross'],
];

const clips = new Map<string, Clip | undefined>();

function semitones(count: number): number {
  return 2 ** (count / 12);
}

/** The pitch of a recipe's n-th name; after ten names the pitches come round again. */
export function pitchOfName(index: number): number {
  return semitones(TUNING[index % TUNING.length]);
}

/** The last part of an address with folders. */
const lastPart = (name: string) => name.slice(name.lastIndexOf('/') + 1);

/**
 * The effect that a game calls by this name; of an address only the last part counts. `step` is for sounds that climb
 * (see `Climb`). Nothing for unknown names: they are silent.
 */
export function effect(name: string, step = 0): Clip | undefined {
  const last = lastPart(name);
  const rung = climbs(last) ? Math.min(step, HIGHEST_STEP) : 0;
  const key = rung ? `${last}+${rung}` : last;
  if (!clips.has(key)) clips.set(key, make(key, last, rung));
  return clips.get(key);
}

/**
 * A sound that only one game knows, for the list of sounds in its bundle: a recipe of its own, or the name of a shared
 * effect that it sounds like, so many half tones higher.
 */
export function ownSound(name: string, like: string | Omit<Recipe, 'names'>, halfTones = 0): Clip {
  const known = typeof like === 'string' ? named.get(like) : { recipe: like, pitch: 1 };
  if (!known) throw new Error(`There is no effect "${like}" that "${name}" could sound like.`);
  const { recipe, pitch } = known;
  const p = pitch * semitones(halfTones);
  return clip(name, recipe.seconds, recipe.loop, recipe.lift, (tape) => recipe.make(tape, p, 0));
}

function make(key: string, name: string, step: number): Clip | undefined {
  // Every cure has its own name and is the same good news, a little higher or lower.
  const cured = name.startsWith('end_');
  const known = named.get(cured ? 'end' : name);
  if (known) {
    const { recipe, pitch } = known;
    const p = cured ? semitones((seedOf(name) % 9) - 4) : pitch;
    return clip(key, recipe.seconds, recipe.loop, recipe.lift, (tape) => recipe.make(tape, p, step));
  }
  for (const [pattern, temper, loop] of TALK) {
    const figure = pattern.exec(name)?.[1];
    if (!figure) continue;
    // One figure keeps its voice, whatever it says.
    const p = semitones((seedOf(figure) % 13) - 6);
    // Who waits sighs now and then, not without a breath.
    return clip(key, babbleSeconds(temper) + (loop ? 1.4 : 0), loop, 0, (tape) => babble(tape, p, temper));
  }
}

function clip(name: string, seconds: number, loop = false, lift = 0, lay: (tape: Tape) => void): Clip {
  return {
    name,
    kind: 'effect',
    seconds,
    render(rate) {
      const tape = new Tape(seconds, rate, name, loop);
      lay(tape);
      const { samples } = tape;
      if (!loop) {
        const soft = Math.round(rate * 0.008);
        for (let i = 1; i <= soft; i++) samples[samples.length - i] *= (i - 1) / soft;
      }
      return level(samples, rate, EFFECT_LOUDNESS + lift);
    },
  };
}

const climbing = [recipes.chime, recipes.done];
const climbs = (name: string) => climbing.some((recipe) => recipe === named.get(lastPart(name))?.recipe);

/** Counts how far a climbing sound has come: each call within two seconds of the last one is a step higher. */
export class Climb {
  private last = -CLIMB;
  private at = -1;

  /** The step for `effect`, for a sound that starts at `seconds`. */
  step(name: string, seconds: number): number {
    if (!climbs(name)) return 0;
    this.at = seconds - this.last < CLIMB ? this.at + 1 : 0;
    this.last = seconds;
    return this.at;
  }
}

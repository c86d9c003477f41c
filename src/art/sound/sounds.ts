import type { ReadyClip } from '../../engine/clip';
import { seedOf } from '../../engine/random';
import { babble, babbleSeconds, type Temper } from './babble';
import { level } from './loudness';
import type { Recipe } from './recipe';
import { results } from './results';
import { Tape } from './tape';
import { taps } from './taps';
import { things } from './things';

export const recipes: Record<string, Recipe> = { ...taps, ...results, ...things };

/** Half tones by which the names of one recipe differ, so that two games don't sound alike. */
const TUNING = [0, 2, -2, 1, -1, 3, -3, 4, -4, 5];
/** Two octaves: a longer run stays on top. */
const HIGHEST_STEP = 10;
/** Who waits sighs now and then, softly: this often, in seconds, and so many decibels below all others. */
const WAIT = 6;
export const WAIT_LIFT = -9;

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

const clips = new Map<string, ReadyClip | undefined>();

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
 * The effect that a game calls by this name; of an address only the last part counts. Chimes climb by themselves, unless
 * the game says by `step` how high one is. Nothing for unknown names: they are silent.
 */
export function effect(name: string, step?: number): ReadyClip | undefined {
  const last = lastPart(name);
  const rung = step === undefined || !hasSteps(last) ? undefined : Math.min(step, HIGHEST_STEP);
  const key = rung === undefined ? last : `${last}+${rung}`;
  if (!clips.has(key)) clips.set(key, make(key, last, rung));
  return clips.get(key);
}

/**
 * A sound that only one game knows, for the list of sounds in its bundle: like the shared effect of that name, but so
 * many half tones higher and decibels louder.
 */
export function ownSound(name: string, like: string, halfTones = 0, louder = 0): ReadyClip {
  const known = named.get(like);
  if (!known) throw new Error(`There is no effect "${like}" that "${name}" could sound like.`);
  const { recipe, pitch } = known;
  const p = pitch * semitones(halfTones);
  const order = ['ownSound', name, like, halfTones, louder];
  const { seconds, loop, lift = 0 } = recipe;
  return clip({ name, seconds, loops: loop, order }, lift + louder, (tape) => recipe.make(tape, p, 0));
}

function make(key: string, name: string, step?: number): ReadyClip | undefined {
  const facts = { name: key, order: ['effect', name, step] };
  // Every cure has its own name and is the same good news, a little higher or lower.
  const cured = name.startsWith('end_');
  const known = named.get(cured ? 'end' : name);
  if (known) {
    const { recipe, pitch } = known;
    const p = cured ? semitones((seedOf(name) % 9) - 4) : pitch;
    const { seconds, loop: loops, lift } = recipe;
    const climbs = recipe === recipes.chime && step === undefined;
    return clip({ ...facts, seconds, loops, climbs }, lift, (tape) => recipe.make(tape, p, step ?? 0));
  }
  for (const [pattern, temper, loops] of TALK) {
    const figure = pattern.exec(name)?.[1];
    if (!figure) continue;
    // One figure keeps its voice, whatever it says.
    const p = semitones((seedOf(figure) % 13) - 6);
    const seconds = loops ? WAIT : babbleSeconds(temper);
    return clip({ ...facts, seconds, loops }, loops ? WAIT_LIFT : 0, (tape) => babble(tape, p, temper));
  }
}

function clip(facts: Omit<ReadyClip, 'kind' | 'render'>, lift = 0, lay: (tape: Tape) => void): ReadyClip {
  const { name, seconds, loops } = facts;
  return {
    ...facts,
    kind: 'effect',
    render(rate) {
      const tape = new Tape(seconds, rate, name, loops);
      lay(tape);
      const { samples } = tape;
      if (!loops) {
        const soft = Math.round(rate * 0.008);
        for (let i = 1; i <= soft; i++) samples[samples.length - i] *= (i - 1) / soft;
      }
      return level(samples, rate, 'effect', lift);
    },
  };
}

const stepped = [recipes.chime, recipes.done];
const hasSteps = (name: string) => stepped.some((recipe) => recipe === named.get(name)?.recipe);

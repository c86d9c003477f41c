import type { Solution, Spot } from '../replay/solution';
import { type Trial, tryLevel } from './trial';

/** The same strokes and taps elsewhere: moved, turned, mirrored. */
export const elsewhere = (solution: Solution, place: (spot: Spot) => Spot): Solution =>
  solution.map((step) => {
    if (typeof step === 'string') return step;
    if ('tap' in step) return { ...step, tap: place(step.tap) };
    if (!('drag' in step)) return step;
    return { ...step, drag: step.drag.map(place), ...(step.with && { with: step.with.map(place) }) };
  });

export const fromTheOtherSide = (solution: Solution) => elsewhere(solution, ([x, y]) => [-x, y]);

/**
 * How many answers of earlier boards win this one too: so somebody plays who draws what has helped before, and doesn't
 * look at what is new. Counting ends above `most`.
 */
export function knownAnswersWin(trial: Omit<Trial, 'solution'>, answers: Iterable<Solution>, most = 0): number {
  let wins = 0;
  for (const solution of answers) if (tryLevel({ ...trial, solution }).win && ++wins > most) break;
  return wins;
}

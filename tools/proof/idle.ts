import { CountDown } from '../../src/flow/rules/CountDown';
import { playOut } from '../../src/kits/replay/playOut';
import type { Board, Entered } from './game';

/** Seconds for which nobody touches anything, at least; and in every tenth level, for timers that no clock shows. */
const [short, long] = [10, 60];
/** From the end of a countdown to the outcome that it brings. */
const aftermath = 5;

/** Leaves a stage that has just begun alone: as long as its solution took, and through its countdown. */
export function isWonByWaiting({ level }: Board, { root, proof: { goal } }: Entered, solved: number): boolean {
  const wait = (seconds: number) => playOut({ root, goal, seconds }).win;
  const first = wait(Math.max(solved, level % 10 === 1 ? long : short));
  if (first !== undefined) return first;
  const clocks = root.all(CountDown);
  if (!clocks.length) return false;
  // Of a long time only the last part is sat through.
  for (const clock of clocks) if (clock.timeCount > short) clock.timeCount = short;
  return wait(short + aftermath) === true;
}

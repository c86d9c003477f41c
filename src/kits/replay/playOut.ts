import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { type Node, stage } from '../../engine';
import { type Replayed, replay } from './replay';
import type { Goal, Solution } from './solution';

/** How a run ended; without a decision there is no `win`. */
export interface Ending {
  win?: boolean;
  seconds: number;
  /** What the solution asked for in vain. Such a run is never won. */
  fault?: string;
}

export interface Run extends Pick<Replayed, 'words' | 'bot' | 'blur' | 'instead' | 'hand' | 'rest'> {
  /** The level or stage that is played. */
  root: Node;
  solution?: Solution;
  /** Of a game that never ends: what counts as its win. */
  goal?: Goal;
  /** How long an outcome is waited for. */
  seconds?: number;
  /** Called after each step, with the number of steps so far. */
  watch?(steps: number): void;
}

/** No level takes a quarter of an hour. */
const longest = 60 * 900;

/** Plays the level that has just begun, until its first outcome. */
export function playOut({ solution = [], seconds = 60, goal, watch, ...level }: Run): Ending {
  const heard = new Set<string>();
  const listened = new Set<string>();
  let win: boolean | undefined;
  let fault: string | undefined;
  const note = ({ type }: Event) => void heard.add(type);
  const decide = ({ data }: Event<{ win: boolean }>) => {
    win ??= data.win;
  };
  App.inst.on(EventDef.LevelOutcome, decide, heard);
  const touches = replay(solution, {
    ...level,
    complain: (what) => {
      fault ??= what;
    },
    heard: (event) => {
      if (!listened.has(event)) App.inst.on(event, note, heard);
      listened.add(event);
      return heard.delete(event);
    },
  });
  const clock = level.hand ?? stage;
  level.hand?.layThumb();
  let steps = 0;
  // The waiting begins with the last touch.
  let left = 60 * seconds;
  try {
    for (; win === undefined && left > 0 && steps < longest; steps++) {
      if (touches.next().done) {
        left--;
        level.rest?.();
      }
      clock.step();
      watch?.(steps + 1);
      if (goal && goal.count() >= goal.least) win ??= true;
    }
  } finally {
    App.inst.off(EventDef.LevelOutcome, decide, heard);
    for (const event of listened) App.inst.off(event, note, heard);
  }
  if (!fault) return { win, seconds: steps / 60 };
  return { win: win ? undefined : win, seconds: steps / 60, fault };
}

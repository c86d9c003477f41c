import { App } from '../../core/App';
import type { Event } from '../../core/Event';
import { type Node, stage } from '../../engine';
import { EventDef } from '../../flow/EventDef';
import { type Replayed, replay } from './replay';
import type { Solution } from './solution';

/** How a run ended; without a decision there is no `win`. */
export interface Ending {
  win?: boolean;
  seconds: number;
}

export interface Run extends Pick<Replayed, 'words' | 'bot' | 'blur'> {
  /** The level or stage that is played. */
  root: Node;
  solution?: Solution;
  /** How long an outcome is waited for. */
  seconds?: number;
}

/** No level takes ten minutes. */
const longest = 60 * 600;

/** Plays the level that has just begun, until its first outcome. */
export function playOut({ solution = [], seconds = 60, ...level }: Run): Ending {
  const heard = new Set<string>();
  const listened = new Set<string>();
  let win: boolean | undefined;
  const note = ({ type }: Event) => void heard.add(type);
  const decide = ({ data }: Event<{ win: boolean }>) => {
    win ??= data.win;
  };
  App.inst.on(EventDef.LevelOutcome, decide, heard);
  const bot = () => {
    if (level.bot?.()) win ??= true;
  };
  const touches = replay(solution, {
    ...level,
    bot,
    heard: (event) => {
      if (!listened.has(event)) App.inst.on(event, note, heard);
      listened.add(event);
      return heard.delete(event);
    },
  });
  let steps = 0;
  // The waiting begins with the last touch.
  let left = 60 * seconds;
  for (; win === undefined && left > 0 && steps < longest; steps++) {
    if (touches.next().done) left--;
    stage.step();
  }
  App.inst.off(EventDef.LevelOutcome, decide, heard);
  for (const event of listened) App.inst.off(event, note, heard);
  return { win, seconds: steps / 60 };
}

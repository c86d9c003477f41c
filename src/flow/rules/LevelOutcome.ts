import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { LevelRoot } from '../levels/LevelRoot';

/** What pieces hand over with `GameOver`. */
export interface Outcome {
  win: boolean;
  delay?: number;
  targets?: unknown;
  isPlayYl?: boolean;
}

/** Reads the data of `GameOver`: a boolean, a record with `result`, a mere `delay` for a win, or nothing for a loss. */
export function outcomeOf(data: unknown): Outcome {
  if (typeof data !== 'object' || data === null) return { win: data === true };
  const { result, ...rest } = data as { result?: boolean } & Omit<Outcome, 'win'>;
  return { ...rest, win: result ?? 'delay' in rest };
}

/**
 * Each level, and each stage of one, ends once. Who has an outcome to tell asks here first; the first one counts and is
 * announced, later ones do nothing. The board takes no touches from then on.
 */
export class LevelOutcome {
  /** The outcome that counts; none while the level is being played. */
  private static decided?: boolean;
  private static isShown = false;

  /** A level that was left has no outcome any more. */
  static get isDecided(): boolean {
    return LevelOutcome.decided !== undefined || LevelRoot.isLeft;
  }

  /** A lost stage goes on only by a revive; a won one leads to the next. */
  static get isLost(): boolean {
    return LevelOutcome.decided === false || LevelRoot.isLeft;
  }

  /** For a new level, a new stage, a revive and a paid skip. */
  static open(): void {
    LevelOutcome.decided = undefined;
    LevelOutcome.isShown = false;
    LevelRoot.touchable = true;
  }

  /** Answers whether this outcome is the first. */
  static pass(win: boolean): boolean {
    if (LevelOutcome.isDecided) return false;
    LevelOutcome.decided = win;
    LevelRoot.touchable = false;
    App.inst.dispatchEventWith(EventDef.LevelOutcome, { win });
    return true;
  }

  /** Answers whether the result may be shown now: once, for the outcome that counts. */
  static show(win: boolean): boolean {
    if (LevelRoot.isLeft) return false;
    if (!LevelOutcome.pass(win) && (LevelOutcome.isShown || LevelOutcome.decided !== win)) return false;
    LevelOutcome.isShown = true;
    return true;
  }
}

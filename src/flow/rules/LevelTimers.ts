import { Component } from '../../engine';
import { LevelRoot } from '../levels/LevelRoot';

/** Lends its life to the timers of one level or stage. */
class LevelClock extends Component {
  override onDestroy(): void {
    for (const [key, { clock }] of keyed) if (clock === this) keyed.delete(key);
  }
}

interface Keyed {
  clock: LevelClock;
  run: () => void;
}
const keyed = new Map<string, Keyed>();

/** The running stage's clock, else the level's. */
function clockNow(): LevelClock {
  const { levelNode } = LevelRoot.inst;
  const node = levelNode?.child('levelRoot')?.children[0] ?? levelNode ?? LevelRoot.inst.root;
  return node.get(LevelClock) ?? node.addComponent(LevelClock);
}

function arm(key: string, run: () => void, seconds: number, repeats: boolean): void {
  LevelTimers.scheduleClear(key);
  const clock = clockNow();
  if (repeats) clock.schedule(run, seconds);
  else clock.scheduleOnce(run, seconds);
  keyed.set(key, { clock, run });
}

/**
 * Timers under keys, as `TimeSystem` has them, that end with the level or stage that armed them and stand still with
 * it. Arming a key again replaces its timer.
 */
export const LevelTimers = {
  scheduleOnce(key: string, seconds: number, callBack: () => void): void {
    const run = () => {
      keyed.delete(key);
      callBack();
    };
    arm(key, run, seconds, false);
  },
  registSecondUpdate(key: string, callBack: () => void, seconds = 1): void {
    arm(key, () => callBack(), seconds, true);
  },
  scheduleClear(key: string): void {
    const timer = keyed.get(key);
    timer?.clock.unschedule(timer.run);
    keyed.delete(key);
  },
  hasSchedule(key: string): boolean {
    return keyed.has(key);
  },
};

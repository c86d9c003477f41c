/*
 * Keeps a clock that follows a given server time and drives four kinds of timers. Nothing advances
 * unless update is called with the frame time in seconds; it runs the frame callbacks first, then
 * the one-shot, periodic and progress timers. Clearing a key leaves an undefined entry in its map,
 * so a key armed again keeps its old place in the order. The loops walk over copies, which lets
 * callbacks arm and clear timers freely.
 */
import { twoDigits } from './DataUtil';

interface Once {
  /**
   * Seconds still to go; update counts this down.
   */
  time: number;
  callBack: () => void;
  isStop: boolean;
}
interface Periodic {
  /**
   * Seconds gathered since the last call; this one counts up towards second.
   */
  time: number;
  second: number;
  callBack: () => void;
  pause: boolean;
}
interface Progress {
  time: number;
  passTime: number;
  callBack: (progress: number) => void;
}

const oneDaySecond = 86400;
/** Sums of frame times come out a hair too short. */
const hair = 1e-6;

const now = () => Math.round(Date.now() / 1000);
/**
 * Gives the calendar date in the device's time zone, so day changes follow local midnight.
 */
const dateOf = (seconds: number) => new Date(seconds * 1000).toDateString();

/** The clock, and timers under keys that outlive scenes and nodes. Arming a key replaces what it held. */
class TimeService {
  readonly oneDaySecond = oneDaySecond;
  private serverTimestamp = 0;
  private localTimestamp = 0;
  private readonly updateMap = new Map<string, ((dt: number) => void) | undefined>();
  private readonly scheduleMap = new Map<string, Once | undefined>();
  private readonly secondUpdateMap = new Map<string, Periodic | undefined>();
  private readonly timeUpdateMap = new Map<string, Progress | undefined>();
  private timeUpdateList: Progress[] = [];

  // ── Time and days, in seconds since the epoch ──

  getServerTime(): number {
    // The server's stamp plus what the device clock has counted since. A stamp of 1000 taken at
    // local 5000 gives 1060 at local 5060. Before the first updateTimestamp both fields are 0, and
    // this is plain device time.
    return this.serverTimestamp + now() - this.localTimestamp;
  }
  updateTimestamp(seconds: number): void {
    this.serverTimestamp = seconds;
    this.localTimestamp = now();
  }
  isNextDay(seconds?: number): boolean {
    // A missing or zero stamp counts as an earlier day.
    return !seconds || this.isNextDay2(seconds, this.getServerTime());
  }
  isNextDay2(a: number, b: number): boolean {
    return dateOf(a) !== dateOf(b);
  }
  /** Days that have begun since, 3 at most. */
  dayOffsetBut3(seconds?: number, until = this.getServerTime()): number {
    // Without a stamp the answer is the maximum, as after a long absence.
    if (!seconds) return 3;
    if (!this.isNextDay2(seconds, until)) return 0;
    return Math.min(3, Math.max(0, Math.ceil((until - seconds) / oneDaySecond)));
  }
  getTimeByHour(hour: number): number {
    return Math.floor(new Date(this.getServerTime() * 1000).setHours(hour, 0, 0, 0) / 1000);
  }
  getNextFiveTime(): number {
    const five = this.getTimeByHour(5);
    // At five o'clock exactly this answers the present moment, whereas getLeftTimeToFive answers a
    // full day.
    return five >= this.getServerTime() ? five : five + oneDaySecond;
  }
  getLeftTimeToFive(): number {
    const left = this.getTimeByHour(5) - this.getServerTime();
    return left > 0 ? left : left + oneDaySecond;
  }
  getLeftTimeToNextDay(): number {
    return this.getTimeByHour(0) + oneDaySecond - this.getServerTime();
  }

  // ── Texts ──

  getTimeStr(seconds: number): string {
    const days = Math.floor(seconds / oneDaySecond);
    if (days) return `${days}天`;
    const [hours, minutes, rest] = [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60];
    return `${hours ? `${hours}时` : ''}${minutes ? `${minutes}分` : ''}${!hours && rest ? `${rest}秒` : ''}`;
  }
  convertTime(seconds: number, chinese = false): string {
    const [hours, minutes, rest] = [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60];
    const fields = seconds < 3600 ? [minutes, rest] : [hours, minutes, rest];
    // Drops the hour sign when there are only two fields, which keeps signs and values aligned: 65
    // becomes "01分05秒".
    const signs = ['时', '分', '秒'].slice(3 - fields.length);
    return chinese ? fields.map((value, i) => twoDigits(value) + signs[i]).join('') : fields.map(twoDigits).join(':');
  }
  getHourMinTime(seconds: number): string {
    const time = seconds % oneDaySecond;
    return `${twoDigits(Math.floor(time / 3600))}:${twoDigits(Math.floor((time % 3600) / 60))}`;
  }
  getYearMonthDay(seconds: number): string {
    const date = new Date(seconds * 1000);
    return `${date.getFullYear()}.${date.getMonth() + 1}.${date.getDate()}`;
  }

  // ── Timers ──

  registUpdate(key: string, callback: (dt: number) => void): void {
    this.updateMap.set(key, callback);
  }
  unregistUpdate(key: string): void {
    if (this.updateMap.has(key)) this.updateMap.set(key, undefined);
  }

  scheduleOnce(key: string, seconds: number, callBack: () => void): void {
    this.scheduleMap.set(key, { time: seconds, callBack, isStop: false });
  }
  scheduleClear(key: string): void {
    if (this.scheduleMap.has(key)) this.scheduleMap.set(key, undefined);
  }
  hasSchedule(key: string): boolean {
    return Boolean(this.scheduleMap.get(key));
  }
  /**
   * A stopped timer keeps its remaining time and goes on from there when released.
   */
  scheduleOnceSetStop(key: string, stop: boolean): void {
    const timer = this.scheduleMap.get(key);
    if (timer) timer.isStop = stop;
  }
  scheduleClearAll(): void {
    for (const key of this.scheduleMap.keys()) this.scheduleMap.set(key, undefined);
  }

  registSecondUpdate(key: string, callBack: () => void, second = 1): void {
    this.secondUpdateMap.set(key, { time: 0, second, callBack, pause: false });
  }
  unregistSecondUpdate(key: string): void {
    if (this.secondUpdateMap.has(key)) this.secondUpdateMap.set(key, undefined);
  }
  setSecondUpdatePause(key: string, pause: boolean): void {
    const entry = this.secondUpdateMap.get(key);
    if (entry) entry.pause = pause;
  }

  /** Every frame with the share of the time that has passed, last with exactly 1. */
  timeUpdate(time: number, callBack: (progress: number) => void): void {
    // These have no key, so apart from clear() nothing can end one early.
    this.timeUpdateList.push({ time, passTime: 0, callBack });
  }
  timeMapUpdate(key: string, time: number, callBack: (progress: number) => void): void {
    this.timeUpdateMap.set(key, { time, passTime: 0, callBack });
  }
  clearTimeMapUpdate(key: string): void {
    if (this.timeUpdateMap.has(key)) this.timeUpdateMap.set(key, undefined);
  }

  update(frameTime: number): void {
    // A frame longer than half a second, as after a stall, counts as 0.016 s, so timers don't all
    // run out at once.
    const dt = frameTime > 0.5 ? 0.016 : frameTime;
    // The copy keeps a callback registered during this pass waiting until the next frame.
    for (const [, callback] of [...this.updateMap]) callback?.(dt);
    for (const [key, timer] of [...this.scheduleMap]) {
      // An earlier callback may have cleared or replaced it.
      if (!timer || timer.isStop || this.scheduleMap.get(key) !== timer) continue;
      timer.time -= dt;
      if (timer.time > hair) continue;
      // Emptied before the call, so that the callback can arm the same key again without losing
      // the new timer.
      this.scheduleMap.set(key, undefined);
      timer.callBack();
    }
    for (const [key, entry] of [...this.secondUpdateMap]) {
      if (!entry || entry.pause || this.secondUpdateMap.get(key) !== entry) continue;
      entry.time += dt;
      if (entry.time < entry.second - hair) continue;
      // Subtracting the period instead of resetting to 0 carries the surplus over: 1.01 with a
      // period of 1 leaves 0.01, and the rhythm doesn't drift. There is at most one call a frame.
      entry.time -= entry.second;
      entry.callBack();
    }
    this.advanceProgress(dt);
  }

  /** Forgets all timers, as at the start of the program. */
  clear(): void {
    this.updateMap.clear();
    this.scheduleMap.clear();
    this.secondUpdateMap.clear();
    this.timeUpdateMap.clear();
    this.timeUpdateList = [];
  }

  private advanceProgress(dt: number): void {
    const step = (tween: Progress, end: () => void) => {
      tween.passTime += dt;
      const done = tween.passTime >= tween.time - hair;
      // The timer is removed before its last call, so a callback that gets 1 may start another
      // under the same key. A duration of 0 is done on its first step and never reaches the
      // division.
      if (done) end();
      tween.callBack(done ? 1 : tween.passTime / tween.time);
    };
    // Runs the newest first, on a copy, because end replaces the list meanwhile.
    for (const tween of [...this.timeUpdateList].reverse())
      step(tween, () => {
        this.timeUpdateList = this.timeUpdateList.filter((other) => other !== tween);
      });
    for (const [key, tween] of [...this.timeUpdateMap])
      if (tween && this.timeUpdateMap.get(key) === tween) step(tween, () => this.timeUpdateMap.set(key, undefined));
  }
}

/**
 * One instance serves all callers, so keys must be unique across the program, or one user's timer
 * displaces another's.
 */
export const TimeSystem = new TimeService();

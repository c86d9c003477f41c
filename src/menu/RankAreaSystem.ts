/*
 * Keeps invented counts of players by province, along with the totals of those who entered and
 * passed, and draws a ranking from them. Starting takes up the stored counts or builds new ones;
 * after that the second-by-second update either begins a new day or adds a random amount and
 * stores the result. Counts are kept as fractions and floored only when read. Before init has run
 * there are no counts, and both totals read 0.
 */
import { shuffle } from '../core/draw';
import { isRecord, StorageDataMgr } from '../core/StorageDataMgr';
import { TimeSystem } from '../core/TimeSystem';
import { provinces, RankCfg } from './RankCfg';

export interface AreaEntry {
  provinceid: number;
  source: number;
  /** The place, set for the player's own province. */
  rank?: number;
}
type Band = 'time0' | 'time8' | 'time16';

const storageKey = 'RankAreaStorage';
const entered = '进入人数';
const passed = '通关人数';
const now = () => Math.round(Date.now() / 1000);

function secondsOfDay(): number {
  const date = new Date();
  return date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds();
}
/**
 * Each limit still belongs to the earlier band: 28800, eight in the morning, is time0, and 28801
 * is time8.
 */
const bandAt = (seconds: number): Band => (seconds <= 28800 ? 'time0' : seconds <= 57600 ? 'time8' : 'time16');

/** How many people play today, by province. The figures are imagined on the device and begin anew each day. */
class RankArea {
  /** The player's province: 北京. */
  areamId = 0;
  myAreaInfo?: AreaEntry;
  /** For each province the figures 1 to 10 in an order of its own. */
  roleMap: number[][] = [];
  private data: { updateTime: number; addMap?: Record<string, number> } = { updateTime: 0 };
  enterTime = 0;
  passTime = 0;

  init(): void {
    this.areamId = provinces.findIndex(([, full]) => full.includes('北京')) + 1;
    this.roleMap = provinces.map(() => shuffle(Array.from({ length: 10 }, (_, i) => i + 1)));
    this.initData();
    TimeSystem.registSecondUpdate('rankAreaSystem', () => this.updateSecond());
  }

  getEnterNum(): number {
    return Math.floor(this.data.addMap?.[entered] ?? 0);
  }
  getPassNum(): number {
    return Math.floor(this.data.addMap?.[passed] ?? 0);
  }
  /** All provinces, the fullest first. */
  getAreaRankList(): AreaEntry[] {
    // Ids count from 1, as areamId does; a province without a count gets 0.
    const list: AreaEntry[] = provinces.map(([name], i) => ({
      provinceid: i + 1,
      source: Math.floor(this.data.addMap?.[name] ?? 0),
    }));
    list.sort((a, b) => b.source - a.source);
    const place = list.findIndex(({ provinceid }) => provinceid === this.areamId);
    // This is the same object as in the list, so the rank set on it shows there too.
    this.myAreaInfo = list[place];
    this.myAreaInfo.rank = place + 1;
    return list;
  }
  getAreaRank(done?: () => void): void {
    done?.();
  }
  enterLevel(): void {
    this.enterTime++;
  }
  passLevel(): void {
    this.passTime++;
  }

  private initData(): void {
    const stored = StorageDataMgr.getObject<{ updateTime?: unknown; addMap?: unknown }>(storageKey, {});
    const counts = isRecord(stored.addMap) ? stored.addMap : {};
    // A missing count would become NaN in grow and stay so, hence one gap discards the whole
    // stored map.
    const isWhole = RankCfg.every(({ name }) => Number.isFinite(counts[name]));
    this.data = { updateTime: Number(stored.updateTime) || 0 };
    if (isWhole) this.data.addMap = counts as Record<string, number>;
    else this.resetAddMap();
  }

  /** A new day, filled up to the current minute. */
  private resetAddMap(): void {
    const seconds = secondsOfDay();
    const addMap = Object.fromEntries(RankCfg.map(({ name }) => [name, 0]));
    this.data = { updateTime: now(), addMap };
    for (let minute = Math.floor(seconds / 60); minute > 0; minute--) this.grow(bandAt(seconds), 60);
  }

  private updateSecond(): void {
    // Only a reset sets updateTime, so it marks the day of the counts and not the last save.
    if (TimeSystem.isNextDay2(this.data.updateTime, now())) {
      this.resetAddMap();
      return;
    }
    this.grow(bandAt(secondsOfDay()), 1);
    StorageDataMgr.setObject(storageKey, this.data);
  }

  private grow(band: Band, times: number): void {
    const { addMap } = this.data;
    if (!addMap) return;
    // One draw serves the whole span: rates of 0.1 and 0.3 over 60 seconds add between 6 and 18.
    for (const { name, [band]: rates } of RankCfg)
      addMap[name] += times * (rates[0] + (rates[1] - rates[0]) * Math.random());
  }
}

export const RankAreaSystem = new RankArea();

import Config from '../../core/app/Config';
import { isRecord, StorageDataMgr } from '../../core/save/StorageDataMgr';
import { Draws } from '../../core/services/Draws';
import { TimeSystem } from '../../core/services/TimeSystem';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { assign } from '../../engine';
import type { MainUI } from '../main/MainUI';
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
const bandAt = (seconds: number): Band => (seconds <= 28800 ? 'time0' : seconds <= 57600 ? 'time8' : 'time16');

/** Levels entered or passed since the last report of them. */
interface Tally {
  count: number;
  /** Seconds; the first one is reported at once. */
  sent: number;
}

/**
 * How many people play today, by province. The figures are imagined on the device and begin anew each day.
 * The game server could add those of all players, but it has no such counters yet.
 */
class RankArea {
  readonly gameId = Config.gameId;
  /** The server's counters for all players. */
  readonly sumEnterId = 9999;
  readonly sumPassId = 9998;
  /** The least time between two reports, in seconds. */
  readonly sendSpaceTime = 3600;
  readonly rankAddCfgMap = new Map(RankCfg.map((rates) => [rates.name as string, rates]));
  areaInfo = { ip: '', country: '', province: '', city: '', county: '', isp: '', area: '' };
  /** The player's province, from 1. */
  areamId = 0;
  myAreaInfo?: AreaEntry;
  /** The provinces' counts on the server. */
  rankList: AreaEntry[] = [];
  sumEnterNum = 0;
  sumPassNum = 0;
  /** For each province the figures 1 to 10 in an order of its own. */
  roleMap: number[][] = [];
  private data: { updateTime: number; addMap?: Record<string, number> } = { updateTime: 0 };
  private entries: Tally = { count: 0, sent: 0 };
  private passes: Tally = { count: 0, sent: 0 };

  init(): void {
    this.getArea();
    this.refreshSumNum();
    const draws = new Draws(() => Math.random());
    this.roleMap = provinces.map(() => draws.shuffle(Array.from({ length: 10 }, (_, i) => i + 1)));
    this.initData();
    TimeSystem.registSecondUpdate('rankAreaSystem', () => this.updateSecond());
  }

  getEnterNum(): number {
    return Math.floor(this.sumEnterNum + (this.data.addMap?.[entered] ?? 0));
  }
  getPassNum(): number {
    return Math.floor(this.sumPassNum + (this.data.addMap?.[passed] ?? 0));
  }
  /** All provinces, the fullest first. */
  getAreaRankList(): AreaEntry[] {
    const list: AreaEntry[] = provinces.map(([name], i) => ({
      provinceid: i + 1,
      source: Math.floor(this.data.addMap?.[name] ?? 0),
    }));
    for (const { provinceid, source } of this.rankList) list[provinceid - 1].source += source;
    list.sort((a, b) => b.source - a.source);
    const place = list.findIndex(({ provinceid }) => provinceid === this.areamId);
    this.myAreaInfo = list[place];
    if (this.myAreaInfo) this.myAreaInfo.rank = place + 1;
    return list;
  }
  getAreaRank(done?: () => void): void {
    if (!this.areamId) this.getArea();
    done?.();
  }
  enterLevel(): void {
    this.report(this.entries, this.sumEnterId);
  }
  passLevel(): void {
    this.report(this.passes, this.sumPassId, this.areamId);
  }
  /** The server has no counters to add to. */
  addNumToServer(_id: number, _n: number, done?: () => void): void {
    done?.();
  }
  getServerNum(_id: number, done: (sum: number) => void): void {
    done(0);
  }

  /** Every player counts as one of 北京. */
  private getArea(): void {
    assign(this.areaInfo, { country: '中国', province: '北京' });
    const { province } = this.areaInfo;
    console.log('省份', province);
    this.areamId = provinces.findIndex(([, full]) => full.includes(province)) + 1;
    if (this.areamId) console.log('省份id', this.areamId);
  }
  private refreshSumNum(): void {
    for (const [id, field] of [
      [this.sumEnterId, 'sumEnterNum'],
      [this.sumPassId, 'sumPassNum'],
    ] as const)
      this.getServerNum(id, (sum) => {
        if (!sum) return;
        this[field] = Math.floor(sum);
        const menu = UIWind.get(UIDef.Urls.UI.MainUI) as MainUI | null;
        if (menu?.isShowing) menu.refreshRankTip();
      });
  }
  private report(tally: Tally, ...ids: number[]): void {
    tally.count++;
    if (now() - tally.sent < this.sendSpaceTime) return;
    tally.sent = now();
    for (const id of ids) this.addNumToServer(id, tally.count);
    tally.count = 0;
  }

  private initData(): void {
    const stored = StorageDataMgr.getObject<{ updateTime?: unknown; addMap?: unknown }>(storageKey, {});
    const counts = isRecord(stored.addMap) ? stored.addMap : {};
    const isWhole = RankCfg.every(({ name }) => Number.isFinite(counts[name]));
    this.data = { updateTime: typeof stored.updateTime === 'number' ? stored.updateTime : 0 };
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
    for (const { name, [band]: rates } of RankCfg)
      addMap[name] += times * (rates[0] + (rates[1] - rates[0]) * Math.random());
  }
}

export const RankAreaSystem = new RankArea();

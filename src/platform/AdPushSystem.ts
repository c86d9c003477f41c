/*
 * Keeps a stored record about the ad click that brought a player in and sends two kinds of event
 * about it over HTTP. Launch values go from the query into fields of the one instance, `checkData`
 * copies them into the stored map, and the later steps work on that map. A video that ends
 * schedules a question for the server's cost records, which `countCosts` adds to running sums and
 * holds against thresholds. Until `initData` has loaded the record, `showVideo` and
 * `watchVideoEnd` return at once.
 */
import Config from '../core/app/Config';
import { isRecord, StorageDataMgr } from '../core/save/StorageDataMgr';
import { twoDigits } from '../core/services/DataUtil';
import { TimeSystem } from '../core/services/TimeSystem';
import { assign } from '../engine';
import { HttpSystem } from './HttpSystem';
import { Platform } from './Platform';

/** What the player who came by one ad has brought since. */
interface AdPushMap {
  clickid?: string | number;
  clickidTime?: number;
  ecpm?: number;
  ipu?: number;
  sumAdCost?: number;
  sumAdNum?: number;
  /**
   * Time in milliseconds of the newest cost record counted so far; older or equal ones are
   * skipped.
   */
  costTime?: number;
  /**
   * Views whose cost reached the ecpm bar that held when they were counted.
   */
  fitNum?: number;
  loginEcpm?: number;
  loginIpu?: number;
  loginArpu?: number;
  isSendActive?: boolean;
  /**
   * Once set, no more costs are asked for.
   */
  isSendEcpm?: boolean;
}
interface AdRecord {
  openId?: string;
  adPushMap?: AdPushMap;
}
interface AdCost {
  event_time: string;
  cost: number;
}
type Threshold = 'serverIpu' | 'serverEcpm' | 'serverArpu' | 'serverHuichuan';

/**
 * Turns "20" into 20, and whatever gives no finite number, such as "abc" or "Infinity", into 0.
 */
const numberOf = (value: unknown): number => (Number.isFinite(Number(value)) ? Number(value) : 0);

/** Reports to the advertiser that brought a player in: the start, and later what the player's ads earned. */
class AdPush {
  readonly localStorageKey = 'localStorageAdPush';
  readonly httpsAdress = `https://${Config.serverHost}:4443/admin/api/`;
  /** Seconds after the click in which earnings count. */
  timeLimit = 604800;
  liantiao = 0;
  /**
   * 0 stands for no click; the code tests it only for being truthy.
   */
  clickid: string | number = 0;
  clickidTime = 0;
  loginEcpm = 0;
  loginIpu = 0;
  loginArpu = 0;
  pvok = 0;
  /**
   * The server thresholds count only where the launch brought no value of its own, see
   * `countCosts`.
   */
  serverEcpm = 1;
  serverIpu = 1;
  serverArpu = 0;
  serverHuichuan = 1;
  localData?: AdRecord;

  /** No build runs on the platform that this is for. */
  get isTTPlatform(): boolean {
    return false;
  }

  init(): void {
    if (!this.isTTPlatform) return;
    // The record has to be loaded first, because `checkData` returns at once without it.
    this.initData();
    this.getClickId();
  }
  initData(): void {
    this.localData = StorageDataMgr.getObject<AdRecord>(this.localStorageKey, {});
    // A stored map of the wrong shape is dropped, and `checkData` then starts an empty one.
    if (!isRecord(this.localData.adPushMap)) this.localData.adPushMap = undefined;
  }
  saveToLocal(): void {
    StorageDataMgr.setObject(this.localStorageKey, this.localData);
  }
  /** A value that is no number, or out of range, leaves the threshold as it is. */
  tune(threshold: Threshold, value: unknown): void {
    // An empty string stays a string here, because `Number('')` would be 0 and pass as a
    // threshold. "30" becomes 30; "many" becomes NaN, which fails the comparison below.
    const number = typeof value === 'string' && value.trim() ? Number(value) : value;
    const most = threshold === 'serverHuichuan' ? 1 : Number.MAX_VALUE;
    if (typeof number === 'number' && number >= 0 && number <= most) this[threshold] = number;
  }

  getClickId(): void {
    const query = Platform.host?.launchQuery?.() ?? {};
    console.log('lauchInfo=', query);
    if (!query.clickid) {
      // A start without a click still goes on to `sendActive`, so a stored click that was not yet
      // reported is reported now.
      this.checkData();
      return;
    }
    this.setClickid(query.clickid, query);
    if (query.liantiao !== undefined) this.liantiao = numberOf(query.liantiao);
    if (query.pvok !== undefined) this.pvok = numberOf(query.pvok);
  }
  setClickid(id: string, query: Readonly<Record<string, string>>): void {
    console.log('setClickid id=', id);
    this.clickid = id;
    this.clickidTime = this.getCurTime();
    if (query.ecpm) this.loginEcpm = numberOf(query.ecpm);
    if (query.ipu) this.loginIpu = numberOf(query.ipu);
    if (query.arpu) this.loginArpu = numberOf(query.arpu);
    this.checkData();
  }
  /** The first click that a device stores stays. */
  checkData(): void {
    if (!this.localData) return;
    const map = (this.localData.adPushMap ??= {});
    // A stored 0 counts as no click, so a later launch that brings one can still fill the record.
    if (!map.clickid) {
      const { clickid, clickidTime, loginEcpm, loginIpu, loginArpu } = this;
      assign(map, { clickid, clickidTime, ecpm: 0, ipu: 0, sumAdCost: 0, sumAdNum: 0 });
      assign(map, { loginEcpm, loginIpu, loginArpu });
      this.saveToLocal();
    }
    if (this.loginArpu) map.loginArpu = this.loginArpu;
    this.sendActive();
  }
  sendActive(): void {
    const map = this.localData?.adPushMap;
    if (!map?.clickid || map.isSendActive) return;
    // Marked and saved before the request goes out, so a further launch sends nothing, even when
    // this request fails.
    map.isSendActive = true;
    this.saveToLocal();
    const params = { clickid: map.clickid, time: Date.now() };
    HttpSystem.Get(`${this.httpsAdress}sendBytedanceActiveEvent`, params, (answer) =>
      console.log('上报2sendActive responseJson=', answer),
    );
  }

  showVideo(): void {
    const map = this.localData?.adPushMap;
    if (!map?.clickid) return;
    if (this.liantiao) {
      // The request is built before the count below goes up, so it carries ipu 5 while the record
      // ends at 6.
      assign(map, { isSendEcpm: true, ecpm: 200, ipu: 5 });
      this.sendEcpmEvent();
    }
    map.ipu = (map.ipu ?? 0) + 1;
    this.saveToLocal();
  }
  watchVideoEnd(completed: boolean): void {
    const map = this.localData?.adPushMap;
    if (!map?.clickid || map.isSendEcpm || (this.pvok && !completed)) return;
    // The hour is taken when the video ends, not when the timer fires: one that ends at 10:59:30
    // still asks for hour 10.
    const hour = this.getCurTimeStr();
    TimeSystem.scheduleOnce(`adPush${Date.now()}`, 60, () => this.getEcpmFromServer(hour));
  }
  getCurTimeStr(): string {
    const now = new Date();
    return `${now.getFullYear()}-${twoDigits(now.getMonth() + 1)}-${twoDigits(now.getDate())}%20${twoDigits(now.getHours())}`;
  }
  getCurTime(): number {
    return Math.round(Date.now() / 1000);
  }
  isWorking(): boolean {
    const { clickid, clickidTime } = this.localData?.adPushMap ?? {};
    // Both times are in seconds, and a click exactly `timeLimit` old still counts.
    return Boolean(clickid && clickidTime && this.getCurTime() - clickidTime <= this.timeLimit);
  }

  getEcpmFromServer(timestr: string): void {
    const { openId, adPushMap: map } = this.localData ?? {};
    // Checked when the timer fires, since the record may have changed during the wait.
    if (!openId || !map || map.isSendEcpm || !this.isWorking()) return;
    const params = { openId, gameId: Config.gameId, timestr };
    HttpSystem.Get(`${this.httpsAdress}getBytedanceEcpm`, params, (answer) => {
      // A failed request answers with false, which has no `data`, so nothing is counted.
      const records = (answer as { data?: { records?: AdCost[] } } | undefined)?.data?.records;
      if (Array.isArray(records)) this.countCosts(map, records);
    });
  }

  sendEcpmEvent(): void {
    const { clickid, ecpm, ipu } = this.localData?.adPushMap ?? {};
    // Also writes the sums that `countCosts` has just put into the map.
    this.saveToLocal();
    const params = { gameid: Config.gameId, clickid, time: Date.now(), ecpm, ipu };
    HttpSystem.Get(`${this.httpsAdress}sendBytedanceEcpmEvent`, params, (answer) =>
      console.log('上报1sendEcpmEvent responseJson=', answer),
    );
  }

  private countCosts(map: AdPushMap, records: readonly AdCost[]): void {
    // A bar of 0 falls through to the next source, so a launch value beats the server's.
    const ecpmBar = map.loginEcpm || this.serverEcpm;
    const ipuBar = map.loginIpu || this.serverIpu;
    const arpuBar = this.loginArpu || map.loginArpu || this.serverArpu;
    let { sumAdCost = 0, sumAdNum = 0, costTime = 0, fitNum = 0 } = map;
    if (!sumAdCost) sumAdNum = 0;
    for (const { event_time, cost } of records) {
      const time = Date.parse(event_time);
      // Written as a negation so that a date that cannot be parsed (NaN) is skipped too. Records
      // must come oldest first, since each counted one raises `costTime`.
      if (!(time > costTime)) continue;
      costTime = time;
      sumAdCost += numberOf(cost) / 100000;
      sumAdNum++;
      // With a bar of 20, a cost of 2500 gives 25 and fits, while 100 gives 1 and does not.
      if (numberOf(cost) / 100 >= ecpmBar) fitNum++;
    }
    assign(map, { sumAdCost, sumAdNum, costTime, fitNum });
    // Costs of 2500, 100 and 2000 sum to 0.046 over 3 views, which makes about 15.33.
    if (sumAdNum) map.ecpm = (sumAdCost / sumAdNum) * 1000;
    // A bar of 0 switches its check off.
    if (arpuBar && sumAdCost >= arpuBar) this.reportByChance(map);
    if (ecpmBar && ipuBar && fitNum >= ipuBar) this.reportByChance(map);
  }
  private reportByChance(map: AdPushMap): void {
    // `Math.random()` stays below 1, so a value of 1 always sends. A lost draw ends the asking for
    // costs without a report.
    if (this.serverHuichuan >= Math.random()) this.sendEcpmEvent();
    else map.isSendEcpm = true;
  }
}

export const AdPushSystem = new AdPush();

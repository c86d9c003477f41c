/*
 * Builds GET requests to the game server and spreads the tuning values it returns. `init` sets the
 * root address, version and open id that later calls read. The named calls pass through
 * `httpDefaultGet`, which adds the version, to `httpGet`, which adds the game id and reads the
 * reply. `getPingbiLevel` stores its values in `mAdRate` and runs the matching entry of `effects`,
 * which changes this object or the thresholds of `AdPushSystem`.
 */
import Config from '../core/app/Config';
import { isRecord } from '../core/save/StorageDataMgr';
import { device } from '../engine';
import { AdPushSystem } from './AdPushSystem';
import { forLog, inAddress, parseJson, request } from './http';

type Params = Record<string, unknown>;
type Done = (answer?: unknown) => void;
interface Tuning {
  key: string;
  rate: unknown;
}

/**
 * An object as rate is refused, because `String(rate)` in `game` would throw on one such as
 * {"toString":1}.
 */
const isTuning = (entry: unknown): entry is Tuning =>
  isRecord(entry) && typeof entry.key === 'string' && !isRecord(entry.rate);

const openIdKey = '__GAME_USER_OPENID';
const root = (useHttps: boolean) =>
  useHttps ? `https://${Config.serverHost}:4443` : `http://${Config.serverHost}:8082`;

/** What single tuning values change; all are kept in `mAdRate`. */
const effects: Record<string, (rate: unknown) => void> = {
  ipu: (rate) => AdPushSystem.tune('serverIpu', rate),
  ecpm: (rate) => AdPushSystem.tune('serverEcpm', rate),
  arpu: (rate) => AdPushSystem.tune('serverArpu', rate),
  huichuan: (rate) => AdPushSystem.tune('serverHuichuan', rate),
  game(rate) {
    // "a,b" becomes ['a', 'b'].
    GameServer.gameName = String(rate).split(',');
    console.log('game=', rate);
  },
  pingbilebel() {
    // Whatever the rate is, as long as it is truthy; nothing here sets the flag back.
    GameServer.isOpenNewYear = false;
  },
};

/** The game server's calls. A failed one answers with nothing. */
export const GameServer = {
  httpRoot: root(true),
  mGameId: '',
  serVersion: '1.0.0',
  openId: '',
  mAdRate: new Map<string, unknown>(),
  /** Games that the server recommends. */
  gameName: [] as string[],
  isOpenNewYear: true,

  init(gameId: string, version: string, useHttps = true, openId = ''): void {
    this.httpRoot = root(useHttps);
    this.serVersion = version;
    this.mGameId = gameId;
    // A given id wins over the stored one, and a new one is made last. Storing the result below
    // keeps it the same at the next start.
    this.openId = openId || device.storage.get(openIdKey) || this.createOpenId();
    device.storage.set(openIdKey, this.openId);
  },
  // Milliseconds followed by a number from 1 to 10000; `Math.max` covers a random value of exactly
  // 0.
  createOpenId: (): string => `${Date.now()}${Math.max(1, Math.ceil(10000 * Math.random()))}`,

  // `_onError` is never called: a failure reaches `onDone` without an argument. The timeout is in
  // milliseconds.
  httpGet(path: string, params: Params, onDone?: Done, _onError?: Done, timeout = 2000): void {
    // Only null and undefined are left out; 0 and '' are sent, as in `&b=0&c=`.
    const given = Object.entries(params).filter(([, value]) => value !== null && value !== undefined);
    const query = given.map(([key, value]) => `&${key}=${inAddress(value)}`).join('');
    const url = `${this.httpRoot}/${path}?gameId=${Config.gameId}${query}`;
    console.log('请求的url ==> ', forLog(url));
    const headers = { 'Access-Control-Allow-Origin': '*' };
    request(url, { headers, signal: AbortSignal.timeout(timeout) }, (reply) => {
      if (reply.ok) {
        const parsed = parseJson(reply.text);
        // `parsed` wraps the value, so a JSON `null` or `false` is still delivered. A body that is
        // empty or no JSON calls nobody.
        if (parsed) onDone?.(parsed.value);
        return;
      }
      console.error('请求服务数据失败:', `state=${reply.status}`, `url=${forLog(url)}`, '参数 ==> :', forLog(query));
      onDone?.();
    });
  },
  httpDefaultGet(path: string, params: Params, onDone?: Done, onError?: Done): void {
    // `version` comes after the spread and so replaces one given in `params`.
    this.httpGet(path, { ...params, version: this.serVersion }, onDone, onError);
  },
  autoErrHttpGet(path: string, params: Params, onDone?: Done): void {
    this.httpDefaultGet(path, params, onDone);
  },

  login(onDone?: () => void, channelId = ''): void {
    // Runs `onDone` after a failed login too, and without the answer.
    this.autoErrHttpGet('admin/api/login', { openId: this.openId, channel_id: channelId }, () => onDone?.());
  },
  isPinBi(onDone?: Done): void {
    this.autoErrHttpGet('admin/api/isPinbi', {}, onDone);
  },
  getWxOpenId(code: string, onDone?: Done): void {
    this.autoErrHttpGet('admin/api/getopenid', { code }, onDone);
  },
  ovRate(adid: string, type: string, onDone?: Done): void {
    this.autoErrHttpGet('admin/api/ovrate', { adid, type }, onDone);
  },
  ovShowAdRate(adid: string, onDone?: Done): void {
    this.ovRate(adid, 'show', onDone);
  },
  ovCanClickAdRate(adid: string, onDone?: Done): void {
    this.ovRate(adid, 'canclick', onDone);
  },
  ovClickAd(adid: string, onDone?: Done): void {
    this.ovRate(adid, 'click', onDone);
  },
  getPingbiLevel(onSuccess?: (list: Tuning[]) => void, onFailure?: () => void): void {
    this.autoErrHttpGet('admin/api/adrate2', { version: this.serVersion, openId: '1000' }, (answer) => {
      const rateJson = (answer as { rateJson?: string } | undefined)?.rateJson;
      // `rateJson` is JSON text inside the JSON answer, hence a second parse. The text "null"
      // gives no array and counts as a failure.
      const list = typeof rateJson === 'string' ? parseJson(rateJson)?.value : undefined;
      console.log('rateObj  =>', list);
      if (!Array.isArray(list)) {
        onFailure?.();
        return;
      }
      const tunings = list.filter(isTuning);
      for (const { key, rate } of tunings) {
        // A rate of 0 or '' is neither kept nor applied, while the string "0" is. `onSuccess` gets
        // the skipped entries as well.
        if (!rate) continue;
        this.mAdRate.set(key, rate);
        // Without the check for own keys, a key such as "toString" would find a function that
        // every object inherits.
        if (Object.hasOwn(effects, key)) effects[key](rate);
      }
      onSuccess?.(tunings);
    });
  },
  getAdRate(key: string): unknown {
    return this.mAdRate.get(key);
  },
};

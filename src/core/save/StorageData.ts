/*
 * Holds the one save record in memory, offers getters and setters for it, and writes it as a whole
 * after a change. `init` must come first: it reads the store or the older entries, completes the
 * record, tells the listeners and only then starts the server and platform steps. Changes end in
 * `setPlayerData`, which raises the version that `ServerStorageSystem` compares. Downloads and
 * saves of other pages come in through `syncPlayerData` and `catchUp`.
 */
import { PlatformSystem } from '../../platform/PlatformSystem';
import { QuonEventDef, QuonEventDispatcher } from '../app/QuonEvent';
import { GameLevelState } from '../catalogue/GameLevelState';
import { GameTypeDef } from '../catalogue/GameTypeDef';
import { getGameLevelConfigJson, getLevelTotalCount, levelBefore } from '../catalogue/levelLookup';
import { ServerStorageSystem } from './ServerStorageSystem';
import { isRecord, StorageDataMgr } from './StorageDataMgr';
import {
  complete,
  dropWrongStamps,
  type LevelMsgMap,
  type PlayerData,
  playerFields,
  recordFields,
  type SaveRecord,
} from './saveFields';
import { playerDataFilePath, saveStore } from './saveStore';

/**
 * The values of a numeric enum include its names, so only the numbers are kept.
 */
const kinds = Object.values(GameTypeDef).filter((kind) => typeof kind === 'number');
/** Entries of earlier builds, one for each field. */
const oldPrefix = 'QEVLA_';

/** The player's whole lasting state. Every change rewrites the record, which raises its version. */
class Storage {
  readonly storagePrefixName = oldPrefix;
  readonly playerDataFilePath = playerDataFilePath;
  /** Called when a record was loaded or replaced, for systems that copy values from it. */
  readonly onLoaded = new Set<() => void>();
  /**
   * Assigned in `take`, so it is undefined until `init` has run.
   */
  private record!: SaveRecord;
  /** A save has brought in what another page had stored, and nobody has heard of it yet. */
  private isNewsUntold = false;

  init(): void {
    const stored = saveStore()?.read();
    this.take(isRecord(stored) ? stored : this.oldEntries());
    // `takeOldEntries` sets the mark that is tested here, so a record is converted once.
    if (!this.record.isFixData) this.takeOldEntries();
    this.dropUnlockVideos();
    // Listeners get the completed record before the server step; a later download calls them again
    // through `syncPlayerData`.
    for (const fn of this.onLoaded) fn();
    ServerStorageSystem.onFinishLoadLocalData();
    this.dropUnlockVideos();
    PlatformSystem.init();
    // This `openId` lies in the player's own record; the server copy goes by the one on the outer
    // record.
    if (this.playerData.openId) {
      console.log('存储初始化：存在openId,现在检查userId');
      PlatformSystem.checkGetUserId();
    } else {
      console.log('存储初始化：不存在openId');
      PlatformSystem.checkGetOpenId();
    }
  }

  /**
   * Reads the store, not the record in memory, and answers null when no record is stored.
   */
  getPlayerData(callback: (text: string | null) => void): void {
    const stored = saveStore()?.read();
    callback(isRecord(stored) ? JSON.stringify(stored) : null);
  }
  setPlayerData(json?: string, callback?: (ok: boolean, message?: string) => void): void {
    const store = saveStore();
    // Without a store the version stays as it is and `callback` is never called.
    if (!store) return;
    // Raised before the write, so that the new version is the one handed to the store.
    ServerStorageSystem.addVersion();
    const { version } = this.record;
    store.write(this.record, json, callback);
    // A version that moved during the write, say from 8 to 11, means that another page's save came
    // in. The mark stays until `catchUp` announces it.
    this.isNewsUntold ||= this.record.version !== version;
  }
  savePlayerData(): void {
    this.setPlayerData();
  }
  /** None before `init`. */
  getCurrPlayerData(): SaveRecord {
    return this.record;
  }
  /** Takes over a downloaded record; the caller saves it. */
  syncPlayerData(record: object): void {
    this.take(record);
    if (!this.record.isFixData) this.takeOldEntries();
    for (const fn of this.onLoaded) fn();
  }
  /** Takes over what another page of the game has stored meanwhile. */
  catchUp(): void {
    const before = this.record?.version;
    if (this.record) saveStore()?.catchUp?.(this.record);
    // Silent when neither this call nor an earlier save brought news; before `init` both versions
    // are undefined, so it returns here too.
    if (this.record?.version === before && !this.isNewsUntold) return;
    // Cleared before the events, so a listener that saves can mark fresh news.
    this.isNewsUntold = false;
    QuonEventDispatcher.dispatchEventWith(QuonEventDef.recordChange);
    QuonEventDispatcher.dispatchEventWith(QuonEventDef.coinChange);
  }
  checkPlayerData(): void {
    this.record.playerData ??= {} as PlayerData;
    complete(this.record.playerData, playerFields);
  }

  // ── Fields of the record; each setter saves ──

  get playerData(): PlayerData {
    return this.record?.playerData;
  }
  get powerCount(): number {
    return this.record.powerCount;
  }
  set powerCount(count: number) {
    this.put('powerCount', count);
  }
  /** Seconds; set in milliseconds. */
  get infinitePowerBuffTime(): number {
    return this.record.infinitePowerBuffTime;
  }
  /**
   * Setting 90500 stores 90, so assigning the getter's value back would divide it again.
   */
  set infinitePowerBuffTime(ms: number) {
    this.put('infinitePowerBuffTime', Math.floor(ms / 1000));
  }
  get infinitePowerVideoCount(): number {
    return this.record.infinitePowerVideoCount;
  }
  set infinitePowerVideoCount(count: number) {
    this.put('infinitePowerVideoCount', count);
  }
  get unlockAllGameVideoCount(): number {
    return this.record.unlockAllGameVideoCount;
  }
  set unlockAllGameVideoCount(count: number) {
    this.put('unlockAllGameVideoCount', count);
  }
  get firstMainLevelFreeTipVideo(): number {
    return this.record.firstMainLevelFreeTipVideo;
  }
  set firstMainLevelFreeTipVideo(count: number) {
    this.put('firstMainLevelFreeTipVideo', count);
  }
  /** Milliseconds. */
  get unlockAllGameLastTime(): number {
    return this.record.unlockAllGameLastTime;
  }
  set unlockAllGameLastTime(ms: number) {
    this.put('unlockAllGameLastTime', ms);
  }
  get unlockAllHardGameVideoCount(): number {
    return this.playerData.unlockAllHardGameVideoCount;
  }
  /**
   * Kept in the player's own record, unlike `unlockAllGameVideoCount`, hence `putOwn`.
   */
  set unlockAllHardGameVideoCount(count: number) {
    this.putOwn('unlockAllHardGameVideoCount', count);
  }
  /** Seconds. */
  get unlockAllHardGameLastTime(): number {
    return this.playerData.unlockAllHardGameLastTime;
  }
  set unlockAllHardGameLastTime(seconds: number) {
    this.putOwn('unlockAllHardGameLastTime', seconds);
  }

  // ── Levels, counted from 1 ──

  get levelMsgMap(): LevelMsgMap {
    // Index 0 of a kind's list tells whether the kind is unlocked, index n how level n stands.
    // `[true, true, false]` is an unlocked kind with level 1 won and level 2 open but not won.
    return this.record.levelMsgMap;
  }
  get _levelMsgMap(): LevelMsgMap {
    return this.record.levelMsgMap;
  }

  /** The level to play next. */
  getGameTypeCurLevel(kind: GameTypeDef): number {
    // A looping game keeps a counter of its own. Elsewhere the list's length is the next level,
    // because index 0 is no level: `[true, true, true]` has levels 1 and 2 won and gives 3.
    const next = getGameLevelConfigJson(kind)?.isLoop
      ? (this.record.levelLoopMap[kind] ??= 1)
      : this.levelMsgMap[kind]?.length || 1;
    // With all of 50 levels played the list has 51 entries, and the answer stays at 50.
    return Math.min(next, getLevelTotalCount(kind));
  }
  getGameTypeRanLevel(kind: GameTypeDef): number {
    // The random number stays below 1, so the result runs from 1 to the count.
    return 1 + Math.floor(Math.random() * getLevelTotalCount(kind));
  }
  /** Unless it `leadsOn`, an endless game stays where the player is in it. */
  setGameTypeLevelState(kind: GameTypeDef, level: number, state = true, leadsOn = true): void {
    const count = getLevelTotalCount(kind);
    // With 50 levels, 49 leads on to 50, and 50 back to 1.
    if (leadsOn && getGameLevelConfigJson(kind)?.isLoop)
      this.record.levelLoopMap[kind] = level + 1 > count ? 1 : level + 1;
    // A list made here starts with `false`, so playing a level does not unlock the kind.
    const states = (this.levelMsgMap[kind] ??= [false]);
    // A level above the count is written to the last one: 51 of 50 goes to index 50.
    const index = Math.min(level, count);
    // Levels between that were never played are stored as null.
    while (states.length < index) states.push(null);
    states[index] = state;
    this.setPlayerData();
  }
  getGameTypeLevelState(kind: GameTypeDef, level: number): GameLevelState {
    const states = this.levelMsgMap[kind];
    if (!states) return GameLevelState.Unlock;
    if (states[level] === true) return GameLevelState.Finished;
    const before = levelBefore(kind, level);
    // Open if no level comes before, if that one is won, or if this one is stored as not won. A
    // null opens nothing: in `[true, true, null, null]`, where each level follows the one below
    // it, level 2 is open through level 1 and level 3 is locked.
    const isOpen = !before || states[before] === true || states[level] === false;
    return isOpen ? GameLevelState.Unlock : GameLevelState.Lock;
  }
  getWonLevelCount(kind: GameTypeDef): number {
    // Index 0 is cut off because it is the unlock mark and would count as a win.
    return (this.levelMsgMap[kind] ?? []).slice(1).filter((state) => state === true).length;
  }
  /** Levels that were won before stay won. */
  setGameTypeUnlock(kind: GameTypeDef): void {
    (this.levelMsgMap[kind] ??= [])[0] = true;
    this.setPlayerData();
    // The record has just taken over what other pages know.
    StorageDataMgr.setObject(`${oldPrefix}levelMsgMap`, this.levelMsgMap, (mine) => mine);
  }
  getGameTypeUnlock(kind: GameTypeDef): boolean {
    return Boolean(this.levelMsgMap[kind]?.[0]);
  }
  allGameTypeIsUnlock(): boolean {
    // `every` passes over unset places in the map, but `take` has given each known kind a list, so
    // one locked kind makes this false.
    return this.levelMsgMap.every((states) => states?.[0]);
  }
  haveFirstMainLevelFreeTipCount(): boolean {
    return this.firstMainLevelFreeTipVideo > 0;
  }

  // ── Coins ──

  isCoinEnough(coins: number): boolean {
    return this.playerData.coin >= coins;
  }
  addCoin(_reason: string, coins: number): void {
    this.putOwn('coin', this.playerData.coin + coins);
    // Sent after the change, so listeners read the new balance.
    QuonEventDispatcher.dispatchEventWith(QuonEventDef.coinChange);
  }
  /** Too few coins stay as they are. */
  delCoin(reason: string, coins: number): void {
    // With 30 coins a price of 50 changes nothing and sends no event, while a price of 30 leaves
    // 0.
    if (this.isCoinEnough(coins)) this.addCoin(reason, -coins);
  }

  // ── Fields of the player's own record ──

  getLastChallengeTime(): string {
    return this.playerData.lastChallengeTime;
  }
  setLastChallengeTime(day: string): void {
    this.putOwn('lastChallengeTime', day);
  }
  getLastChallengeLevel(): number {
    return this.playerData.lastChallengeLevel;
  }
  setLastChallengeLevel(level: number): void {
    this.putOwn('lastChallengeLevel', level);
  }
  /** One step up the daily ladder. */
  climb(): void {
    this.setLastChallengeLevel(this.getLastChallengeLevel() + 1);
  }
  getCurGameTypeGroup(): number {
    return this.playerData.curGameTypeGroup;
  }
  setCurGameTypeGroup(kind: number): void {
    this.putOwn('curGameTypeGroup', kind);
  }
  getCurGameTypeGroupTime(): number {
    return this.playerData.curGameTypeGroupTime;
  }
  setCurGameTypeGroupTime(ms: number): void {
    this.putOwn('curGameTypeGroupTime', ms);
  }
  getPokerHistory(): unknown {
    // Hands out the stored snapshot itself, so a change made to it goes into the next save.
    return this.playerData.pokerHistory.history;
  }
  setPokerHistory(snapshot: unknown): void {
    // Lies one level deeper than `putOwn` reaches, so the save is called here.
    this.playerData.pokerHistory.history = snapshot;
    this.savePlayerData();
  }
  getMjongHistory(): unknown {
    return this.playerData.mjongHistory.history;
  }
  setMjongHistory(snapshot: unknown): void {
    this.playerData.mjongHistory.history = snapshot;
    this.savePlayerData();
  }
  setUserId(id: string): void {
    this.putOwn('userId', id);
  }

  // ── Loading ──

  private put<K extends keyof SaveRecord>(field: K, value: SaveRecord[K]): void {
    // Changed in memory first, because `setPlayerData` writes the record as it stands.
    this.record[field] = value;
    this.setPlayerData();
  }
  private putOwn<K extends keyof PlayerData>(field: K, value: PlayerData[K]): void {
    this.playerData[field] = value;
    this.savePlayerData();
  }

  private take(record: object): void {
    dropWrongStamps(record);
    this.record = complete(record, recordFields);
    // A kind without a list gets one that holds only the unlock mark: its configured
    // `firstUnlock`, or false without a configuration. Later code can then index the list of each
    // known kind.
    for (const kind of kinds)
      if (!Array.isArray(this.levelMsgMap[kind]))
        this.levelMsgMap[kind] = [getGameLevelConfigJson(kind)?.firstUnlock ?? false];
    this.checkPlayerData();
  }

  /** What an earlier build left for a first record; nothing on platforms without storage. */
  private oldEntries(): object {
    if (!saveStore()) return {};
    const entries = Object.entries(recordFields).flatMap(([name, { accepts }]) => {
      // The undefined fallback tells a missing entry from a stored one; missing ones are left out
      // of the record.
      const value = StorageDataMgr.getObject<unknown>(oldPrefix + name, undefined, accepts);
      return value === undefined ? [] : [[name, value]];
    });
    return Object.fromEntries(entries);
  }

  /** A record from before the entries were joined: their loops and player record replace its own. */
  private takeOldEntries(): void {
    // Set before the save at the end, so the stored record carries the mark and is not converted
    // again.
    this.record.isFixData = true;
    this.record.levelLoopMap = StorageDataMgr.getObject(
      `${oldPrefix}levelLoopMap`,
      {},
      recordFields.levelLoopMap.accepts,
    );
    this.record.playerData = StorageDataMgr.getObject(`${oldPrefix}playerData`, {} as PlayerData);
    // Needed a second time, since the parts just replaced have not been through it.
    complete(this.record, recordFields);
    this.checkPlayerData();
    this.setPlayerData();
  }

  /** Videos watched toward unlocking all games count within one run only. */
  private dropUnlockVideos(): void {
    // Goes through the setter, so the cleared count is saved as well.
    if (!this.allGameTypeIsUnlock()) this.unlockAllGameVideoCount = 0;
  }
}

/**
 * Created without a record; `init` or a download through `syncPlayerData` supplies it.
 */
export const StorageData = new Storage();

/*
 * Tests the menu's systems together on fresh in-memory storage and a fixed clock: stamina, timed
 * unlocks, skins, the province ranking, the challenge and the juices. Time passes in two separate
 * ways here. `seconds` feeds frame steps to a system's `update` without moving the clock, while
 * `vi.setSystemTime` moves the clock without running any update, so tests of an expiry often need
 * both.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '../core/app/App';
import { EventDef } from '../core/app/EventDef';
import { StorageData } from '../core/save/StorageData';
import { device, memoryStorage } from '../engine';
import { ChallengeSystem } from './challenges/ChallengeSystem';
import { PokerSnackSystem } from './challenges/PokerSnackSystem';
import { PowerSystem } from './purse/PowerSystem';
import { UnlockAllGameSystem } from './purse/UnlockAllGameSystem';
import { RankAreaSystem } from './rankings/RankAreaSystem';
import { RankDailySystem } from './rankings/ScoreRank';
import { SkinSystem } from './skins/SkinSystem';

/**
 * In seconds, while `noon` and `vi.setSystemTime` work in milliseconds; hence the factor 1000
 * wherever the two meet.
 */
const day = 86400;
/**
 * Built from local parts, so it is midday in whatever time zone the tests run.
 */
const noon = new Date(2026, 4, 10, 12, 0, 30).getTime();

beforeEach(() => {
  // Fakes `Date` alone; real timers keep working.
  vi.useFakeTimers({ toFake: ['Date'], now: noon });
  for (const output of ['log', 'error'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  device.storage = memoryStorage();
  // Storage has to be replaced before this, so that no test reads what an earlier one saved.
  StorageData.init();
  PowerSystem.init();
});
const seconds = (system: { update(dt: number): void }, count: number) => {
  for (let i = 0; i < 60 * count; i++) system.update(1 / 60);
};

test('stamina: an empty count is refilled after three minutes, a full one never', () => {
  // More than three minutes at a full count must not be saved up; otherwise the refill below would
  // come before second 180.
  seconds(PowerSystem, 200);
  expect(StorageData.powerCount).toBe(10);
  StorageData.powerCount = 0;
  seconds(PowerSystem, 179);
  expect(StorageData.powerCount).toBe(0);
  seconds(PowerSystem, 1);
  // The refill goes from 0 straight to 10, not one at a time.
  expect(StorageData.powerCount).toBe(10);
  const enter = vi.fn();
  PowerSystem.checkPowerEnough(enter);
  expect([StorageData.powerCount, enter.mock.calls.length]).toEqual([9, 1]);
});

test('three videos buy a day without stamina, which ends by the clock', () => {
  for (let i = 0; i < 3; i++) PowerSystem.addBuffVideoNum();
  PowerSystem.checkBuffVideoNumEnough();
  PowerSystem.checkPowerEnough(() => {});
  // Entering a game costs nothing during the day, so the count stays 10, and the three videos are
  // used up.
  expect([PowerSystem.buff, StorageData.powerCount, StorageData.infinitePowerVideoCount]).toEqual([true, 10, 0]);
  vi.setSystemTime(noon + 23 * 3600000);
  // A new `init` one hour before the end must still find the day running from storage.
  PowerSystem.init();
  expect(PowerSystem.buff).toBe(true);
  vi.setSystemTime(noon + 24 * 3600000);
  const left = vi.fn();
  App.inst.on(EventDef.UpdatePowerTimeCount, ({ data }) => left(data), left);
  seconds(PowerSystem, 1);
  // At exactly 24 hours one second of updates ends the day, clears the stored time and reports 0
  // as the time left.
  expect([PowerSystem.buff, StorageData.infinitePowerBuffTime, left.mock.lastCall]).toEqual([false, 0, [0]]);
});

test('two videos open all games for a day', () => {
  UnlockAllGameSystem.init();
  // The first video is not enough; the second reports that the games are open.
  expect([UnlockAllGameSystem.addVideo(), UnlockAllGameSystem.addVideo()]).toEqual([false, true]);
  vi.setSystemTime(noon + 23 * 3600000);
  UnlockAllGameSystem.init();
  expect(UnlockAllGameSystem.unLockBuff).toBe(true);
  vi.setSystemTime(noon + day * 1000);
  seconds(UnlockAllGameSystem, 1);
  expect([UnlockAllGameSystem.unLockBuff, StorageData.unlockAllGameLastTime]).toEqual([false, 0]);
});

test('a skin on loan goes back when its time is over; stored nonsense is no skin', () => {
  // "x" and 99 are no skin ids and drop out, skin 1 is added because it is open to everybody, and
  // 77 gives way to the first owned skin, 3.
  device.storage.set('SkinStorageKey', '{"skinList":[3,"x",99],"curSkin":77,"limitSkinMap":[]}');
  SkinSystem.init();
  expect(SkinSystem.data).toEqual({ skinList: [3, 1], curSkin: 3, limitSkinMap: {} });
  const { dailySkin } = SkinSystem;
  SkinSystem.addLimitSkin(dailySkin);
  // A second loan extends the running one, so the time left is two days rather than one.
  SkinSystem.addLimitSkin(dailySkin);
  SkinSystem.setCurSkin(dailySkin);
  expect(SkinSystem.getLeftTime(dailySkin)).toBe(2 * day);
  vi.setSystemTime(noon + 2 * day * 1000);
  // The ended loan is still in the stored map, so the skin stays the current one here;
  // `checkLimitTime` then finds it expired and returns to skin 3.
  SkinSystem.init();
  SkinSystem.checkLimitTime();
  expect([SkinSystem.hasSkin(dailySkin), SkinSystem.data.curSkin]).toEqual([false, 3]);
});

test('the day of the provinces is filled up to now', () => {
  RankAreaSystem.init();
  const list = RankAreaSystem.getAreaRankList();
  expect(RankAreaSystem.getEnterNum()).toBeGreaterThan(1036800);
  expect(RankAreaSystem.getEnterNum()).toBeLessThan(1209600);
  // `rank` counts from 1 in the same list, so the entry at the player's own place must be the
  // player's province, 29.
  expect([list.length, list[RankAreaSystem.myAreaInfo!.rank! - 1].provinceid]).toEqual([34, 29]);
});

test('the challenge: play times, titles and beaten players', () => {
  StorageData.playerData.mergeTenPlayTime = 1;
  // 1 + 3 would make 4, but play times stop at 3, and one more gain changes nothing.
  ChallengeSystem.gainMtPlayTime(3);
  ChallengeSystem.gainMtPlayTime();
  expect(StorageData.playerData.mergeTenPlayTime).toBe(3);
  ChallengeSystem.gainBuff();
  ChallengeSystem.useMtPlayTime();
  expect(StorageData.playerData.mergeTenPlayTime).toBe(3);
  // A title's highest score still belongs to it: 30 earns the first title and 31 the second. The
  // share of beaten players must start at 0, end at 100 and never fall in between.
  const scores = [0, 30, 31, 120, 168];
  expect(scores.map((score) => RankDailySystem.getName(score).name)).toEqual(['萌新', '萌新', '雀士', '雀圣', '传说']);
  const beaten = scores.map((score) => ChallengeSystem.getDefeatName(score));
  expect([beaten[0], beaten.at(-1), [...beaten].sort((a, b) => a - b)]).toEqual([0, 100, beaten]);
});

test('juices are counted by kind', () => {
  const random = vi.spyOn(Math, 'random');
  // Shares 0, 0.04 and 0 pick kinds 1, 2 and 1, so kind 1 is counted twice in one entry and the
  // total is 3.
  for (const share of [0, 0.04, 0]) {
    random.mockReturnValue(share);
    PokerSnackSystem.gainRandomSnack();
  }
  random.mockRestore();
  expect([StorageData.playerData.ctInfoMap, PokerSnackSystem.mySnackNum()]).toEqual([
    [
      { id: 1, num: 2 },
      { id: 2, num: 1 },
    ],
    3,
  ]);
});

test('a stored ranking with a strange time stops nothing', () => {
  // Neither `valueOf` nor `toString` is callable here, so turning this object into a number or a
  // string throws a TypeError.
  device.storage.set('RankAreaStorage', '{"updateTime":{"valueOf":1,"toString":1}}');
  RankAreaSystem.init();
  expect(RankAreaSystem.getEnterNum()).toBeGreaterThan(0);
});

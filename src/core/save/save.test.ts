/*
 * Tests how a stored player record is loaded, repaired, saved and joined with what another page
 * has written meanwhile. `start` gives the program a fresh memory storage with the entries of a
 * case and loads the record from it, so tests that call it share the modules but not the stored
 * data. The tests with two pages use `openPages`, whose `open` loads the modules anew over one
 * common storage. Expectations look at the running record, the stored text or both, since a join
 * has to reach the two of them.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { device, memoryStorage, type Storage } from '../../engine';
import { browserStorage } from '../../view/storage';
import { program } from '../app/program';
import { QuonEventDef, QuonEventDispatcher } from '../app/QuonEvent';
import { GameLevelState } from '../catalogue/GameLevelState';
import { GameTypeDef } from '../catalogue/GameTypeDef';
import { CommonTipSystem } from '../services/CommonTipSystem';
import { StorageData } from './StorageData';
import { playerFields } from './saveFields';

const { PourWater, MathProblem, Main, NewYear1, BlocksUpgrade } = GameTypeDef;

function start(entries: Record<string, unknown> = {}) {
  // A string is stored as it stands, so that a case can hand in broken JSON; other values are
  // turned into JSON first.
  const texts = Object.entries(entries).map(([key, value]) => [
    key,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  device.storage = memoryStorage(Object.fromEntries(texts));
  StorageData.init();
  return StorageData.getCurrPlayerData();
}
const stored = () => JSON.parse(device.storage.get('playerData')!);

beforeEach(() => {
  for (const output of ['log', 'error'] as const) vi.spyOn(console, output).mockImplementation(() => {});
});

test('a first start builds a record, saves it three times and finds it again', () => {
  const record = start();
  expect(record).toMatchObject({ powerCount: 10, isFixData: true, version: 4, levelLoopMap: {} });
  expect(record.playerData).toMatchObject({ coin: 0, lastChallengeLevel: 1, mergeTenPlayTime: 3, isFirstIn: 1 });
  expect([StorageData.getGameTypeUnlock(Main), StorageData.getGameTypeUnlock(MathProblem)]).toEqual([true, false]);
  // A stored 0 has to survive the next start. `mergeTenPlayed` is true by now, so its fallback,
  // which grants the 3 first play times, doesn't run again.
  StorageData.playerData.mergeTenPlayTime = 0;
  StorageData.addCoin('', 25);
  const kept = structuredClone(record);
  StorageData.init();
  expect(StorageData.getCurrPlayerData()).toEqual({ ...kept, version: kept.version! + 2 });
});

describe('what was stored', () => {
  test.each([
    ['text that is no JSON', '{"powerCount":3', true],
    ['another kind of value', [1, 2], true],
    ['nothing', 'null', false],
    ['no object', '"old"', true],
  ])('%s counts as missing', (_name, text, isPutAside) => {
    expect(start({ playerData: text }).powerCount).toBe(10);
    // The text `null` parses well and holds nothing worth keeping, so it is the one case here that
    // leaves no `.damaged` entry.
    expect(device.storage.get('playerData.damaged') !== undefined).toBe(isPutAside);
  });

  // The limits come from the field table: 99 lies outside 2 to 4 and falls back to 2, while a list
  // merely loses the unfit 999 and keeps 52. 9e15 is still a safe integer, but it lies beyond the
  // last second of the year 9999, so the upper limit refuses it.
  test.each([
    ['majiangMode', 99, 2],
    ['majiangMode', 4, 4],
    ['curGameTypeGroup', 999, -1],
    ['curGameTypeGroup', 180, 180],
    ['mainGameTypeList', [999, 52], [52]],
    ['lastChallengeLevel', 6, 6],
    ['ctInfoMap', [{ id: 28, num: 1 }], []],
    ['ctInfoMap', [{ id: 1, num: 2 }], [{ id: 1, num: 2 }]],
    ['mergeTenBuffTime', 9e15, 0],
  ])('%s %j is read as %j', (field, value, read) => {
    const record = start({ playerData: { isFixData: true, playerData: { [field]: value } } });
    expect(record.playerData).toHaveProperty(field, read);
  });

  test('wrong fields take their defaults, right ones stay', () => {
    // Zero is judged field by field: `majiangXPNum` keeps it instead of taking its default 2,
    // `lastChallengeLevel` begins at 1, and `curGameTypeGroup` refuses it outright.
    // `mergeTenPlayed` is already true, so the missing play times become 0 and not 3.
    const playerData = {
      coin: '<b>',
      majiangXPNum: 0,
      lastChallengeLevel: 0,
      curGameTypeGroup: 0,
      group_hint: 7,
      ctInfoMap: [{ id: 1 }],
      majiangScore: 12,
      mergeTenPlayed: true,
      extra: 'kept',
    };
    const levelMsgMap = [[true, true], 'x', null, [false]];
    const record = start({
      playerData: { powerCount: -5, levelMsgMap, levelLoopMap: 3, playerData, isFixData: true, version: 9 },
    });
    expect(record).toMatchObject({ powerCount: 10, levelLoopMap: {}, firstMainLevelFreeTipVideo: 1 });
    expect(record.levelMsgMap.slice(0, 4)).toEqual([[true, true], [true], [false], [false]]);
    expect(record.playerData).toMatchObject({
      coin: 0,
      majiangXPNum: 0,
      lastChallengeLevel: 1,
      curGameTypeGroup: -1,
      ctInfoMap: [],
      majiangScore: 12,
      mergeTenPlayTime: 0,
      extra: 'kept',
    });
    // The group is drawn at random, so either number is right.
    expect([1, 2]).toContain(record.playerData.group_hint);
    expect(Object.keys(playerFields).filter((name) => !(name in record.playerData))).toEqual([]);
  });

  test('a list or map loses only its broken parts, and a wrong version is counted anew', () => {
    const playerData = {
      ctInfoMap: [{ id: 3, num: 2 }, { id: 'x' }, null],
      reachTheTopPlayedMap: { 4: 2, 5: 'many' },
    };
    const record = start({
      playerData: { levelLoopMap: { 108: 6, 109: -1 }, playerData, isFixData: true, version: '9', openId: {} },
    });
    // The version `'9'` is text and no whole number, so it is deleted; the saves of this start
    // then count up from nothing to 3.
    expect(record).toMatchObject({ levelLoopMap: { 108: 6 }, version: 3 });
    expect('openId' in record || 109 in record.levelLoopMap).toBe(false);
    expect(record.playerData.ctInfoMap).toEqual([{ id: 3, num: 2 }]);
    expect(record.playerData.reachTheTopPlayedMap).toEqual({ 4: 2 });
  });

  test('entries of earlier builds are taken over once', () => {
    const old = {
      QEVLA_powerCount: '4',
      QEVLA_levelMsgMap: [[true, true]],
      QEVLA_levelLoopMap: { 108: 6 },
      QEVLA_playerData: { coin: 30 },
    };
    const first = start(old);
    expect([first.powerCount, first.levelMsgMap[0], first.playerData.coin]).toEqual([4, [true, true], 30]);
    expect(StorageData.getGameTypeCurLevel(PourWater)).toBe(6);
    // A record from before then loses its own loops and player record to them.
    const joined = start({ ...old, playerData: { powerCount: 2, levelLoopMap: { 108: 2 }, playerData: { coin: 1 } } });
    expect([joined.powerCount, joined.levelLoopMap, joined.playerData.coin]).toEqual([2, { 108: 6 }, 30]);
  });
});

test('a storage that refuses stops nobody, but the player hears of it once', () => {
  start();
  const told = vi.spyOn(CommonTipSystem, 'showCommonTip').mockImplementation(() => {});
  // Swapped in after the start, so that the refusals begin with the two changes of `powerCount`.
  // Both changes still take effect in memory, hence the 3.
  device.storage = { ...memoryStorage(), set: () => false };
  for (const points of [4, 3]) StorageData.powerCount = points;
  expect([StorageData.powerCount, told.mock.calls.length, program.keepsProgress]).toEqual([3, 1, false]);
});

test('a save that could not be read at first is found by the next look', () => {
  start();
  StorageData.addCoin('', 7);
  StorageData.playerData.majiangMode = 4;
  StorageData.setGameTypeLevelState(Main, 1);
  const { storage } = device;
  let isBlind = true;
  device.storage = {
    ...storage,
    get: (key) => {
      // Only the first read of `playerData` fails. The spread keeps the storage's other methods,
      // among them `shared`, through which the next save can notice the text that `get` missed.
      if (key !== 'playerData' || !isBlind) return storage.get(key);
      isBlind = false;
      return undefined;
    },
  };
  StorageData.init();
  // The stored 10 and the 10 of the new record must not add up to 20, as two earnings would.
  expect(StorageData.getCurrPlayerData()).toMatchObject({ powerCount: 10, playerData: { coin: 7, majiangMode: 4 } });
  expect(stored().levelMsgMap[Main]).toEqual([true, true]);
});

describe('two pages of the game', () => {
  /** Each with a program of its own, as in two tabs of a browser. */
  async function openPages(entries: Record<string, string> = {}) {
    const storage = memoryStorage(entries);
    const open = async (own = storage) => {
      // Without the reset the imports below would hand back the modules of the page before, and
      // both pages would share one record and one memory of the last text read.
      vi.resetModules();
      const page = {
        ...(await import('./StorageData')),
        ...(await import('../../menu/skins/SkinSystem')),
        bus: (await import('../app/QuonEvent')).QuonEventDispatcher,
      };
      // This import follows the same reset, so it yields the very `device` that the page's modules
      // use. Its storage has to be in place before `init` reads from it.
      (await import('../../engine')).device.storage = own;
      page.StorageData.init();
      page.SkinSystem.init();
      return page;
    };
    return { storage, open };
  }
  const saved = (storage: Storage, key = 'playerData') => JSON.parse(storage.get(key)!);

  test('what was won, unlocked, earned and spent in either stays', async () => {
    const { storage, open } = await openPages();
    const [{ StorageData: old }, { StorageData: young }] = [await open(), await open()];
    young.setGameTypeLevelState(MathProblem, 1);
    young.setGameTypeLevelState(MathProblem, 2);
    young.setGameTypeUnlock(PourWater);
    young.addCoin('', 50);
    young.playerData.ctInfoMap.push({ id: 3, num: 1 }, { id: 5, num: 1 });
    young.setPokerHistory({ curMaxNum: 9 });
    // Days later, in the tab that was open before.
    const { playerData } = old;
    playerData.ctInfoMap.push({ id: 5, num: 2 });
    old.setGameTypeLevelState(Main, 1);
    old.addCoin('', 20);
    old.delCoin('', 5);
    const { levelMsgMap, playerData: player, version } = saved(storage);
    expect([levelMsgMap[MathProblem], levelMsgMap[PourWater][0], levelMsgMap[Main]]).toEqual([
      [false, true, true],
      true,
      [true, true],
    ]);
    // Both pages began with 0 coins, so 50 from one and 20 - 5 from the other make 65. Snack 5
    // adds up in the same way, 1 + 2 = 3, and isn't listed twice.
    expect(player).toMatchObject({ coin: 65, pokerHistory: { history: { curMaxNum: 9 } } });
    expect(player.ctInfoMap).toEqual([
      { id: 3, num: 1 },
      { id: 5, num: 3 },
    ]);
    // The running game holds all of it too, in the objects that it knows.
    expect([old.playerData, old.playerData.coin]).toEqual([playerData, 65]);
    expect(old.getGameTypeLevelState(MathProblem, 2)).toBe(GameLevelState.Finished);
    expect(version).toBe(old.getCurrPlayerData().version);
  });

  test('coins that another page has spent are gone in the one that comes to the front', async () => {
    const { open } = await openPages();
    const [{ StorageData: old }, { StorageData: young }] = [await open(), await open()];
    young.addCoin('', 30);
    old.catchUp();
    young.delCoin('', 25);
    // An open page doesn't notice another's save by itself: it shows 30 until it looks again. Then
    // it holds 5, too little for the 10 that it tries to spend.
    expect(old.playerData.coin).toBe(30);
    old.catchUp();
    old.delCoin('', 10);
    expect([old.playerData.coin, old.isCoinEnough(6)]).toEqual([5, false]);
  });

  test('a page that is behind takes back neither a mode nor hours that another has won, and tells of them later', async () => {
    const { storage, open } = await openPages({ playerData: JSON.stringify({ unlockAllGameLastTime: 1000 }) });
    const [{ StorageData: old, bus }, { StorageData: young }] = [await open(), await open()];
    young.playerData.majiangMode = 4;
    young.unlockAllGameLastTime = 9000;
    const hear = vi.fn();
    bus.on(QuonEventDef.recordChange, hear, {});
    // Both pages have changed both values since their common start, so the greater one stands: 4
    // over 3, and 9000 over 0. If the latest value won, this page would take the other's gains
    // away.
    old.playerData.majiangMode = 3;
    // The hours that it knows of are over.
    old.unlockAllGameLastTime = 0;
    expect(saved(storage)).toMatchObject({ unlockAllGameLastTime: 9000, playerData: { majiangMode: 4 } });
    // The second look finds nothing new and must stay silent.
    for (let i = 0; i < 2; i++) old.catchUp();
    expect(hear).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['a', false],
    ['a first', true],
  ])('%s save that the browser refuses for a while costs neither page anything', async (_, isFirst) => {
    const { storage, open } = await openPages();
    // In the second row the storage is full from the outset, so none of the first page's opening
    // saves gets through, and the other page finds no record to begin with.
    let isFull = isFirst;
    const browser = {
      getItem: (key: string) => storage.get(key) ?? null,
      setItem(key: string, text: string) {
        if (isFull) throw new DOMException('full', 'QuotaExceededError');
        storage.set(key, text);
      },
    };
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const own = () => browserStorage(() => browser as globalThis.Storage);
    const { StorageData: old } = await open(own());
    isFull = false;
    const { StorageData: young } = await open(own());
    isFull = true;
    old.addCoin('', 5);
    isFull = false;
    young.addCoin('', 50);
    young.setGameTypeLevelState(MathProblem, 1);
    // The 5 coins refused before still count as this page's share, because that refused save
    // didn't replace the earlier text from which changes are told. Its 7 and the other page's 50
    // give 57.
    old.addCoin('', 2);
    expect(saved(storage).playerData.coin).toBe(57);
    expect(saved(storage).levelMsgMap[MathProblem]).toEqual([false, true]);
    young.catchUp();
    expect(young.playerData.coin).toBe(57);
  });

  test('skins stay, and the one put on last is worn', async () => {
    const { storage, open } = await openPages();
    const [{ SkinSystem: old }, { SkinSystem: young }] = [await open(), await open()];
    young.addSkin(3);
    young.setCurSkin(3);
    old.addLimitSkin(4);
    // This save comes last, yet the page hasn't changed `curSkin` since it was opened, so the
    // other page's 3 stands.
    old.saveData();
    expect(saved(storage, 'SkinStorageKey')).toMatchObject({ curSkin: 3, limitSkinMap: { 4: expect.any(Number) } });
    expect(old.data.skinList).toContain(3);
  });

  test('who comes back wears what was put on last, and no skin whose loan has ended', async () => {
    const { open } = await openPages({
      SkinStorageKey: JSON.stringify({ skinList: [1], curSkin: 4, limitSkinMap: { 4: 1 } }),
    });
    const [{ SkinSystem: old }, { SkinSystem: young }] = [await open(), await open()];
    // The loan of skin 4 ran out long ago, so the page goes back to skin 1, and the look at the
    // storage afterwards must not bring 4 back.
    old.checkLimitTime();
    old.catchUp();
    expect(old.data.curSkin).toBe(1);
    young.addSkin(3);
    young.setCurSkin(3);
    const { SkinSystem: third } = await open();
    young.setCurSkin(1);
    third.catchUp();
    expect([third.data.curSkin, third.hasSkin(3)]).toEqual([1, true]);
  });

  test('what another page has broken is put aside, not taken over', async () => {
    const { storage, open } = await openPages();
    const { StorageData: page } = await open();
    page.addCoin('', 8);
    const broken = saved(storage);
    // `many` is no number, so the page keeps its own coins, 8 + 1 = 9, while the fitting score of
    // 7 from the same text is taken over.
    Object.assign(broken.playerData, { coin: 'many', majiangScore: 7 });
    storage.set('playerData', JSON.stringify(broken));
    page.addCoin('', 1);
    expect(saved(storage).playerData).toMatchObject({ coin: 9, majiangScore: 7 });
    // A text that can't be parsed offers nothing to join, so the page's own record goes on alone
    // and 9 + 1 gives 10.
    storage.set('playerData', '{');
    page.addCoin('', 1);
    expect([saved(storage).playerData.coin, storage.get('playerData.damaged')]).toEqual([10, '{']);
  });
});

test('levels follow one another', () => {
  start();
  StorageData.setGameTypeLevelState(MathProblem, 3);
  // Level 4 is open because 3 was won, 5 waits for 4, and level 1 needs no win before it. Places 1
  // and 2 were not written and are holes in the array, which JSON stores as null.
  const states = [1, 2, 3, 4, 5].map((level) => StorageData.getGameTypeLevelState(MathProblem, level));
  const { Finished, Lock, Unlock } = GameLevelState;
  expect(states).toEqual([Unlock, Lock, Finished, Unlock, Lock]);
  expect([StorageData.getGameTypeCurLevel(MathProblem), stored().levelMsgMap[MathProblem]]).toEqual([
    4,
    [false, null, null, true],
  ]);
  StorageData.setGameTypeUnlock(MathProblem);
  // Unlocking the kind concerns place 0 and must leave the levels behind it as they were.
  expect(StorageData.getGameTypeLevelState(MathProblem, 3)).toBe(Finished);
  // Endless games begin again after their last level.
  StorageData.setGameTypeLevelState(BlocksUpgrade, 4);
  expect(StorageData.getGameTypeCurLevel(BlocksUpgrade)).toBe(5);
  StorageData.setGameTypeLevelState(BlocksUpgrade, 9999);
  expect(StorageData.getGameTypeCurLevel(BlocksUpgrade)).toBe(1);
});

test('places without a level keep none of the later ones locked', () => {
  start();
  // In this festival no level stands from 11 to 20.
  StorageData.setGameTypeLevelState(NewYear1, 10);
  // Level 21 opens as the next one that stands after 10, while 9 stays locked, since winning 10
  // says nothing of 8.
  const states = [9, 21, 22].map((level) => StorageData.getGameTypeLevelState(NewYear1, level));
  expect(states).toEqual([GameLevelState.Lock, GameLevelState.Unlock, GameLevelState.Lock]);
});

test('coins are never spent twice', () => {
  start();
  const heard = vi.fn();
  QuonEventDispatcher.on(QuonEventDef.coinChange, heard, {});
  StorageData.addCoin('', 9);
  StorageData.delCoin('', 10);
  StorageData.delCoin('', 9);
  StorageData.delCoin('', 1);
  // Spending 10 of 9 coins and 1 of 0 is refused without an event, so just the gain and the one
  // real expense are heard.
  expect([stored().playerData.coin, heard.mock.calls.length]).toEqual([0, 2]);
});

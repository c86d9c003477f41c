/*
 * Drives the ad manager with made-up hosts and checks when the timed box opens, which request is
 * rewarded for a video, and how banners and the player's area behave. Most cases get a fresh
 * manager from started and change single values of it, while the store layers are singletons
 * shared by all cases. Time has two sources: stage.run and stage.step move the game on,
 * vi.setSystemTime moves Date.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { node, prefab, stage } from '../engine';
import type { AdHost, Area } from './Ad/Ad_Base';
import { AD_PLATFORM, AD_TYPE, YUNYING } from './Ad/Ad_Data_Base';
import { Ad_Mgr } from './Ad/Ad_Mgr';
import { huawei_Ad } from './Ad/huawei_Ad';
import { oppo_Ad } from './Ad/oppo_Ad';
import { vivo_Ad } from './Ad/vivo_Ad';
import { XiaoMi_Ad } from './Ad/XiaoMi_Ad';

/** Set first: what fails is told by the console of the start. */
const told = vi.hoisted(() => vi.spyOn(console, 'error').mockImplementation(() => {}));
const { VIVO_RPK, OPPO_RPK, HUAWEI_RPK, XIAOMI_RPK, HUAWEI_APK } = AD_PLATFORM;
const { Selvo, Drumaven, Kastrel, Yorrin, Halvek, Tessarin, Oskuval } = YUNYING;

beforeEach(() => {
  stage.reset();
  // Months count from 0, so this is noon on 1 October 2025: one of the listed holidays, and later
  // than the stores' Ad_ShowTime. Only Date is faked, so real timers and promises go on working.
  vi.useFakeTimers({ now: new Date(2025, 9, 1, 12), toFake: ['Date'] });
  for (const output of ['log', 'info'] as const) vi.spyOn(console, output).mockImplementation(() => {});
});

/** A manager whose build has started, with all its gates open. */
function started(platform: AD_PLATFORM, operator?: YUNYING, change: Partial<Ad_Mgr> = {}): Ad_Mgr {
  // A new manager for each call keeps the state of one box test out of the next.
  const manager = new Ad_Mgr();
  const scene = node('scene');
  stage.root.add(scene);
  // The case's own values are spread last and so replace the open gates above them.
  Object.assign(manager, {
    Ad_Platform: platform,
    YunYing: operator,
    _Cur_Node: scene,
    _Main: { Prefab_Box: prefab('box', () => node('box')) },
    _Is_Selvo_Hei: true,
    _Is_Show_Box_Kastrel: true,
    _Drumaven_Type: 3,
    _Area_Data: { country: '\\u4e2d\\u56fd', province: '山东省', city: '青岛市' },
    ...change,
  });
  // A Host has to be assigned before this call, since init_Ad of huawei_Ad logs in through it at
  // once.
  manager.init_Ad();
  return manager;
}
/**
 * The scene begins empty, so its children are the boxes that were shown.
 */
const boxes = (manager: Ad_Mgr) => manager._Cur_Node!.children.length;

describe('the timed box', () => {
  it.each<[AD_PLATFORM, YUNYING | undefined, boolean, Partial<Ad_Mgr>?]>([
    [VIVO_RPK, Selvo, true],
    [VIVO_RPK, Selvo, false, { _Is_Selvo_Hei: false }],
    [VIVO_RPK, Drumaven, false, { _Drumaven_Type: 2 }],
    [VIVO_RPK, Kastrel, true],
    [VIVO_RPK, Yorrin, true],
    [VIVO_RPK, Halvek, true, { _Area_Data: undefined }],
    [VIVO_RPK, Tessarin, false],
    [VIVO_RPK, undefined, true],
    [VIVO_RPK, undefined, false, { _Area_Data: { country: '中国', province: '广东省', city: '珠海市' } }],
    [VIVO_RPK, undefined, false, { _Area_Data: { country: '日本', province: '', city: '' } }],
    [OPPO_RPK, Kastrel, false],
    [OPPO_RPK, Selvo, true],
    [OPPO_RPK, Tessarin, true],
    [OPPO_RPK, Oskuval, false],
    [HUAWEI_RPK, Halvek, false],
    [HUAWEI_APK, Halvek, false],
  ])('%s, %s: %s', (platform, operator, shows, change) => {
    const manager = started(platform, operator, change);
    manager.Show_Box();
    expect(boxes(manager)).toBe(shows ? 1 : 0);
  });

  it('comes once in 120 seconds, and only when none is open', () => {
    const manager = started(VIVO_RPK, Kastrel);
    manager.Show_Box();
    // Only the flag is cleared, as if the box had been closed; its node stays, so the count is
    // that of all boxes shown so far.
    manager._Is_Show_Box = false;
    stage.run(119);
    manager.Show_Box();
    expect(boxes(manager)).toBe(1);
    // 119 + 2 = 121 seconds since the first box. The refused call at 119 must not have begun the
    // wait anew, or this one would be refused too.
    stage.run(2);
    manager.Show_Box();
    expect(boxes(manager)).toBe(2);
  });

  it('comes back by itself for one operator, with a single timer', () => {
    const manager = started(VIVO_RPK, Halvek);
    manager.Show_Box();
    for (let round = 0; round < 3; round++) {
      // The box has to count as closed before the time runs, or the next one would find it open.
      manager._Is_Show_Box = false;
      stage.run(120);
    }
    // One box from the call and one from each of the three rounds make 4.
    expect([boxes(manager), manager._Box_Type]).toEqual([4, 2]);
  });
});

describe('videos and banners', () => {
  const stores = [
    [OPPO_RPK, oppo_Ad.Instance],
    [VIVO_RPK, vivo_Ad.Instance],
    [HUAWEI_RPK, huawei_Ad.Instance],
    [XIAOMI_RPK, XiaoMi_Ad.Instance],
  ] as const;
  /** The store's answers in their order: to which request, and whether its video has earned the reward. */
  // biome-ignore format: one road, one line
  const roads: [string, requests: number, answers: [request: number, earned: boolean][], rewarded: number[]][] = [
    ['watched to the end', 1, [[0, true]], [0]],
    ['told twice', 1, [[0, true], [0, true]], [0]],
    ['closed early or failed to load', 1, [[0, false]], []],
    ['failed, then told as earned', 1, [[0, false], [0, true]], []],
    ['not answered', 1, [], []],
    ['asked for twice', 2, [[0, true], [1, true]], [1]],
    ['asked for twice, and only the first is answered', 2, [[0, true]], [1]],
    ['asked for twice, and the second is refused', 2, [[1, false], [0, true]], [1]],
    ['asked for twice, answered the other way round', 2, [[1, true], [0, true]], [1]],
  ];
  describe.each(stores)('%s', (platform, layer) => {
    it.each(roads)('a video that is %s', (_name, requests, told, rewarded) => {
      const units: string[] = [];
      const answers: ((earned: boolean) => void)[] = [];
      const showVideo = (unit: string, answer: (earned: boolean) => void) => {
        units.push(unit);
        answers.push(answer);
      };
      // The layer outlives the test and keeps this id, so a test sets the ids it depends on.
      layer.ad_Data!.set({ video_Id: `${platform} video` });
      const manager = started(platform, undefined, { Host: { showVideo } });
      const rewards: number[] = [];
      const ocVideoGone = vi.fn();
      // All requests are made before any is answered. With two of them the later callback takes
      // the place of the earlier: the expected reward is 1 whichever request is earned, and it
      // comes once even if both are.
      for (let i = 0; i < requests; i++) manager.Show_Ad(AD_TYPE.Video, { ocVideoGone }, () => rewards.push(i));
      // A request's first answer decides: false and then true leaves the rewards empty, true twice
      // gives one reward.
      for (const [request, earned] of told) answers[request](earned);
      stage.run(1);
      expect(rewards).toEqual(rewarded);
      // The set drops repeated answers, so "told twice" expects one call, two answered requests
      // expect two, and "not answered" expects none.
      expect(ocVideoGone).toHaveBeenCalledTimes(new Set(told.map(([request]) => request)).size);
      // The unit carries the platform's name, which shows that the manager used the layer of its
      // own store.
      expect(units).toEqual(Array(requests).fill(`${platform} video`));
    });
  });

  const fail = () => {
    throw new Error('not today');
  };
  const withoutVideo: [string, AdHost | undefined][] = [
    ['is missing', undefined],
    ['lacks it', {}],
    ['fails', { showVideo: fail }],
    ['fails later', { showVideo: async () => fail() }],
    ['has no video', { showVideo: (_unit, answer) => answer() }],
  ];
  describe.each(stores)('%s', (platform, layer) => {
    it.each(withoutVideo)('gives no reward if its host %s, and says so', async (_name, Host) => {
      const [reward, tellNoVideo, ocVideoGone] = [vi.fn(), vi.fn(), vi.fn()];
      layer.ad_Data!.set({ video_Id: 'video' });
      const manager = started(platform, undefined, { Host, _Main: { tellNoVideo } });
      manager.Show_Ad(AD_TYPE.Video, { ocVideoGone }, reward);
      // A host that fails by a rejected promise is noticed only after the call has returned, hence
      // the waiting.
      await vi.waitFor(() => expect(ocVideoGone).toHaveBeenCalledOnce());
      // Rewards are paid when the stage moves on, so without this run the zero below would prove
      // nothing.
      stage.run(1);
      expect([reward, tellNoVideo].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
    });

    it('opens its screens also where its host fails', () => {
      layer.ad_Data!.set({ banner_Id: 'banner' });
      // The first host makes a banner that fails when shown, the second fails already when making
      // it.
      const hosts = [{ createBanner: () => ({ show: fail }), locate: fail, login: fail }, { createBanner: fail }];
      // The spy is shared by the whole module and has counted the failures of earlier tests.
      told.mockClear();
      for (const Host of hosts) started(platform, undefined, { Host }).Show_My_Ad();
      expect(told).toHaveBeenCalledTimes(3);
    });
  });

  it('learns from the host where the player is', () => {
    // The cast lets malformed answers past the type checker; a number as province and a plain null
    // are to close the gate, not to throw.
    const isOpenIn = (area: unknown) =>
      started(VIVO_RPK, undefined, { _Area_Data: undefined, Host: { locate: (answer) => answer(area as Area) } })
        .Is_Area;
    const areas = [{ country: '中国', province: '山东省', city: '青岛市' }, { country: '中国', province: 7 }, null];
    expect(areas.map(isOpenIn)).toEqual([true, false, false]);
  });

  it('needs no store for a reward', () => {
    const rewards: string[] = [];
    const manager = new Ad_Mgr();
    // Both requests fall into the same step, so only the later callback is left to be paid.
    for (const name of ['first', 'second']) manager.Show_Ad(AD_TYPE.Video, {}, () => rewards.push(name));
    expect(rewards).toEqual([]);
    stage.step();
    expect(rewards).toEqual(['second']);
  });

  it('shows banners of one store 30 seconds apart, by the gates', () => {
    const show = vi.fn();
    const host: AdHost = { createBanner: () => ({ show }) };
    // Show_Banner of huawei_Ad reads its gates from this shared instance, so a manager from
    // started would not open them.
    const manager = Ad_Mgr.Instance;
    const { ad_Data } = huawei_Ad.Instance;
    Object.assign(manager, {
      Ad_Platform: HUAWEI_RPK,
      Host: host,
      _Area_Data: { country: '中国', province: '', city: '' },
    });
    ad_Data.set({ banner_Id: 'banner' });
    manager.init_Ad();
    const shownAfter = (seconds: number) => {
      vi.setSystemTime(Date.now() + 1000 * seconds);
      huawei_Ad.Instance.Show_Banner();
      return show.mock.calls.length;
    };
    // The pauses add up: shown at 0, refused at 29 seconds, shown again at 30.
    expect([shownAfter(0), shownAfter(29), shownAfter(1)]).toEqual([1, 1, 2]);
    manager.isShow_Ad = false;
    expect(shownAfter(60)).toBe(2);
    // The shared instance outlives the test, so its store, host and switch are put back and the
    // setup is run once more.
    Object.assign(manager, { Ad_Platform: undefined, Host: undefined, isShow_Ad: true });
    manager.init_Ad();
  });
});

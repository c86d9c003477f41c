import { beforeEach, describe, expect, it, vi } from 'vitest';
import { node, prefab, stage } from '../engine';
import type { AdHost } from './Ad/Ad_Base';
import { AD_PLATFORM, AD_TYPE, YUNYING } from './Ad/Ad_Data_Base';
import { Ad_Mgr } from './Ad/Ad_Mgr';
import { huawei_Ad } from './Ad/huawei_Ad';
import { oppo_Ad } from './Ad/oppo_Ad';

const { VIVO_RPK, OPPO_RPK, HUAWEI_RPK, HUAWEI_APK } = AD_PLATFORM;
const { Selvo, Drumaven, Kastrel, Yorrin, Halvek, Tessarin, Oskuval } = YUNYING;

beforeEach(() => {
  stage.reset();
  vi.useFakeTimers({ now: new Date(2025, 9, 1, 12), toFake: ['Date'] });
  for (const output of ['log', 'info'] as const) vi.spyOn(console, output).mockImplementation(() => {});
});

/** A manager whose build has started, with all its gates open. */
function started(platform: AD_PLATFORM, operator?: YUNYING, change: Partial<Ad_Mgr> = {}): Ad_Mgr {
  const manager = new Ad_Mgr();
  const scene = node('scene');
  stage.root.add(scene);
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
  manager.init_Ad();
  return manager;
}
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
    manager._Is_Show_Box = false;
    stage.run(119);
    manager.Show_Box();
    expect(boxes(manager)).toBe(1);
    stage.run(2);
    manager.Show_Box();
    expect(boxes(manager)).toBe(2);
  });

  it('comes back by itself for one operator, with a single timer', () => {
    const manager = started(VIVO_RPK, Halvek);
    manager.Show_Box();
    for (let round = 0; round < 3; round++) {
      manager._Is_Show_Box = false;
      stage.run(120);
    }
    expect([boxes(manager), manager._Box_Type]).toEqual([4, 2]);
  });
});

describe('videos and banners', () => {
  it('gives one reward, for the latest request, when the store says that it was earned', () => {
    const answers: ((earned: boolean) => void)[] = [];
    const manager = started(OPPO_RPK, undefined, { Host: { showVideo: (_unit, answer) => answers.push(answer) } });
    oppo_Ad.Instance.ad_Data!.set({ video_Id: '1234567' });
    const rewards: string[] = [];
    const ask = (name: string) => manager.Show_Ad(AD_TYPE.Video, {}, () => rewards.push(name));
    ask('first');
    ask('second');
    answers[0](true);
    answers[1](true);
    answers[1](true);
    ask('third');
    answers[2](false);
    expect(rewards).toEqual(['second']);
  });

  it('needs no store for a reward', () => {
    const rewards: string[] = [];
    const manager = new Ad_Mgr();
    for (const name of ['first', 'second']) manager.Show_Ad(AD_TYPE.Video, {}, () => rewards.push(name));
    expect(rewards).toEqual([]);
    stage.step();
    expect(rewards).toEqual(['second']);
  });

  it('shows banners of one store 30 seconds apart, by the gates', () => {
    const show = vi.fn();
    const host: AdHost = { createBanner: () => ({ show }) };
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
    expect([shownAfter(0), shownAfter(29), shownAfter(1)]).toEqual([1, 1, 2]);
    manager.isShow_Ad = false;
    expect(shownAfter(60)).toBe(2);
    Object.assign(manager, { Ad_Platform: undefined, Host: undefined, isShow_Ad: true });
    manager.init_Ad();
  });
});

/*
 * Checks the effects from the outside: that names find a clip, that rendered samples keep the bars
 * in measure, and that pitch, length and climbing behave as games need. Most checks render real
 * samples, so a changed recipe can fail here without any change to the lookup. Several use toBe,
 * which asks for the very same clip object and not just an equal one.
 */
import { describe, expect, it } from 'vitest';
import { measure } from './measure';
import { effect, ownSound, pitchOfName, recipes, WAIT_LIFT } from './sounds';

/** All names by which games ask for effects. */
const ASKED = `
  click click1 Button button 点击 dianji yangclick saveAnimals/点击 close xuanzhong naqi 拿取 putton 点击选中 手牌弹起音效
  点击水果音效 点击鱼音效 点击食材音效 人物 fangxia fang 原地放下 移动放入另一槽位音效 移动牌音效 danpaifanghao fangqizi
  水果放入箱子音效 麻将 cuowu cuo 移动失败 No dui Yes Finded kinglineSuc 发牌 fapai2 PaiFa 翻牌 点击出牌音效 xipai 洗牌
  dakaichouti 开槽 kaiqicaowei Open_Gift_Bag xiaochu xiaochu1 dangexiaochu 气球爆炸 破裂 saveAnimals/消除 xiaowan
  xiaomubiao lianxian jinqiu 移动 成功 paifangda 成功排列一组牌音效 槽位中所有牌与目标颜色相同 装满3个打包音效 SanLian Peng
  XuYuan QingTai end end_ganmao shengli shengli2 Success saveAnimals/胜利 complete victory shibai error Failed
  saveAnimals/失败 yanhua 硬币 柜台收钱 拖动零钱 zhangqian 扫描商品 qiege 切菜2 QieNingMeng/Cut_NingMeng 切菜 break baozha 炸弹
  炸弹特效音效 王炸 kaipao tu tiqiu tan pengzhuang 碰撞 战斗 diaoxue bianshen bianse xiaoshi chi 吃 eat hejiu 倒水 shui_1 shui
  bin_1 du_1 huo_1 neng_1 bin du huo neng sink 船开走音效 cha ba chou 开门 进站 喇叭 汽车鸣笛 卡车开走音效 扔绳子 changeScene 猪
  小狗叫 牛被抓住了 猪被抓住了 牛奔跑 fly 砂纸 tanchutishi kaichang Out AnZanTing/ZanTing 要不起 顺子 qiuyashengli qiuyashibai
  daiji_ganmao chibao_zhu shengli_zhu fillMedicine/click1 Heart`
  .trim()
  .split(/\s+/);

describe('effects', () => {
  it('answer every name that games ask for, and no other', () => {
    expect(ASKED.filter((name) => !effect(name))).toEqual([]);
    expect(effect('lineHome/res/sound/click')).toBe(effect('click'));
    expect(effect('nothing')).toBeUndefined();
  });

  it('are loud enough, never too loud, and start and end without a click', () => {
    // Measures each name, not each recipe, because a name's pitch changes the samples. No lift is
    // passed, so a recipe's own lift has to fit within the 2 dB spread for effects.
    const faults = Object.entries(recipes).flatMap(([key, { names }]) =>
      names.split(' ').flatMap((name) => measure(effect(name)!, 22050).faults.map((fault) => [key, name, fault])),
    );
    for (const name of ['要不起', '顺子', 'daiji_ganmao']) {
      // measure subtracts the lift, so a waiting sound is held against -17 + WAIT_LIFT dB.
      const lift = name.startsWith('daiji') ? WAIT_LIFT : 0;
      faults.push(...measure(effect(name)!, 44100, lift).faults.map((fault) => ['talk', name, fault]));
    }
    expect(faults).toEqual([]);
  });

  it('have a pitch for any number of names', () => {
    // The bounds are roughly half an octave down and up.
    expect([10, 11, 37].map(pitchOfName).every((pitch) => pitch > 0.7 && pitch < 1.4)).toBe(true);
  });

  it("can be a game's own, and like a shared one", () => {
    const low = ownSound('哞', 'click', -5);
    expect(measure(low, 22050).faults).toEqual([]);
    expect(low.render(22050)).not.toEqual(ownSound('哞', 'click').render(22050));
    expect(effect('哞')).toBeUndefined();
    // Wrapped in a function so that expect can catch the error, whose message must contain the
    // missing name.
    expect(() => ownSound('哞', 'nothing')).toThrow('nothing');
  });

  it('hold the lengths that play relies on', () => {
    // A run sound that starts anew every second must not pile up.
    expect(effect('牛奔跑')!.seconds).toBeLessThan(0.9);
    expect(effect('click')!.seconds).toBeLessThan(0.1);
  });

  it('climb by themselves where they are chimes, or sound as high as a game says', () => {
    const climbing = [effect('game/lianxian'), effect('lianxian', 0), effect('成功'), effect('click')];
    expect(climbing.map((clip) => !!clip!.climbs)).toEqual([true, false, false, false]);
    const turns = [0, 1, 2, 3].map((step) => {
      const samples = effect('xiaowan', step)!.render(44100);
      // Counts upward zero crossings, a rough measure of pitch; the test of i keeps the first
      // sample from looking before the start.
      return samples.reduce((count, value, i) => (i && samples[i - 1] < 0 && value >= 0 ? count + 1 : count), 0);
    });
    // Sorts a copy, since sort changes its array. Equal counts would pass here, so the next line
    // rules them out.
    expect(turns).toEqual([...turns].sort((a, b) => a - b));
    expect(new Set(turns).size).toBe(4);
    expect(effect('click', 3)).toBe(effect('click'));
    expect(effect('xiaowan', 99)).toBe(effect('xiaowan', 50));
  });
});

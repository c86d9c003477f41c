/*
 * Checks the motion tables without drawing anything: lengths, events, how names are resolved, and
 * the numbers that poses yield. Lengths are compared exactly, because levels wait for them.
 * `posed` stands in for a figure by keeping one pose per part name, and the last test runs every
 * figure through every name in `asked`.
 */
import { describe, expect, it } from 'vitest';
import type { Motion, PartPose } from '../../engine/figureData';
import { everyone } from './everyone';
import { hammerBlow, motionFor } from './motions';

/** What levels wait for; a changed length changes who wins. */
const lengths: Readonly<Record<string, number>> = {
  gongji: 0.5,
  siwang: 0.6,
  xiaochu: 0.5,
  baozha: 0.5,
  kai: 0.3,
  guan: 0.3,
  guanmen: 0.3,
  shangche: 0.2,
  jingbi: 0.4,
  zhushui: 0.8,
  daqiu: 0.5,
  chupai: 0.4,
  rengshengzi: 0.4,
  taoniu: 0.3,
  zhuang: 0.3,
  kaiqiang: 0.3,
  fangzhi_1: 0.25,
  putong_kaipao: 0.35,
  sheji: 0.25,
};

/**
 * Splitting at any run of whitespace also swallows the line breaks. The text starts and ends with
 * a name, so no empty entry arises.
 */
const asked =
  `daiji daiji2 daiji_1 daiji_3 te_daiji taoshen IdleLeft IdleUp chibao jingzhi Sit yidong yidong1 yidong3 yidong_1
  yidong_3 move MoveLeft MoveRight MoveUp MoveDown run tiao1 tiao3 shengli shengli2 shengli_1 shengli_2 shengli_idle kaixin
  manyi wancheng shibai shibai2 shibai_bin shibai_du shibai_huo siwang siwang2 shiwang yanjiang duye xialuo luoshui gongji
  zhandou qianpu daqiu kaiqiang putong_kaipao sheji rengshengzi chupai jiuhuo lashengzi shousheng animation animation2 shouji
  shoushang zhuang zhuangche pengzhuang taoniu fantan dajia jinzhang cuowu beisao chijing sikao1 sikao2 qidai zhaoduo zhaoshao
  chi chi2 chifan hejiu jingbi fangzhi_1 fangzhi_2 fangzhi_3 shangche kai kaimen guan guanmen lv hong lan zi bx zhushui
  zhushui_daiji step_0 step_1 step_b zhuan xuanzhong dianji chuxian tanchu setp_2 step_2 baozha baozha_1 xiaochu pumie shaohui
  a`.split(/\s+/);

/** The poses of all parts at a moment, from rest. */
function posed(motion: Motion, t: number): Map<string, PartPose> {
  // Motions add to what they find, so a part asked for twice must give the same object back, with
  // the earlier changes in it.
  const poses = new Map<string, PartPose>();
  motion.pose(t, (name) => {
    const pose = poses.get(name) ?? { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, opacity: 1 };
    poses.set(name, pose);
    return pose;
  });
  return poses;
}

describe('motions', () => {
  it.each(Object.entries(lengths))('%s lasts %s s', (name, seconds) => {
    expect(motionFor(name)?.seconds).toBe(seconds);
  });

  it('counts in whole steps of the game', () => {
    // A name without a motion throws here, before any length is compared.
    const seconds = asked.map((name) => motionFor(name)!.seconds * 60);
    // Sixty steps make a second: 0.35 s is 21 steps. The tolerance absorbs rounding, and the odd
    // counts themselves show up when the test fails.
    expect(seconds.filter((steps) => Math.abs(steps - Math.round(steps)) > 1e-9)).toEqual([]);
  });

  it('has the lengths that only single games need', () => {
    // No common name leads to this motion, so it is checked directly.
    expect(hammerBlow.seconds).toBe(0.6);
    expect(hammerBlow.events).toEqual([{ at: 0.35, name: 'hit' }]);
  });

  it('opens and shuts the time in which a blow counts', () => {
    expect(motionFor('gongji')?.events).toEqual([
      { at: 0.15, name: '1' },
      { at: 0.4, name: '2' },
    ]);
  });

  it('answers every name that games ask for', () => {
    expect(asked.filter((name) => !motionFor(name))).toEqual([]);
  });

  it('tries a name without its ending, and lets a figure answer first', () => {
    // `toBe` asks for the very same object, not an equal one.
    expect(motionFor('shengli_3')).toBe(motionFor('shengli'));
    expect(motionFor('daiji_2', { daiji: hammerBlow })).toBe(hammerBlow);
    // Every object inherits `toString`; a plain lookup would find that function.
    expect(motionFor('toString')).toBeUndefined();
  });

  it('gives sound poses at any moment, for every figure', () => {
    // Collects a label for each bad part, so one failure names them all. NaN and infinity count as
    // faults, and opacity may dip below zero only by rounding.
    const faults = Object.entries(everyone).flatMap(([who, figure]) =>
      asked.flatMap((name) =>
        [0, 0.26, 0.5, 0.83, 1].flatMap((t) =>
          [...posed(figure.motion(name)!, t)].flatMap(([part, { x, y, angle, scaleX, scaleY, opacity }]) =>
            [x, y, angle, scaleX, scaleY, opacity].every(Number.isFinite) && opacity >= -1e-9
              ? []
              : [`${who} ${name} ${part}`],
          ),
        ),
      ),
    );
    expect(faults).toEqual([]);
  });
});

/*
 * Offers two rewards for watching videos: one more play time, or six hours of free play once
 * enough videos are counted. A tap only asks QuonSDKMgr for the video; the reward is given in the
 * callback, through ChallengeSystem, which stores it and announces the change. The window keeps no
 * count of its own, so progress towards free play outlives it.
 */
import clock from '~icons/fluent-emoji-flat/hourglass-not-done?raw';
import { placed } from '../../art/drawing/svg';
import { frame, key, sentence, within } from '../../art/ui/pieces';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, loader, screen } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ChallengeSystem } from './ChallengeSystem';
import './ChipCom';
import { MergeTenCfg } from '../../core/save/MergeTenCfg';
import { shining } from '../purse/shining';

const h = 790;
const from = within(h);
const panel = frame('挑战机会', 'btnCancel', { h });

export const content = com(
  { ...screen, pages: { c1: 2 } },
  {
    ...panel,
    heading: panel.heading.at({ when: { c1: { 1: { text: '机会用完了' } } } }),
    sentence: sentence('机会最多存3次，\n点满3次“畅玩”玩6小时', from(350, 100)),
    icon: loader({ ...from(160, 170), w: 300, icon: shining('hourglass', () => placed(clock, 0, 0, 112)) }),
    btnVideo: key('leaf', '+1次机会', { ...from(468, 116), w: 460, video: true }),
    btnVideo3: key('grape', '0/3', { ...from(604, 116), w: 460, video: true, caption: '畅玩' }),
  },
);

/** Sells games of the make-ten challenge. Page 1: an entry was refused. */
@UIClass()
export class AddChipUI extends BaseUI<typeof content> {
  declare data: { state?: number } | null;

  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.AddChipUI);
  }

  override onInit(): void {
    super.onInit();
    this.sortingOrder = 1;
    const { btnCancel, btnVideo, btnVideo3 } = this.ui;
    btnCancel.onClick(() => this.hide());
    btnVideo.onClick(() => QuonSDKMgr.showVideo(() => this.addGame(), undefined, '麻将合十每日挑战次数1'));
    btnVideo3.onClick(() => QuonSDKMgr.showVideo(() => this.addVideo(), undefined, '麻将合十每日挑战免广3'));
  }
  override onShown(): void {
    this.showCount();
    // Opened without data, the window keeps its last page; data without a state means page 0.
    if (this.data) this.pages.c1 = this.data.state ?? 0;
  }

  private showCount(): void {
    this.ui.btnVideo3.title = `${ChallengeSystem.unlockMtVideoCount}/${MergeTenCfg.config.buffVideoTime}`;
  }
  private addGame(): void {
    ChallengeSystem.gainMtPlayTime();
    CommonTipSystem.showCommonTip('获得一次挑战机会');
    this.hide();
  }
  private addVideo(): void {
    // The setter saves at once, so videos already watched still count after a restart.
    ChallengeSystem.unlockMtVideoCount++;
    this.showCount();
    CommonTipSystem.showCommonTip('累积了一次');
    // With a goal of 3, the counts 1 and 2 leave the window open for another video, and the third
    // goes on.
    if (ChallengeSystem.unlockMtVideoCount < MergeTenCfg.config.buffVideoTime) return;
    // This also puts the counter back to 0, so the next showing starts from there.
    ChallengeSystem.gainBuff();
    this.hide();
  }
}

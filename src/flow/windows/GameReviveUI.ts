import hourglass from '~icons/fluent-emoji-flat/hourglass-not-done?raw';
import package_ from '~icons/fluent-emoji-flat/package?raw';
import heart from '~icons/fluent-emoji-flat/red-heart?raw';
import { ink } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { frame, key, sentence, within } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GameMoudle, GamePro, GamingData } from '../../core/app/GamingData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { hearLater } from '../../engine';
import { com, loader, screen, text } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { LevelRoot } from '../levels/LevelRoot';
import { CountDown } from '../rules/CountDown';
import { LevelOutcome } from '../rules/LevelOutcome';
import { Tries } from '../rules/Tries';

interface GameReviveData {
  /** What the revive gives; before the game hears of it. */
  call?: () => void;
  /** Where the make-ten game goes on without a revive, in its challenge and on the daily ladder. */
  failCallback?: () => void;
  /** 1: all places are full; 2: the make-ten challenge. */
  selectIndex?: number;
  hideTitle?: boolean;
  text?: string;
}

const { UI } = UIDef.Urls;
const h = 770;
const from = within(h);
const { corner: _, ...panel } = frame('再来一次机会', 'corner', { h, tone: 'berry' });

export const content = com(
  { ...screen, pages: { c1: 3 } },
  {
    ...panel,
    icon: loader({
      w: 180,
      ...from(158, 180),
      icon: emoji('red-heart', heart, 180),
      when: {
        c1: {
          1: { icon: emoji('package', package_, 180) },
          2: { icon: emoji('hourglass-not-done', hourglass, 180) },
        },
      },
    }),
    title: text('', { w: 520, ...from(366, 60), size: 46, color: ink, on: { c1: 0 } }),
    full: text('位置满了，再加一个？', { w: 520, ...from(366, 60), size: 46, color: ink, on: { c1: 1 } }),
    ten: text('时间到了，再玩一会儿？', { w: 520, ...from(366, 60), size: 46, color: ink, on: { c1: 2 } }),
    text: sentence('', { ...from(356, 110), on: { c1: 0 } }),
    btnGet: key('grape', '复活', { w: 460, ...from(482, 120), video: true }),
    btnCancel: key('paper', '不用了', { w: 260, ...from(622, 88), size: 38 }),
  },
);

/** A level with a clock can be lost in another way, too: a knife breaks. */
const isTimeUp = () => (LevelRoot.inst?.node.first(CountDown)?.timeCount ?? 1) <= 0;

/** Offers to go on where a level was lost. */
@UIClass()
export default class GameReviveUI extends BaseUI<typeof content> {
  declare data: GameReviveData | null;

  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.GameReviveUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnGet.onClick(() => QuonSDKMgr.showVideo(() => this.revive(), undefined, '复活'));
    this.ui.btnCancel.onClick(() => this.giveUp());
  }

  override onShown(): void {
    const { btnGet, btnCancel } = this.ui;
    // After the banner of a loss nobody aims at the board any more.
    if (!LevelOutcome.isDecided) hearLater(this.contentPane!.node, [btnGet.node, btnCancel.node]);
    const { selectIndex, hideTitle, text: words } = this.data ?? {};
    this.pages.c1 = selectIndex || 0;
    if (selectIndex) return;
    const { title, text } = this.ui;
    title.visible = !hideTitle;
    title.text = isTimeUp() ? '时间到了，再玩一会儿？' : '接着刚才的局面玩';
    text.visible = Boolean(hideTitle);
    text.text = words || '保留当前进度复活';
  }

  private revive(): void {
    // A reward that comes late finds the player gone.
    if (!this.isShowing) return;
    const { call } = this.data ?? {};
    this.hide();
    LevelOutcome.open();
    Tries.add();
    call?.();
    App.inst.dispatchEventWith(EventDef.GameRevive);
    App.inst.dispatchEventWith(EventDef.ResumeGame);
  }

  private giveUp(): void {
    const { failCallback } = this.data ?? {};
    this.hide();
    GamingData.curGamePro = GamePro.level1;
    const isLadder = GamingData.curGameMoudle === GameMoudle.Challenge;
    if (isLadder && !failCallback) UIWind.show(UI.DailyChallengeUI);
    else if (isLadder || GamingData.curGameMoudle === GameMoudle.newChallenge) failCallback?.();
    else UIWind.show(UI.GameFailUI);
  }
}

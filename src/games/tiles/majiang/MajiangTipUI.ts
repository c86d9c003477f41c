/*
 * Lays out and runs the window that a board opens when it has no move left. Page `type` tells a
 * stuck board, which may still be shuffled, from a lost one; page `xp` tells whether a shuffle
 * comes from the stock or costs a video. The keys lead to a shuffle of the running board, to the
 * fail screen with points taken off, or to a fresh load. The board and its root are reached
 * through `running`.
 */
import { mahjongTile } from '../../../art/panels/tiles';
import { frame, key, sentence, videoOn, within } from '../../../art/ui/pieces';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GamePro, GamingData } from '../../../core/app/GamingData';
import { StorageData } from '../../../core/save/StorageData';
import { BaseUI } from '../../../core/windows/BaseUI';
import { UIClass } from '../../../core/windows/DecorateFunction';
import { UIDef } from '../../../core/windows/UIDef';
import { hearLater } from '../../../engine';
import { LevelSystem } from '../../../flow/levels/LevelSystem';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { com, loader, screen } from '../../../gui';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { MaJiangUI } from './MaJiangUI';
import { running } from './running';

const h = 850;
const from = within(h);
/**
 * Kept in a constant so that its heading can be overridden below with a second text for a lost
 * board.
 */
const panel = frame('没有可走的了', 'btnExit', { h });
const stuck = { type: 0 };
const lost = { type: 1 };

export const content = com(
  { ...screen, pages: { type: 2, xp: 2 } },
  {
    ...panel,
    heading: panel.heading.at({ when: { type: { 1: { text: '挑战失败' } } } }),
    icon: loader({ ...from(160, 176), w: 300, icon: mahjongTile('red', 130) }),
    free: sentence('用一次洗牌？关掉就算输', { ...from(364, 50), on: { type: 0, xp: 1 } }),
    video: sentence('洗牌接着玩？关掉就算输', { ...from(364, 50), on: { type: 0, xp: 0 } }),
    over: sentence('这一局走不下去了，再来一次吧！', { ...from(364, 50), on: lost }),
    btnYes: key('leaf', '洗牌', { ...from(446, 116), w: 460, on: stuck, pages: { video: 2 } }, videoOn({ video: 1 })),
    btnCXKS: key('sun', '重新开始', {
      ...from(578, 100),
      w: 460,
      when: { type: { 1: from(470, 132) } },
    }),
    btnNo: key('paper', '放弃', { ...from(694, 88), w: 260, size: 38, when: { type: { 1: from(640, 88) } } }),
  },
);

/** The board is stuck (type 0), or lost for good (type 1). */
@UIClass()
export class MajiangTipUI extends BaseUI<typeof content> {
  /**
   * `declare` narrows the type and creates no field, so a value set by the base class is not
   * overwritten.
   */
  declare data: { type?: number } | null;

  constructor() {
    super(UIDef.Pack.Majiang, UIDef.Res.UI.MajiangTipUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnYes, btnNo, btnExit, btnCXKS } = this.ui;
    btnYes.onClick(() => this.shuffle());
    // Giving up by this key costs 10 points, closing the window 5. In the beginners' mode neither
    // costs any, as `lostDelScore` returns early there.
    btnNo.onClick(() => this.giveUp(10));
    btnExit.onClick(() => this.giveUp(5));
    btnCXKS.onClick(() => this.restart());
  }

  override onShown(): void {
    const { btnYes, btnNo, btnExit, btnCXKS } = this.ui;
    hearLater(
      this.contentPane!.node,
      [btnYes, btnNo, btnExit, btnCXKS].map(({ node }) => node),
    );
    if (this.data?.type !== undefined) this.pages.type = this.data.type;
    if (!StorageData.playerData) return;
    const hasShuffles = StorageData.playerData.majiangXPNum > 0;
    // A stock of 2 gives `xp` 1 and a plain key; a stock of 0 gives `xp` 0 and the key with the
    // video.
    this.pages.xp = hasShuffles ? 1 : 0;
    this.ui.btnYes.pages.video = hasShuffles ? 0 : 1;
  }
  /** The board may report again. */
  override onHide(): void {
    if (running.board) running.board.gameOver = false;
  }

  private shuffle(): void {
    const shuffle = () => {
      // Hiding clears `gameOver`, so a board that is still stuck after the shuffle can open this
      // window again.
      this.hide();
      running.board?.shuffle();
    };
    if (this.ui.btnYes.pages.video === 1) {
      // The player may have closed the window before the reward arrives; then nothing is shuffled.
      QuonSDKMgr.showVideo(() => this.isShowing && shuffle(), undefined, '挪对对复活');
      return;
    }
    shuffle();
    StorageData.playerData.majiangXPNum--;
    StorageData.savePlayerData();
    // The root draws the count on the shuffle key and has to be told that it changed.
    running.root?.showMJBtnXP();
  }

  private giveUp(points: number): void {
    this.hide();
    running.board?.lostDelScore(points);
    MainUIUtils.showGameFail(1);
  }

  /** In the same mode. */
  private restart(): void {
    // Read while the old board is still there. With null, the next root falls back on the record.
    MaJiangUI.majiangMode = running.board?.typeMode ?? null;
    App.inst.dispatchEventWith(EventDef.PauseGame);
    this.hide();
    GamingData.curGamePro = GamePro.level1;
    LevelSystem.gotoSameLevel();
  }
}

import { inkSoft, tone } from '../../art/drawing/palette';
import { plaque } from '../../art/panels/panels';
import { key } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { StorageData } from '../../core/save/StorageData';
import { SoundMgr } from '../../core/services/SoundMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { com, object, screen, text } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { LevelSystem } from '../levels/LevelSystem';
import { skipStage } from '../levels/skipStage';
import { GameUITipUtil } from './GameUITipUtil';
import { arrival, from, paperTip, resultPage, showRole } from './resultPage';

const page = resultPage('差一点点', 'btnBack', 'sky');
const majiang = { c1: 1 };

export const content = com(
  { ...screen, pages: { c1: 2 }, moves: { arrive: arrival } },
  {
    ...page,
    tip: paperTip.at({ on: { c1: 0 } }),
    scores: object({ w: 420, ...from(820, 96), skin: (w, h) => plaque(w, h, 40, 10), on: majiang }),
    scoreText: text('总分', { w: 120, dx: -100, ...from(820, 96), size: 36, color: inkSoft, on: majiang }),
    mjAllNum: text('', { w: 210, dx: 70, ...from(820, 96), size: 58, color: tone.grape.base, on: majiang }),
    btnRestart: key('sun', '从头再来', { w: 540, ...from(944, 156) }),
    btnBackMain: key('paper', '回主页', { w: 258, dx: -141, ...from(1128, 104), icon: 'home' }),
    btnJump: key('grape', '跳过', { w: 258, dx: 141, ...from(1128, 104), video: true }),
  },
);

/** After a lost attempt: again, past it for a video, or home. */
@UIClass()
export class GameFailUI extends BaseUI<typeof content> {
  declare data: { isMajiang?: boolean } | null;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameFailUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBackMain, btnBack, btnRestart, btnJump, coinCom } = this.ui;
    coinCom.page = 1;
    for (const home of [btnBackMain, btnBack])
      home.onClick(() => {
        this.hide();
        LevelSystem.exitGame(UIType.MainUI);
      });
    btnRestart.onClick(() => {
      App.inst.dispatchEventWith(EventDef.PauseGame);
      this.hide();
      LevelSystem.gotoSameLevel();
    });
    btnJump.onClick(() => QuonSDKMgr.showVideo(() => this.skip(), undefined, '关卡跳过'));
  }

  override onShown(): void {
    const { tip, mjAllNum, loader } = this.ui;
    tip.ui.text.text = GameUITipUtil.getGameUITipText();
    SoundMgr.playSound('shibai');
    this.pages.c1 = this.data?.isMajiang ? 1 : 0;
    mjAllNum.text = StorageData.playerData.majiangScore;
    showRole(loader, 'animation2');
    this.moves.arrive.play();
  }

  private skip(): void {
    // A reward that comes late finds the player gone.
    if (!this.isShowing) return;
    this.hide();
    App.inst.dispatchEventWith(EventDef.PauseGame);
    skipStage();
  }
}

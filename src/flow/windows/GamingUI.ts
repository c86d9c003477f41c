import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import { emoji } from '../../art/drawing/svg';
import { hud } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { stage } from '../../engine';
import { com, screen } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ReportSystem } from '../../platform/ReportSystem';
import { ReportData } from '../../platform/SDKDef';
import { LevelSystem } from '../levels/LevelSystem';
import { pauseForVideo } from '../levels/pauseForVideo';
import { fetchFigures } from '../results/resultPage';
import { LevelOutcome } from '../rules/LevelOutcome';
import { levelPlaque } from './LevelTip';

const above = (name: string, from: number) =>
  ({ of: name, from, for: 0.3, set: { dy: [-170, 0] }, ease: 'backOut' }) as const;
const below = (name: string, from: number) =>
  ({ of: name, from, for: 0.3, set: { dy: [170, 0] }, ease: 'backOut' }) as const;

export const content = com(
  {
    ...screen,
    moves: {
      arrive: [
        above('levelTip', 0),
        above('btnExit', 0.06),
        above('btnReplay', 0.06),
        below('btnJump', 0.12),
        below('btnTip', 0.12),
      ],
    },
  },
  {
    levelTip: levelPlaque.at({ top: 24 }),
    btnExit: hud('paper', 'exit', '退出', { left: 24, top: 24 }),
    btnReplay: hud('paper', 'restart', '重来', { right: 24, top: 24 }),
    btnJump: hud('paper', 'skip', '跳过', { left: 24, bottom: 28, video: true }),
    btnTip: hud('sky', emoji('light-bulb', lightBulb, 56), '提示', { right: 24, bottom: 28, video: true }),
  },
);

/** Lies over the levels of games that are played one by one. */
@UIClass()
export class GamingUI extends BaseUI<typeof content> {
  /** The level's tip costs no video. */
  curTip = false;
  /** The tip was asked for since the display was shown the last time. */
  isClickTip = false;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamingUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnTip, btnJump, btnReplay, btnExit } = this.ui;
    btnTip.onClick(() => {
      // What another finger holds drops now, not only under the tip: it may win the level.
      stage.touches.interrupt();
      stage.defer(() => this.onTip());
    });
    btnJump.onClick(() => this.onJump());
    btnReplay.onClick(() => {
      App.inst.dispatchEventWith(EventDef.PauseGame);
      LevelSystem.gotoSameLevel();
    });
    btnExit.onClick(() => {
      const isMain = GamingData.curGameType === GameTypeDef.Main;
      LevelSystem.exitGame(isMain ? UIType.MainLevelSelectUI : UIType.LevelSelectUI);
      ReportSystem.reportGameExit();
    });
    App.inst.dispatchEventWith(EventDef.ShowGamingBg);
    fetchFigures();
  }

  /** The data says whether the level is new; a tip that was paid for lasts as long as its level begins again. */
  override onShown(): void {
    const isNew = this.data !== false;
    this.isClickTip = false;
    this.curTip = StorageData.haveFirstMainLevelFreeTipCount() || (this.curTip && !isNew);
    this.showPrice();
    this.ui.levelTip.init(GamingData.curGamePro);
    App.inst.on(EventDef.SubGamePro, this.onStage, this);
    this.ui.btnJump.visible = LevelSystem.haveNextLevel();
    if (isNew) this.moves.arrive.play(undefined, { delay: 0.2 });
    App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
  }
  override onHide(): void {
    App.inst.off(EventDef.SubGamePro, this.onStage, this);
    this.ui.levelTip.reset();
  }

  private onStage({ data }: Event<{ pro: number }>): void {
    this.ui.levelTip.init(data.pro);
  }

  private onTip(): void {
    // Between two stages no window would open, and none would end the pause.
    if (LevelOutcome.isDecided) return;
    if (this.curTip) {
      App.inst.dispatchEventWith(EventDef.PauseGame);
      this.showTip();
      if (!this.isClickTip)
        StorageData.firstMainLevelFreeTipVideo = Math.max(0, StorageData.firstMainLevelFreeTipVideo - 1);
    } else {
      const resume = pauseForVideo();
      const isHere = this.fromHere();
      // Pieces on their way would stand still under the tip, and their lock would keep it open for good.
      const showTip = () => {
        if (BlockTouchUI.isUp) stage.after(0, showTip, this.node);
        else if (isHere()) this.showTip();
      };
      const reward = () => {
        if (!isHere()) return;
        this.curTip = true;
        this.showPrice();
        showTip();
      };
      QuonSDKMgr.showVideo(reward, resume, ReportData.VideoEvent.查看提示);
    }
    this.isClickTip = true;
  }
  /** For a reward that comes late: whether the player is still at the level of now. */
  private fromHere(): () => boolean {
    const { curGameType, curGameLevel } = GamingData;
    return () => this.isShowing && GamingData.curGameType === curGameType && GamingData.curGameLevel === curGameLevel;
  }
  private showTip(): void {
    // The result is coming. What was paid for is kept for the next try.
    if (LevelOutcome.isDecided) return;
    UIWind.show(UIDef.Urls.UI.GameTipUI);
  }
  private showPrice(): void {
    this.ui.btnTip.getChild('video')!.visible = !this.curTip;
  }

  private onJump(): void {
    // Nobody watches a video for what has ended.
    if (LevelOutcome.isDecided) return;
    const isHere = this.fromHere();
    const reward = () => {
      // A reward that comes late finds the level decided or the player gone.
      if (!isHere() || LevelOutcome.isDecided) return;
      App.inst.dispatchEventWith(EventDef.PauseGame);
      StorageData.setGameTypeLevelState(GamingData.curGameType!, GamingData.curGameLevel);
      LevelSystem.gotoNextLevel();
    };
    QuonSDKMgr.showVideo(reward, undefined, ReportData.VideoEvent.跳过关卡);
  }
}

import { inkSoft, tone, white } from '../../art/drawing/palette';
import { plaque } from '../../art/panels/panels';
import { key, reward } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GamePro, GamingData } from '../../core/app/GamingData';
import { ResDef } from '../../core/loading/ResDef';
import { StorageData } from '../../core/save/StorageData';
import { SoundMgr } from '../../core/services/SoundMgr';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { hearLater, type Node, ProgressBar } from '../../engine';
import { com, screen, text } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ReportSystem } from '../../platform/ReportSystem';
import { LevelSystem } from '../levels/LevelSystem';
import { GameUITipUtil } from './GameUITipUtil';
import { arrival, from, hurry, resultPage, showWinners } from './resultPage';

interface GameWinNewData {
  /** The level was entered from the daily challenge. */
  isChallenge?: boolean;
  isMajiang?: boolean;
}

/** The running board of the pair-moving game, as far as its win is told here. */
interface MajiangBoard {
  typeMode: number;
  /** Holds the bar "mjProgress", full when all pairs are gone. */
  progress?: Node;
}

/** What a win brings in each mode. */
const winScores = [0, 105, 126, 152];
const [coins, doubled] = [20, 40];

const page = resultPage('过关啦', 'btnBack');
const mode = (title: string) => ({ title });

export const content = com(
  { ...screen, pages: { c1: 3 }, moves: { arrive: arrival } },
  {
    ...page,
    reward: reward(`+${coins}`, { ...from(806, 128), scale: 0.86, on: { c1: 0 } }),
    btnDouble: key('grape', '双倍奖励', { w: 460, ...from(944, 112), video: true, on: { c1: 0 } }),
    btnNextLevel: key('sun', '', { w: 540, ...from(1084, 152), size: 84, on: { c1: 0 } }),
    btntiaozhan: key('sun', '继续挑战', { w: 540, ...from(990, 156), on: { c1: 1 } }),
    scores: com(
      { w: 560, ...from(816, 104), skin: (w, h) => plaque(w, h, 40, 10), on: { c1: 2 } },
      {
        now: text('本局', { left: 40, top: 0, bottom: 0, size: 34, color: inkSoft }),
        all: text('总分', { left: 300, top: 0, bottom: 0, size: 34, color: inkSoft }),
      },
    ),
    mjNum: text('', { w: 140, dx: -90, ...from(816, 104), size: 56, color: tone.orange.lip, on: { c1: 2 } }),
    mjAllNum: text('', { w: 150, dx: 176, ...from(816, 104), size: 56, color: tone.grape.base, on: { c1: 2 } }),
    modeTip: text('换个模式，麻将更多，分数更高', {
      w: 600,
      ...from(932, 40),
      size: 30,
      color: white,
      strong: false,
      on: { c1: 2 },
    }),
    btnMJMode: key('sun', '', {
      w: 540,
      ...from(982, 140),
      pages: { mode: [mode('挑战简单模式'), mode('挑战困难模式'), mode('挑战噩梦模式'), mode('')] },
      size: 62,
      on: { c1: 2 },
    }),
    btnMJAgain: key('paper', '再来一局', { w: 380, ...from(1142, 104), icon: 'restart', on: { c1: 2 } }),
  },
);

/** After a won level of the endless games and of those with stages. */
@UIClass()
export class GameWinNewUI extends BaseUI<typeof content> {
  /** The mode for the next board of the pair-moving game, which takes it from here. */
  static majiangMode: number | null = null;
  /** The board tells of itself as long as it lives. */
  static majiangBoard: MajiangBoard | null = null;

  declare data: GameWinNewData | null;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameWinNewUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBack, btnNextLevel, btnDouble, btntiaozhan, btnMJAgain, btnMJMode, coinCom } = this.ui;
    coinCom.page = 1;
    btnNextLevel.onClick(() => this.take('通关奖励', coins));
    btnDouble.onClick(() => {
      const reason = '通关双倍奖励';
      QuonSDKMgr.showVideo(() => this.take(reason, doubled), undefined, reason);
    });
    btnBack.onClick(() => {
      this.hide();
      LevelSystem.exitGame(UIType.MainUI);
    });
    btntiaozhan.onClick(() => {
      this.hide();
      UIWind.show(UIDef.Urls.UI.DailyChallengeUI, { isShowing: true });
    });
    btnMJAgain.onClick(() => this.playAgain());
    btnMJMode.onClick(() => {
      GameWinNewUI.majiangMode = (GameWinNewUI.majiangMode ?? 0) + 1;
      this.playAgain();
    });
  }

  override onShown(): void {
    const { isChallenge, isMajiang } = this.data ?? {};
    this.ui.tip.ui.text.text = GameUITipUtil.getGameUITipText();
    SoundMgr.playSound(ResDef.soundRes.effect.victory);
    this.pages.c1 = isChallenge ? 1 : 0;
    this.ui.btnNextLevel.title = this.leadsOn ? '下一关' : '回主页';
    this.ui.ribbon.title = this.leadsOn || isChallenge || isMajiang ? '过关啦' : '全部通关';
    ReportSystem.reportGameEnd();
    this.showMajiang(isMajiang);
    const { btnDouble, btnMJMode, btnMJAgain } = this.ui;
    for (const { node } of [btnDouble, btnMJMode, btnMJAgain]) hearLater(node, undefined, hurry);
    showWinners(this.ui.loader);
    this.moves.arrive.play();
  }

  /** Endless games never end. */
  private get leadsOn(): boolean {
    return !!LevelSystem.getGameLevelConfigJson(GamingData.curGameType!)?.isLoop || LevelSystem.haveNextLevel();
  }

  /** Takes the coins, then goes on. */
  private take(reason: string, amount: number): void {
    // A reward that comes late finds the player gone.
    if (!this.isShowing) return;
    this.hide();
    StorageData.addCoin(reason, amount);
    if (this.leadsOn) LevelSystem.gotoNextLevel();
    else LevelSystem.gotoMainScene(UIType.MainUI);
  }

  private playAgain(): void {
    App.inst.dispatchEventWith(EventDef.PauseGame);
    this.hide();
    GamingData.curGamePro = GamePro.level1;
    LevelSystem.gotoSameLevel();
  }

  /** Opens the next mode of the pair-moving game, and tells its scores. */
  private showMajiang(isMajiang?: boolean): void {
    const { btnMJAgain, btnMJMode, modeTip, mjNum, mjAllNum } = this.ui;
    const board = GameWinNewUI.majiangBoard;
    if (board) GameWinNewUI.majiangMode = board.typeMode;
    const { majiangMode: mode } = GameWinNewUI;
    const { playerData } = StorageData;
    const before = [playerData.isMajiangXS, playerData.majiangMode].join();
    if (mode === 0) playerData.isMajiangXS = true;
    if (mode === 1 && playerData.majiangMode === 2) playerData.majiangMode = 3;
    else if (mode === 2 && playerData.majiangMode === 3) playerData.majiangMode = 4;
    if (before !== [playerData.isMajiangXS, playerData.majiangMode].join()) StorageData.savePlayerData();
    if (isMajiang) this.pages.c1 = 2;
    btnMJAgain.visible = mode !== 0;
    btnMJMode.visible = modeTip.visible = mode !== 3;
    if (mode !== null) btnMJMode.pages.mode = mode;
    const bar = board?.progress?.child('mjProgress')?.get(ProgressBar);
    mjNum.text = bar && bar.progress < 1 ? '0' : (winScores[mode ?? 0] ?? 0);
    mjAllNum.text = playerData.majiangScore;
  }
}

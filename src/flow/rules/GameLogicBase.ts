import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GameLogicState, GamingData } from '../../core/app/GamingData';
import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../core/services/SoundMgr';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { Component, stage } from '../../engine';
import { LevelSystem } from '../levels/LevelSystem';
import { saveWin } from '../levels/saveWin';
import { showBanner } from '../results/showBanner';
import { LevelOutcome } from './LevelOutcome';

export { GameLogicState, GameMoudle, GamePro } from '../../core/app/GamingData';

const { UI } = UIDef.Urls;
const bgm = 'bgm';

/** The rules of one level: follows the level flow, runs while the level is played, and ends it. */
export class GameLogicBase extends Component {
  /** Seconds from the outcome to its banner, for the rules to hand to `gameOver()`. */
  winDelay = 0.5;
  loseDelay = 0.5;

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.StartGame, this.onStartGame);
    this.listenTo(App.inst, EventDef.PauseGame, this.onPauseGame);
    this.listenTo(App.inst, EventDef.ResumeGame, this.onResumeGame);
    this.listenTo(App.inst, EventDef.ExitGame, this.onExitGame);
    this.listenTo(App.inst, EventDef.GameLevelAutoLoadResFinish, this.onGameLevelAutoLoadResFinish);
    this.listenTo(App.inst, EventDef.GameLevelDepResLoadFinish, this.onGameLevelDepResLoadFinish);
  }
  override onDisable(): void {
    this.clear();
  }

  /** Ends the level. Only the first outcome counts. */
  gameOver(win: boolean, showAniDelay = 0): void {
    if (!LevelOutcome.show(win)) return;
    // At once: who closes the program at the banner has won all the same.
    if (win) saveWin();
    showBanner(win, showAniDelay, () => (win ? UIWind.show(UI.GameWinUI) : this.gameLoseFn()));
  }

  onStartGame(): void {
    this.change(GameLogicState.None, GameLogicState.Playing);
  }
  onPauseGame(): void {
    this.change(GameLogicState.Playing, GameLogicState.Pause);
  }
  onResumeGame(): void {
    this.change(GameLogicState.Pause, GameLogicState.Playing);
  }
  onExitGame(): void {
    this.node.remove();
    // Once all who hear of the exit have had their turn.
    stage.defer(() => this.node.destroy());
  }
  onGameLevelAutoLoadResFinish(_event: Event): void {}
  onGameLevelDepResLoadFinish({ data }: Event<{ isDefaultBgm?: boolean }>): void {
    if (data?.isDefaultBgm) {
      SoundMgr.playMusic(bgm);
      return;
    }
    console.log('播放背景音乐');
    PlaySoundMgr.playMusic(bgm);
  }

  /** From now on `onUpdateFrameLoop` runs in every step. */
  startSchedule(): void {
    this.schedule(this.frameLoop);
  }
  stopSchedule(): void {
    this.unschedule(this.frameLoop);
  }
  onUpdateFrameLoop(_dt: number): void {}

  /** A lost level begins again. */
  gameLoseFn(): void {
    LevelSystem.gotoSameLevel();
  }
  clear(): void {
    this.stopSchedule();
  }

  private readonly frameLoop = (dt: number) => this.onUpdateFrameLoop(dt);

  private change(from: GameLogicState, to: GameLogicState): void {
    if (GamingData.gameState !== from) return;
    GamingData.gameState = to;
    if (to === GameLogicState.Playing) this.startSchedule();
    else this.stopSchedule();
  }
}

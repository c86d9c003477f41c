import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GamingData } from '../../core/app/GamingData';
import { ResSystem } from '../../core/loading/ResMgr';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { Figure, instantiate, type Node, type Prefab, stage } from '../../engine';
import { ReportSystem } from '../../platform/ReportSystem';
import { LevelRoot } from '../levels/LevelRoot';
import { LevelSystem } from '../levels/LevelSystem';
import { leaveBrokenLevel } from '../levels/leaveBrokenLevel';
import { MainUIUtils } from '../levels/MainUIUtils';
import { saveWin } from '../levels/saveWin';
import { showBanner } from '../results/showBanner';
import { GameLogicBase } from './GameLogicBase';
import { LevelOutcome } from './LevelOutcome';

/** Leads through the stages of a level. Each stage has a logic of its own, which announces `SubGameOver` when it is won. */
export default class GameRootLogicBase extends GameLogicBase {
  /** The running stage, from 1. */
  curSubLevel = 1;
  levelNode?: Node;
  curBundle = '';
  curPath = '';
  /** The game's tools. */
  btnGroup!: Node;
  /** Seconds from a won stage to its banner. */
  protected readonly bannerDelay: number = 0.2;

  override onLoad(): void {
    super.onLoad();
    this.btnGroup = this.node.child('btnGroup')!;
    this.btnGroup.active = false;
    this.listenTo(App.inst, EventDef.SubGameOver, this.onSubGameOver);
  }
  override onEnable(): void {
    const found = LevelSystem.getGameLevelConfig();
    if (found) GamingData.curGameLevelConfig = found.levelCfg;
    const { bundle, folder } = GamingData.curGameLevelConfig;
    this.curBundle = bundle ?? '';
    this.curPath = `${folder}/levels/level`;
  }

  /** The stage comes in a later frame, when everybody listens for it. */
  enterLevel(stageNumber: number): void {
    if (LevelRoot.isLeft) return;
    console.log('...........进入关卡');
    this.curSubLevel = stageNumber;
    GamingData.curGamePro = stageNumber;
    LevelOutcome.open();
    App.inst.dispatchEventWith(EventDef.SubGamePro, { pro: stageNumber });
    this.dropStage();
    const number = GamingData.curGameLevelConfig.arrayParam?.[stageNumber - 1];
    if (!this.curBundle) return;
    ResSystem.loadBundleRes(this.curBundle, `${this.curPath}${number}`, 'prefab', (error, prefab) => {
      const arrive = () => {
        // The level may have been left, or begun again, in between.
        if (LevelRoot.isLeft || !this.node.activeInTree || this.curSubLevel !== stageNumber || this.levelNode) return;
        // A stage may hold off touches during its entrance, which under a pause would never end.
        if (LevelRoot.still) this.scheduleOnce(arrive);
        else if (prefab) this.addStage(prefab);
        else {
          console.error('预制加载失败！', error);
          leaveBrokenLevel();
        }
      };
      stage.answer(arrive);
    });
  }

  /** A stage was won: shows it, then leads on. */
  onGameEnd(): void {
    this.stopSchedule();
    this.btnGroup.active = false;
    const stages = GamingData.curGameLevelConfig.arrayParam?.length ?? 1;
    if (this.curSubLevel >= stages) {
      saveWin();
      MainUIUtils.showGameWin(1);
      return;
    }
    if (!LevelOutcome.show(true)) return;
    ReportSystem.reportGameEnd();
    GamingData.curGamePro = 2;
    ReportSystem.reportGameStart();
    showBanner(true, this.bannerDelay, () => this.leadOn(), true);
  }

  private onSubGameOver(): void {
    if (LevelOutcome.pass(true)) this.onGameEnd();
  }

  private leadOn(): void {
    if (!this.node.activeInTree) return;
    this.dropStage();
    const anim = this.node.child('anim');
    if (anim) anim.active = true;
    anim?.get(Figure)?.play('animation', false);
    stage.after(
      1500,
      () => {
        if (anim) anim.active = false;
        this.enterLevel(this.curSubLevel + 1);
      },
      this,
    );
  }

  addStage(prefab: Prefab): void {
    BlockTouchUI.hide();
    const level = instantiate(prefab);
    level.active = true;
    this.node.child('levelRoot')!.add(level);
    this.levelNode = level;
    const hadTools = this.btnGroup.active;
    App.inst.dispatchEventWith(EventDef.AddSubLevelPefab, { levelNode: level });
    this.startSchedule();
    LevelRoot.bring(level, ...(hadTools ? [] : [this.btnGroup]));
  }
  private dropStage(): void {
    this.levelNode?.destroy();
    this.levelNode = undefined;
  }
}

/*
 * Runs a hose level on the shared connection manager. `start` resets the manager and gives it the
 * means to make curves and play sounds, each frame drives its flow, and a `GameOver` event closes
 * the level. Since the manager is shared, it is reset again on disable, together with the curves.
 */
import { App } from '../../../../../core/app/App';
import type { Event } from '../../../../../core/app/Event';
import { EventDef } from '../../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../../core/services/PlaySoundMgr';
import { GameLogicBase } from '../../../../../flow/rules/GameLogicBase';
import { LevelOutcome, outcomeOf } from '../../../../../flow/rules/LevelOutcome';
import { PLCPortConnectionMgr } from '../flow/PLCPortConnectionMgr';
import { PLCAnimalMgr } from './PLCAnimalMgr';
import { PLCPipeCurve } from './PLCPipeCurve';

/** A level of hoses: it lets the liquid run and ends with the receivers' verdict. */
export class PipelineConnectGameLogic extends GameLogicBase {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override start(): void {
    PLCAnimalMgr.init(this.node);
    const flow = PLCPortConnectionMgr.inst;
    flow.initData();
    flow.makeCurve = PLCPipeCurve.create;
    flow.playSound = PlaySoundMgr.playSound;
  }
  override onDisable(): void {
    super.onDisable();
    PLCPortConnectionMgr.inst.initData();
    PLCPipeCurve.clear();
  }

  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }
  override onUpdateFrameLoop(dt: number): void {
    PLCPortConnectionMgr.inst.onUpdate(dt);
  }

  onGameOver({ data }: Event): void {
    // The first verdict counts; a later event neither ends the level again nor plays the sound.
    if (LevelOutcome.isDecided) return;
    const { win, delay } = outcomeOf(data);
    // A delay of 0, or none at all, becomes 1.
    this.gameOver(win, delay || 1);
    if (win) PlaySoundMgr.playSound('shengli');
  }
}

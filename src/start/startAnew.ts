import { App } from '../core/app/App';
import { GameLogicState, GameMoudle, GamePro, GamingData } from '../core/app/GamingData';
import { QuonEventDispatcher } from '../core/app/QuonEvent';
import { Scene } from '../core/app/Scene';
import { Res } from '../core/loading/ResMgr';
import { SoundMgr } from '../core/services/SoundMgr';
import { TimeSystem } from '../core/services/TimeSystem';
import { assign, device, memoryStorage, stage } from '../engine';
import { gameStage } from './gameStage';

/** The program as at its first start, with nothing saved: for tests and proofs, which play many games in one run. */
export function startAnew(entries: Record<string, string> = {}): void {
  // The old tree goes first, since its pieces take their leave of the buses.
  stage.reset();
  App.inst.clear();
  QuonEventDispatcher.clear();
  TimeSystem.clear();
  SoundMgr.stopAllSounds();
  SoundMgr.stopMusic();
  Res.clear();
  Scene.curScene = undefined;
  assign(GamingData, {
    curGameType: undefined,
    curGameHardInType: undefined,
    gameState: GameLogicState.None,
    curGamePro: GamePro.level1,
    curGameMoudle: GameMoudle.None,
  });
  device.storage = memoryStorage(entries);
  stage.root.add(gameStage({ isDebug: true, showLog: true }));
}

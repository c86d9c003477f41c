import { App } from '../core/App';
import { StorageData } from '../core/StorageData';
import { EventDef } from './EventDef';
import { GamingData } from './GamingData';
import { LevelOutcome } from './LevelOutcome';
import { LevelSystem } from './LevelSystem';

/** A paid skip wins the stage on the screen, whatever became of it. In games without stages it wins the level. */
export function skipStage(): void {
  LevelOutcome.open();
  if (App.inst.isHeard(EventDef.SubGameOver)) {
    App.inst.dispatchEventWith(EventDef.SubGameOver);
    App.inst.dispatchEventWith(EventDef.ResumeGame);
    return;
  }
  StorageData.setGameTypeLevelState(GamingData.curGameType!, GamingData.curGameLevel);
  LevelSystem.gotoNextLevel();
}

import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { LevelOutcome } from '../rules/LevelOutcome';
import { LevelSystem } from './LevelSystem';
import { saveWin } from './saveWin';

/** A paid skip wins the stage on the screen, whatever became of it. In games without stages it wins the level. */
export function skipStage(): void {
  LevelOutcome.open();
  if (App.inst.isHeard(EventDef.SubGameOver)) {
    App.inst.dispatchEventWith(EventDef.SubGameOver);
    App.inst.dispatchEventWith(EventDef.ResumeGame);
    return;
  }
  saveWin();
  LevelSystem.gotoNextLevel();
}

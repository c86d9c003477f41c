import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { LevelOutcome } from '../rules/LevelOutcome';
import { LevelRoot } from './LevelRoot';

/**
 * Pauses the level until the video that is asked for next is gone, whether it has earned its reward or not. Who wants
 * the level to go on earlier calls the answer.
 */
export function pauseForVideo(): () => void {
  App.inst.dispatchEventWith(EventDef.PauseGame);
  App.inst.on(EventDef.VideoGone, resume, pauseForVideo);
  return resume;
}

function resume(): void {
  App.inst.off(EventDef.VideoGone, resume, pauseForVideo);
  // Whoever closes an open tip or pause resumes the level himself, and a lost one goes on with its revive.
  if (!LevelRoot.paused && !LevelOutcome.isLost) App.inst.dispatchEventWith(EventDef.ResumeGame);
}

import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { stage } from '../../engine';
import { LevelOutcome } from '../rules/LevelOutcome';
import { LevelRoot } from './LevelRoot';

/** What is touched wherever a finger comes down: the background takes what nothing else does. */
const everywhere = () => [stage.root, LevelRoot.inst?.bg];

/**
 * Pauses the level until the video that is asked for next is gone, whether it has earned its reward or not. Who wants
 * the level to go on earlier calls the answer.
 */
export function pauseForVideo(): () => void {
  App.inst.dispatchEventWith(EventDef.PauseGame);
  App.inst.on(EventDef.VideoGone, resume, pauseForVideo);
  // No touch gets through a video. Where one comes, the store has not told that it is gone.
  for (const place of everywhere()) place?.on('start', resume, pauseForVideo, true);
  return resume;
}

function resume(): void {
  App.inst.off(EventDef.VideoGone, resume, pauseForVideo);
  for (const place of everywhere()) place?.off('start', resume, pauseForVideo);
  // Whoever closes an open tip or pause resumes the level himself, and a lost one goes on with its revive.
  if (!LevelRoot.paused && !LevelOutcome.isLost) App.inst.dispatchEventWith(EventDef.ResumeGame);
}

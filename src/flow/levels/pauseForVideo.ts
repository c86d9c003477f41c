import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { stage, type TouchEvent } from '../../engine';
import { LevelOutcome } from '../rules/LevelOutcome';
import { LevelRoot } from './LevelRoot';

/** Milliseconds in which the video may still be loading: until it shows, impatient touches get through. */
const loading = 5000;
let askedAt = 0;

/** What is touched wherever a finger comes down: the background takes what nothing else does. */
const everywhere = () => [stage.root, LevelRoot.inst?.bg];

/**
 * Pauses the level until the video that is asked for next is gone, whether it has earned its reward or not. Who wants
 * the level to go on earlier calls the answer.
 */
export function pauseForVideo(): () => void {
  App.inst.dispatchEventWith(EventDef.PauseGame);
  App.inst.on(EventDef.VideoGone, resume, pauseForVideo);
  askedAt = stage.touches.latest?.press.until ?? 0;
  for (const place of everywhere()) place?.on('start', onTouch, pauseForVideo, true);
  return resume;
}

/** No touch gets through a video that shows. Where one comes, the store has not told that it is gone. */
function onTouch({ press }: TouchEvent): void {
  if (press.from - askedAt > loading) resume();
}

function resume(): void {
  App.inst.off(EventDef.VideoGone, resume, pauseForVideo);
  for (const place of everywhere()) place?.off('start', onTouch, pauseForVideo);
  // Whoever closes an open tip or pause resumes the level himself, and a lost one goes on with its revive.
  if (!LevelRoot.paused && !LevelOutcome.isLost) App.inst.dispatchEventWith(EventDef.ResumeGame);
}

/*
 * Plays the sounds of the game by name and keeps the handle of the latest run sound, so a stop
 * reaches that one and none before it.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { SoundMgr } from '../../../core/services/SoundMgr';

/** The run sound that was started last, by whichever animal. */
let running: number | undefined;

export const CatchCowSoundMgr = {
  playRopePushSound(): void {
    PlaySoundMgr.playSound('扔绳子');
  },
  playCowRunSound(): void {
    running = PlaySoundMgr.playSound('牛奔跑');
  },
  stopCowRunSound(): void {
    // Compared with undefined, so a handle of 0 is stopped too.
    if (running !== undefined) SoundMgr.stopSound(running);
    running = undefined;
  },
  playCatchCowSound(catchSound: string): void {
    PlaySoundMgr.playSound(catchSound || '牛被抓住了');
  },
};

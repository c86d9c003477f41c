import { GamingData } from '../../core/app/GamingData';
import { StorageData } from '../../core/save/StorageData';
import { LevelRoot } from './LevelRoot';

/** Keeps the running level as won. A level on a bare stage has no save; one that was left would name the next. */
export function saveWin(): void {
  if (StorageData.getCurrPlayerData() && !LevelRoot.isLeft)
    StorageData.setGameTypeLevelState(GamingData.curGameType!, GamingData.curGameLevel);
}

import { StorageData } from '../core/StorageData';
import { GamingData } from './GamingData';

/** Keeps the running level as won. A level on a bare stage has no save. */
export function saveWin(): void {
  if (StorageData.getCurrPlayerData())
    StorageData.setGameTypeLevelState(GamingData.curGameType!, GamingData.curGameLevel);
}

import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { StorageData } from '../../core/save/StorageData';
import { LevelRoot } from './LevelRoot';

/** Keeps the running level as won. A level on a bare stage has no save; one that was left would name the next. */
export function saveWin(): void {
  if (!StorageData.getCurrPlayerData() || LevelRoot.isLeft) return;
  const { curGameType, curGameLevel, curGameMoudle } = GamingData;
  // The daily ladder draws any level: the next one is not where the player is.
  StorageData.setGameTypeLevelState(curGameType!, curGameLevel, true, curGameMoudle !== GameMoudle.Challenge);
}

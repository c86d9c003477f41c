import { GamingData } from '../core/app/GamingData';
import { program } from '../core/app/program';
import { Scene } from '../core/app/Scene';
import { type BundleContent, prefab } from '../engine';
import { guardErrors } from '../flow/levels/errorGuard';
import { GameScene } from '../flow/levels/GameScene';
import { gameStage } from './gameStage';
import { registerAll } from './registry';

/** How players write into the collection's windows, for the entrance to fill in. */
export { typing } from '../gui';
export { stayAtFirstBack } from './firstBack';

const isDebug = import.meta.env.DEV;
// Kept from before the game silences the console.
const tell = console.error;

/** Loads the page anew, and in it the level that the player is in. Whoever asks does so again if that can't be done now. */
export function restart(isWanted: () => boolean): void {
  const { curGameType, curGameLevel } = GamingData;
  if (!(Scene.curScene instanceof GameScene) || curGameType === undefined) program.restart();
  else program.restartAt(curGameType, curGameLevel, isWanted);
}

/** The collection itself, opened by the loading screen. */
export default {
  prefab: {
    'prefab/game': prefab('game', () => {
      registerAll();
      guardErrors((error) => tell(error));
      return gameStage({ isDebug, showLog: isDebug });
    }),
  },
} satisfies BundleContent;

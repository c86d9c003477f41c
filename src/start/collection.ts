import { type BundleContent, prefab } from '../engine';
import { guardErrors } from '../flow/levels/errorGuard';
import { gameStage } from './gameStage';
import { registerAll } from './registry';

/** How players write into the collection's windows, for the entrance to fill in. */
export { typing } from '../gui';

const isDebug = import.meta.env.DEV;
// Kept from before the game silences the console.
const tell = console.error;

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

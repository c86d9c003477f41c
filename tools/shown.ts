// Runs in the page, beside the program: tells whether there is something to picture yet.
import { UIDef } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { LevelRoot } from '../src/flow/levels/LevelRoot';

const hasPanel = () => performance.getEntriesByName('start panel').length > 0;

/** A level or the start panel, and neither the loading screen nor the curtain before a level. */
export const isShown = (): boolean =>
  Boolean(LevelRoot.inst?.levelNode || hasPanel()) && !UIWind.get(UIDef.Urls.UI.ChangeSceneAniUI)?.isShowing;

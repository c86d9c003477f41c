// The whole program in frames that wait for no screen, for pages of `npm run bench`.

import { GamingData } from '../../src/core/app/GamingData';
import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { importBundle, instantiate, registerBundle, stage } from '../../src/engine';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import { switchGame } from '../../src/menu/lists/listedGames';
import { Ad_Mgr } from '../../src/store/Ad/Ad_Mgr';
import { storeBundles } from '../../src/store/bundles';
import { mainPortrait } from '../../src/store/MyMain';
import { openFrames } from './frames';

/** Opens it as far as the start panel, on a phone's screen of 390 × 844 with pictures of so many pixels a unit. */
export async function openProgram(scale: number) {
  stage.resize(750, (750 * 844) / 390);
  const frame = await openFrames(scale);

  /** Draws until something has come, and then two seconds more, in which all that belongs to it has come to rest. */
  async function until(what: string, hasCome: () => unknown): Promise<void> {
    for (const end = performance.now() + 60000; !hasCome(); await frame())
      if (performance.now() > end) throw new Error(`${what} did not come.`);
    for (let i = 0; i < 120; i++) await frame();
  }
  const panel = () => Ad_Mgr.Instance._Ad_Buttons_Node?.activeInTree;
  const isOpen = () => !UIWind.get(UIDef.Urls.UI.ChangeSceneAniUI)?.isShowing;

  async function openLevel(kind: number, level: number, isThere: () => unknown = () => true): Promise<void> {
    await importBundle(LevelSystem.getGameLevelConfig(level, kind)!.levelCfg.folder);
    switchGame(kind, level, () => {});
    const hasCome = () => GamingData.curGameType === kind && isOpen() && LevelRoot.inst.levelNode && isThere();
    await until(`${kind}:${level}`, hasCome);
  }

  const early = { ...storeBundles, game: () => import('../../src/start/collection') };
  for (const [name, load] of Object.entries(early)) registerBundle(name, load);
  stage.root.add(instantiate(mainPortrait));
  await until('The start panel', panel);
  return { frame, until, panel, openLevel };
}

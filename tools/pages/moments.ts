// What comes between the moves, for `npm run bench`: the next stage, the window after a win, the way home.
import { App } from '../../src/core/app/App';
import { EventDef } from '../../src/core/app/EventDef';
import { GamingData } from '../../src/core/app/GamingData';
import { UIDef, UIType } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { importBundle, instantiate, registerBundle, stage } from '../../src/engine';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import { switchGame } from '../../src/menu/lists/listedGames';
import { Ad_Mgr } from '../../src/store/Ad/Ad_Mgr';
import { storeBundles } from '../../src/store/bundles';
import { mainPortrait } from '../../src/store/MyMain';
import { openFrames } from './frames';

const { UI } = UIDef.Urls;
/** A phone's screen, 390 pixels wide at a ratio of 2. */
stage.resize(750, 1623);
const frame = await openFrames(1.04);

/** Draws until something has come, and then two seconds more, in which all that belongs to it has come to rest. */
async function until(what: string, hasCome: () => unknown): Promise<void> {
  for (const end = performance.now() + 60000; !hasCome(); await frame())
    if (performance.now() > end) throw new Error(`${what} did not come.`);
  for (let i = 0; i < 120; i++) await frame();
}

const stageNow = () => LevelRoot.inst.levelNode?.child('levelRoot')?.children[0];
const isOpen = () => !UIWind.get(UI.ChangeSceneAniUI)?.isShowing;
const panel = () => Ad_Mgr.Instance._Ad_Buttons_Node?.activeInTree;

/** Wins a level of two stages and goes home. Each part begins with a mark of its name. */
async function play(kind: number, level: number): Promise<void> {
  const name = `${kind}:${level}`;
  await importBundle(LevelSystem.getGameLevelConfig(level, kind)!.levelCfg.folder);
  switchGame(kind, level, () => {});
  await until(name, () => GamingData.curGameType === kind && isOpen() && stageNow());
  const first = stageNow();
  performance.mark(`change next stage of ${name}`);
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  await until(`The next stage of ${name}`, () => stageNow() && stageNow() !== first);
  performance.mark(`change win window after ${name}`);
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  await until(`The win window after ${name}`, () => UIWind.get(UI.GameWinNewUI)?.isShowing);
  performance.mark(`change way home from ${name}`);
  UIWind.hide(UI.GameWinNewUI);
  LevelSystem.gotoMainScene(UIType.MainUI);
  await until(`The start panel after ${name}`, panel);
}

const early = { ...storeBundles, game: () => import('../../src/start/collection') };
for (const [name, load] of Object.entries(early)) registerBundle(name, load);
stage.root.add(instantiate(mainPortrait));
await until('The start panel', panel);
Object.assign(globalThis, { play });
document.title = 'ready';

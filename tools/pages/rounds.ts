// Goes from level to level as fast as it can, for `npm run bench`: /tools/pages/rounds.html?scale=0.2
import { App } from '../../src/core/app/App';
import { EventDef } from '../../src/core/app/EventDef';
import { GamingData } from '../../src/core/app/GamingData';
import { Scene } from '../../src/core/app/Scene';
import { importBundle } from '../../src/engine';
import type { GameScene } from '../../src/flow/levels/GameScene';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import { switchGame } from '../../src/menu/lists/listedGames';
import { registerAll } from '../../src/start/registry';
import { startAnew } from '../../src/start/startAnew';
import { ownBoards } from '../proof/boards';
import { count, openFrames } from './frames';

/** Pixels that are painted for each unit. */
const scale = Number(new URLSearchParams(location.search).get('scale') ?? 0.2);
const frame = await openFrames(scale);

let there = false;
const note = () => {
  there = true;
};

/** Runs until the level that has been asked for is on the screen, and so many frames longer. */
async function untilThere(longer: number, steps = 1): Promise<void> {
  there = false;
  const begun = performance.now();
  while (!there) {
    if (performance.now() - begun > 60000)
      throw new Error(`${GamingData.curGameType}:${GamingData.curGameLevel} did not come.`);
    await frame(steps);
  }
  for (let i = 0; i < longer; i++) await frame(steps);
}

/** What a game brings along is fetched first: here a second of play is over long before a second has passed. */
async function open(kind: number, level: number): Promise<void> {
  await importBundle(LevelSystem.getGameLevelConfig(level, kind)!.levelCfg.folder);
  switchGame(kind, level, () => {});
}

/** Opens a game and goes on to these levels, as after a win. */
async function changes(kind: number, levels: readonly number[]): Promise<void> {
  await open(kind, levels[0]);
  await untilThere(5);
  for (const level of new Set(levels.slice(1))) {
    const { folder, prefabId } = GamingData.curGameLevelConfig;
    performance.mark(`change ${kind}:${level}`);
    LevelSystem.gotoLevel(true, null, level, () => (Scene.curScene as GameScene).gotoLevel(folder, prefabId));
    await untilThere(40);
  }
}

/** Opens a game's first level, with as many steps a frame as on a slow phone. */
async function visit(kind: number): Promise<void> {
  await open(kind, 1);
  await untilThere(2, 6);
}

/** How often a game's last level, which shows no hand, is drawn in a second in which nobody touches it. */
async function rest(kind: number): Promise<number> {
  await open(kind, levels.get(kind)!);
  await untilThere(2, 6);
  // Past its entrance, and until all is sharp.
  for (let i = 0; i < 60; i++) await frame(6);
  for (let i = 0; i < 60; i++) await frame();
  count.pictures = 0;
  for (let i = 0; i < 60; i++) await frame();
  return count.pictures;
}

registerAll();
startAnew();
App.inst.on(EventDef.GameLevelDepResLoadFinish, note, note);
for (let i = 0; i < 60; i++) await frame();
const levels = new Map<number, number>();
const own = ownBoards();
for (const { kind } of own) levels.set(kind, (levels.get(kind) ?? 0) + 1);
Object.assign(globalThis, { changes, visit, rest, games: [...levels] });
document.title = 'ready';

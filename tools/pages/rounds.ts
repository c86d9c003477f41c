// Goes round the first ten levels of a game, as fast as it can: /tools/pages/rounds.html?type=52
import { WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/mesh';
import { App } from '../../src/core/app/App';
import { Scene } from '../../src/core/app/Scene';
import { stage } from '../../src/engine';
import type { GameScene } from '../../src/flow/levels/GameScene';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import { EventDef } from '../../src/flow/rules/EventDef';
import { GamingData } from '../../src/flow/rules/GamingData';
import { switchGame } from '../../src/menu/lists/listedGames';
import { registerAll } from '../../src/start/registry';
import { startAnew } from '../../src/start/startAnew';
import { Display } from '../../src/view/display';

const levels = 10;
/** A small screen: drawing without a graphics card would take most of the time. */
const scale = 0.2;
const kind = Number(new URLSearchParams(location.search).get('type'));
const renderer = new WebGLRenderer();
await renderer.init({ width: 750 * scale, height: 1334 * scale, skipExtensionImports: true });
document.body.append(renderer.canvas);
const display = new Display(renderer);
display.resize(1334, scale);
Object.assign(console, { log() {}, info() {} });

let there = false;
const note = () => {
  there = true;
};

/** One frame as a player's browser does it; answers its milliseconds. */
async function frame(): Promise<number> {
  await new Promise((resolve) => setTimeout(resolve));
  const begun = performance.now();
  stage.step();
  display.draw(1 / 60);
  return performance.now() - begun;
}
/** Runs until the level that has been asked for is on the screen. */
async function untilThere(): Promise<number> {
  there = false;
  let time = 0;
  for (let frames = 0; !there; frames++) {
    if (frames > 1200) throw new Error(`Level ${GamingData.curGameLevel} did not come.`);
    time += await frame();
  }
  return time + (await frame());
}

/** Goes round the levels; answers the mean milliseconds of work for a change. */
async function rounds(count: number): Promise<number> {
  let time = 0;
  for (let i = 0; i < count * levels; i++) {
    const { folder, prefabId } = GamingData.curGameLevelConfig;
    LevelSystem.gotoSubGameLevel(kind, (i % levels) + 1);
    const begun = performance.now();
    (Scene.curScene as GameScene).gotoLevel(folder, prefabId);
    time += performance.now() - begun + (await untilThere());
  }
  return time / (count * levels);
}

registerAll();
startAnew();
App.inst.on(EventDef.GameLevelDepResLoadFinish, note, note);
for (let i = 0; i < 60; i++) await frame();
switchGame(kind, 1, () => {});
await untilThere();
Object.assign(globalThis, { rounds });
document.title = 'ready';

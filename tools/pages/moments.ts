// What comes between the moves, for `npm run bench`: the next stage, the window after a win, the way home.
import { App } from '../../src/core/app/App';
import { EventDef } from '../../src/core/app/EventDef';
import { UIDef, UIType } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { LevelSystem } from '../../src/flow/levels/LevelSystem';
import { openProgram } from './program';

const { UI } = UIDef.Urls;
// At a ratio of 2.
const { until, panel, openLevel } = await openProgram(1.04);

const stageNow = () => LevelRoot.inst.levelNode?.child('levelRoot')?.children[0];

/** Wins a level of two stages and goes home. Each part begins with a mark of its name. */
async function play(kind: number, level: number): Promise<void> {
  const name = `${kind}:${level}`;
  await openLevel(kind, level, stageNow);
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

Object.assign(globalThis, { play });
document.title = 'ready';

// What a phone holds and draws, for `npm run bench`: /tools/pages/phone.html?scale=1.56

import { UIDef } from '../../src/core/windows/UIDef';
import { UIWind } from '../../src/core/windows/UIWind';
import { stage } from '../../src/engine';
import { doors } from '../../src/store/panel/doors';
import { count } from './frames';
import { screensOfPaint } from './paint';
import { openProgram } from './program';

const { frame, until, openLevel } = await openProgram(Number(new URLSearchParams(location.search).get('scale') ?? 0.2));
const { UI } = UIDef.Urls;

/** The menus, by the doors of the start panel that lead there. */
const menus = {
  mainLevels: UI.MainLevelSelectUI,
  dailyChallenge: UI.DailyChallengeMtUI,
  gameList: UI.MainGameListUI,
  hardGames: UI.GameHardAddUI,
};

/** Megabytes of textures while a level is on the screen. */
async function held(kind: number, level: number): Promise<number> {
  await openLevel(kind, level);
  return count.bytes() / 1e6;
}

/** How often a menu is drawn in a second while nothing moves, and how often a picture paints the screen while it scrolls. */
async function menu(name: keyof typeof menus): Promise<{ pictures: number; paint: number }> {
  doors[name]();
  await until(name, () => UIWind.get(menus[name])?.isReady);
  count.pictures = 0;
  for (let i = 0; i < 60; i++) await frame();
  const { pictures } = count;
  const finger = stage.finger().down(stage.middle.x, stage.middle.y);
  let paint = 0;
  for (let i = 1; i <= 30; i++) {
    finger.move(stage.middle.x - 8 * i, stage.middle.y + 8 * i);
    await frame();
    paint = Math.max(paint, screensOfPaint());
  }
  finger.cancel();
  UIWind.hide(menus[name]);
  for (let i = 0; i < 60; i++) await frame();
  return { pictures, paint };
}

Object.assign(globalThis, { held, menu, menus: Object.keys(menus) });
document.title = 'ready';

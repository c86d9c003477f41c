import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import type { Board } from '../common/oneShot/board';
import type { Draft } from '../common/oneShot/making/drafts';
import { makeBoard } from '../common/oneShot/making/make';
import { planOf } from '../common/oneShot/plan';
import { course } from './course';
import { SheepGunLevelConfigJson } from './SheepGunLevelConfig.json';
import { themes } from './themes';

/** The first rooms show one bounce each, with as little else as can be. */
const firstRooms: readonly Draft[] = [
  { shooter: [-230, -430], target: [70, 40], walls: [[-100, 25, 450, 30]] },
  {
    shooter: [-240, -130],
    target: [225, -130],
    walls: [
      [0, -145, 650, 30],
      [0, 10, 30, 280],
      [-200, -295, 30, 270],
      [200, -295, 30, 270],
    ],
  },
  {
    shooter: [230, 130],
    target: [170, -430],
    walls: [
      [240, 115, 170, 30],
      [190, -150, 270, 30],
    ],
  },
  {
    shooter: [-240, -430],
    target: [230, 170],
    walls: [
      [140, 155, 370, 30],
      [-185, 290, 280, 30, 45],
    ],
  },
];

/** Tricks that begin with a gesture of their own. */
const gestures = ['rub', 'lift', 'drag', 'stretch', 'walk'];

export function make() {
  const boards: Board[] = [];
  const met = new Set<string>();
  for (const [i, { theme, word }] of course.entries()) {
    const { trick = '' } = planOf(word);
    const lesson = `${trick} ${!!themes[theme].goal}`;
    const isNew = trick !== '' && !met.has(lesson);
    met.add(lesson);
    boards.push(
      makeBoard({
        kind: GameTypeDef.SheepGun,
        folder: 'sheepGun',
        number: SheepGunLevelConfigJson[i].prefabId,
        word,
        themeName: theme,
        theme: themes[theme],
        hardness: isNew ? 0 : (i / course.length) ** 0.7,
        teaches: i === 0 || (isNew && gestures.includes(trick)),
        room: firstRooms[i],
        earlier: boards,
      }),
    );
  }
  return Object.fromEntries(boards.map((board, i) => [SheepGunLevelConfigJson[i].prefabId, board]));
}

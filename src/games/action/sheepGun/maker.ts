import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import type { Board } from '../common/oneShot/board';
import { makeBoard } from '../common/oneShot/making/make';
import { planOf } from '../common/oneShot/plan';
import { course } from './course';
import { rooms } from './rooms';
import { SheepGunLevelConfigJson } from './SheepGunLevelConfig.json';
import { themeOf } from './themes';

/** A word for each level after those whose rooms are made by hand, as `Plan` explains. */
const words = `
BT gate1 RS FT lift1
gate1 SS rub2 TB walk2
LB ST gate2 RBT FS
stretch2 LTR drag2 SB gate2 RTL
LT SR BL lift1 RF gate1 LTR TS portal1 RB SS BTR lift2 gate2 RLT SL BR LTB TB SB
RL hammer2 bomb1 SRL ram2 portal2 rub2 decoy2 LTB bomb2
RS LB lift2 BLT gate3 BS RTL SLT portal2 RTB SS LST lift3 BTR gate3 BRT STR LBT RST LST`
  .trim()
  .split(/\s+/);

/** Tricks that begin with a gesture of their own. */
const gestures = ['rub', 'lift', 'drag', 'stretch', 'walk'];

export function make() {
  const boards: Board[] = [];
  const met = new Set<string>();
  for (const [i, theme] of course.entries()) {
    const { plan, ...room } = rooms[i] ?? {};
    const word = plan ?? words[i - rooms.length];
    const { trick = '' } = planOf(word);
    const lesson = `${trick} ${!!themeOf(theme).goal}`;
    const isNew = trick !== '' && !met.has(lesson);
    met.add(lesson);
    boards.push(
      makeBoard({
        kind: GameTypeDef.SheepGun,
        folder: 'sheepGun',
        number: SheepGunLevelConfigJson[i].prefabId,
        word,
        themeName: theme,
        theme: themeOf(theme),
        hardness: isNew ? 0 : (i / course.length) ** 0.7,
        teaches: i === 0 || (isNew && gestures.includes(trick)),
        room: 'walls' in room ? room : undefined,
        earlier: boards,
      }),
    );
  }
  return Object.fromEntries(boards.map((board, i) => [SheepGunLevelConfigJson[i].prefabId, board]));
}

import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Board } from '../common/oneShot/board';
import type { Furniture } from '../common/oneShot/making/furniture';
import { makeBoard } from '../common/oneShot/making/make';
import { planOf } from '../common/oneShot/plan';
import { course } from './course';
import levels from './levels.json';
import { rooms } from './rooms';
import { SheepGunLevelConfigJson } from './SheepGunLevelConfig.json';
import { themeOf } from './themes';

/** The levels after those whose rooms are made by hand: what stands in each, and what it asks for, as `Plan` explains. */
const drawn = `
pipes 1, hood gate1, stairs 2, icicles 2, tent lift1,
anchor gate1, slide 2, pinball rub2, cross 2, table walk2,
beads rub1, funnel 2, corridor gate2, zigzag 2, anchor 2,
window stretch2, windmill 2, icicles drag2, chequers 2, cross gate2, hooks 3,
tent 2, floors 2, pinball 2, hood lift1, cross 3, corridor gate1, pipes 2, anchor 2, table portal1, funnel 3,
slide portal1, beads rub1, windmill lift2, stairs gate2, window 3, zigzag 2, hooks 2, icicles 3, chequers 2, floors 3,
cross 2, hood hammer1, pipes bomb1, tent 3, floors ram2, anchor portal2, slide rub2, window decoy2, pinball ram1, table bomb2,
funnel 2, stairs 3, zigzag lift2, corridor 3, cross rub2, windmill 3, beads rub1, hood 2, chequers portal2, hooks 3,
slide portal1, pipes 3, anchor lift2, tent 3, icicles gate2, cross 3, table 3, pinball 2, window 3, windmill 3`
  .trim()
  .split(/,\s+/)
  .map((words) => words.split(' ') as [Furniture, string]);

/** Tricks that begin with a gesture of their own. */
const gestures = ['rub', 'lift', 'drag', 'stretch', 'walk'];

/** From this level on the shots repeat themselves unless they are counted. */
const firstLate = 57;
/** So often one way may be asked for from then on, and after so many others. */
const [mostAlike, apart] = [4, 3];

const mirrored = (way: string) => way.replace(/[LR]/g, (side) => (side === 'L' ? 'R' : 'L'));

/** Ways that the next board shall not ask for, on either side. */
function wornWays(boards: readonly Board[]): Set<string> {
  const late = boards.slice(firstLate - 1).flatMap(({ way = '' }) => (planOf(way).trick ? [] : [way]));
  const lately = boards.slice(firstLate - 1).slice(-apart);
  const isWorn = (way: string) => {
    const isSame = (other?: string) => other === way || other === mirrored(way);
    return late.filter(isSame).length >= mostAlike || lately.some((board) => isSame(board.way));
  };
  return new Set(late.filter(isWorn).flatMap((way) => [way, mirrored(way)]));
}

export function make() {
  const boards: Board[] = [];
  const met = new Set<string>();
  for (const [i, theme] of course.entries()) {
    const { plan, ...byHand } = rooms[i] ?? {};
    const [furniture, asked] = drawn[i - rooms.length] ?? [];
    const word = plan ?? asked;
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
        teaches: i === 0 || (isNew && gestures.includes(trick)),
        room: 'walls' in byHand ? byHand : furniture,
        // Rooms that teach forgive much; those after them leave less and less to chance.
        luck: i < 9 ? 1 : isNew && i < rooms.length ? 0.27 : Math.max(0.06, 0.13 - 0.0015 * i),
        earlier: boards,
        worn: wornWays(boards),
        levels,
      }),
    );
  }
  return Object.fromEntries(boards.map((board, i) => [SheepGunLevelConfigJson[i].prefabId, board]));
}

import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Board } from '../common/oneShot/board';
import type { Furniture } from '../common/oneShot/making/furniture';
import { makeBoard } from '../common/oneShot/making/make';
import { FunnyBallShootLevelConfigJson } from './FunnyBallShootLevelConfig.json';
import levels from './levels.json';
import { court } from './theme';

/** What stands in each room, and what it asks for, as `Plan` explains. */
const course: readonly (readonly [Furniture, string])[] = [
  ['stairs', '1'],
  ['icicles', '1'],
  ['hood', '1'],
  ['table', 'gate1'],
  ['pinball', '2'],
  ['funnel', 'rub1'],
  ['slide', '2'],
  ['window', 'stretch1'],
  ['floors', 'drag1'],
  ['cross', 'portal1'],
];

/** Each gesture is shown where it is new. */
const gestures = ['rub1', 'stretch1', 'drag1'];

/** The main line introduces the game with this board: a hand shows the gesture there, too. */
const mainLineFirst = 202403;

/** Rooms that are still good stay; to have others, delete them from `levels.json`. */
export function make() {
  const boards: Record<number, Board> = {};
  for (const [i, [room, word]] of course.entries()) {
    const number = FunnyBallShootLevelConfigJson[i].prefabId;
    boards[number] = makeBoard({
      kind: GameTypeDef.FunnyBallShoot,
      folder: 'funnyBallShoot',
      number,
      word,
      themeName: 'court',
      theme: court,
      room,
      luck: i === 0 ? 0.25 : i < 4 ? 0.12 : 0.08,
      teaches: i === 0 || number === mainLineFirst || gestures.includes(word),
      earlier: Object.values(boards),
      levels,
    });
  }
  return boards;
}

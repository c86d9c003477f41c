/*
 * Tries one room, given by its number from 1, with its shooter at sixteen offsets, and prints
 * which places yield a board.
 */
import { rooms } from '../src/games/action/sheepGun/rooms';
import { course } from '../src/games/action/sheepGun/course';
import { themes } from '../src/games/action/sheepGun/themes';
import { makeBoard } from '../src/games/action/common/oneShot/making/make';
const { log } = console;
for (const o of ['log', 'info', 'warn', 'error'] as const) console[o] = () => {};
const i = Number(process.argv[2]) - 1;
for (const dx of [0, -40, -80, -120]) for (const dy of [0, 60, 120, -60]) {
  const r = rooms[i];
  const [x, y] = r.shooter;
  // The first wall goes along with the shooter: from [100, 200], offsets -40 and 60 give [60, 260]
  // and a wall at [66, 245]. Loose pieces become walls.
  const room = { ...r, loose: undefined, shooter: [x + dx, y + dy] as [number, number], walls: [[x + dx + 6, y + dy - 15, 126, 30] as const, ...r.walls.slice(1), ...(r.loose ?? [])] };
  try {
    const board = makeBoard({ kind: 10, folder: 'sheepGun', number: i + 1, word: room.plan, themeName: 'x', theme: themes[course[i]], hardness: 0.3, room, earlier: [] });
    log(room.shooter, 'ok', board.way);
  } catch (error) { log(room.shooter, String(error).match(/"opening.*/)?.[0]); }
}

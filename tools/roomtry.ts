/*
 * Builds a board from each room, or from those whose numbers are given, counted from 1, and prints
 * its way or the error, so one failure doesn't end the run.
 */
import { rooms } from '../src/games/action/sheepGun/rooms';
import { course } from '../src/games/action/sheepGun/course';
import { themes } from '../src/games/action/sheepGun/themes';
import { makeBoard } from '../src/games/action/common/oneShot/making/make';
/**
 * Taken before the console is silenced, so only these results are printed.
 */
const { log } = console;
for (const o of ['log', 'info', 'warn', 'error'] as const) console[o] = () => {};
const only = process.argv.slice(2).map(Number);
for (const [i, room] of rooms.entries()) {
  if (only.length && !only.includes(i + 1)) continue;
  try {
    const board = makeBoard({ kind: 10, folder: 'sheepGun', number: i + 1, word: room.plan, themeName: 'x', theme: themes[course[i]], hardness: 0.3, room, earlier: [] });
    log(i + 1, 'ok', board.way);
  } catch (error) { log(i + 1, room.idea, String(error).slice(0, 90), String(error).match(/"opening.*/)?.[0]); }
}

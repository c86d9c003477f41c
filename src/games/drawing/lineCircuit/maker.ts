/*
 * Makes a board for each level in the list of the game. Each plan gives a number of wires and the
 * cells of the chips; tangled routes are tried over the remaining cells until one set passes the
 * trials. The seed depends on the level alone, so each board is drawn independently of the others.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import { allCells, spotOf } from '../common/joining/lattice';
import { crossingsOf, endsOf, tangledRoutes, wayAlong } from '../common/joining/routes';
import { type Theme, themes } from './art';
import { LineCircuitLevelConfigJson } from './LineCircuitLevelConfig.json';
import { lineCircuitLevel } from './level';

/** For each level: its idea, its wires, and the cells of its chips. */
const plans: [idea: string, wires: number, chips?: number[]][] = [
  ['like to like', 2],
  ['round the other end', 2],
  ['leave room', 3],
  ['round the other end', 3],
  ['chips', 2, [20, 21, 26, 27]],
  ['one gate', 3, [18, 19, 22, 23]],
  ['leave room', 4],
  ['two gates', 3, [20, 21]],
  ['chips', 3, [14, 20, 27, 33]],
  ['full board', 5],
  ['chips', 4, [15, 32]],
  ['one gate', 4, [24, 25, 29]],
  ['leave room', 5],
  ['two gates', 4, [26, 27]],
  ['full board', 6, [16, 31]],
  ['chips', 5, [13, 34]],
  ['two gates', 5, [20, 21]],
  ['leave room', 5],
  ['full board', 6, [0, 27, 47]],
  ['one gate', 5, [18, 19, 23]],
  ['full board', 7],
];
/**
 * Used as it is for level 1, where the guide hand shows the first route.
 */
const lesson = [
  [6, 7, 8, 9, 10, 16, 22],
  [25, 31, 37, 38, 39, 40, 41],
];

function board(level: number) {
  const [idea, wires, chips = []] = plans[level - 1];
  // The rooms take turns: level 1 and level 4 share the first.
  const theme = Object.keys(themes)[(level - 1) % 3] as Theme;
  // Routes get no cell that holds a chip, so the solution does not lead over one.
  const free = allCells.filter((cell) => !chips.includes(cell));
  const dice = new Dice(seeded(1360 + level));
  // The last argument rises with the level and reaches 1 at level 21.
  for (const routes of level === 1 ? [lesson] : tangledRoutes(dice, free, wires, 0.6 + (0.4 * level) / 21)) {
    if (level > 1 && !crossingsOf(routes)) continue;
    const solution = routes.map((route) => ({ drag: wayAlong(route) }));
    const made = {
      theme,
      pairs: routes.map(endsOf),
      chips: chips.map(spotOf),
      guide: level === 1 ? solution[0].drag : undefined,
    };
    // Has no solution yet, as the same board is played with two: the straight lines and the
    // routes.
    const trial = {
      kind: GameTypeDef.LineCircuit,
      folder: 'lineCircuit',
      level: () => lineCircuitLevel(made),
      seconds: 8,
    };
    // If straight lines already win, nobody has to go round anything, and the next routes are
    // tried.
    if (level > 1 && tryLevel({ ...trial, solution: made.pairs.map((drag) => ({ drag })) }).win) continue;
    if (isSteady({ ...trial, solution }, 10, 2)) return { idea, ...made, solution };
  }
  throw new Error(`No board for level ${level}.`);
}

/**
 * Plans and ids are matched by position, so the list and the table must be equally long.
 */
export const make = () =>
  Object.fromEntries(LineCircuitLevelConfigJson.map(({ prefabId }, i) => [prefabId, board(i + 1)]));

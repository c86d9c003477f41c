/*
 * Makes the levels of the game and proves each by play. After the fixed lessons, `boardOf` draws
 * random boards and keeps the one whose share of careless winners best suits the level; `make`
 * then picks mode and look, plays the solution in a trial and stops with an error if it fails.
 * Random numbers are seeded per level, but the use of shapes and looks is counted across levels,
 * so the order of the entries matters.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import type { Random } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { carelessPaths, fullPath } from '../../../kits/makers/fullPath';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { blockLooks, gardenLooks, snakeLooks } from './art';
import { BrainHoleShiftGridLevelConfigJson, crackedNumbers } from './BrainHoleShiftGridLevelConfig.json';
import { type Cell, cellsOf, type ShiftGridLevel, type ShiftGridMode, wordOf } from './board';
import { shiftGridLevel, shiftGridWords } from './level';
import { shapes } from './shapes';

/** Another seed makes other levels. */
const seed = 1;
const candidates = 40;
const players = 300;

type Made = ShiftGridLevel & { idea?: string; solution: Solution };
type Board = Omit<Made, 'mode' | 'look'>;

/** Each shows one thing. */
const lessons: readonly Board[] = [
  { rows: ['S..', '...', '...', '...'], guide: 5, solution: ['RRDLLDRRDLL'] },
  { rows: ['...', 'S..', '...', '...'], solution: ['URRDLDLDRRU'] },
  { rows: ['S...', '.. .', '....'], solution: ['RRRDDLLULD'] },
];

const modes: readonly ShiftGridMode[] = ['blocks', 'snake', 'follow', 'walk', 'snake', 'blocks', 'follow'];
/** A board of more cells would take too long to become a picture. */
const largestPicture = 42;

/**
 * 0 for level 1 and 1 for level 130.
 */
const share = (level: number) => (level - 1) / 129;
/** Early levels in which the first way that one sees is mostly wrong, and so many cells more to go astray on. */
const teasers: Readonly<Record<number, number>> = { 5: 5, 8: 4, 10: 6 };
/**
 * From 9 cells at level 1 to 48 at level 130. Level 5 comes to 12 and, as a teaser, gets 5 more.
 */
const cellsIn = (level: number) => Math.round(9 + 39 * share(level) ** 0.75) + (teasers[level] ?? 0);
/** How many of 100 careless players shall get through. */
const winsIn = (level: number) => (teasers[level] ? 2 : 90 * 0.004 ** share(level));
const firstRed = 6;
/** Festivals begin with these, so the hand leads to the first number there, too. */
const firstMeetings = [106, 111, 116];
/**
 * Leaves out the cell to be cracked, which `findBoard` adds. Level 130 with 48 cells gets 4 + 2 =
 * 6.
 */
const redsIn = (level: number, cells: number) =>
  level < firstRed ? 0 : level < 12 ? 1 : Math.min(6, Math.round(cells / 12 + 2 * share(level)));

/** A rectangle without some pairs of cells that mirror each other. */
function draftRows(cells: number, dice: Dice): string[] {
  // The lower bound lets nine lines suffice: 20 cells allow 3 to 6 columns.
  const columns = dice.between(Math.max(3, Math.ceil(cells / 9)), Math.min(7, Math.ceil(Math.sqrt(cells)) + 1), 1);
  const lines = Math.min(9, Math.ceil(cells / columns) + dice.between(0, 1, 1));
  const rows = Array.from({ length: lines }, () => Array.from({ length: columns }, () => '#'));
  const isUpright = dice.chance(0.7);
  // Only a cell that was still there counts, so one that is its own twin counts once. A pair can
  // take one cell too many and 20 tries can leave some over; `boardOf` accepts a difference of 3.
  for (let left = columns * lines - cells, tries = 0; left > 0 && tries < 20; tries++) {
    const x = dice.between(0, columns - 1, 1);
    const y = dice.between(0, lines - 1, 1);
    // Upright boards mirror left to right, the others turn by half: in 5 columns and 4 lines, (1,
    // 0) pairs with (3, 0) or with (3, 3).
    const [mx, my] = isUpright ? [columns - 1 - x, y] : [columns - 1 - x, lines - 1 - y];
    for (const [cx, cy] of [
      [x, y],
      [mx, my],
    ]) {
      if (rows[cy][cx] === '#') left--;
      rows[cy][cx] = ' ';
    }
  }
  return rows.map((row) => row.join(''));
}

/** Neither empty rows nor empty columns at the edges. */
const fills = (rows: readonly string[]) =>
  [rows[0], rows.at(-1)!].every((row) => row.includes('#')) &&
  [0, rows[0].length - 1].every((x) => rows.some((row) => row[x] === '#'));

interface Found {
  board: Board;
  wins: number;
  /** The share of steps at which more than one way is open. */
  forks: number;
}

/** Rings and narrow lanes draw themselves. */
const fewestForks = 0.24;

function forksOn(path: readonly number[], links: readonly (readonly number[])[]): number {
  // The path holds every cell once, so a later index means that the cell is not yet covered at
  // this step.
  const isOpen = (next: number, step: number) => path.indexOf(next) > step;
  return (
    path.filter((place, step) => links[place].filter((next) => isOpen(next, step)).length > 1).length / path.length
  );
}

function findBoard(level: number, rows: readonly string[], random: Random): Found | undefined {
  const dice = new Dice(random);
  const cells: Cell[] = cellsOf(rows.map((row) => row.replaceAll('#', '.')));
  const links = cells.map(([x, y]) =>
    cells.flatMap(([ox, oy], i) => (Math.abs(x - ox) + Math.abs(y - oy) === 1 ? [i] : [])),
  );
  const start = dice.between(0, cells.length - 1, 1);
  const path = fullPath({ links, start }, random);
  if (!path) return undefined;
  const cracked = crackedNumbers[level];
  const reds = new Map<number, number>();
  // No two red cells may share an edge.
  const isAlone = (place: number) => !reds.has(place) && !links[place].some((next) => reds.has(next));
  if (cracked) {
    // Every step changes the colour of a chequerboard: on the wrong colour no path can keep the number.
    const wrong = path.filter((_, i) => i > 4 && i % 2 === cracked % 2);
    // Step 7 is index 6, so for a cracked 7 the odd indices have the wrong colour. This cell goes
    // in first, so that the others keep clear of it.
    reds.set(dice.pick(wrong), cracked);
  }
  // The cracked cell comes on top of the wanted number; after 60 tries a crowded board keeps
  // fewer.
  const count = redsIn(level, cells.length) + reds.size;
  for (let tries = 0; reds.size < count && tries < 60; tries++) {
    // Steps count the start as 1, so step 4 is path[3]; the draw ends before the last cell.
    const step = dice.between(4, path.length - 1, 1);
    const place = path[step - 1];
    if (step !== cracked && isAlone(place)) reds.set(place, step);
  }
  // The careless players walk the board as it is after the crack, since no path could keep that
  // number.
  const steps = new Map([...reds].filter(([, step]) => step !== cracked));
  const wins = (100 * carelessPaths({ links, start, steps }, random, players)) / players;
  const [startX, startY] = cells[start];
  // The crack comes first in the solution, then the way. For a guide, a lowest number of 6 gives
  // 5: the start is step 1, so five steps lead onto the cell.
  return {
    wins,
    forks: forksOn(path, links),
    board: {
      rows: rows.map((row, y) =>
        [...row].map((sign, x) => (x === startX && y === startY ? 'S' : sign === '#' ? '.' : ' ')).join(''),
      ),
      ...(reds.size && { red: [...reds].map(([place, step]) => [...cells[place], step] as const) }),
      ...(cracked && { cracked }),
      ...([firstRed, ...firstMeetings].includes(level) && { guide: Math.min(...reds.values()) - 1 }),
      solution: [...(cracked ? [String(cracked)] : []), wordOf(path.map((place) => cells[place]))],
    },
  };
}

/** The board that lets through as many careless players as the level wants. */
function boardOf(level: number, shown: Map<readonly string[], number>): Board {
  if (lessons[level - 1]) return lessons[level - 1];
  const random = seeded(seedOf(seed, 'grid', level));
  const dice = new Dice(random);
  const cells = Math.max(crackedNumbers[level] ? 26 : 0, cellsIn(level));
  const sizeOf = (rows: readonly string[]) => rows.join('').replaceAll(' ', '').length;
  const timesShown = (rows: readonly string[]) => shown.get(rows) ?? 0;
  // Every third level takes a ready shape of nearly the right size, the least shown first and
  // among those the smallest; if none fits, boards are drafted.
  const [shape] =
    level % 3 === 0
      ? shapes
          .filter((rows) => Math.abs(sizeOf(rows) - cells) <= 3)
          .sort((a, b) => timesShown(a) - timesShown(b) || sizeOf(a) - sizeOf(b))
      : [];
  if (shape) shown.set(shape, timesShown(shape) + 1);
  const found: Found[] = [];
  for (let tries = 0; found.length < candidates && tries < 1500; tries++) {
    // A shape stays the same in all tries; only the start, the path and the red cells vary.
    const rows = shape ?? draftRows(cells, dice);
    const one = fills(rows) && Math.abs(sizeOf(rows) - cells) <= 3 && findBoard(level, rows, random);
    if (one) found.push(one);
  }
  // Logarithms compare ratios: 1 against 2 percent is roughly as far as 40 against 80. The 0.15
  // added below keeps the value finite for a board without winners.
  const wish = Math.log(winsIn(level));
  const far = ({ wins }: Found) => Math.abs(Math.log(wins + 0.15) - wish);
  const isNarrow = ({ forks }: Found) => level >= firstRed && forks < fewestForks;
  // Boards with too few forks come after all others, however well they fit, and are taken only if
  // there is nothing else.
  const best = found.sort((a, b) => Number(isNarrow(a)) - Number(isNarrow(b)) || far(a) - far(b))[0];
  if (!best) throw new Error(`Level ${level}: no board of ${cells} cells was found.`);
  return best.board;
}

/** What a board asks the player to see. */
export function ideaOf({ rows, red = [], cracked }: Board): string {
  const cells = cellsOf(rows);
  const has = (x: number, y: number) => cells.some(([cx, cy]) => cx === x && cy === y);
  // A cell with one neighbour can be entered but not left, so unless it is the start, the path
  // must end there.
  const isTip = ([x, y]: Cell) =>
    rows[y][x] !== 'S' && [has(x - 1, y), has(x + 1, y), has(x, y - 1), has(x, y + 1)].filter(Boolean).length === 1;
  const isHole = (row: string) => /\S +\S/.test(row);
  if (cracked) return 'no path keeps one number: crack its cell';
  const counting = [
    'cover every cell',
    'count the steps to one red cell',
    'keep two numbers in turn',
    'plan the stretches between three or four numbers',
    'plan the stretches between five numbers or more',
  ][red.length < 3 ? red.length : red.length < 5 ? 3 : 4];
  if (cells.some(isTip)) return `${counting}, ending in the blind alley`;
  return rows.some(isHole) ? `${counting}, round gaps` : counting;
}

export function make(): Record<string, Made> {
  const levels: Record<string, Made> = {};
  const used = { blocks: 0, walk: 0, follow: 0, snake: 0 };
  const shown = new Map<readonly string[], number>();
  let lastWorld = '';
  for (const [i, { prefabId }] of BrainHoleShiftGridLevelConfigJson.entries()) {
    const board = boardOf(i + 1, shown);
    const wish = modes[i % modes.length];
    // `walk` shares the looks of `blocks` but makes no picture parts.
    const mode = wish === 'blocks' && cellsOf(board.rows).length > largestPicture ? 'walk' : wish;
    const looks = mode === 'snake' ? snakeLooks : mode === 'follow' ? gardenLooks : blockLooks;
    // Neighbours don't share their ground.
    while (looks[used[mode] % looks.length].world === lastWorld) used[mode]++;
    // Counted per mode, so each mode goes on in its table where it last stopped.
    const look = used[mode]++ % looks.length;
    lastWorld = looks[look].world;
    const level: Made = { mode, look, ...board };
    const { solution } = level;
    const trial = {
      kind: GameTypeDef.BrainHoleShiftGrid,
      folder: 'brainHoleShiftGrid',
      level: () => shiftGridLevel(level, prefabId),
      solution,
      words: shiftGridWords,
      seconds: 10,
    };
    if (!tryLevel(trial).win || !isSteady(trial, 10, 2)) throw new Error(`Level ${i + 1}: its solution does not win.`);
    levels[prefabId] = { idea: ideaOf(board), ...level };
  }
  return levels;
}

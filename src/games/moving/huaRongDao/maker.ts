import { seeded, seedOf } from '../../../engine';
import { type Direction, steps } from '../../../kits/grids/cells';
import { Dice } from '../../../kits/makers/Dice';
import { type Block, exit, large, readBlocks } from './board';
import { HuaRongDaoLevelConfigJson } from './HuaRongDaoLevelConfig.json';
import type { HuaRongDaoLevel } from './level';

const seed = 172;
const [lines, columns] = [5, 4];

interface Plan {
  idea: string;
  look: HuaRongDaoLevel['look'];
  /** Where the large block begins. */
  start: readonly [x: number, y: number];
  /** How many upright, wide and small blocks. */
  blocks: readonly [upright: number, wide: number, small: number];
  /** The length of the shortest answer. */
  moves: readonly [least: number, most: number];
  /** A wide block lies half below the large one, which goes past it: the wide one hardly moves. */
  aside?: boolean;
  /** Moves allowed, for each that is needed. */
  room: number;
}

const plans: readonly Plan[] = [
  {
    idea: 'lead the large block round the wide one',
    look: 'animals',
    start: [0, 1],
    blocks: [1, 1, 4],
    moves: [8, 18],
    aside: true,
    room: 2,
  },
  {
    idea: 'pass the few free cells from block to block',
    look: 'court',
    start: [0, 1],
    blocks: [3, 1, 4],
    moves: [24, 34],
    room: 1.7,
  },
];

const upright = 'abcdef';
const wide = 'uvw';
const small = 'mnopqrst';

const filled = (cells: readonly string[], at: number, height: number, width: number, name: string) => {
  const next = [...cells];
  for (let x = 0; x < height; x++) for (let y = 0; y < width; y++) next[at + x * columns + y] = name;
  return next;
};

/** Puts the blocks in free places by chance. */
function draft({ start: [x, y], blocks: [tall, broad, tiny], aside }: Plan, dice: Dice): string[] | undefined {
  let cells: string[] = filled(new Array(lines * columns).fill('.'), x * columns + y, 2, 2, large);
  const put = (name: string, height: number, width: number) => {
    const places = cells.flatMap((_, at) => {
      const [line, column] = [Math.floor(at / columns), at % columns];
      if (line + height > lines || column + width > columns) return [];
      const isFree = cells[at] === '.' && cells[at + (height - 1) * columns + width - 1] === '.';
      return isFree ? [at] : [];
    });
    if (!places.length) return false;
    cells = filled(cells, dice.pick(places), height, width, name);
    return true;
  };
  if (aside) cells = filled(cells, (x + 2) * columns + dice.pick([0, 2]), 1, 2, wide[0]);
  for (let i = 0; i < tall; i++) if (!put(upright[i], 2, 1)) return undefined;
  for (let i = Number(aside ?? false); i < broad; i++) if (!put(wide[i], 1, 2)) return undefined;
  for (let i = 0; i < tiny; i++) if (!put(small[i], 1, 1)) return undefined;
  return Array.from({ length: lines }, (_, i) => cells.slice(i * columns, (i + 1) * columns).join(''));
}

/** What lies in each cell: the size of a block whose upper left cell it is, as lines and columns, or nothing. */
type Layout = readonly number[];
const sizes = [
  [0, 0],
  [1, 1],
  [2, 1],
  [1, 2],
  [2, 2],
] as const;
const kindOf = ({ size }: Block) => sizes.findIndex(([x, y]) => x === size.x && y === size.y);
const layoutOf = (blocks: readonly Block[]): Layout => {
  const layout = new Array(lines * columns).fill(0);
  for (const block of blocks) layout[block.pos.x * columns + block.pos.y] = kindOf(block);
  return layout;
};

/** The cells under a block of each size, as bits; nothing where it does not fit on the board. */
const covers = sizes.map(([height, width]) =>
  Array.from({ length: lines * columns }, (_, at) => {
    if (Math.floor(at / columns) + height > lines || (at % columns) + width > columns) return 0;
    let bits = 0;
    for (let x = 0; x < height; x++) for (let y = 0; y < width; y++) bits |= 1 << (at + x * columns + y);
    return bits;
  }),
);

interface Place {
  layout: Layout;
  from?: Place;
  /** The cell from which a block went, and where to. */
  at?: number;
  direction?: Direction;
}

/**
 * The shortest way to the exit, cell by cell, if it takes no more than `most` moves; then one drag leaves the board.
 */
export function solve(board: readonly string[], most: number): string[] | undefined {
  const blocks = readBlocks(board);
  const first = layoutOf(blocks);
  const seen = new Set([first.join('')]);
  const goal = exit.x * columns + exit.y;
  let round: Place[] = [{ layout: first }];
  for (let moves = 0; moves <= most && round.length; moves++) {
    const next: Place[] = [];
    for (const place of round) {
      if (place.layout[goal] === 4) return named(blocks, place);
      for (const after of movesFrom(place)) {
        const key = after.layout.join('');
        if (seen.has(key)) continue;
        seen.add(key);
        next.push(after);
      }
    }
    round = next;
  }
  return undefined;
}

function movesFrom(from: Place): Place[] {
  const { layout } = from;
  const taken = layout.reduce((bits, kind, at) => bits | covers[kind][at], 0);
  const found: Place[] = [];
  layout.forEach((kind, at) => {
    if (!kind) return;
    const others = taken & ~covers[kind][at];
    for (const [direction, { x, y }] of Object.entries(steps) as [Direction, (typeof steps)[Direction]][]) {
      const column = (at % columns) + y;
      const to = at + x * columns + y;
      if (column < 0 || column >= columns || to < 0 || to >= layout.length) continue;
      if (!covers[kind][to] || covers[kind][to] & others) continue;
      const next = [...layout];
      next[at] = 0;
      next[to] = kind;
      found.push({ layout: next, from, at, direction });
    }
  });
  return found;
}

/** The way to a place, told by the names of the blocks. */
function named(blocks: readonly Block[], end: Place): string[] {
  const way: Place[] = [];
  for (let place = end; place.from; place = place.from) way.unshift(place);
  const cells = new Map(blocks.map(({ name, pos }) => [pos.x * columns + pos.y, name]));
  const moves = way.map(({ at, direction }) => {
    const name = cells.get(at!)!;
    const { x, y } = steps[direction!];
    cells.delete(at!);
    cells.set(at! + x * columns + y, name);
    return `${name} ${direction}`;
  });
  return [...moves, `${large} down`];
}

export function make(): Record<string, HuaRongDaoLevel & { solution: string[] }> {
  const levels: Record<string, HuaRongDaoLevel & { solution: string[] }> = {};
  for (const [i, { prefabId }] of HuaRongDaoLevelConfigJson.entries()) {
    const plan = plans[i];
    const dice = new Dice(seeded(seedOf(seed, 'board', i + 1)));
    const [least, most] = plan.moves;
    for (let tries = 0; tries < 3000 && !levels[prefabId]; tries++) {
      const board = draft(plan, dice);
      const solution = board && solve(board, most);
      // Leaving is no move.
      const moves = (solution?.length ?? 0) - 1;
      if (!solution || moves < least || moves > most) continue;
      if (plan.aside && solution.filter((move) => move.startsWith(wide[0])).length > 2) continue;
      levels[prefabId] = {
        idea: plan.idea,
        look: plan.look,
        board,
        moves: Math.ceil(plan.room * moves),
        ...(i === 0 && { guide: solution[0] }),
        solution,
      };
    }
    if (!levels[prefabId]) throw new Error(`Level ${i + 1}: no board was found.`);
  }
  return levels;
}

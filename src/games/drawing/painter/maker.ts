/*
 * Makes the five painter boards by drawing random floors until one suits its draft. A draw must be
 * open, have a shortest answer of exactly the wanted length, show the draft's idea and be as hard
 * for a careless player as intended. All these checks work on the same State, which after() never
 * changes but copies with one more move. The dice are seeded by the draft's place in the list, so
 * the same code gives the same boards again.
 */
import { seeded } from '../../../engine';
import { type Cell, isSameCell } from '../../../kits/grids/cells';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import type { YardName } from './art';
import { type MapMatrix, roadOf, SliderDir } from './PainterDef';

interface Draft {
  idea: string;
  yard: YardName;
  size: readonly [lines: number, columns: number];
  obstacles: number;
  /** The length of the shortest answer, and the moves that are given beyond it. */
  best: number;
  /**
   * Added to best to give the level's moves: 5 and 2 make 7 in the first draft.
   */
  spare: number;
  /** Whether the board has its idea, by the new cells of each move of the answer and of each possible first move. */
  fits?: (gains: number[], openings: number[]) => boolean;
}

const drafts: Draft[] = [
  { idea: 'slide until something stops you', yard: 'garden', size: [5, 4], obstacles: 5, best: 5, spare: 2 },
  {
    idea: 'go back over wet paint',
    yard: 'beach',
    size: [6, 4],
    obstacles: 5,
    best: 8,
    spare: 1,
    // A gain of 0 is a slide over painted cells only, so the shortest answer itself must contain
    // one.
    fits: (gains) => gains.includes(0),
  },
  {
    idea: 'the longest stroke is not the first',
    yard: 'autumn',
    size: [7, 5],
    obstacles: 8,
    best: 11,
    spare: 1,
    // Some other first slide paints more cells than the right one does, so greed leads astray.
    fits: (gains, openings) => gains[0] < Math.max(...openings),
  },
  { idea: 'obstacles are places to turn', yard: 'winter', size: [7, 5], obstacles: 7, best: 14, spare: 1 },
  { idea: 'plan the order of the corners', yard: 'patio', size: [8, 6], obstacles: 11, best: 17, spare: 1 },
];
/**
 * The order decides which of several equally short answers is found first, and so which one is
 * stored.
 */
const dirs = [SliderDir.Left, SliderDir.Right, SliderDir.Up, SliderDir.Down];

/** Where the painter stands, with a bit for every cell that is still bare. */
interface State {
  at: Cell;
  /**
   * A set bit is a bare cell, so 0n means that all is painted. The start is never among them.
   */
  bare: bigint;
  moves: SliderDir[];
}

const bitOf = ({ x, y }: Cell) => 1n << BigInt(8 * x + y);

/**
 * The road must hold at least one cell, as its last is where the slide stops. Passing over a
 * painted cell clears a bit that is clear already, which changes nothing.
 */
function after(map: MapMatrix, { at, bare, moves }: State, dir: SliderDir): State {
  const road = roadOf(map, at, dir);
  return { at: road.at(-1)!, bare: road.reduce((left, cell) => left & ~bitOf(cell), bare), moves: [...moves, dir] };
}
/**
 * Painting only clears bits, so the xor leaves exactly those the move has cleared. From 1011 to
 * 0001 it is 1010, which without its zeros has length 2.
 */
const gainOf = (before: State, later: State) => (before.bare ^ later.bare).toString(2).replaceAll('0', '').length;
/**
 * Slides that end where they began are left out: they would cost a move and change nothing.
 */
const choices = (map: MapMatrix, state: State) =>
  dirs.map((dir) => after(map, state, dir)).filter(({ at }) => !isSameCell(at, state.at));

/** Whether every cell lies on some slide, and the start can be left without being trapped. */
function isOpen(map: MapMatrix, first: State): boolean {
  const reach = (from: Cell) => {
    let { bare } = first;
    const stops = [from];
    // The list grows while it is walked, and the loop also visits stops pushed on the way. It ends
    // because a cell is added only once.
    for (const at of stops)
      for (const next of choices(map, { at, bare, moves: [] })) {
        bare &= next.bare;
        if (!stops.some((stop) => isSameCell(stop, next.at))) stops.push(next.at);
      }
    return { bare, stops };
  };
  const { bare, stops } = reach(first.at);
  // The second round starts from each stop that can be reached: if one of them could not reach all
  // the floor, a player might get stuck there.
  return !bare && stops.every((stop) => !reach(stop).bare);
}

/**
 * A breadth-first search: states are taken in order of their number of moves, so the first without
 * bare cells has the shortest answer. The result is undefined if more than the given number of
 * moves would be needed.
 */
function shortest(map: MapMatrix, first: State, most: number): SliderDir[] | undefined {
  const seen = new Set<string>();
  const row = [first];
  for (const state of row) {
    if (!state.bare) return state.moves;
    if (state.moves.length === most) continue;
    for (const next of choices(map, state)) {
      // Moves are not part of the key. An earlier state with the same place and the same bare
      // cells took no more moves, so the later one can be dropped.
      const key = `${next.at.x} ${next.at.y} ${next.bare}`;
      if (!seen.has(key)) row.push(next);
      seen.add(key);
    }
  }
  return undefined;
}

/** The share of wins of a player who takes any slide that paints something, and looks no further. */
function luckOf(map: MapMatrix, first: State, moves: number, dice: Dice): number {
  let wins = 0;
  for (let run = 0; run < 200; run++) {
    let state = first;
    while (state.bare && state.moves.length < moves) {
      const all = choices(map, state);
      const fresh = all.filter(({ bare }) => bare !== state.bare);
      // The list of all slides is not empty here, since isOpen has made sure that every stop has a
      // way on.
      state = dice.pick(fresh.length ? fresh : all);
    }
    if (!state.bare) wins++;
  }
  return wins / 200;
}

function board(
  { idea, yard, size: [lines, columns], obstacles, best, spare, fits }: Draft,
  teaches: boolean,
  dice: Dice,
) {
  const cells = Array.from({ length: lines * columns }, (_, i) => ({ x: Math.floor(i / columns), y: i % columns }));
  return drawUntil({ idea, lines, columns, obstacles, best, spare }, 1_000_000, () => {
    // The first shuffled cells are skipped and stay obstacles, the next is the start and the rest
    // is bare floor. With 5 by 4 cells and 5 obstacles, 14 cells remain to be painted.
    const [start, ...free] = dice.mix(cells).slice(obstacles);
    const map = Array.from({ length: lines }, () => Array<number>(columns).fill(1));
    for (const { x, y } of [start, ...free]) map[x][y] = 0;
    const first = { at: start, bare: free.reduce((all, cell) => all | bitOf(cell), 0n), moves: [] };
    const answer = isOpen(map, first) ? shortest(map, first, best) : undefined;
    // The search stops at this length, so what is turned down here is a shorter answer or none.
    if (answer?.length !== best) return undefined;
    const states = [first as State];
    for (const dir of answer) states.push(after(map, states.at(-1)!, dir));
    // After slice(1), index i of the list is still the state before the move, so each gain
    // compares a move with the one before it.
    const gains = states.slice(1).map((state, i) => gainOf(states[i], state));
    if (
      fits &&
      !fits(
        gains,
        choices(map, first).map((next) => gainOf(first, next)),
      )
    )
      return undefined;
    const luck = luckOf(map, first, best + spare, dice);
    // The teaching board must be won by at least 100 of the 200 careless runs, the others by at
    // most 30.
    if (teaches ? luck < 0.5 : luck > 0.15) return undefined;
    const solution = answer.map((dir) => SliderDir[dir]);
    const floor = map.map((line) => line.map((cell) => '.#'[cell]).join(''));
    return { idea, yard, floor, start, moves: best + spare, luck, guide: teaches ? solution[0] : undefined, solution };
  });
}

export const make = () =>
  Object.fromEntries(drafts.map((draft, i) => [63001 + i, board(draft, i === 0, new Dice(seeded(i + 1)))]));

/*
 * Makes the levels from hand-written plans. For each bus it scatters the planned seats at random,
 * solves the result with the shared search, and keeps the floor whose solution comes closest to
 * the planned number of moves. Drafting, sliding and solving all use the game's own map, so they
 * obey the rules that the player meets. The random numbers come from a seed for each plan, so a
 * plan gives the same level on each run.
 */
import { assign } from '../../../engine';
import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import type { Stacks } from '../../../kits/stackSort/model';
import { search } from '../../../kits/stackSort/solve';
import { BrainOnBusMap, type BusData, cellOf, type Seat, type Side, sides, wallsOf } from './BrainOnBusMap';

/** Rows, columns and walls of the seats, by their letters in a plan. */
const shapes: Record<string, readonly (readonly [number, number, string])[]> = {
  s: [[1, 1, 'U']],
  a: [[1, 1, 'ULR']],
  b: [[1, 2, 'U']],
  c: [[1, 2, 'ULR']],
  l: [[1, 3, 'U']],
  v: [
    [2, 1, 'L'],
    [2, 1, 'R'],
  ],
  t: [
    [1, 2, 'UL,DR'],
    [1, 2, 'DL,UR'],
  ],
  f: [[1, 1, 'U']],
};

const allSides = Object.entries(sides);

interface Plan {
  idea: string;
  rows: number;
  cols: number;
  doors: number[];
  kinds: number;
  /** For each bus its seats and the moves that it shall take. */
  buses: [seats: string, moves: number][];
}

/**
 * Kinds are dealt out in the order of the letters, and seats are placed in that order too. Fixed
 * and large seats therefore stand first, while the floor is still empty enough for them.
 */
const plans: Plan[] = [
  {
    idea: 'clear the way',
    rows: 5,
    cols: 3,
    doors: [4],
    kinds: 3,
    buses: [
      ['bssss', 2],
      ['bbssss', 4],
    ],
  },
  {
    idea: 'benches',
    rows: 7,
    cols: 4,
    doors: [6],
    kinds: 4,
    buses: [
      ['bbbbssssssss', 7],
      ['lbbbbsssssss', 10],
    ],
  },
  {
    idea: 'armchairs open to the front only',
    rows: 6,
    cols: 4,
    doors: [5],
    kinds: 4,
    buses: [
      ['cbaaaassss', 5],
      ['ccbaaaaasss', 9],
    ],
  },
  {
    idea: 'benches along the bus',
    rows: 8,
    cols: 4,
    doors: [7],
    kinds: 5,
    buses: [
      ['vvvbbaassssss', 10],
      ['vvvcbbaaasssss', 14],
    ],
  },
  {
    idea: 'seats that are screwed down',
    rows: 7,
    cols: 5,
    doors: [6],
    kinds: 5,
    buses: [
      ['fffbbtvaassssss', 9],
      ['ffffbtcvvaasssss', 13],
    ],
  },
  {
    idea: 'two doors, every seat',
    rows: 8,
    cols: 5,
    doors: [2, 7],
    kinds: 6,
    buses: [
      ['fflbtcvvaaassssssss', 12],
      ['ffflttcvvvaaaassssss', 20],
    ],
  },
];

/**
 * Gives undefined as soon as one seat finds no room; the caller then simply drafts again.
 */
function draft({ rows, cols, doors, kinds }: Plan, letters: string, dice: Dice): BusData | undefined {
  const map = new BrainOnBusMap({ rows, cols, doors, seats: [] });
  for (const [i, letter] of [...letters].entries()) {
    const [high, wide, walls] = dice.pick(shapes[letter]);
    // Undefined instead of false, since JSON leaves it out and movable seats then carry no such
    // entry.
    const seat = { type: i % kinds, row: 0, col: 0, rows: high, cols: wide, walls, fixed: letter === 'f' || undefined };
    const cell = dice
      .mix([...Array(rows * cols).keys()])
      .find((n) => map.canHold(seat, Math.floor(n / cols), n % cols));
    if (cell === undefined) return undefined;
    map.seats.push({ ...seat, row: Math.floor(cell / cols), col: cell % cols, satStates: [] });
  }
  // The order of the seats is also the order of the queue, so mixing them here decides who waits
  // where. The sat states are play data and are left out.
  return { rows, cols, doors, seats: dice.mix(map.seats).map(({ satStates: _, ...seat }) => seat) };
}

/** Every place that a seat can slide to, with the letters of its way. */
function slides(map: BrainOnBusMap, seat: Seat) {
  const found = [{ row: seat.row, col: seat.col, way: '' }];
  // The list grows while it is walked, which makes this a breadth-first search: the first way
  // found to a place is one of the shortest. A fixed seat walks an empty list and so gets no
  // places.
  for (const { row, col, way } of seat.fixed ? [] : found)
    for (const [letter, [up, right]] of allSides) {
      const next = { row: row + up, col: col + right, way: way + letter };
      if (map.canHold(seat, next.row, next.col) && !found.some((one) => one.row === next.row && one.col === next.col))
        found.push(next);
    }
  // The first entry is where the seat already stands, which is no move.
  return found.slice(1);
}

/** How many covered cells lie, at the least, between a door and the open side of a free cell for the kind. */
function cellsInTheWay(map: BrainOnBusMap, type: number): number {
  const { rows, cols } = map;
  // A movable seat costs 1 for each cell to cross, a fixed one 9. That is more than the cap of 8
  // at the end, so a way through a fixed seat counts no better than none.
  const covered = new Uint8Array(rows * cols);
  for (const seat of map.seats)
    for (let row = seat.row; row < seat.row + seat.rows; row++)
      covered.fill(seat.fixed ? 9 : 1, row * cols + seat.col, row * cols + seat.col + seat.cols);
  const cost = new Uint8Array(rows * cols).fill(30);
  const open: number[] = [];
  const reach = (row: number, col: number, before: number) => {
    const at = row * cols + col;
    // The columns have to be checked by themselves, because a column of −1 would point to the last
    // cell of the row below. Going on only at a lower cost is what ends the walk.
    if (row < 0 || row >= rows || col < 0 || col >= cols || before + covered[at] >= cost[at]) return;
    cost[at] = before + covered[at];
    open.push(at);
  };
  for (const { x, y } of map.outCells) reach(x, y, 0);
  // A cell can be listed again when a cheaper way to it turns up, and its neighbours are then
  // worked out anew.
  for (const at of open)
    for (const [, [up, right]] of allSides) reach(Math.floor(at / cols) + up, (at % cols) + right, cost[at]);
  const costs = map.getEmptySeats(type).flatMap((place) => {
    // Here x is the row and y the column. A row beyond the bus gives an index outside the array,
    // hence the fallback to 8.
    const { x, y } = cellOf(place);
    return allSides.map(([letter, [up, right]]) =>
      wallsOf(place.seat, place.index).includes(letter as Side) || y + right < 0 || y + right >= cols
        ? 8
        : (cost[(x + up) * cols + y + right] ?? 8),
    );
  });
  return Math.min(8, ...costs);
}

/** Few slides that let the head of the queue in, one blocked head after the other. The first one has to be blocked. */
function solve(bus: BusData): string[] | undefined {
  const map = new BrainOnBusMap(bus);
  // One passenger for each cell of a seat: a bench of type 0 followed by a single seat of type 1
  // gives the queue 0, 0, 1.
  const queue = map.seats.flatMap(({ satStates, type }) => satStates.map(() => type));
  const arrange = (places: Stacks) => {
    // All arrangements are written into the same map, so each question below has to arrange its
    // places before it reads anything.
    for (const [i, [row, col]] of places.entries()) assign(map.seats[i], { row, col });
    return map;
  };
  const puzzle = {
    // One character for each seat. Different places give different characters as long as a bus has
    // at most 8 columns.
    key: (places: Stacks) => String.fromCharCode(...places.map(([row, col]) => 8 * row + col)),
    estimate: (places: Stacks) => cellsInTheWay(arrange(places), queue[0]),
    isWon: (places: Stacks) => !!arrange(places).getPath(queue[0]),
    next: (places: Stacks) =>
      arrange(places).seats.flatMap((seat, i) =>
        slides(map, seat).map(({ row, col, way }): [string, Stacks] => [`${i} ${way}`, places.with(i, [row, col])]),
      ),
  };
  const solution: string[] = [];
  while (queue.length) {
    const moves = search(
      puzzle,
      map.seats.map(({ row, col }) => [row, col]),
      { most: 500, haste: 1 },
    );
    // An empty answer means that the head was never blocked, which is refused like a floor without
    // a solution.
    if (!moves?.length) return undefined;
    solution.push(...moves);
    // Seats all who can now reach a place, without further slides. It reads the map as the search
    // left it, and marking a place as taken keeps the next passenger from getting the same one.
    for (let path = map.getPath(queue[0]); path; path = map.getPath(queue[0])) {
      path.seat.satStates[path.index] = true;
      queue.shift();
    }
  }
  return solution;
}

/** Of many floors, the one whose solution is nearest to the wanted length. */
function makeBus(plan: Plan, [letters, moves]: Plan['buses'][number], dice: Dice) {
  let best: { bus: BusData; solution: string[]; miss: number } | undefined;
  // Stops at once on an exact hit, otherwise after 150 tries, but not before some floor has been
  // solved. For 7 wanted moves, a solution of 9 misses by 2 and is replaced by one of 6, which
  // misses by 1.
  for (let tries = 0; !best || (best.miss && tries < 150); tries++) {
    const bus = draft(plan, letters, dice);
    const solution = bus && solve(bus);
    const miss = Math.abs((solution?.length ?? 0) - moves);
    if (bus && solution && (!best || miss < best.miss)) best = { bus, solution, miss };
  }
  return best;
}

export const make = () =>
  Object.fromEntries(
    plans.map((plan, i) => {
      // Both buses of a plan draw from the same dice, so a change to the first also changes the
      // second, but no other plan.
      const dice = new Dice(seeded(seedOf('brainOnBus', i)));
      const made = plan.buses.map((wanted) => makeBus(plan, wanted, dice));
      const solution = made.flatMap((one) => one.solution);
      // 45 seconds and 7 for each move, rounded up to full half minutes: 6 moves make 87, so 90.
      const seconds = 30 * Math.ceil((45 + 7 * solution.length) / 30);
      return [i + 1, { idea: plan.idea, seconds, buses: made.map(({ bus }) => bus), solution }];
    }),
  );

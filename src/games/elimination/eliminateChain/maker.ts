/*
 * Builds the levels of the chain game from a short table of plans. For each plan, layChains winds
 * chains over the free cells, and draft plays that board to the end with random takes, colouring
 * each link from the run that colourRun made, so the level comes with the taps that clear it.
 * winShare then plays a draft many times to measure how hard it is, and best keeps the one closest
 * to the wanted ease. One seeded dice per stage feeds all these choices, so changing the order of
 * the draws changes the levels.
 */
import { seeded } from '../../../engine/random';
import { type Cell, isSameCell, steps } from '../../../kits/grids/cells';
import { Dice } from '../../../kits/makers/Dice';
import { type ChainLevel, cellsOf, type EliminateChainCfg, EliminateChainMap, type Link } from './model';

/**
 * The map lists rows from the top, parted by spaces. Colours must not exceed seven, the size of
 * the palette in colourRun.
 */
interface Plan {
  map: string;
  colours: number;
  slots: number;
  boxes: number;
  /** The share of games that a player wins who looks no further than the row. */
  ease: number;
  idea: string;
}

/**
 * Order matters: index plus one is the stage number and also enters the seed, so inserting a plan
 * changes the levels behind it.
 */
const plans: Plan[] = [
  { map: '.... .... .... oooo', colours: 3, slots: 6, boxes: 0, ease: 1, idea: 'three alike pop' },
  {
    map: '...... ...... ...... ...... ...... ...... #oooo#',
    colours: 5,
    slots: 5,
    boxes: 0,
    ease: 0.75,
    idea: 'pull a chain to open a way',
  },
  {
    map: '..... ..... ..... ..... ..... #ooo#',
    colours: 4,
    slots: 5,
    boxes: 2,
    ease: 0.8,
    idea: 'boxes push out more links',
  },
  {
    map: '....... ....... ..#.#.. o.....o ....... ..#.#.. ....... ...o...',
    colours: 6,
    slots: 5,
    boxes: 2,
    ease: 0.45,
    idea: 'three gates between pillars',
  },
  {
    map: '...... ...... ..##.. ..##.. ...... ...... o....o',
    colours: 6,
    slots: 5,
    boxes: 2,
    ease: 0.45,
    idea: 'two ways round a block',
  },
  {
    map: '#.....# ....... ....... ...#... ....... ....... ....... ....... ##ooo##',
    colours: 7,
    slots: 5,
    boxes: 4,
    ease: 0.2,
    idea: 'one gate, all colours, deep boxes',
  },
];

/** Winding chains over nearly all cells but the exits. */
function layChains(map: string[], boxes: number, dice: Dice): EliminateChainCfg[] {
  // The helpers read this variable anew on each call, so cells that a chain has used are not
  // offered again.
  let free = cellsOf(map, '.');
  const around = (cell: Cell) =>
    free.filter((other) =>
      Object.values(steps).some(({ x, y }) => isSameCell(other, { x: cell.x + x, y: cell.y + y })),
    );
  // Mixing before the stable sort lets the dice settle ties between cells with equally few free
  // neighbours.
  const tightest = (cells: Cell[]) => dice.mix(cells).sort((a, b) => around(a).length - around(b).length)[0];
  const chains: EliminateChainCfg[] = [];
  while (free.length) {
    const way: Cell[] = [];
    const length = dice.between(5, 8, 1);
    for (let next = tightest(free); next && way.length < length; ) {
      const cell = next;
      way.push(cell);
      free = free.filter((other) => other !== cell);
      next = dice.chance(0.6) ? tightest(around(cell)) : dice.pick(around(cell));
    }
    // The cells of a dropped way stay out of the free list, so the loop still ends; draft counts
    // them as bare.
    if (way.length < 4) continue;
    // Heads lie far from the gates, so that pulling a chain frees the cells near them.
    if (way[0].x > way.at(-1)!.x) way.reverse();
    // Head and box take one cell each: six cells carry five links, or four with a box.
    const inBox = chains.length < boxes ? dice.between(2, 5, 1) : 0;
    chains.push({
      cells: way.map(({ x, y }) => [x, y]),
      colors: Array(way.length - 1 - Math.sign(inBox)).fill(0),
      inBoxChains: Array(inBox).fill(0),
    });
  }
  return chains;
}

/** Colours for so many takes, in an order that nearly fills the row but never quite. */
function colourRun(count: number, { colours, slots }: Plan, dice: Dice): number[] | undefined {
  const palette = dice.mix([0, 1, 2, 3, 4, 5, 6]).slice(0, colours);
  // Colours are dealt in threes, so the count must be a multiple of three: nine takes in three
  // colours give three of each.
  const left = Array.from({ length: count }, (_, i) => palette[Math.floor(i / 3) % colours]);
  const run: number[] = [];
  let row: number[] = [];
  const after = (colour: number) =>
    row.filter((its) => its === colour).length === 2 ? row.filter((its) => its !== colour) : [...row, colour];
  while (left.length) {
    const colour = dice.mix(left).find((its) => {
      const next = after(its);
      // A row without a pair needs one more spare slot, as no single take can shorten it. With
      // five slots it may hold four links if two match, otherwise three.
      return next.length + (new Set(next).size < next.length ? 0 : 1) < slots;
    });
    if (colour === undefined) return undefined;
    row = after(colour);
    run.push(...left.splice(left.indexOf(colour), 1));
  }
  return run;
}

/** Which cells a take frees does not depend on colours: so the takes are chosen first, and coloured afterwards. */
function draft(plan: Plan, dice: Dice): ChainLevel | undefined {
  const map = plan.map.split(' ');
  const level = { map, chains: layChains(map, plan.boxes, dice), slots: plan.slots, idea: plan.idea };
  const board = new EliminateChainMap(level);
  // These copies keep the starting arrays, because take replaces a chain's arrays instead of
  // changing them. The link objects are shared, so colours set later show up here too.
  const first = board.chains.map((chain) => ({ ...chain }));
  const count = first.flatMap(({ links, inBox }) => [...links, ...inBox]).length;
  const bare = cellsOf(map, '.').length - level.chains.flatMap(({ cells }) => cells).length;
  const run = count % 3 || bare > 2 ? undefined : colourRun(count, plan, dice);
  if (!run) return undefined;
  const solution: string[] = [];
  for (const color of run) {
    const link = dice.pick(board.links.filter((one) => board.pathOf(one)));
    if (!link) return undefined;
    // The cell must be read before the take, since afterwards the link belongs to no chain.
    const { x, y } = board.cellOf(link);
    solution.push(`${x},${y}`);
    // The row matches by colour, so the link needs its final colour before it is put there.
    link.color = color;
    board.take(link);
  }
  const coloursOf = (links: Link[]) => links.map(({ color }) => color);
  const chains = level.chains.map(({ cells }, i) => ({
    cells,
    colors: coloursOf(first[i].links),
    inBoxChains: coloursOf(first[i].inBox),
  }));
  return { ...level, chains, solution };
}

function winShare(level: ChainLevel, dice: Dice, isBlind: boolean, runs = 20): number {
  const wins = () => {
    const board = new EliminateChainMap(level);
    while (board.links.length && !board.row.isFull) {
      const open = dice.mix(board.links.filter((link) => board.pathOf(link)));
      if (!open.length) return false;
      const worth = ({ color }: Link) => {
        const waiting = board.row.ofKind(color).length;
        // Two waiting and one open score 3 * 2 + 2 = 8, while three open with none waiting score
        // 6: finishing a started set comes first.
        return Math.min(3, waiting + open.filter((link) => link.color === color).length) * 2 + waiting;
      };
      board.take(isBlind ? open[0] : open.sort((a, b) => worth(b) - worth(a))[0]);
    }
    return !board.links.length;
  };
  return Array.from({ length: runs }, wins).filter(Boolean).length / runs;
}

function best(plan: Plan, stage: number): ChainLevel {
  const dice = new Dice(seeded(142 + stage));
  const tried: { level: ChainLevel; off: number }[] = [];
  // Failed drafts do not count towards the fourteen, so a plan must leave draft a fair chance or
  // this loop will not end.
  while (tried.length < 14) {
    const level = draft(plan, dice);
    if (!level) continue;
    // Wins by random play weigh double: with ease 0.45, a careful share of 0.6 and a blind one of
    // 0.1 give 0.15 + 0.2 = 0.35. The first stage is exempt.
    const blind = stage > 1 ? winShare(level, dice, true) : 0;
    tried.push({ level, off: Math.abs(winShare(level, dice, false) - plan.ease) + 2 * blind });
  }
  return tried.sort((a, b) => a.off - b.off)[0].level;
}

export const make = (): Record<number, ChainLevel> =>
  Object.fromEntries(plans.map((plan, i) => [i + 1, best(plan, i + 1)]));

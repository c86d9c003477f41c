/*
 * Turns hand-drawn yards into level data, keyed by the prefab ids of the level list. The open
 * sides of a pen are collected, covered with corner blocks first and straight ones after, and the
 * blocks are then turned back by some taps. The moves that undo this become the solution, so moves
 * and blocks share one numbering. The dice are seeded from the level's index, which makes the
 * yards repeatable.
 */
import { seeded, seedOf } from '../../../engine';
import { type Cell, steps } from '../../../kits/grids/cells';
import { Dice } from '../../../kits/makers/Dice';
import { cellsWith } from '../common/country/plan';
import { SaveNewYearPigLevelConfigJson } from './SaveNewYearPigLevelConfig.json';
import { type Block, middleOf, type PigYard, sides } from './yard';

/** Small letters and "+" stand inside the fence. All that the corners leave open gets straight blocks. */
const plans: readonly [idea: string, corners: number, yard: string][] = [
  ['fence the pig in', 2, '... .p. B..'],
  ['a tap turns a block; two pigs share a pen', 2, 'B... .pp. ...B'],
  ['too many pigs: fence the butcher in', 1, 'P..P .b.. ...P P...'],
  ['one pen for pigs that stand apart', 3, '.B.. .p+B .+p. B...'],
  ['the butchers stand closer than the pigs', 4, 'P... .bbP .b+. .P.P'],
  ['a pen with two notches', 4, '.B.. .pB. .+pB .Bp. ....'],
  ['two pens are shorter than one', 4, '.pp. B..B .B.. B.p. ...B'],
  ['a pen that winds past the butchers', 4, '..B. .p+. BBp. .p+B ..B.'],
  ['a stair of corners', 6, '....B .pB.. .+pB. .B+p. B....'],
  ['the butchers are penned between the pigs', 5, '..P.. .PbP. .b+b. P+bP. ..P.P'],
];

/** One side of a cell, counted clockwise from the top. */
interface Side {
  cell: Cell;
  side: number;
}
/**
 * The order has to match `sides` in the yard's file, since one side number indexes both.
 */
const across = [steps.up, steps.right, steps.down, steps.left];
const beyond = ({ cell, side }: Side) => ({ x: cell.x + across[side].x, y: cell.y + across[side].y });
/**
 * Adding up the two cells that meet at an edge gives the same key from either of them: cell 1 1
 * seen upwards and cell 0 1 seen downwards both yield "1 2".
 */
const keyOf = (edge: Side) => `${edge.cell.x + beyond(edge).x} ${edge.cell.y + beyond(edge).y}`;
const next = ({ cell, side }: Side): Side => ({ cell, side: (side + 1) % 4 });

/** Covers as many bends of the fence as there are corners; a corner is named by its first side. */
function cornersOn(open: readonly Side[], count: number): Side[] | undefined {
  // An empty list is truthy, so the caller takes it as success; only undefined makes it try the
  // next corner.
  if (!count) return [];
  const keys = new Set(open.map(keyOf));
  // Each edge is also seen from the cell beyond it, as at a notch the two sides of a corner belong
  // to a cell outside the pen.
  const views = open.flatMap((edge) => [edge, { cell: beyond(edge), side: (edge.side + 2) % 4 }]);
  for (const corner of views.filter((edge) => keys.has(keyOf(next(edge))))) {
    const others = cornersOn(without(open, [corner]), count - 1);
    if (others) return [corner, ...others];
  }
  return undefined;
}
function without(edges: readonly Side[], corners: readonly Side[]): Side[] {
  const covered = corners.flatMap((corner) => [keyOf(corner), keyOf(next(corner))]);
  return edges.filter((edge) => !covered.includes(keyOf(edge)));
}

function yardOf([idea, count, text]: (typeof plans)[number], index: number): PigYard {
  const dice = new Dice(seeded(seedOf(37, 'yard', index)));
  const plan = text.split(' ');
  const map = plan.map((row) => row.toUpperCase().replaceAll('+', '.'));
  // Ground beyond the plan's rim counts as open, so a pen at the rim is fenced there too.
  const fence = cellsWith(plan, 'pb+')
    .flatMap((cell) => across.map((_, side) => ({ cell, side })))
    .filter((edge) => !'pb+'.includes(plan[beyond(edge).x]?.[beyond(edge).y] ?? '.'));
  const corners = cornersOn(fence, count);
  if (!corners) throw new Error(`Level ${index + 1}: the fence has too few bends.`);
  const blocks: Block[] = [];
  const solution: string[] = [];
  // `cornersOn` may return edges of `fence` themselves or views from outside, so `includes` below
  // has to compare with this very list of corners.
  for (const edge of [...corners, ...without(fence, corners)]) {
    const isCorner = corners.includes(edge);
    const ways = isCorner ? 4 : 2;
    // The first level needs no turn, the second begins with one.
    const taps = index === 0 ? 0 : index === 1 && !blocks.length ? 1 : dice.between(0, ways - 1, 1);
    const { x, y } = middleOf(map, edge.cell);
    const shift = isCorner ? { x: 0, y: 0 } : sides[edge.side];
    // The number is the block's coming index, so this must run before the push.
    solution.push(...Array(taps).fill(`turn ${blocks.length}`), `put ${blocks.length} ${x + shift.x} ${y + shift.y}`);
    // Start turn plus taps gives the wanted side again: a corner for side 1 with 3 taps starts at
    // (1 + 4 - 3) % 4 = 2 and goes 3, 0, 1.
    blocks.push({ isCorner, turn: (edge.side + 4 - taps) % ways });
  }
  return { idea, map, blocks, guide: index < 2 || undefined, solution };
}

/**
 * Plans and level list are matched by position, so every entry of the list needs its plan.
 */
export const make = () =>
  Object.fromEntries(SaveNewYearPigLevelConfigJson.map(({ prefabId }, i) => [prefabId, yardOf(plans[i], i)]));

import type { Node, Point } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { type Step, stepMarks } from '../../../kits/tips/solutionMarks';
import { asWay, deepened, solvedTip, tipPicture } from '../../../kits/tips/tipPicture';
import type { EliminateBeadBead } from './beads/EliminateBeadBead';
import { ERBoard } from './boards/ERBoard';
import { groupAt, isUniform, type Kinds, kindsOf, type Slot, settled, transposed, without } from './model';
import { floorY, type HeapLevel, type RescueLevel } from './things';
import { rescueWords, slotSpot } from './words';

/**
 * The taps of a heap's solution for its tip: each on the block that it means, where that block lies before the first
 * one. Later it has fallen elsewhere, and a ring there would now stand round another block, or round none.
 */
export function tapsAtStart({ rows, solution }: { rows: readonly string[]; solution: Solution }): Solution {
  let kinds = kindsOf(rows);
  let places: Kinds = kinds.map((line, l) => line.map((kind, c) => (kind < 0 ? -1 : l * line.length + c)));
  return solution.map((move) => {
    if (typeof move !== 'string') return move;
    const [line, column] = move.split(',').map(Number);
    const place = places[line][column];
    const group: Slot[] = groupAt(kinds, [line, column]);
    const cleared = group.length > 2 ? group : [];
    places = settled(without(places, cleared));
    kinds = settled(without(kinds, cleared));
    const width = kinds[0].length;
    return `${Math.floor(place / width)},${place % width}`;
  });
}

/** The swaps in a heap that loses whole lines or columns, which lies as those before have left it. */
function swapsTip(level: Node, { clears, solution = [] }: HeapLevel): Node {
  const board = level.first(ERBoard)!;
  const cells = board.gridMap.flat();
  const kinds = cells.map(({ gridType }) => gridType);
  const role = level.child('role')!;
  const pieces = [...cells.map(({ gridNode }) => gridNode!), role];
  /** The numbers of the cells. */
  let heap = board.gridMap.map((line) => line.map((cell) => cells.indexOf(cell)));
  const placeOf = ([l, c]: Slot): Point => ({
    x: board.gridMap[0][c].gridPos.x,
    y: board.gridMap[board.currLine - heap.length + l][0].gridPos.y,
  });
  const steps = solution.flatMap((move): Step[] => {
    if (typeof move !== 'string') return [];
    const slots = move.split('>').map((slot): Slot => {
      const [l, c] = slot.split(',').map(Number);
      return [l, c];
    });
    const places = slots.map(placeOf);
    const [[a, b], [c, d]] = slots;
    const swapped = [heap[a][b], heap[c][d]];
    [heap[c][d], heap[a][b]] = swapped;
    const isGone = (line: readonly number[]) => isUniform(line.map((cell) => kinds[cell]));
    const gone = new Set([
      ...(clears === 'columns' ? [] : heap.filter(isGone).flat()),
      ...(clears === 'lines' ? [] : transposed(heap).filter(isGone).flat()),
    ]);
    heap = heap.map((line) => line.filter((cell) => !gone.has(cell))).filter((line) => line.length);
    return [
      {
        ways: [places.map((place) => spotOf(board.gridNode, place))],
        taps: 0,
        moves: [
          ...swapped.map((piece, i) => ({ piece, to: { ...places[1 - i], ...(gone.has(piece) && { opacity: 0 }) } })),
          ...[...gone].filter((cell) => !swapped.includes(cell)).map((piece) => ({ piece, to: { opacity: 0 } })),
        ],
        settles: [
          ...heap.flatMap((line, l) => line.map((piece, c) => ({ piece, to: placeOf([l, c]) }))),
          ...(role.y > floorY ? [{ piece: cells.length, to: { y: floorY + heap.length * board.blockWidth } }] : []),
        ],
      },
    ];
  });
  const tip = solvedTip(level, (copyOf) => copyOf(level).add(stepMarks(steps, undefined, pieces.map(copyOf))));
  return asWay(tip);
}

export function rescueTip(level: Node, data: RescueLevel): Node {
  if ('clears' in data && data.clears !== 'groups') return swapsTip(level, data);
  const { solution = [] } = data;
  const moves = 'clears' in data ? tapsAtStart({ rows: data.rows, solution }) : solution;
  const named = new Set<EliminateBeadBead>();
  const tip = tipPicture(level, moves, (move) => rescueWords(move, named));
  // One digs down a shaft to where the screen shows nothing yet.
  return data.scene === 'shaft' ? deepened(tip, level, slotSpot(level.first(ERBoard)!, [0, 0])[1] - 80) : tip;
}

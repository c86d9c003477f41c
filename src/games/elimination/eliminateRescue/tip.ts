import type { Node } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { deepened, tipPicture } from '../../../kits/tips/tipPicture';
import type { EliminateBeadBead } from './beads/EliminateBeadBead';
import { ERBoard } from './boards/ERBoard';
import { groupAt, isUniform, type Kinds, kindsOf, type Slot, settled, without } from './model';
import type { RescueLevel } from './things';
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

/** The swaps of a heap that loses whole lines, for its tip: in each the lines have the numbers that they had at first. */
export function swapsAtStart({ rows, solution }: { rows: readonly string[]; solution: Solution }): Solution {
  let lines = kindsOf(rows).map((kinds, number) => ({ kinds, number }));
  return solution.map((move) => {
    if (typeof move !== 'string') return move;
    const [[a, b], [c, d]] = move.split('>').map((slot) => slot.split(',').map(Number));
    const [from, to] = [lines[a], lines[c]];
    [from.kinds[b], to.kinds[d]] = [to.kinds[d], from.kinds[b]];
    lines = lines.filter(({ kinds }) => !isUniform(kinds));
    return `${from.number},${b}>${to.number},${d}`;
  });
}

function tipMoves(data: RescueLevel): Solution {
  const { solution = [] } = data;
  if (!('clears' in data)) return solution;
  const { clears, rows } = data;
  if (clears === 'groups') return tapsAtStart({ rows, solution });
  return clears === 'lines' ? swapsAtStart({ rows, solution }) : solution;
}

export function rescueTip(level: Node, data: RescueLevel): Node {
  const named = new Set<EliminateBeadBead>();
  const tip = tipPicture(level, tipMoves(data), (move) => rescueWords(move, named));
  // One digs down a shaft to where the screen shows nothing yet.
  return data.scene === 'shaft' ? deepened(tip, level, slotSpot(level.first(ERBoard)!, [0, 0])[1] - 80) : tip;
}

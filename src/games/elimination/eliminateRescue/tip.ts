import type { Node } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { deepened, tipPicture } from '../../../kits/tips/tipPicture';
import { ERBoard } from './boards/ERBoard';
import { groupAt, type Kinds, kindsOf, type Slot, settled, without } from './model';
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

const tipMoves = (data: RescueLevel): Solution =>
  'clears' in data && data.clears === 'groups'
    ? tapsAtStart({ rows: data.rows, solution: data.solution ?? [] })
    : (data.solution ?? []);

export function rescueTip(level: Node, data: RescueLevel): Node {
  const tip = tipPicture(level, tipMoves(data), rescueWords);
  // One digs down a shaft to where the screen shows nothing yet.
  return data.scene === 'shaft' ? deepened(tip, level, slotSpot(level.first(ERBoard)!, [0, 0])[1] - 80) : tip;
}

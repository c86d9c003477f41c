import type { Carton, PEIndexRect } from './Carton';
import type { PackingEliminationMap } from './PackingEliminationMap';

export interface Placement {
  slot: number;
  rect: PEIndexRect;
}

const placements = (map: PackingEliminationMap, tray: readonly (Carton | undefined)[]): Placement[] =>
  tray.flatMap((box, slot) => (box ? map.placesFor(box).map((rect) => ({ slot, rect })) : []));

/** Places the box, and lets the whole trade happen at once. */
export function placeAtOnce(map: PackingEliminationMap, box: Carton, rect: PEIndexRect): void {
  map.addBoxToMap(box, rect);
  Array.from(map.checkEliminate(box));
}

/** Looks one box ahead: it likes reached targets, free cells and boxes of few kinds. */
export function quickPlacement(
  map: PackingEliminationMap,
  tray: readonly (Carton | undefined)[],
): Placement | undefined {
  const cost = ({ slot, rect }: Placement) => {
    const box = tray[slot]!;
    const after = map.copy();
    placeAtOnce(after, box.copy(), rect);
    const clutter = after.inMapBoxes.reduce((sum, { size, ids }) => sum + size + 2 * ids.length, -box.size);
    return clutter + 3 * after.missing.reduce((sum, left) => sum + left, 0);
  };
  return placements(map, tray)
    .map((one) => ({ one, cost: cost(one) }))
    .sort((a, b) => a.cost - b.cost)[0]?.one;
}

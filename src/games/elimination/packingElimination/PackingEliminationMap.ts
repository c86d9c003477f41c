/*
 * Keeps the rules of the grid apart from its drawing: which cells a box may take, how touching
 * boxes trade items, when a box leaves and what it scores. A trade is a generator that pauses at
 * each Hop, after an item has left its giver and before it enters the receiver, so the caller sets
 * the pace and must resume it for the item to land. A box on the grid has an indicesRect and
 * stands in inMapBoxes; the two change together, and a cleared rectangle ends the trades of that
 * box.
 */
import type { Random } from '../../../engine/random';
import { Carton, type PackingEliminationItem, type PEIndexRect } from './Carton';
import { createNum, type PackingEliminationBoxCfg, type PackingLevel, shapes } from './things';

/** An item between two boxes: it has left the one, and enters the other when the trade goes on. */
export interface Hop {
  item: PackingEliminationItem;
  receiver: Carton;
  slot: number;
}

export const cartonOf = ({ boxPrefabId, itemIds }: PackingEliminationBoxCfg): Carton => {
  const [rows, columns] = shapes[boxPrefabId - 1];
  return new Carton(rows, columns, itemIds);
};

/** Answers the next tray: the scripted boxes first, then random ones. */
export function dealer({ startBoxCfgs, levelBoxCfg, levelItemCfg }: PackingLevel, random: Random): () => Carton[] {
  // Copied because shift() below uses the list up. If it runs out in the middle of a tray, random
  // boxes fill the rest.
  const scripted = [...startBoxCfgs];
  const pick = (list: readonly number[]) => list[Math.floor(random() * list.length)];
  // Draws the prefab, then the item count, then the kinds; a seed repeats its boxes only while
  // this order stays. A box of 4 slots gets 2 or 3 items, so it has room to trade.
  const drawn = (): PackingEliminationBoxCfg => {
    const boxPrefabId = pick(levelBoxCfg);
    const [rows, columns] = shapes[boxPrefabId - 1];
    const size = rows * columns;
    return {
      boxPrefabId,
      itemIds: Array.from({ length: size <= 2 ? 1 : pick([size - 2, size - 1]) }, () => pick(levelItemCfg)),
    };
  };
  return () => Array.from({ length: createNum }, () => cartonOf(scripted.shift() ?? drawn()));
}

/** How many columns and rows two rectangles share; 0 where they only touch. */
const shared = (a: PEIndexRect, b: PEIndexRect) => [
  Math.min(a.endIndexX, b.endIndexX) - Math.max(a.startIndexX, b.startIndexX) + 1,
  Math.min(a.endIndexY, b.endIndexY) - Math.max(a.startIndexY, b.startIndexY) + 1,
];
function isNear(a: PEIndexRect, b: PEIndexRect): boolean {
  // End indices are inclusive: columns 0-1 beside 2-3 share 1 - 2 + 1 = 0, and a gap gives less
  // than 0. Boxes that meet only at a corner get 0 twice and are not neighbours.
  const [columns, rows] = shared(a, b);
  return (columns === 0 && rows > 0) || (rows === 0 && columns > 0);
}

/** The grid, the trade between its boxes and the score, without nodes. */
export class PackingEliminationMap {
  inMapBoxes: Carton[] = [];
  eliminateItemMap = new Map<number, number>();
  /** Hears of a box that has left by itself: full of one kind, or empty. */
  onLeave?: (box: Carton, isFull: boolean) => void;

  constructor(readonly level: PackingLevel) {}

  addPresets(): this {
    for (const preset of this.level.presets) {
      const box = cartonOf(preset);
      this.addBoxToMap(box, box.rectAt(preset.column, preset.row));
    }
    return this;
  }
  copy(): PackingEliminationMap {
    // The copy has no onLeave, so boxes that leave it notify nobody.
    const copy = new PackingEliminationMap(this.level);
    copy.inMapBoxes = this.inMapBoxes.map((box) => box.copy());
    copy.eliminateItemMap = new Map(this.eliminateItemMap);
    return copy;
  }

  /** How many items each target still needs. */
  get missing(): number[] {
    return this.level.levelTarget.map(({ itemId, num }) => Math.max(0, num - (this.eliminateItemMap.get(itemId) ?? 0)));
  }
  isWin(): boolean {
    return this.missing.every((left) => !left);
  }
  addScore(id: number, count: number): void {
    this.eliminateItemMap.set(id, (this.eliminateItemMap.get(id) ?? 0) + count);
  }

  canHold(rect: PEIndexRect): boolean {
    // Rows count from the bottom while the map lists its top row first: in a map of 4 rows, row 0
    // is map[3]. Cells outside the map read as undefined and so refuse the box too.
    for (let row = rect.startIndexY; row <= rect.endIndexY; row++)
      for (let column = rect.startIndexX; column <= rect.endIndexX; column++)
        if (this.level.map[this.level.map.length - 1 - row]?.[column] !== '.') return false;
    return !this.inMapBoxes.some((box) => shared(box.indicesRect!, rect).every((count) => count > 0));
  }
  placesFor(box: Carton): PEIndexRect[] {
    return this.level.map
      .flatMap((cells, row) => [...cells].map((_, column) => box.rectAt(column, row)))
      .filter((rect) => this.canHold(rect));
  }
  canHoldIn(box: Carton): boolean {
    return this.placesFor(box).length > 0;
  }
  addBoxToMap(box: Carton, rect: PEIndexRect): void {
    box.indicesRect = rect;
    this.inMapBoxes.push(box);
  }
  removeBoxFromMap(box: Carton): void {
    box.indicesRect = undefined;
    this.inMapBoxes = this.inMapBoxes.filter((other) => other !== box);
  }

  /**
   * A box with several kinds, or with one kind and a free slot, stays. Score and removal come
   * before onLeave, so the listener finds the map already up to date.
   */
  checkElimination(box: Carton): void {
    const { ids } = box;
    const isFull = ids.length === 1 && !box.getEmptyCount();
    if (ids.length && !isFull) return;
    if (isFull) this.addScore(ids[0], box.size);
    this.removeBoxFromMap(box);
    this.onLeave?.(box, isFull);
  }

  /** A box that was just placed trades with each of its neighbours. */
  *checkEliminate(placed: Carton): Generator<Hop, void> {
    // The placed box must already be on the map. It overlaps itself in both directions, so isNear
    // leaves it out of its own neighbours.
    const neighbours = this.inMapBoxes.filter((box) => isNear(box.indicesRect!, placed.indicesRect!));
    yield* this.sortHoldBox(placed, neighbours);
  }
  private *sortHoldBox(placed: Carton, neighbours: Carton[]): Generator<Hop, void> {
    for (const other of neighbours) {
      // Only decides who gives first. If the placed box leaves during one trade, the remaining
      // neighbours are skipped by the rectangle check in sortBoxItems.
      if (placed.size >= other.size || other.isJustNeedOne()) yield* this.sortBoxItems(placed, other);
      else yield* this.sortBoxItems(other, placed);
    }
  }

  /** Deals all items anew. Answers the boxes that have to be checked once their items have landed. */
  resortBoxItems(random: Random): Carton[] {
    const boxes = this.inMapBoxes;
    const before = boxes.map((box) => box.itemComs);
    const pool = boxes.flatMap((box) => box.items);
    // Fresh arrays, so that the old ones in "before" keep their items for the comparison at the
    // end.
    for (const box of boxes) box.itemComs = box.itemComs.map(() => undefined);
    const candidates = [...boxes];
    // Walks down the open boxes and wraps from 0 to the last. The pool keeps its order; chance
    // only decides which box takes the next item. The items came out of these same boxes, so there
    // is room for all.
    for (let cursor = candidates.length - 1; pool.length; cursor = (cursor || candidates.length) - 1) {
      if (random() >= 0.5) continue;
      const box = candidates[cursor];
      box.itemComs[box.getFirstEmptyIndex()] = pool.shift();
      if (!box.getEmptyCount()) candidates.splice(cursor, 1);
    }
    for (const box of boxes) box.refreshCountMap();
    // Items are compared as objects, so another item of the same kind counts as moved. A box that
    // merely lost its last items is left out, being neither full nor empty.
    return boxes.filter((box, i) => !box.items.length || box.items.some((item, slot) => item !== before[i][slot]));
  }

  /** The two take turns; the kind just moved is not sent straight back. */
  private *sortBoxItems(giver: Carton, receiver: Carton, excluded?: number, maySwap = true): Generator<Hop, void> {
    // The previous move may have removed either box, full or empty.
    if (!giver.indicesRect || !receiver.indicesRect) return;
    const free = receiver.getEmptyCount();
    const id = [...giver.getLeastIds(), ...receiver.getMostIds()].find(
      (its) => its !== excluded && giver.hasItemId(its) && receiver.hasItemId(its),
    );
    // Say both boxes have 3 slots, the giver holds 1, 2 and the receiver 1, 1. Kind 1 is shared,
    // min(1, 1) = 1 item moves, the receiver scores 3 and leaves, and the next call returns at
    // once. Without a move, the opposite direction is tried once, and only at the start of a
    // trade.
    if (free && id) {
      yield* this.moveItemToOther(giver, receiver, id, Math.min(giver.getItemCount(id), free));
      yield* this.sortBoxItems(receiver, giver, id, false);
    } else if (maySwap) yield* this.sortBoxItems(receiver, giver, undefined, false);
  }
  private *moveItemToOther(giver: Carton, receiver: Carton, id: number, count: number): Generator<Hop, void> {
    for (let i = 0; i < count; i++) {
      // The giver is checked before the pause, so an emptied box leaves while its last item is
      // still under way; the receiver is checked only after the landing.
      const hop = { item: giver.removeItem(id), receiver, slot: receiver.getFirstEmptyIndex() };
      this.checkElimination(giver);
      yield hop;
      receiver.addItem(hop.item, hop.slot);
      this.checkElimination(receiver);
    }
  }
}

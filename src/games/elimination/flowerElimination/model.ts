import { Draws } from '../../../core/services/Draws';
import type { Random } from '../../../engine/random';
import { dealInGroups, fairDeal } from '../../../kits/slots/deal';
import { SlotRow } from '../../../kits/slots/SlotRow';

export interface FEItemCountInfo {
  type: number;
  /** Groups of three. */
  count: number;
}
export interface FESegmentInfo {
  segmentInfos: FEItemCountInfo[];
}

export interface FlowerLevel {
  /** The lowest layer first; x, y and angle of each flower. */
  layers: [number, number, number][][];
  levelInfos: FESegmentInfo[];
  boxes: number;
}

export interface Deal {
  /** The kinds of all flowers, from the lowest layer up. */
  types: number[];
  potTypes: number[];
}

export const eliminateCount = 3;
export const [openPots, lockedPots, lockedBoxes] = [2, 2, 1];
/** Of a flower's outline. */
export const radius = 58;

/** For each flower, the flowers of higher layers that overlap it; all are counted from the lowest layer up. */
export function coversOf({ layers }: FlowerLevel): number[][] {
  const all = layers.flatMap((places, layer) => places.map(([x, y]) => ({ x, y, layer })));
  return all.map((low) =>
    all.flatMap(({ x, y, layer }, i) =>
      layer > low.layer && Math.hypot(x - low.x, y - low.y) < 2 * radius ? [i] : [],
    ),
  );
}

/** The first segment lies on top, and its pots come first. */
export function dealOnce({ levelInfos }: FlowerLevel, random: Random): Deal {
  const segments = levelInfos.map(({ segmentInfos }) =>
    segmentInfos.flatMap(({ type, count }) => Array<number>(count).fill(type)),
  );
  return {
    types: dealInGroups(
      segments.flat(),
      segments.map(({ length }) => length),
      { random },
    ).reverse(),
    potTypes: segments.flatMap((types) => new Draws(random).shuffle(types)),
  };
}

/** The taps by which a player wins who serves the pots, and otherwise digs for the nearest flower that they want. */
function quickWay(level: FlowerLevel, { types, potTypes }: Deal, covers = coversOf(level)): number[] | undefined {
  const queue = [...potTypes];
  const pots = queue.splice(0, openPots).map((type) => ({ type, room: eliminateCount }));
  const boxes = new SlotRow<number>(level.boxes);
  const lying = new Set(types.keys());
  const potFor = (i: number) => pots.find(({ type, room }) => room && type === types[i]);
  /** The flower, and all that has to go before it. */
  const burden = (i: number, found = new Set<number>()) => {
    found.add(i);
    for (const over of covers[i]) if (lying.has(over) && !found.has(over)) burden(over, found);
    return found;
  };
  const way: number[] = [];
  while (lying.size) {
    const [nearest] = [...lying]
      .filter(potFor)
      .map((i) => burden(i))
      .sort((a, b) => a.size - b.size);
    const taken = Math.max(...nearest);
    const pot = potFor(taken);
    lying.delete(taken);
    way.push(taken);
    if (pot) pot.room--;
    else boxes.put(types[taken]);
    while (pot && !pot.room && queue.length) {
      pot.type = queue.shift()!;
      pot.room = eliminateCount - boxes.takeKind(pot.type, eliminateCount).length;
    }
    if (boxes.isFull) return undefined;
  }
  return way;
}

export function initItems(level: FlowerLevel, random: Random): Deal & { way: number[] } {
  const covers = coversOf(level);
  const deal = fairDeal(
    () => dealOnce(level, random),
    (dealt) => !!quickWay(level, dealt, covers),
  );
  return { ...deal, way: quickWay(level, deal, covers) ?? [] };
}

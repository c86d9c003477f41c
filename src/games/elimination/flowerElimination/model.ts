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
function dealOnce({ levelInfos }: FlowerLevel, random: Random): Deal {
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

/** A stage in play. Flowers are counted from the lowest layer up, without those that have been taken. */
export interface Bed {
  types: readonly number[];
  covers: readonly (readonly number[])[];
  /** The open pots; one that has gone for good has no type. */
  pots: readonly { type?: number; room: number }[];
  potTypes: readonly number[];
  boxes: SlotRow<number>;
  /** What was swept out of the boxes. */
  swept: readonly number[];
}

/**
 * The taps of a player who serves the pots, and otherwise digs for the nearest flower that they want; and how many flowers
 * lie there when the boxes are full. None do if he wins.
 */
export function quickWay(bed: Bed): { way: number[]; left: number } {
  const { types, covers } = bed;
  const queue = [...bed.potTypes];
  const pots = bed.pots.map((pot) => ({ ...pot }));
  const boxes = bed.boxes.copy();
  const swept = new SlotRow<number>(bed.swept.length);
  for (const type of bed.swept) swept.put(type);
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
    if (!nearest) break;
    const taken = Math.max(...nearest);
    const pot = potFor(taken);
    lying.delete(taken);
    way.push(taken);
    if (pot) pot.room--;
    else boxes.put(types[taken]);
    while (pot && !pot.room && queue.length) {
      pot.type = queue.shift()!;
      pot.room = eliminateCount - swept.takeKind(pot.type, eliminateCount).length;
      pot.room -= boxes.takeKind(pot.type, pot.room).length;
    }
    if (boxes.isFull) return { way, left: lying.size + 1 };
  }
  return { way, left: lying.size };
}

export function initItems(level: FlowerLevel, random: Random): Deal & { way: number[] } {
  const covers = coversOf(level);
  const wayOf = ({ types, potTypes }: Deal) =>
    quickWay({
      types,
      covers,
      pots: potTypes.slice(0, openPots).map((type) => ({ type, room: eliminateCount })),
      potTypes: potTypes.slice(openPots),
      boxes: new SlotRow(level.boxes),
      swept: [],
    });
  const deal = fairDeal(
    () => dealOnce(level, random),
    (dealt) => !wayOf(dealt).left,
  );
  const { way, left } = wayOf(deal);
  return { ...deal, way: left ? [] : way };
}

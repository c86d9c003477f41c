import { isFinished, type Stack, type StackRules, type Stacks } from '../stackSort/model';
import { isStuck } from '../stackSort/solve';

/** The colour ids of a cup's four slots, the top one first; 0 is an empty slot, and those lie on top. */
export type CupSlots = readonly number[];

export const cupSlots = 4;

export interface CupTop {
  emptyNum: number;
  /** 0 for an empty cup. */
  topColorId: number;
  topColorNum: number;
}

export interface Pour {
  /** Free slots of the receiving cup. */
  emptyNum: number;
  isCanPour: boolean;
  isDiffColor: boolean;
  pourNum: number;
}

export function topOf(slots: CupSlots): CupTop {
  const full = slots.findIndex((id) => id !== 0);
  if (full < 0) return { emptyNum: slots.length, topColorId: 0, topColorNum: 0 };
  const other = slots.findIndex((id, i) => i > full && id !== slots[full]);
  return { emptyNum: full, topColorId: slots[full], topColorNum: (other < 0 ? slots.length : other) - full };
}

/** The top colour flows onto its own colour or into an empty cup, as much of it as there is room for. */
export function checkPour(from: CupSlots, to: CupSlots): Pour {
  const source = topOf(from);
  const target = topOf(to);
  const isDiffColor = target.topColorId !== 0 && target.topColorId !== source.topColorId;
  return {
    emptyNum: target.emptyNum,
    isCanPour: source.topColorId !== 0 && target.emptyNum > 0 && !isDiffColor,
    isDiffColor,
    pourNum: Math.min(target.emptyNum, source.topColorNum),
  };
}

/** The slots after `count` of the top colour have left. */
export function poured(slots: CupSlots, count: number): number[] {
  const { emptyNum } = topOf(slots);
  return slots.map((id, i) => (i < emptyNum + count ? 0 : id));
}

/** The slots after `count` of a colour have come in. */
export function filled(slots: CupSlots, colorId: number, count: number): number[] {
  const { emptyNum } = topOf(slots);
  return slots.map((id, i) => (i < emptyNum && i >= emptyNum - count ? colorId : id));
}

/** All slots hold one colour. */
export const isFillFull = (slots: CupSlots): boolean => topOf(slots).topColorNum === slots.length;

/** What a target cup has got: anything but its colour is wrong. */
export function checkTarget(slots: CupSlots, desColorId: number): { isWrong: boolean; isFinish: boolean } {
  const isWrong = slots.some((id) => id !== 0 && id !== desColorId);
  return { isWrong, isFinish: !isWrong && isFillFull(slots) };
}

/** Whether no pour leads on any more, but for a wrong one into a target. The targets are the last cups. */
export function isHopeless(cups: Stacks, wants: readonly number[]): boolean {
  const first = cups.length - wants.length;
  // With its own colour in it, a target takes no other.
  const begun = cups.map((cup, i) => (i < first || cup.length ? cup : [wants[i - first]]));
  return isStuck({ capacity: cupSlots, isSink: (i) => i >= first, isWon: () => false }, begun);
}

/** Sorting colours: a cup full of one colour is done and takes no part any more. */
export const colorSortRules: StackRules = {
  capacity: cupSlots,
  isClosed: (cup) => isFinished(cup, cupSlots),
  isWon: (cups) => cups.every((cup) => !cup.length || isFinished(cup, cupSlots)),
};

export const toStack = (slots: CupSlots): Stack => slots.filter(Boolean).reverse();

export const toSlots = (stack: Stack): number[] => [
  ...Array<number>(cupSlots - stack.length).fill(0),
  ...stack.toReversed(),
];

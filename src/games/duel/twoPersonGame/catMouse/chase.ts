import type { Link } from '../../../../kits/graphs/links';

/** An exit, and the place in front of it. */
export interface EndPosData {
  lastPos: number;
  endPos: number;
}

/** The mouse takes the first free place of its list, without looking ahead. */
export const mouseAnswer = (ways: readonly number[], isFree: (place: number) => boolean) => ways.find(isFree);

/** The exit through which the mouse leaves from this place, if any. */
export const exitFrom = (place: number, exits: readonly EndPosData[], isFree: (place: number) => boolean) =>
  exits.find(({ lastPos, endPos }) => (place === lastPos && isFree(endPos)) || place === endPos);

/** All ways of the hunters. */
export const hunterLinks = ({ links, planks = [] }: { links: readonly Link[]; planks?: readonly Link[] }) => [
  ...links,
  ...planks,
];

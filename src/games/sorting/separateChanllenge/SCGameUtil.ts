export enum SCColorType {
  None,
  Red,
  Yellow,
  Blue,
  Green,
  Purple,
  Pink,
  Orange,
  Teal,
}

export const SCContainerMaxNum = 10;
/** So many items at the bottom of a marked stack are hidden. */
export const coveredNum = 3;

/** The shared colour and sign of each `SCColorType`. */
export const kindOfColor: readonly number[] = [-1, 0, 2, 5, 3, 6, 7, 1, 4];

/** A stack grows towards the player, and each coin hides most of the one before. */
export const coinY = (index: number): number => -50 - index * 29;

/** The items of a move have come to rest. */
export const CoinsRest = 'CoinsRest';

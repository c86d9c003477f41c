export enum ItemType {
  None,
  Hong,
  Huang,
  Cheng,
  Lan,
  ShenLan,
  Lv,
  Zi,
}

/** An item has come to rest in a holder. */
export const PlacementRest = 'PlacementRest';

/** How a holder tells its colour: openly, not at all, by a thing drawn without colour, or by two paints to be mixed. */
export type Clue = 'open' | 'hidden' | 'food' | 'thing' | 'mix';

export interface PlacementLevel {
  /** Holders in a row. The last holder is the spare one, below the others. */
  cols: number;
  holders: { type: ItemType; item: ItemType; clue: Clue }[];
  /** What the board says about its clues. */
  hint: string;
  solution: string[];
}

/** A board of cups as it stands in `levels.json`. Moves count the sources first, then the targets. */
export interface PourLevel {
  idea: string;
  /** A text for each source: its liquids from the bottom up, counted from 1 in `liquids`. */
  cups: string[];
  /** The liquid that each target wants. */
  wants: number[];
  solution: string[];
}

/** The first ones can be wanted. */
export const juices = 5;
/** Colour ids that are drawn clearly apart: red, yellow, blue, green, purple, then the brown, grey and orange that nobody wants. */
export const liquids = [9, 3, 4, 22, 13, 1, 15, 8] as const;

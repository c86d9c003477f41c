/** A board of cups as it stands in `levels.json`. Moves count the sources first, then the targets. */
export interface PourLevel {
  idea: string;
  /** A text for each source: its liquids from the bottom up, counted from 1 in `liquids`. */
  cups: string[];
  /** The liquid that each target wants. */
  wants: number[];
  solution: string[];
}

/** Colour ids that are drawn clearly apart: red, yellow, blue, green, purple, and last the brown that nobody wants. */
export const liquids = [9, 3, 4, 22, 13, 1] as const;

import type { CastFigure } from './build/castFigure';
import * as who from './cast';

/** The ill; whoever is healed becomes `cured`. */
export const patients: readonly CastFigure[] = [
  who.feverish,
  who.bandaged,
  who.masked,
  who.sneezing,
  who.nauseated,
  who.hot,
  who.cold,
  who.dizzy,
  who.sleepy,
  who.weary,
];

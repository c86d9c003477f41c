import * as who from '../cast';
import type { CastFigure } from './castFigure';

const isFigure = (item: unknown): item is CastFigure => typeof item === 'object' && item !== null && 'parts' in item;

/** All figures by name, with all their pictures: for the gallery and for tests, never for a game. */
export const everyone: Readonly<Record<string, CastFigure>> = Object.fromEntries(
  Object.entries(who).filter((entry): entry is [string, CastFigure] => isFigure(entry[1])),
);

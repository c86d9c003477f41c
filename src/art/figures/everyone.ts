import type { FigureData } from '../../engine/figureData';
import * as who from './cast';

const isFigure = (item: unknown): item is FigureData => typeof item === 'object' && item !== null && 'parts' in item;

const listed = Object.entries(who).filter((entry): entry is [string, FigureData] => isFigure(entry[1]));

/** All figures by name, with all their pictures: for the gallery and for tests, never for a game. */
export const everyone: Readonly<Record<string, FigureData>> = {
  ...Object.fromEntries(listed),
  hand: who.hand(),
  cannon: who.cannon(),
  longDog: who.longDog(3),
  longPig: who.longPig(),
};

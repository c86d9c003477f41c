import type { ScrewBoard } from './board';
import levels from './levels.json';

/** By number from 1; both screw games play them. */
export const boards = levels as Readonly<Record<string, ScrewBoard>>;

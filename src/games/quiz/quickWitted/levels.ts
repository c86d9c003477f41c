/*
 * Four levels in a table keyed by their number: from one to the next there are more ladders, they
 * get narrower and the speed rises.
 */
import type { Solved } from '../../../kits/gameBundle';
import type { QuickWittedLevel } from './level';

const solution = [{ bot: 20 }];

export const levels: Record<number, QuickWittedLevel & Solved> = {
  39001: { tale: 'trunk', ladders: 4, width: 150, speed: 16, guide: true, idea: 'drop it above the tower', solution },
  39002: { tale: 'tower', ladders: 5, width: 140, speed: 21, idea: 'a quicker rope', solution },
  39003: { tale: 'stalk', ladders: 6, width: 116, speed: 22, idea: 'narrow ladders', solution },
  39004: { tale: 'lanterns', ladders: 8, width: 110, speed: 28, idea: 'quick, narrow and high', solution },
};

import type { Ground } from '../../../../art/scenery/seasons';
import type { FigureData } from '../../../../engine';

/** Who wants what, where, and what lies in between. Things are named as in `things.ts`, or are numbers and sums. */
export interface Theme {
  who: FigureData;
  ground: Ground;
  wanted: readonly string[];
  unwanted: readonly string[];
  /** What tells the two apart. */
  riddle:
    | 'one kind'
    | 'several kinds'
    | 'look-alikes'
    | 'colour'
    | 'family'
    | 'numbers'
    | 'words'
    | 'upside down'
    | 'facing'
    | 'size'
    | 'two signs'
    | 'all but';
  task: string;
  /** The wish in a word, where pictures would give the answer away. */
  word?: string;
  /** The unwanted ones bite. */
  isWild?: boolean;
  /** Who comes to share the catch. */
  partner?: FigureData;
}

export const theme = (
  who: FigureData,
  ground: Ground,
  riddle: Theme['riddle'],
  wanted: string,
  unwanted: string,
  task: string,
  more: Partial<Theme> = {},
): Theme => ({ who, ground, riddle, wanted: wanted.split(' '), unwanted: unwanted.split(' '), task, ...more });

import { Draws } from '../../core/services/Draws';
import type { Random } from '../../engine/random';
import { dealInGroups } from '../slots/deal';
import type { Deal } from './PackingGrid';
import { isWonBy, quickChoice } from './quickPlayer';

/** A deal that somebody has drawn, with a letter for each kind. */
export interface Lay {
  /** The rows from the front on, all of them full. */
  rows: readonly string[];
  boxes: string;
  /** What the letters stand for, from "a" on. All but the first change places by chance. */
  kinds: readonly number[];
}

/** What a stage stores: how its pieces lie, or only numbers, of which a deal is made when it begins. */
export interface PackingLevel {
  /** One after the other is played, from level to level. */
  lays?: readonly Lay[];
  /** Segments, which follow one another in the boxes and in the grid: so many boxes that share so many kinds. */
  boxNumKindConfig?: readonly (readonly [boxNum: number, boxKindNum: number])[];
  /** Without segments: so many boxes of each kind. */
  levelConfig?: readonly (readonly [kind: number, boxes: number])[];
  /** With `levelConfig`: the pieces of so many leading boxes are laid first, group after group. */
  boxGroupNum?: readonly number[];
  /** Rows and columns, where they are not the game's usual ones. */
  mapLine?: number;
  mapRow?: number;
}

/** What a game fixes for all its deals. */
export interface Field {
  kinds: number;
  mapLine: number;
  mapRow: number;
}

/** Shares boxes among kinds; what does not divide evenly goes to the first kinds by chance. */
export function getBoxGroupNumArr(boxes: number, kinds: number, random: Random): number[] {
  let rest = boxes % kinds;
  return Array.from({ length: kinds }, (_, i) => {
    const more = rest && i < kinds - 1 ? 1 + Math.floor(random() * rest) : rest;
    rest -= more;
    return Math.floor(boxes / kinds) + more;
  });
}

/** So many different kinds of all that the game has, or all of them. */
const getBoxGrouTypeArr = (count: number, kinds: number, draws: Draws): number[] =>
  draws.shuffle(Array.from({ length: kinds }, (_, i) => i + 1)).slice(0, count);

export function dealOnce(level: PackingLevel, kinds: number, random: Random): Deal {
  const draws = new Draws(random);
  const boxesOf = (config: NonNullable<PackingLevel['levelConfig']>) =>
    draws.shuffle(config.flatMap(([kind, count]) => Array.from({ length: count }, () => kind)));
  const segments = level.boxNumKindConfig?.map(([boxNum, boxKindNum]) => {
    const types = getBoxGrouTypeArr(boxKindNum, kinds, draws);
    const counts = getBoxGroupNumArr(boxNum, boxKindNum, random);
    return boxesOf(types.map((kind, i) => [kind, counts[i]]));
  });
  const boxes = segments?.flat() ?? boxesOf(level.levelConfig ?? []);
  const groups = segments?.map(({ length }) => length) ?? level.boxGroupNum;
  return { boxes, pieces: dealInGroups(boxes, groups, { random }) };
}

/** A drawn deal as it is played this time, which may be from left to right. */
export function dealLaid({ rows, boxes, kinds: [first, ...others] }: Lay, random: Random): Deal {
  const kinds = [first, ...new Draws(random).shuffle(others)];
  const kindsOf = (letters: string) => Array.from(letters, (letter) => kinds[letter.charCodeAt(0) - 97]);
  const isMirrored = random() < 0.5;
  return {
    boxes: kindsOf(boxes),
    pieces: rows.flatMap((row) => (isMirrored ? kindsOf(row).reverse() : kindsOf(row))),
  };
}

/** The hardest stage is won in about one deal of four, so this many are never needed. */
const mostDeals = 200;

/** Deals again until the quick player wins. */
export function dealWinnable(level: PackingLevel, field: Field, random: Random): Deal {
  const { mapLine = field.mapLine, mapRow = field.mapRow } = level;
  for (let tries = 1; ; tries++) {
    const deal = dealOnce(level, field.kinds, random);
    if (tries === mostDeals || isWonBy(quickChoice, mapLine, mapRow, deal)) return deal;
  }
}

/*
 * Makes two stages of plain grids: the first draws one of three small sizes, the second has 9 * 12
 * = 108 tiles.
 */
import { draws } from '../common/mahjong/dealing';
import type { TripleLevel } from './things';

/** The numbers of the two stages that a level without stages of its own plays. */
export const generatedStages = [101, 102];

function grid(columns: number, rows: number, pitch: number, rules: TripleLevel['rules']): TripleLevel {
  // Tile 0 is at the top left: with three columns and rows at a pitch of 100 it hangs at x = -100,
  // y = 60.
  const place = (i: number) =>
    [pitch * ((i % columns) - (columns - 1) / 2), 60 * ((rows - 1) / 2 - Math.floor(i / columns))] as const;
  return { places: Array.from({ length: columns * rows }, (_, i) => place(i)), rules };
}

export const createLevel1 = (): TripleLevel =>
  draws.getRandomFromArr([
    grid(3, 2, 100, { typeNum: 2, posNum: 4 }),
    grid(3, 3, 100, { typeNum: 3, posNum: 5 }),
    grid(4, 3, 100, { typeNum: 4, posNum: 5 }),
  ])!;

export const createLevel2 = (): TripleLevel =>
  grid(9, 12, 82, { typeNum: draws.getRandomFromArr([9, 12]), posNum: 6, offY: 150, spreadOver: 9 });

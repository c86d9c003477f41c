/*
 * Makes the boards of the sale game: the idea at index i goes to the record at index i, so the
 * order of ideas decides which id shows which find. Each board is solved by four sandings and a
 * sale.
 */
import type { Solution } from '../../../kits/replay/solution';
import type { SaleLevel } from './level';
import { SaleHighPriceLevelConfigJson } from './SaleHighPriceLevelConfig.json';

const ideas: [SaleLevel['find'], string][] = [
  ['gem', 'take all crust off'],
  ['vase', 'take all crust off'],
  ['crown', 'dirt under the crust'],
  ['teapot', 'the price dips'],
  ['bell', 'the dealer hurries you'],
  ['clock', 'the price falls twice'],
  ['trophy', 'the price stalls'],
  ['violin', 'a false peak'],
  ['dragon', 'the dealer lies both ways'],
];

/** Sands so many times. */
export const sandings = (count: number): Solution =>
  Array.from({ length: count }, (_, i): Solution => [{ tap: i ? [-175, -452] : [0, -118] }, { wait: 3.1 }]).flat();
/**
 * Must hit btnSale in level.ts, just as sandings must hit the item and then btnProcess.
 */
export const sell = { tap: [175, -452] } as const;

export const make = () =>
  Object.fromEntries(
    ideas.map(([find, idea], i) => [
      SaleHighPriceLevelConfigJson[i].prefabId,
      { find, idea, ...(i === 0 && { guide: true }), solution: [...sandings(4), sell] },
    ]),
  );

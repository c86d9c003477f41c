import { Draws } from '../../../core/services/Draws';
import { seeded, seedOf } from '../../../engine/random';
import { carelessWins, dealStacks } from '../../../kits/makers/stackSort';
import { colorSortRules, cupSlots, toSlots } from '../../../kits/pouring/cups';
import { writeMove } from '../../../kits/stackSort/model';
import { solve } from '../../../kits/stackSort/solve';
import type { PourWaterLevel } from './boards';

/** Colours, empty cups, how many of 50 careless players shall win (the fewer, the harder), and pours needed. */
const stages: [colors: number, empty: number, wins: number, pours: number][] = [
  [2, 1, 50, 4],
  [3, 2, 50, 8],
  [4, 2, 50, 11],
  [5, 2, 50, 13],
  [5, 2, 46, 15],
  [6, 2, 46, 17],
  [6, 2, 38, 18],
  [7, 2, 40, 20],
  [6, 2, 28, 19],
  [7, 2, 32, 21],
  [7, 2, 22, 22],
  [8, 2, 26, 23],
  [7, 2, 14, 23],
  [8, 2, 18, 25],
  [8, 2, 12, 26],
  [9, 2, 14, 27],
  [8, 2, 6, 27],
  [9, 2, 9, 28],
  [9, 2, 5, 30],
  [10, 2, 5, 32],
];

/** One id for each piece colour, those first that nobody takes for another. */
const colorIds = [7, 4, 3, 2, 16, 13, 11, 10, 5, 12];

const candidates = 30;
/** A player needs more moves than the shortest solution has, and time to think; beginners get the most. */
const secondsPerMove = (stage: number) => 10 - 0.2 * stage;

/** What a stage asks for, by how many careless players it lets through. */
export function ideaOf(number: number): string {
  const [colors, empty, wins] = stages[number - 1];
  if (empty === 1) return 'pour like onto like';
  const care =
    wins >= 46
      ? 'park colours in the empty cups'
      : wins >= 22
        ? 'win an empty cup back'
        : 'most first plans run dry: look ahead';
  return colors > 7 ? `${care}, among eight colours or more` : care;
}

function makeStage([colors, empty, wins, length]: (typeof stages)[number], number: number): PourWaterLevel {
  let best: { level: PourWaterLevel; off: number } | undefined;
  for (let found = 0, seed = 0; found < candidates; seed++) {
    const random = seeded(seedOf('pourWater', number, seed));
    // Small stages choose among more colours than they need, so that neighbours look different; the first takes the best.
    const choice = colorIds.slice(0, number === 1 ? colors : Math.max(colors, 7));
    const palette = new Draws(random).newShuffle(choice).slice(0, colors);
    const cups = dealStacks(palette, cupSlots, empty, random);
    const pours = solve(colorSortRules, cups, { haste: 1 });
    if (!pours) continue;
    found++;
    const off = Math.abs(carelessWins(colorSortRules, cups, random) - wins) + 3 * Math.abs(pours.length - length);
    if (best && off >= best.off) continue;
    const time = Math.max(60, 10 * Math.ceil((secondsPerMove(number) * pours.length) / 10));
    best = { level: { idea: ideaOf(number), cups: cups.map(toSlots), time, solution: pours.map(writeMove) }, off };
  }
  return best!.level;
}

export const make = (): Record<number, PourWaterLevel> =>
  Object.fromEntries(stages.map((stage, i) => [i + 1, makeStage(stage, i + 1)]));

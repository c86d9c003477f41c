import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { carelessWins } from '../../../kits/makers/stackSort';
import { colorSortRules, toSlots } from '../../../kits/pouring/cups';
import { type Stack, writeMove } from '../../../kits/stackSort/model';
import { solve } from '../../../kits/stackSort/solve';
import type { PourWaterLevel } from './boards';
import { deals } from './deals';

interface Stage {
  deal: keyof typeof deals;
  colors: number;
  empty: number;
  /** How many of 50 careless players shall win: the fewer, the harder. */
  wins: number;
  /** Pours needed. */
  pours: number;
}
const stage = (deal: Stage['deal'], colors: number, empty: number, wins: number, pours: number): Stage => ({
  deal,
  colors,
  empty,
  wins,
  pours,
});

/** Two to a level. Each deal comes small first and returns larger; the ordinary ones between them grow. */
const stages: Stage[] = [
  stage('mixed', 2, 1, 50, 4),
  stage('gaps', 3, 0, 50, 8),
  stage('lids', 5, 1, 50, 6),
  stage('layers', 4, 2, 50, 15),
  stage('pairs', 5, 1, 30, 7),
  stage('mixed', 5, 2, 46, 15),
  stage('flood2', 4, 2, 50, 13),
  stage('turns', 4, 1, 50, 14),
  stage('upended', 4, 2, 42, 15),
  stage('mixed', 7, 2, 32, 21),
  stage('flood3', 4, 2, 44, 17),
  stage('gaps', 6, 0, 22, 18),
  stage('stairs', 4, 1, 50, 13),
  stage('sunk', 7, 2, 14, 22),
  stage('pairs', 8, 1, 10, 11),
  stage('mixed', 8, 2, 12, 26),
  stage('mixed', 5, 1, 5, 15),
  stage('upended', 8, 2, 3, 30),
  stage('flood2', 8, 2, 8, 28),
  stage('mixed', 10, 2, 5, 32),
];

/** One id for each piece colour, those first that nobody takes for another. */
const colorIds = [7, 4, 3, 2, 16, 13, 11, 10, 5, 12];

const candidates = 30;
/** A player needs more moves than the shortest solution has, and time to think; beginners get the most. */
const secondsPerMove = (stage: number) => 10 - 0.2 * stage;
/** Few pours can be hard to find too. */
const leastSeconds = ({ wins }: Stage) => (wins > 25 ? 60 : 120);

/** What a stage asks for; of an ordinary deal it depends on how many careless players get through. */
function ideaOf({ deal, empty, wins }: Stage): string {
  if (deal !== 'mixed') return deals[deal].idea;
  if (empty === 1) return wins === 50 ? 'pour like onto like' : 'hardly any room: one empty cup for all colours';
  return wins >= 46 ? deals.mixed.idea : wins >= 22 ? 'win an empty cup back' : 'most first plans run dry: look ahead';
}

function makeStage(stage: Stage, number: number): PourWaterLevel {
  const { deal, colors, empty } = stage;
  let best: { level: PourWaterLevel; off: number } | undefined;
  for (let found = 0, seed = 0; found < candidates; seed++) {
    const random = seeded(seedOf('pourWater', number, seed));
    const dice = new Dice(random);
    // Small stages choose among more colours than they need, so that neighbours look different; the first takes the best.
    const choice = colorIds.slice(0, number === 1 ? colors : Math.max(colors, 7));
    const full = deals[deal].deal(dice.mix(choice).slice(0, colors), dice);
    const cups = full && [...full, ...Array<Stack>(empty).fill([])];
    const pours = cups && solve(colorSortRules, cups, { haste: 1 });
    if (!pours) continue;
    found++;
    const off =
      Math.abs(carelessWins(colorSortRules, cups, random) - stage.wins) + 3 * Math.abs(pours.length - stage.pours);
    if (best && off >= best.off) continue;
    const time = Math.max(leastSeconds(stage), 10 * Math.ceil((secondsPerMove(number) * pours.length) / 10));
    best = { level: { idea: ideaOf(stage), cups: cups.map(toSlots), time, solution: pours.map(writeMove) }, off };
  }
  return best!.level;
}

export const make = (): Record<number, PourWaterLevel> =>
  Object.fromEntries(stages.map((stage, i) => [i + 1, makeStage(stage, i + 1)]));

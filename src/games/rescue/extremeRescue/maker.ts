/*
 * Proves each draft by playing it and returns the boards keyed by level id. Faults are collected
 * over all drafts and thrown together at the end, so one run names them all and no partial result
 * gets out.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import { drafts } from './drafts';
import { ExtremeRescueLevelConfigJson } from './ExtremeRescueLevelConfig.json';
import { rescueLevel } from './level';

const seeds = Array.from({ length: 20 }, (_, i) => i + 1);

/** Keeps the drafts only if both drawings win whatever the bees' luck, also by an unsure finger. */
export function make() {
  const faults: string[] = [];
  const levels = drafts.map(({ naive, ...board }, i) => {
    const trial = { kind: GameTypeDef.ExtremeRescue, folder: 'rescue', level: () => rescueLevel(board), seconds: 7 };
    for (const key of ['solution', 'otherSolution'] as const) {
      const played = { ...trial, solution: board[key] };
      // Each drawing has to win with all 20 seeds; the costlier question of steadiness is asked
      // only after that.
      const lost = seeds.filter((seed) => !tryLevel({ ...played, seed }).win).length;
      if (lost) faults.push(`${i + 1}: ${key} loses ${lost} runs`);
      else if (!isSteady(played)) faults.push(`${i + 1}: ${key} needs too sure a finger`);
    }
    // A try that ends undecided counts as a fault too, since only false is a loss.
    if (tryLevel({ ...trial, solution: naive }).win !== false) faults.push(`${i + 1}: the first try does not lose`);
    return [ExtremeRescueLevelConfigJson[i].prefabId, board];
  });
  if (faults.length) throw new Error(faults.join('\n'));
  return Object.fromEntries(levels);
}

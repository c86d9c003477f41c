/*
 * Checks how many levels share each tip, for five games. Every level record is put through its
 * game's text function, the levels are counted by the `gameTip` that comes back, and the sizes of
 * these groups are compared with the expected list. The wording itself is not checked, only how it
 * is spread: fillBox has four tips, for 50, 20, 9 and 9 levels.
 */
import { expect, test } from 'vitest';
import type { LevelRecord, LevelWords } from '../src/core/catalogue/levelRecords';
import { SoldierWarLevelConfigJson } from '../src/games/action/soldierWar/SoldierWarLevelConfig.json';
import { texts as soldierWar } from '../src/games/action/soldierWar/texts';
import { LineHomeLevelConfigJson } from '../src/games/drawing/lineHome/LineHomeLevelConfig.json';
import { texts as lineHome } from '../src/games/drawing/lineHome/texts';
import { FillBoxLevelConfigJson } from '../src/games/duel/fillBox/FillBoxLevelConfig.json';
import { texts as fillBox } from '../src/games/duel/fillBox/texts';
import type { DuelLevel } from '../src/games/duel/twoPersonGame/level';
import { TwoPersonGameLevelConfigJson } from '../src/games/duel/twoPersonGame/TwoPersonGameLevelConfig.json';
import { texts as twoPersonGame } from '../src/games/duel/twoPersonGame/texts';
import type { Board } from '../src/games/quiz/graphicChallenge/board';
import { GraphicChallengeLevelConfigJson } from '../src/games/quiz/graphicChallenge/GraphicChallengeLevelConfig.json';
import fences from '../src/games/quiz/graphicChallenge/levels.json';
import { texts as graphicChallenge } from '../src/games/quiz/graphicChallenge/texts';

/**
 * The boards are keyed by `prefabId`, not by the place of the level in the list.
 */
const fenceOf = (prefabId: number) => (fences as unknown as Record<number, Board>)[prefabId];

// What helps on one level alone is its answer, and stands below the tip.
test.each<[string, LevelRecord[], LevelWords, levelsOfEachTip: number[]]>([
  ['soldierWar', SoldierWarLevelConfigJson, soldierWar, [10]],
  ['lineHome', LineHomeLevelConfigJson, lineHome, [160]],
  ['fillBox', FillBoxLevelConfigJson, fillBox, [50, 20, 9, 9]],
  [
    'twoPersonGame',
    TwoPersonGameLevelConfigJson,
    (level, prefabId) => twoPersonGame(level, prefabId, {} as DuelLevel),
    [30, 15, 15, 10, 10, 5, 5],
  ],
  [
    'graphicChallenge',
    GraphicChallengeLevelConfigJson,
    (level, prefabId) => graphicChallenge(level, prefabId, fenceOf(prefabId)),
    [45, 2, 2, 2, 1, 1, 1, 1],
  ],
])('levels of %s share their tips', (_, records, texts, levelsOfEachTip) => {
  const counts = new Map<string, number>();
  for (const [i, { prefabId }] of records.entries()) {
    // Records count from 0 and levels from 1. Levels without a tip are counted together as one
    // group.
    const { gameTip = '' } = texts(i + 1, prefabId, undefined);
    counts.set(gameTip, (counts.get(gameTip) ?? 0) + 1);
  }
  // Sorted from the largest group down, so the order in which the tips turn up doesn't matter.
  expect([...counts.values()].sort((a, b) => b - a)).toEqual(levelsOfEachTip);
});

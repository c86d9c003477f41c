/*
 * Checks the tips of all river levels as they come from the stored level data. The tips are made
 * once, at the top, and the tests sort them by their wording, measure them against the window and
 * compare a few in full.
 */
import { advances } from 'virtual:font';
import { expect, test } from 'vitest';
import { setAdvances, textWidth } from '../../../engine';
import type { RiverLevel } from '../common/river/RCDef';
import levels from './levels.json';
import { RiverChallengeLevelConfigJson } from './RiverChallengeLevelConfig.json';
import { texts } from './texts';

// Has to run before the tips are made, because the spelled-out crossings are broken into lines by
// measured width.
setAdvances(advances);
const boards = levels as unknown as Record<string, RiverLevel>;
const tips = RiverChallengeLevelConfigJson.map(({ prefabId }, i) => texts(i + 1, prefabId, boards[prefabId]).gameTip!);
/**
 * Gives level numbers, which count from 1, while `tips` counts from 0.
 */
const levelsWhose = (words: RegExp) => tips.flatMap((tip, i) => (words.test(tip) ? [i + 1] : []));

test('each level has its kind of tip, and the longest fits the window', () => {
  expect(levelsWhose(/^把.*拖上船过河/)).toEqual(Array.from({ length: 19 }, (_, set) => 5 * set + 1));
  expect(levelsWhose(/快速点两下/)).toEqual([77, 82, 87, 95]);
  expect(levelsWhose(/直接拖到对岸/)).toEqual([78, 83, 88]);
  const spelled = tips.filter((tip) => /^去/.test(tip)).map((tip) => tip.split('\n'));
  // What remains of 95 levels after 19 by weight, 4 with a change and 3 with a drag across.
  expect(spelled.length).toBe(69);
  /** The window's letters are smaller where large ones make more than three lines. */
  const isTorn = (lines: string[]) => {
    // Counts the lines at the large size, where one wider than 480 takes two or more.
    const tall = lines.reduce((sum, line) => sum + Math.ceil(textWidth(line, 31) / 480), 0);
    return lines.some((line) => textWidth(line, tall > 3 ? 26 : 31) > 500);
  };
  expect(spelled.filter((lines) => lines.length > 4 || isTorn(lines))).toEqual([]);
});

test('a tip names who is aboard at each crossing', () => {
  expect([tips[2], tips[4]]).toEqual([
    '去虎、虎 回虎 去虎、猪 回虎\n去虎、猪 回虎 去虎、虎',
    '去红虎、红猪 回红虎 去红虎、蓝虎\n回红猪 去红猪、蓝猪',
  ]);
});

test('a tip by weights sends back who is across', () => {
  // Two go first, then three, then one alone; the last is level 16, where the rower is somebody
  // already across.
  expect(tips[0]).toMatch(/先送20、30过去，再让轻的把船划回来/);
  expect(tips[30]).toMatch(/先送15、35、45过去，再让最轻的把船划回来/);
  expect(tips[15]).toMatch(/先送50过去，再让对岸的15把船划回来/);
});

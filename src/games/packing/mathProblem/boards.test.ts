/*
 * Holds the stored boards and the level records together. The first test pairs each record with
 * its board and checks the geometry and the names drawn on it. The second pins the praise and the
 * game type that records derive from level numbers.
 */
import { expect, test } from 'vitest';
import { readBoard, type SlideMergeLevel } from '../../../kits/slideMerge/levels';
import { coverOf } from '../../../kits/slideMerge/model';
import levels from './levels.json';
import { MathProblemLevelConfigJson as records } from './MathProblemLevelConfig.json';
import { themeOf } from './themes';

const boards = levels as unknown as Record<number, SlideMergeLevel>;

test('each level has a board of its own, whose blocks lie side by side and all have names', () => {
  expect(records.map(({ prefabId }) => prefabId)).toEqual(Object.keys(boards).map(Number));
  // Compared as JSON text, so one copied board would leave 159 in the set.
  expect(new Set(Object.values(boards).map((level) => JSON.stringify(level))).size).toBe(160);
  records.forEach(({ prefabId }, i) => {
    const { board, blocks } = readBoard(boards[prefabId]);
    const { sizes, lines, columns } = board;
    const cells = blocks.reduce((sum, block) => sum + sizes[block!.level - 1].x * sizes[block!.level - 1].y, 0);
    const isInside = blocks.every(
      (block) =>
        block!.pos.x + sizes[block!.level - 1].x <= lines && block!.pos.y + sizes[block!.level - 1].y <= columns,
    );
    // Overlaps show up here: two blocks of 1 by 2 that shared a cell would cover 3 cells, not 4.
    // The id is there to name the board that fails.
    expect([prefabId, isInside, coverOf(board, blocks).filter((block) => block >= 0).length]).toEqual([
      prefabId,
      true,
      cells,
    ]);
    expect(new Set(themeOf(i + 1, sizes.length).names).size).toBe(sizes.length);
  });
});

test('the first four levels of each ten from the 31st to the 144th earn the highest praise', () => {
  const praised = (level: number) => records[level - 1].successTip;
  expect([1, 2, 3, 4, 5, 6, 30].map(praised)).toEqual([
    '天纵之才！',
    '你真厉害！',
    '永远的神！',
    '不可思议！',
    '堪称奇迹！',
    '天纵之才！',
    '堪称奇迹！',
  ]);
  // Level 146 is past the range, so 145 % 5 = 0 gives the first praise.
  expect([31, 34, 35, 36, 141, 144, 146, 151].map(praised)).toEqual([
    '堪称奇迹！',
    '堪称奇迹！',
    '堪称奇迹！',
    '天纵之才！',
    '堪称奇迹！',
    '堪称奇迹！',
    '天纵之才！',
    '天纵之才！',
  ]);
  expect(records.flatMap(({ gameType, prefabId }) => (gameType === 99 ? [prefabId] : []))).toEqual([
    82151, 82152, 82153, 82154, 82155,
  ]);
});

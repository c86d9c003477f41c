import { expect, test } from 'vitest';
import { CutPavingLevelConfigJson as records } from './CutPavingLevelConfig.json';

test('the list has its order, its praises go by the last digit, and six levels recommend the game', () => {
  expect(new Set(records.map(({ prefabId }) => prefabId)).size).toBe(255);
  expect([1, 51, 96, 255].map((level) => records[level - 1].prefabId)).toEqual([30081, 30071, 30181, 30375]);
  const praiseOf = (number: number) => records.find(({ prefabId }) => prefabId === number)?.successTip;
  expect([30081, 30085, 30110].map(praiseOf)).toEqual(['不可思议！', '还不错嘛！', '永远的神！']);
  expect(records.filter(({ push }) => push === 31).map(({ prefabId }) => prefabId)).toEqual([
    30251, 30254, 30261, 30264, 30271, 30274,
  ]);
});

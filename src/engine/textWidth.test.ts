import { advances } from 'virtual:font';
import { beforeAll, expect, test } from 'vitest';
import { textLines } from './textLines';
import { setAdvances, textWidth } from './textWidth';

beforeAll(() => setAdvances(advances));

test('Chinese characters are all equally wide, others as the font has them', () => {
  expect(textWidth('开始游戏', 100)).toBe(368);
  expect(textWidth('1', 100)).toBeLessThan(textWidth('8', 100));
  expect(textWidth('第 12 关', 50)).toBeCloseTo(textWidth('第 12 关', 100) / 2);
});

test('marks change colour and size, in each other and over lines', () => {
  const lines = textLines('找[color=#f00]三[size=60]只\n猫[/size][/color]！[1]', 40, true);
  expect(lines.map(({ runs }) => runs)).toEqual([
    [
      { text: '找', size: 40 },
      { text: '三', size: 40, color: '#f00' },
      { text: '只', size: 60, color: '#f00' },
    ],
    [
      { text: '猫', size: 60, color: '#f00' },
      { text: '！[1]', size: 40 },
    ],
  ]);
  expect(lines[0]).toMatchObject({ size: 60, width: 0.92 * 140 });
  expect(textLines('[size=60]', 40)[0].runs[0].text).toBe('[size=60]');
});

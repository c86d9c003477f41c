/*
 * Checks how texts are measured, split at their marks and broken into lines. The font's widths go
 * into a table that all tests share, so they are set once before the first one.
 */
import { advances } from 'virtual:font';
import { beforeAll, expect, test } from 'vitest';
import { Label } from './look/label';
import { textLines } from './textLines';
import { setAdvances, textWidth } from './textWidth';

// Without the table '1' and '8' would both count as 920 thousandths, and neither would be
// narrower.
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
  // 40 + 40 + 60 = 140, and the largest sign gives the line its size.
  expect(lines[0]).toMatchObject({ size: 60, width: 0.92 * 140 });
  expect(textLines('[size=60]', 40)[0].runs[0].text).toBe('[size=60]');
});

test('long lines break evenly between signs, rather after a comma, but never in a number, in a mark or before a full stop', () => {
  const label = Object.assign(new Label(), { size: 100, wrap: 380, rich: true });
  const broken = (text: string) => Object.assign(label, { text }).lines;
  expect(broken('画线送小动物')).toEqual(['画线送', '小动物']);
  // Only four signs of 92 fit into 380, so nine need three lines.
  expect(broken('一二三四五六七八九')).toEqual(['一二三', '四五六', '七八九']);
  expect(broken('好的，画线吧')).toEqual(['好的，', '画线吧']);
  expect(broken('一二，四五六七')).toEqual(['一二，', '四五六七']);
  Object.assign(label, { align: 'left', wrap: 930 });
  // Ten signs (920) would fit into 930, but would leave one alone on the last line.
  expect(broken('一二三四五六七八九十百')).toEqual(['一二三四五六七八九', '十百']);
  Object.assign(label, { align: 'center', wrap: 380 });
  expect(broken('画线送家。好')).toEqual(['画线送', '家。好']);
  expect(broken('得到金2024币')).toEqual(['得到金', '2024币']);
  // Marks stay in the broken lines without counting towards their width.
  expect(broken('[color=#f00]画线[/color]送小动')).toEqual(['[color=#f00]画线[/color]送', '小动']);
});

/*
 * Supplies the level's tip and its success line; up to level 6 the tip spells out the stored
 * solution, later it gives the general rule.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { type CircleLevel, colourNames, readTurn } from './model';

const ways: Record<number, string> = { 1: '逆时针转一格', [-1]: '顺时针转一格', 2: '转半圈' };

/**
 * "0:-1" on a circle of colour 0 gives 把红圆顺时针转一格。
 */
function turnsTip({ colours, solution }: CircleLevel): string {
  const turns = solution
    .map(readTurn)
    .map(([circle, quarters]) => `${colourNames[colours[circle]][1]}圆${ways[quarters]}`);
  return `把${turns.join('，')}。`;
}

export const texts: LevelWords<CircleLevel> = (level, _prefabId, board) => ({
  successTip: '你太厉害了！',
  gameTip: level <= 6 ? turnsTip(board) : '转动花瓣所在的圆，把它送进同色的圆；两圆共有的花瓣，跟哪个圆同色都行。',
});

/*
 * Plays levels of two lines and three columns by scripted touches, then looks at the win, the
 * remark, the last area or the grass. Each way is one touch that passes through the cells it
 * names. The ways are turned into places by the layout of the first board, so another level given
 * to play must have the same size.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { touchWord, touchWords } from '../common/table/Table';
import { pavingFillLevel } from './level';
import { PFScaleLogic } from './PFScaleLogic';
import { layoutOf, type PavingFillLevel } from './things';

/** A 2 at the upper left, and a 4 at the lower right. */
const board: PavingFillLevel = {
  line: 2,
  row: 3,
  plots: [
    [0, 0, 1, 0],
    [1, 2, 0, 1],
  ],
};
/** "00 10" drags from line 0, column 0 to line 1, column 0. */
const drag = (way: string) => touchWord(...way.split(' ').map(([x, y]) => layoutOf(board).middleOf({ x: +x, y: +y })));

function play(ways: string[], level = board) {
  const root = pavingFillLevel(level, 1);
  const trial = { kind: GameTypeDef.PavingFill, folder: 'pavingFill', words: touchWords(0), seconds: 1 };
  return { root, ...tryLevel({ ...trial, level: () => root, solution: ways.map(drag) }) };
}

// In the second case 11 would make four cells for a 2, so the plot stays at 10. In the third the
// first plot holds 01, which the 4 needs, and nothing is won.
test.each([
  ['both plots whole', ['00 10', '12 01'], true],
  ['a plot stops at its number', ['00 10 11', '12 01'], true],
  ['the first plot keeps its cells', ['00 01', '12 01'], undefined],
  ['a plot is taken by its far corner', ['00 01', '01 10', '12 01'], true],
  ['and laid anew by its number', ['00 01', '00 10', '12 01'], true],
  ['a tap on its number leaves it as it is', ['00 10', '00 00', '12 01'], true],
  ['but by no other cell', ['12 01', '11 12', '00 10'], true],
])('%s', (_, ways, win) => expect(play(ways).win).toBe(win));

test('a plot of one cell grows by a tap', () => {
  const withOnes: PavingFillLevel = {
    line: 2,
    row: 3,
    plots: [
      [0, 0, 1, 0],
      [0, 1, 0, 1],
      [1, 1, 1, 2],
      [0, 2, 0, 2],
    ],
  };
  // The ones own their cells from the start but are whole only once tapped, so these drags alone
  // do not win.
  const drags = ['00 10', '11 12'];
  expect([play(drags, withOnes).win, play([...drags, '01 01', '02 02'], withOnes).win]).toEqual([undefined, true]);
});

test.each([
  ['on a plot that is to grow', ['00 00'], '拖一拖'],
  ['on a whole one', ['00 10', '00 00'], undefined],
  ['after a finger that came back', ['00 01 00'], undefined],
])('a tap asks for a drag: %s', (_, ways, word) => {
  play(ways);
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('a plot taken by its number shrinks when the finger comes back', () => {
  const { root } = play(['00 10', '00 10 00']);
  expect(root.first(PFScaleLogic)!.getLastFillArea()).toEqual([{ x: 0, y: 0 }]);
});

test('grass follows its plot from one whole shape to another', () => {
  // Both shapes have two cells, so the plot goes from whole to whole. The second lies in column 0
  // alone; grass left from the first would show up one cell further right.
  const grass = play(['00 01', '01 10']).root.first(PFScaleLogic)!.node.children;
  expect(grass.map(({ x }) => x)).toEqual([0, 0]);
});

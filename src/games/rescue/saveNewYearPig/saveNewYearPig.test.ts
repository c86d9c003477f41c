/*
 * Plays short move lists on tiny yards and checks what is left standing. `play` builds the level,
 * lets `tryLevel` carry out the moves that `words` translates into finger gestures, and counts
 * walls, filled slots and pigs. The later tests look into the level that the last `play` has left
 * behind in `LevelRoot`, so they have to call it first.
 */
import { expect, test, vi } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { pigLevel, pigWords } from './level';
import { SavePigMapLogic } from './SavePigMapLogic';
import { SNTPMoveNodeLogic } from './SNTPMoveNodeLogic';
import { SNYPObstacleLogic } from './SNYPObstacleLogic';
import { SNYPPigLogic } from './SNYPPigLogic';

vi.spyOn(console, 'log').mockImplementation(() => {});

/**
 * Asked for anew at each use, because every `play` puts up another level.
 */
const level = () => LevelRoot.inst.levelNode!;
/** Top and right, bottom and left, and two that lie across. */
const blocks = [0, 2].map((turn) => ({ isCorner: true, turn }));
/**
 * With turn 0 it lies across, as the top or bottom side of a cell.
 */
const straight = { isCorner: false, turn: 0 };

/**
 * "jump" drags the last block from the gap above the middle cell, without a stop, to the gap below it; "slip" is a tap on
 * the first one under which the finger slips.
 */
function words(move: string): Solution {
  // Both special gestures need the blocks where they lie now, so the spots are worked out when the
  // move is due and not beforehand.
  const moveNodes = level().find('table/moveNodes')!;
  if (move === 'slip') {
    const [x, y] = spotOf(moveNodes.children[0].get(SNTPMoveNodeLogic)!.pieces[0]);
    return [
      {
        drag: [
          [x, y],
          [x + 12, y],
        ],
        for: 0.1,
      },
    ];
  }
  if (move !== 'jump') return pigWords(move);
  const over = (y: number) => spotOf(moveNodes, { x: 0, y });
  return [{ drag: [spotOf(moveNodes.children.at(-1)!), over(-300), over(-78), over(78)], for: 0.05 }];
}

function play(solution: string[], kit = blocks, map = ['...', '.P.', 'B..']) {
  const { win } = tryLevel({
    kind: GameTypeDef.SaveNewYearPig,
    folder: 'saveNewYearPig',
    level: () => pigLevel({ map, blocks: kit, solution }, 1),
    solution,
    words,
    seconds: 0.3,
  });
  // `win` is already settled here, while the counts below are taken after this extra time.
  stage.run(1.2);
  return {
    win,
    walls: level()
      .all(SNYPObstacleLogic)
      .filter((wall) => wall.isShow).length,
    placed: level()
      .all(SNTPMoveNodeLogic)
      .map((block) => block.obstacleLogicArr.length),
    pigs: level()
      .all(SNYPPigLogic)
      .filter((pig) => pig.node.active).length,
  };
}

// The pig stands in the middle cell at 0 0, the butcher at -156 -156. Corners with turns 0 and 2
// on one cell close it. In the fifth case a tap brings the second corner to turn 3, left and top;
// the top is taken, so neither of its pieces stays. In the sixth a turned block would clash with
// the second corner, so the win shows that it kept its sides.
test.each<[name: string, solution: string[], end: object]>([
  ['a closed pen wins', ['put 0 0 0', 'put 1 0 0'], { win: true, pigs: 1 }],
  ['so does a penned butcher', ['put 0 -156 -156', 'put 1 -156 -156'], { win: true }],
  ['a gap loses, and the pig is taken', ['put 0 0 0', 'put 1 156 156'], { win: false, pigs: 0 }],
  ['taps turn a corner', ['turn 0', 'turn 1', 'put 0 0 0', 'put 1 0 0'], { win: true }],
  ['a corner on a taken slot goes home', ['turn 1', 'put 0 0 0', 'put 1 0 0'], { win: undefined, placed: [2, 0] }],
  ['a placed block is not turned', ['put 0 0 0', 'turn 0', 'put 1 0 0'], { win: true }],
  ['nor does it leave its slots when the finger slips', ['put 0 0 0', 'slip'], { walls: 2, placed: [2, 0] }],
  ['taken up and dropped beside, it frees its slots', ['put 0 0 0', 'put 0 70 70'], { walls: 0, placed: [0, 0] }],
])('%s', (_, solution, end) => {
  // Compares just the parts that a case names.
  expect(play(solution)).toMatchObject(end);
});

test.each([
  ['a fence that stands wants to be dragged', ['put 0 0 0', 'turn 0'], '拖一拖'],
  ['one on the mat has turned', ['put 0 0 0', 'turn 1'], undefined],
  ['one that was dropped hears nothing', ['put 0 0 0'], undefined],
])('after a tap %s', (_, solution, word) => {
  play(solution);
  // Without a remark the chain ends in undefined, which is what the two silent cases expect.
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('the word lies over the fence that it means', () => {
  play(['put 0 0 0', 'turn 0']);
  const fence = level().all(SNTPMoveNodeLogic)[0].node.worldBoxOfAll();
  const word = LevelRoot.inst.root.child('remark')!.first(Label)!.node.worldBox();
  // y grows upwards, so the word's lower edge must clear the fence's upper one.
  expect(word.y).toBeGreaterThan(fence.y + fence.height);
});

test('a straight block that is dropped on a taken slot lands on the last free one', () => {
  // The first block holds the gap at 78. The last one is dragged through the free gap at -78 and
  // let go at 78, so it ends with one slot and two walls stand.
  expect(play(['put 0 0 78', 'jump'], [straight, straight, straight])).toMatchObject({ walls: 2, placed: [1, 0, 1] });
});

test('butchers walk round the outside, and by the upper of two equal ways', () => {
  // One tap sets the first block upright, and 78 12 is the gap between butcher and pig.
  play(['turn 0', 'put 0 78 12'], [straight, straight], ['.BP']);
  // The path's grid has a rim of one cell round the map: the butcher in row 0, column 1 is found
  // at 1 2. The ways over row 0 and over row 2 are equally long.
  const path = level().first(SavePigMapLogic)!.findPath({ x: 1, y: 2 }, { x: 1, y: 3 });
  expect(path.map(({ x, y }) => `${x}${y}`)).toEqual(['12', '02', '03', '13']);
});

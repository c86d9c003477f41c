/*
 * Drives a whole level with a simulated finger and checks what the rules make of it: the length
 * and direction of swipes, touches at the wrong time or place, merges, wins and prompts. Each test
 * starts from a new stage with the same four blocks and no wins. A drag returns while its slide
 * may still be under way, so the stage must run on before a resting place is read.
 */
import { beforeEach, expect, test } from 'vitest';
import { GamingData } from '../../core/app/GamingData';
import { component, stage } from '../../engine';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { MathProblemGameLogic } from './MathProblemGameLogic';
import { slideMergeStage } from './stage';

const names = ['鼠', '兔', '猫', '狗'].map((name) => ({ name, icon: '' }));
let rules: MathProblemGameLogic;
let wins = 0;

/**
 * Counts the wins in place of the usual end of a game.
 */
class Rules extends MathProblemGameLogic {
  override onGameOver(): void {
    wins++;
  }
}

/** Three lines of four columns: two mice and a cat in the first line, a rabbit in the last. */
beforeEach(() => {
  stage.reset();
  LevelOutcome.open();
  wins = 0;
  GamingData.curGameLevelConfig = { folder: 'sliding', prefabId: 1, successTip: '' };
  // Blocks 0 and 1 have level 1 and lie at 0,0 and 0,1. Blocks 2 and 3 have level 2, are two
  // columns wide and begin at 2,0 and 1,1. The tests address them by these numbers.
  const level = slideMergeStage(
    {
      grid: [3, 4],
      sizes: [
        [1, 1],
        [1, 2],
        [1, 2],
        [1, 2],
      ],
      blocks: [
        [1, 0, 0],
        [1, 0, 1],
        [2, 2, 0],
        [2, 1, 1],
      ],
      solution: [],
    },
    names,
    component(Rules),
  );
  Object.assign(level, { x: 375, y: 667 });
  stage.root.add(level);
  rules = level.get(MathProblemGameLogic)!;
  stage.run(1);
});

const middleOf = (block: number) => {
  // Measured from the node's top left corner with y pointing up, hence the negative half height.
  const { node } = rules.moveItemLogic[block];
  return node.toWorld({ x: node.width / 2, y: -node.height / 2 });
};
function drag(block: number, dx: number, dy: number): void {
  const { x, y } = middleOf(block);
  const finger = stage.finger().down(x, y);
  stage.step();
  finger.move(x + dx, y + dy);
  stage.step();
  finger.up();
  stage.step();
}
/** Level and place of the blocks that are left. */
const board = () =>
  rules.moveItemLogic
    .filter(({ node }) => node.active)
    .map(({ currLevelNum, currPos: { x, y } }) => `${currLevelNum} at ${x},${y}`);

// Block 1 has two free cells to its right, but block 3 right below it. So a swipe down leaves it
// at 0,1, and one to the right takes it to 0,3.
test.each<[string, number, number, string]>([
  ['50 units are no swipe', 50, 0, '1 at 0,1'],
  ['51 units are one', 51, 0, '1 at 0,3'],
  ['a diagonal one runs level', 60, -60, '1 at 0,3'],
  ['a steep one runs down', 55, -60, '1 at 0,1'],
])('%s', (_, dx, dy, place) => {
  drag(1, dx, dy);
  stage.run(1);
  expect(board()[1]).toBe(place);
});

test('touches during a merging slide are dropped, also those of a finger that stays down', () => {
  drag(1, 100, 0);
  stage.run(1);
  drag(0, 100, 0);
  expect(rules.isMoving).toBe(true);
  drag(2, 100, 0);
  const { x, y } = middleOf(3);
  // This finger comes down during the slide and moves after it. Block 3 could go left to 1,0, so
  // its staying at 1,1 shows that the touch was dropped.
  const finger = stage.finger().down(x, y);
  stage.run(1);
  finger.move(x - 80, y);
  stage.run(1);
  finger.up();
  // Two mice met at the right wall, where the rabbit grew to the left.
  expect(board()).toEqual(['2 at 0,2', '2 at 2,0', '2 at 1,1']);
});

test('touches beside the blocks move nothing', () => {
  drag(1, 100, 0);
  stage.run(1);
  const { x, y } = rules.gridMapLogic.node.children[4].worldPlace;
  stage.finger().down(x, y);
  stage.step();
  stage
    .finger()
    .move(x, y - 200)
    .up();
  stage.run(1);
  expect(board()[1]).toBe('1 at 0,3');
});

test('without room for the merged block the twins stay, and a prompt tells so', () => {
  for (const [block, x, y] of [
    [1, 1, 0],
    [2, 0, 1],
  ]) {
    // Place and node must be set together, as no slide does it here. Block 0 now stands above its
    // twin at 1,0, which has the wall at its left and block 3 at its right: no room for two
    // columns.
    rules.moveItemLogic[block].setCurrPos({ x, y });
    Object.assign(rules.moveItemLogic[block].node, rules.getItemPos({ x, y }));
  }
  drag(0, 0, -100);
  expect(rules.tipNode.active).toBe(true);
  stage.run(0.55);
  expect(rules.tipNode.active).toBe(false);
  expect(board()).toHaveLength(4);
});

test('the last level wins once, and what merged away gives its cells free', () => {
  // Both blocks of level 2 go to the right wall and so begin in column 2; then the lower one goes
  // up and merges at 1,2.
  for (const [block, dx, dy] of [
    [2, 100, 0],
    [3, 100, 0],
    [2, 0, 100],
  ]) {
    drag(block, dx, dy);
    stage.run(1);
  }
  expect(board()).toEqual(['1 at 0,0', '1 at 0,1', '3 at 1,2']);
  expect(wins).toBe(0);
  const cat = rules.moveItemLogic[3];
  // Level 4 is the last. The block then slides to 2,2, the place that block 2 left by merging, and
  // the win counts although this slide merges nothing.
  cat.upGradeLevelNoUp(rules.getLevelInfo(4));
  drag(3, 0, -100);
  stage.run(1);
  expect([board()[2], wins]).toEqual(['4 at 2,2', 1]);
});

test('pictures of books are drawn larger', () => {
  const [block] = rules.moveItemLogic;
  const info = rules.getLevelInfo(1);
  block.wear({ ...info, levelName: { ...info.levelName, name: '二本' } });
  expect(block.levelName.node.scale).toBe(1.5);
  // The scale must go back, or an ordinary picture worn after a book would stay enlarged.
  block.wear(info);
  expect(block.levelName.node.scale).toBe(1);
});

test('once it is said why two alike that touch out of line stay apart', () => {
  const isSaid = () => {
    stage.run(0.3);
    return rules.node.find('board/remark') !== undefined;
  };
  // Block 3 stops this one too, but has another level, so there is nothing to explain.
  drag(1, 0, -100);
  expect(isSaid()).toBe(false);
  // One line up, block 2 would cover 1,0 and 1,1 and so overlap block 3 of its own level. They
  // share neither their first line nor their first column, so they don't merge.
  drag(2, 0, 100);
  expect(isSaid()).toBe(true);
  stage.run(2);
  drag(2, 0, 100);
  expect(isSaid()).toBe(false);
});

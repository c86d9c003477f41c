/*
 * Plays the game through touches on animals and tool keys, then checks where the animals stand,
 * who is out and whether the level is decided. begin starts the game on a small field and returns
 * the board, its animals, a tap helper and told, which gathers tool reasons and tips in order.
 * Simulated time is moved on by stage.run after a touch, so that runs and slides are over when the
 * checks come.
 */
import { expect, test } from 'vitest';
import { acceptRevive, enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { gameBundle } from '../../../kits/gameBundle';
import { type AnimalField, animalsRoot, animalsStage } from './level';
import { SaveAnimalsGameLogic } from './SaveAnimalsGameLogic';

/** The first faces right, with two free cells between it and the second, which faces up. */
const field: AnimalField = {
  lines: 2,
  columns: 5,
  seconds: 20,
  animals: [
    [0, 0, 3, 0],
    [0, 4, 0, 1],
  ],
};

function begin(stageField = field) {
  // A level leads through two fields, so the same one serves as both.
  const levels = { 1: stageField, 2: stageField };
  const told = startedWith(
    gameBundle({ folder: 'rescueAnimals', levels, level: animalsStage, root: animalsRoot }),
    'bundleSaveAnimals',
    'rescueAnimals',
  );
  enter(GameTypeDef.SaveAnimals);
  const level = LevelRoot.inst.levelNode!;
  const board = level.first(SaveAnimalsGameLogic)!;
  // A number taps the animal with that index, a string the tool key of that name.
  const tap = (what: number | string, seconds = 1) => {
    touch(typeof what === 'number' ? board.animalList[what].node : level.find(`btnGroup/${what}`)!);
    stage.run(seconds);
  };
  return { told, board, tap, animals: board.animalList };
}

test('a blocked animal ends just behind the blocker; undo takes it back', () => {
  const { animals, tap, told } = begin();
  tap(0);
  // −150 is the middle of columns 0 and 1, and 50 that of columns 2 and 3, the last free ones
  // before the blocker in column 4.
  expect([animals[0].node.x, animals[0].isHitting]).toEqual([50, false]);
  tap('撤回');
  expect(animals[0].node.x).toBe(-150);
  tap('撤回');
  expect(told).toEqual(['救救动物撤回', '救救动物撤回', '没有可撤回的动物']);
});

test('undo passes over who ran into another one and stands where it stood', () => {
  const { animals, tap, told } = begin({
    ...field,
    animals: [
      [0, 0, 3, 0],
      [0, 2, 3, 1],
      [1, 0, 3, 2],
    ],
  });
  // The records pile up as 2, then 0. Animal 0 is blocked at once and stays in place, so the first
  // undo drops its record and brings back animal 2.
  tap(2);
  tap(0);
  expect(animals.map(({ isMoveOver }) => isMoveOver)).toEqual([false, false, true]);
  tap('撤回');
  expect(animals[2].isMoveOver).toBe(false);
  // Now the stack holds just a record with nothing to take back, so undo empties it and shows the
  // tip.
  tap(0);
  tap('撤回');
  expect(told.at(-1)).toBe('没有可撤回的动物');
});

test('an animal runs as well when it is swiped the way it points, and turns when it is swiped back to be turned', () => {
  const { animals, board, tap } = begin();
  const [right, up] = animals;
  // The points follow the animal's own axes: 300 is ahead and −300 behind, even after it has
  // turned.
  const swipe = (y: number) => {
    touch(up.node, { x: 0, y: 0 }, { x: 0, y });
    stage.run(2);
    return [board.invertFlag, up.node.angle, up.isMoveOver];
  };
  expect(swipe(-300)).toEqual([false, 0, false]);
  tap('反转');
  // A swipe ahead neither turns the animal nor uses up the flag.
  expect(swipe(300)).toEqual([true, 0, false]);
  expect(swipe(-300)).toEqual([false, 180, false]);
  expect(swipe(300)).toEqual([false, 180, true]);
  expect(right.isMoveOver).toBe(false);
});

test('a turned animal stays, then runs the other way', () => {
  const { animals, board, tap } = begin();
  tap('反转');
  tap(0);
  expect([animals[0].node.x, board.invertFlag]).toEqual([-150, false]);
  // It now faces the free left edge, away from the animal that blocked it.
  tap(0);
  expect(animals[0].isMoveOver).toBe(true);
});

test('the claw wins by taking the last two', () => {
  const { board, tap } = begin();
  // One grip takes 0.15 + 0.1 + 0.1 + 0.1 = 0.45 s, so two are done after about 0.9 s.
  tap('抓捕', 1.1);
  expect([board.checkGameResult(), LevelOutcome.isDecided]).toEqual([true, true]);
});

test('the bomb ends play, and a revive goes on with a minute', () => {
  const { animals, board, tap } = begin();
  // Covers the 20 seconds of the field and the second of explosion after them.
  stage.run(25);
  expect(board.isGameOver).toBe(true);
  acceptRevive();
  expect(board.countDown.timeCount).toBeGreaterThan(58);
  tap(1);
  expect(animals[1].isMoveOver).toBe(true);
});

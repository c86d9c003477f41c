/*
 * Plays stages through touches and simulated time, and checks removal, collisions, the revive and
 * the three tools. `begin` starts the game on a small field and returns the driver's own lists, so
 * each assertion sees the state as it is after the last tap. The seconds given to `tap` run after
 * the touch, and many checks depend on them: a changed value can move a check past an arrival or
 * the end of a bounce.
 */
import { expect, test } from 'vitest';
import { acceptRevive, enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { gameBundle } from '../../../kits/gameBundle';
import { type TrackField, trackRoot, trackStage } from './level';
import { SaveAnimalsLogic } from './SaveAnimalsLogic';

/** Three of a kind face the upper straight; a fourth stands behind the first. */
const field: TrackField = {
  lines: 7,
  columns: 7,
  corners: [
    [0, 0],
    [0, 6],
    [6, 6],
    [6, 0],
  ],
  animals: [
    [1, 1, 0, 0],
    [1, 3, 0, 0],
    [1, 5, 0, 0],
    [3, 1, 0, 1],
  ],
};

function begin(board = field) {
  // Both stages get the same board, so a test need not care which of them is loaded.
  const levels = { 1: board, 2: board };
  const told = startedWith(
    gameBundle({ folder: 'saveAnimals', levels, level: trackStage, root: trackRoot }),
    'bundle2',
    'saveAnimals',
  );
  enter(GameTypeDef.AnimalsEliminate);
  const driver = LevelRoot.inst.levelNode!.get(SaveAnimalsLogic)!;
  const { animalList: animals, trackList } = driver.levelLogic!;
  // A number picks an animal by its index, a string a tool by its node's name. With 0 seconds the
  // next touch comes while the animal is still on its way.
  const tap = (what: number | string, seconds = 0.6) => {
    touch(typeof what === 'number' ? animals[what].node : driver.btnGroup.child(what)!);
    stage.run(seconds);
  };
  return { told, driver, animals, trackList, tap };
}

test('two of a kind lap until the third comes', () => {
  const { animals, trackList, tap } = begin();
  tap(2);
  tap(1, 2);
  expect(trackList).toEqual([animals[2], animals[1]]);
  tap(0);
  expect([animals.map((one) => one.isDie), trackList.length]).toEqual([[true, true, true, false], 0]);
});

test('an animal runs as well when it is swiped to the track, but not if it is swiped away from it', () => {
  const { animals, trackList } = begin();
  // The swipe away comes first: it must leave the animal standing, so that the same one can then
  // be sent.
  for (const y of [-300, 300]) {
    touch(animals[2].node, { x: 0, y: 0 }, { x: 0, y });
    stage.run(0.6);
    expect(trackList).toEqual(y > 0 ? [animals[2]] : []);
  }
});

test('off the track a collision is only a bounce', () => {
  const { animals, driver, tap } = begin();
  tap(3);
  // The resting place is the lower edge of the cell round y 0, which is also where this animal
  // started.
  expect([driver.isRun, animals[3].isHitting, Math.round(animals[3].node.y)]).toEqual([true, false, -50]);
});

test('running into a lapping animal ends play and the slow; the revive sends the runner home', () => {
  const { animals, driver, tap } = begin();
  tap('减速', 0.1);
  tap(0, 1);
  tap(1, 5);
  expect([driver.isRun, driver.slowTime]).toEqual([false, 0]);
  acceptRevive();
  // Animal 0 was on the track and laps on; animal 1 was not, so `reSet` returns it to y 150.
  expect([driver.isRun, animals[0].isMoving, animals[1].node.y]).toEqual([true, true, 150]);
});

test('the slow is sold once and ends after half a minute', () => {
  const { animals, told, tap } = begin();
  tap('减速');
  // The second tap buys nothing while the slow lasts. 0.6 + 28 seconds leave it running, and the 2
  // below carry it past 30.
  tap('减速', 28);
  expect([told, animals[0].speedRate]).toEqual([['动物三消慢速'], 0.5]);
  stage.run(2);
  expect(animals[0].speedRate).toBe(1);
});

test('undo and slow wait for who is on his way to the track, the flip is ready for the next tap', () => {
  const { driver, animals, trackList, tap } = begin();
  tap(2, 0);
  tap('翻转', 0);
  tap(0);
  expect([animals[0].isMoving, animals[0].node.angle]).toEqual([false, 180]);
  tap(1, 0);
  tap('撤回');
  // The undo waited for animal 1 to arrive and then took back that one, not animal 2, which was
  // there before.
  expect([trackList, animals[1].isTrack]).toEqual([[animals[2]], false]);
  tap(1, 0);
  tap('减速', 0);
  expect([driver.slowTime, animals[1].isTrack]).toEqual([0, false]);
  stage.run(0.6);
  // Still the full 30, because the countdown takes its first second off only one second after the
  // start.
  expect([driver.slowTime, animals[1].isTrack]).toEqual([30, true]);
});

test('undo fetches the last arrival, which keeps its flip, and says so if there is none', () => {
  const { animals, tap, told } = begin();
  tap('撤回');
  expect(told.at(-1)).toBe('没有可撤回的动物');
  tap('翻转');
  tap(3);
  // The first tap spent the flip on turning; this one sends the animal off the other way.
  tap(3);
  expect(animals[3].isTrack).toBe(true);
  tap('撤回');
  expect(animals[3]).toMatchObject({ isTrack: false, isMoving: false, node: { y: -50, angle: 180 } });
});

test('undo passes over whom a revive has put back', () => {
  const { animals, driver, trackList, tap, told } = begin({
    ...field,
    animals: [
      [1, 1, 0, 0],
      [1, 3, 0, 0],
    ],
  });
  tap(1);
  tap(0);
  // Both lap when they collide.
  driver.fail(animals[0], animals[1]);
  // Leaves time for the failure screen and the half second before the revive is offered.
  stage.run(5);
  acceptRevive();
  // With both on the track, the revive sends the moving one home and lets the other lap on. The
  // list still holds both, the one at home last, so the undo must pass over it.
  expect(animals.map(({ isTrack }) => isTrack)).toEqual([false, true]);
  tap('撤回');
  expect([animals[1].isTrack, trackList]).toEqual([false, []]);
  tap('撤回');
  expect(told.at(-1)).toBe('没有可撤回的动物');
});

test('a double tap with the flip turns an animal and does nothing else; the next tap sends it', () => {
  const { animals, trackList, tap } = begin();
  tap('翻转');
  tap(2, 0.1);
  tap(2);
  expect([animals[2].isMoving, animals[2].node.angle, trackList]).toEqual([false, 180, []]);
  tap(2, 2);
  expect(trackList).toEqual([animals[2]]);
});

test('an animal that was turned away from the track turns back instead of running off for good', () => {
  const { animals, trackList, tap } = begin({ ...field, lines: 10, animals: [[8, 3, 0, 0]] });
  tap('翻转');
  tap(0);
  tap(0);
  tap(0);
  expect(trackList).toEqual([animals[0]]);
});

test('undo also sends back who has moved up to the place meanwhile', () => {
  const { animals, tap } = begin({
    ...field,
    animals: [
      [3, 1, 1, 0],
      [4, 1, 0, 0],
      [1, 1, 0, 1],
    ],
  });
  const places = () => animals.map(({ node: { x, y } }) => [x, y]);
  const before = places();
  tap(0);
  // Animal 1 moves up into the place left by animal 0 and hits animal 2; 0.4 seconds end before
  // its bounce does.
  tap(1, 0.4);
  expect([animals[0].isTrack, animals[1].isHitting]).toEqual([true, true]);
  tap('撤回', 1);
  expect(places()).toEqual(before);
});

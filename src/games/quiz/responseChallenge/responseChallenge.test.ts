/*
 * Plays small levels by script or by bot and checks how they end. The helpers make a road with a
 * single pipe that is either harmless or always in the way, so the outcome depends on the taps
 * alone. Some tests go on to look at the stage or at the logic's shared instance after the trial,
 * and so rely on it still being there.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { bot } from './bot';
import { startKey } from './carLevel';
import { responseLevel } from './level';
import { ResponseChallengeGameLogic2 } from './ResponseChallengeGameLogic2';
import { ResponseCNode } from './ResponseCNode';
import { ResponseCPipe } from './ResponseCPipe';
import type { CarLevel, Pipe, ResponseLevel } from './things';

const play = (level: ResponseLevel, solution: Solution, seconds = 4) =>
  tryLevel({
    kind: GameTypeDef.ResponseChallenge,
    folder: 'responseChallenge',
    // Passed as a function, so the tree is built when the trial asks for it.
    level: () => responseLevel(level),
    solution,
    bot,
    seconds,
  });

/**
 * Its near edge never comes closer than 200 to the middle of the road, while a car reaches out 46.
 */
const aside: Pipe = { y: 0, x: 300, path: [250, 350], length: 100, speed: 50 };
/**
 * Its middle stays within 10 of the car's line, so a launched car can't get by.
 */
const across: Pipe = { ...aside, x: 0, path: [-10, 10] };
const road = (more: Partial<CarLevel>): CarLevel => ({
  ground: 'meadow',
  seconds: 3,
  targetNum: 1,
  pipes: [aside],
  ...more,
});
/**
 * The first car needs 0.6 s to drive in, so it's waiting when the key is pressed.
 */
const start: Solution = [{ wait: 0.7 }, { tap: startKey }];
/**
 * Lies below the start key, which ends at -308, so this tap can't press it.
 */
const launch = { tap: [0, -450] } as const;

// Undefined stands for a game that is still open. In the double tap case the pipe would make any
// car lose; in the last case a running clock of 3 seconds would run out within the trial.
test.each<[string, CarLevel, Solution, boolean | undefined]>([
  ['a car over the line wins', road({}), [...start, launch], true],
  ['a pipe in its way loses', road({ pipes: [across] }), [...start, launch], false],
  ['too few cars in time lose', road({ targetNum: 2 }), [...start, launch], false],
  ['a car that still drives in is not launched', road({ targetNum: 2 }), [...start, launch, launch], false],
  ['it is once it waits', road({ targetNum: 2 }), [...start, launch, { wait: 0.7 }, launch], true],
  [
    'the second half of a double tap on that key sends no car',
    road({ pipes: [across], seconds: 9 }),
    [{ wait: 0.7 }, { tap: startKey, times: 2 }],
    undefined,
  ],
  ['before the start key neither cars nor clock run', road({}), [{ wait: 0.7 }, launch], undefined],
])('%s', (_, level, solution, win) => {
  expect(play(level, solution).win).toBe(win);
});

test.each<[string, number, Solution, boolean]>([
  ['a tap on a waiting car', 2, [launch], false],
  ['the second half of a double tap', 2, [{ ...launch, times: 2 }], false],
  ['a tap while the next car drives in', 2, [launch, launch], true],
  ['a tap while the last car that it takes is under way', 1, [launch, launch], false],
])('whether %s is told to wait', (_, targetNum, taps, isTold) => {
  // Stops after a short time, to look for the notice soon after the taps.
  play(road({ targetNum }), [...start, ...taps], 0.1);
  expect(LevelRoot.inst.root.child('notYet') !== undefined).toBe(isTold);
});

// From 200 the pipe goes 100 in the first second and 200 in the next, then halts at 500. A factor
// of 2.5 that wasn't cut to 2 would bring it to 550.
test('pipes change their pace by the second on the clock, in whole numbers', () => {
  const pipes = [{ ...aside, x: 200, path: [900, 150] as const, speed: 100 }];
  play(road({ seconds: 9, pipes, timeVelocityMsg: ['8,2.5', '7,0'] }), start);
  const pipe = stage.root.first(ResponseCPipe)!.node;
  expect(Math.abs(pipe.x - 500)).toBeLessThan(8);
});

test('a pipe that has changed its pace stands still under an open window', () => {
  play(road({ seconds: 9, pipes: [{ ...aside, x: 200, path: [900, 150] }], timeVelocityMsg: ['8,2'] }), start);
  const pipe = stage.root.first(ResponseCPipe)!.node;
  // Still comes first and moving second, which also leaves the shared flag off for later tests.
  const places = [true, false].map((isStill) => {
    LevelRoot.still = isStill;
    const from = pipe.x;
    stage.run(0.2);
    return pipe.x !== from;
  });
  expect(places).toEqual([false, true]);
});

const hammering: Solution = Array.from({ length: 30 }, () => [launch, { wait: 0.37 }]).flat();

test('a blow on a bomb loses', () => {
  // With no nails in the strip, whatever the blind blows hit is a bomb.
  expect(play({ obstacleRatio: '0,4', hitNum: 1, speedArr: ['0,5'] }, hammering).win).toBe(false);
});

test('nails win, at the speed of the last count in the table', () => {
  expect(play({ obstacleRatio: '2,1', hitNum: 4, speedArr: ['0,5', '2,6.5'] }, [{ bot: 1 }], 20).win).toBe(true);
  // The second nail brings the last entry of the table into force, and two more don't change it.
  expect(ResponseChallengeGameLogic2.inst.currSpeed).toBe(6.5);
});

test('the strip never ends and never piles up', () => {
  // Without a tap all nails go by, and that neither wins nor loses.
  expect(play({ obstacleRatio: '3,2', hitNum: 1, speedArr: ['0,30'] }, [], 10).win).toBeUndefined();
  // Three stretches of five items, however far the strip has run.
  expect(stage.root.all(ResponseCNode)).toHaveLength(15);
});

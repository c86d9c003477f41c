/*
 * Plays a small street through the real level and checks when it is won. The cases cover the order
 * of moves, missing lanes, one-way lanes and touches that come too early. Further tests look at
 * the beckoning car, the angles of the cars and the wording of the tips.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { type ParkMasterLevel, parkMasterLevel } from './level';
import { PMCarNode } from './PMCarNode';
import { facing } from './PMPointNode';
import { texts } from './texts';

/**
 * Three places in a row with the upper one empty, so car 1 has to move before car 2 can follow.
 */
const street: ParkMasterLevel = {
  ground: 'meadow',
  warden: [0, 0],
  places: [
    [0, 300],
    [0, 0],
    [0, -300],
  ],
  lanes: ['0-1', '1-2'],
  cars: [0, 1, 2],
  wanted: [1, 2, 0],
};
/**
 * The first tap waits until 0.6 because the input opens at 0.5. A drive of 300 takes about 0.4
 * seconds and settling 0.3, so a pause of 1 is enough, while one of 0.3 falls into the drive.
 */
const taps = (pause: number, ...places: number[]): Solution =>
  places.map((place, i) => ({ tap: street.places[place], at: 0.6 + i * pause }));

function play(change: Partial<ParkMasterLevel>, solution: Solution, seconds = 2) {
  const level = () => parkMasterLevel({ ...street, ...change });
  return tryLevel({ kind: GameTypeDef.ParkMaster, folder: 'parkMaster', level, solution, seconds }).win;
}

// Undefined means that the level was neither won nor lost.
test.each<[string, Partial<ParkMasterLevel>, Solution, boolean | undefined]>([
  ['one car after the other', {}, taps(1, 1, 2), true],
  ['a car without a lane to the empty place', {}, taps(1, 2, 1), undefined],
  ['a touch while a car drives', {}, taps(0.3, 1, 2), undefined],
  ['with a one-way street', { lanes: ['1>0', '1-2'] }, taps(1, 1, 2), true],
  ['against a one-way street', { lanes: ['0>1', '1-2'] }, taps(1, 1, 2), undefined],
  ['any car on a place without colour', { wanted: [1, 0, 0] }, taps(1, 1), true],
  ['there and back and there', {}, taps(1, 1, 0, 1, 2), true],
])('%s', (_name, change, solution, win) => {
  expect(play(change, solution)).toBe(win);
});

test('a touch on the empty place shows which car can come there', () => {
  // The run is kept short so that the car is still enlarged when it is looked at.
  play({}, taps(1, 0), 0.1);
  expect(stage.root.all(PMCarNode).map(({ node }) => node.scaleX > 1)).toEqual([true, false]);
});

test('cars turn to the empty place', () => {
  const around = [
    { x: 1, y: 0 },
    { x: -1, y: 0 },
    { x: 0, y: 1 },
    { x: 0, y: -1 },
  ];
  expect(around.map((car) => facing(car, { x: 0, y: 0 }))).toEqual([180, 360, 270, 90]);
});

test('tips name the order, later ones in short', () => {
  expect(texts(1, 72001).gameTip).toBe('按下列顺序点击，紫车、黄车、红车、蓝车、绿车、紫车。');
  expect(texts(4, 72004).gameTip).toBe('按下列顺序点击，紫、黄、红、蓝、绿、紫。');
});

/*
 * Plays small boards and the stored levels through tryLevel and checks how they end: true is a
 * win, false a loss, undefined neither. Roads are written as digit pairs that car turns into
 * cells. nodeOf looks into the level that was played last, so positions and views have to be read
 * before the next play.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { parkingLevel, tapOnCar } from './level';
import levels from './levels.json';
import { isHastyRound } from './maker';
import { type Car, isBarred, type ParkingLevel } from './town';

const play = (cars: readonly Car[], solution: Solution, seconds = 4) =>
  tryLevel({
    kind: GameTypeDef.ParkingCar,
    folder: 'parkingCar',
    // Number 2 gives index 1, which shows no guiding hand, so the empty solution is enough.
    level: () => parkingLevel({ cars, solution: [] }, 2),
    // A move is a colour, or a colour and a distance: "berry" taps the car, "berry -200" drags
    // from it 200 to the left.
    words(move) {
      const [colour, way] = move.split(' ');
      const { tap } = tapOnCar(colour);
      return [way ? { drag: [tap, [tap[0] + Number(way), tap[1]]] } : { tap }];
    },
    solution,
    seconds,
  }).win;
const car = (colour: Car['colour'], road: string): Car => ({
  colour,
  road: road.split(' ').map(([line, column]) => [Number(line), Number(column)]),
});
const nodeOf = (colour: string) => LevelRoot.inst.levelNode!.find(`town/carRoot/${colour}`)!;

const crossing = [car('berry', '30 34'), car('sky', '22 62')];

test('cars that cross one after the other both park; further taps change nothing', () => {
  expect(play(crossing, ['berry', 'berry', { wait: 1 }, 'berry', 'sky'])).toBe(true);
});

// In the last case the road first leads left, from column 1 to 0, though the place lies to the
// right. A swipe towards the place has to start the car as well.
test.each([
  ['the way it looks', '30 34', 200, true],
  ['back', '30 34', -200, undefined],
  ['to its place', '31 30 50 54', 300, true],
])('a car that is swiped %s', (_, road, way, win) => {
  expect(play([car('berry', road)], [`berry ${way}`])).toBe(win);
});

test('cars that meet on a crossing vanish, and the level is lost', () => {
  expect(play(crossing, ['berry', 'sky'])).toBe(false);
  expect([nodeOf('berry').active, nodeOf('sky').active]).toEqual([false, false]);
});

test('a car that was hit before it left does not drive away from the crash', () => {
  const cars = [car('berry', '30 34'), car('sky', '32 62')];
  // A run without taps shows where sky stands at rest. The position is kept, because the next play
  // builds a new level.
  play(cars, []);
  const { y } = nodeOf('sky');
  expect(play(cars, ['berry', { wait: 0.2 }, 'sky'])).toBe(false);
  expect(nodeOf('sky').y).toBe(y);
});

test('a car looks the way it drives', () => {
  const cars = [car('berry', '04 00 60')];
  // The views come before the tick among the children, so the first active child is the view on
  // show.
  const look = () => [nodeOf('berry').children.find(({ active }) => active)!.name, nodeOf('berry').scaleX];
  play(cars, ['berry'], 0.3);
  expect(look()).toEqual(['heng', 1]);
  play(cars, ['berry'], 1.3);
  expect(look()).toEqual(['down', 1]);
});

test.each(Object.entries(levels as Record<number, ParkingLevel>))(
  'level %s: no two colours may change places',
  (_, level) => {
    const cars = level.solution;
    const colours = [...new Set(cars)];
    for (let i = 1; i < colours.length; i++) {
      // Swaps one pair of neighbours at a time: berry, sky, sun is played as sky, berry, sun and
      // then as berry, sun, sky.
      const order = colours.toSpliced(i - 1, 2, colours[i], colours[i - 1]);
      // A tap sends off one car, so a colour is repeated as often as the solution lists it.
      const solution = order.flatMap((colour) =>
        cars.filter((own) => own === colour).flatMap(() => [colour, { wait: 4 }]),
      );
      expect(play(level.cars, solution)).toBe(false);
    }
  },
);

/**
 * Keeps the levels in which a car's road leads over the start of a later one.
 */
const rounds = Object.entries(levels as Record<number, ParkingLevel>).filter(([, { cars }]) =>
  cars.some((one, i) => isBarred(one, cars.slice(i + 1))),
);
test.each(rounds)('level %s: cars that block each other get away however hasty the taps', (_, { cars }) => {
  expect(isHastyRound(cars)).toBe(true);
});

/*
 * Plays small boards through the real rules and checks how they end. Each board is plain data,
 * draw turns ways into drags, and play builds the level and runs it with them. The outcome is read
 * from the result; speeds, places and animations are read afterwards from RiverGameLogic.inst, so
 * play has to come first in every test that looks there.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Figure, stage } from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { LineHomeLevelConfigJson } from './LineHomeLevelConfig.json';
import { type LineHomeLevel, lineHomeLevel } from './level';
import { RiverGameLogic } from './RiverGameLogic';
import { RiverRouteMove } from './RiverRouteMove';

type Board = Omit<LineHomeLevel, 'ground'>;

/**
 * Gives up after 20 seconds. A round that was neither won nor lost has win undefined.
 */
const play = (board: Board, solution: Solution) =>
  tryLevel({
    kind: GameTypeDef.LineHome,
    folder: 'lineHome',
    level: () => lineHomeLevel({ ground: 'meadow', ...board }, 1),
    solution,
    seconds: 20,
  });
const draw = (...ways: Spot[][]): Solution => ways.map((drag) => ({ drag }));

const alone: Board = { walkers: [{ who: 'cat', at: [0, -300], home: [0, 200] }] };
/** Their straight ways cross in the middle, the cat's after 100 units, the pig's after 300. */
const crossing: Board = {
  walkers: [
    { who: 'cat', at: [-100, 0], home: [300, 0] },
    { who: 'pig', at: [0, -300], home: [0, 200] },
  ],
};
/**
 * The cat's way comes first, so that slice(0, 1) leaves the pig without one.
 */
const across = draw([crossing.walkers[0].at, [300, 0]], [crossing.walkers[1].at, [0, 200]]);
const pond: Board = { ...alone, things: [['pond', 0, -50, 260, 160]] };
const home: Spot[] = [
  [0, -300],
  [0, 200],
];

/** The fingertip of a tap. */
const rolling = (x: number, y: number): Spot[] => [
  [x, y],
  [x + 6, y],
];

/**
 * Goes up and down 150 beside the straight way home, within a sight of 180. Its 19 stretches of 40
 * make 760 units against the cat's 500.
 */
const patrol = Array.from({ length: 20 }, (_, i): Spot => [-150, i % 2 ? 40 : 0]);

/**
 * An expected undefined means that nothing was decided, because somebody still has no way and
 * nobody sets off.
 */
const cases: [name: string, Board, Solution, win: boolean | undefined][] = [
  ['a way home', alone, draw(home), true],
  ['a way to the face in the roof', alone, draw([home[0], [0, 330]]), true],
  ['a way that ends short of home', alone, draw([home[0], [0, 60]]), false],
  ['taps on a walker and beside it', alone, draw(rolling(0, -300), rolling(200, 0)), undefined],
  ['a way home after taps', alone, draw(rolling(0, -300), rolling(200, 0), home), true],
  ['a way through home and beyond', alone, draw([...home, [250, 0]]), false],
  ['somebody has no way yet', crossing, across.slice(0, 1), undefined],
  ['ways that cross', crossing, across, false],
  ['ways that cross on a bridge', { ...crossing, bridges: [[0, 0, 120, 60]] }, across, true],
  ['a forgotten star', { ...alone, stars: [[250, -100]] }, draw(home), false],
  ['a star on the way', { ...alone, stars: [[250, -100]] }, draw([home[0], [250, -100], home[1]]), true],
  ['a star at the very end', { ...alone, stars: [[20, 220]] }, draw(home), true],
  ['a line into a pond', pond, draw(home), false],
  ['a line round a pond', pond, draw([home[0], [220, -150], [220, 40], home[1]]), true],
  [
    'a heap rubbed away',
    { ...alone, things: [['leaves', 0, -50]] },
    [
      {
        drag: [
          [-44, -50],
          [44, -50],
        ],
        times: 10,
        for: 2,
      },
      ...draw(home),
    ],
    true,
  ],
  [
    'its outermost leaves rubbed',
    { ...alone, things: [['leaves', 0, -50]] },
    [
      {
        drag: [
          [-66, -98],
          [66, -98],
        ],
        times: 10,
        for: 2,
      },
      ...draw(home),
    ],
    true,
  ],
  ['a hunter near the way', { ...alone, strangers: [{ who: 'wolf', way: patrol, sight: 180 }] }, draw(home), false],
];

test.each(cases)('%s', (_, board, solution, win) => {
  // toBe also holds undefined to the letter: a lost round would not pass for an open one.
  expect(play(board, solution).win).toBe(win);
});

test('where ways cross, both get there at the same moment', () => {
  play(crossing, across);
  // The cat has 100 units to the crossing and the pig 300, so the cat goes at a third of the
  // speed. At equal speed it would be across long before the pig.
  const [near, far] = RiverGameLogic.inst.startTarget.map(({ node }) => node.get(RiverRouteMove)!.staticSpeed);
  expect([near, far]).toEqual([expect.closeTo(1 / 3, 2), 1]);
});

test('who comes home stands at the door', () => {
  // The line ends 40 beside the door and 20 above it, to show that the cat does not stay where its
  // line stops.
  play(alone, draw([home[0], [40, 220]]));
  stage.run(0.1);
  const [{ node: cat }] = RiverGameLogic.inst.startTarget;
  // Home is at (0, 200), and matchPos of a house adds 2.
  expect([cat.x, cat.y]).toEqual([0, 202]);
});

test('who is home makes way for those who still walk where his line ended', () => {
  // The const assertion keeps the name a literal and the spots pairs, as Walker demands.
  const cat = { who: 'cat', at: [0, -100], home: [0, 0] } as const;
  const pig = { who: 'pig', at: [-300, 150], home: [300, 150] } as const;
  // The cat's line ends at (0, 120), only 30 below the pig's way along y 150. The cat has 220
  // units to go and the pig 300 to that place, so the pig would meet it there if it did not step
  // back to its door.
  expect(play({ walkers: [cat, pig] }, draw([cat.at, [0, 120]], [pig.at, pig.home])).win).toBe(true);
});

test('nobody cheers at home while a star is forgotten', () => {
  // The star lies 250 beside the straight way, so the cat gets home without it.
  play({ ...alone, stars: [[250, -100]] }, draw(home));
  stage.run(0.1);
  expect(RiverGameLogic.inst.startTarget[0].node.first(Figure)?.playing()).toBe('shibai');
});

test('who is run into at home does not cheer either', () => {
  const cat = { who: 'cat', at: [0, -200], home: [0, 0] } as const;
  const pig = { who: 'pig', at: [-300, 100], home: [300, 100] } as const;
  // The cat is home after 180 units. The pig needs about 341 to reach x 0, where its way along y 0
  // leads right through the door.
  play({ walkers: [cat, pig] }, draw([cat.at, [0, -20]], [pig.at, [-200, 0], [200, 0], pig.home]));
  stage.run(0.3);
  const [hit] = RiverGameLogic.inst.startTarget;
  // The first value shows that the cat had arrived before it was hit.
  expect([hit.isToEndPos, hit.node.first(Figure)?.playing()]).toEqual([true, 'zhuangche']);
});

test('the list begins and ends with the right boards', () => {
  const prefabs = LineHomeLevelConfigJson.map(({ prefabId }) => prefabId);
  // The maker files its levels under prefabId, so a number that came twice would lose a board.
  expect([prefabs.length, new Set(prefabs).size]).toEqual([160, 160]);
  // Levels count from 1 and the list from 0.
  expect([1, 42, 160].map((level) => prefabs[level - 1])).toEqual([28446, 28001, 28826]);
});

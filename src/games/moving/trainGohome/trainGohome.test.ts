/*
 * Plays whole levels of the train game through tryLevel with scripted drags and taps, then looks
 * at the verdict, the remark on screen or the level's children. Two lines that cross at the origin
 * make up the boards, with obstacles where a case needs them. The thinning of points and the curve
 * are tested directly, without a level.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { type Line, type TrainLevel, trainLevel } from './level';
import { keptPoints, RailCurve } from './railCurve';
import { TGStart } from './TGStart';

/**
 * Red and blue mirror each other, so their straight rails cross at [0, 0], halfway along both.
 */
const red: Line = { from: [-200, -300], to: [200, 300], cars: 2 };
const blue: Line = { from: [200, -300], to: [-200, 300], cars: 2 };
/**
 * Points in between lengthen the rail, which is how blue lets red pass first.
 */
const straight = ({ from, to }: Line, ...over: Spot[]) => [from, ...over, to];

// The last entry is the expected win; undefined means no verdict within the 8 seconds, as a line
// still lacks its rail. An end 125 units short of the target wins, one at [0, 0], about 361 short,
// loses. The two lorry cases differ only in where the lorry starts.
test.each<[string, Omit<TrainLevel, 'ground'>, Spot[][], boolean | undefined]>([
  ['a rail home', { lines: [red] }, [straight(red)], true],
  ['a rail that ends before the door', { lines: [red] }, [[red.from, [200, 175]]], true],
  ['a rail that ends short', { lines: [red] }, [[red.from, [0, 0]]], false],
  ['a tap is no rail', { lines: [red] }, [[red.from, red.from]], undefined],
  ['a touch beside the station', { lines: [red] }, [[[-100, -200], red.to]], undefined],
  ['a station without a rail', { lines: [red, blue] }, [straight(red)], undefined],
  ['two at the crossing', { lines: [red, blue] }, [straight(red), straight(blue)], false],
  [
    'one after the other',
    { lines: [red, blue] },
    [straight(red), straight(blue, [-50, -450], [-50, -200], [-300, 100])],
    true,
  ],
  [
    'no second rail',
    { lines: [red, blue] },
    [straight(red), straight(red, [-330, 0], [0, 100]), straight(blue)],
    false,
  ],
  [
    "through another's shed",
    { lines: [red, { ...blue, to: [200, -100] }] },
    [straight(red, [0, -100], [200, -100]), [blue.from, [200, -100]]],
    false,
  ],
  ['into a parked wagon', { lines: [red], sidings: [[0, 0, 1]] }, [straight(red)], false],
  ['into a lorry', { lines: [red], roads: [{ y: 0, starts: [-200] }] }, [straight(red)], false],
  ['behind a lorry', { lines: [red], roads: [{ y: 0, starts: [0] }] }, [straight(red)], true],
])('%s', (_name, board, rails, win) => {
  const level = () => trainLevel({ ground: 'meadow', ...board });
  const solution = rails.map((drag) => ({ drag }));
  expect(tryLevel({ kind: GameTypeDef.TrainGohome, folder: 'trainGohome', level, solution, seconds: 8 }).win).toBe(win);
});

test.each([
  ['ends short', [0, 0], true],
  ['leads home', red.to, false],
] as const)('while others wait for theirs, a rail that %s', (_, end, isHopeless) => {
  // Built outside the callback, so that the test holds the instance that was played and can search
  // its children.
  const level = trainLevel({ ground: 'meadow', lines: [red, blue] });
  const solution = [{ drag: [red.from, end] }];
  tryLevel({ kind: GameTypeDef.TrainGohome, folder: 'trainGohome', level: () => level, solution, seconds: 0.1 });
  expect(Boolean(level.child('hopeless'))).toBe(isHopeless);
});

test('a tap on a station asks for a drag', () => {
  const solution = [{ tap: red.from }];
  const level = () => trainLevel({ ground: 'meadow', lines: [red] });
  tryLevel({ kind: GameTypeDef.TrainGohome, folder: 'trainGohome', level, solution, seconds: 0.6 });
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe('拖一拖');
});

test('a rail that a window breaks off vanishes from the screen', () => {
  const level = trainLevel({ ground: 'meadow', lines: [red] });
  // The empty solution merely brings the level onto the stage. The finger is then led by hand,
  // because the drag must stay unfinished, and it needs world coordinates.
  tryLevel({ kind: GameTypeDef.TrainGohome, folder: 'trainGohome', level: () => level, solution: [], seconds: 0.1 });
  const [from, to] = [red.from, red.to].map(([x, y]) => level.toWorld({ x, y }));
  stage.finger().down(from.x, from.y).move(to.x, to.y);
  stage.step();
  const { sprite } = level.first(TGStart)!.graphicSprite;
  // Read before the break-off, to show that the version rises as the line is emptied.
  const { version } = sprite;
  expect(sprite.x.length).toBeGreaterThan(0);
  stage.touches.interrupt();
  stage.step();
  expect([sprite.x.length, sprite.version > version]).toEqual([0, true]);
});

test('near points are dropped, the last is kept, and the curve runs through the middles', () => {
  const kept = keptPoints(
    [0, 5, 25, 30, 50, 52].map((x) => ({ x, y: 0 })),
    20,
  );
  // 5 and 30 lie within 20 of the point kept before them; 52 stays as the end.
  expect(kept.map(({ x }) => x)).toEqual([0, 25, 50, 52]);
  const curve = new RailCurve();
  curve.shape(kept, 50);
  // Two handles give 50 samples each, plus the end. Index 50 opens the second piece, at the middle
  // of 25 and 50.
  expect(curve.points).toHaveLength(101);
  expect(curve.points[50].x).toBe(37.5);
  curve.shape(kept.slice(0, 2), 50);
  // Two points make a straight line along x with normals along y, and the 101 former points are
  // gone.
  expect(curve.normals.map(({ y }) => y)).toEqual([1, 1]);
});

test.each<[string, solution: Solution, word: string | undefined]>([
  ['on its rail', [{ tap: [200, 0] }], '想改就点重来'],
  ['on its station', [{ drag: [[-190, -260], red.to] }], '想改就点重来'],
  ['on a station that waits beside it', [{ drag: [blue.from, [210, 240]] }], undefined],
  ['once the trains are on their way', [{ drag: straight(blue) }, { wait: 0.1 }, { tap: [200, 0] }], undefined],
])('after a rail was drawn, a touch %s', (_, solution, word) => {
  const level = () => trainLevel({ ground: 'meadow', lines: [red, blue] });
  // Red is led through blue's station and then along x = 200, so both [200, 0] and that station
  // lie on its rail.
  const moves = [{ drag: straight(red, [200, -300]) }, ...solution];
  tryLevel({ kind: GameTypeDef.TrainGohome, folder: 'trainGohome', level, solution: moves, seconds: 0.1 });
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

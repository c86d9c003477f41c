/*
 * Plays small yards and real stages and reads the outcome from the dogs that are left, since a dog
 * that runs out leaves `dogMap.dogs`. `play` builds a yard from data and replays move words on it;
 * other tests enter stages of the bundle, or put single components on an empty stage. `logic`
 * looks up the current stage at each call, so a stage has to be running before it or `angles` is
 * used.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { component, Label, node, prefab, stage } from '../../../engine';
import { BodyBox, RigidBody } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import bundle from './bundle';
import { DogHeadDogMap } from './DogHeadDogMap';
import { DogHeadEscapeGameLogic } from './DogHeadEscapeGameLogic';
import { DogHeadEscapeRootLogic } from './DogHeadEscapeRootLogic';
import { DogHeadHexagonalMap } from './DogHeadHexagonalMap';
import { DogHeadMouseJoint } from './DogHeadMouseJoint';
import { cellNode, dogNode, dogRoot, dogStage, dogWords } from './level';
import { type Dog, spacing } from './yard';

const logic = () => LevelRoot.inst.levelNode!.first(DogHeadEscapeGameLogic)!;
const dog = (column: number, row: number, angle: number, length = 1): Dog => ({
  tail: [column, row],
  angle,
  length,
  turn: 0,
});
/**
 * Node angles may be negative; -150 becomes 210 here, so the expected lists can use one form.
 */
const angles = () => logic().dogMap.dogs.map(({ node }) => (Math.round(node.angle) + 360) % 360);

const play = (dogs: Dog[], solution: Solution, holes?: string[]) =>
  tryLevel({
    kind: GameTypeDef.DogHeadEscape,
    folder: 'dogHeadEscape',
    // Stage number 2, because number 1 would lay the tutorial over the board and hold back
    // touches.
    level: () => dogStage({ columns: 5, rows: 7, holes, dogs }, 2),
    root: dogRoot,
    words: dogWords,
    solution: [{ wait: 0.1 }, ...solution],
    seconds: 0.2,
  }).win;

/**
 * The first dog looks up column 2, where the second one's tail lies at row 6. The second looks
 * down to the left and is free to go.
 */
const barred = [dog(2, 1, 90), dog(2, 6, 210)];

// Title, dogs, moves, angles left at the end, holes. Turned by 60, the first dog looks along 150,
// over (1,1) and (0,2) and off the board. A hole at (1,1) takes that landing place away, a dog at
// (1,1) stops the turn, and one at (0,2) bars the run after it.
test.each<[string, Dog[], Solution, number[], string[]?]>([
  ['a dog far ahead bars the way, also beyond a gap', barred, ['0'], [90, 210], ['2,4']],
  ['a turn to a free side lets it run', barred, ['0 60'], [210]],
  ['a small turn falls back', barred, ['0 20'], [90, 210]],
  ['no head lands on a gap', barred, ['0 50'], [90, 210], ['1,1']],
  ['it does not turn through another dog', [...barred, dog(1, 1, 150)], ['0 120'], [90, 210, 150]],
  ['a turn to a barred side stays', [...barred, dog(0, 2, 90)], ['0 60'], [150, 210, 90]],
])('%s', (_, dogs, solution, left, holes) => {
  play(dogs, solution, holes);
  expect(angles()).toEqual(left);
});

// A dog can be touched from 60 units behind its pin to 80 beyond its length: -55 and `spacing` +
// 75 hit, -65 misses.
test.each([
  [-55, 1],
  [spacing + 75, 1],
  [-65, 2],
])('a tap %s units ahead of the pin leaves %s of two dogs', (x, left) => {
  play([dog(2, 1, 90), dog(4, 1, 90)], []);
  touch(logic().dogMap.dogs[0].node, { x, y: 0 });
  expect(angles()).toHaveLength(left);
});

// The extra dogs have their tails on (1,1) and (3,1), the cells next to the first dog's head on
// either side. With no way to turn, no hint to drag is given.
test.each([
  ['could turn', barred, '拖一拖'],
  ['has neighbours on both sides', [...barred, dog(1, 1, 150), dog(3, 1, 30)], undefined],
])('a tap on a barred dog that %s', (_, dogs, word) => {
  play(dogs, ['0']);
  stage.run(0.3);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
  expect(angles()).toEqual(dogs.map(({ angle }) => angle));
});

test('a dog also turns under a thumb that came before the other one had lifted', () => {
  play(barred, []);
  const { node } = logic().dogMap.dogs[0];
  // Both points are taken before the drag, since the node's own axes turn along with the dog.
  // Dividing by 57.3 makes radians of degrees.
  const [from, to] = [0, 60].map((turn) =>
    node.toWorld({ x: spacing * Math.cos(turn / 57.3), y: spacing * Math.sin(turn / 57.3) }),
  );
  const other = stage.finger(0).down(200, 900);
  stage.run(0.1);
  const thumb = stage.finger(1).down(from.x, from.y);
  stage.run(0.1);
  other.up();
  // Ten moves: the rounded sum reaches just under 1 at the tenth, so the thumb gets to the end of
  // its way.
  for (let share = 0.1; share <= 1; share += 0.1) {
    thumb.move(from.x + share * (to.x - from.x), from.y + share * (to.y - from.y));
    stage.step();
  }
  thumb.up();
  stage.run(0.1);
  expect(angles()).toEqual([210]);
});

// The second dog has to leave first, as it bars the first.
test('the stage is won while the last dog still runs', () => {
  expect(play(barred, ['1', '0'])).toBe(true);
});

test('free places are found in either sense of turning', () => {
  play([dog(2, 1, 90), dog(1, 1, 150)], []);
  const { hexMap, dogMap } = logic();
  const [{ node: tail }] = dogMap.dogs;
  // Its own head cell would otherwise count as taken, and 90 could not be found.
  for (const cell of dogMap.dogs[0].ocuppyCells) cell.dog = undefined;
  tail.angle = 100;
  const ring = hexMap.getCanHoldCells(tail, spacing);
  expect(ring).toHaveLength(6);
  // From 100 upwards, 150 is taken by the other dog's tail, so the next free place is 210, written
  // as -150. Downwards it is 90.
  expect(logic().getNearestAngle(dogMap.dogs[0], ring, true)).toBeCloseTo(-150);
  expect(logic().getNearestAngle(dogMap.dogs[0], ring, false)).toBeCloseTo(90);
  // 500 folds to 140. The cell at 150 is taken, which leaves 90 as the nearest.
  expect(hexMap.getNearestEmptyHoldCell(tail, spacing, 500)).toBeCloseTo(90);
});

test('the tutorial takes only a tap on its first dog', () => {
  startedWith(bundle, 'bundleDogHeadEscape', 'dogHeadEscape');
  enter(GameTypeDef.DogHeadEscape);
  const [first, , third] = logic().dogMap.dogs;
  touch(third.node, { x: spacing, y: 0 });
  expect(angles()).toHaveLength(4);
  // The finger also moves a quarter turn round the pin. The first step drops that move, so the dog
  // leaves still facing 90.
  touch(first.node, { x: spacing, y: 0 }, { x: 0, y: -spacing });
  expect([angles().length, Math.round(first.node.angle)]).toEqual([3, 90]);
});

test('tips pass over reversed dogs, and their dog is not reversed', () => {
  const told = startedWith(bundle, 'bundleDogHeadEscape', 'dogHeadEscape');
  enter(GameTypeDef.DogHeadEscape, 2);
  const root = LevelRoot.inst.levelNode!.first(DogHeadEscapeRootLogic)!;
  const { dogs } = logic().dogMap;
  const head = dogs[0].getHeadCell();
  root.onClickReverse();
  touch(dogs[0].node, { x: 90, y: 0 });
  // Reversing puts the pin on the cell where the head was, and the dimmer goes away again.
  expect([dogs[0].holdCell === head, logic().mask.active]).toEqual([true, false]);
  root.onClickTip();
  stage.run(2);
  // The first dog has been reversed, so the tip falls to the second.
  expect(logic().tipDog).toBe(dogs[1]);
  expect(logic().dogRoot.children).toHaveLength(dogs.length + 2);
  expect(dogs[1].holdCell.dog).toBe(dogs[1]);
  root.onClickTip();
  root.onClickReverse();
  touch(dogs[1].node, { x: 90, y: 0 });
  // The second tip is refused, the reverse tool is armed, and then the tip's dog is refused. The
  // tool stays armed for another choice.
  expect(told.slice(-3)).toEqual(['当前提示已生效', '狗头逃脱翻转', '不可翻转提示的狗']);
  expect(logic().isReverse).toBe(true);
});

test('in the lesson a tip and the reverse tool leave its dog a move', () => {
  const told = startedWith(bundle, 'bundleDogHeadEscape', 'dogHeadEscape');
  enter(GameTypeDef.DogHeadEscape);
  const root = LevelRoot.inst.levelNode!.first(DogHeadEscapeRootLogic)!;
  root.onClickTip();
  root.onClickReverse();
  expect(told.at(-1)).toBe('无法翻转');
  const [first, second] = logic().dogMap.dogs;
  // Two of the four dogs leave, one for each step of the lesson, and reversing becomes possible.
  touch(first.node, { x: spacing, y: 0 });
  logic().moveOutDog(second);
  expect([logic().dogMap.dogs.length, logic().canReverse]).toEqual([2, true]);
});

test('a map and its dogs can be made from prefabs', () => {
  stage.reset();
  const map = component(DogHeadHexagonalMap, { cellPrefab: prefab('cell', () => cellNode('meadow')) });
  const datas = [[150, 87, 30, 326]] as const;
  const layer = component(DogHeadDogMap, { prefab: prefab('dog', () => dogNode(dog(0, 0, 90), 0)), datas });
  stage.root.add(node('yard', {}, [node('map', {}, [map]), node('dogs', {}, [layer])]));
  // With a radius of 100 the columns are 150 apart, and an odd one lies half a cell higher: 173.2
  // / 2 = 86.6.
  expect(map.cells[1][0].node).toMatchObject({ x: 150, y: expect.closeTo(86.6) });
  for (const cell of map.cells.flat()) expect(map.getCellByPos(cell.node)).toBe(cell);
  // The last number of the data is 326, and the head sits 20 beyond it. Reading the nodes back
  // must give the same data.
  expect(layer.dogs[0].headNode.x).toBe(346);
  layer.createDataByNodes();
  expect(layer.datas).toEqual(datas);
});

test('a dragged body stops spinning when it is let go', () => {
  stage.reset();
  const joint = component(DogHeadMouseJoint);
  const body = node('body', { x: 300, y: 600 }, [component(RigidBody), component(BodyBox), joint]);
  stage.root.add(body);
  stage.step();
  // Grabbed 40 units off the middle, so that the pull across makes the body spin.
  const { x, y } = body.toWorld({ x: 40, y: 0 });
  const finger = stage.finger().down(x, y);
  stage.step();
  finger.move(x, y + 200);
  stage.run(0.1);
  expect([joint.isDrag, joint.rigidBody.angularVelocity !== 0]).toEqual([true, true]);
  finger.up();
  stage.step();
  expect(joint.rigidBody.angularVelocity).toBe(0);
});

// Both orders of the tools are tried on a dog that is alone in the yard.
test.each([
  ['onClickTip', 'onClickReverse'],
  ['onClickReverse', 'onClickTip'],
] as const)('the last dog still runs after %s and %s', (...tools) => {
  startedWith(bundle, 'bundleDogHeadEscape', 'dogHeadEscape');
  enter(GameTypeDef.DogHeadEscape, 2);
  const { dogMap } = logic();
  const [last, ...others] = dogMap.dogs;
  for (const other of others) logic().moveOutDog(other);
  for (const tool of tools) LevelRoot.inst.levelNode!.first(DogHeadEscapeRootLogic)![tool]();
  touch(last.node, { x: 90, y: 0 });
  expect(dogMap.dogs).toEqual([]);
});

test('the dog of the tip still runs when the last other one was held as the reverse tool was armed', () => {
  startedWith(bundle, 'bundleDogHeadEscape', 'dogHeadEscape');
  enter(GameTypeDef.DogHeadEscape, 2);
  const { dogMap } = logic();
  const root = LevelRoot.inst.levelNode!.first(DogHeadEscapeRootLogic)!;
  root.onClickTip();
  stage.step();
  const [other, ...others] = dogMap.dogs.filter((one) => one !== logic().tipDog);
  // Leaves two dogs: the tip's and the one about to be held.
  for (const one of others) logic().moveOutDog(one);
  const { x, y } = other.node.toWorld({ x: 90, y: 0 });
  const finger = stage.finger().down(x, y);
  stage.step();
  root.onClickReverse();
  stage.step();
  expect(logic().isReverse).toBe(true);
  // Lifting the finger sends the held dog out although the reverse tool was armed meanwhile.
  finger.up();
  stage.step();
  expect(dogMap.dogs).toEqual([logic().tipDog]);
  touch(dogMap.dogs[0].node, { x: 90, y: 0 });
  expect(dogMap.dogs).toEqual([]);
});

/*
 * Plays short solutions on one small board and checks where screws, pins and boards end up. play
 * builds the level and runs the moves; the checks then read the live nodes through the shared
 * ScrewHistory, whose lists give holes, boards and screws by index. Because that object is shared,
 * its lists must be read after play and belong to the latest level.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { touch } from '../../../../../tests/inGame';
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { Label, type Node, stage } from '../../../../engine';
import { RevoluteJoint, RigidBody } from '../../../../engine/physics';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../../kits/makers/trial';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import type { ScrewBoard } from './board';
import { HoleNode } from './HoleNode';
import { screwLevel, screwWords } from './level';
import { ScrewHistory } from './ScrewHistory';
import { ScrewNode } from './ScrewNode';

/** The stem hangs on 0 and 1, the cap on 2 and 3; 4 lies behind the cap, 5 to 7 are free. */
const mushroom: ScrewBoard = {
  picture: 'mushroom',
  holes: [
    [-60, -260],
    [60, -260],
    [-200, 40],
    [200, 40],
    [0, 200],
    [-124, 378],
    [0, 378],
    [124, 378],
  ],
  screws: 4,
  seconds: 60,
  idea: '',
  solution: [],
};

/**
 * The changes replace whole fields of the mushroom, so a case names only what differs.
 */
function play(solution: Solution, changes: Partial<ScrewBoard> = {}, seconds = 0.1) {
  const level = () => screwLevel({ ...mushroom, ...changes }, 3);
  return tryLevel({ kind: GameTypeDef.FunnyScrew, folder: 'funnyScrew', level, solution, words: screwWords, seconds });
}
/**
 * Indexes of the holes that hold a screw, in rising order whatever the order of the moves.
 */
const filled = () => ScrewHistory.holeList.flatMap((hole, i) => (hole.get(HoleNode)!.isWeld ? [i] : []));
/**
 * Indexes of the holes that a board hangs from, in the order of its joints.
 */
const pinsOf = (board: Node) =>
  board.getAll(RevoluteJoint).map(({ other }) => ScrewHistory.holeList.indexOf(other!.node));
const keyed: Partial<ScrewBoard> = { lockedScrew: 2, key: [0, -400] };

// Vitest calls a function returned from beforeEach as a cleanup, and a spy is a function; void
// keeps it from being returned.
beforeEach(() => void vi.spyOn(console, 'log').mockImplementation(() => {}));

// The last column lists the filled holes at the end. Screws start in 0 to 3, so 0>5 leaves 1, 2, 3
// and 5. Taps are in level coordinates, 52 below those of the wall: hole 0 at -260 is tapped at
// -312, and its lifted head, 105 higher, at -207.
test.each<[string, Solution, Partial<ScrewBoard>, number[]]>([
  ['a free hole takes the screw', ['0>5'], {}, [1, 2, 3, 5]],
  ['a hole behind a board does not', ['0>4'], {}, [0, 1, 2, 3]],
  [
    'a tap on the head of a lifted screw puts it back',
    [{ tap: [-60, -312] }, { tap: [-60, -207] }, { tap: [124, 326] }],
    {},
    [0, 1, 2, 3],
  ],
  ['until the board has fallen', ['2>5', '3>6', { wait: 2 }, '0>4'], {}, [1, 4, 5, 6]],
  ['a second screw takes over from the first', ['0>2', { tap: [0, 326] }, { wait: 1 }], {}, [0, 1, 3, 6]],
  ['six taps break the cracked screw', ['0!'], { breakable: 0 }, [1, 2, 3]],
  ['and no other', ['1!'], { breakable: 0 }, [0, 1, 2, 3]],
  ['a locked screw stays', ['2>7'], keyed, [0, 1, 2, 3]],
  ['until a board has hit the key', ['0>5', '1>6', { wait: 2 }, '2>7'], keyed, [3, 5, 6, 7]],
])('%s', (_, solution, changes, holes) => {
  play(solution, changes);
  expect(filled()).toEqual(holes);
});

const to = (from: Spot, hole: Spot): Solution => [{ drag: [from, hole], for: 0.3 }];

// A case without a last column expects no remark at all.
test.each<[string, Solution, Partial<ScrewBoard>, string?]>([
  ['a screw that is dragged to a free hole is sent by a tap', to([-60, -312], [124, 326]), {}, '点一下'],
  ['one that is dragged to a covered hole is not', to([-60, -312], [0, 148]), {}],
  ['a locked screw wants its key', [{ tap: [-200, -12] }], keyed, '板子碰到钥匙，锁就开'],
  ['until the next touch', [{ tap: [-200, -12] }, { tap: [60, -312] }], keyed],
])('%s', (_, solution, changes, word) => {
  play(solution, changes, 0.6);
  // A remark may hang on the level root or on the game logic's node, so both are searched.
  const remark = [LevelRoot.inst.root, ScrewHistory.funnyScrewGameLogic.node].map((node) => node.child('remark'));
  expect(remark.find((one) => one)?.first(Label)?.text).toBe(word);
});

// With 3 empty the cap hangs from 2 alone. The angle shows that it swung, the low angular velocity
// that it settled.
test('a board on one pin swings and comes to rest', () => {
  play(['3>5', { wait: 5 }]);
  const cap = ScrewHistory.boxList[1];
  expect(cap.angle).toBeLessThan(-20);
  expect(Math.abs(cap.get(RigidBody)!.angularVelocity)).toBeLessThan(1);
});

// The number is how many moves to take back. In the second case the final tap only lifts a screw,
// so two undos are enough, and the lifted screw must be down again too.
test.each<[string, Solution, number]>([
  ['in mid-swing', ['3>5'], 1],
  ['after a fall, with another screw lifted', ['3>5', '2>6', { wait: 3 }, { tap: [-60, -312] }], 2],
])('undo puts the board back on its pins %s', (_, solution, moves) => {
  play(solution);
  for (let i = 0; i < moves; i++) ScrewHistory.back();
  stage.run(1);
  const cap = ScrewHistory.boxList[1];
  expect(pinsOf(cap)).toEqual([2, 3]);
  expect(Math.abs(cap.angle)).toBeLessThan(0.5);
  expect(filled()).toEqual([0, 1, 2, 3]);
  expect(ScrewHistory.funnyScrewGameLogic.dropNodeArr).toEqual([]);
  expect(ScrewHistory.screwList.every((screw) => screw.get(ScrewNode)!.initialState.active)).toBe(true);
  // The record of the starting position stays in the list, so nothing is left to undo.
  expect(ScrewHistory.canBack()).toBe(false);
});

// Undo doesn't bring a broken screw back. Even at the starting position the stem hangs from 1
// alone and hole 0 is free.
test.each<[string, Solution]>([
  ['goes', ['0!']],
  ['has gone', ['0!', { wait: 1 }]],
  ['has gone from another hole', ['0>5', '5!', { wait: 1 }]],
  ['has gone, and its hole is taken', ['0!', { wait: 1 }, '2>0', '1>6']],
])('an undo after a screw %s hangs boards from those that are there alone', (_, solution) => {
  play(solution, { breakable: 0 });
  while (ScrewHistory.canBack()) ScrewHistory.back();
  stage.run(1);
  expect(ScrewHistory.boxList.map(pinsOf)).toEqual([[1], [2, 3]]);
  expect(filled()).toEqual([1, 2, 3]);
});

test('a screw in the hole of one that has gone holds through later undos', () => {
  // After these moves 2, 6 and 7 are filled, and the undo returns the last screw to 3.
  play(['1>6', '0!', { wait: 2 }, '3>7'], { breakable: 0 });
  ScrewHistory.back();
  stage.run(2);
  // Touched in pairs: 2 goes to 0, the broken screw's hole, and 3 goes to 7. That fills 0, 6 and
  // 7, and the next undo takes back only the second pair.
  for (const place of [2, 0, 3, 7]) {
    touch(ScrewHistory.holeList[place]);
    stage.run(1);
  }
  expect(filled()).toEqual([0, 6, 7]);
  ScrewHistory.back();
  expect(filled()).toEqual([0, 3, 6]);
});

// The stem is dropped first in both cases, so the cap decides. Moving only 2 leaves it hanging
// from 3.
test.each<[string, Solution, boolean]>([
  ['wins once the last board has fallen', ['2>0', '3>7'], true],
  ['loses while a board hangs', ['2>0'], false],
])('who is out of time %s', (_, solution, wins) => {
  play(['0>5', '1>6', { wait: 2 }, ...solution]);
  const logic = ScrewHistory.funnyScrewGameLogic;
  logic.countDown!.timeCount = -1;
  stage.run(3);
  // isDecided is true either way; isGameOver tells the win from the loss.
  expect([LevelOutcome.isDecided, logic.isGameOver]).toEqual([true, wins]);
});

// The cap falls first, which leaves the stem on the cracked screw in 0 and on 1. Moving 1 to 7
// would clear the board, so the result depends on whether that move still counts.
test.each([
  ['comes too late', 0, false],
  ['counts if time was bought meanwhile', 60, true],
])('a screw that is moved after the time, while another still breaks, %s', (_, seconds, wins) => {
  play(['2>5', '3>6', { wait: 2 }], { breakable: 0 });
  const logic = ScrewHistory.funnyScrewGameLogic;
  const tap = (...places: number[]) => {
    for (const place of places) touch(ScrewHistory.holeList[place]);
  };
  tap(0, 0, 0, 0, 0, 0);
  logic.countDown!.timeCount = -1;
  // One step lets the level notice that time is up before any is added; the other order would
  // never reach the case under test.
  stage.step();
  logic.countDown!.addTime(seconds);
  tap(1, 7);
  stage.run(3);
  expect([LevelOutcome.isDecided, logic.isGameOver]).toEqual([true, wins]);
});

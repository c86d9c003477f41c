/*
 * Plays small boards, and one real level, with scripted fingers and checks how they end. Most
 * boards are the same square pen with one more piece, so a case only states what differs. The
 * table of cases goes through tryLevel and compares the outcome; later tests change the level as
 * it is built, let it run, and then look at the nodes still on the stage. Those tests share that
 * one stage, so its size has to be put back after a change.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node, stage } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { type Board, type Piece, startKey } from './board';
import { GCDoublePoleMouseJoint } from './GCDoublePoleMouseJoint';
import { GCMouseJoint } from './GCMouseJoint';
import { GCMoveObject } from './GCMoveObject';
import { GraphicChallengeGameLogic } from './GraphicChallengeGameLogic';
import { graphicChallengeLevel } from './level';
import levels from './levels.json';

const spots = (...xy: number[]) => xy.flatMap((x, i): Spot[] => (i % 2 ? [] : [[x, xy[i + 1]]]));
/**
 * The last spot is given twice, so the finger rests there before it lets go.
 */
const drag = (...xy: number[]): Move => ({ drag: spots(...xy, ...xy.slice(-2)), for: 1 });
const start: Move = { tap: startKey };

/** A square that is open below, and the piece that closes it from (−150, 0). */
const pen = spots(-150, 0, -150, 300, 150, 300, 150, 0);
const bar = { line: spots(0, 0, 300, 0), grip: spots(-40, -40, 340, -40, 340, 40, -40, 40) };
/**
 * The pen is piece 0 and the tested one piece 1, which is why a heap over it is written as hidden:
 * 1. The values in more come last and can replace the whole list of pieces.
 */
const board = (piece: Omit<Piece, 'line'>, more: Partial<Board> = {}): Board => ({
  ground: 'meadow',
  pen,
  cast: 0,
  prey: [[0, 150]],
  chaser: [250, -400],
  pieces: [
    { kind: 'fixed', at: [0, 0], line: pen },
    { ...bar, ...piece },
  ],
  ...more,
});
const loose = { kind: 'loose', at: [-150, -200] } as const;
/**
 * It lies above the pen, whose top is at 300, so the gap below stays open.
 */
const aside = { kind: 'loose', at: [-150, 380] } as const;
const shut = { kind: 'loose', at: [-150, 0] } as const;
/** Longer than the gap. */
const beam: Piece = { ...loose, ...bar, line: spots(0, 0, 420, 0) };
/**
 * The chaser stands inside the square too, so closing the fence alone does not save the prey.
 */
const disguised: Partial<Board> = { prey: [[-70, 200]], chaser: [60, 90], isDisguised: true };
const rub = drag(0, -200, 60, -200, -60, -200, 60, -200);
/** By its steps alone an eighth of the heap's colour would be left. */
const wipe: Move = { drag: spots(0, -200, 80, -200), for: 0.3 };
const pole = board({ kind: 'pole', at: [50, 0], angle: -90 });
/**
 * An arc about the hinge at (-150, 0): the finger stays 250 away from it, at (27, -177) because
 * 177 both ways is 250 aslant, and so takes the bar from hanging down to level.
 */
const swing = drag(-150, -250, 27, -177, 100, 0);

/**
 * A win of undefined means that nothing was decided within the 6 seconds. With a clearance of 28
 * on either side, gaps below 56 are closed: a bar left at -40 keeps the chaser out, one left at
 * -80 lets it in. The pole that is only turned spans 50 to 350 and leaves the gap open from -150
 * to 50. The long beam laid at 60 crosses both sides of the pen and sticks out by 120 on the
 * right.
 */
const cases: [name: string, Board, Solution, win: boolean | undefined][] = [
  ['closed, but not started', board(loose), [drag(0, -200, 0, 0)], undefined],
  ['a gap too narrow for the chaser', board(loose), [drag(0, -200, 0, -40), start], true],
  ['a gap wide enough', board(loose), [drag(0, -200, 0, -80), start], false],
  ['closed after the start', board(loose), [start, drag(0, -200, 0, 0)], false],
  ['a fence laid on the prey', board(loose), [drag(0, -200, 0, 150), start], false],
  ['a fence laid on the chaser', board(loose), [drag(0, -200, 250, -400), start], false],
  ['open, without a chaser', board(loose, { chaser: undefined }), [start], false],
  [
    'closed without a chaser, though an end sticks out past another fence',
    board(loose, { chaser: undefined, pieces: [{ kind: 'fixed', at: [0, 0], line: pen }, beam] }),
    [drag(0, -200, 0, 60), start],
    true,
  ],
  ['a gate swung shut', board({ kind: 'gate', at: [-150, 0], angle: -90 }), [swing, start], true],
  ['a pole keeps to its rail', pole, [drag(50, 0, -150, -300), swing, start], true],
  ['a pole only turned', pole, [drag(50, -250, 227, -177, 300, 0), start], false],
  ['a helper dropped on the chaser', board(loose, { helper: [-372, -400] }), [drag(-345, -400, 200, -400)], true],
  ['a helper dropped beside the chaser', board(loose, { helper: [-372, -400] }), [drag(-345, -400, 100, -400)], true],
  ['a cage dropped beside the chaser', board(loose, { cage: [-250, -400] }), [drag(-250, -400, 100, -400)], undefined],
  ['a chaser whose way leads over a pit', board(aside, { chaser: [0, -400], trap: [0, -60] }), [start], true],
  ['a chaser that passes by a pit', board(aside, { chaser: [0, -400], trap: [250, -60] }), [start], false],
  ['a chaser in disguise, shut in with its prey', board(shut, disguised), [start], false],
  ['a chaser in disguise, carried out', board(shut, disguised), [drag(60, 90, 300, -300), start], true],
  ['a piece that still lies under its heap', board(loose, { hidden: 1 }), [drag(0, -200, 0, 0), start], false],
  ['a piece that was dug out', board(loose, { hidden: 1 }), [rub, drag(0, -200, 0, 0), start], true],
  ['a piece whose heap is all but rubbed away', board(loose, { hidden: 1 }), [wipe, drag(0, -200, 0, 0), start], true],
  ['a helper dropped elsewhere', board(loose, { helper: [-372, -400] }), [drag(-345, -400, 0, -400)], undefined],
];

test.each(cases)('%s', (_, data, solution, win) => {
  const level = () => graphicChallengeLevel(data, 1);
  const ending = tryLevel({
    kind: GameTypeDef.GraphicChallenge,
    folder: 'graphicChallenge',
    level,
    solution,
    seconds: 6,
  });
  expect([ending.win, ending.fault]).toEqual([win, undefined]);
});

test('in a ring of gates none may stay open', () => {
  const data = (levels as Record<number, Board & { solution: Solution }>)[29034];
  const { solution } = data;
  // The last move is the start and has to stay. Each of the five gates is left out in turn, found
  // by identity, and each time the level must be lost.
  const wins = solution.slice(0, -1).map((gate) => {
    const less = solution.filter((move) => move !== gate);
    const level = () => graphicChallengeLevel(data, 34);
    return tryLevel({ kind: GameTypeDef.GraphicChallenge, folder: 'graphicChallenge', level, solution: less }).win;
  });
  expect(wins).toEqual([false, false, false, false, false]);
});

/**
 * The change is made inside the function that builds the level, so it is in place before play
 * begins. What the run leaves on the stage is there for the caller to look at.
 */
function playChanged(data: Board, change: (level: Node) => void, solution: Solution) {
  const level = () => {
    const made = graphicChallengeLevel(data, 1);
    change(made);
    return made;
  };
  tryLevel({ kind: GameTypeDef.GraphicChallenge, folder: 'graphicChallenge', level, solution, seconds: 1 });
}

test('a piece that is dynamic only under the finger follows it, and then hangs where it was let go', () => {
  const change = (level: Node) => {
    const joint = level.first(GCMouseJoint)!;
    joint.isTouchDynamic = true;
    // With gravity on, a piece that stayed dynamic after the finger let go would sink away from 0.
    Object.assign(joint.node.get(RigidBody)!, { type: 'static', gravityScale: 1 });
  };
  playChanged(board(loose), change, [drag(0, -200, 0, 0)]);
  expect(Math.abs(stage.root.first(GCMouseJoint)!.node.y)).toBeLessThan(5);
});

test.each<[string, Piece['kind'], Solution, string | undefined]>([
  ['that lies apart', 'loose', [{ tap: [0, -200] }], '拖一拖'],
  ['that was shifted a little', 'loose', [drag(0, -200, 6, -200)], undefined],
  ['that was carried to and fro', 'loose', [drag(0, -200, 90, -200, 0, -200)], undefined],
  ['in its place', 'loose', [drag(0, -200, 0, 0), { tap: [0, 0] }], undefined],
  ['that stands open on its hinge', 'gate', [{ tap: [-150, -200] }], '拖一拖'],
])('a tap on a fence %s', (_, kind, solution, word) => {
  playChanged(board(kind === 'gate' ? { kind, at: [-150, 0], angle: -90 } : loose), () => {}, solution);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

const openMarks = () => stage.root.subtree().filter(({ name }) => name === 'open');

test('without a chaser, an end that sticks out past another fence is no open end', () => {
  const apart = { ...loose, ...bar, at: [-150, -350] } as const;
  const data = board(loose, { chaser: undefined, pieces: [{ kind: 'fixed', at: [0, 0], line: pen }, beam, apart] });
  // The beam moves by -60 and 260, so at height 60 it runs from -210 to 210 and sticks out 60 past
  // each side. Only the piece lying apart at -350 may then have its two ends marked.
  const across = drag(0, -200, -60, 60);
  playChanged(data, () => {}, [across, { tap: [-60, 60] }]);
  expect(LevelRoot.inst.root.child('remark')).toBeUndefined();
  playChanged(data, () => {}, [across, start]);
  expect(openMarks().map(({ y }) => y)).toEqual([-350, -350]);
});

test('marks on a turned fence stand upright', () => {
  playChanged(board({ kind: 'gate', at: [-150, 0], angle: -45 }, { chaser: undefined }), () => {}, [start]);
  const ticks = stage.root.subtree().filter((one) => one.name === 'tie' && one.active && one.parent!.name === 'gate');
  // A mark is level when the point one unit to its right lies at the same height in the world,
  // whatever its parents are turned by.
  const isLevel = (mark: Node) => Math.abs(mark.toWorld({ x: 1, y: 0 }).y - mark.worldPlace.y) < 0.001;
  expect([openMarks().map(isLevel), ticks.map(isLevel)]).toEqual([[true, true], [true]]);
});

const tilted = { kind: 'pole', at: [150, 0], angle: -90 } as const;

test.each([
  ['a piece under the start key', board(loose), [drag(0, -200, 60, -560), drag(60, -502, 0, 0)]],
  ['a piece under the keys below it', board(loose), [drag(0, -200, 100, -960), drag(100, -846, 0, 0)]],
  ['a pole off the screen', board(tilted), [drag(110, 0, 375, 0), drag(351, 0, -190, 0), swing]],
] as const)('%s comes back as far as a finger needs', (_, data, moves) => {
  // Half of 2000 is 1000, so the drag to y = -960 still ends on the screen; at 1334 the edge would
  // be at -667.
  stage.resize(750, 2000);
  const level = () => graphicChallengeLevel(data, 1);
  const solution = [...moves, start];
  const run = { kind: GameTypeDef.GraphicChallenge, folder: 'graphicChallenge', level, solution, seconds: 6 };
  const { win } = tryLevel(run);
  // Put back before the check, so that a failed one does not leave later tests with the tall
  // stage.
  stage.resize(750, 1334);
  expect(win).toBe(true);
});

test('a slanted handle slides on its line through the origin of the world', () => {
  const handle = (level: Node) => level.all(GCDoublePoleMouseJoint).find(({ moveDir }) => moveDir.y)!;
  const change = (level: Node) => {
    handle(level).moveDir = { x: 1, y: 1 };
  };
  playChanged(pole, change, [drag(50, 0, 200, -100)]);
  const { x, y } = handle(stage.root).node.worldPlace;
  // A precision of -1 allows a difference below 5. On a stage of 750 by 1334 the finger ends at
  // (575, 567), and the nearest place on the line is (571, 571); the next check makes sure that
  // the handle moved at all.
  expect(x).toBeCloseTo(y, -1);
  expect(x).toBeGreaterThan(stage.width / 2 + 100);
});

const place = (x: number, y: number) => [stage.width / 2 + x, stage.height / 2 + y] as const;

test('a helper that is held over the chaser at the loss closes no fence', () => {
  playChanged(board(loose, { helper: [-372, -400] }), () => {}, [start]);
  const finger = stage.finger().down(...place(-345, -400));
  // The finger follows the chaser step by step, so the helper is over it at the moment of the
  // loss. The limit of 300 ends the loop even if nothing is decided.
  for (let i = 0; i < 300 && !LevelOutcome.isDecided; i++) {
    const { x, y } = stage.root.first(GCMoveObject)!.node.worldPlace;
    finger.move(x, y);
    stage.step();
  }
  finger.up();
  stage.run(0.1);
  expect(stage.root.first(GraphicChallengeGameLogic)!.zhalanNode!.active).toBe(false);
});

test('a helper wins at once, and leaps to the chaser from where it was dropped', () => {
  playChanged(board(loose, { helper: [-372, -400] }), () => {}, []);
  stage
    .finger()
    .down(...place(-345, -400))
    .move(...place(100, -400))
    .up();
  stage.step();
  const looks = () =>
    stage.root
      .subtree()
      .find(({ name }) => name === 'helper')!
      .child('farmer')!.worldPlace.x;
  // The finger took the helper 27 to the right of its middle, at -345 instead of -372, so letting
  // go at 100 leaves it at 73. The leap then ends at 130, which is 120 short of the chaser at 250.
  expect([LevelOutcome.isDecided, looks()]).toEqual([true, place(73, 0)[0]]);
  stage.run(0.2);
  expect(looks()).toBe(place(130, 0)[0]);
});

test('a window that opens over a helper on the chaser decides nothing; letting go there does', () => {
  playChanged(board(loose, { helper: [-372, -400] }), () => {}, []);
  stage
    .finger()
    .down(...place(-345, -400))
    .move(...place(200, -400));
  stage.step();
  // Ends the touch without a drop, although the helper is already near enough to the chaser; the
  // second finger finds it still lying there.
  stage.touches.interrupt();
  stage.step();
  expect(LevelOutcome.isDecided).toBe(false);
  stage
    .finger()
    .down(...place(200, -400))
    .up();
  stage.step();
  expect(LevelOutcome.isDecided).toBe(true);
});

/*
 * Plays whole levels on one small board and checks how they end and where the blocks come to rest.
 * Most tests go through play, which builds the board with some changes, lets tryLevel carry out
 * the moves and returns the ending with the blocks and the ghost. Tests that need a finger at a
 * certain moment call play with no moves and then drive the stage by hand, step by step. They rely
 * on the level staying on the stage after play returns.
 */
import { expect, test } from 'vitest';
import { touch } from '../../../../tests/inGame';
import { white } from '../../../art/drawing/palette';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Figure, Label, type Node, type Point, stage } from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution } from '../../../kits/replay/solution';
import { BBPMoveNodeLogic } from './BBPMoveNodeLogic';
import { BBPRoleNodeLogic } from './BBPRoleNodeLogic';
import { BuildBlockPaveGameLogic } from './BuildBlockPaveGameLogic';
import { buildBlockPaveLevel, startWord } from './level';
import type { Block, PaveLevel } from './things';

/**
 * Takes half the width and half the height: the default is a bar of 144 by 72, two cells long and
 * one high, with its corners anticlockwise from the bottom left.
 */
const bar = (at: Spot, w = 72, h = 36): Block => ({
  outline: [-w, -h, w, -h, w, h, -w, h],
  studs: [0, 0],
  at,
  turns: true,
});
/** A gap of two cells by two, a bar that lies, and one that stands. */
const board: PaveLevel = {
  place: 1,
  land: [-620, 240, -108, 240, -108, 96, 36, 96, 36, 240, 620, 240],
  road: Array(8).fill(240),
  pools: [[-108, 36, 214]],
  blocks: [bar([-150, -280]), bar([150, -280], 36, 72)],
  from: [-314, 240],
  to: [314, 240],
};
/**
 * One column wide, from -36 to 36, and as deep as the gap of the board.
 */
const narrow: Partial<PaveLevel> = {
  land: [-620, 240, -36, 240, -36, 96, 36, 96, 36, 240, 620, 240],
  pools: [[-36, 36, 214]],
};
const drag = (...spots: Spot[]): Move => ({ drag: spots, for: 0.2 });
const turn = (...tap: Spot): Move => ({ tap, times: 2 });
const [lying, standing] = board.blocks.map(({ at }) => at);
/**
 * Aims a little beside the slots on purpose, so that the snap has work to do. The gap runs from
 * -108 to 36 and from 96 to 240, so a lying bar belongs at (-36, 204) or (-36, 132).
 */
const [top, bottom]: Spot[] = [
  [-30, 200],
  [-30, 125],
];

function play(solution: Solution, more: Partial<PaveLevel> = {}, moveAnim_1 = '') {
  const root = buildBlockPaveLevel({ ...board, ...more });
  const blocks = root.all(BBPMoveNodeLogic).map(({ node }) => node);
  // Set before the level is tried, since the walker looks at it when it sets off.
  root.first(BBPRoleNodeLogic)!.moveAnim_1 = moveAnim_1;
  const trial = { kind: GameTypeDef.BuildBlockPave, folder: 'buildBlockPave', words: startWord, seconds: 12 };
  const ending = tryLevel({ ...trial, level: () => root, solution });
  return { ...ending, blocks, ghost: root.child('youlingSpine')!.active };
}

/**
 * The standing bar is turned first, so that it lies and fills the lower row; the other then rests
 * on it.
 */
const stacked = [turn(...standing), drag(standing, bottom), drag(lying, top), 'start'];

// Without a block the walker falls into the gap, which shows as the ghost. In the turning cases
// nothing is laid either: the one who turns wins by going round the screen, the one who does not
// turn falls.
test.each<[string, Solution, Partial<PaveLevel>, string]>([
  ['a screwed block needs no base', [drag(lying, top), 'start'], {}, 'win'],
  ['a falling one does', [drag(lying, top), 'start'], { falls: true }, 'ghost'],
  ['and holds with it', stacked, { falls: true }, 'win'],
  ['nobody strides over a hole of one column', ['start'], narrow, 'ghost'],
  ['blocks are out of reach after the start', ['start', drag(lying, top)], {}, 'ghost'],
  ['a block in the way uses the time up', [drag(standing, [-180, 320]), 'start'], {}, 'time'],
  ['a nest stings', stacked, { falls: true, nest: [150, 345] }, 'ghost'],
  ['only some walkers can be carried', [drag([-314, 300], [314, 300]), 'start'], {}, 'ghost'],
  ['a long swipe to the right turns nobody', [drag([-314, 300], [-164, 300]), 'start'], { trick: 'turn' }, 'ghost'],
  ['a tap does, and a second does not turn back', [turn(-314, 300), 'start'], { trick: 'turn' }, 'win'],
])('%s', (_, solution, more, outcome) => {
  const { win, ghost } = play(solution, more);
  // A round that has not ended gives true here, which equals none of the words, so it fails and
  // does not pass for a loss.
  expect(win === undefined || (win ? 'win' : ghost ? 'ghost' : 'time')).toBe(outcome);
});

// Poses are x, y and angle of the second block, whose home is (150, -280). Standing, it is 72 by
// 144, so the left column of the gap holds it at (-108 + 36, 96 + 72) = (-72, 168).
test.each<[string, Solution, number[]]>([
  ['it snaps into a slot', [drag(standing, [-64, 160])], [-72, 168, 0]],
  ['it goes back from the ground', [drag(standing, [200, 150])], [150, -280, 0]],
  ['a snap is no place to go back to', [drag(standing, [-64, 160]), drag([-72, 168], [200, 150])], [150, -280, 0]],
  ['it does not snap into another block', [drag(lying, bottom), drag(standing, [-64, 160])], [150, -280, 0]],
  [
    'it finds the place taken to which another is on its way back',
    [drag(lying, [200, 150]), { drag: [standing, [-90, -290]], for: 0.05, at: 0 }],
    [150, -280, 0],
  ],
  ['let go under a key it comes back', [drag(standing, [150, -640])], [150, -513, 0]],
  ['it has no room to turn in the gap', [drag(standing, [-64, 160]), turn(-72, 168)], [-72, 168, 0]],
  ['slow taps do not turn it', [{ tap: standing }, { wait: 0.4 }, { tap: standing }], [150, -280, 0]],
  ['quick ones do', [turn(...standing)], [150, -280, 90]],
])('a block: %s', (_, solution, pose) => {
  const { x, y, angle } = play(solution).blocks[1];
  // Rounded, so that tiny remainders of a tween or a snap do not matter.
  expect([x, y, angle].map(Math.round)).toEqual(pose);
});

test('a block that is left over tips no farther than to the frame of the tray', () => {
  // Stands on a single corner at x = -40, while its centre of mass lies at about -13. Once it is
  // let loose it therefore tips to the right, towards the frame.
  const wedge: Block = { outline: [-40, -72, 60, 72, -60, 72], studs: [0, 40], at: [265, -400] };
  const { blocks } = play(['start', { wait: 3 }], { falls: true, blocks: [wedge] });
  const [block] = blocks;
  const corners = block.get(BBPMoveNodeLogic)!.outline.points.map((point) => block.toWorld(point));
  const frame = stage.root.first(BuildBlockPaveGameLogic)!.node.child('tray')!.worldBox();
  expect(Math.max(...corners.map(({ x }) => x))).toBeLessThan(frame.x + frame.width - 10);
});

test('a block that was in the way under a key is white again once it has come back', () => {
  // Lies exactly where the other is let go, which makes that one blush. It comes first in the
  // list, so the dragged block stays number 1.
  const below = bar([150, -640]);
  const { blocks } = play([drag(standing, [150, -640])], { blocks: [below, board.blocks[1]] });
  expect([blocks[1].y, blocks[1].color]).toEqual([expect.closeTo(-513), white]);
});

test.each([
  ['a tap where it has room to turn', [], 1, '双击'],
  ['a tap in the gap', [drag(standing, [-64, 160])], 1, '拖一拖'],
  ['a double tap in the gap', [drag(standing, [-64, 160])], 2, '拖一拖'],
] as const)('%s says what the block wants', (_, before, taps, word) => {
  // The pause lets the block settle and keeps the following taps apart from the drag.
  const { blocks } = play([...before, { wait: 0.5 }]);
  for (let i = 0; i < taps; i++) touch(blocks[1]);
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('the walk waits for a motion of setting off', () => {
  const solution = [drag(lying, top), 'start'];
  const late = play(solution, {}, 'shengli');
  expect(late.win).toBe(true);
  // Both rounds use the same moves, so the difference comes from the motion played before the
  // walk.
  expect(late.seconds).toBeGreaterThan(play(solution).seconds + 0.2);
});

test('a window that opens over a finger on the walker turns nobody', () => {
  play([], { trick: 'turn' });
  const { node } = stage.root.first(BBPRoleNodeLogic)!;
  const { x, y } = node.toWorld({ x: 0, y: 60 });
  stage.finger().down(x, y);
  stage.step();
  // Ends the touch without the finger being lifted. A plain release at this spot would have
  // counted as a tap and turned the walker.
  stage.touches.interrupt();
  stage.step();
  expect(node.scaleX).toBeGreaterThan(0);
});

test.each<[string, Partial<PaveLevel>, (level: Node) => Node]>([
  ['a block', {}, (level) => level.first(BBPMoveNodeLogic)!.node],
  ['the title', { trick: 'title', gap: [0, 0] }, (level) => level.child('title')!],
])('%s that is held over the keys as a call comes can be taken again', (_, more, find) => {
  play([], more);
  const { node: level } = stage.root.first(BuildBlockPaveGameLogic)!;
  const piece = find(level);
  const { x, y } = piece.worldPlace;
  stage
    .finger()
    .down(x, y)
    .move(x, stage.bottom + 20);
  stage.step();
  // Held, the piece stays within reach of the finger near the lower edge; after the interruption
  // it must have risen well above that.
  expect(piece.worldPlace.y).toBeLessThan(stage.bottom + 100);
  stage.touches.interrupt();
  stage.run(0.5);
  expect(piece.worldPlace.y).toBeGreaterThan(stage.bottom + 150);
});

test('a refused block that is caught on its way home stays under the finger, and goes on when it is only tapped', () => {
  const { blocks } = play([], {});
  const [block] = blocks;
  const { x: homeX, y: homeY } = block;
  const at = (x: number, y: number) => stage.root.first(BuildBlockPaveGameLogic)!.node.toWorld({ x, y });
  // Presses at the first point and moves to the others, with a step after each so that every one
  // is noticed. The finger is returned still down.
  const carry = (...way: Point[]) => {
    const finger = stage.finger();
    for (const [i, { x, y }] of way.entries()) {
      if (i) finger.move(x, y);
      else finger.down(x, y);
      stage.step();
    }
    return finger;
  };
  // The point (200, 150) lies inside the ground, so the block is refused and sets off for home.
  carry(at(homeX, homeY), at(200, 150)).up();
  stage.run(0.1);
  const caught = { x: block.x, y: block.y };
  // Makes sure that the block is still on its way, or the catch that follows would prove nothing.
  expect(Math.hypot(caught.x - homeX, caught.y - homeY)).toBeGreaterThan(50);
  const finger = carry(block.worldPlace);
  stage.run(0.3);
  // A precision of -1.2 allows a difference of 10 to the power 1.2, halved, which is about 8. The
  // block may shift a little under the finger but not travel on.
  expect([block.x, block.y]).toEqual([expect.closeTo(caught.x, -1.2), expect.closeTo(caught.y, -1.2)]);
  finger.up();
  stage.run(1);
  expect([block.x, block.y]).toEqual([homeX, homeY]);
});

// The walk begins 0.3 s after the start: 0.1 s turns him while he still waits, with a lean and an
// arrow that must go again, and 0.6 s turns him in the middle of the walk.
test.each([0.1, 0.6])('who is turned %s s after the start walks upright and without an arrow', (wait) => {
  play([], { trick: 'turn' });
  const logic = stage.root.first(BuildBlockPaveGameLogic)!;
  const { node } = logic.node.first(BBPRoleNodeLogic)!;
  touch(logic.btnStart);
  stage.run(wait);
  touch(node, { x: 0, y: 60 });
  stage.run(0.6);
  const { angle } = node.first(Figure)!.node;
  expect([node.scaleX, angle, node.child('heading')]).toEqual([-1, 0, undefined]);
});

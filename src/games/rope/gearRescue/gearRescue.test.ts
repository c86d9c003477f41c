/*
 * Plays levels through tryLevel and checks whether they are won, or which remark stands on the
 * screen. Solutions are mostly words such as "hook 0 0", which gearWords turns into touches; raw
 * points serve where a place must be exact. A test that looks into the level afterwards builds it
 * beforehand and hands over that same object, so it can go on stepping the stage and read the
 * nodes.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot, Touch } from '../../../kits/replay/solution';
import { wayIntoReach } from '../../../kits/screen/playArea';
import { GRRopeNode } from './GRRopeNode';
import { type GearLevel, gearLevel, type Rope } from './level';
import levels from './levels.json';
import { gearWords } from './words';

/**
 * The raw drags below begin at these two places: the nut at (-250, 140), the hook at (-200, 0).
 */
const rope = (length: number): Rope => ['nut', length, [-250, 140], [-200, 0]];
/**
 * A second rope with a ring at the top: "hook 1 0" hangs the stone on it, and "join 0 1" brings
 * the first rope's hook to its ring.
 */
const piece: Rope = ['ring', 120, [220, 200], [220, 20]];
/**
 * The catch lets the stone loose, so without a hook on it beforehand this loses the level.
 */
const lift = ['wait 0 0', 'nut 0 0 0'];
/** "hasty …": the same, but the finger is gone before the connector has caught up with it. */
const words = (move: string): Solution => {
  // Shortens each step to 0.2 seconds, which takes for granted that the words after "hasty" give
  // nothing but drags.
  const slow = gearWords(move.replace('hasty ', ''));
  return move.startsWith('hasty ') ? slow.map((one) => ({ ...(one as { drag: Spot[] }), for: 0.2 })) : slow;
};

// An undefined win means that nothing was decided in the time given: on the rope of 130 the nut
// never meets the magnet, so the stone is not even let loose.
test.each<[string, Rope[], Solution, win: boolean | undefined]>([
  ['a hooked stone is lifted', [rope(375)], ['hook 0 0', ...lift], true],
  ['a stone without a hook falls', [rope(375)], lift, false],
  ['a slack rope does not hold it', [rope(520)], ['hook 0 0', ...lift], false],
  ['a short rope does not reach the magnet', [rope(130)], ['hook 0 0', ...lift], undefined],
  ['two joined ropes carry it', [rope(130), piece], ['hook 1 0', 'join 0 1', ...lift], true],
  ['so they do after hasty moves', [rope(130), piece], ['hasty hook 1 0', 'hasty join 0 1', ...lift], true],
  ['a touch on the hook lets the stone go', [rope(375)], ['hook 0 0', { tap: [0, -128] }, ...lift], false],
  [
    'a hook hurts',
    [rope(375)],
    [
      {
        drag: [
          [-200, 0],
          [-200, -430],
          [0, -430],
          [0, -430],
        ],
        for: 3,
      },
    ],
    false,
  ],
])('%s', (_, ropes, solution, win) => {
  const level = () => gearLevel({ gears: [[0, 360]], stones: [0], ropes }, 1);
  const trial = { kind: GameTypeDef.GearRescue, folder: 'gearRescue', level, words, solution, seconds: 10 };
  expect(tryLevel(trial).win).toBe(win);
});

// The two ways differ in the connector: a lifted finger sends it on to a goal within reach, while
// a broken touch stops it and leaves the rest to keepInReach.
test.each(['lifted', 'broken off'])('a hook comes back into reach when the finger is %s under a key', (how) => {
  const level = gearLevel({ gears: [[0, 360]], stones: [0], ropes: [rope(900)] }, 1);
  const trial = { kind: GameTypeDef.GearRescue, folder: 'gearRescue', level: () => level, solution: [], seconds: 0.1 };
  tryLevel(trial);
  const hook = level.first(GRRopeNode)!.startNode_2.node;
  const finger = stage.finger().down(hook.worldPlace.x, hook.worldPlace.y);
  stage.step();
  finger.move(40, stage.height - 40);
  stage.run(2);
  // Makes sure that the hook really did hang under the keys; otherwise the check at the end would
  // prove nothing.
  expect(hook.worldPlace.y).toBeGreaterThan(stage.height - 60);
  if (how === 'lifted') finger.up();
  else stage.touches.interrupt();
  stage.run(1);
  const way = wayIntoReach(hook.worldPlace);
  // What wayIntoReach returns is the way still to go, so it must be almost nothing by now.
  expect(Math.hypot(way.x, way.y)).toBeLessThan(10);
});

test('a fingertip that rolls beside the middle of a hook moves nothing', () => {
  const level = gearLevel({ gears: [[0, 360]], stones: [0], ropes: [rope(900)] }, 1);
  tryLevel({ kind: GameTypeDef.GearRescue, folder: 'gearRescue', level: () => level, solution: [], seconds: 0.5 });
  const { worldPlace } = level.first(GRRopeNode)!.startNode_2.node;
  const finger = stage.finger().down(worldPlace.x + 25, worldPlace.y);
  stage.step();
  // A roll of 8 is still a tap. Were it taken for a drag, the hook would set out for a point 33
  // from its middle and leave the 2 allowed below.
  finger.move(worldPlace.x + 33, worldPlace.y);
  stage.run(0.3);
  finger.up();
  stage.run(0.7);
  const now = level.first(GRRopeNode)!.startNode_2.node.worldPlace;
  expect(Math.hypot(now.x - worldPlace.x, now.y - worldPlace.y)).toBeLessThan(2);
});

// Both cases lose the level, but only a sharp collider on a connector makes the figure put up the
// remark.
test.each<[string, Solution, boolean]>([
  ['hook', [{ drag: [[-200, 0], [-200, -430], [0, -430], [0, -430]], for: 3 }], true], // biome-ignore format: one way
  ['stone', lift, false],
])('whether a %s was what hurt the figure is told while the loss is shown', (_, solution, isTold) => {
  const level = gearLevel({ gears: [[0, 360]], stones: [0], ropes: [rope(375)] }, 1);
  const trial = { kind: GameTypeDef.GearRescue, folder: 'gearRescue', level: () => level, words, solution };
  expect(tryLevel(trial).win).toBe(false);
  stage.run(1.8);
  // Without a remark the left side is undefined and the comparison false, so one line serves both
  // cases.
  expect(level.child('remark')?.first(Label)?.text === '钩子会扎到小伙伴').toBe(isTold);
});

// The gear's middle is at 360, so the nut is dropped 85 below it in the first case and 145 in the
// second. Only on the magnet's way is the player told to take it away.
test.each([
  ['on', 275, '快拿开，先钩石头'],
  ['beside', 215, '先钩住石头'],
])('a nut dropped %s the way of the magnet while a stone is loose', (_, y, words) => {
  const level = gearLevel({ gears: [[0, 360]], stones: [0], ropes: [rope(900)] }, 1);
  const solution: Solution = [{ wait: 0.5 }, { drag: [[-250, 140], [0, y], [0, y]], for: 0.5 }]; // biome-ignore format: one way
  tryLevel({ kind: GameTypeDef.GearRescue, folder: 'gearRescue', level: () => level, solution, seconds: 0.1 });
  expect(level.child('remark')?.first(Label)?.text).toBe(words);
});

// Just the remark that stands after the last move is compared. The two rows of level 7 show why
// the order matters: the first nut hears that the other must be placed too, and once that is done
// the second hears that the magnet is to be awaited.
test.each<[level: number, moves: string, word: string]>([
  [1, 'hook 0 0, nut 0 0 0', '等磁铁转过来'],
  [1, 'hook 0 0, hasty nut 0 0 0', '等磁铁转过来'],
  [2, 'hook 1 0, nut 0 0 0', '快拿开，这根绳没连着石头'],
  [2, 'hook 0 0, nut 0 0 0', '快拿开，绳子拉不紧'],
  [3, 'hook 1 0, nut 0 0 0', '快拿开，先接好绳子'],
  [6, 'join 0 2, hook 1 0, wait 0 0, nut 0 0 0', '快拿开，这根绳没连着石头'],
  [7, 'hook 0 0, hook 1 1, wait 0 0, nut 0 0 0', '把另一个螺母也停好'],
  [7, 'hook 0 0, hook 1 1, wait 0 0, nut 0 0 0, nut 1 1 1', '等磁铁转过来'],
  [8, 'hook 2 0, join 1 2, join 0 1, wait 0 0, nut 0 0 0', '等磁铁转过来'],
  [9, 'hook 0 0, hook 2 1, wait 0 0, nut 0 0 0', '快拿开，先接好绳子'],
  [10, 'hook 2 1, hook 1 0, wait 0 0, nut 2 1 1', '快拿开，绳子拉不紧'],
  [10, 'hook 2 1, hook 1 0, wait 0 0, nut 2 1 1, nut 1 0 0', '另一根绳子拉不紧'],
])('in level %i, after %s, a nut hears %s', (number, moves, word) => {
  // The boards are keyed by their full number, so level 7 is read from 210307.
  const board = (levels as unknown as Record<string, GearLevel>)[210300 + number];
  const level = gearLevel(board, number);
  const solution = moves.split(', ');
  tryLevel({ kind: GameTypeDef.GearRescue, folder: 'gearRescue', level: () => level, words, solution, seconds: 0.1 });
  expect(level.child('remark')?.first(Label)?.text).toBe(word);
});

test('a nut that is flung at the middle of a gear hears of the place to which its rope lets it come', () => {
  const level = gearLevel({ gears: [[0, 360]], stones: [0], ropes: [rope(375)] }, 1);
  // The finger ends on the gear's middle, but the hooked stone holds the rope. The advice has to
  // go by where the rope stops the nut, not by where the finger was lifted.
  const solution: Solution = ['hook 0 0', { drag: [[-250, 140], [0, 360]], for: 0.2 }]; // biome-ignore format: one way
  tryLevel({ kind: GameTypeDef.GearRescue, folder: 'gearRescue', level: () => level, words, solution, seconds: 0.1 });
  expect(level.child('remark')?.first(Label)?.text).toBe('等磁铁转过来');
});

test.each([
  ['reaches it', 375, '放到磁铁经过的地方'],
  ['ends before it', 205, undefined],
])('a nut that hangs away from its gear, on a rope that %s', (_, length, words) => {
  const level = gearLevel({ gears: [[0, 360]], stones: [0], ropes: [rope(length)] }, 1);
  // This point is 140 across and 62 down from the gear's middle, about 153 away. The longer rope
  // gets a hint to use the magnet's path; the one of 205 gets no remark.
  const solution: Solution = ['hook 0 0', { drag: [[-250, 140], [140, 298]], for: 0.2 }]; // biome-ignore format: one way
  const trial = { kind: GameTypeDef.GearRescue, folder: 'gearRescue', level: () => level, words: gearWords, solution };
  tryLevel({ ...trial, seconds: 0.1 });
  expect(level.child('remark')?.first(Label)?.text).toBe(words);
});

test.each([7, 10, 12])('level %i is won by who thinks for two seconds between its two nuts', (number) => {
  const board = (levels as unknown as Record<string, GearLevel & { solution: string[] }>)[210300 + number];
  // The last two steps of a stored solution are its nuts; they are taken off and put back with
  // pauses around them.
  const [first, second] = board.solution.slice(-2);
  // The first one comes when the magnet is halfway up.
  const solution = [...board.solution.slice(0, -2), { wait: 1.3 }, first, { wait: 2 }, second];
  const level = () => gearLevel(board, number);
  expect(tryLevel({ kind: GameTypeDef.GearRescue, folder: 'gearRescue', level, words, solution }).win).toBe(true);
});

// Fast drags leave the connectors behind the finger, so these levels depend on the glide after it
// is lifted.
test.each([
  [9, 0.2],
  [9, 0.35],
  [12, 0.2],
  [12, 0.35],
])('level %i is won by who drags everything in %f seconds', (number, seconds) => {
  const board = (levels as unknown as Record<string, GearLevel & { solution: string[] }>)[210300 + number];
  const { solution } = board;
  const level = () => gearLevel(board, number);
  // Keeps the path of each touch and replaces only its time.
  const instead = (touch: Touch) => ({ ...touch, for: seconds });
  const trial = { kind: GameTypeDef.GearRescue, folder: 'gearRescue', level, words: gearWords, solution, instead };
  expect(tryLevel(trial).win).toBe(true);
});

// The first catch makes both stones dynamic, so the second one pulls at a nut that no magnet holds
// yet. That nut must stay where it was put until its own magnet comes round.
test('a stone that the first catch has let loose pulls no waiting nut off its place', () => {
  const board = (levels as unknown as Record<string, GearLevel>)[210307];
  // Not where the rope is tightest, but beside the gear's middle.
  const beside: Solution = [{ drag: [[290, 140], [255, 350], [255, 350]], for: 1 }]; // biome-ignore format: one way
  const solution = ['hook 0 0', 'hook 1 1', 'wait 0 0', 'nut 0 0 0', ...beside];
  const level = () => gearLevel(board, 7);
  const trial = { kind: GameTypeDef.GearRescue, folder: 'gearRescue', level, words: gearWords, solution };
  expect(tryLevel(trial).win).toBe(true);
});

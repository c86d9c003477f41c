/*
 * Plays whole levels built by pavingLevel and checks how they end. Most tests go through one
 * helper, which lays changes over a plain level, makes the cuts and hands back the ending with the
 * level's root, so that walker or ball can still be looked at afterwards. The tests for the tip
 * and the sky start the game itself and reach the level through the running stage.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../../tests/inGame';
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { type Node, stage } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { gameBundle } from '../../../../kits/gameBundle';
import { tryLevel } from '../../../../kits/makers/trial';
import { CutPaveBallLogic } from './CutPaveBallLogic';
import { CutPaveRoadRoleLogic } from './CutPaveRoadRoleLogic';
import { type PavingLevel, pavingLevel } from './level';

/** A gap 160 wide and 100 deep, and over it ground that fits once it is cut at a height of 100. */
const plain: PavingLevel = {
  country: 'canyon',
  who: 'dog',
  land: [
    [
      [-620, -900],
      [-620, -200],
      [-80, -200],
      [-80, -300],
      [80, -300],
      [80, -200],
      [620, -200],
      [620, -900],
    ],
  ],
  soils: [
    {
      outline: [
        [-77, 0],
        [-77, 200],
        [77, 200],
        [77, 0],
      ],
    },
  ],
  from: [-300, -200],
  to: [288, -200],
  lost: [[-80, 80, -240]],
  time: 4,
};

/**
 * Each height is one stroke right across the hanging ground, 1.9 seconds after the one before. The
 * changes replace whole fields of the plain level, so a new land must bring all its corners.
 */
function play(level: Partial<PavingLevel>, ...heights: readonly number[]) {
  let root!: Node;
  const ending = tryLevel({
    kind: GameTypeDef.CutPaving,
    folder: 'cutPaving',
    level: () => {
      // Kept from inside the callback, as the ending alone doesn't give access to the nodes.
      root = pavingLevel({ ...plain, ...level }, 1);
      return root;
    },
    solution: heights.map((y, i) => ({
      drag: [
        [-130, y],
        [130, y],
      ],
      for: 0.1,
      at: 1.9 * i,
    })),
    seconds: 15,
  });
  return { ...ending, root };
}

// The ground hangs from 0 to 200 and its upper part stays, so the height of the cut is the height
// of what falls. In a gap 100 deep, 40 leaves a hole of 60 and 160 a bump of 60.
test.each<[string, Partial<PavingLevel>, number, boolean]>([
  ['a gap that is filled', {}, 100, true],
  ['a hole that is left', {}, 40, false],
  ['a bump', {}, 160, false],
  ['a filled gap, for a ball', { aim: 'football' }, 100, true],
  ['a hole, for a ball', { aim: 'football' }, 40, false],
  ['a filled gap before a seat', { aim: 'toilet' }, 100, true],
])('%s', (_name, level, height, win) => {
  const played = play(level, height);
  expect(played.win).toBe(win);
  // Nobody waits long for a loss that is certain.
  expect(played.seconds).toBeLessThan(7);
});

test('who tips over on the way to a seat is not glad of it', () => {
  const { win, root } = play({ aim: 'toilet' }, 10);
  const { isDeath, roleSpine } = root.first(CutPaveRoadRoleLogic)!;
  expect([win, isDeath, roleSpine!.playing()]).toEqual([false, true, 'shibai']);
});

test('who is stuck before a wall loses by the clock, not before it', () => {
  // Both walkers meet the same bump, so the two endings may differ only by the 6 - 4 = 2 seconds
  // on the clock.
  expect(play({ time: 6 }, 160).seconds - play({ time: 4 }, 160).seconds).toBeCloseTo(2, 1);
});

test('every cut gives the time for cutting anew, also one through fallen ground', () => {
  const once = play({ draw: 2 }, 100);
  // The first piece now fills the gap from -300 to -200, so this stroke meets it halfway. It comes
  // at 1.9 seconds, just inside the 2 for cutting.
  const again = play({ draw: 2 }, 100, -250);
  expect(again.win).toBe(true);
  expect(again.seconds - once.seconds).toBeCloseTo(1.9, 1);
});

test('an open tip holds up the time for cutting', () => {
  startedWith(gameBundle({ folder: 'cutPaving', levels: { 30081: plain }, level: pavingLevel }), 'cutPaving');
  enter(GameTypeDef.CutPaving);
  const walker = stage.root.first(CutPaveRoadRoleLogic)!;
  touch(LevelRoot.inst.levelNode!, { x: -130, y: 100 }, { x: 130, y: 100 });
  LevelRoot.still = true;
  // Far longer than the one second for cutting, which would run out here if it weren't held up.
  stage.run(5);
  LevelRoot.still = false;
  stage.run(0.5);
  expect(walker.isMoveForward).toBe(false);
  // Now 1.1 seconds have passed since the tip closed, just over the one allowed.
  stage.run(0.6);
  expect(walker.isMoveForward).toBe(true);
});

test('the sky covers the screen, also when the window changes in play', () => {
  startedWith(gameBundle({ folder: 'cutPaving', levels: { 30081: plain }, level: pavingLevel }), 'cutPaving');
  enter(GameTypeDef.CutPaving);
  const screens = [
    [750, 1700],
    [1000, 1334],
    [750, 1334],
  ] as const;
  for (const [width, height] of screens) {
    stage.resize(width, height);
    // Relies on the sky being the first child node of the level.
    const sky = LevelRoot.inst.levelNode!.children[0].worldBox();
    expect([sky.x < stage.left, sky.y < stage.bottom]).toEqual([true, true]);
    expect([sky.x + sky.width > stage.right, sky.y + sky.height > stage.top]).toEqual([true, true]);
  }
});

test('without a cut nobody sets out', () => {
  const { win, root } = play({});
  // Neither won nor lost after all 15 seconds, though the way has only 4: its clock waits for the
  // cutting to end.
  expect(win).toBeUndefined();
  expect(root.first(CutPaveRoadRoleLogic)!.node.x).toBeCloseTo(-300, 0);
});

test('who falls into water stays afloat and has lost', () => {
  const { win, root } = play({ pools: [[-80, 80, -240]] }, 20);
  expect(win).toBe(false);
  stage.run(0.5);
  expect(root.first(CutPaveRoadRoleLogic)!.node.y).toBeGreaterThan(-300);
});

test('a golf ball vanishes in its hole', () => {
  const { root, win } = play(
    {
      aim: 'golf',
      land: [
        [...plain.land[0].slice(0, 6), [196, -200], [196, -262], [268, -262], [268, -30], [620, -30], [620, -900]],
      ],
      to: [232, -200],
    },
    100,
  );
  expect(win).toBe(true);
  expect(root.first(CutPaveBallLogic)!.node.active).toBe(false);
});

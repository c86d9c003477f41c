/*
 * Plays the labyrinth level in a simulated stage and checks where the arm ends up. Routes are
 * written as rooms of one small yard and turned into finger drags, which `play` runs through
 * `tryLevel` while it notes the state of the rope. The table covers winning, losing and winding
 * round pillars. The later tests reach into the stage that the last trial left behind, or disturb
 * a running trial with a second touch or a resize.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { physics } from '../../../engine/physics';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { LTColumn } from './LTColumn';
import { LTRope } from './LTRope';
import { type LabyrinthLevel, labyrinthLevel } from './level';
import { middleOf, type Place, shoulder } from './maze';

/** An open yard of free pillars; a wall shields the treasure from below. */
const yard: LabyrinthLevel = {
  theme: 0,
  heights: [3, 3, 3, 3],
  walls: [
    [1, 2, 0],
    [2, 2, 0],
    [3, 2, 0],
  ],
  doors: [],
  treasure: [2, 2],
};

/**
 * Begins at the shoulder, where the hand lies at the start.
 */
const wayTo = (...rooms: Place[]): Spot[] => [shoulder, ...rooms.map((room) => middleOf(yard, room))];
/**
 * Names the last room twice so that the drag ends with the finger resting there. The way `round`
 * has 5 rooms, so 7 spots with the shoulder, and takes 3.5 seconds.
 */
const reach = (...rooms: Place[]): Solution => {
  const drag = wayTo(...rooms, rooms.at(-1)!);
  return [{ drag, for: 0.5 * drag.length }];
};

/** The outcome, and how the arm lay when the finger was last down. */
function play(solution: Solution) {
  // These values stand if the finger never takes the hand.
  let held = { wraps: 0, lit: 0, inSight: false };
  const { win } = tryLevel({
    kind: GameTypeDef.LabyrinthTreasure,
    folder: 'labyrinthTreasure',
    level: () => labyrinthLevel(yard, 1),
    solution,
    seconds: 5,
    // Runs during the trial and skips the steps in which no finger holds the hand, so the last
    // held state outlives the release. The first entry of `columns` is no wrap, hence the 1 taken
    // off.
    watch: () => {
      const rope = stage.root.first(LTRope)!;
      if (!rope.flag) return;
      held = {
        wraps: rope.columns.length - 1,
        lit: stage.root.all(LTColumn).filter(({ light }) => light.active).length,
        inSight: rope.node.find('../building/out')!.opacity === 0,
      };
    },
  });
  return { win, ...held };
}

const round: Place[] = [
  [1, 0],
  [1, 1],
  [0, 1],
  [0, 2],
  [2, 2],
];

test.each<[string, Solution, object]>([
  ['round the wall to the treasure', reach(...round), { win: true, inSight: true }],
  ['by a quick finger that never rests', [{ drag: wayTo(...round), for: 0.7 }], { win: true }],
  ['a finger on the treasure, the hand behind a wall', reach([1, 0], [2, 0], [2, 2]), { win: undefined }],
  ['past the treasure', reach(...round, [3, 2]), { win: undefined }],
  ['round a pillar', reach([1, 0], [1, 1], [2, 1], [2, 0]), { wraps: 1, lit: 1 }],
  ['round a pillar and back', reach([1, 0], [1, 1], [2, 1], [2, 0], [2, 1], [1, 1], [1, 0]), { wraps: 0, lit: 0 }],
  ['twice round two pillars', reach([1, 0], [1, 1], [3, 1], [3, 0], [1, 0], [1, 1], [2, 1]), { wraps: 3, lit: 2 }],
  ['a second try', [...reach([1, 0], [1, 1]), { wait: 2 }, ...reach(...round)], { win: true }],
  ['a touch while the arm comes back', [...reach(...round), { tap: [300, -400] }], { win: true }],
])('%s', (_name, solution, expected) => {
  // `toMatchObject` compares just the keys a row names, so a row may leave out `wraps`, `lit` or
  // `inSight`.
  expect(play(solution)).toMatchObject(expected);
});

test('a finger that came down while the arm returned takes the hand with its next move', () => {
  // An empty solution leaves an untouched level on the stage.
  play([]);
  const rope = stage.root.first(LTRope)!;
  rope.moveBackRope();
  const finger = stage.finger().down(300, 300);
  stage.run(1);
  expect([rope.isPlayBackAnim, rope.flag]).toEqual([false, false]);
  finger.move(310, 300);
  stage.step();
  expect(rope.flag).toBe(true);
});

test('an arm that came back empty leaves the world running', () => {
  play(reach([1, 0], [1, 1], [2, 1]));
  expect(stage.root.first(LTRope)!.columns).toHaveLength(1);
  expect(physics.enabled).toBe(true);
});

test('an arm that has wound itself round a pillar to reach a resting thumb is free for the first drag', () => {
  let steps = 0;
  const { win } = tryLevel({
    kind: GameTypeDef.LabyrinthTreasure,
    folder: 'labyrinthTreasure',
    level: () => labyrinthLevel(yard, 1),
    solution: [{ wait: 1.5 }, ...reach(...round)],
    seconds: 5,
    watch: () => {
      // A second finger, apart from the one that plays the solution, comes down during the opening
      // wait and stays.
      if (++steps === 5) stage.finger(1).down(740, 460);
      if (steps === 85) expect(stage.root.first(LTRope)!.columns.length).toBeGreaterThan(1);
    },
  });
  expect(win).toBe(true);
});

test('the treasure can be fetched after the screen has grown', () => {
  const { width, height } = stage;
  let steps = 0;
  const { win } = tryLevel({
    kind: GameTypeDef.LabyrinthTreasure,
    folder: 'labyrinthTreasure',
    level: () => labyrinthLevel(yard, 1),
    solution: [{ wait: 0.5 }, ...reach(...round)],
    seconds: 5,
    watch: () => {
      if (++steps === 5) stage.resize(750, 1624);
    },
  });
  // Restored before the expectation, since a failing one throws and would leave the larger stage
  // to whatever runs next.
  stage.resize(width, height);
  expect(win).toBe(true);
});

/*
 * Plays short rounds in the simulated engine and checks how they end. The table hands timed
 * presses to tryLevel and compares its verdict. The later tests use tryLevel to pour, then carry
 * on with the stage it leaves behind: they look up BallGameLogic there, move the clock by hand and
 * read the drops.
 */
import { expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { ClickCtrl } from '../../../kits/input/ClickCtrl';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { BallEvent } from './BallEvent';
import { BallGameLogic } from './BallGameLogic';
import { fullBallRoot, fullBallStage } from './level';
import { type Drop, keyX, keyY } from './things';

const hold = (seconds: number, x = 0) => ({ tap: [x, keyY] as const, for: seconds });

/**
 * For a hole of 90: an egg of 36 is about 76 across at most and falls through, while a round one
 * of 56 is 112 across and plugs it. So the order of the keys decides.
 */
const leaky: Drop[] = [
  ['egg', 36, 5],
  ['round', 56, 1],
];

test.each<[string, Drop[], Solution, boolean | undefined, hole?: number]>([
  ['all inside', [['round', 50, 4]], [hold(1)], true],
  ['the stopper first', leaky, [hold(0.3, keyX(1, 2)), { wait: 0.3 }, hold(1.5, keyX(0, 2))], true, 90],
  ['what leaks out loses at once', leaky, [hold(0.3, keyX(0, 2))], false, 90],
  ['too many', [['round', 70, 16]], [hold(8)], false],
  [
    'a key that is not empty starts no wait',
    [
      ['round', 50, 2],
      ['block', 40, 2],
    ],
    [hold(1, keyX(0, 2))],
    undefined,
  ],
  [
    'letting go beside the key stops the pour',
    [['round', 50, 8]],
    [
      {
        drag: [
          [0, keyY],
          [300, keyY],
        ],
        for: 0.2,
      },
    ],
    undefined,
  ],
])('%s', (_, drops, solution, win, hole = 0) => {
  const level = () => fullBallStage({ vessel: 'honeypot', gaps: [hole], drops }, 2);
  // A row that expects undefined wants the round still undecided when the trial ends, which a mere
  // check for truth would confuse with a loss.
  expect(
    tryLevel({ kind: GameTypeDef.FullBall, folder: 'ball', root: fullBallRoot, level, solution, seconds: 6 }).win,
  ).toBe(win);
});

test('a container that is being shaken takes its rim along', () => {
  const level = () => fullBallStage({ vessel: 'honeypot', gaps: [0], drops: [['round', 50, 2]] }, 2);
  const trial = { kind: GameTypeDef.FullBall, folder: 'ball', root: fullBallRoot, level };
  tryLevel({ ...trial, solution: [hold(0.1)], seconds: 0.5 });
  const { container, dropRoot, limitUpY } = stage.root.first(BallGameLogic)!;
  const [drop] = dropRoot.children;
  // The vessel rises by 30 and the drop goes 20 above the old limit, so it is 10 below the lifted
  // one and must not be blamed.
  container.node.y += 30;
  drop.y = limitUpY + 20;
  stage.root.first(BallGameLogic)!.checkGameOver();
  expect(drop.child('blame')).toBeUndefined();
});

test('the shake spills nothing and ends where it began; the hammer takes one drop', () => {
  const level = () => fullBallStage({ vessel: 'honeypot', gaps: [0], drops: [['round', 50, 9]] }, 2);
  tryLevel({
    kind: GameTypeDef.FullBall,
    folder: 'ball',
    root: fullBallRoot,
    level,
    solution: [hold(0.8)],
    seconds: 2,
  });
  const logic = stage.root.first(BallGameLogic)!;
  const { container, dropRoot } = logic;
  const { y } = container.node;
  container.node.get(ClickCtrl)!.enabled = true;
  const { x: left, y: foot } = container.node.worldPlace;
  const finger = stage.finger().down(left, foot + 380);
  stage.step();
  finger.up();
  stage.run(0.6);
  // Precision -1 accepts a difference under 5, so a lift between 15 and 25 passes.
  expect(container.node.y - y).toBeCloseTo(20, -1);
  stage.run(2.5);
  expect([container.node.y, container.node.angle, logic.isGameOver]).toEqual([
    expect.closeTo(y),
    expect.closeTo(0),
    false,
  ]);
  App.inst.dispatchEventWith(BallEvent.UseHamer);
  // Goes over a copy, since a blow takes a drop out of the list. Holding for 0.8 seconds at 0.3 a
  // drop pours three, so two left after tapping every place show that the hammer strikes once.
  for (const { worldPlace } of [...dropRoot.children]) {
    const finger = stage.finger().down(worldPlace.x, worldPlace.y);
    stage.step();
    finger.up();
    stage.run(0.5);
  }
  expect(dropRoot.children).toHaveLength(2);
});

test('the last test waits for the blow of an armed hammer, and until the pile has sunk', () => {
  // Four drops at 0.3 seconds each are all out within the 1.2 that the key is held, so nothing but
  // the hammer puts off the end.
  const level = () => fullBallStage({ vessel: 'honeypot', gaps: [0], drops: [['round', 50, 4]] }, 2);
  const trial = { kind: GameTypeDef.FullBall, folder: 'ball', root: fullBallRoot, level };
  tryLevel({ ...trial, solution: [hold(1.2)], seconds: 1 });
  const logic = stage.root.first(BallGameLogic)!;
  App.inst.dispatchEventWith(BallEvent.UseHamer);
  stage.run(5);
  const { x, y } = logic.dropRoot.children[0].worldPlace;
  stage.finger().down(x, y);
  stage.run(1.8);
  expect([logic.dropRoot.children.length, logic.isGameOver]).toEqual([3, false]);
  stage.run(0.5);
  expect(logic.isGameOver).toBe(true);
});

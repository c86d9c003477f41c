/*
 * Plays small machines, built by candyLevel, through tryLevel with a list of taps and waits, then
 * checks the result or the state of the nodes. The level is built inside a callback, so tests that
 * look at nodes keep hold of them from there.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { assign, type Node } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { tryLevel } from '../../../kits/makers/trial';
import { BallNodeLogic } from './BallNodeLogic';
import { BallType } from './CrocodileCandyDef';
import { CrocodileCandyGameLogic } from './CrocodileCandyGameLogic';
import { candyLevel } from './level';
import { chambersOf, handleOf, openingOf } from './things';
import { ZhaDanLogic } from './ZhaDanLogic';

// Pins count down the tower and end with the funnel: in 'cbb' pin 1 drops the upper bomb on the
// lower one, and 3 opens the funnel. An undefined win means that the game was neither won nor
// lost. A pause of 4.5 outlasts the 3.2 s a lit bomb needs to vanish; 0.3 drops candy while both
// still hang there.
test.each<[string, tower: string, order: number[], pause: number, win: boolean | undefined]>([
  ['white that was coloured is eaten', 'cw', [0, 1, 2], 2, true],
  ['white at the mouth', 'cw', [2, 1], 2, false],
  ['candy left behind', 'cc', [2, 1], 2, undefined],
  ['candy down the slide', 'c/', [0], 2, false],
  ['candy on a bomb', 'cb', [0], 2, false],
  ['a bomb at the mouth', 'cb', [2, 1], 2, false],
  ['two bombs clear each other', 'cbb', [1, 0, 2, 3], 4.5, true],
  // Only a bomb that candy has lit loses the level.
  ['candy on bombs that have lit each other', 'cbb', [1, 0, 2, 3], 0.3, true],
])('%s', (_, tower, order, pause, win) => {
  const machine = { towers: [tower], bowl: '-', split: 0 };
  const chambers = chambersOf(machine);
  const solution = [{ wait: 1 }, ...order.flatMap((pin) => [{ tap: handleOf(chambers[pin]) }, { wait: pause }])];
  const level = () => candyLevel({ ...machine, order, blasts: [], solution }, 14002);
  const { win: won } = tryLevel({
    kind: GameTypeDef.CrocodileCandy,
    folder: 'crocodileCandy',
    level,
    solution,
    seconds: 6,
  });
  expect(won).toBe(win);
});

test('colour reaches every white ball of a heap that lies still', () => {
  const solution = [{ wait: 3 }];
  let heap: BallNodeLogic[] = [];
  const level = () => {
    const made = candyLevel({ towers: ['c'], bowl: 'w', split: 0, order: [0], blasts: [], solution }, 14002);
    // Picked while still white, since the check at the end needs the balls that started so.
    heap = made.all(BallNodeLogic).filter((ball) => ball.getCurrBallType() === BallType.white);
    // Colours a single ball once the heap has had 2.5 s to settle; the others can get their colour
    // just through contact with it.
    made.get(CrocodileCandyGameLogic)!.scheduleOnce(() => heap[0].updateCurrBallType(), 2.5);
    return made;
  };
  tryLevel({ kind: GameTypeDef.CrocodileCandy, folder: 'crocodileCandy', level, solution, seconds: 1 });
  expect(heap.map((ball) => ball.getCurrBallType())).not.toContain(BallType.white);
});

test.each([
  [0.5, false, false],
  [1.5, false, true],
  [1.5, true, false],
])('%s s after its slide was pulled, an opening in which a bomb lies (%s) is shut: %s', (seconds, isHeld, isShut) => {
  const machine = { towers: ['cb/'], bowl: '-', split: 0 };
  const slide = chambersOf(machine)[2];
  const solution = [{ wait: 1 }, { tap: handleOf(slide) }];
  let gate: Node | undefined;
  const level = () => {
    const made = candyLevel({ ...machine, order: [2], blasts: [], solution }, 14002);
    gate = made.child('gates')!.children[0];
    // The first spot is the upper edge of the opening. The held bomb is set there and made static,
    // so it can't drop out of the gate's way.
    const [[x, y]] = openingOf(slide);
    const bomb = made.first(ZhaDanLogic)!.node;
    if (isHeld) {
      assign(bomb, { x, y });
      bomb.get(RigidBody)!.type = 'static';
    }
    return made;
  };
  tryLevel({ kind: GameTypeDef.CrocodileCandy, folder: 'crocodileCandy', level, solution, seconds });
  expect(gate!.active).toBe(isShut);
});

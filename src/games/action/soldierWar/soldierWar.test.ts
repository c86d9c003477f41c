/*
 * Plays small levels with one hero and two foes through scripted strokes and checks how they end.
 * play() builds the level, lets tryLevel run the moves and hands back the result with the hero's
 * logic, so a test can look at his state afterwards. One test goes on from there and drives the
 * finger itself, to break a stroke off halfway.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { soldierWarLevel } from './level';
import { SWSoldierItemLogic } from './SWSoldierItemLogic';

/**
 * The near camp lies straight between the start and the far one. The way by `aside` passes about
 * 190 from its middle, well outside the reach of 78.
 */
const [start, near, far, aside]: Spot[] = [
  [0, -300],
  [0, 0],
  [0, 300],
  [250, 0],
];
const draw = (...drag: Spot[]): Move => ({ drag });

/**
 * Strengths come in the order hero, near foe, far foe.
 */
function play([own, nearer, farther]: number[], solution: Solution) {
  const level = soldierWarLevel(
    {
      idea: '',
      ground: 'meadow',
      reach: 78,
      hero: [...start, own],
      foes: [
        [...near, nearer, 'ogre'],
        [...far, farther, 'ogre'],
      ],
    },
    1,
  );
  const { win } = tryLevel({
    kind: GameTypeDef.SoldierWar,
    folder: 'soldierWar',
    // The same level is handed over rather than a new one, or the hero read below would not be the
    // one who fought.
    level: () => level,
    solution,
    seconds: 5,
  });
  return { win, hero: level.find('soldiers/role')!.get(SWSoldierItemLogic)! };
}

// The hero adds the strength of each foe he beats: 5 beats 3, and as 8 he beats 7 but loses to
// another 8. True is a win, false a loss, and undefined means that nothing was decided within the
// five seconds. The hat case starts 95 above his place, outside the reach, so only his tall box
// can catch it.
test.each<[string, number[], Solution, boolean | undefined]>([
  ['the weaker one first', [5, 3, 7], [draw(start, far)], true],
  ['an equal foe', [5, 3, 8], [draw(start, far)], false],
  ['over a stronger one', [5, 7, 3], [draw(start, far, near)], false],
  ['round a stronger one', [5, 7, 3], [draw(start, aside, far, near)], true],
  ['a stronger one once touched stays next', [5, 7, 3], [draw(start, near, start, aside, far, near)], false],
  ['in two goes', [5, 3, 7], [draw(start, near), { wait: 2 }, draw(near, far)], true],
  ['a stroke during the fight', [5, 3, 7], [draw(start, near), draw(near, far)], undefined],
  ['a stroke that begins at his hat', [5, 3, 7], [draw([0, -205], near, far)], true],
  ['a stroke that begins elsewhere', [5, 3, 7], [draw(near, far)], undefined],
])('%s', (_, strengths, solution, win) => {
  expect(play(strengths, solution).win).toBe(win);
});

// 5 and 3 make 8, and the 9 was never touched, so the game is still open.
test('a camp far behind another one is reached without the one between', () => {
  const { win, hero } = play([5, 9, 3], [draw(start, aside, far), { wait: 2 }]);
  expect([win, hero.hpNum, hero.roleSpine.playing()]).toEqual([undefined, 8, 'daiji']);
});

// The broken stroke had already touched the 7. If that still counted, he would meet it first and
// lose, as in the case above; 15 shows that he took 3 and then 7.
test('a stroke that a call breaks off joins nothing: the next one begins where the hero stands', () => {
  const { hero } = play([5, 7, 3], []);
  const move = (...way: Spot[]) => {
    // Spots are given in the soldiers' own space, but the finger works in the world's.
    const [first, ...rest] = way.map(([x, y]) => hero.node.parent!.toWorld({ x, y }));
    const finger = stage.finger().down(first.x, first.y);
    for (const { x, y } of rest) {
      finger.move(x, y);
      stage.step();
    }
    return finger;
  };
  move(start, near);
  stage.touches.interrupt();
  stage.step();
  move(start, aside, far, near).up();
  stage.run(5);
  expect(hero.hpNum).toBe(15);
});

// 60 and 39 make 99, just short of the change, and 60 and 40 make exactly 100. The foe of 1 is
// left standing, so the level does not end.
test.each([
  [39, false],
  [40, true],
])('the hero changes his look at a hundred: 60 and %i', (foe, isChanged) => {
  const { hero } = play([60, foe, 1], [draw(start, near)]);
  expect(hero.HPLabel.text).toBe(String(60 + foe));
  expect(hero.roleSpine.data === hero.upLevelSpine).toBe(isChanged);
});

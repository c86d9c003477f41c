/*
 * Plays small hand-made boards through the real level and compares what is left at the end. Most
 * cases share two crossing pieces, one lying and one upright, as a pile, as zippers or as pens.
 * `play` boils a run down to one string, and the last two tests build on it: one goes on by hand
 * with the level it leaves standing, the other repeats a run over many positions.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Pen } from '../../../kits/pens/layout';
import { OCLockNode } from '../../../kits/pens/OCLockNode';
import { OCObjNode } from '../../../kits/pens/OCObjNode';
import type { Solution } from '../../../kits/replay/solution';
import { type ObserveLevel, observeLevel, observeWords } from './level';
import { OCObj } from './pile/OCObj';
import { OCPlayer } from './pile/OCPlayer';
import { OCZipperNode } from './zippers/OCZipperNode';

/** The outcome, and the names of what is still there. */
function play(board: ObserveLevel, solution: Solution) {
  const level = () => observeLevel(board, 1);
  const { win } = tryLevel({
    kind: GameTypeDef.ObserveChallenge,
    folder: 'observeChallenge',
    level,
    solution,
    words: observeWords,
    seconds: 3,
  });
  // The level still stands after the trial, so its remaining pieces can be listed.
  const top = LevelRoot.inst.levelNode!;
  // The order of the kinds fixes the order of the names in the expected strings: pens before
  // locks, objects before the player.
  const pieces = [
    ...top.all(OCObj),
    ...top.all(OCObjNode),
    ...top.all(OCLockNode),
    ...top.all(OCZipperNode),
    ...top.all(OCPlayer),
  ];
  return win ? 'won' : pieces.map(({ node }) => node.name).join(' ');
}

/**
 * Reaches from x -240 to 240 along y 0, and so crosses the upright piece at (150, 0).
 */
const across = { x: 0, y: 0, angle: 0, length: 480, tone: 'sky' } as const;
const upright = { x: 150, y: 0, angle: 90, length: 480, tone: 'berry' } as const;
/**
 * The later entry lies on top: object 1 covers object 0 and alone holds the player, who is
 * therefore freed by a single move.
 */
const pile: ObserveLevel = {
  place: 'meadow',
  pile: [
    { ...across, shape: 'stick' },
    { ...upright, shape: 'stick' },
  ],
  trapped: [{ x: 150, y: -100, under: [1] }],
};
const zippers: ObserveLevel = { place: 'sewing', zippers: [across, upright] };
/**
 * Each case may change either pen; what it leaves out keeps the clip and grip given here.
 */
const pens = (first: Partial<Pen> = {}, second: Partial<Pen> = {}): ObserveLevel => ({
  place: 'school',
  pens: [
    { ...across, clip: 0, grip: -120, ...first },
    { ...upright, clip: 100, grip: -120, ...second },
  ],
});
const locked = pens({}, { locks: [{ x: -200, y: 0, angle: 90 }] });
/**
 * Long enough for a pen that was stopped to come back before the next move.
 */
const rest = { wait: 1.5 };
/**
 * A point that both objects can take. The upper one gets the first tap; once it is leaving it no
 * longer feels a finger, so a later tap reaches the lower one.
 */
const crossing = { tap: [125, 0] } as const;

// Each case gives a board, the moves and the names left over. Taps beside a piece try the
// fingertip margin of 30: (165, 200) is 15 from the upright's middle line and takes it, while
// (100, 0) lies on the lower object, which is covered and stays.
test.each<[string, ObserveLevel, Solution, string]>([
  ['a pile goes from the top', pile, ['o1', 'o0'], 'won'],
  ['what is covered anywhere stays', pile, ['o0'], 'object0 object1 player'],
  [
    'even while one below it is leaving',
    {
      ...pile,
      pile: [{ ...across, y: 300, shape: 'stick' }, ...pile.pile],
      trapped: [{ x: 150, y: -100, under: [2] }],
    },
    [{ tap: [0, 240] }, { tap: [-100, 0] }],
    'object1 object2 player',
  ],
  ['who is freed walks off', pile, ['o1'], 'object0'],
  [
    'a fingertip may roll off what it taps',
    pile,
    [
      {
        drag: [
          [140, 100],
          [148, 100],
        ],
      },
    ],
    'object0',
  ],
  ['a tap beside a thin thing takes it', pile, [{ tap: [165, 200] }], 'object0'],
  ['but not one that lies under the finger', pile, [{ tap: [100, 0] }], 'object0 object1 player'],
  ['a quick tap takes what lies below one that is leaving', pile, [crossing, { ...crossing, at: 0.18 }], 'won'],
  ['a double tap takes only the upper one', pile, [{ ...crossing, times: 2 }], 'object0'],
  ['a tab passes over what lies below', zippers, ['z1', 'z0'], 'won'],
  ['a tab is stopped by what lies above', zippers, ['z0'], 'zipper0 zipper1'],
  ['and can be pulled again', zippers, ['z0', 'z0', 'z1', 'z0'], 'won'],
  ['a clip catches on a pen ahead', pens(), ['p0'], 'pen0 pen1'],
  ['without its clip a pen crosses others', pens(), ['c0'], 'pen1'],
  ['a lock stops a clip, again and again', locked, ['c0', rest, 'c0', rest, 'c0'], 'pen0 pen1 lock'],
  ['a lock goes with its pen', locked, ['p1', 'c0'], 'won'],
  ['nothing else moves while a pen does', pens(), [{ tap: [-100, 0] }, { tap: [130, -110] }], 'pen0 pen1'],
])('%s', (_, board, solution, end) => {
  expect(play(board, solution)).toBe(end);
});

test.each([
  ['a free thing is told to tap it', 1, '点一下'],
  ['a covered one only sees it shake', 0, undefined],
])('who pulls at %s', (_, index, word) => {
  // Without moves the level is left untouched, and the finger below goes on with it.
  play(pile, []);
  const { node } = LevelRoot.inst.levelNode!.all(OCObj)[index];
  // Starts on the object and ends well off its outline, in the object's own space, so the same
  // pull works for the lying and the upright one.
  const [from, to] = [node.toWorld({ x: -180, y: 0 }), node.toWorld({ x: -250, y: 150 })];
  stage.finger().down(from.x, from.y).move(to.x, to.y).up();
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('a pen comes back however lightly it has touched', () => {
  // Moves the second pen by one unit at a time from 150 to 169, so that the first one meets it at
  // slightly different points; the message names the position that failed.
  for (let x = 150; x < 170; x++) expect(play(pens({}, { x }), ['p0', rest, 'p1', 'p0']), `at ${x}`).toBe('won');
});

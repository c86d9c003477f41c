/*
 * Plays small hand-made boards through tryLevel and checks whether they are won, how plugs lie
 * afterwards and which remark appears. Most tests share one chain of two strips and a radio,
 * varied by a turned strip, a pig or an appliance that leaves. The stage stays as the last play
 * left it, so a test can look at its nodes after playing. The remark tests at the end replay part
 * of a generated level instead.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { PSChaZuoNodeMoveLogic, PSItemNodeMoveLogic } from './drags';
import { powerLevel } from './level';
import levels from './levels.json';
import type { PowerLevel } from './things';

const small = (x: number, y: number) => ({ at: [x, y] as const, shape: 'small', colour: 'sun' }) as const;
/**
 * Three sockets in a row around x 0, with the strip's own plug waiting at height 400.
 */
const strip = (y: number, plugX: number) => ({ at: [0, y] as const, columns: 3, rows: 1, plug: small(plugX, 400) });
/**
 * The wall has a single socket, so the radio gets power only through both strips: wall, upper
 * strip, lower strip, radio.
 */
const chain: PowerLevel = {
  wall: { at: [260, 420], columns: 1, rows: 1 },
  strips: [strip(200, -200), strip(0, 0)],
  items: [{ ...small(0, -260), what: 'radio' }],
};
const jump = (...drag: Spot[]): Move => ({ drag, for: 0.01 });
/**
 * Each move starts exactly where the chain above puts the plug, so changing those places means
 * changing these too.
 */
const [aToWall, bToA, itemToB] = [jump([-200, 400], [260, 420]), jump([0, 400], [0, 200]), jump([0, -260], [0, 0])];
const turned: PowerLevel = { ...chain, strips: [chain.strips[0], { ...chain.strips[1], turned: true }] };
const withPig: PowerLevel = { ...chain, pig: [-260, -100] };
/**
 * One pass is 100 long. Seven in one go are enough, while five and five are not, so a rub that is
 * broken off does not count towards the next.
 */
const rub = (times: number): Move => ({
  drag: [
    [-300, -100],
    [-200, -100],
  ],
  times,
});
const toPig = jump([0, -260], [-260, -100]);
/**
 * The radio is the only appliance, so swiping it away leaves nothing without power and wins.
 */
const leaving: PowerLevel = { ...chain, items: [{ ...chain.items[0], leaves: true }] };
/**
 * Starts a little above the feet of a lone appliance, which stands at x 0, y -512.
 */
const swipe = (dx: number) => jump([0, -460], [dx, -460]);

/**
 * A board that is not won yields undefined rather than false. The nudges mark the limit: 10 to the
 * side pulls the plug out, 8 does not.
 */
const cases: [name: string, PowerLevel, Solution, win: true | undefined][] = [
  ['power runs down a chain', chain, [itemToB, bToA, aToWall], true],
  ['a plug let go with its prongs on the slots', chain, [aToWall, bToA, jump([0, -260], [0, -46])], true],
  ['a nudged plug cuts the whole chain', chain, [aToWall, bToA, jump([260, 420], [250, 420]), itemToB], undefined],
  ['a plug under a rolling fingertip stays in', chain, [aToWall, bToA, jump([260, 420], [252, 420]), itemToB], true],
  ['strips in each other', chain, [bToA, jump([-200, 400], [104, 0]), itemToB], undefined],
  ['a strip on its face', turned, [aToWall, bToA, itemToB], undefined],
  ['a strip turned over', turned, [{ tap: [0, 0], times: 2 }, aToWall, bToA, itemToB], true],
  ['one long rub', withPig, [rub(7), toPig], true],
  ['two short rubs', withPig, [rub(5), rub(5), toPig], undefined],
  ['the last appliance swiped away', leaving, [swipe(31)], true],
  ['a swipe the wrong way', leaving, [swipe(-60)], undefined],
  ['a swipe while plugged in', leaving, [itemToB, swipe(60)], undefined],
];

const play = (board: PowerLevel, solution: Solution) =>
  tryLevel({
    kind: GameTypeDef.PowerSocket,
    folder: 'powerSocket',
    level: () => powerLevel(board, 1),
    solution,
    seconds: 2,
  }).win;

test.each(cases)('%s', (_, board, solution, win) => {
  expect(play(board, solution)).toBe(win);
});

test.each<[string, Spot, boolean]>([
  ['beside the middle of a free hole', [45, 0], true],
  ['next to the strip', [0, -110], false],
])('a plug that is let go %s', (_, [x, y], isAskew) => {
  // The win does not matter here; the play only brings the plug to its place.
  play(chain, [jump([0, -260], [x, y])]);
  const { node } = stage.root.first(PSItemNodeMoveLogic)!;
  expect([node.angle !== 0, node.child('normal')!.active]).toEqual([isAskew, true]);
});

test.each<[string, PowerLevel, Spot, string]>([
  ['the pig', withPig, [-260, -100], '搓一搓'],
  ['an appliance that can leave', leaving, [0, -460], '往右滑'],
])('a tap on %s asks for its move', (_, board, tap, word) => {
  play(board, [{ tap }]);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('a plug that was only nudged in its socket lies askew, until it is pulled out', () => {
  const isAskewAfter = (...solution: Move[]) => {
    play(chain, solution);
    return stage.root.all(PSChaZuoNodeMoveLogic).some(({ node }) => node.angle !== 0);
  };
  const nudge = jump([260, 420], [250, 420]);
  // Begins at x 250, where the nudge has left the plug.
  const pull = jump([250, 420], [100, 420], [-200, 420]);
  expect([isAskewAfter(aToWall), isAskewAfter(aToWall, nudge), isAskewAfter(aToWall, nudge, pull)]).toEqual([
    false,
    true,
    false,
  ]);
});

const words = () => LevelRoot.inst.levelNode!.child('remark')?.first(Label)?.text;
/** Pulls a tall plug up or down out of its hole, not so far that this would let go of it. */
function pullTo(y: number): void {
  // Depends on the generated levels: the fifth move must find a plug at (-260, 250) after the
  // first four moves of this solution. A newly made board may need other numbers.
  const board = (levels as Record<number, PowerLevel & { solution: Solution }>)[94036];
  play(board, [...board.solution.slice(0, 4), jump([-260, 250], [-260, (250 + y) / 2], [-260, y])]);
}

test('a plug that its last hole still holds asks to be pulled farther, until the next touch', () => {
  pullTo(146);
  // The remark must outlast a wait, so that its end below is due to the touch.
  stage.run(5);
  expect(words()).toBe('先拔远一点');
  // Nobody feels a finger on the carpet.
  stage.finger().down(375, 100);
  stage.step();
  expect(words()).toBeUndefined();
});

test('a plug that is laid down beside all holes asks for nothing', () => {
  pullTo(400);
  expect(words()).toBeUndefined();
});

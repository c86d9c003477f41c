/*
 * Plays whole levels through `tryLevel` with short move lists and checks how they end. `play`
 * builds a level from a bare puzzle and returns true for a win, false for a loss and undefined
 * while the crossing is still open. The move words become touches through `riverWords` or the
 * local `words`. After `play` the level is still on the stage, so several tests go on to inspect
 * it or touch it by hand. The last test asks the solver alone.
 */
import { expect, test } from 'vitest';
import { touch } from '../../../../../tests/inGame';
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../../kits/makers/trial';
import type { Solution } from '../../../../kits/replay/solution';
import { spotOf } from '../../../../kits/replay/spotOf';
import { shores } from './art';
import { pairing, restraint, watching, weighing } from './drafts';
import { riverLevel } from './level';
import { type Puzzle, RCGameType, RCSpace } from './RCDef';
import { RCPlayer } from './RCPlayer';
import { RCShip, seatX } from './RCShip';
import { solve } from './solver';
import { riverWords } from './words';

const { 抓捕, 平衡 } = RCGameType;
/**
 * Looked up anew at each call, since every `play` builds new passengers. The search goes by id
 * because a passenger changes its parent when it boards.
 */
const player = (id: number) => stage.root.all(RCPlayer).find(({ mId }) => mId === id)!;

/** Also ".2", a single tap on a passenger, "~2", a drag into open water, and "^2" and "v2", where the finger ends just on the far bank, and just before it. */
function words(move: string): Solution {
  // The usual signs go to the game's own translation.
  if (!/^[.~^v]/.test(move)) return riverWords(move);
  // The finger holds the body, 60 above the feet in the passenger's own units.
  const from = spotOf(player(Number(move[1])).node, { x: 0, y: 60 });
  const [, farBank] = player(0).around.banks;
  // Undefined for `.` and `~`, which go on to the last line. For `^` the finger ends at y 128 + 20
  // = 148 and for `v` at 108; at x 300 both are clear of the planks.
  const edge = { '^': 20, v: -20 }[move[0]];
  if (edge) return [{ drag: [from, spotOf(farBank.node, { x: 300, y: shores[1] + edge })] }, { wait: 0.4 }];
  return [move[0] === '.' ? { tap: from } : { drag: [from, [300, 60]] }, { wait: 0.4 }];
}

/**
 * `say` can be replaced by a test that needs a gesture the words don't have.
 */
const play = (puzzle: Puzzle, moves: string, say = words) =>
  tryLevel({
    kind: GameTypeDef.RiverChallenge,
    folder: 'riverChallenge',
    // The solution may stay empty because no guide hand is asked for, and that is where the level
    // reads it.
    level: () => riverLevel({ ...puzzle, cast: 0, solution: [] }, 1),
    solution: moves.split(' '),
    words: say,
    seconds: 1,
  }).win;

/**
 * Together exactly the limit of 50, so lowering it to 49 is enough to sink the boat.
 */
const two = weighing(2, 50, [20, 30]);
/**
 * No dragon: id 0 is the keeper, 1 the chaser, 2 the chased and 3 the food.
 */
const farm = restraint(2, 1, [0, 1, 1, 1]);
/**
 * Ids 0 and 1 guard, 2 and 3 are the prisoners.
 */
const guards = watching(抓捕, 2, 2, 2);

// An undefined result matters as much as the others: it shows that a move neither won nor lost. In
// pairings a guardian is followed by its wards, so in `[1, 0]` id 1 is the ward of 0 and id 2 a
// stranger. Under `^` the finger is ashore while the feet, hanging below it, are not.
test.each<[string, Puzzle, string, boolean | undefined]>([
  ['a load at the limit crosses', two, '+0 +1 go -0 -1', true],
  ['one more sinks', { ...two, limit: 49 }, '+0 +1 go', false],
  ['a docked boat bears anything', { ...two, limit: 49 }, '+0 +1', undefined],
  ['arriving is not yet landing', two, '+0 +1 go -0', undefined],
  ['the bank where the boat began has to be emptied', { ...two, from: RCSpace.右 }, '+0 +1 go -0 -1', true],
  ['a tap leaves a passenger aboard', two, '+0 +1 .0 go -0 -1', true],
  ['a full boat takes nobody', { ...two, seats: 1, limit: 20 }, '+0 +1 go', undefined],
  ['a ward left with a stranger loses', pairing(2, [1, 1]), '+0 go', false],
  ['so does one that rides with a stranger', pairing(2, [1, 0]), '+1 +2 go', false],
  ['wards among themselves are safe', pairing(2, [1, 1]), '+0 +2 go', undefined],
  ['neighbours in the chain eat', farm, '+0 +1 go', false],
  ['its two ends do not', farm, '+0 +2 go', undefined],
  ['only the keeper rows', farm, '+2 go', false],
  ['prisoners alone on a bank run', guards, '+0 +1 go', false],
  ['prisoners alone in the boat run', guards, '+2 +3 go', false],
  ['the outnumbered are attacked', watching(平衡, 2, 2, 2), '+0 go', false],
  ['a docked boat counts with its bank', watching(平衡, 2, 3, 3), '+3 +4 go -3 go +5 go -5 -4 +3 go -3 +0 go', false],
  [
    'a double tap is judged at once',
    { ...guards, passengers: [{ isSupervisor: true, changes: true }, {}] },
    '!0',
    false,
  ],
  ['carrying over wins', { ...two, drag: 'across' }, '>0 >1', true],
  ['also when their feet are still in the water', { ...two, drag: 'across' }, '^0 ^1', true],
  ['not when the finger is, too', { ...two, drag: 'across' }, '^0 v1', undefined],
  ['and is judged', { ...guards, drag: 'across' }, '>2', false],
  ['but only where the level allows it', { ...two, drag: 'free' }, '>0 >1', undefined],
  ['who is dropped into the water climbs back aboard', { ...two, drag: 'free' }, '+0 +1 ~1 go -0 -1', true],
])('%s', (_, puzzle, moves, win) => {
  expect(play(puzzle, moves)).toBe(win);
});

// The remark is expected just where dragging would help: the boat is at the passenger's bank and
// has a seat left.
test.each<[string, Puzzle, string, string | undefined]>([
  ['who could board', two, '.0', '拖一拖'],
  ['whom the boat has left behind', two, '+1 go .0', undefined],
  ['for whom there is no seat', { ...two, seats: 1 }, '+1 .0', undefined],
])('a tap on one %s', (_, puzzle, moves, word) => {
  play(puzzle, moves);
  // Without a remark the chain yields undefined, which is what the other two rows expect.
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

// The level's boat takes 0.8 to cross, so it is under way after 0.2 and has arrived after 1.
test.each([
  ['crosses', true, 0.2],
  ['has landed', false, 1],
])('whoever pulls at a passenger when the boat %s is told to wait: %s', (_, told, later) => {
  play(two, '+0');
  RCShip.inst.onClickBtn();
  stage.run(later);
  touch(player(0).node, { x: 0, y: 60 });
  expect(!!LevelRoot.inst.root.child('notYet')).toBe(told);
});

test('the boat does not leave without the only passenger, whom another finger is dragging off', () => {
  play(two, '+0');
  const { node } = player(0);
  const { x, y } = node.toWorld({ x: 0, y: 60 });
  // A second finger is put down by hand, because the button has to be pressed while the drag is
  // still going on.
  stage.touches.put('start', 1, { x, y });
  stage.touches.put('move', 1, { x, y: y - 200 });
  // Lets the drag take hold before the button is pressed.
  stage.step();
  RCShip.inst.onClickBtn();
  stage.run(1);
  // The boat stays empty on its side, and the passenger is back at the origin of its slot.
  expect([RCShip.inst.curSpace, RCShip.inst.curWeight, node.x, node.y]).toEqual([RCSpace.左, 0, 0, 0]);
});

test('who is pulled by the face boards where the finger is, and who leaves the boat may stand close to it', () => {
  const free: Puzzle = { ...two, drag: 'free' };
  // `holdAt` is where the finger grips the passenger, `y` where it lets go, measured from the
  // boat.
  const drag = (holdAt: number, y: number) => {
    const [from, to] = [spotOf(player(0).node, { x: 0, y: holdAt }), spotOf(RCShip.inst.node, { x: 0, y })];
    return [{ drag: [from, to], for: 0.15 }, { wait: 0.3 }] satisfies Solution;
  };
  // At -40 the finger is inside the boat's outline, which begins at -55, while the feet hang far
  // below it.
  play(free, 'face', () => drag(115, -40));
  expect(player(0).onRiver).toBe(true);
  // The dock is at -188, so -90 ends at -278, just 20 inside the near shore at -258.
  play(free, '+0 off', (move) => (move === 'off' ? drag(60, -90) : words(move)));
  expect(player(0).onRiver).toBe(false);
});

// The first row ends 4 inside the near shore. In the others the finger is over the planks, which
// span y 88 to 128; a grip on the face is up near them from the start, so there its place alone
// proves no landing.
test.each([
  ['just behind the near shore, held by the feet, is ashore', '+0', 12, -262, false],
  ['on the planks of the far one is ashore', '+0 go', 60, 110, false],
  ['there, but was only pulled aside by the face, is not', '+0 go', 100, 118, true],
])('who is let go %s', (_, before, holdAt, y, isAboard) => {
  const land = (): Solution => {
    // The bank node lies at the board's origin, so x and y here are those of the board.
    const { node } = player(0);
    return [{ drag: [spotOf(node, { x: 0, y: holdAt }), spotOf(player(0).around.banks[0].node, { x: -70, y })] }];
  };
  play({ ...two, drag: 'free' }, `${before} land`, (move) => (move === 'land' ? land() : words(move)));
  expect(player(0).onRiver).toBe(isAboard);
});

test('when one has landed the others keep their seats, and a newcomer takes the free one', () => {
  const three = weighing(3, 90, [20, 30, 40]);
  // The x of those still aboard, in the order of their ids and not of their seats.
  const seats = (moves: string) => {
    play(three, moves);
    return [0, 1, 2].filter((id) => player(id).onRiver).map((id) => player(id).node.x);
  };
  expect(seats('+0 +1 +2 -0')).toEqual([seatX(1, 3), seatX(2, 3)]);
  // Seats 1 and 0 are free when passenger 1 returns, and it takes seat 0.
  expect(seats('+0 +1 +2 -1 -0 +1')).toEqual([seatX(0, 3), seatX(2, 3)]);
});

// Seven crossings for one keeper and three goods, eleven for three against three; four against
// four have no answer with two seats.
test.each<[Puzzle, number | undefined]>([
  [farm, 7],
  [watching(平衡, 2, 3, 3), 11],
  [watching(平衡, 2, 4, 4), undefined],
])('the solver finds the fewest crossings (%#)', (puzzle, crossings) => {
  expect(solve(puzzle)?.trips.length).toBe(crossings);
});

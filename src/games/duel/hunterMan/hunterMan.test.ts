/*
 * Plays small hand-made boards through the real level, then checks the whole level list with the
 * solver. The tests of the first kind call play, which starts a level and feeds it a solution, and
 * then look at the result, at the word on the screen or at HunterManGameLogic.inst, so they read
 * whichever level was started last. The last three start no level: they walk the list or the
 * lessons and ask whether order, tips, tricks, luck and teaching fit the level's number. Level
 * numbers count from 1 and array indexes from 0, hence the many i + 1.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, seeded, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { playOut } from '../../../kits/replay/playOut';
import type { Solution } from '../../../kits/replay/solution';
import { chaseOf } from './boards';
import { hasArrows, numbersIn } from './chase';
import { festivalPlan } from './festivals';
import { HunterManGameLogic } from './HunterManGameLogic';
import { HunterManLevelConfigJson } from './HunterManLevelConfig.json';
import { type Lesson, lessons } from './lessons';
import { type HunterLevel, hunterManLevel, hunterWords } from './level';
import levels from './levels.json';
import { mostLuck, teaching } from './maker';
import { trickOf } from './roles';
import { explore, plainShare, winsByChasing } from './solver';
import { texts } from './texts';

/**
 * What decides a game; ground and roles are absent because play fills them in for every board.
 */
type Board = Pick<HunterLevel, 'places' | 'mapInfo' | 'outs' | 'runerPos' | 'trick'>;

/**
 * A solution holds moves such as "2>3", which hunterWords turns into touches, or raw taps, drags
 * and waits where a test needs exact points. A win of undefined means that the game is still open
 * when the run ends.
 */
const play = (board: Board, solution: Solution, seconds = 3) =>
  tryLevel({
    kind: GameTypeDef.HunterMan,
    folder: 'hunterMan',
    level: () => hunterManLevel({ ground: 'meadow', roles: 'cats', ...board }, 1),
    solution,
    words: hunterWords,
    seconds,
  });

/** The exit, two places on the way, and the dead end where the runner stands. */
const row: Board = {
  places: [
    [0, 330],
    [0, 130],
    [0, -70],
    [0, -270],
  ],
  mapInfo: ['2', '2', '1,3', '2,4', '3'],
  outs: '1',
  runerPos: 4,
};
/** The hunter walks about beside the runner's way to the exit. */
const aside: Board = {
  places: [
    [-200, 300],
    [-200, 50],
    [-200, -200],
    [200, -200],
    [200, 50],
  ],
  mapInfo: ['4', '2', '3', '4', '5', '4'],
  outs: '1',
  runerPos: 3,
};

/**
 * In aside the hunter leaves 4 for 5, and the runner on 3 may step to 2 or 4. He takes the lower
 * number, 2, which touches exit 1, so the game is lost. With a second hunter on 1 the same step
 * gains him nothing and the game stays open. In row he stands on 4 with 3 as his only neighbour,
 * so whoever fills 3 wins.
 */
const cases: [name: string, Board, Solution, win: boolean | undefined][] = [
  ['nobody moves', row, [], undefined],
  ['the last free place is taken', row, ['2>3'], true],
  ['a move against the arrow', { ...row, mapInfo: ['2', '2', '1', '2,4', '3'] }, ['2>3'], undefined],
  ['a step over two ways', { ...row, mapInfo: ['1', '2', '1,3', '2,4', '3'] }, ['1>3'], undefined],
  ['the runner comes next to a free exit', aside, ['4>5'], false],
  ['a hunter stands on the exit', { ...aside, mapInfo: ['4,1', '2', '3', '4', '5', '4'] }, ['4>5'], undefined],
  ['a dead end is noticed one move later', { ...aside, outs: '' }, ['4>5', '5>4'], undefined],
  ['the runner is thrown into the water', { ...aside, trick: 'water' }, ['~'], true],
  [
    'the runner is put down on the land',
    { ...aside, trick: 'water' },
    [{ wait: 0.3 }, { drag: [[-200, -160], [0, 0]] }], // biome-ignore format: one way
    undefined,
  ],
  [
    'a called hunter closes the last way',
    { ...row, mapInfo: ['1', '2', '1,3', '2,4', '3'], trick: 'call' },
    ['+3'],
    true,
  ],
  [
    'two slow taps call nobody',
    { ...row, trick: 'call' },
    [{ tap: [0, -70] }, { wait: 1.2 }, { tap: [0, -70] }],
    undefined,
  ],
];

// Compared with toBe, so that undefined, an open game, isn't mistaken for false, a lost one.
test.each(cases)('%s', (_, board, solution, win) => {
  expect(play(board, solution).win).toBe(win);
});

test('a touch that a window has broken off is not the first of two taps', () => {
  // The board is one where a call to place 3 would win at once, so a wrongly counted first tap
  // would show in the result.
  play({ ...row, trick: 'call' }, [], 0.5);
  const root = LevelRoot.inst.levelNode!;
  // The finger works in world coordinates while the board's points are local to the level, which
  // may be scaled to fill the screen.
  const { x, y } = root.toWorld({ x: 0, y: -70 });
  stage.finger().down(x, y);
  stage.step();
  // The interruption comes between two steps, after the touch has been seen and before the finger
  // is lifted. The single tap that follows must then count as a first one.
  stage.touches.interrupt();
  stage.step();
  expect(playOut({ root, solution: [{ tap: [0, -70] }], seconds: 3 }).win).toBeUndefined();
});

test('a refused drop leaves the board as it was, and the next one counts', () => {
  // The drag goes from the hunter on 2 to the runner's place 4, to which 2 doesn't lead. Had the
  // refusal moved the hunter or used up his turn, "2>3" could not win afterwards.
  expect(play(row, [{ wait: 0.3 }, { drag: [[0, 170], [0, -240]] }, '2>3']).win).toBe(true); // biome-ignore format: one way
});

test.each([
  ['can go on', '3,4', '拖一拖'],
  ['has no way left', '4', undefined],
])('a tap on a hunter who %s', (_, ways, word) => {
  // The hunter stands on 2 and the runner on 4. With the ways "3,4" place 3 is still open to him;
  // with "4" his only way ends at the runner, and no word appears.
  play({ ...row, mapInfo: ['2', '2', ways, '2,4', '3'] }, [{ wait: 0.3 }, { tap: [0, 170] }], 0.5);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

/**
 * What findIndex returns when no hunter stands below the word.
 */
const nobody = -1;
/** The fifth place right above the first hunter. */
const close: Board['places'] = [...aside.places.slice(0, 4), [200, -50]];
/** Either hunter can go to the second place. */
const both = ['4,1', '2', '3', '4', '5,2', '4'];
/**
 * A quick drag given by its start and its offset: stroke(200, -160, 0, 250) ends at [200, 90], on
 * place 5. In the row with the close places, 30 upwards from -115 crosses -102, where the box of
 * place 4 ends and that of place 5 begins. So it is a move, though a slide of 30 within one place
 * still counts as a tap.
 */
const stroke = (x: number, y: number, dx: number, dy = 0) => ({ drag: [[x, y], [x + dx, y + dy]], for: 0.05 }) as const; // biome-ignore format: one way
test.each<[string, Solution, over: number, Partial<Board>?]>([
  ['a tap on a hunter that slides', [stroke(200, -160, 30)], 0],
  ['a slide that goes farther', [stroke(200, -160, 50)], nobody],
  ['a slide that reaches the next place', [stroke(200, -115, 0, 30)], nobody, { places: close }],
  ['a place, after a hunter who can go there', [{ tap: [-200, 340] }, { tap: [-200, 50] }], 1, { mapInfo: both }],
  ['a place, after a hunter who can not', [{ tap: [200, -160] }, { tap: [-200, 50] }], 1],
  ['a place to which the first hunter can go', [{ tap: [200, 50] }], 0],
  ['a place to which only the second one can go', [{ tap: [-200, 50] }], 1],
  ['the runner, after a hunter', [{ tap: [-200, 340] }, { tap: [-200, -160] }], 1],
  ["a place in the runner's turn", [stroke(200, -160, 0, 250), { tap: [-200, 50] }], nobody],
  ['a place, after a drag', [stroke(200, -160, 0, 250), { wait: 1 }, { tap: [200, -200] }], nobody],
  ['the runner, after a refused drag', [stroke(200, -160, -400), { wait: 0.3 }, { tap: [-200, -160] }], nobody],
  ['a hunter, after a drag', [stroke(200, -160, 0, 250), { wait: 1 }, { tap: [200, 90] }], 0],
  ['a place where a throw wins', [{ tap: [-200, 50] }], nobody, { trick: 'water' }],
  ['a place where a call wins', [{ tap: [-200, 50] }], nobody, { trick: 'call' }],
])('the hunter whom a word asks to drag: %s', (_, solution, over, rules) => {
  // Hunter 0 starts on 4 at the right and hunter 1 on 1 at the left, so the column of a word tells
  // whom it means. Rules from a row come last and replace these ways.
  play({ ...aside, mapInfo: ['4,1', '2', '3', '4', '5', '4'], ...rules }, [{ wait: 0.3 }, ...solution], 0.5);
  const word = LevelRoot.inst.root.child('remark');
  const { hunters } = HunterManGameLogic.inst;
  // Only x is compared, as the word floats above the hunter. Without a word x falls back to 0,
  // between the two columns, and matches nobody.
  expect(hunters.findIndex((hunter) => Math.abs(hunter.worldPlace.x - (word?.worldPlace.x ?? 0)) < 1)).toBe(over);
});

// Both 1 and 4 lead to 2 here, so the word has to stand at the place itself instead of over one of
// them.
test('a place to which either hunter can go asks for one, and names neither', () => {
  play({ ...aside, mapInfo: both }, [{ wait: 0.3 }, { tap: [-200, 50] }], 0.5);
  const word = LevelRoot.inst.root.child('remark');
  // Child 0 of pos is the empty "nowhere", so index 2 is place 2.
  expect([word?.first(Label)?.text, word?.worldPlace]).toEqual([
    '拖过来',
    HunterManGameLogic.inst.pos.children[2].worldPlace,
  ]);
});

test('no hunter moves twice before the runner has answered, though a tap unlocks them all', () => {
  // Without exits the runner can't end the game by his first step, and the second drag meets a
  // level that still runs.
  const wide: Board = { ...aside, outs: '', mapInfo: ['4', '2', '3', '4', '5', '4'] };
  const [at, to]: [number, number][] = [
    [200, -160],
    [200, 90],
  ];
  // Place 5 leads back to 4 and 4 is empty, so nothing but the turn can refuse the second drag.
  // The tap between the two drags is what might release the hunter too early.
  play(wide, [{ wait: 0.3 }, { drag: [at, to] }, { tap: to, at: 0.65 }, { drag: [to, at], at: 0.85, for: 0.05 }], 0.1);
  // Had the drag back been accepted, this would be 4.
  expect(HunterManGameLogic.inst.nowPostions).toEqual([5]);
});

test.each<[string, told: boolean, Partial<Board>, pause: number]>([
  ["in the runner's turn", true, { outs: '' }, 0.2],
  ['after it', false, { outs: '' }, 1],
  ['when the runner has got out', false, {}, 1],
])('whoever drags a hunter %s is told to wait: %s', (_, told, rules, pause) => {
  // The way back from 5 to 4. The copy below is reversed to bring the hunter to 5 first; reverse
  // works in place, so it must not touch the original.
  const drag = [[200, 90], [200, -160]] as const; // biome-ignore format: one way
  const away = [...drag].reverse();
  // The pause picks the moment: 0.2 falls into the runner's turn, 1 lies after it. With the exit
  // of aside left in, his answer to the first drag already ends the game.
  play({ ...aside, ...rules }, [{ wait: 0.3 }, { drag: away }, { wait: pause }, { drag, for: 0.05 }], 0.1);
  expect(!!LevelRoot.inst.root.child('notYet')).toBe(told);
});

test('one hunter comes when called, no more, and the runner does not answer that', () => {
  // The first call adds a hunter on 5 next to the one on 4. The second names place 2, which is
  // free, so only the limit of one call can keep it from working.
  play({ ...aside, trick: 'call' }, ['+5', '+2'], 1);
  const { nowPostions, runerPos, hunters } = HunterManGameLogic.inst;
  expect([nowPostions, runerPos, hunters.length]).toEqual([[4, 5], 3, 2]);
});

// Each way is written once, from its lower place, yet the runner on 3 can go back to 2: arrows
// don't bind him.
test('the runner takes the lowest number, and any of several when it is wild', () => {
  play({ ...row, runerPos: 3, mapInfo: ['1', '2', '3', '4', ''], outs: '' }, [], 0.5);
  const logic = HunterManGameLogic.inst;
  expect(logic.calNextRunPlace()).toBe(2);
  logic.runRandomRate = 100;
  stage.seed(1);
  // Thirty draws from a fixed seed reach both neighbours, and the set drops the repeats.
  expect(new Set(Array.from({ length: 30 }, () => logic.calNextRunPlace()))).toEqual(new Set([2, 4]));
  // Any mark in places takes place 4 out of the choice, which leaves 2 even for a wild runner.
  logic.places[4] = 999;
  expect(logic.calNextRunPlace()).toBe(2);
});

test('the list has its order, its tips and its tricks', () => {
  // The order of this list decides which level number a board gets, so the positions below pin it
  // at several points.
  const prefabs = HunterManLevelConfigJson.map(({ prefabId }) => prefabId);
  expect([prefabs.length, new Set(prefabs).size]).toEqual([118, 118]);
  expect([41, 47, 95, 118].map((level) => prefabs[level - 1])).toEqual([92051, 92057, 92082, 92119]);
  const tips = HunterManLevelConfigJson.map(({ prefabId }, i) => texts(i + 1, prefabId).gameTip);
  expect(new Set(tips).size).toBe(22);
  // Counted over all levels and not over different tips: 17 levels speak of the water and 8 of the
  // two quick taps.
  expect([/水里/, /快速点两下/].map((words) => tips.filter((tip) => words.test(tip!)).length)).toEqual([17, 8]);
});

test('tricks are the only way where they are meant to be, luck and plain chasing fail, and every lost game ends', () => {
  const boards = levels as unknown as Record<string, HunterLevel>;
  // The prefabId stands in each expectation so that a failure names its board.
  for (const [i, { prefabId }] of HunterManLevelConfigJson.entries()) {
    const { places, ...board } = boards[prefabId];
    const trick = trickOf(i + 1);
    // The level's lists are readonly and chaseOf asks for plain arrays, hence the copies.
    const chase = { ...board, places: [...places], mapInfo: [...board.mapInfo] };
    expect([prefabId, board.trick]).toEqual([prefabId, trick]);
    // Chases are won whatever way the runner takes; where there is none, it may even overlook its way out.
    const plain = explore({ ...chaseOf(chase), isHasty: trick !== undefined })!;
    expect([prefabId, plain.solution === undefined]).toEqual([prefabId, trick !== undefined]);
    // Earlier levels teach and may be won by plain chasing.
    if (i >= teaching) expect([prefabId, winsByChasing(chaseOf(chase))]).toEqual([prefabId, false]);
    // Newcomers of a festival meet no wall: many win who just close in with care.
    if (!trick && festivalPlan(i + 1))
      expect([prefabId, plainShare(chaseOf(chase), seeded(i)) > 0.2]).toEqual([prefabId, true]);
    // The call flag is the only trick that a chase knows, so throws are left out of the search for
    // luck and endings.
    if (trick === 'water') continue;
    // Here the call is allowed where the level has one, whereas the plain search above leaves it
    // out to show that it is needed.
    const { ends, luck } = explore({ ...chaseOf(chase, trick === 'call'), isHasty: true })!;
    expect([prefabId, ends, luck <= mostLuck(i + 1)]).toEqual([prefabId, true, true]);
  }
});

test('what the plaque tells holds on the board below it, and new gestures are shown', () => {
  // The Record type demands a check for each Lesson, so a new lesson doesn't compile until its
  // meaning is written down here.
  const holds: Record<Lesson, (board: HunterLevel & { solution: readonly string[] }) => boolean> = {
    slip: ({ outs, guide, solution }) => outs === '1' && guide === solution[0] && solution.length < 5,
    // At least one exit must be entered by a move of the stored solution.
    post: ({ outs, solution }) => numbersIn(outs).some((out) => solution.some((move) => move.endsWith(`>${out}`))),
    exits: ({ outs }) => outs === '1,2',
    arrows: ({ mapInfo }) => hasArrows(mapInfo),
    water: ({ trick }) => trick === 'water',
    // A guide is optional, and the comparison with true turns its absence into a plain false.
    call: ({ trick, guide }) => trick === 'call' && guide?.startsWith('+') === true,
  };
  for (const [level, lesson] of Object.entries(lessons)) {
    // Keys of lessons are level numbers, which Object.entries hands over as text.
    const { prefabId } = HunterManLevelConfigJson[Number(level) - 1];
    const board = (levels as unknown as Record<string, HunterLevel & { solution: string[] }>)[prefabId];
    expect([level, lesson, holds[lesson!](board)]).toEqual([level, lesson, true]);
  }
});

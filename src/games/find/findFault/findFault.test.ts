/*
 * Plays small boards from start to end and looks at the outcome and at what is left on the stage.
 * One group covers typos, named things and frightening spots, the next the sliding bands in their
 * three shows, and the last checks the stored levels without playing them. Whatever is read from
 * the stage belongs to the latest play, so the play has to come first.
 */
import { describe, expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { pageOf } from '../common/faults/diary';
import { FindFaultGameLogic } from '../common/faults/FindFaultGameLogic';
import { faultsOf } from '../common/faults/faultsOf';
import { overlap, type Placed, touchBoxOf } from '../common/scenes/things';
import { FindFaultLevelConfigJson } from './FindFaultLevelConfig.json';
import { closeAt, noteBox } from './frights';
import { type FindFaultLevel, findFaultLevel } from './level';
import levels from './levels.json';
import { FDRoleDialogLogic } from './roles/FDRoleDialogLogic';
import { FindRoleLayerLogic } from './roles/FindRoleLayerLogic';
import { type RoleLevel, roleWords } from './roles/level';
import { partOf } from './roles/wardrobe';
import { ShowDialog } from './ShowDialog';

/**
 * The seconds are the time that runs on after the solution; tests that look at a movement or the
 * clock set their own.
 */
const play = (board: FindFaultLevel, solution: Solution, seconds = 1) =>
  tryLevel({
    kind: GameTypeDef.FindFault,
    folder: 'findFault',
    level: () => findFaultLevel(board),
    solution,
    words: roleWords,
    seconds,
  });
const taps = (...spots: Spot[]): Solution => spots.map((tap) => ({ tap }));
/**
 * Looked up anew at each call, because every play builds another level.
 */
const rules = () => stage.root.first(FindFaultGameLogic)!;

const diary: FindFaultLevel = { date: '', text: '去公[圆园]唱[哥歌]', cover: 'sky', time: 5 };
/**
 * A bracket takes up one square and shows its first character. The squares are 去, 公, 圆, 唱, 哥, so
 * the typos are at 2 and 4, and square 0 is a right one.
 */
const [right, , first, , second] = pageOf(diary.text).squares.map(({ at }) => at);

const twice = (tap: Spot) => ({ tap, times: 2 });
/**
 * A tap 45 to the side and 20 up from the middle of a square, still meant for that square.
 */
const over = ([x, y]: Spot) => twice([x + 45, y + 20]);

const targets: Placed[] = [
  ['ghost', -200, 0, 1, 'air'],
  ['skull', 200, 0, 1, 'top'],
];
/**
 * The first two lie on the targets, 40 above their y. The third is empty floor, and the fourth is
 * where the ghost's note opens.
 */
const [ghost, skull, nothing, note]: Spot[] = [
  [-200, 40],
  [200, 40],
  [0, 200],
  [0, -300],
];
/**
 * closeAt counts from the middle of the note.
 */
const close: Spot = [note[0] + closeAt[0], note[1] + closeAt[1]];
const room = { room: 'living', theme: 0, time: 60, targets, others: [] } as const;
const named: FindFaultLevel = { ...room, title: '东西' };
/**
 * Finds the target by its x and goes 15 past the right edge of its touch box: a near miss.
 */
const beside = ([x]: Spot): Spot => {
  const box = touchBoxOf(targets.find((target) => target[1] === x)!);
  return [box.x + box.width + 15, box.y + 20];
};
/**
 * Another skull stands 40 further on, so the same near miss now belongs to a thing that was not
 * asked for and costs a try.
 */
const crowded: FindFaultLevel = { ...named, others: [['skull', beside(ghost)[0] + 40, 0, 1, 'top']] };
/**
 * Notes go with the targets by index: the ghost's opens at (0, -300), the skull's at (0, -150).
 */
const frights: FindFaultLevel = { ...room, notes: [note, [0, -150]] };

describe('faults', () => {
  // A round starts with three misses to spare. In the first case two taps on a right character
  // leave 1. Tapping a found typo again is free, while tapping a found thing again costs one. An
  // undefined win means that the round goes on.
  const cases: [name: string, FindFaultLevel, Solution, win: boolean | undefined, missesLeft: number][] = [
    ['all typos', diary, taps(first, right, right, second), true, 1],
    ['typos by taps just over the line, twice', diary, [over(first), over(second)], true, 3],
    ['a found typo again', diary, taps(first, first, first, first), undefined, 3],
    ['one right character three times', diary, taps(right, right, right), false, 0],
    ['all named things', named, taps(ghost, skull), true, 3],
    ['double taps just beside them', named, [twice(beside(ghost)), twice(beside(skull))], true, 3],
    ['a tap beside one, on another thing', crowded, taps(beside(ghost), skull), undefined, 2],
    ['a found thing again', named, taps(ghost, ghost), undefined, 2],
    ['three taps beside', named, taps(nothing, nothing, nothing), false, 0],
    ['a note and its key cost nothing', frights, taps(ghost, note, close, skull), true, 3],
    ['nor does a double tap on the key', frights, [...taps(ghost), { tap: close, times: 2 }, ...taps(skull)], true, 3],
    ['no note before the find, and none after closing', frights, taps(note, ghost, close, note), undefined, 1],
  ];
  test.each(cases)('%s', (_, board, solution, win, missesLeft) => {
    // The array is evaluated from left to right, so the play is over before rules() looks at the
    // stage.
    expect([play(board, solution).win, rules().currWrongNum]).toEqual([win, missesLeft]);
  });

  test('who taps a note is shown the key that closes it', () => {
    // The wait lets the note open. The trial then ends 0.1 s after the tap, while the beckoning
    // key is still enlarged.
    play(frights, [...taps(ghost), { wait: 0.6 }, ...taps(note)], 0.1);
    // The one that shows lies on top.
    expect(stage.root.all(ShowDialog).map(({ btnClose }) => btnClose.scale > 1)).toEqual([false, true]);
  });

  test('the clock stands in a pause, and loses at 0', () => {
    play(diary, [], 1.5);
    App.inst.dispatchEventWith(EventDef.PauseGame);
    stage.run(10);
    // Of 5 seconds 1.5 have passed, which shows as 4; the 10 seconds run in the pause change
    // nothing.
    expect(rules().timeTitle.text).toBe('时间：4s');
    expect(play(diary, [], 10).win).toBe(false);
    expect(rules().timeTitle.text).toBe('时间：0s');
  });

  test('a typo is put right, and the task counts down', () => {
    play(diary, taps(first), 1.5);
    // Square 2 holds the first typo, and 1.5 seconds are enough for its change to finish.
    expect(rules().gridNode.children[2].children.map(({ scale }) => scale)).toEqual([1, 0, 1]);
    expect(rules().levelTitle.text).toBe('帮学生批改日记，找出1个错别字。');
  });

  test('taps after the end count for nothing', () => {
    play(named, taps(ghost, skull));
    // The empty spot, which would cost a miss in a running round. The finger is moved by hand
    // because the solution has already ended.
    const { x, y } = rules().node.toWorld({ x: 0, y: 200 });
    stage.finger().down(x, y).up();
    stage.step();
    expect(rules().currWrongNum).toBe(3);
  });
});

describe.each(['plain', 'talk', 'dance'] as const)('sliding bands, %s', (show) => {
  const layers = [
    ['topHat', 'crown', 'cap'],
    ['boy', 'elf', 'cat'],
    ['wand', 'flag', 'caped'],
    ['kick', 'gown', 'skirt'],
  ];
  // Each answer is an index into its band: cap, boy, flag and kick. All bands start at 0, so bands
  // 1 and 3 are right from the outset and two moves are enough to win.
  const board: RoleLevel = { show, curtain: 'sky', layers, answer: [2, 0, 1, 0], guide: true };
  // Starts on the top band. The test cases below show that leftwards goes to the next part and
  // rightwards to the one before.
  const swipe = (dx: number, dy = 0) => ({
    drag: [
      [120, 310],
      [120 + dx, 310 + dy],
    ] as Spot[],
  });

  // In the timed cases the key is pressed while band 0 still slides. From 0 a swipe to the right
  // leads round to 2, which is the answer; from 2 it leads to 1 and loses. The press thus counts
  // where the band is going.
  test.each([
    [['0=2', '2=1', 'check'], true],
    [['0=2', 'check'], false],
    [['0=2', '1=1', '2=1', 'check'], false],
    [['0=2', '2=1', '3=1', 'check'], false],
    // The last band still slides at the press.
    [['2=1', { wait: 0.5 }, { ...swipe(90), for: 0.1, at: 0 }, { tap: [120, -424], at: 0.15 }], true],
    [['0=2', '2=1', { wait: 0.5 }, { ...swipe(90), for: 0.1, at: 0 }, { tap: [120, -424], at: 0.15 }], false],
  ] as [Solution, boolean][])('%j wins: %s', (solution, win) => {
    expect(play(board, solution).win).toBe(win);
  });

  // However long the swipe, it moves by one part at most. Four swipes over three parts end at 4 %
  // 3 = 1, and a swipe straight down counts as one step back.
  test.each([
    ['a short swipe', [swipe(-48)], 0],
    ['a long one', [swipe(-180)], 1],
    ['one straight down', [swipe(0, -70)], 2],
    ['once round and on', Array.from({ length: 4 }, () => swipe(-90)), 1],
  ])('%s', (_, solution, index) => {
    play(board, solution);
    const { currIndex, node } = stage.root.first(FindRoleLayerLogic)!;
    // Previous, current and next part, counted round: for index 2 these are children 1, 2 and 0.
    // The band's own x is added because it may be shifted as well.
    const places = [index + 2, index, index + 1].map((k) => node.children[k % 3].x + node.x);
    expect([currIndex, ...places]).toEqual([index, ...[-400, 0, 400].map((x) => expect.closeTo(x))]);
    // After going round, each place still holds exactly one figure, with none left over or
    // doubled.
    expect(node.children.map(({ children }) => children.length)).toEqual([1, 1, 1]);
  });

  if (show === 'talk')
    test('the role speaks of what has come into view', () => {
      // Band 2 has moved to its part 1, the flag, so the line has to be the flag's.
      play(board, ['2=1']);
      expect(stage.root.first(FDRoleDialogLogic)!.label.text).toBe(partOf(2, 'flag').line);
    });
});

describe('the levels', () => {
  const boards = Object.values(levels as Record<string, FindFaultLevel>);

  test('the list offers the game twice and lends its last five', () => {
    const where = (field: 'push' | 'gameType') =>
      FindFaultLevelConfigJson.filter((one) => one[field] === 12).map(({ prefabId }) => prefabId);
    // The second push is 20052, since level 41 is counted along the list and the ids have gaps.
    expect([boards.length, where('push'), where('gameType')]).toEqual([
      243,
      [20001, 20052],
      [20255, 20256, 20257, 20258, 20259],
    ]);
  });

  test('scenes are sound', () => {
    // Diaries and sliding bands have no targets and are passed over here.
    expect(boards.flatMap((board) => ('targets' in board ? faultsOf(board) : []))).toEqual([]);
  });

  // An open note takes the touches on it, so a spot below could not be tapped until the note is
  // closed.
  test('no note hides a spot', () => {
    for (const board of boards.filter((one) => 'notes' in one))
      expect(board.notes.filter((at) => board.targets.some((spot) => overlap(noteBox(at), touchBoxOf(spot))))).toEqual(
        [],
      );
  });
});

/*
 * Plays small boards with scripted cuts and taps, and checks how each trial ends, what is said on
 * a tap and that the skins differ. Every trial starts from the same three-garment board, with a
 * few fields replaced where a case needs it. Rope lengths fit the places given: rope 0 spans 395 -
 * 195 = 200, which is 8 links of 25.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { CRWMWearMatchEvent, type Slot } from './CRWMWearMatchEvent';
import { ropeWords, type WearLevel, wearLevel } from './level';
import { garmentMarkup } from './wardrobe';

/** The right top on rope 0 holds a wrong one by rope 1; a skirt that nobody asks for hangs on rope 2. */
const board: WearLevel = {
  garments: [
    ['shang_1', -150, 195],
    ['shang_2', -150, -30],
    ['xia_1', 150, 195],
  ],
  ties: [
    [[-150, 395], 0, 8, 25],
    [0, 1, 9, 25],
    [[150, 395], 2, 8, 25],
  ],
  answer: ['shang_1'],
  cuts: [],
  landings: 3,
  time: 30,
};
const wait = { wait: 1.5 };
const [kind, folder] = [GameTypeDef.CutRopeWearMatch, 'cutRopeWearMatch'];

/**
 * A case names just what differs from `board`. `undefined` means that the level is still undecided
 * when the trial stops.
 */
const cases: [name: string, Partial<WearLevel>, Solution, win: boolean | undefined][] = [
  ['the right one over the wrong one', {}, ['1', wait, '0'], true],
  ['what hangs from nothing is let go on the ground', { answer: ['shang_2'] }, ['0'], true],
  ['a wrong one alone decides nothing', {}, ['1'], undefined],
  ['the last landing is judged', { landings: 2 }, ['1', wait, '2'], false],
  ['the last rope on the wall drops everything', { answer: ['xia_2'] }, ['2', '0'], false],
  ['time runs out', { time: 1 }, [], false],
  ['it ends while all that is asked for falls', { time: 0.5, answer: ['xia_1'] }, ['2'], true],
  ['it ends while only a part of that falls', { time: 0.5, answer: ['xia_1', 'shang_1'] }, ['2'], false],
];

test.each(cases)('%s', (_, changes, solution, win) => {
  const ending = tryLevel({
    kind,
    folder,
    level: () => wearLevel({ ...board, ...changes }, 1),
    words: ropeWords,
    solution,
    seconds: 5,
  });
  expect(ending.win).toBe(win);
});

test('a garment that hangs asks for its rope when it is tapped', () => {
  const wordAfter = (...solution: Solution) => {
    tryLevel({ kind, folder, level: () => wearLevel(board, 1), words: ropeWords, solution, seconds: 0.6 });
    // This reads the level that the trial leaves behind, so it must come after `tryLevel`. Without
    // a remark the result is `undefined`.
    return LevelRoot.inst.root.child('remark')?.first(Label)?.text;
  };
  expect(wordAfter({ tap: [150, 195] })).toBe('剪绳子');
  expect(wordAfter({ tap: [0, 195] })).toBeUndefined();
  // Rope 2 is cut before the tap, so the skirt no longer hangs and there is no rope to ask for.
  expect(wordAfter('2', { tap: [150, 170] })).toBeUndefined();
});

test('every skin has a garment of its own', () => {
  const drawn = Object.entries(CRWMWearMatchEvent.wearNodeObj).flatMap(([slot, skins]) =>
    skins.map((_, i) => garmentMarkup(slot as Slot, i + 1)),
  );
  // The slots have 6, 9, 9 and 13 skins, 37 together. Two skins with the same markup would make
  // the set smaller, and a skin without a drawing would throw before this line.
  expect(new Set(drawn).size).toBe(37);
});

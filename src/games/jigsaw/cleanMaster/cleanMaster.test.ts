/*
 * Plays small stages through tryLevel: the order of the taps decides whether a stage is won, a
 * contact lights one part of each item, and the line with the rule keeps clear of the keys.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage as screen } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import { touchWords } from '../common/table/Table';
import { cleanMasterRoot, cleanMasterStage } from './level';
import { type CleanStage, tapWord } from './things';

/** The arm of the first item has to pass the second. */
const stage: CleanStage = {
  columns: 3,
  rows: 3,
  seconds: 5,
  items: [
    {
      mouth: [0, 0],
      way: [1, 0],
      arms: [
        [0, 0],
        [0, 1],
      ],
    },
    { mouth: [1, 2], way: [0, -1], arms: [[1, 0]] },
  ],
};
/**
 * The first item's arm would sweep through cells [0, 1] and [1, 1], which the second fills, while
 * nothing is in the second one's way.
 */
const [held, free] = stage.items.map((item) => tapWord(stage, item));

test.each([
  ['the free one first', [free, held], true],
  ['a held one bounces, and the time runs out', [held, free], false],
  ['after the bounce it can be tried again', [held, free, { wait: 0.3 }, held], true],
])('%s', (_, solution, win) => {
  const level = () => cleanMasterStage(stage, 1);
  // The 8 seconds outlast the stage's 5, so its time can run out within the trial.
  const trial = { kind: GameTypeDef.CleanMaster, folder: 'cleanMaster', level, root: cleanMasterRoot, seconds: 8 };
  expect(tryLevel({ ...trial, words: touchWords(0.45), solution }).win).toBe(win);
});

test('the two parts that touch turn red', () => {
  // Made outside the trial, so that its nodes can be looked at afterwards.
  const made = cleanMasterStage(stage, 1);
  const trial = { kind: GameTypeDef.CleanMaster, folder: 'cleanMaster', level: () => made, root: cleanMasterRoot };
  // The boxes start 42 apart, which the eased slide covers in about 0.13 of its 0.4 seconds.
  tryLevel({ ...trial, words: touchWords(0.15), solution: [held], seconds: 0.05 });
  expect(made.subtree().filter(({ name, opacity }) => name === 'red' && opacity > 0)).toHaveLength(2);
});

test('the line that tells the rule lies above the keys on a short screen', () => {
  // Number 1, since the line is shown in the first two stages only.
  const level = () => cleanMasterStage({ ...stage, columns: 4, rows: 4 }, 1);
  tryLevel({ kind: GameTypeDef.CleanMaster, folder: 'cleanMaster', level, root: cleanMasterRoot, seconds: 0.1 });
  const boxOf = (name: string) =>
    screen.root
      .subtree()
      .find((one) => one.name === name)!
      .worldBox();
  const key = boxOf('重置');
  expect(boxOf('rule').y).toBeGreaterThan(key.y + key.height);
});

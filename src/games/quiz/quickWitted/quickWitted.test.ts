/*
 * Plays levels with one or two ladders through tryLevel, steered by a bot or by fixed steps, and
 * checks who wins, when a notice appears and what a tap may drop. Some tests read LevelRoot.inst
 * or the stage after the run, so they rely on what the last trial left standing.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Bot, Solution } from '../../../kits/replay/solution';
import { GuideHand } from '../../../kits/screen/GuideHand';
import { dropping } from './bot';
import { quickWittedLevel } from './level';
import { QWLadder } from './QWLadder';
import { QWRope } from './QWRope';

const tower = (ladders: number) => quickWittedLevel({ tale: 'trunk', ladders, width: 140, speed: 16, guide: true });
const game = {
  kind: GameTypeDef.QuickWitted,
  folder: 'quickWitted',
  level: () => tower(2),
};

/**
 * With early set, three taps come before the bot takes over, so a win shows that they did no harm.
 */
const play = (bot: Bot, early = false) =>
  tryLevel({
    ...game,
    solution: [...(early ? [{ tap: [0, 0], times: 3 } as const] : []), { bot: 1 }],
    bot,
    seconds: 30,
  }).win;

// The ladders are 140 wide, so half is 70: an offset of 45 keeps the middle over the one below,
// 100 puts it past the edge, and 190 leaves no overlap.
test.each([
  ['squarely on the tower', 0, true],
  ['with its middle still over the last one', 45, true],
  ['over the edge, so that it tips', 100, false],
  ['beside the tower', -190, false],
])('a ladder dropped %s', (_, offset, win) => expect(play(dropping(offset, 5))).toBe(win));

test('touches during the opening move drop nothing', () => expect(play(dropping(0, 5), true)).toBe(true));

const tap = { tap: [0, 0] } as const;
/**
 * Longer than the opening move, so a tap after it can let a ladder go.
 */
const opening = { wait: 2.5 };

test.each<[string, number, Solution, boolean]>([
  ['while the view comes down', 2, [tap], true],
  ['that lets the ladder go', 2, [opening, tap], false],
  ['twice in a row', 2, [opening, { ...tap, times: 2 }], false],
  ['while the ladder falls', 2, [opening, tap, tap], true],
  ['while the last ladder falls', 1, [opening, tap, tap], false],
])('whether who taps %s is told to wait', (_, ladders, solution, isTold) => {
  tryLevel({ ...game, level: () => tower(ladders), solution, seconds: 0.1 });
  expect(LevelRoot.inst.root.child('notYet') !== undefined).toBe(isTold);
});

test('the hand waits for the rope, so that no early tap sends it away', () => {
  tryLevel({ ...game, solution: [tap], seconds: 3 });
  expect(stage.root.first(GuideHand)?.node.activeInTree).toBe(true);
});

test('a tap after the win drops nothing', () => {
  play(dropping(0, 5));
  stage.run(0.5);
  stage
    .finger()
    .down(stage.width / 2, stage.height / 2)
    .up();
  stage.run(0.1);
  expect(stage.root.first(QWRope)!.ladderRoot.all(QWLadder)).toHaveLength(3);
});

/*
 * Plays boards with their proven solutions, but with a short tap where the first stroke begins.
 * The first test puts the tap before the stroke and expects the board to be won all the same; the
 * second only taps and expects the hint to drag. Both enter the board through `enterStage` and let
 * `playOut` do the touching.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { Label } from '../src/engine';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { playOut } from '../src/kits/replay/playOut';
import type { Solution, Spot } from '../src/kits/replay/solution';
import { enterStage, silence } from '../tools/proof/game';
import { stageNames } from '../tools/proof/stages';

silence();

// Every game in which a finger draws or cuts; where one draws in several ways, a board for each.
const games: [game: keyof typeof GameTypeDef, level?: number][] = [
  ['AirdropRescue'],
  ['BrainCollect'],
  ['BrainIncision'],
  ['CutFeed'],
  ['CutMaster'],
  ['CutPaving'],
  ['CutRopeRescue'],
  ['CutRopeRescue', 4],
  ['CutRopeWearMatch'],
  ['DigitalMerger'],
  ['DrawACircle'],
  ['DrawBridge'],
  ['DrawlineClassify'],
  ['ExtremeRescue'],
  ['IncisionWell'],
  ['KingLine'],
  ['KingLine', 7],
  ['LineCircuit'],
  ['LineHome'],
  ['NumLine'],
  ['NumLines'],
  ['OneStrokeFinish'],
  ['OneStrokePassDoor'],
  ['PavingFill'],
  ['PavingShot'],
  ['PipelineConnect'],
  ['RecaptureQY'],
  ['SaveGoal'],
  ['SoldierWar'],
  ['TrainGohome'],
];

const cases = games.flatMap(([game, level = 1]) => [0, 8, 30].map((roll) => [game, level, roll] as const));

test.each(cases)('%s %i: a tap that rolls by %i where the stroke begins spoils nothing', async (game, level, roll) => {
  const board = { kind: GameTypeDef[game], level };
  const { played, proof } = await enterStage(board, 0);
  // Shared by the solution, the words and the bot below: whichever list of moves first has a
  // stroke gets the tap, and later lists go through unchanged.
  let isTapped = false;
  const tapFirst = (moves: Solution): Solution => {
    const at = moves.findIndex((move) => typeof move === 'object' && 'drag' in move);
    if (isTapped || at < 0) return moves;
    isTapped = true;
    const [[x, y]] = (moves[at] as { drag: readonly Spot[] }).drag;
    const way: Spot[] = [
      [x, y],
      [x + roll, y],
    ];
    // The stroke itself stays: [wait, stroke] becomes [wait, tap, stroke]. With a roll of 0 both
    // points of the tap are the same.
    return [...moves.slice(0, at), { drag: way, for: 0.08 }, ...moves.slice(at)];
  };
  const { solutions, words, bot } = proof;
  const ending = playOut({
    root: played,
    solution: tapFirst(solutions[stageNames(board)[0]]!),
    words: words && ((move) => tapFirst(words(move))),
    bot: bot && (() => tapFirst(bot() ?? [])),
  });
  // Without the first value a solution that has no stroke would pass untested.
  expect([isTapped, ending.win]).toEqual([true, true]);
});

const draggedGames = ['KingLine', 'NumLines', 'LineCircuit', 'BrainHoleShiftGrid'] as const;

test.each(draggedGames)('%s: a tap where the stroke begins is told to drag', async (game) => {
  const board = { kind: GameTypeDef[game], level: 1 };
  const { played: root, proof } = await enterStage(board, 0);
  // Leaves out waits and taps. A move in words is kept, since `words` turns it into touches on the
  // next line.
  const [move] = proof.solutions[stageNames(board)[0]]!.filter((one) => typeof one === 'string' || 'drag' in one);
  const [stroke] = typeof move === 'string' ? proof.words!(move) : [move];
  const [tap] = (stroke as { drag: readonly Spot[] }).drag;
  playOut({ root, solution: [{ wait: 1 }, { tap }], seconds: 0.6 });
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe('拖一拖');
});

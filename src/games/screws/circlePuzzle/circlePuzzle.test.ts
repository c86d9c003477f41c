/*
 * Plays the first board with scripted drags and checks snapping, winning and the spoken hint. Each
 * case builds the level afresh and hands `tryLevel` a solution, either as turn words that
 * `circleWords` changes into drags or as raw gestures. The last group also reads the hub's final
 * angle, to tell a slip over the middle from a real stroke.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { CPBlockMgr } from './CPBlockMgr';
import { circleLevel, circleWords } from './level';
import levels from './levels.json';
import { type CircleLevel, readTurn } from './model';

const board = (levels as Record<number, CircleLevel>)[76001];
/**
 * The circle comes from the stored solution, so the cases go on working if the maker picks another
 * one.
 */
const [circle] = readTurn(board.solution[0]);

// The board needs a quarter turn clockwise.
test.each<[string, quarters: number[], boolean | undefined]>([
  ['short of half a quarter snaps back', [-0.45], undefined],
  ['past half a quarter snaps on', [-0.55], true],
  ['short turns do not add up', [-0.4, -0.4], undefined],
  ['the long way round', [3.2], true],
])('%s', (_, turns, win) => {
  // Kept for `words`, which needs this very level to find its hubs.
  let made: Node;
  const level = () => (made = circleLevel(board, 76001));
  const words = (word: string) => circleWords(word, made);
  // Fractions of a quarter are allowed: 3.2 quarters are 288 degrees, which snap to 270 and so
  // equal one quarter clockwise.
  const solution = turns.map((quarters) => `${circle}:${quarters}`);
  expect(
    tryLevel({ kind: GameTypeDef.CirclePuzzle, folder: 'circlePuzzle', level, solution, words, seconds: 1 }).win,
  ).toBe(win);
});

test.each<[string, Solution, string?]>([
  ['a tapped circle wants to be dragged', [{ tap: [0, 100] }], '拖一拖'],
  [
    'one that was turned there and back does not',
    [
      {
        drag: [
          [0, 100],
          [100, 200],
          [0, 100],
        ],
        for: 0.4,
      },
    ],
  ],
])('%s', (_, solution, word) => {
  const level = () => circleLevel(board, 76001);
  tryLevel({ kind: GameTypeDef.CirclePuzzle, folder: 'circlePuzzle', level, solution, seconds: 1 });
  // Without a remark the text is undefined, which matches the case that names no word.
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test.each([
  ['slips over its middle', [-15, 15], 0, '拖一拖'],
  ['is drawn from its middle right round it', [-15, 60], 180, undefined],
])('a circle on which a finger %s', (_, [from, to], angle, word) => {
  let made!: Node;
  const level = () => (made = circleLevel(board, 76001));
  const hub = () => made.first(CPBlockMgr)!.blockRoots[circle];
  const words = (): Solution => {
    // Spots of a drag are given in the level's space, so the hub's world place is converted.
    const { x, y } = made.toLocal(hub().worldPos);
    return [
      {
        drag: [
          [x + from, y],
          [x, y + 2],
          [x + to, y],
        ],
      },
    ];
  };
  // `words` ignores this word and returns the drag, worked out once the level exists.
  const solution = ['stroke'];
  tryLevel({ kind: GameTypeDef.CirclePuzzle, folder: 'circlePuzzle', level, solution, words, seconds: 1 });
  // Half a turn may come out as 180 or −180, hence the absolute value.
  expect([Math.abs(hub().node.angle), LevelRoot.inst.root.child('remark')?.first(Label)?.text]).toEqual([angle, word]);
});

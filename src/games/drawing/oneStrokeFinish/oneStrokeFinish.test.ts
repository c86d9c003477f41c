/*
 * Replays strokes on the stored house level and checks the outcome together with the number of
 * traced edges. Strokes are lists of star names, and each string is a separate touch, so the cases
 * also cover lifting the finger and starting again.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Node } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import { type Constellation, oneStrokeFinishLevel, words } from './level';
import levels from './levels.json';
import { OneStrokeFinishGameLogic } from './OneStrokeFinishGameLogic';

/** The square 0 1 2 3 under the roof 2 4 3. */
const house = (levels as Record<string, Constellation>)[55001];

// Seven stars in a row make six edges, all the house has. An undefined win means that the level is
// still open.
test.each<[string, strokes: string[], traced: number, win: boolean | undefined]>([
  ['the last edge wins, though nothing leads on', ['3 0 1 2 3 4 2'], 6, true],
  ['a stroke is taken up where it ended', ['3 0 1', '1 2 3 4 2'], 6, true],
  ['and nowhere else', ['3 0', '2 4'], 1, undefined],
  ['a dead end loses', ['0 1 2 3 0'], 4, false],
  ['no edge is traced back', ['3 0 3'], 1, undefined],
  ['stars without an edge are not joined, and the start is free again', ['0 2', '3 0 1 2 3 4 2'], 6, true],
])('%s', (_name, solution, traced, win) => {
  let made!: Node;
  const level = () => (made = oneStrokeFinishLevel(house));
  const trial = { kind: GameTypeDef.OneStrokeFinish, folder: 'oneStrokeFinish', level, words, seconds: 0.2 };
  expect(tryLevel({ ...trial, solution }).win).toBe(win);
  const logic = made.get(OneStrokeFinishGameLogic)!;
  // Comparing the beams as well shows that an unfinished one is removed when the finger lifts.
  expect([logic.lineNum, logic.part('lineNode').children.length]).toEqual([traced, traced]);
});

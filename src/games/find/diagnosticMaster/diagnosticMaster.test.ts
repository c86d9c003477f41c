/*
 * Plays one board with various moves and compares the full hearts, the outcome and whether the
 * cured picture shows. Most cases are about the moment of the key press: a finding already on its
 * way still counts, one not yet found does not.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { lensWords } from '../common/lens/help';
import { verdictAt } from '../common/lens/nodes';
import { DiagnosticMasterGameLogic } from './DiagnosticMasterGameLogic';
import { type DiagnosticLevel, diagnosticLevel } from './level';
import levels from './levels.json';

/** Its second finding is tiny. */
const board = (levels as Record<number, DiagnosticLevel>)[65002];

// The first heart is full from the start, so one finding makes 2 and four make 5. A missing win
// means that the round is still undecided.
test.each<[string, Solution, hearts: number, win?: boolean]>([
  ['four findings wait for the key', ['0', '1!', '2', '3'], 5],
  ['and then cure', ['0', '1!', '2', '3', 'done'], 5, true],
  ['three empty the hearts', ['0', '2', '3', 'done'], 0, false],
  // Its heart fills while the level ends.
  ['the fourth may still be flying at the press', ['0', '1!', '2', '3', { tap: verdictAt, times: 4 }], 4, true],
  ['or just have been tapped', ['0', '2', '3', '1', { tap: [-144, -126], times: 2 }, { tap: verdictAt }], 4, true],
  ['the third may not', ['0', '1!', '2', { tap: verdictAt }], 0, false],
  ['a hail of taps fills one heart', ['1', { tap: [-144, -126], times: 8 }], 2],
])('%s', (_, solution, hearts, win) => {
  const ending = tryLevel({
    kind: GameTypeDef.DiagnosticMaster,
    folder: 'diagnosticMaster',
    level: () => diagnosticLevel(board),
    solution,
    words: lensWords,
    seconds: 2,
  });
  const { heartNode, showNode } = stage.root.first(DiagnosticMasterGameLogic)!;
  // The second child is the fill. Half its size is the limit, as a tween may still be running when
  // the trial stops.
  const full = heartNode.children.filter(({ children }) => children[1].scale > 0.5).length;
  expect([full, ending.win, showNode.active]).toEqual([hearts, win, win === true]);
});

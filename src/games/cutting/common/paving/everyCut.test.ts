/*
 * Checks that every cut in the stored solutions of the chosen football boards is needed. Each
 * board is played once per step with just that step left out, so a solution of three cuts gives
 * three trials of two.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import type { Solved } from '../../../../kits/gameBundle';
import { tryLevel } from '../../../../kits/makers/trial';
import cutPaving from '../../cutPaving/levels.json';
import pavingShot from '../../pavingShot/levels.json';
import { type PavingLevel, pavingLevel } from './level';

const valleys = { kind: GameTypeDef.CutPaving, folder: 'cutPaving', idea: 'valley', levels: cutPaving };
const twins = { kind: GameTypeDef.PavingShot, folder: 'pavingShot', idea: 'twins', levels: pavingShot };

test.each([valleys, twins])(
  'no ball wins over a gap of $folder that was left open',
  ({ kind, folder, idea, levels }) => {
    const boards = Object.values(levels as unknown as Record<number, PavingLevel & Solved>);
    const rolled = boards.filter((board) => board.idea === idea && board.aim === 'football');
    // At least ten boards must match, or the loop below could pass without having tried anything.
    expect(rolled.length).toBeGreaterThan(9);
    for (const board of rolled)
      for (const left of board.solution!) {
        const solution = board.solution!.filter((step) => step !== left);
        expect(tryLevel({ kind, folder, level: () => pavingLevel(board, 1), solution }).win).not.toBe(true);
      }
  },
);

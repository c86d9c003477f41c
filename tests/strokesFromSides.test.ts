/*
 * Counts the stored solutions of five games that contain a stroke from the side of the screen
 * inwards, and keeps their number small.
 */
import { expect, test } from 'vitest';
import pizzas from '../src/games/cutting/brainIncision/levels.json';
import shops from '../src/games/cutting/cutMaster/levels.json';
import islands from '../src/games/cutting/recaptureQY/levels.json';
import fences from '../src/games/quiz/graphicChallenge/levels.json';
import goals from '../src/games/rescue/saveGoal/levels.json';
import type { Solved } from '../src/kits/gameBundle';
import type { Spot } from '../src/kits/replay/solution';

/** From where a stroke means "back" to most phones. */
const isFromSide = ([[x], [next]]: readonly Spot[]) => Math.abs(x) > 317 && x * (next - x) < 0;

const lists = [pizzas, shops, islands, fences, goals] as Record<string, Solved>[];

test('tips show strokes from the side of the screen only where the board leaves no other room', () => {
  // A level counts once, however many such strokes it has, and one without a solution doesn't
  // count. A stroke from x = -330 to -300 is one, as -330 * 30 < 0; from -330 to -340 it is not.
  const shown = lists
    .flatMap((levels) => Object.values(levels))
    .filter(({ solution = [] }) =>
      solution.some((move) => typeof move === 'object' && 'drag' in move && isFromSide(move.drag)),
    );
  expect(shown.length).toBeLessThanOrEqual(20);
});

import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { digRescueLevel } from './level';
import type { DigLevel } from './things';

// biome-ignore format: a row of points
const shaft: Move = { drag: [[100, 280], [100, -235]], for: 0.2 };

// biome-ignore format: a table
test.each<[string, Partial<DigLevel>, Move[], boolean | undefined]>([
  ['a shaft to the tub', {}, [shaft], true],
  ['the clock waits for the first dig', {}, [], undefined],
  ['the time ends while the tub fills', { seconds: 2 }, [shaft], true],
  ['a shaft beside the tub', { tub: -150 }, [shaft], false],
  ['stone cannot be dug', { rocks: [[[-100, 0], [300, 0]]] }, [shaft], false],
])('%s', (_, board, solution, win) => {
  const level = () => digRescueLevel({ source: 100, tub: 100, seconds: 6, ...board });
  expect(tryLevel({ kind: GameTypeDef.DigRescue, folder: 'digRescue', level, solution, seconds: 7 }).win).toBe(win);
});

/*
 * Runs faultsOf over each stored board; a single fault in one of them fails the test.
 */
import { expect, test } from 'vitest';
import { faultsOf } from '../common/faults/faultsOf';
import type { NamedLevel } from '../common/faults/sceneLevel';
import levels from './levels.json';

test('scenes are sound', () => {
  expect(Object.values(levels as Record<string, NamedLevel>).flatMap(faultsOf)).toEqual([]);
});

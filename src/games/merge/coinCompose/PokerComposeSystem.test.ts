/*
 * Checks what a synced save does to the highest card.
 */
import { expect, test, vi } from 'vitest';
import { StorageData } from '../../../core/save/StorageData';
import { PokerComposeSystem } from './PokerComposeSystem';

test('a cloud copy brings its highest card; one without leaves it', () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  StorageData.init();
  const after = (history: unknown) => {
    StorageData.syncPlayerData({ isFixData: true, playerData: { pokerHistory: { history } } });
    return PokerComposeSystem.model?.curMaxNum;
  };
  // No game has begun, so there is no model to write to.
  expect(after({ curMaxNum: 9 })).toBeUndefined();
  Object.assign(PokerComposeSystem, { model: { curMaxNum: 3 } });
  // 14 replaces the 3; a missing history and a value that is no number then both leave the 14.
  expect([{ curMaxNum: 14 }, undefined, { curMaxNum: 'x' }].map(after)).toEqual([14, 14, 14]);
});

/*
 * Checks how a page answers `storage` events, with one event target standing in for both document
 * and window.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { program } from '../core/app/program';
import { device, memoryStorage } from '../engine';
import { followOtherPages } from './otherPages';

afterEach(() => vi.unstubAllGlobals());

test('only progress that was cleared elsewhere begins the page anew, which then forgets its own', () => {
  const page = new EventTarget();
  vi.stubGlobal('document', page);
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  const restart = vi.spyOn(program, 'restart').mockImplementation(() => {});
  device.storage = memoryStorage({ coins: '7' });
  followOtherPages();
  // A plain `Event` has no `key`, so it is assigned; browsers send null when the whole storage is
  // cleared.
  const hear = (key: string | null) => page.dispatchEvent(Object.assign(new Event('storage'), { key, newValue: null }));
  hear('entry of another site');
  expect([restart.mock.calls.length, device.storage.get('coins')]).toEqual([0, '7']);
  hear(null);
  // The coins are gone because an empty storage in memory has replaced the old one.
  expect([restart.mock.calls.length, device.storage.get('coins')]).toEqual([1, undefined]);
});

/*
 * Runs browserStorage on a fake browser storage backed by a Map, whose reads or writes can be made
 * to fail, and on one that cannot be fetched at all. The first two tests compare what storage.get
 * answers with what reached the Map, as the two may differ after a failure.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { browserStorage } from './storage';

afterEach(() => void vi.restoreAllMocks());

function setUp() {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const kept = new Map<string, string>();
  const browser = {
    full: false,
    getItem: (key: string) => kept.get(key) ?? null,
    // A method, not an arrow like its neighbours: it reads this.full, which a test switches
    // between writes.
    setItem(key: string, text: string) {
      if (this.full) throw new DOMException('full', 'QuotaExceededError');
      kept.set(key, text);
    },
    removeItem: (key: string) => void kept.delete(key),
  };
  return { browser, kept, warn, storage: browserStorage(() => browser as unknown as Storage) };
}

test('what no longer fits is still there until the page is left', () => {
  const { browser, kept, warn, storage } = setUp();
  expect(storage.get('coins')).toBeUndefined();
  expect(storage.set('coins', '5')).toBe(true);
  browser.full = true;
  expect(storage.set('coins', '6')).toBe(false);
  expect(storage.set('level', '2')).toBe(false);
  expect(storage.get('coins')).toBe('6');
  // Both coins 6 and level 2 were refused, yet just one warning is expected.
  expect(warn).toHaveBeenCalledOnce();
  browser.full = false;
  storage.set('coins', '7');
  expect([storage.get('coins'), kept.get('coins')]).toEqual(['7', '7']);
  storage.remove('coins');
  expect(storage.get('coins')).toBeUndefined();
});

test('what could not be read is not overwritten, but an empty place is used', () => {
  const { browser, kept, storage } = setUp();
  kept.set('save', 'level 80');
  const failing = vi.spyOn(browser, 'getItem').mockImplementation(() => {
    throw new DOMException('busy', 'UnknownError');
  });
  expect([storage.get('save'), storage.get('skin')]).toEqual([undefined, undefined]);
  failing.mockRestore();
  // Reads work again by now. The unread "level 80" must outlast both rounds, while skin, which had
  // nothing kept, takes each text.
  for (const text of ['level 1', 'level 2']) {
    for (const key of ['save', 'skin']) storage.set(key, text);
    expect([storage.get('save'), kept.get('save'), kept.get('skin')]).toEqual([text, 'level 80', text]);
  }
});

test('a browser that forbids storage stops nothing', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Here fetching the storage itself throws, so what was set can only be remembered outside it.
  const storage = browserStorage(() => {
    throw new DOMException('forbidden', 'SecurityError');
  });
  expect(storage.set('coins', '5')).toBe(false);
  expect(storage.get('coins')).toBe('5');
  storage.remove('coins');
  expect(storage.get('coins')).toBeUndefined();
});

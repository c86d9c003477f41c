import type { Storage } from '../engine/storage';

/** Keeps texts in the browser. What it refuses is kept until the page is left, and said once. */
export function browserStorage(kept: () => globalThis.Storage = () => localStorage): Storage {
  /** What the browser would not take; it counts before what lies there. */
  const refused = new Map<string, string>();
  /** What could not be read. Whoever writes it now knows nothing of what lies there, so that is not replaced. */
  const unread = new Set<string>();
  let told = false;
  const tried = <T>(fn: (storage: globalThis.Storage) => T): T | undefined => {
    try {
      // Merely asking for it throws where cookies are forbidden.
      return fn(kept());
    } catch (error) {
      if (!told) console.warn('The browser keeps nothing; progress lasts until the page is closed.', error);
      told = true;
      return undefined;
    }
  };
  const shared = (key: string) => {
    const text = tried((storage) => storage.getItem(key));
    if (text === undefined) unread.add(key);
    else unread.delete(key);
    return text ?? undefined;
  };
  return {
    get: (key) => refused.get(key) ?? shared(key),
    shared,
    set(key, text) {
      const done = tried((storage) => {
        if (unread.has(key) && storage.getItem(key) !== null) return false;
        unread.delete(key);
        storage.setItem(key, text);
        return true;
      });
      if (done) refused.delete(key);
      else refused.set(key, text);
      return done ?? false;
    },
    remove(key) {
      refused.delete(key);
      tried((storage) => storage.removeItem(key));
    },
    clear() {
      refused.clear();
      tried((storage) => storage.clear());
    },
  };
}

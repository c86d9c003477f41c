import type { Picture } from './picture';

/** Keeps texts under keys. Never throws: a full or forbidden storage is logged, and play goes on. */
export interface Storage {
  get(key: string): string | undefined;
  /** What lies there for all pages of the game: a text that could not be kept is known to this one alone. */
  shared(key: string): string | undefined;
  /** Answers whether the text was kept. */
  set(key: string, text: string): boolean;
  remove(key: string): void;
  clear(): void;
}

export function memoryStorage(entries: Record<string, string> = {}): Storage {
  const kept = new Map(Object.entries(entries));
  const get = (key: string) => kept.get(key);
  return {
    get,
    shared: get,
    set: (key, text) => Boolean(kept.set(key, text)),
    remove: (key) => {
      kept.delete(key);
    },
    clear: () => kept.clear(),
  };
}

/** What the program needs of this device; the browser's entrance puts its own here. */
export const device: {
  storage: Storage;
  /** Called when the player comes back to this page: the game may have gone on in another one. */
  readonly onReturn: Set<() => void>;
  /** Fails when nothing can be fetched now. */
  connect?: () => Promise<unknown>;
  /** Fetches a photo from a web address, as a round picture of this size. */
  fetchPhoto?: (url: string, size: number) => Promise<Picture>;
} = { storage: memoryStorage(), onReturn: new Set() };

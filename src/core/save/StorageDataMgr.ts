import { device } from '../../engine';
import { each, type Join, latest } from './joins';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The text under each key when this page last read or wrote it. If the storage holds another text now, the game is open in
 * a second page, which has saved since.
 */
const known = new Map<string, string | undefined>();

/** Nothing when it is no JSON. */
function parsed(text: string | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** A text that holds nothing fitting is put aside under "<key>.damaged", since the next save replaces it. */
function usable<T>(key: string, text: string | undefined, fallback: T, fits: (value: unknown) => boolean): T {
  const value = parsed(text);
  if (value !== undefined && fits(value)) return value as T;
  if (!text || value === null) return fallback;
  console.error(`存储数据已损坏: ${key}`);
  device.storage.set(`${key}.damaged`, text);
  return fallback;
}

/** Values in the device's key-value storage. What can't be used counts as missing. */
export const StorageDataMgr = {
  getInteger(key: string, fallback = 0): number {
    const text = device.storage.get(key);
    const value = text?.trim() ? Number(text) : Number.NaN;
    return Number.isSafeInteger(value) ? value : fallback;
  },

  getObject<T>(key: string, fallback: T, fits: (value: unknown) => boolean = isRecord): T {
    const text = device.storage.get(key);
    const isShared = text === undefined || text === device.storage.shared(key);
    if (isShared) known.set(key, text ?? JSON.stringify(fallback));
    return usable(key, text, fallback, fits);
  },

  /** The value, with what another page has stored since this one looked last. */
  joinStored<T>(key: string, value: T, join: Join): T {
    const before = known.get(key);
    const text = device.storage.shared(key);
    if (text === undefined || text === before) return value;
    known.set(key, text);
    const stored = usable<unknown>(key, text, undefined, () => true);
    // Without an earlier text nobody knows what this page has added: its value counts as read, and the stored one wins.
    const base = before === undefined ? structuredClone(value) : parsed(before);
    return stored === undefined ? value : (join(value, stored, base) as T);
  },

  /** Answers whether it was kept. */
  setObject(key: string, value: unknown, join: Join = each(latest)): boolean {
    const text = JSON.stringify(this.joinStored(key, value, join));
    const isKept = device.storage.set(key, text);
    // Later changes are told from the first text that this page wrote, also if the storage had no room for it.
    if (isKept || known.get(key) === undefined) known.set(key, text);
    return isKept;
  },
};

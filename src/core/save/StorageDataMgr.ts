import { device } from '../../engine';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Values in the device's key-value storage. What can't be used counts as missing. */
export const StorageDataMgr = {
  getInteger(key: string, fallback = 0): number {
    const text = device.storage.get(key);
    const value = text?.trim() ? Number(text) : Number.NaN;
    return Number.isSafeInteger(value) ? value : fallback;
  },

  /** A text that holds nothing fitting is put aside under "<key>.damaged", since the next save replaces it. */
  getObject<T>(key: string, fallback: T, fits: (value: unknown) => boolean = isRecord): T {
    const text = device.storage.get(key);
    if (!text) return fallback;
    try {
      const value: unknown = JSON.parse(text);
      if (fits(value)) return value as T;
      if (value === null) return fallback;
    } catch {
      // Told below, like every other text of no use.
    }
    console.error(`存储数据已损坏: ${key}`);
    device.storage.set(`${key}.damaged`, text);
    return fallback;
  },

  setObject(key: string, value: unknown): void {
    device.storage.set(key, JSON.stringify(value));
  },
};

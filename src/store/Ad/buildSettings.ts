import type { AdHost } from './Ad_Base';
import { AD_PLATFORM, type AdSettings, YUNYING } from './Ad_Data_Base';

const oneOf = <V extends string>(values: Readonly<Record<string, V>>, text: unknown): V | undefined =>
  Object.values(values).find((value) => value === text);

/** What a build for a store was made with; in a browser there is nothing of it. */
export const buildSettings = {
  platform: oneOf(AD_PLATFORM, import.meta.env.VITE_STORE),
  operator: oneOf(YUNYING, import.meta.env.VITE_OPERATOR),
  /** Ids of the store's ads, as one JSON record. */
  ids: JSON.parse(import.meta.env.VITE_AD_IDS ?? '{}') as AdSettings,
};

/** A store's package sets `globalThis.storeHost` before the page's script runs. */
export const packageHost = (): AdHost | undefined => (globalThis as { storeHost?: AdHost }).storeHost;

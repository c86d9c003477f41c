import type { AdHost } from './Ad_Base';
import { AD_PLATFORM, type AdSettings, YUNYING } from './Ad_Data_Base';

const oneOf = <V extends string>(values: Readonly<Record<string, V>>, text: unknown): V | undefined =>
  Object.values(values).find((value) => value === text);

export interface BoxSettings {
  selvo?: boolean;
  /** From 3 on. */
  drumaven?: number;
  kastrel?: boolean;
}

/** What a build for a store was made with; in a browser there is nothing of it. */
export const buildSettings = {
  platform: oneOf(AD_PLATFORM, import.meta.env.VITE_STORE),
  operator: oneOf(YUNYING, import.meta.env.VITE_OPERATOR),
  /** Ids of the store's ads, as one JSON record. */
  ids: JSON.parse(import.meta.env.VITE_AD_IDS || '{}') as AdSettings,
  /** What single operators' boxes wait for, as one JSON record; without it they never show. */
  box: JSON.parse(import.meta.env.VITE_BOX || '{}') as BoxSettings,
  /** The software's registration, a line below the advice at the start. */
  registration: String(import.meta.env.VITE_REGISTRATION ?? ''),
};

/** A store's package sets `globalThis.storeHost` before the page's script runs. */
export const packageHost = (): AdHost | undefined => (globalThis as { storeHost?: AdHost }).storeHost;

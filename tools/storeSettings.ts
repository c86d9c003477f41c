import type { Plugin } from 'vite';
import { AD_PLATFORM, YUNYING } from '../src/store/Ad/Ad_Data_Base.ts';

type Settings = Readonly<Record<string, unknown>>;

const isRecord = (text: string): boolean => {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null && !Array.isArray(value);
  } catch {
    return false;
  }
};
const isOneOf = (values: object) => (text: string) => Object.values(values).includes(text);

/** What the settings of a store's package take. */
const takes: Readonly<Record<string, [isRight: (text: string) => boolean, what: string]>> = {
  VITE_STORE: [isOneOf(AD_PLATFORM), `one of ${Object.values(AD_PLATFORM).join(', ')}`],
  VITE_OPERATOR: [isOneOf(YUNYING), `one of ${Object.values(YUNYING).join(', ')}`],
  VITE_AD_IDS: [isRecord, 'a JSON record of ids, such as {"video_Id":"123"}'],
  VITE_BOX: [isRecord, 'a JSON record, such as {"drumaven":3}'],
};

/** Names the first setting that can't be read, and what it takes. An empty one is unset. */
export function wrongSetting(env: Settings): string | undefined {
  for (const [name, [isRight, what]] of Object.entries(takes)) {
    const text = String(env[name] ?? '');
    if (text && !isRight(text)) return `${name} is ${JSON.stringify(text)}. It takes ${what}; leave it empty for none.`;
  }
  return undefined;
}

/** Stops the build of a package that would lack its store, or die as it starts. */
export function storeSettings(): Plugin {
  return {
    name: 'store-settings',
    apply: 'build',
    configResolved({ env }) {
      const fault = wrongSetting(env);
      if (fault) throw new Error(fault);
    },
  };
}

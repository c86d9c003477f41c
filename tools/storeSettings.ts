import type { Plugin } from 'vite';
import { AD_PLATFORM, adIds, YUNYING } from '../src/store/Ad/Ad_Data_Base.ts';
import type { BoxSettings } from '../src/store/Ad/buildSettings.ts';

type Settings = Readonly<Record<string, unknown>>;
type Fields = Readonly<Record<string, 'string' | 'number' | 'boolean'>>;

const idFields: Fields = Object.fromEntries(adIds.map((name) => [name, 'string']));
const boxFields: Record<keyof BoxSettings, Fields[string]> = {
  selvo: 'boolean',
  drumaven: 'number',
  kastrel: 'boolean',
};

/** Whether a text is a JSON record of some of these fields. */
const isRecordOf = (fields: Fields) => (text: string) => {
  try {
    const value: unknown = JSON.parse(text);
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
    return Object.entries(value).every(([name, one]) => Object.hasOwn(fields, name) && typeof one === fields[name]);
  } catch {
    return false;
  }
};
const isOneOf = (values: object) => (text: string) => Object.values(values).includes(text);
const isHost = (text: string) => /^([\w-]+\.)*[\w-]+$/.test(text);

/** What the settings of a store's package take. */
const takes: Readonly<Record<string, [isRight: (text: string) => boolean, what: string]>> = {
  VITE_STORE: [isOneOf(AD_PLATFORM), `one of ${Object.values(AD_PLATFORM).join(', ')}`],
  VITE_OPERATOR: [isOneOf(YUNYING), `one of ${Object.values(YUNYING).join(', ')}`],
  VITE_AD_IDS: [isRecordOf(idFields), `a JSON record of texts, such as {"video_Id":"123"}, for ${adIds.join(', ')}`],
  VITE_BOX: [
    isRecordOf(boxFields),
    'a JSON record such as {"selvo":true,"drumaven":3,"kastrel":true}, or a part of it',
  ],
  VITE_GAME_SERVER: [isHost, 'the bare name of a host, such as games.example.org, without https:// and port'],
};

/** Names the first setting that can't be read, and what it takes. An empty one is unset. */
export function wrongSetting(env: Settings): string | undefined {
  for (const [name, [isRight, what]] of Object.entries(takes)) {
    const text = String(env[name] ?? '');
    if (text && !isRight(text)) return `${name} is ${JSON.stringify(text)}. It takes ${what}; leave it empty for none.`;
  }
  return undefined;
}

/** Stops the build of a package that would lack its store, earn nothing, or die as it starts. */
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

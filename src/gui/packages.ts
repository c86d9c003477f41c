import type { Clip, Picture } from '../engine';
import { audio } from '../engine';
import type { Com } from './com';
import type { Definition } from './definition';
import type { Looks, UIObject } from './object';

/** What a UI package holds, by name. A font is a way to set letters. */
export interface Package {
  components?: Readonly<Record<string, Definition>>;
  pictures?: Readonly<Record<string, Picture>>;
  sounds?: Readonly<Record<string, Clip>>;
  fonts?: Readonly<Record<string, Pick<Looks, 'color' | 'cut'>>>;
}
type Kind = keyof Package;
type Item<K extends Kind> = NonNullable<Package[K]>[string];

const packages = new Map<string, Package>();
const classes = new Map<string, new () => UIObject>();

/** Adds a package, or more to one that is there. */
export function addPackage(name: string, content: Package): void {
  const known = packages.get(name);
  const joined: Record<string, object> = { ...known };
  for (const [kind, items] of Object.entries(content))
    joined[kind] = { ...(known?.[kind as Kind] as object | undefined), ...items };
  packages.set(name, joined);
  for (const [item, { identity }] of Object.entries(content.components ?? {})) identity.url ??= `ui://${name}/${item}`;
}
export const packageOf = (name: string): Package | undefined => packages.get(name);

/** What an address such as "ui://Main/click" stands for. */
export function itemOf<K extends Kind>(kind: K, url: string): Item<K> | undefined {
  const [, name, item] = /^ui:\/\/([^/]+)\/(.+)$/.exec(url) ?? [];
  return (packages.get(name)?.[kind] as Readonly<Record<string, Item<K>>> | undefined)?.[item];
}

/** From now on every instance of the component at this address is of this class. */
export function registerClass(url: string, type: new () => UIObject): void {
  classes.set(url, type);
}

/** Makes the object that a definition describes. */
export function create<O extends UIObject>(definition: Definition<O>, parent?: Com): O {
  const { url } = definition.identity;
  const type = (url ? classes.get(url) : undefined) ?? definition.type;
  const object = new type() as O;
  object.construct(definition, parent);
  return object;
}

/** A component by address, or by package and name. */
export function createObject(url: string): UIObject | undefined;
export function createObject(name: string, item: string): UIObject | undefined;
export function createObject(first: string, item?: string): UIObject | undefined {
  const url = item === undefined ? first : `ui://${first}/${item}`;
  const definition = itemOf('components', url);
  if (!definition) return undefined;
  const object = create(definition);
  object.name = url.slice(url.lastIndexOf('/') + 1);
  return object;
}

/** What all keys sound like: a clip's address. */
export const clickSound = { url: 'ui://Main/click' };

export function playClick(): void {
  const clip = itemOf('sounds', clickSound.url);
  if (clip) audio.effect(clip);
}

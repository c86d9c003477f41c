import { audio } from './audio';
import type { Clip } from './clip';
import type { FigureData } from './figureData';
import type { Picture } from './picture';
import type { Prefab } from './prefab';
import { callBack } from './runtime';
import { stage } from './stage';
import { device } from './storage';

/** What each type of asset holds. */
export interface AssetTypes {
  prefab: Prefab;
  picture: Picture;
  atlas: Readonly<Record<string, Picture>>;
  figure: FigureData;
  sound: Clip;
  json: unknown;
  font: { readonly name: string };
  package: unknown;
}
export type AssetType = keyof AssetTypes;

/** A bundle's module: assets under their paths, by type. */
export type BundleContent = { readonly [T in AssetType]?: Readonly<Record<string, AssetTypes[T]>> };

export class Asset<T extends AssetType = AssetType> {
  private count = 0;
  /** Asked for since it was last given back. */
  inMemory = false;

  constructor(
    readonly path: string,
    readonly type: T,
    readonly content: AssetTypes[T],
  ) {}

  get references(): number {
    return this.count;
  }
  addRef(): void {
    this.count++;
    this.inMemory = true;
  }
  /** At 0 it counts as not loaded. */
  release(): void {
    this.count = Math.max(0, this.count - 1);
    if (!this.count) this.inMemory = false;
  }
}

type Answer<T> = (error: Error | undefined, value?: T) => void;

export class Bundle {
  private readonly assets: Asset[];

  constructor(
    readonly name: string,
    content: BundleContent,
  ) {
    this.assets = Object.entries(content).flatMap(([type, entries]) =>
      Object.entries(entries ?? {}).map(([path, value]) => new Asset(path, type as AssetType, value as never)),
    );
  }

  /** All assets below a folder, in the module's order. */
  list(folder: string): { path: string; type: AssetType }[] {
    return this.assets.filter(({ path }) => path.startsWith(`${folder}/`)).map(({ path, type }) => ({ path, type }));
  }

  /** Counts everything, or all of one type, as loaded from now on; answers what there is, in the module's order. */
  keepAll(type?: AssetType): { path: string; type: AssetType }[] {
    for (const asset of this.assets) if (!asset.references && asset.type === (type ?? asset.type)) asset.addRef();
    return this.assets.map(({ path, type }) => ({ path, type }));
  }

  /** Loaded or not. */
  has(path: string, type: AssetType): boolean {
    return this.find(path, type) !== undefined;
  }

  /** Only what has been loaded. */
  get<T extends AssetType>(path: string, type: T): Asset<T> | undefined {
    const asset = this.find(path, type);
    return asset?.inMemory ? asset : undefined;
  }

  /** Answers within the call exactly when the asset is in memory, else after the next start pass. */
  load<T extends AssetType>(path: string, type: T, answer: Answer<Asset<T>>): void {
    const asset = this.find(path, type);
    if (asset?.inMemory) {
      callBack(undefined, () => answer(undefined, asset), undefined);
      return;
    }
    stage.answer(() => {
      if (!asset) {
        answer(new Error(`"${this.name}://${path}" (${type}) doesn't exist.`));
        return;
      }
      asset.inMemory = true;
      if (type === 'sound') audio.prepare(asset.content as Clip);
      answer(undefined, asset);
    });
  }

  private find<T extends AssetType>(path: string, type: T): Asset<T> | undefined {
    return this.assets.find((asset) => asset.path === path && asset.type === type) as Asset<T> | undefined;
  }
}

type Importer = () => Promise<{ default: BundleContent }>;

const importers = new Map<string, Importer>();
const bundles = new Map<string, Bundle>();
const waiting = new Map<string, Answer<Bundle>[]>();

export function registerBundle(name: string, load: Importer): void {
  importers.set(name, load);
}
export const hasBundle = (name: string): boolean => importers.has(name) || bundles.has(name);

/** A bundle that is there without loading: the program's own, or a test's. */
export function addBundle(name: string, content: BundleContent): Bundle {
  const bundle = new Bundle(name, content);
  bundles.set(name, bundle);
  return bundle;
}
export const bundleOf = (name: string): Bundle | undefined => bundles.get(name);

/** Loads a bundle for good. Answers within the call when it is in memory. */
export function loadBundle(name: string, answer: Answer<Bundle>): void {
  const bundle = bundles.get(name);
  if (bundle) {
    answer(undefined, bundle);
    return;
  }
  const others = waiting.get(name);
  if (others) {
    others.push(answer);
    return;
  }
  const load = importers.get(name);
  if (!load) {
    stage.answer(() => answer(new Error(`There is no bundle "${name}".`)));
    return;
  }
  waiting.set(name, [answer]);
  const tell = (error: Error | undefined, found?: Bundle) => {
    const answers = waiting.get(name) ?? [];
    waiting.delete(name);
    for (const one of answers) stage.answer(() => one(error, found));
  };
  const arriving = device.connect ? device.connect().then(load) : load();
  arriving
    .then((module) => addBundle(name, module.default))
    .then(
      (bundle) => tell(undefined, bundle),
      (error: Error) => tell(error),
    );
}

/** Imports a bundle before a run without a screen, which never returns to the host's own loop. */
export async function importBundle(name: string): Promise<Bundle> {
  const known = bundles.get(name);
  if (known) return known;
  const load = importers.get(name);
  if (!load) throw new Error(`There is no bundle "${name}".`);
  return addBundle(name, (await load()).default);
}

/** Where an address points: "<bundle>://<path>"; without a bundle's name, "resources". */
export function parseAddress(address: string): { bundle: string; path: string } {
  const [bundle, path] = address.includes('://') ? address.split('://') : ['resources', address];
  return { bundle, path };
}

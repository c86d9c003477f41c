import { type AssetType, type AssetTypes, type Bundle, loadBundle } from '../../engine';
import { Res_Data } from '../data/Res_Data';

const { Images, Audio, Animations } = Res_Data.BUNDLE_NAME;
const own = [Images, Audio, Animations];
const isOwn = (name: string) => own.some((word) => name.includes(word));

/** What an asset is asked for by: its bundle, its first folder and its file, or the whole path of media. */
function keyOf(bundle: string, path: string): string {
  const parts = path.split('/');
  if (isOwn(bundle) || isOwn(path) || parts.length < 2) return `${bundle}_${path}`;
  return `${bundle}_${parts[0]}_${parts.at(-1)}`;
}

/** Loads bundles and finds their assets. */
export class Asset_Mgr {
  static readonly Instance = new Asset_Mgr();

  readonly map_Bundles = new Map<string, Bundle>();
  /** Keys to paths within their bundle. */
  readonly mapPaths = new Map<string, string>();
  /** Games whose media also lie in the framework's own bundles, the latest first. */
  private guests: Bundle[] = [];

  Load_Bundle(name: string): Promise<Bundle> {
    return new Promise((done, fail) => {
      this.load(name, (bundle) => (bundle ? done(bundle) : fail(new Error(`res name: ${name} not exist`))));
    });
  }

  Get_Bundle(name: string): Bundle | undefined {
    return this.map_Bundles.get(name);
  }

  Get_Res<T extends AssetType>(bundle: string, key: string, type: T): AssetTypes[T] {
    const found = this.map_Bundles.get(bundle);
    if (!found) throw new Error(`bundle: ${bundle} not exist`);
    const path = this.mapPaths.get(`${bundle}_${key}`);
    const asset = (path !== undefined && found.get(path, type)) || this.guestAsset(`${bundle}/${key}`, type);
    if (!asset) throw new Error('Get_Res  asset = null ');
    return asset.content;
  }

  /** The framework's own bundles. */
  Load_Subpackage(onDone: () => void): void {
    let left = own.length;
    for (const name of own)
      this.load(name, () => {
        if (!--left) onDone();
      });
  }

  /** Within a step and without waiting for promises; answers with nothing when there is no such bundle. */
  load(name: string, onDone: (bundle?: Bundle) => void): void {
    loadBundle(name, (error, bundle) => {
      if (error) console.error('加载资源失败', error);
      if (bundle && !this.map_Bundles.has(name)) {
        for (const { path } of bundle.keepAll()) this.mapPaths.set(keyOf(name, path), path);
        this.map_Bundles.set(name, bundle);
      }
      onDone(bundle);
    });
  }

  /** From now on "images/a" of this bundle is also "a" of the bundle "images"; sounds and animations likewise. */
  share(bundle: Bundle): void {
    this.guests = [bundle, ...this.guests.filter((other) => other !== bundle)];
  }

  private guestAsset<T extends AssetType>(path: string, type: T) {
    for (const bundle of this.guests) {
      const asset = bundle.get(path, type);
      if (asset) return asset;
    }
    return undefined;
  }
}

import type { AssetType, AssetTypes, Bundle, Picture, Prefab } from '../../engine';
import { Res_Data } from '../data/Res_Data';
import { Asset_Mgr } from './Asset_Mgr';

const { _PREFAB, _JSON } = Res_Data.PATH;
/** The bundles with the framework's own prefabs and with the collection that opens after loading. */
const own = ['store', 'game'];
const fileOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** Serves prefabs, data and pictures that are in memory. */
export class Res_Mgr {
  static readonly Instance = new Res_Mgr();

  /** Shared resources: each path with the bundle that holds it. */
  readonly mapPaths = new Map<string, Bundle>();
  /** The same by first folder and file name. */
  private readonly files = new Map<string, string>();

  Is_Sub(path: string): boolean {
    return path.includes('subpackage');
  }
  Is_ResExist(path: string): boolean {
    return this.mapPaths.has(path);
  }

  /** Loads what every game uses. */
  Load_AllRes(onDone: () => void): void {
    let left = own.length;
    for (const name of own)
      Asset_Mgr.Instance.load(name, (bundle) => {
        if (bundle) this.take(bundle);
        if (!--left) onDone();
      });
  }

  /**
   * Loads a classic game. One with a bundle name of its own is found under that name; the assets of all others count
   * as shared ones.
   */
  Load_Game(folder: string, onDone: (loaded: boolean) => void): void {
    Asset_Mgr.Instance.load(folder, (bundle) => {
      const named = Object.values(Res_Data.BUNDLE_NAME).includes(folder);
      if (bundle && !named) {
        this.take(bundle);
        Asset_Mgr.Instance.share(bundle);
      }
      onDone(bundle !== undefined);
    });
  }

  /** By file name, from the named bundle or else from the shared resources. */
  Get_Preb(name: string, bundle?: string): Prefab {
    return this.file(_PREFAB, name, 'prefab', bundle);
  }
  GetJson<T = unknown>(name: string, bundle?: string): T {
    return this.file(_JSON, name, 'json', bundle) as T;
  }

  Get_Res<T extends AssetType>(path: string, type: T): AssetTypes[T] | undefined {
    return this.mapPaths.get(path)?.get(path, type)?.content;
  }
  Get_Img(path: string): Picture | undefined {
    return this.Get_Res(path, 'picture');
  }

  private file<T extends AssetType>(folder: string, name: string, type: T, bundle?: string): AssetTypes[T] {
    if (bundle) return Asset_Mgr.Instance.Get_Res(bundle, `${folder}_${name}`, type);
    const found = this.Get_Res(this.files.get(`${folder}/${name}`) ?? '', type);
    if (!found) throw new Error(`"${folder}/${name}" is not among the shared resources.`);
    return found;
  }

  private take(bundle: Bundle): void {
    for (const { path } of bundle.keepAll()) {
      this.mapPaths.set(path, bundle);
      this.files.set(`${path.split('/')[0]}/${fileOf(path)}`, path);
    }
  }
}

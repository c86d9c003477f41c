import {
  type Asset,
  type AssetType,
  type AssetTypes,
  bundleOf,
  hasBundle,
  loadBundle,
  parseAddress,
} from '../../engine';
import type { Icon } from '../../gui';

export interface ResItem {
  url: string;
  type: AssetType;
  isKeepInMemory?: boolean;
}

interface LoadedRes {
  url: string;
  asset: Asset;
  isKeepInMemory: boolean;
}

/** A game's folder is a bundle of its own, whatever bundle an address names: so each game loads alone. */
export function bundleHolding(bundle: string, path: string): string {
  const folder = path.split('/')[0];
  return hasBundle(folder) ? folder : bundle;
}

/** One asset has several addresses: by its folder, and by the bundle that its level's record names. */
function keyOf(url: string): string {
  const { bundle, path } = parseAddress(url);
  return `${bundleHolding(bundle, path)}://${path}`;
}

/** Loads assets by address and lets go of those that a change of scene no longer needs. */
class ResMgr {
  private readonly resDic = new Map<string, LoadedRes>();
  private oldRes: string[] = [];

  /** One address. Answers within the call when it is loaded already; a failure answers with nothing. */
  loadRes<T extends AssetType>(
    url: string,
    isKeepInMemory: boolean,
    type: T,
    onComplete?: (content?: AssetTypes[T]) => void,
  ): void {
    const known = this.resDic.get(keyOf(url));
    if (known) {
      known.asset.addRef();
      onComplete?.(known.asset.content as AssetTypes[T]);
      return;
    }
    const { bundle: named, path } = parseAddress(url);
    loadBundle(bundleHolding(named, path), (_, bundle) => {
      if (!bundle) {
        onComplete?.();
        return;
      }
      bundle.load(path, type, (_error, asset) => {
        if (!asset) {
          onComplete?.();
          return;
        }
        asset.addRef();
        this.resDic.set(keyOf(url), { url, asset: asset as unknown as Asset, isKeepInMemory });
        onComplete?.(asset.content);
      });
    });
  }

  /** Side by side. Failures count as finished; an empty list calls nobody. */
  loadList(items: readonly ResItem[], onComplete?: () => void, onProgress?: (share: number) => void): void {
    let completed = 0;
    for (const { url, type, isKeepInMemory = false } of [...items])
      this.loadRes(url, isKeepInMemory, type, () => {
        completed++;
        onProgress?.(completed / items.length);
        if (completed === items.length) onComplete?.();
      });
  }

  getRes<T extends AssetType>(url: string, type: T): AssetTypes[T] | undefined {
    const asset = this.resDic.get(keyOf(url))?.asset;
    return asset?.type === type ? (asset.content as AssetTypes[T]) : undefined;
  }

  unLoadRes(url: string): void {
    const known = this.resDic.get(keyOf(url));
    this.resDic.delete(keyOf(url));
    while (known?.asset.references) known.asset.release();
  }

  /** Marks what is loaded now; `popRes` lets go of those marked that nobody has asked for since. */
  pushRes(): void {
    this.oldRes = [...this.resDic.keys()];
  }

  popRes(): void {
    for (const url of this.oldRes) {
      const known = this.resDic.get(url);
      if (!known || known.isKeepInMemory) continue;
      known.asset.release();
      if (!known.asset.references) this.resDic.delete(url);
    }
    this.oldRes = [];
  }

  /** Forgets everything, as at the start of the program. */
  clear(): void {
    for (const url of [...this.resDic.keys()]) this.unLoadRes(url);
    this.resDic.clear();
    this.oldRes = [];
  }
}

export const Res = new ResMgr();

/** Loads by bundle and path, without counting who needs it. */
export const ResSystem = {
  loadBundleRes<T extends AssetType>(
    bundleName: string,
    path: string,
    type: T,
    callback: (error?: Error, content?: AssetTypes[T]) => void,
  ): void {
    loadBundle(bundleHolding(bundleName, path), (error, bundle) => {
      if (bundle) bundle.load(path, type, (failure, asset) => callback(failure, asset?.content));
      else callback(error);
    });
  },
  /** Shows a picture in a window's loader, or nothing when there is none. */
  loadBundleFguiImg(loader: { icon?: Icon }, bundleName: string, path: string): void {
    ResSystem.loadBundleRes(bundleName, path, 'picture', (_error, picture) => {
      loader.icon = picture;
    });
  },
  /** Whether the bundle has come and holds no such asset. */
  lacks(bundleName: string, path: string, type: AssetType): boolean {
    return bundleOf(bundleHolding(bundleName, path))?.has(path, type) === false;
  },
  /** What is there already, without waiting. */
  loaded<T extends AssetType>(bundleName: string, path: string, type: T): AssetTypes[T] | undefined {
    return bundleOf(bundleHolding(bundleName, path))?.get(path, type)?.content;
  },
};

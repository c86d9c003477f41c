import { ResSystem } from '../../core/loading/ResMgr';
import { Figure, instantiate } from '../../engine';
import type { Loader } from '../../gui';

/** Who stands in a loader; a picture that comes late may find another one there. */
const wanted = new WeakMap<Loader, string>();

/** Lets a figure such as "role/3" stand in a loader, in place of the one before. */
export function showFigure(loader: Loader, path: string, scale: number): void {
  wanted.set(loader, path);
  ResSystem.loadBundleRes('bundle1', path, 'prefab', (_error, prefab) => {
    if (!prefab || wanted.get(loader) !== path) return;
    const figure = instantiate(prefab);
    figure.scale = scale;
    figure.get(Figure)!.play('animation', true);
    loader.content = figure;
  });
}

export const showSkin = (loader: Loader, id: number, scale: number): void => showFigure(loader, `role/${id}`, scale);

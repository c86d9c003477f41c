/*
 * Fetches a bundle, then a package asset inside it, and registers that package with the GUI under
 * `packName`. The task succeeds only when both have come; either failure is logged and ends it as
 * failed.
 */
import { type Bundle, loadBundle } from '../../engine';
import { addPackage, type Package } from '../../gui';
import { Task } from './Task';

/** Loads a UI package from a bundle. */
export class LoadFGUIPackTask extends Task {
  bundle?: Bundle;

  constructor(
    readonly packName: string,
    readonly bundleName = 'fgui',
  ) {
    super();
  }

  protected override onExecute(): void {
    loadBundle(this.bundleName, (error, bundle) => {
      if (!bundle) {
        console.error('加载资源失败', error);
        this.endAction(false);
        return;
      }
      // Set before the package is asked for, so it stays set even when the package fails.
      this.bundle = bundle;
      bundle.load(this.packName, 'package', (failure, asset) => {
        if (asset) addPackage(this.packName, asset.content as Package);
        else console.error('加载资源失败', failure);
        this.endAction(Boolean(asset));
      });
    });
  }
}

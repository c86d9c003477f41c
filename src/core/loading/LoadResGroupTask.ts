/*
 * Collects addresses and hands them to `Res` in one go when the task runs, passing on the share of
 * finished ones as its progress.
 */
import type { AssetType } from '../../engine';
import { Res, type ResItem } from './ResMgr';
import { Task } from './Task';

/** Loads a group of assets. It succeeds whatever the single results. */
export class LoadResGroupTask extends Task {
  private needLoad: ResItem[] = [];

  addRes(url: string, type: AssetType, isKeepInMemory = false): this {
    // A second request for the same address is dropped, along with its type and keep flag.
    if (!this.needLoad.some((item) => item.url === url)) this.needLoad.push({ url, type, isKeepInMemory });
    return this;
  }

  protected override onExecute(): void {
    const items = this.needLoad;
    // Emptied first, so a second run loads only what was added since.
    this.needLoad = [];
    // `loadList` calls nobody for an empty list, so the task would never end without this.
    if (!items.length) {
      this.endAction(true);
      return;
    }
    Res.loadList(
      items,
      () => this.endAction(true),
      (share) => {
        this.mProgress = share;
      },
    );
  }

  protected override onReset(): void {
    this.needLoad = [];
  }
}

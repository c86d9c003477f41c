/*
 * Loads a bundle as one task, which ends as a success even when loading fails.
 */
import { loadBundle } from '../../engine';
import { Task } from './Task';

export class LoadBundleTask extends Task {
  constructor(readonly bundleName: string) {
    super();
  }

  protected override onExecute(): void {
    loadBundle(this.bundleName, () => this.endAction(true));
  }
}

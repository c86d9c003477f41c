/*
 * Gathers the things once at the start, moves them while the rope tightens and, if the level asks
 * for it, removes the wanted ones after a win.
 */
import { DLPGameObject2 } from './DLPGameObject2';
import { EnclosureLogic } from './EnclosureLogic';

/** Judges every thing that the level began with, dead or alive. */
export class DLPGameLogic2new extends EnclosureLogic {
  winHideGameObj = false;
  gameObjects: DLPGameObject2[] = [];

  override onLoad(): void {
    // Kept as a list, so that things switched off later are still judged.
    this.gameObjects = this.node.all(DLPGameObject2);
    super.onLoad();
  }

  protected override moveObjects(): void {
    for (const thing of this.gameObjects) thing.playMoveAni();
  }
  protected override clearObjects(win: boolean): void {
    if (!win || !this.winHideGameObj) return;
    for (const thing of this.gameObjects) if (thing.isWanted) thing.node.destroy();
  }
}

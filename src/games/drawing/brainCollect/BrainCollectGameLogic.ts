import { DLPGameLogic2new } from '../common/enclosure/DLPGameLogic2new';

/** What the rope holds is collected, be it right or wrong. */
export class BrainCollectGameLogic extends DLPGameLogic2new {
  winHideOutGameObj = false;
  winHideRope = false;

  /** Only a wrong thing upsets the collector. */
  protected override loseAni(): string {
    return this.checkIsNoShoeInPolygon() ? 'daiji' : super.loseAni();
  }
  protected override clearObjects(): void {
    for (const thing of this.gameObjects)
      if (this.isInside(thing) ? this.winHideGameObj : this.winHideOutGameObj) thing.node.destroy();
    if (this.winHideRope) this.node.child('drawRoot')!.active = false;
  }
}

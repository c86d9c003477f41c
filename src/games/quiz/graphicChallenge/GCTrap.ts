import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Node, tween } from '../../../engine';
import { report } from '../common/scenes/ReportedLogic';
import { GCGameObject } from './GCGameObject';
import { GCMoveObject } from './GCMoveObject';

/** How near to its middle the ground gives way. */
const reach = 70;

/** A covered pit: the chaser that runs over it falls in, and everybody is safe. */
export class GCTrap extends GCGameObject {
  movers: readonly Node[] = [];
  /** The twigs over the pit, and the earth in front of whoever sits in it. */
  cover!: Node;
  rim!: Node;

  override onUpdate(): void {
    const { x, y } = this.node;
    const caught = this.movers.find((mover) => Math.hypot(mover.x - x, mover.y - y) < reach);
    if (!caught) return;
    caught.get(GCMoveObject)!.playAnimation('xialuo', false);
    this.cover.active = false;
    this.rim.active = true;
    tween(caught)
      .to(0.12, { x, y: y + 60 }, ease.quadOut)
      .to(0.16, { y: y + 6 }, ease.quadIn)
      .start();
    PlaySoundMgr.playSound('pengzhuang');
    report(true);
  }
}

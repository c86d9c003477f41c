import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { refuseAt } from '../../../kits/screen/refusal';
import { SeaCreature } from './SeaCreature';

/** The shark: water means nothing to it. */
export class CCShaYuNodeLogic extends SeaCreature {
  /** Whether there is lava on the board. */
  hasLava = true;

  /** Poison loses the level, though it looks like a way to beat the shark. */
  override playDuyeAnim(): void {
    super.playDuyeAnim();
    const why = this.hasLava ? '毒液赶不走它，得用岩浆' : '毒液赶不走它';
    refuseAt(LevelRoot.inst.levelNode!, this.node.worldPlace, why);
  }
}

/*
 * Gives the shared packing root this game's video reason and slot setting.
 */
import { PackingRootLogic } from '../../../kits/packingGrid/PackingRootLogic';

export class SharkStrandGameRootLogic extends PackingRootLogic {
  protected readonly videoReason = '鲨鱼搁浅';
  protected readonly slotEveryStage = true;
}

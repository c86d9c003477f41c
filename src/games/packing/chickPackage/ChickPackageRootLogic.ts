/*
 * Gives the shared packing root its video reason and slot setting.
 */
import { PackingRootLogic } from '../../../kits/packingGrid/PackingRootLogic';

export class ChickPackageRootLogic extends PackingRootLogic {
  protected readonly videoReason = '运送小鸡';
  protected readonly slotEveryStage = true;
}

/*
 * Adapts the shared packing root to the fruit game through two read-only fields; the behaviour is
 * inherited.
 */
import { PackingRootLogic } from '../../../kits/packingGrid/PackingRootLogic';

export class FruitPackageRootLogic extends PackingRootLogic {
  protected readonly videoReason = '水果装箱';
  protected readonly slotEveryStage = false;
}

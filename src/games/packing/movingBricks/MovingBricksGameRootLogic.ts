/*
 * Sets two options of the shared packing root for the brick game.
 */
import { PackingRootLogic } from '../../../kits/packingGrid/PackingRootLogic';

export class MovingBricksGameRootLogic extends PackingRootLogic {
  protected readonly videoReason = '排队搬砖';
  protected readonly slotEveryStage = false;
}

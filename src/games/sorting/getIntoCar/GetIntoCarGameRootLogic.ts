/*
 * Sets the reason text and the slot flag that the shared packing root reads.
 */
import { PackingRootLogic } from '../../../kits/packingGrid/PackingRootLogic';

export class GetIntoCarGameRootLogic extends PackingRootLogic {
  protected readonly videoReason = '殿下请上车';
  protected readonly slotEveryStage = true;
}

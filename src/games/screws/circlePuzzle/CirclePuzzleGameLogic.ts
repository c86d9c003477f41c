import { overlaps } from '../../../engine';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';

/** Ends the level when the board says so; nothing here needs overlap reports. */
export class CirclePuzzleGameLogic extends PlainGameLogic {
  override onLoad(): void {
    super.onLoad();
    overlaps.enabled = false;
  }
  override onDisable(): void {
    super.onDisable();
    overlaps.enabled = true;
  }
}

/*
 * Lets a food report its pieces. Splitting sets a flag, and on CutSuccess a food with that flag
 * sends its present number of pieces to the counter.
 */
import { App } from '../../../core/app/App';
import type { Point } from '../../../engine';
import type { TexturePlusBase } from '../../../kits/cutting/TexturePlusBase';
import { worldPolygon } from '../../../kits/shapes/outline';
import { FoodSplitter } from '../common/kitchen/pieces';
import { BIEventDef } from './BIEventDef';

/** A food that tells after each cut how many pieces it has. */
export class BIUISplitTexture extends FoodSplitter {
  /**
   * Once set it stays set here, so the food answers every later cut too.
   */
  haveSplited = false;

  get allWorldPolygon(): Point[][] {
    return this.textures.map((piece) => this.getTexWorldPolygon(piece));
  }
  getTexWorldPolygon({ node, polygon }: TexturePlusBase): Point[] {
    return worldPolygon(node, polygon);
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, BIEventDef.CutSuccess, this.onCutSuccess);
  }

  override executeSplitAfterLogic(): void {
    this.haveSplited = true;
  }
  /**
   * A food that the line missed answers as well, since the counter waits for all; still whole, it
   * counts as one piece.
   */
  onCutSuccess(): void {
    if (this.haveSplited) App.inst.dispatchEventWith(BIEventDef.UpdateIncisionNum, this.textures.length);
  }
}

/*
 * Shows a text as one painting on one quad. `update` makes a key of what decides how the letters
 * look, and only a new key or scale takes another painting. `sharpen` merely picks a better scale
 * and lets `update` do the rest. The painting held is given back when it is replaced and in
 * `destroy`.
 */
import { Texture } from 'pixi.js';
import type { Label } from '../../engine/look/label';
import { fontsLoaded } from '../font';
import { type Letters, lettersBox, paintLetters } from '../letters';
import { Quad } from '../objects';
import type { Painted } from '../paintings';
import { betterScales, firstScales, larger } from '../sharpness';
import type { Look, Scene } from './look';

/** A text, painted as a whole and on whole pixels. */
export class LabelLook implements Look {
  readonly object = new Quad({ texture: Texture.EMPTY, roundPixels: true });
  stretchX = 1;
  stretchY = 1;
  private painted?: Painted;
  private seen = '';
  private fonts = 0;
  private scale = 0;
  private tint = '#FFFFFF';

  constructor(
    private readonly label: Label,
    private readonly scene: Scene,
  ) {}

  update(): void {
    const { label, object, scene } = this;
    const { node, text, size, lineHeight, color, align, cut, strong, rich } = label;
    if (node.color !== this.tint) object.tint = this.tint = node.color;
    // Zero means not chosen yet. Later calls keep the scale, so a node that grows is painted anew
    // only through `sharpen`.
    this.scale ||= larger(firstScales(node, scene.scale));
    const letters: Letters = {
      text: label.lines.join('\n'),
      size,
      lineHeight: lineHeight || size * 1.25,
      color,
      align,
      cut,
      strong,
      rich,
    };
    this.fonts = fontsLoaded();
    // The fonts are part of the key: once another has loaded, the same text no longer matches
    // `seen` and is painted again.
    const key = `${this.fonts}${JSON.stringify(letters)}`;
    const box = lettersBox(letters);
    const { width, height, margin } = box;
    if (`${this.scale}${key}` !== this.seen) {
      this.seen = `${this.scale}${key}`;
      const old = this.painted;
      this.painted = text
        ? scene.paintings.take(key, width + 2 * margin, height + 2 * margin, this.scale, (context, x, y, scale) =>
            paintLetters(context, letters, box, x, y, scale),
          )
        : undefined;
      old?.release();
      object.texture = this.painted?.texture ?? Texture.EMPTY;
      this.stretchX = this.stretchY = this.painted ? 1 / this.painted.scale : 1;
    }
    // Anchors are shares of the texture with its margin. With width 100, margin 10 and `anchorX` 0
    // this gives 10 / 120, so the text's own edge lies on the node's origin. `anchorY` counts from
    // below, hence `1 - anchorY`.
    object.anchor.set(
      (margin + node.anchorX * width) / (width + 2 * margin),
      (margin + (1 - node.anchorY) * height) / (height + 2 * margin),
    );
  }

  sharpen(anew: boolean): void {
    if (this.fonts !== fontsLoaded()) this.update();
    const { painted, object, scene } = this;
    if (!painted) return;
    const { scale } = painted;
    const better = betterScales(object, [this.scale, this.scale], scene.scale, anew, [scale, scale]);
    if (!better) return;
    this.scale = larger(better);
    this.update();
  }

  destroy(): void {
    this.object.destroy();
    this.painted?.release();
  }
}

/*
 * Shows a picture on a single quad. `update` takes a painting only when the picture is another
 * one, but works out anchor and stretch every time, so a resized node needs no new painting.
 * `sharpen` paints at better scales and then runs `update`, because the stretch depends on the
 * painting's scale.
 */
import { Texture } from 'pixi.js';
import { RenderTexture } from '../../engine/look/camera';
import type { Sprite } from '../../engine/look/sprite';
import type { Picture } from '../../engine/picture';
import { Quad } from '../objects';
import { grayOf, type Painted } from '../paintings';
import { betterScales, firstScales, type Sides } from '../sharpness';
import type { Look, Scene } from './look';

/** A plain sprite, one quad. */
export class PictureLook implements Look {
  readonly object = new Quad();
  /** The quad's own scale: units for each pixel of its texture. */
  stretchX = 1;
  stretchY = 1;
  private picture?: Picture;
  private painted?: Painted;
  /**
   * The scales last asked for, across and up; those of the painting itself are read from
   * `painted`.
   */
  private asked: Sides = [0, 0];
  private tint = '#FFFFFF';

  constructor(
    readonly sprite: Sprite,
    private readonly scene: Scene,
  ) {}

  update(): void {
    const { object, scene } = this;
    const { picture: plain, gray, node } = this.sprite;
    const picture = plain && gray ? grayOf(plain) : plain;
    if (node.color !== this.tint) object.tint = this.tint = node.color;
    if (!picture) {
      this.show(undefined, undefined);
      return;
    }
    const { width, height, margin } = picture;
    // Units for each unit of the picture. A node 300 wide with a picture 100 wide gives 3; painted
    // at scale 2, `stretchX` becomes 1.5.
    const wide = node.width / width;
    const high = node.height / height;
    if (picture !== this.picture) {
      if (picture instanceof RenderTexture) this.show(picture, scene.taken(picture));
      else this.paint(picture, firstScales(node, scene.scale, [wide, high]));
    }
    // The texture has a margin on all sides, so the anchor is moved inwards by it. `anchorY`
    // counts from below, the texture from above.
    object.anchor.set(
      (margin + node.anchorX * width) / (width + 2 * margin),
      (margin + (1 - node.anchorY) * height) / (height + 2 * margin),
    );
    // Set by now: a new picture has just been shown, and a known one still has its painting, since
    // `show` sets both together.
    const { scale, scaleY } = this.painted!;
    this.stretchX = wide / scale;
    this.stretchY = high / scaleY;
  }

  sharpen(anew: boolean): void {
    const { picture, painted, object, scene, asked } = this;
    // A camera's picture comes through `taken` and is not painted to a scale here.
    if (!picture || !painted || picture instanceof RenderTexture) return;
    const scales = betterScales(object, asked, scene.scale, anew, [painted.scale, painted.scaleY]);
    if (!scales) return;
    this.paint(picture, scales);
    this.update();
  }

  destroy(): void {
    this.object.destroy();
    this.painted?.release();
  }

  private paint(picture: Picture, scales: Sides): void {
    this.asked = scales;
    this.show(picture, this.scene.paintings.picture(picture, ...scales));
  }

  private show(picture: Picture | undefined, painted: Painted | undefined): void {
    const old = this.painted;
    this.picture = picture;
    this.painted = painted;
    this.object.texture = painted?.texture ?? Texture.EMPTY;
    old?.release();
  }
}

import type { Props } from '../component';
import type { Picture } from '../picture';
import { component, type NodeProps, node, type Pieces } from '../prefab';
import { Drawable, drawn } from './drawable';

/** A picture, stretched to its node's size. */
export class Sprite extends Drawable {
  /** `sliced` keeps the corners, `tiled` repeats the picture, `filled` shows a part. */
  @drawn kind: 'simple' | 'sliced' | 'tiled' | 'filled' = 'simple';
  /** Corner sizes of a sliced picture: left, top, right, bottom. */
  @drawn slice: readonly [number, number, number, number] = [0, 0, 0, 0];
  /**
   * What a filled sprite shows. Linear: the strip between `from` and `from + range`, as shares of the side.
   * Radial: shares of a full turn from +x, anticlockwise about `fillCentre`; a negative range runs clockwise.
   */
  @drawn fill: 'x' | 'y' | 'radial' = 'x';
  @drawn from = 0;
  @drawn range = 1;
  @drawn fillCentre: readonly [number, number] = [0.5, 0.5];
  @drawn gray = false;
  /** 0 to 1: how much has dissolved. */
  @drawn dissolve = 0;
  /** Shift of a repeating picture. */
  @drawn offsetX = 0;
  /** Takes the picture's size when it is set. */
  fit = false;
  private shown?: Picture;

  get picture(): Picture | undefined {
    return this.shown;
  }
  set picture(value: Picture | undefined) {
    if (value === this.shown) return;
    this.shown = value;
    this.takeSize();
    this.redraw();
  }

  override onAttach(): void {
    this.takeSize();
  }

  override copyLook(from: Sprite): void {
    super.copyLook(from);
    this.fit = false;
    this.picture = from.picture;
    this.fit = from.fit;
  }

  private takeSize(): void {
    if (!this.fit || !this.shown || !this.node) return;
    this.node.width = this.shown.width;
    this.node.height = this.shown.height;
  }
}

export const sprite = (picture: Picture | undefined, props: Props<Sprite> = {}) =>
  component(Sprite, { ...props, picture });

/** A node of the picture's own size that shows it. */
export const pictureNode = (name: string, picture: Picture, props: NodeProps = {}, pieces: Pieces = []) =>
  node(name, { size: [picture.width, picture.height], ...props }, [sprite(picture), pieces]);

import { type Container, Graphics as Lines } from 'pixi.js';
import { Mask } from '../../engine/look/mask';
import { ScrollView } from '../../engine/look/scrollView';
import type { Node } from '../../engine/node';

/** What a node's mask lets through. */
export class Clip {
  /** The outline itself; masks made of a drawing or a picture use what the node shows. */
  readonly outline?: Lines;
  private drawn = '';

  constructor(
    readonly shape: Mask['shape'],
    readonly inverted: boolean,
  ) {
    if (shape === 'rect' || shape === 'ellipse') this.outline = new Lines();
  }

  /** The clip that a node needs now; the old one is kept if it fits. */
  static of(node: Node, old: Clip | undefined): Clip | undefined {
    const mask = node.get(Mask);
    const scrolls = node.get(ScrollView);
    if (!(mask?.enabled || scrolls?.enabled)) return undefined;
    const shape = mask?.enabled ? mask.shape : 'rect';
    const inverted = mask?.enabled ? mask.inverted : false;
    const clip = old?.shape === shape && old.inverted === inverted ? old : new Clip(shape, inverted);
    clip.draw(node, mask?.corners);
    return clip;
  }

  /** Lays it over everything in `object`; `shape` is what the node itself shows. */
  apply(object: Container, shape: Container | undefined): void {
    const mask = this.outline ?? shape;
    if (mask && object.mask !== mask) object.setMask({ mask, inverse: this.inverted });
  }

  destroy(): void {
    this.outline?.destroy();
  }

  private draw({ width, height, anchorX, anchorY }: Node, [upper, lower]: Mask['corners'] = [0, 0]): void {
    const { outline } = this;
    const size = `${width} ${height} ${anchorX} ${anchorY} ${upper} ${lower}`;
    if (!outline || size === this.drawn) return;
    this.drawn = size;
    const left = -anchorX * width;
    const top = -(1 - anchorY) * height;
    outline.clear();
    const [right, bottom] = [left + width, top + height];
    const corner = (x: number, y: number, radius: number) => ({ x, y, radius });
    if (this.shape === 'rect' && !upper && !lower) outline.rect(left, top, width, height);
    else if (this.shape === 'rect')
      outline.roundShape(
        [
          corner(left, top, upper),
          corner(right, top, upper),
          corner(right, bottom, lower),
          corner(left, bottom, lower),
        ],
        0,
      );
    else outline.ellipse(left + width / 2, top + height / 2, width / 2, height / 2);
    outline.fill(0xffffff);
  }
}

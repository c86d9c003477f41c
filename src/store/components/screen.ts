import { night } from '../../art/drawing/palette';
import { drawing, faded, rect } from '../../art/drawing/shapes';
import { type WorldName, world } from '../../art/scenery/worlds';
import { Component, component, type NodeProps, node, type Picture, Sprite, stage } from '../../engine';

/** Follows the visible area. The parents up to the screen's middle must stand at (0, 0). */
export abstract class Follower extends Component {
  override onEnable(): void {
    this.listenTo(stage, 'resize', this.fit);
    this.fit();
  }
  protected abstract fit(): void;
}

/** Holds its node's middle at a distance from the screen's edges. */
export class Pin extends Follower {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;

  protected fit(): void {
    const { top, bottom, left, right, node } = this;
    const [w, h] = [stage.width / 2, stage.height / 2];
    if (top !== undefined) node.y = h - top;
    if (bottom !== undefined) node.y = bottom - h;
    if (left !== undefined) node.x = left - w;
    if (right !== undefined) node.x = w - right;
  }
}

/** Makes its node as large as the screen, with a picture for that size. */
class Cover extends Follower {
  picture?: (width: number, height: number) => Picture;

  protected fit(): void {
    const { node, picture } = this;
    [node.width, node.height] = [stage.width, stage.height];
    const sprite = node.get(Sprite);
    if (sprite && picture) sprite.picture = picture(Math.ceil(stage.width), Math.ceil(stage.height));
  }
}

/** A node that covers the screen and takes the touches there; with a world, it is a background. */
export function cover(
  name: string,
  look?: WorldName | ((width: number, height: number) => Picture),
  props: NodeProps = {},
) {
  const picture = typeof look === 'string' ? (w: number, h: number) => world(look, w, h) : look;
  const made = node(name, props, [look && component(Sprite), component(Cover, { picture })]);
  made.on('start', () => {}, made);
  return made;
}

/** Lets its node reach from a distance below the screen's upper edge down to the lower one. */
export class Reach extends Follower {
  from = 0;

  protected fit(): void {
    this.node.height = stage.height - this.from;
  }
}

/** A plain area for a cover. It goes on beyond the edge: where that lies within a pixel, the pixel is still filled. */
export const area = (w: number, h: number, colour: string, opacity: number) =>
  rect(0, 0, w + 2, h + 2, 0, colour, faded(opacity));

/** What darkens the screen under a window. */
export function veil(name = 'mask', opacity = 0.6) {
  return cover(name, (w, h) => drawing(`veil ${w}×${h} ${opacity}`, [0, 0, w, h], () => area(w, h, night, opacity), 0));
}

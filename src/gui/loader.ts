import { Node, type Picture, Sprite } from '../engine';
import { type Icon, UIObject } from './object';
import { itemOf } from './packages';

/** Shows a picture, whole and in the middle, or holds an engine node, mostly a figure. */
export class Loader extends UIObject {
  private readonly frame = new Node('picture');
  private readonly sprite: Sprite;
  private shown?: Icon;
  private held?: Node;

  constructor() {
    super();
    this.sprite = this.frame.addComponent(Sprite);
    this.node.add(this.frame);
  }

  /** A picture or its address in a package; nothing is shown for an unknown one. */
  get icon(): Icon | undefined {
    return this.shown;
  }
  set icon(value: Icon | undefined) {
    this.shown = value;
    this.lay();
  }

  /** Stands on the middle of the lower edge, as figures have their feet there. The one before is destroyed. */
  get content(): Node | undefined {
    return this.held;
  }
  set content(value: Node | undefined) {
    if (value === this.held) return;
    this.held?.destroy();
    this.held = value;
    if (value) this.node.add(value);
    this.lay();
  }

  protected override resized(): void {
    this.lay();
  }

  protected override redraw(): void {
    super.redraw();
    this.frame.opacity = this.grayed ? 89 : 255;
  }

  private lay(): void {
    const { frame, width, height, held } = this;
    const picture: Picture | undefined = typeof this.shown === 'string' ? itemOf('pictures', this.shown) : this.shown;
    this.sprite.picture = picture;
    const share = picture ? Math.min(width / picture.width, height / picture.height) : 0;
    frame.width = (picture?.width ?? 0) * share;
    frame.height = (picture?.height ?? 0) * share;
    frame.x = width / 2;
    frame.y = -height / 2;
    if (!held) return;
    held.x = width / 2;
    held.y = -height;
  }
}

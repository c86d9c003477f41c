/*
 * Draws a round opening in the screen as two matching layers: a picture masked so that it shows
 * only outside the circle, and a white line along its edge. Both replace the usual `scale` with a
 * setter that stores the share and redraws through `hole`, so animating `scale` moves the circle
 * and leaves the object's size alone.
 */
import { white } from '../../art/drawing/palette';
import { AdaptSystem } from '../../core/services/AdaptSystem';
import { Graphics, Mask } from '../../engine';
import { Com, com, Definition, loader, object, type ShapeOf, screen, UIObject } from '../../gui';

const sheet = com({ ...screen }, { icon: loader({ w: 750, h: 1334 }) });

/** A round hole in the middle of the screen. Its `scale` is how far it is open: 1 shows all, 0 nothing. */
const hole = (object: UIObject, pen: Graphics, open: number) => {
  pen.clear();
  const { width, height } = object;
  // Half the diagonal reaches the corners: 750 by 1334 gives a radius of about 765 at 1 and 383 at
  // 0.5.
  pen.circle(width / 2, -height / 2, Math.max(0.01, (open * Math.hypot(width, height)) / 2));
};

/** Covers everything but the hole. */
class Iris extends Com<ShapeOf<typeof sheet>> {
  private open = 1;
  private readonly pen = this.node.addComponent(Graphics);

  override onConstruct(): void {
    this.node.addComponent(Mask, { shape: 'graphics', inverted: true });
  }
  override get scale(): number {
    return this.open;
  }
  override set scale(share: number) {
    this.open = share;
    hole(this, this.pen, share);
    this.pen.fill();
  }

  protected override resized(): void {
    super.resized();
    const k = AdaptSystem.getRealScale(750, 1334);
    this.ui.icon?.setSize(750 * k, 1334 * k);
    // The radius depends on width and height, so the same share must be drawn again.
    this.scale = this.open;
  }
}

/** The light edge of the hole. */
class Rim extends UIObject {
  private open = 1;
  private readonly pen = this.node.addComponent(Graphics, { lineWidth: 14, strokeColor: white });

  override get scale(): number {
    return this.open;
  }
  override set scale(share: number) {
    this.open = share;
    hole(this, this.pen, share);
    if (share > 0.01) this.pen.stroke();
  }
}

export const iris = new Definition(Iris, sheet.props, sheet.children);
export const irisRim = new Definition(Rim, object({ ...screen }).props);

/*
 * Throws the bits of one burst outwards while they shrink, then calls `done`. `init` resets place,
 * scale and angle, so a used burst can play again.
 */
import { type Color, Component, ease, stage, tween } from '../../../engine';

/** A burst of bits, which spray along the edge. */
export class EBBlockEffect extends Component {
  init(color: Color, seconds: number, done: () => void): void {
    const spread = (reach: number) => reach * (2 * stage.randomLook() - 1);
    for (const [i, bit] of this.node.children.entries()) {
      // Bits 0, 4 and 8 keep their own white.
      if (i % 4) bit.color = color;
      tween(bit)
        .set({ x: spread(30), y: spread(20), scale: 1.3, angle: 0 })
        .all(
          tween(bit).to(seconds, { x: spread(150), y: spread(110), angle: spread(200) }, ease.quadOut),
          tween(bit).to(seconds, { scale: 0 }, ease.quadIn),
        )
        .start();
    }
    this.scheduleOnce(done, seconds);
  }
}

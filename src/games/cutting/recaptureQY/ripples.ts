import { white } from '../../../art/drawing/palette';
import { drawing, oval } from '../../../art/drawing/shapes';
import { Component, component, ease, type Node, node, type Point, pictureNode, tween } from '../../../engine';

const ring = drawing('water ring', [-130, -70, 260, 140], () =>
  oval(0, 0, 122, 62, 'none', `stroke="${white}" stroke-width="6"`),
);
/** Seconds from one ring to the next, and how long each is seen. */
const pace = 0.45;
const spread = 1;

class Ring extends Component {
  after = 0;

  override onEnable(): void {
    tween(this.node)
      .set({ scale: 0.25, opacity: 0 })
      .delay(this.after)
      .set({ opacity: 210 })
      .to(spread, { scale: 1.3, opacity: 0 }, ease.quadOut)
      .start();
  }
}

/** Rings go out where something has sunk, so that the water moves until everybody cheers. */
export const ripples = ({ x, y }: Point): Node =>
  node('ripples', { x, y }, [
    [0, 1, 2].map((i) => pictureNode('ring', ring, { opacity: 0 }, [component(Ring, { after: i * pace })])),
  ]);

import type { ToneName } from '../../../../art/drawing/palette';
import { ropeLook } from '../../../../art/things/lines';
import { assign, Component, component, Graphics, type Node, node, type Pieces, type Point } from '../../../../engine';
import { angleOf, rectHolds } from '../../../../engine/geometry';

/** The first stake whose box holds a point of their parent's space. */
export const stakeAt = (stakes: readonly Node[], point: Point): Node | undefined =>
  stakes.find((stake) => rectHolds(stake.box(), point));

/** Turns a rope to the point and answers whether it reaches there; one that doesn't keeps its length. */
export function stretch(rope: Node, way: Point, length: number, longest: number): boolean {
  rope.angle = angleOf(way);
  if (length <= longest) rope.width = length;
  return length <= longest;
}

const loop = 31;

/** Draws a rope along its node's x axis for the node's width, with a loop for the stake at either end. */
class StakeRope extends Component {
  colour?: ToneName;
  private drawn?: number;

  override lateUpdate(): void {
    const { width } = this.node;
    if (width === this.drawn) return;
    this.drawn = width;
    const pen = this.node.get(Graphics)!;
    const [rim, core, twist] = ropeLook(this.colour);
    pen.clear();
    for (const stroke of [rim, core]) {
      assign(pen, { lineWidth: stroke.width, strokeColor: stroke.colour });
      for (const x of [0, width]) {
        pen.circle(x, 0, loop);
        pen.stroke();
      }
      if (width <= 2 * loop) continue;
      pen.moveTo(loop, 0);
      pen.lineTo(width - loop, 0);
      pen.stroke();
    }
    assign(pen, { lineWidth: 5, strokeColor: twist.colour });
    for (let x = loop + 14; x < width - loop - 14; x += 16) {
      pen.moveTo(x - 3, -5);
      pen.lineTo(x + 3, 5);
    }
    pen.stroke();
  }
}

export const ropeNode = (colour?: ToneName, pieces: Pieces = []): Node =>
  node('rope', { anchor: [0, 0.5] }, [component(Graphics), component(StakeRope, { colour }), pieces]);

/** As the rope would hang between two other places: drawn at once, for pictures in which nothing runs. */
export function hungBetween(rope: Node, from: Point, to: Point): Node {
  const way = { x: to.x - from.x, y: to.y - from.y };
  const hung = ropeNode(rope.get(StakeRope)!.colour);
  const { x, y } = from;
  assign(hung, { name: 'hung', x, y, zIndex: rope.zIndex, angle: angleOf(way), width: Math.hypot(way.x, way.y) });
  hung.get(StakeRope)!.lateUpdate();
  return hung;
}

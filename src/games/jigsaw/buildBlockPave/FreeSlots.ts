import { Component } from '../../../engine';
import { worldPolygon } from '../../../kits/shapes/outline';
import { boundsOf, plus } from '../common/table/layout';
import { BBPMoveNodeLogic } from './BBPMoveNodeLogic';
import type { BuildBlockPaveGameLogic } from './BuildBlockPaveGameLogic';
import { columns, columnX, pitch, roadY, shrunk, turned } from './things';

/** A neighbour that lies a little askew does not take a slot away. */
const leeway = 9;

/**
 * Gives its block a snap place for every slot that it fits as it is turned now, right or wrong. A fixed list would give
 * the answer away, and let blocks snap into the ground and into each other.
 */
export class FreeSlots extends Component {
  logic!: BuildBlockPaveGameLogic;

  override onEnable(): void {
    this.listenTo(this.node, 'start', this.offer);
  }

  private offer(): void {
    const { node, logic } = this;
    const block = node.get(BBPMoveNodeLogic)!;
    const outline = turned(block.outline.points, Math.round(node.angle / 90) & 3);
    const { width, height } = boundsOf(outline);
    const whole = (side: number) => (Math.round((2 * side) / pitch) * pitch) / 2;
    const core = shrunk(outline, leeway);
    const places = Array.from({ length: 4 * columns }, (_, i) => ({
      x: columnX(i % columns) + whole(width) / 2,
      y: roadY - pitch * Math.floor(i / columns) + whole(height) / 2,
    }));
    block.AdsorbPosArr = places
      .filter((place) => {
        const there = core.map((point) => plus(point, place));
        return !logic.isInTheWay(node, worldPolygon(logic.moveNode, there));
      })
      .map((pos) => ({ pos }));
  }
}

import { assign, Component, type Node, type Point } from '../../../engine';
import { stretch } from '../common/stakes/StakeRope';

/** A straight rope between two stakes, either end of which can be carried to another. */
export class MRRopeLogic extends Component {
  ropeLength = 100;
  startNode_0!: Node;
  startNode_1!: Node;
  /** The end that stays while the other is dragged. */
  currStartNode!: Node;
  isMaxLength = false;

  override onLoad(): void {
    this.updateStartNode();
  }

  updateRope(to: Point): void {
    const { x, y } = this.currStartNode;
    const way = { x: to.x - x, y: to.y - y };
    assign(this.node, { x, y });
    this.isMaxLength = !stretch(this.node, way, Math.floor(Math.hypot(way.x, way.y)), this.ropeLength);
  }

  /** Whether it ends at the stake; its other end is then the fixed one. */
  checkStartNode(stake: Node): boolean {
    if (stake !== this.startNode_0 && stake !== this.startNode_1) return false;
    this.currStartNode = stake === this.startNode_0 ? this.startNode_1 : this.startNode_0;
    return true;
  }

  /** Ends a drag: at the stake if it reaches there, else it springs back. */
  updateStartNode(stake?: Node): void {
    if (stake && !this.isMaxLength) {
      this.startNode_0 = this.currStartNode;
      this.startNode_1 = stake;
    }
    this.currStartNode = this.startNode_0;
    this.updateRope(this.startNode_1);
  }

  getStartNode(): { startNode: Node; endNode: Node } {
    return { startNode: this.startNode_0, endNode: this.startNode_1 };
  }
}

import { assign, Component, ease, type Point, stopTweens, tween } from '../../../engine';
import { CPBlockType } from './CPDef';

/** The hub of a circle, or a petal that circles carry along. */
export class CPBlock extends Component {
  blockType = CPBlockType.边缘;
  blockId = 0;
  /** Of a hub, in the board's space. */
  radius = 0;
  outline: readonly Point[] = [];

  get polygon(): Point[] {
    return this.outline.map((point) => this.node.toWorld(point));
  }
  get worldPos(): Point {
    return this.node.worldPlace;
  }
  holds({ node }: CPBlock): boolean {
    return Math.hypot(node.x - this.node.x, node.y - this.node.y) <= this.radius;
  }

  /** The piece has jumped by `angle` from the world point `from`; its picture follows softly. */
  glide(from: Point, angle: number): void {
    const look = this.node.child('look')!;
    stopTweens(look);
    assign(look, { ...this.node.toLocal(from), angle: -angle });
    tween(look).to(0.16, { x: 0, y: 0, angle: 0 }, ease.backOut).start();
  }
}

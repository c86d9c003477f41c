import { Component, Figure, type Node, type Point, type Rect } from '../../../engine';
import { PolygonCollider } from '../../../engine/overlaps';
import { RiverObjectType } from './RiverDef';

/** A goal, an obstacle, something to be picked up, or the base of a walker. */
export class RiverGameObject extends Component {
  /** Pairs a walker with its goal. */
  mId = 0;
  mType = RiverObjectType.终止位置;
  /** The walker that arrives is placed on the goal. */
  isMatch = false;
  /** Rubbed away or picked up: the level takes it off the board. */
  needDestroy = false;
  rectNode!: Node;
  /** In its own space, so that a piece that is dragged away takes its outline along. */
  private outline: readonly Point[] = [];
  private animation = '';

  onLoad(): void {
    this.rectNode = this.node.child('rect')!;
    const collider = this.node.get(PolygonCollider);
    if (!collider) return;
    this.outline = collider.points;
    this.node.removeComponent(collider);
  }

  get worldRect(): Rect {
    return this.rectNode.worldBox();
  }
  /** Empty for a piece whose box is its outline. */
  get worldPolygon(): Point[] {
    return this.outline.map((point) => this.node.toWorld(point));
  }
  get matchTargetPos(): Point {
    return (this.node.child('matchPos') ?? this.node).worldPlace;
  }

  playAnimation(name: string, loop: boolean): void {
    if (loop && name === this.animation) return;
    this.animation = name;
    this.node.first(Figure)?.play(name, loop);
  }
}

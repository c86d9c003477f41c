/*
 * Two flags, one for each end piece, are set by moves and cleared by the end or cancel of a touch.
 * `update` reads them every frame and widens the centre while both are set, then fits the collider
 * to the node.
 */
import { BoxCollider, Component, type Node } from '../../engine';

/** A bar of three pieces that grows while both its ends are being dragged. */
export class QiuWangTouchLogic extends Component {
  /**
   * Nothing in this class switches it on; until its owner does, dragging has no effect.
   */
  isCanLong = false;
  /** It grows while its node is narrower. */
  maxWid = 600;
  leftNode!: Node;
  centerNode!: Node;
  rightNode!: Node;
  boxCollider!: BoxCollider;
  isLeftTouchMove = false;
  isRightTouchMove = false;

  override onLoad(): void {
    this.leftNode = this.node.child('left')!;
    this.centerNode = this.node.child('center')!;
    this.rightNode = this.node.child('right')!;
    this.boxCollider = this.node.get(BoxCollider)!;
    this.leftNode.on('move', this.touchLeftNodeMove, this);
    this.rightNode.on('move', this.touchRightNodeMove, this);
    for (const type of ['end', 'cancel'] as const) {
      this.leftNode.on(type, this.touchLeftNodeEnd, this);
      this.rightNode.on(type, this.touchRightNodeEnd, this);
    }
  }

  touchLeftNodeMove(): void {
    // Stays set while the finger rests after a move; a mere press does not set it.
    this.isLeftTouchMove = true;
  }
  touchLeftNodeEnd(): void {
    this.isLeftTouchMove = false;
  }
  touchRightNodeMove(): void {
    this.isRightTouchMove = true;
  }
  touchRightNodeEnd(): void {
    this.isRightTouchMove = false;
  }

  override update(): void {
    const { width, height } = this.node;
    if (!this.isCanLong || !this.isLeftTouchMove || !this.isRightTouchMove || width >= this.maxWid) return;
    // By 2 for each update, however long the frame took.
    this.centerNode.width += 2;
    // Uses the size read before this step: a node of 200 by 100 gets a collider of 150 by 50.
    this.boxCollider.size = { width: width - 50, height: height - 50 };
  }
}

/*
 * Rolls one cart along three legs, left, down and right, and takes cups until it is full. The
 * stage's logic sets `speed`, calls `onUpdate` for each cart on its list, asks `accepts` about a
 * dropped cup and then calls `load`. The direction drives the rest: it picks the visible look, the
 * customer's place and the way the cart moves. With the last cup the cart leaves the path by
 * itself, while a cart that passes the end fails the level.
 */
import { assign, Component, ease, Figure, type Node, type Point, tween } from '../../../engine';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { ShoppingCartSortCartDir as Dir, maxCupNum, path } from './ShoppingCartSortDef';

/**
 * Up is positive y here, unlike in the drawings.
 */
const vectors: Record<Dir, Point> = {
  [Dir.Left]: { x: -1, y: 0 },
  [Dir.Down]: { x: 0, y: -1 },
  [Dir.Right]: { x: 1, y: 0 },
  [Dir.Up]: { x: 0, y: 1 },
};
/** Where a full cart turns off each leg. */
const exits = [Dir.Up, Dir.Left, Dir.Down];

/** Where the customer's feet are behind a cart that rolls that way. */
const behind: Record<Dir, Point> = {
  [Dir.Left]: { x: 132, y: -70 },
  [Dir.Down]: { x: 0, y: 26 },
  [Dir.Right]: { x: -132, y: -70 },
  [Dir.Up]: { x: 0, y: 26 },
};

/**
 * A cart on its way round the shelves, pushed by its "customer". Below "looks" it has one for each direction; their
 * boxes take the cups.
 */
export class ShoppingCartSortCartCom extends Component {
  speed = 50;
  color = 0;
  cupNum = 0;
  moveDir = Dir.Left;
  /**
   * Stops the rolling, and tells the stage to take the cart off its list.
   */
  isFull = false;

  get dirRootNode(): Node {
    return this.looks[this.moveDir];
  }
  /** From where it is to the exit. */
  get wayLeft(): number {
    // Adds the rest of this leg to the whole legs after it. At the start that is 598 + 900 + 538 =
    // 2036, the same as `pathLength`.
    const { LT, LB, end } = path;
    const { x, y } = this.node;
    if (this.moveDir === Dir.Left) return x - LT.x + LT.y - LB.y + end.x - LB.x;
    return this.moveDir === Dir.Down ? y - LB.y + end.x - LB.x : end.x - x;
  }
  /**
   * The children have to be in the order of the directions' numbers, since they are looked up by
   * them.
   */
  private get looks(): readonly Node[] {
    return this.node.child('looks')!.children;
  }
  private get customer(): Node {
    return this.node.child('customer')!;
  }
  get moveVec(): Point {
    return vectors[this.moveDir];
  }

  override onLoad(): void {
    assign(this.customer, behind[this.moveDir]);
    this.node.opacity = 0;
    tween(this.node).to(0.25, { opacity: 255 }).start();
  }

  changeDir(dir: Dir): void {
    this.moveDir = dir;
    for (const [i, look] of this.looks.entries()) look.active = i === dir;
    assign(this.customer, behind[dir]);
  }

  onUpdate(dt: number): void {
    if (this.isFull) return;
    const { node } = this;
    const { LT: leftTargetPos, LB: downTargetPos, end: rightTargetPos } = path;
    node.x += this.moveVec.x * dt * this.speed;
    node.y += this.moveVec.y * dt * this.speed;
    // What the cart rolled too far is carried round the corner, so its speed doesn't depend on the
    // frames. At x -271 it is 3 past -268 and goes on at y 447.
    if (this.moveDir === Dir.Left && node.x < leftTargetPos.x) {
      assign(node, { x: leftTargetPos.x, y: leftTargetPos.y - (leftTargetPos.x - node.x) });
      this.changeDir(Dir.Down);
    } else if (this.moveDir === Dir.Down && node.y < downTargetPos.y) {
      assign(node, { x: downTargetPos.x + (downTargetPos.y - node.y), y: downTargetPos.y });
      this.changeDir(Dir.Right);
      // Only after the turn does `dirRootNode` mean the look of the last leg, the one with the
      // alarm.
      this.dirRootNode.child('alarm')!.active = true;
    } else if (this.moveDir === Dir.Right && node.x > rightTargetPos.x) MainUIUtils.showGameFail(1);
  }

  /**
   * `world` has to lie in the look that shows now; the hidden ones don't count.
   */
  accepts(color: number, world: Point): boolean {
    return color === this.color && this.cupNum < maxCupNum && this.dirRootNode.holds(world);
  }
  /**
   * Takes the new total, not the number of cups added. All looks get the cups, so that the load is
   * still there after a turn.
   */
  load(cupNum: number): void {
    this.cupNum = cupNum;
    for (const look of this.looks)
      for (const [i, cup] of look.child('cups')!.children.entries()) cup.active = i < cupNum;
    tween(this.node).to(0.06, { scaleY: 0.88 }).to(0.2, { scaleY: 1 }, ease.backOut).start();
    if (cupNum === maxCupNum) this.moveOut();
  }
  moveOut(): void {
    const { node } = this;
    // Set first, so that `onUpdate` no longer moves the node against the tween.
    this.isFull = true;
    // The turn has to come before `goal`, which reads the new direction: a cart on the top leg at
    // y 450 leaves for 550.
    this.changeDir(exits[this.moveDir]);
    this.customer.get(Figure)!.play('shengli', true);
    const goal = { x: node.x + 100 * this.moveVec.x, y: node.y + 100 * this.moveVec.y, opacity: 0 };
    tween(node).to(1, goal).set({ active: false }).start();
  }
}

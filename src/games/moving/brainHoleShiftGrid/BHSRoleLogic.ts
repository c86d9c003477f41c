import { assign, Component, Figure, type Node, type Point, stopTweens, tween } from '../../../engine';

/** A cell that the role shall walk to. */
interface FollowEntry {
  /** In the space of the role's parent. */
  movePos: Point;
  isRed: boolean;
  /** Runs on arrival. */
  callback?: () => void;
}

/** The animal that walks along the path. Its first child is what is seen of it. */
export class BHSRoleLogic extends Component {
  /** Units a second. */
  moveSpeed = 700;
  private readonly queue: FollowEntry[] = [];
  private isMoving = false;

  showRole(isShow: boolean, position?: Point): void {
    if (!isShow) {
      const piece = this.node.child('qie');
      if (piece) piece.active = false;
      return;
    }
    if (position) assign(this.node, { x: position.x, y: position.y });
    this.body.active = true;
    this.play('daiji');
  }

  /** Walks through all points, then cheers. */
  startMove(points: readonly Point[], done: () => void): void {
    this.play('yidong');
    const next = (i: number) => {
      if (i < points.length) {
        this.walk(points[i], () => next(i + 1));
        return;
      }
      this.play('shengli');
      done();
    };
    next(0);
  }

  /** One more step on the way that it follows. */
  followFun(entry: FollowEntry): void {
    this.queue.push(entry);
    if (this.isMoving) return;
    this.isMoving = true;
    this.follow();
  }

  /** Stops where it is and forgets the steps that it still had to go. */
  backFollow(): void {
    this.play('daiji');
    stopTweens(this.node);
    this.isMoving = false;
    this.queue.length = 0;
  }

  private follow(): void {
    this.play('yidong');
    this.walk(this.queue[0].movePos, () => {
      const { isRed, callback } = this.queue.shift()!;
      if (this.queue.length) {
        this.follow();
        return;
      }
      this.play(isRed ? 'chi' : 'daiji');
      this.isMoving = false;
      if (!callback) return;
      callback();
      this.play('shengli');
    });
  }

  private walk({ x, y }: Point, arrived: () => void): void {
    const { node } = this;
    const seconds = Math.hypot(x - node.x, y - node.y) / this.moveSpeed;
    node.scaleX = x < node.x ? -1 : 1;
    tween(node).to(seconds, { x, y }).call(arrived).start();
  }

  private play(motion: string): void {
    this.body.first(Figure)?.play(motion, true);
  }
  private get body(): Node {
    return this.node.children[0];
  }
}

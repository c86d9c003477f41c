import { assign, Component, ease, Figure, type Node, type Point, stopTweens, type Tween, tween } from '../../engine';
import { flyAlong } from '../moving/Flight';

/** The look of one piece. A new movement replaces the one that runs, whose end is then never reported. */
export class PackingPiece extends Component {
  moveSpeed = 800;
  upSpeed = 800;
  /** The running move up its column. */
  upTag?: Tween;
  /** On its way to a slot or a box. */
  isMoving = false;
  /** Where its look rests. */
  private home!: Point;

  private get look(): Node {
    return this.node.children[0];
  }

  override onLoad(): void {
    const { x, y } = this.look;
    this.home = { x, y };
  }

  playAnim(name: string, loop = true): void {
    this.look.get(Figure)?.play(name, loop);
  }

  stop(): void {
    stopTweens(this.node);
    this.upTag = undefined;
    this.node.opacity = 255;
  }

  /** One that comes out of the reserve fades in on its way. */
  moveUp({ x, y }: Point): void {
    this.upTag?.stop();
    this.upTag = tween(this.node)
      .to(Math.abs(y - this.node.y) / this.upSpeed, { x, y, opacity: 255 })
      .call(() => {
        this.upTag = undefined;
      })
      .start();
  }

  moveToEndPos(points: readonly Point[], done: () => void): void {
    this.stop();
    this.isMoving = true;
    this.playAnim('yidong');
    this.face(points[0]);
    flyAlong(this.node, points, this.moveSpeed, {
      onPoint: (i) => this.face(points[i + 1]),
      done: () => {
        this.isMoving = false;
        this.playAnim('daiji');
        done();
      },
    });
  }

  /** "I can't get out." */
  shake(): void {
    const to = (side: number) => ({ x: this.home.x + 9 * side, angle: -10 * side });
    this.settle();
    tween(this.look)
      .to(0.05, to(1))
      .to(0.08, to(-1))
      .to(0.08, to(1))
      .to(0.15, { ...this.home, angle: 0 }, ease.backOut)
      .start();
  }

  /** After `wait` seconds it gives way by so much, and comes back. */
  nudge(x: number, y: number, wait: number): void {
    const { home } = this;
    this.settle();
    tween(this.look)
      .delay(wait)
      .to(0.08, { x: home.x + x, y: home.y + y }, ease.quadOut)
      .to(0.22, home, ease.backOut)
      .start();
  }

  private settle(): void {
    stopTweens(this.look);
    assign(this.look, { ...this.home, angle: 0 });
  }

  private face(point?: Point): void {
    const { look } = this;
    if (look.get(Figure)) look.scaleX = Math.abs(look.scaleX) * (point && point.x < this.node.x ? -1 : 1);
  }
}

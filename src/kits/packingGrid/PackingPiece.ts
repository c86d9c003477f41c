import { Component, ease, Figure, type Node, type Point, stopTweens, type Tween, tween } from '../../engine';
import { flyAlong } from '../moving/Flight';

/** The look of one piece. A new movement replaces the one that runs, whose end is then never reported. */
export class PackingPiece extends Component {
  moveSpeed = 800;
  upSpeed = 800;
  /** The running move up its column. */
  upTag?: Tween;
  /** On its way to a slot or a box. */
  isMoving = false;

  private get look(): Node {
    return this.node.children[0];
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
    stopTweens(this.look);
    tween(this.look).to(0.05, { angle: 12 }).to(0.1, { angle: -12 }).to(0.15, { angle: 0 }, ease.backOut).start();
  }

  private face(point?: Point): void {
    const { look } = this;
    if (look.get(Figure)) look.scaleX = Math.abs(look.scaleX) * (point && point.x < this.node.x ? -1 : 1);
  }
}

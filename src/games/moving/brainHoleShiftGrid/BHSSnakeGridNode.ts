import type { Figure, Node } from '../../../engine';
import { BHSCell } from './BHSCell';

/** Where one cell lies from another. */
type Side = 'shang' | 'xia' | 'zuo' | 'you';
const angles: Readonly<Record<Side, number>> = { you: 0, shang: 90, zuo: 180, xia: 270 };

const sideOf = (from: Node, to: Node): Side => {
  if (to.x === from.x) return to.y > from.y ? 'shang' : 'xia';
  return to.x > from.x ? 'you' : 'zuo';
};

/** A cell that shows its number and its red marker, and in snake levels the part of the snake that lies on it. */
export class BHSSnakeGridNode extends BHSCell {
  isSnakeLevel = false;
  /** Holds the pieces of the snake by their names. */
  snakeNode?: Node;
  /** The head with its tongue. */
  touSpine?: Figure;

  hideSnakeAllNode(): void {
    for (const piece of this.snakeNode!.children) {
      piece.active = false;
      piece.angle = 0;
    }
  }

  /** The piece for a cell between its neighbours on the path. */
  showSnake(prev: Node | undefined, next: Node | undefined): void {
    this.hideSnakeAllNode();
    const before = prev && sideOf(this.node, prev);
    const after = next && sideOf(this.node, next);
    if (!before) {
      this.showPiece('wei', after && angles[after]);
      return;
    }
    if (!after) {
      this.showPiece('tou', angles[before]);
      if (this.isShowRed) this.eat();
      return;
    }
    const sides = [before, after];
    const level = sides.find((side) => side === 'zuo' || side === 'you');
    const upright = sides.find((side) => side === 'shang' || side === 'xia');
    this.showPiece(level && upright ? level + upright : level ? 'heng' : 'shu');
  }

  showWinSpine(): void {
    this.touSpine!.play('shengli', true);
  }

  override updateTouchShow(on: boolean, n = -1): void {
    if (!on && this.isSnakeLevel) this.hideSnakeAllNode();
    super.updateTouchShow(on, n);
  }

  protected override showStart(on: boolean): void {
    if (!this.isSnakeLevel) return;
    this.hideSnakeAllNode();
    if (on) this.showPiece('start');
  }
  protected override showAtStart(): void {
    if (this.isSnakeLevel) this.showStart(this.isStart);
  }

  private showPiece(name: string, angle = 0): void {
    const piece = this.snakeNode!.child(name)!;
    piece.active = true;
    piece.angle = angle;
  }
  private eat(): void {
    this.touSpine!.play('chi');
    this.scheduleOnce(this.rest, 0.2);
  }
  private readonly rest = () => {
    // It may have won in the meantime.
    if (this.touSpine!.playing() !== 'shengli') this.touSpine!.play('daiji', true);
  };
}

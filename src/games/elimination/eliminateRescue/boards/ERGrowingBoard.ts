/*
 * Keeps a moving board supplied with new cells: a repeating timer appends cells at the back and
 * refits the physics box, while onUpdate hands the speed to the body. Swaps and clears come from
 * the line board, whose resetMapInfo calls shrunk here once the grid has closed up. The two
 * concrete boards mirror each other, one adding and clearing columns, the other lines.
 */
import type { Point } from '../../../../engine';
import { BodyBox, RigidBody } from '../../../../engine/physics';
import { type Kinds, transposed } from '../model';
import { drawKind } from './ERBoard';
import { ERLineBoard } from './ERLineBoard';

/** A board that advances and grows at its back for ever; each clear throws it back by one cell. */
export abstract class ERGrowingBoard extends ERLineBoard {
  moveSpeed: Point = { x: 0, y: 0 };
  isMove = true;

  get rgidBody(): RigidBody {
    return this.node.get(RigidBody)!;
  }

  /**
   * The box is fitted once at the start and again after each growth, since the body does not read
   * the node's size itself.
   */
  override onLoad(): void {
    super.onLoad();
    this.updateRigBodyBox();
    this.schedule(() => {
      this.grow();
      this.updateRigBodyBox();
    }, 2.5);
  }

  onUpdate(): void {
    if (this.isMove) this.rgidBody.velocity = this.moveSpeed;
  }

  /** Kinds that are never all alike: the first is not drawn again. */
  geteLineType(count: number): number[] {
    const first = drawKind(3);
    return Array.from({ length: count }, (_, i) => (i ? drawKind(3, first) : first));
  }

  /**
   * The offset takes the node's origin to be at its left edge. Vertically it follows the anchor:
   * with anchorY 1 and height 300 the box centre lies at -150, with anchorY 0.5 at 0.
   */
  updateRigBodyBox(): void {
    const { width, height, anchorY } = this.node;
    const box = this.node.get(BodyBox)!;
    box.size = { width, height };
    box.offset = { x: width / 2, y: (0.5 - anchorY) * height };
  }

  protected abstract grow(): void;

  protected shrunk(): void {
    this.scheduleOnce(() => this.openInput(), 0.2);
  }
}

/** Comes from the right; columns clear. */
export class ERItemMapLogic3 extends ERGrowingBoard {
  /**
   * Draws one kind for each line present, so the new column is never uniform and cannot clear by
   * itself.
   */
  addRow(): void {
    for (const [l, kind] of this.geteLineType(this.currLine).entries())
      this.gridMap[l].push(this.newEntry(kind, this.placeOf(l, this.gridMap[l].length, this.currLine)));
  }

  protected grow(): void {
    this.addRow();
  }
  /**
   * Deals whole columns and then turns them into lines, because here the columns are what must not
   * start uniform.
   */
  protected override startKinds(): Kinds {
    return transposed(Array.from({ length: this.row }, () => this.geteLineType(this.line)));
  }
  protected override placeOf(l: number, c: number, lines: number): Point {
    const { x, y } = super.placeOf(l, c, lines);
    return { x: x + 20, y: y + 20 };
  }
  protected override updateSize(): void {
    this.node.width = this.currRow * this.blockWidth + 40;
    this.node.height = this.currLine * this.blockWidth + 40;
  }
  /**
   * Moves the node before the place of the board is sent out, so listeners get the position after
   * the throw.
   */
  protected override shrunk(): void {
    this.node.x += this.blockWidth;
    super.shrunk();
  }
}

/** Rises from below; lines clear. Its origin is its upper left corner. */
export class ERItemMapLogic4 extends ERGrowingBoard {
  addLine(): void {
    this.gridMap.push(
      this.geteLineType(this.row).map((kind, c) => this.newEntry(kind, this.placeOf(this.currLine, c))),
    );
  }

  protected grow(): void {
    this.addLine();
  }
  protected override startKinds(): Kinds {
    return Array.from({ length: this.line }, () => this.geteLineType(this.row));
  }
  /**
   * With blocks of 100 the first cell sits at (70, -80). The 20 and 30 are the margins left and
   * above, and updateSize must count them in its 40 and 50.
   */
  protected override placeOf(l: number, c: number): Point {
    return { x: (c + 0.5) * this.blockWidth + 20, y: -(l + 0.5) * this.blockWidth - 30 };
  }
  protected override updateSize(): void {
    this.node.width = this.row * this.blockWidth + 40;
    this.node.height = this.currLine * this.blockWidth + 50;
  }
  protected override shrunk(): void {
    this.node.y -= this.blockWidth;
    super.shrunk();
  }
}

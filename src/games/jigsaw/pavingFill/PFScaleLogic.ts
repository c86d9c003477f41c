/*
 * Keeps one plot's shape and shows it, while the game logic decides which shapes are allowed. Each
 * accepted drag comes in through setFill, which stores the area and the far corner, repaints the
 * plot and lets grass grow once the cell count equals maxArea. The game logic reads the stored
 * area and corner back before the next change.
 */
import type { ToneName } from '../../../art/drawing/palette';
import { assign, Component, instantiate, type Point, type Prefab, Sprite, stopTweens, tween } from '../../../engine';
import { plotPicture } from './art';

/** A rectangle that is drawn out of its number. Places are cells: x is the line, y the column. */
export class PFScaleLogic extends Component {
  maxArea = 2;
  lineRow: Point = { x: 0, y: 0 };
  grassNode!: Prefab;
  tone: ToneName = 'berry';
  /** Once it is whole. */
  grownTone?: ToneName;
  isFillFinish = false;
  private endLineRow!: Point;
  private lastFillArea: readonly Point[] = [];
  private cellWidth = 0;
  private cellHeight = 0;

  override onLoad(): void {
    this.cellWidth = this.node.width;
    this.cellHeight = this.node.height;
    this.endLineRow = this.lineRow;
  }

  getStartpos(): Point {
    return this.lineRow;
  }
  getEndLineRow(): Point {
    return this.endLineRow;
  }
  getLastFillArea(): readonly Point[] {
    return this.lastFillArea;
  }

  setFill(area: readonly Point[], line: number, column: number): void {
    const hasMoved = line !== this.endLineRow.x || column !== this.endLineRow.y;
    this.lastFillArea = area;
    this.endLineRow = { x: line, y: column };
    const shown = (area.length === this.maxArea && this.grownTone) || this.tone;
    this.node.get(Sprite)!.picture = plotPicture(shown, line - this.lineRow.x, column - this.lineRow.y);
    // A plot of one cell has not moved when it is first tapped, but it is not finished either, so
    // it goes on and gets its grass.
    if (this.isFillFinish && !hasMoved) return;
    // Also when one whole shape becomes another: its grass would stand beside it.
    this.hideGrass();
    this.isFillFinish = area.length === this.maxArea;
    // Comes after hideGrass, which would otherwise fade the new grass along with the old.
    if (this.isFillFinish) this.showGrass(area);
  }

  showGrass(area: readonly Point[]): void {
    for (const cell of area) {
      const grass = instantiate(this.grassNode);
      const x = (cell.y - this.lineRow.y) * this.cellWidth;
      const y = (this.lineRow.x - cell.x) * this.cellHeight + 10;
      this.node.add(assign(grass, { x, y, opacity: 0 }));
      tween(grass).to(0.3, { opacity: 255 }).start();
    }
  }
  hideGrass(): void {
    for (const grass of this.node.children) {
      stopTweens(grass);
      tween(grass)
        .to(0.03, { opacity: 0 })
        .call(() => grass.destroy())
        .start();
    }
  }
}

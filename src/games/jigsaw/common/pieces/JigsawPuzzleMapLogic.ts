import type { Point } from '../../../../engine';
import type { Size } from '../table/layout';

/** Lays out a honeycomb of `line` rows and `row` columns: every second row sits in the gaps of its neighbours. */
export class JigsawPuzzleMapLogic {
  constructor(
    readonly boxPrefab: Size,
    readonly line: number,
    readonly row: number,
    readonly lineDis = -40,
    readonly rowDis = -50,
  ) {}

  /** Row by row, from the top. */
  places(): Point[] {
    const { boxPrefab, line, row, lineDis, rowDis } = this;
    const { width, height } = boxPrefab;
    const startX = -(row * width + (row - 1) * rowDis) / 2 + width / 2;
    const startY = (line * height + (line - 1) * lineDis) / 2 - height / 2;
    return Array.from({ length: line * row }, (_, i) => {
      const [r, c] = [Math.floor(i / row), i % row];
      return { x: (r % 2) * width * 0.7 + startX + c * (width + rowDis + 88), y: startY - r * (height + lineDis) };
    });
  }
}

/*
 * Judges a path drawn over a grid and ends the level. A touch reported through App is matched
 * against the points; the accepted one blooms, and its place goes back through sucFn. Accepted
 * touches and submitted results lead to the same count, which wins as soon as it is complete but
 * loses only on submission. The isDraw marks on the points are what the search and the count
 * share.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { DataUtil } from '../../../core/services/DataUtil';
import type { Point } from '../../../engine';
import { KingDrawLogic2 } from './KingDrawLogic2';
import { KingGameObject2 } from './KingGameObject2';
import { KingLineGameLogic } from './KingLineGameLogic';
import { type GridTouch, KLEventDef } from './KLEventDef';

/** One path from neighbour to neighbour over all points of a grid. */
export class KingGameLogic2 extends KingLineGameLogic {
  /** x counts the rows, y the columns. */
  rowLineCount: Point = { x: 3, y: 3 };
  /** Row by row. */
  pointArr: (KingGameObject2 | undefined)[] = [];
  drawLogic!: KingDrawLogic2;

  override onLoad(): void {
    super.onLoad();
    this.drawLogic = this.node.first(KingDrawLogic2)!;
    const { children } = this.node.child('PointRoot')!;
    const length = this.rowLineCount.x * this.rowLineCount.y;
    // The index of a point serves as its cell number in checkMatrix, so the children of PointRoot
    // must stand row by row and rowLineCount must be set before this runs.
    this.pointArr = Array.from({ length }, (_, i) => children[i]?.get(KingGameObject2));
    this.listenTo(App.inst, KLEventDef.CheckKingling2PointInRect, this.onCheckKingling2PointInRect);
    this.listenTo(App.inst, KLEventDef.KingSubmitResult, this.onKingSubmitResult);
  }

  onCheckKingling2PointInRect({ data: { point, isLine, startPoint, sucFn } }: Event<GridTouch>): void {
    const accepted = this.pointArr.find(
      (one, index) =>
        one?.pointCanDraw &&
        one.checkTouchPointInRect(point) &&
        (!isLine || (!one.isDraw && this.checkMatrix(startPoint, index))),
    );
    if (!accepted) return;
    // The point on which the path begins does not count as entered.
    if (isLine) accepted.isDraw = true;
    accepted.bloom();
    sucFn(accepted.getTouchWorldPos());
    this.checkGameOver();
  }
  onKingSubmitResult(): void {
    this.checkGameOver(true);
  }

  /** Whether a cell lies beside the one that stands exactly at `startPoint`. */
  checkMatrix(startPoint: Point, index: number): boolean {
    // The places are compared exactly, so startPoint has to be a point's own place in this node's
    // coordinates; anything else gives -1 and no neighbour.
    const start = this.pointArr.findIndex((one) => {
      const place = one && this.node.toLocal(one.getTouchWorldPos());
      return place?.x === startPoint.x && place.y === startPoint.y;
    });
    if (start < 0) return false;
    const [a, b] = [start, index].map((cell) => DataUtil.getMatrixIJ(this.rowLineCount.x, this.rowLineCount.y, cell));
    // Cell numbers alone would mislead: in a bed two wide, cells 1 and 2 differ by one row and one
    // column, which makes 2 and no step.
    return Math.abs(a.x - b.x) + Math.abs(a.y - b.y) === 1;
  }

  checkGameOver(submit = false): void {
    const inPlay = this.pointArr.filter((one): one is KingGameObject2 => one?.pointCanDraw === true);
    // The one added stands for the unmarked start: six sprouts need five marks, and a single
    // sprout wins at its first touch with none.
    if (inPlay.length === inPlay.filter((one) => one.isDraw).length + 1) {
      this.drawLogic.closeTouch();
      this.win();
    } else if (submit) this.lose(inPlay.filter((one) => !one.isInBloom).map((one) => one.getTouchWorldPos()));
  }
}

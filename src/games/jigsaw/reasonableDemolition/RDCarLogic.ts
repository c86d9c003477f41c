/*
 * Drives the bulldozer from cell to cell. carMove either bumps it halfway towards a house that is
 * too high and back, or takes a storey off and drives it onto what is left. Its place and height
 * change only when the drive is over, just before onEnd is called, so the caller has to hold back
 * the next move until then.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Point, tween } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';
import type { RDMapGridItem } from './RDMapGridItem';
import { climb, storeyHeight } from './things';

/** Knocks a storey off every house that it can climb, and stays on what is left. Places are cells: x is the row. */
export class RDCarLogic extends Actor {
  initPos: Point = { x: 0, y: 0 };
  moveLayer = climb;
  moveTime = 0.2;
  override idle = 'daiji1';
  private currPos?: Point;
  private currLayer = 0;
  private moveAnim = '';

  getCurrPos(): Point {
    return this.currPos ?? this.initPos;
  }
  getCarCurrLayer(): number {
    return this.currLayer;
  }
  getMaxLayer(): number {
    return this.getCarCurrLayer() + this.moveLayer;
  }

  carMove(row: number, column: number, cell: RDMapGridItem, onEnd: () => void): void {
    const { node, moveTime } = this;
    const zIndex = node.zIndex;
    this.playMoveAnim(row, column);
    // The game logic gives cell i the zIndex 2 * i, which leaves the odd numbers to the car: on
    // cell 4 it gets 9, in front of that house (8) and behind the next one (10).
    node.zIndex = cell.node.zIndex + 1;
    const way = tween(node);
    if (cell.getHouseLayer() > this.getMaxLayer()) {
      const { x, y } = node;
      PlaySoundMgr.playSound('撞');
      way
        .to(moveTime / 2, { x: (x + cell.node.x) / 2, y: (y + cell.node.y) / 2 })
        .to(moveTime / 2, { x, y })
        // Or it would stay behind the house that it stands on.
        .set({ zIndex });
    } else {
      if (!cell.getHouseLayer()) PlaySoundMgr.playSound('开');
      // The storey goes before the height is read, so a house of 3 gives a layer of 2 and the car
      // drives to the top of what remains. If the cell is the car's own, it just sinks by a
      // storey.
      cell.getHouseLogic()?.subHouseLayer();
      const layer = cell.getHouseLayer();
      way.to(moveTime, { x: cell.node.x, y: cell.node.y + storeyHeight * layer }).call(() => {
        this.currPos = { x: row, y: column };
        this.currLayer = layer;
      });
    }
    way
      .call(() => {
        // Queued behind both branches, so onEnd already finds the new place and height.
        this.playIdle();
        onEnd();
      })
      .start();
  }

  private playMoveAnim(row: number, column: number): void {
    const { x, y } = this.getCurrPos();
    if (column !== y) {
      this.moveAnim = 'yidong1';
      // Left and right share one side view, which is mirrored for a move to the left. A move that
      // stays on its cell changes neither branch and keeps the last view.
      this.node.children[0].scaleX = Math.sign(column - y);
    } else if (row !== x) this.moveAnim = row > x ? 'yidong2' : 'yidong3';
    if (this.moveAnim) this.play(this.moveAnim);
  }
  private playIdle(): void {
    if (this.moveAnim) this.play(this.moveAnim.replace('yidong', 'daiji'));
  }
}

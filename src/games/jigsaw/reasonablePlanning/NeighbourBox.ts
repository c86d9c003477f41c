/*
 * Finds a seat for a resident and judges whether the choice starts a fight. Taps and drag ends
 * both lead to checkAddItem, which looks for a free cell under the point and announces the result
 * as an event. A listener moves the resident and then calls the checkWin it was handed, which
 * looks at the neighbouring cells. Occupancy is kept twice, as haveTag on the cell and tagIndex on
 * the player, and the two must change together.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import type { Node, Point, TouchEvent } from '../../../engine';
import { assign } from '../../../engine';
import { FillBoxComOld } from '../../../kits/grids/FillBoxComOld';
import { CellLayout } from '../../../kits/grids/underFinger';
import { placeOf } from '../../../kits/input/isTap';
import { NeighbourBoxItem } from './NeighbourBoxItem';
import { type AddItem, type DragEnd, NeighbourEventDef } from './NeighbourEventDef';
import { NeighbourPlayer } from './NeighbourPlayer';
import { neighboursOf } from './things';

/** The board: seats those who are dropped on it or called by a tap, and tells who minds. */
export class NeighbourBox extends FillBoxComOld {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, NeighbourEventDef.NeighbourDragEnd, this.onNeighbourDragEnd);
  }

  _createBox(): void {
    this._createCommonBox();
    const cells = this.node.children;
    // Here line is the number of rows and row the number of columns, the order that neighboursOf
    // expects too.
    const layout = new CellLayout(this.line, this.row, cells[0].width, cells[0].height);
    for (const [i, cell] of layout.cells.entries()) assign(cells[i], layout.middleOf(cell));
  }
  getChildCtrlByIndex(index: number): NeighbourBoxItem {
    return this.node.children[index].get(NeighbourBoxItem)!;
  }

  onClick(event: TouchEvent): void {
    this.checkAddItem(placeOf(event));
  }
  private onNeighbourDragEnd({ data }: Event<DragEnd>): void {
    this.checkAddItem(data.worldPos, data.target, data.suc, data.fail);
  }

  /**
   * A tap passes no target, so the listener picks the resident; a drag passes its node and the
   * callbacks that settle or return it.
   */
  private checkAddItem(point: Point, target?: Node, suc?: () => void, fail?: () => void): void {
    const announce = (data: AddItem) => App.inst.dispatchEventWith(NeighbourEventDef.NeighbourAddItem, data);
    const player = target?.get(NeighbourPlayer);
    // The old seat is freed before the search, so a resident let go over its own cell finds it
    // free and sits down again.
    if (player?.tagIndex !== undefined) this.getChildCtrlByIndex(player.tagIndex).removeTag();
    const index = this.node.children.findIndex((_, i) => {
      const cell = this.getChildCtrlByIndex(i);
      return !cell.haveTag && cell.isVisible && cell.checkTouchPointInSelfRect(point);
    });
    if (index < 0) {
      // The old tag is already gone, so the player must forget its cell too and count as waiting
      // again.
      if (player) player.tagIndex = undefined;
      fail?.();
      announce({ addSuc: false });
      return;
    }
    const cell = this.getChildCtrlByIndex(index);
    cell.addTag();
    // The check is handed over rather than run here, because an attack finds both residents by
    // tagIndex, and the newcomer gets its index from the listener first.
    const checkWin = () => this.checkNeighbour(index);
    announce({ addSuc: true, worldPos: cell.node.worldPlace, index, target, checkWin });
    suc?.();
  }
  private checkNeighbour(endIndex: number): boolean {
    // With several occupied neighbours the first in the order above, left, below, right attacks;
    // there is one fight at most.
    const startIndex = neighboursOf(endIndex, this.line, this.row).find((i) => this.getChildCtrlByIndex(i).haveTag);
    if (startIndex === undefined) return true;
    App.inst.dispatchEventWith(NeighbourEventDef.NeighbourAttack, { startIndex, endIndex });
    App.inst.dispatchEventWith(EventDef.GameOver, false);
    return false;
  }
}

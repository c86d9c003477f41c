/*
 * Turns a tap into a timed chain: the group under the finger clears, the columns fall, the lines
 * close up, and an empty board reports that it is finished. StartEliminate and EndEliminate frame
 * the chain, even when the tap clears nothing.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { TouchEvent } from '../../../../engine';
import { EREventDef } from '../EREventDef';
import { groupAt, type Slot } from '../model';
import { cellOf, ERBoard, type GridEntry } from './ERBoard';

/** A tap clears three or more touching items of a kind; the rest fall, then slide to the right. */
export class ERItemMapLogic2 extends ERBoard {
  override onLoad(): void {
    super.onLoad();
    this.node.on('start', this.touchNodeStart, this);
  }

  touchNodeStart({ location }: TouchEvent): void {
    const [cell] = this.cellsAt(location);
    if (!cell) return;
    App.inst.dispatchEventWith(EREventDef.StartEliminate);
    const slot = this.slotOf(cell);
    if (slot) this.EliminateBox(this.findSameBox(slot));
    this.scheduleOnce(() => this.updateGrid(), 0.1);
  }

  findSameBox(slot: Slot): GridEntry[] {
    return groupAt(this.kinds, slot).map(([l, c]) => this.gridMap[l][c]);
  }

  /**
   * A group of one or two merely nods, yet updateGrid still follows and sends the closing event.
   */
  EliminateBox(group: GridEntry[]): void {
    if (group.length < 3) {
      for (const { gridNode } of group) cellOf(gridNode!).nod();
      return;
    }
    PlaySoundMgr.playSound('xiaochu');
    this.vanish(group);
  }

  updateGrid(): void {
    this.fall('last');
    // Waits for the fall. The reversed copy makes the gaps close towards the right, while the
    // order of the grid itself stays.
    this.scheduleOnce(() => {
      for (const line of this.gridMap) this.closeUp([...line].reverse());
    }, 0.3);
    // Comes 0.6 seconds after the clear, when vanished cells, which destroy themselves after 0.3,
    // no longer count as children.
    this.scheduleOnce(() => {
      if (!this.node.children.length) App.inst.dispatchEventWith(EREventDef.EliminateFinish);
    }, 0.5);
    this.scheduleOnce(() => App.inst.dispatchEventWith(EREventDef.EndEliminate), 0.7);
  }
}

/*
 * Turns the marks in the boxes into four side totals, writes them to the labels and reports the
 * win. `start` counts once for the labels alone; after that the box grid calls `updateCount` for
 * each orange it has placed. The side lamps read `totals` and `isStart` from here.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { Component, Label } from '../../../../engine';
import { BHSOBoxRoot } from './BHSOBoxRoot';
import { BHSOGameObjectMgr } from './BHSOGameObjectMgr';
import { isSettled, sideTotals } from './model';

/** The labels under "CountRoot", in the order of the totals. */
export const sideNames = ['up', 'down', 'left', 'right'] as const;

/** Counts the four sides, and sees the win. */
export class BHSOMgr extends Component {
  static inst: BHSOMgr;
  needCount = 5;
  /** The first count wins nothing. */
  isStart = false;
  totals = [0, 0, 0, 0];

  override onLoad(): void {
    BHSOMgr.inst = this;
  }
  override start(): void {
    this.updateCount();
    this.isStart = true;
  }

  updateCount(): void {
    const root = BHSOBoxRoot.inst;
    const counts = root.boxes.map((_, i) => root.getBoxGameObjCountByIndex(i));
    this.totals = sideTotals(counts, root.row, root.cow);
    for (const [i, name] of sideNames.entries())
      this.node.find(`CountRoot/${name}`)!.get(Label)!.text = String(this.totals[i]);
    // The middle box counts for no side, so the totals can be right while oranges still lie there;
    // that is asked separately.
    if (this.isStart && isSettled(this.totals, this.needCount) && !BHSOGameObjectMgr.inst.haveInOrignalRectObj())
      App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
  }
}

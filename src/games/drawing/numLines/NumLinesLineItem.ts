/*
 * Computes one line and shows the outcome at its house. On UpdateCal a line that holds neither of
 * the changed cells answers at once; any other lights its cells one by one, computes, and then
 * answers with CalNumEnd. The game logic counts these answers and afterwards asks each line
 * whether it is right, so every UpdateCal needs exactly one answer from each line.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, Figure, instantiate, Label, type Node, type Prefab, tween } from '../../../engine';
import { NumLinesEventDef } from './NumLinesEventDef';
import type { ChangedCells, NumLinesGridItem } from './NumLinesGridItem';
import { calculate, isEqual } from './sums';

/** Seconds from one cell's light to the next. */
const beat = 0.06;

/** A number's way over its cells to the house that waits for it. */
export class NumLinesLineItem extends Component {
  startNum = 0;
  desNum = 0;
  startLabel!: Label;
  /** Shows the result so far. */
  endLabel!: Label;
  desLabel!: Label;
  /** Shown while the line is right. */
  rightGrid!: Node;
  /** Floats away with a wrong result. */
  labelPrefab!: Prefab;
  /** From the start cell to the end cell. */
  gridItemArr: readonly NumLinesGridItem[] = [];
  private isCalRight = false;

  override onLoad(): void {
    this.startLabel.text = String(this.startNum);
    // Without tiles the number arrives as it started.
    this.endLabel.text = String(this.startNum);
    this.desLabel.text = String(this.desNum);
    this.rightGrid.first(Label)!.text = String(this.desNum);
    this.listenTo(App.inst, NumLinesEventDef.UpdateCal, this.onUpdateCal);
  }

  getIsCalRight(): boolean {
    return this.isCalRight;
  }

  private onUpdateCal({ data }: Event<ChangedCells>): void {
    const answer = () => App.inst.dispatchEventWith(NumLinesEventDef.CalNumEnd);
    if (!this.gridItemArr.some((cell) => cell === data.currGridItem || cell === data.lastGridItem)) {
      answer();
      return;
    }
    pulse(this.startLabel.node.parent!, 1.3);
    const run = tween(this.node);
    // The lights add up along the way and go out together at the end; five cells take 0.3 seconds.
    for (const cell of this.gridItemArr) run.call(() => cell.light(true)).delay(beat);
    run
      .call(() => {
        for (const cell of this.gridItemArr) cell.light(false);
        // The result has to be stored before the answer, for the last answer makes the logic read
        // it at once.
        this.showResult();
        answer();
      })
      .start();
  }

  private showResult(): void {
    // Works strictly along the way, without precedence, and leaves out the start and the house: 2,
    // then +3, then x4 gives 20, not 14.
    const value = this.gridItemArr
      .slice(1, -1)
      .reduce((sum, cell) => calculate(sum, [cell.getCalType(), cell.getCalNum()]), this.startNum);
    // At most two decimals and no trailing zeros: 7 / 3 shows as 2.33 and 5 / 2 as 2.5. The
    // comparison below uses the unrounded value.
    const text = String(Number(value.toFixed(2)));
    this.endLabel.text = text;
    // Up to four characters keep full size; five, such as 12.33, shrink to 0.92.
    this.endLabel.node.scale = Math.min(1, 4.6 / text.length);
    this.isCalRight = isEqual(value, this.desNum);
    // Also takes the green house away again when a line that was right no longer is.
    this.rightGrid.active = this.isCalRight;
    if (this.isCalRight) {
      const circle = this.node.child('yuanquan')!.children[0];
      circle.active = true;
      circle.get(Figure)!.play('animation', false);
      PlaySoundMgr.playSound('dui');
      return;
    }
    const holder = this.endLabel.node.parent!;
    const floating = instantiate(this.labelPrefab);
    floating.first(Label)!.text = text;
    holder.add(floating);
    tween(floating)
      .to(0.75, { x: 50, y: 50, opacity: 0 })
      .call(() => floating.destroy())
      .start();
    pulse(holder, 1.2);
  }
}

/**
 * Takes 0.32 seconds in all and ends at scale 1, whatever the scale was before.
 */
const pulse = (target: Node, scale: number) =>
  tween(target).to(0.1, { scale }).delay(0.07).to(0.15, { scale: 1 }).start();

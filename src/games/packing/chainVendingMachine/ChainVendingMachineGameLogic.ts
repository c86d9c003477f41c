/*
 * Runs a stage: turns taps into a choice and then a move of the chosen run, plays the flight and
 * keeps the steps for undo. A curSelectIndex below 0 means that nothing is chosen; the next tap on
 * a column moves the run, is refused or puts it back, and ends the choice in each case. isMoving
 * spans a flight and holds off both taps on columns and the win until the last item has landed.
 * Unlocking takes a column out of lockColumns and appends it to columns.
 */
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, Figure, type Node, stopTweens, type TouchEvent, tween } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { notYet } from '../../../kits/input/notYet';
import { hush } from '../../../kits/screen/refusal';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { HolderStage, type Holders } from '../common/holders/HolderStage';
import { ChainVendingMachineColumn, ChainVendingMachineLight, maxColumnNum } from './ChainVendingMachineColumn';

interface Step {
  startIndex: number;
  targetIndex: number;
  moveNum: number;
}

const isGreen = ({ lightState }: ChainVendingMachineColumn) => lightState === ChainVendingMachineLight.Green;

/** One stage: whole runs of goods go from column to column until each sells one kind. */
export default class ChainVendingMachineGameLogic extends HolderStage<Step> {
  columns: ChainVendingMachineColumn[] = [];
  lockColumns: ChainVendingMachineColumn[] = [];
  curSelectedNum = 0;
  private board!: Node;

  get holders(): Node[] {
    return this.columns.map(({ node }) => node);
  }
  /**
   * Built afresh at each read, so a column unlocked meanwhile counts as room for further moves.
   */
  protected get open(): Holders {
    return { stacks: this.columns.map(({ ids }) => ids), capacity: maxColumnNum, isWholeRun: true };
  }
  protected get spareKey(): string | undefined {
    return this.lockColumns.length ? '加列' : undefined;
  }
  get curSelectItemId(): number {
    return this.columns[this.curSelectIndex]?.frontId ?? -1;
  }

  override onLoad(): void {
    super.onLoad();
    this.board = this.node.child('board')!;
    for (const column of this.board.child('columnRoot')!.all(ChainVendingMachineColumn)) {
      column.LevelLogic = this;
      // push answers the new length, so the index is one less; a locked column keeps −1 until it
      // opens.
      if (column.isLock) this.lockColumns.push(column);
      else column.ownIndex = this.columns.push(column) - 1;
    }
  }

  onTouchStart({ location }: TouchEvent): void {
    const index = this.columns.findIndex(({ node }) => node.holds(location));
    if (index >= 0 && this.isMoving) notYet(location);
    else if (index >= 0) this.clickColumn(index);
    const locked = this.lockColumns.find(({ video }) => video.holds(location));
    // By the reward it may be open, or stand elsewhere in the list.
    if (locked) QuonSDKMgr.showVideo(() => this.node.valid && this._unlockCol(this.lockColumns.indexOf(locked)));
  }
  selectColumn(index: number): void {
    if (!this.columns[index].items.length) return;
    this.curSelectIndex = index;
    this.curSelectedNum = this.columns[index].select();
  }

  /**
   * Items leave from the front one by one. Item k spends 0.2k seconds sliding down in its own
   * column and 0.4 more crossing and rising, so three of them land after 0.4, 0.6 and 0.8 seconds.
   */
  move(startIndex: number, targetIndex: number, moveNum: number, isUndo = false): void {
    const [source, target] = [this.columns[startIndex], this.columns[targetIndex]];
    const at = ({ itemRoot }: ChainVendingMachineColumn, y: number) =>
      this.board.toLocal(itemRoot.toWorld({ x: 0, y }));
    this.isMoving = true;
    for (let k = 0; k < moveNum; k++) {
      const item = source.items.pop()!;
      stopTweens(item.node);
      item.node.moveTo(this.board, 'place');
      // Each stays behind those that stood before it.
      item.node.siblingIndex -= k;
      tween(item.node)
        .to(0.2 * k, { ...at(source, -100), scale: 1 })
        .to(0.2, at(target, -100))
        .to(0.2, at(target, 0))
        .call(() => {
          // Cleared before addItem, because that may report a finished column, and isAllComplete
          // answers false while this is set.
          this.isMoving = k < moveNum - 1;
          target.addItem(item);
          if (!this.isMoving) this.rest();
        })
        .start();
    }
    source.sortItems();
    source.checkItems();
    // The indices stay valid in the queue because opening a column appends to columns and shifts
    // none. An undo is not recorded, or the next undo would take it back again.
    if (!isUndo) this.stepQueue.push({ startIndex, targetIndex, moveNum });
  }

  setColumnComplete(index: number): void {
    PlaySoundMgr.playSound('成功');
    const lihua = this.board.child('lihua')!;
    const { x, y } = this.columns[index].node;
    // The confetti sits 160 up inside lihua, so it plays 40 below the column's middle.
    assign(lihua, { x, y: y - 200, active: true });
    lihua.first(Figure)!.play('animation');
    Onlooker.cheer(this.node);
    this.checkWin();
  }
  isAllComplete(): boolean {
    return !this.isMoving && this.columns.every((column) => !column.items.length || isGreen(column));
  }

  revoke(): void {
    const step = this.stepQueue.pop();
    if (!step) return;
    // Puts down a chosen run first, so that no choice outlives the change in the columns.
    this.dropBack();
    this.move(step.targetIndex, step.startIndex, step.moveNum, true);
  }
  unlockCol(): void {
    this._unlockCol(0);
  }
  _unlockCol(index: number): void {
    // Undefined for −1, as when the column opened during the video, and for an empty list; both
    // end here.
    const column = this.lockColumns[index];
    if (!column) return;
    hush(this.node);
    this.lockColumns.splice(index, 1);
    column.setLock(false);
    column.ownIndex = this.columns.push(column) - 1;
  }

  private clickColumn(index: number): void {
    const column = this.columns[index];
    if (this.curSelectIndex < 0) {
      if (column.items.length && !isGreen(column)) this.selectColumn(index);
      else column.refuse();
      return;
    }
    if (index !== this.curSelectIndex) {
      const refusal = this.refusalOf(column);
      if (refusal) {
        CommonTipSystem.showCommonTip(refusal);
        column.refuse();
      } else {
        PlaySoundMgr.playSound('fangxia');
        console.log(this.curSelectIndex, '移动到目标点', index);
        this.move(this.curSelectIndex, index, this.curSelectedNum);
      }
    }
    // Has to follow move, which is given curSelectIndex and curSelectedNum; this clears both.
    this.dropBack();
    this.tellIfStuck();
  }
  /**
   * Answers by the same rule as a tap, for the run chosen now.
   */
  protected takesRun(index: number): boolean {
    return !this.refusalOf(this.columns[index]);
  }
  /**
   * Room is tested before kind: a run of 2 onto 3 makes 5 and is refused as too much, while 2 onto
   * 2 makes 4 and passes if the front kinds match. An empty column takes any run.
   */
  private refusalOf({ items, frontId }: ChainVendingMachineColumn): string | undefined {
    if (!items.length) return undefined;
    if (items.length + this.curSelectedNum > maxColumnNum) return '不可以再往这放了';
    return frontId === this.curSelectItemId ? undefined : '不同种类不可以放一起';
  }
  private dropBack(): void {
    this.columns[this.curSelectIndex]?.selectedBack();
    this.curSelectIndex = -1;
    this.curSelectedNum = 0;
  }
}

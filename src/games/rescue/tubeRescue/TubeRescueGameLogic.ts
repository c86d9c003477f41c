import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Figure, type Node, type TouchEvent, tween } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { CountDown } from '../../../flow/rules/CountDown';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { beckon } from '../../../kits/screen/refusal';
import { fallsInto, neighbour, numberOf, opposite, stepOf, wayThrough } from './flow';
import { TRGridItemLogic } from './TRGridItemLogic';
import { TRWaterCtrl } from './TRWaterCtrl';
import { type GridPos, TubeOutDirType } from './TubeDef';
import { fillSeconds, TubeItemLogic } from './TubeItemLogic';

/** From the middle of the last cell to where the water comes out. */
const spoutReach = 65;

/** Pipes are laid, the tap is opened, and what pours from the last pipe must fill the tub in time. */
export class TubeRescueGameLogic extends GameLogicBase {
  startPos: GridPos = { x: 0, y: 0 };
  /** What the water falls through, and the column under which the tub stands. */
  wall: readonly string[] = [];
  tub = 0;
  turtle?: Figure;

  waterCtrl!: TRWaterCtrl;
  countDown!: CountDown;
  /** The pipes that the water has not reached. */
  tubeItemLogicArr: TubeItemLogic[] = [];
  socketItemArr: TubeItemLogic[] = [];
  curItemLogic?: TubeItemLogic;
  lastTubeOutDir = TubeOutDirType.None;
  lastTubePos: GridPos = { x: 0, y: 0 };
  isStart = false;
  isStartCount = false;
  isGameOver = false;
  private cells: readonly Node[] = [];
  private isTapOpen = false;

  override onLoad(): void {
    super.onLoad();
    this.cells = this.node.child('gridItemRoot')!.children;
    this.waterCtrl = this.node.first(TRWaterCtrl)!;
    this.countDown = this.node.first(CountDown)!;
    this.tubeItemLogicArr = this.node.child('tubeItemRoot')!.all(TubeItemLogic);
    for (const item of this.tubeItemLogicArr) item.setTouchCallback(this.touchTubeItemMove, this.touchTubeItemEnd);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
    this.turtle?.play('daiji', true);
    // The valve sits on this tank.
    this.node.child('tap')!.on('start', this.showNext, this);
  }
  /** The key only once the water would run through every loose pipe into the tub: until then those are to be laid. */
  private showNext(event: TouchEvent): void {
    // The hand that shows a double tap would take it for an answer.
    event.stop();
    if (this.isTapOpen) return;
    const loose = this.tubeItemLogicArr.filter(({ isCanNotMove }) => !isCanNotMove);
    const way = this.findWay();
    const last = way.at(-1);
    const isFilled = last && fallsInto(this.wall, this.tub, last.getCurItemPos(), last.outTubeDir);
    if (isFilled && loose.every((item) => way.includes(item))) beckon(this.node.find('keys/btnStart')!);
    else for (const { node } of loose) beckon(node);
  }

  override onUpdateFrameLoop(dt: number): void {
    if (this.isStart) this.waterCtrl.onUpdate(dt);
    if (this.isStartCount) this.countDown.onUpdate(dt);
  }

  clickBtnStart(): void {
    if (this.isTapOpen) return;
    this.isTapOpen = true;
    PlaySoundMgr.playSound('button');
    for (const item of this.tubeItemLogicArr) item.close();
    this.mark(undefined);
    tween(this.node.child('valve')!).to(0.8, { angle: -360 }).start();
    this.findTubeRoad();
  }

  findTubeRoad(): void {
    this.lastTubePos = this.startPos;
    this.findNextOutDir(TubeOutDirType.Right);
  }

  findNextOutDir(dir: TubeOutDirType): void {
    this.lastTubeOutDir = dir;
    const item = this.findNext(this.lastTubePos, dir);
    if (!item) {
      this.findOver();
      return;
    }
    this.curItemLogic = item;
    this.tubeItemLogicArr = this.tubeItemLogicArr.filter((one) => one !== item);
    this.socketItemArr.push(item);
    item.showWaterInOut();
    this.lastTubePos = item.getCurItemPos();
    this.scheduleOnce(() => this.findNextOutDir(item.outTubeDir), fillSeconds);
  }

  /** The pipe that takes the water which leaves a cell in this direction. */
  private findNext(from: GridPos, dir: TubeOutDirType): TubeItemLogic | undefined {
    const next = neighbour(from, dir);
    return (
      next &&
      this.tubeItemLogicArr.find(
        (one) => numberOf(one.getCurItemPos()) === numberOf(next) && this.getOutDir(one, dir) !== TubeOutDirType.None,
      )
    );
  }
  /** The pipes through which the water would run as they lie. */
  private findWay(): TubeItemLogic[] {
    const way: TubeItemLogic[] = [];
    let item = this.findNext(this.startPos, TubeOutDirType.Right);
    for (; item; item = this.findNext(item.getCurItemPos(), item.outTubeDir)) way.push(item);
    return way;
  }

  getOutDir(item: TubeItemLogic, dir: TubeOutDirType): TubeOutDirType {
    item.inTubeDir = opposite(dir);
    item.outTubeDir = wayThrough(item.getTubeType(), item.curRotaType, dir);
    return item.outTubeDir;
  }

  findOver(): void {
    this.node.child('inputNode')!.active = true;
    const { node, particleBox } = this.waterCtrl;
    const end = node.toLocal(this.cells[numberOf(this.lastTubePos)].worldPlace);
    const step = stepOf(this.lastTubeOutDir);
    particleBox.x = end.x + spoutReach * step.y;
    particleBox.y = end.y - spoutReach * step.x;
    particleBox.scaleX = this.lastTubeOutDir === TubeOutDirType.Left ? -1 : 1;
    this.waterCtrl.resetBoxPos();
    this.isStart = true;
    this.isStartCount = true;
    PlaySoundMgr.playSound('sink');
  }

  onGameOver({ data: { result } }: Event<{ result: boolean }>): void {
    if (this.isGameOver) return;
    this.isGameOver = true;
    this.isStartCount = false;
    this.turtle?.play(result ? 'shengli' : 'shibai', result);
    // What it wished for has come.
    if (result) this.node.child('wish')!.active = false;
    this.gameOver(result, result ? this.winDelay : this.loseDelay);
  }
  onCountDownTimeFinish(): void {
    this.isStartCount = false;
    this.isGameOver = true;
    this.gameOver(false);
  }

  /** The number of the cell under the finger, or −1. */
  findGridItem({ location }: TouchEvent): number {
    return this.cells.findIndex((cell) => rectHolds(cell.worldBox(), location));
  }

  private readonly touchTubeItemMove = (event: TouchEvent, item: TubeItemLogic) => this.mark(this.cellFor(event, item));

  private readonly touchTubeItemEnd = (event: TouchEvent, item: TubeItemLogic) => {
    const cell = this.cellFor(event, item);
    this.mark(undefined);
    if (!cell) {
      item.resetPos(this.findGridItem(event) < 0);
      return;
    }
    item.changePos(cell, this.cells.indexOf(cell));
    PlaySoundMgr.playSound('button');
  };

  /** The cell under the finger, if it takes this pipe. */
  private cellFor(event: TouchEvent, item: TubeItemLogic): Node | undefined {
    const number = this.findGridItem(event);
    const isTaken = [...this.tubeItemLogicArr, ...this.socketItemArr].some(
      (other) => other !== item && numberOf(other.getCurItemPos()) === number,
    );
    const cell = this.cells[number];
    return cell?.get(TRGridItemLogic)?.getIsCanPut(isTaken) ? cell : undefined;
  }

  private mark(cell: Node | undefined): void {
    const mark = this.node.child('mark')!;
    mark.active = !!cell;
    if (cell) mark.worldPlace = cell.worldPlace;
  }
}

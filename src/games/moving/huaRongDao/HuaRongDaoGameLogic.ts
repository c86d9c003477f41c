import { tone } from '../../../art/drawing/palette';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, Figure, Label, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { type Cell, type Direction, isSameCell, steps } from '../../../kits/grids/cells';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { sayWish } from '../../../kits/screen/nudge';
import { exit } from './board';
import { HRDGridMap } from './HRDGridMap';
import { HRDMoveItemLogic } from './HRDMoveItemLogic';

/** The name of the block that covers a cell; empty where none does. */
type Matrix = { itemName: string }[][];

/** A finger has to go further than this for a move. */
const dragDistance = 50;
/** Seconds from a refused move, and from the end of a slide, until the next touch. */
const rest = 0.1;
/** So few moves left are shown in red. */
const fewMoves = 5;

/** Blocks slide cell by cell. The large one has to reach the exit before the moves are used up. */
export class HuaRongDaoGameLogic extends GameLogicBase {
  /** Units a second. */
  moveSpeed = 1000;
  /** Moves that are left. */
  operationNum = 0;

  gridMapLogic!: HRDGridMap;
  /** Holds the blocks. */
  moveNode!: Node;
  /** Keeps new touches away while it is active. */
  inputNode!: Node;
  operationNumLabel!: Label;
  levelMatixInfo: Matrix = [];
  levelMatixInfoTemp: Matrix = [];
  levelMatixLine = 0;
  levelmatixRow = 0;
  /** The block under the finger. */
  currTouchNodeLogic?: HRDMoveItemLogic;
  currItemPos: Cell = { x: 0, y: 0 };
  currItemMatix: Cell = { x: 1, y: 1 };
  /** The cell that the drag aims at. */
  checkStartPos: Cell = { x: 0, y: 0 };
  /** A drag may still make its move. */
  isCanTouch = true;
  touchStartPos: Point = { x: 0, y: 0 };
  touchMovePos: Point = { x: 0, y: 0 };
  /** The matrix tells nothing until the slide has ended. */
  private isSliding = false;
  /** A drag that goes on against a wall sounds only once. */
  private wasRefused = false;
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    super.onLoad();
    this.gridMapLogic = this.node.first(HRDGridMap)!;
    this.moveNode = this.node.find('board/moveNode')!;
    this.inputNode = this.node.child('clickInput')!;
    this.operationNumLabel = this.node.find('operationNum/label')!.get(Label)!;
    this.levelMatixLine = this.gridMapLogic.line;
    this.levelmatixRow = this.gridMapLogic.row;
    this.initLevelMatixInfo();
    this.initMoveNode();
    this.showOperationNum();
    const touchNode = this.node.child('touchNode')!;
    touchNode.on('start', this.touchNodeStart, this);
    touchNode.on('move', this.touchNodeMove, this);
    touchNode.on('end', this.touchNodeEnd, this);
    touchNode.on('cancel', this.touchNodeEnd, this);
  }

  // ── The board ──

  initLevelMatixInfo(): void {
    this.levelMatixInfo = Array.from({ length: this.levelMatixLine }, () =>
      Array.from({ length: this.levelmatixRow }, () => ({ itemName: '' })),
    );
  }
  initMoveNode(): void {
    for (const block of this.blocks)
      this.updateLevelMaxtixInfo(block.getCurrPos(), block.getItemMatix(), block.node.name);
  }
  updateLevelMaxtixInfo(cell: Cell, size: Cell, itemName: string): void {
    fill(this.levelMatixInfo, cell, size, itemName);
  }
  /** A copy of the board without the given block. */
  updateLevelMatixInfoTemp(cell: Cell, size: Cell): void {
    this.levelMatixInfoTemp = this.levelMatixInfo.map((line) => line.map((entry) => ({ ...entry })));
    fill(this.levelMatixInfoTemp, cell, size, '');
  }
  checkCanPutItem({ x, y }: Cell, size: Cell): boolean {
    const [endLine, endColumn] = [x + size.x, y + size.y];
    if (endLine > this.levelMatixLine || endColumn > this.levelmatixRow || x < 0 || y < 0) return false;
    return this.levelMatixInfoTemp
      .slice(x, endLine)
      .every((line) => line.slice(y, endColumn).every(({ itemName }) => itemName === ''));
  }

  // ── Touches ──

  touchNodeStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.touchStartPos = event.location;
    this.wasRefused = false;
    this.currTouchNodeLogic = this.blocks.findLast(({ node }) => node.holds(event.location));
    if (!this.isSliding) this.currTouchNodeLogic?.face.hold();
  }

  touchNodeMove(event: TouchEvent): void {
    const { currTouchNodeLogic: block, touchStartPos: start } = this;
    if (!this.finger.leads(event) || !this.isCanTouch || !block || this.isSliding || LevelOutcome.isDecided) return;
    this.touchMovePos = event.location;
    const dx = event.location.x - start.x;
    const dy = event.location.y - start.y;
    if (Math.hypot(dx, dy) <= dragDistance) {
      block.face.lean(dx, dy);
      return;
    }
    this.isCanTouch = false;
    this.inputNode.active = true;
    this.currItemPos = block.getCurrPos();
    this.currItemMatix = block.getItemMatix();
    this.updateLevelMatixInfoTemp(this.currItemPos, this.currItemMatix);
    const isLevel = Math.abs(dx) >= Math.abs(dy);
    const direction: Direction = isLevel ? (dx >= 0 ? 'right' : 'left') : dy >= 0 ? 'up' : 'down';
    if (direction === 'down' && block.getIsCC() && isSameCell(this.currItemPos, exit)) {
      this.currItemMoveOut();
      return;
    }
    const step = steps[direction];
    this.checkStartPos = { x: this.currItemPos.x + step.x, y: this.currItemPos.y + step.y };
    if (this.checkCanPutItem(this.checkStartPos, this.currItemMatix)) {
      block.face.launch(direction);
      this.operationNum--;
      this.currItemMove(this.checkStartPos.x, this.checkStartPos.y);
      this.updateShowOperationNum();
    } else {
      block.face.bump(direction);
      if (!this.wasRefused) PlaySoundMgr.playSound('cuowu');
      this.wasRefused = true;
      this.scheduleOnce(this.openTouch, rest);
    }
  }

  touchNodeEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const { currTouchNodeLogic: block } = this;
    if (!this.isSliding) block?.face.letGo();
    // A tap, or a drag that was too short for a move.
    const isShort = !event.interrupted && distance(event.location, this.touchStartPos) <= dragDistance;
    if (block && isShort && this.isCanTouch && !this.wasRefused)
      sayWish(block.node, '滑一滑', this.operationNumLabel.node.parent);
    // What a refused move has left to do would give the next drag a second move.
    this.unschedule(this.openTouch);
    this.openTouch();
  }
  private readonly openTouch = () => {
    this.isCanTouch = true;
    this.inputNode.active = false;
  };

  // ── Moves ──

  updateShowOperationNum(): void {
    this.showOperationNum();
    if (this.operationNum !== 0) return;
    this.inputNode.active = true;
    for (const { node } of this.blocks) node.first(Figure)?.play('shibai', true);
    this.gameOver(false, this.loseDelay);
  }
  private showOperationNum(): void {
    const { operationNum, operationNumLabel: label } = this;
    label.text = `剩余操作次数：${operationNum}`;
    if (operationNum <= fewMoves) label.color = tone.berry.lip;
  }

  currItemMove(line: number, column: number): void {
    const block = this.currTouchNodeLogic!;
    const target = { x: line, y: column };
    const point = this.getItemPos(target);
    this.isSliding = true;
    tween(block.node)
      .to(this.getMoveTime(point), point, ease.sineOut)
      .call(() => {
        this.isSliding = false;
        block.setCurrPos(target);
        block.face.settle();
        this.initLevelMatixInfo();
        this.initMoveNode();
        PlaySoundMgr.playSound('fangxia');
        this.scheduleOnce(this.openInput, rest);
      })
      .start();
  }
  private readonly openInput = () => {
    this.inputNode.active = false;
  };

  /** The large block goes straight down and off the board. */
  currItemMoveOut(): void {
    const { node } = this.currTouchNodeLogic!;
    const point = this.getMoveOutPos();
    this.isSliding = true;
    this.inputNode.active = true;
    this.currTouchNodeLogic!.face.settle();
    node.zIndex = 1;
    node.first(Figure)?.play('shengli', true);
    PlaySoundMgr.playSound('开门');
    tween(node)
      .to(this.getMoveTime(point), point)
      .call(() => this.gameOver(true, this.winDelay))
      .to(0.5, { opacity: 0 })
      .start();
  }

  /** The upper left corner of a cell. */
  getItemPos({ x, y }: Cell): Point {
    const cell = this.gridMapLogic.node.children[x * this.levelmatixRow + y];
    return { x: cell.x - cell.width / 2, y: cell.y + cell.height / 2 };
  }
  /** Below the lowest line, under the exit. */
  getMoveOutPos(): Point {
    const cell = this.gridMapLogic.node.children[17];
    return { x: cell.x - cell.width / 2, y: cell.y - cell.height / 2 };
  }
  getMoveTime({ x, y }: Point): number {
    const { node } = this.currTouchNodeLogic!;
    return Math.hypot(x - node.x, y - node.y) / this.moveSpeed;
  }

  private get blocks(): HRDMoveItemLogic[] {
    return this.moveNode.children.filter(({ active }) => active).map((node) => node.get(HRDMoveItemLogic)!);
  }
}

function fill(matrix: Matrix, { x, y }: Cell, size: Cell, itemName: string): void {
  for (const line of matrix.slice(x, x + size.x))
    for (const entry of line.slice(y, y + size.y)) entry.itemName = itemName;
}

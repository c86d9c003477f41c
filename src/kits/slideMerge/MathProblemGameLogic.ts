import { assign, type Node, type Picture, type Point, type TouchEvent, tween } from '../../engine';
import { GameLogicBase } from '../../flow/rules/GameLogicBase';
import { type Cell, type Direction, isSameCell } from '../grids/cells';
import { FirstFinger } from '../input/FirstFinger';
import { sayWish } from '../screen/nudge';
import { askForRestart, hush, sayAt } from '../screen/refusal';
import { MergeShow } from './MergeShow';
import MPMoveItemLogic from './MPMoveItemLogic';
import { MpGridMap } from './MpGridMap';
import { isWon, type SlideBlocks, type SlideBoard, swipe } from './model';
import { isHopeless } from './search';

/** A level of blocks: what they look like, and how many lines and columns they cover. */
export interface LevelInfo {
  readonly levelBg: Picture;
  readonly levelName: Picture;
  readonly levelMatix: Cell;
  readonly title: string;
  /** A block of this level wins. */
  readonly isLast: boolean;
}

export enum CombineType {
  NoCombine = 0,
  CombineWithoutUp = 1,
  /** The merged block is larger than the two were. */
  CombineWithUp = 2,
}

/** A finger has to go further than this for a swipe. */
const swipeDistance = 50;
/** Seconds from the end of a slide until the next one may begin. */
const rest = 0.1;

/**
 * Blocks that slide as far as they can and merge with the first equal one in line. A block of the last level wins, and
 * nothing loses.
 */
export class MathProblemGameLogic extends GameLogicBase {
  /** Units a second. */
  moveSpeed = 100;
  currLevelInfoArr: readonly LevelInfo[] = [];

  gridMapLogic!: MpGridMap;
  tipNode!: Node;
  /** All blocks, also those that have merged into others and are hidden. */
  moveItemLogic: MPMoveItemLogic[] = [];
  /** The touched block. */
  currTouchNodeLogic?: MPMoveItemLogic;
  touchStartPos: Point = { x: 0, y: 0 };
  /** A touch is good for one swipe. */
  isCanTouch = true;
  /** A finger is on the board. */
  isTouched = false;
  /** Swallows all touches from the start of a slide until the board rests. */
  inputNode!: Node;
  private moveNode!: Node;
  protected show!: MergeShow;
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    super.onLoad();
    this.gridMapLogic = this.node.first(MpGridMap)!;
    this.show = this.node.first(MergeShow)!;
    this.tipNode = this.node.child('TipNode')!;
    this.inputNode = this.node.child('inputNode')!;
    this.moveNode = this.node.find('board/moveNode')!;
    this.moveItemLogic = this.moveNode.all(MPMoveItemLogic);
    const touchNode = this.node.child('touchNode')!;
    touchNode.on('start', this.touchNodeStart, this);
    touchNode.on('move', this.touchNodeMove, this);
    touchNode.on('end', this.touchNodeEnd, this);
    touchNode.on('cancel', this.touchNodeEnd, this);
  }

  get isMoving(): boolean {
    return this.inputNode.active;
  }

  // ── Touches ──

  touchNodeStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    hush(this.node);
    this.touchStartPos = event.location;
    this.isCanTouch = true;
    this.isTouched = true;
    this.currTouchNodeLogic = this.blockAt(event.location);
    if (this.currTouchNodeLogic) this.show.held(this.currTouchNodeLogic);
  }

  touchNodeMove(event: TouchEvent): void {
    if (!this.finger.leads(event) || !this.isCanTouch) return;
    const dx = event.location.x - this.touchStartPos.x;
    const dy = event.location.y - this.touchStartPos.y;
    if (Math.hypot(dx, dy) <= swipeDistance) {
      this.currTouchNodeLogic?.face.lean(dx, dy);
      return;
    }
    this.isCanTouch = false;
    const isLevel = Math.abs(dx) >= Math.abs(dy);
    const move = isLevel ? (dx >= 0 ? this.moveRight : this.moveLeft) : dy >= 0 ? this.moveUp : this.moveDown;
    if (this.currTouchNodeLogic?.node.active) this.onSwipe(() => move.call(this));
    else if (!this.currTouchNodeLogic) sayAt(this.node, event.location, '按住一个方块来滑');
  }

  touchNodeEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const { currTouchNodeLogic: block } = this;
    // A tap, or a swipe that was too short.
    if (block && this.isCanTouch && !event.interrupted) sayWish(block.node, '滑一滑', this.show.goal.node);
    this.isCanTouch = true;
    this.isTouched = false;
    if (!this.isMoving) block?.face.letGo();
  }

  /** Every recognised swipe passes here. */
  protected onSwipe(move: () => void): void {
    move();
  }

  private blockAt(location: Point): MPMoveItemLogic | undefined {
    return this.moveItemLogic.findLast(({ node }) => node.active && node.holds(location));
  }

  // ── Swipes ──

  moveUp(): void {
    this.moveTouched('up');
  }
  moveDown(): void {
    this.moveTouched('down');
  }
  moveLeft(): void {
    this.moveTouched('left');
  }
  moveRight(): void {
    this.moveTouched('right');
  }

  private get board(): SlideBoard {
    const { line, row } = this.gridMapLogic;
    return { lines: line, columns: row, sizes: this.currLevelInfoArr.map(({ levelMatix }) => levelMatix) };
  }
  /** The blocks as the rules know them. */
  private get blocks(): SlideBlocks {
    return this.moveItemLogic.map(({ node, currLevelNum, currPos }) =>
      node.active ? { level: currLevelNum, pos: currPos } : undefined,
    );
  }

  private moveTouched(direction: Direction): void {
    const mover = this.currTouchNodeLogic!;
    const done = swipe(this.board, this.blocks, this.moveItemLogic.indexOf(mover), direction);
    const partner = done.partner === undefined ? undefined : this.moveItemLogic[done.partner];
    this.show.direction = direction;
    if (done.hasNoRoom) this.showTip();
    switch (this.getCombineType(partner)) {
      case CombineType.NoCombine:
        this.currItemMove(done.to);
        break;
      case CombineType.CombineWithoutUp:
        this.currItemMoveWithoutUp(done.to, partner!);
        break;
      case CombineType.CombineWithUp:
        this.currItemMoveWithUp(done.to, partner!, done.mergedAt!);
    }
  }

  getCombineType(partner: MPMoveItemLogic | undefined): CombineType {
    if (!partner) return CombineType.NoCombine;
    const isUp = !isSameCell(this.getNextLevel(partner.currLevelNum).levelMatix, partner.itemMatix);
    return isUp ? CombineType.CombineWithUp : CombineType.CombineWithoutUp;
  }

  /** Slides without a merge. */
  currItemMove(target: Cell): void {
    this.slide(target, (mover) => {
      mover.setCurrPos(target);
      this.show.landed(mover);
    });
  }
  /** Slides and merges in the partner's place. */
  currItemMoveWithoutUp(target: Cell, partner: MPMoveItemLogic): void {
    this.slide(target, (mover) =>
      this.merge(mover, partner, () => partner.upGradeLevelNoUp(this.getNextLevel(partner.currLevelNum))),
    );
  }
  /** Slides and merges into a larger block. */
  currItemMoveWithUp(target: Cell, partner: MPMoveItemLogic, pos: Cell): void {
    this.slide(target, (mover) =>
      this.merge(mover, partner, () => {
        partner.upGradeLevelWithUp(this.getNextLevel(partner.currLevelNum), pos);
        this.putInPlace(partner);
      }),
    );
  }

  /** At an even pace; then `settle` changes the board. */
  private slide(target: Cell, settle: (mover: MPMoveItemLogic) => void): void {
    const mover = this.currTouchNodeLogic!;
    if (isSameCell(target, mover.currPos)) {
      this.show.stuck(mover);
      this.tellIfHopeless();
      return;
    }
    this.inputNode.active = true;
    const place = this.getItemPos(target);
    this.show.launched(mover);
    tween(mover.node)
      .to(this.getMoveTime(place), place)
      .call(() => {
        settle(mover);
        this.scheduleOnce(this.open, rest);
      })
      .start();
  }

  private merge(mover: MPMoveItemLogic, partner: MPMoveItemLogic, upGrade: () => void): void {
    mover.node.active = false;
    upGrade();
    this.show.merged(partner, this.getLevelInfo(partner.currLevelNum).isLast);
  }

  /** The board rests: it is won, or the next swipe may come. */
  private readonly open = () => {
    if (isWon(this.board, this.blocks)) this.onGameOver(true);
    else this.tellIfHopeless();
    this.inputNode.active = false;
  };

  /** Nothing loses, so without a word one would slide on for ever. */
  protected tellIfHopeless(): void {
    if (isHopeless(this.board, this.blocks)) this.sayHopeless('再滑也没用了');
  }
  protected sayHopeless(why: string): void {
    askForRestart(this.node, why);
  }

  onGameOver(win: boolean): void {
    this.gameOver(win, this.winDelay);
  }

  /** There is no room for the larger block. */
  showTip(): void {
    this.tipNode.active = true;
    this.show.refused();
    this.scheduleOnce(this.hideTip, 0.5);
  }
  private readonly hideTip = () => {
    this.tipNode.active = false;
  };

  // ── Places and levels ──

  /** Puts a block where its cells are. */
  protected putInPlace({ node, currPos }: MPMoveItemLogic): void {
    assign(node, this.getItemPos(currPos));
  }

  /** The upper left corner of a cell. */
  getItemPos({ x, y }: Cell): Point {
    const { node, row } = this.gridMapLogic;
    const cell = node.children[x * row + y];
    return { x: cell.x - cell.width / 2, y: cell.y + cell.height / 2 };
  }
  /** Seconds until the touched block is there. */
  getMoveTime({ x, y }: Point): number {
    const { node } = this.currTouchNodeLogic!;
    return Math.hypot(x - node.x, y - node.y) / this.moveSpeed;
  }
  getLevelInfo(level: number): LevelInfo {
    return this.currLevelInfoArr[level - 1];
  }
  getNextLevel(level: number): LevelInfo {
    return this.currLevelInfoArr[level];
  }
}

/*
 * Turns a touch into one step for all pieces and checks for a win when the step is over. The
 * matrix mapInfo decides who may move, and the pieces' own cells follow it, so both must change
 * together. A swipe closes the input, moves the pieces in visiting order, and opens the input
 * again once the motion has ended.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, Point, TouchEvent } from '../../../engine';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { type Cell, type Direction, isSameCell, steps } from '../../../kits/grids/cells';
import { swipeDirection } from '../../../kits/grids/underFinger';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { Code, type Matrix, stepFrom, visitOrder } from './board';
import { FMGridLogic } from './FMGridLogic';
import type { FMMapLogic } from './FMMapLogic';
import { FMMoveNodeLogic, MoveNodeType } from './FMMoveNodeLogic';

export type MoveDirection = Direction;

/** How far a finger goes until its move is made; a shorter touch makes it when it ends. */
const swipeDistance = 50;
/** Seconds from the end of a step until the next touch. */
const rest = 0.1;
const codes: Partial<Record<MoveNodeType, number>> = {
  [MoveNodeType.Role]: Code.role,
  [MoveNodeType.Obstacle]: Code.obstacle,
  [MoveNodeType.EndPos]: Code.end,
};

/** A swipe moves all animals and crates by a cell. Every animal has to stand on its own end point at once. */
export class FunnyMoveGameLogic extends GameLogicBase {
  mapLogic!: FMMapLogic;
  touchNode!: Node;
  /** Holds all pieces. */
  moveNodeCon!: Node;
  moveTime = 0.5;

  mapInfo: Matrix = [];
  mapLine = 0;
  mapRow = 0;
  touchStartPos: Point = { x: 0, y: 0 };
  /** A touch has not yet made its move. */
  isTouch = false;
  /** Keeps new touches away while it is active. */
  inputNode!: Node;
  private readonly finger = new FirstFinger();

  private get pieces(): FMMoveNodeLogic[] {
    return this.moveNodeCon.children.map((child) => child.get(FMMoveNodeLogic)!);
  }

  override onLoad(): void {
    super.onLoad();
    this.inputNode = this.node.child('inputNode')!;
    this.updateMapInfo();
    this.touchNode.on('start', this.touchNodeStart, this);
    this.touchNode.on('move', this.touchNodeMove, this);
    this.touchNode.on('end', this.touchNodeEnd, this);
    this.touchNode.on('cancel', this.touchNodeEnd, this);
    PlaySoundMgr.playMusic('bgm');
  }

  /**
   * Walls and free cells are laid first and the pieces are written over them. It reads startPos,
   * not currPos, so it describes the board only before the first move.
   */
  updateMapInfo(): void {
    const { line, row, node } = this.mapLogic;
    const cells = node.children.map((cell) => (cell.get(FMGridLogic)!.isObstacle ? Code.wall : Code.free));
    this.mapInfo = Array.from({ length: line }, (_, l) => cells.slice(l * row, (l + 1) * row));
    for (const { startPos, currNodeType } of this.pieces) {
      const code = codes[currNodeType];
      if (code) this.mapInfo[startPos.x][startPos.y] = code;
    }
    this.mapLine = line;
    this.mapRow = row;
    this.inputNode.active = false;
  }

  touchNodeStart(touch: TouchEvent): void {
    if (!this.finger.leads(touch)) return;
    this.isTouch = true;
    this.touchStartPos = touch.location;
  }
  touchNodeMove(touch: TouchEvent): void {
    const { x, y } = touch.location;
    const far = Math.hypot(x - this.touchStartPos.x, y - this.touchStartPos.y);
    if (this.finger.leads(touch) && far >= swipeDistance) this.swipe(touch.location);
  }
  touchNodeEnd(touch: TouchEvent): void {
    if (!this.finger.leads(touch)) return;
    // An interrupted touch is dropped without a move.
    if (touch.interrupted) this.isTouch = false;
    else this.swipe(touch.location);
  }
  checkMoveDirection(location: Point): MoveDirection {
    return swipeDirection(this.touchStartPos, location);
  }
  private swipe(location: Point): void {
    if (!this.isTouch || LevelOutcome.isDecided) return;
    // Cleared before the move, so that the rest of a long drag and its end don't make a second
    // one.
    this.isTouch = false;
    this.inputNode.active = true;
    this.moveFun(this.checkMoveDirection(location));
  }

  findMoveNode(line: number, column: number): FMMoveNodeLogic[] {
    return this.pieces.filter(({ currPos }) => isSameCell(currPos, { x: line, y: column }));
  }
  moveFun(direction: MoveDirection): void {
    const { pieces } = this;
    // Keeps references, not copies: a piece that moves gets a new currPos, and one that doesn't
    // still holds the same object.
    const before = pieces.map(({ currPos }) => currPos);
    // The cells ahead come first. In a swipe to the right on three columns, column 1 is visited
    // before column 0, so a piece that goes from 0 to 1 is not met again and moves only once.
    for (const cell of visitOrder(this.mapLine, this.mapRow, direction))
      this.checkMove(cell, steps[direction], direction);
    // End points are among these as well, but bump ignores them. The lists differ in length as
    // soon as one piece has moved, which picks the sound.
    const stuck = pieces.filter(({ currPos }, i) => currPos === before[i]);
    for (const piece of stuck) piece.bump(direction, this.moveTime);
    PlaySoundMgr.playSound(stuck.length < pieces.length ? 'fangxia' : 'cuowu');
    // By default this waits 0.6 seconds, 0.1 longer than the tween, so the last piece has arrived
    // before the result is looked at.
    this.scheduleOnce(() => {
      this.inputNode.active = false;
      this.checkResult();
    }, this.moveTime + rest);
  }
  checkMove(cell: Cell, step: Cell, direction: MoveDirection): void {
    // The matrix is updated first and the piece is then looked up by its old cell, which it still
    // holds. An end point on the same cell may be found too, but its moveFun does nothing.
    if (!stepFrom(this.mapInfo, cell, step)) return;
    for (const piece of this.findMoveNode(cell.x, cell.y)) piece.moveFun(direction, this.moveTime);
  }

  checkResult(): void {
    const roles = this.pieces.filter(({ currNodeType }) => currNodeType === MoveNodeType.Role);
    // Without the length check a board with no animals would count as won, since every is true for
    // an empty list.
    if (!roles.length || !roles.every(({ isHome }) => isHome)) return;
    this.gameOver(true, this.winDelay);
    // The pieces listen for this event and start their winning motion on it.
    App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
  }
}

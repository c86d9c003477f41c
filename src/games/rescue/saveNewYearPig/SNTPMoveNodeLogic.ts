import { white } from '../../../art/drawing/palette';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, Component, type Node, type Point, stopTweens, type TouchEvent } from '../../../engine';
import type { FirstFinger } from '../../../kits/input/FirstFinger';
import { nudge, sayWish } from '../../../kits/screen/nudge';
import type { SNYPObstacleLogic } from './SNYPObstacleLogic';

type Callback = (block: Node) => void;

/** Farther than this, a touch is a drag. */
const tapReach = 10;

/** Every piece hands its place to the next: a straight block flips, a corner turns a quarter. */
export function turnPieces(pieces: readonly Node[]): void {
  const shown = pieces.map((piece) => piece.active);
  for (const [i, piece] of pieces.entries()) piece.active = shown.at(i - 1)!;
}

/** A block of fence. Its children are its pieces in every way it can lie; hidden ones feel no touch. */
export class SNTPMoveNodeLogic extends Component {
  /** The slots that it closes; none while it is not placed. */
  obstacleLogicArr: SNYPObstacleLogic[] = [];
  isCanClick = true;
  isMoveModel = false;
  private initPos!: Point;
  private touchStartPos!: Point;
  /** Where the finger holds it, in its own space. */
  private grip!: Point;
  private touchMoveCallback?: Callback;
  private touchEndCallback?: Callback;
  private finger?: FirstFinger;

  override onLoad(): void {
    this.initPos = { x: this.node.x, y: this.node.y };
    for (const piece of this.node.children) {
      piece.on('start', this.touchNodeStart, this);
      piece.on('move', this.touchNodeMove, this);
      piece.on('end', this.touchNodeEnd, this);
      piece.on('cancel', this.touchNodeEnd, this);
    }
  }

  get pieces(): Node[] {
    return this.node.children.filter((piece) => piece.active);
  }

  /** All blocks of a level share one finger. */
  setTouCallback(move: Callback, end: Callback, finger: FirstFinger): void {
    this.touchMoveCallback = move;
    this.touchEndCallback = end;
    this.finger = finger;
  }

  touchNodeStart(event: TouchEvent): void {
    if (!this.finger?.leads(event)) return;
    this.touchStartPos = { ...event.location };
    this.grip = this.node.toLocal(event.location);
    SoundMgr.playSound('click');
  }
  touchNodeMove(event: TouchEvent): void {
    if (!this.finger?.leads(event)) return;
    const { location } = event;
    if (this.isMoveModel) {
      const { x, y } = this.node.worldPlace;
      const held = this.node.toWorld(this.grip);
      this.node.worldPlace = { x: x + location.x - held.x, y: y + location.y - held.y };
      this.touchMoveCallback?.(this.node);
    } else if (Math.hypot(location.x - this.touchStartPos.x, location.y - this.touchStartPos.y) > tapReach) {
      this.isMoveModel = true;
      this.node.zIndex = 1;
      stopTweens(this.node);
      for (const wall of this.obstacleLogicArr) wall._isShow = false;
      // Let go at once, it stays where it is.
      this.touchMoveCallback?.(this.node);
    }
  }
  touchNodeEnd(event: TouchEvent): void {
    if (!this.finger?.leads(event)) return;
    if (this.isMoveModel) {
      SoundMgr.playSound('close');
      this.node.zIndex = 0;
      // Broken off, it is no drop that could set the butchers off: it goes back to the mat.
      if (event.interrupted) {
        assign(this.node, this.initPos);
        this.touchMoveCallback?.(this.node);
      }
      this.touchEndCallback?.(this.node);
    } else if (!event.interrupted) this.onClickNode();
    this.isMoveModel = false;
  }
  onClickNode(): void {
    if (this.isCanClick) turnPieces(this.node.children);
    else {
      nudge(this.node, { y: 14 });
      // Over the block's middle it would lie on the fence itself.
      sayWish(
        this.pieces.reduce((high, piece) => (piece.y > high.y ? piece : high)),
        '拖一拖',
      );
    }
  }

  updateObstacleLogic(walls: SNYPObstacleLogic[]): void {
    this.isCanClick = false;
    this.obstacleLogicArr = walls;
    for (const wall of walls) wall.setIsShow(true);
  }
  resetPos(): void {
    this.isCanClick = true;
    this.obstacleLogicArr = [];
    assign(this.node, this.initPos);
    for (const piece of this.pieces) piece.color = white;
  }
}

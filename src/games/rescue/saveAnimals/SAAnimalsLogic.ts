/*
 * Runs an animal over a board of cells. A tap sets it going, each call of `move` takes it one step
 * further, and the run ends when it strikes another animal or passes the bounds. While the game's
 * `invertFlag` is set, a tap turns the animal round instead. The game logic holds the list of
 * animals that hits are checked against, and gets a record of each start, so that `comeBack` can
 * restore a place. Both cells must be set before `onLoad`, which reads their numbers.
 */
import { SoundMgr } from '../../../core/services/SoundMgr';
import { BlockTouchUI } from '../../../core/windows/BlockTouchUI';
import { assign, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { Actor } from '../../../kits/actors/Actor';
import { isLifted } from '../../../kits/input/isLifted';
import { notYet } from '../../../kits/input/notYet';
import { CommonUtil } from '../../../kits/tools/CommonUtil';
import { areNear } from '../common/runners/herd';
import { SaveAnimalsGameLogic } from './SaveAnimalsGameLogic';

/**
 * The order matters: the values index `stepOf` in quarter turns, so adding 2 gives the opposite
 * way, and `hit` treats the first two alike.
 */
export enum AnimalDir {
  leftUp,
  leftDown,
  rightDown,
  rightUp,
}

const stepOf: readonly Point[] = [
  { x: 0, y: 1 },
  { x: -1, y: 0 },
  { x: 0, y: -1 },
  { x: 1, y: 0 },
];
/** Beyond this an animal is saved, in the board's space. */
const bound = { x: 800, y: 1000 };

/** An animal on two cells that runs straight ahead when it is tapped. */
export class SAAnimalsLogic extends Actor {
  /** Its upper or left cell, and the other one; cells are named by their numbers. */
  pos_1!: Node;
  pos_2!: Node;
  animalAngle = AnimalDir.leftUp;
  /** Units a step. */
  speed = 10;
  isMoving = false;
  isMoveOver = false;
  isHitting = false;
  deltaPos: Point = { x: 0, y: 0 };
  private gridIndexDelta = 1;
  private gameLogic!: SaveAnimalsGameLogic;
  private mapNode!: Node;

  override onLoad(): void {
    super.onLoad();
    for (const type of ['end', 'cancel'] as const) this.node.on(type, this.touchEnd, this);
    this.gameLogic = this.node.parent!.parent!.get(SaveAnimalsGameLogic)!;
    this.mapNode = this.gameLogic.node.child('mapNode')!;
    // `hit` uses this difference as a step among the children of `mapNode`, so those have to lie
    // in the order of their numbers.
    this.gridIndexDelta = Number(this.pos_2.name) - Number(this.pos_1.name);
  }

  /**
   * The click sounds before the checks, so a tap that is then refused is still heard.
   */
  touchEnd(event: TouchEvent): void {
    const { invertFlag, isArresting } = this.gameLogic;
    if (!event.interrupted) SoundMgr.playSound('click');
    if (!isLifted(event, this.node, { x: 0, y: invertFlag ? -1 : 1 }) || this.isHitting || isArresting) return;
    if (!invertFlag) this.setMove();
    else if (!this.isMoving) {
      this.gameLogic.invertAnimal(false);
      this.node.angle += 180;
      // Picture and direction have to turn together, or the animal would run backwards. From
      // rightUp, 3, this gives (3 + 2) % 4 = 1, leftDown.
      this.animalAngle = (this.animalAngle + 2) % 4;
    }
  }

  setMove(): void {
    this.isMoving = true;
    this.play('yidong');
    // The place is recorded before the first step, so it is where the run began.
    this.gameLogic.addRecord({ animalLogic: this, movePos: { x: this.node.x, y: this.node.y } });
    this.deltaPos = stepOf[this.animalAngle];
  }

  move(): void {
    if (!this.isMoving) return;
    this.node.x += this.deltaPos.x * this.speed;
    this.node.y += this.deltaPos.y * this.speed;
    this.checkHit();
    this.checkMoveOut();
  }

  /**
   * The tolerance of one unit allows for rounding in the place.
   */
  standsAt(place: Point): boolean {
    return !this.isMoving && !this.isMoveOver && distance(this.node, place) < 1;
  }
  comeBack(place: Point): void {
    this.play('daiji');
    this.isMoving = false;
    this.isMoveOver = false;
    // A slide still under way would otherwise go on moving the animal from the place it is given
    // next.
    stopTweens(this.node);
    assign(this.node, place, { active: true });
  }

  /**
   * The middle of the front edge, measured along the node's own axis, so it turns with the animal.
   */
  private getHitPiont(): Point {
    return this.node.toWorld({ x: 0, y: this.node.height / 2 });
  }
  private checkHit(): void {
    const front = this.getHitPiont();
    const blocks = (other: SAAnimalsLogic) =>
      other !== this &&
      !other.isMoveOver &&
      areNear(this.node, other.node) &&
      CommonUtil.checkTouchNode(front, other.node);
    if (this.gameLogic.animalList.some(blocks)) this.hit();
  }

  /** Slides back to the two cells behind the one on which it met the other. */
  private hit(): void {
    this.isMoving = false;
    this.isHitting = true;
    this.play('zhuang');
    SoundMgr.playSound('碰撞');
    // Touches stay blocked until `recover` runs, so every way out of this method has to reach it.
    BlockTouchUI.showUI(notYet);
    const recover = () => {
      this.play('daiji');
      this.isHitting = false;
      BlockTouchUI.hide();
    };
    const front = this.getHitPiont();
    const cells = this.mapNode.children;
    const met = cells.findLastIndex((cell) => CommonUtil.checkTouchNode(front, cell));
    // Up and left lead to smaller numbers, so the way back adds the difference; down and right
    // subtract it. Going left with a difference of 1 and met at 12, the animal returns to the
    // middle between 13 and 14.
    const back = this.animalAngle <= AnimalDir.leftDown ? this.gridIndexDelta : -this.gridIndexDelta;
    const [a, b] = [cells[met + back], cells[met + 2 * back]];
    // The test of `met` is needed on its own: from -1, a step back of 1 would reach the real cells
    // 0 and 1. Without two cells behind it the animal stays where it is.
    if (met < 0 || !a || !b) {
      recover();
      return;
    }
    stopTweens(this.node);
    tween(this.node)
      .delay(0.3)
      .to(0.2, { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 })
      .call(recover)
      .start();
  }

  /**
   * `isMoveOver` lets an animal be counted once; only `comeBack` clears it.
   */
  private checkMoveOut(): void {
    const { x, y } = this.gameLogic.node.toLocal(this.node.worldPlace);
    if (this.isMoveOver || (Math.abs(x) < bound.x && Math.abs(y) < bound.y)) return;
    this.isMoving = false;
    this.isMoveOver = true;
    this.gameLogic.updateMoveOutNum();
  }
}

import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, Component, type Node, type Point, stopTweens, tween } from '../../../engine';
import { UtilsSystem } from '../../../kits/tools/UtilsSystem';
import { DartBalloonGameLogic } from './DartBalloonGameLogic';
import { cellSize } from './wall';

/** Beyond this a dart has left the board. */
const bound = { x: 500, y: 800 };
/** How far a struck dart gives way. */
const nudge = 15;

/** A dart. It flies against the direction of its angle: at 0 to the left. */
export class DartLogic extends Component {
  dartId = 0;
  /** Its tip. */
  target!: Node;
  /** Units a second. */
  speed = 1000;
  isFire = false;
  private board!: DartBalloonGameLogic;
  /** Where its last bounce ends. */
  private restPos?: Point;

  override onLoad(): void {
    this.board = this.node.parent!.parent!.get(DartBalloonGameLogic)!;
  }

  get heading(): Point {
    const radians = (this.node.angle * Math.PI) / 180;
    return { x: -Math.round(Math.cos(radians)), y: -Math.round(Math.sin(radians)) };
  }

  /** The hinted dart rises above the mask. */
  showHinted(isHinted: boolean): void {
    this.node.zIndex = isHinted ? 10 : 0;
    this.node.child('glow')!.active = isHinted;
  }

  /** Ends a bounce at once, so that what comes next finds it on its cell. */
  settle(): void {
    stopTweens(this.node);
    assign(this.node, this.restPos);
    this.restPos = undefined;
  }

  override update(dt: number): void {
    if (!this.isFire) return;
    const isOut = Math.abs(this.node.x) > bound.x || Math.abs(this.node.y) > bound.y;
    if (isOut) {
      this.land();
      this.node.active = false;
    }
    this.move(dt);
    if (!this.isFire) this.overMove();
  }

  private move(dt: number): void {
    const { board, node, heading } = this;
    node.x += heading.x * this.speed * dt;
    node.y += heading.y * this.speed * dt;
    const tip = this.target.worldPlace;
    for (const balloon of board.balloonList) {
      if (!balloon.isLife || !UtilsSystem.checkTouchNode(balloon.node, tip)) continue;
      board.boomList.push(balloon);
      if (balloon.balloonId === this.dartId) board.burst(balloon);
      else {
        this.land();
        board.lose(balloon);
      }
    }
    for (const other of board.dartList) {
      if (other === this || !other.node.active || !UtilsSystem.checkTouchNode(other.node, tip)) continue;
      this.land();
      this.backAnimation(other);
    }
  }

  private land(): void {
    this.isFire = false;
    this.board.isFire = false;
  }

  /** It comes to rest on the cell before the dart that it struck. */
  private backAnimation(other: DartLogic): void {
    const otherNode = other.node;
    const { heading } = this;
    const otherV2 = { x: otherNode.x, y: otherNode.y };
    const ahead = (by: number) => ({ x: otherV2.x + by * heading.x, y: otherV2.y + by * heading.y });
    SoundMgr.playSound('碰撞');
    this.restPos = ahead(-cellSize);
    other.restPos = otherV2;
    tween(this.node).to(0.1, this.restPos).start();
    tween(otherNode).to(0.05, ahead(nudge)).to(0.05, otherV2).start();
  }

  private overMove(): void {
    const { boomList, nowPos, stepList } = this.board;
    stepList.push({ boomList, nowDart: this, nowPos });
    this.board.isWin();
  }
}

import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, ease, type Graphics, type Node, type Point, type TouchEvent, tween } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { isMereTap } from '../../../../kits/input/isTap';
import { PieceFinger } from '../../../../kits/input/PieceFinger';
import { sayWish } from '../../../../kits/screen/nudge';
import { SheepGunEvent } from './SheepGunEvent';

/** Who lets go so near to the shot has tapped it, or takes the aim back. */
const noAim = 45;
/** Milliseconds in which a finger that has rubbed or lifted something often makes one stroke more. */
const habit = 500;

/** The surface on which the finger aims, once. */
export class SheepGunDrawLogic extends Component {
  lineGraphicsCom!: Graphics;
  startPosNode!: Node;
  /** The crosshair. Like the line it lies above all pieces, in a parent with this node's origin. */
  zhuanxinNode!: Node;
  /** What a finger rubs away or lifts before the shot, and where it does so. */
  chore?: { piece: Node; place: Node };
  private lastStroke?: TouchEvent['press'];
  /** Nothing has to be moved or rubbed away before the shot. */
  isFree = true;

  tempPos: Point = { x: 0, y: 0 };
  currVec: Point = { x: 0, y: 0 };
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    this.zhuanxinNode.active = false;
    this.node.on('start', this.onTouchStart, this);
    this.node.on('move', this.onTouchMove, this);
    this.node.on('end', this.onTouchEnd, this);
    this.node.on('cancel', this.onTouchEnd, this);
    this.chore?.piece.on('start', this.onChore, this);
  }

  private onChore({ press }: TouchEvent): void {
    this.lastStroke = press;
  }
  /** A stroke too many is no aim: there is only one shot. */
  private isHabit({ press, location }: TouchEvent): boolean {
    const { chore, lastStroke } = this;
    return !!chore && !!lastStroke && press.from - lastStroke.until < habit && chore.place.holds(location);
  }

  private onTouchStart(event: TouchEvent): void {
    if (this.isHabit(event) || !this.follows(event)) return;
    this.zhuanxinNode.active = true;
    tween(this.zhuanxinNode).set({ scale: 1.7 }).to(0.18, { scale: 1 }, ease.backOut).start();
    PlaySoundMgr.playSound('xuanzhong');
  }

  private onTouchMove(event: TouchEvent): void {
    if (!this.follows(event)) return;
    const { lineGraphicsCom: pen, from, tempPos } = this;
    pen.clear();
    pen.moveTo(from.x, from.y);
    pen.lineTo(tempPos.x, tempPos.y);
    pen.stroke();
  }

  private onTouchEnd(event: TouchEvent): void {
    if (!this.follows(event)) return;
    const { from, tempPos } = this;
    this.zhuanxinNode.active = false;
    this.lineGraphicsCom.clear();
    if (event.interrupted) return;
    if (distance(from, tempPos) < noAim) {
      if (this.isFree && isMereTap(event)) sayWish(this.startPosNode, '拖动瞄准');
      return;
    }
    this.currVec = { x: tempPos.x - from.x, y: tempPos.y - from.y };
    App.inst.dispatchEventWith(SheepGunEvent.DrawComplete, this.currVec);
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
  }

  private get from(): Point {
    return this.node.toLocal(this.startPosNode.worldPlace);
  }

  /** Takes the crosshair to the finger, if it is the one that aims. */
  private follows(event: TouchEvent): boolean {
    if (!this.finger.leads(event)) return false;
    this.tempPos = this.node.toLocal(event.location);
    this.zhuanxinNode.x = this.tempPos.x;
    this.zhuanxinNode.y = this.tempPos.y;
    return true;
  }
}

import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Node, type Point, stage, stopTweens, type TouchEvent, tween } from '../../../../engine';
import { markKey } from '../../../../engine/keys';
import { hearWheel } from '../../../../engine/mouse';
import { roll } from '../../../../engine/units';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { nudge } from '../../../../kits/screen/nudge';
import { sayUntilTouch } from '../../../../kits/screen/refusal';
import { FingerPair } from './FingerPair';
import { RopeCutRescueDrawLogic3 } from './RopeCutRescueDrawLogic3';

export enum RCRGroundType {
  双指拉开,
  拖拽移动,
}

export interface RCRGoundMoveInfo {
  ground: Node;
  /** How far to the right it goes. */
  moveX: number;
  origPos?: Point;
}

/** How far a finger must drag. */
const threshold = 100;

/** Floor boards that two fingers open and shut, or one that is dragged aside to let a helper out. */
export class RCRGroundCtrl extends Component {
  type = RCRGroundType.双指拉开;
  openGrounds: RCRGoundMoveInfo[] = [];
  moveGround?: RCRGoundMoveInfo;
  specialRole?: Node;
  isMoved = false;
  /** The two boards stand apart. */
  isOpen = false;
  /** Until a rope breaks. */
  canMove = true;
  private readonly pair = new FingerPair();
  private line!: RopeCutRescueDrawLogic3;
  /** The way dragged. */
  private dis = 0;
  /** The one that drags. */
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    for (const info of this.isDrag ? [this.moveGround!] : this.openGrounds)
      info.origPos = { x: info.ground.x, y: info.ground.y };
    if (this.isDrag && this.specialRole) this.specialRole.active = false;
    if (this.isDrag) return;
    const level = this.node.parent!;
    this.line = level.first(RopeCutRescueDrawLogic3)!;
    // A mouse has no second finger: its wheel does the spreading, anywhere over the level.
    hearWheel(level, (way) => this.onWheel(way));
    // Thumbs that come from the screen's sides to shut it would be taken for the hand that holds the phone.
    markKey(this.node, () => this.isOpen);
  }
  override onEnable(): void {
    if (this.isDrag) {
      this.listenTo(this.node, 'start', this.onDragStart);
      this.listenTo(this.node, 'move', this.onDrag);
      this.listenTo(this.node, 'end', this.onDragEnd);
      this.listenTo(this.node, 'cancel', this.onDragEnd);
      this.listenTo(App.inst, RopeCutRescueEvent.BrokenRope, this.onBrokenRope);
      return;
    }
    // Fingers of one hand lie aslant: one on the boards, the other above them, where lines begin.
    for (const area of [this.node, this.line.node.child('TouchNode')!]) {
      this.listenTo(area, 'start', (event) => this.pair.add(event, !this.node.holds(event.location)));
      this.listenTo(area, 'move', this.onSpread);
      this.listenTo(area, 'end', (event) => this.pair.drop(event));
      this.listenTo(area, 'cancel', (event) => this.pair.drop(event));
    }
  }

  private get isDrag(): boolean {
    return this.type === RCRGroundType.拖拽移动;
  }

  private onDragStart(event: TouchEvent): void {
    if (this.finger.leads(event)) this.dis = 0;
  }
  private onDragEnd(event: TouchEvent): void {
    if (this.finger.leads(event) && !this.isMoved && !event.interrupted) this.answer(event);
  }

  /** The lid has not moved. */
  private answer(event: TouchEvent): void {
    const { ground, moveX } = this.moveGround!;
    if (this.canMove) nudge(ground, { x: 16 * Math.sign(moveX) }, '拖一拖');
    else if (!LevelOutcome.isDecided)
      sayUntilTouch(LevelRoot.inst.levelNode!, ground.worldPlace, '先点重来，再拖盖子', event);
  }

  private onSpread(event: TouchEvent): void {
    // Two that are down are a pair without them.
    if (event.strayed > roll && event.touches.length < 2) this.takeUpThumbs();
    const change = this.pair.move(event);
    if (!change) return;
    this.setOpen(change > 0);
    // What one of them has drawn is no cut. The line still hears of this move itself.
    stage.defer(() => this.line.hideDrawNode());
  }
  /**
   * One that came down at the screen's side has been let go of as the hand that holds the phone, and may be half of the
   * pair. Wherever it lies it comes back on this node: it draws no line, nor does it keep others from that.
   */
  private takeUpThumbs(): void {
    this.node.hitTest = () => true;
    stage.touches.takeUp(this.node);
    this.node.hitTest = undefined;
  }
  private onWheel(way: number): void {
    if (way && way > 0 !== this.isOpen) this.setOpen(way > 0);
  }
  private setOpen(isOpen: boolean): void {
    this.isOpen = isOpen;
    for (const info of this.openGrounds) this.slide(info, isOpen, 0.3);
    PlaySoundMgr.playSound('开门');
  }
  private onDrag(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.dis += event.delta.x;
    if (this.dis < threshold || !this.canMove || this.isMoved) return;
    this.isMoved = true;
    if (this.specialRole) this.specialRole.active = true;
    this.slide(this.moveGround!, true, 0.5);
    PlaySoundMgr.playSound('开门');
  }
  private onBrokenRope(): void {
    this.canMove = false;
  }

  private slide({ ground, moveX, origPos }: RCRGoundMoveInfo, isOpen: boolean, seconds: number): void {
    stopTweens(ground);
    tween(ground)
      .to(seconds, { x: origPos!.x + (isOpen ? moveX : 0) })
      .start();
  }
}

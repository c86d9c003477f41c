import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../../../engine';
import { markKey } from '../../../../engine/keys';
import { hearWheel } from '../../../../engine/mouse';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { nudge } from '../../../../kits/screen/nudge';
import { sayUntilTouch } from '../../../../kits/screen/refusal';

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

/** How far fingers must go. */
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
  /** Where the two fingers were last, by their ids. */
  private readonly touchPoses = new Map<number, number>();
  /** Between the two fingers when they last did something, or the way dragged. */
  private dis = 0;
  /** The one that drags. */
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    for (const info of this.isDrag ? [this.moveGround!] : this.openGrounds)
      info.origPos = { x: info.ground.x, y: info.ground.y };
    if (this.isDrag && this.specialRole) this.specialRole.active = false;
    if (this.isDrag) return;
    // A mouse has no second finger: its wheel does the spreading, anywhere over the level.
    hearWheel(this.node.parent!, (way) => this.onWheel(way));
    // Thumbs that come from the screen's sides to shut it would be taken for the hand that holds the phone.
    markKey(this.node, () => this.isOpen);
  }
  override onEnable(): void {
    this.listenTo(this.node, 'start', this.onTouchStart);
    this.listenTo(this.node, 'move', this.isDrag ? this.onDrag : this.onSpread);
    this.listenTo(this.node, 'end', this.onTouchEnd);
    this.listenTo(this.node, 'cancel', this.onTouchEnd);
    if (this.isDrag) this.listenTo(App.inst, RopeCutRescueEvent.BrokenRope, this.onBrokenRope);
  }

  private get isDrag(): boolean {
    return this.type === RCRGroundType.拖拽移动;
  }
  private get spread(): number {
    const [a, b] = this.touchPoses.values();
    return Math.abs(a - b);
  }

  private onTouchStart(event: TouchEvent): void {
    const { id, location } = event;
    if (this.isDrag) {
      if (this.finger.leads(event)) this.dis = 0;
    } else if (this.touchPoses.size < 2 && !this.touchPoses.has(id)) {
      this.touchPoses.set(id, location.x);
      if (this.touchPoses.size === 2) this.dis = this.spread;
    }
  }
  private onTouchEnd(event: TouchEvent): void {
    const leads = this.finger.leads(event);
    if (leads && this.isDrag && !this.isMoved && !event.interrupted) this.answer(event);
    if (this.touchPoses.delete(event.id)) this.dis = 0;
  }

  /** The lid has not moved. */
  private answer(event: TouchEvent): void {
    const { ground, moveX } = this.moveGround!;
    if (this.canMove) nudge(ground, { x: 16 * Math.sign(moveX) }, '拖一拖');
    else if (!LevelOutcome.isDecided)
      sayUntilTouch(LevelRoot.inst.levelNode!, ground.worldPlace, '先点重来，再拖盖子', event);
  }

  private onSpread({ id, location }: TouchEvent): void {
    if (this.touchPoses.size < 2 || !this.touchPoses.has(id)) return;
    this.touchPoses.set(id, location.x);
    const change = this.spread - this.dis;
    if (Math.abs(change) <= threshold) return;
    this.dis = this.spread;
    this.setOpen(change > 0);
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

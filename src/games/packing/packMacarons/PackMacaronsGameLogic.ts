/*
 * Plays one stage by pairs of taps: the first lifts the top run of a box, the second moves as much
 * of it as the other box can take, and the rest drops back. curSelectIndex and curSelectedNum
 * carry the choice from one tap to the next. A move pops macarons from the source at once but adds
 * each to the target only when it arrives, so the target's isMoving flag marks the time in which
 * its items are still incomplete. A finished box clears the undo queue and leads to the check for
 * a win.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Node, Point, TouchEvent } from '../../../engine';
import { Onlooker } from '../../../kits/actors/Onlooker';
import { notYet } from '../../../kits/input/notYet';
import { EffectPool } from '../../../kits/screen/EffectPool';
import { refuseAt } from '../../../kits/screen/refusal';
import { HolderStage, type Holders } from '../common/holders/HolderStage';
import { PackMacaronsBox, PackMacaronsEvent, type PackMacaronsInfo } from './PackMacaronsBox';

/**
 * Both indices point into boxes, hidden ones included; an undo runs the same step with the two
 * exchanged.
 */
interface Step {
  startIndex: number;
  targetIndex: number;
  moveNum: number;
}

/** One stage: runs of macarons go from box to box until each holds one kind. */
export default class PackMacaronsGameLogic extends HolderStage<Step> {
  levelInfos: PackMacaronsInfo[] = [];
  /** The slots of a box. */
  poses: Point[] = [];
  /** Of a lifted run. */
  offset: Point = { x: 0, y: 0 };
  /** Where macarons leave and enter a box. */
  outPos: Point = { x: 0, y: 0 };
  /** The hidden ones too. */
  boxes: PackMacaronsBox[] = [];
  infoMap = new Map<number, PackMacaronsInfo>();
  curSelectedNum = 0;

  get holders(): Node[] {
    return this.boxes.map(({ node }) => node);
  }
  /** The stage's own flag falls with the first macaron that lands. */
  override get isAtRest(): boolean {
    return !this.boxes.some(({ isMoving }) => isMoving);
  }
  protected get open(): Holders {
    const open = this.boxes.filter(({ node }) => node.active);
    return { stacks: open.map(({ types }) => types), capacity: this.poses.length };
  }
  protected get spareKey(): string | undefined {
    return this.hasLockedBox() ? '加盒' : undefined;
  }
  protected override get liftedRun(): Node[] {
    return this.boxes[this.curSelectIndex]?.topRun.map(({ node }) => node) ?? [];
  }
  get selectType(): number {
    return this.boxes[this.curSelectIndex]?.getTopType() ?? -1;
  }

  override onLoad(): void {
    super.onLoad();
    this.boxes = this.node.find('board/boxRoot')!.children.map((box) => box.get(PackMacaronsBox)!);
    for (const box of this.boxes) box.onRest = () => this.rest();
    this.infoMap = new Map(this.levelInfos.map((info) => [info.type, info]));
    this.listenTo(App.inst, PackMacaronsEvent.PackMacaronsSuc, this.onPackSuc);
  }
  /**
   * Hidden boxes get their init from unlockBox, at the moment they are shown.
   */
  override start(): void {
    for (const box of this.boxes) if (box.node.active) box.init(this.infoMap, this.offset, this.poses);
  }

  onTouchStart({ location }: TouchEvent): void {
    const index = this.boxes.findIndex((box) => box.node.active && !box.isComplete && box.hitTest(location));
    if (this.boxes[index]?.isMoving) notYet(location);
    else if (index >= 0) this.clickBox(index);
  }
  clickBox(index: number): void {
    PlaySoundMgr.playSound('拿取');
    const box = this.boxes[index];
    if (this.curSelectIndex < 0) {
      this.curSelectedNum = box.selectTop(this.offset);
      // An empty box lifts nothing and answers 0, so it never becomes the selected one.
      if (this.curSelectedNum) this.curSelectIndex = index;
      return;
    }
    if (index !== this.curSelectIndex) {
      // With three lifted and two slots free, two go and the third drops back.
      const count = Math.min(this.curSelectedNum, box.freeSlots);
      const fits = this.isAlike(box);
      if (fits && count) this.move(this.curSelectIndex, index, count);
      else refuseAt(this.node, box.node.worldPlace, fits ? '这盒装满了' : '只能接在同色后面');
    }
    // Comes after the move, which has already popped its macarons, so only what stayed behind is
    // sent home.
    this.dropBack();
    this.tellIfStuck();
  }

  /**
   * An empty box has no top type and falls back on the selected one, so it takes any kind.
   */
  private isAlike(box: PackMacaronsBox): boolean {
    return (box.getTopType() ?? this.selectType) === this.selectType;
  }
  protected takesRun(index: number): boolean {
    const box = this.boxes[index];
    return this.isAlike(box) && box.freeSlots > 0;
  }

  move(startIndex: number, targetIndex: number, moveNum: number, isUndo = false): void {
    const [source, target] = [this.boxes[startIndex], this.boxes[targetIndex]];
    const moveRoot = this.node.find('board/moveRoot')!;
    // The way out is given in the space of a box, but the macarons fly as children of moveRoot, so
    // the target's point goes through world space.
    const door = moveRoot.toLocal(target.itemRoot.toWorld(this.outPos));
    this.isMoving = true;
    target.isMoving = true;
    for (let i = 0; i < moveNum; i++) {
      // The top one leaves first and each later one takes 0.1 seconds longer to get out, so three
      // of them reach the target after 0.3, 0.4 and 0.5 seconds.
      const item = source.items.pop()!;
      const arrive = () => {
        PlaySoundMgr.playSound('拿取');
        target.addItem(item);
        this.isMoving = false;
      };
      item
        .go(0.1 * (i + 1), this.outPos)
        .call(() => item.node.moveTo(moveRoot, 'place'))
        .to(0.2, door)
        .call(arrive)
        .start();
    }
    // An undo isn't recorded, or the next undo would only reverse it.
    if (!isUndo) this.stepQueue.push({ startIndex, targetIndex, moveNum });
  }

  /** A box that still waits for its macarons is not empty. */
  isAllComplete(): boolean {
    return this.boxes.every((box) => box.isComplete || !(box.items.length || box.isMoving));
  }
  /** Boxes that don't wait for macarons have to be done: others could be played on for ever. */
  protected override mayStillWin(): boolean {
    return this.boxes.every((box) => box.isMoving || box.isComplete || !box.items.length);
  }
  revoke(): void {
    const step = this.stepQueue.pop();
    if (!step) return;
    // A lifted run is put down first, since the step may take macarons from that same box or add
    // to it.
    this.dropBack();
    this.move(step.targetIndex, step.startIndex, step.moveNum, true);
  }
  hasLockedBox(): boolean {
    return this.boxes.some(({ node }) => !node.active);
  }
  unlockBox(): void {
    const box = this.boxes.find(({ node }) => !node.active);
    if (!box) return;
    box.node.active = true;
    box.init(this.infoMap, this.offset, this.poses);
    this.node.first(EffectPool)!.play(box.node.worldPlace);
  }

  private onPackSuc({ data: box }: Event<PackMacaronsBox>): void {
    // Steps from before are forgotten, because undoing one could pull macarons out of a box that
    // is already closed.
    this.stepQueue = [];
    PlaySoundMgr.playSound('装好');
    this.node.first(EffectPool)!.play(box.node.worldPlace);
    Onlooker.cheer(this.node);
    this.checkWin();
  }
  private dropBack(): void {
    // With nothing selected the index is -1, which finds no box, so this may be called at any
    // time.
    this.boxes[this.curSelectIndex]?.back();
    this.curSelectIndex = -1;
    this.curSelectedNum = 0;
  }
}

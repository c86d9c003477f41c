/*
 * Lets a finger slide a block along one axis and snaps it to whole cells when let go. The block
 * decides nothing about its room itself: it asks by events on `App`, first whether other blocks
 * leave the way free, then where the grid allows it to be. The answers come through callbacks,
 * which move the node or, for the player's block at an exit, start the escape. `from` is noted at
 * touch start and is the base for snapping at touch end.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { DataUtil } from '../../../core/services/DataUtil';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Point, type Rect, type TouchEvent, tween } from '../../../engine';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { TouchBase } from '../../../kits/input/TouchBase';
import { type IntersectRequest, pitch, type RectRequest, rectAround, SREventDef } from './SREventDef';

export enum Direction {
  Horizontal,
  Vertical,
}

const gap = 5;

/** A block that slides along its own axis. Its first child is its look. */
export class SRMoveBlock extends TouchBase {
  /**
   * Without it `onLoad` skips the touch set-up, but the block still gets its `gid` and stands in
   * the way of others.
   */
  canDrag = true;
  hCount = 1;
  vCount = 1;
  mAngle = 0;
  isPlayer = false;
  /** The slide out of the board: so many times the way to the exit, in so many seconds. */
  moveDis = 100;
  moveTime = 3;
  /**
   * Tells the block apart from its neighbours, or it would collide with itself.
   */
  gid = 0;
  direction = Direction.Horizontal;
  protected override hearsAllFingers = true;
  private readonly finger = new FirstFinger();
  private from: Point = { x: 0, y: 0 };

  override build(): void {
    this.initSize();
    this.initDirection();
  }
  override onLoad(): void {
    this.gid = DataUtil.GID;
    if (this.canDrag) super.onLoad();
  }

  /**
   * A block is a little shorter than its cells, 3 of them giving 3 * 110 - 5 = 325, so neighbours
   * at rest do not touch.
   */
  initSize(): void {
    this.node.width = pitch * this.hCount - gap;
    this.node.height = pitch * this.vCount - gap;
  }
  /**
   * Only the look is turned, so the node's width and height stay true to the board's axes. Angles
   * of 90 and 270 leave a remainder and mean upright.
   */
  initDirection(): void {
    this.node.children[0].angle = this.mAngle;
    this.direction = this.mAngle % 180 ? Direction.Vertical : Direction.Horizontal;
  }
  getBoundingBoxToWorld(): Rect {
    return rectAround(this.node.worldPlace, this.node);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    super.onTouchStart(event);
    this.from = { x: this.node.x, y: this.node.y };
    this.swell(1.06);
    PlaySoundMgr.playSound('xuanzhong');
  }
  override onTouchMove(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    // Starts from where the block is, not from where the finger is, so a refused step is simply
    // dropped.
    const to = this.along(this.node[this.axis] + event.delta[this.axis]);
    if (this.isClear(to)) this.checkBlockRect(to);
  }
  override onTouchEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    super.onTouchEnd(event);
    const { axis, from, node } = this;
    // After 187 units that is 1.7 cells: tried are 2, then 1, then 2 again. If none is free, the
    // nearest is taken.
    const steps = (node[axis] - from[axis]) / pitch;
    // A block under another finger may reach into the nearest place.
    const places = [Math.round(steps), Math.floor(steps), Math.ceil(steps)].map((count) => from[axis] + pitch * count);
    node[axis] = places.find((place) => this.isClear(this.along(place))) ?? places[0];
    this.swell(1);
    PlaySoundMgr.playSound('fangxia');
    // Let go a little short of the exit, it has snapped there without a move.
    if (this.isPlayer && !event.interrupted) this.checkBlockRect(this.along(node[axis]));
  }

  checkBlockRect(worldPos: Point): void {
    const { node, isPlayer, axis } = this;
    App.inst.dispatchEventWith(SREventDef.CheckBlockRect, {
      isPlayer,
      w2: node.width / 2,
      h2: node.height / 2,
      worldPos,
      worldRect: rectAround(worldPos, node),
      // Just the block's own axis is taken over, so an answer cannot push it out of its lane.
      callback: (place) => {
        node[axis] = node.parent!.toLocal(place)[axis];
      },
      winCallback: (offset) => this.escape(offset),
    } satisfies RectRequest);
  }

  private get axis(): 'x' | 'y' {
    return this.direction === Direction.Horizontal ? 'x' : 'y';
  }
  /** The world point of a place on its axis. */
  private along(place: number): Point {
    const { x, y, parent } = this.node;
    return parent!.toWorld({ x, y, [this.axis]: place });
  }
  /** The whole way counts, or a quick finger would take it over a neighbour. */
  private isClear(to: Point): boolean {
    // One box spans start and goal: its middle lies halfway, and it is longer by the distance. A
    // block 215 wide that moves 40 is tested with a box 255 wide, 20 further on.
    const { worldPlace: at, width, height } = this.node;
    const worldRect = rectAround(
      { x: (at.x + to.x) / 2, y: (at.y + to.y) / 2 },
      { width: width + Math.abs(to.x - at.x), height: height + Math.abs(to.y - at.y) },
    );
    // Silence means no. The answer is read right after the dispatch, so the listener has to call
    // back at once.
    let isClear = false;
    const callback = () => {
      isClear = true;
    };
    App.inst.dispatchEventWith(SREventDef.CheckBlockIntersect, {
      gid: this.gid,
      worldRect,
      callback,
    } satisfies IntersectRequest);
    return isClear;
  }
  /**
   * The offset leads from the block's middle to the exit cell's. With 52.5 and a `moveDis` of 5
   * the block slides 262.5, and the end of the game is given the same time as delay.
   */
  private escape({ x, y }: Point): void {
    const { moveDis, moveTime } = this;
    super.onDisable();
    PlaySoundMgr.playSound('shengli');
    App.inst.dispatchEventWith(EventDef.GameOver, { delay: moveTime });
    tween(this.node)
      .by(moveTime, { x: x * moveDis, y: y * moveDis })
      .start();
  }
  private swell(scale: number): void {
    tween(this.node.children[0]).to(0.15, { scale }, ease.backOut).start();
  }
}

import { white } from '../../../art/drawing/palette';
import { App } from '../../../core/app/App';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { assign, ease, type Node, type Point, type TouchEvent, type Tween, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { BodyPolygon, RigidBody } from '../../../engine/physics';
import { TapCounter } from '../../../kits/input/TapCounter';
import { TouchBase } from '../../../kits/input/TouchBase';
import { nudge } from '../../../kits/screen/nudge';
import { keepInReach } from '../../../kits/screen/playArea';
import { Outline } from '../../../kits/shapes/outline';
import { plus } from '../common/table/layout';
import { type AdsorbPos, type BlockCallback, BuildBlockPaveLogicType, GameStart } from './BuildBlockPaveDef';

const dragThreshold = 10;
/** Seconds in which a block that is in the way glides back. */
const homeward = 0.2;

/** A block that is dragged and turned until the walk begins. Where it may lie is the level logic's matter. */
export class BBPMoveNodeLogic extends TouchBase {
  AdsorbPosArr: readonly AdsorbPos[] = [];
  AdsorbDis = 20;
  isClickRotate = false;
  outline!: Outline;
  /** Whether a double tap would turn it where it lies now. */
  hasRoomToTurn = (): boolean => true;
  private initPos!: Point;
  private home!: Node;
  private version = BuildBlockPaveLogicType.OriginalVersion;
  private isCanMove = false;
  private isGrabbed = false;
  private isDragged = false;
  /** Taken in mid-flight, it still has its way home before it unless it is carried on. */
  private isCaught = false;
  private readonly taps = new TapCounter('pairs');
  private flight?: Tween;
  private moveCallback?: BlockCallback;
  private endCallback?: BlockCallback;
  private doubleClickCallback?: BlockCallback;

  override onLoad(): void {
    super.onLoad();
    const { node } = this;
    this.outline = Outline.of(node);
    this.initPos = { x: node.x, y: node.y };
    this.home = node.parent!;
    // The empty corner of a bent block must not take the touch from its neighbour.
    node.hitTest = (world) => this.outline.holds(world);
    this.listenTo(App.inst, GameStart, this.onGameStart);
  }
  override start(): void {
    if (this.version === BuildBlockPaveLogicType.NewVersion) this.addRigidBody();
  }

  setVersion(version: BuildBlockPaveLogicType): void {
    this.version = version;
  }
  setIsCanMove(can: boolean): void {
    // Another finger may press the start button: the block must not stay stuck in the ground then.
    if (!can && this.isGrabbed) this.drop();
    if (!can) this.land();
    this.isCanMove = can;
  }
  setTouchCallBack(move: BlockCallback, end: BlockCallback): void {
    this.moveCallback = move;
    this.endCallback = end;
  }
  setDoubleClickCallback(callback: BlockCallback): void {
    this.doubleClickCallback = callback;
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.isCanMove) return;
    super.onTouchStart(event);
    this.isGrabbed = true;
    this.isCaught = this.flight !== undefined;
    this.flight?.stop();
    this.flight = undefined;
    this.node.moveTo(this.home.parent!, 'place');
    SoundMgr.playSound('click');
  }
  override onTouchMove({ location, startLocation, delta }: TouchEvent): void {
    if (!this.isGrabbed || distance(location, startLocation) <= dragThreshold) return;
    this.isDragged = true;
    this.node.worldPlace = plus(this.node.worldPlace, delta);
    this.moveCallback?.(this.node, this.outline.points);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (!this.isGrabbed) return;
    SoundMgr.playSound('close');
    const isTapped = !this.isDragged && !event.interrupted;
    // A touch that was broken off ends where it began, which tells nothing of the block.
    if (this.isDragged) keepInReach(this.node, event.interrupted ? undefined : event.location);
    if (this.isDragged || this.isCaught || !this.isClickRotate) {
      this.drop();
      if (isTapped && !this.flight) nudge(this.node, { y: 14 }, '拖一拖');
      return;
    }
    this.isGrabbed = false;
    this.resetPos(false);
    if (!isTapped) return;
    if (!this.hasRoomToTurn()) nudge(this.node, { y: 14 }, '拖一拖');
    else if (this.taps.tap(event)) this.doubleClickCallback?.(this.node, this.outline.points);
    else nudge(this.node, { angle: 16 }, '双击');
  }

  resetPos(isCheckAdsorb: boolean): void {
    const { node } = this;
    node.moveTo(this.home, 'place');
    node.color = white;
    if (!isCheckAdsorb) {
      this.initPos = { x: node.x, y: node.y };
      return;
    }
    const slot = this.checkAdsorb()[0]?.pos;
    if (slot) assign(node, { x: slot.x, y: slot.y });
    else this.flyHome();
  }
  private flyHome(): void {
    const landed = () => {
      this.flight = undefined;
    };
    this.flight = tween(this.node).to(homeward, this.initPos, ease.quadOut).call(landed).start();
  }
  /** Whether it is in the way of an outline of the world. The place to which it is on its way is taken already. */
  meets(outline: readonly Point[]): boolean {
    this.land();
    return this.outline.meets(outline);
  }
  /** Whoever needs the block at rest doesn't wait for its way home. */
  private land(): void {
    if (!this.flight) return;
    this.flight.stop();
    this.flight = undefined;
    assign(this.node, this.initPos);
  }
  /** The snap places within reach, nearest first. */
  checkAdsorb(): (AdsorbPos & { dis: number })[] {
    const place = this.home.toLocal(this.node.worldPlace);
    return this.AdsorbPosArr.map(({ pos }) => ({ pos, dis: distance(pos, place) }))
      .filter(({ dis }) => dis <= this.AdsorbDis)
      .sort((a, b) => a.dis - b.dis);
  }
  addRigidBody(): void {
    const falls = this.version === BuildBlockPaveLogicType.OriginalVersion;
    this.node.addComponent(RigidBody, { type: falls ? 'dynamic' : 'kinematic', gravityScale: falls ? 1 : 0 });
    this.node.addComponent(BodyPolygon, { points: this.outline.points });
  }

  private drop(): void {
    if (this.isCaught && !this.isDragged) {
      this.node.moveTo(this.home, 'place');
      this.flyHome();
    } else this.endCallback?.(this.node, this.outline.points);
    this.isGrabbed = false;
    this.isDragged = false;
    this.taps.forget();
  }
  private onGameStart(): void {
    if (this.version === BuildBlockPaveLogicType.OriginalVersion) this.addRigidBody();
  }
}

import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ease, type Node, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { tremor } from '../../../engine/units';
import { TouchBase } from '../../../kits/input/TouchBase';
import { keepInReach } from '../../../kits/screen/playArea';
import { Outline } from '../../../kits/shapes/outline';
import { PkbEventDef, type PointQuestion } from './PkbEventDef';

/** Whether a fingertip has only rolled: a hundredth of its place alone is less than a pixel near the left edge. */
const isNear = (a: number, b: number) => Math.abs(a - b) <= Math.max(tremor, 0.01 * Math.abs(a), 0.01 * Math.abs(b));

/** A hider: each child is one pose. A tap shows the next one, a drag moves it. */
export class PkbPlayer extends TouchBase {
  playerId = 0;
  actionIndex = 0;
  /** Whether the last answer of a hiding point placed it. */
  inPos = false;
  canTouch = true;
  private outlines: Outline[] = [];

  get selfChild(): Node {
    return this.node.children[this.actionIndex];
  }
  get worldPolygon(): Point[] {
    return this.outlines[this.actionIndex].world();
  }

  override onLoad(): void {
    super.onLoad();
    this.outlines = this.node.children.map((pose) => Outline.of(pose));
    this.node.hitTest = (world) => this.outlines[this.actionIndex].holds(world);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
  }

  onCountDownTimeFinish(): void {
    this.canTouch = false;
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.canTouch) return;
    super.onTouchStart(event);
    this.bounce(1.06);
  }

  override onTouchMove({ delta }: TouchEvent): void {
    if (!this.canTouch) return;
    this.node.x += delta.x;
    this.node.y += delta.y;
    App.inst.dispatchEventWith(PkbEventDef.StartCountDown);
    this.askForPlace();
  }
  private askForPlace(): void {
    const question: PointQuestion = {
      playerId: this.playerId,
      actionId: this.actionIndex,
      pos: this.selfChild.worldPlace,
      suc: (target) => this.snap(target),
      fail: () => {
        this.inPos = false;
      },
    };
    App.inst.dispatchEventWith(PkbEventDef.CheckInPoint, question);
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    const { location, startLocation, interrupted } = event;
    if (!this.canTouch) return;
    if (interrupted || !isNear(location.x, startLocation.x) || !isNear(location.y, startLocation.y)) {
      if (!this.inPos) keepInReach(this.node);
      return;
    }
    this.selfChild.active = false;
    this.actionIndex = (this.actionIndex + 1) % this.outlines.length;
    this.selfChild.active = true;
    this.bounce(0.85);
    PlaySoundMgr.playSound('pose');
    App.inst.dispatchEventWith(PkbEventDef.StartCountDown);
    // The new pose may leave the place, or fit it.
    this.inPos = false;
    this.askForPlace();
  }

  /** Shows that the seeker has seen it. */
  showCaught(): void {
    this.selfChild.child('caught')!.active = true;
    tween(this.selfChild.child('picture')!).to(0.07, { x: 7 }).to(0.07, { x: -7 }).repeat(5).set({ x: 0 }).start();
  }

  private snap(target: Point): void {
    const { x, y } = this.selfChild.worldPlace;
    this.node.x += target.x - x;
    this.node.y += target.y - y;
    if (!this.inPos) {
      PlaySoundMgr.playSound('hidden');
      this.bounce(1.15);
    }
    this.inPos = true;
    App.inst.dispatchEventWith(PkbEventDef.CheckCountDown);
  }

  /** Only the picture springs: the outline stays true. */
  private bounce(from: number): void {
    const picture = this.selfChild.child('picture')!;
    stopTweens(picture);
    picture.scale = from;
    tween(picture).to(0.2, { scale: 1 }, ease.backOut).start();
  }
}

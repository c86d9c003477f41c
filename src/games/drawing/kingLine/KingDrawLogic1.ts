/*
 * Records the finger's stroke from one point and sends its positions to the level's logic as
 * `DrawPoint` events. The answer comes back through the callbacks in the event: `sucFn` ends the
 * line at the partner, `failFn` clears it or lets it fade. `stroke` holds the state between
 * touches: positions are sent while it is open and dropped once it is closed.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Point, type TouchEvent, tween } from '../../../engine';
import { tremor } from '../../../engine/units';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { DrawLogicBase } from '../../../kits/drawing/DrawLogicBase';
import { StrokeRecorder, stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { pop } from '../common/joining/pieces';
import { KingGameObject1 } from './KingGameObject1';
import { type DrawPoint, KLEventDef, noGroup, TouchState } from './KLEventDef';

/** The stroke that begins at one point. The level's logic judges each of its positions. */
export class KingDrawLogic1 extends DrawLogicBase {
  gameObject!: KingGameObject1;
  private readonly stroke = new StrokeRecorder();

  /** From the touch until the stroke has arrived or failed. */
  get canAddPoint(): boolean {
    return this.stroke.isOpen;
  }

  override onLoad(): void {
    super.onLoad();
    this.gameObject = this.node.parent!.get(KingGameObject1)!;
  }

  checkTouchPosInTouchRect(world: Point): boolean {
    return this.gameObject.checkTouchPosInTouchRect(world);
  }

  override onTouchStart(event: TouchEvent): void {
    const { gameObject } = this;
    // One stroke at a time: while that of another point is open, this touch is refused.
    const isOtherOpen = gameObject.node.parent!.all(KingDrawLogic1).some((one) => one !== this && one.canAddPoint);
    if (isOtherOpen) event.wait();
    if (LevelOutcome.isDecided || isOtherOpen || gameObject.isDraw || gameObject.objectGroupId === noGroup) return;
    if (!this.checkTouchPosInTouchRect(event.location)) return;
    super.onTouchStart(event);
    pop(gameObject.node.find('SprNode/look')!);
    PlaySoundMgr.playSound('xuanzhong');
    // The stroke has to be open before `addPoint`, which drops positions while it is closed.
    this.stroke.begin(event.location);
    this.addPoint(event.location, TouchState.TouchStart, true);
  }
  override onTouchMove(event: TouchEvent): void {
    // A fast finger leaps between events; the steps in between let the logic judge the lines and
    // points that it crossed.
    for (const step of stepsBetween(this.stroke.last, event.location)) {
      if (!this.stroke.add(step)) return;
      this.drawTo(step);
      this.addPoint(step, TouchState.TouchMove, isMereTap(event));
    }
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    // Checked before the position is sent, as the answer to that may close the stroke.
    if (this.canAddPoint && isMereTap(event, tremor)) sayWish(this.gameObject.node, '拖一拖');
    // A tap is dropped and costs nothing; any other lift away from the partner loses the level in
    // `KingGameLogic1`.
    this.addPoint(event.location, isMereTap(event) ? TouchState.Dropped : TouchState.TouchEnd);
  }

  /**
   * An interrupted touch counts as dropped, not as lifted, so it can't lose the level.
   */
  override onInterrupt({ location }: TouchEvent): void {
    this.addPoint(location, TouchState.Dropped);
  }

  addPoint(point: Point, touchState: TouchState, isTapYet = false): void {
    // When the partner was reached in mid-move, the lift still arrives here and must not count as
    // a failure.
    if (!this.canAddPoint) return;
    const { gameObject } = this;
    const data: DrawPoint = {
      id: gameObject.objectId,
      groupId: gameObject.objectGroupId,
      point,
      touchState,
      isTapYet,
      sucFn: (partner) => {
        this.drawTo(partner);
        gameObject.setDrawState();
        this.stopDraw(() => this.stroke.end());
      },
      failFn: () => {
        this.stopDraw(() => this.stroke.end());
        if (touchState === TouchState.Dropped) this.lineGraphicsCom.clear();
        else this.fade();
      },
    };
    App.inst.dispatchEventWith(KLEventDef.AddKinglineDrawPoint, data);
  }

  /** The line that has lost the level is seen for a while, beside its fault. */
  private fade(): void {
    tween(this.lineGraphicsCom.node)
      .delay(0.6)
      .to(0.4, { opacity: 0 })
      .call(() => this.lineGraphicsCom.clear())
      .start();
  }

  private drawTo(world: Point): void {
    this.tempPos = this.node.toLocal(world);
    this.draw();
  }
}

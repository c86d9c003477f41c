import { App } from '../../../core/app/App';
import { Figure, type Point, type TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { DrawLogicBase } from '../../../kits/drawing/DrawLogicBase';
import type { LookLine } from '../../../kits/drawing/LookLine';
import { StrokeRecorder } from '../../../kits/drawing/StrokeRecorder';
import { isMereDot } from '../../../kits/input/isTap';
import { sayAt } from '../../../kits/screen/refusal';
import { hop } from './hop';
import { type DrawnWay, RiverEventDef, type RiverWayPoint } from './RiverDef';
import { RiverGameLogic } from './RiverGameLogic';
import type { RiverGameObject } from './RiverGameObject';

/** Turns a stroke that begins on a walker into that walker's route. */
export class RiverDrawLogic extends DrawLogicBase {
  maxDrawTime = 30;
  /** The open stroke. */
  drawWays: RiverWayPoint[] | null = null;
  drawId: number | null = null;
  /** When the last point was taken. */
  startTime = 0;
  /** What the finger has run into; the line waits there for it. */
  stopper?: RiverGameObject;
  private readonly stroke = new StrokeRecorder();

  /** Where the last point was taken, in the world. */
  get lastPos(): Point {
    return this.stroke.last;
  }

  override onTouchStart(event: TouchEvent): void {
    const { can, id, color } = RiverGameLogic.canDraw(event.location);
    if (!can) {
      if (RiverGameLogic.inst.isSettled(event.location))
        sayAt(LevelRoot.inst.levelNode!, event.location, '画好的路不能改，可以点重来');
      else if (!this.drawWays) this.showBeginnings();
      return;
    }
    this.lineGraphicsCom.strokeColor = color!;
    this.lineGraphicsCom.fillColor = color!;
    this.drawWays = [];
    this.drawId = id;
    super.onTouchStart(event);
    this.startTime = event.press.from;
    this.stroke.begin(event.location, { beyond: RiverGameLogic.inst.minDrawDis });
  }

  override onTouchMove(event: TouchEvent): void {
    const { location } = event;
    const { drawWays } = this;
    if (!drawWays) return;
    this.stopper = RiverGameLogic.trapBetween(this.lastPos, location);
    if (this.stopper) return;
    if (!rectHolds(this.touchNode.worldBox(), location)) {
      this.stopDraw();
      return;
    }
    super.onTouchMove(event);
    if (drawWays.length >= 60 * this.maxDrawTime) this.stopDraw();
    else if (this.stroke.add(location)) {
      this.addDrawMsg(this.getDurationTime(event));
      this.startTime = event.press.until;
    }
  }

  /** The last point is where the finger was lifted, or as far as it got. */
  override onTouchEnd(event: TouchEvent): void {
    const { location } = event;
    if (!this.drawWays?.length) return;
    const [begin, ...drawn] = this.stroke.points;
    if (isMereDot(event, drawn)) {
      // A fingertip that has rolled, on the walker or elsewhere, leaves what one leaves that lay still: an open stroke
      // without a point.
      (this.lineGraphicsCom as LookLine).takeBack();
      this.onTouchStart({ ...event, location: begin });
      return;
    }
    const end = RiverGameLogic.checkTouchPosInTraps(this.lastPos, location) ? this.lastPos : location;
    this.stopDraw(() => {
      this.tempPos = this.node.toLocal(end);
      this.addDrawMsg(this.getDurationTime(event));
    });
  }

  override onInterrupt(): void {
    if (!this.drawWays) return;
    super.stopDraw();
    (this.lineGraphicsCom as LookLine).takeBack();
    this.close();
  }

  override stopDraw(callback?: () => void): void {
    super.stopDraw(callback);
    const way: DrawnWay = { id: this.drawId!, ways: this.drawWays! };
    App.inst.dispatchEventWith(RiverEventDef.SetTouchWayPoint, way);
    this.close();
  }
  addDrawMsg(time = 0): void {
    const { x, y } = this.tempPos;
    this.drawWays?.push({ point: { x, y }, time });
  }
  getDurationTime({ press }: TouchEvent): number {
    return press.until - this.startTime;
  }

  /** Whoever begins at a home, or beside a walker, sees where ways begin. */
  private showBeginnings(): void {
    for (const { node, haveWayPoint } of RiverGameLogic.inst.startTarget)
      if (!haveWayPoint) hop(node.first(Figure)!.node);
  }

  private close(): void {
    this.stroke.end();
    this.drawWays = null;
    this.stopper = undefined;
  }
}

import { App } from '../../../../../core/app/App';
import { PlaySoundMgr } from '../../../../../core/services/PlaySoundMgr';
import type { Point, TouchEvent } from '../../../../../engine';
import { distance, distanceToLine } from '../../../../../engine/geometry';
import { tremor } from '../../../../../engine/units';
import { LevelRoot } from '../../../../../flow/levels/LevelRoot';
import { DrawLogicBase } from '../../../../../kits/drawing/DrawLogicBase';
import { isMereDot } from '../../../../../kits/input/isTap';
import { sayWish } from '../../../../../kits/screen/nudge';
import { saySettled } from '../../../../../kits/screen/refusal';
import { drawnPortRadius } from '../boards';
import { type LineQuestion, PLCEventDef2, type PointQuestion, type StopQuestion } from './PLCDef2';
import { PLCPort2 } from './PLCPort2';
import { strokePaths } from './strokePaths';

const ask = <Question>(name: string, question: Question) => void App.inst.dispatchEventWith(name, question);

/** How far a line runs on where the finger was lifted just short of a port. */
const runOn = 40;

/** Draws lines from port to port; obstacles and ports have their say at every point. */
export class PLCDrawLogic extends DrawLogicBase {
  /** The least distance between two points of a line. */
  precision = 10;
  paths: Point[][] = [];
  curPath: Point[] = [];
  /** The last point that was accepted. */
  startPos: Point = { x: 0, y: 0 };
  startPort?: PLCPort2;
  drawFinish = false;
  private isWaterRunning = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, PLCEventDef2.StartWater, this.onStartWater);
    // Without a key it starts unannounced.
    this.listenTo(App.inst, PLCEventDef2.DrawWater, () => {
      this.isWaterRunning = true;
    });
  }

  override onTouchStart(event: TouchEvent): void {
    this.drawFinish = false;
    const worldPos = this.node.toLocal(event.location);
    const begin = (origin: Point, port: PLCPort2) => {
      this.startPort = port;
      this.paths.push(this.curPath);
      this.follow();
      this.drawPath(origin, worldPos);
      this.startPos = worldPos;
      PlaySoundMgr.playSound('xuanzhong');
    };
    ask<PointQuestion>(PLCEventDef2.TouchStartPointOutObscale, {
      worldPos,
      suc: () => ask<PointQuestion<[Point, PLCPort2]>>(PLCEventDef2.TouchStart, { worldPos, suc: begin }),
    });
    if (this.startPort || this.isWaterRunning) return;
    if (this.isOnPipe(worldPos) && !this.leadsOn(worldPos)) saySettled(event);
  }
  /** From a device's taken ring people go on to draw the next pipe: that begins at one which is still free. */
  private leadsOn(place: Point): boolean {
    const ports = LevelRoot.inst.levelNode!.all(PLCPort2);
    const touched = ports.find(({ worldPos }) => distance(worldPos, place) <= drawnPortRadius);
    return touched?.node.parent?.all(PLCPort2).some(({ drawTag }) => !drawTag) ?? false;
  }
  /** Also on the rings at its ends. */
  private isOnPipe(place: Point): boolean {
    return this.paths.some((path) => distanceToLine(place, path) <= drawnPortRadius);
  }

  override onTouchMove({ location }: TouchEvent): void {
    if (this.node.holds(location)) this.drawTo(this.node.toLocal(location));
  }
  private drawTo(worldPos: Point): void {
    if (distance(worldPos, this.startPos) < this.precision) return;
    const line = [this.startPos, worldPos] as const;
    const finish = (end: Point) => {
      this.stopDraw();
      this.drawPath(end);
      this.curPath = [];
      this.drawFinish = true;
      PlaySoundMgr.playSound('cha');
    };
    const extend = () => {
      this.startPos = worldPos;
      this.drawPath(worldPos);
      ask<StopQuestion>(PLCEventDef2.CheckStopDraw, { line, path: this.curPath, worldPos, suc: finish });
    };
    ask<LineQuestion>(PLCEventDef2.CheckMoveLine, { line, suc: extend });
  }

  override onTouchEnd(event: TouchEvent): void {
    const { startPort } = this;
    // The line itself begins in the ring's middle.
    const isTap = isMereDot(event, this.curPath.slice(1), tremor);
    if (startPort && !this.drawFinish) this.runOnFrom(this.node.toLocal(event.location));
    if (startPort && !this.drawFinish && isTap) sayWish(startPort.node, '拖一拖');
    this.endLine();
  }
  override onInterrupt(): void {
    this.endLine();
  }

  /** In its last direction; where no port lies there, the line goes anyway. */
  private runOnFrom(finger: Point): void {
    const end = this.startPos;
    const before = this.curPath.findLast((point) => distance(point, end) > runOn / 2);
    // Behind a wall the line has lost the finger.
    if (!before || distance(finger, end) > this.precision) return;
    const share = this.precision / distance(before, end);
    const step = { x: (end.x - before.x) * share, y: (end.y - before.y) * share };
    for (let i = 1; i * this.precision <= runOn && !this.drawFinish; i++)
      this.drawTo({ x: end.x + i * step.x, y: end.y + i * step.y });
  }

  private endLine(): void {
    this.stopDraw();
    const port = this.startPort;
    this.startPort = undefined;
    if (!port || this.drawFinish) return;
    port.clearDrawTag();
    // Letting go is ordinary play, so it is no error.
    console.log('失败了');
    this.paths.pop();
    this.curPath = [];
    this.drawPath();
    PlaySoundMgr.playSound('ba');
  }

  drawPath(...points: Point[]): void {
    this.curPath.push(...points);
    strokePaths(this.node, this.paths);
  }

  private onStartWater(): void {
    // A line that another finger is still drawing would hang in the air.
    this.endLine();
    this.closeTouch();
  }
}

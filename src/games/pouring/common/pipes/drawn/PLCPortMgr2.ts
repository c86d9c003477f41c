/*
 * Sorts the ports under its node by type at load and then stands between the drawing events and
 * those ports. A touch settles which port a line starts from; a stop check first has the line
 * itself tested and then looks for a port to end on. The game logic steps the water through
 * onUpdate, and reports of filled jars are added up here until they make a win.
 */
import { App } from '../../../../../core/app/App';
import type { Event } from '../../../../../core/app/Event';
import { EventDef } from '../../../../../core/app/EventDef';
import { Component, type Point } from '../../../../../engine';
import { type LineQuestion, PLCEventDef2, PLCPort2Type, type PointQuestion, type StopQuestion } from './PLCDef2';
import { PLCPort2 } from './PLCPort2';

const hasLine = ({ isLine }: PLCPort2) => isLine;

/** Answers for the ports under its node, and counts the jars that are full. */
export class PLCPortMgr2 extends Component {
  waterSpeed = 100;
  startPorts: PLCPort2[] = [];
  endPorts: PLCPort2[] = [];
  otherPorts: PLCPort2[] = [];
  totalEndCount = 0;
  curEndCount = 0;
  /** Where the line that is being drawn began. */
  startTarget?: PLCPort2;
  private ports: PLCPort2[] = [];

  override onLoad(): void {
    this.ports = this.node.all(PLCPort2);
    const ofType = (type: PLCPort2Type) => this.ports.filter(({ portType }) => portType === type);
    this.startPorts = ofType(PLCPort2Type.起点);
    this.endPorts = ofType(PLCPort2Type.终点);
    this.otherPorts = ofType(PLCPort2Type.其它);
    this.totalEndCount = this.endPorts.length;
    for (const port of this.ports) port.init(this.waterSpeed);
    this.listenTo(App.inst, PLCEventDef2.TouchStart, this.onTouchStart);
    this.listenTo(App.inst, PLCEventDef2.CheckStopDraw, this.onCheckStopDraw);
    this.listenTo(App.inst, PLCEventDef2.EndWaterFinish, this.onEndWaterFinish);
  }

  checkGameStart(): boolean {
    // Either every tap and device port is joined, or every jar is joined and at least one tap. A
    // level without device ports passes the second test by itself, so there the taps alone decide.
    if (this.startPorts.every(hasLine) && this.otherPorts.every(hasLine)) return true;
    return this.endPorts.every(hasLine) && this.startPorts.some(hasLine);
  }
  onUpdate(dt: number): void {
    for (const port of this.ports) port.onUpdate(dt);
  }
  allEndPortIsFinish(): boolean {
    return this.endPorts.every(({ isFinish }) => isFinish);
  }
  playResultAni(win: boolean): void {
    for (const { jar } of this.endPorts) jar?.playResultAni(win);
  }

  private onTouchStart({ data: { worldPos, suc } }: Event<PointQuestion<[Point, PLCPort2]>>): void {
    const port = this.ports.find((one) => one.canDraw(worldPos));
    if (!port) return;
    suc(port.worldPos, port);
    this.startTarget = port;
  }

  private onCheckStopDraw({ data }: Event<StopQuestion>): void {
    const start = this.startTarget;
    if (!start) return;
    const { line, path, worldPos, fail } = data;
    // Handed on with the question below, so ports are joined only when whoever tests the line
    // calls it.
    const suc = () => {
      const end = this.ports.find((one) => one !== start && one.canLine(worldPos));
      if (end) {
        data.suc(end.worldPos);
        // Both ends get the same path; the flag is true at the port where the drawing began.
        end.addDrawPath(path, false, start);
        start.addDrawPath(path, true, end);
      } else fail?.();
      // A miss in mid-drag keeps the start, so that a later check can still find an end. A join or
      // a lifted finger clears it.
      if (end || data.isTouchEnd) this.startTarget = undefined;
    };
    App.inst.dispatchEventWith(PLCEventDef2.CheckMoveLine, { line, suc, fail } satisfies LineQuestion);
  }

  private onEndWaterFinish(): void {
    // Equality lets the win go out once: with three jars the third report sends it, and a further
    // one would not.
    if (++this.curEndCount === this.totalEndCount) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }
}

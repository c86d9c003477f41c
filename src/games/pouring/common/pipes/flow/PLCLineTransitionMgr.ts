import type { Point } from '../../../../../engine';
import { type LiquidType, PortOutType } from '../PLCDef';
import type { FlowPort } from './FlowPort';
import { PLCLinePoint } from './PLCLinePoint';
import type { PLCPipeLine } from './PLCPipeLine';
import type { PLCPortConnectionMgr } from './PLCPortConnectionMgr';
import { PLCUtil, sampleStep } from './PLCUtil';

export enum Passage {
  /** Along a pipe inside a group. */
  Line,
  /** Across a plugged head into another group. */
  Connection,
}

/** The picture of liquid in a pipe. */
export interface LiquidCurve {
  points: readonly Point[];
  time: number;
  /** Lets its pattern travel on. */
  run(distance: number): void;
  del(): void;
}

/** One liquid on its way from one port to another. Once arrived it stays, until it is stopped. */
export class PLCLineTranstion {
  readonly speed = 350;
  isRun = false;
  curDis = 0;
  allDis = 1;
  time = 0;
  /** Its own copy of the pipe, from start to end. */
  readonly line?: PLCPipeLine;
  lineMesh?: LiquidCurve;
  private readonly samples: Point[] = [];
  /** Where the heads at its ends were when it was last sampled. */
  private sampledAt = '';

  constructor(
    private readonly mgr: PLCPortConnectionMgr,
    readonly stratId: number,
    readonly startGroup: number,
    readonly endId: number,
    readonly endGroup: number,
    public liqudType: LiquidType,
    readonly type: Passage,
  ) {
    if (type === Passage.Line)
      this.line = this.start.group.allLine.find((line) => line.touches(stratId) && line.touches(endId))?.from(stratId);
  }

  get start(): FlowPort {
    return this.mgr.getPort(this.startGroup, this.stratId)!;
  }
  /** None for a spill. */
  get end(): FlowPort | undefined {
    return this.mgr.getPort(this.endGroup, this.endId);
  }

  leads(from: FlowPort | undefined, to: FlowPort | undefined): boolean {
    return this.start === from && this.end === to;
  }

  /** From head to head, where its ports have hoses. Reading it also sets `allDis`. */
  get lineAllPoints(): readonly Point[] {
    this.allDis = PLCUtil.getLinePoints(sampleStep, this.chain(), this.samples);
    return this.samples;
  }

  startTranstion(): void {
    this.time = 0;
    this.curDis = 0;
    this.isRun = true;
    if (this.line?.root) this.lineMesh = this.mgr.makeCurve?.(this.line.root, this.liqudType, this.samples);
  }

  stopTranstion(): void {
    this.lineMesh?.del();
    this.lineMesh = undefined;
    this.isRun = false;
  }

  onUpdate(dt: number): void {
    const hasMoved = this.followHeads();
    const wasRunning = this.isRun;
    if (wasRunning) {
      this.curDis += this.speed * dt;
      this.time = this.curDis / this.allDis;
    }
    if (this.lineMesh && (wasRunning || hasMoved)) this.lineMesh.time = Math.min(1, this.time);
    this.lineMesh?.run(this.speed * dt);
    if (!wasRunning || this.time < 1) return;
    this.isRun = false;
    this.onEnd();
  }

  onEnd(): void {
    if (this.type === Passage.Line) this.leavePipe();
    else this.enterGroup();
  }

  private leavePipe(): void {
    const { mgr } = this;
    const port = this.end ?? this.start;
    const other = mgr.findConnectPort(port.group.groupId, port.portId);
    if (other && port.outType !== PortOutType.End) {
      if (port.isConverter) this.liqudType = port.machineLiquidType;
      if (!mgr.curAllTransition.some((one) => one.leads(other, port))) mgr.cross(port, other, this.liqudType);
    } else if (port.isConverter) port.group.startFlowPortSide(port.portId, port.machineLiquidType, this.stratId);
    else if (!port.yieldsTo(this.liqudType)) port.open(this.liqudType);
  }

  private enterGroup(): void {
    const port = this.end!;
    let liquid = this.liqudType;
    if (port.isConverter && !port.head) {
      liquid = port.machineLiquidType;
      port.closeIfOpen();
    } else if (port.yieldsTo(liquid)) return;
    port.group.startFlowProt(port.portId, liquid);
  }

  /** Measures anew, but only when a head has moved. */
  private followHeads(): boolean {
    if (!this.line) return false;
    const now = `${poseOf(this.start.head)} ${poseOf(this.end?.head)}`;
    if (now === this.sampledAt) return false;
    this.sampledAt = now;
    if (this.lineMesh) this.lineMesh.points = this.lineAllPoints;
    else this.allDis = PLCUtil.chordLength(this.chain());
    return true;
  }

  private chain(): PLCLinePoint[] {
    const { start, end } = this;
    const chain = [...(this.line?.points ?? [])];
    if (end?.head) {
      const { p } = chain[chain.length - 1];
      const into = PLCLinePoint.setReverseCtrl(p, end.posCtrl, { x: 0, y: 0 });
      chain.splice(-1, 1, new PLCLinePoint(p, into).init(), end.head.clone().init());
    }
    if (start.head) {
      chain[0] = new PLCLinePoint(chain[0].p, start.posCtrl).init();
      const head = start.head.clone().init();
      if (end || start.outType === PortOutType.End) chain.unshift(head);
      else chain.push(head);
    }
    return chain;
  }
}

export const poseOf = (head?: PLCLinePoint): string =>
  head ? `${head.p.x},${head.p.y},${head.ctrl.x},${head.ctrl.y}` : '';

import type { Point } from '../../../../../engine';
import { distance } from '../../../../../engine/geometry';
import { LiquidType, MachineType, PortOutType } from '../PLCDef';
import type { FlowGroup } from './FlowGroup';
import type { PLCLinePoint } from './PLCLinePoint';
import { PLCUtil } from './PLCUtil';

/** What the flow needs of a machine. */
export interface FlowMachine {
  readonly type: MachineType;
  readonly liquidType: LiquidType;
  readonly isAvailable: boolean;
  broken?(liquid: LiquidType): void;
  machineParticle?(liquid: LiquidType): void;
  playSound?(): void;
  stopSound?(): void;
}

/** What happens at a port outside the flow. */
export interface PortOutlet {
  deliver(liquid: LiquidType): void;
  startParticle?(): void;
  stopParticle?(): void;
}

export enum Spray {
  Nothing,
  Liquid,
  Machine,
}

/** How long the handle is with which a hose leaves its pipe. */
export const hoseHandle = 60;

/** A port as the flow sees it. */
export class FlowPort {
  currentLiquidType = LiquidType.None;
  /** It lets liquid out, as a spray or to a receiver. */
  isOpen = false;
  particleStart = Spray.Nothing;
  /** Where its line ends, and the handle of its hose there. */
  pos: Point = { x: 0, y: 0 };
  posCtrl: Point = { x: 0, y: 0 };

  constructor(
    readonly group: FlowGroup,
    readonly portId: number,
    readonly outType: PortOutType,
    private readonly outlet: PortOutlet,
    readonly machine?: FlowMachine,
    /** The free end of its hose; who moves the head writes it. */
    readonly head?: PLCLinePoint,
  ) {
    group.allPort[portId] = this;
    if (this.isSource) this.currentLiquidType = this.machineLiquidType;
  }

  get machineLiquidType(): LiquidType {
    return this.machine?.liquidType ?? LiquidType.None;
  }
  get machineType(): MachineType | undefined {
    return this.machine?.type;
  }
  get isSource(): boolean {
    return this.machineType === MachineType.Out;
  }
  get isConverter(): boolean {
    return this.machineType === MachineType.Converter;
  }
  get isConnect(): boolean {
    return this.group.mgr.isConnect(this.group.groupId, this.portId);
  }
  get name(): string {
    return `${this.group.groupId}:${this.portId}`;
  }

  /** Finds its line's end. */
  place(): boolean {
    const line = this.group.getPortLine(this.portId);
    if (!line) {
      console.error('没有找到线条', this.name);
      return false;
    }
    const pos = line.endAt(this.portId).p;
    this.pos = pos;
    if (this.head) {
      const { p } = this.head;
      const share = hoseHandle / (distance(pos, p) || 1);
      this.posCtrl = { x: pos.x + share * (p.x - pos.x), y: pos.y + share * (p.y - pos.y) };
    }
    return true;
  }

  startSource(): void {
    if (this.isSource) this.group.startFlowProt(this.portId, LiquidType.None);
  }

  canConnection(other: FlowPort): boolean {
    return other.group !== this.group && !other.isConnect;
  }

  open(liquid: LiquidType): void {
    this.isOpen = true;
    this.currentLiquidType = this.isConverter ? this.machineLiquidType : liquid;
    console.log('开闸放水咯', this.name, PLCUtil.convertLiquidTypeToSpineName(this.currentLiquidType));
    if (this.outType === PortOutType.End) {
      this.outlet.deliver(liquid);
      return;
    }
    this.particleStart = Spray.Liquid;
    this.startParticle();
    if (this.isSource) this.machine?.playSound?.();
  }

  close(): void {
    console.log('停水了', this.name);
    this.currentLiquidType = LiquidType.None;
    this.isOpen = false;
    this.particleStart = Spray.Nothing;
    this.stopParticle();
    if (this.isSource) this.machine?.stopSound?.();
  }

  closeIfOpen(): void {
    if (this.isOpen) this.close();
  }

  startMachineParticle(liquid: LiquidType): void {
    this.particleStart = Spray.Machine;
    this.currentLiquidType = liquid;
    this.startParticle();
  }
  startParticle(): void {
    this.outlet.startParticle?.();
  }
  stopParticle(): void {
    this.outlet.stopParticle?.();
  }

  /** Answers whether it was the machine's outflow that it showed. */
  hideMachineSpray(): boolean {
    if (this.particleStart !== Spray.Machine) return false;
    this.stopParticle();
    return true;
  }

  /** A source shuts when a stronger liquid comes up its pipe. Answers whether that has happened. */
  yieldsTo(liquid: LiquidType): boolean {
    if (!this.machine || !this.isSource || this.machineLiquidType >= liquid) return false;
    this.close();
    if (this.machine.isAvailable) this.machine.broken?.(liquid);
    else this.machine.machineParticle?.(liquid);
    return true;
  }
}

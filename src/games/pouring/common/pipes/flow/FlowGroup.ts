/*
 * Holds the lines and ports of one joined piece of pipework and decides where liquid goes from a
 * given port. It moves nothing itself: each step becomes a transition in the shared manager, and
 * when one arrives, that transition calls back into a group to spread further. Ports enter
 * themselves when they are constructed, so they must exist before any flow starts.
 */
import { LiquidType, PortOutType } from '../PLCDef';
import type { FlowPort } from './FlowPort';
import { Passage } from './PLCLineTransitionMgr';
import { noPort, type PLCPipeLine } from './PLCPipeLine';
import type { PLCPortConnectionMgr } from './PLCPortConnectionMgr';

/** Pipes that are joined for good, and how liquid spreads in them. */
export class FlowGroup {
  /**
   * Indexed by port id and filled by FlowPort's constructor, so it can have gaps. A line's end
   * without a port is where liquid spills.
   */
  readonly allPort: (FlowPort | undefined)[] = [];

  constructor(
    readonly mgr: PLCPortConnectionMgr,
    readonly groupId: number,
    readonly allLine: readonly PLCPipeLine[],
  ) {
    mgr.groups.set(groupId, this);
    for (const line of allLine) line.init();
  }

  getPort(portId: number): FlowPort | undefined {
    return this.allPort[portId];
  }
  getPortLine(portId: number): PLCPipeLine | undefined {
    return this.allLine.find((line) => line.touches(portId));
  }
  findAllLine(portId: number): PLCPipeLine[] {
    return this.allLine.filter((line) => line.touches(portId));
  }

  /** Spreads from a port along all its lines, and drives weaker liquid out of the whole group. */
  startFlowProt(portId: number, given: LiquidType): void {
    const liquid = this.liquidAt(portId, given);
    if (liquid === undefined) return;
    // Strength is the numeric order of LiquidType. Equal liquid keeps running, and so do spills,
    // whose end is noPort.
    const weaker = this.mgr.findTransitions(
      ({ type, startGroup, endId, liqudType }) =>
        type === Passage.Line && startGroup === this.groupId && endId !== noPort && liqudType < liquid,
    );
    for (const transition of weaker) this.mgr.stopLinkTransition(transition);
    for (const { left, right } of this.findAllLine(portId)) {
      const far = left === portId ? right : left;
      // A far end without a port still gets its transition, with noPort as the target, and so
      // becomes a spill.
      this.send(portId, this.getPort(far) ? far : noPort, liquid);
    }
  }

  /** Passes straight through a converter: never back the way it came, and never into a spill. */
  startFlowPortSide(portId: number, given: LiquidType, fromId: number): void {
    const liquid = this.liquidAt(portId, given);
    if (liquid === undefined) return;
    const lines = this.findAllLine(portId);
    const goesRight = lines.some(({ left, right }) => right === portId && left === fromId);
    const goesLeft = lines.some(({ left, right }) => left === portId && right === fromId);
    for (const { left, right } of lines) {
      const far = goesRight && left === portId ? right : goesLeft && right === portId ? left : undefined;
      if (far === undefined) {
        // The port's single line is the one the liquid came by, so it has nowhere to go on and
        // leaves through the port.
        if (lines.length === 1) this.getPort(portId)?.open(liquid);
      } else if (this.getPort(far)) this.send(portId, far, liquid);
    }
  }

  private liquidAt(portId: number, liquid: LiquidType): LiquidType | undefined {
    const port = this.getPort(portId);
    if (!port) {
      console.log('CANT_FIND_PORT/ID:', portId);
      return undefined;
    }
    // None stands for "whatever the machine gives": startSource passes it, and an Out port puts
    // its machine's liquid in its place. Other ports keep None.
    return port.outType === PortOutType.Out && liquid === LiquidType.None ? port.machineLiquidType : liquid;
  }

  private send(from: number, to: number, liquid: LiquidType): void {
    this.mgr.addTransitionInfo(from, this.groupId, to, this.groupId, liquid, Passage.Line);
  }
}

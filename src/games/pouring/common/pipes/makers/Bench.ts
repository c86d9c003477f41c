/*
 * Turns plain group data into connected ports and pipes, and plays moves on them without any
 * nodes. The constructor builds everything and starts the sources; after that a caller alternates
 * `move`, which only changes connections, with `settle`, which lets time pass. Liquid reaching a
 * receiver comes back through the `deliver` callback, and `isWon` is read from what that has
 * recorded.
 */
import type { Spot } from '../../../../../kits/replay/solution';
import { type GroupData, headRest, type PortData } from '../boards';
import { FlowGroup } from '../flow/FlowGroup';
import { FlowPort } from '../flow/FlowPort';
import { PLCLinePoint } from '../flow/PLCLinePoint';
import { PLCPipeLine } from '../flow/PLCPipeLine';
import { PLCPortConnectionMgr } from '../flow/PLCPortConnectionMgr';
import { condition, type LiquidType, MachineType, PortOutType } from '../PLCDef';

const pointOf = ([x, y]: Spot) => ({ x, y });

export const restOf = (port: PortData): Spot =>
  port.is === 'head' ? [port.at[0], port.at[1] + Math.sign(port.facing) * headRest] : port.at;

/**
 * Vertices come in pairs, a position and then its control, so six make three points; an odd count
 * would fail on the missing control.
 */
export const pointsOf = (vertices: readonly Spot[]): PLCLinePoint[] =>
  vertices.flatMap((spot, i) => (i % 2 ? [] : new PLCLinePoint(pointOf(spot), pointOf(vertices[i + 1])).init()));

/** A network's flow without a level round it. Ports are named by their data. */
export class Bench {
  /**
   * Its own manager rather than the shared `inst`, so benches cannot mix their groups.
   */
  readonly mgr = new PLCPortConnectionMgr();
  readonly ports = new Map<PortData, FlowPort>();
  /** Each head that is plugged, with its mouth. */
  readonly plugs = new Map<PortData, PortData>();
  /** The first liquid that each receiver got. */
  readonly received = new Map<PortData, LiquidType>();
  isLost = false;

  constructor(groups: readonly GroupData[]) {
    for (const [i, { ports, lines }] of groups.entries()) {
      const allLine = lines.map(({ ends, vertices }) => new PLCPipeLine(...ends, pointsOf(vertices)));
      // Group ids start at 1, while port ids are indices into `ports`, the same that `ends` refers
      // to.
      const group = new FlowGroup(this.mgr, i + 1, allLine);
      for (const [id, data] of ports.entries()) this.ports.set(data, this.portOf(group, id, data));
    }
    // A second pass, so that no source starts before the ports of all groups exist.
    for (const port of this.ports.values()) if (port.place()) port.startSource();
  }

  get isWon(): boolean {
    return !this.isLost && [...this.ports.keys()].every((port) => port.is !== 'end' || this.received.has(port));
  }

  /** Takes a head out of where it is, and plugs it into the mouth if there is one. */
  move(head: PortData, mouth?: PortData): void {
    const from = this.ports.get(head)!;
    // Does nothing for a head that is not plugged in, so a first move needs no special case.
    this.mgr.disconnect(from.group.groupId, from.portId);
    this.plugs.delete(head);
    from.head!.p = pointOf(mouth?.at ?? restOf(head));
    if (!mouth) return;
    const to = this.ports.get(mouth)!;
    this.plugs.set(head, mouth);
    this.mgr.connect(from.group.groupId, from.portId, to.group.groupId, to.portId);
  }

  /** Answers the seconds until nothing runs any more. */
  settle(dt = 1 / 60): number {
    let seconds = 0;
    // Arrived transitions stay in the list, so the loop asks for running ones instead of an empty
    // list. The answer is a whole number of steps, and 0 if nothing runs.
    for (; this.mgr.curAllTransition.some(({ isRun }) => isRun); seconds += dt) this.mgr.onUpdate(dt);
    return seconds;
  }

  private portOf(group: FlowGroup, id: number, data: PortData): FlowPort {
    const deliver = (liquid: LiquidType) => {
      // Only the first arrival counts: a wrong one loses for good, and later liquid changes
      // nothing.
      if (data.is !== 'end' || this.received.has(data)) return;
      this.received.set(data, liquid);
      if (liquid !== condition[data.state]) this.isLost = true;
    };
    const outType = data.is === 'end' ? PortOutType.End : data.is === 'source' ? PortOutType.Out : PortOutType.Process;
    const type = data.is === 'source' ? MachineType.Out : MachineType.Converter;
    const machine = 'liquid' in data ? { type, liquidType: data.liquid, isAvailable: true } : undefined;
    // The point starts at the resting place with `at` as its control; `move` later shifts only the
    // position.
    const head = data.is === 'head' ? new PLCLinePoint(pointOf(restOf(data)), pointOf(data.at)) : undefined;
    return new FlowPort(group, id, outType, { deliver }, machine, head);
  }
}

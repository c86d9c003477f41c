import type { Node, Point } from '../../../../../engine';
import { LiquidType } from '../PLCDef';
import type { FlowGroup } from './FlowGroup';
import type { FlowPort } from './FlowPort';
import { type LiquidCurve, Passage, PLCLineTranstion } from './PLCLineTransitionMgr';

/** A head's port, and the port in which it sticks. */
interface Connection {
  from: number;
  fromGroup: number;
  to: number;
  toGroup: number;
}

/** All connections and all liquid of a level. It needs no nodes: the makers run their own. */
export class PLCPortConnectionMgr {
  private static ofGame?: PLCPortConnectionMgr;
  static get inst(): PLCPortConnectionMgr {
    PLCPortConnectionMgr.ofGame ??= new PLCPortConnectionMgr();
    return PLCPortConnectionMgr.ofGame;
  }

  readonly groups = new Map<number, FlowGroup>();
  /** In the order of adding, arrived ones too. */
  curAllTransition: PLCLineTranstion[] = [];
  curConncet: Connection[] = [];
  /** Ports that were met while liquid was stopped; one of them may flow again. */
  allMachineList: FlowPort[] = [];
  /** Given by a level that is to be seen and heard. */
  makeCurve?: (root: Node, liquid: LiquidType, points: readonly Point[]) => LiquidCurve;
  playSound?: (name: 'cha' | 'ba') => void;

  initData(): void {
    this.curAllTransition = [];
    this.curConncet = [];
  }

  getPort(group: number, port: number): FlowPort | undefined {
    return this.groups.get(group)?.getPort(port);
  }
  isConnect(group: number, port: number): boolean {
    return this.findConnect(group, port) !== undefined;
  }
  findConnect(group: number, port: number): Connection | undefined {
    return this.curConncet.find(
      ({ from, fromGroup, to, toGroup }) =>
        (fromGroup === group && from === port) || (toGroup === group && to === port),
    );
  }
  findConnectPort(group: number, port: number): FlowPort | undefined {
    const record = this.findConnect(group, port);
    if (!record) return undefined;
    const { from, fromGroup, to, toGroup } = record;
    return fromGroup === group && from === port ? this.getPort(toGroup, to) : this.getPort(fromGroup, from);
  }
  findTransitions(test: (transition: PLCLineTranstion) => boolean): PLCLineTranstion[] {
    return this.curAllTransition.filter(test);
  }

  /** The chain that a port feeds, or that feeds it, depth first. */
  findLinksTransition(group: number, port: number, backward = false): PLCLineTranstion[] {
    const found: PLCLineTranstion[] = [];
    const follow = (at: FlowPort | undefined, chain: readonly FlowPort[]) => {
      if (!at || chain.includes(at)) return;
      for (const transition of this.curAllTransition) {
        const [near, far] = backward ? [transition.end, transition.start] : [transition.start, transition.end];
        if (near !== at) continue;
        if (far === at) console.error('线条首位相连。。。。', near.name, far.name);
        else {
          found.push(transition);
          follow(far, [...chain, at]);
        }
      }
    };
    follow(this.getPort(group, port), []);
    return found;
  }

  /** Plugs a head in. Answers the liquid that crosses, if any does. */
  connect(fromGroup: number, from: number, toGroup: number, to: number): LiquidType | undefined {
    const head = this.getPort(fromGroup, from)!;
    const target = this.getPort(toGroup, to)!;
    this.curConncet.push({ from, fromGroup, to, toGroup });
    console.log('建立连接', head.name, target.name, this.curConncet.length);
    this.playSound?.('cha');
    this.allMachineList = [];
    const pressure = (port: FlowPort) => (port.isOpen ? port.currentLiquidType : -1);
    if (pressure(head) !== pressure(target)) {
      const [giver, taker] = pressure(head) > pressure(target) ? [head, target] : [target, head];
      const liquid = giver.currentLiquidType;
      giver.close();
      if (this.makeWay(giver, taker, liquid)) {
        this.cross(giver, taker, liquid);
        return liquid;
      }
    }
    head.stopParticle();
    target.stopParticle();
    return undefined;
  }

  /** Removes the connection at a port, and all that it has fed. */
  disconnect(group: number, portId: number): void {
    const record = this.findConnect(group, portId);
    if (!record) return;
    const port = this.getPort(group, portId)!;
    const other = this.findConnectPort(group, portId)!;
    this.curConncet.splice(this.curConncet.indexOf(record), 1);
    const crossing = this.curAllTransition.find((one) => one.leads(port, other) || one.leads(other, port));
    if (crossing) this.cutOff(crossing);
    else if (port.isOpen) {
      other.startParticle();
      port.startParticle();
    }
    this.playSound?.('ba');
  }

  addTransitionInfo(
    startId: number,
    startGroup: number,
    endId: number,
    endGroup: number,
    liquid: LiquidType,
    type: Passage,
  ): void {
    const made = new PLCLineTranstion(this, startId, startGroup, endId, endGroup, liquid, type);
    const against = this.curAllTransition.find((one) => one.leads(made.end, made.start));
    if (against) {
      // A quick player meets this: a hose plugged into a well whose water is still on its way.
      console.log('重复的线：', against.start.name, made.start.name);
      if (against.liqudType >= liquid) return;
    }
    this.curAllTransition.push(made);
    made.startTranstion();
  }

  cross(from: FlowPort, to: FlowPort, liquid: LiquidType): void {
    this.addTransitionInfo(from.portId, from.group.groupId, to.portId, to.group.groupId, liquid, Passage.Connection);
  }

  stopLinkTransition(transition: PLCLineTranstion): void {
    transition.stopTranstion();
    this.curAllTransition = this.curAllTransition.filter((one) => one !== transition);
    const { start, end } = transition;
    if (end) {
      if (hasLiquid(end) && (end.isSource || (end.isConverter && this.isFedAcross(end)))) this.gather(end);
      end.closeIfOpen();
      end.hideMachineSpray();
      this.gatherSourceAcross(end);
    }
    start.closeIfOpen();
    if (hasLiquid(start) && !start.isConverter) this.gather(start);
    start.hideMachineSpray();
    this.gatherSourceAcross(start);
  }

  /** The first of the highest kind among the gathered machines flows again. */
  machineRepost(): void {
    const [best] = [...this.allMachineList].sort((a, b) => b.machineType! - a.machineType!);
    if (best?.machine?.isAvailable) best.group.startFlowProt(best.portId, best.machineLiquidType);
  }

  /** What an arrival adds moves in the same pass; what it stops does not. */
  onUpdate(dt: number): void {
    const done = new Set<PLCLineTranstion>();
    for (;;) {
      const next = this.curAllTransition.find((one) => !done.has(one));
      if (!next) return;
      done.add(next);
      next.onUpdate(dt);
    }
  }

  /** Stops the weaker liquid of the sources that feed the taker. Answers false when one of them drives a stronger. */
  private makeWay(giver: FlowPort, taker: FlowPort, liquid: LiquidType): boolean {
    let isFree = true;
    for (const { start } of this.findLinksTransition(taker.group.groupId, taker.portId, true)) {
      if (start.group === giver.group || !start.isSource) continue;
      for (const fed of this.findLinksTransition(start.group.groupId, start.portId)) {
        if (!fed.end) continue;
        if (fed.liqudType > liquid) {
          isFree = false;
          break;
        }
        if (fed.liqudType < liquid) this.stopLinkTransition(fed);
      }
    }
    return isFree;
  }

  private cutOff(crossing: PLCLineTranstion): void {
    const { start, end } = crossing;
    this.stopLinkTransition(crossing);
    // Also when it was pulled out before its first step: the giver would stay shut for good.
    start.open(crossing.liqudType);
    this.allMachineList = [];
    for (const fed of this.findLinksTransition(crossing.endGroup, crossing.endId)) this.stopLinkTransition(fed);
    this.machineRepost();
    if (!end?.hideMachineSpray()) start.hideMachineSpray();
  }

  private isFedAcross(port: FlowPort): boolean {
    const [first] = this.findLinksTransition(port.group.groupId, port.portId, true);
    return port.isConnect && first !== undefined && first.liqudType > LiquidType.None;
  }

  private gatherSourceAcross(port: FlowPort): void {
    const other = this.findConnectPort(port.group.groupId, port.portId);
    if (other?.isSource && hasLiquid(other)) this.gather(other);
  }

  private gather(port: FlowPort): void {
    if (!this.allMachineList.includes(port)) this.allMachineList.push(port);
  }
}

const hasLiquid = (port: FlowPort) => port.machineLiquidType !== LiquidType.None;

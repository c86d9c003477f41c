/*
 * Shows one port of the flow network and passes its events on to the screen. `init` builds the
 * `FlowPort` and then either a hose curve, if there is a head, or a spray of its own. `loadFinish`
 * comes after the `init` of the group's ports and starts the source. From then on the flow calls
 * back through the outlet methods, while `lateUpdate` redraws the hose whenever its tip has moved.
 */
import { Component, type Node, type Particles, type Point } from '../../../../../engine';
import type { FlowGroup } from '../flow/FlowGroup';
import { FlowPort, type PortOutlet, Spray } from '../flow/FlowPort';
import { PLCLinePoint } from '../flow/PLCLinePoint';
import { poseOf } from '../flow/PLCLineTransitionMgr';
import type { PLCPipeLine } from '../flow/PLCPipeLine';
import { PLCUtil, sampleStep } from '../flow/PLCUtil';
import { LiquidType, PortOutType } from '../PLCDef';
import { PLCMachine } from './PLCMachine';
import { PLCParticleMgr } from './PLCParticleMgr';
import { PLCPipeCurve } from './PLCPipeCurve';
import { PLCPipeHead } from './PLCPipeHead';

/** By the angle of the mouth: the spray's spread, and its shift out of the mouth. */
const sprayPlaces: Readonly<Record<number, readonly [spread: readonly [number, number], x: number, y: number]>> = {
  0: [[7, 20], 22, 0],
  90: [[20, 7], 0, 22],
  180: [[7, 20], -22, 0],
  270: [[20, 7], 0, -22],
};

/** A port on the screen: its hose or its spray, and the machine beside it. Its state is its `flow`. */
export class PLCPipelinePort extends Component implements PortOutlet {
  machineNode?: Node;
  headNode?: Node;
  outType = PortOutType.End;
  /** None before its set-up. */
  flow?: FlowPort;
  machine?: PLCMachine;
  head?: PLCPipeHead;
  lineMesh?: PLCPipeCurve;
  particleCtrl?: Particles;
  private readonly hosePoints: Point[] = [];
  private drawnAt = '';

  init(portId: number, group: FlowGroup): void {
    this.machine = this.machineNode?.get(PLCMachine);
    this.head = this.headNode?.get(PLCPipeHead);
    if (this.headNode && !this.head)
      console.error(`节点端口头没有绑定脚本端口名称：${this.node.name}/所属组：${group.groupId}`);
    // The machine and the head are looked up first, because the flow port takes the machine and
    // the head's tip when it is made.
    this.flow = new FlowPort(group, portId, this.outType, this, this.machine, this.head?.tip);
    this.machine?.init(this.flow);
    if (this.head) {
      this.head.init(this);
      this.lineMesh = PLCPipeCurve.create(this.head.drawRoot, LiquidType.Pipe, this.hosePoints);
      return;
    }
    // The first child has to be the mouth, since its angle aims the spray.
    const { angle } = this.node.children[0];
    const origin = { x: 0, y: 0 };
    this.particleCtrl = PLCParticleMgr.createParticle(this.node, origin, origin, (angle + 90) % 360);
    // The full turn keeps the key from being negative: a mouth at -90 gives 270, which is in the
    // table, while -90 % 360 would stay -90.
    this.doParticleFix(this.particleCtrl, angle + 360);
  }

  loadFinish(): void {
    if (this.flow?.place()) this.flow.startSource();
  }

  override lateUpdate(): void {
    this.drawMesh();
  }

  getConnectionPoint(): PLCPipeLine | undefined {
    return this.flow?.group.getPortLine(this.flow.portId);
  }

  /**
   * An angle outside the table leaves the spray as it is. The recipe is replaced by a changed
   * copy, so the object it had before keeps its own area.
   */
  doParticleFix(spray: Particles, angle: number, node = spray.node, factor = 1): void {
    if (!sprayPlaces[angle % 360]) return;
    const [area, x, y] = sprayPlaces[angle % 360];
    spray.recipe = { ...spray.recipe!, area };
    node.x += x * factor;
    node.y += y * factor;
  }

  deliver(liquid: LiquidType): void {
    // The machine is searched from two levels up: a receiver's port sits in a holder, and the tub
    // with the machine is the holder's sibling.
    this.node.parent?.parent?.first(PLCMachine)?.createLiquid(liquid);
  }
  startParticle(): void {
    const { currentLiquidType, particleStart } = this.flow!;
    if (this.head) this.head.open(currentLiquidType);
    else if (particleStart !== Spray.Nothing) PLCParticleMgr.startParticle(this.particleCtrl!, currentLiquidType);
  }
  stopParticle(): void {
    if (this.head) this.head.close();
    else PLCParticleMgr.stopParticle(this.particleCtrl!);
  }

  private drawMesh(): void {
    const { flow, head, lineMesh } = this;
    // Only the tip's pose is compared, so a port that moved alone would not have its hose redrawn.
    if (!flow || !head || !lineMesh || poseOf(head.tip) === this.drawnAt) return;
    this.drawnAt = poseOf(head.tip);
    PLCUtil.getLinePoints(sampleStep, [new PLCLinePoint(flow.pos, flow.posCtrl), head.tip], this.hosePoints);
    lineMesh.time = 1;
  }
}

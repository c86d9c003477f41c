import { assign, Component, Graphics, instantiate, type Node, type Prefab } from '../../../engine';
import { RigidBody, RopeJoint, WeldJoint } from '../../../engine/physics';
import type { GRConnetNode } from './GRConnetNode';
import { ConnectNodeType } from './GRDef';

/** A chain of light segments between two connectors. Its first child takes the segments and draws them. */
export class GRRopeNode extends Component {
  isInitRope = false;
  ropeCutNum = 10;
  ropeCutPrefab!: Prefab;
  startNode_1!: GRConnetNode;
  startNode_2!: GRConnetNode;
  ropeCutArr: Node[] = [];
  /** From end to end: light segments alone would stretch under a stone. */
  private stay?: RopeJoint;

  override onLoad(): void {
    if (this.isInitRope) this.initRope();
  }
  override update(): void {
    if (this.ropeCutArr.length) this.tieStay();
  }
  override lateUpdate(): void {
    if (this.ropeCutArr.length) this.drawRope();
  }

  /** What it hangs between by now: other connectors than its own once it is joined to a rope. */
  get ends(): Node[] {
    return [this.startNode_1, this.startNode_2].map((end) => end.getConnectJoint()!.other!.node);
  }

  /** How far apart they can be. */
  get length(): number {
    return (this.ropeCutNum - 1) * this.ropeCutArr[0].get(RopeJoint)!.maxLength;
  }

  initRope(): void {
    this.ropeCutArr = Array.from({ length: this.ropeCutNum }, (_, i) => {
      const segment = instantiate(this.ropeCutPrefab);
      segment.x = (i * segment.width) / 2;
      this.node.children[0].add(segment);
      return segment;
    });
    for (const [i, next] of this.ropeCutArr.slice(1).entries())
      this.ropeCutArr[i].get(RopeJoint)!.other = next.get(RigidBody);
    this.tieEnd(this.ropeCutArr[0], this.startNode_1, 30);
    this.tieEnd(this.ropeCutArr.at(-1)!, this.startNode_2, 60);
  }

  drawRope(): void {
    for (const pen of this.node.all(Graphics)) {
      pen.clear();
      pen.moveTo(this.ropeCutArr[0].x, this.ropeCutArr[0].y);
      for (const { x, y } of this.ropeCutArr.slice(1)) pen.lineTo(x, y);
      pen.stroke();
    }
  }

  /** Lets no segment's joint be longer than twice this node's height. */
  checkRope(): void {
    for (const segment of this.ropeCutArr) {
      const joint = segment.get(RopeJoint)!;
      joint.maxLength = Math.min(joint.maxLength, 2 * this.node.height);
    }
  }

  private tieEnd(segment: Node, end: GRConnetNode, onHook: number): void {
    const kind = end.curConnectNodeType;
    const y = kind === ConnectNodeType.HangerUp ? onHook : kind === ConnectNodeType.HangerDown ? -50 : 0;
    const anchor = { x: 0, y: 0.7 * segment.height };
    end.updateConnectJoint(
      segment.addComponent(WeldJoint, { anchor, other: end.getNodeRigidBody(), otherAnchor: { x: 0, y } }),
    );
  }

  /** It follows the rope's ends, which move to other connectors when two are joined. */
  private tieStay(): void {
    const [from, to] = [this.startNode_1, this.startNode_2].map((end) => end.getConnectJoint()!);
    const holder = from.other!.node;
    if (this.stay?.node !== holder) {
      this.stay?.node.removeComponent(this.stay);
      this.stay = holder.addComponent(RopeJoint);
    }
    const { otherAnchor, other } = to;
    assign(this.stay, { anchor: from.otherAnchor, other, otherAnchor, maxLength: this.length });
  }
}

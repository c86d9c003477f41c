import type { Event } from '../../../../core/app/Event';
import { QuonEventDispatcher } from '../../../../core/app/QuonEvent';
import { Component, type Node, type Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import { RevoluteJoint, RigidBody } from '../../../../engine/physics';
import { FunnyScrewGameEvent, type Pinned, type Released } from './FunnyScrewGameEvent';

interface ConnectInfo {
  node: Node;
  anchor: Point;
}

/** A board. It stands on two pins, swings on one and falls with none. Its children mark its own holes. */
export class ColliderBox extends Component {
  /** The pins that it began with. */
  revoluteJointNodeInfo = new Map<number, ConnectInfo>();

  get revoluteJointArr(): RevoluteJoint[] {
    return this.node.getAll(RevoluteJoint);
  }

  override onLoad(): void {
    for (const marker of this.node.children) marker.active = false;
    this.revoluteJointNodeInfo = new Map(
      this.revoluteJointArr.map(({ other, anchor }, i) => [i, { node: other!.node, anchor }]),
    );
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.RevoluteJoint, this.onRevoluteJoint);
    this.listenTo(QuonEventDispatcher, FunnyScrewGameEvent.UnRevoluteJoint, this.onUnRevoluteJoint);
  }

  /** Which of its own holes lies nearest to a hole in the wall now. */
  getConnetInfo(hole: Node): ConnectInfo | undefined {
    const away = ({ anchor }: ConnectInfo) => distance(this.node.toWorld(anchor), hole.worldPlace);
    return [...this.revoluteJointNodeInfo.values()].sort((a, b) => away(a) - away(b))[0];
  }

  onRevoluteJoint({ data: { boxNodeArr, hole } }: Event<Pinned>): void {
    const info = boxNodeArr.includes(this.node) && this.getConnetInfo(hole);
    // A falling board is out of play, also where one of its holes happens to pass the screw.
    if (info && this.node.group !== 'dropNode')
      this.node.addComponent(RevoluteJoint, { other: hole.get(RigidBody), anchor: info.anchor });
  }

  onUnRevoluteJoint({ data }: Event<Released>): void {
    for (const joint of this.revoluteJointArr) {
      if (joint.other?.node !== data.revoluteNode) continue;
      this.node.removeComponent(joint);
      this.node.get(RigidBody)!.fixedRotation = false;
    }
    if (!this.revoluteJointArr.length) this.node.group = 'dropNode';
  }
}

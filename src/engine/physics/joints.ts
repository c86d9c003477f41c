import {
  type Body,
  DistanceJoint as Distance,
  type Joint,
  MouseJoint as Mouse,
  PrismaticJoint as Prismatic,
  RevoluteJoint as Revolute,
  RopeJoint as Rope,
  WeldJoint as Weld,
} from 'planck';
import { Component } from '../component';
import type { Point } from '../math';
import { apply } from '../matrix';
import type { Node } from '../node';
import { unitsPerMetre } from '../units';
import type { Frames } from './frames';
import { RigidBody } from './rigidBody';
import { space } from './space';
import { wake } from './wake';
import { Watch } from './watch';

/**
 * Ties a body to something. It holds as long as both ends are in the world; its fields may change at any time, and
 * `enabled = false` opens it.
 */
export abstract class BodyJoint extends Component {
  other?: RigidBody;
  protected joint?: Joint;
  protected due = false;
  private first?: Body;
  private second?: Body;

  override onEnable(): void {
    space.joints.push(this);
  }
  override onDisable(): void {
    space.joints.splice(space.joints.indexOf(this), 1);
    this.open();
  }

  /** Makes it anew from how the bodies stand now. */
  apply(): void {
    this.due = true;
  }

  /** Before the world steps: brings the joint in line with the fields. */
  abstract follow(frames: Frames): void;

  protected ties(first: Body | undefined, second: Body | undefined): boolean {
    return !this.due && first === this.first && second === this.second;
  }

  protected close(joint: Joint, first: Body, second: Body): void {
    space.world.createJoint(joint);
    this.joint = joint;
    this.first = first;
    this.second = second;
    wake(first);
  }

  protected open(): void {
    const { joint, first } = this;
    // The library has taken the joint away itself when a body has left.
    if (joint && first?.getWorld() === space.world && holds(first, joint)) space.world.destroyJoint(joint);
    this.joint = undefined;
    this.first = undefined;
    this.second = undefined;
    this.due = false;
  }
}

function holds(body: Body, joint: Joint): boolean {
  for (let edge = body.getJointList(); edge; edge = edge.next) if (edge.joint === joint) return true;
  return false;
}

interface Ends {
  bodyA: Body;
  bodyB: Body;
  localAnchorA: Point;
  localAnchorB: Point;
  collideConnected: boolean;
}

/** Ties the body of its own node to `other`. */
abstract class PairJoint extends BodyJoint {
  /** In this node's own space. */
  anchor: Point = { x: 0, y: 0 };
  /** In the other node's own space. */
  otherAnchor: Point = { x: 0, y: 0 };
  /** Whether the two bodies still collide with each other. */
  collides = false;
  private readonly form = new Watch();

  follow(frames: Frames): void {
    const bodyA = this.node.get(RigidBody)?.body;
    const bodyB = this.other?.body;
    for (const { x, y } of [this.anchor, this.otherAnchor]) {
      this.form.see(x);
      this.form.see(y);
    }
    this.form.see(Number(this.collides));
    if (this.form.changed() || !this.ties(bodyA, bodyB)) {
      this.open();
      if (!bodyA || !bodyB || bodyA === bodyB) return;
      const ends = {
        bodyA,
        bodyB,
        localAnchorA: anchorIn(frames, this.node, this.anchor),
        localAnchorB: anchorIn(frames, this.other!.node, this.otherAnchor),
        collideConnected: this.collides,
      };
      this.close(this.make(ends), bodyA, bodyB);
    }
    if (bodyA && this.joint && this.adjust()) wake(bodyA);
  }

  protected abstract make(ends: Ends): Joint;

  /** Hands over what may change without a new joint; answers whether anything has. */
  protected adjust(): boolean {
    return false;
  }
}

const metres = ({ x, y }: Point): Point => ({ x: x / unitsPerMetre, y: y / unitsPerMetre });

const anchorIn = (frames: Frames, node: Node, anchor: Point): Point => metres(apply(frames.bodySpace(node), anchor));

/** Lets the anchors come as near as they like, but no further apart than `maxLength`. */
export class RopeJoint extends PairJoint {
  maxLength = 100;

  protected make(ends: Ends): Joint {
    return new Rope({ ...ends, maxLength: this.maxLength / unitsPerMetre });
  }
  protected override adjust(): boolean {
    const joint = this.joint as Rope;
    const length = this.maxLength / unitsPerMetre;
    if (joint.getMaxLength() === length) return false;
    joint.setMaxLength(length);
    return true;
  }
}

/** A spring that keeps the anchors at `length`; with frequency 0 it is a rod. */
export class DistanceJoint extends PairJoint {
  length = 100;
  frequency = 5;
  damping = 0.08;

  protected make(ends: Ends): Joint {
    const { length, frequency, damping } = this;
    return new Distance({
      ...ends,
      length: length / unitsPerMetre,
      frequencyHz: frequency,
      dampingRatio: damping,
    });
  }
  protected override adjust(): boolean {
    const { frequency, damping } = this;
    const joint = this.joint as Distance;
    const length = this.length / unitsPerMetre;
    const same =
      joint.getLength() === length && joint.getFrequency() === frequency && joint.getDampingRatio() === damping;
    if (same) return false;
    joint.setLength(length);
    joint.setFrequency(frequency);
    joint.setDampingRatio(damping);
    return true;
  }
}

/** Makes two bodies one, at the angle at which they stand when it is made. */
export class WeldJoint extends PairJoint {
  protected make(ends: Ends): Joint {
    return new Weld(ends);
  }
}

/** A pin about which both may turn. */
export class RevoluteJoint extends PairJoint {
  protected make(ends: Ends): Joint {
    return new Revolute(ends);
  }
}

/** A rail along this node's y axis: the other body keeps its angle and slides up it, at most by `reach`. */
export class SlideJoint extends PairJoint {
  reach = 1000;

  protected make(ends: Ends): Joint {
    const limits = { enableLimit: true, lowerTranslation: 0, upperTranslation: this.reach / unitsPerMetre };
    return new Prismatic({ ...ends, ...limits, localAxisA: { x: 0, y: 1 } });
  }
}

/** Pulls a body after a point, such as a finger: that of `other` or, without one, of its own node. */
export class DragJoint extends BodyJoint {
  /** Newtons. */
  maxForce = 1000;
  frequency = 5;
  damping = 0.7;
  private goal?: Point;
  private grip?: Point;
  private ground?: Body;

  /** In the world. The body is held at the point that lies where the target was set first; undefined lets it go. */
  get target(): Point | undefined {
    return this.goal;
  }
  set target(value: Point | undefined) {
    if (!value || !this.goal) this.grip = value && metres(value);
    this.goal = value;
  }

  follow(): void {
    const { maxForce, frequency, damping, goal, grip } = this;
    const body = (this.other ?? this.node.get(RigidBody))?.body;
    if (!grip || !this.ties(this.ground, body)) this.open();
    if (!body || !grip || !goal) return;
    if (!this.joint) {
      this.ground = space.world.createBody();
      const strength = { maxForce, frequencyHz: frequency, dampingRatio: damping };
      this.close(new Mouse({ ...strength, target: grip, bodyA: this.ground, bodyB: body }), this.ground, body);
    }
    const joint = this.joint as unknown as Mouse;
    joint.setMaxForce(maxForce);
    joint.setFrequency(frequency);
    joint.setDampingRatio(damping);
    joint.setTarget(metres(goal));
  }

  protected override open(): void {
    super.open();
    if (this.ground?.getWorld() === space.world) space.world.destroyBody(this.ground);
    this.ground = undefined;
  }
}

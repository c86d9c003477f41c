import type { Body } from 'planck';
import { Component } from '../component';
import type { Point } from '../math';
import { type Matrix, unapply } from '../matrix';
import type { Node } from '../node';
import { unitsPerMetre } from '../units';
import { BodyShape } from './bodyShapes';
import type { Contact } from './contacts';
import { Frames, type Pose } from './frames';
import { space } from './space';
import { wake } from './wake';

const degrees = 180 / Math.PI;

/**
 * - `static`, `kinematic`: solid, goes where its node goes; a kinematic one may also have a velocity of its own.
 * - `animated`: goes where its node goes and pushes what is in its way.
 * - `dynamic`: falls and is pushed; its node follows it, and a moving parent does not carry it.
 */
export type BodyType = 'static' | 'kinematic' | 'animated' | 'dynamic';

/**
 * Makes its node solid, with the `BodyShape`s beside it. Positions and speeds are in units; impulses, forces and mass
 * are in kilograms and metres. Its fields may change at any time and hold from the next world step on.
 */
export class RigidBody extends Component {
  type: BodyType = 'dynamic';
  gravityScale = 1;
  /** How fast the speed dies away: in a second 1 takes nearly two thirds of it, 3 nearly all. */
  damping = 0;
  angularDamping = 0;
  fixedRotation = false;
  /** Never passes through other loose bodies, however fast it is. */
  bullet = false;
  maySleep = true;
  /** False: out of the world, the node stays where it is. */
  simulated = true;
  /** Tells the components of its own node and of the other one about contacts. */
  reportsContacts = false;
  onBeginContact?(contact: Contact, self: BodyShape, other: BodyShape): void;
  onEndContact?(contact: Contact, self: BodyShape, other: BodyShape): void;

  body?: Body;
  /** Some component of the node wants to decide about contacts. */
  decides = false;
  /** Where the body stood after the last world step, in metres and radians. */
  was: Pose = { x: 0, y: 0, angle: 0 };
  shapes: readonly BodyShape[] = [];
  private shapesDue = true;
  private startVelocity: Point = { x: 0, y: 0 };
  private startSpin = 0;
  // The node's numbers as they were read or written last: what differs, the game has changed.
  private seenX = 0;
  private seenY = 0;
  private seenAngle = 0;
  private seenParent?: Node;
  /** The node's place in the world where the body followed it last. */
  private pose: Pose = { x: 0, y: 0, angle: 0 };
  /** The view shows the node on its way to the body. */
  private isHalfway = false;
  // What the node was last written from.
  private ledFrom: Pose = { x: 0, y: 0, angle: 0 };
  private ledIn?: Matrix;

  override onEnable(): void {
    space.bodies.push(this);
    this.shapesDue = true;
  }

  override onDisable(): void {
    if (this.body) space.world.destroyBody(this.body);
    this.forget();
    this.arrive();
    this.startVelocity = { x: 0, y: 0 };
    this.startSpin = 0;
    space.leave(this);
  }

  // ── What games use ──

  /** Units a second. */
  get velocity(): Point {
    const v = this.body?.getLinearVelocity();
    return v ? { x: v.x * unitsPerMetre, y: v.y * unitsPerMetre } : { ...this.startVelocity };
  }
  set velocity({ x, y }: Point) {
    this.startVelocity = { x, y };
    this.ready()?.setLinearVelocity({ x: x / unitsPerMetre, y: y / unitsPerMetre });
  }
  /** Degrees a second. */
  get angularVelocity(): number {
    return this.body ? this.body.getAngularVelocity() * degrees : this.startSpin;
  }
  set angularVelocity(value: number) {
    this.startSpin = value;
    this.ready()?.setAngularVelocity(value / degrees);
  }
  get awake(): boolean {
    return this.body?.isAwake() ?? false;
  }
  set awake(value: boolean) {
    this.ready()?.setAwake(value);
  }
  /** Kilograms. */
  get mass(): number {
    return this.ready()?.getMass() ?? 0;
  }

  /** A blow, in kg·m/s, at a world point; without one at the centre of mass. */
  impulse(blow: Point, at?: Point, wakes = true): void {
    const body = this.ready();
    body?.applyLinearImpulse(blow, at ? metres(at) : body.getWorldCenter(), wakes);
  }
  /** A push in newtons that lasts one world step. */
  force(push: Point, at?: Point, wakes = true): void {
    const body = this.ready();
    body?.applyForce(push, at ? metres(at) : body.getWorldCenter(), wakes);
  }
  /** A blow that only turns, anticlockwise. */
  spin(blow: number, wakes = true): void {
    this.ready()?.applyAngularImpulse(blow, wakes);
  }

  /** Takes over at once what the game has changed: fields, shapes and the node's place. */
  sync(): void {
    if (this.on) this.follow(new Frames());
  }

  // ── What the world uses ──

  shapesChanged(): void {
    this.shapesDue = true;
  }

  /** Its world is gone. */
  forget(): void {
    this.startVelocity = this.velocity;
    this.startSpin = this.angularVelocity;
    this.body = undefined;
    for (const shape of this.shapes) shape.forget();
    this.shapes = [];
    this.shapesDue = true;
  }

  private ready(): Body | undefined {
    this.sync();
    return this.body;
  }

  /** Before the world steps: the body takes over what the game has changed. */
  follow(frames: Frames): void {
    const fresh = !this.body;
    this.body ??= this.enterWorld(frames);
    const { body } = this;
    this.followFields(body);
    if (this.shapesDue) this.collectShapes(body);
    for (const shape of this.shapes) shape.follow(body, frames);
    if (!fresh) this.followNode(body, frames);
  }

  /** Before the world steps: an animated body takes the speed that brings it to its node. */
  drive(seconds: number): void {
    const { body, pose } = this;
    if (this.type !== 'animated' || !body) return;
    const { x, y } = body.getPosition();
    const vx = (pose.x / unitsPerMetre - x) / seconds;
    const vy = (pose.y / unitsPerMetre - y) / seconds;
    const turn = (pose.angle / degrees - body.getAngle()) / seconds;
    const now = body.getLinearVelocity();
    if (vx === now.x && vy === now.y && turn === body.getAngularVelocity()) return;
    body.setLinearVelocity({ x: vx, y: vy });
    body.setAngularVelocity(turn);
    wake(body);
  }

  /** After the world has stepped: the node goes where the body is. `halfway`: the view shows it on its way first. */
  lead(frames: Frames, halfway: boolean): void {
    const { body, node, ledFrom } = this;
    this.arrive();
    if (!body || !this.simulated || this.type === 'static' || this.type === 'animated') return;
    const { x, y } = body.getPosition();
    const angle = body.getAngle();
    const moved = x !== ledFrom.x || y !== ledFrom.y || angle !== ledFrom.angle;
    if (!moved && this.type === 'kinematic') return;
    const frame = frames.of(node.parent);
    if (!moved && this.ledIn && same(frame.matrix, this.ledIn)) return;
    const before = { x: node.x, y: node.y, angle: node.angle };
    const place = unapply(frame.matrix, { x: x * unitsPerMetre, y: y * unitsPerMetre });
    node.x = place.x;
    node.y = place.y;
    // An angle that the body did not change stays exactly what the game wrote.
    if (angle !== ledFrom.angle || !this.ledIn || !same(frame.matrix, this.ledIn))
      node.angle = frame.side * (angle * degrees - frame.angle);
    if (halfway) {
      this.isHalfway = true;
      node.behind = {
        x: (before.x - node.x) / 2,
        y: (before.y - node.y) / 2,
        angle: (before.angle - node.angle) / 2,
      };
    }
    this.ledFrom = { x, y, angle };
    this.ledIn = frame.matrix;
    this.noteNode();
    if (this.type === 'kinematic') this.pose = frames.poseOf(node);
  }

  /** From now on the view shows the node where it is. */
  arrive(): void {
    if (!this.isHalfway) return;
    this.isHalfway = false;
    this.node.behind = undefined;
  }

  /** When all that moves with the world step has moved. */
  rest(): void {
    const { body, was } = this;
    if (!body) return;
    const { x, y } = body.getPosition();
    was.x = x;
    was.y = y;
    was.angle = body.getAngle();
  }

  private enterWorld(frames: Frames): Body {
    const pose = frames.poseOf(this.node);
    const body = space.world.createBody({
      type: libraryType(this.type),
      position: metres(pose),
      angle: pose.angle / degrees,
      linearVelocity: metres(this.startVelocity),
      angularVelocity: this.startSpin / degrees,
      userData: this,
    });
    this.pose = pose;
    this.noteNode();
    this.notePlace(body, frames);
    this.was = { ...this.ledFrom };
    return body;
  }

  private followFields(body: Body): void {
    const { decides } = this;
    this.decides = this.node.components.some((component) => 'onPreSolve' in component);
    if (decides !== this.decides) wake(body);
    const type = libraryType(this.type);
    if (body.getType() !== type) {
      wake(body);
      body.setType(type);
      space.findContacts();
    }
    if (body.getGravityScale() !== this.gravityScale) {
      body.setGravityScale(this.gravityScale);
      wake(body);
    }
    if (body.getLinearDamping() !== this.damping) body.setLinearDamping(this.damping);
    if (body.getAngularDamping() !== this.angularDamping) body.setAngularDamping(this.angularDamping);
    if (body.isFixedRotation() !== this.fixedRotation) body.setFixedRotation(this.fixedRotation);
    if (body.isBullet() !== this.bullet) body.setBullet(this.bullet);
    if (body.isSleepingAllowed() !== this.maySleep) body.setSleepingAllowed(this.maySleep);
    if (body.isActive() !== this.simulated) {
      wake(body);
      body.setActive(this.simulated);
      // Its node may have been carried elsewhere meanwhile.
      this.seenX = Number.NaN;
    }
  }

  private collectShapes(body: Body): void {
    const shapes = this.node.getAll(BodyShape).filter((shape) => shape.on);
    for (const shape of this.shapes) if (!shapes.includes(shape)) shape.leave(body);
    this.shapes = shapes;
    this.shapesDue = false;
  }

  private followNode(body: Body, frames: Frames): void {
    const { node } = this;
    const written =
      node.x !== this.seenX ||
      node.y !== this.seenY ||
      node.angle !== this.seenAngle ||
      node.parent !== this.seenParent;
    if (!written && this.type === 'dynamic') return;
    const pose = frames.poseOf(node);
    const { x, y, angle } = this.pose;
    if (!written && pose.x === x && pose.y === y && pose.angle === angle) return;
    this.pose = pose;
    this.noteNode();
    if (this.type === 'animated') return;
    // Those that touch it where it was must notice that it has gone.
    wake(body);
    body.setTransform(metres(pose), pose.angle / degrees);
    this.notePlace(body, frames);
    for (const shape of this.shapes) shape.wakeUnder();
    space.findContacts();
  }

  private noteNode(): void {
    const { x, y, angle, parent } = this.node;
    this.seenX = x;
    this.seenY = y;
    this.seenAngle = angle;
    this.seenParent = parent;
  }

  /** Node and body stand at one place now: nothing to write until one of them moves. */
  private notePlace(body: Body, frames: Frames): void {
    const { x, y } = body.getPosition();
    this.ledFrom = { x, y, angle: body.getAngle() };
    this.ledIn = frames.of(this.node.parent).matrix;
  }
}

const metres = ({ x, y }: Point): Point => ({ x: x / unitsPerMetre, y: y / unitsPerMetre });

const libraryType = (type: BodyType) => (type === 'animated' ? 'kinematic' : type);

const same = (a: Matrix, b: Matrix): boolean =>
  a === b || (a.a === b.a && a.b === b.b && a.c === b.c && a.d === b.d && a.tx === b.tx && a.ty === b.ty);

import { type Body, CircleShape, type Fixture, type FixtureDef, PolygonShape, type Shape } from 'planck';
import { Component } from '../component';
import { convexParts } from '../geometry/convexParts';
import type { Point } from '../math';
import { apply, type Matrix } from '../matrix';
import { stage } from '../stage';
import { unitsPerMetre } from '../units';
import type { Frames } from './frames';
import { shapeOf } from './owners';
import { RigidBody } from './rigidBody';
import { wake, wakeUnder } from './wake';
import { Watch } from './watch';

let lastId = 0;

/** What others see of a shape, in metres, in its body's space. */
export interface Outline {
  /** x and y in turn, anticlockwise; empty for a circle. */
  points: number[];
  x: number;
  y: number;
  radius: number;
}

/**
 * A solid or sensing part of the `RigidBody` on the same node. Its fields may change at any time and hold from the
 * next world step on. It takes the node's scale when it is built.
 */
export abstract class BodyShape extends Component {
  tag = 0;
  offset: Point = { x: 0, y: 0 };
  density = 10;
  friction = 0.2;
  restitution = 0;
  /** Reports contacts, but nothing bounces off it. */
  sensor = false;

  readonly id = ++lastId;
  fixtures: Fixture[] = [];
  outline?: Outline;
  private readonly form = new Watch();
  private readonly surface = new Watch();
  private seenGroup?: string;
  private due = true;

  get body(): RigidBody | undefined {
    return this.node.get(RigidBody);
  }

  override onEnable(): void {
    this.body?.shapesChanged();
  }
  override onDisable(): void {
    this.body?.shapesChanged();
  }

  /** Builds it anew with the node's present scale, even if no field has changed. */
  apply(): void {
    this.due = true;
  }

  /** The numbers that make its form. */
  protected abstract look(watch: Watch): void;
  protected abstract make(toBody: Matrix): { shapes: Shape[]; outline?: Outline };

  /** Brings the body in line with the fields. */
  follow(body: Body, frames: Frames): void {
    this.form.see(this.offset.x);
    this.form.see(this.offset.y);
    this.form.see(this.density);
    this.look(this.form);
    this.surface.see(this.friction);
    this.surface.see(this.restitution);
    this.surface.see(Number(this.sensor));
    const formed = this.form.changed();
    const surfaced = this.surface.changed();
    const { group } = this.node;
    if (formed || this.due) this.raise(body, frames);
    else if (surfaced) this.resurface(body);
    else if (group !== this.seenGroup) {
      for (const fixture of this.fixtures) fixture.refilter();
      wake(body);
    }
    this.seenGroup = group;
  }

  /** Takes it off its body. */
  leave(body: Body): void {
    wake(body);
    for (const fixture of this.fixtures) body.destroyFixture(fixture);
    this.forget();
  }

  /** Its body is gone. */
  forget(): void {
    this.fixtures = [];
    this.outline = undefined;
    this.due = true;
  }

  /** `point` in metres. */
  holds(point: Point): boolean {
    return this.fixtures.some((fixture) => fixture.testPoint(point));
  }

  private raise(body: Body, frames: Frames): void {
    if (this.fixtures.length) this.leave(body);
    const { shapes, outline } = this.make(frames.bodySpace(this.node));
    const { density, friction, restitution, sensor } = this;
    const def: Omit<FixtureDef, 'shape'> = { density, friction, restitution, isSensor: sensor, userData: this };
    this.fixtures = shapes.map((shape) => {
      const fixture = body.createFixture({ ...def, shape });
      fixture.shouldCollide = meets;
      return fixture;
    });
    this.outline = outline;
    this.due = false;
    wake(body);
    this.wakeUnder();
  }

  /** What sleeps where it has come to must hear of a sensor too. */
  wakeUnder(): void {
    if (this.sensor) for (const fixture of this.fixtures) wakeUnder(fixture);
  }

  /** The library keeps old values in contacts that exist. */
  private resurface(body: Body): void {
    for (const fixture of this.fixtures) {
      fixture.setFriction(this.friction);
      fixture.setRestitution(this.restitution);
      fixture.setSensor(this.sensor);
    }
    for (let edge = body.getContactList(); edge; edge = edge.next) {
      edge.contact.resetFriction();
      edge.contact.resetRestitution();
    }
    wake(body);
    this.wakeUnder();
  }
}

function meets(this: Fixture, that: Fixture): boolean {
  return stage.groups.meet(shapeOf(this).node.group, shapeOf(that).node.group);
}

export class BodyBox extends BodyShape {
  size: { width: number; height: number } = { width: 100, height: 100 };

  protected look(watch: Watch): void {
    watch.see(this.size.width);
    watch.see(this.size.height);
  }
  protected make(toBody: Matrix) {
    const { width, height } = this.size;
    const corners = [
      { x: -width / 2, y: -height / 2 },
      { x: width / 2, y: -height / 2 },
      { x: width / 2, y: height / 2 },
      { x: -width / 2, y: height / 2 },
    ];
    return polygons(corners, this.offset, toBody);
  }
}

export class BodyCircle extends BodyShape {
  radius = 50;

  protected look(watch: Watch): void {
    watch.see(this.radius);
  }
  protected make(toBody: Matrix) {
    const centre = apply(toBody, this.offset);
    const radius = (this.radius * Math.sqrt(toBody.a * toBody.a + toBody.b * toBody.b)) / unitsPerMetre;
    if (!(radius > 0)) return { shapes: [] };
    const x = centre.x / unitsPerMetre;
    const y = centre.y / unitsPerMetre;
    return { shapes: [new CircleShape({ x, y }, radius)], outline: { points: [], x, y, radius } };
  }
}

/** Any simple outline, concave ones too. */
export class BodyPolygon extends BodyShape {
  points: readonly Point[] = [];

  protected look(watch: Watch): void {
    for (const { x, y } of this.points) {
      watch.see(x);
      watch.see(y);
    }
  }
  protected make(toBody: Matrix) {
    return polygons(this.points, this.offset, toBody);
  }
}

function polygons(points: readonly Point[], offset: Point, toBody: Matrix): { shapes: Shape[]; outline?: Outline } {
  const outline = points.map(({ x, y }) => apply(toBody, { x: x + offset.x, y: y + offset.y }));
  const metres = ({ x, y }: Point) => ({ x: x / unitsPerMetre, y: y / unitsPerMetre });
  const shapes = convexParts(outline).flatMap((part) => {
    const corners = part.map(metres);
    const shape = new PolygonShape(corners);
    // Of what is too thin for it, the library makes a box of its own.
    const taken = shape.m_vertices.every(({ x, y }) => corners.some((corner) => corner.x === x && corner.y === y));
    return taken ? [shape] : [];
  });
  if (!shapes.length) return { shapes };
  let area = 0;
  outline.forEach((a, i) => {
    const b = outline[(i + 1) % outline.length];
    area += a.x * b.y - b.x * a.y;
  });
  if (area < 0) outline.reverse();
  const flat = outline.map(metres).flatMap(({ x, y }) => [x, y]);
  return { shapes, outline: { points: flat, x: 0, y: 0, radius: 0 } };
}

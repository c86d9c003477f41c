import { Settings, World } from 'planck';
import type { Component } from '../component';
import { runtime } from '../runtime';
import { unitsPerMetre } from '../units';
import { ContactBook } from './contacts';
import { Frames } from './frames';
import type { BodyJoint } from './joints';
import type { RigidBody } from './rigidBody';

/** What moves with the world step beside the bodies. */
export interface Mover {
  readonly owner: Component;
  readonly live: boolean;
  advance(seconds: number, bodies: readonly RigidBody[]): void;
  destroy(): void;
}

const standards = () => ({
  enabled: true,
  /** Units a second². */
  gravity: { x: 0, y: -320 },
  /** Seconds between two world steps, a multiple of 1/60, and how carefully each is worked out. */
  step: { every: 1 / 60, velocity: 10, position: 10 },
  /** Slower hits, in units a second, do not bounce. */
  bounceFrom: 32,
});

/** The one physics world, and what lives in it. */
class Space {
  world = new World();
  switches = standards();
  bodies: RigidBody[] = [];
  joints: BodyJoint[] = [];
  movers: Mover[] = [];
  private contacts = new ContactBook(this.world);
  private waited = 0;
  private gravity = { x: 0, y: 0 };

  /** A new world with the standard switches. Bodies that are still on the stage move over. */
  restore(): void {
    for (const mover of [...this.movers]) mover.destroy();
    this.switches = standards();
    this.renew();
  }

  /** The library's order of work depends on what its world has held before, so each level gets a new one. */
  private renew(): void {
    for (const body of this.bodies) body.forget();
    this.world = new World();
    this.contacts = new ContactBook(this.world);
    this.gravity = { x: 0, y: 0 };
    this.waited = 0;
  }

  leave(body: RigidBody): void {
    this.bodies.splice(this.bodies.indexOf(body), 1);
    if (!this.bodies.length) this.renew();
  }

  /** Takes over what the game has changed since the last world step. */
  sync(): void {
    const frames = new Frames();
    for (const body of this.bodies) body.follow(frames);
    for (const joint of this.joints) joint.follow(frames);
  }

  /** Bodies that were moved or changed meet others in this world step, not in the next. */
  findContacts(): void {
    (this.world as unknown as { m_newFixture: boolean }).m_newFixture = true;
  }

  /** One step of the stage. */
  advance(): void {
    if (!this.bodies.length && !this.movers.length) return;
    const { enabled, step } = this.switches;
    if (!enabled || this.paused()) {
      for (const body of this.bodies) body.arrive();
      return;
    }
    this.sync();
    const due = ++this.waited >= Math.round(step.every * 60);
    if (due) {
      this.waited = 0;
      this.move();
    }
    const halfway = due && step.every > 0.017;
    const frames = new Frames();
    for (const body of [...this.bodies]) body.lead(frames, halfway);
    if (due) this.contacts.report();
  }

  private move(): void {
    const { world, gravity } = this;
    const { step, bounceFrom } = this.switches;
    const { x, y } = this.switches.gravity;
    if (gravity.x !== x || gravity.y !== y) {
      this.gravity = { x, y };
      world.setGravity({ x: x / unitsPerMetre, y: y / unitsPerMetre });
      for (const { body } of this.bodies) body?.setAwake(true);
    }
    // One threshold for all worlds of the library.
    Settings.velocityThreshold = bounceFrom / unitsPerMetre;
    for (const body of this.bodies) body.drive(step.every);
    world.step(step.every, step.velocity, step.position);
    for (const mover of [...this.movers]) {
      if (mover.owner.on) mover.advance(step.every, this.bodies);
      else mover.destroy();
    }
    for (const body of this.bodies) body.rest();
  }

  /** Half a world can't move: where a level stands still, all of it does. */
  private paused(): boolean {
    if (!runtime.paced) return false;
    return this.bodies.some(({ node }) => node.timePace === 0) || this.movers.some(({ owner }) => owner.timePace === 0);
  }
}

export const space = new Space();

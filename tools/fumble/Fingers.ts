/*
 * Turns a stream of random numbers into touches on the stage. A hand rests, lets `aim` pick a
 * point and passes it to `touch`, handing control back at each yield so that the caller can step
 * the stage between. Hands of one instance draw from the same `random`, so the order in which they
 * are stepped changes what each does.
 */
import { stage } from '../../src/engine';
import { LevelRoot } from '../../src/flow/levels/LevelRoot';
import { root } from '../../src/gui';
import { liveNodes, ownerAt, type Point, pointIn, within } from './screen';

/**
 * Under `yield*` each empty slot still costs one step; a length of 0 costs none.
 */
const idle = (steps: number) => Array<undefined>(steps);

/** Fingers without a plan. All their chance comes from `random`. */
export class Fingers {
  constructor(
    private readonly random: () => number,
    private readonly onTouch: () => void,
  ) {}

  upTo(most: number): number {
    return Math.floor(this.random() * most);
  }
  anywhere(): Point {
    return pointIn(this.random);
  }

  /** Anywhere, or on something that listens. With `boardOnly` no key of a window is met. */
  aim(boardOnly: boolean): Point | undefined {
    const nodes = liveNodes(boardOnly ? LevelRoot.inst.root : stage.root).filter((node) => node.listeners?.length);
    for (let tries = 0; tries < 12; tries++) {
      const node = this.random() < 0.35 ? nodes[this.upTo(nodes.length)] : undefined;
      const point = pointIn(this.random, node?.worldBox());
      const owner = ownerAt(point);
      // A chosen node that is covered at this point fails, and another try follows.
      if ((!node || within(owner, node)) && !(boardOnly && within(owner, root().node))) return point;
    }
    return undefined;
  }

  /** Taps, quick pairs, holds and drags without end, up to `rest` steps apart; each `next()` is one step. */
  *hand(id: number, rest: number, boardOnly: () => boolean): Generator<unknown> {
    for (;;) {
      // At least one step, or a hand that finds no aim could loop without ever yielding.
      yield* idle(1 + this.upTo(this.random() < 0.02 ? 240 : rest));
      const at = this.aim(boardOnly());
      if (!at) continue;
      const sort = this.random();
      yield* this.touch(id, at, sort > 0.6 ? 1 + this.upTo(3) : 0, boardOnly);
      if (sort < 0.15) yield* this.touch(id, at, 0, boardOnly);
    }
  }

  private *touch(id: number, from: Point, legs: number, boardOnly: () => boolean): Generator<unknown> {
    let at = from;
    const finger = stage.finger(id).down(at.x, at.y);
    this.onTouch();
    yield* idle(this.upTo(this.random() < 0.02 ? 90 : 4));
    for (let leg = 0; leg < legs; leg++) {
      const near = pointIn(this.random, { x: at.x - 200, y: at.y - 200, width: 400, height: 400 });
      const to = (this.random() < 0.5 && this.aim(boardOnly())) || near;
      for (let left = 1 + this.upTo(10); left > 0; left--) {
        // Dividing by the steps left ends exactly on `to`: from 0 to 90 in three steps gives 30,
        // 60, 90.
        at = { x: at.x + (to.x - at.x) / left, y: at.y + (to.y - at.y) / left };
        yield finger.move(at.x, at.y);
      }
    }
    if (this.random() < 0.06) finger.cancel();
    else finger.up();
    yield* idle(this.upTo(6));
  }
}

/*
 * Steps the stage and compares, line by line, what colliding nodes hear, then checks the shapes
 * behind those reports. Each `Ear` writes into one shared `log`, which `heard` empties before it
 * runs a change and makes one step. Whole lists are compared, so the order of reports is tested
 * along with their content.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import {
  BoxCollider,
  CircleCollider,
  type Collider,
  Component,
  component,
  type Node,
  node,
  overlaps,
  PolygonCollider,
  stage,
} from '../index';

let log: string[] = [];

/** Writes down what its node hears: "self action other". */
class Ear extends Component {
  onEnter?: (other: Collider) => void;
  onCollisionEnter(other: Collider, self: Collider) {
    log.push(`${self.node.name} meets ${other.node.name}`);
    // Comes after the push, so whatever the handler sets off is logged behind the meeting itself.
    this.onEnter?.(other);
  }
  onCollisionStay(other: Collider, self: Collider) {
    log.push(`${self.node.name} keeps ${other.node.name}`);
  }
  onCollisionExit(other: Collider, self: Collider) {
    log.push(`${self.node.name} leaves ${other.node.name}`);
  }
}

/**
 * Edges lie half a size from x: with 20, a box at 0 spans -10 to 10, so one at 15 overlaps it by 5
 * and one at 50 is clear.
 */
const box = (name: string, x: number, size = 20): Node =>
  node(name, { x }, [component(BoxCollider, { size: { width: size, height: size } }), component(Ear)]);

/** One step; answers what was heard in it. */
function heard(act?: () => void): string[] {
  log = [];
  act?.();
  stage.step();
  return log;
}

beforeEach(() => {
  stage.reset();
  log = [];
});

describe('reports', () => {
  test('two colliders meet, rest and part', () => {
    const [a, b] = [box('a', 0), box('b', 50)];
    stage.root.add(a);
    stage.root.add(b);
    expect(heard()).toEqual([]);
    expect(heard(() => (b.x = 15))).toEqual(['a meets b', 'b meets a']);
    expect(heard()).toEqual(['a keeps b', 'b keeps a']);
    expect(heard(() => (b.x = 50))).toEqual(['a leaves b', 'b leaves a']);
    expect(heard()).toEqual([]);
  });

  test('exits come before enters, and in the order in which the colliders were added', () => {
    for (const each of [box('far', 40), box('a', 0), box('b', 10)]) stage.root.add(each);
    stage.step();
    const [far, a] = stage.root.children;
    const order = heard(() => {
      a.x = 100;
      far.x = 10;
    });
    // far was added first, yet its meeting comes last: a step tells all exits before any enter.
    expect(order).toEqual(['a leaves b', 'b leaves a', 'far meets b', 'b meets far']);
  });

  test.each<[string, (a: Node) => void]>([
    ['hidden', (a) => (a.active = false)],
    ['removed', (a) => a.remove()],
    ['destroyed', (a) => a.destroy()],
    ['without its collider', (a) => a.removeComponent(a.get(BoxCollider)!)],
    ['with its collider disabled', (a) => (a.get(BoxCollider)!.enabled = false)],
  ])('both sides hear the exit inside the call when one is %s', (_how, end) => {
    const [a, b] = [box('a', 0), box('b', 15)];
    stage.root.add(a);
    stage.root.add(b);
    stage.step();
    log = [];
    end(a);
    // Sorted, because which side hears first does not matter here.
    expect([...log].sort()).toEqual(['a leaves b', 'b leaves a']);
    expect(heard()).toEqual([]);
  });

  test('a level that leaves as a whole is silent', () => {
    const level = node('level', {}, [box('a', 0), box('b', 15)]);
    stage.root.add(level);
    stage.step();
    log = [];
    // An exit is told only if the other node is still active in the tree; here both go at once, so
    // neither side hears one.
    level.destroy();
    stage.step();
    expect(log).toEqual([]);
  });

  test('what a handler removes is reported no more', () => {
    for (const each of [box('a', 0), box('b', 10), box('c', 15)]) stage.root.add(each);
    const [a, b] = stage.root.children;
    a.get(Ear)!.onEnter = () => b.destroy();
    // b is destroyed before its own turn to hear of the meeting, so it hears only the exit. The
    // pair of b and c also overlapped in this step, but was not yet noted as touching, so it
    // yields neither enter nor exit.
    expect(heard()).toEqual(['a meets b', 'b leaves a', 'a leaves b', 'a meets c', 'c meets a']);
  });

  test('groups that were parted never meet, and a node does not meet itself', () => {
    stage.groups.apart('cat', 'dog');
    const [a, b, c] = [box('a', 0), box('b', 0), box('c', 0)];
    a.group = 'cat';
    b.group = 'dog';
    a.addComponent(CircleCollider);
    for (const each of [a, b]) stage.root.add(each);
    expect(heard()).toEqual([]);
    stage.root.add(c);
    // Not an exact list: a has a box and a circle, and each of them meets c.
    expect(heard()).toContain('a meets c');
  });

  test('switched off it forgets without exits; on again, the same overlap is new', () => {
    stage.root.add(box('a', 0));
    stage.root.add(box('b', 15));
    stage.step();
    expect(heard(() => (overlaps.enabled = false))).toEqual([]);
    expect(heard(() => (overlaps.enabled = true))).toEqual(['a meets b', 'b meets a']);
    overlaps.enabled = false;
    stage.restoreSystems();
    expect(overlaps.enabled).toBe(true);
  });

  test('what stands still hears nothing and then goes on', () => {
    const level = node('level', {}, [box('a', 0), box('b', 15)]);
    stage.root.add(level);
    stage.step();
    expect(heard(() => (level.timeScale = 0))).toEqual([]);
    // Keeps, not meets: the pair stayed noted while the level stood still.
    expect(heard(() => (level.timeScale = undefined))).toEqual(['a keeps b', 'b keeps a']);
  });
});

describe('shapes', () => {
  test('the world shape is right after every turn, scaled and mirrored too', () => {
    const points = [
      { x: 0, y: 0 },
      { x: 10, y: 0 },
      { x: 0, y: 5 },
    ];
    const flag = node('flag', { x: 100, y: 50, scaleX: -2 }, [
      component(PolygonCollider, { points, offset: { x: 1, y: 0 } }),
    ]);
    stage.root.add(node('level', { y: 7 }, [flag]));
    const collider = flag.get(PolygonCollider)!;
    for (let angle = 0; angle <= 90; angle++) {
      flag.angle = angle;
      const tip = collider.worldShape().points[1];
      const turn = (angle * Math.PI) / 180;
      // The corner at 10 plus the offset 1, scaled by -2, lies 22 to the left: at angle 0 the tip
      // is at (78, 57), at 90 at (100, 35). No step is made in between.
      expect(tip.x).toBeCloseTo(100 - 22 * Math.cos(turn), 9);
      expect(tip.y).toBeCloseTo(57 - 22 * Math.sin(turn), 9);
    }
  });

  // The bay reaches from y -15 to 15 around the ball's centre, so radius 14 fits and 16 touches
  // both arms. The bounding boxes overlap in both cases; only the true outline tells them apart.
  test.each([
    ['a ball in the bay of a C', 14, []],
    ['a ball too big for the bay', 16, ['ball meets C', 'C meets ball']],
  ])('%s', (_what, radius, expected) => {
    const points = [
      [-50, -35],
      [50, -35],
      [50, -15],
      [-30, -15],
      [-30, 15],
      [50, 15],
      [50, 35],
      [-50, 35],
    ].map(([x, y]) => ({ x, y }));
    stage.root.add(node('ball', { x: 10 }, [component(CircleCollider, { radius }), component(Ear)]));
    stage.root.add(node('C', {}, [component(PolygonCollider, { points }), component(Ear)]));
    expect(heard()).toEqual(expected);
  });
});

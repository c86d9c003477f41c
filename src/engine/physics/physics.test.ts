/*
 * Plays small scenes through the stage and checks where bodies end up and which contacts are
 * heard. Each test starts from a reset stage, puts nodes with a body and shapes on it, lets time
 * pass with `stage.step` or `stage.run`, and then reads the nodes, which follow their bodies.
 * Lengths are in stage units, 32 to the metre, node angles in degrees, and one step is 1/60 of a
 * second. `Ear` is the listening end: a component on the same node as a shape, which logs contact
 * calls in the order in which they come.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { Component, component, type Node, node, type Pieces, stage } from '../index';
import {
  BodyBox,
  BodyCircle,
  BodyPolygon,
  type BodyShape,
  type BodyType,
  type Contact,
  DistanceJoint,
  DragJoint,
  physics,
  RevoluteJoint,
  RigidBody,
  RopeJoint,
  WeldJoint,
} from './index';

beforeEach(() => stage.reset());

const body = (type: BodyType, props: object = {}) => component(RigidBody, { type, ...props });
const box = (width: number, height: number, props: object = {}) =>
  component(BodyBox, { size: { width, height }, ...props });
const ball = (radius: number, props: object = {}) => component(BodyCircle, { radius, ...props });

/** Puts a node with a body on the stage. */
function put(x: number, y: number, type: BodyType, pieces: Pieces, props: object = {}): Node {
  // All these nodes have the same name, so the logs of `Ear` tell how many contacts there were,
  // but not with which piece.
  const made = node('piece', { x, y }, [body(type, props), pieces]);
  stage.root.add(made);
  return made;
}
const bodyOf = (from: Node) => from.get(RigidBody)!;

/** Notes what it hears of contacts. */
class Ear extends Component {
  heard: string[] = [];
  onBegin?: (contact: Contact, self: BodyShape, other: BodyShape) => void;
  onBeginContact(contact: Contact, self: BodyShape, other: BodyShape) {
    // Logged before the hook runs, which may destroy the node.
    this.heard.push(`begin ${other.node.name}`);
    this.onBegin?.(contact, self, other);
  }
  onEndContact(_contact: Contact, _self: BodyShape, other: BodyShape) {
    this.heard.push(`end ${other.node.name}`);
  }
}

describe('bodies and nodes', () => {
  test('gravity, mass and blows have the agreed sizes', () => {
    const falling = put(100, 1000, 'dynamic', [ball(20)]);
    const kicked = put(400, 1000, 'dynamic', [ball(20)], { gravityScale: 0 });
    // 20 units are 0.625 m, and 10 · π · 0.625² = 12.27. A blow of 100 then gives 100 / 12.27 =
    // 8.15 metres a second, or 261 units.
    expect(bodyOf(kicked).mass).toBeCloseTo(12.27, 2);
    bodyOf(kicked).impulse({ x: 100, y: 0 });
    expect(bodyOf(kicked).velocity.x).toBeCloseTo(3200 / 12.27, 0);
    stage.run(1.25);
    // A pull of 320 units per second squared gives ½ · 320 · 1.25² = 250; adding it up in steps of
    // 1/60 s makes it about 253.
    expect(1000 - falling.y).toBeGreaterThan(245);
    expect(1000 - falling.y).toBeLessThan(256);
  });

  test('a moving parent carries a static body, not a dynamic one', () => {
    const swing = node('swing', { x: 300, y: 600 }, [
      node('loose', { x: 50, y: 0 }, [body('dynamic'), ball(10)]),
      node('fixed', { x: 50, y: 200 }, [body('static'), box(40, 10)]),
    ]);
    stage.root.add(swing);
    const [loose, fixed] = swing.children;
    stage.step();
    for (let i = 1; i <= 30; i++) {
      swing.x = 300 + 100 * Math.sin(i / 5);
      swing.angle = 20 * Math.sin(i / 7);
      stage.step();
      // The parent shifts and turns as it goes, so the loose node's place within it has to change
      // for its place in the world to stay at 300 + 50.
      expect(loose.worldPlace.x).toBeCloseTo(350, 6);
    }
    expect(loose.worldPlace.y).toBeLessThan(570);
    expect(physics.at(fixed.worldPlace)?.node).toBe(fixed);
    expect(physics.at({ x: 350, y: 800 })).toBeUndefined();
  });

  test('code moves a body: it goes there, awake, with its velocity, and keeps exact numbers', () => {
    const piece = put(100, 500, 'dynamic', [box(20, 20)], { gravityScale: 0 });
    piece.angle = 450;
    stage.run(1);
    expect(bodyOf(piece).awake).toBe(false);
    expect([piece.x, piece.y, piece.angle]).toEqual([100, 500, 450]);
    bodyOf(piece).velocity = { x: 60, y: 0 };
    piece.y = 700;
    stage.step();
    // 60 units a second move it by 1 in a step. The angle stays 450 and does not come back as 90.
    expect([piece.x, piece.y, piece.angle]).toEqual([101, 700, 450]);
  });

  test('an animated body pushes, a node that turns round does not turn its body', () => {
    const pusher = put(100, 500, 'animated', [box(20, 20)]);
    const pushed = put(130, 500, 'dynamic', [box(20, 20)], { gravityScale: 0 });
    pusher.scaleX = -1;
    for (let i = 0; i < 60; i++) {
      pusher.x++;
      stage.step();
    }
    expect(pusher.x).toBe(160);
    // Both boxes are 20 wide, so the pushed one should be 20 ahead, at 180; 2 units of overlap are
    // allowed.
    expect(pushed.x).toBeGreaterThan(178);
    expect(Math.abs(pushed.y - 500)).toBeLessThan(1);
  });

  test('a kinematic body may turn by itself, and still goes where its node is put', () => {
    const gear = put(100, 500, 'kinematic', [box(100, 10)], { angularVelocity: 90 });
    stage.run(1);
    expect(gear.angle).toBeCloseTo(90, 6);
    gear.x = 300;
    stage.run(1);
    expect(gear.x).toBeCloseTo(300, 9);
    expect(gear.angle).toBeCloseTo(180, 6);
    // At 180° the bar lies flat again and reaches from 250 to 350, so this point shows that the
    // shape has moved and not just the node.
    expect(physics.at({ x: 345, y: 500 })?.node).toBe(gear);
  });

  test('out of the world the node stays, and the body comes back where the node is', () => {
    const piece = put(100, 500, 'dynamic', [box(20, 20)]);
    stage.run(0.2);
    bodyOf(piece).simulated = false;
    const { y } = piece;
    stage.run(0.5);
    expect(piece.y).toBe(y);
    expect(physics.at({ x: 100, y })).toBeUndefined();
    // Moved while its body is out of the world: the fall must go on from here, not from the old x.
    piece.x = 300;
    bodyOf(piece).simulated = true;
    stage.run(0.2);
    expect(piece.x).toBe(300);
    expect(piece.y).toBeLessThan(y);
  });

  test('a ray finds the nearest shape and ignores the one around its start', () => {
    const hand = put(100, 100, 'dynamic', [component(BodyPolygon, { points: letterC })], { gravityScale: 0 });
    const near = put(400, 100, 'static', [box(40, 40)]);
    put(600, 100, 'static', [box(40, 40)]);
    // The start lies in the back wall of the C, which covers x 50 to 70, so that shape does not
    // count. The left side of the next box is at 400 − 20 = 380.
    const hit = physics.ray({ x: 55, y: 100 }, { x: 700, y: 100 });
    expect(hit?.shape.node).toBe(near);
    expect(hit?.point.x).toBeCloseTo(380, 6);
    expect(hit?.normal.x).toBeCloseTo(-1, 6);
    expect(physics.ray({ x: 0, y: 100 }, { x: 700, y: 100 })?.shape.node).toBe(hand);
  });
});

/** A "C", 100 wide and high, open to the right, its walls 20 thick. */
const letterC = [
  { x: -50, y: -50 },
  { x: 50, y: -50 },
  { x: 50, y: -30 },
  { x: -30, y: -30 },
  { x: -30, y: 30 },
  { x: 50, y: 30 },
  { x: 50, y: 50 },
  { x: -50, y: 50 },
];

describe('changes in play', () => {
  test('a sleeping block slides when its friction goes, falls when its floor goes, rises when it gets lighter than air', () => {
    // Friction 1 holds a block on a slope of up to 45°, whose tangent is 1; at 15° the tangent is
    // only 0.27.
    const slope = put(200, 400, 'static', [box(300, 20, { friction: 1 })]);
    slope.angle = 15;
    const slider = put(200, 421, 'dynamic', [box(20, 20, { friction: 1 })]);
    slider.angle = 15;
    const floor = put(500, 400, 'static', [box(100, 20)]);
    const faller = put(500, 421, 'dynamic', [box(20, 20)]);
    put(650, 400, 'static', [box(100, 20)]);
    const riser = put(650, 421, 'dynamic', [box(20, 20)]);
    stage.run(3);
    const pieces = [slider, faller, riser];
    // All must sleep here, or the rest would not show that each change wakes its piece.
    expect(pieces.map((piece) => bodyOf(piece).awake)).toEqual([false, false, false]);
    const before = pieces.map(({ x, y }) => ({ x, y }));
    slider.get(BodyBox)!.friction = 0;
    floor.x = 1500;
    bodyOf(riser).gravityScale = -1;
    stage.run(0.5);
    expect(before[0].x - slider.x).toBeGreaterThan(5);
    expect(before[1].y - faller.y).toBeGreaterThan(20);
    expect(riser.y - before[2].y).toBeGreaterThan(20);
  });

  test('sizes and groups change in place, without a word about contacts', () => {
    const floor = put(300, 100, 'static', [box(400, 20), component(Ear)], { reportsContacts: true });
    const crate = put(300, 130, 'dynamic', [box(40, 40)]);
    stage.run(1);
    const ear = floor.get(Ear)!;
    expect(ear.heard).toEqual(['begin piece']);
    // Written into the size object itself, with no new object assigned; the change has to be
    // noticed all the same.
    crate.get(BodyBox)!.size.height = 60;
    stage.run(1);
    expect(crate.y).toBeCloseTo(140, 0);
    expect(ear.heard).toEqual(['begin piece']);
    stage.groups.apart('ghost', 'ground');
    floor.group = 'ground';
    crate.group = 'ghost';
    stage.run(1);
    expect(crate.y).toBeLessThan(50);
    expect(ear.heard).toEqual(['begin piece', 'end piece']);
  });

  test('a sensor that is put over a sleeping piece reports it', () => {
    put(300, 100, 'static', [box(400, 20)]);
    const sleeper = put(300, 130, 'dynamic', [box(40, 40)]);
    const zone = put(900, 130, 'static', [box(40, 40, { sensor: true }), component(Ear)], { reportsContacts: true });
    stage.run(2);
    expect(bodyOf(sleeper).awake).toBe(false);
    zone.x = 310;
    // One step is enough. The zone's lower edge also meets the floor's top at 110, but two static
    // bodies make no contact, so the log has one entry.
    stage.step();
    expect(zone.get(Ear)!.heard).toEqual(['begin piece']);
  });

  test('bad outlines make no shape, a concave one holds a ball in its bay with one contact', () => {
    const flat = [
      { x: 0, y: 0 },
      { x: 50, y: 0 },
      { x: 100, y: 0 },
    ];
    const sliver = [
      { x: 0, y: 0 },
      { x: 100, y: 0 },
      { x: 100, y: 0.01 },
    ];
    const thin = [
      { x: 0, y: 0 },
      { x: 1000, y: 0 },
      { x: 1000, y: 0.01 },
      { x: 0, y: 0.01 },
    ];
    for (const points of [flat, sliver, thin]) {
      const bad = put(100, 100, 'static', [component(BodyPolygon, { points })]);
      expect(physics.at({ x: 110, y: 105 })).toBeUndefined();
      bad.destroy();
    }
    put(300, 300, 'static', [component(BodyPolygon, { points: letterC }), component(Ear)], { reportsContacts: true });
    const inner = put(295, 295, 'dynamic', [ball(20)]);
    stage.run(2);
    // The lower arm of the C has its top at 300 − 30 = 270, and the ball's radius adds 20. The
    // library's polygons are convex, so a C takes several of them, yet the ball must meet it as
    // one shape, with one begin.
    expect(inner.y).toBeCloseTo(290, 0);
    expect(stage.root.first(Ear)!.heard).toEqual(['begin piece']);
  });
});

describe('contacts', () => {
  test('a handler may destroy both bodies, switch physics off and add a node', () => {
    const floor = put(300, 100, 'static', [box(400, 20), component(Ear)], { reportsContacts: true });
    const first = put(200, 130, 'dynamic', [ball(10), component(Ear)]);
    const second = put(400, 130, 'dynamic', [ball(10), component(Ear)]);
    const ears = [floor, first, second].map((each) => each.get(Ear)!);
    // Both balls start 10 above the floor and would land in the same step. The first contact
    // destroys the floor and its ball, so the second contact must not be heard any more, nor that
    // ball's own ear be called.
    ears[0].onBegin = (_contact, _self, other) => {
      physics.enabled = false;
      floor.destroy();
      other.node.destroy();
      put(300, 500, 'dynamic', [ball(10)]);
    };
    stage.run(1);
    expect(ears.map(({ heard }) => heard)).toEqual([['begin piece'], [], []]);
    // Added within the handler with physics switched off, so it hangs at 500 until physics is on
    // again.
    const late = stage.root.children.at(-1)!;
    expect(late.y).toBe(500);
    physics.enabled = true;
    stage.run(1);
    expect(late.y).toBeLessThan(400);
    expect(ears.map(({ heard }) => heard.length)).toEqual([1, 0, 0]);
  });

  test('the side that stays hears the end, a level that leaves is silent', () => {
    const level = node('level');
    stage.root.add(level);
    const floor = put(300, 100, 'static', [box(400, 20), component(Ear)], { reportsContacts: true });
    // Only the floor asks for reports, and that is enough for the bead's ear to be called as well.
    const bead = put(300, 120, 'dynamic', [ball(10), component(Ear)]);
    level.add(floor);
    level.add(bead);
    stage.run(0.5);
    bead.active = false;
    stage.step();
    expect(floor.get(Ear)!.heard).toEqual(['begin piece', 'end piece']);
    expect(bead.get(Ear)!.heard).toEqual(['begin piece']);
    bead.active = true;
    stage.run(0.5);
    const ears = [floor.get(Ear)!, bead.get(Ear)!];
    // The bead has landed anew, so there is an open contact, which the removal of the level ends
    // without a call.
    const before = ears.map(({ heard }) => heard.length);
    level.remove();
    stage.run(0.1);
    expect(ears.map(({ heard }) => heard.length)).toEqual(before);
  });

  test('one pair is let through, others collide', () => {
    class Ghost extends Component {
      onPreSolve(contact: Contact, _self: BodyShape, other: BodyShape) {
        if (other.tag === 7) contact.enabled = false;
      }
    }
    put(300, 100, 'static', [box(400, 20), component(Ghost)]);
    const through = put(200, 200, 'dynamic', [ball(10, { tag: 7 })]);
    const stopped = put(400, 200, 'dynamic', [ball(10)]);
    stage.run(2);
    expect(through.y).toBeLessThan(0);
    expect(stopped.y).toBeCloseTo(120, 0);
  });

  test('slow walkers never stop and never leave', () => {
    // The walkers move at 20 units a second, 0.625 m, below the 1 m a second under which Box2D by
    // itself lets a hit die instead of bouncing; hence the lower limit here.
    physics.bounceFrom = 3;
    for (const [x, y, width, height] of [
      [200, 10, 400, 20],
      [200, 390, 400, 20],
      [10, 200, 20, 400],
      [390, 200, 20, 400],
    ])
      put(x, y, 'static', [box(width, height, { friction: 0, restitution: 1 })]);
    const walkers = [0, 1, 2, 3].map((i) => {
      // Four different directions; the smallest part of a starting velocity along an axis is 20 ·
      // sin 0.4 = 7.8, well above 3.
      const angle = 0.4 + i * 1.7;
      const velocity = { x: 20 * Math.cos(angle), y: 20 * Math.sin(angle) };
      const shape = ball(20, { friction: 0, restitution: 1 });
      return put(100 + 60 * i, 120 + 50 * i, 'dynamic', [shape], { gravityScale: 0, velocity, fixedRotation: true });
    });
    stage.run(60);
    for (const walker of walkers) {
      const { x, y } = bodyOf(walker).velocity;
      expect(Math.hypot(x, y)).toBeGreaterThan(3);
      // The room is open from 20 to 380, so the centre of a walker keeps within 200 ± 160; 2 units
      // are left for overlap.
      expect(Math.max(Math.abs(walker.x - 200), Math.abs(walker.y - 200))).toBeLessThan(162);
    }
  });
});

describe('joints', () => {
  const free = { gravityScale: 0 };

  test('a weld is tied to another body in play', () => {
    const first = put(100, 500, 'static', [box(20, 20)]);
    const second = put(300, 500, 'static', [box(20, 20)]);
    const load = put(100, 450, 'dynamic', [box(20, 20)]);
    const weld = load.addComponent(WeldJoint, { other: bodyOf(first), anchor: { x: 0, y: 50 } });
    stage.run(1);
    expect(load.y).toBeCloseTo(450, 0);
    // Moved first, so that the weld's anchor, 50 above the load, is at the middle of the second
    // block when the weld changes over.
    load.x = 300;
    weld.other = bodyOf(second);
    stage.run(1);
    expect(load.x).toBeCloseTo(300, 0);
    expect(load.y).toBeCloseTo(450, 0);
    first.destroy();
    second.destroy();
    stage.run(0.5);
    // Half a second of free fall is ½ · 320 · 0.5² = 40, from 450 to about 410.
    expect(load.y).toBeLessThan(420);
  });

  test('a rope holds its load until a segment in the middle is removed', () => {
    let above = put(300, 900, 'static', [ball(5)]);
    const parts = [above];
    for (let i = 1; i <= 7; i++) {
      const part = put(300, 900 - 20 * i, 'dynamic', [ball(i < 7 ? 5 : 20)]);
      part.addComponent(RopeJoint, { other: bodyOf(above), maxLength: 20 });
      parts.push(part);
      above = part;
    }
    stage.run(2);
    expect(above.y).toBeGreaterThan(730);
    const { y } = above;
    // The ropes tied to this part have to go with it, so that the load falls from the next step
    // on.
    parts[4].destroy();
    stage.step();
    expect(above.y).toBeLessThan(y);
    stage.run(0.5);
    expect(above.y).toBeLessThan(y - 25);
  });

  test('a board on two pins lies still; on one it swings', () => {
    const wall = put(300, 500, 'static', [ball(5)]);
    const board = put(300, 500, 'dynamic', [box(200, 20, { friction: 0 })]);
    const pins = [-80, 80].map((x) =>
      board.addComponent(RevoluteJoint, { other: bodyOf(wall), anchor: { x, y: 0 }, otherAnchor: { x, y: 0 } }),
    );
    stage.run(1);
    expect(Math.abs(board.angle)).toBeLessThan(0.5);
    board.removeComponent(pins[1]);
    stage.run(0.5);
    // The pin on the right is gone, so that end drops, which is a negative angle; the left pin
    // stays at 300 − 80 = 220.
    expect(board.angle).toBeLessThan(-15);
    const { x, y } = board.toWorld({ x: -80, y: 0 });
    expect(Math.hypot(x - 220, y - 500)).toBeLessThan(1);
  });

  test('a spring keeps its length, a dragged body follows the finger and is let go', () => {
    const post = put(100, 500, 'static', [ball(5)]);
    const spring = put(180, 500, 'dynamic', [ball(10)], free);
    spring.addComponent(DistanceJoint, { other: bodyOf(post), length: 120 });
    const piece = put(400, 500, 'dynamic', [box(40, 40)], free);
    // The first target is 10 to the right of the piece's middle and fixes the grip there; later
    // targets pull that point, not the middle.
    const drag = piece.addComponent(DragJoint, { target: { x: 410, y: 500 } });
    drag.maxForce = 1000 * bodyOf(piece).mass;
    drag.target = { x: 510, y: 600 };
    stage.run(3);
    expect(spring.x).toBeCloseTo(220, 0);
    const grip = piece.toWorld({ x: 10, y: 0 });
    expect(Math.hypot(grip.x - 510, grip.y - 600)).toBeLessThan(1);
    drag.target = undefined;
    bodyOf(piece).velocity = { x: 60, y: 0 };
    const { x } = piece;
    stage.run(1);
    // Let go, it keeps its 60 units a second; a hold still in force would draw it back.
    expect(piece.x).toBeCloseTo(x + 60, 0);
  });
});

describe('time', () => {
  test('a rope level moves the world in every second step, shown halfway first; the next level has the standards', () => {
    physics.step = { every: 1 / 30, velocity: 8, position: 8 };
    const piece = put(100, 500, 'dynamic', [ball(10)], { gravityScale: 0, velocity: { x: 60, y: 0 } });
    const seen = [0, 1, 2, 3].map(() => {
      stage.step();
      return [piece.x, piece.x + (piece.behind?.x ?? 0)];
    });
    // The first number is the node's place, the second the place as shown. A physics step of 1/30
    // s covers 2 units and comes with the second stage step, which shows it halfway, at 101; the
    // third shows it whole.
    expect(seen).toEqual([
      [100, 100],
      [102, 101],
      [102, 102],
      [104, 103],
    ]);
    piece.destroy();
    stage.restoreSystems();
    expect(physics.step).toEqual({ every: 1 / 60, velocity: 10, position: 10 });
    const next = put(100, 500, 'dynamic', [ball(10)], { gravityScale: 0, velocity: { x: 60, y: 0 } });
    stage.step();
    expect(next.x).toBe(101);
  });

  test('a level that stands still takes no physics step, and goes on afterwards', () => {
    const level = node('level', {}, [node('ball', { x: 100, y: 500 }, [body('dynamic'), ball(10)])]);
    stage.root.add(level);
    stage.run(0.2);
    const [piece] = level.children;
    const { y } = piece;
    level.timeScale = 0;
    stage.run(1);
    expect(piece.y).toBe(y);
    level.timeScale = undefined;
    stage.run(0.2);
    // From rest it would fall about 7 units in 0.2 s, so more than 10 shows that the ball has kept
    // its speed from before the halt.
    expect(piece.y).toBeLessThan(y - 10);
  });

  test('the same level ends the same, to the last bit', () => {
    const play = () => {
      // Seeded anew for each play, so the same places and angles are drawn in the same order.
      stage.seed(5);
      const level = node('level');
      stage.root.add(level);
      level.add(node('floor', { x: 300, y: 50, angle: 3 }, [body('static'), box(700, 20)]));
      for (let i = 0; i < 40; i++) {
        const place = { x: 150 + 300 * stage.random(), y: 150 + 25 * i, angle: 90 * stage.random() };
        const shape = i % 3 ? box(30, 20) : ball(12, { restitution: 0.4 });
        level.add(node(`piece${i}`, place, [body('dynamic'), shape]));
      }
      stage.run(5);
      const end = level.children.flatMap(({ x, y, angle }) => [x, y, angle]);
      // The stage is not reset between the plays, so the first level has to be gone before the
      // second begins.
      level.destroy();
      return end;
    };
    const first = play();
    expect(play()).toEqual(first);
  });
});

/*
 * Checks how drops of liquid behave in a stepped stage, and where the liquid in a tilted cup
 * stands. Before each test the stage is emptied and gets one owner node with a liquid whose drops
 * have a radius of 0.25 m, or 8 stage units. Drops are added in metres, while nodes, walls and
 * expected places are in units, 32 to the metre. The drop tests build a tank, add drops, step the
 * stage and read back places or contacts; the cup tests need no steps, since they check calculated
 * surfaces.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { Component, CupLiquid, component, node, stage, surfaceOf } from '../../index';
import { BodyBox, BodyCircle, type Drops, physics, RigidBody } from '../index';

class Spout extends Component {}

const radius = 0.25;
let owner: Spout;
let water: Drops;

beforeEach(() => {
  stage.reset();
  stage.root.add(node('spout', {}, [component(Spout)]));
  owner = stage.root.first(Spout)!;
  water = physics.liquid({ owner, radius });
});

const wall = (x: number, y: number, width: number, height: number) => {
  const made = node('wall', { x, y }, [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { size: { width, height } }),
  ]);
  stage.root.add(made);
  return made;
};
/** A closed tank with these inner sides. */
const tank = (left: number, right: number, low: number, high: number) => {
  const [x, y, width, height] = [(left + right) / 2, (low + high) / 2, right - left, high - low];
  // Floor and ceiling reach 20 units past each side, so they cover the ends of the side walls and
  // the corners stay shut.
  wall(x, low - 10, width + 40, 20);
  wall(x, high + 10, width + 40, 20);
  wall(left - 10, y, 20, height);
  wall(right + 10, y, 20, height);
};
const places = () => Array.from(water.x.subarray(0, water.count), (x, i) => ({ x: x * 32, y: water.y[i] * 32 }));

describe('drops', () => {
  test('each is one, with an id of its own; the oldest goes when there are too many', () => {
    const ids = Array.from({ length: 30 }, (_, i) => water.add({ x: 5 + i * 0.5, y: 10 }));
    for (const id of ids.slice(5, 15)) water.remove(id);
    // This drop is gone already; a second removal must take no other, or the count below would be
    // 29.
    water.remove(ids[5]);
    for (let i = 0; i < 10; i++) ids.push(water.add({ x: 5 + i * 0.5, y: 12 }));
    expect(water.count).toBe(30);
    expect(new Set(ids).size).toBe(40);
    expect(Array.from(water.id.subarray(0, 30))).toEqual(ids.filter((_, i) => i < 5 || i >= 15));
    // 30 + 371 is one more than the 400 that are kept, so just ids[0] has to go.
    for (let i = 0; i < 371; i++) water.add({ x: 5, y: 10 });
    expect(water.count).toBe(400);
    expect(water.id[0]).toBe(ids[1]);
    const few = physics.liquid({ owner, radius, maxCount: 2 });
    // With room for two, the third drop gets 0 in place of an id.
    expect([1, 2, 3].map(() => few.add({ x: 1, y: 1 }))).toEqual([1, 2, 0]);
  });

  test('born at one point they lie flat soon, and take the room that levels count on', () => {
    tank(100, 260, 50, 400);
    for (let i = 0; i < 30; i++) water.add({ x: 180 / 32, y: 200 / 32 });
    stage.run(5);
    const all = places();
    const heights = all.map(({ y }) => y);
    expect(Math.min(...heights)).toBeGreaterThan(55);
    // 30 drops take 30 · 2.2 · 8² = 4224 square units: a layer of 26 over a width of 160.
    expect(Math.max(...heights)).toBeLessThan(85);
    expect(Math.min(...all.map(({ x }) => x))).toBeLessThan(115);
    expect(Math.max(...all.map(({ x }) => x))).toBeGreaterThan(245);
  });

  test('a pin that is swept through a closed tank shoves none through its walls', () => {
    tank(100, 400, 100, 400);
    for (let i = 0; i < 300; i++) water.add({ x: (115 + (i % 18) * 15) / 32, y: (115 + Math.floor(i / 18) * 15) / 32 });
    const pin = wall(0, 200, 300, 12);
    stage.run(2);
    for (let round = 0; round < 6; round++)
      for (let i = 0; i < 12; i++) {
        if (round % 2) pin.x -= 50;
        else pin.x += 50;
        if (round > 3) pin.y += round === 4 ? 15 : -15;
        // By the end of this round the pin has turned by 120°, so the last two rounds sweep it
        // slantwise.
        if (round === 3) pin.angle += 10;
        stage.step();
        // Negated as a whole, so that a place that is not a number counts as out too.
        const out = places().filter(({ x, y }) => !(x > 100 && x < 400 && y > 100 && y < 400));
        expect(out).toEqual([]);
      }
    expect(water.count).toBe(300);
  });

  test('contacts name each drop and shape once, sensors too, and drops of different kinds in both orders', () => {
    tank(100, 140, 50, 400);
    const sensor = node('sensor', { x: 120, y: 60 }, [
      component(RigidBody, { type: 'static' }),
      component(BodyCircle, { radius: 40, sensor: true }),
    ]);
    stage.root.add(sensor);
    const [a, b, c] = [1, 1, 2].map((kind, i) => water.add({ x: 120 / 32, y: (70 + 16 * i) / 32 }, kind));
    stage.run(2);
    const inSensor = water.bodyContacts.filter(({ shape }) => shape.node === sensor).map(({ id }) => id);
    expect(inSensor).toEqual([a, b, c]);
    // They have sunk through it, and don't lie on it.
    expect(Math.max(...places().map(({ y }) => y))).toBeLessThan(90);
    const mixed = water.particleContacts.map(({ first, second }) => `${first} ${second}`);
    expect(mixed.length).toBeGreaterThan(0);
    for (const pair of mixed) expect(mixed).toContain(pair.split(' ').reverse().join(' '));
    // Drops a and b are of one kind, so a contact between them is not reported; each pair has c in
    // it.
    expect(mixed.every((pair) => pair.includes(String(c)))).toBe(true);
    water.setKind(c, 1);
    stage.step();
    expect(water.particleContacts).toEqual([]);
  });

  test('it goes with its owner', () => {
    water.add({ x: 5, y: 10 });
    owner.node.active = false;
    stage.step();
    expect([water.live, water.count, water.add({ x: 5, y: 10 })]).toEqual([false, 0, 0]);
  });
});

describe('liquid in a cup', () => {
  test.each([
    [0.25, 0, -50],
    [0.8, 0, 60],
    // At the critical angle the surface reaches the rim: for a cup of ratio 2, atan(2 · 2 · (1 − 0.8)).
    [0.8, (Math.atan(0.8) * 180) / Math.PI, 100 * Math.cos(Math.atan(0.8)) - 50 * Math.sin(Math.atan(0.8))],
    [0.25, (Math.atan(4) * 180) / Math.PI, 100 * Math.cos(Math.atan(4)) - 50 * Math.sin(Math.atan(4))],
  ])('a share of %d, tilted by %d°, reaches up to %d', (share, tilt, level) => {
    // Levels count from the cup's middle: upright, 0.25 of 200 above the bottom at −100 gives −50.
    // For that share the critical surface meets the bottom instead of the far side: a wedge 200
    // high and 200 / 4 = 50 wide holds 5000 of 20000, hence atan(4).
    expect(surfaceOf(100, 200, tilt, share)).toBeCloseTo(level, 2);
  });

  test('each layer lies on the one below', () => {
    const layers = [0.2, 0.2, 0.2].map((height) => ({ color: '#000000', light: '#FFFFFF', height }) as const);
    const cup = node('cup', { size: [100, 200] }, [component(CupLiquid, { layers })]);
    const [a, b, c] = cup.get(CupLiquid)!.surfaces().map(Math.round);
    expect([a, b, c]).toEqual([-60, -20, 20]);
  });
});

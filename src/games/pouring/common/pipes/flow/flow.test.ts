/*
 * Builds small networks out of port data, lets a Bench run them until no liquid is moving, and
 * checks which ports are left spraying and with what. The port objects are the keys by which the
 * bench finds its ports, so each test holds on to the very objects it put into its groups. An
 * `undefined` in an expected list stands for a shut port. The last test goes past the hoses and
 * hands its transitions straight to the manager.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Point } from '../../../../../engine';
import type { Spot } from '../../../../../kits/replay/solution';
import type { GroupData, PortData } from '../boards';
import { Bench, pointsOf } from '../makers/Bench';
import { LiquidType } from '../PLCDef';
import { PLCPipeLine } from './PLCPipeLine';
import { PLCUtil } from './PLCUtil';

/**
 * The manager compares these as numbers, so their order in the enum decides which liquid pushes
 * back which.
 */
const { shui, bin, du, huo } = LiquidType;
const source = (liquid: LiquidType): PortData => ({ is: 'source', at: [0, 700], liquid });
const converter = (liquid: LiquidType): PortData => ({ is: 'converter', at: [0, 100], liquid });
const head = (): PortData => ({ is: 'head', at: [0, 0], facing: -90, reach: 500 });
const mouth = (): PortData => ({ is: 'mouth', at: [0, 350], facing: 90 });
const end = (state = shui): PortData => ({ is: 'end', at: [0, -300], state });

/** Straight pipes; one without its second port is a spill. */
function group(...pipes: [PortData, PortData?][]): GroupData {
  // The set gives a port shared by two pipes one index: [inlet, gear] and [gear, second] become
  // the ends [0, 1] and [1, 2].
  const ports = [...new Set(pipes.flat())] as PortData[];
  const lines = pipes.map(([from, to]) => {
    const far: Spot = to?.at ?? [300, 0];
    // A missing `to` is not found and gives -1, which equals `noPort`. Each control point lies on
    // its own end, which keeps the curve straight.
    return { ends: [ports.indexOf(from), ports.indexOf(to!)] as const, vertices: [from.at, from.at, far, far] };
  });
  return { ports, lines };
}

function benchOf(...groups: GroupData[]) {
  const bench = new Bench(groups);
  bench.settle();
  return {
    bench,
    move(from: PortData, to?: PortData) {
      bench.move(from, to);
      bench.settle();
    },
    /** What comes out of each port. */
    out: (...ports: PortData[]) =>
      ports.map((data) => bench.ports.get(data)!).map((port) => (port.isOpen ? port.currentLiquidType : undefined)),
  };
}

// The manager logs every connection, which would drown the test report.
beforeEach(() => {
  for (const output of ['log', 'error'] as const) vi.spyOn(console, output).mockImplementation(() => {});
});

test('liquid takes its time, and a pipe run backwards is the same curve', () => {
  // The pipe falls from 700 to 350, so 350 units have to take one second, give or take 0.05.
  expect(new Bench([group([source(shui), mouth()])]).settle()).toBeCloseTo(1, 1);
  // Three points, because only an inner one has its two controls swapped when the line is turned.
  const line = new PLCPipeLine(
    3,
    1,
    pointsOf([
      [0, 0],
      [0, 40],
      [90, 100],
      [30, 80],
      [0, 220],
      [20, 170],
    ]),
  );
  const [there, back]: Point[][] = [[], []];
  PLCUtil.getLinePoints(5, line.points, there);
  PLCUtil.getLinePoints(5, line.from(1).points, back);
  // The turned line is sampled from its other end, hence the reversal; rounding differs between
  // the two directions.
  expect(back.reverse()).toEqual(there.map(({ x, y }) => ({ x: expect.closeTo(x), y: expect.closeTo(y) })));
});

test('a chain is fed through a converter, dries when its first hose is pulled, and fills again', () => {
  const [first, inlet, gear, second, last, tub] = [head(), mouth(), converter(bin), head(), mouth(), end(huo)];
  const { move, out } = benchOf(group([source(du), first]), group([inlet, gear], [gear, second]), group([last, tub]));
  move(second, last);
  move(first, inlet);
  // Both heads are shut because a port that gives its liquid across a connection is closed.
  // Pulling the first one reopens it with du and stops all that it fed.
  expect(out(first, second, tub)).toEqual([undefined, undefined, bin]);
  move(first);
  expect(out(first, second, tub)).toEqual([du, undefined, undefined]);
  move(first, inlet);
  move(second);
  expect(out(first, second, tub)).toEqual([undefined, bin, undefined]);
});

test.each([
  ['a stronger hose pushes a well back', huo, shui, [undefined, undefined, huo]],
  ['equal liquids hold each other', shui, shui, [shui, shui, undefined]],
  ['a stronger well runs up the hose', shui, huo, [undefined, undefined, undefined]],
])('%s, and both flow again when they are parted', (_, inHose, inWell, joined) => {
  const [hose, well, tub] = [head(), mouth(), end()];
  // The well's mouth ends the source's pipe and begins the tub's, so it sprays until something is
  // plugged in.
  const { move, out } = benchOf(group([source(inHose), hose]), group([well, tub], [source(inWell), well]));
  move(hose, well);
  expect(out(hose, well, tub)).toEqual(joined);
  move(hose);
  expect(out(hose, well, tub)).toEqual([inHose, inWell, undefined]);
});

test('nothing crosses against a source that drives something stronger further on', () => {
  // The tank feeds the well and, through the gear, a stronger liquid. Plugging in bin therefore
  // finds huo among what the tank drives and is refused. The connection stays recorded, the only
  // bin is that in the hose's own pipe, and the hose is shut since the giver closes before the way
  // is checked.
  const [hose, well, tank, gear, far] = [head(), mouth(), source(shui), converter(huo), mouth()];
  const { move, out, bench } = benchOf(group([source(bin), hose]), group([tank, gear], [gear, far], [tank, well]));
  move(hose, well);
  expect(bench.mgr.curConncet).toHaveLength(1);
  expect(bench.mgr.findTransitions(({ liqudType }) => liqudType === bin)).toHaveLength(1);
  expect(out(hose)).toEqual([undefined]);
});

test('a hose that is pulled out in the very step of its plugging sprays again', () => {
  const [hose, inlet] = [head(), mouth()];
  const { bench, move, out } = benchOf(group([source(shui), hose]), group([inlet, end()]));
  // Calls the bench directly: the wrapped `move` would settle first, and the crossing would be
  // over before the hose is pulled.
  bench.move(hose, inlet);
  move(hose);
  expect(out(hose)).toEqual([shui]);
});

test('a converter at the entrance converts, and a spill ends at the port that it left', () => {
  const [hose, gear, tub, spilling] = [head(), converter(bin), end(huo), end()];
  const { move, out } = benchOf(group([source(shui), hose]), group([gear, tub]), group([spilling]));
  move(hose, gear);
  expect(out(tub)).toEqual([bin]);
  move(hose, spilling);
  expect(out(tub, spilling)).toEqual([undefined, shui]);
});

test('the search along a ring of pipes ends', () => {
  const { bench } = benchOf(group([mouth(), head()]), group([mouth(), head()]));
  // Each round adds a group's own pipe and the link to the other group, 3 - id turning 1 into 2
  // and 2 into 1. The search stops on meeting a port already in its chain, so it finds the four
  // transitions once each.
  for (const id of [1, 2]) {
    bench.mgr.addTransitionInfo(0, id, 1, id, shui, 0);
    bench.mgr.addTransitionInfo(1, id, 0, 3 - id, shui, 1);
  }
  expect(bench.mgr.findLinksTransition(1, 0)).toHaveLength(4);
});

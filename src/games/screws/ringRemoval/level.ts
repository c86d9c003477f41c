/*
 * Builds a playable stage out of level data: rings with their gaps, the clasps and arms that hold
 * them, and on some stages an animal in each ring. The rings' logics are made first, because the
 * holders write themselves into `connectNodeArr` while the level is still being put together. The
 * pieces are then ordered and placed under `LevelNode` and `GameNode`, names by which the game
 * logic finds them. `ringWords` serves the replay: it translates a solution's words into finger
 * drags on a running level.
 */
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { fox } from '../../../art/figures/cast/fox';
import { frog } from '../../../art/figures/cast/frog';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { tiger } from '../../../art/figures/cast/tiger';
import {
  CircleCollider,
  component,
  Figure,
  type Node,
  node,
  type Point,
  PolygonCollider,
  pictureNode,
} from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { Gathering } from '../../../kits/actors/Gathering';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge, fitBoard } from '../../../kits/screen/playArea';
import { armsPicture, ringPicture, ringTones } from './art';
import { pondPicture } from './pond';
import { lily, shoal } from './pondLife';
import { holdTag } from './RingRemovalDef';
import { RingRemovalGameLogic } from './RingRemovalGameLogic';
import { RingRemovalGameLogic2 } from './RingRemovalGameLogic2';
import { RRAnimalLogic } from './RRAnimalLogic';
import { RRRingNodeLogic } from './RRRingNodeLogic';
import { RRRingNodeLogic2 } from './RRRingNodeLogic2';
import { around, band, gripPoint, gripRadius, outlineOf, type RingLevel, turnBetween } from './things';

const animals = [pig, cat, rabbit, dog, panda, fox, frog, tiger, bear];
/** On the near bank, between the keys: from the middle outwards, the back row first. The last looks over it. */
const bankSpots = [
  ...[100, 20].flatMap((y, row) => [0, -1, 1, -2, 2, -3, 3].map((i) => ({ x: (row ? 64 : 82) * i, y }))),
  { x: 41, y: 150 },
];
/** Of those who are ashore. */
const figureScale = 0.75;
const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });
const hold = (offset: Point) => component(CircleCollider, { tag: holdTag, radius: gripRadius, offset });

/** A finger's shorter way round a ring. */
function arcWay(centre: Point, radius: number, from: number, to: number): Point[] {
  // Thirteen points make twelve equal steps. From 350 to 10 the finger covers 20 degrees, not 340.
  const turn = turnBetween(from, to);
  return Array.from({ length: 13 }, (_, i) => around(centre, radius, from + (turn * i) / 12));
}
/**
 * `2:90` becomes 2 and 90: the ring's index, then the direction its gap is to face.
 */
export const readTurn = (word: string) => word.split(':').map(Number);
const spot = ({ x, y }: Point): Spot => [x, y];

export function ringLevel({ rings, holders, hasAnimals, solution, guided }: RingLevel, number: number): Node {
  const toneOf = (i: number) => ringTones[(i + number) % ringTones.length];
  const animalOf = (i: number) => animals[(i + number) % animals.length];
  const shore = node('shore', { y: 240, scale: figureScale });
  const bank = node('bank', {}, [atEdge('bottom', 30)]).addComponent(Gathering, { spots: bankSpots, figureScale });
  const logics = rings.map((ring, i) => {
    const { x, y, radius, gap, angle } = ring;
    // This size also sets how far out a touch still counts, and `turnWay` derives the finger's
    // path from it.
    const across = 2 * radius + band + (radius < 60 ? 18 : 30);
    const made = node('环spine', { x, y, angle, size: [across, across], zIndex: gap ? 0 : 1 }, [
      gap > 0 && component(PolygonCollider, { points: outlineOf(ring) }),
      pictureNode(`ring${i}`, ringPicture(ring, toneOf(i)), { zIndex: 1 }),
    ]);
    // Plain rings head outwards and somewhat up: one at the origin aims at (0, 100). With animals
    // `movePos` is worked out when the ring leaves, from where the shore then is.
    return hasAnimals
      ? made.addComponent(RRRingNodeLogic2, { isStableRing: !gap, shore, bank, tweenTime: 0.7 })
      : made.addComponent(RRRingNodeLogic, {
          isStableRing: !gap,
          movePos: { x: 3 * x, y: 3 * y + 100 },
          tweenTime: 0.35,
        });
  });

  const clasps = holders.flatMap(({ owner, grips }) => {
    const points = grips.map((grip) => gripPoint(rings, grip));
    const mean = (k: 'x' | 'y') => points.reduce((sum, point) => sum + point[k], 0) / points.length;
    const origin = owner === undefined ? { x: mean('x'), y: mean('y') } : rings[owner];
    const arms = grips.map(([ring], i) => {
      const to = minus(points[i], origin);
      const from = around({ x: 0, y: 0 }, owner === undefined ? 0 : rings[owner].radius, angleOf(to));
      return { from, to, centre: minus(rings[ring], origin) };
    });
    const look = pictureNode('arms', armsPicture(arms, owner === undefined));
    if (owner !== undefined) {
      logics[owner].node.add(look);
      for (const [i, [ring]] of grips.entries()) {
        // Each grip gets its own node, so that the owner can count them one by one as they are let
        // go. A clasp is a single node for all its grips.
        const point = node('固定点', {}, [hold(arms[i].to)]);
        logics[owner].node.add(point);
        // Both sides list the point: the held ring is rid of it once they no longer touch, and the
        // owner once it hears of that.
        for (const held of [owner, ring]) logics[held].connectNodeArr.push(point);
      }
      return [];
    }
    const clasp = node('锁扣', { x: origin.x, y: origin.y, zIndex: 2 }, [
      arms.map(({ to }) => hold(to)),
      component(RRRingNodeLogic, { isLockCatch: true, connectNodeArr: grips.map(([ring]) => logics[ring].node) }),
      look,
    ]);
    // Entered by hand so that the first contact is no news to `onCollisionEnter`, which would
    // otherwise raise the clasp's count above the one taken in `onLoad`.
    for (const [ring] of grips) logics[ring].connectNodeArr.push(clasp);
    return [clasp];
  });

  // The group takes over the ring's `zIndex` to keep its place among the others.
  // `RRRingNodeLogic2` reaches the animal through this parent, by the name given here.
  const pieces = logics.map(({ node: ring }, i) =>
    hasAnimals
      ? node('group', { zIndex: ring.zIndex }, [
          ring,
          node('动物Spine', { x: ring.x, y: ring.y }, [
            node('figure', { y: -58, scale: 0.8 }, [component(Figure, { data: animalOf(i) })]),
            component(RRAnimalLogic),
          ]),
        ])
      : ring,
  );
  // What holds is checked first, so that all it held leaves in the same check; inner rings are touched first.
  const rank = (i: number) => (rings[i].gap ? rings[i].radius : 0);
  // Closed rings rank 0 and come first, then open ones by size: open 140, closed 100 and open 80
  // are put in the order 100, 80, 140.
  const inOrder = [...rings.keys()].sort((a, b) => rank(a) - rank(b)).map((i) => pieces[i]);
  // The farthest edge counts twice, with 90 added as a margin: a ring at x 100 with radius 80
  // makes 450.
  const [width, height] = (['x', 'y'] as const).map(
    (k) => 2 * Math.max(...rings.map((ring) => Math.abs(ring[k]) + ring.radius)) + 90,
  );
  const lilies = rings.map((ring, i) => {
    const hasInner = rings.some(
      (other) => other.radius < ring.radius && Math.hypot(other.x - ring.x, other.y - ring.y) < ring.radius,
    );
    return !hasInner && lily(ring, logics[i], toneOf(i), !hasAnimals);
  });
  const [first, to] = readTurn(solution[0]);
  return node('ringRemoval', {}, [
    component(hasAnimals ? RingRemovalGameLogic2 : RingRemovalGameLogic, { moveOutRing: rings.length }),
    backdrop(pondPicture((number - 1) % 100)),
    shoal(number % 100),
    node('shoreline', {}, [atEdge('bottom', 30), shore]),
    node('LevelNode', { size: [width, height] }, [
      fitBoard({ largest: 1.8, side: 8, above: 205, below: 215 }),
      node('lilies', {}, lilies),
      node('GameNode', {}, [clasps, inOrder]),
      guided && guideHand(arcWay(rings[first], rings[first].radius, rings[first].angle, to).map(spot)),
    ]),
    bank.node,
  ]);
}

/** How a finger turns a ring's gap from one direction to another. */
export function turnWay(level: Node, ring: Node, from: number, to: number): Spot[] {
  // Runs a band's width inside the round reach of a touch, so that the press falls on the ring.
  const way = arcWay(ring, ring.width / 2 - band, from, to);
  return way.map((point) => spot(level.toLocal(ring.parent!.toWorld(point))));
}

export function ringWords(word: string, level = LevelRoot.inst.levelNode!): Solution {
  const [index, to] = readTurn(word);
  // Clasps carry the same component but have no such picture, so the name leads to the ring
  // itself.
  const logic = level.all(RRRingNodeLogic).find(({ node }) => node.child(`ring${index}`))!;
  // A ring that has already left needs no turn, so the word yields no moves.
  if (logic.isRemove) return [];
  return [{ drag: turnWay(level, logic.node, logic.node.angle, to), for: 0.2 }];
}

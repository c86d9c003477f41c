/*
 * Makes the moving tip that shows the winning cuts one by one. It doesn't run the physics: after
 * each cut it works out which garments are still held, lets those settle on the ropes that are
 * left and fades out the rest. The pieces are numbered as pegs, then garments, then ropes, and all
 * steps and cords rely on that. The ropes and garments found in the level must therefore be in the
 * order of `ties` and `garments`.
 */
import { component, MeshSprite, type Node, node, type Point } from '../../../engine';
import { PLCMeshTool } from '../../../kits/ribbon/PLCMeshTool';
import { movingTip } from '../../../kits/tips/movingTip';
import { type Step, stepsOf } from '../../../kits/tips/solutionMarks';
import { aimAcross } from '../common/ropes/aim';
import { PhysicsRope } from '../common/ropes/PhysicsRope';
import type { Tie } from '../common/ropes/RopeDef';
import { ropePicture, ropeWidth } from '../common/ropes/rigging';
import { settle, upperOf } from '../common/ropes/settle';
import { CRWMWearNodeLogic } from './CRWMWearNodeLogic';
import type { WearLevel } from './level';

/** A cut may lie so far to one side of its rope, away from a near one. */
const aside = 26;

const lengthOf = ([, , links, long]: Tie) => links * long;

const endsOf = (tie: Tie, places: readonly Point[]) => [upperOf(tie, places), places[tie[1]]];
/**
 * Takes the rope as straight and evenly divided, both ends included: 8 links give 9 points.
 */
function pointsOf(tie: Tie, places: readonly Point[]): Point[] {
  const [a, b] = endsOf(tie, places);
  const [, , links] = tie;
  return Array.from({ length: links + 1 }, (_, i) => ({
    x: a.x + ((b.x - a.x) * i) / links,
    y: a.y + ((b.y - a.y) * i) / links,
  }));
}

function ropeNode(length: number): Node {
  const picture = ropePicture();
  const mesh = component(MeshSprite, { picture });
  const ends = [
    { x: 0, y: 0 },
    { x: length, y: 0 },
  ];
  // The rope lies flat along x at its full length, and the picture repeats along it at its own
  // width, so long and short ropes look alike.
  PLCMeshTool.setVertexData(mesh, ends, 1, ropeWidth, length / picture.width);
  return node('rope', {}, [mesh]);
}

/** Whatever still hangs on a peg, by others or by itself. */
function heldBy(ties: readonly Tie[]): Set<number> {
  const held = new Set<number>();
  // Goes over the ties until a pass adds nothing; starting at -1 makes sure of the first pass. One
  // pass may not do, since a tie can come before the one that holds its upper end.
  for (let count = -1; count < held.size; ) {
    count = held.size;
    for (const [from, to] of ties) {
      if (typeof from !== 'number' || held.has(from)) held.add(to);
      // Holding also works upwards: a garment whose own rope is cut stays up if one that it is
      // tied to still hangs from a peg.
      if (typeof from === 'number' && held.has(to)) held.add(from);
    }
  }
  return held;
}

/** The cuts one after the other, each with the garments as they hang by then. */
export function wearTip(level: Node, { ties, cuts }: WearLevel): Node {
  const ropes = level.all(PhysicsRope);
  const garments = level.all(CRWMWearNodeLogic).map(({ node }) => node);
  const pegs = ropes.flatMap(({ connectNode_1: upper }) => (garments.includes(upper) ? [] : [upper]));
  const ends = [...pegs, ...garments];
  let left = [...ties.keys()];
  let places: Point[] = garments.map(({ x, y }) => ({ x, y }));
  const steps = cuts.flatMap((cut): Step[] => {
    // Worked out before the cut is taken away, so the garment about to fall still counts as an
    // obstacle for the stroke.
    const hanging = [...heldBy(left.map((one) => ties[one]))].map((one) => places[one]);
    left = left.filter((one) => one !== cut);
    const others = left.map((one) => endsOf(ties[one], places));
    const { move } = aimAcross(pointsOf(ties[cut], places), others, hanging, [0, -aside, aside]);
    const held = heldBy(left.map((one) => ties[one]));
    // Ropes that go down along with their garments. It is enough to look at the lower end, because
    // `heldBy` passes the hold both ways along a rope.
    const fallen = left.filter((one) => !held.has(ties[one][1]));
    left = left.filter((one) => held.has(ties[one][1]));
    places = settle(
      places,
      left.map((one) => ties[one]),
    );
    // With four pegs and four garments, garment 0 is piece 4 and rope 0 is piece 8. In the first
    // level, cutting rope 0 fades both and sends the other garments to their settled places.
    const settles = [
      ...[cut, ...fallen].map((one) => ({ piece: ends.length + one, to: { opacity: 0 } })),
      ...places.map((place, one) => ({ piece: pegs.length + one, to: held.has(one) ? place : { opacity: 0 } })),
    ];
    return stepsOf([move]).map((step) => ({ ...step, settles }));
  });
  const cords = ropes.map(({ connectNode_1, connectNode_2 }, one) => ({
    piece: ends.length + one,
    length: lengthOf(ties[one]),
    from: ends.indexOf(connectNode_1),
    to: ends.indexOf(connectNode_2),
  }));
  // The straight ropes stand in for the level's own, which are hidden in the copy so that no rope
  // is seen twice.
  return movingTip(
    level,
    [...ends, ...ties.map((tie) => ropeNode(lengthOf(tie)))],
    steps,
    (copyOf) => {
      for (const { node: rope } of ropes) copyOf(rope).active = false;
    },
    cords,
  );
}

import { component, MeshSprite, type Node, node, type Point } from '../../../engine';
import { PLCMeshTool } from '../../../kits/ribbon/PLCMeshTool';
import { movingTip } from '../../../kits/tips/movingTip';
import { type Step, stepsOf } from '../../../kits/tips/solutionMarks';
import { aimAcross } from '../common/ropes/aim';
import { PhysicsRope } from '../common/ropes/PhysicsRope';
import type { Tie } from '../common/ropes/RopeDef';
import { ropePicture, ropeWidth } from '../common/ropes/rigging';
import { sagging } from '../common/ropes/sag';
import { settle, upperOf } from '../common/ropes/settle';
import { CRWMWearNodeLogic } from './CRWMWearNodeLogic';
import type { WearLevel } from './level';

/** A cut may lie so far to one side of its rope, away from a near one. */
const aside = 26;

const lengthOf = ([, , links, long]: Tie) => links * long;
const pointsOf = (tie: Tie, places: readonly Point[]) => sagging(upperOf(tie, places), places[tie[1]], lengthOf(tie));

function ropeNode(points: readonly Point[], length: number): Node {
  const picture = ropePicture();
  const mesh = component(MeshSprite, { picture });
  PLCMeshTool.setVertexData(mesh, points, 1, ropeWidth, length / picture.width);
  return node('rope', {}, [mesh]);
}

/** Whatever still hangs on a peg, by others or by itself. */
function heldBy(ties: readonly Tie[]): Set<number> {
  const held = new Set<number>();
  for (let count = -1; count < held.size; ) {
    count = held.size;
    for (const [from, to] of ties) {
      if (typeof from !== 'number' || held.has(from)) held.add(to);
      if (typeof from === 'number' && held.has(to)) held.add(from);
    }
  }
  return held;
}

/** The cuts one after the other, each with the ropes as they hang by then. */
export function wearTip(level: Node, { ties, cuts }: WearLevel): Node {
  const ropes = level.all(PhysicsRope).map(({ node }) => node);
  const garments = level.all(CRWMWearNodeLogic).map(({ node }) => node);
  const pieces = [...ropes, ...garments];
  /** The piece that shows each rope now. */
  const shown = [...ropes.keys()];
  const left = new Set(ties.keys());
  let places: Point[] = garments.map(({ x, y }) => ({ x, y }));
  const steps = cuts.flatMap((cut): Step[] => {
    const lines = ties.map((tie) => pointsOf(tie, places));
    left.delete(cut);
    const hanging = [...heldBy([...left, cut].map((one) => ties[one]))].map((one) => places[one]);
    const others = [...left].map((one) => lines[one]);
    const { move } = aimAcross(lines[cut], others, hanging, [0, -aside, aside]);
    const held = heldBy([...left].map((one) => ties[one]));
    places = settle(
      places,
      [...left].map((one) => ties[one]),
    );
    const settles = [
      { piece: shown[cut], to: { opacity: 0 } },
      ...garments.map((_, one) => ({
        piece: ropes.length + one,
        to: held.has(one) ? places[one] : { opacity: 0 },
      })),
    ];
    for (const one of left) {
      settles.push({ piece: shown[one], to: { opacity: 0 } });
      if (!held.has(ties[one][1])) left.delete(one);
      else {
        shown[one] = pieces.push(ropeNode(pointsOf(ties[one], places), lengthOf(ties[one]))) - 1;
        settles.push({ piece: shown[one], to: { opacity: 255 } });
      }
    }
    return stepsOf([move]).map((step) => ({ ...step, settles }));
  });
  return movingTip(level, pieces, steps);
}

import type { Node, Point } from '../../../engine';
import { WeldJoint } from '../../../engine/physics';
import { refuseAt, sayAt, sayUntilTouch } from '../../../kits/screen/refusal';
import { far } from '../common/ropes/settle';
import { chainOf, loadOf, restOf } from './chain';
import type { GRConnetNode } from './GRConnetNode';
import { ConnectNodeType } from './GRDef';
import { GRGearNode } from './GRGearNode';
import { GRRopeNode } from './GRRopeNode';
import { GRStoneNode } from './GRStoneNode';
import { arm, stone } from './things';

const isNut = ({ curConnectNodeType }: GRConnetNode) => curConnectNodeType === ConnectNodeType.Metal;
const isPeg = ({ curConnectNodeType }: GRConnetNode) => curConnectNodeType === ConnectNodeType.None;
const holdsStone = ({ isConnectStone }: GRConnetNode) => isConnectStone;

/** How far beside the magnet's way a nut may lie. */
const leeway = 45;
/** Whether its magnet comes by there. */
const passes = ({ node }: GRGearNode, place: Point) => Math.abs(far(node, place) - arm) < leeway;

/** Tells whoever leaves a nut on a gear what comes next: with a magnet's first catch all stones are let loose. */
export function adviseNut(nut: GRConnetNode, level: Node): void {
  const gears = level.all(GRGearNode);
  const ropes = level.all(GRRopeNode);
  const place = restOf(nut, ropes);
  const gear = gears.find(({ node }) => far(node, place) < 1.9 * arm);
  if (!gear) return;
  const isOnItsWay = passes(gear, place);

  const connectors = ropes.flatMap((rope) => [rope.startNode_1, rope.startNode_2]);
  const holders = connectors.filter(holdsStone);
  const held = new Set(holders.map(({ node }) => node.get(WeldJoint)!.other));
  const doAllHang = holders.every((hook) => chainOf(hook, ropes).some(({ end }) => isNut(end) || isPeg(end)));
  const load = loadOf(nut, ropes);
  const others = connectors.filter((one) => one !== nut && isNut(one) && loadOf(one, ropes));
  const isReady = (one: GRConnetNode) =>
    one.isConnectGear || gears.some((other) => other !== gear && passes(other, restOf(one, ropes)));
  /** Whether its stone falls on somebody before a magnet has pulled the rope tight. */
  const isSlack = (one: GRConnetNode) => {
    const { length, top } = loadOf(one, ropes)!;
    const isTooNear = ({ node }: GRGearNode) => length > far(node, top) - arm + stone.fall;
    // A stone that is being lifted is nearer, of course.
    return !one.isConnectGear && gears.some((other) => passes(other, restOf(one, ropes)) && isTooNear(other));
  };

  const at = level.toWorld(place);
  const say = (words: string) => sayUntilTouch(level, at, words);
  // The magnet is quicker than whoever does it now, and would take the rope up without its stone.
  const away = isOnItsWay ? '快拿开，' : '';
  if (held.size < level.all(GRStoneNode).length) say(away ? `${away}先钩石头` : '先钩住石头');
  // A rope that was lengthened before has its pieces, and wants the stone.
  else if (!doAllHang && (load || chainOf(nut, ropes).length === 2)) say(`${away}先接好绳子`);
  else if (!load) say(`${away}这根绳没连着石头`);
  else if (!isOnItsWay) {
    // Its rope may end before that gear.
    if (load.length > far(gear.node, load.top) - arm - leeway) refuseAt(level, at, '放到磁铁经过的地方');
  } else if (isSlack(nut)) say(`${away}绳子拉不紧`);
  else if (!others.every(isReady)) say('把另一个螺母也停好');
  else if (others.some(isSlack)) say('另一根绳子拉不紧');
  else sayAt(level, at, '等磁铁转过来');
}

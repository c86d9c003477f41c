import type { Node, Point } from '../../../engine';
import { WeldJoint } from '../../../engine/physics';
import { refuseAt, sayAt, sayUntilTouch } from '../../../kits/screen/refusal';
import { far } from '../common/ropes/settle';
import type { GRConnetNode } from './GRConnetNode';
import { ConnectNodeType } from './GRDef';
import { GRGearNode } from './GRGearNode';
import { GRRopeNode } from './GRRopeNode';
import { GRStoneNode } from './GRStoneNode';
import { arm } from './things';

const isNut = ({ curConnectNodeType }: GRConnetNode) => curConnectNodeType === ConnectNodeType.Metal;
const isPeg = ({ curConnectNodeType }: GRConnetNode) => curConnectNodeType === ConnectNodeType.None;
const holdsStone = ({ isConnectStone }: GRConnetNode) => isConnectStone;

/** Whether its magnet comes by there. */
const passes = ({ node }: GRGearNode, place: Point) => Math.abs(far(node, place) - arm) < 45;

/** Tells whoever leaves a nut on a gear what comes next: with a magnet's first catch all stones are let loose. */
export function adviseNut(nut: GRConnetNode, level: Node): void {
  const gears = level.all(GRGearNode);
  const gear = gears.find(({ node }) => far(node, nut.goal) < 1.9 * arm);
  if (!gear) return;
  const isOnItsWay = passes(gear, nut.goal);

  const ropes = level.all(GRRopeNode);
  const connectors = ropes.flatMap((rope) => [rope.startNode_1, rope.startNode_2]);
  /** All that hangs together with one, by ropes that are joined. */
  const chainOf = ({ node: first }: GRConnetNode) => {
    const chain = new Set([first]);
    for (const node of chain)
      for (const { ends } of ropes) if (ends.includes(node)) for (const end of ends) chain.add(end);
    return connectors.filter(({ node }) => chain.has(node));
  };
  const holders = connectors.filter(holdsStone);
  const held = new Set(holders.map(({ node }) => node.get(WeldJoint)!.other));
  const doAllHang = holders.every((hook) => chainOf(hook).some((one) => isNut(one) || isPeg(one)));
  const own = chainOf(nut);
  const isLifting = own.some(holdsStone);
  const isReady = (one: GRConnetNode) =>
    one.isConnectGear || gears.some((other) => other !== gear && passes(other, one.goal));
  const others = connectors.filter((one) => one !== nut && isNut(one) && chainOf(one).some(holdsStone));

  const { worldPlace } = nut.node;
  const say = (words: string) => sayUntilTouch(level, worldPlace, words);
  // The magnet is quicker than whoever does it now, and would take the rope up without its stone.
  const away = isOnItsWay ? '快拿开，' : '';
  if (held.size < level.all(GRStoneNode).length) say(away ? `${away}先钩石头` : '先钩住石头');
  // A rope that was lengthened before has its pieces, and wants the stone.
  else if (!doAllHang && (isLifting || own.length === 2)) say(`${away}先接好绳子`);
  else if (!isLifting) say(`${away}这根绳没连着石头`);
  else if (!isOnItsWay) refuseAt(level, worldPlace, '放到磁铁经过的地方');
  else if (!others.every(isReady)) say('把另一个螺母也停好');
  else sayAt(level, worldPlace, '等磁铁转过来');
}

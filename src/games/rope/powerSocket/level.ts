/*
 * Builds the node tree of a level from its plain data. Sockets and strips come first, because each
 * plug's drag needs the full list of socket points. Then every strip and appliance gets a plug and
 * a cable through wire, which also gathers drags and obstacles. The obstacles are handed out only
 * when all plugs exist, and the last list sets what lies over what.
 */
import { stars } from '../../../art/figures/effects';
import { component, Figure, type Node, node, pictureNode } from '../../../engine';
import type { Spot } from '../../../engine/geometry';
import { RigidBody, RopeJoint } from '../../../engine/physics';
import { backdrop } from '../../../kits/screen/Backdrop';
import { EffectPool, effectPool } from '../../../kits/screen/EffectPool';
import { gestureHand } from '../../../kits/screen/GuideHand';
import { TapWish } from '../../../kits/screen/TapWish';
import { roomPicture, socketsPicture } from '../common/plugs/art';
import type { PlugDrag } from '../common/plugs/PlugDrag';
import {
  type Block,
  cable,
  type LoosePlug,
  outletOf,
  plugHead,
  plugNode,
  pointsIn,
  resident,
  socketNode,
} from '../common/plugs/pieces';
import { applianceFigure, bluePig, glow } from './art';
import { PSChaZuoNodeMoveLogic, PSItemNodeMoveLogic } from './drags';
import { PowerSocketGameLogic } from './PowerSocketGameLogic';
import { PSChaZuoLogic } from './PSChaZuoLogic';
import { PSItemLogic } from './PSItemLogic';
import { PSRubNodeLogic } from './PSRubNodeLogic';
import { PSTouchMoveLogic } from './PSTouchMoveLogic';
import { PsChazuoClick } from './PsChazuoClick';
import { homeOf, type PowerLevel, standOf } from './things';

/** Lays a strip on its face. Its back is in every plug's way until it is turned. */
function turnOver(strip: Node, { columns, rows }: Block, cableEnd: Node): Node {
  const showNode = strip.child('face')!;
  showNode.active = false;
  const back = node('back', { size: [strip.width, strip.height] }, [
    pictureNode('look', socketsPicture(columns, rows, 'leaf', true)),
  ]);
  // The joint has to pull this end across when the strip is turned, and a static body would not
  // follow.
  cableEnd.get(RigidBody)!.type = 'dynamic';
  // Ties the cable's end to where it already is, as an offset from the strip: an end at x 240 on a
  // strip at 200 gets 40. PsChazuoClick later flips that x.
  const lastPoint = cableEnd.addComponent(RopeJoint, {
    other: strip.addComponent(RigidBody, { type: 'static' }),
    otherAnchor: { x: cableEnd.x - strip.x, y: cableEnd.y - strip.y },
    maxLength: 1,
  });
  back.addComponent(PsChazuoClick, { showNode, hideNode: back, lastPoint });
  strip.add(back, 0);
  // The caller lists the back as an obstacle. Once turned it is inactive, and PSPlugDrag.blocks
  // then lets plugs pass.
  return back;
}

function pigBefore(socket: Node, sparks: Node): Node {
  // The socket stays inactive behind the pig until the rubbing shows it.
  socket.active = false;
  const pig = node('pig', { x: socket.x, y: socket.y, size: [150, 150] }, [pictureNode('look', bluePig())]);
  pig.addComponent(TapWish, { wish: '搓一搓' });
  const rub = pig.addComponent(PSRubNodeLogic, { showNodes: [socket], hideNodes: [pig] });
  // The swap comes first, so the sparks play at a socket that is already showing.
  rub.handles = [() => rub.showAndHideNodes(), () => sparks.get(EffectPool)!.play(socket.worldPlace)];
  return pig;
}

export function powerLevel({ wall, strips, items, pig, guide }: PowerLevel, number: number): Node {
  const home = homeOf(number);
  // The wall is live[0], and a pig's socket, with a single point, is live[1]; pigBefore below
  // relies on that order.
  const live = [wall, ...(pig ? [{ at: pig, columns: 1, rows: 1 }] : [])].map((block) => socketNode(block));
  // These keep the default isElectrified of true and are the sources of power; strips get false
  // below.
  for (const socket of live) socket.addComponent(PSChaZuoLogic);
  const stripNodes = strips.map((strip) => socketNode(strip, strip.plug.colour));
  const adsorbNodeArr = pointsIn([...live, ...stripNodes]);
  const [cables, plugs, sparks] = [node('cables'), node('plugs'), effectPool(stars)];
  const obstacles: Node[] = [];
  const drags: PlugDrag[] = [];

  /** Cables lie below all plugs, unless they have an owner that takes them along when it leaves. */
  const wire = (from: Spot, loose: LoosePlug, drag: PlugDrag, owner?: Node) => {
    const head = plugHead('head', loose.shape, loose.colour);
    const plug = plugNode('plug', loose, [head]);
    const made = cable(from, plug, loose.colour);
    head.attach(drag);
    drags.push(drag);
    // The head is both what is dragged and what stands in other plugs' way.
    obstacles.push(head);
    (owner ?? cables).add(made.node);
    (owner ?? plugs).add(plug);
    return made.wiring;
  };

  for (const [i, strip] of strips.entries()) {
    const ChaZuoNode = stripNodes[i];
    const drag = component(PSChaZuoNodeMoveLogic, { ChaZuoNode, adsorbNodeArr });
    const wiring = wire(outletOf(strip, strip.plug.at[0]), strip.plug, drag);
    ChaZuoNode.addComponent(PSChaZuoLogic, { isElectrified: false, ...wiring });
    // A turned strip's back blocks plugs as the heads do, so it joins the same list.
    if (strip.turned) obstacles.push(turnOver(ChaZuoNode, strip, wiring.crtlNodeArr[0]));
  }

  // More appliances stand smaller: 4 would give 1.7 and are held at 1.65, while 8 get 0.85.
  const scale = Math.min(1.65, 6.8 / items.length);
  const itemNodes = items.map((item, i) => {
    const [x, y] = standOf(i, items.length);
    const itemSpine = component(Figure, { data: applianceFigure(item.what, item.leaves), auto: 'daiji' });
    // Hidden at first; PSItemLogic switches it along with running.
    const light = pictureNode('glow', glow(), { x, y: y + 45 * scale, scale, active: false });
    const itemNode = node(item.what, {}, [light]);
    const drag = component(PSItemNodeMoveLogic, { itemNode, adsorbNodeArr });
    // The appliance's node gets no place of its own, only its look does. So a cable and plug added
    // to it keep the same coordinates as in the shared layers. The wish asks for PSItemLogic only
    // when called, since that is added further down.
    itemNode.add(
      node('look', { x, y, scale, size: [100, 100], anchor: [0.5, 0] }, [
        itemSpine,
        item.leaves && component(PSTouchMoveLogic),
        item.leaves &&
          component(TapWish, { wish: '往右滑', isOpen: () => !itemNode.get(PSItemLogic)!.getIsAdsorbed() }),
      ]),
    );
    // An appliance that can leave owns its cable and plug, so they slide out and are destroyed
    // with it.
    const wiring = wire([x, y + 72 * scale], item, drag, item.leaves ? itemNode : undefined);
    itemNode.addComponent(PSItemLogic, { itemSpine, glow: light, isPlayShengli2: item.what === 'robot', ...wiring });
    return itemNode;
  });

  // The first appliance that can be swiped away, if there is one; the guide hand follows it.
  const leaving = itemNodes.flatMap((one) => one.first(PSTouchMoveLogic) ?? [])[0];
  const pigNode = pig && pigBefore(live[1], sparks);
  // Has to wait until both loops are done, or early plugs would miss later ones. A plug's own head
  // is left out, as it would block itself.
  for (const drag of drags) drag.obstacleNodeArr = obstacles.filter((one) => one !== drag.node);
  // Later entries lie over earlier ones, so loose plugs stay above the appliances and the
  // resident. The guide hand heeds the pig first and a leaving appliance only when there is no
  // pig.
  return node('powerSocket', {}, [
    component(PowerSocketGameLogic),
    backdrop(roomPicture(home)),
    live,
    stripNodes,
    pigNode,
    cables,
    itemNodes,
    resident(home),
    plugs,
    sparks,
    guide && gestureHand(guide, pigNode ? () => pigNode.active : leaving && (() => leaving.enabled)),
  ]);
}

/*
 * Turns level data into a stage of screws on rails, and builds the root with its keys and the tip
 * picture. Each nail becomes a groove to look at and a static rail, to which a SlideJoint ties the
 * screw's body. On the screw, PutOutNailMouseJoint loosens and pulls the body, while
 * PutOutNailNail watches its way and reports to PutOutNailGameLogic on the stage node once it is
 * out.
 */
import { asBoard } from '../../../art/scenery/behind';
import { component, Figure, type Node, node, pictureNode } from '../../../engine';
import { BodyPolygon, RigidBody, SlideJoint } from '../../../engine/physics';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { peepingApprentice } from '../common/plates/apprentice';
import { block, groove, nailTones, screwFigure } from './art';
import { PutOutNailGameLogic } from './PutOutNailGameLogic';
import { PutOutNailMouseJoint } from './PutOutNailMouseJoint';
import { PutOutNailNail } from './PutOutNailNail';
import { PutOutNailRootLogic } from './PutOutNailRootLogic';
import { sitePlace, woodOf } from './sites';
import { blockY, type Nail, type NailLevel, onBlock, outlineOf, wayOut } from './things';

/** Grooves are drawn apart from their channels, since all of them lie under all screws. */
function channel(nail: Nail, way: number, colour: number) {
  // The channel's origin lies the whole way out along the nail's own axis. With a way of 140 the
  // screw starts at y = -140 inside it and counts as out when its outPoint reaches 0.
  const place = { ...onBlock(nail, { x: 0, y: way }), angle: nail.angle };
  const trace = pictureNode('groove', groove(way, nail.length), { ...place, anchor: [0.5, 1] });
  // Static until first touched: the mouse joint makes the body dynamic on a touch and kinematic on
  // release, so the screws not held stand as obstacles. Contacts are reported because
  // PutOutNailNail answers a bump with a twitch.
  const screw = node('nail', { y: -way }, [
    component(RigidBody, { type: 'static', gravityScale: 0, fixedRotation: true, reportsContacts: true }),
    component(BodyPolygon, { points: outlineOf(nail.length), friction: 0 }),
    component(PutOutNailMouseJoint),
    component(PutOutNailNail, { groove: trace }),
    node('outPoint'),
    node('luomao', {}, [component(Figure, { data: screwFigure(nail.length, nailTones[colour % nailTones.length]) })]),
  ]);
  // The joint's anchor has the same y as the screw's start, so it ties the body where it already
  // stands.
  const rail = node('channel', place, [
    component(RigidBody, { type: 'static' }),
    component(SlideJoint, { other: screw.get(RigidBody), anchor: { x: 0, y: -way } }),
    screw,
  ]);
  return { trace, rail };
}

export function nailStage({ nails, half, solution }: NailLevel, number: number): Node {
  // Adding the level number shifts the colours from level to level: the first screw of level 1
  // takes nailTones[1], sky. With more than seven screws the tones repeat.
  const channels = nails.map((nail, i) => channel(nail, wayOut(nail, half), i + number));
  // Two onlookers stand 4 units above the block's upper edge, so they move with its height.
  const friends = [-165, 165].map((x, i) => peepingApprentice(number + 2 * i, { x, y: blockY + half.y + 4 }, 1.9));
  // Only level 1 shows the guiding hand, and only for a first step that is a drag. An empty
  // solution gives undefined here, which the typeof test turns away.
  const [first] = solution;
  return node('stage', {}, [
    component(PutOutNailGameLogic),
    backdrop(sitePlace(number, half.y)),
    friends,
    node('block', { y: blockY }, [
      pictureNode('wood', asBoard(block(half, woodOf(number)))),
      channels.map(({ trace }) => trace),
      channels.map(({ rail }) => rail),
    ]),
    number === 1 && typeof first === 'object' && 'drag' in first && guideHand(first.drag),
  ]);
}

/**
 * The key for a new beginning names its handler as a string, which has to match the method of
 * PutOutNailRootLogic.
 */
export const nailRoot = (): Node =>
  node('putOutNail', {}, [
    component(PutOutNailRootLogic),
    node('levelRoot'),
    toolKeys(tipKey, { name: '重来', icon: 'restart', method: 'onClickRestart' }),
    aimAboveKeys('按顺序拔出所有螺丝'),
    stageCurtain(),
  ]);

/** The order on a small copy of the block, without those on top of it: its edge would cut off their heads. */
export function nailTip(level: Node, { solution }: NailLevel): Node {
  const tip = tipPicture(level, solution);
  // Found by node name anywhere in the copy, and switched off there, not removed.
  for (const one of tip.subtree()) if (one.name === 'onlooker') one.active = false;
  return tip;
}

/*
 * Builds the node tree of one level from its data. Small functions make the pieces, each pairing a
 * physics body with its picture, and blockCollideLevel puts them together with the scenery, the
 * effects and the game logic. The friends are made before the iron ball, which needs the first of
 * them as its rider. Effect pools are made first of all, because friends and ball hold their
 * components, while the pool nodes themselves join the tree at the end.
 */
import { smoke, stars } from '../../../art/figures/effects';
import { asBoard } from '../../../art/scenery/behind';
import { type WorldName, world } from '../../../art/scenery/worlds';
import { type GroundKind, ground } from '../../../art/things/ground';
import { knob } from '../../../art/things/metal';
import { component, type Node, node, pictureNode } from '../../../engine';
import { BodyBox, BodyCircle, BodyPolygon, RevoluteJoint, RigidBody } from '../../../engine/physics';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { EffectPool, effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { splashPool } from '../../../kits/water/Splashes';
import * as art from './art';
import { BlockCollideGameLogic } from './BlockCollideGameLogic';
import { BlockCollideRole } from './BlockCollideRole';
import { FriendShow } from './FriendShow';
import { IronShow } from './IronShow';
import { RailBlock } from './RailBlock';
import {
  type Block,
  type BlockCollideLevel,
  ironRadius,
  outlineOf,
  radius,
  type Seesaw,
  seesaw,
  waterLine,
} from './things';
import { WeakRim } from './WeakRim';

const point = ([x, y]: Spot) => ({ x, y });

/** The levels take these in turn. */
const places: readonly (readonly [WorldName, GroundKind])[] = [
  ['park', 'soil'],
  ['canyon', 'sand'],
  ['night', 'snow'],
  ['park', 'cake'],
  ['sea', 'stone'],
];

function groundPiece(outline: readonly Spot[], kind: GroundKind): Node {
  // The body takes the outline with heights upwards, the picture wants them downwards.
  const picture = ground(
    outline.map(([x, y]) => [x, -y]),
    kind,
  );
  // The upper left corner of the outline's bounds, where the picture is hung by its own upper left
  // corner. For an outline from x -520 whose highest point is at y 10, that is (-520, 10), even if
  // no single point lies there.
  const corner = { x: Math.min(...outline.map(([x]) => x)), y: Math.max(...outline.map(([, y]) => y)) };
  return node('ground', {}, [
    component(RigidBody, { type: 'static' }),
    component(BodyPolygon, { points: outline.map(point), friction: 0.8 }),
    pictureNode('picture', asBoard(picture), { ...corner, anchor: [0, 1] }),
  ]);
}

function railPiece({ rail: [[ax, ay], [bx, by]], colour }: Block): Node {
  // Rounded, since the length becomes part of the picture's name. A rail from -178,-160 to -178,60
  // gives 220, and is turned by 90 degrees about its start.
  const picture = art.rail(Math.round(Math.hypot(bx - ax, by - ay)), colour);
  return pictureNode('rail', picture, {
    x: ax,
    y: ay,
    anchor: [0, 0.5],
    angle: (Math.atan2(by - ay, bx - ax) * 180) / Math.PI,
  });
}

/** Without friction, so that it slides out from under a friend instead of taking it along. */
const blockPiece = (block: Block) =>
  node('block', { ...point(block.at), angle: block.angle, size: [block.size[0] + 40, block.size[1] + 40] }, [
    component(RigidBody, { type: 'animated' }),
    component(BodyPolygon, { points: outlineOf(block).map(point), friction: 0 }),
    component(RailBlock, { from: point(block.rail[0]), to: point(block.rail[1]) }),
    pictureNode('look', art.block(block)),
  ]);

function seesawPiece({ at, tilt }: Seesaw): Node[] {
  const { length, height, rim } = seesaw;
  // Made ahead of its node, because the pin's joint has to refer to this very body.
  const body = component(RigidBody, { reportsContacts: true });
  // The rim is a shape of its own, so that WeakRim can switch it off while the plank stays solid.
  // Being 18 wide and centred 9 from the end, it closes flush with the plank: 240 - 9 = 231. The
  // picture below uses the same place and must keep the name 'rim', by which WeakRim finds it.
  const stop = component(BodyBox, {
    size: { width: 18, height: rim },
    offset: { x: length / 2 - 9, y: (height + rim) / 2 },
    density: 4,
  });
  const board = node('seesaw', { ...point(at), angle: tilt }, [
    body,
    component(BodyBox, { size: { width: length, height }, friction: 0.6, density: 4 }),
    stop,
    component(WeakRim, { rim: stop }),
    pictureNode('rim', art.rim(), { x: length / 2 - 9, y: (height + rim) / 2 }),
    pictureNode('look', art.seesaw()),
  ]);
  // A fixed body at the plank's middle; the joint leaves the plank free to turn about it but not
  // to move away.
  const pin = node('pin', point(at), [
    component(RigidBody, { type: 'static' }),
    component(RevoluteJoint, { other: body }),
    pictureNode('hub', knob('berry', 46)),
  ]);
  return [board, pin];
}

const ironPiece = (at: Spot, rider: Node, dust: EffectPool, splashes: EffectPool) =>
  node('iron', point(at), [
    component(RigidBody, { bullet: true, reportsContacts: true }),
    component(IronShow, { rider, dust, splashes }),
    component(BodyCircle, { radius: ironRadius, density: 50, friction: 0.3 }),
    pictureNode('look', art.iron()),
  ]);

export function blockCollideLevel(data: BlockCollideLevel, number: number): Node {
  const { friends, grounds, blocks, guide } = data;
  // Whole numbers from 1 up are expected: 1 and 99001 both give the park with soil, 99003 the
  // night with snow. With 0 the index would be -1, and taking the pair apart would throw.
  const [scenery, kind] = places[(number - 1) % places.length];
  const [hearts, dust, splashes] = [effectPool(stars), effectPool(smoke), splashPool()];
  // One heart for each friend but the first, so wishes[0] belongs to friends[1]. They are no
  // children of the balls, or they would roll round with them.
  const wishes = friends
    .slice(1)
    .map(([, x, y]) => node('wish', { x, y }, [pictureNode('heart', art.wish(), { y: 104 })]));
  // Tags count from 1 in the order of the friends. The first carries the goal: with three friends
  // its winTags are 2 and 3, while the others have none. It also gets no wish, as wishes[-1] is
  // undefined. Losing begins at y -550, where a ball of radius 52 is all but under water.
  const roles = friends.map(([who, x, y], i) =>
    node(who, { x, y }, [
      component(RigidBody, { reportsContacts: true, bullet: true }),
      component(BodyCircle, { radius, tag: i + 1, friction: 0.8, restitution: 0.1 }),
      component(BlockCollideRole, { winTags: i ? [] : wishes.map((_, other) => other + 2), loseY: waterLine - 50 }),
      component(FriendShow, {
        hearts: hearts.get(EffectPool),
        splashes: splashes.get(EffectPool),
        wish: wishes[i - 1],
      }),
      pictureNode('look', art.friend(who)),
    ]),
  );
  return node('blockCollide', {}, [
    component(BlockCollideGameLogic, { winDelay: 0.9, loseDelay: 0.6 }),
    backdrop((width, height) => world(scenery, width, height)),
    node('rails', {}, blocks.map(railPiece)),
    node(
      'grounds',
      {},
      grounds.map((outline) => groundPiece(outline, kind)),
    ),
    data.seesaw && seesawPiece(data.seesaw),
    data.iron && ironPiece(data.iron, roles[0], dust.get(EffectPool)!, splashes.get(EffectPool)!),
    node('blocks', {}, blocks.map(blockPiece)),
    roles,
    wishes,
    pictureNode('water', art.water(), { y: waterLine, anchor: [0.5, 1] }),
    hearts,
    dust,
    splashes,
    guide && guideHand(guide),
  ]);
}

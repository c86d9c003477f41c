/*
 * Builds the scene of one gear rescue board from plain numbers. The top builder makes one finger
 * tracker and passes it down to the connectors of the ropes, so they share it. A rope is two
 * connectors plus a prefab for its segments, a stone is a body on rails with a figure beneath it,
 * and a gear carries its magnet off the axle. They become direct children of the root in the order
 * of the board's arrays, and the move words find them there by name and position.
 */
import { type ToneName, tone } from '../../../art/drawing/palette';
import { cat, child, dog, panda, pig, rabbit, sheep } from '../../../art/figures/cast';
import { cheer } from '../../../art/figures/motions';
import { wheel } from '../../../art/things/metal';
import {
  BoxCollider,
  CircleCollider,
  component,
  Figure,
  Graphics,
  type Motion,
  type Node,
  node,
  pictureNode,
  prefab,
} from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { BodyCircle, RigidBody, RopeJoint, SlideJoint, WeldJoint } from '../../../engine/physics';
import { clickInput } from '../../../kits/input/clickInput';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import type { Spot } from '../../../kits/replay/solution';
import { guideHand } from '../../../kits/screen/GuideHand';
import * as art from './art';
import { GearRescueGameLogic } from './GearRescueGameLogic';
import { GRConnetNode } from './GRConnetNode';
import { ConnectNodeType, Tag } from './GRDef';
import { GRGearNode } from './GRGearNode';
import { GRRoleNode } from './GRRoleNode';
import { GRRopeNode } from './GRRopeNode';
import { GRStoneNode } from './GRStoneNode';
import { arm, connectorScale, floorY, gearSpeed, stone } from './things';

/**
 * The word picks the entry in `ends` and also becomes the connector's node name, by which the
 * moves and the tip look it up.
 */
export type Head = 'nut' | 'ring' | 'peg';
/** Every rope ends in a hook. */
export type Rope = readonly [head: Head, length: number, from: Spot, to: Spot];

export interface GearLevel {
  gears: readonly Spot[];
  /** The x of each; somebody stands under it. */
  stones: readonly number[];
  ropes: readonly Rope[];
  guide?: readonly Spot[];
}

/**
 * Indexed by the rope's position on the board, so a fifth rope would find no colour and fail when
 * its tone is read. The hints call the ropes by these colours, so the order matters to them too.
 */
export const ropeColours = ['berry', 'sky', 'leaf', 'grape'] as const satisfies readonly ToneName[];
/**
 * Picked by a number modulo seven. The stones of a board count on in threes, so two of them get
 * different figures: 210305 gives the rabbit and its second stone, 210308, the pig.
 */
const figures = [pig, panda, cat, child, rabbit, dog, sheep];
/** Under a stone that hangs low. */
const lowCheer: Motion = {
  seconds: cheer.seconds,
  // The cheer is posed first, because the next step shrinks the root's height that it leaves
  // behind.
  pose: (t, part) => {
    cheer.pose(t, part);
    part('root').y *= 0.4;
  },
};
const segmentLength = 30;

/**
 * For each end: its connector type, its picture and its collider's tag. The hook shares its tag
 * with the box of a stone.
 */
const ends = {
  nut: [ConnectNodeType.Metal, art.nutPicture, 0],
  hook: [ConnectNodeType.HangerUp, art.hookPicture, Tag.sharp],
  ring: [ConnectNodeType.HangerDown, art.ringPicture, Tag.ring],
  peg: [ConnectNodeType.None, art.pegPicture, 0],
} as const;

/** Bodies only weigh and pull; what meets what is the colliders' affair. */
const weight = (radius: number, density: number) => component(BodyCircle, { radius, density, sensor: true });

function connector(name: keyof typeof ends, [x, y]: Spot, finger: FirstFinger): Node {
  const [curConnectNodeType, picture, tag] = ends[name];
  // A peg has to hold against the pull of its rope, so its body is static; the other ends give
  // way.
  const type = name === 'peg' ? 'static' : 'dynamic';
  return node(name, { x, y, size: [130, 140], scale: connectorScale }, [
    component(RigidBody, { type, gravityScale: 0, fixedRotation: name !== 'nut', angularDamping: 5, maySleep: false }),
    weight(40, 10),
    component(WeldJoint, { anchor: { x: 0, y: -40 } }),
    component(CircleCollider, { tag, radius: 38 }),
    component(GRConnetNode, { curConnectNodeType, movesRatio: 5, finger }),
    pictureNode('spr1', picture),
    pictureNode('spr2', art.joinedPicture, { active: false }),
    pictureNode('spr3', picture, { active: false }),
  ]);
}

function ropeNode([head, length, from, to]: Rope, colour: ToneName, finger: FirstFinger): Node {
  const [first, last] = [connector(head, from, finger), connector('hook', to, finger)];
  // Even a very short rope gets three links. A length of 375 gives round(12.5) = 13 links of at
  // most 28.8 each, which together allow the full length.
  const links = Math.max(3, Math.round(length / segmentLength));
  // The cord starts 50 * 0.8 = 40 below a ring's middle, but right at the middle of a nut or peg.
  // It ends 48 above the hook's middle. The maker lowers its hooks by 88 or 48 to match, so change
  // these numbers together.
  const start = { x: from[0], y: from[1] - (head === 'ring' ? 50 * connectorScale : 0) };
  const way = { x: to[0] - start.x, y: to[1] + 60 * connectorScale - start.y };
  const ropeCutPrefab = prefab('segment', () =>
    node('segment', { size: [(2 * Math.hypot(way.x, way.y)) / links, 1] }, [
      component(RigidBody, { gravityScale: 2, damping: 3, angularDamping: 5 }),
      weight(8, 0.25),
      component(RopeJoint, { maxLength: length / links }),
    ]),
  );
  return node('rope', {}, [
    component(GRRopeNode, {
      isInitRope: true,
      ropeCutNum: links + 1,
      ropeCutPrefab,
      startNode_1: first.get(GRConnetNode),
      startNode_2: last.get(GRConnetNode),
    }),
    node('segments', { ...start, angle: angleOf(way) }, [
      component(Graphics, { lineWidth: 19, strokeColor: tone[colour].lip }),
      node('core', {}, [component(Graphics, { lineWidth: 11, strokeColor: tone[colour].base })]),
    ]),
    first,
    last,
  ]);
}

/**
 * The bracket fills the gap between the axle and y = 520: for a gear at 360 it is 160 high and
 * centred on 440. Turned by -60 degrees, the magnet starts at the lower left, just past the
 * bottom. Going clockwise, it has 300 degrees to go before it comes by straight below, which takes
 * 5 seconds at the usual speed.
 */
function gearNodes([x, y]: Spot, angleNum: number): Node[] {
  const magnet = { x: 0, y: -arm };
  return [
    pictureNode('bracket', art.bracketPicture(520 - y), { x, y: (520 + y) / 2 }),
    pictureNode('gear', wheel(12, 236), { x, y, angle: -60 }, [
      component(RigidBody, { type: 'kinematic', maySleep: false }),
      component(WeldJoint, { anchor: magnet }),
      component(CircleCollider, { tag: Tag.magnet, radius: 22, offset: magnet }),
      component(GRGearNode, { angleNum }),
      pictureNode('magnet', art.magnetPicture, magnet),
    ]),
  ];
}

/**
 * The body is made ahead of the nodes because both the stone and the slide joint on the rails need
 * the same one. It starts static, so the stone hangs still at first.
 */
function stoneNodes(x: number, number: number): Node[] {
  const body = component(RigidBody, { type: 'static', gravityScale: 3, fixedRotation: true, maySleep: false });
  // The box covers the lower part of the stone: 140 - 70 = 70 high with its middle at -105, so it
  // reaches from 140 to 70 below the eye.
  const height = stone.bottom - 70;
  const figure = figures[number % figures.length];
  const above = node('stone', { x, y: stone.y }, [
    body,
    weight(60, 10),
    component(CircleCollider, { tag: Tag.eye, radius: 30 }),
    component(BoxCollider, {
      tag: Tag.sharp,
      size: { width: stone.width, height },
      offset: { x: 0, y: height / 2 - stone.bottom },
    }),
    component(GRStoneNode, { stoneY: stone.y + stone.lift }),
    pictureNode('look', art.stonePicture),
    pictureNode('mark', art.markPicture),
    pictureNode('wedges', art.wedgesPicture),
  ]);
  return [
    pictureNode('rails', art.railsPicture, { x, y: stone.y }, [
      component(RigidBody, { type: 'static' }),
      component(SlideJoint, { other: body, anchor: { x: 0, y: -stone.fall }, reach: 600 }),
    ]),
    node('role', { x, y: floorY }, [
      component(GRRoleNode, { idle: 'jinzhang', above, calm: figure.with({ motions: { shengli: lowCheer } }) }),
      component(BoxCollider, { size: { width: 80, height: 146 }, offset: { x: 0, y: 73 } }),
      node('figure', { scale: 1.2 }, [component(Figure, { data: figure })]),
    ]),
    above,
  ];
}

/** The corners of the hall in which nobody stands. */
const freeCorners = (stones: readonly number[]) =>
  [-290, 290].filter((corner) => stones.every((x) => Math.abs(x - corner) > 180));

export function gearLevel({ gears, stones, ropes, guide }: GearLevel, number: number): Node {
  const finger = new FirstFinger();
  // Only a board with several gears and several stones is slowed down: a round then takes 8
  // seconds instead of 6.
  const speed = gears.length > 1 && stones.length > 1 ? gearSpeed.forTwoNuts : gearSpeed.usual;
  // At most one barrel is placed. With a single stone at 0 it stands at -290; with stones at -170
  // and 170 both corners are too near, and there is none.
  return node('gearRescue', {}, [
    component(GearRescueGameLogic),
    pictureNode('hall', art.hallPicture(number)),
    gears.map((gear) => gearNodes(gear, speed)),
    freeCorners(stones)
      .slice(0, 1)
      .map((x) => pictureNode('barrel', art.barrelPicture, { x, y: floorY + 85 })),
    stones.map((x, i) => stoneNodes(x, number + 3 * i)),
    ropes.map((rope, i) => ropeNode(rope, ropeColours[i], finger)),
    clickInput('inputNode'),
    guide && guideHand(guide),
  ]);
}

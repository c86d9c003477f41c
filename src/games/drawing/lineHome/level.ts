import { leaves, stars as sparkles } from '../../../art/effects';
import { tone } from '../../../art/palette';
import {
  component,
  Figure,
  type Node,
  node,
  type Pieces,
  type Point,
  pictureNode,
  type Rect,
  sprite,
} from '../../../engine';
import { PolygonCollider } from '../../../engine/overlaps';
import { backdrop } from '../../../kits/Backdrop';
import { ByDepth } from '../../../kits/ByDepth';
import { LookLine } from '../../../kits/drawing/LookLine';
import { guideHand } from '../../../kits/GuideHand';
import { DragCtrl } from '../../../kits/input/DragCtrl';
import {
  type Animal,
  animals,
  bridge,
  doorstep,
  type Ground,
  groundPicture,
  home,
  lineLooks,
  mat,
  others,
  pencilPicture,
  sight,
  starPicture,
  thingPicture,
  thingScale,
  trail,
} from './art';
import { RiverObjectType, RiverResultEffect } from './RiverDef';
import { RiverDrawLogic } from './RiverDrawLogic';
import { RiverGameLogic } from './RiverGameLogic';
import { RiverGameObject } from './RiverGameObject';
import { RiverMoveObject } from './RiverMoveObject';
import { RiverParting } from './RiverParting';
import { RiverPencil } from './RiverPencil';
import { RiverRouteMove } from './RiverRouteMove';
import { RiverRub } from './RiverRub';
import { boxes, halfSize, meadow, outlineOf, type Spot, type Thing } from './things';

export interface Walker {
  who: Animal;
  at: Spot;
  home: Spot;
  /** Who waits there in place of a house. */
  friend?: 'mother' | 'princess';
}

/** Somebody with a way of its own. A hunter chases whoever comes into its sight. */
export interface Stranger {
  who: 'turtle' | 'hedgehog' | 'wolf';
  way: readonly Spot[];
  sight?: number;
}

export interface LineHomeLevel {
  ground: Ground;
  walkers: readonly Walker[];
  things?: readonly Thing[];
  /** To be fetched on the way. */
  stars?: readonly Spot[];
  strangers?: readonly Stranger[];
  /** Where ways may cross: x, y, width, height. */
  bridges?: readonly (readonly [number, number, number, number])[];
  /** Units a second. */
  speed?: number;
  /** The hand shows the first animal's way. */
  guide?: readonly Spot[];
}

const size = 0.86;
/** Strangers are counted from here, so that no animal finds their goals. */
const firstStranger = 100;

const box = (name: string, { x, y, width, height }: Rect): Node =>
  node(name, { x: x + width / 2, y: y + height / 2, size: [width, height] });

const walker = ({ who, at: [x, y], friend }: Walker, mId: number): Node => {
  const { figure, colour } = animals[who];
  const isChild = friend === 'mother';
  const effect = friend === 'princess' ? RiverResultEffect.变身 : RiverResultEffect.无;
  const body = (name: string, data: typeof figure, active = true) =>
    node(name, { size: [100, 140], scale: isChild ? 0.66 : size, anchor: [0.5, 0], active }, [
      component(Figure, { data }),
    ]);
  return node(who, { x, y }, [
    component(RiverRouteMove),
    component(RiverMoveObject, { mId, drawColor: tone[colour].base, resultEffectType: effect }),
    box('rect', boxes.walker),
    box('touch', boxes.touch),
    body('figure', figure),
    friend === 'princess' && body('changeSpine', others.prince, false),
  ]);
};

const goal = ({ who, home: [x, y], friend }: Walker, mId: number): Node => {
  const { figure } = animals[who];
  const waiting = friend === 'princess' ? others.princess : figure;
  const looks: Pieces = friend
    ? [
        pictureNode('mat', mat(who)),
        node('figure', { x: 34, size: [100, 140], anchor: [0.5, 0], scale: 1 }, [
          component(Figure, { data: waiting, auto: 'daiji' }),
        ]),
      ]
    : [pictureNode('house', home(who, size), { anchor: [0.5, 0] })];
  return node(`${who} home`, { x, y }, [
    component(RiverGameObject, { mId, isMatch: true }),
    box('rect', boxes.home),
    node('matchPos', friend ? { x: -34, y: -4 } : { y: -12 }),
    pictureNode('doorstep', doorstep(), { opacity: 0 }),
    looks,
  ]);
};

const trap = (thing: Thing, ground: Ground): Node => {
  const [kind, x, y] = thing;
  const [rx, ry] = halfSize(thing);
  const look = pictureNode(kind, thingPicture(thing, ground), { scale: thingScale(thing, ground) });
  return node(kind, { x, y, size: [2 * rx, 2 * ry] }, [
    component(PolygonCollider, { points: outlineOf(thing) }),
    // These read the outline before the piece takes it.
    kind === 'crate' && component(DragCtrl),
    kind === 'leaves' && [component(RiverRub, { mTarget: look }), component(RiverParting, { effect: leaves })],
    component(RiverGameObject, { mType: RiverObjectType.障碍物 }),
    node('rect', { size: [2 * rx, 2 * ry] }),
    look,
  ]);
};

/** The hedges round the board: a line stops there. */
const fence = (): Node => {
  const { x, y, width, height } = meadow;
  return node('fence', {}, [
    component(RiverGameObject, { mType: RiverObjectType.障碍物 }),
    node('rect', { x: x + width / 2, y: y + height / 2, size: [width, height] }),
  ]);
};

const star = ([x, y]: Spot): Node =>
  node('star', { x, y }, [
    component(RiverGameObject, { mType: RiverObjectType.必须触碰的物体 }),
    component(RiverParting, { effect: sparkles }),
    box('rect', boxes.star),
    pictureNode('picture', starPicture),
  ]);

const stranger = ({ who, way, sight: range }: Stranger, i: number): Node => {
  const [x, y] = way[0];
  return node(who, { x, y }, [
    component(RiverRouteMove),
    component(RiverMoveObject, {
      mId: firstStranger + i,
      aiWays: way.map(([wx, wy]) => ({ x: wx, y: wy, z: 100 })),
      isAttacker: range !== undefined,
      findRange: range,
      findSpeed: 420,
    }),
    box('rect', boxes.walker),
    box('touch', boxes.touch),
    range !== undefined && pictureNode('sight', sight(range)),
    node('figure', { size: [100, 140], anchor: [0.5, 0], scale: size }, [component(Figure, { data: others[who] })]),
  ]);
};
/** Where its way ends, a stranger is at home. */
const strangerGoal = ({ way }: Stranger, i: number): Node => {
  const [x, y] = way.at(-1)!;
  return node('end', { x, y }, [component(RiverGameObject, { mId: firstStranger + i }), box('rect', boxes.walker)]);
};

export function lineHomeLevel(level: LineHomeLevel, number: number): Node {
  const { ground, walkers, things = [], stars = [], strangers = [], bridges = [], speed = 250, guide } = level;
  const zones = bridges.map(([x, y, width, height]) =>
    component(PolygonCollider, {
      offset: { x, y },
      points: [-1, 1].flatMap((side) => [
        { x: (side * width) / 2, y: (-side * height) / 2 },
        { x: (side * width) / 2, y: (side * height) / 2 },
      ]),
    }),
  );
  const traps = things.map((thing) => trap(thing, ground));
  // What can be moved feels the finger itself, though the lines lie above it.
  const isFree = (point: Point) => !traps.some((piece) => piece.listeners?.length && piece.valid && piece.holds(point));
  return node('lineHome', {}, [
    component(RiverGameLogic, { touchTime: speed }),
    backdrop(groundPicture(ground, number % 7)),
    node('trapRoot', {}, [component(ByDepth), fence(), traps]),
    node('bridges', {}, [
      bridges.map(([x, y, width, height]) => pictureNode('bridge', bridge(width, height), { x, y })),
    ]),
    node('trails', {}, [strangers.map(({ way }) => pictureNode('trail', trail(way)))]),
    node('endRoot', {}, [component(ByDepth), walkers.map(goal), strangers.map(strangerGoal)]),
    node('draw', {}, [
      component(RiverDrawLogic),
      node('touchNode', { size: [1100, 1700], hitTest: isFree }),
      node('line', {}, [component(LookLine, { looks: lineLooks })]),
    ]),
    node('intersectRoot', {}, [zones]),
    node('specialRoot', {}, [stars.map(star)]),
    node('startRoot', {}, [component(ByDepth), walkers.map(walker), strangers.map(stranger)]),
    node('pencil', { size: [84, 84], anchor: [0.08, 0.08], opacity: 0 }, [
      sprite(pencilPicture),
      component(RiverPencil),
    ]),
    guide && guideHand(guide),
  ]);
}

/*
 * Builds the node tree of one board from plain data. lineHomeLevel hands each list to a small
 * builder, and the builders hang River components on the nodes, which carry the play from there.
 * An animal and its home belong together by mId, their common index in walkers; strangers and the
 * ends of their ways share ids from 100 upwards. The obstacles are built before the tree, because
 * the drawing surface has to ask them which touches to leave alone. Spots count from the middle of
 * the board, with y growing upwards.
 */
import { tone } from '../../../art/drawing/palette';
import { leaves, stars as sparkles } from '../../../art/figures/effects';
import { groundPicture } from '../../../art/scenery/beyond';
import type { Ground } from '../../../art/scenery/seasons';
import {
  component,
  Figure,
  label,
  type Node,
  node,
  type Pieces,
  type Point,
  pictureNode,
  type Rect,
  sprite,
} from '../../../engine';
import { distanceToSegment, rectCorners, type Spot } from '../../../engine/geometry';
import { PolygonCollider } from '../../../engine/overlaps';
import { LookLine } from '../../../kits/drawing/LookLine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { ByDepth } from '../../../kits/screen/ByDepth';
import { guideHand } from '../../../kits/screen/GuideHand';
import { TapWish } from '../../../kits/screen/TapWish';
import {
  type Animal,
  animals,
  bridge,
  denPicture,
  doorstep,
  home,
  lineLooks,
  mat,
  others,
  pencilPicture,
  raftPicture,
  sight,
  starPicture,
  swimmerOf,
  thingPicture,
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
import { RiverSigns } from './RiverSigns';
import { RiverSleep } from './RiverSleep';
import { boxes, halfSize, meadow, outlineOf, sizeFor, type Thing } from './things';

export interface Walker {
  who: Animal;
  /**
   * Where the feet stand: the figure is anchored at its lower edge and reaches up from here.
   */
  at: Spot;
  /**
   * The door, not the middle of the house. An animal comes to rest at matchPos, which lies 2 above
   * this spot, or 34 to the left and 4 below it beside a friend.
   */
  home: Spot;
  /** Who waits there in place of a house. */
  friend?: 'mother' | 'princess';
}

/** Somebody with a way of its own. A hunter chases whoever comes into its sight. */
export interface Stranger {
  /**
   * Chooses the looks only. Whether it hunts or falls asleep follows from sight and den, whoever
   * it is.
   */
  who: 'turtle' | 'hedgehog' | 'wolf';
  /**
   * Needs at least two spots, as the trail and the flower check read the second one. Only the
   * first stretch is drawn, so a patrol should go to and fro between the same two spots, and a way
   * to a den should have just these two, since the den is pictured at the second.
   */
  way: readonly Spot[];
  /**
   * Radius of its sight in units, also drawn round it. Left out, it is no attacker; any number,
   * even 0, makes it one.
   */
  sight?: number;
  /** Its way ends there, and it sleeps. */
  den?: true;
}

export interface LineHomeLevel {
  ground: Ground;
  /**
   * The order counts: the index becomes the id that ties an animal to its home, and the length
   * decides how big all figures are.
   */
  walkers: readonly Walker[];
  things?: readonly Thing[];
  /** To be fetched on the way. */
  stars?: readonly Spot[];
  /** Stars that can be pulled. */
  rafts?: readonly Spot[];
  strangers?: readonly Stranger[];
  /** Where ways may cross: x, y, width, height. */
  bridges?: readonly (readonly [number, number, number, number])[];
  /** Units a second. */
  speed?: number;
  /** The hand shows the first animal's way. */
  guide?: readonly Spot[];
}

/** Strangers are counted from here, so that no animal finds their goals. */
const firstStranger = 100;

/**
 * Turns a rectangle given by its lowest corner into a node placed by its middle: x -40 with width
 * 80 gives a node at x 0.
 */
const box = (name: string, { x, y, width, height }: Rect): Node =>
  node(name, { x: x + width / 2, y: y + height / 2, size: [width, height] });

/**
 * mId must be the same index that goal gets for this walker, or the animal has no home to match.
 */
const walker = ({ who, at: [x, y], friend }: Walker, mId: number, size: number): Node => {
  const { figure, colour } = animals[who];
  // A child is drawn at 0.72 of the common size, while its mother in goal stands at full scale, so
  // the two can be told apart although they share one figure.
  const isChild = friend === 'mother';
  const effect = friend === 'princess' ? RiverResultEffect.变身 : RiverResultEffect.无;
  // Scales about the feet, so a smaller figure still stands on the same spot. The second body, the
  // prince, starts inactive on the very place of the first.
  const body = (name: string, data: typeof figure, active = true) =>
    node(name, { size: [100, 140], scale: isChild ? 0.72 * size : size, anchor: [0.5, 0], active }, [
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

const goal = ({ who, home: [x, y], friend }: Walker, mId: number, size: number): Node => {
  const { figure } = animals[who];
  // Without a princess the friend is a mother, who is the same animal as the walker.
  const waiting = friend === 'princess' ? others.princess : figure;
  const looks: Pieces = friend
    ? [
        pictureNode('mat', mat(who)),
        node('figure', { x: 34, size: [100, 140], anchor: [0.5, 0], scale: 1 }, [
          component(Figure, { data: waiting, auto: 'daiji' }),
        ]),
      ]
    : [pictureNode('house', home(who, size), { anchor: [0.5, 0] })];
  // With a friend the figure stands 34 to the right and matchPos lies 34 to the left, so the two
  // end up side by side on the mat, 68 apart. The doorstep is there from the start but invisible.
  return node(`${who} home`, { x, y }, [
    component(RiverGameObject, { mId, isMatch: true }),
    box('rect', friend ? boxes.friend : boxes.house),
    node('matchPos', friend ? { x: -34, y: -4 } : { y: 2 }),
    pictureNode('doorstep', doorstep(), { opacity: 0 }),
    looks,
  ]);
};

/** While they walk, it is too late to clear their ways. */
const isDrawing = () => RiverGameLogic.inst.startTarget.some(({ haveWayPoint }) => !haveWayPoint);

/**
 * The kind decides what a finger can do: a crate is dragged, leaves are rubbed away, and the rest
 * only stands in the way. The hints on crates and leaves stay open while somebody still has no
 * way.
 */
const trap = (thing: Thing, ground: Ground): Node => {
  const [kind, x, y] = thing;
  const [rx, ry] = halfSize(thing);
  const look = pictureNode(kind, thingPicture(thing, ground));
  const swimmer = swimmerOf(thing, ground);
  if (swimmer) look.add(pictureNode('swimmer', swimmer, { x: 0.2 * rx, y: 12 }));
  // A finger may rub the outermost leaves, too, which lie beyond the outline that stops a line.
  const { width, height } = kind === 'leaves' ? look : { width: 2 * rx, height: 2 * ry };
  // This size is what a finger can hit. The collider and the rect child keep to the outline, so
  // enlarging the one does not make lines stop earlier.
  return node(kind, { x, y, size: [width, height] }, [
    component(PolygonCollider, { points: outlineOf(thing) }),
    component(RiverGameObject, {
      mType: RiverObjectType.障碍物,
      canDrag: kind === 'crate',
      isRubRemove: kind === 'leaves',
    }),
    kind === 'leaves' && component(RiverParting, { effect: leaves }),
    kind === 'leaves' && component(TapWish, { wish: '擦一擦', isOpen: isDrawing }),
    kind === 'crate' && component(TapWish, { isOpen: isDrawing }),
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

/**
 * A raft is the same star with canDrag set, so it has to be fetched just as well. Keep the arrow
 * function when mapping over spots: map passes the index second, where canDrag stands.
 */
const star = ([x, y]: Spot, canDrag = false): Node =>
  node('star', { x, y, size: [110, 110] }, [
    component(RiverGameObject, { mType: RiverObjectType.必须触碰的物体, canDrag }),
    component(RiverParting, { effect: sparkles, swings: true }),
    canDrag && component(TapWish, { isOpen: isDrawing }),
    box('rect', boxes.star),
    pictureNode('picture', canDrag ? raftPicture : starPicture),
  ]);

/**
 * The id has to agree with strangerGoal, which gets the same index: the second stranger and its
 * end are both 101.
 */
const stranger = ({ who, way, sight: range, den }: Stranger, i: number, size: number): Node => {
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
    den && component(RiverSleep),
    den && node('sleep', { x: 46, y: 150 * size, active: false }, [label('Zzz', 44, { color: tone.navy.base })]),
    node('figure', { size: [100, 140], anchor: [0.5, 0], scale: size }, [component(Figure, { data: others[who] })]),
  ]);
};
/** Where its way ends, a stranger is at home. */
const strangerGoal = ({ way }: Stranger, i: number): Node => {
  // The very last spot, however often the way turns: a patrol of 20 spots ends at the twentieth.
  const [x, y] = way.at(-1)!;
  return node('end', { x, y }, [component(RiverGameObject, { mId: firstStranger + i }), box('rect', boxes.walker)]);
};

/** Whether something stands here, so that no flower grows through it and no bush looks like an obstacle. */
function covers(
  { walkers, things = [], stars = [], bridges = [], strangers = [] }: LineHomeLevel,
  x: number,
  y: number,
): boolean {
  // A box that reaches further up than down, since figures and houses rise from their spot. For a
  // walker at (0, -300) it covers x between -90 and 90 and y between -330 and -130.
  const near = ([px, py]: Spot, wide: number, up: number, down = 30) =>
    Math.abs(x - px) < wide && y > py - down && y < py + up;
  return (
    // Where the bushes of a plain meadow stand.
    Math.abs(x) > 320 ||
    strangers.some(
      ({ way: [[ax, ay], [bx, by]] }) => distanceToSegment({ x, y }, { x: ax, y: ay }, { x: bx, y: by }) < 60,
    ) ||
    walkers.some(({ at, home }) => near(at, 90, 170) || near(home, 140, 190)) ||
    things.some((thing) => {
      const [rx, ry] = halfSize(thing);
      // Things are placed by their middle, so they need the same margin above and below. Half
      // sizes of 130 and 80 keep 190 free to each side and 120 up and down.
      return near([thing[1], thing[2]], rx + 60, ry + 40, ry + 40);
    }) ||
    stars.some((spot) => near(spot, 70, 70, 70)) ||
    bridges.some(([bx, by, width, height]) => near([bx, by], width / 2 + 30, height / 2 + 50, height / 2 + 50))
  );
}

export function lineHomeLevel(level: LineHomeLevel, number: number): Node {
  const {
    ground,
    walkers,
    things = [],
    stars = [],
    rafts = [],
    strangers = [],
    bridges = [],
    speed = 250,
    guide,
  } = level;
  // A bridge of 120 by 60 gets a zone 120 wide and 160 high, so ways may also meet just before or
  // behind the planks.
  const zones = bridges.map(([x, y, width, height]) =>
    component(PolygonCollider, {
      offset: { x, y },
      // Both banks belong to it.
      points: rectCorners({ x: -width / 2, y: -height / 2 - 50, width, height: height + 100 }),
    }),
  );
  // One size for all figures, strangers included, though only the animals are counted.
  const size = sizeFor(walkers.length);
  // Built once and used twice: isFree must ask the very nodes that hang in trapRoot, as these get
  // dragged and rubbed away.
  const traps = things.map((thing) => trap(thing, ground));
  // What can be moved feels the finger itself, though the lines lie above it.
  const isFree = (point: Point) => !traps.some((piece) => piece.listeners?.length && piece.valid && piece.holds(point));
  // Hides the imported effect of the same name inside this function. The hand is tied to the first
  // heap and gets no condition on a board without leaves.
  const leaves = traps.find(({ name }) => name === 'leaves');
  // The order of the children is the order of the layers: lines run over traps, bridges and homes,
  // but below stars and walkers.
  return node('lineHome', {}, [
    // Long enough to see how it ended.
    component(RiverGameLogic, { touchTime: speed, winDelay: 0.8, loseDelay: 0.8 }),
    backdrop(
      groundPicture(ground, number % 7, {
        name: `lineHome ${number}`,
        // The picture counts from its top left corner with y downwards, the board from its middle
        // with y upwards: (375, 967) there is (0, -300) here.
        cover: (x, y) => covers(level, x - 375, 667 - y),
      }),
    ),
    node('trapRoot', {}, [component(ByDepth), fence(), traps]),
    node('bridges', {}, [
      bridges.map(([x, y, width, height]) => pictureNode('bridge', bridge(width, height), { x, y })),
    ]),
    node('trails', {}, [
      strangers.map(({ way }) => pictureNode('trail', trail(way.slice(0, 2)))),
      strangers.map(({ way, den }) => den && pictureNode('den', denPicture, { x: way[1][0], y: way[1][1] })),
    ]),
    node('endRoot', {}, [component(ByDepth), walkers.map((one, i) => goal(one, i, size)), strangers.map(strangerGoal)]),
    node('draw', {}, [
      component(RiverDrawLogic),
      node('touchNode', { size: [1100, 1700], hitTest: isFree }),
      node('line', {}, [component(LookLine, { looks: lineLooks })]),
    ]),
    node('intersectRoot', {}, [zones]),
    node('specialRoot', {}, [stars.map((spot) => star(spot)), rafts.map((spot) => star(spot, true))]),
    node('startRoot', {}, [
      component(ByDepth),
      walkers.map((one, i) => walker(one, i, size)),
      strangers.map((one, i) => stranger(one, i, size)),
    ]),
    node('signs', {}, [component(RiverSigns)]),
    node('pencil', { size: [84, 84], anchor: [0.08, 0.08], opacity: 0 }, [
      sprite(pencilPicture),
      component(RiverPencil),
    ]),
    guide && guideHand(guide, leaves && (() => leaves.valid)),
  ]);
}

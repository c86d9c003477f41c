/*
 * Turns the plain data of one level into the node tree that is played. `buildBlockPaveLevel`
 * closes the land's upper edge into one polygon for the picture and a shallower one for the body,
 * then sets pools, goal, blocks, walker, clock and start button around them. The game logic
 * component is made before the tree, because the `FreeSlots` of the blocks have to be given that
 * same instance. Nodes are built anew on each call, so the maker can replay one board many times
 * without one trial changing the next.
 */
import { tone, white } from '../../../art/drawing/palette';
import { ghost } from '../../../art/figures/cast/ghost';
import { wolf } from '../../../art/figures/cast/wolf';
import { key } from '../../../art/panels/keys';
import { plaque } from '../../../art/panels/panels';
import { asBoard } from '../../../art/scenery/behind';
import { world } from '../../../art/scenery/worlds';
import { ground } from '../../../art/things/ground';
import { house } from '../../../art/things/houses';
import {
  BoxCollider,
  component,
  Figure,
  type FigureData,
  label,
  type Node,
  node,
  type Pieces,
  PolygonCollider,
  pictureNode,
  stage,
} from '../../../engine';
import { rectCorners, type Spot } from '../../../engine/geometry';
import { BodyCircle, BodyPolygon, RigidBody } from '../../../engine/physics';
import { CountDown, countDown } from '../../../flow/rules/CountDown';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { gestureHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { badgePicture } from '../common/pieces/art';
import { ChangeType } from '../common/pieces/JigsawPuzzleDef';
import { trayPicture } from '../common/table/art';
import { boundsOf, pointsOf, tray } from '../common/table/layout';
import { bedrockPicture, blockPicture, blockTones, countries, floodPicture, nestPicture, planPicture } from './art';
import { BBPDragNodeLogic } from './BBPDragNodeLogic';
import { BBPMoveNodeLogic } from './BBPMoveNodeLogic';
import { BBPRoleNodeLogic } from './BBPRoleNodeLogic';
import { BuildBlockPaveLogicType, tags } from './BuildBlockPaveDef';
import { BuildBlockPaveGameLogic } from './BuildBlockPaveGameLogic';
import { walkerOf } from './cast';
import { FreeSlots } from './FreeSlots';
import { PressedOnce, Rising } from './shows';
import { landBottom, type PaveLevel, pitch, roadY, shrunk, titleSize, titleY, trayY } from './things';

/**
 * Radius of the walker's round body. Its centre is lifted by the same amount, so the lowest point
 * lies on the node's origin and `from` is the spot where the feet stand.
 */
const foot = 26;
/** A brisk step: once it has set off there is nothing left to do. */
const walk = 270;
/** From the lower edge of the screen to the start button. */
const startAbove = 84;

/** The only word: the start button lies elsewhere on every screen. */
export const startWord = (): Solution => [{ tap: [0, startAbove - stage.height / 2] }];

/**
 * Unless told otherwise the box stands on the node's origin, its middle half its height up. The
 * walker's body zone reaches from 0 to 100; his zone for the nest, with 100 as `y`, from 80 to
 * 120.
 */
const zone = (tag: number, width: number, height: number, y = height / 2) =>
  component(BoxCollider, { tag, size: { width, height }, offset: { x: 0, y } });
const solid = (points: BodyPolygon['points']) => [
  component(RigidBody, { type: 'static' }),
  component(BodyPolygon, { points }),
];
/**
 * Centred on the node, unlike a zone, so whoever uses it places the middle and not the foot.
 */
const slab = (width: number, height: number) => rectCorners({ x: -width / 2, y: -height / 2, width, height });
/**
 * A `way` of -1 mirrors the figure through its horizontal scale, which the ones waiting at the
 * goal use.
 */
const figure = (data: FigureData, way = 1) =>
  node('figure', { size: [100, 140], anchor: [0.5, 0], scaleX: 0.9 * way, scaleY: 0.9 }, [component(Figure, { data })]);

/**
 * The trick decides what a finger may do with the walker: `carry` lets him be dragged, `turn` lets
 * him be turned, and `title` changes nothing here. The zone at his head exists only where there is
 * a nest to touch.
 */
function role({ place, from: [x, y], trick, nest, wolf: isPlayHit }: PaveLevel): Node {
  return node('role', { x, y, size: [110, 140], anchor: [0.5, 0] }, [
    component(RigidBody, { fixedRotation: true }),
    // A round foot without friction: seams and small steps don't stop it.
    component(BodyCircle, { radius: foot, offset: { x: 0, y: foot }, friction: 0, density: 2 }),
    zone(tags.body, 36, 100),
    nest && zone(tags.sensitive, 60, 40, 100),
    component(BBPRoleNodeLogic, { speedX: walk, canDrag: trick === 'carry', canTurnDir: trick === 'turn', isPlayHit }),
    figure(walkerOf(place)[0]),
  ]);
}

/** So short a time would be red from the start; it shall be only when the walker is late. */
function clock(seconds: number): Node {
  const made = countDown(seconds);
  made.get(CountDown)!.hurry = 2;
  return made;
}

/**
 * The title is a solid piece of road, four columns long and one cell high: 288 by 72. The maker
 * puts the gap half a cell under `roadY`, at 204, so a slab centred there has its upper side at
 * 240, level with the road. The target node comes first because the drag logic is handed the node
 * itself.
 */
function title(place: number, [x, y]: Spot): Pieces {
  const [width, height] = titleSize;
  const targetNode = node('gap', { x, y, size: [width / 2, 2 * height] });
  return [
    targetNode,
    pictureNode('title', plaque(width, height, 18, 6), { y: titleY }, [
      solid(slab(width, height)),
      component(BBPDragNodeLogic, { targetNode }),
      node('text', {}, [label(`第 ${place} 关`, 46)]),
    ]),
  ];
}

export function buildBlockPaveLevel(level: PaveLevel): Node {
  const { place, pools, blocks, to, nest, trick, gap, guide } = level;
  // Places count from 1, so the first level gets the first country, and after the last one the row
  // starts again.
  const country = countries[(place - 1) % countries.length];
  // Carry and turn levels run as falling ones even if their data doesn't say so; title levels
  // don't. The same flag picks the version of the logic and the look of the blocks, so the two
  // can't disagree.
  const falls = !!level.falls || trick === 'carry' || trick === 'turn';
  const edge = pointsOf(level.land);
  // Two more corners, first right and then left, close the open edge into a polygon. The order
  // matters: swapped, the outline would cross itself.
  const downTo = (y: number) => [...edge, { x: edge.at(-1)!.x, y }, { x: edge[0].x, y }];
  const painted = downTo(-420);
  const [walker] = walkerOf(place);
  const head = walker.parts.find(({ name }) => name === 'head')!.picture.svg();
  // The wolf goes before the rule of odd and even. Without him, odd places leave this undefined
  // and a house with the walker's own head stands at the goal; even places get a figure from four
  // places further on.
  const waiter = level.wolf ? figure(wolf, -1) : place % 2 ? undefined : figure(walkerOf(place + 4)[0], -1);
  const logic = component(BuildBlockPaveGameLogic, {
    version: falls ? BuildBlockPaveLogicType.OriginalVersion : BuildBlockPaveLogicType.NewVersion,
    endSpine: waiter?.get(Figure),
    isHideEndRole: level.wolf,
    winDelay: 0.5,
    loseDelay: 1,
  });
  const landPicture = (points: typeof edge) => {
    const { x, y } = boundsOf(points);
    // Short edges grow no grass: on the floor of a gap it would hide the gap's shape.
    const outline = points.flatMap(({ x, y }, i) => {
      // The last point has no successor and falls back on its own `x`, so it can't count as a
      // floor. Neither can a wall, whose two ends share one `x`.
      const right = points[i + 1]?.x ?? x;
      const isFloor = right > x && pools.some((pool) => pool[0] <= x && x < pool[1]);
      // A floor two columns wide, 144, becomes six points at 0, 24 … 120, and the next corner ends
      // the last piece. Floors span whole columns of 72, so the division leaves no rest. `y` is
      // negated because pictures count downwards.
      return Array.from({ length: isFloor ? (right - x) / 24 : 1 }, (_, n) => [x + 24 * n, -y] as const);
    });
    return pictureNode('land', asBoard(ground(outline, country.ground)), { x, y });
  };
  // This comes to 24 and has to agree with the maker, which digs its deepest gaps to the same
  // height.
  const deepest = roadY - 3 * pitch;
  return node('buildBlockPave', {}, [
    logic,
    // Raised, so that its hills are seen over the road.
    node('sky', { y: 380 }, [backdrop((width, height) => world(country.sky, width, height, place % 5))]),
    pools.map(([left, right, y]) => {
      // With a flat road at 240 the maker sets the surface to 214, so the pool is 190 high. The
      // hazard, shifted up by 16, then reaches from 230 down to 40 and begins 10 below the road.
      const [width, height] = [right - left, y - deepest];
      return node('pool', { x: (left + right) / 2, y }, [
        // It reaches over the water: whoever strides over a hole of one column hardly dips.
        zone(tags.hazard, width, height, 16 - height / 2),
        pictureNode('flood', floodPicture(width, height, country.flood), { anchor: [0.5, 1] }),
      ]);
    }),
    pictureNode('plan', planPicture(level.road), { y: roadY - pitch }),
    landPicture(painted),
    pictureNode('bedrock', bedrockPicture(country.ground), { y: -400, anchor: [0.5, 1], scale: 100 }),
    node('mapNode', {}, [node('land', {}, solid(downTo(landBottom)))]),
    pictureNode('tray', trayPicture(country.felt), { y: trayY }, [
      node('floor', { y: -tray.height / 2 }, solid(slab(1200, 36))),
      [-1, 1].map((side) => node('side', { x: (side * tray.width) / 2 }, solid(slab(36, tray.height)))),
    ]),
    node('end', { x: to[0], y: to[1] }, [
      zone(tags.goal, waiter ? 60 : 20, 150),
      waiter ?? pictureNode('house', house(walker.name, head, 'berry'), { anchor: [0.5, 0], scale: 0.72, y: -4 }),
    ]),
    nest && pictureNode('nest', nestPicture, { x: nest[0], y: nest[1], anchor: [0.5, 0] }, [zone(tags.deadly, 50, 90)]),
    node(
      'moveNode',
      {},
      blocks.map((block, i) => {
        const picture = blockPicture(block, blockTones[(place + i) % blockTones.length], !falls);
        // The first stud is the middle of a cell and so lies on the block, while the middle of the
        // box may fall outside a bent one. That is why the badge sits here.
        const [x, y] = block.studs;
        return pictureNode('block', picture, { x: block.at[0], y: block.at[1] }, [
          // With a hair of play, blocks that fall don't jam.
          component(PolygonCollider, { points: shrunk(pointsOf(block.outline), 0.6) }),
          component(FreeSlots, { logic }),
          component(BBPMoveNodeLogic, { AdsorbDis: 48, isClickRotate: !!block.turns }),
          block.turns && pictureNode('badge', badgePicture(ChangeType.Rotation), { x, y, scale: 0.62 }),
        ]);
      }),
    ),
    gap && title(place, gap),
    role(level),
    node('youlingSpine', { active: false, zIndex: 2, opacity: 220 }, [component(Rising), figure(ghost)]),
    node('clock', { x: -256 }, [atEdge('top', 200), clock(trick === 'turn' ? 6 : 5)]),
    pictureNode('btnStart', key(300, 112, 'sun'), {}, [
      atEdge('bottom', startAbove),
      component(PressedOnce),
      node('text', { y: 8 }, [label('出发', 56, { color: white, cut: tone.sun.deep })]),
    ]),
    guide && gestureHand(guide),
  ]);
}

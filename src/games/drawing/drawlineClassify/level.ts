/*
 * Builds the node tree of a level from a plain `DefenceBoard`. The helpers turn spots and posts
 * into characters, haulers, edges and drawings, and `drawlineClassifyLevel` puts them together
 * with the logic, the rope and the clock. Rope and characters meet as physics bodies, so the
 * radius and the outline set here decide how they push each other.
 */
import { tone, white } from '../../../art/drawing/palette';
import { drawing, faded, line, oval } from '../../../art/drawing/shapes';
import { cat } from '../../../art/figures/cast/cat';
import { chick } from '../../../art/figures/cast/chick';
import { farmer } from '../../../art/figures/cast/farmer';
import { fox } from '../../../art/figures/cast/fox';
import { lion } from '../../../art/figures/cast/lion';
import { mouse } from '../../../art/figures/cast/mouse';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { sheep } from '../../../art/figures/cast/sheep';
import { tiger } from '../../../art/figures/cast/tiger';
import { wolf } from '../../../art/figures/cast/wolf';
import type { Ground } from '../../../art/scenery/seasons';
import { component, Figure, type FigureData, type Node, node, pictureNode } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { BodyBox, BodyPolygon, RigidBody } from '../../../engine/physics';
import { countDown } from '../../../flow/rules/CountDown';
import { onlooker } from '../../../kits/actors/Onlooker';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { ByDepth } from '../../../kits/screen/ByDepth';
import { guideHand } from '../../../kits/screen/GuideHand';
import { atEdge } from '../../../kits/screen/playArea';
import { fencedField } from '../common/outdoors/fields';
import { ropeGroup } from '../common/rope/DLPRope';
import { ropeNode } from '../common/rope/ropeNode';
import { DLPGameLogic1 } from './DLPGameLogic1';
import { DLPMovePlayerBase } from './DLPMovePlayerBase';
import { DLPRope1 } from './DLPRope1';
import { DLPAttacker, DLPBeAttacker, DLPPullRopePlayer } from './roles';

/**
 * The hunter comes first and the prey second; `drawlineClassifyLevel` reads them by index 0 and 1,
 * so swapping a pair swaps the roles.
 */
const casts = {
  sheep: [wolf, sheep],
  chicks: [fox, chick],
  mice: [cat, mouse],
  pigs: [tiger, pig],
  rabbits: [lion, rabbit],
} as const;

/**
 * Positions have y growing upwards, which is why `border` negates y for its path.
 */
export interface DefenceBoard {
  ground: Ground;
  cast: keyof typeof casts;
  /**
   * Their distance also sets the number of links at which the rope stops being reeled in.
   */
  posts: readonly [Spot, Spot];
  hunters: readonly Spot[];
  prey: readonly Spot[];
  guide?: readonly Spot[];
}

/**
 * Serves as the collider's radius and as the measure for the fewest links: posts 600 apart give
 * floor(600 / 27.6) = 21, at which `DLPRope1` drops no more. A larger radius lowers that count.
 */
const linkRadius = 12;
/**
 * An octagon within an ellipse of half-axes 40 and 56. The half step puts the first corner at 22.5
 * degrees, about (37, 21.4), so that flat sides, not tips, face up, down, left and right.
 */
const outline = Array.from({ length: 8 }, (_, i) => {
  const angle = (Math.PI * (i + 0.5)) / 4;
  return { x: 40 * Math.cos(angle), y: 56 * Math.sin(angle) };
});

/**
 * The anchor is at the bottom edge: `character` sets it at y = -62, and a height of 140 at scale
 * 1.2 reaches up to 106.
 */
const figure = (data: FigureData, y: number, scale = 1) =>
  node('figure', { y, scale, size: [100, 140], anchor: [0.5, 0] }, [component(Figure, { data, auto: 'daiji' })]);

/** Red for the hunters, green for their prey. */
const stand = (colour: string) =>
  drawing(
    `drawlineClassify stand ${colour}`,
    [-54, -22, 108, 44],
    () => oval(0, 0, 54, 22, white) + oval(0, 0, 48, 17, colour),
  );

/** Where the rope will lie when it is tight. */
const border = ([[ax, ay], [bx, by]]: DefenceBoard['posts']) =>
  drawing(`drawlineClassify border ${[ax, ay, bx, by]}`, [-375, -500, 750, 1000], () =>
    line(`M${ax} ${-ay}L${bx} ${-by}`, white, 10, `stroke-dasharray="18 26" ${faded(0.75)}`),
  );

/**
 * Takes the figure and the side first, so that the result can be mapped over spots. Only hunters
 * report contacts, since `DLPAttacker` gathers the prey it touches from them. `DLPMovePlayerBase`
 * reads the body and the polygon from this same node when it loads.
 */
const character =
  (data: FigureData, isHunter: boolean) =>
  ([x, y]: Spot) =>
    node(isHunter ? 'hunter' : 'prey', { x, y }, [
      component(RigidBody, { damping: 5, fixedRotation: true, reportsContacts: isHunter }),
      component(BodyPolygon, { points: outline, density: 0.3, friction: 0 }),
      component(DLPMovePlayerBase),
      isHunter ? component(DLPAttacker) : component(DLPBeAttacker),
      pictureNode('stand', stand(isHunter ? tone.berry.base : tone.leaf.base), { y: -56 }),
      figure(data, -62, 1.2),
    ]);

/** Nobody is pushed off the screen. The rope passes: a wide screen has room to draw it beyond. */
const edge = (side: number) =>
  node('edge', { x: side * 418, group: ropeGroup }, [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { size: { width: 100, height: 1600 }, friction: 0 }),
  ]);

/** Each stands beside a post, on the side that looks away from the middle. */
const hauler = ([x, y]: Spot) => {
  const isAtSide = Math.abs(x) > 250;
  // (-300, 0) gives (-278, -150), while (0, 430) gives (78, 380): the sign of 0 is 0, and without
  // `|| 1` he would stand at the post's own x.
  const place = isAtSide ? { x: x - 22 * Math.sign(x), y: y - 150 } : { x: x + 78 * (Math.sign(x) || 1), y: y - 50 };
  return node('farmer', { ...place, scaleX: x >= 0 ? -1 : 1 }, [
    component(DLPPullRopePlayer),
    onlooker(farmer, { scale: 1.05 }),
  ]);
};

export function drawlineClassifyLevel(board: DefenceBoard): Node {
  const { ground, cast, posts, hunters, prey, guide } = board;
  const [start, end] = posts.map(([x, y]) => ({ x, y }));
  return node('drawlineClassify', {}, [
    component(DLPGameLogic1, {
      delayAttackTime: 2.2,
      needPlayAttackEffect: true,
      failDelayTime: 1.4,
      successDelayTime: 1.2,
    }),
    backdrop(fencedField(ground, { y: 570 })),
    pictureNode('border', border(posts)),
    ropeNode(DLPRope1, posts, {
      ropeColliderRadius: linkRadius,
      ropeJointFrequency: 12,
      // Too few to span the posts at rest, so that it ends taut.
      minRopeLastPointNum: Math.floor(distance(start, end) / (2.3 * linkRadius)),
    }),
    [-1, 1].map(edge),
    posts.map(hauler),
    node('players', {}, [
      component(ByDepth),
      hunters.map(character(casts[cast][0], true)),
      prey.map(character(casts[cast][1], false)),
    ]),
    node('clock', {}, [atEdge('bottom', 86), countDown(5)]),
    guide && guideHand(guide),
  ]);
}

/*
 * Turns a level's plain data into the tree of nodes that is played. feedLevel puts together what
 * the helpers above it build and hands the rules their parts by ref, so the names and paths in its
 * settings must match the nodes below them. The ground's borders and walkers count from groundY,
 * the box and the owner from box.y.
 */
import { inkSoft } from '../../../art/drawing/palette';
import { crown } from '../../../art/figures/accessories/crown';
import { ant } from '../../../art/figures/cast/ant';
import { bee } from '../../../art/figures/cast/bee';
import { beetle } from '../../../art/figures/cast/beetle';
import { caterpillar } from '../../../art/figures/cast/caterpillar';
import { ladybird } from '../../../art/figures/cast/ladybird';
import { snail } from '../../../art/figures/cast/snail';
import { explosion } from '../../../art/figures/effects';
import { plaque } from '../../../art/panels/panels';
import { landscape } from '../../../art/scenery/beyond';
import { plank } from '../../../art/things/wood';
import { component, Figure, Label, type Node, node, pictureNode, prefab, ref, stage } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { BodyBox, BodyCircle, BodyPolygon, RigidBody } from '../../../engine/physics';
import { cutParts } from '../../../kits/cutting/cutParts';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { rimOf } from '../common/kitchen/foodArt';
import type { Corner, Served } from '../common/kitchen/foods';
import { cuttable, guestOf, scissors, touchShield, words } from '../common/kitchen/parts';
import { cloth, wall } from '../common/kitchen/stall';
import { bitPicture, boxBack, boxFront, cartRope, cartWheels, halo } from './art';
import { CutFeedBorderLogic, KeepWalkersIn } from './CutFeedBorderLogic';
import { groups } from './CutFeedDef';
import { CutFeedDrawLogic } from './CutFeedDrawLogic';
import { CutFeedGameLogic } from './CutFeedGameLogic';
import { CutFeedGameLogic2 } from './CutFeedGameLogic2';
import { CutFeedUISplitTextureLogic } from './CutFeedUISplitTextureLogic';
import { DropItem, DropSensor } from './DropItem';
import { FoodCart } from './FoodCart';
import { MoveItem } from './MoveItem';
import { bitWidth, box, chute, groundY } from './things';

/** Each kind has its pace. */
const insects = {
  snail: [snail, 35],
  caterpillar: [caterpillar, 55],
  ladybird: [ladybird, 80],
  beetle: [beetle, 105],
  ant: [ant, 135],
  bee: [bee, 185],
} as const;
export type Insect = keyof typeof insects;

/**
 * need also becomes the number of bits that fill the box, since a hundredth of the ground gives
 * one bit.
 */
export interface FeedLevel {
  ground: Served;
  /** From the middle of the ground. */
  walkers: readonly (readonly [Insect, number, number])[];
  /** Hundredths of the ground that fill the box. */
  need: number;
  /** How the win is shown. */
  show: 'feast' | 'cheer' | 'leave';
  /**
   * Not counted from the middle of the ground as the walkers are: groundY is already added.
   */
  guide?: readonly Corner[];
}

/**
 * The bundle builds its sound names from these, such as daiji_mao, and the order decides which
 * level speaks with which voice.
 */
export const voices = ['mao', 'gou', 'zhu'];

const borderPrefab = prefab('border', () => node('border', {}, [component(CutFeedBorderLogic)]));
/**
 * Ten points, 36 degrees apart, on a circle of radius 25; two walkers therefore touch when their
 * middles are about 50 apart.
 */
const walkerBody = Array.from({ length: 10 }, (_, i) => ({
  x: 25 * Math.cos((i * Math.PI) / 5),
  y: 25 * Math.sin((i * Math.PI) / 5),
}));

/**
 * Without gravity or friction and with full restitution a walker loses no pace at a wall, and its
 * contacts are reported because MoveItem sets the velocity anew at each one.
 */
function walker([kind, x, y]: FeedLevel['walkers'][number]): Node {
  const [data, moveSpeed] = insects[kind];
  // The figure is mirrored in advance, as MoveItem gives a walker that goes right scaleX -1: -1
  // times -0.76 makes 0.76, the figure as drawn.
  return node(kind, { x, y }, [
    component(RigidBody, { gravityScale: 0, fixedRotation: true, maySleep: false, reportsContacts: true }),
    component(BodyPolygon, { points: walkerBody, friction: 0, restitution: 1 }),
    component(MoveItem, { moveSpeed }),
    pictureNode('halo', halo),
    node('figure', { y: -0.38 * data.height, scaleX: -0.76, scaleY: 0.76 }, [component(Figure, { data })]),
  ]);
}

/**
 * The strength runs from 0.3 up to 4.3, of which DropItem.drop uses half sideways. need changes
 * the picture's scale alone; the body keeps its radius.
 */
const bitPrefab = (ground: Served, need: number) =>
  prefab('bit', () =>
    node('bit', {}, [
      component(RigidBody, { gravityScale: 3, fixedRotation: true, maySleep: false }),
      component(BodyCircle, { radius: 11, density: 1, friction: 0 }),
      // Each is pushed with another strength, or they would fall as four clumps.
      component(DropItem, { moveSpeed: 0.3 + 4 * stage.random() }),
      pictureNode('picture', bitPicture(ground), { angle: 90 * stage.random(), scale: bitWidth(need) / 24 }),
    ]),
  );

const solid = (x: number, y: number, width: number, height: number, angle = 0) =>
  node('solid', { x, y, angle, group: groups.chute }, [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { size: { width, height }, friction: 0 }),
  ]);

/**
 * way is -1 for the left side and 1 for the right. One side of the chute spans 282 across and 150
 * up, so the plank is 319 long and tilted by about 28 degrees.
 */
function slope(name: string, way: -1 | 1): Node {
  const along = { x: chute.wall - chute.mouth, y: way * (chute.top - chute.bottom) };
  // The plank is 28 thick, and 16 lower its upper face lies on the line that chute.heightAt
  // describes: half the thickness, 14, over the cosine of 28 degrees is about 16.
  const [x, y] = [(way * (chute.wall + chute.mouth)) / 2, (chute.top + chute.bottom) / 2 - 16];
  const [length, angle] = [Math.round(Math.hypot(along.x, along.y)), angleOf(along)];
  return node(name, {}, [
    solid(x, y, length, 28, angle),
    solid(way * (chute.wall + 24), 400, 60, 1400),
    pictureNode('plank', plank(length, 28), { x, y, angle }),
  ]);
}

const owner = { x: 262, y: box.y + 10 };

/** Comes along with the owner, so places are counted from there. */
function foodCart(number: number): Node {
  // A friend meant for 230 starts at 230 - 1000 = -770 on the stage, beyond the left edge, and the
  // owner's walk carries him to 230.
  const friends = [-230, 0, 230].map((x, i) =>
    // The owner will have gone 1000 when they are where they shall stand.
    node('friend', { x: x - owner.x - 1000, y: -96, scale: 1.25 }, [
      component(Figure, { data: guestOf(number + 2 + 3 * i) }),
    ]),
  );
  // Inactive until FoodCart.depart wakes it and moves the box's back, container and front into
  // load. The wheels are placed at the box's lower edge: -405 - 95 is -500, the same as -415 - 85.
  return node('cart', { active: false }, [
    component(FoodCart, { load: ref('load'), friends: ref('friends') }),
    node('friends', {}, friends),
    pictureNode('rope', cartRope, { x: box.width / 2 - owner.x, y: -40 }),
    node('load'),
    pictureNode('wheels', cartWheels, { x: -owner.x, y: -10 - box.height / 2 }),
  ]);
}

export function feedLevel({ ground, walkers, need, show, guide }: FeedLevel, number: number): Node {
  const figure = guestOf(number);
  const voice = voices[number % voices.length];
  const settings = {
    movesNode: ref('moves'),
    borderParent: ref('borders'),
    proLabel: ref('percent/number', Label),
    dropsNode: ref('drops'),
    roleNode: ref('role'),
    borderPrefab,
    dropPrefab: bitPrefab(ground, need),
    dropTotalNum: need,
  };
  const feast = { eatNum: 5, moveSpeed: 2200, daijiName: voice, chibaoName: voice, shengliName: voice };
  const table = box.y - 60;
  // Only feast runs the base rules. For leave both switches are set together, because the cart
  // takes the box's pictures along and what stays of the box has to go. The container's offset of
  // -box.y undoes that of the box, so that places in it count from the same origin as those in
  // drops.
  return node('cutFeed', {}, [
    show === 'feast'
      ? component(CutFeedGameLogic, {
          ...settings,
          ...feast,
          grandFigure: figure.with({ wears: [crown], dress: ['cape'] }),
        })
      : component(CutFeedGameLogic2, { ...settings, isNeedMove: show === 'leave', isHideBox: show === 'leave' }),
    number % 2 ? backdrop(landscape('park', number % 6)) : wall(number / 2, table),
    cloth(Math.floor(number / 2), table),
    node('IncisionLogic', {}, [
      cuttable(ground, (basics) => component(CutFeedUISplitTextureLogic, { ...basics, rim: rimOf(ground) })),
    ]),
    node('borders', { y: groundY, group: groups.ground }),
    slope('left', -1),
    slope('right', 1),
    node('role', owner, [
      node('figure', { y: -96, scale: 1.25 }, [component(Figure, { data: figure })]),
      node('explosion', { active: false, scale: 1.6 }, [component(Figure, { data: explosion })]),
      show === 'leave' && foodCart(number),
    ]),
    node('box', { y: box.y }, [
      pictureNode('back', boxBack),
      node('container', { y: -box.y }),
      pictureNode('front', boxFront),
      [-1, 1].map((way) => solid(way * (box.width / 2 + 16), 10, 40, box.height + 20)),
      solid(0, -box.height / 2 - 38, box.width + 60, 80),
      node('mouth', { y: box.height / 2 - 20, group: groups.chute }, [
        component(RigidBody, { type: 'static', reportsContacts: true }),
        component(BodyBox, { size: { width: box.width, height: 40 }, sensor: true }),
        component(DropSensor),
      ]),
    ]),
    node('drops', { group: groups.falling }),
    node('moves', { y: groundY, group: groups.ground }, [component(KeepWalkersIn), walkers.map(walker)]),
    pictureNode('percent', plaque(176, 96), { x: -256, y: box.y + 10 }, [
      words('number', '0', 58, { x: -20 }),
      words('sign', '%', 34, { x: 56, y: -8 }, inkSoft),
    ]),
    node('cut', {}, [component(CutFeedDrawLogic), cutParts({ size: [1100, 1700] }, scissors())]),
    guide && guideHand(guide),
    touchShield('inputNode'),
  ]);
}

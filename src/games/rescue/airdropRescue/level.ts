/*
 * Turns the data of one level into its node tree. The game logic finds touch, check, itemRoot and
 * the two labels by their names and nesting, and the bot finds landing, so these names are part of
 * the contract. Planes aren't in the tree at first: the logic makes them from the prefab and adds
 * them to itemRoot. That layer is shifted down by itemY, so heights given to planes, crates and
 * the logic have to be converted, while the rest of the data is in the level's own coordinates.
 */
import { girl } from '../../../art/figures/cast/girl';
import { man } from '../../../art/figures/cast/man';
import { oldMan } from '../../../art/figures/cast/oldMan';
import { panda } from '../../../art/figures/cast/panda';
import { polarBear } from '../../../art/figures/cast/polarBear';
import { plaque } from '../../../art/panels/panels';
import { BoxCollider, component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { BodyPolygon, RigidBody } from '../../../engine/physics';
import { speechBubble } from '../../../kits/actors/SpeechBubble';
import { toAndFro } from '../../../kits/actors/toAndFro';
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { atEdge } from '../../../kits/screen/playArea';
import { type Land, land, sea } from '../common/shore/land';
import { type PlaceName, places } from '../common/shore/places';
import { vista } from '../common/shore/vista';
import { AirdropLesson } from './AirdropLesson';
import { AirdropRescueDropItem, crateTag } from './AirdropRescueDropItem';
import { AirdropRescueGameLogic } from './AirdropRescueGameLogic';
import { AirdropRescuePlane } from './AirdropRescuePlane';
import * as art from './art';
import { Parachute } from './Parachute';
import { swimmer } from './swimmers';

const cast = { man, girl, oldMan, panda, polarBear };

export interface AirdropLevel extends Solved {
  place: PlaceName;
  who: keyof typeof cast;
  lands: readonly Land[];
  /** The middle of the camp's floor. */
  camp: Spot;
  /** Where the castaway stands, and a tree. */
  feet: Spot;
  /**
   * Its foot is drawn 16 lower than given, and it is a palm on sand and a fir elsewhere.
   */
  tree?: Spot;
  windSock?: Spot;
  /** Over the camp. It is slick, so that no crate stays on it out of reach. */
  roof?: Land;
  /** Where a crate comes down safely. */
  landing: Spot;
  targetNum: number;
  sourceNum: number;
  /** Of the slowest plane. */
  speed: number;
  /**
   * Left out or 0, it isn't passed on, and the logic keeps its own 30.
   */
  dropSpeed?: number;
  /**
   * Adds both the castaway's speech bubble and the lesson.
   */
  guided?: boolean;
}

/**
 * Height of the item layer. Subtract it to convert a level height: the sea at −420 becomes 80
 * there, and a plane at 820 there is at 320 in the level.
 */
const itemY = -500;
const seaY = -420;
/**
 * The picture's width. The collider is narrower by half a crate, 256, so a camp at x 60 counts
 * crates that touch −68 to 188.
 */
const campWidth = 300;
/** How fast the air slows a crate. */
export const airDrag = 1.4;

/**
 * The crate starts as a child of its plane, 100 below it, and takes its body, colliders and
 * parachute along when it is dropped.
 */
function plane(food: number): Node {
  const size = art.crateSize;
  // One instance goes both on the crate's node and into the plane's dropItem, so that drop()
  // reaches the very crate that hangs there.
  const dropItem = component(AirdropRescueDropItem);
  // A square of ±44 about the crate's middle. The polygon with these corners collides; the box
  // collider of the same size only carries the tag by which the camp counts.
  const points = rectCorners({ x: -size / 2, y: -size / 2, width: size, height: size });
  return node('plane', {}, [
    node('crate', { y: -100, size: [size, size] }, [
      component(RigidBody, { gravityScale: 1.4, damping: airDrag, angularDamping: 6, reportsContacts: true }),
      component(BodyPolygon, { points, friction: 0.8 }),
      component(BoxCollider, { size: { width: size, height: size }, tag: crateTag }),
      pictureNode('parachute', art.parachute(), { y: size / 2, anchor: [0.5, 0], scale: 0 }),
      pictureNode('look', art.crate(food)),
      dropItem,
      component(Parachute, { seaY: seaY - itemY }),
    ]),
    pictureNode('look', art.plane(), { y: 14, scale: 1.2 }),
    component(AirdropRescuePlane, { dropItem }),
  ]);
}

/**
 * The logic looks for counts/food/itemLabel and counts/chances/sourceLabel, so both names matter.
 * Food needs its opening text, because setting dropNum to an unchanged 0 writes nothing; the
 * chances are written in the logic's onLoad.
 */
const count = (name: string, x: number, labelName: string, text = '') =>
  pictureNode(name, plaque(190, 104, 30), { x }, [node(labelName, {}, [label(text, 36)])]);

/** Under the surface. */
function swimming(name: Parameters<typeof swimmer>[0], x: number, y: number, seconds: number): Node {
  const made = pictureNode('swimmer', swimmer(name), { x, y, opacity: 190 });
  // The other end of the way lies 190 to the left and 14 higher: the fish goes between 210 and 20.
  return toAndFro(made, { x: x - 190, y: y + 14 }, seconds);
}

/**
 * Anchored at the bottom centre, so the spot is where the thing touches the ground.
 */
const standing = ([x, y]: Spot) => ({ x, y, anchor: [0.5, 0] as const });

export function airdropLevel(data: AirdropLevel): Node {
  const { place, lands, camp, feet, tree, windSock, roof, landing, targetNum, sourceNum, speed, dropSpeed, guided } =
    data;
  const { paint, ground } = places[place];
  // The same instance is handed to the logic and put in the castaway's node, so the logic's play()
  // calls show on the figure in the scene.
  const character = component(Figure, { data: cast[data.who] });
  // Number of the next crate's food. It grows with each plane made, and the art takes it modulo 3,
  // so foods come in turn.
  let planes = 0;
  // For the first level fallY is −270 + 190 + 20 + 500 = 440. The castaway is mirrored by the sign
  // of camp minus feet to face the camp, so the two must differ in x, or the scale would be 0.
  return node('airdropRescue', {}, [
    component(AirdropRescueGameLogic, {
      targetNum,
      sourceNum,
      ...(dropSpeed && { dropSpeed }),
      character,
      winDelay: 1,
      // The last crate must have reached the camp before it counts as down.
      fallY: camp[1] + art.campHeight + 20 - itemY,
      planePrefab: prefab('plane', () => plane(planes++)),
      createDelta: { x: 1.8, y: 2.6 },
      planeSpeed: { x: speed, y: speed + 120 },
      planeY: { x: 820, y: 920 },
    }),
    backdrop(paint),
    pictureNode('vista', vista(place), { y: seaY, anchor: [0.5, 0] }),
    node('touch', { size: [1000, 2000] }),
    tree && pictureNode('tree', art.plant(ground === 'sand'), standing([tree[0], tree[1] - 16])),
    windSock && pictureNode('wind', art.windSock(), standing(windSock)),
    node('landing', { x: landing[0], y: landing[1] }),
    lands.map((outline) => land(outline, ground)),
    roof && land(roof, ground, [], 0),
    pictureNode('check', art.camp(campWidth), standing(camp), [
      component(BoxCollider, {
        // A crate that only leans on a flag from outside doesn't lie in the camp.
        size: { width: campWidth - art.crateSize / 2, height: art.campHeight },
        offset: { x: 0, y: art.campHeight / 2 },
      }),
    ]),
    node('castaway', { x: feet[0], y: feet[1], scale: 1.65, scaleX: 1.65 * Math.sign(camp[0] - feet[0]) }, [character]),
    guided && speechBubble({ x: feet[0], y: feet[1] + 250 }, { opening: '飞机来了就点！' }),
    node('itemRoot', { y: itemY }),
    sea(seaY),
    swimming('fish', 210, -482, 9),
    swimming('turtle', -170, -590, 16),
    node('counts', {}, [
      atEdge('bottom', 90),
      count('food', -104, 'itemLabel', `食物\n0/${targetNum}`),
      count('chances', 104, 'sourceLabel'),
    ]),
    guided && component(AirdropLesson),
  ]);
}

/*
 * Turns a board description into the node tree of a playable level. The kind of the board picks
 * one of three builders. The two for roped boards make their pieces first, hand them to the same
 * rigging helper for ropes and pegs, and only then put the tree together, because the game logic
 * needs the finished pieces and wall ropes. The hanging builder rigs nothing: each animal gets a
 * vertical rope of its own on the beam, and the timing comes from the shared speeds. In all three,
 * the order of the children matters, since later ones lie above earlier ones.
 */
import { white } from '../../../art/drawing/palette';
import { beard } from '../../../art/figures/cast';
import { explosion, stars } from '../../../art/figures/effects';
import { wayLook } from '../../../art/things/lines';
import { knife } from '../../../art/things/tools';
import {
  BoxCollider,
  CircleCollider,
  component,
  Figure,
  type Node,
  node,
  PolygonCollider,
  pictureNode,
  Sprite,
} from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { LookLine } from '../../../kits/drawing/LookLine';
import { effectPool } from '../../../kits/screen/EffectPool';
import { gestureHand, guideHand } from '../../../kits/screen/GuideHand';
import { Group, Tag } from '../common/ropes/RopeDef';
import { boxPoints, knifeLine, load, rig } from '../common/ropes/rigging';
import * as art from './art';
import { animalLook } from './cast';
import { earth, groundOf, solid } from './grounds';
import { AnimalNodeLogic } from './hanging/AnimalNodeLogic';
import { CeilNodeLogic } from './hanging/CeilNodeLogic';
import { KnifeNodeLogic } from './hanging/KnifeNodeLogic';
import { RopeCutRescueDrawLogic } from './hanging/RopeCutRescueDrawLogic';
import { RopeCutRescueGameLogic1 } from './hanging/RopeCutRescueGameLogic1';
import { SpikeGate } from './hanging/SpikeGate';
import { AnimalNodeLogic3 } from './roped/AnimalNodeLogic3';
import { BarbecueNodeLogic3 } from './roped/BarbecueNodeLogic3';
import { MakeRoom } from './roped/MakeRoom';
import { RCRGroundCtrl } from './roped/RCRGroundCtrl';
import { RCRRopeLogic } from './roped/RCRRopeLogic';
import type { RescuePiece } from './roped/RescuePiece';
import { RopeCutRescueDrawLogic3 } from './roped/RopeCutRescueDrawLogic3';
import { RopeCutRescueGameLogic3 } from './roped/RopeCutRescueGameLogic3';
import { RopeCutRescueGameLogic3BabeCue } from './roped/RopeCutRescueGameLogic3BabeCue';
import { skyPicture, trees } from './scenery';
import {
  beamY,
  type CutRopeLevel,
  colourOf,
  exitX,
  gate,
  groundY,
  type Hanger,
  type HangingBoard,
  middleOf,
  type RopedBoard,
  speeds,
  stature,
} from './things';

const gravity = 3;
/** Enough for a swing to die down while one looks for the next rope. */
const calm = 1.8;

/**
 * A ghost or a bewitched animal counts as an attacker here, since only the role 'prey' gives true.
 */
const tagOf = (isPrey: boolean) => (isPrey ? Tag.prey : Tag.attacker);
/**
 * Splits the pieces into the two lists that the game logics take. The order within each list stays
 * as it was, and whatever is not prey lands in `attackAni`.
 */
const byRole = <T extends { isBeAttack: boolean }>(all: readonly T[]) => ({
  beAttackAni: all.filter(({ isBeAttack }) => isBeAttack),
  attackAni: all.filter(({ isBeAttack }) => !isBeAttack),
});

/**
 * The nodes must keep the order of `board.pieces`, because a tie names its pieces by their index
 * in that list.
 */
function ropesOf({ ties }: RopedBoard, pieces: readonly RescuePiece[]) {
  const nodes = pieces.map((piece) => piece.node);
  const rigged = rig(ties, nodes, { Rope: RCRRopeLogic, colourOf: (i) => colourOf(i)[0] });
  for (const rope of rigged.ropes) rope.get(RCRRopeLogic)!.isNewRope = true;
  return { ...rigged, nodes };
}

/**
 * Builds a board of animals on a web of ropes. In the sea the gravity is negative, so whoever is
 * cut loose rises; the maker has already mirrored the heights of pieces and pegs to match.
 */
function ropedLevel(board: RopedBoard, number: number): Node {
  const { place, pit, guide } = board;
  const gravityScale = place === 'sea' ? -gravity : gravity;
  // Makes one animal and returns its logic, through which the node is reached later. For a
  // bewitched one it calls itself once more for a prey at the same spot; that twin starts inactive
  // and dynamic, while the others start active and kinematic. The twin is a plain prey, so the
  // call goes no deeper.
  const animal = ([role, x, y]: Hanger, type: 'kinematic' | 'dynamic' = 'kinematic'): AnimalNodeLogic3 => {
    const isBeAttack = role === 'prey';
    const logic = component(AnimalNodeLogic3, {
      isBeAttack,
      runSpeed: 340,
      isBeHide: false,
      canLineDead: role === 'ghost',
      // Who has landed on the trapdoor falls when it opens.
      isDropToRemoveRig: pit === undefined,
      doubleClickTarget: role === 'bewitched' ? animal(['prey', x, y], 'dynamic').node : undefined,
    });
    node(role, { x, y, group: Group.solid, active: type === 'kinematic' }, [
      logic,
      load({
        tag: tagOf(isBeAttack),
        ...stature,
        middle: middleOf(role),
        gravityScale,
        damping: board.swings ? 0.1 : calm,
        type,
      }),
      animalLook(place, role),
    ]);
    return logic;
  };
  // Only the pieces of the board are in this list. A twin is reached through `doubleClickTarget`
  // and is in neither list that `byRole` makes.
  const animals = board.pieces.map((piece) => animal(piece));
  const { ropes, pegs, wallRopes, nodes } = ropesOf(board, animals);
  // Must come after `ropesOf`: the twin gets the entries that `ropeLogicArr` holds at this moment,
  // and a rope added later would be unknown to it. Animals without a twin drop out through the
  // empty array.
  const twins = animals.flatMap(({ doubleClickTarget: twin, ropeLogicArr }) => {
    twin?.get(AnimalNodeLogic3)?.ropeLogicArr.push(...ropeLogicArr);
    return twin ?? [];
  });
  const cut = knifeLine(RopeCutRescueDrawLogic3);
  const made = node('cutRopeRescue', {}, [
    component(RopeCutRescueGameLogic3, {
      ...byRole(animals),
      ropeNodeArr: wallRopes,
      gravity: gravityScale,
      scaleNum: 1.2,
      winDelay: 0.8,
    }),
    component(MakeRoom, { spikes: board.spikes ?? [] }),
    pictureNode('sky', skyPicture(place, number)),
    trees(place, board.ties),
    groundOf(board),
    ropes,
    pegs,
    // Who is to be tapped must lie above the line's area.
    twins.length ? [cut, nodes, twins, effectPool(stars)] : [nodes, cut],
  ]);
  // A board with a trapdoor needs two fingers, so the guide is shown twice, the second time
  // mirrored about the pit: with the pit at 50, a spot at x = 10 has its partner at 2 * 50 - 10 =
  // 90. The lookup relies on the ground of such a board having put an `RCRGroundCtrl` into the
  // tree.
  if (guide && pit !== undefined) {
    const trapdoor = made.first(RCRGroundCtrl)!;
    const mirrored = guide.map(([x, y]) => [2 * pit - x, y] as const);
    for (const way of [guide, mirrored]) made.add(guideHand(way, () => !trapdoor.isOpen));
  } else if (guide) made.add(gestureHand(guide, false, () => animals.some((animal) => animal.getIsAllRopeBroken())));
  return made;
}

/**
 * Builds a board over the grill, where prey is food and everything else a bomb. The level number
 * picks the pictures, so the same number gives the same food and dish each time; adding the index
 * of the piece gives neighbours successive foods, starting again after the last one.
 */
function barbecueLevel(board: RopedBoard, number: number): Node {
  const { place, guide } = board;
  const pieces = board.pieces.map(([role, x, y], i) => {
    const isBeAttack = role === 'prey';
    const logic = component(BarbecueNodeLogic3, { isBeAttack });
    node(role, { x, y, group: Group.solid }, [
      logic,
      load({ tag: tagOf(isBeAttack), width: 90, height: 90, gravityScale: gravity, damping: calm }),
      pictureNode('mark', isBeAttack ? art.glow : art.danger, { scale: isBeAttack ? 1 : 1.12 }),
      pictureNode('look', isBeAttack ? art.foods[(number + i) % art.foods.length] : art.bombPicture),
      pictureNode('knot', art.knot, { y: 58, scale: 0.55 }),
    ]);
    return logic;
  });
  const { ropes, pegs, wallRopes, nodes } = ropesOf(board, pieces);
  // One component in two places: the game logic gets it to work with, and the 'dish' node below
  // carries it on the plate.
  const showSprite = component(Sprite, { fit: true });
  return node('cutRopeRescue', {}, [
    component(RopeCutRescueGameLogic3BabeCue, {
      ...byRole(pieces),
      ropeNodeArr: wallRopes,
      gravity,
      showSprite,
      showSpriteArr: art.dishes,
      currShowIndex: `${number % art.dishes.length}`,
    }),
    pictureNode('sky', skyPicture(place, number)),
    earth(place, groundY - 20),
    trees(place, board.ties),
    pictureNode('grill', art.grillPicture, { y: groundY - 80 }),
    solid(),
    ropes,
    pegs,
    nodes,
    node('qigai', { x: -105, y: groundY - 215, scale: 1.5 }, [
      node('figure', {}, [component(Figure, { data: beard, auto: 'qidai' })]),
    ]),
    pictureNode('plate', art.platePicture, { x: 90, y: groundY - 180 }),
    node('dish', { x: 90, y: groundY - 135 }, [showSprite]),
    node('baozha', { y: groundY + 20, scale: 2.2 }, [
      node('figure', { active: false }, [component(Figure, { data: explosion })]),
    ]),
    knifeLine(RopeCutRescueDrawLogic3),
    guide && guideHand(guide),
  ]);
}

/**
 * The anchor is the end that stays put when the height changes: 0 for the piece of rope on an
 * animal, 1 for the one on the beam. The height starts at 0 unless a caller gives one.
 */
const straightRope = (anchorY: number, height = 0) =>
  node('ropeNode', { size: [16, height], anchor: [0.5, anchorY] }, [
    component(Sprite, { picture: art.hangingRope, kind: 'tiled' }),
  ]);

/**
 * Builds a board where one stroke of the knife cuts straight ropes. The maker works out its timing
 * from the same `speeds`, `stature` and `groundY`, so changing one of them here or there can make
 * existing boards unwinnable.
 */
function hangingLevel({ place, pieces, gated, guide }: HangingBoard, number: number): Node {
  const animals = pieces.map(([role, x, y]) => {
    const isBeAttack = role === 'prey';
    // The position of an animal is its middle, so it has landed when that is half its height above
    // the ground.
    const logic = component(AnimalNodeLogic, {
      isBeAttack,
      dropSpeed: speeds.drop,
      dropY: groundY + stature.height / 2,
      runSpeed: isBeAttack ? speeds.prey : speeds.attacker,
      isBeHide: !isBeAttack,
    });
    node(role, { x, y, size: [100, stature.height] }, [
      logic,
      component(PolygonCollider, { tag: tagOf(isBeAttack), points: boxPoints(stature.width, stature.height) }),
      straightRope(0),
      animalLook(place, role, 'ropeNode2'),
    ]);
    return logic;
  });
  // Each ceiling hangs at the x of its animal, which keeps the rope vertical, and its logic holds
  // both the rope and the animal. Only this upper rope has a collider with the rope tag.
  const ceilings = animals.map((animal) => {
    const ropeNode = straightRope(1);
    ropeNode.addComponent(PolygonCollider, { tag: Tag.rope });
    return node('ceiling', { x: animal.node.x, y: beamY }, [
      component(CeilNodeLogic, { ropeNode, animal }),
      ropeNode,
      pictureNode('loop', art.loop),
    ]);
  });
  // The stroke colour must also be a key of `looks`, so both use the same constant. The draw logic
  // and the 'stroke' node share this one component.
  const graphics = component(LookLine, { strokeColor: white, looks: new Map([[white, wayLook('sky')]]) });
  const roles = byRole(animals);
  // The gate comes before the earth and its slot after it, so the earth covers the spikes once
  // they have sunk.
  return node('cutRopeRescue', {}, [
    component(RopeCutRescueGameLogic1, { ...roles, winDelay: 0.4 }),
    pictureNode('sky', skyPicture(place, number)),
    trees(place),
    pictureNode('endPos', art.exitPicture, { x: exitX, y: groundY + 96 }),
    gated &&
      pictureNode('gate', art.spikesPicture(70), { x: gate.x, y: groundY + 36 }, [
        component(SpikeGate),
        component(BoxCollider, { tag: Tag.deadly, size: { width: 50, height: 50 } }),
      ]),
    earth(place),
    gated && pictureNode('slot', art.slotPicture, { x: gate.x, y: groundY - 6 }),
    ceilings,
    animals.map((animal) => animal.node),
    node('draw', { size: [2000, 2400] }, [
      component(RopeCutRescueDrawLogic, { graphics }),
      node('stroke', { opacity: 170 }, [graphics]),
    ]),
    // It waits out of everybody's way, and is longer than its way in one step.
    node('knife', { y: 2000 }, [
      component(KnifeNodeLogic, { moveSpeed: speeds.knife }),
      component(CircleCollider, { radius: 15 }),
      pictureNode('look', knife(), { active: false, scale: 0.6, angle: -35, x: 14, y: 20 }),
    ]),
    // It only ever decides a level without prey.
    countDown(10, { y: 370, active: !roles.beAttackAni.length }),
    guide && guideHand(guide),
  ]);
}

/**
 * The only way in. Once hanging boards are out of the way, the other two kinds share one board
 * type, and so one call serves both builders.
 */
export function cutRopeLevel(board: CutRopeLevel, number: number): Node {
  if (board.kind === 'hanging') return hangingLevel(board, number);
  return (board.kind === 'barbecue' ? barbecueLevel : ropedLevel)(board, number);
}

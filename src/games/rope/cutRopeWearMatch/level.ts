/*
 * Turns the data of a board into the node tree of a playable level. `wearLevel` makes the garments
 * first, lets `rig` tie them together, and then hands the wall ropes, the girl and the answer to
 * the game logic. Ties name garments by index, so the pieces must stay in the order of `garments`.
 * `ropeWords` aims within the level that is up at that moment, so it can't be called before there
 * is one.
 */
import { component, type Node, node, pictureNode } from '../../../engine';
import { BodyBox, RigidBody } from '../../../engine/physics';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { countDown } from '../../../flow/rules/CountDown';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { guideHand } from '../../../kits/screen/GuideHand';
import { aimAt } from '../common/ropes/aim';
import { Group, Tag, type Tie } from '../common/ropes/RopeDef';
import { floor, knifeLine, load, rig } from '../common/ropes/rigging';
import { boardPicture, floorY, rightPicture, roomPicture, rooms, wrongPicture } from './art';
import { CRWMDrawLogic } from './CRWMDrawLogic';
import { CRWMRopeLogic, CRWMRopeMesh } from './CRWMRopeLogic';
import { type Garment, partsOf } from './CRWMWearMatchEvent';
import { CRWMWearNodeLogic } from './CRWMWearNodeLogic';
import { CutRopeWearMatchGameLogic } from './CutRopeWearMatchGameLogic';
import { person } from './person';
import { garmentPicture } from './wardrobe';

export interface WearLevel {
  /**
   * The place is where the garment hangs at the start, and its index here is what `ties` refers
   * to.
   */
  garments: readonly (readonly [Garment, x: number, y: number])[];
  ties: readonly Tie[];
  /** One garment for each slot that counts. */
  answer: readonly Garment[];
  /** The ropes that dress her, in the order in which they are cut. */
  cuts: readonly number[];
  /** The landing at which she is judged. */
  landings: number;
  time: number;
  guide?: readonly Spot[];
}

const slots = ['tou', 'shang', 'xia', 'jiao'] as const;
const boardPlace = { x: 160, y: floorY + 170 };

/** The curtains keep what swings on the screen. */
const curtainX = 368;
/**
 * The body is 100 wide and its centre is 50 beyond `curtainX`, so its inner face is at 368.
 * Without friction a garment slides down along it and doesn't stick.
 */
const curtain = (x: number) =>
  node('curtain', { x, group: Group.solid }, [
    component(RigidBody, { type: 'static' }),
    component(BodyBox, { size: { width: 100, height: 3000 }, friction: 0 }),
  ]);

function panel(answer: readonly Garment[]): Node {
  // Sorted by slot, so the board looks the same whatever the order of `answer`.
  const asked = slots.flatMap((slot) => answer.filter((garment) => partsOf(garment)[0] === slot));
  // Every slot gets a node under its own name, even if nothing is asked for there. Its index is
  // then -1, which leaves out the wish and keeps the node inactive.
  const marks = slots.map((slot) => {
    const i = asked.findIndex((garment) => partsOf(garment)[0] === slot);
    // The last garment is centred if it has no partner in its row, which is the case at an even
    // index.
    const isAlone = i === asked.length - 1 && i % 2 === 0;
    // One or two garments share a row at y 15, more are split into rows at 80 and -52. Three of
    // them are placed at (-70, 80), (70, 80) and (0, -52).
    const place = { x: isAlone ? 0 : i % 2 ? 70 : -70, y: asked.length < 3 ? 15 : i < 2 ? 80 : -52 };
    return node(slot, { ...place, active: i >= 0 }, [
      i >= 0 && pictureNode('wish', garmentPicture(asked[i]), { scale: 0.84 }),
      pictureNode('right', rightPicture, { x: 38, y: -36, active: false }),
      pictureNode('wrong', wrongPicture, { x: 38, y: -36, active: false }),
    ]);
  });
  return node('showNode', boardPlace, marks);
}

/** "3" cuts the fourth rope where it hangs now. */
export const ropeWords = (rope: string): Solution => [aimAt(LevelRoot.inst.levelNode!, Number(rope)).move];

/**
 * `number` counts from 1 and its remainder picks the room, so level 1 gets room 1 and level 5 gets
 * room 0. `cuts` is not needed to play; the maker and the tip use it.
 */
export function wearLevel({ garments, ties, answer, landings, time, guide }: WearLevel, number: number): Node {
  const pieces = garments.map(([name, x, y]) =>
    node(name, { x, y, group: Group.solid }, [
      component(CRWMWearNodeLogic),
      load({ tag: Tag.prey, width: 110, height: 110, gravityScale: 3, damping: 1.2 }),
      pictureNode('look', garmentPicture(name), { scale: 0.88 }),
    ]),
  );
  const { ropes, pegs, wallRopes } = rig(ties, pieces, { Rope: CRWMRopeLogic, Mesh: CRWMRopeMesh });
  const roleNode = person({ x: -170, y: floorY });
  // The answer goes to the logic as JSON by slot: `shang_1` and `xia_2` become
  // {"shang":"shang_1","xia":"xia_2"}. Two garments of one slot would leave just the later one.
  // The condition given to the guide hand holds until the first rope is broken.
  return node('cutRopeWearMatch', {}, [
    component(CutRopeWearMatchGameLogic, {
      ropeNodeArr: wallRopes,
      roleNode,
      wearNodeNum: landings,
      answerConfig: JSON.stringify(Object.fromEntries(answer.map((garment) => [partsOf(garment)[0], garment]))),
    }),
    backdrop(roomPicture(number % rooms.length)),
    floor(0, floorY - 30, 4000, 60),
    [-1, 1].map((side) => curtain(side * (curtainX + 50))),
    pictureNode('board', boardPicture, boardPlace),
    panel(answer),
    roleNode,
    node('ropes', {}, ropes),
    pegs,
    pieces,
    knifeLine(CRWMDrawLogic),
    countDown(time, { y: 456 }),
    guide && guideHand(guide, () => !ropes.some((rope) => rope.get(CRWMRopeLogic)!.isRopeBroken)),
  ]);
}

/*
 * Turns a scene level into its nodes and the properties of its rules. `sceneParts` makes both from
 * the same lists, so the spots, the number to find and the boxes of the other things agree;
 * `namedLevel` joins them to the rules that show a title. Things are drawn in one node and touched
 * in another: the spots in `gridNode` hold nothing but their hidden marks.
 */
import { lens } from '../../../../art/figures/accessories/lens';
import { fox } from '../../../../art/figures/cast/fox';
import { component, type Node, node, type Pieces, pictureNode } from '../../../../engine';
import { guideHand } from '../../../../kits/screen/GuideHand';
import { roomNode, thingNode } from '../scenes/pictures';
import type { Setting } from '../scenes/rooms';
import { boxOf, middleOf, type Placed, touchBoxOf } from '../scenes/things';
import { findMark } from './art';
import { FindFaultGameLogic3 } from './FindFaultGameLogic3';
import { taskBar } from './taskBar';

export interface SceneLevel extends Setting {
  targets: readonly Placed[];
  others: readonly Placed[];
  time: number;
  /** The hand shows the first target. */
  guide?: boolean;
}

export interface NamedLevel extends SceneLevel {
  title: string;
}

const seeker = fox.with({ wears: [lens] });

export const spotName = (index: number) => `spot${index}`;

function spot(target: Placed, index: number): Node {
  const box = touchBoxOf(target);
  const [x, y] = middleOf(box);
  // At least 12 more than the longer side, rounded up to a multiple of 8: a box of 90 × 60 needs
  // 102 and gets 104. Boxes of nearly the same size thus share one drawing of the mark.
  const across = 8 * Math.ceil((Math.max(box.width, box.height) + 12) / 8);
  return node(spotName(index), { x, y, size: [box.width, box.height] }, [
    pictureNode('mark', findMark(across), { scale: 0 }),
  ]);
}

/** The room with its things, and the rules' properties and nodes for it. */
export function sceneParts(level: SceneLevel, letters?: number) {
  const { targets, others, time, guide } = level;
  // What stands lower in the room is drawn later, over what is behind it. The sort works on a new
  // list, so `targets` keeps its order, on which the names of the spots and the guiding hand
  // depend.
  const farFirst = [...targets, ...others].sort((a, b) => b[2] - a[2]);
  // Between the task and the keys: a finger that slips off those has missed nothing.
  const levelNode = node('levelNode', { y: -70, size: [1100, 890] });
  const pieces: Pieces = [
    roomNode(level),
    node(
      'things',
      {},
      farFirst.map((thing) => thingNode(thing, level)),
    ),
    levelNode,
    node('gridNode', {}, targets.map(spot)),
    taskBar(seeker, letters),
    guide && guideHand([middleOf(boxOf(targets[0]))]),
  ];
  // The rules get the others as boxes: a tap inside one is not given to a target close by.
  return { rules: { levelNode, others: others.map(touchBoxOf), wrongNum: targets.length, totalTime: time }, pieces };
}

export function namedLevel(level: NamedLevel): Node {
  const { rules, pieces } = sceneParts(level, level.title.length > 8 ? 39 : undefined);
  return node('scene', {}, [component(FindFaultGameLogic3, { ...rules, title: level.title }), pieces]);
}

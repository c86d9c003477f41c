/*
 * Builds the node trees of a stage and of the game's root, and the bot that plays it. A stage gets
 * its look from its number and its cell size from the floor; its logic component gets the level
 * and one prefab per trunk kind. Logic and nodes meet by name, as with movePointRoot, trunkRoot
 * and clickable, so these names must agree on both sides.
 */
import luggage from '~icons/fluent-emoji-flat/luggage?raw';
import shuffle from '~icons/fluent-emoji-flat/shuffle-tracks-button?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { emoji } from '../../../art/drawing/svg';
import { boy } from '../../../art/figures/cast/boy';
import { girl } from '../../../art/figures/cast/girl';
import { man } from '../../../art/figures/cast/man';
import { pilot } from '../../../art/figures/cast/pilot';
import { trunk } from '../../../art/things/goods';
import { component, type Node, node, pictureNode, prefab } from '../../../engine';
import { onlooker } from '../../../kits/actors/Onlooker';
import { countPlaque, gridMap, holdingBoxes, touchNode } from '../../../kits/exitBoard/board';
import { PackContainerBoxBase } from '../../../kits/exitBoard/PackContainerBoxBase';
import { tapGuide } from '../../../kits/input/TapGuide';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import type { Bot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { airports, beltWay, halo } from './art';
import { collectCount, type TrunkLevel } from './model';
import TrunkCollectionGameLogic, { TrunkCollectionTrunk } from './TrunkCollectionGameLogic';
import TrunkCollectionRootLogic from './TrunkCollectionRootLogic';

/**
 * Open and locked boxes together: a level with 5 open boxes gets 2 locked ones.
 */
const boxCount = 7;
const passengers = [girl, man, boy];

/**
 * The frame starts hidden, and the logic shows it by the name clickable. The look has the higher
 * zIndex, so the frame stays behind it.
 */
const trunkPrefab = (kind: number, pitch: number) =>
  prefab('trunk', () =>
    node('trunk', { size: [pitch, pitch] }, [
      pictureNode('look', trunk(kind, 88, 104), { zIndex: 1 }),
      pictureNode('clickable', halo(pitch), { active: false }),
      component(TrunkCollectionTrunk),
    ]),
  );

function movePoints(): Node {
  // The order is the order of the ride. The scale falls from 1 to 0.1, so a trunk seems to go off
  // into the plane; the last point lies 20 beyond the hatch and lets it shrink away inside.
  const { left, low, high, ramp, hatch } = beltWay;
  const points = [
    { x: left, y: low, scale: 1 },
    { x: left, y: high + 14, scale: 0.9 },
    { x: ramp, y: high + 14, scale: 0.8 },
    { ...hatch, scale: 0.55 },
    { x: hatch.x + 20, y: hatch.y, scale: 0.1 },
  ];
  return node('movePointRoot', {}, [points.map((point) => node('point', point))]);
}

export function trunkStage(level: TrunkLevel, number: number): Node {
  const { floor, boxes, levelInfos } = level;
  // The first two levels play their stages crosswise.
  const levelIndex = [0, 1, 1, 0][number - 1] ?? Math.floor((number - 1) / 2);
  const airport = airports[levelIndex % airports.length];
  // The largest whole cell size that keeps the grid within 650 each way, at most 140. Six columns
  // and six rows give 108; four columns and three rows would give 162 and are capped.
  const pitch = Math.floor(Math.min(650 / floor.cols, 650 / floor.rows, 140));
  // A kind may occur in several loads; the map built from this list keeps one entry for it.
  const kinds = levelInfos.flatMap(({ segmentInfos }) => segmentInfos.map(({ type }) => type));
  const logic = component(TrunkCollectionGameLogic, {
    level,
    itemInfoMap: Object.fromEntries(kinds.map((kind) => [kind, { prefab: trunkPrefab(kind, pitch) }])),
  });
  // True until three trunks have left the grid: with 12 cells it holds for 12, 11 and 10. It ends
  // the tap guide of stage 1.
  const isFirstGroup = () => logic.placed.length > floor.rows * floor.cols - collectCount;
  return node('stage', {}, [
    backdrop(airport.sky),
    node('board', { size: [702, 1240] }, [
      fitBoard({ above: 160, largest: 1.1 }),
      pictureNode('apron', airport.apron, { y: 620, anchor: [0.5, 1] }),
      countPlaque(290, -196, 584),
      onlooker(pilot, { x: -190, y: 378, scale: 1.1 }),
      // Where the grid leaves room, the owners wait below it.
      floor.rows * pitch < 470 && passengers.map((one, i) => onlooker(one, { x: 190 * (i - 1), y: -612, scale: 1.25 })),
      gridMap(floor, pitch, 76, airport.floor),
      holdingBoxes(boxes, boxCount - boxes, 100, beltWay.low, () => component(PackContainerBoxBase)),
      movePoints(),
      node('trunkRoot'),
      number === 1 && tapGuide(() => (isFirstGroup() ? logic.nextTrunk : undefined)),
      touchNode(),
      logic,
    ]),
  ]);
}

/**
 * The method names of the keys must match the handlers of TrunkCollectionRootLogic.
 */
export const trunkRoot = (): Node =>
  node('trunkCollection', {}, [
    component(TrunkCollectionRootLogic),
    backdrop(airports[0].sky),
    node('levelRoot'),
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'onClickRevoke' },
      { name: '打乱', icon: emoji('trunkCollection shuffle', shuffle, 48), method: 'onClickShuffle' },
      { name: '装箱', icon: emoji('trunkCollection pack', luggage, 48), method: 'onClickPacking' },
      { name: '解锁', icon: emoji('trunkCollection unlock', unlocked, 48), method: 'onClickUnlockBox' },
    ),
    aimAboveKeys('三个同色行李箱就能上飞机'),
    stageCurtain(),
  ]);

/**
 * Gives one tap at a time, and none while nextTrunk waits for a load to drop in or a group to
 * leave.
 */
export const trunkBot: Bot = () => {
  const next = runningStage(TrunkCollectionGameLogic)?.nextTrunk;
  return next && [tapOn(next)];
};

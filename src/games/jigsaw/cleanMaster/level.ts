/*
 * Builds the node tree of a stage from its data, and the root around the stages. Each item becomes
 * a nozzle, an opening and a mask, and the slime with its colliders sits on a node that slides
 * behind the mask's edge. The stage then tells each item logic which others hold it, and sets the
 * floor, onlookers and clock around the items.
 */
import alarmClock from '~icons/fluent-emoji-flat/alarm-clock?raw';
import type { ToneName } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { stars } from '../../../art/figures/effects';
import { plaque } from '../../../art/panels/panels';
import {
  BoxCollider,
  component,
  label,
  Mask,
  type Node,
  type NodeProps,
  node,
  PolygonCollider,
  pictureNode,
  Sprite,
  textWidth,
} from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { onlooker } from '../../../kits/actors/Onlooker';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { outlineRound } from '../common/grid/GridPiece';
import { seenFrom } from '../common/table/layout';
import { table } from '../common/table/Table';
import {
  colourOf,
  eyesPicture,
  nozzlePicture,
  openingPicture,
  partsOf,
  redPicture,
  slimePicture,
  thickness,
} from './art';
import { CleanMasterGameLogic } from './CleanMasterGameLogic';
import { CleanMasterGameRootLogic } from './CleanMasterGameRootLogic';
import { CMColliderLogic } from './CMColliderLogic';
import { CMItemLogic } from './CMItemLogic';
import { Polished } from './Polished';
import { cleaner, culpritOf, floorPicture, roomPlace } from './rooms';
import { type CleanStage, cellsOf, type Item, isHeldBy, middleOf, pitch } from './things';

/** From the middle of the mouth's cell to the opening. */
const lips = 14;

function itemNode(stage: CleanStage, item: Item, name: ToneName): Node {
  // Rows count downwards but y grows upwards: a way of [0, 1] becomes dy = -1 and an angle of -90.
  // One of dx and dy is 0 for a straight stem.
  const [dx, dy] = [item.way[0], -item.way[1]];
  const angle = Math.round((Math.atan2(dy, dx) * 180) / Math.PI);
  const length = item.arms.length * pitch;
  const place = middleOf(stage, item.mouth);
  const parts = partsOf(item).map((part) => {
    // Parts are measured along the stem and to its side, as in the picture. For a stem to the
    // right, an arm of [0, 1] at the second cell has along 176 and aside 44, which gives the
    // offset (176, -44) and a box of 46 by 134.
    const [along, aside] = [(part.left + part.right) / 2, (part.top + part.bottom) / 2];
    const [long, broad] = [part.right - part.left + thickness, part.bottom - part.top + thickness];
    const size = dx ? { width: long, height: broad } : { width: broad, height: long };
    return { part, size, offset: { x: along * dx + aside * dy, y: along * dy - aside * dx } };
  });
  const stretched = (name: string, picture: ReturnType<typeof eyesPicture>) =>
    node(name, { size: [picture.width, picture.height] }, [component(Sprite, { picture })]);
  const nozzle = stretched('nozzle', nozzlePicture(name, angle));
  const opening = stretched('opening', openingPicture(angle));
  opening.add(pictureNode('eyes', eyesPicture(angle)));
  // The mask is a square with one edge at the opening, set by its anchor, so slime shows only
  // beyond the lips. The move node is shifted back by the same distance, which keeps the stem's
  // foot at the mouth.
  const room = 2 * length + 4 * pitch;
  const cells = cellsOf(item).map((cell) => middleOf(stage, cell));
  // CMItemLogic relies on this nesting: mask is found by name, move is its first child, and the
  // colliders' node has the item two levels up. Each red picture hangs in a node named after its
  // collider's tag, and tags start at 1 because 0 means none. The slide goes 36 beyond the stem's
  // length: for two cells it ends at -212, which takes slime reaching 176 + 33 to -3, just behind
  // the mask's edge.
  return node('item', place, [
    component(PolygonCollider, { points: outlineRound(seenFrom(place, cells), pitch) }),
    component(CMItemLogic, {
      isWidthMove: dx !== 0,
      moveEndPos: -(dx + dy) * (length + 36),
      maxlength: 72 + 2 * pitch * Math.max(...item.arms.flat()),
      moveTime: 0.4,
      lengthenNode: opening,
      lengthenNode2: nozzle,
    }),
    nozzle,
    opening,
    node('mask', { x: lips * dx, y: lips * dy, size: [room, room], anchor: [(1 - dx) / 2, (1 - dy) / 2] }, [
      new Mask(),
      node('move', { x: -lips * dx, y: -lips * dy }, [
        component(CMColliderLogic),
        pictureNode('slime', slimePicture(item, name), { x: (dx * length) / 2, y: (dy * length) / 2, angle }),
        parts.map(({ part, size, offset }, i) => [
          component(BoxCollider, { tag: i + 1, size, offset }),
          node(`${i + 1}`, offset, [pictureNode('red', redPicture(part), { angle, opacity: 0 })]),
        ]),
      ]),
    ]),
  ]);
}

/** The display has no room for the task of a stage. */
const rule = '点一下，小怪就把身子缩回嘴里';
const ruleLine = (place: NodeProps): Node =>
  pictureNode('rule', plaque(Math.round(textWidth(rule, 36)) + 56, 66, 33, 5), place, [
    node('text', {}, [label(rule, 36)]),
  ]);

export function cleanMasterStage(stage: CleanStage, number: number): Node {
  const { items, seconds, guide } = stage;
  // Leaves a rim of 22 on each side of the cells, which is where floorPicture starts its tiles.
  const [width, height] = [stage.columns * pitch + 44, stage.rows * pitch + 44];
  const nodes = items.map((item, i) => itemNode(stage, item, colourOf(number, i)[0]));
  const logics = nodes.map((one) => one.get(CMItemLogic)!);
  // Logics keep the order of items, so one index stands for the same item in both. An item bounces
  // only off those listed here.
  for (const [i, logic] of logics.entries())
    logic.checkItemLogicArr = logics.filter((_, other) => isHeldBy(items[i], items[other]));
  // The first item has index 0, so the test has to be for undefined and not for a falsy value.
  const shown = guide === undefined ? undefined : middleOf(stage, items[guide].mouth);
  const hasRule = number <= 2;
  // Those who watch are as large on the screen whatever the floor's size is.
  const unit = width / 702;
  // The line lies below the floor, and above the keys.
  const below = hasRule ? 104 * unit : 0;
  const made = table(
    [
      onlooker(cleaner, { x: -205 * unit, y: height / 2 - 6, scale: 1.75 * unit }),
      onlooker(culpritOf(number), { x: 225 * unit, y: height / 2 - 6, scale: 1.4 * unit }),
      countDown(seconds, { x: 20 * unit, y: height / 2 + 52 * unit, scale: unit }),
      pictureNode('floor', floorPicture(number, width, height)),
      node('gameRoot', { size: [width, height] }, nodes),
      hasRule && ruleLine({ y: -height / 2 - 62 * unit, scale: unit }),
      node('shine', { size: [width, height] }, [component(Polished), effectPool(stars)]),
      shown && guideHand(Array(2).fill([shown.x, shown.y])),
    ],
    [width, height + 240 * unit + below],
    fitBoard({ largest: 2, spareAbove: 0.6, below: 170 }),
  );
  // Puts the origin at the middle of the floor, although more lies above it than below. On a 4 by
  // 4 stage with the rule, about 198 + 59 of 590 lie below, so the anchor is near 0.435.
  made.anchorY = (height / 2 + below) / made.height;
  return node('stage', {}, [component(CleanMasterGameLogic), backdrop(roomPlace(number)), made]);
}

/**
 * The keys name their handlers as strings, which have to match the methods of
 * CleanMasterGameRootLogic.
 */
export const cleanMasterRoot = (): Node =>
  node('cleanMaster', {}, [
    component(CleanMasterGameRootLogic),
    node('levelRoot'),
    toolKeys(
      { name: '加时', icon: emoji('alarm-clock', alarmClock, 46), method: 'onClickAddTime' },
      { name: '重置', icon: 'restart', method: 'onClickReset' },
      { ...tipKey, method: 'onClickAnswer' },
    ),
    stageCurtain(),
  ]);

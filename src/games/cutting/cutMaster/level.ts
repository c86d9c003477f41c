/*
 * Builds the node tree of one shop from its data. Goods become cuttable foods under the incision
 * node, and their shares are dragged into the trays, each of which holds a place for a share and
 * shows its price. The game logic on the root finds its nodes by paths such as 'zones/gridParent'
 * and 'till/sale', so a node that is renamed or moved needs its path changed as well.
 */
import { inkSoft, tone, white } from '../../../art/drawing/palette';
import { plaque } from '../../../art/panels/panels';
import { component, Figure, Label, label, type Node, node, pictureNode, prefab, ref } from '../../../engine';
import { speechBubble } from '../../../kits/actors/SpeechBubble';
import { cutParts } from '../../../kits/cutting/cutParts';
import { guideHand } from '../../../kits/screen/GuideHand';
import { rimOf } from '../common/kitchen/foodArt';
import type { Corner, Served } from '../common/kitchen/foods';
import {
  cuttable,
  cuttingArea,
  GuideAfterCut,
  guest,
  guestOf,
  scissors,
  touchShield,
  words,
} from '../common/kitchen/parts';
import { choppingBoard, cloth, wall } from '../common/kitchen/stall';
import { AddNumNode } from './AddNumNode';
import { dropMark, priceBoard, squarePicture, trayPicture } from './art';
import { CutMasterDialog } from './CutMasterDialog';
import { CutMasterGameLogic } from './CutMasterGameLogic';
import { CutMasterIncisionDrawLogic } from './CutMasterIncisionDrawLogic';
import { CutMasterUISplitTexture } from './CutMasterUISplitTexture';
import type { Range } from './sales';
import { board, zonesY, zoneX } from './things';

export interface ShopLevel {
  goods: readonly Served[];
  /**
   * Decides what a range in sold belongs to: with 1 it is the zone at the same index, with 2 the
   * share at that place when the shares are ordered from the cheapest up.
   */
  type: 1 | 2;
  /**
   * One for each zone, from left to right, in no particular order of size.
   */
  prices: readonly number[];
  sold: readonly Range[];
  /**
   * The target shown on the till, in the same unit as the prices.
   */
  need: number;
  unit: string;
  /** What the seller knows of today's customers. */
  talk: readonly string[];
  /**
   * The first way is shown by the hand at once, the second is for GuideAfterCut. Without a guide
   * neither is added.
   */
  guide?: readonly (readonly Corner[])[];
}

/**
 * The height from which guest, bubble, till and signs are measured, so that they move together
 * with the table.
 */
const table = 290;
/** The zones end 500 below their holder. */
const holderY = 170;
/**
 * From the cheapest zone to the dearest; there are three colours, so a shop can have no more than
 * three zones.
 */
const trays = ['sky', 'leaf', 'berry'] as const;

const addNumPrefab = prefab('amount', () =>
  node('amount', {}, [
    component(AddNumNode),
    node('text', {}, [label('', 48, { color: tone.sun.hi, cut: tone.sun.deep })]),
  ]),
);

/**
 * The index gives the place, the rank among the prices gives the colour. A dropped share is moved
 * under maskNode, which it finds by that name, and takes its scale: one 400 wide becomes 168 and
 * fits the tray's inside of 202.
 */
const zone = (i: number, rank: number) =>
  pictureNode(`gridNode${i + 1}`, trayPicture(), { x: zoneX(i) }, [
    pictureNode('tip', dropMark, { y: 10 }),
    node('maskNode', { y: 8, scale: 0.42 }),
    pictureNode('board', priceBoard(trays[rank]), { y: -108 }),
    node('priceLabel', { y: -104 }, [label('', 36, { color: white, cut: tone[trays[rank]].deep })]),
  ]);

/**
 * Three stand behind and four in front, 165 lower. The front row comes last in the list, so it is
 * drawn over the back row. The group waits hidden, off to the side at 1000.
 */
const customers = (seed: number) =>
  node('srNode', { x: 1000, y: 40, active: false }, [
    pictureNode('square', squarePicture),
    [-170, 0, 170, -255, -85, 85, 255].map((x, i) =>
      node('customer', { x, y: i < 3 ? 0 : -165, scale: 1.2 }, [
        component(Figure, { data: guestOf(seed + 1 + i), auto: i % 2 ? 'qidai' : 'daiji' }),
      ]),
    ),
  ]);

/**
 * The zones' holder stands at 170 and gridParent at 130 - 170 = -40 within it, so the trays'
 * centres come to zonesY, the height at which solutions let the shares go.
 */
export function shopLevel({ goods, type, prices, sold, need, unit, talk, guide }: ShopLevel, number: number): Node {
  const bubble = speechBubble({ x: -166, y: table + 30 }, { tail: 0, wrap: 250, letters: 34 });
  const cutMasterDialog = component(CutMasterDialog, {
    beforeSaleContent: talk,
    beforeDeltaTime: 3,
    afterSaleContent: ['开张啦\n快来买呀！', '别挤别挤\n一个一个来！'],
    afterDeltaTime: 1.6,
  });
  // The bubble and the game logic must share this one dialog, which is why it is made before the
  // tree.
  bubble.attach(cutMasterDialog);
  const foods = goods.map((good) =>
    cuttable(good, (basics) => component(CutMasterUISplitTexture, { ...basics, rim: rimOf(good) })),
  );
  const [cut, line] = cutParts(cuttingArea(board), scissors());
  // Sorts a copy, for the zones keep the order of the data. Prices 10, 5, 30 have the ranks 1, 0,
  // 2, so their trays are leaf, sky and berry; equal prices would share the lower rank and its
  // colour.
  const sorted = [...prices].sort((a, b) => a - b);
  return node('cutMaster', {}, [
    component(CutMasterGameLogic, {
      UISplitTextureBaseArr: foods.map((food) => food.get(CutMasterUISplitTexture)!),
      cutMasterDialog,
      gridParent: ref('zones/gridParent'),
      cutRectNode: ref('bottom/board'),
      saleLabel: ref('till/sale', Label),
      unitLabel: ref('till/unit', Label),
      addNumPrefab,
      currType: type,
      unit,
      needSaleMoney: need,
      priceInfo: JSON.stringify(prices),
      NumInfo: JSON.stringify(sold),
      timeInfo: '[0.4,0.15,0.09]',
    }),
    wall(number, table),
    guest(number, { x: -286, y: table - 22, scale: 1.5 }),
    cloth(number, table),
    bubble,
    pictureNode('till', plaque(204, 164, 30), { x: 252, y: table + 98 }, [
      words('need', `目标 ${need}`, 34, { y: 50 }, tone.berry.lip),
      // Grown by half with every sale, it still leaves the unit free.
      words('sale', '', 44, { x: -24, y: -4 }),
      words('unit', '', 30, { x: 74, y: -6 }, inkSoft),
    ]),
    ...(['before', 'after'] as const).map((name) =>
      pictureNode(name, plaque(132, 42, 21, 4), { x: 252, y: table + 28, active: name === 'before' }, [
        words('text', name === 'before' ? '准备中' : '营业中', 26, {}, name === 'before' ? inkSoft : tone.leaf.lip),
      ]),
    ),
    node('bottom', {}, [pictureNode('board', choppingBoard(board.width, board.height), { y: board.y })]),
    customers(number),
    node('zones', { y: holderY }, [
      node(
        'gridParent',
        { y: zonesY - holderY },
        prices.map((price, i) => zone(i, sorted.indexOf(price))),
      ),
    ]),
    // The shares lie above the area in which cuts begin, and below the line.
    node('IncisionNode', {}, [component(CutMasterIncisionDrawLogic), cut, foods, line]),
    guide && [guideHand(guide[0]), component(GuideAfterCut, { way: guide[1] })],
    touchShield('clickInput'),
  ]);
}

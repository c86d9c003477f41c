/*
 * Builds the scene of one weighing board from its record: the customer with an order, the scales,
 * the chopping board with the goods, and the rules that join them. The sizes in `things` place
 * both the pictures and the areas that the rules test, so what is seen and what counts stay
 * together. Later children lie above earlier ones, which is why the goods come after the cutting
 * area and before the line.
 */
import { tone } from '../../../art/drawing/palette';
import { component, type Node, node, pictureNode, ref } from '../../../engine';
import { speechBubble } from '../../../kits/actors/SpeechBubble';
import { cutParts } from '../../../kits/cutting/cutParts';
import { UISplitTextureOld } from '../../../kits/cutting/UISplitTextureOld';
import type { Corner, Served } from '../common/kitchen/foods';
import { cuttable, cuttingArea, GuideAfterCut, guest, priceTag, scissors, words } from '../common/kitchen/parts';
import { choppingBoard, cloth, wall } from '../common/kitchen/stall';
import { scalesPicture } from './art';
import { cutLesson } from './cutLesson';
import { IncisionWellGameLogic } from './IncisionWellGameLogic';
import { IWDialogOld } from './IWDialogOld';
import { IWDrawLogicOld } from './IWDrawLogicOld';
import { IWLineOld } from './IWLineOld';
import { board, places, scalesY } from './things';

export interface WeighingLevel {
  /**
   * `price` is that of the whole food, before any cut.
   */
  goods: readonly (Served & { price: number })[];
  need: number;
  /**
   * Allowed either way, the bound included: 10 with an offset of 1.2 accepts 8.8 to 11.2.
   */
  offset: number;
  unit: string;
  /** A hand shows how to cut, not how much. */
  teaches?: boolean;
  /** Then a hand shows this way to the scales. */
  guide?: readonly Corner[];
}

/**
 * Height shared by wall, cloth, customer and bubble, so that they move together.
 */
const table = 344;

export function weighingLevel({ goods, need, offset, unit, guide, teaches }: WeighingLevel, number: number): Node {
  // A price reads 切10元的, a weight 切4kg without the particle.
  const order = `老板，给我切${need}${unit}${unit === 'kg' ? '' : '的'}！`;
  const dialog = speechBubble({ x: -150, y: table + 16 }, { opening: order, tail: 0, wrap: 470, letters: 36 });
  const customer = guest(number, { x: -278, y: table - 46, scale: 1.42 });
  // Attached to the bubble's node because the dialog looks for `SpeechBubble` there. It gets the
  // same `order` that the bubble opens with, to repeat it after a remark.
  dialog.attach(component(IWDialogOld, { customer, order }));
  const [cut, line] = cutParts(cuttingArea(board), scissors('shear1'), IWLineOld);
  // The rules look up `AdsorbRoot` and `PriceRoot` by name when they load, and their two refs are
  // paths into this tree, so a renamed node has to be renamed there too.
  const level = node('incisionWell', {}, [
    component(IncisionWellGameLogic, {
      cutRectNode: ref('cut/TouchNode'),
      board: ref('board'),
      needPrice: need,
      offsetPrice: offset,
      unit,
    }),
    wall(number, table),
    customer,
    cloth(number, table),
    dialog,
    pictureNode('board', choppingBoard(board.width, board.height), { y: board.y }),
    pictureNode('scales', scalesPicture, { y: scalesY }, [
      words('need', `${need}${unit}`, 44, { x: -215, y: 82 }, tone.berry.lip),
      words('offset', `允许差${offset}${unit}`, 26, { x: -215, y: 41 }),
    ]),
    // A long slice on the pan lies below it.
    node('PriceRoot', { x: -215, y: scalesY - 56, scale: 1.3, zIndex: 1 }),
    node(
      'AdsorbRoot',
      {},
      places.map(([x, y]) => node('place', { x, y, size: [230, 280] })),
    ),
    goods.map(({ price, at: [x] }) =>
      priceTag(`共${price}${unit}`, { x: goods.length > 1 ? x : -250, y: board.y + board.height / 2 - 34 }),
    ),
    // The pieces lie above the area in which cuts begin, and below the line.
    node('cut', {}, [
      component(IWDrawLogicOld),
      cut,
      goods.map((good) =>
        cuttable(good, (basics) => component(UISplitTextureOld, { ...basics, totalPrice: good.price })),
      ),
      line,
    ]),
    guide && component(GuideAfterCut, { way: guide }),
  ]);
  // Added once the tree stands, since the lesson searches it for the rules. It follows the first
  // piece in the level, hence the first of the goods.
  if (teaches) level.add(cutLesson(level, goods[0]));
  return level;
}

/*
 * Builds the node tree of one level from its record: shop, customer, counter, register, drawer,
 * desk, scanner and, if asked for, the guides. Figures and lines are chosen by the customer's
 * number, while goods and money are passed to GiveChangeGameLogic as places and prefabs, from
 * which it can make nodes during play. goodPrefabs is separate, since the bundle registers it as a
 * resource. Many places depend on one another, above all those of the drawer, the drag layer and
 * the pay guide.
 */
import { type Tones, tone, white } from '../../../art/drawing/palette';
import { underBubble } from '../../../art/figures/motions';
import { assign, component, Figure, label, type Node, node, type Prefab, pictureNode, prefab } from '../../../engine';
import { speechBubble } from '../../../kits/actors/SpeechBubble';
import { guideHand } from '../../../kits/screen/GuideHand';
import { furnished, spot } from '../common/scenes/setPieces';
import { wordKey } from '../common/scenes/wordKey';
import { beam, coinPicture, counter, drawer, notePicture, register, scannerBody, shop, slotFloor, tick } from './art';
import { commonLines, customers } from './customers';
import { GCCustomerLogic } from './GCCustomerLogic';
import { GCDialogLogic } from './GCDialogLogic';
import { GCSannerLogic } from './GCSannerLogic';
import { GiveChangeGameLogic } from './GiveChangeGameLogic';
import { GoodItemLogic } from './GoodItemLogic';
import { GoodsConfig } from './GoodsConfig';
import { goodPicture } from './goodsArt';
import { MoneyNodeLogic, MoneyUnit } from './MoneyNodeLogic';
import { type ChangeLevel, denominationOf, fullDrawer, nameOf, till } from './things';

const shopTones = [tone.teal, tone.sky, tone.grape, tone.leaf, tone.navy];
/**
 * Keyed by worth in fen. Whatever a drawer holds needs an entry, because moneyNode reads the
 * paint's tones at once.
 */
const moneyTones: Readonly<Record<number, Tones>> = {
  10: tone.grey,
  20: tone.teal,
  50: tone.sun,
  100: tone.lime,
  200: tone.leaf,
  500: tone.grape,
  1000: tone.sky,
  2000: tone.orange,
  5000: tone.teal,
  10000: tone.berry,
};
/**
 * Shared by the drawer and the drag layer, which must move together. The pay guide's end, at y =
 * -451, is written out and has to be changed by hand.
 */
const boxY = -405;
/**
 * Four columns and two rows, measured from the drawer's middle: slot 0 is at (-255, 52), slot 4
 * below it at (-255, -46) and slot 7 at (255, -46).
 */
const slotPlace = (i: number) => ({ x: ((i % 4) - 1.5) * 170, y: i < 4 ? 52 : -46 });

/**
 * Serves both for the piece seen in a slot and for the prefab of that slot, so the two look alike
 * and carry the same worth.
 */
function moneyNode(fen: number): Node {
  const { moneyNum, moneyUnit } = denominationOf(fen);
  const [paint, isCoin] = [moneyTones[fen], moneyUnit === MoneyUnit.毛];
  return pictureNode('money', isCoin ? coinPicture(paint, 36 + moneyNum) : notePicture(paint), {}, [
    component(MoneyNodeLogic, { moneyNum, moneyUnit }),
    node('value', {}, [label(nameOf(fen), isCoin ? 30 : 36, { color: paint.deep })]),
  ]);
}
/** Of an empty slot only the floor is to be seen, on which stands what used to lie there. */
const emptySlot = (i: number) =>
  node('value', { opacity: 110 }, [label(nameOf(fullDrawer[i]), 34, { color: tone.grey.base })]);

/**
 * Keyed by name, so two goods with one name would leave only the later prefab. Keep area before
 * mark, as they are told apart by their order; mark stays hidden until it is wanted.
 */
export const goodPrefabs: Record<string, Prefab> = Object.fromEntries(
  GoodsConfig.goodInfo.map(({ goodName }, position) => [
    `prefab/${goodName}`,
    prefab(goodName, () =>
      pictureNode(goodName, goodPicture(position), {}, [
        component(GoodItemLogic),
        node('area', { size: [96, 130] }),
        pictureNode('mark', tick(), { x: 34, y: -48, active: false }),
      ]),
    ),
  ]),
);

/**
 * The beam hangs by its right edge at -64 and reaches to -108, so the head at -84 lies within it.
 * The body is painted after it and covers the joint.
 */
const scanner = () =>
  node('scannerNode', { x: 292, y: 72, size: [140, 160] }, [
    component(GCSannerLogic),
    node('head', { x: -84, y: 34 }),
    pictureNode('beam', beam(), { x: -64, y: 34, anchor: [1, 0.5], opacity: 150 }),
    pictureNode('body', scannerBody()),
  ]);

/** Shown when the customer has paid: the note goes into the till. */
const payGuide = () =>
  assign(
    guideHand([
      [188, -81],
      [255, -451],
    ]),
    { name: 'payGuide', active: false },
  );

/**
 * An empty slot is 0 in the drawer: it yields an undefined prefab and a faded label, but keeps its
 * index, so the other slots stay in place.
 */
export function giveChangeLevel({
  goods,
  payMoneyNum,
  customer,
  drawer: slots = fullDrawer,
  guide,
  scannerTime,
}: ChangeLevel): Node {
  const paint = shopTones[customer % shopTones.length];
  // The customer has to be a valid index into customers, since a missing entry cannot be unpacked.
  // The shop tones repeat instead: customers 0 and 5 both get teal.
  const [figure, beforeSaleContent, onSannerContent] = customers[customer];
  // Up to three goods stand 160 apart; four share 440, about 147 each, from -298 to 142. A single
  // good divides by zero, but Math.min turns the Infinity into 160 and the good stands at -78.
  const pitch = Math.min(160, 440 / (goods.length - 1));
  const dialog = speechBubble({ x: -262, y: 376 }, { tail: 0.08, wrap: 560, letters: 34 });
  dialog.addComponent(GCDialogLogic, { ...commonLines, beforeSaleContent, onSannerContent });
  // The hundreds must be in the last slot, as the drag layer is shifted to bring the till over it.
  // With eight slots that is (255, -46), or (255, -451) on the screen, where the pay guide ends.
  const lastSlot = slotPlace(slots.length - 1);
  // Children are listed from back to front: the scanner comes after the goods, and the drag layer
  // after the desk and drawer, so that a dragged piece passes over both.
  return node('shop', {}, [
    component(GiveChangeGameLogic, {
      payMoneyNum,
      scannerTime,
      labelPrefab: prefab('line', () => node('line', { anchor: [0, 0.5] }, [label('', 29, { align: 'left' })])),
      currLevelGoodIndfo: goods.map((goodId, i) => ({
        goodId,
        goodPos: { x: -78 + (i - (goods.length - 1) / 2) * pitch, y: 92 },
      })),
      moneyPrefabArr: slots.map((fen) => (fen ? prefab('money', () => moneyNode(fen)) : undefined)),
    }),
    furnished(`giveChange/shop ${paint.base}`, () => shop(paint)),
    node('customer', { x: -220, y: 275, size: [190, 220] }, [
      component(GCCustomerLogic),
      node('figure', { y: -198, scale: 2.1 }, [
        component(Figure, { data: figure.with({ motions: underBubble }), auto: 'daiji' }),
      ]),
    ]),
    pictureNode('counter', counter(paint), spot(375, 1060)),
    pictureNode('register', register(), { x: 181, y: 262 }),
    node('labelBox', { x: 38, y: 333 }),
    node('print', { y: -232, opacity: 220 }, [label('收走货款，这里只留找给顾客的钱', 30, { color: white })]),
    node('welcome', spot(375, 1266), [label('欢迎光临', 52, { color: paint.lip })]),
    node('touchNode', { size: [1100, 1700] }),
    node('goodsNode'),
    pictureNode(
      'moneyBox',
      drawer(),
      { y: boxY },
      slots.map((fen, i) => pictureNode(`slot${i}`, slotFloor(), slotPlace(i), [fen ? moneyNode(fen) : emptySlot(i)])),
    ),
    // It takes the place of the sign.
    wordKey('btnSure', { word: '确认找零', method: 'checkWin', paint: 'sun', width: 420 }, spot(375, 1270)),
    node('settlementDesk', { y: -145, size: [702, 260] }),
    dialog,
    scanner(),
    // Shifted, so that the till is the slot of the hundreds.
    node('tempNode', { x: lastSlot.x - till.x, y: boxY + lastSlot.y - till.y }),
    guide && [
      guideHand([
        [300, 60],
        [-130, 60],
      ]),
      payGuide(),
    ],
  ]);
}

/*
 * Builds the scene of a level from its prescription. The level's index picks the patient, clothes,
 * shop colour and herbs, and the prices become two rows of drawers. The logic component receives
 * the role, label, dialog and portion prefabs directly but looks up the other nodes by name, so
 * names such as cheng/plateNode and kuang1/kuang2 must stay as they are. A last function turns a
 * solution move into a tap for replay.
 */
import { inkSoft, type ToneName, tone } from '../../../art/drawing/palette';
import { cured } from '../../../art/figures/cast/cured';
import { confetti } from '../../../art/figures/effects';
import { wallpaper } from '../../../art/scenery/wallpaper';
import { component, Figure, Label, label, type Node, node, pictureNode, prefab, sprite } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { speechBubble } from '../../../kits/actors/SpeechBubble';
import { clickInput } from '../../../kits/input/clickInput';
import type { Solution } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { guideHand } from '../../../kits/screen/GuideHand';
import { fitBoard } from '../../../kits/screen/playArea';
import * as art from './art';
import { Dialog } from './Dialog';
import { FillMedicineGameLogic } from './FillMedicineGameLogic';
import { patients } from './patients';
import type { Prescription } from './prescriptions';

/**
 * The lists of shops, clothes and patients have 5, 7 and 10 entries and go round separately. Index
 * 10 brings back the first patient and the first shop, but in the fourth colour of clothes.
 */
const shops: ToneName[] = ['teal', 'berry', 'navy', 'leaf', 'grape'];
const clothes: ToneName[] = ['sky', 'pink', 'orange', 'grape', 'leaf', 'teal', 'berry'];
const counterY = -90;

const portion = (herb: number) =>
  prefab('portion', () => {
    const look = pictureNode('look', art.portionPicture(herb));
    const made = node('portion', { size: [92, 92] }, [look]);
    // Portions all land on one spot and only their pictures roll apart. Testing the node's own
    // area would let the topmost one catch the touches meant for the others.
    made.hitTest = (world) => look.holds(world);
    return made;
  });

function boxes({ prices, unit }: Prescription, goods: readonly number[]): Node[] {
  // The boxes fill two rows, so the number of prices has to be even.
  const columns = prices.length / 2;
  // Six boxes give three columns of 232 and eight give four of 174. Four boxes would give 348,
  // which is capped at 340.
  const step = Math.min(696 / columns, 340);
  const letters = columns > 3 ? 42 : 48;
  return prices.map((price, i) => {
    // Columns are centred around 0: with three of them x is -232, 0 and 232. The first half of the
    // prices goes to the upper row.
    const place = {
      x: step * ((i % columns) - (columns - 1) / 2),
      y: (i < columns ? 1 : -1) * (art.drawerHeight / 2 + 10),
    };
    const [amount, sign] = [
      node('price', { y: -57 }, [label(String(price), letters)]),
      node('unit', { y: -61 }, [label(unit, 26, { color: inkSoft })]),
    ];
    // Each part moves by half the width of the other, which centres the pair with a gap of 4. For
    // widths of 60 and 20 the amount sits at -12 and the unit at 32, together spanning -42 to 42.
    amount.x = -sign.width / 2 - 2;
    sign.x = amount.width / 2 + 2;
    // The name counts from 1; the logic uses it to pick the prefab and solutions use it to name
    // the box.
    return pictureNode(String(i + 1), art.drawerPicture(goods[i], Math.floor(step) - 14), place, [amount, sign]);
  });
}

const scroll = ({ need, unit, tolerance }: Prescription): Node =>
  pictureNode('scroll', art.scrollPicture(), { x: 206, y: 440, scale: 1.12 }, [
    node('title', { y: 38 }, [label(tolerance ? `可差${tolerance}${unit}` : '药方', 30, { color: inkSoft })]),
    node('need', { y: -26 }, [label(`${need}${unit}`, 62, { color: tone.berry.lip })]),
  ]);

export function fillMedicineLevel(prescription: Prescription, prefabId: number): Node {
  const { need, unit, tolerance, prices, solution } = prescription;
  const index = prefabId - 11001;
  const [ailment, figure, complaint, thanks, little, much] = patients[index % patients.length];
  const outfit = { colour: tone[clothes[index % clothes.length]] };
  const shop = shops[index % shops.length];
  // Neighbouring boxes get consecutive herbs. Index 2 with six boxes gives 10 to 15, which art.ts
  // wraps to 10, 11, 12, 0, 1, 2. Any price below zero gets the coupon picture instead.
  const goods = prices.map((price, i) => (price < 0 ? art.coupon : 5 * index + i));
  const dialog = component(Dialog, {
    normalContent: `${complaint}\n请抓${need}${unit}的药`,
    rightContent: thanks,
    excessContent: [`超过啦！\n${goods.includes(art.coupon) ? '放回药，或用优惠券' : '点秤上的药放回去'}`, much],
    noExcessContent: [little, `还没到${need}${unit}呢`],
  });
  // The same component goes to the logic, which writes the total, and into the scale's window,
  // which shows it.
  const priceLabel = component(Label, { size: 50, color: tone.lime.hi });
  // Starts far to the left; the logic walks the role to endPosX, -226, where the dialog also
  // stands.
  const roleNode = node('role', { x: -620, y: counterY - 22, scale: 2.35 }, [
    component(Figure, { data: figure.with(outfit) }),
  ]);
  const drawers = boxes(prescription, goods);
  // Only the first level shows the guide hand. It points at the first box of the solution, with
  // kuang1's offset of -380 already included in the -336.
  const first = drawers[Number(solution[0]) - 1];
  return node('fillMedicine', {}, [
    backdrop((width, height) => wallpaper(index, width, height)),
    node('shop', { size: [704, 1200] }, [
      component(FillMedicineGameLogic, {
        roleNode,
        priceLabel,
        dialog,
        goodPrefabArr: goods.map(portion),
        unit,
        needPrice: need,
        offsetPrice: tolerance,
        roleSound: `daiji_${ailment}`,
        endSound: `end_${ailment}`,
        endPosX: -226,
        curedLook: cured.with(outfit),
      }),
      fitBoard({ side: 23 }),
      pictureNode('wall', art.wallPicture(shop), { y: counterY, anchor: [0.5, 0] }),
      scroll(prescription),
      roleNode,
      node('counter', { y: counterY, size: [3000, 1200], anchor: [0.5, 1] }, [sprite(art.counterPicture(shop))]),
      pictureNode('cabinet', art.cabinetPicture(shop), { y: counterY, anchor: [0.5, 1] }),
      node('kuang1', { y: -380 }, [node('kuang2', {}, drawers)]),
      node('cheng', { x: 152, y: counterY + 150 }, [
        pictureNode('body', art.scalePicture(), { y: -96 }, [node('total', { y: -13 }, [priceLabel])]),
        node('plateNode', { size: [392, 112] }),
        pictureNode('pan', art.panPicture()),
      ]),
      node('dialogNode', { x: -226, y: 232, opacity: 0 }, [dialog, speechBubble({}, { tail: 0.3, letters: 33 })]),
      effectPool(confetti, 1.5),
      index === 0 && guideHand([[first.x + 44, first.y - 336]]),
      clickInput(),
    ]),
  ]);
}

/** A move is the number of a box. */
export function fillMedicineWords(move: string): Solution {
  const level = LevelRoot.inst.levelNode!;
  // The box lies several nodes deep, so its place is converted through world space into that of
  // the level, where the tap is given.
  const { x, y } = level.toLocal(level.find(`shop/kuang1/kuang2/${move}`)!.worldPlace);
  // The wait outlasts the flight of 0.5; a tap during the flight would be ignored.
  return [{ wait: 0.65 }, { tap: [x, y] }];
}

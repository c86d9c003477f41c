/*
 * Builds the node trees of a stage and of the game around it, and the bot that plays a stage.
 * moneyStage creates the logic first, with the looks and prefabs it needs, then mounts that same
 * instance in the board, where the tap guide also reads it. The drawing sizes and the front pig's
 * position are shared constants, so pig, counter and pane move together. The bot and the tap guide
 * both rely on the logic's nextCoin.
 */
import swap from '~icons/fluent-emoji-flat/counterclockwise-arrows-button?raw';
import pigFace from '~icons/fluent-emoji-flat/pig-face?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { white } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { stars } from '../../../art/figures/effects';
import { coinDisc } from '../../../art/things/signs';
import { component, Figure, label, type Node, node, pictureNode, prefab } from '../../../engine';
import { countPlaque, gridMap, holdingBoxes, touchNode } from '../../../kits/exitBoard/board';
import { PackContainerBoxBase } from '../../../kits/exitBoard/PackContainerBoxBase';
import { tapGuide } from '../../../kits/input/TapGuide';
import { runningStage, tapOn } from '../../../kits/replay/onStage';
import type { Bot } from '../../../kits/replay/solution';
import { backdrop } from '../../../kits/screen/Backdrop';
import { effectPool } from '../../../kits/screen/EffectPool';
import { party } from '../../../kits/screen/party';
import { fitBoard } from '../../../kits/screen/playArea';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { clearPane, coinPlace, dusk, marker, pane, piggyBank, shops, skinOf } from './art';
import type { MoneyLevel } from './model';
import PackMoneyBoxGameLogic, { PackMoneyBoxItem } from './PackMoneyBoxGameLogic';
import { PackMoneyBoxPig } from './PackMoneyBoxPig';
import PackMoneyBoxRootLogic from './PackMoneyBoxRootLogic';

/**
 * Where the front pig's feet stand. The counter's upper edge is set 10 higher, at 280, and the
 * pane's middle comes out at 128, 392.
 */
const front = { x: 150, y: 270 };
const coinSize = 104;
/**
 * Slots in the row altogether. A level with 4 open boxes passes 2 as the rest, so a level must not
 * ask for more than 6.
 */
const boxCount = 6;

/** The places behind the front pig's pane; the more there are, the closer they lie. */
function targetRoot(count: number): Node {
  // Needs at least two places, since one would divide by zero and give no usable x. Three lie 67
  // apart at -67, 0 and 67; five lie 31.5 apart from -63 to 63, and are therefore smaller and
  // staggered up and down by 21.
  const pitch = (count > 3 ? 126 : 134) / (count - 1);
  return pictureNode('targetRoot', clearPane, { x: front.x + pane.x, y: front.y + pane.y, active: false, opacity: 0 }, [
    Array.from({ length: count }, (_, i) =>
      pictureNode(
        'place',
        coinPlace(coinSize),
        {
          x: (i - (count - 1) / 2) * pitch,
          y: count > 3 ? (i % 2 ? 21 : -21) : 0,
          scale: count > 3 ? 0.6 : 0.7,
        },
        [pictureNode('wish', coinDisc(0, coinSize), { opacity: 80 })],
      ),
    ),
  ]);
}

export function moneyStage(level: MoneyLevel, number: number): Node {
  const { floor, boxes, segments, eliminateNum } = level;
  // Stages count from 1 and two neighbours share a shop: 1 and 2 take the first, 9 and 10 the
  // fifth, and 11 starts over.
  const shop = shops[Math.floor((number - 1) / 2) % shops.length];
  // The largest whole cell that fits both ways, capped at 150: a 4 by 4 floor would allow 162 and
  // gets 150, a 6 by 6 floor gets 108.
  const pitch = Math.floor(Math.min(650 / floor.cols, 660 / floor.rows, 150));
  // Coins are enlarged to nine tenths of a cell but not shrunk: a pitch of 150 gives a zoom of
  // about 1.3, while 108 would give 0.93 and stays at 1. The set leaves one entry for each kind
  // that occurs in the stage.
  const logic = component(PackMoneyBoxGameLogic, {
    level,
    gridZoom: Math.max(1, (0.9 * pitch) / coinSize),
    itemInfos: [...new Set(segments.flat())].map((type) => ({
      type,
      spriteFrame: coinDisc(type, coinSize),
      skin: skinOf(type),
    })),
    coinPrefab: prefab('coin', () =>
      node('coin', { size: [pitch, pitch] }, [pictureNode('look', coinDisc(0, coinSize)), component(PackMoneyBoxItem)]),
    ),
    containerPrefab: prefab('pig', () =>
      node('pig', {}, [component(Figure, { data: piggyBank }), component(PackMoneyBoxPig)]),
    ),
  });
  // The first stage has 6 pigs of 3 coins, so 18. Its tap guide points at a coin while more than
  // 15 remain, which covers the first three.
  const coins = segments.flat().length * eliminateNum;
  // Later children lie in front, so the dusk covers the counter, pigs and boxes, while the grid
  // and its coins stay bright for choosing a swap.
  return node('stage', {}, [
    backdrop(shop.wall),
    node('board', { size: [702, 1240] }, [
      fitBoard({ above: 160, largest: 1.1 }),
      pictureNode('counter', shop.counter, { y: front.y + 10, anchor: [0.5, 1] }),
      countPlaque(360, 0, 584),
      node('containerRoot', front),
      targetRoot(eliminateNum),
      holdingBoxes(boxes, boxCount - boxes, 114, 170, () => component(PackContainerBoxBase)),
      node('mask', { active: false }, [
        pictureNode('dusk', dusk, { scale: 400, opacity: 150 }),
        node('words', { y: 540 }, [label('选择两枚硬币交换位置', 44, { color: white })]),
      ]),
      gridMap(floor, pitch, 80, shop.till),
      node('itemRoot'),
      pictureNode('selectNode', marker(coinSize + 8), { active: false }),
      effectPool(stars),
      number === 1 && tapGuide(() => (logic.remainItemCount > coins - eliminateNum ? logic.nextCoin : undefined)),
      touchNode(),
      logic,
    ]),
    party(),
  ]);
}

/**
 * The keys name their handlers as strings, so they must match the methods of
 * PackMoneyBoxRootLogic. The first shop's wall is the backdrop outside the stage.
 */
export const moneyRoot = (): Node =>
  node('packMoneyBox', {}, [
    component(PackMoneyBoxRootLogic),
    backdrop(shops[0].wall),
    node('levelRoot'),
    toolKeys(
      { name: '解锁', icon: emoji('packMoneyBox unlock', unlocked, 48), method: 'onClickUnlockBox' },
      { name: '交换', icon: emoji('packMoneyBox swap', swap, 48), method: 'onClickChangePos' },
      { name: '装箱', icon: emoji('packMoneyBox pack', pigFace, 48), method: 'onClickPack' },
    ),
    aimAboveKeys('把硬币存进同色的小猪'),
    stageCurtain(),
  ]);

/**
 * Gives no step when no stage is running or the logic offers no coin.
 */
export const moneyBot: Bot = () => {
  const coin = runningStage(PackMoneyBoxGameLogic)?.nextCoin;
  // The wait lets the column close up.
  return coin && [tapOn(coin), { wait: 0.1 }];
};

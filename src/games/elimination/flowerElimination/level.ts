/*
 * Builds the node tree of a stage and the root with its tool keys. flowerStage measures the heap,
 * scales the basket to a fixed width and derives the height of the stage from it; pots, boxes and
 * basket are then placed from the top edge or the middle. The flowers are laid out by layer here,
 * but their kinds come from the deal, not from the level data.
 */
import broom from '~icons/fluent-emoji-flat/broom?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import { emoji } from '../../../art/drawing/svg';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { plaque } from '../../../art/panels/panels';
import { shelf } from '../../../art/things/wood';
import { component, label, type Node, node, pictureNode } from '../../../engine';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { saying, shopStage, slotTray, tapGuide } from '../common/shop/parts';
import { shopRoot, shuffleIcon } from '../common/shop/root';
import { basketPicture, flowerPicture, looks } from './art';
import { FlowerEliminationFlower } from './FlowerEliminationFlower';
import { FlowerEliminationGameLogic } from './FlowerEliminationGameLogic';
import { potNode } from './FlowerEliminationPot';
import { FlowerEliminationRootLogic } from './FlowerEliminationRootLogic';
import { type FlowerLevel, lockedBoxes, lockedPots, openPots } from './model';

const sayings = [
  '照着花盆上的样子，每盆种三朵！',
  '挡路的花先放进格子，别放满哦！',
  '格子少了一个，想好再拿！',
  '这只蝴蝶藏得深，从浅处挖起吧！',
];
/**
 * Shared by the clean key and the broom node of the stage.
 */
const broomPicture = /*#__PURE__*/ emoji('flowerElimination broom', broom, 150);

export function flowerStage(level: FlowerLevel, number: number): Node {
  // Twice the farthest coordinate, as the heap is centred on 0, plus 190 for the flowers' own size
  // and the rim. A farthest x of 248 gives 686.
  const reach = (axis: 0 | 1) => 2 * Math.max(...level.layers.flat().map((place) => Math.abs(place[axis]))) + 190;
  const basket = basketPicture(reach(0), reach(1));
  // The basket is 696 wide in the stage whatever the heap measures, so a wider heap gets smaller
  // flowers.
  const scale = 696 / basket.width;
  // Half the stage height. With its middle at y -205 the basket ends 5 above the lower edge and
  // leaves 415 above it for the shelf, pots and boxes.
  const top = (basket.height * scale + 420) / 2;
  const pots = openPots + lockedPots;
  const layers = level.layers.map((places) =>
    node(
      'layer',
      {},
      places.map(([x, y, angle]) =>
        pictureNode('flower', flowerPicture(0), { x, y, angle }, [component(FlowerEliminationFlower)]),
      ),
    ),
  );
  return shopStage(
    rabbit,
    [saying(sayings[number - 1])],
    [702, 2 * top],
    [
      component(FlowerEliminationGameLogic, { level }),
      pictureNode('shelf', shelf(700), { y: top - 228 }),
      node(
        'potRoot',
        { y: top - 118 },
        Array.from({ length: pots }, (_, i) => potNode((i - (pots - 1) / 2) * 176, i >= openPots)),
      ),
      slotTray('boxRoot', top - 322, level.boxes, lockedBoxes, 'video'),
      pictureNode('layerRoot', basket, { y: -205, scale }, layers),
      node('outRoot'),
      pictureNode('chan', broomPicture, { active: false }),
      node('touch', { size: [702, 2 * top] }),
      number === 1 && tapGuide(FlowerEliminationGameLogic),
    ],
  );
}

export function flowerRoot(): Node {
  const keys = toolKeys(
    { name: 'btnClean', title: '清除', icon: broomPicture, method: 'onClickClearBoxes' },
    { name: 'btnPack', title: '装一盆', icon: emoji('flowerElimination pack', pottedPlant, 48), method: 'onClickPack' },
    { name: 'btnShuffle', title: '打乱', icon: shuffleIcon, method: 'onClickShuffle' },
  );
  // The text starts empty; refreshBtnLabels finds it by the name label below each key. The key
  // names must match those in the counts table of FlowerEliminationRootLogic.
  for (const key of keys.children)
    key.add(pictureNode('label', plaque(76, 36, 18, 4), { y: -50 }, [node('text', {}, [label('', 26)])]));
  return shopRoot(component(FlowerEliminationRootLogic), looks, keys);
}

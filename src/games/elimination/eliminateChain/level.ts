/*
 * Builds the scene of a level from its map, and the root with the tool keys around it. One layout
 * places the cells here, and the game logic makes an equal one for the pieces, so the two match
 * only while map and cell size are the same.
 */
import { penguin } from '../../../art/figures/cast/penguin';
import { cell, panel } from '../../../art/things/boards';
import { wall } from '../../../art/things/tools';
import { component, type Node, node, pictureNode } from '../../../engine';
import { CellLayout } from '../../../kits/grids/underFinger';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { saying, shopStage, slotTray, tapGuide } from '../common/shop/parts';
import { shopRoot, shuffleIcon } from '../common/shop/root';
import { exitPicture, looks, pitch } from './art';
import { EliminateChainGameLogic } from './EliminateChainGameLogic';
import { EliminateChainRootLogic } from './EliminateChainRootLogic';
import { type ChainLevel, lockedSlots } from './model';

/**
 * One for each stage, picked by its number less one.
 */
const sayings = [
  '点发亮的链环，三个同色就消除！',
  '链条缩短了，后面的路才会通。',
  '宝箱里还藏着链环，取完才让路！',
  '三个出口，先打通哪一边呢？',
  '格子不多，凑得齐再拿！',
  '最难的一团锁链，全靠你啦！',
];

export function chainStage(level: ChainLevel, number: number): Node {
  const { map } = level;
  const layout = new CellLayout(map.length, map[0].length, pitch);
  const [width, height] = layout.size;
  // Small grids are drawn larger, up to the width of the slot row.
  const scale = Math.min(1.5, 664 / width);
  // The 186 is room below the map for the slot row. Half of it, 93, lifts the map so that its
  // panel ends at the upper edge: a height of 288 at scale 1.5 gives 672, and 93 + 243 = 336 is
  // half of that.
  const whole = (height + 36) * scale + 186;
  const y = 93;
  const cells = layout.cells.map((at) => {
    // x picks the row and y the sign within it.
    const sign = map[at.x][at.y];
    const place = layout.middleOf(at);
    if (sign === '#') return pictureNode('wall', wall('brick', pitch - 6), place);
    // The last row is asked first, so an exit in its corner still points down; others turn by
    // their column.
    const angle = at.x === map.length - 1 ? 0 : at.y ? 90 : -90;
    return sign === 'o'
      ? pictureNode('exit', exitPicture(), { ...place, angle })
      : pictureNode('cell', cell('free', pitch - 6, 'table'), place);
  });
  // The logic finds itemPanelRoot, chainRoot and touch by these names. The last two share the
  // map's y and scale, so that pieces and touches meet the drawn cells.
  return shopStage(
    penguin,
    [saying(sayings[number - 1])],
    [702, whole],
    [
      component(EliminateChainGameLogic, { level }),
      pictureNode('map', panel(width + 36, height + 36, 'table'), { y, scale }, cells),
      slotTray('itemPanelRoot', 80 - whole / 2, level.slots, lockedSlots),
      node('chainRoot', { y, scale }),
      node('touch', { y, scale, size: layout.size }),
      number === 1 && tapGuide(EliminateChainGameLogic),
    ],
  );
}

/**
 * The keys name their methods as text, so a method renamed in EliminateChainRootLogic must be
 * renamed here too.
 */
export const chainRoot = (): Node =>
  shopRoot(
    component(EliminateChainRootLogic),
    looks,
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'onClickRevoke' },
      { name: '加一格', icon: 'plus', method: 'onClickUnlock' },
      { name: '打乱', icon: shuffleIcon, method: 'onClickShuffle' },
    ),
  );

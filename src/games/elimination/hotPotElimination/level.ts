/*
 * Builds the nodes of a stage and of the screen around it. The tray picture comes first, since its
 * size sets the scale, and the scaled height then sets the height of the whole stage, from whose
 * top edge pot, rail and panels are placed. The logic component finds its parts among these nodes
 * by name, so names must match on both sides.
 */
import potOfFood from '~icons/fluent-emoji-flat/pot-of-food?raw';
import { emoji } from '../../../art/drawing/svg';
import { panda } from '../../../art/figures/cast/panda';
import { component, type Node, node, pictureNode } from '../../../engine';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { saying, shopStage, slotTray, tapGuide } from '../common/shop/parts';
import { shopRoot, shuffleIcon } from '../common/shop/root';
import { hotPotPadding, looks, railPicture, trayPicture } from './art';
import { HotPotEliminationGameLogic } from './HotPotEliminationGameLogic';
import { HotPotEliminationRootLogic } from './HotPotEliminationRootLogic';
import type { HotPotLevel } from './model';

export function hotPotStage(level: HotPotLevel, number: number): Node {
  const tray = trayPicture(level.rowColsCfg.x, level.rowColsCfg.y);
  // The tightest limit wins: a tray of 470 × 470 is enlarged by 1.35, while one of 690 × 800
  // shrinks to 780 / 800 = 0.975.
  const scale = Math.min(1.35, 690 / tray.width, 780 / tray.height);
  const top = (tray.height * scale + 410) / 2;
  // Used for the tray and for the touch node, which keeps the two congruent.
  const map = { y: -200, scale, size: [tray.width, tray.height] } as const;
  return shopStage(
    panda,
    [saying('')],
    [702, 2 * top],
    [
      component(HotPotEliminationGameLogic, { level }),
      // The pot that is served stands on the right, so that both who wait can be seen.
      pictureNode('rail', railPicture(), { x: hotPotPadding, y: top - 200 }),
      node('hotPotRoot', { x: hotPotPadding, y: top - 100 }),
      slotTray('itemPanelRoot', top - 308, level.panels, level.locked),
      pictureNode('mapRoot', tray, map, [node('cellRoot'), node('foodRoot')]),
      node('touch', map),
      number === 1 && tapGuide(HotPotEliminationGameLogic),
    ],
  );
}

/**
 * The method strings name methods of HotPotEliminationRootLogic, so renaming one there means
 * changing it here too.
 */
export const hotPotRoot = (): Node =>
  shopRoot(
    component(HotPotEliminationRootLogic),
    looks,
    toolKeys(
      { name: '加一格', icon: 'plus', method: 'onClickUnlockBlock' },
      { name: '打乱', icon: shuffleIcon, method: 'onClickShuffle' },
      { name: '涮一锅', icon: emoji('hotPotElimination pack', potOfFood, 48), method: 'onClickPack' },
    ),
    '大锅要什么，就点什么',
  );

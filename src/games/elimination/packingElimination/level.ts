/*
 * Composes the level screen and the shop screen around it. packingStage stacks the pallet above
 * the belt and adds the layers for placed boxes, offered boxes and touches; packingRoot adds the
 * four tool keys, whose handlers live in PackingEliminationRootLogic.
 */
import hammer from '~icons/fluent-emoji-flat/hammer?raw';
import { white } from '../../../art/drawing/palette';
import { emoji } from '../../../art/drawing/svg';
import { bear } from '../../../art/figures/cast/bear';
import { mallet } from '../../../art/figures/drawn/mallet';
import { toast } from '../../../art/panels/panels';
import { component, Figure, label, type Node, node, pictureNode, sprite } from '../../../engine';
import { guideHand } from '../../../kits/screen/GuideHand';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { shopStage } from '../common/shop/parts';
import { shopRoot, shuffleIcon } from '../common/shop/root';
import { beltPicture, looks, palletPicture } from './art';
import { orders } from './Orders';
import { PackingEliminationGameLogic } from './PackingEliminationGameLogic';
import { PackingEliminationRootLogic } from './PackingEliminationRootLogic';
import { dragBoxPosesX, type PackingLevel, pitch } from './things';

export function packingStage(level: PackingLevel, number: number): Node {
  const pallet = palletPicture(level.map);
  const height = pallet.height + 330;
  // The pallet sits flush with the top and the belt's middle 148 above the bottom. With a pallet
  // 600 high the stage is 930, the pallet reaches from -135 to 465 and the belt lies at -317. The
  // map and inBoxRoot must share this y, since middleOf gives the cell places for both.
  const [y, trayY] = [165, 148 - height / 2];
  return shopStage(
    bear,
    [orders(level)],
    [Math.max(pallet.width, 600), height],
    [
      component(PackingEliminationGameLogic, { level }),
      pictureNode('belt', beltPicture(), { y: trayY }),
      pictureNode('map', pallet, { y }, [node('shadow', { active: false }, [sprite(undefined, { fit: true })])]),
      node('inBoxRoot', { y }),
      node('dragBoxRoot', { y: trayY }),
      node('touch', { size: [760, height] }),
      pictureNode('beatTip', toast(520, 96), { y: trayY, active: false }, [
        node('text', {}, [label('点一个盒子，把它敲掉！', 38, { color: white })]),
      ]),
      node('chuizi', { active: false, zIndex: 21 }, [component(Figure, { data: mallet })]),
      number === 1 &&
        guideHand([
          [dragBoxPosesX[0], trayY],
          [pitch, y - pitch / 2],
        ]),
    ],
  );
}

/**
 * Each method is given as a string and has to match a handler of PackingEliminationRootLogic by
 * name.
 */
export const packingRoot = (): Node =>
  shopRoot(
    component(PackingEliminationRootLogic),
    looks,
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'onClickRevoke' },
      { name: '换盒', icon: 'restart', method: 'onClickRecreate' },
      { name: '锤子', icon: emoji('packingElimination hammer', hammer, 48), method: 'onClickHammer' },
      { name: '重排', icon: shuffleIcon, method: 'onClickResort' },
    ),
  );

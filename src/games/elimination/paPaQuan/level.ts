/*
 * Builds the node tree of one stage and of the game's root. bandStage sets the rug below quanRoot
 * and the clock beside the keeper, then adds the logic, which fills quanRoot from the same config.
 */
import { cat } from '../../../art/figures/cast/cat';
import { component, type Node, node, pictureNode } from '../../../engine';
import { countDown } from '../../../flow/rules/CountDown';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { saying, shopStage, tapGuide } from '../common/shop/parts';
import { shopRoot, shuffleIcon } from '../common/shop/root';
import { looks } from './art';
import { PaPaQuanGameLogic } from './PaPaQuanGameLogic';
import { PaPaQuanGameRootLogic } from './PaPaQuanGameRootLogic';
import { rug } from './rug';
import type { PaPaQuanConfigCom } from './things';

export function bandStage(levelConfigCom: PaPaQuanConfigCom, number: number): Node {
  const words = levelConfigCom.isRandomLevel ? '好乱呀！\n快帮我收拾好！' : '从最上面开始，\n点一下就卷起来！';
  const beside = [saying(words, 320), countDown(levelConfigCom.seconds, { x: 250, y: 80 })];
  // Later children lie on top, so the rug comes first. The tap guide exists in stage 1 only.
  const made = shopStage(
    cat,
    beside,
    [812, 1180],
    [pictureNode('rug', rug(number)), node('quanRoot'), number === 1 && tapGuide(PaPaQuanGameLogic)],
  );
  // The corner beside the display is free in this game.
  made.find('head/keeper')!.scale = 1.65;
  // Comes after the tree is built, because the logic's onLoad looks up board/quanRoot and reads
  // levelConfigCom.
  made.addComponent(PaPaQuanGameLogic, { levelConfigCom });
  return made;
}

/**
 * The shuffle key names its handler as a string, so onClickMix must keep its name in
 * PaPaQuanGameRootLogic.
 */
export const bandRoot = (): Node =>
  shopRoot(
    component(PaPaQuanGameRootLogic),
    looks,
    toolKeys({ ...tipKey, name: '提示' }, { name: '打乱', icon: shuffleIcon, method: 'onClickMix' }),
  );

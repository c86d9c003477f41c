/*
 * Builds the node tree around a main screw level: scenery, the levelRoot, tool keys, the button
 * for more time, the hint bubble and the curtain. Keys call MainScrewLogic by method name, and it
 * finds the keys, the bubble and the time button by node name, so a renaming has to be done on
 * both sides.
 */
import screwdriver from '~icons/fluent-emoji-flat/screwdriver?raw';
import { tone, white } from '../../../art/drawing/palette';
import { area, drawing, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { key } from '../../../art/panels/keys';
import { wallpaper } from '../../../art/scenery/wallpaper';
import { GamingData } from '../../../core/app/GamingData';
import { Button, component, label, type Node, node, pictureNode } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { atEdge } from '../../../kits/screen/playArea';
import { sideboard } from '../../../kits/screen/sideboard';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { underWall } from '../common/boards/level';
import MainScrewLogic from './MainScrewLogic';

/**
 * The radius of 27 is half the height, which makes the ends round. The tail begins at y = 52, two
 * units inside the pill, so that the shapes overlap, and its tip at 68 hangs below the declared
 * box.
 */
const bubble = () =>
  drawing(
    'screw bore hint',
    [0, 0, 250, 54],
    () => rect(0, 0, 250, 54, 27, tone.berry.base) + area('M111 52L125 68L139 52z', tone.berry.base),
  );

/**
 * Undo and reset start with marked false, which useOnceFree reads as one free use each. The bubble
 * starts inactive and waits for showZKTip.
 */
export const mainScrewRoot = (): Node =>
  node('screw', {}, [
    component(MainScrewLogic),
    backdrop((width, height) => wallpaper(GamingData.curGameLevel + 4, width, height)),
    sideboard(GamingData.curGameLevel + 4, underWall),
    node('levelRoot'),
    toolKeys(
      { name: '撤回', icon: 'undo', method: 'onClickBack', marked: false },
      { name: '打孔', icon: emoji('screwdriver', screwdriver, 52), method: 'onClickBore' },
      { ...tipKey, title: '答案', method: 'onClickShowTip' },
      { name: '重置', icon: 'restart', method: 'onClickReset', marked: false },
    ),
    node('加时', { x: 180, size: [150, 88] }, [
      atEdge('top', 206),
      component(Button, { method: 'onClickAddTime' }),
      pictureNode('key', key(136, 66, 'leaf')),
      node('title', { y: 4 }, [label('加时', 34, { color: white, cut: tone.leaf.deep })]),
    ]),
    pictureNode('tip', bubble(), { x: -92, active: false, zIndex: 51 }, [
      atEdge('bottom', 168),
      node('text', {}, [label('打个孔试试吧', 32, { color: white })]),
    ]),
    aimAboveKeys('把螺丝移到空孔，让板子全掉下来'),
    stageCurtain(),
  ]);

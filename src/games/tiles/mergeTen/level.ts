/*
 * Builds the node tree of the level: backdrop, board, tool keys, dimmer and banners. The game
 * logic finds its parts by name and position in this tree, so names such as center, transNode,
 * effects, score and dark, and the order of the two banners, must stay in step with it. Sizes
 * derive from the grid constants, so cells, selection and effects share one layout.
 */
import { inkSoft, type ToneName, tone } from '../../../art/drawing/palette';
import { owl } from '../../../art/figures/cast/owl';
import { barFill, barTrack, plaque, ribbon } from '../../../art/panels/panels';
import { component, label, type Node, node, Particles, ProgressBar, pictureNode, sprite } from '../../../engine';
import { backdrop } from '../../../kits/screen/Backdrop';
import { fitBoard } from '../../../kits/screen/playArea';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { parlour } from '../common/parlour/parlour';
import { cutWords, host } from '../common/parlour/parts';
import { burst, dimmer, icons, selection, spark, tray } from './art';
import { MergeTenGameLogic } from './MergeTenGameLogic';
import { columns, gap_x, gap_y, rows } from './tens';

const size = [columns * gap_x, rows * gap_y] as const;
/** Room above the tray for the owl, the score and the clock. */
const head = 170;
/**
 * Lower left corner of the cells in the board's space, shifted down by head / 2 = 85 like the
 * tray.
 */
const corner = { x: -size[0] / 2, y: -size[1] / 2 - head / 2 };
/**
 * The tray's top edge: half its height less that shift of 85.
 */
const rim = (tray.height - head) / 2;
const barLength = 440;

/**
 * Starts at scale 0, from which the logic grows it.
 */
const banner = (words: string, colour: ToneName) =>
  pictureNode('banner', ribbon(470, colour), { scale: 0 }, [
    cutWords('words', words, 68, tone[colour].deep, { y: 12 }),
  ]);

const header = () => [
  host(owl, { x: -252, y: rim - 6, scale: 1.3 }),
  pictureNode('plaque', plaque(480, 88), { x: 90, y: rim + 118 }, [
    node('title', { x: -170 }, [label('得分', 36, { color: inkSoft })]),
  ]),
  node('score', { x: 40, y: rim + 118 }, [label('0', 68, { color: tone.orange.lip })]),
  node('score2', { x: 226, y: rim + 118 }, [label('前100%', 40)]),
  pictureNode('progress', barTrack(barLength + 12, 40), { x: 76, y: rim + 36 }, [
    node('bar', { x: -barLength / 2, size: [barLength, 28], anchor: [0, 0.5] }, [
      sprite(barFill(barLength, 28, 'sun'), { kind: 'sliced', slice: [14, 0, 14, 0] }),
      pictureNode('icon', icons.clock),
      component(ProgressBar, { progress: 1 }),
    ]),
  ]),
];

/**
 * Placed at the cells' corner, so points from middleOf fit here without conversion.
 */
const effects = () =>
  node('effects', corner, [
    node('flash', {}, [
      component(Particles, {
        recipe: { pictures: [spark], count: 12, life: [0.2, 0.4], speed: [220, 420], spread: 360, scale: [1.3, 0.3] },
      }),
    ]),
    pictureNode('final', burst, { opacity: 0 }, [cutWords('ten', '10', 64, tone.sun.deep)]),
    cutWords('tip', '', 56, tone.berry.deep, { opacity: 0 }),
  ]);

/**
 * The parlour's last argument is 240 at a height of 1334 and reaches its cap of 284 at 1510.
 * transNode has its anchor at 0, 0, so it grows from the finger and a negative scale mirrors it.
 */
export const mergeTenLevel = (): Node =>
  node('mergeTen', {}, [
    component(MergeTenGameLogic),
    backdrop((width, height) => parlour('lake', width, height, Math.min(284, 240 + (height - 1334) / 4))),
    node('board', { size: [tray.width, tray.height + head] }, [
      fitBoard({ above: 130, below: 166, side: 14 }),
      pictureNode('tray', tray, { y: -head / 2 }),
      header(),
      node('center', { ...corner, size, anchor: [0, 0] }),
      node('transNode', { size: [0, 0], anchor: [0, 0] }, [sprite(selection)]),
      effects(),
    ]),
    toolKeys(
      { name: 'BtnTip', title: '提示', icon: icons.tip, method: 'forceFind' },
      { name: 'BtnWash', title: '洗牌', icon: icons.wash, method: 'washMatrix' },
    ),
    node('dark', { size: [3000, 3000], zIndex: 60, active: false }, [sprite(dimmer)]),
    node('uiAnim', { zIndex: 61 }, [banner('框出10来！', 'sun'), banner('挑战结束', 'berry')]),
  ]);

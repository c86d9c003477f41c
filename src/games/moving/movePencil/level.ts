/*
 * Builds the pencil game's nodes: a root that stays, with its keys and curtain, and a stage for
 * each board. A stage lays the pens over a sketchbook page that holds a drawing twice, once as a
 * pale draft and once in full colour. The coloured one starts invisible and comes out as pens are
 * cleared.
 */
import castle from '~icons/fluent-emoji-flat/castle?raw';
import house from '~icons/fluent-emoji-flat/house-with-garden?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import whale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import unicorn from '~icons/fluent-emoji-flat/unicorn?raw';
import { emoji } from '../../../art/drawing/svg';
import { shaded } from '../../../art/figures/build/colour';
import { paintress } from '../../../art/figures/cast/paintress';
import { component, type Node, node, pictureNode } from '../../../engine';
import { desk, deskTop } from '../../../kits/pens/desk';
import { inputBlock } from '../../../kits/pens/PenHost';
import { type PenBoard, penBoard, penWords } from '../../../kits/pens/penBoard';
import { watcher } from '../../../kits/pens/Watcher';
import { aimAboveKeys } from '../../../kits/stages/aimAboveKeys';
import { stageCurtain } from '../../../kits/stages/stageCurtain';
import { tipKey } from '../../../kits/stages/TipRoot';
import { toolKeys } from '../../../kits/stages/toolKeys';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { MovePencilGameLogic } from './MovePencilGameLogic';
import { MovePencilRootLogic } from './MovePencilRootLogic';
import { Sketch } from './Sketch';

/**
 * In the order of the stages: stage 1 takes the first entry. A further stage needs a further page
 * here.
 */
const pages = [
  [sunflower, 'leaf'],
  [house, 'berry'],
  [whale, 'sky'],
  [rocket, 'navy'],
  [unicorn, 'pink'],
  [castle, 'grape'],
] as const;

/**
 * Sketch is told the number of pens and raises the opacity by the cube of the share that is gone.
 * With 4 of 8 away it is about 32 of 255, and it is full at the last.
 */
export function pencilStage(board: PenBoard, number: number): Node {
  const [motif, cover] = pages[number - 1];
  return node('stage', {}, [
    component(MovePencilGameLogic),
    desk('sketchbook', cover, [
      pictureNode('draft', emoji(`movePencil/draft ${number}`, shaded(motif, '#DDD6E2', '#FAF6F0'), 620)),
      pictureNode('colours', emoji(`movePencil/drawing ${number}`, motif, 620), { opacity: 0 }, [
        component(Sketch, { pencils: board.pens.length }),
      ]),
    ]),
    watcher(paintress, { x: -304, height: 250 }),
    penBoard(board, 'pencil'),
    inputBlock(),
  ]);
}

/**
 * The key names its method as text, so `onClickReset` in MovePencilRootLogic has to be renamed
 * along with it.
 */
export const pencilRoot = (): Node =>
  node('movePencil', {}, [
    component(MovePencilRootLogic),
    deskTop(),
    node('levelRoot'),
    toolKeys({ name: '重置', icon: 'restart', method: 'onClickReset' }, tipKey),
    aimAboveKeys('点铅笔或夹子，移走所有铅笔'),
    stageCurtain(),
  ]);

/** A number for each tap: a clip that is off leaves its pencil to be tapped too. */
export const pencilTip = (level: Node, { solution = [] }: PenBoard): Node => tipPicture(level, solution, penWords);

/*
 * Puts the game together from the sample boards, the level builder and a soft shadow prefab. The
 * task text is looked up by level number, so each level needs its entry in boards.
 */
import { softShadow } from '../../../art/things/signs';
import { pictureNode, prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { boards } from './boards';
import { digitalDrawingLevel } from './level';

/** Lead a crowd through the gates that make it grow. */
export default gameBundle({
  folder: 'digitalDrawing',
  levels: boards,
  level: digitalDrawingLevel,
  texts: (_level, number) => ({ task: boards[number].task, successTip: '人多力量大！' }),
  tips: true,
  res: {
    prefab: { 'prefab/shadow': prefab('shadow', () => pictureNode('shadow', softShadow(60))) },
  },
});

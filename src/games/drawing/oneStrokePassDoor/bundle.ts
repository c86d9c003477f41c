import { gameBundle } from '../../../kits/gameBundle';
import { oneStrokePassDoorLevel, tips, words } from './level';
import levels from './levels.json';

/** One line through every door, each only once. */
export default gameBundle({
  folder: 'oneStrokePassDoor',
  levels,
  level: oneStrokePassDoorLevel,
  texts: () => ({ gameTip: '', successTip: ['炸弹解除，干得漂亮！', '每扇门都走到啦！', '一笔到底，真险！'] }),
  tips,
  words,
});

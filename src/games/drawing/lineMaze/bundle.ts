import { gameBundle } from '../../../kits/gameBundle';
import { boards } from './boards';
import { lineMazeLevel } from './level';

/** Draw one line through the maze to the honey. */
export default gameBundle({
  folder: 'lineMaze',
  levels: boards,
  level: lineMazeLevel,
  texts: (_level, number) => ({ task: boards[number].task, successTip: '蜜蜂吃到蜂蜜啦！' }),
  tips: true,
});

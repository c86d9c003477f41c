import { gameBundle } from '../../../kits/gameBundle';
import { saveGoalLevel } from './level';
import levels from './levels.json';

/** One line that keeps the ball out of the goal. */
export default gameBundle({
  folder: 'saveGoal',
  levels,
  level: saveGoalLevel,
  tips: true,
});

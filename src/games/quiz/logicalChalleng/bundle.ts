import { riverBundle } from '../common/river/riverBundle';
import levels from './levels.json';

/** Bring everybody to the flag. */
export default riverBundle('logicalChalleng', levels, () => ({
  successTip: ['残局解开了，真有条理！', '大家都到旗子那边啦！', '每一步都想清楚了！'],
  gameTip: '',
}));

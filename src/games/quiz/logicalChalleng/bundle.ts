import { riverBundle } from '../common/river/riverBundle';
import levels from './levels.json';

/** Bring everybody to the flag. */
export default riverBundle('logicalChalleng', levels, () => ({ successTip: '残局解开了，真有条理！', gameTip: '' }));

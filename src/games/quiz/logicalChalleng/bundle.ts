import { riverBundle } from '../common/river/riverBundle';
import levels from './levels.json';

export default riverBundle('logicalChalleng', levels, () => ({ successTip: '残局解开了，真有条理！', gameTip: '' }));

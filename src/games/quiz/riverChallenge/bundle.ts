import { riverBundle } from '../common/river/riverBundle';
import levels from './levels.json';
import { texts } from './texts';

export default riverBundle('riverChallenge', levels, texts);

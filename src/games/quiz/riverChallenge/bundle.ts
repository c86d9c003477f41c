import { riverBundle } from '../common/river/riverBundle';
import levels from './levels.json';
import { texts } from './texts';

/** Bring everybody over the river with one boat. */
export default riverBundle('riverChallenge', levels, texts);

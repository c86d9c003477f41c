import { pipeBundle } from '../common/pipes/pipeBundle';
import levels from './levels.json';
import { texts } from './texts';

/** Join the pipes, and bring everybody what they want. */
export default pipeBundle('pipelineConnect', levels, texts);

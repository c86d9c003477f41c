import { pipeBundle } from '../common/pipes/pipeBundle';
import levels from './levels.json';
import { texts } from './texts';

export default pipeBundle('pipelineConnect', levels, texts, true);

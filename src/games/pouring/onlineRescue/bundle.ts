import { pipeBundle } from '../common/pipes/pipeBundle';
import levels from './levels.json';
import { texts } from './texts';

/** Connect the right pipes, and save the one below. */
export default pipeBundle('onlineRescue', levels, texts);

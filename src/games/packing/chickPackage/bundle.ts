import { packingBundle } from '../../../kits/packingGrid/stage';
import { looks } from './art';
import levels from './levels.json';
import { settings } from './settings';

export default packingBundle({ folder: 'chick', settings, looks }, levels);

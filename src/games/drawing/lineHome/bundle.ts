import { explosion } from '../../../art/figures/effects';
import { component, Figure, node, prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { lineHomeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { homeTip } from './tip';

/** Draw the animals' ways home; they must not meet. */
export default gameBundle({
  folder: 'lineHome',
  levels,
  level: lineHomeLevel,
  tips: homeTip,
  texts,
  res: {
    prefab: { 'prefab/Boom': prefab('Boom', () => node('Boom', {}, [component(Figure, { data: explosion })])) },
  },
});

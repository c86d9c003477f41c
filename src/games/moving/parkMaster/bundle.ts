import { smoke } from '../../../art/figures/effects';
import { component, Figure, node, prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { parkMasterLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

const exhaust = prefab('exhaust', () =>
  node('exhaust', { x: -96, scale: 0.45, active: false }, [component(Figure, { data: smoke })]),
);

/** Move the cars by way of one free place, until each stands on its colour. */
export default gameBundle({
  folder: 'parkMaster',
  levels,
  level: parkMasterLevel,
  texts,
  more: { prefab: { 'parkMaster/autoLoad/exhaust': exhaust } },
});

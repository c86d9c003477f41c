/*
 * Puts the game together for the engine from its levels, level builder and texts, and adds one
 * prefab, the scuffle of a fight, under the path it is registered by.
 */
import { scuffle } from '../../../art/figures/effects';
import { component, Figure, node, prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { cutRopeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

const fight = prefab('AttackEffect', () =>
  node('AttackEffect', { zIndex: 2 }, [component(Figure, { data: scuffle, auto: 'animation' })]),
);

/** Cut the ropes in the order that saves the right one. */
export default gameBundle({
  folder: 'cutRopeRescue',
  levels,
  level: cutRopeLevel,
  texts,
  res: {
    prefab: { 'prefab/AttackEffect': fight },
  },
});

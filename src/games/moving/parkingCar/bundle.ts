/*
 * Ties the level builder, stored levels, texts and solution words together for the game's folder,
 * and supplies the animated scuffle under the path prefab/AttackEffect, drawn at 0.8 of its size.
 */
import { scuffle } from '../../../art/figures/effects';
import { component, Figure, node, prefab } from '../../../engine';
import { gameBundle } from '../../../kits/gameBundle';
import { parkingLevel, parkingWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

const crash = prefab('AttackEffect', () =>
  node('AttackEffect', { scale: 0.8 }, [component(Figure, { data: scuffle, auto: 'animation' })]),
);

/** Send the cars to their places without a crash. */
export default gameBundle({
  folder: 'parkingCar',
  levels,
  level: parkingLevel,
  texts,
  words: parkingWords,
  res: { prefab: { 'prefab/AttackEffect': crash } },
});

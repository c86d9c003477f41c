/*
 * Sets the village around the parking places. Trees and buildings stand along the horizon, and a
 * fountain between more trees fills the foreground. The trees are drawn to suit the ground of the
 * level, while the buildings and the fountain look the same on every ground.
 */
import store from '~icons/fluent-emoji-flat/convenience-store?raw';
import fountain from '~icons/fluent-emoji-flat/fountain?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import garden from '~icons/fluent-emoji-flat/house-with-garden?raw';
import school from '~icons/fluent-emoji-flat/school?raw';
import { foreground, horizon, outdoors, standing, trees } from '../common/outdoors/outdoors';

export const village = outdoors('parkMaster', (ground) => ({
  around: [
    trees(ground, horizon + 4, [-355, 80], [-170, 70], [172, 64], [355, 84]),
    () =>
      [
        standing(garden, -264, horizon + 10, 116),
        standing(school, -64, horizon + 6, 136),
        standing(store, 76, horizon + 6, 100),
        standing(house, 262, horizon + 10, 112),
      ].join(''),
  ],
  ahead: [
    () => standing(fountain, 0, foreground + 70, 150),
    trees(ground, foreground + 6, [-320, 110], [-170, 88], [170, 88], [320, 110]),
  ],
}));

/*
 * Lays out an outdoor map, with hedges in place of walls and grass as the floor. Water, flower
 * beds and trees stand in walls too, so they take up cells like the hedges. Pieces with a factor
 * above 1 are drawn larger than their block: a tree at 1.3 on 2 × 2 cells is 104 units wide, but
 * the cells it takes stay the same.
 */
import basket from '~icons/fluent-emoji-flat/basket?raw';
import carousel from '~icons/fluent-emoji-flat/carousel-horse?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import evergreen from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fountain from '~icons/fluent-emoji-flat/fountain?raw';
import hibiscus from '~icons/fluent-emoji-flat/hibiscus?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import slide from '~icons/fluent-emoji-flat/playground-slide?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import wood from '~icons/fluent-emoji-flat/wood?raw';
import { line } from '../../../art/drawing/shapes';
import { cover, flowerBed, hedge, lawn, scenery, standing, top, water, wooden } from './furniture';
import type { MapLook } from './mapPrefab';

/**
 * Placed at two lengths, 120 × 40 and 80 × 40; in both the front edge is min(18, 0.3 × 40) = 12
 * high.
 */
const bench = top('park bench', wooden);
/**
 * One for each entry of all_pos of id 3, in that order: the first rock belongs to [7, 22], the
 * last basket to [13, 12].
 */
const hides = [rock, basket, wood, mushroom, rock, basket];

/** A park with a pond, a fountain and a playground, hedged in; its gate is on the right. */
export const park: MapLook = {
  walls: [
    [hedge, 1, 26, 22, 2],
    [hedge, 1, 9, 2, 17],
    [hedge, 21, 18, 2, 8],
    [hedge, 21, 9, 2, 4],
    [hedge, 1, 7, 22, 2],
    [water, 8, 18, 4, 3],
    [standing('fountain', fountain, 1.1), 14, 15, 3, 3],
    [standing('tree', tree, 1.3), 9, 23, 2, 2],
    [standing('tree', tree, 1.3), 14, 23, 2, 2],
    [standing('slide', slide, 1.1), 18, 21, 3, 3],
    [bench, 17, 19, 3, 1],
    [hedge, 3, 13, 6, 1],
    [standing('horse', carousel, 1.1), 8, 14, 2, 2],
    [standing('evergreen', evergreen, 1.3), 3, 22, 2, 2],
    [flowerBed('tulips', [tulip, sunflower]), 10, 13, 2, 1],
    [standing('tree', tree, 1.3), 15, 11, 2, 2],
    [standing('tent', tent, 1.1), 8, 10, 3, 2],
    [flowerBed('hibiscus', [hibiscus, tulip]), 18, 10, 3, 2],
    [bench, 12, 18, 2, 1],
    [standing('evergreen', evergreen, 1.3), 4, 10, 2, 2],
  ],
  covers: hides.map((raw, i) => cover(`park ${i}`, raw)),
  // Order is depth here: grass, then the path, then the trees around the hedge. The path is only
  // paint and takes no cells, so it doesn't steer anyone.
  ground: (view) => {
    // Starts at x 900, beyond the map's right edge at 880, so its end doesn't show inside the
    // gate. Its y of 754 is the middle of that gate, rows 13 to 17, y 654 to 854. Drawn 92 wide
    // and then 78 wide, it keeps a darker rim of 7 on each side.
    const way = 'M900 754C760 740 700 800 560 740S330 640 250 600S200 420 330 400S620 460 700 420';
    return [
      lawn(view),
      line(way, '#E6CF9A', 92),
      line(way, '#F8E7BE', 78),
      scenery([
        [tree, 110, 250, 170],
        [evergreen, 240, 244, 130],
        [tree, 390, 250, 150],
        [evergreen, 530, 240, 120],
        [tree, 660, 250, 170],
        [evergreen, 790, 246, 140],
        [tree, 120, 1290, 170],
        [evergreen, 250, 1250, 110],
        [tree, 740, 1300, 170],
        [evergreen, 610, 1250, 120],
      ]),
    ].join('');
  },
};

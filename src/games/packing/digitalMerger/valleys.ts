/*
 * Builds five landscape backdrops, one for each season or mood, out of the same stack of layers.
 * Each entry passes a name, five colours, a layer for the heavens and three pictures to `valley`,
 * which sets them at fixed places from the sky down to the foreground. Since the places are
 * shared, a change to one coordinate moves that thing in all five pictures.
 */
import blossom from '~icons/fluent-emoji-flat/blossom?raw';
import oak from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import moon from '~icons/fluent-emoji-flat/full-moon?raw';
import leaf from '~icons/fluent-emoji-flat/maple-leaf?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import log from '~icons/fluent-emoji-flat/wood?raw';
import { at } from '../../../art/drawing/shapes';
import { clouds, hills, type Layer, place, props, sky, specks } from '../../../kits/screen/layers';

/**
 * Y grows downwards here, so -230 lifts the clouds. The lift keeps the shared cloud layer as it is
 * for its other users.
 */
const highClouds: Layer = (view) => at(0, -230, clouds(view));
const night: Layer = (view) => specks(3, 0.8)(view) + props([moon, 40, -585, 100])(view);

/** The horizon lies above the house on every board; the foreground is seen on tall screens. */
const valley = (
  name: string,
  [high, low, far, ground, near]: readonly string[],
  heaven: Layer,
  [tree, large, small]: readonly string[],
) =>
  place(
    `digitalMerger ${name}`,
    sky(high, low, low, low, low),
    heaven,
    hills(-500, far, 300),
    props([tree, -330, -485, 150], [tree, -225, -470, 104], [tree, 335, -490, 160]),
    hills(-410, ground, 560),
    // One row of hills reaches only half a screen down.
    hills(200, ground),
    hills(610, near, 480),
    props(
      [large, -150, 655, 140],
      [small, -40, 730, 70],
      [small, 45, 625, 60],
      [large, 145, 700, 112],
      [small, -320, 590, 62],
      [small, 315, 585, 70],
    ),
  );

/**
 * The colours go by position: top of the sky, its lower part, far hills, middle ground, near
 * hills. So do the pictures: the first stands three times on the horizon, the second twice and the
 * third four times in the foreground. In spring that makes three oaks, two tulips and four
 * blossoms. Swapping two entries of either list still compiles, as both are plain strings, but
 * paints the wrong thing.
 */
export const valleys = [
  valley('spring', ['#5CC3FA', '#DDF5FF', '#8FD9B0', '#B0E68A', '#86D474'], highClouds, [oak, tulip, blossom]),
  valley('harvest', ['#FF9E70', '#FFEBC8', '#F0A070', '#FBD588', '#F2B962'], highClouds, [oak, mushroom, leaf]),
  valley('summer', ['#3FC4D0', '#E4FBE6', '#5DB88A', '#CDEB8B', '#A3D96C'], highClouds, [fir, sunflower, blossom]),
  valley('winter', ['#6FA8EC', '#DCEEFF', '#A9CCF0', '#F0F8FF', '#CFE3F6'], highClouds, [fir, snowman, log]),
  valley('night', ['#33287F', '#B583CF', '#5B4AA8', '#8F80D8', '#7263C2'], night, [fir, mushroom, blossom]),
];

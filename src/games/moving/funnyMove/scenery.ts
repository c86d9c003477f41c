/*
 * Draws the park around the board: a wheel, a tent and trees at the horizon, and a picnic in the
 * foreground. The icons are imported as raw SVG text, so they can be joined with the shapes into
 * one string. What comes later in a string is painted over what came before, so the order of the
 * parts matters.
 */
import bread from '~icons/fluent-emoji-flat/baguette-bread?raw';
import basket from '~icons/fluent-emoji-flat/basket?raw';
import tent from '~icons/fluent-emoji-flat/circus-tent?raw';
import wheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import cake from '~icons/fluent-emoji-flat/shortcake?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import melon from '~icons/fluent-emoji-flat/watermelon?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { faded, rect } from '../../../art/drawing/shapes';
import { isHidden } from '../../../art/scenery/behind';
import { foreground, horizon, outdoors, standing, trees } from '../common/outdoors/outdoors';

/** What the cook has laid out for afterwards. */
function spread(): string {
  if (isHidden(0, foreground + 24, 360, 120)) return '';
  // Stripes of 36 with gaps of 36 start at -162 and end at 162, which leaves 18 units of plain
  // cloth at either side.
  const checks = [-180, -108, -36, 36, 108].map((x) => rect(x + 18, -44, 36, 108, 0, white, faded(0.4)));
  // The shadow lies 10 units lower and has to come first; where the stripes cross, the two layers
  // of white add up to lighter squares.
  const cloth = [
    rect(-180, -34, 360, 108, 14, ink, faded(0.14)),
    rect(-180, -44, 360, 108, 14, tone.berry.hi),
    ...checks,
    ...[-26, 22].map((y) => rect(-180, y, 360, 24, 0, white, faded(0.4))),
  ];
  // The melon and the cake stand lower, so they come last and cover what is behind them.
  return [
    `<g transform="translate(0 ${foreground + 20}) skewX(-16)">${cloth.join('')}</g>`,
    standing(basket, -104, foreground + 22, 104),
    standing(teapot, 112, foreground + 14, 78),
    standing(bread, 6, foreground + 6, 66),
    standing(melon, -34, foreground + 66, 62),
    standing(cake, 60, foreground + 68, 62),
  ].join('');
}

export const picnicPark = outdoors('funnyMove', (ground) => ({
  around: [
    () => standing(wheel, -250, horizon + 10, 156) + standing(tent, 250, horizon + 14, 116),
    trees(ground, horizon + 10, [-355, 76], [-135, 62], [160, 56], [345, 84]),
  ],
  ahead: [spread],
}));

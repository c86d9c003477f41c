/*
 * Draws the rug that lies under the pile, one for each stage number, repeating after ten. The
 * number picks a tone and an animal face; the tone is paled with white so that the bands stand
 * out. The layers go from the bottom up: shadow, fringe, a darker edge, the cloth itself shifted
 * up by 7 to look thick, a dashed seam, then paws and face.
 */
import cat from '~icons/fluent-emoji-flat/cat-face?raw';
import dog from '~icons/fluent-emoji-flat/dog-face?raw';
import frog from '~icons/fluent-emoji-flat/frog?raw';
import hamster from '~icons/fluent-emoji-flat/hamster?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import lion from '~icons/fluent-emoji-flat/lion?raw';
import panda from '~icons/fluent-emoji-flat/panda?raw';
import pig from '~icons/fluent-emoji-flat/pig-face?raw';
import bunny from '~icons/fluent-emoji-flat/rabbit-face?raw';
import tiger from '~icons/fluent-emoji-flat/tiger-face?raw';
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';

/** Two stages a level: the rug's colour goes with the level's table, and its picture is the stage's own. */
const rugs: readonly (readonly [ToneName, string])[] = [
  ['teal', panda],
  ['pink', bunny],
  ['sun', hamster],
  ['orange', koala],
  ['berry', frog],
  ['orange', pig],
  ['leaf', lion],
  ['sky', dog],
  ['pink', tiger],
  ['sun', cat],
];

/**
 * Half the width and half the height, as the drawing is centred on 0. The whole is 804 by 1160,
 * just inside the 812 by 1180 display of level.ts.
 */
const [w, h] = [402, 580];

/** A soft rug under the pile. The face on it comes to light as the bands leave. */
export function rug(number: number) {
  // Stage numbers start at 1: stage 1 takes entry 0, stage 10 entry 9, and stage 11 entry 0 again.
  const [name, face] = rugs[(number - 1) % rugs.length];
  const { hi, base, lip } = tone[name];
  const pale = mix(hi, white, 0.66);
  // 23 upright threads, 32 apart from x -352 to 352, each reaching 16 past the cloth at both ends.
  const fringe = Array.from({ length: 23 }, (_, i) => `M${(i - 11) * 32} ${-h - 16}V${h + 16}`).join('');
  // The cloth drawn in by less on every side, with tighter corners: 44 gives 716 by 1072 with
  // radius 48.
  const cloth = (less: number, fill: string, more = '') =>
    rect(less - w, less - h, 2 * (w - less), 2 * (h - less), 70 - less / 2, fill, more);
  const paw = [
    oval(0, 10, 24, 20, white),
    ...[-30, -11, 11, 30].map((x) => disc(x, Math.abs(x) > 20 ? -12 : -27, 9, white)),
  ].join('');
  // One paw in each corner, at x ±302 and y ±472; those on the left and right tilt opposite ways.
  const corners = [-1, 1].flatMap((x) => [-1, 1].map((y) => at(x * (w - 100), y * (h - 108), paw, 1.15, 18 * x)));
  return drawing(
    `paPaQuan rug ${number % rugs.length}`,
    [-w, -h, 2 * w, 2 * h],
    () =>
      [
        at(0, 12, line(fringe, ink, 12) + cloth(0, ink), 1, 0, faded(0.12)),
        line(fringe, white, 11),
        cloth(0, mix(lip, white, 0.35)),
        at(0, -7, cloth(0, mix(base, white, 0.42))),
        at(0, -7, cloth(26, pale)),
        at(
          0,
          -7,
          cloth(44, 'none', `stroke="${white}" stroke-width="7" stroke-dasharray="22 18" stroke-linecap="round"`),
        ),
        `<g ${faded(0.7)}>${corners.join('')}</g>`,
        disc(0, 0, 290, white, faded(0.4)),
        `<g ${faded(0.44)}>${placed(face, 0, 0, 470)}</g>`,
      ].join(''),
    24,
  );
}

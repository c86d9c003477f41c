/*
 * Draws the scenery of the five grounds as SVG markup: single plants or finds, and whole stretches
 * of land seen from above. Both kinds of picture go through `drawing`, which gets a name, a view
 * box and a function that builds the markup. The name holds every argument that alters the
 * picture, so two different pictures do not share one.
 */
import blossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import leaf from '~icons/fluent-emoji-flat/maple-leaf?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import snowman from '~icons/fluent-emoji-flat/snowman-without-snow?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import { ink, white } from '../../../../art/drawing/palette';
import { at, chance, disc, drawing, faded, fall, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { countries } from '../../../../art/scenery/countries';
import { type Ground, grounds } from '../../../../art/scenery/seasons';
import { flowerMarkup, tuftMarkup } from '../../../../art/things/nature';

export type { Ground };
/**
 * The compiler demands an entry in `finds` for each `Ground`, but it does not notice one that is
 * absent from this list.
 */
export const groundNames: readonly Ground[] = ['meadow', 'autumn', 'beach', 'snow', 'dusk'];

const finds: Record<Ground, string> = { meadow: mushroom, autumn: leaf, beach: shell, snow: snowman, dusk: blossom };

/**
 * The origin is the point on the ground. At size 128 the icon is placed 56.3 above it, and the
 * shadow, drawn first so that the icon covers it, lies around it.
 */
const standing = (raw: string, size: number) =>
  oval(0, 0, 0.34 * size, 0.09 * size, ink, faded(0.14)) + placed(raw, 0, -0.44 * size, size);

/** A tree of that ground, or something small that is found there. It stands on the middle of its lower edge. */
export const plantPicture = (ground: Ground, kind: 'tree' | 'small') =>
  drawing(
    `quiz ${kind} ${ground}`,
    [-64, -128, 128, 128],
    () => standing(kind === 'tree' ? countries[ground].tree : finds[ground], 128),
    16,
  );

/** Open country from above, with bushes along its upper and lower edge. */
export const landPicture = (ground: Ground, seed: number) => (width: number, height: number) =>
  drawing(
    `quiz land ${ground} ${seed} ${width}×${height}`,
    [0, 0, width, height],
    () => {
      const colours = grounds[ground];
      // All layers take their numbers from this one sequence, so an added or moved call shifts
      // everything drawn after it.
      const random = chance(seed);
      // Cuts the height into `count` bands with one thing in each, so none cluster vertically.
      // With 9 on a height of 900, the third lands between 200 and 300.
      const strewn = (count: number, draw: (x: number, y: number) => string) =>
        Array.from({ length: count }, (_, i) => draw(random() * width, ((i + random()) * height) / count)).join('');
      // The extra item covers the right edge: a width of 720 at step 92 gives 9 items, the last
      // near 736. Each strays by up to 10 either way.
      const row = (step: number, draw: (x: number) => string) =>
        Array.from({ length: Math.ceil(width / step) + 1 }, (_, i) => draw(i * step + 20 * random() - 10)).join('');
      const bush = (x: number, y: number, r: number) =>
        disc(x, y - 9, r, colours.hedgeHi) + disc(x, y, r, colours.hedge);
      // Later entries cover earlier ones. The tufts are recoloured by replacing one colour code,
      // which `tuftMarkup` has to contain for that to work.
      return [
        fall('land', colours.top, colours.bottom),
        rect(0, 0, width, height, 0, 'url(#land)'),
        strewn(9, (x, y) => oval(x, y, 90 + 70 * random(), 36 + 20 * random(), colours.patch, faded(0.55))),
        strewn(30, (x, y) => at(x, y, tuftMarkup.replace('#74C663', colours.tuft))),
        ground === 'snow' ? '' : strewn(14, (x, y) => at(x, y, flowerMarkup(white), 0.9)),
        rect(0, 0, width, 90, 0, colours.hedge),
        row(92, (x) => disc(x, 118 + 22 * random(), 64, colours.hedgeHi)),
        row(92, (x) => disc(x, 100 + 16 * random(), 64, colours.hedge)),
        row(96, (x) => bush(x, height - 30 - 30 * random(), 74)),
      ].join('');
    },
    0,
  );

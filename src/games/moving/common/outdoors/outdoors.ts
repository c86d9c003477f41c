import { ink, tone, white } from '../../../../art/drawing/palette';
import { at, chance, disc, faded, fall, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { isHidden } from '../../../../art/scenery/behind';
import { countries } from '../../../../art/scenery/countries';
import { type Ground, grounds } from '../../../../art/scenery/seasons';
import { cloudMarkup, flowerMarkup } from '../../../../art/things/nature';
import type { Node } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { hills, type Layer, place, sky } from '../../../../kits/screen/layers';

/** Boards lie between these two heights, y down; what is above and below is seen on tall screens only. */
export const horizon = -520;
export const foreground = 620;
/** On lower screens the keys lie where the foreground would be. */
const tall = foreground + 130;

const farColours: Record<Ground, string> = {
  meadow: '#9ADBA6',
  beach: '#39B9E8',
  autumn: '#F0AC66',
  snow: '#BBDAF1',
  dusk: '#6455B4',
};

/** A picture of the set with its foot at (x, y), on its shadow. */
export const standing = (raw: string, x: number, y: number, size: number): string =>
  isHidden(x, y - 0.44 * size, size)
    ? ''
    : oval(x, y, 0.4 * size, 0.08 * size, ink, faded(0.13)) + placed(raw, x, y - 0.44 * size, size);

/** The trees of that country, each as x and size. */
export const trees =
  (ground: Ground, y: number, ...row: (readonly [x: number, size: number])[]): Layer =>
  () =>
    row.map(([x, size]) => standing(countries[ground].tree, x, y, size)).join('');

function distance(ground: Ground): Layer {
  const far = farColours[ground];
  return (view) => {
    const { w } = view;
    const stars = chance(3);
    const star = () => disc(w * (2 * stars() - 1), horizon - 80 - 220 * stars(), 2 + 2 * stars(), white, faded(0.8));
    const cloud = (x: number, y: number, scale: number) => at(x, horizon - y, cloudMarkup, scale, 0, faded(0.85));
    const waves = [-330, -150, 40, 220].map((x, i) => `M${x} ${horizon - 40 + 18 * (i % 2)}q14 9 28 0q14 9 28 0`);
    return [
      ground === 'dusk' ? Array.from({ length: 26 }, star).join('') : cloud(-150, 122, 0.5) + cloud(335, 128, 0.62),
      disc(130, horizon - 96, 44, tone.sun.hi, faded(0.3)),
      disc(130, horizon - 96, 30, ground === 'dusk' ? '#FFF6D0' : tone.sun.hi),
      ground === 'beach'
        ? rect(-w, horizon - 58, 2 * w, 70, 0, far) + line(waves.join(''), white, 4, faded(0.7))
        : hills(horizon - 40, far, 330)(view),
    ].join('');
  };
}

function field(ground: Ground): Layer {
  const { top, bottom, patch, tuft, hedge, hedgeHi } = grounds[ground];
  return ({ w, h }) => {
    const random = chance(7);
    const growth = Array.from({ length: 44 }, (_, i) => {
      const [x, y] = [w * (2 * random() - 1), horizon + 50 + (i / 44) * (h - horizon - 70)];
      const blooms = i % 3 === 0 && (ground === 'meadow' || ground === 'dusk');
      return at(x, y, blooms ? flowerMarkup(white) : line('M-3 0q-2-11-11-15M0 0v-21M3 0q2-11 11-15', tuft, 4), 0.9);
    });
    const shrubs = (rise: number, colour: string) =>
      Array.from({ length: Math.ceil(w / 45) + 1 }, (_, i) =>
        disc(90 * i - w, h + 26 - rise - 14 * (i % 2), 62, colour),
      );
    return [
      fall('field', top, bottom),
      rect(-w, horizon, 2 * w, h - horizon, 0, 'url(#field)'),
      rect(-w, horizon, 2 * w, 8, 0, patch),
      ...[-400, -120, 170, 450].map((y, i) => oval(i % 2 ? 230 : -210, y, 220, 62, patch, faded(0.5))),
      ...growth,
      ...shrubs(8, hedgeHi),
      ...shrubs(0, hedge),
    ].join('');
  };
}

/** What makes a piece of open country one game's own. */
interface Sights {
  /** Rises behind the horizon. */
  beyond?: Layer[];
  /** Stands on the ground at the horizon. */
  around: Layer[];
  /** Stands in the foreground, where the screen has one. */
  ahead?: Layer[];
}

/** Open country for a board that covers the middle of the screen, in any season. */
export const outdoors =
  (name: string, sightsOf: (ground: Ground) => Sights) =>
  (ground: Ground): Node => {
    const [high, low] = countries[ground].sky;
    const { beyond = [], around, ahead = [] } = sightsOf(ground);
    const heaven = sky(high, low, low, low, low, low, low);
    const front: Layer = (view) => (view.h < tall ? '' : ahead.map((layer) => layer(view)).join(''));
    return backdrop(place(`${name} ${ground}`, heaven, distance(ground), ...beyond, field(ground), ...around, front));
  };

/*
 * Draws the country around the trains as SVG strings: peaks, a viaduct, fields, homes, trees and a
 * herd, coloured by the ground. valley hands them to outdoors in three depths; viaduct and fields
 * take the size they are drawn for, to span its width. viaductY tells the height of the far rails
 * to code in the level's space, while the viaduct is drawn at its negative. The far train is a
 * picture of its own.
 */
import cow from '~icons/fluent-emoji-flat/cow?raw';
import sheep from '~icons/fluent-emoji-flat/ewe?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import locomotive from '~icons/fluent-emoji-flat/locomotive?raw';
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, drawing, faded, line, polygon, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { type Ground, grounds } from '../../../art/scenery/seasons';
import { across, type Layer } from '../../../kits/screen/layers';
import { foreground, horizon, outdoors, standing, trees } from '../common/outdoors/outdoors';

/**
 * The foot is centred on the origin, so a peak placed at the horizon stands on it at any scale.
 * Shade and snow lie over the rock and must come after it.
 */
const peak = (rock: string) =>
  area('M-150 0L0-140L150 0z', rock) +
  area('M0-140L150 0H30z', '#000000', faded(0.08)) +
  area('M0-140L48-95L24-100L8-82L-14-102L-48-95z', white);

const stones = {
  meadow: ['#F2E3CF', '#D8C3A8'],
  beach: ['#FFF4E0', '#E8CFA6'],
  autumn: ['#F7D9B4', '#DBAA7C'],
  snow: ['#E3EDF8', '#B9CCE2'],
  dusk: ['#8E7CCB', '#6453A8'],
} as const;

/** How high the far rails lie, in the level's space. */
export const viaductY = -horizon + 62;

/** Arches across the whole valley. */
const viaduct =
  (ground: Ground): Layer =>
  ({ w }) => {
    const [stone, shade] = stones[ground];
    // Pictures count y downwards, the level upwards, hence the sign. The piers end at top + 66,
    // which is horizon + 4, so their feet reach just below the horizon.
    const top = -viaductY;
    return [
      across(w, 64, (x) => rect(x - 7, top + 6, 14, 60, 3, stone) + rect(x + 3, top + 6, 4, 60, 2, shade)),
      across(w, 64, (x) => area(`M${x} ${top + 6}h64v22a25 22 0 0 0-50 0h-14z`, stone)),
      rect(-w, top, 2 * w, 9, 0, stone),
      rect(-w, top + 8, 2 * w, 4, 0, shade),
    ].join('');
  };

/** Fields in their furrows, flat and pale: rails may run over them. */
const fields =
  (ground: Ground): Layer =>
  ({ w, h }) => {
    const { patch, tuft, bottom } = grounds[ground];
    // Six edges bound five bands; one cut through each band gives ten plots.
    const rows = [horizon + 66, horizon + 250, -20, 250, 500, 760];
    return rows
      .slice(1)
      .flatMap((low, row) => {
        const high = rows[row];
        // The middle cut differs from band to band, so another band needs another number here.
        const cuts = [-w - 60, [-120, 90, -40, 150, -90][row], w + 60];
        return cuts.slice(1).map((right, i) => {
          const left = cuts[i];
          // Shifts the upper corners by 46, to the left in even bands and to the right in odd
          // ones. The furrows lean the same way.
          const lean = 46 * (row % 2 ? 1 : -1);
          const plot = polygon([
            [left + 12 + lean, high + 10],
            [right - 12 + lean, high + 10 + 12 * (i ? 1 : -1)],
            [right - 12, Math.min(low, h + 60) - 10],
            [left + 12, low - 10],
          ]);
          // Plots alternate along a band and from band to band, like a chessboard.
          const isFallow = (row + i) % 2 > 0;
          const furrows = across(w, 62, (x) => `M${x + lean} ${high}L${x} ${low}`);
          // The furrows run on past the plot, so they are clipped to it; band and index keep the
          // clip's id unique.
          return clipped(
            `plot${row}${i}`,
            `<path d="${plot}"/>`,
            area(plot, isFallow ? patch : bottom, faded(isFallow ? 0.5 : 0.55)) +
              line(furrows, isFallow ? tuft : patch, 12, faded(isFallow ? 0.13 : 0.3)),
          );
        });
      })
      .join('');
  };

/**
 * The beach has no herd, and its layer then gives an empty string.
 */
const herds = { meadow: cow, beach: undefined, autumn: sheep, snow: sheep, dusk: sheep } as const;

export const valley = outdoors('trainGohome', (ground) => {
  const herd = herds[ground];
  const home = ground === 'beach' ? hut : house;
  return {
    beyond: [
      ...(ground === 'beach'
        ? []
        : [
            () =>
              at(-110, horizon, peak('#A9B4DE'), 0.8) +
              at(-270, horizon, peak('#8E9BD0')) +
              at(280, horizon, peak('#8E9BD0'), 0.9),
          ]),
      viaduct(ground),
    ],
    around: [
      fields(ground),
      () => standing(home, -226, horizon + 22, 68) + standing(home, 300, horizon + 18, 62),
      trees(ground, horizon + 16, [-348, 68], [-298, 54], [-172, 48], [242, 50], [352, 66]),
    ],
    ahead: [
      trees(ground, foreground + 20, [-335, 124], [-240, 96], [245, 100], [338, 128]),
      () => (herd ? standing(herd, -60, foreground + 50, 92) + standing(herd, 56, foreground + 80, 70) : ''),
    ],
  };
});

/** With its coaches, driving to the left. */
export const farTrainPicture = () =>
  drawing('trainGohome far train', [-20, -34, 132, 36], () =>
    [
      placed(locomotive, 0, -16, 36),
      ...(['sun', 'sky', 'leaf'] as const).map(
        (colour, i) =>
          rect(20 + 30 * i, -24, 27, 20, 4, tone[colour].base) +
          rect(24 + 30 * i, -20, 8, 7, 2, white) +
          rect(35 + 30 * i, -20, 8, 7, 2, white) +
          rect(22 + 30 * i, -5, 23, 4, 2, ink),
      ),
    ].join(''),
  );

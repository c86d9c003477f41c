/*
 * Draws the hidden-role board: the parts on the bands, the silhouette, the cabinet, the poster and
 * the stage behind them. The figure's measures follow from the band heights, with y running down
 * from its top. The silhouette is put together from the same markup as the single parts, so it
 * matches what the bands can show.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { at, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { picture } from '../../../../art/drawing/svg';
import { mix, washed } from '../../../../art/figures/build/colour';
import { bands, partOf } from './wardrobe';

export const cellWidth = 400;
export const figureHeight = bands.reduce((sum, { height }) => sum + height, 0);
/**
 * Adds up the bands above this one, so the first begins at 0.
 */
export const topOf = (band: number) => bands.slice(0, band).reduce((sum, { height }) => sum + height, 0);

/**
 * A name that ends in '<' gives the part mirrored. The flip is about x = 0, the middle of the
 * cell, so the part stays centred.
 */
const markup = (band: number, name: string) =>
  `<g transform="scale(${name.endsWith('<') ? -1 : 1} 1)">${partOf(band, name).paint}</g>`;

export const partPicture = (band: number, name: string) =>
  drawing(
    `findFault/part ${band} ${name}`,
    [-cellWidth / 2, 0, cellWidth, bands[band].height],
    () => markup(band, name),
    0,
  );

/** The whole figure in black. */
export const silhouetteOf = (names: readonly string[]) =>
  washed(
    drawing(`findFault/figure ${names}`, [-cellWidth / 2, 0, cellWidth, figureHeight], () =>
      // Each a little into the one above, so that no seam shows.
      names.map((name, band) => at(0, topOf(band) - 2 * band, markup(band, name))).join(''),
    ),
    ink,
    1,
  );

/** Both ways along a band's lower edge: half hidden by the figure, it is no key. */
function slideWay(band: number): string {
  const y = topOf(band) + bands[band].height - 24;
  // Each side gives an open arrowhead with its tip at 178 and its two ends 16 further in.
  const heads = [-1, 1].map((side) => `M${side * 162} ${y - 13}L${side * 178} ${y}L${side * 162} ${y + 13}`).join('');
  return line(`M-178 ${y}H178${heads}`, ink, 5, faded(0.2));
}

/** The cabinet behind the bands, and which way they go. */
export const cabinet = (paint: ToneName) =>
  drawing(`findFault/cabinet ${paint}`, [-222, -22, 444, figureHeight + 44], () => {
    // The two columns run along the middle of the rim, between 200 and 222. Count and step are
    // fixed, with the last pair at y = 692, so they do not follow a change of the band heights.
    const bulbs = Array.from({ length: 13 }, (_, i) => [-211, 211].map((x) => disc(x, 20 + i * 56, 6, white)).join(''));
    // Painted from back to front. The base ends 8 above the lip, which therefore shows as a lower
    // edge.
    return [
      rect(-222, -12, 444, figureHeight + 44, 30, ink, faded(0.2)),
      rect(-222, -22, 444, figureHeight + 48, 30, tone.sun.lip),
      rect(-222, -22, 444, figureHeight + 40, 30, tone.sun.base),
      ...bands.map(({ height }, i) =>
        rect(-200, topOf(i), 400, height, 10, mix(tone[paint].hi, white, i % 2 ? 0.3 : 0.48)),
      ),
      ...bands.map((_, i) => slideWay(i)),
      ...bulbs,
    ].join('');
  });

/** Between the bands, and over them. */
export const gaps = drawing('findFault/gaps', [-200, 0, 400, figureHeight], () =>
  line(
    bands
      .slice(1)
      .map((_, i) => `M-200 ${topOf(i + 1)}H200`)
      .join(''),
    white,
    3,
    faded(0.7),
  ),
);

/**
 * The shadow is a sheet of the same size, 10 lower, so only its lower edge shows.
 */
export const poster = drawing('findFault/poster', [-124, -236, 248, 472], () =>
  [
    rect(-124, -226, 248, 472, 20, ink, faded(0.2)),
    rect(-124, -236, 248, 472, 20, white),
    rect(-115, -180, 230, 406, 12, tone.sun.hi),
    oval(0, 20, 110, 190, white, faded(0.45)),
    disc(0, -236, 11, tone.berry.base),
  ].join(''),
);

/** A stage with its curtain. */
export const theatre = (paint: ToneName) => (width: number, height: number) =>
  picture(`findFault/theatre ${paint} ${width}×${height}`, width, height, () => {
    const { base, lip } = tone[paint];
    // Both are measured from the middle of the height: 1280 puts the hem at 120 and the floor at
    // 990.
    const [hem, floor] = [height / 2 - 520, height / 2 + 350];
    // One more than fills the width in steps of 90: for 720 that is nine, the last beginning at
    // the right edge. Wider steps simply run over it.
    const many = (make: (i: number) => string) =>
      Array.from({ length: Math.ceil(width / 90) + 1 }, (_, i) => make(i)).join('');
    // The floor lines fan out from the middle: at a width of 720 the fifth falls straight down
    // from 360, while the first runs from 0 to -240. The curtain comes later and covers their
    // upper ends.
    return [
      rect(0, 0, width, height, 0, material.woodHi),
      line(
        many((i) => `M${i * 90} ${floor}L${i * 150 - width / 3} ${height}`),
        material.wood,
        4,
      ),
      rect(0, floor, width, 22, 0, ink, faded(0.14)),
      many(
        (i) =>
          rect(i * 90, -40, 90, floor + 50, 26, mix(base, lip, 0.35)) +
          rect(i * 90 + 14, -40, 44, floor + 36, 22, base),
      ),
      many((i) => oval(i * 150 + 75, hem + 8, 79, 50, tone.sun.base) + oval(i * 150 + 75, hem, 79, 48, lip)),
      rect(0, 0, width, hem, 0, lip),
      oval(width / 2, floor + 110, 340, 64, white, faded(0.3)),
    ].join('');
  });

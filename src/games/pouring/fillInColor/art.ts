/*
 * Makes a level's pictures from its colour map and paints. The blank ware, the white region areas
 * and the border lines use one scale and one set of corners, so they line up when stacked. Colours
 * travel as plain values: `colourOf` turns a paint into one, and `signPicture` finds the kind
 * again from it. The name handed to `drawing` holds whatever tells a picture from its siblings.
 */
import { ink, kinds, material, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  oval,
  polygon,
  rect,
  star,
} from '../../../art/drawing/shapes';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { Color } from '../../../engine';
import { type Paint, paints } from '../common/painting/paints';
import { blankWare, wareBox, wareFinish } from '../common/painting/trimmings';
import { type ColourMap, cornersOf, mapScale, type Region } from './maps';

/**
 * `signPicture` compares this value strictly, so a region's colour has to come from here to find
 * its sign.
 */
export const colourOf = (paint: Paint): Color => kindTones(paints[paint].kind).base;

export const blankPicture = ({ ware }: ColourMap) =>
  drawing(`fillInColor blank ${ware}`, wareBox(mapScale), () => blankWare(ware, mapScale));

/**
 * Borders differ from level to level, so the name takes the id; for the blank the ware is enough.
 */
export const linesPicture = ({ ware, regions }: ColourMap, id: number) =>
  drawing(`fillInColor lines ${id}`, wareBox(mapScale), () => {
    // Outlines are drawn whole, so a border between neighbours is stroked from either side.
    const borders = regions.map((region) => polygon(cornersOf(region))).join('');
    return line(borders, ink, 7) + wareFinish(ware, mapScale, true);
  });

/**
 * The smallest upright box around a region, with y running downwards: corners from (-80, -80) to
 * (80, 80) give [-80, -80, 160, 160].
 */
export function boxOf(region: Region): [x: number, y: number, width: number, height: number] {
  const [xs, ys] = [0, 1].map((axis) => cornersOf(region).map((corner) => corner[axis]));
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return [x, y, Math.max(...xs) - x, Math.max(...ys) - y];
}

/** White: the node's colour tints it. */
export const regionPicture = (region: Region, name: string) =>
  drawing(`fillInColor region ${name}`, boxOf(region), () => area(polygon(cornersOf(region)), white), 2);

export function signPicture(colour: Color) {
  // The first kind with exactly this base tone wins; a colour that matches none gives −1.
  const kind = kinds.findIndex((_, i) => kindTones(i).base === colour);
  return drawing(`fillInColor sign ${kind}`, [-24, -24, 48, 48], () => at(0, 0, kindSign(kind, 44), 1, 0, faded(0.85)));
}

/** Something glints in a region that has a colour of its own. */
export const glintPicture = (paint: Paint) =>
  drawing(`fillInColor glint ${paint}`, [-24, -24, 48, 48], () =>
    [area(star(4, 26, 8), colourOf(paint)), at(24, -22, area(star(4, 11, 4), colourOf(paint)))].join(''),
  );

/**
 * Later shapes cover earlier ones: the brush's stick starts behind the pot, and its metal end lies
 * over the paint, so it looks dipped.
 */
export function potPicture(paint: Paint) {
  const t = kindTones(paints[paint].kind);
  const rim = `stroke="${t.deep}" stroke-width="5" stroke-linejoin="round"`;
  return drawing(`fillInColor pot ${paint}`, [-64, -76, 128, 152], () =>
    [
      light(t),
      line('M14-36L40-80', material.woodLip, 13),
      area('M-54-34H54L46 52Q0 72-46 52z', lit(t), rim),
      oval(0, -34, 54, 16, t.hi, rim),
      line('M12-32L22-50', material.metal, 17),
      disc(0, 20, 31, t.lip, faded(0.5)),
      at(0, 20, kindSign(paints[paint].kind, 42)),
    ].join(''),
  );
}

/**
 * The legs come first, so the board hides their upper ends.
 */
export const sheetPicture = () =>
  drawing('fillInColor sheet', [-360, -450, 720, 1000], () =>
    [
      line('M-230 400L-270 540M230 400L270 540M0-400V-440', material.woodLip, 26),
      rect(-358, -404, 716, 824, 28, ink, faded(0.18)),
      rect(-358, -414, 716, 824, 28, material.wood),
      rect(-346, -402, 692, 800, 18, '#DCEBFA'),
      rect(-70, -426, 140, 30, 12, tone.grey.base),
      rect(-360, 398, 720, 28, 12, material.woodLip),
      rect(-360, 394, 720, 20, 10, material.woodHi),
    ].join(''),
  );

/**
 * Three layers, each a little higher: the base ends at 70, the lip at 80 and the shadow at 88,
 * which gives the palette its thick lower edge.
 */
export const palettePicture = () =>
  drawing('fillInColor palette', [-260, -70, 520, 150], () =>
    [
      rect(-260, -52, 520, 140, 70, ink, faded(0.18)),
      rect(-260, -60, 520, 140, 70, tone.paper.lip),
      rect(-260, -68, 520, 138, 69, tone.paper.base),
    ].join(''),
  );

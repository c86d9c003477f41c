/*
 * Draws everything that a dyeing board shows, from the bands of paint and the ware to the
 * painters' tools and the mark on a mistake. A band is drawn flat along x and turned into place
 * afterwards, so the same drawing serves the growing paint in a lane and the finished sample.
 * Blank, finish and sample share one frame and therefore cover each other exactly.
 */
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  num,
  oval,
  polygon,
  rect,
} from '../../../../art/drawing/shapes';
import { kindSign, kindTones } from '../../../../art/things/signs';
import { type Paint, paints } from '../painting/paints';
import { blankWare, wareBox, wareFinish, warePath } from '../painting/trimmings';
import type { Ware } from '../painting/wares';
import { type DyeBoard, type Hem, pointOn, type Stroke, spanOf, wareScale } from './strokes';

const tonesOf = (paint: Paint) => kindTones(paints[paint].kind);
/**
 * All four fields go in, so that drawings of different strokes get different names.
 */
const nameOf = ({ paint, angle, offset, width }: Stroke) => `${paint} ${angle} ${offset} ${width}`;

/** How far a band's edge stands out at a share of its period. */
const hemLines: Record<Hem, (share: number) => number> = {
  plain: () => 0,
  stitch: () => 0,
  // Stays between -7 and 4. The check for hidden bands in the drafts allows 7 for each edge, so a
  // hem that strays further could let a hidden band peep out.
  scallop: (share) => 11 * Math.sin(Math.PI * share) - 7,
  wave: (share) => 4 * Math.sin(2 * Math.PI * share),
  zigzag: (share) => 20 * Math.abs(share - 0.5) - 5,
};

/** A band along x from 0, printed with its paint's sign. */
function band(stroke: Stroke, hem: Hem): string {
  const { paint, width, angle } = stroke;
  const { base, hi, lip } = tonesOf(paint);
  const [from, to] = spanOf(stroke);
  const length = to - from;
  // A point every 4 units, with the hem repeating every 10 points, that is every 40 units. `side`
  // is -1 or 1 and mirrors the edge.
  const edge = (side: number) =>
    Array.from(
      { length: length / 4 + 1 },
      (_, i) => [4 * i, side * (width / 2 + hemLines[hem]((i % 10) / 10))] as const,
    );
  // The second edge is reversed so that the outline runs round the band instead of crossing
  // itself.
  const parts = [area(polygon([...edge(-1), ...edge(1).reverse()]), base, `stroke="${lip}" stroke-width="3"`)];
  // Both trimmings run 13 inside the edges: at -37 and 37 for a width of 100. The other hems have
  // none.
  for (const y of [13 - width / 2, width / 2 - 13]) {
    if (hem === 'plain') parts.push(rect(0, y - 2, length, 4, 0, hi));
    if (hem === 'stitch')
      for (let x = 0; x < length - 14; x += 26) parts.push(rect(x, y - 2, 14, 4, 2, white, faded(0.8)));
  }
  // A width of 100 gets one row in the middle, 140 gets two at -27 and 27. Odd rows are shifted by
  // half a step, and each sign is turned back by the stroke's angle to stand upright on the ware.
  const rows = Math.max(1, Math.floor(width / 66));
  for (let row = 0; row < rows; row++)
    for (let x = 30 + 32 * (row % 2); x < length - 20; x += 64)
      parts.push(at(x, 54 * (row - (rows - 1) / 2), kindSign(paints[paint].kind, 28), 1, -angle, faded(0.75)));
  return parts.join('');
}

export function bandPicture(stroke: Stroke, hem: Hem) {
  const [from, to] = spanOf(stroke);
  // The spare 10 on each side hold the hem, which stands out by 5 at most, and the outline.
  const height = stroke.width + 20;
  return drawing(
    `dyeing band ${nameOf(stroke)} ${hem}`,
    [0, -height / 2, to - from, height],
    () => band(stroke, hem),
    0,
  );
}

/** Markup in the space of a stroke's lane, which begins where its painter waits. */
function inLane(stroke: Stroke, inner: string): string {
  const { x, y } = pointOn(stroke, spanOf(stroke)[0]);
  return at(x, y, inner, 1, stroke.angle);
}

const box = wareBox(wareScale);
export const blankPicture = (ware: Ware) => drawing(`dyeing blank ${ware}`, box, () => blankWare(ware, wareScale));
export const finishPicture = (ware: Ware) => drawing(`dyeing finish ${ware}`, box, () => wareFinish(ware, wareScale));

export function samplePicture({ ware, hem, strokes, orders }: DyeBoard) {
  // First painted comes first, so later bands lie over it. The other accepted orders give the same
  // picture, so the first one will do.
  const layers = orders[0].map((id) => strokes[id - 1]);
  return drawing(`dyeing sample ${ware} ${hem} ${layers.map(nameOf)}`, box, () => {
    const paint = layers.map((stroke) => inLane(stroke, band(stroke, hem))).join('');
    return (
      blankWare(ware, wareScale) +
      clipped('ware', area(warePath(ware, wareScale), white), paint) +
      wareFinish(ware, wareScale)
    );
  });
}

/** Chalk dots that tell where each painter will go. */
export const guidesPicture = (strokes: readonly Stroke[]) =>
  drawing(`dyeing guides ${strokes.map(nameOf)}`, [-300, -364, 600, 728], () =>
    strokes
      .map((stroke) => {
        const [from, to] = spanOf(stroke);
        // A length of 350 gives 10 dots, from 70 to 322. A stroke too short for them gets none, as
        // a negative length makes an empty array.
        const dots = Array.from({ length: Math.floor((to - from - 70) / 28) }, (_, i) => `M${70 + 28 * i} 0h9`);
        return inLane(stroke, line(dots.join(''), tonesOf(stroke.paint).base, 9, faded(0.7)));
      })
      .join(''),
  );

export function rollerPicture({ paint, width }: Stroke) {
  const { hi, lip, deep } = tonesOf(paint);
  // The roller stands out 6 beyond the band on each side: 112 long for a width of 100.
  const half = width / 2 + 6;
  return drawing(`dyeing roller ${paint} ${width}`, [-70, -half, 140, 2 * half], () =>
    [
      line(`M0 ${num(4 - half)}H32L40 0H66`, material.metalLip, 7),
      rect(-20, -half, 40, 2 * half, 16, lip, `stroke="${deep}" stroke-width="3"`),
      rect(-10, 10 - half, 11, 2 * half - 20, 5, hi),
    ].join(''),
  );
}

/** The drop of paint behind a painter; its tip points his way. */
export function dropPicture(paint: Paint) {
  const t = tonesOf(paint);
  // Stroked in white first and filled after, so that only the outer half of the line remains as a
  // rim.
  const drop = 'M72 0L33 38A50 50 0 1 1 33-38z';
  return drawing(`dyeing drop ${paint}`, [-76, -56, 152, 112], () =>
    [line(drop, white, 11), area(drop, t.base), disc(0, 0, 38, white, faded(0.7))].join(''),
  );
}

/**
 * Bears the same sign as the band of its paint, so the two can be matched by more than colour.
 */
export function potPicture(paint: Paint) {
  const t = tonesOf(paint);
  return drawing(`dyeing pot ${paint}`, [-23, -24, 46, 48], () =>
    [
      light(t),
      area('M-21-17H21L17 19Q0 26-17 19z', lit(t), `stroke="${t.deep}" stroke-width="3" stroke-linejoin="round"`),
      oval(0, -17, 21, 6, t.hi, `stroke="${t.deep}" stroke-width="3"`),
      at(0, 5, kindSign(paints[paint].kind, 24)),
    ].join(''),
  );
}

/** Its paper is around (0, 0). */
export const easelPicture = () =>
  drawing('dyeing easel', [-180, -200, 360, 400], () =>
    [
      line('M-100 150L-122 192M100 150L122 192M0-160V-186', material.woodLip, 18),
      rect(-172, -166, 344, 344, 24, ink, faded(0.16)),
      rect(-172, -174, 344, 344, 24, material.wood),
      rect(-160, -162, 320, 320, 14, '#E9F1FB'),
      rect(-180, 156, 360, 20, 9, material.woodLip),
      rect(-180, 153, 360, 14, 7, material.woodHi),
    ].join(''),
  );

/**
 * The white ring is twice as wide as the coloured one on it, which leaves a rim of 5.5 inside and
 * outside and sets it off from the paint.
 */
export const flawRing = () =>
  drawing('dyeing flaw', [-80, -80, 160, 160], () =>
    [
      disc(0, 0, 68, 'none', `stroke="${white}" stroke-width="22"`),
      disc(0, 0, 68, 'none', `stroke="${tone.berry.lip}" stroke-width="11"`),
    ].join(''),
  );

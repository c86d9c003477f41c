/*
 * Builds SVG strings for the small effects that motions lay over a figure. Square pictures go
 * through `mark`, which takes one size for both sides and puts `mark-` before the name, while the
 * two oblong ones call `picture` directly. Each drawing is handed over as a function that returns
 * its markup, with colours partly from the palette and partly written in place. Later shapes in a
 * string cover earlier ones, so the order of the elements matters throughout.
 */
import type { Picture } from '../../engine/picture';
import { ink, tone, white } from '../drawing/palette';
import { picture } from '../drawing/svg';

/** Small pictures that show for a moment beside a figure: what it feels, and what its steps stir up. */
const mark = (name: string, size: number, inner: () => string): Picture => picture(`mark-${name}`, size, size, inner);

/**
 * The stroke has the colour of the fill, so it only rounds the points. It adds 1.5 on each side:
 * the rightmost point at 23.4 reaches 24.9, still inside the box of 26. The PURE note lets a
 * bundler drop a picture that nobody imports.
 */
export const star = /*#__PURE__*/ mark(
  'star',
  26,
  () =>
    `<path d="M13 2.2l3.2 6.6l7.2 1l-5.2 5l1.2 7.2L13 18.6L6.6 22l1.2-7.2l-5.2-5l7.2-1z" fill="${tone.sun.base}" stroke="${tone.sun.base}" stroke-width="3" stroke-linejoin="round"/><path d="M13 6.4l1.9 4l4.3.6l-6.2 1.6z" fill="${tone.sun.hi}"/>`,
);
/**
 * Four curves bend inward between points at 1.5 and 20.5. With half of the 1.6 stroke added, the
 * tips stay inside 22.
 */
export const spark = /*#__PURE__*/ mark(
  'spark',
  22,
  () =>
    `<path d="M11 1.5Q12.2 9.8 20.5 11Q12.2 12.2 11 20.5Q9.8 12.2 1.5 11Q9.8 9.8 11 1.5z" fill="${tone.sun.hi}" stroke="${white}" stroke-width="1.6" stroke-linejoin="round"/>`,
);
export const drop = /*#__PURE__*/ mark(
  'drop',
  22,
  () =>
    `<path d="M11 1.6C14.6 7 18 10.6 18 14.4a7 7 0 0 1-14 0C4 10.6 7.4 7 11 1.6z" fill="#55C8F5"/><path d="M7.4 14.2q.2 3 2.8 3.8" fill="none" stroke="${white}" stroke-width="2" stroke-linecap="round"/>`,
);
/**
 * The outline mirrors about x = 13: its sides lie at 2.4 and 23.6. Move both together to keep it
 * even.
 */
export const heart = /*#__PURE__*/ mark(
  'heart',
  26,
  () =>
    `<path d="M13 23C6 17.6 2.4 13.8 2.4 9.2A5.6 5.6 0 0 1 13 6.6a5.6 5.6 0 0 1 10.6 2.6C23.6 13.8 20 17.6 13 23z" fill="${tone.berry.base}"/><path d="M6 9.6q.2-3 2.8-3.4" fill="none" stroke="${white}" stroke-width="2.2" stroke-linecap="round" opacity=".8"/>`,
);
/**
 * Each stem stands just inside the right edge of its head: the left head ends at 7.4 + 4.6 = 12,
 * and its stem covers 8.3 to 11.7.
 */
export const note = /*#__PURE__*/ mark(
  'note',
  28,
  () =>
    `<path d="M10 22V7l12-3v15" fill="none" stroke="${tone.grape.base}" stroke-width="3.4" stroke-linejoin="round" stroke-linecap="round"/><ellipse cx="7.4" cy="22" rx="4.6" ry="3.6" fill="${tone.grape.base}"/><ellipse cx="19.4" cy="19" rx="4.6" ry="3.6" fill="${tone.grape.base}"/>`,
);
export const puff = /*#__PURE__*/ mark(
  'puff',
  34,
  () =>
    '<path d="M10 27a7 7 0 0 1-2.6-13.5A9 9 0 0 1 24 10.5A8.3 8.3 0 0 1 24.5 27z" fill="#FFF9EE"/><path d="M7 25.5q9 3.5 20 .5q-1.5 1-2.5 1H10q-1.8 0-3-1.5z" fill="#E7D8CC"/>',
);
/**
 * The same outline as `puff`, in one flat colour and without the shade along the foot.
 */
export const steam = /*#__PURE__*/ mark(
  'steam',
  34,
  () => '<path d="M10 27a7 7 0 0 1-2.6-13.5A9 9 0 0 1 24 10.5A8.3 8.3 0 0 1 24.5 27z" fill="#D5D0E2"/>',
);
export const flame = /*#__PURE__*/ mark(
  'flame',
  30,
  () =>
    `<path d="M15 2q1 5 5.5 8.5T25 18.5A10 10 0 0 1 5 18.5q0-4 3-6.5q.5 3 2.5 3.5Q9.5 7 15 2z" fill="${tone.orange.base}"/><path d="M15 13q4.5 4 4.5 8a4.5 4.5 0 0 1-9 0q0-4 4.5-8z" fill="${tone.sun.hi}"/>`,
);
/**
 * Three strokes about 21 long cross at 13, 13, a sixth of a turn apart, and the disc covers the
 * crossing. The arms are white, so they need a darker ground to show.
 */
export const snow = /*#__PURE__*/ mark(
  'snow',
  26,
  () =>
    `<path d="M13 2.5v21M3.9 7.7l18.2 10.6M22.1 7.7L3.9 18.3" stroke="${white}" stroke-width="3.2" stroke-linecap="round"/><circle cx="13" cy="13" r="3.4" fill="#B5E7FF"/>`,
);
export const blob = /*#__PURE__*/ mark(
  'blob',
  24,
  () =>
    `<circle cx="12" cy="12" r="9" fill="${tone.lime.base}"/><path d="M7.5 11q.5-3 3.2-3.6" fill="none" stroke="${white}" stroke-width="2" stroke-linecap="round"/>`,
);
/**
 * Its picture is named `mark-leaf`, unlike the export.
 */
export const leafBit = /*#__PURE__*/ mark(
  'leaf',
  26,
  () =>
    `<path d="M4 20Q4 6 22 4Q22 20 8 20z" fill="${tone.leaf.base}"/><path d="M4 22L16 10" stroke="${tone.leaf.lip}" stroke-width="2" stroke-linecap="round"/>`,
);
/**
 * The white strokes come first and are wider, 13 against 7.5, which leaves a rim of 2.75 on both
 * sides of the bar. Drawn last, they would hide the red.
 */
export const bang = /*#__PURE__*/ mark(
  'bang',
  40,
  () =>
    `<path d="M20 6v15" stroke="${white}" stroke-width="13" stroke-linecap="round"/><circle cx="20" cy="32" r="6.5" fill="${white}"/><path d="M20 6v15" stroke="${tone.berry.base}" stroke-width="7.5" stroke-linecap="round"/><circle cx="20" cy="32" r="4" fill="${tone.berry.base}"/>`,
);
/**
 * The bright disc sits at 24, 24, the middle of the box, so scaling about the middle keeps it in
 * place.
 */
export const muzzle = /*#__PURE__*/ mark(
  'muzzle',
  48,
  () =>
    `<path d="M24 3l5.5 11.5L42 8.5l-5 12L46 25l-11 3.5l4 13l-11.5-7L22 45l-3.5-11L6 39l5.5-11.5L2 22l12-2.5L9 7l11.5 7z" fill="${tone.sun.base}"/><circle cx="24" cy="24" r="9" fill="${white}"/>`,
);

/**
 * The tail and the rounded box share one white, so no seam shows between them. `inner` is drawn
 * last, on top; the box spans 8 to 45, so content is centred on y = 26.5.
 */
const bubble = (name: string, inner: () => string) =>
  mark(
    name,
    52,
    () =>
      `<path d="M15 43l-4 8l12-7z" fill="${white}"/><rect x="2" y="8" width="48" height="37" rx="17" fill="${white}"/>${inner()}`,
  );
export const thinking = /*#__PURE__*/ bubble(
  'thinking',
  () =>
    `<g fill="${ink}"><circle cx="15" cy="26.5" r="3.6"/><circle cx="26" cy="26.5" r="3.6"/><circle cx="37" cy="26.5" r="3.6"/></g>`,
);
export const speaking = /*#__PURE__*/ bubble(
  'speaking',
  () => `<path d="M13 21.5h26M13 31.5h17" stroke="${tone.sky.base}" stroke-width="5" stroke-linecap="round"/>`,
);

/** A tangle of dust, fists and stars that hides whoever fights in it. */
export const scuffle: Picture = /*#__PURE__*/ picture('mark-scuffle', 150, 130, () => {
  // Drawn twice below: a darker copy 4 lower peeps out under the light one as its shade.
  const cloud = (fill: string, dy: number) =>
    `<path transform="translate(0 ${dy})" d="M36 116a24 24 0 0 1-17-40a24 24 0 0 1 13-40a27 27 0 0 1 45-19a26 26 0 0 1 41 19a24 24 0 0 1 14 38a23 23 0 0 1-17 42q-10 5-20-2q-12 8-25 1q-17 9-34 1z" fill="${fill}"/>`;
  // Drawn pointing right from the origin, with the arm trailing left, then turned. SVG angles run
  // clockwise, so -140 points up and to the left.
  const fist = (x: number, y: number, angle: number, fill: string, shade: string) =>
    `<g transform="translate(${x} ${y}) rotate(${angle})"><path d="M-4 0h-14" stroke="${shade}" stroke-width="13" stroke-linecap="round"/><circle r="11" fill="${fill}"/><path d="M2-6v5M7-4v5" stroke="${shade}" stroke-width="2.4" stroke-linecap="round"/></g>`;
  // Fists come before the clouds, which hide their arms; the swirls come last.
  return `${fist(24, 30, -140, '#FFC83D', '#ED9200')}${fist(130, 40, -30, '#FF8687', '#E8636B')}${fist(128, 100, 35, '#FFC83D', '#ED9200')}${cloud('#DCCFC6', 4)}${cloud('#FFF9EE', 0)}<g fill="none" stroke="#CDBDB4" stroke-width="5" stroke-linecap="round"><path d="M40 62a14 14 0 1 1 14 14"/><path d="M92 44a13 13 0 1 1-9 20"/><path d="M74 96a10 10 0 1 0 10-12"/></g>`;
});

/** A ring that keeps its wearer's waist above water. */
export const buoy: Picture = /*#__PURE__*/ picture('mark-buoy', 104, 44, () => {
  // Zero is falsy, so `band(0)` takes the second values: the middle band runs from 18 to 42, the
  // outer ones from 13 to 33, following the sag of the ring.
  const band = (x: number) =>
    `<path d="M${x - 7} ${x ? 13 : 18}Q${x} ${x ? 20 : 21} ${x + 7} ${x ? 13 : 18}L${x + 6} ${x ? 33 : 42}Q${x} ${x ? 38 : 43} ${x - 6} ${x ? 33 : 42}z" fill="${white}"/>`;
  return `<path d="M2 18C2 52 102 52 102 18Q98 8 88 6Q84 20 52 20Q20 20 16 6Q6 8 2 18z" fill="${tone.berry.base}"/><g transform="translate(52 0)">${band(-38)}${band(0)}${band(38)}</g>`;
});

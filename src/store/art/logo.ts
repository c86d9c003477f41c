/*
 * Draws the collection's logo and the letters of the age rating as SVG pictures. The logo is
 * painted from back to front: a faint shadow, a white outline, the two coloured puzzle pieces with
 * a letter each, then the lower line of letters and two icons. Shadow and outline reuse the same
 * paths with wider strokes, so a change to a shape or letter carries through all layers.
 */
import lightBulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import sparkles from '~icons/fluent-emoji-flat/sparkles?raw';
import { letter } from '../../art/drawing/letters';
import { ink, type Tones, tone, white } from '../../art/drawing/palette';
import { area, at, drawing, faded, light, line, lit, num } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import { logoLetters } from './logoLetters.gen';

/**
 * A letter that is missing from the generated outlines is thus a type error.
 */
type Sign = keyof typeof logoLetters;

/** Two pieces of a puzzle that fit into each other. */
const left =
  'M211.4 144l50.6 0a23 23 0 1 1 32 0l50.6 0a31.4 31.4 0 0 1 31.4 31.4l0 50.6a23 23 0 1 1 0 32l0 50.6a31.4 31.4 0 0 1 -31.4 31.4l-133.3 0a31.4 31.4 0 0 1 -31.4 -31.4l0 -133.3a31.4 31.4 0 0 1 31.4 -31.4z';
/**
 * Meets the other piece at x = 376. Both have the arc of radius 23 between y = 226 and 258, drawn
 * downwards there and upwards here with the opposite sweep, so knob and hole are the same curve;
 * change one and the other must follow.
 */
const right =
  'M407.4 144l133.3 0a31.4 31.4 0 0 1 31.4 31.4l0 50.6a23 23 0 1 1 0 32l0 50.6a31.4 31.4 0 0 1 -31.4 31.4l-133.3 0a31.4 31.4 0 0 1 -31.4 -31.4l0 -50.6a23 23 0 1 0 0 -32l0 -50.6a31.4 31.4 0 0 1 31.4 -31.4z';

/** A letter with a stroke of its own colour; `stroke` in units of the picture. */
function glyph(sign: Sign, x: number, y: number, size: number, colour: string, stroke: number, angle = 0): string {
  // The outline is scaled by size / 100 afterwards, stroke included, so the width is divided by
  // that first: 44 at size 150 is written as about 29.3 and comes out as 44 again.
  const width = `stroke="${colour}" stroke-width="${num((100 * stroke) / size)}" stroke-linejoin="round"`;
  return at(x, y, area(logoLetters[sign].d, colour), size / 100, angle, width);
}

/**
 * The letters stand 138 apart, and their middle is 375, half of the picture's width.
 */
const name: readonly (readonly [Sign, x: number, angle: number])[] = [
  ['游', 168, -5],
  ['戏', 306, 3],
  ['合', 444, -3],
  ['集', 582, 5],
];
/**
 * The top layer passes 432 instead of 436, so the yellow faces sit 4 above their darker edge.
 */
const line2 = (colour: string, stroke: number, y = 436) =>
  name.map(([sign, x, angle]) => glyph(sign, x, y, 150, colour, stroke, angle)).join('');

/**
 * Everything tilted turns about the same point, which keeps outline and pieces in register.
 */
const tilted = (inner: string, more = '') => `<g transform="rotate(-3 375 250)" ${more}>${inner}</g>`;
/**
 * Half of the stroke falls outside the shape, so the border stands out by 17.
 */
const outlined = (colour: string) =>
  tilted(area(left + right, colour, `stroke="${colour}" stroke-width="34" stroke-linejoin="round"`));

/**
 * The same shape 12 lower in the lip colour shows as a thick lower edge.
 */
const piece = (d: string, t: Tones) => at(0, 12, area(d, t.lip)) + area(d, lit(t));
/**
 * The wide dark stroke lies 5 lower than the white letter and makes it look sunk into the piece.
 */
const cut = (sign: Sign, x: number, t: Tones) =>
  glyph(sign, x, 249, 142, t.deep, 24) + glyph(sign, x, 244, 142, white, 3);

/** The collection's name, 750 wide like the screen; its upper edge lies 70 below the screen's. */
export const logo = () =>
  drawing(
    'logo',
    [0, 70, 750, 480],
    () =>
      [
        light(tone.sky),
        light(tone.berry),
        at(0, 18, outlined(ink) + line2(ink, 44), 1, 0, faded(0.2)),
        outlined(white),
        line2(white, 46),
        tilted(
          [
            piece(right, tone.sky),
            piece(left, tone.berry),
            line('M200 184Q202 164 222 162M398 184Q400 164 420 162', white, 10, faded(0.85)),
            cut('益', 274, tone.berry),
            cut('智', 484, tone.sky),
          ].join(''),
        ),
        line2(tone.grape.deep, 28),
        line2(tone.sun.base, 3, 432),
        at(686, 232, placed(lightBulb, 0, 0, 112), 1, 18),
        at(118, 330, placed(sparkles, 0, 0, 74)),
      ].join(''),
    0,
  );

/** The age rating as mere letters, since it is no key; its words are a label below. */
export const ageMark = () =>
  drawing('age mark', [0, 0, 112, 124], () =>
    [letter('16+', 56, 54, 60, tone.sky.deep, 0.04), letter('16+', 56, 50, 60, white, 0.04)].join(''),
  );

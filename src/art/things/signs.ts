/*
 * Draws game pieces that belong to a numbered kind, each kind having a tone and a sign.
 * `kindTones` and `kindSign` turn the number into colours and markup, and the ball, gem, coin and
 * block are built on them. The gem shows its kind by colour alone, and the block can go without
 * its sign. The soft shadow stands apart and takes no kind.
 */
import type { Picture } from '../../engine/picture';
import { kinds, type ToneName, type Tones, tone, white } from '../drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect, shade, star } from '../drawing/shapes';

/** The signs of the twelve kinds, each about 32 across around (0, 0). */
const outlines: Record<string, string> = {
  heart: 'M0 14C-22 0-18-15-9-15C-4-15-1-12 0-8C1-12 4-15 9-15C18-15 22 0 0 14z',
  disc: 'M-14 0a14 14 0 1 0 28 0a14 14 0 1 0-28 0z',
  star: star(5, 17, 8),
  leaf: 'M-13 13C-18-8-4-16 14-14C16 6 4 17-9 11L-13 13z',
  drop: 'M0-17C7-7 12-2 12 5A12 12 0 0 1-12 5C-12-2-7-7 0-17z',
  wave: 'M-17-4Q-9-14 0-6T17-8V3Q9 13 0 5T-17 7z',
  diamond: 'M0-17L14 0L0 17L-14 0z',
  flower: 'M0-3A7 7 0 1 1 3 0A7 7 0 1 1 0 3A7 7 0 1 1-3 0A7 7 0 1 1 0-3z',
  square: 'M-13-9a4 4 0 0 1 4-4H9a4 4 0 0 1 4 4V9a4 4 0 0 1-4 4H-9a4 4 0 0 1-4-4z',
  cross: 'M-5-15H5V-5H15V5H5V15H-5V5H-15V-5H-5z',
  moon: 'M6-15A16 16 0 1 0 15 6A13 13 0 0 1 6-15z',
  triangle: 'M0-15L16 12H-16z',
};

/** Markup of a kind's sign, `size` across around (0, 0). */
export function kindSign(kind: number, size: number, fill: string = white): string {
  // Numbers past the end wrap around, so `kinds.length` gives the same sign as 0. A negative
  // number stays negative under `%`, finds no kind and throws here.
  const { sign } = kinds[kind % kinds.length];
  // The signs are drawn about 32 across, so a size of 48 scales them by 1.5.
  return at(0, 0, area(outlines[sign], fill), size / 32, 0, 'stroke-linejoin="round"');
}

/**
 * Gives -1 for a tone that no kind has. Check for that before passing the result on, as `kindSign`
 * and `kindTones` need 0 or more.
 */
export const kindOf = (name: ToneName): number => kinds.findIndex((kind) => kind.tone === name);

export const kindTones = (kind: number): Tones => tone[kinds[kind % kinds.length].tone];

/** A ball of a kind, with its sign. */
export function ball(kind: number, size = 92): Picture {
  const t = kindTones(kind);
  // The name holds the number as given, not the wrapped one, so 0 and `kinds.length` look alike
  // but have different names.
  return drawing(`ball ${kind} ${size}`, [0, 0, size, size], () =>
    at(
      size / 2,
      size / 2,
      [
        light(t),
        disc(0, 8, 46, t.deep, faded(0.25)),
        disc(0, 0, 46, t.lip),
        disc(0, -3, 43, lit(t)),
        at(0, -2, kindSign(kind, 42), 1, 0, faded(0.9)),
        line('M-31-16Q-25-30-11-35', white, 6, faded(0.8)),
      ].join(''),
      size / 92,
    ),
  );
}

/** A cut stone of a kind. */
export function gem(kind: number, size = 92): Picture {
  const t = kindTones(kind);
  // Scaled by 96, not 92: the corners at 44 plus half the outline of 6 reach 47, which just fits
  // into a half box of 48.
  return drawing(`gem ${kind} ${size}`, [0, 0, size, size], () =>
    at(
      size / 2,
      size / 2,
      [
        area('M-22-38H22L44-12L0 44L-44-12z', t.deep, 'transform="translate(0 8)" opacity=".2"'),
        area('M-22-38H22L44-12L0 44L-44-12z', t.base, `stroke="${t.base}" stroke-width="6" stroke-linejoin="round"`),
        area('M-44-12H44L0 44z', t.lip, faded(0.55)),
        area('M-18-12H18L0 44z', t.base),
        area('M-22-38L-18-12H18L22-38z', t.hi),
        line('M-26-30L-34-20', white, 5, faded(0.8)),
      ].join(''),
      size / 96,
    ),
  );
}

/** A coin of a kind, lying flat to the viewer. */
export function coinDisc(kind: number, size = 92): Picture {
  const t = kindTones(kind);
  // Scaled by 98 because the lower disc reaches 5 + 43 = 48 below the middle, within the 49 of a
  // half box.
  return drawing(`coin ${kind} ${size}`, [0, 0, size, size], () =>
    at(
      size / 2,
      size / 2,
      [
        disc(0, 5, 43, t.lip),
        disc(0, -3, 43, t.base),
        disc(0, -3, 33, t.hi),
        at(0, -3, kindSign(kind, 38, t.lip)),
        line('M-35-20A40 40 0 0 1-14-40', white, 5, faded(0.8)),
      ].join(''),
      size / 98,
    ),
  );
}

/** A toy block of a kind, with the sign of its kind unless a label or a picture comes on it. */
export function kindBlock(kind: number, width = 92, height = 98, signed = true): Picture {
  const t = kindTones(kind);
  // The face is 10 shorter than the block, and the lip shows below it. The sign is centred on the
  // face and takes half the shorter side: 46 across at (46, 44) for 92 by 98.
  return drawing(`kind ${kind} ${width}×${height} ${signed}`, [0, 0, width, height], () =>
    [
      light(t),
      rect(0, 0, width, height, 22, t.lip),
      rect(0, 0, width, height - 10, 22, lit(t)),
      signed ? at(width / 2, (height - 10) / 2, kindSign(kind, 0.5 * Math.min(width, height))) : '',
    ].join(''),
  );
}

/** A round shadow for what hovers or stands. */
export function softShadow(width = 84): Picture {
  // Only the width varies; the shadow stays 18 high however wide it gets.
  return drawing(
    `shadow ${width}`,
    [0, 0, width, 18],
    () => `<g ${shade(0.2)}>${oval(width / 2, 9, width / 2, 9, '#3B2B5C')}</g>`,
    0,
  );
}

/*
 * Paints small collectable items, most of them coloured by a kind number through kindTones, some
 * also marked with kindSign. Each function puts its arguments into the picture's name and lists
 * its shapes from back to front, since later ones cover earlier ones. Most are drawn on a fixed
 * grid and scaled to the wanted size; the suitcase and the flat band are laid out from their
 * measurements instead. Juice takes its colours from a table of its own.
 */
import type { Picture } from '../../engine/picture';
import { sign } from '../drawing/glyphs';
import { ink, tone, white } from '../drawing/palette';
import { area, at, clipped, disc, drawing, faded, light, line, lit, num, oval, rect } from '../drawing/shapes';
import { kindSign, kindTones } from './signs';

// Goods that come in the twelve kinds.

export function macaron(kind: number, size = 92): Picture {
  const t = kindTones(kind);
  // The lower shell comes first, then the filling, then the upper shell, whose wavy lower edge
  // hides the top of the filling.
  return drawing(`macaron ${kind} ${size}`, [0, 0, size, size], () =>
    at(
      0,
      0,
      [
        light(t),
        oval(46, 82, 42, 8, ink, faded(0.18)),
        area('M4 60a42 12 0 0 1 84 0q0 22-42 22T4 60z', t.lip),
        area('M4 58a42 12 0 0 1 84 0q0 18-42 18T4 58z', t.base),
        area('M6 46q6 8 12 2t12 2t12 0t12 0t12 0t12-2t8-4v14q-40 14-80 0z', '#FFF3DF'),
        area('M4 44C4 18 22 8 46 8S88 18 88 44Q80 52 72 47T56 49T40 49T24 48T4 44z', lit(t)),
        line('M16 30Q22 19 34 16', white, 6, faded(0.85)),
      ].join(''),
      size / 92,
    ),
  );
}

export function wool(kind: number, size = 92): Picture {
  const t = kindTones(kind);
  // The origin moves to the middle of the box, so the ball is drawn around 0, 0. The threads run
  // past its radius of 42 and are cut off by the clipping disc.
  return drawing(`wool ${kind} ${size}`, [0, 0, size, size], () =>
    at(
      size / 2,
      size / 2,
      [
        light(t),
        oval(0, 40, 38, 7, ink, faded(0.18)),
        disc(0, 3, 42, t.lip),
        disc(0, 0, 42, lit(t)),
        clipped(
          'ball',
          disc(0, 0, 42, white),
          line('M-44-14Q-10-40 26-44M-46 4Q-6-26 42-28M-40 22Q-4-6 46-10', t.lip, 4, faded(0.7)) +
            line('M-6 46Q2 14 44 6M-26 42Q-16 14 8 6M14 48Q22 32 44 24', t.lip, 4, faded(0.7)) +
            line('M-42-22Q-16-40 14-46', t.hi, 4),
        ),
      ].join(''),
      size / 92,
    ),
  );
}

/** A suitcase, standing. */
export function trunk(kind: number, width = 96, height = 116): Picture {
  const t = kindTones(kind);
  // Nothing is scaled here, so strokes and corners keep their size while the handle, straps and
  // sign follow the width: at 96 the straps stand at 25.92 and 70.08. The lip ends at h - 12 and
  // the lit body at h - 20, which leaves 8 of lip below. Keep the height above 70, as the straps
  // run from 36 down to h - 34.
  return drawing(`trunk ${kind} ${width}×${height}`, [0, 0, width, height], () => {
    const [w, h] = [width, height];
    return [
      light(t),
      oval(w / 2, h - 3, w / 2, 7, ink, faded(0.18)),
      rect(0.3 * w, 3, 0.4 * w, 32, 9, 'none', `stroke="${tone.grey.lip}" stroke-width="7"`),
      disc(0.24 * w, h - 8, 7, '#2F2B45'),
      disc(0.76 * w, h - 8, 7, '#2F2B45'),
      rect(2, 20, w - 4, h - 32, 16, t.lip),
      rect(2, 20, w - 4, h - 40, 16, lit(t)),
      line(`M${num(0.27 * w)} 36V${h - 34}M${num(0.73 * w)} 36V${h - 34}`, t.lip, 5, faded(0.6)),
      at(w / 2, h / 2, kindSign(kind, 0.3 * w)),
    ].join('');
  });
}

/** A balloon on its string; covered ones are grey until those above them are gone. */
export function balloon(kind: number, covered = false, width = 84): Picture {
  // Covering swaps the kind's colours for tone.off, but the sign is still drawn, at 0.35 instead
  // of 0.85.
  const t = covered ? tone.off : kindTones(kind);
  // The string ends at 98 + 16 + 12 = 126 on the grid, exactly the box's 1.5 × 84, so a longer
  // string needs a taller box.
  return drawing(`balloon ${kind} ${covered} ${width}`, [0, 0, width, 1.5 * width], () =>
    at(
      0,
      0,
      [
        line('M42 98q-8 10 0 16t0 12', t.lip, 4),
        area('M42 92l-9 12h18z', t.lip),
        light(t),
        area('M42 2C66 2 82 20 82 44S58 98 42 98S2 68 2 44S18 2 42 2z', t.lip),
        area('M42 2C66 2 82 20 82 42S58 94 42 94S2 66 2 42S18 2 42 2z', lit(t)),
        line('M15 38Q17 22 30 16', white, 7, faded(0.85)),
        at(42, 50, kindSign(kind, 32), 1, 0, faded(covered ? 0.35 : 0.85)),
      ].join(''),
      width / 84,
    ),
  );
}

/** A band that snaps around a wrist: flat before, rolled after. */
export function snapBand(kind: number, rolled = false, length = 220): Picture {
  const t = kindTones(kind);
  // Once rolled, the box is a fixed 76 square and length no longer affects the shapes.
  return drawing(`band ${kind} ${rolled} ${length}`, [0, 0, rolled ? 76 : length, rolled ? 76 : 44], () => {
    if (!rolled) {
      // At the default length the signs stand at 44, 88, 132 and 176. Their y of 19 is the middle
      // of the 38-high lit face, not of the whole 44.
      const signs = [0.2, 0.4, 0.6, 0.8].map((x) => at(x * length, 19, kindSign(kind, 20), 1, 0, faded(0.8)));
      return light(t) + rect(0, 0, length, 44, 16, t.lip) + rect(0, 0, length, 38, 16, lit(t)) + signs.join('');
    }
    // The ring's radius of 28 and stroke of 16 make it reach from 20 to 36 around x = 38, so it
    // spans 2 to 74 across the box. It is filled with plain t.base, so it needs no light(t), which
    // accompanies lit(t) elsewhere.
    return [
      disc(38, 43, 28, 'none', `stroke="${t.lip}" stroke-width="16"`),
      disc(38, 37, 28, 'none', `stroke="${t.base}" stroke-width="16"`),
      line('M14 28A26 26 0 0 1 32 12', t.hi, 5),
      line('M38 21A16 16 0 1 1 23 33', t.lip, 6),
    ].join('');
  });
}

/** A bag whose content shows only when it is opened. */
export function blindBag(kind: number, opened = false, width = 96): Picture {
  const t = kindTones(kind);
  // Opening swaps the sealed strip for a jagged edge and drops the question mark. The content
  // itself is not drawn in either state.
  return drawing(`bag ${kind} ${opened} ${width}`, [0, 0, width, 1.25 * width], () =>
    at(
      0,
      0,
      [
        light(t),
        oval(48, 115, 44, 7, ink, faded(0.18)),
        area('M6 20L12 116H84L90 20z', t.lip, `stroke="${t.lip}" stroke-width="6" stroke-linejoin="round"`),
        area('M6 16L12 108H84L90 16z', lit(t), `stroke="${t.base}" stroke-width="4" stroke-linejoin="round"`),
        opened
          ? area('M8 20L16 10l8 10l8-10l8 10l8-10l8 10l8-10l8 10l8-10l8 10V34H8z', t.deep)
          : area('M3 6a5 5 0 0 1 5-5H88a5 5 0 0 1 5 5V24H3z', t.hi) + line('M10 9H86M10 17H86', t.base, 3),
        opened ? '' : sign('question', 48, 66, 50, white),
      ].join(''),
      width / 96,
    ),
  );
}

/** Colours of the twenty-seven juices: liquid and its light top. */
const juices = [
  '#FFC93C #FFE58A',
  '#8E4FC7 #BD8BE8',
  '#FF5A5F #FF9A94',
  '#FFB08A #FFD3BC',
  '#F23D5B #FF8496',
  '#FF9628 #FFC27A',
  '#A8D85B #D3F09A',
  '#7A2E5E #A9618D',
  '#7BC043 #B4E284',
  '#F6F1E6 #FFFFFF',
  '#4A63C9 #8699EA',
  '#F2D65C #FBEBA0',
  '#E0A526 #F5CF74',
  '#FFE066 #FFF1AE',
  '#F4742B #FFA875',
  '#E8402C #FF8574',
  '#F0DC8C #FBF0C2',
  '#9A5B33 #C68E66',
  '#5A2A6E #8A589E',
  '#55B548 #95DC8A',
  '#F3EBD3 #FFFDF4',
  '#86B049 #B9DB84',
  '#F7B9C4 #FFDEE4',
  '#9AD48A #C9F0BE',
  '#FF8A1F #FFB970',
  '#F7A83A #FFD08A',
  '#FFC857 #FFE3A0',
].map((pair) => pair.split(' '));

/** A glass of the juice of fruit `n`, 1 to 27; the fruit itself may be laid over it. */
export function juice(n: number, width = 84): Picture {
  // Numbers above 27 wrap round: 28 gives index 0, the first pair again. With 0 the index is -1,
  // no pair is found and the destructuring throws, so n must be a whole number from 1 up.
  const [base, hi] = juices[(n - 1) % juices.length];
  // The straw's colour goes by whether n is odd, so 28 has the liquid of 1 but the other straw.
  // The white outline is painted after liquid and straw to keep the rim unbroken.
  return drawing(`juice ${n} ${width}`, [0, 0, width, 1.3 * width], () =>
    at(
      0,
      0,
      [
        oval(42, 104, 34, 6, ink, faded(0.18)),
        area('M8 18H76L68 96a10 10 0 0 1-10 9H26a10 10 0 0 1-10-9z', white, faded(0.6)),
        area('M11 36H73L67 94a9 9 0 0 1-9 8H26a9 9 0 0 1-9-8z', base),
        oval(42, 36, 31, 5, hi),
        line('M50 40L62 4H74', n % 2 ? tone.berry.base : tone.sky.base, 6),
        area(
          'M8 18H76L68 96a10 10 0 0 1-10 9H26a10 10 0 0 1-10-9z',
          'none',
          `stroke="${white}" stroke-width="6" stroke-linejoin="round"`,
        ),
        line('M20 48L24 84', white, 6, faded(0.6)),
      ].join(''),
      width / 84,
    ),
  );
}

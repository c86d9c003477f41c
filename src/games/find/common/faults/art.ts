/*
 * Draws the vector art of these games: the marks for finds, corrections and misses, the onlooker's
 * badge, the exercise book and the desk below it. Marks and badge have (0, 0) in their middle, the
 * page has it at its first square, and the desk is measured from its corner. Strings are joined in
 * painting order, so shadows and lower layers come first. Where a size or colour is a parameter,
 * it is also part of the drawing's name and has to stay there, so that different drawings have
 * different names.
 */
import { ink, material, type ToneName, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { picture } from '../../../../art/drawing/svg';

/** Round something that was found. */
export const findMark = (size: number) =>
  drawing(`find/mark ${size}`, [-size / 2, -size / 2, size, size], () => {
    // An SVG stroke lies half inside and half outside its radius. At size 100 the white ring runs
    // from 42.5 to 57.5 and the coloured one from 46 to 54, which leaves a white rim on both
    // sides.
    const ring = (colour: string, width: number) =>
      disc(0, 0, size / 2, 'none', `stroke="${colour}" stroke-width="${width}"`);
    const tick = disc(0, 0, 19, white) + disc(0, 0, 15, tone.leaf.base) + line('M-7 0l5 6l9-11', white, 4.5);
    // 0.36 of the size both across and down is about 0.51 along the diagonal, so the tick sits on
    // the ring at the lower right.
    return ring(white, 15) + ring(tone.leaf.base, 8) + at(0.36 * size, 0.36 * size, tick);
  });

/** The teacher's loop in red ink. */
export const correctionMark = (size: number) =>
  drawing(`find/correction ${size}`, [-size / 2, -size / 2, size, size], () =>
    at(0, 0, line('M14-35C-20-46-41-20-39 4C-36 44 36 48 39 2C40-22 22-38-8-41', tone.berry.base, 5), size / 78),
  );

export const missMark = drawing('find/miss', [-150, -150, 300, 300], () =>
  [
    disc(0, 14, 146, ink, faded(0.18)),
    disc(0, 0, 146, white),
    disc(0, 0, 126, tone.berry.base),
    line('M-52-52L52 52M52-52L-52 52', white, 36),
  ].join(''),
);

/** What the onlooker stands on. */
export const badge = drawing('find/badge', [-54, -54, 108, 108], () =>
  [disc(0, 8, 54, ink, faded(0.16)), disc(0, 0, 54, white), disc(0, 0, 47, tone.sun.hi)].join(''),
);

/** An exercise book, open at a page of squares; the first square's upper left corner lies at (0, 0). */
export function diaryPage(columns: number, rows: number, cell: number, cover: ToneName) {
  const [width, height] = [columns * cell, rows * cell];
  const { base, lip, hi } = tone[cover];
  // The box leaves 34 at each side and 104 above the squares for cover and coil. `diaryLevel`
  // shifts the picture by the same 34 and 104 to lay the squares under the characters, so these
  // numbers change together.
  return drawing(`find/page ${columns} ${rows} ${cell} ${cover}`, [-34, -104, width + 68, height + 140], () => {
    let squares = '';
    // One line more than there are columns, and below than there are rows, closes the far edges.
    for (let i = 0; i <= columns; i++) squares += `M${i * cell} 0V${height}`;
    for (let i = 0; i <= rows; i++) squares += `M0 ${i * cell}H${width}`;
    // Ten rings share any width evenly: at 656 they stand 65.6 apart, the first half a step in, at
    // 32.8.
    const coil = Array.from({ length: 10 }, (_, i) => {
      const x = ((i + 0.5) * width) / 10;
      return (
        disc(x, -74, 7, lip) +
        line(`M${x} -76v-28`, material.metalLip, 9) +
        line(`M${x - 1} -78v-25`, material.metalHi, 4)
      );
    });
    return [
      rect(-30, -86, width + 60, height + 128, 24, ink, faded(0.18)),
      rect(-30, -96, width + 60, height + 130, 24, lip),
      rect(-30, -96, width + 60, height + 122, 24, base),
      rect(-20, -88, width + 40, height + 108, 16, tone.paper.lip),
      rect(-20, -88, width + 40, height + 102, 16, '#FFFDF5'),
      line(squares, hi, 2.5, faded(0.7)),
      ...coil,
    ].join('');
  });
}

const shadow = (d: string) => at(6, 10, area(d, ink, faded(0.15)));
/**
 * The white layer, 7 lower, shows as the edge of the pages, and the strip at the left as the
 * spine. The field on the cover is `w - 76` wide, so a book has to be wider than that.
 */
const book = (w: number, h: number, { base, lip, hi }: Tones) =>
  [
    rect(-w / 2 + 6, -h / 2 + 12, w, h, 12, ink, faded(0.16)),
    rect(-w / 2, -h / 2 + 7, w, h, 12, white),
    rect(-w / 2, -h / 2, w, h, 12, base),
    rect(-w / 2, -h / 2, 26, h, 10, lip),
    rect(-w / 2 + 50, -h / 2 + 26, w - 76, 34, 8, hi),
  ].join('');
/**
 * The handle is painted before the cup, whose disc of 46 hides its inner end.
 */
const cup = [
  disc(4, 12, 76, ink, faded(0.14)),
  disc(0, 0, 74, white) + disc(0, 0, 60, '#E9E1F5'),
  rect(30, -12, 50, 24, 12, tone.teal.lip) + disc(0, 0, 46, tone.teal.base) + disc(0, 0, 37, '#B9713A'),
  line('M-20-12a24 24 0 0 1 22-12', '#E0A066', 7),
].join('');
/**
 * Sixteen strokes stand 20 apart from -150 to 150; those at -150, -50, 50 and 150 are the long
 * ones.
 */
const ruler = [
  rect(-166, -16, 340, 52, 8, ink, faded(0.15)),
  rect(-170, -26, 340, 52, 8, tone.sun.hi),
  rect(-170, 16, 340, 10, 5, tone.sun.base),
  line(Array.from({ length: 16 }, (_, i) => `M${20 * i - 150}-22v${i % 5 ? 14 : 24}`).join(''), tone.sun.deep, 3.5),
].join('');
/** Its head reaches in over the edge and lights the page. */
const lamp = [
  disc(0, 0, 250, '#FFF3B8', faded(0.3)),
  line('M-110-50L0 0', tone.sky.lip, 30),
  disc(8, 14, 84, ink, faded(0.15)) +
    disc(0, 0, 84, tone.sky.base) +
    disc(-6, -8, 62, tone.sky.hi) +
    disc(0, 0, 20, white),
].join('');
/**
 * The sheet lacks its lower right corner, and the pale triangle beside the cut looks like the
 * corner folded over.
 */
const note = (colour: string) =>
  shadow('M-52-52H52V30L30 52H-52z') +
  area('M-52-52H52V30L30 52H-52z', colour) +
  area('M52 30H30V52z', white, faded(0.6)) +
  line('M-32-22H30M-32 2H14', ink, 5, faded(0.3));

/** The teacher's desk from above, with what lies round the book; on low screens only the edges show. */
export const desk = (width: number, height: number) =>
  picture(`find/desk ${width}×${height}`, width, height, () => {
    const seams = Array.from({ length: 12 }, (_, i) => `M0 ${i * 170 + 40}H${width}`).join('');
    // The remainder scatters the strokes without any dice, so a given size has the same grain each
    // time. Lengths take turns at 70, 110 and 150.
    const grain = Array.from(
      { length: 24 },
      (_, i) => `M${(i * 331) % width} ${i * 85 + 80}h${70 + (i % 3) * 40}`,
    ).join('');
    const pen =
      rect(-120, -4, 240, 26, 12, ink, faded(0.16)) +
      area('M-110-12l-36 12l36 12z', material.metalHi) +
      rect(-114, -13, 234, 26, 10, tone.berry.base) +
      rect(40, -15, 84, 30, 10, tone.berry.lip) +
      line('M-100-5H20', tone.berry.hi, 5);
    const eraser =
      rect(-40, -18, 80, 48, 10, ink, faded(0.16)) +
      rect(-40, -24, 80, 48, 10, white) +
      rect(-12, -25, 54, 50, 5, tone.sky.base);
    const [x, y] = [width / 2, height / 2];
    // The things lie up to 600 above or below the middle. Only beyond 1540, where half the height
    // is more than 770, are they drawn; a lower desk is bare wood.
    const isTall = height > 1540;
    return [
      rect(0, 0, width, height, 0, material.woodHi),
      line(seams, material.wood, 5),
      line(grain, material.wood, 4, faded(0.5)),
      oval(x, y, 520, 640, white, faded(0.14)),
      ...(isTall
        ? [
            at(x - 286, y - 424, lamp, 0.86),
            at(x + 30, y - 420, ruler, 0.86, -4),
            at(x + 296, y - 428, cup, 0.9),
            at(x - 352, y + 600, book(190, 150, tone.grape), 1, 12),
            at(x - 376, y + 566, book(170, 130, tone.orange), 1, -8),
            at(x + 330, y + 596, note(tone.sun.hi), 1, 9),
            at(x + 196, y + 572, pen, 0.8, -14),
            at(x - 196, y + 586, eraser, 1, 14),
          ]
        : []),
    ].join('');
  });

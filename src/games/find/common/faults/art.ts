import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { picture } from '../../../../art/drawing/svg';

/** Round something that was found. */
export const findMark = (size: number) =>
  drawing(`find/mark ${size}`, [-size / 2, -size / 2, size, size], () => {
    const ring = (colour: string, width: number) =>
      disc(0, 0, size / 2, 'none', `stroke="${colour}" stroke-width="${width}"`);
    const tick = disc(0, 0, 19, white) + disc(0, 0, 15, tone.leaf.base) + line('M-7 0l5 6l9-11', white, 4.5);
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
  return drawing(`find/page ${columns} ${rows} ${cell} ${cover}`, [-34, -104, width + 68, height + 140], () => {
    let squares = '';
    for (let i = 0; i <= columns; i++) squares += `M${i * cell} 0V${height}`;
    for (let i = 0; i <= rows; i++) squares += `M0 ${i * cell}H${width}`;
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

/** The teacher's desk from above, with what lies round the book. */
export const desk = (width: number, height: number) =>
  picture(`find/desk ${width}×${height}`, width, height, () => {
    const seams = Array.from({ length: 12 }, (_, i) => `M0 ${i * 170 + 40}H${width}`).join('');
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
    return [
      rect(0, 0, width, height, 0, material.woodHi),
      line(seams, material.wood, 5),
      line(grain, material.wood, 4, faded(0.5)),
      oval(width / 2, height / 2, 520, 640, white, faded(0.14)),
      at(width / 2 + 50, height / 2 + 585, pen, 1, -12),
      at(width / 2 - 150, height / 2 + 570, eraser, 1, 14),
    ].join('');
  });

import { area, at, curve, faded, oval } from '../../../art/drawing/shapes';

// Fruits that the picture set lacks, drawn in its manner and size.

const whole = (...parts: string[]) => `<svg viewBox="0 0 32 32">${parts.join('')}</svg>`;

const slice = (outer: number, inner: number) => {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [r, angle] = [i % 2 ? inner : outer, (Math.PI * (i - 2.5)) / 5];
    return [r * Math.cos(angle), r * Math.sin(angle)] as const;
  });
  return curve(points, true);
};

/** Cut, since that shows its star. */
export const starfruit = whole(
  at(
    16,
    17,
    [
      area(slice(15.2, 8.6), '#B98A0E'),
      area(slice(13.6, 7.9), '#FFC21F'),
      area(slice(11, 6), '#FFE98A'),
      [0, 72, 144, 216, 288].map((angle) => at(0, 0, oval(0, -4.4, 1, 2, '#8A4B12'), 1, angle)).join(''),
    ].join(''),
    1,
    8,
  ),
);

const [rind, shade, tip] = ['#D146B5', '#A92A94', '#A5E34C'];
/** A scale of the rind: x and y of its foot, the way that it points, and its size. */
const scale = (x: number, y: number, angle: number, size: number, colour: string) =>
  at(
    x,
    y,
    area('M0 3Q-7 0 0-8.4Q7 0 0 3Z', colour) + area('M-2.3-4.8Q-1.3-6.9 0-8.4Q1.3-6.9 2.3-4.8Q0-2.8-2.3-4.8Z', tip),
    size,
    angle,
  );

export const dragonFruit = whole(
  scale(12, 10, -30, 1.05, shade),
  scale(20, 10, 30, 1.05, shade),
  scale(16, 9.4, 0, 1.1, shade),
  scale(8.4, 17, -48, 0.9, shade),
  scale(23.6, 17, 48, 0.9, shade),
  scale(8.8, 24, -62, 0.8, shade),
  scale(23.2, 24, 62, 0.8, shade),
  oval(16, 19.4, 10, 11, rind),
  scale(16, 19.6, 0, 0.85, shade),
  scale(11, 25.4, -14, 0.7, shade),
  scale(21, 25.4, 14, 0.7, shade),
  oval(11.2, 14.6, 1.6, 2.6, '#F08FDC', faded(0.9)),
);

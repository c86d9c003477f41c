import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, drawing, faded, light, line, lit, num, oval, rect } from '../drawing/shapes';

const tyre = '#2F2B45';
const pane = '#BFE9FF';

/** A car from above, driving to the right; games turn it. */
export function topCar(name: ToneName = 'berry', length = 170, width = 86): Picture {
  const t = tone[name];
  return drawing(`car ${name} ${length}×${width}`, [0, 0, length, width], () => {
    const [l, w] = [length, width];
    const wheels = [0.13 * l, 0.68 * l].map((x) => rect(x, 0, 0.17 * l, w, 8, tyre)).join('');
    const cabin = 0.5 * l;
    const x = 0.24 * l;
    return [
      light(t),
      rect(4, 12, l - 6, w - 8, 0.34 * w, ink, faded(0.2)),
      wheels,
      rect(0, 5, l, w - 10, 0.34 * w, t.lip),
      rect(0, 5, l, w - 15, 0.32 * w, lit(t)),
      rect(l - 12, 14, 10, 16, 5, tone.sun.hi),
      rect(l - 12, w - 32, 10, 16, 5, tone.sun.hi),
      rect(2, 16, 7, 13, 3.5, tone.berry.lip),
      rect(2, w - 32, 7, 13, 3.5, tone.berry.lip),
      rect(x, 13, cabin, w - 31, 0.24 * w, pane),
      rect(x + 0.17 * cabin, 13, 0.56 * cabin, w - 31, 9, t.base),
      rect(x + 0.17 * cabin, 16, 0.56 * cabin, 6, 3, t.hi),
    ].join('');
  });
}

/** A bus from above, driving to the right; seats and roof are its game's business when `open`. */
export function topBus(name: ToneName = 'sun', length = 300, width = 104, open = false): Picture {
  const t = tone[name];
  return drawing(`bus ${name} ${length}×${width} ${open}`, [0, 0, length, width], () => {
    const [l, w] = [length, width];
    const parts = [
      light(t),
      rect(4, 12, l - 6, w - 8, 24, ink, faded(0.2)),
      rect(0.14 * l, 0, 36, w, 8, tyre),
      rect(0.74 * l, 0, 36, w, 8, tyre),
      rect(0, 5, l, w - 10, 24, t.lip),
      rect(0, 5, l, w - 16, 22, lit(t)),
      rect(l - 24, 16, 13, w - 38, 6, pane),
    ];
    if (open) parts.push(rect(14, 17, l - 48, w - 40, 14, t.deep, faded(0.55)));
    else {
      for (let x = 40; x < l - 80; x += 84)
        parts.push(rect(x, 27, 52, w - 60, 12, t.lip, faded(0.4)), rect(x, 31, 52, w - 60, 12, t.hi));
    }
    return parts.join('');
  });
}

/** A ship from above, bow to the right, with an arrow on its deck. */
export function topShip(name: ToneName = 'sky', length = 190, width = 84): Picture {
  const t = tone[name];
  return drawing(`ship ${name} ${length}×${width}`, [0, 0, length, width], () => {
    const [l, w, m] = [length, width, width / 2];
    const hull = (i: number) =>
      `M${i + 10} ${i}H${num(0.6 * l)}Q${num(0.86 * l)} ${i} ${l - i} ${m}Q${num(0.86 * l)} ${w - i} ${num(0.6 * l)} ${w - i}H${i + 10}a10 10 0 0 1-10-10V${i + 10}a10 10 0 0 1 10-10z`;
    const a = 0.3 * l;
    return [
      at(0, 8, area(hull(0), ink), 1, 0, faded(0.18)),
      area(hull(0), t.lip),
      area(hull(4), t.base),
      area(hull(12), material.woodHi),
      area(hull(16), material.wood),
      line(
        `M${num(a)} ${m}h${num(0.3 * l)}M${num(0.48 * l)} ${m - 15}l${num(0.12 * l)} 15l${num(-0.12 * l)} 15`,
        white,
        9,
      ),
    ].join('');
  });
}

/** A traffic cone from the front. */
export function cone(size = 84): Picture {
  return drawing(`cone ${size}`, [0, 0, size, size], () =>
    at(
      0,
      0,
      [
        oval(42, 78, 42, 7, ink, faded(0.18)),
        rect(4, 66, 76, 14, 7, tone.orange.lip),
        area('M33 6a9 7 0 0 1 18 0L66 68H18z', tone.orange.base),
        area('M29 24H55L58.5 38H25.500zM22 50H62L65 62H19z', white),
        area('M33 6a9 7 0 0 1 9-6L34 68H18z', white, faded(0.25)),
      ].join(''),
      size / 84,
    ),
  );
}

/** A piece of road for streets from above; lanes run to the right. */
export function road(length: number, width = 120): Picture {
  return drawing(
    `road ${length}×${width}`,
    [0, 0, length, width],
    () =>
      [
        rect(0, 0, length, width, 0, '#F4F7FD'),
        rect(0, 8, length, width - 16, 0, '#7F86A8'),
        line(`M20 ${width / 2}H${length}`, white, 8, 'stroke-dasharray="36 30" opacity=".85"'),
      ].join(''),
    0,
  );
}

import { ink, material, type ToneName, tone, white } from '../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, fall, line, num, oval, rays, rect } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import { mix } from '../../art/figures/build/colour';
import { isHidden } from '../../art/scenery/behind';
import { cloudMarkup } from '../../art/things/nature';
import type { Picture } from '../../engine';

/** Half the screen's width and height. Layers draw around its middle, y down. */
interface View {
  w: number;
  h: number;
  /** Half of what a row of guests takes of the near floor. */
  guests?: number;
}
export type Layer = (view: View) => string;
export type Place = (width: number, height: number, guests?: number) => Picture;

/** A background of layers, far to near. */
export const place =
  (name: string, ...layers: Layer[]): Place =>
  (width, height, guests = 0) =>
    drawing(
      `place ${name} ${width}×${height}${guests && ` ${guests}`}`,
      [-width / 2, -height / 2, width, height],
      () => layers.map((layer) => layer({ w: width / 2, h: height / 2, guests })).join(''),
      0,
    );

/** Something every `pitch` from beyond one edge to beyond the other, one of them in the middle. */
export function across(reach: number, pitch: number, draw: (at: number, i: number) => string): string {
  const count = Math.ceil(reach / pitch) + 1;
  return Array.from({ length: 2 * count + 1 }, (_, i) => draw((i - count) * pitch, i - count + 120)).join('');
}
const band = ({ w }: View, y: number, height: number, fill: string, more = '') =>
  rect(-w, y, 2 * w, height, 0, fill, more);

/** Where the audience's floor begins, and where what hangs from above ends. */
const floorY = 470;
const roofY = -500;
/** Half the height of the shortest screen, and how far the display reaches down on any. */
const [shortest, underDisplay] = [667, 136];

export const sky =
  (...colours: string[]): Layer =>
  (v) =>
    fall('sky', ...colours) + band(v, -v.h, 2 * v.h, 'url(#sky)');

export const stripes =
  (colour: string, opacity: number, pitch = 120): Layer =>
  ({ w, h }) =>
    across(w, pitch, (x) => rect(x - pitch / 4, -h, pitch / 2, 2 * h, 0, colour, faded(opacity)));

export const bricks =
  (opacity: number, width = 150, height = 70): Layer =>
  ({ w, h }) =>
    `<g ${faded(opacity)}>${across(h, height, (y, row) =>
      across(w, width, (x) => rect(x + (row % 2) * (width / 2), y, width - 9, height - 9, 10, white)),
    )}</g>`;

export const beams =
  (y: number, opacity: number): Layer =>
  () =>
    at(0, y, area(rays(14, 2000, 5.5), white), 1, 0, faded(opacity));

/** Stars at night, bubbles under water. */
export const specks =
  (size: number, opacity: number): Layer =>
  ({ w, h }) => {
    const random = chance(size);
    const speck = () =>
      disc(w * (2 * random() - 1), h * (1.6 * random() - 1), size * (0.5 + random()), white, faded(opacity));
    return Array.from({ length: 36 }, speck).join('');
  };

export const clouds: Layer = () =>
  [
    [-270, -380, 0.9],
    [250, -250, 1.1],
    [-180, -40, 0.7],
    [300, 90, 0.6],
  ]
    .map(([x, y, scale]) =>
      isHidden(x, y, 190 * scale, 90 * scale) ? '' : at(x, y, cloudMarkup, scale, 0, faded(0.6)),
    )
    .join('');

export const skyline =
  (wall: string, windows: string, y = floorY): Layer =>
  ({ w, h }) =>
    across(w, 132, (x, i) => {
      const height = 250 + 70 * ((i * 3) % 5);
      // Of a house whose upper end lies behind a board one sees scraps: it melts into a plain wall with its neighbours.
      if (isHidden(x, Math.max(y - height, underDisplay - h) + 60, 124, 120))
        return rect(x - 67, y - 250, 134, 270, 0, wall);
      let all = rect(x - 62, y - height, 124, height + 20, 12, wall);
      for (let row = 0; 64 * row + 90 < height; row++)
        for (const side of [0, 1]) {
          const [left, top] = [x - 40 + 50 * side, y - height + 28 + 64 * row];
          // Of windows already a quarter that is missing shows.
          if ((row + side + i) % 3 && !isHidden(left + 15, top + 18, 50, 56))
            all += rect(left, top, 30, 36, 7, windows, faded(0.8));
        }
      return all;
    });

export const hills =
  (y: number, colour: string, pitch = 420): Layer =>
  (v) =>
    across(v.w, pitch, (x, i) => oval(x + y / 3, y + 130, 0.72 * pitch, 130 + 40 * (i % 2), colour)) +
    band(v, y + 120, v.h, colour);

export const fence =
  (y: number): Layer =>
  (v) =>
    band(v, y - 70, 16, '#F3E6CF') +
    band(v, y - 34, 16, '#F3E6CF') +
    across(v.w, 74, (x) => rect(x - 15, y - 98, 30, 104, 14, '#FFFAF0'));

export const floor =
  (colour: string, edge: string, y = floorY): Layer =>
  (v) =>
    band(v, y, 2 * v.h, colour) + band(v, y, 14, edge) + band(v, y + 14, 10, ink, faded(0.08));

export const planks: Layer = (v) =>
  floor(material.wood, material.woodHi)(v) +
  [70, 150, 240, 340]
    .map((dy, row) => {
      const joints = across(v.w, 300, (x) => `M${x + 110 * row} ${floorY + dy}v${80 + 10 * row}`);
      return line(`M${-v.w} ${floorY + dy}H${v.w}${joints}`, material.woodGrain, 5, faded(0.7));
    })
    .join('');

export const chequers =
  (colour: string): Layer =>
  (v) =>
    floor('#FFF8EC', white)(v) +
    [0, 1, 2, 3, 4, 5, 6]
      .map((row) => across(v.w, 200, (x) => rect(x + 100 * (row % 2), floorY + 24 + 60 * row, 100, 60, 0, colour)))
      .join('');

export const awning =
  (colour: ToneName): Layer =>
  ({ w, h }) => {
    const strip = (x: number, drop: number, fill: string) => rect(x - 47, -h - 60, 94, h + 60 + roofY + drop, 47, fill);
    return (
      `<g ${faded(0.13)}>${across(w, 94, (x) => strip(x, 16, ink))}</g>` +
      across(w, 94, (x, i) => strip(x, 0, i % 2 ? '#FFF8EC' : tone[colour].base))
    );
  };

/** A line that sags across the screen, with things on it; higher where a board would hide them and the screen is tall. */
const garland =
  (cord: string, pitch: number, thing: (i: number) => string): Layer =>
  ({ w, h }) => {
    const lowest = roofY - 30;
    const rise = h > shortest && isHidden(0, lowest + 12, 60, 24) ? Math.min(110, h - shortest) : 0;
    const yAt = (x: number) => lowest - rise - 40 * (x / 375) ** 2;
    const way = across(w, 25, (x) => `L${x} ${num(yAt(x))}`).replace('L', 'M');
    return line(way, cord, 5) + across(w, pitch, (x, i) => at(x, yAt(x), thing(i)));
  };

const festive = ['berry', 'sun', 'sky', 'leaf', 'pink'] as const;
export const bunting = garland(white, 76, (i) => area('M-30 0H30L0 54z', tone[festive[i % 5]].base));
export const lanterns = garland(tone.sun.lip, 112, (i) => {
  const { hi, base } = tone[i % 2 ? 'orange' : 'berry'];
  return [
    disc(0, 28, 46, tone.sun.hi, faded(0.18)),
    rect(-12, 0, 24, 58, 4, tone.sun.base),
    oval(0, 29, 31, 24, base),
    oval(0, 29, 14, 24, hi, faded(0.6)),
  ].join('');
});

/** A roof of leaves, or of rock. */
export const canopy =
  (far: string, near: string, fruit?: string): Layer =>
  (v) =>
    across(v.w, 110, (x, i) => disc(x + 50, roofY - 56 + 14 * (i % 2), 76, far)) +
    band(v, -v.h, v.h + roofY - 90, near) +
    across(v.w, 124, (x, i) => disc(x, roofY - 96 + 18 * (i % 2), 78, near)) +
    across(v.w, 124, (x, i) => {
      const [left, top] = [x + 20, roofY - 56 - 100 * (i % 2)];
      return fruit && !isHidden(left, top, 52) ? placed(fruit, left, top, 52) : '';
    });

export const curtains =
  (colour: ToneName): Layer =>
  ({ w, h }) => {
    const { base, lip } = tone[colour];
    const side =
      area(`M-250 ${-h}Q-270-330-366-120Q-330 200-346 ${floorY + 30}H${-w - 10}V${-h}z`, lip) +
      rect(-w, -134, w - 354, 24, 10, tone.sun.base);
    const swags = (dy: number, fill: string) => across(w, 190, (x) => oval(x, roofY - 84 + dy, 112, 78, fill));
    return [
      side,
      `<g transform="scale(-1 1)">${side}</g>`,
      swags(10, tone.sun.base),
      swags(0, base),
      band({ w, h }, -h, h + roofY - 80, base),
      across(w, 190, (x) => line(`M${x - 70} ${roofY - 70}q70 56 140 0`, mix(base, lip, 0.6), 7)),
    ].join('');
  };

/** Half the height of a tall phone's screen, and what the keys take of it. */
const [tall, keys] = [812, 139];

/**
 * Pictures of the set that stand about: x, y of the middle, and size. A lower screen leaves out what its edge would cut,
 * and what stands above the keys of a tall one but would be half behind them here; so does one full of guests.
 */
export const props =
  (...things: (readonly [raw: string, x: number, y: number, size: number])[]): Layer =>
  ({ w, h, guests = 0 }) =>
    things
      .filter(([, x, y, size]) => {
        if (isHidden(x, y, size)) return false;
        if (y >= floorY && Math.abs(x) - 0.42 * size < guests) return false;
        const [far, foot] = [Math.abs(x) + 0.42 * size, y + 0.42 * size];
        return foot <= (far > w - 135 && foot <= tall - keys ? h - keys : h);
      })
      .map(([raw, x, y, size]) => placed(raw, x, y, size))
      .join('');

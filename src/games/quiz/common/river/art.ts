/*
 * Draws the river scene as SVG: water, ripples, boat, food, signs and the landing with its path.
 * Pictures that depend on the country take a `Ground` and look up their colours in the one table
 * `waters`, so river, ripples and lane match. `shores` and `ripplePeriod` are exported because the
 * level places its parts and moves the ripples by the same numbers. Inside a drawing y grows
 * downwards and later strings cover earlier ones, whereas the level's board counts y upwards.
 */
import sparkles from '~icons/fluent-emoji-flat/sparkles?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, at, chance, curve, disc, drawing, faded, fall, line, oval, rect } from '../../../../art/drawing/shapes';
import { emoji, placed } from '../../../../art/drawing/svg';
import type { Ground } from '../country/land';

/** The water lies between these heights of the board. */
export const shores = [-258, 128] as const;

/**
 * The first two colours make the gradient of the water, the gleam lights its edges and the
 * ripples, and the sand serves both the banks and the lane to the house.
 */
const waters: Record<Ground, readonly [top: string, bottom: string, gleam: string, sand: string]> = {
  meadow: ['#6BD3F8', '#3FB4E8', '#C6F0FF', '#FFE7AE'],
  autumn: ['#7CC4F2', '#4C9BDD', '#C8E8FF', '#D9965A'],
  beach: ['#6FE2D8', '#2CBFC0', '#C9FAF0', '#FFF8E2'],
  snow: ['#7FBCF0', '#4E8EDB', '#D6ECFF', white],
  dusk: ['#4A63C8', '#34449F', '#8FA0F0', '#C4B6F5'],
};

const riverWidth = 1300;

export const riverPicture = (ground: Ground) => {
  const height = shores[1] - shores[0];
  return drawing(
    `quiz river ${ground}`,
    [0, 0, riverWidth, height],
    () => {
      const [top, bottom, gleam, sand] = waters[ground];
      const random = chance(5);
      // Eleven points 130 apart span the 1300 of `riverWidth`, alternately above and below `y`.
      // The 0.4 keeps a bend of 3.2 units even where random() gives 0.
      const edge = (y: number) =>
        curve(Array.from({ length: 11 }, (_, i) => [i * 130, y + (i % 2 ? 8 : -8) * (0.4 + random())] as const));
      // Both edges are reused below for several strokes, so the bands along a bank stay parallel.
      const [far, near] = [edge(0), edge(height)];
      // Ice on snow, a water lily elsewhere. The floe's darker outline lies a little lower than
      // the white one and shows as its rim.
      const pad = (x: number, y: number) =>
        ground === 'snow'
          ? at(
              x,
              y,
              area('M-34 4L-20-12H22L36 2 18 16H-16z', material.iceLip) +
                area('M-34 0L-20-16H22L36-2 18 10H-16z', white),
            )
          : at(
              x,
              y,
              area('M0 0L28-8A30 17 0 1 0 29 5z', tone.leaf.base) +
                disc(-8, -6, 8, tone.pink.hi) +
                disc(-8, -6, 3, tone.sun.base),
            );
      // The strokes overlap on purpose. At the far bank the sand reaches about 11 below the edge,
      // soil shows down to 23 and gleam to 33; with the sand drawn first, the soil would cover
      // part of it.
      return [
        fall('water', top, bottom),
        rect(0, 0, riverWidth, height, 0, 'url(#water)'),
        at(0, 26, line(far, gleam, 14, faded(0.6))),
        at(0, 10, line(far, material.soil, 26)),
        at(0, -4, line(far, sand, 30)),
        at(0, -16, line(near, gleam, 14, faded(0.6))),
        at(0, 4, line(near, sand, 32)),
        pad(322, 215),
        pad(1005, 150),
        pad(965, 105),
      ].join('');
    },
    40,
  );
};

/** Repeats after this many units, so that it can drift on for ever. */
export const ripplePeriod = 300;
export const ripplePicture = (ground: Ground) =>
  drawing(
    `quiz ripples ${ground}`,
    [0, 0, riverWidth + ripplePeriod, 270],
    () =>
      Array.from({ length: 30 }, (_, i) => {
        // Marks in a row stand one period apart, and each of the five rows has its own offset.
        // Number 7 is the second mark of the second row: 300 + 190 = 490.
        const x = (i % 6) * ripplePeriod + [20, 190, 90, 240, 130][Math.floor(i / 6)];
        return line(`M${x} ${10 + 60 * Math.floor(i / 6)}q12 10 24 0t24 0`, waters[ground][2], 5, faded(0.7));
      }).join(''),
    0,
  );

/** A rowing boat: what lies behind its passengers, or the side that hides their feet. */
export const hullPicture = (width: number, part: 'back' | 'front') =>
  drawing(
    `quiz hull ${width} ${part}`,
    [-width / 2, -70, width, 140],
    () => {
      const r = width / 2;
      if (part === 'back')
        return [
          oval(0, 46, r + 8, 22, white, faded(0.45)),
          area(
            `M${-r} -34Q0-66 ${r} -34Q0 40 ${-r} -34z`,
            tone.cocoa.lip,
            `stroke="${material.woodHi}" stroke-width="10" stroke-linejoin="round"`,
          ),
        ].join('');
      // `T` mirrors the control point of the first half, so the rim dips evenly from -34 at both
      // ends to -8 in the middle. The back part ends at the same two points.
      const rim = `M${-r} -34Q${-r + 30} -8 0-8T${r} -34`;
      // The flat bottom runs from r - 80 to 80 - r, so the width has to exceed 160. The rim comes
      // last, to cover the upper edge of the side.
      return [
        area(`${rim}Q${r - 14} 54 ${r - 80} 54H${80 - r}Q${14 - r} 54 ${-r} -34z`, tone.cocoa.base),
        line(`M${22 - r} 12Q0 36 ${r - 22} 12`, tone.cocoa.lip, 4),
        line(`M${52 - r} 44Q0 58 ${r - 52} 44`, tone.cocoa.lip, 12),
        line(rim, material.woodHi, 14),
      ].join('');
    },
    24,
  );

/** One on the boat's side for each seat. */
export const seatRing = drawing(
  'quiz seat',
  [-22, -22, 44, 44],
  () =>
    disc(0, 0, 15, 'none', `stroke="${white}" stroke-width="11"`) +
    disc(0, 0, 15, 'none', `stroke="${tone.berry.base}" stroke-width="11" stroke-dasharray="11.8"`),
);

/**
 * The food stands on y 0, the lower edge of the box. With a basket it is drawn first, so that the
 * basket hides its lower part.
 */
export const foodPicture = (name: string, raw: string, inBasket: boolean) =>
  drawing(`quiz food ${name} ${inBasket}`, [-50, -110, 100, 110], () =>
    inBasket
      ? placed(raw, 0, -70, 84) +
        area('M-46-44H46L36 0H-36z', material.rope) +
        rect(-50, -50, 100, 14, 7, material.ropeLip)
      : oval(0, -4, 42, 10, ink, faded(0.18)) + placed(raw, 0, -52, 100),
  );

export const alarmPicture = drawing(
  'quiz alarm',
  [-30, -30, 60, 60],
  () => disc(0, 0, 30, white) + disc(0, 0, 25, tone.berry.base) + line('M0-13V3', white, 8) + disc(0, 14, 4.5, white),
);

export const magicPicture = emoji('quiz magic', sparkles, 64);

/** The way from the landing place up to the house, with the landing's planks. Its foot lies in the water. */
export const lanePicture = (ground: Ground) =>
  drawing(`quiz lane ${ground}`, [-110, -300, 300, 300], () =>
    [
      line('M0-60C0-170 135-150 135-262', waters[ground][3], 62, faded(0.75)),
      [-74, 62].map((x) => rect(x, -24, 12, 26, 4, tone.cocoa.lip)).join(''),
      rect(-84, -74, 168, 62, 8, material.woodLip),
      [0, 1, 2, 3, 4].map((i) => rect(-82 + 33 * i, -78, 31, 58, 5, i % 2 ? material.wood : material.woodHi)).join(''),
    ].join(''),
  );

export const flagPicture = drawing(
  'quiz flag',
  [-10, -110, 80, 110],
  () =>
    oval(0, 0, 22, 7, ink, faded(0.18)) +
    area('M0-104Q34-112 66-84Q34-70 0-62z', tone.berry.base) +
    line('M0 0V-106', material.woodLip, 8),
);

import type { Picture } from '../../engine/picture';
import { ink, material, type ToneName, tone, white } from '../drawing/palette';
import { area, at, clipped, drawing, faded, line, num, oval, polygon, rect } from '../drawing/shapes';

type Corner = readonly [x: number, y: number];

/** A vessel is the same left and right of x = 0: half its width at the mouth and further down, and its bottom's corners. */
interface Vessel {
  /** Half the width at depths below the mouth. */
  sides: readonly (readonly [y: number, half: number])[];
  height: number;
  corner: number;
}

export const vessels = {
  tube: { sides: [[0, 40]], height: 276, corner: 40 },
  bottle: {
    sides: [
      [0, 20],
      [44, 20],
      [60, 23],
      [82, 38],
      [104, 48],
    ],
    height: 262,
    corner: 22,
  },
  jar: {
    sides: [
      [0, 42],
      [14, 42],
      [30, 54],
    ],
    height: 196,
    corner: 24,
  },
  glass: {
    sides: [
      [0, 50],
      [170, 41],
    ],
    height: 196,
    corner: 20,
  },
  cup: {
    sides: [
      [0, 60],
      [100, 48],
    ],
    height: 140,
    corner: 30,
  },
  tank: { sides: [[0, 110]], height: 200, corner: 34 },
  drum: { sides: [[0, 48]], height: 216, corner: 10 },
} satisfies Record<string, Vessel>;

export type VesselShape = keyof typeof vessels;

/**
 * The inner outline of a vessel, mouth at y = 0, from the upper left corner down and up again on the right.
 * Liquid is drawn in play: level layers inside this outline, turned with the vessel, each with a 9-high light top.
 */
export function vesselOutline(shape: VesselShape): Corner[] {
  const { sides, height, corner }: Vessel = vessels[shape];
  const half = sides[sides.length - 1][1];
  const right: Corner[] = sides.map(([y, x]) => [x, y]);
  for (let i = 0; i <= 10; i++) {
    const a = (i * Math.PI) / 20;
    right.push([num(half - corner + corner * Math.cos(a)), num(height - corner + corner * Math.sin(a))]);
  }
  return [...right.map(([x, y]): Corner => [-x, y]), ...right.reverse()];
}

const box = (shape: VesselShape): readonly [number, number, number, number] => {
  const widest = Math.max(...vessels[shape].sides.map(([, half]) => half)) + 14;
  return [-widest, -16, 2 * widest, vessels[shape].height + 22];
};

/** What lies behind the liquid: shadow on the shelf and the glass's pale inside. The mouth is 16 below the box's top. */
export function vesselBack(shape: VesselShape = 'tube', shadow = true): Picture {
  return drawing(`vessel back ${shape} ${shadow}`, box(shape), () => {
    const { height } = vessels[shape];
    const half = 0.5 * box(shape)[2] - 8;
    return (
      (shadow ? oval(0, height + 5, half, 9, ink, faded(0.2)) : '') +
      area(polygon(vesselOutline(shape)), white, faded(0.6))
    );
  });
}

/** What lies before the liquid: wall, glint and rim. */
export function vesselFront(shape: VesselShape = 'tube'): Picture {
  return drawing(`vessel front ${shape}`, box(shape), () => {
    const { sides, height }: Vessel = vessels[shape];
    const mouth = sides[0][1] + 14;
    const half = Math.min(sides[sides.length - 1][1], sides[0][1] + 14);
    const x = 16 - half;
    const from = sides.length > 2 ? sides[sides.length - 1][0] + 14 : 40;
    return [
      area(polygon(vesselOutline(shape)), 'none', `stroke="${white}" stroke-width="9" stroke-linejoin="round"`),
      line(`M${x} ${from}V${height - 70}M${x} ${height - 46}v.1`, white, 9, faded(0.55)),
      rect(-mouth, -14, 2 * mouth, 26, 13, material.glassLip),
      rect(-mouth, -16, 2 * mouth, 20, 10, white),
    ].join('');
  });
}

/** A vessel with liquid that stays as it is, for icons and shop windows: layers from the bottom up, each a share of 1. */
export function fullVessel(shape: VesselShape, layers: readonly (readonly [ToneName, number])[]): Picture {
  return drawing(`vessel ${shape} ${layers.join(' ')}`, box(shape), () => {
    const { height } = vessels[shape];
    const [left, , width] = box(shape);
    let y = height;
    const liquid = layers.map(([name, share]) => {
      const h = share * (height - 14);
      y -= h;
      return rect(left, y, width, h + 1, 0, tone[name].base) + rect(left, y, width, 9, 0, tone[name].hi);
    });
    return (
      unboxed(vesselBack(shape)) +
      clipped('inside', area(polygon(vesselOutline(shape)), white), liquid.join('')) +
      unboxed(vesselFront(shape))
    );
  });
}

/** The drawing of another picture of this file, in its own coordinates. */
function unboxed(picture: Picture): string {
  const svg = picture.svg();
  const inner = svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));
  const [, x, y] = /^<g transform="translate\(([-\d.]+) ([-\d.]+)\)/.exec(inner) ?? ['', '0', '0'];
  return at(-Number(x), -Number(y), inner);
}

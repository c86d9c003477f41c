import type { Picture } from '../../engine/picture';
import { ink, material, white } from '../drawing/palette';
import { area, at, chance, clipped, drawing, faded, line, num, oval, polygon, rect } from '../drawing/shapes';
import { mix } from '../figures/build/colour';

type Corner = readonly [x: number, y: number];

/**
 * Colours of a ground: what is dug or cut in play is drawn from these as a mesh. Light edge, body, the darker layer
 * below it, thickness; `top` is what grows or lies on upper edges, with its own light edge.
 */
export interface GroundLook {
  hi: string;
  base: string;
  low: string;
  lip: string;
  top?: readonly [edge: string, base: string];
}

export const grounds = {
  soil: {
    hi: material.soilHi,
    base: material.soil,
    low: material.soilLow,
    lip: material.soilLip,
    top: [material.grassHi, material.grass],
  },
  stone: { hi: '#D5DAE6', base: '#AEB6CA', low: '#939CB5', lip: '#6C7592' },
  sand: { hi: '#FFEBB0', base: '#F6D084', low: '#E7B764', lip: '#B98340' },
  snow: { hi: '#F2FBFF', base: '#C5DDF2', low: '#A9C8E6', lip: '#7C9EC6', top: ['#FFFFFF', '#EAF5FF'] },
  ice: { hi: material.iceHi, base: material.ice, low: '#9ADBFB', lip: material.iceLip },
  wood: { hi: material.woodHi, base: material.wood, low: material.woodGrain, lip: material.woodLip },
  cake: { hi: '#FFE7BC', base: '#F5C886', low: '#E5A65F', lip: '#B4713A', top: ['#FFF3F8', '#FFB9D6'] },
} satisfies Record<string, GroundLook>;

export type GroundKind = keyof typeof grounds;

/** Scallops hanging over an upper edge of `length`; the edge itself runs through y = 0, 24 below the top. */
function fringe(length: number, [edge, base]: readonly [string, string]): string {
  const steps = Math.max(2, 2 * Math.round(length / 80));
  const w = (length + 16) / steps;
  const r = num(w / 2);
  let d = `M-8-12a12 12 0 0 1 12-12H${num(length - 4)}a12 12 0 0 1 12 12V8`;
  for (let i = 0; i < steps; i++) d += `a${r} ${i % 2 ? 12 : 18} 0 0 1 ${-num(w)} 0`;
  d += 'z';
  return at(0, 7, area(d, ink), 1, 0, faded(0.14)) + area(d, base) + line(`M4-16H${num(length - 4)}`, edge, 8);
}

/** Grass (or snow, icing) to lay over an upper edge; its box is `length` × 50 and the edge runs 24 below its top. */
export function grassTop(length: number, kind: 'soil' | 'snow' | 'cake' = 'soil'): Picture {
  return drawing(`fringe ${length} ${kind}`, [0, -24, length, 50], () => fringe(length, grounds[kind].top));
}

/** A pebble in the earth. */
export const pebble = (x: number, y: number, r: number, { low, hi }: GroundLook) =>
  oval(x, y, r, 0.7 * r, low) +
  line(
    `M${num(x - r / 2)} ${num(y - 0.28 * r)}q${num(0.4 * r)} ${num(-0.22 * r)} ${num(0.8 * r)} ${num(-0.04 * r)}`,
    hi,
    4,
  );

/** Whether a drawn outline holds a point. */
export function inside(points: readonly Corner[], x: number, y: number): boolean {
  let odd = false;
  for (let i = 0, j = points.length - 1; i < points.length; j = i++) {
    const [[ax, ay], [bx, by]] = [points[i], points[j]];
    if (ay > y !== by > y && x < ax + ((y - ay) * (bx - ax)) / (by - ay)) odd = !odd;
  }
  return odd;
}

/**
 * A piece of ground that keeps its shape: any outline, clockwise (y down), with grass, snow or icing on its upper
 * edges. The picture's box is the outline's box. What is cut in play is a mesh in the colours of `grounds`.
 */
export function ground(outline: readonly Corner[], kind: GroundKind = 'soil'): Picture {
  const xs = outline.map(([x]) => x);
  const ys = outline.map(([, y]) => y);
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  const [width, height] = [Math.max(...xs) - left, Math.max(...ys) - top];
  const look: GroundLook = grounds[kind];
  return drawing(
    `ground ${kind} ${outline.join(' ')}`,
    [left, top, width, height],
    () => {
      const d = polygon(outline);
      const round = 'stroke-width="4" stroke-linejoin="round"';
      const random = chance(Math.round(width + height));
      const parts = [
        at(0, 12, area(d, look.lip, `stroke="${look.lip}" ${round}`)),
        area(d, look.base, `stroke="${look.base}" ${round}`),
      ];
      const inner: string[] = [];
      const low = top + 0.62 * height;
      if (kind === 'ice') {
        for (let x = left + 20; x < left + width; x += 120) {
          inner.push(
            line(
              `M${x} ${top + height - 16}l${num(0.55 * height)} ${num(-0.8 * height)}M${x + 34} ${top + height - 12}l${num(0.3 * height)} ${num(-0.45 * height)}`,
              look.hi,
              12,
            ),
          );
        }
      } else if (height > 90 && kind !== 'wood') {
        let wave = `M${left - 10} ${num(low)}q20-16 40 0`;
        for (let x = 0; x < width + 40; x += 40) wave += 't40 0';
        const layer = (fill: string) => area(`${wave}V${top + height + 10}H${left - 10}z`, fill);
        inner.push(layer(look.low));
        // Where much of it is seen, it lies in more layers.
        for (const deep of [0.34, 0.68])
          if (height > 460)
            inner.push(at(30 * deep, deep * (top + height - low), layer(mix(look.low, look.lip, 0.55 * deep))));
      }
      if (kind === 'wood') {
        for (let y = top + 34; y < top + height; y += 30) {
          for (let x = left + 20 + 60 * random(); x < left + width - 70; x += 150 + 60 * random())
            inner.push(line(`M${num(x)} ${y}h${num(60 + 50 * random())}`, look.low, 6));
        }
      } else if (kind !== 'ice') {
        for (let y = top + 62; y < top + height - 16; y += 84) {
          for (let x = left + 44; x < left + width - 24; x += 150) {
            const [px, py, r] = [x + 90 * random(), y + 44 * random(), 10 + 14 * random()];
            if (inside(outline, px - r, py) && inside(outline, px + r, py)) {
              inner.push(pebble(px, py, r, py > low && height > 90 ? { ...look, low: look.lip, hi: look.base } : look));
            }
          }
        }
      }
      parts.push(clipped('body', area(d, white), inner.join('')));
      outline.forEach(([ax, ay], i) => {
        const [bx, by] = outline[(i + 1) % outline.length];
        const length = Math.hypot(bx - ax, by - ay);
        if (bx - ax < 0.8 * length || length < 30) return;
        const angle = (Math.atan2(by - ay, bx - ax) * 180) / Math.PI;
        const edge = look.top ? fringe(length, look.top) : rect(2, 0, length - 4, 8, 4, look.hi);
        parts.push(at(ax, ay, edge, 1, angle));
      });
      return parts.join('');
    },
    32,
  );
}

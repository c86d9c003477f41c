import type { Picture } from '../../engine/picture';
import { seeded } from '../../engine/random';
import { ink, type Tones, tone, white } from './palette';
import { faceGradient, picture } from './svg';

/** Numbers in SVG texts: two decimals are sharper than any screen. */
export const num = (x: number) => Math.round(x * 100) / 100;

export const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, more = '') =>
  `<rect x="${num(x)}" y="${num(y)}" width="${num(w)}" height="${num(h)}" rx="${num(Math.min(r, w / 2, h / 2))}" fill="${fill}" ${more}/>`;

export const disc = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${num(x)}" cy="${num(y)}" r="${num(r)}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${num(x)}" cy="${num(y)}" rx="${num(rx)}" ry="${num(ry)}" fill="${fill}" ${more}/>`;

export const area = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** A line with round ends and corners. */
export const line = (d: string, stroke: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${num(width)}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/** Moves, turns and scales what is drawn around (0, 0). */
export const at = (x: number, y: number, inner: string, scale = 1, angle = 0, more = '') =>
  `<g transform="translate(${num(x)} ${num(y)})${angle ? ` rotate(${num(angle)})` : ''}${scale === 1 ? '' : ` scale(${num(scale)})`}" ${more}>${inner}</g>`;

export const faded = (opacity: number) => `opacity="${opacity}"`;

/** The soft shadow of the style: the same shape in ink, never blurred. */
export const shade = (opacity = 0.18) => `fill="${ink}" opacity="${opacity}"`;

const faceId = ({ hi, base }: Tones) => `f${hi.slice(1)}${base.slice(1)}`;

/** The gradient of a lit face, to write once before the shapes that use `lit`. */
export const light = (t: Tones) =>
  t === tone.paper ? faceGradient(faceId(t), t, 0, 0.8) : faceGradient(faceId(t), t, 0, 0.7);

/** The fill of a lit face; its gradient comes from `light`. */
export const lit = (t: Tones) => `url(#${faceId(t)})`;

/** A gradient from top to bottom through any colours. */
export function fall(id: string, ...colours: string[]): string {
  const stops = colours.map((c, i) => `<stop offset="${num(i / (colours.length - 1))}" stop-color="${c}"/>`);
  return `<linearGradient id="${id}" x2="0" y2="1">${stops.join('')}</linearGradient>`;
}

/** Shows only what lies inside `outline`. */
export const clipped = (id: string, outline: string, inner: string) =>
  `<clipPath id="${id}">${outline}</clipPath><g clip-path="url(#${id})">${inner}</g>`;

/** The curved glint in the upper left corner of a coloured face with corners of `r`. */
export function glint(r: number, width: number, x = 0, y = 0): string {
  const near = 0.36 * r;
  const far = 0.82 * r;
  const d = `M${num(x + near)} ${num(y + far)}Q${num(x + near + 1)} ${num(y + near + 1)} ${num(x + far)} ${num(y + near)}`;
  return line(d, white, width, faded(0.85));
}

const drawn = new Map<string, Picture>();

/**
 * A picture that is made once for each name. `box` says which part of the drawing's own coordinates is its box:
 * the things stand at (0, 0) with their feet or their middle there.
 */
export function drawing(
  name: string,
  box: readonly [x: number, y: number, width: number, height: number],
  inner: () => string,
  margin = 12,
): Picture {
  const known = drawn.get(name);
  if (known) return known;
  const [x, y, width, height] = box;
  const made = picture(name, width, height, () => (x || y ? at(-x, -y, inner()) : inner()), margin);
  drawn.set(name, made);
  return made;
}

/** A smooth curve through points, as the hills of the backgrounds and the banks of ponds have it. */
export function curve(points: readonly (readonly [number, number])[], closed = false): string {
  const n = points.length;
  const point = (i: number) => (closed ? points[(i + n) % n] : points[Math.max(0, Math.min(n - 1, i))]);
  let d = `M${num(points[0][0])} ${num(points[0][1])}`;
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const [a, b, c, e] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    d += `C${num(b[0] + (c[0] - a[0]) / 6)} ${num(b[1] + (c[1] - a[1]) / 6)} ${num(c[0] - (e[0] - b[0]) / 6)} ${num(c[1] - (e[1] - b[1]) / 6)} ${num(c[0])} ${num(c[1])}`;
  }
  return closed ? `${d}Z` : d;
}

/** Straight lines through points. */
export const polygon = (points: readonly (readonly [number, number])[]) =>
  `M${points.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}Z`;

/** A star, a gear's body, a burst: corners that lie in turn on two circles. */
export function star(corners: number, outer: number, inner: number, turn = -90): string {
  const points = Array.from({ length: 2 * corners }, (_, i) => {
    const angle = ((turn + (180 * i) / corners) * Math.PI) / 180;
    const r = i % 2 ? inner : outer;
    return [r * Math.cos(angle), r * Math.sin(angle)] as const;
  });
  return polygon(points);
}

/** Short lines that fly out from the middle. */
export function dashes(count: number, from: number, to: number, turn = 0): string {
  let d = '';
  for (let i = 0; i < count; i++) {
    const angle = ((turn + (360 * i) / count) * Math.PI) / 180;
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    d += `M${num(from * c)} ${num(from * s)}L${num(to * c)} ${num(to * s)}`;
  }
  return d;
}

/** Broad rays from the middle to `reach`, as behind winners. */
export function rays(count: number, reach: number, halfAngle = 5, turn = 0): string {
  let d = '';
  for (let i = 0; i < count; i++) {
    const corner = (side: number) => {
      const angle = ((turn + (360 * i) / count + side * halfAngle) * Math.PI) / 180;
      return `${num(reach * Math.cos(angle))} ${num(reach * Math.sin(angle))}`;
    };
    d += `M0 0L${corner(-1)}L${corner(1)}Z`;
  }
  return d;
}

/** Chance that is the same for everyone who draws with the same seed. */
export const chance = (seed: number): (() => number) => seeded((seed + 1) * 0x9e3779b1);

/*
 * Draws one closed outline round an SVG picture. shapesOf turns paths, circles, ellipses and rects
 * into rings of points, the last three by writing them as paths first, and ringsOf walks the
 * commands of a path, with bezier and arc giving points along its curves. silhouetteOf then scales
 * the rings round a middle of 0, melts them together by growing and shrinking, and thins the
 * result.
 */
import type { Point } from '../../../engine';
import { area, signedArea, thinned } from '../../../engine/geometry';
import { grown } from '../../../engine/geometry/growing';

const argumentCounts: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };
/**
 * Begins at 0.1 and not 0, since the start of a curve is already the ring's last point.
 */
const shares = Array.from({ length: 10 }, (_, i) => (i + 1) / 10);

/**
 * Replaces the points by those at t between neighbours until one is left, so it serves one handle
 * as well as two. With x at 0, 10, 10 and t 0.5 it goes to 5, 10 and then 7.5.
 */
const bezier = (points: Point[], t: number): Point =>
  points.length === 1
    ? points[0]
    : bezier(
        points
          .slice(1)
          .map((b, i) => ({ x: points[i].x + t * (b.x - points[i].x), y: points[i].y + t * (b.y - points[i].y) })),
        t,
      );

function arc(from: Point, to: Point, [rx, ry, degrees, isLarge, sweeps]: number[]): Point[] {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  const [dx, dy] = [(from.x - to.x) / 2, (from.y - to.y) / 2];
  // Half the chord, in the space in which the ellipse is the unit circle.
  const [hx, hy] = [(cos * dx + sin * dy) / rx, (cos * dy - sin * dx) / ry];
  const half = Math.hypot(hx, hy);
  // With a chord of no length or a radius of 0 there is no centre to work out, so the arc becomes
  // a line to its end.
  if (!half || !Number.isFinite(half)) return [to];
  // An ellipse too small to reach both ends is scaled up until it just does.
  const radius = Math.max(1, half);
  const aside = ((isLarge === sweeps ? -1 : 1) * Math.sqrt(radius ** 2 - half ** 2)) / half;
  const [cx, cy] = [aside * hy, -aside * hx];
  const start = Math.atan2(hy - cy, hx - cx);
  // The angle from start to end, brought between 0 and a full turn. Without the sweep flag the arc
  // takes the rest of the circle, the other way round.
  const turn = (Math.atan2(-hy - cy, -hx - cx) - start + 4 * Math.PI) % (2 * Math.PI);
  return Array.from({ length: 24 }, (_, i) => {
    const angle = start + ((i + 1) / 24) * (sweeps ? turn : turn - 2 * Math.PI);
    const [x, y] = [rx * (cx + radius * Math.cos(angle)), ry * (cy + radius * Math.sin(angle))];
    return { x: cos * x - sin * y + to.x + dx, y: sin * x + cos * y + to.y + dy };
  });
}

/** The closed lines of an SVG path. */
function ringsOf(path: string): Point[][] {
  const rings: Point[][] = [];
  let at = { x: 0, y: 0 };
  let handle = at;
  for (const [, letter, text] of path.matchAll(/([mlhvcsqtaz])([^mlhvcsqtaz]*)/gi)) {
    let command = letter.toLowerCase();
    if (command === 'z') at = rings.at(-1)![0];
    // Numbers may stand without a gap: 1.5.5-2 reads as 1.5, 0.5 and -2.
    const numbers = (text.match(/-?(\d*\.\d+|\d+)(e-?\d+)?/g) ?? []).map(Number);
    while (numbers.length) {
      const n = numbers.splice(0, argumentCounts[command]);
      const base = letter === letter.toLowerCase() ? at : { x: 0, y: 0 };
      const point = (i: number) => ({ x: base.x + n[i], y: base.y + n[i + 1] });
      const to =
        command === 'h'
          ? { x: base.x + n[0], y: at.y }
          : command === 'v'
            ? { x: at.x, y: base.y + n[0] }
            : point(n.length - 2);
      // After a line the handle is the current point itself, so its mirror image falls there too.
      const mirrored = { x: 2 * at.x - handle.x, y: 2 * at.y - handle.y };
      const handles = { c: [point(0), point(2)], s: [mirrored, point(0)], q: [point(0)], t: [mirrored] }[command];
      if (command === 'm') rings.push([]);
      const ring = rings.at(-1)!;
      if (handles) ring.push(...shares.map((t) => bezier([at, ...handles, to], t)));
      else ring.push(...(command === 'a' ? arc(at, to, n) : [to]));
      handle = handles?.at(-1) ?? to;
      at = to;
      if (command === 'm') command = 'l';
    }
  }
  return rings;
}

function shapesOf(svg: string): Point[][] {
  return [...svg.matchAll(/<(path|circle|ellipse|rect)( [^>]*)/g)].flatMap(([, tag, attributes]) => {
    // The space before the name keeps x from being found in rx, and d in id.
    const text = (name: string) => new RegExp(` ${name}="([^"]*)"`).exec(attributes)?.[1] ?? '';
    const n = (name: string) => Number(text(name));
    if (tag === 'path') return ringsOf(text('d'));
    if (tag === 'rect') return ringsOf(`M${n('x')} ${n('y')}h${n('width')}v${n('height')}h${-n('width')}z`);
    const [rx, ry] = [n('r') || n('rx'), n('r') || n('ry')];
    // Two half turns, because arc gives just the end point when start and end are the same.
    return ringsOf(`M${n('cx') - rx} ${n('cy')}a${rx} ${ry} 0 0 0 ${2 * rx} 0a${rx} ${ry} 0 0 0 ${-2 * rx} 0z`);
  });
}

/** One outline round a picture of the set, as round a sticker: with a border, and over its narrow gaps. y goes up. */
export function silhouetteOf(svg: string, size: number): Point[] {
  const shapes = shapesOf(svg)
    .map((ring) => ring.map(({ x, y }) => ({ x: ((x - 16) * size) / 32, y: ((16 - y) * size) / 32 })))
    .filter((ring) => area(ring) > 4)
    .map((ring) => (signedArea(ring) > 0 ? ring : ring.reverse()));
  const outer = (rings: Point[][]) => rings.filter((ring) => signedArea(ring) > 50);
  // Growing by 35 and shrinking by 22 closes gaps up to about 70 wide and leaves a border of 13.
  // If parts still lie apart, the next round grows by 47 and shrinks by 34. The picture needs at
  // least one shape, or the count would never come to 1.
  for (let bridge = 22; ; bridge += 12) {
    const rings = outer(grown(outer(grown(shapes, bridge + 13)), -bridge));
    if (rings.length === 1) return thinned(rings[0], 0.7);
  }
}

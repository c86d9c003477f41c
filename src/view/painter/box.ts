/*
 * Finds how far an outline reaches by reading path data command by command and collecting points
 * in a `Box`. `pathBox` keeps the current point, the start of the subpath and the last control
 * point, since relative, closing and smooth commands build on them. It adds each command's end
 * point itself; `cubic` and `ellipseArc` add the points in between where the outline turns back.
 * Quadratic curves are rewritten as cubic ones, so one search for turns serves both. Arcs have a
 * reader of their own, as their flags need no separator.
 */
import { apply, type Matrix } from './matrix';

/** An upright box that grows with what is put in. Empty while `left` > `right`. */
export class Box {
  /**
   * Starting from the wrong ends of infinity makes the first point set all four sides. A NaN fails
   * each comparison in `add` and so changes nothing.
   */
  left = Number.POSITIVE_INFINITY;
  top = Number.POSITIVE_INFINITY;
  right = Number.NEGATIVE_INFINITY;
  bottom = Number.NEGATIVE_INFINITY;

  /**
   * Minus infinity while the box is empty, so a test for `width > 0` also turns empty boxes away.
   */
  get width(): number {
    return this.right - this.left;
  }

  get height(): number {
    return this.bottom - this.top;
  }

  get empty(): boolean {
    return this.left > this.right;
  }

  add(x: number, y: number): void {
    if (x < this.left) this.left = x;
    if (x > this.right) this.right = x;
    if (y < this.top) this.top = y;
    if (y > this.bottom) this.bottom = y;
  }

  /** Takes in another box, seen through a matrix and made wider by `more` on all sides. */
  join(box: Box, matrix: Matrix, more = 0): void {
    if (box.empty) return;
    // A turning matrix can make any of the four corners the outermost, so all of them go through
    // it.
    for (const x of [box.left - more, box.right + more])
      for (const y of [box.top - more, box.bottom + more]) this.add(...apply(matrix, x, y));
  }
}

/**
 * A letter with what follows up to the next letter. An "e" with digits belongs to its number, so
 * "l1e1-.5" stays one piece.
 */
const piece = /([a-zA-Z])([^a-zA-Z]*(?:e[-+]?\d+[^a-zA-Z]*)*)/g;
const number = /[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/gi;
/** An arc's radii, turn and two flags, which may run together with the next number: "a1 1 0 01.5.5". */
const value = String.raw`([-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?)[\s,]*`;
/**
 * Sticky, so it matches at `lastIndex` or not at all and can't skip over broken text.
 */
const arc = new RegExp(String.raw`${value}${value}${value}([01])[\s,]*([01])[\s,]*`, 'iy');
/**
 * How many numbers one round of each command takes. Letters that are missing here, and 0, are
 * passed over.
 */
const lengths: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/** The box of a path's own outline, without its stroke: what gradients are fitted to. */
export function pathBox(d: string): Box {
  const box = new Box();
  let [x, y, startX, startY, controlX, controlY] = [0, 0, 0, 0, 0, 0];
  let before = '';
  for (const [, letter, rest] of d.matchAll(piece)) {
    let command = letter.toLowerCase();
    const relative = letter === command;
    if (command === 'z') {
      // Closing leads back to where the subpath began, and a relative command after it counts from
      // there.
      [x, y, before] = [startX, startY, command];
      continue;
    }
    const size = lengths[command];
    if (!size) continue;
    const n = command === 'a' ? arcNumbers(rest) : (rest.match(number)?.map(Number) ?? []);
    // A command may be repeated without its letter. Numbers left over that don't fill a round are
    // dropped.
    for (let i = 0; i + size <= n.length; i += size) {
      const [fromX, fromY] = [x, y];
      // Taken before x and y move on: all relative numbers of one round count from the point where
      // the round starts.
      const [ox, oy] = relative ? [x, y] : [0, 0];
      if (command === 'h') x = n[i] + ox;
      else if (command === 'v') y = n[i] + oy;
      else [x, y] = [n[i + size - 2] + ox, n[i + size - 1] + oy];
      // End points lie on the outline whatever the command, so curves and arcs need to add no more
      // than what bulges beyond them.
      box.add(x, y);
      switch (command) {
        case 'm':
          [startX, startY] = [x, y];
          before = command;
          command = 'l'; // Further pairs after a move are lines.
          continue;
        case 'c':
        case 's': {
          const smooth = command === 's';
          // A smooth curve mirrors the last control point at the current point, but starts without
          // a bend of its own if no cubic curve came before. After "c0 4 4 4 4 0" the control (4,
          // 4) is mirrored at (4, 0) to (4, -4).
          const first = smooth
            ? /[cs]/.test(before)
              ? [2 * fromX - controlX, 2 * fromY - controlY]
              : [fromX, fromY]
            : [n[i] + ox, n[i + 1] + oy];
          const at = smooth ? i : i + 2;
          [controlX, controlY] = [n[at] + ox, n[at + 1] + oy];
          cubic(box, fromX, fromY, first[0], first[1], controlX, controlY, x, y);
          break;
        }
        case 'q':
        case 't': {
          if (command === 'q') [controlX, controlY] = [n[i] + ox, n[i + 1] + oy];
          else if (/[qt]/.test(before)) [controlX, controlY] = [2 * fromX - controlX, 2 * fromY - controlY];
          else [controlX, controlY] = [fromX, fromY];
          // A quadratic curve is the cubic one whose control points lie two thirds of the way from
          // each end to the single control point.
          const third = (from: number, control: number) => from + (2 * (control - from)) / 3;
          const [ax, ay, bx, by] = [
            third(fromX, controlX),
            third(fromY, controlY),
            third(x, controlX),
            third(y, controlY),
          ];
          cubic(box, fromX, fromY, ax, ay, bx, by, x, y);
          break;
        }
        case 'a':
          ellipseArc(box, fromX, fromY, n[i], n[i + 1], n[i + 2], n[i + 3] === 1, n[i + 4] === 1, x, y);
          break;
      }
      before = command;
    }
  }
  return box;
}

/**
 * Takes three numbers and two flags by `arc`, then the end point by `number`. In "5 5 0 0010 0"
 * the flags are 0 and 0 and the end is (10, 0); the plain pattern would read "0010" as one number.
 * Where the text breaks off, the caller drops the unfinished round.
 */
function arcNumbers(text: string): number[] {
  const result: number[] = [];
  for (let at = text.search(/[-+.\d]/); at >= 0 && at < text.length; ) {
    arc.lastIndex = at;
    const head = arc.exec(text);
    if (!head) break;
    result.push(...head.slice(1).map(Number));
    at = arc.lastIndex;
    for (let i = 0; i < 2; i++) {
      number.lastIndex = at;
      const found = number.exec(text);
      if (!found) break;
      result.push(Number(found[0]));
      at = number.lastIndex;
    }
    const gap = text.slice(at).search(/[-+.\d]/);
    if (gap < 0) break;
    at += gap;
  }
  number.lastIndex = 0;
  return result;
}

/** Adds the points where a curve turns back in x or in y. */
function cubic(
  box: Box,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  x3: number,
  y3: number,
): void {
  const at = (t: number, a: number, b: number, c: number, d: number) => {
    const u = 1 - t;
    return u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
  };
  for (const t of [...turns(x0, x1, x2, x3), ...turns(y0, y1, y2, y3)])
    box.add(at(t, x0, x1, x2, x3), at(t, y0, y1, y2, y3));
}

/**
 * Where the slope is zero strictly between the ends: p·t² + q·t + r is a third of the derivative.
 * For 0, 8, 8, 0 it gives p = 0, q = -16, r = 8, so t = 0.5.
 */
function turns(a: number, b: number, c: number, d: number): number[] {
  const [p, q, r] = [d - a + 3 * (b - c), 2 * (a - 2 * b + c), b - a];
  // Without the square term the formula below would divide by almost zero. If q is zero too, the
  // infinite or NaN result falls to the filter, as does the root of a negative number below.
  if (Math.abs(p) < 1e-9) return [-r / q].filter((t) => t > 0 && t < 1);
  const root = Math.sqrt(q * q - 4 * p * r);
  return [(-q + root) / (2 * p), (-q - root) / (2 * p)].filter((t) => t > 0 && t < 1);
}

/** An arc's box: from its end points to its centre, as the SVG standard describes, then the four outermost points. */
function ellipseArc(
  box: Box,
  x1: number,
  y1: number,
  radiusX: number,
  radiusY: number,
  degrees: number,
  large: boolean,
  sweep: boolean,
  x2: number,
  y2: number,
): void {
  let [rx, ry] = [Math.abs(radiusX), Math.abs(radiusY)];
  if (!rx || !ry || (x1 === x2 && y1 === y2)) return;
  const turn = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const [halfX, halfY] = [(x1 - x2) / 2, (y1 - y2) / 2];
  const [px, py] = [cos * halfX + sin * halfY, cos * halfY - sin * halfX];
  // Above 1 the ellipse can't span both ends, and its radii grow just enough. Radii of 0.1 for
  // ends 0.6 apart give 3, so both become 0.3.
  const tooSmall = Math.sqrt((px / rx) ** 2 + (py / ry) ** 2);
  if (tooSmall > 1) [rx, ry] = [rx * tooSmall, ry * tooSmall];
  const spread = (rx * py) ** 2 + (ry * px) ** 2;
  // For radii that only just fit, rounding can push the fraction below zero, hence the `max`. Two
  // ellipses pass through both ends; the flags choose the centre by the sign.
  const k = Math.sqrt(Math.max(0, ((rx * ry) ** 2 - spread) / spread)) * (large === sweep ? -1 : 1);
  const [qx, qy] = [(k * rx * py) / ry, (-k * ry * px) / rx];
  const [centreX, centreY] = [cos * qx - sin * qy + (x1 + x2) / 2, sin * qx + cos * qy + (y1 + y2) / 2];
  const from = Math.atan2((py - qy) / ry, (px - qx) / rx);
  const to = Math.atan2((-py - qy) / ry, (-px - qx) / rx);
  const full = 2 * Math.PI;
  const wrap = (angle: number) => ((angle % full) + full) % full;
  const length = sweep ? wrap(to - from) : wrap(from - to);
  // The angles, before the ellipse is turned, at which x and y reach their extremes; the opposite
  // ones lie half a circle on.
  const tipX = Math.atan2(-ry * sin, rx * cos);
  const tipY = Math.atan2(ry * cos, rx * sin);
  for (const angle of [tipX, tipX + Math.PI, tipY, tipY + Math.PI]) {
    // Keeps a tip if it is met before the arc ends, measured in the arc's own direction. A half
    // circle from π with `sweep` has length π: the tip at 3π/2 is π/2 away and counts, that at π/2
    // is 3π/2 away and doesn't.
    if ((sweep ? wrap(angle - from) : wrap(from - angle)) > length) continue;
    const [ex, ey] = [rx * Math.cos(angle), ry * Math.sin(angle)];
    box.add(centreX + cos * ex - sin * ey, centreY + sin * ex + cos * ey);
  }
}

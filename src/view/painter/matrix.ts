/** a, b, c, d, e, f as in canvas and SVG: x' = a·x + c·y + e, y' = b·x + d·y + f. */
export type Matrix = readonly [number, number, number, number, number, number];

export const identity: Matrix = [1, 0, 0, 1, 0, 0];

/** First `n`, then `m`. */
export function multiply(m: Matrix, n: Matrix): Matrix {
  return [
    m[0] * n[0] + m[2] * n[1],
    m[1] * n[0] + m[3] * n[1],
    m[0] * n[2] + m[2] * n[3],
    m[1] * n[2] + m[3] * n[3],
    m[0] * n[4] + m[2] * n[5] + m[4],
    m[1] * n[4] + m[3] * n[5] + m[5],
  ];
}

/** Undefined where the matrix flattens everything. */
export function invert([a, b, c, d, e, f]: Matrix): Matrix | undefined {
  const area = a * d - b * c;
  if (!area) return undefined;
  return [d / area, -b / area, -c / area, a / area, (c * f - d * e) / area, (b * e - a * f) / area];
}

export const apply = (m: Matrix, x: number, y: number): [number, number] => [
  m[0] * x + m[2] * y + m[4],
  m[1] * x + m[3] * y + m[5],
];

const call = /(\w+)\s*\(([^)]*)\)/g;

/** The value of a `transform` attribute. */
export function parseTransform(text: string | undefined): Matrix {
  if (!text) return identity;
  let result = identity;
  for (const [, name, list] of text.matchAll(call)) result = multiply(result, step(name, numbers(list)));
  return result;
}

function step(name: string, n: number[]): Matrix {
  switch (name) {
    case 'translate':
      return [1, 0, 0, 1, n[0], n[1] ?? 0];
    case 'scale':
      return [n[0], 0, 0, n[1] ?? n[0], 0, 0];
    case 'rotate': {
      const angle = (n[0] * Math.PI) / 180;
      const [cos, sin, x, y] = [Math.cos(angle), Math.sin(angle), n[1] ?? 0, n[2] ?? 0];
      return [cos, sin, -sin, cos, x - cos * x + sin * y, y - sin * x - cos * y];
    }
    case 'skewX':
      return [1, 0, Math.tan((n[0] * Math.PI) / 180), 1, 0, 0];
    case 'skewY':
      return [1, Math.tan((n[0] * Math.PI) / 180), 0, 1, 0, 0];
    case 'matrix':
      return [n[0], n[1], n[2], n[3], n[4], n[5]];
    default:
      return identity;
  }
}

const number = /[-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/gi;

/** All numbers of a list, whatever separates them. */
export const numbers = (text: string): number[] => text.match(number)?.map(Number) ?? [];

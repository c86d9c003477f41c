type Pair = [x: number, y: number];

const clamp01 = (value: number) => Math.min(1, Math.max(0, value));

/** The sum of points, each with its share. */
function mix(points: readonly number[], shares: readonly number[], out?: number[]): Pair {
  const sum = (axis: number) => shares.reduce((all, share, i) => all + share * points[2 * i + axis], 0);
  return give(sum(0), sum(1), out);
}

function give(x: number, y: number, out?: number[]): Pair {
  if (out) {
    out[0] = x;
    out[1] = y;
  }
  return [x, y];
}

/** The direction turned a quarter to the left. */
function normalOf([x, y]: Pair, out?: number[]): Pair {
  const length = Math.hypot(x, y) || 1;
  return give(-y / length, x / length, out);
}

/**
 * Bezier curves. Control points come as one list x0, y0, x1, y1 …; `t` is clamped to 0 … 1. Answers are [x, y], also
 * written to `out` if there is one.
 */
export class BezierUtil {
  /** Points of a curve of any degree, from its start on; its very end is left out. */
  static getBezierPos(points: readonly number[], segments = 10): number[] {
    const count = points.length / 2;
    if (count < 2) {
      console.warn('控制点数不能小于 2');
      return [];
    }
    const row = BezierUtil.getYangHuiTriangle(count);
    return Array.from({ length: segments }, (_, k) => {
      const t = k / segments;
      return mix(
        points,
        row.map((factor, i) => factor * (1 - t) ** (count - i - 1) * t ** i),
      );
    }).flat();
  }

  /** The row of Pascal's triangle with n numbers. */
  static getYangHuiTriangle(n: number): number[] {
    let row = [1];
    while (row.length < n) row = [1, ...row.slice(1).map((value, i) => value + row[i]), 1];
    return row;
  }

  static getQuadraticBezierPoint(points: readonly number[], at: number, out?: number[]): Pair {
    const t = clamp01(at);
    return mix(points, [(1 - t) ** 2, 2 * (1 - t) * t, t * t], out);
  }
  static getQuadraticBezierFirstDerivative(points: readonly number[], at: number, out?: number[]): Pair {
    const t = clamp01(at);
    return mix(points, [2 * (t - 1), 2 * (1 - 2 * t), 2 * t], out);
  }
  static getQuadraticBezierNormal(points: readonly number[], t: number, out?: number[]): Pair {
    return normalOf(BezierUtil.getQuadraticBezierFirstDerivative(points, t), out);
  }

  static getCubicBezierPoint(points: readonly number[], at: number, out?: number[]): Pair {
    const t = clamp01(at);
    return mix(points, [(1 - t) ** 3, 3 * (1 - t) ** 2 * t, 3 * (1 - t) * t * t, t ** 3], out);
  }
  static getCubicBezierFirstDerivative(points: readonly number[], at: number, out?: number[]): Pair {
    const t = clamp01(at);
    const [a, b, c] = [3 * (1 - t) ** 2, 6 * (1 - t) * t, 3 * t * t];
    return mix(points, [-a, a - b, b - c, c], out);
  }
  static getCubicBezierNormal(points: readonly number[], t: number, out?: number[]): Pair {
    return normalOf(BezierUtil.getCubicBezierFirstDerivative(points, t), out);
  }

  static clamp01(value: number): number {
    return clamp01(value);
  }
}

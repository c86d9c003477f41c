import type { Point } from '../../../../../engine';
import { distance } from '../../../../../engine/geometry';
import { PolygonUtil } from '../../../../../kits/shapes/PolygonUtil';
import { LiquidType } from '../PLCDef';
import type { PLCLinePoint } from './PLCLinePoint';

/** How finely pipes and hoses are sampled. */
export const sampleStep = 5;

export const PLCUtil = {
  /** Samples a chain into `out`. Answers the sum of its chords, which is what liquid has to travel. */
  getLinePoints(step: number, points: readonly PLCLinePoint[], out: Point[]): number {
    out.length = 0;
    for (let k = 0; k < points.length - 1; k++) {
      const [a, b] = [points[k], points[k + 1]];
      const steps = Math.max(2, Math.floor(distance(a.p, b.p) / step));
      for (let j = k ? 1 : 0; j <= steps; j++) {
        const sample = { x: 0, y: 0 };
        PolygonUtil.bezier3(a.p, k ? a.reverseCtrl : a.ctrl, b.ctrl, b.p, j / steps, sample);
        out.push(sample);
      }
    }
    return PLCUtil.chordLength(points);
  },

  chordLength(points: readonly PLCLinePoint[]): number {
    return points.reduce((sum, { p }, i) => (i ? sum + distance(points[i - 1].p, p) : 0), 0);
  },

  convertLiquidTypeToSpineName(liquid: LiquidType): string | undefined {
    return LiquidType[liquid];
  },
};

import type { Point } from '../../../engine';
import { area, pointInPolygon } from '../../../engine/geometry';
import { RigidBody } from '../../../engine/physics';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { cutPolygon } from '../../../kits/shapes/cutPolygon';
import { CutFeedGameLogic } from './CutFeedGameLogic';
import { chute, groundY } from './things';

/** Seconds of a stroke, and what it keeps clear of every walker besides the way it can make meanwhile. */
const stroke = 0.2;
const margin = 28;
const wait = [{ wait: 0.3 }];

/** The largest slice that a quick finger can take now without danger; while there is none worth it, it waits. */
export function safeCut(): Solution {
  const { splitter, movesNode, tatolArea, dropTotalNum, dropsNode, currDropNode } = CutFeedGameLogic.inst;
  if (!dropsNode.valid || currDropNode.length + dropsNode.children.length >= dropTotalNum) return wait;
  const { ground } = splitter;
  const walkers = movesNode.children;
  let best: { drag: Spot[]; gain: number } | undefined;
  for (let i = 0; i < 24; i++) {
    const [nx, ny] = [Math.cos((i * Math.PI) / 12), Math.sin((i * Math.PI) / 12)];
    const far = Math.max(
      ...walkers.map((one) => {
        const { x, y } = one.get(RigidBody)!.velocity;
        return one.x * nx + one.y * ny + margin + (stroke + 0.04) * Math.hypot(x, y);
      }),
    );
    const on = (along: number): Point => ({ x: far * nx - along * ny, y: far * ny + along * nx });
    const parts = cutPolygon(on(-600), on(600), ground);
    const kept = parts.find((part) => walkers.every((one) => pointInPolygon(one, part)));
    const gain = kept ? (area(ground) - area(kept)) / tatolArea : 0;
    if (!kept || gain < (best?.gain ?? 0.03)) continue;
    const alongs = kept.filter(({ x, y }) => Math.abs(x * nx + y * ny - far) < 0.1).map(({ x, y }) => y * nx - x * ny);
    const drag = [on(Math.min(...alongs) - 24), on(Math.max(...alongs) + 24)].map(({ x, y }): Spot => [x, y + groundY]);
    if (drag.every(([x, y]) => Math.abs(x) < 370 && y < 490 && y > chute.heightAt(x))) best = { drag, gain };
  }
  return best ? [{ drag: best.drag, for: stroke }] : wait;
}

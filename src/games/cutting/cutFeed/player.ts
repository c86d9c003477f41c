import type { Point } from '../../../engine';
import { area, distance, pointInPolygon } from '../../../engine/geometry';
import { RigidBody } from '../../../engine/physics';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { cutPolygon } from '../../../kits/shapes/cutPolygon';
import { CutFeedGameLogic } from './CutFeedGameLogic';
import { chute, groundY } from './things';

/** Seconds from seeing to touching, and of the stroke itself. */
const reaction = 0.25;
const stroke = 0.3;
const ahead = reaction + stroke;
/** How far a cut keeps from a walker's way, and how many seconds the walker may be ahead or behind. */
const margin = 36;
const doubt = 0.15;
/** Two who come so near to each other may bump. */
const nearby = 90;
/** Shares of the ground that are worth a cut. */
const worth = 0.07;
const wait = [{ wait: 0.2 }];

/**
 * The largest slice that a calm player can take: it looks where everybody is heading, waits for a moment when they
 * leave much free, and cuts there.
 */
export function safeCut(): Solution {
  const { splitter, movesNode, tatolArea, dropTotalNum, dropsNode, currDropNode } = CutFeedGameLogic.inst;
  const missing = dropTotalNum - currDropNode.length - (dropsNode.valid ? dropsNode.children.length : 0);
  if (!dropsNode.valid || missing <= 0) return wait;
  const { ground } = splitter;
  const courses = movesNode.children.map((now) => {
    const { x, y } = now.get(RigidBody)!.velocity;
    return { now, soon: { x: now.x + x * ahead, y: now.y + y * ahead }, speed: Math.hypot(x, y) };
  });
  const walkers = courses.map(({ now, soon, speed }) => {
    // Who is about to bounce may turn anywhere.
    const meets = courses.some((other) => other.now !== now && distance(other.soon, soon) < nearby);
    const bounces = meets || !pointInPolygon(soon, ground);
    return { now, soon, slack: margin + speed * (bounces ? ahead : doubt) };
  });
  const least = Math.min(worth, missing / 100 + 0.01);
  let best: { drag: Spot[]; gain: number } | undefined;
  for (let i = 0; i < 24; i++) {
    const [nx, ny] = [Math.cos((i * Math.PI) / 12), Math.sin((i * Math.PI) / 12)];
    const along = ({ x, y }: Point) => x * nx + y * ny;
    const far = Math.max(...walkers.map(({ now, soon, slack }) => Math.max(along(now), along(soon)) + slack));
    const on = (side: number): Point => ({ x: far * nx - side * ny, y: far * ny + side * nx });
    const parts = cutPolygon(on(-600), on(600), ground);
    const kept = parts.find((part) => walkers.every(({ now }) => pointInPolygon(now, part)));
    const gain = kept ? (area(ground) - area(kept)) / tatolArea : 0;
    if (!kept || gain < (best?.gain ?? least)) continue;
    const sides = kept.filter((point) => Math.abs(along(point) - far) < 0.1).map(({ x, y }) => y * nx - x * ny);
    const drag = [on(Math.min(...sides) - 24), on(Math.max(...sides) + 24)].map(({ x, y }): Spot => [x, y + groundY]);
    if (drag.every(([x, y]) => Math.abs(x) < 370 && y < 490 && y > chute.heightAt(x))) best = { drag, gain };
  }
  return best ? [{ wait: reaction }, { drag: best.drag, for: stroke }] : wait;
}

import { Graphics as Areas } from 'pixi.js';
import type { CupLiquid } from '../../engine/look/liquid';
import type { Point } from '../../engine/math';
import { fast, type Look } from './look';

/** How far a layer's light edge reaches down. */
const edge = 9;
const waveHeight = { still: 0, in: 3.5, out: 2 };

/** The layers in a tilted cup, each cut level out of the cup's inside. */
export class CupLook implements Look {
  readonly object = new Areas();
  private seen = '';
  private outline: Point[] = [];
  /** How high the waves are now, and how far they have run. */
  private swell = 0;
  private phase = 0;

  constructor(private readonly cup: CupLiquid) {}

  update(): void {
    const { version, node } = this.cup;
    const { width, height, anchorX, anchorY } = node;
    const seen = `${version} ${width} ${height} ${anchorX} ${anchorY}`;
    if (seen === this.seen) return;
    this.seen = seen;
    this.outline =
      this.cup.outline?.map(([x, y]) => ({ x, y: height / 2 - y })) ??
      roundCup(width, height, Math.min(width, height) / 2);
    this.draw();
  }

  animate(seconds: number): number {
    const wanted = waveHeight[this.cup.wave];
    if (!this.swell && !wanted) return 0;
    this.swell += (wanted - this.swell) * Math.min(1, 8 * seconds);
    if (!wanted && this.swell < 0.1) this.swell = 0;
    this.phase += 11 * seconds;
    this.draw();
    return fast;
  }

  destroy(): void {
    this.object.destroy();
  }

  private draw(): void {
    const { object, cup } = this;
    const { layers, node } = cup;
    const levels = cup.surfaces();
    object.clear();
    object.pivot.set((node.anchorX - 0.5) * node.width, (0.5 - node.anchorY) * node.height);
    for (let i = layers.length - 1; i >= 0; i--) {
      const { color, light, height } = layers[i];
      // Neighbours of one colour are one layer.
      if (height <= 0 || layers.slice(i + 1).find((layer) => layer.height > 0)?.color === color) continue;
      this.area(levels[i], light);
      this.area(levels[i] - edge, color);
    }
  }

  /** Everything below a level that stays level in the world. */
  private area(level: number, color: string): void {
    const turn = (this.cup.tilt * Math.PI) / 180;
    const up = { x: Math.sin(turn), y: Math.cos(turn) };
    const points = below(this.outline, up, level, (from, to) => this.waves(from, to, up));
    if (points.length >= 6) this.object.poly(points, true).fill(color);
  }

  /** The points of a surface between the walls, where it stays. */
  private waves(from: Point, to: Point, up: Point): Point[] {
    const { swell, phase } = this;
    if (!swell) return [];
    const parts = 12;
    return Array.from({ length: parts - 1 }, (_, i) => {
      const share = (i + 1) / parts;
      const x = from.x + (to.x - from.x) * share;
      const y = from.y + (to.y - from.y) * share;
      // Measured along the level, so that all edges move alike whichever way they run.
      const along = x * up.y - y * up.x;
      const rise = swell * Math.sin(along / 9 + phase) * Math.sin(Math.PI * share);
      return { x: x + up.x * rise, y: y + up.y * rise };
    });
  }
}

/** Cuts an outline (y up) at a level; answers x and y in turn, y down. */
function below(
  outline: readonly Point[],
  up: Point,
  level: number,
  between: (from: Point, to: Point) => Point[],
): number[] {
  const kept: Point[] = [];
  /** Where the outline last went above the level. */
  let left: Point | undefined;
  const { length } = outline;
  const rise = ({ x, y }: Point) => x * up.x + y * up.y - level;
  // Begins below, so that every way above has its two ends in order.
  const start = outline.findIndex((point) => rise(point) <= 0);
  if (start < 0) return [];
  for (let i = 0; i < length; i++) {
    const a = outline[(start + i) % length];
    const b = outline[(start + i + 1) % length];
    const [ra, rb] = [rise(a), rise(b)];
    if (ra <= 0) kept.push(a);
    if (ra <= 0 === rb <= 0) continue;
    const share = ra / (ra - rb);
    const crossing = { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share };
    if (ra <= 0) left = crossing;
    else if (left) kept.push(...between(left, crossing));
    kept.push(crossing);
  }
  return kept.flatMap(({ x, y }) => [x, -y]);
}

/** A box with round lower corners about its own middle, y up. */
function roundCup(width: number, height: number, corner: number): Point[] {
  const [w, h] = [width / 2, height / 2];
  const arc = (x: number, from: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const angle = ((from + (90 * i) / 8) * Math.PI) / 180;
      return { x: x + corner * Math.cos(angle), y: corner - h + corner * Math.sin(angle) };
    });
  return [{ x: -w, y: h }, ...arc(corner - w, 180), ...arc(w - corner, 270), { x: w, y: h }];
}

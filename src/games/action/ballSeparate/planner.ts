/*
 * Plans where to dig so that the balls of each pocket reach their cup. `mouthOf` says where a
 * tunnel must end and `isClear` which points it may use. `planTunnels` searches downwards row by
 * row, pocket after pocket, and each finished tunnel limits the later ones. `isObvious` tests the
 * same points along straight lines, to tell boards that need no thought.
 */
import { distanceToSegment, segmentsMeet } from '../../../engine/geometry';
import { distanceToWay } from '../../../kits/makers/ways';
import type { Spot } from '../../../kits/replay/solution';
import { type BallSeparateLevel, earth, type Pocket, pocketSize, windTop } from './things';

const point = ([x, y]: Spot) => ({ x, y });
const row = 40;
/** How far the wind carries a falling ball. */
const drift = 110;

/** Whether a tunnel through this point leaves stones, thorns, hollows and the pockets of other kinds alone. */
function isClear(
  { rocks = [], thorns = [], caves = [], chutes = [], cups }: BallSeparateLevel,
  others: Pocket[],
  x: number,
  y: number,
  kind?: number,
) {
  // Caves and foreign pockets are both ovals that grow by 68 on each half-axis, so a pocket of 78
  // by 56 keeps tunnels out of 146 by 124.
  const hollows = [...caves, ...others.map(([, , px, py]) => [px, py, ...pocketSize])];
  return (
    rocks.every(([a, b]) => distanceToSegment({ x, y }, point(a), point(b)) > 66) &&
    thorns.every(([tx, ty]) => Math.hypot(x - tx, y - ty) > 96) &&
    chutes.every((way, i) => cups[i][0] === kind || distanceToWay(x, y, way) > 122) &&
    hollows.every(([hx, hy, rx, ry]) => Math.hypot((x - hx) / (rx + 68), (y - hy) / (ry + 68)) > 1)
  );
}

const mouthOf = ({ cups, chutes, wind = 0 }: BallSeparateLevel, kind: number): Spot | undefined => {
  const cup = cups.findIndex(([own]) => own === kind);
  // Chutes are matched to cups by index, and a tunnel ends at the chute's upper end.
  if (chutes && cup >= 0) return [chutes[cup][0][0], chutes[cup][0][1]];
  const x = cups[cup]?.[1];
  // A kind without a cup has no mouth. Wind moves the mouth against its direction: for a cup at
  // 100 and wind 1 it is at -10, and the balls drift the 110 back.
  return x === undefined ? undefined : [x - wind * drift, wind ? windTop : earth.bottom + 20];
};

/** Whether straight tunnels from every pocket to its cup would do. */
export function isObvious(level: BallSeparateLevel): boolean {
  if (level.wind || level.chutes) return false;
  const lines = level.pockets.flatMap(([kind, , x, y]) => {
    const mouth = mouthOf(level, kind);
    return mouth ? [{ kind, a: { x, y }, b: point(mouth) }] : [];
  });
  return lines.every(({ kind, a, b }) => {
    const others = level.pockets.filter(([own]) => own !== kind);
    for (let t = 0; t < 1; t += 0.05)
      if (!isClear(level, others, a.x + t * (b.x - a.x), a.y + t * (b.y - a.y))) return false;
    // Lines of one kind may meet, since they lead to the same cup.
    return lines.every((line) => line.kind === kind || !segmentsMeet(a, b, line.a, line.b));
  });
}

interface Way {
  cost: number;
  dx: number;
  spots: Spot[];
}

/**
 * Tunnels for the pockets in their order, each from the cup upwards. They always fall, bend as little as they can,
 * and cross an older one only straight down, where no ball turns into it.
 */
export function planTunnels(level: BallSeparateLevel): Spot[][] | undefined {
  const dug: { kind: number; spots: Spot[] }[] = [];
  for (const [i, [kind, , startX, startY]] of level.pockets.entries()) {
    const mouth = mouthOf(level, kind);
    if (!mouth) continue;
    // Pockets served earlier no longer block the way; their tunnels count through `older` instead.
    const others = level.pockets.slice(i + 1).filter(([own]) => own !== kind);
    const older = dug.filter((tunnel) => tunnel.kind !== kind).flatMap(({ spots }) => spots);
    const first: Spot = [startX, startY - row];
    let ways: Way[] = [{ cost: 0, dx: 0, spots: [first] }];
    for (let y = first[1] - row; y >= mouth[1]; y -= row) {
      const next = new Map<number, Way>();
      for (let x = -300; x <= 300; x += 20) {
        if (!isClear(level, others, x, y, kind)) continue;
        const isCrossing = older.some(([ox, oy]) => Math.hypot(x - ox, y - oy) < 112);
        for (const { cost, dx: before, spots } of ways) {
          const dx = x - spots.at(-1)![0];
          // Near an older tunnel and in the last row the step must be straight down; elsewhere it
          // may go 80 sideways for 40 down.
          if (Math.abs(dx) > (isCrossing || y < mouth[1] + row ? 0 : 80)) continue;
          // Squaring makes two steps of 40 cheaper than one of 80, and the last term favours going
          // sideways early. A step of 40 after a straight one, 200 below the pocket, costs 1 + 4 +
          // 1 = 6.
          const total =
            cost +
            (dx / 40) ** 2 +
            Math.abs(dx - before) / 10 +
            (isCrossing ? 3 : 0) +
            (Math.abs(dx) * (startY - y)) / 8000;
          // The best way is kept for each column and each last step, because the next bend's cost
          // depends on that step. Columns are 20 apart, so keys can't clash.
          const key = 1000 * x + dx;
          if (total < (next.get(key)?.cost ?? Number.POSITIVE_INFINITY))
            next.set(key, { cost: total, dx, spots: [...spots, [x, y]] });
        }
      }
      ways = [...next.values()];
    }
    const [best] = ways
      .filter(({ spots }) => Math.abs(spots.at(-1)![0] - mouth[0]) <= 10)
      .sort((a, b) => a.cost - b.cost);
    // One pocket without a way fails the whole plan.
    if (!best) return undefined;
    dug.push({ kind, spots: best.spots });
  }
  // Rows are evenly spaced, so a point halfway between its neighbours' x, like 40 between 0 and
  // 80, lies on a straight line and is dropped.
  const bends = (spots: Spot[]) =>
    spots.filter(([x], i) => !i || i === spots.length - 1 || 2 * x !== spots[i - 1][0] + spots[i + 1][0]);
  return dug.map(({ spots }) => bends(spots).reverse());
}

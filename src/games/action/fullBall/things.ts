import type { Solution, Spot } from '../../../kits/replay/solution';

/** The top of the counter. */
export const tableY = -300;
/** Vessels stand on feet, so that whatever leaks out can be seen lying under them. */
export const footHeight = 84;
export const createY = 425;
export const keyY = -410;
export const keyX = (i: number, of: number) => (i - (of - 1) / 2) * 172;
export const halfWall = 11;

interface Vessel {
  /** Half the width and the height of each belly, from the bottom up. */
  bellies: readonly Spot[];
  /** Half the width of the mouth. */
  mouth: number;
  /** Its bottom is even; others lead everything to the middle. */
  isFlat?: boolean;
}

// biome-ignore format: one vessel a line
export const vessels = {
  teapot: { bellies: [[230, 440]], mouth: 175 },
  pumpkin: { bellies: [[275, 400]], mouth: 195 },
  honeypot: { bellies: [[245, 430]], mouth: 200 },
  apple: { bellies: [[265, 415]], mouth: 185 },
  cauldron: { bellies: [[255, 405]], mouth: 215 },
  melon: { bellies: [[280, 390]], mouth: 205 },
  boat: { bellies: [[285, 360]], mouth: 290, isFlat: true },
  bucket: { bellies: [[240, 430]], mouth: 245, isFlat: true },
  gourd: { bellies: [[255, 245], [215, 220]], mouth: 175 },
  snowman: { bellies: [[250, 240], [225, 225]], mouth: 185 },
  doll: { bellies: [[240, 260], [220, 205]], mouth: 180 },
  hourglass: { bellies: [[235, 230], [235, 235]], mouth: 210 },
  caterpillar: { bellies: [[240, 155], [240, 155], [235, 160]], mouth: 200 },
  cactus: { bellies: [[230, 160], [235, 155], [225, 155]], mouth: 190 },
  pagoda: { bellies: [[265, 155], [245, 155], [225, 160]], mouth: 190 },
} satisfies Record<string, Vessel>;
export type VesselName = keyof typeof vessels;

export interface Form {
  vessel: VesselName;
  /** How wide the openings are under each belly, from the bottom up; the lowest is a hole, or 0. */
  gaps: readonly number[];
  /** The width of a second hole, to the right of the first one. */
  second?: number;
  /** How far the only hole is from the middle. */
  aside?: number;
  /** Parts the lowest belly in two, from its foot to its top. */
  partition?: readonly [foot: Spot, top: Spot];
  /** Between which heights there is a hole in the right side. */
  leak?: readonly [from: number, to: number];
}

/** A soft corner from a to c, without c. */
const bend = (a: Spot, b: Spot, c: Spot): Spot[] =>
  [0, 1, 2, 3].map((i) => {
    const t = i / 4;
    const mix = (k: 0 | 1) => (1 - t) ** 2 * a[k] + 2 * t * (1 - t) * b[k] + t * t * c[k];
    return [Math.round(mix(0)), Math.round(mix(1))];
  });

/** Half of the ridge between two holes. It leans, so that the left hole is stopped first. */
export const ridge = 44;
export const ridgeTop: Spot = [0.75 * ridge, 40];

/** The right half of the wall, from the bottom up to the mouth, over a bottom hole whose edge is at `edge`. */
function halfOf({ vessel, gaps }: Form, edge: number): Spot[] {
  const { bellies, mouth, isFlat }: Vessel = vessels[vessel];
  let low = 0;
  const wall = bellies.flatMap(([width, height], i) => {
    const y = low;
    low += height;
    const from = i ? gaps[i] / 2 + halfWall : edge;
    const to = i + 1 < bellies.length ? gaps[i + 1] / 2 + halfWall : mouth;
    const middle: Spot = [width, y + 0.5 * height];
    const corner: Spot = isFlat ? [width - 30, y] : [0.93 * width, y + 0.16 * height];
    return [...bend([from, y], corner, middle), ...bend(middle, [width, low - 0.08 * height], [to, low])];
  });
  return [...wall, [mouth, low]];
}

const mirrored = (points: readonly Spot[]) => points.map(([x, y]): Spot => [-x, y]).reverse();

function halves(form: Form): [left: Spot[], right: Spot[]] {
  const { gaps, second, aside = 0 } = form;
  const edges = second
    ? [gaps[0], second].map((gap) => ridge + gap + 2 * halfWall)
    : [-aside, aside].map((by) => gaps[0] && gaps[0] / 2 + halfWall + by);
  return [mirrored(halfOf(form, edges[0])), halfOf(form, edges[1])];
}

/** Where a wall that climbs passes a height. */
function crossing(wall: readonly Spot[], height: number): { at: number; spot: Spot } {
  const at = wall.findIndex(([, y]) => y > height);
  const [[ax, ay], [bx, by]] = [wall[at - 1], wall[at]];
  return { at, spot: [Math.round(ax + ((bx - ax) * (height - ay)) / (by - ay)), height] };
}

/** All walls, as chains of points; the vessel stands on y = 0. */
export function wallsOf(form: Form): Spot[][] {
  const [left, whole] = halves(form);
  const walls = form.gaps[0] ? [left] : [];
  let right = form.gaps[0] ? whole : [...left, ...whole.slice(1)];
  if (form.leak) {
    const first = form.gaps[0] ? 0 : left.length;
    const [low, high] = form.leak.map((height) => crossing(right.slice(first), height));
    walls.push([...right.slice(0, first + low.at), low.spot]);
    right = [high.spot, ...right.slice(first + high.at)];
  }
  walls.push(right);
  if (form.partition) walls.push([...form.partition]);
  // biome-ignore format: one line
  if (form.second) walls.push([[-ridge, 0], ridgeTop, [ridge, 0]]);
  return walls;
}

/** What counts as inside, from the left end of the mouth round to its right end. */
export const insideOf = (form: Form): Spot[] => halves(form).flat();

const ring = (rx: number, ry: number, corners: number, turn = 0): Spot[] =>
  Array.from({ length: corners }, (_, i) => {
    const angle = turn + (2 * Math.PI * i) / corners;
    return [rx * Math.cos(angle), ry * Math.sin(angle)];
  });

/** Outlines of what is poured, within ±1. Those with twelve corners are circles. */
// biome-ignore format: one shape a line
const shapes = {
  round: ring(1, 1, 12),
  cookie: ring(1, 1, 12),
  donut: ring(1, 1, 12),
  block: [[-0.7, -0.86], [0.7, -0.86], [0.86, -0.7], [0.86, 0.7], [0.7, 0.86], [-0.7, 0.86], [-0.86, 0.7], [-0.86, -0.7]],
  egg: ring(0.86, 1.06, 10, Math.PI / 10),
  honey: ring(1.04, 1.04, 6),
  star: ring(1, 1, 10, Math.PI / 2).map(([x, y], i): Spot => (i % 2 ? [0.74 * x, 0.74 * y] : [1.1 * x, 1.1 * y])),
  plank: [[-0.97, -0.2], [0.97, -0.2], [1, -0.14], [1, 0.14], [0.97, 0.2], [-0.97, 0.2], [-1, 0.14], [-1, -0.14]],
} satisfies Record<string, Spot[]>;
export type ShapeName = keyof typeof shapes;

export const isCircle = (shape: ShapeName) => shapes[shape].length === 12;

export type Drop = readonly [shape: ShapeName, radius: number, count: number];

export const outlineOf = ([shape, radius]: Drop) => shapes[shape].map(([x, y]) => ({ x: x * radius, y: y * radius }));

/** 0 light, 1 middling, 2 heavy: so a drop sounds and strikes. */
export const weightOf = ([, radius]: Drop) => (radius < 44 ? 0 : radius < 60 ? 1 : 2);

/** Seconds between two drops of a key: heavy ones come slowly enough to be counted. */
export const paceOf = (drop: Drop) => [0.2, 0.3, 0.4][weightOf(drop)];

export interface FullBallStage extends Form {
  /** One for each key, from left to right. */
  drops: readonly Drop[];
  idea?: string;
  solution?: Solution;
}

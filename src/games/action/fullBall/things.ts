import type { Solution, Spot } from '../../../kits/replay/solution';

/** The height on which containers stand. */
export const tableY = -280;
export const createY = 400;
export const keyY = -410;
export const keyX = (i: number, of: number) => (i - (of - 1) / 2) * 172;

/** The right half of a container's inside, from its bottom up to its rim. */
const mirrored = (...half: Spot[]): Spot[] => [...half.map(([x, y]): Spot => [-x, y]).reverse(), ...half];

/** Insides, from the left end of the rim round to its right end; they stand on y = 0. */
// biome-ignore format: one container a line
export const containers = {
  jar: mirrored([170, 10], [205, 45], [205, 370], [160, 420], [160, 470]),
  mug: mirrored([140, 10], [180, 24], [195, 70], [195, 440]),
  bucket: mirrored([160, 10], [250, 430]),
  fishbowl: mirrored([110, 10], [200, 65], [250, 155], [258, 250], [228, 345], [165, 420], [180, 455]),
  noodles: mirrored([100, 40], [195, 90], [260, 180], [292, 280], [300, 370]),
  flask: mirrored([240, 10], [268, 36], [262, 80], [135, 350], [135, 490]),
  trophy: mirrored([50, 110], [140, 150], [200, 230], [222, 340], [222, 500]),
  boot: [[-150, 490], [-150, 240], [-235, 200], [-285, 130], [-285, 50], [-245, 10], [160, 10], [190, 45], [180, 490]],
  teapot: mirrored([130, 10], [200, 70], [228, 170], [218, 280], [175, 365], [150, 420]),
  vase: mirrored([110, 10], [185, 100], [220, 210], [200, 310], [145, 390], [150, 440], [195, 495]),
  sundae: mirrored([45, 70], [125, 230], [215, 360], [262, 490]),
  cart: [[-250, 440], [-200, 90], [200, 90], [250, 440]],
} satisfies Record<string, Spot[]>;
export type ContainerName = keyof typeof containers;

const ring = (rx: number, ry: number, corners: number, turn = 0): Spot[] =>
  Array.from({ length: corners }, (_, i) => {
    const angle = turn + (2 * Math.PI * i) / corners;
    return [rx * Math.cos(angle), ry * Math.sin(angle)];
  });

/** Outlines of what is poured, within ±1. Those with twelve corners roll as circles. */
// biome-ignore format: one shape a line
export const shapes = {
  round: ring(1, 1, 12),
  block: [[-0.7, -0.86], [0.7, -0.86], [0.86, -0.7], [0.86, 0.7], [0.7, 0.86], [-0.7, 0.86], [-0.86, 0.7], [-0.86, -0.7]],
  egg: ring(0.8, 1.1, 10, Math.PI / 10),
  rice: [[-0.85, -0.72], [0.85, -0.72], [1.05, -0.35], [0.22, 1.05], [-0.22, 1.05], [-1.05, -0.35]],
  honey: ring(1.04, 1.04, 6),
  melon: [[-1.2, 0.5], [-1.04, -0.1], [-0.6, -0.54], [0, -0.7], [0.6, -0.54], [1.04, -0.1], [1.2, 0.5]],
  bar: [[-1.2, -0.48], [1.2, -0.48], [1.3, -0.3], [1.3, 0.3], [1.2, 0.48], [-1.2, 0.48], [-1.3, 0.3], [-1.3, -0.3]],
  star: ring(1, 1, 10, Math.PI / 2).map(([x, y], i): Spot => (i % 2 ? [0.68 * x, 0.68 * y] : [1.15 * x, 1.15 * y])),
} satisfies Record<string, Spot[]>;
export type ShapeName = keyof typeof shapes;

export type Drop = readonly [shape: ShapeName, radius: number, count: number];

export const outlineOf = ([shape, radius]: Drop) => shapes[shape].map(([x, y]) => ({ x: x * radius, y: y * radius }));

export interface FullBallStage {
  container: ContainerName;
  /** One for each key, from left to right. */
  drops: readonly Drop[];
  idea?: string;
  solution?: Solution;
}

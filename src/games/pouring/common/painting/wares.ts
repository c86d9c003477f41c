/*
 * Holds the shapes of the things as polygons around (0, 0), y down, built once when the module
 * loads. Short corner lists pass through rounded(), directly or by way of mirrored() and ring(),
 * and outlineOf() hands out copies at the wanted scale. The hidden and features tables keep the
 * same unscaled units and are multiplied when asked. A ware without a box hides nothing, and one
 * without features is Infinity away from them.
 */
import type { Point } from '../../../../engine';

/** A corner, and how far from it its rounding begins. */
type Corner = readonly [x: number, y: number, round?: number];

/** As round as the neighbouring corners let it be. */
const o = 999;

function rounded(corners: readonly Corner[]): Point[] {
  // A corner without a round gets 6, also when mirrored() copies it with round undefined.
  return corners.flatMap(([x, y, round = 6], i) => {
    const towards = ([tx, ty]: Corner) => {
      // At most half of the side, so that the curves of two neighbours can meet at its middle but
      // not cross. On a side of 60, round 6 gives 0.1 and round 999 gives 0.5.
      const share = Math.min(0.5, round / Math.hypot(tx - x, ty - y));
      return { x: (tx - x) * share, y: (ty - y) * share };
    };
    // at(-1) and the remainder close the polygon: the first corner has the last as its neighbour,
    // and the other way round.
    const [a, b] = [towards(corners.at(i - 1)!), towards(corners[(i + 1) % corners.length])];
    const parts = round > 12 ? 7 : 3;
    return Array.from({ length: parts + 1 }, (_, k) => {
      // A quadratic curve with the corner as its control point, written relative to that corner: k
      // = 0 gives the corner plus a, k = parts the corner plus b, and in between it bends towards
      // the corner without reaching it.
      const [early, late] = [(1 - k / parts) ** 2, (k / parts) ** 2];
      return { x: x + a.x * early + b.x * late, y: y + a.y * early + b.y * late };
    });
  });
}

/** The whole of a thing from its right half, top to bottom. */
const mirrored = (...half: Corner[]): Point[] =>
  rounded([
    ...half,
    ...half
      .filter(([x]) => x)
      .map(([x, y, round]): Corner => [-x, y, round])
      .reverse(),
  ]);

const ring = (count: number, radius: (i: number) => number, round: number): Point[] =>
  rounded(
    Array.from({ length: count }, (_, i): Corner => {
      // Goes clockwise from the top, as y points down. For the star, i = 0 is a tip at (0, -116)
      // before rounding, and i = 1 a notch at radius 70.
      const angle = (2 * Math.PI * i) / count;
      return [radius(i) * Math.sin(angle), -radius(i) * Math.cos(angle), round];
    }),
  );

/** The things that get painted: x within ±100, y within ±115 and down. */
// biome-ignore format: one thing a line
const outlines = {
  shirt: mirrored([0, -62, o], [28, -92], [62, -86, 20], [102, -34], [76, -12], [64, -26], [68, 100, 12]),
  egg: mirrored([46, -112, o], [94, -10, o], [92, 74, o], [44, 110, o]),
  kite: mirrored([0, -118, 12], [104, -26, 14], [0, 112, 12]),
  fish: rounded([[-104, 0, 26], [-66, -76, o], [22, -84, o], [62, -26], [100, -66, 14], [90, 0, o], [100, 66, 14], [62, 26], [22, 84, o], [-66, 76, o]]),
  balloon: mirrored([52, -114, o], [102, -66, o], [94, 16, o], [28, 78]),
  house: mirrored([0, -112, 16], [104, -22, 10], [82, -16], [82, 104, 10]),
  heart: mirrored([0, -52], [30, -98, o], [100, -92, o], [104, 8, o], [0, 102, 16]),
  mug: rounded([[-92, -74, 12], [70, -74, 12], [66, 98, 56], [-88, 98, 56]]),
  lantern: mirrored([44, -84], [100, -58, o], [100, 52, o], [44, 78]),
  cat: mirrored([34, -62], [88, -106, 16], [92, -30, 20], [108, 50, o], [52, 96, o]),
  vase: mirrored([56, -110], [34, -72, o], [104, -30, o], [92, 60, o], [48, 96], [56, 110]),
  lolly: mirrored([80, -114, 76], [84, 76, 22]),
  dress: mirrored([0, -80, o], [24, -110], [50, -104], [52, -60, o], [38, -30, 12], [102, 92], [50, 112, o]),
  apple: mirrored([0, -66, 10], [44, -94, o], [106, -56, o], [94, 56, o], [42, 112, o], [0, 94, 14]),
  butterfly: mirrored([0, -42], [48, -100, o], [106, -98, o], [100, -16, o], [68, 8], [102, 46, o], [78, 108, o], [26, 96, o], [0, 56]),
  bag: mirrored([78, -62, 10], [96, 106, 20]),
  mitten: rounded([[-72, 88], [-92, -30, o], [-62, -114, o], [36, -114, o], [54, -24], [84, -56, o], [112, -18, o], [56, 56, o], [50, 88]]),
  owl: mirrored([44, -86], [80, -110, 10], [80, -52, o], [104, 30, o], [62, 104, o]),
  flower: ring(18, (i) => (i % 3 ? 106 : 66), o),
  bell: mirrored([64, -98, o], [72, 30, o], [102, 72, 12], [92, 88, 10]),
  cushion: mirrored([0, -82, o], [98, -100, 14], [82, 0, o], [98, 100, 14], [0, 82, o]),
  teapot: mirrored([44, -66], [92, -34, o], [92, 66, o], [48, 94]),
  star: ring(10, (i) => (i % 2 ? 70 : 116), 20),
  ball: ring(12, () => 103, o),
};

/**
 * A new outline also needs an entry in trimmings, or that table no longer compiles; hidden and
 * features are Partial and give no such reminder.
 */
export type Ware = keyof typeof outlines;
export const wares = Object.keys(outlines) as Ware[];

/** Where large trimmings hide the paint, on both sides of the middle: x from and to, y from and to. */
const hidden: Partial<Record<Ware, readonly [number, number, number, number]>> = {
  owl: [0, 46, -74, -36],
  butterfly: [0, 9, -64, 68],
  house: [0, 17, 61, 104],
  cat: [25, 47, 7, 29],
};

export function isHidden(ware: Ware, scale: number, { x, y }: Point): boolean {
  // The absolute x below makes one box serve both sides. At scale 2.42 the cat's covers x 60.5 to
  // 113.7 and y 16.9 to 70.2, and pointsOf() leaves such points out.
  const box = hidden[ware]?.map((side) => side * scale);
  return box !== undefined && Math.abs(x) >= box[0] && Math.abs(x) <= box[1] && y >= box[2] && y <= box[3];
}

/**
 * Circles around the eyes and mouth that trimmings.ts draws, with some room to spare: an eye of
 * radius 8 gets 10.
 */
const face = (y: number): number[][] => [
  [-19, y, 10],
  [0, y + 13, 12],
  [19, y, 10],
];
/** Eyes, mouths and the like: x, y and radius. */
const features: Partial<Record<Ware, number[][]>> = {
  kite: face(-66),
  fish: [
    [-62, -18, 14],
    [-79, 14, 12],
  ],
  house: [
    [0, -62, 15],
    [0, 80, 18],
  ],
  heart: face(46),
  cat: [
    [-36, 18, 13],
    [36, 18, 13],
    [0, 46, 16],
  ],
  lolly: face(42),
  apple: face(56),
  star: face(-62),
};

/** How far a point is from the nearest of them. */
export const fromFeatures = (ware: Ware, scale: number, { x, y }: Point): number =>
  Math.min(...(features[ware] ?? []).map(([fx, fy, r]) => Math.hypot(x - fx * scale, y - fy * scale) - r * scale));

export const outlineOf = (ware: Ware, scale: number): Point[] =>
  outlines[ware].map(({ x, y }) => ({ x: x * scale, y: y * scale }));

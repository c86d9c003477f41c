/**
 * The shapes that colliders, hit tests and silhouettes use, in units of a figure at scale 1, feet at y = 0, anticlockwise.
 * They are numbers of their own and never measured from a drawing, or a rounder pig would lose levels.
 */
export type Shape = 'toy' | 'half' | 'animal' | 'vehicle' | 'round' | 'thing';

interface Point {
  readonly x: number;
  readonly y: number;
}

const points = (...numbers: number[]): readonly Point[] =>
  numbers.flatMap((x, i) => (i % 2 ? [] : [{ x, y: numbers[i + 1] }]));

/** The right half, from the feet up; the left half mirrors it. */
const even = (...numbers: number[]): readonly Point[] => {
  const right = points(...numbers);
  return [...right, ...right.map(({ x, y }) => ({ x: -x, y })).reverse()];
};

const outlines: Readonly<Record<Shape, Readonly<Record<string, readonly Point[]>>>> = {
  toy: {
    stand: /*#__PURE__*/ even(12, 0, 24, 4, 28, 20, 26, 46, 42, 66, 44, 94, 34, 126, 14, 138),
    // Walkers roll over small steps instead of catching on them.
    walk: /*#__PURE__*/ even(7, 0, 18, 5, 26, 18, 26, 46, 42, 66, 44, 94, 34, 126, 14, 138),
    lie: /*#__PURE__*/ points(22, 2, 22, 44, -30, 52, -62, 84, -104, 74, -112, 30, -92, 2),
  },
  half: {
    stand: /*#__PURE__*/ even(14, 0, 24, 5, 44, 14, 48, 36, 34, 62, 32, 100, 14, 118),
    walk: /*#__PURE__*/ even(7, 0, 18, 5, 42, 16, 48, 36, 34, 62, 32, 100, 14, 118),
    lie: /*#__PURE__*/ points(22, 2, 22, 50, -40, 58, -94, 50, -104, 14, -90, 2),
  },
  animal: {
    stand: /*#__PURE__*/ even(32, 0, 42, 12, 44, 50, 30, 76),
    walk: /*#__PURE__*/ even(12, 0, 32, 6, 44, 24, 44, 50, 30, 76),
  },
  vehicle: {
    stand: /*#__PURE__*/ even(36, 0, 46, 10, 46, 34, 28, 58),
  },
  round: {
    stand: /*#__PURE__*/ even(16, 0, 36, 14, 46, 40, 36, 68, 16, 82),
  },
  thing: {
    stand: /*#__PURE__*/ even(38, 0, 42, 8, 42, 76, 36, 84),
  },
};

/** The polygon of a figure for a pose: "stand", "walk" or "lie"; what has no such pose stands. */
export function outline(figure: { readonly shape: Shape }, pose = 'stand'): readonly Point[] {
  const own = outlines[figure.shape];
  return own[pose] ?? own.stand;
}

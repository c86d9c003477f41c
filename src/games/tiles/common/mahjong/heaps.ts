/** Column and row in half tiles, from the upper left, and the layer. */
export type HeapPlace = readonly [x: number, y: number, layer: number];

const corners = [
  [-1, -1],
  [1, -1],
  [-1, 1],
  [1, 1],
];

/**
 * For makers: heaps layers on a mirror-symmetric shape of "#", each half a tile off the one below, wherever `support`
 * tiles carry one. The top loses tiles, keeping the symmetry, until whole sets are left. Lower layers come first.
 */
export function heap(shape: string, layers: number, support: number, setSize: number): HeapPlace[] {
  const rows = shape.split(' ');
  const right = 2 * (rows[0].length - 1);
  let places = rows.flatMap((row, y) =>
    [...row].flatMap((sign, x): HeapPlace[] => (sign === '#' ? [[2 * x, 2 * y, 0]] : [])),
  );
  const has = (...place: HeapPlace) => places.some((other) => other.join() === place.join());
  for (let layer = 1; layer < layers; layer++)
    for (let y = layer % 2; y <= 2 * (rows.length - 1); y += 2)
      for (let x = layer % 2; x <= right; x += 2)
        if (corners.filter(([dx, dy]) => has(x + dx, y + dy, layer - 1)).length >= support) places.push([x, y, layer]);
  while (places.length % setSize) {
    const top = places.at(-1)!;
    const middle = places.findLast(([x, , layer]) => 2 * x === right && (layer === top[2] || setSize === 2));
    const [x, y, layer] = middle && places.length % setSize === 1 ? middle : top;
    places = places.filter(
      (other) => other[1] !== y || other[2] !== layer || (other[0] !== x && other[0] !== right - x),
    );
  }
  return places;
}

/** Triangles with places in a texture, y down; `u` and `v` are 0 to 1 over the whole painting. */
export interface Triangles {
  readonly positions: Float32Array;
  readonly uvs: Float32Array;
  readonly indices: Uint32Array;
}

/** Where a picture lies: its box on the node (y down), its own size and the margin around it. */
export interface Place {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
  readonly pictureWidth: number;
  readonly pictureHeight: number;
  readonly margin: number;
}

type Corners = readonly [left: number, top: number, right: number, bottom: number];

/** Corners keep their size, edges stretch one way. */
export function sliced(place: Place, slice: Corners): Triangles {
  const { left, top, width, height, pictureWidth, pictureHeight, margin } = place;
  // An empty bar would leave its two ends.
  if (!width || !height) return nothing;
  // A node smaller than its corners squeezes them.
  const kx = Math.min(1, width / (slice[0] + slice[2] || 1));
  const ky = Math.min(1, height / (slice[1] + slice[3] || 1));
  const xs = [left - margin, left + slice[0] * kx, left + width - slice[2] * kx, left + width + margin];
  const ys = [top - margin, top + slice[1] * ky, top + height - slice[3] * ky, top + height + margin];
  const us = [-margin, slice[0], pictureWidth - slice[2], pictureWidth + margin].map((x) => shareX(place, x));
  const vs = [-margin, slice[1], pictureHeight - slice[3], pictureHeight + margin].map((y) => shareY(place, y));
  return grid(xs, ys, us, vs);
}

/** Repeats in its own size from the upper left corner on; the texture has no margin and goes on beyond its edges. */
export function tiled({ left, top, width, height, pictureWidth, pictureHeight }: Place, offsetX: number): Triangles {
  const shift = offsetX - Math.floor(offsetX);
  return grid(
    [left, left + width],
    [top, top + height],
    [shift, shift + width / pictureWidth],
    [0, height / pictureHeight],
  );
}

/** The strip between `from` and `from + range`. Where it reaches an edge, the margin beyond shows too. */
export function strip(place: Place, along: 'x' | 'y', from: number, range: number): Triangles {
  const cut = (value: number) => Math.min(1, Math.max(0, value));
  const low = cut(Math.min(from, from + range));
  const high = cut(Math.max(from, from + range));
  if (high <= low) return nothing;
  const box = whole(place);
  const ends = (size: number, more: number): [number, number] => [
    low === 0 ? -more : low * size,
    high === 1 ? size + more : high * size,
  ];
  if (along === 'x') [box.left, box.right] = ends(place.width, box.moreX).map((x) => place.left + x);
  // Shares count from the lower edge up.
  else [box.bottom, box.top] = ends(place.height, box.moreY).map((y) => place.top + place.height - y);
  return mapped(place, [box.left, box.top, box.right, box.top, box.right, box.bottom, box.left, box.bottom]);
}

/** A sector about `centre`: shares of a full turn from +x, anticlockwise; a negative range runs clockwise. */
export function sector(place: Place, from: number, range: number, centre: readonly [number, number]): Triangles {
  const share = Math.min(1, Math.abs(range));
  if (!share) return nothing;
  const { left, top, right, bottom } = whole(place);
  if (share === 1) return mapped(place, [left, top, right, top, right, bottom, left, bottom]);
  const start = (range < 0 ? from + range : from) * 2 * Math.PI;
  const end = start + share * 2 * Math.PI;
  const cx = place.left + centre[0] * place.width;
  const cy = place.top + (1 - centre[1]) * place.height;
  const corners = [
    [right, top],
    [left, top],
    [left, bottom],
    [right, bottom],
  ].map(([x, y]) => {
    const angle = Math.atan2(cy - y, x - cx);
    return { x, y, angle: angle + Math.ceil((start - angle) / (2 * Math.PI)) * 2 * Math.PI };
  });
  const between = corners.filter(({ angle }) => angle > start && angle < end).sort((a, b) => a.angle - b.angle);
  const edge = (angle: number) => {
    const dx = Math.cos(angle);
    const dy = -Math.sin(angle);
    const far = (way: number, low: number, high: number) => (way > 1e-9 ? high / way : way < -1e-9 ? low / way : 1e9);
    const length = Math.min(far(dx, left - cx, right - cx), far(dy, top - cy, bottom - cy));
    return [cx + dx * length, cy + dy * length];
  };
  return mapped(place, [cx, cy, ...edge(start), ...between.flatMap(({ x, y }) => [x, y]), ...edge(end)]);
}

/** Any triangles on the node, each point showing what of the picture lies there. */
function mapped(place: Place, points: readonly number[], indices?: readonly number[]): Triangles {
  const uvs = points.map((value, i) =>
    i % 2
      ? shareY(place, ((value - place.top) / place.height) * place.pictureHeight)
      : shareX(place, ((value - place.left) / place.width) * place.pictureWidth),
  );
  return {
    positions: new Float32Array(points),
    uvs: new Float32Array(uvs),
    indices: new Uint32Array(indices ?? fan(points.length / 2)),
  };
}

export const nothing: Triangles = {
  positions: new Float32Array(6),
  uvs: new Float32Array(6),
  indices: new Uint32Array([0, 1, 2]),
};

/** A share of the whole painting, from a place in the picture's own box. */
const shareX = ({ pictureWidth, margin }: Place, x: number) => (x + margin) / (pictureWidth + 2 * margin);
const shareY = ({ pictureHeight, margin }: Place, y: number) => (y + margin) / (pictureHeight + 2 * margin);

function whole({ left, top, width, height, pictureWidth, pictureHeight, margin }: Place) {
  const moreX = (margin * width) / pictureWidth;
  const moreY = (margin * height) / pictureHeight;
  return {
    moreX,
    moreY,
    left: left - moreX,
    top: top - moreY,
    right: left + width + moreX,
    bottom: top + height + moreY,
  };
}

const fan = (points: number) => Array.from({ length: points - 2 }, (_, i) => [0, i + 1, i + 2]).flat();

function grid(xs: number[], ys: number[], us: number[], vs: number[]): Triangles {
  const positions: number[] = [];
  const uvs: number[] = [];
  const indices: number[] = [];
  const row = xs.length;
  ys.forEach((y, j) => {
    xs.forEach((x, i) => {
      positions.push(x, y);
      uvs.push(us[i], vs[j]);
      if (!i || !j) return;
      const at = j * row + i;
      indices.push(at - row - 1, at - row, at, at - row - 1, at, at - 1);
    });
  });
  return { positions: new Float32Array(positions), uvs: new Float32Array(uvs), indices: new Uint32Array(indices) };
}

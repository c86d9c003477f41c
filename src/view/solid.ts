import type { Picture } from '../engine/picture';
import { newContext } from './canvas';
import { Box } from './painter/box';
import { paintSvg } from './painter/paint';

/** Cells along a picture's width, and pixels along a cell's: a gap that fills a quarter of a pixel counts. */
const [across, fine] = [40, 3];
/** Where two shapes meet within a pixel, it stays clear by a quarter at most; nobody sees that. */
const seam = 255 * 0.74;

/**
 * The largest upright box in which a picture has no gap, in its own units; y down. It is looked up in a tiny painting.
 */
export function solidBox(picture: Picture): Box | undefined {
  const [width, height] = [picture.width, picture.height].map((length) => length + 2 * picture.margin);
  const down = Math.max(1, Math.round((across * height) / width));
  const [columns, rows] = [across * fine, down * fine];
  const context = newContext(columns, rows);
  paintSvg(context, picture.svg(), 0, 0, columns / width, rows / height);
  const { data } = context.getImageData(0, 0, columns, rows);
  context.canvas.width = context.canvas.height = 0;
  const isFull = (x: number, y: number) => {
    // One line of a cell may hold a seam; glass fills more of it.
    let faint = 0;
    for (let row = y * fine; row < (y + 1) * fine; row++)
      for (let column = x * fine; column < (x + 1) * fine; column++) {
        const alpha = data[4 * (row * columns + column) + 3];
        if (alpha < seam || (alpha < 255 && ++faint > fine)) return false;
      }
    return true;
  };
  const found = largestBox(across, down, isFull);
  if (!found) return undefined;
  const box = new Box();
  const corner = (x: number, y: number) =>
    box.add((x * width) / across - picture.margin, (y * height) / down - picture.margin);
  corner(found.left, found.top);
  corner(found.right, found.bottom);
  return box;
}

/** The largest box of whole cells that are all full. */
export function largestBox(width: number, height: number, isFull: (x: number, y: number) => boolean): Box | undefined {
  let best: Box | undefined;
  /** How many full cells stand above each other, down to the present row. */
  const heights = Array.from({ length: width }, () => 0);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) heights[x] = isFull(x, y) ? heights[x] + 1 : 0;
    for (let left = 0; left < width; left++) {
      let low = Number.POSITIVE_INFINITY;
      for (let right = left; right < width && heights[right]; right++) {
        low = Math.min(low, heights[right]);
        if ((right + 1 - left) * low <= (best ? best.width * best.height : 0)) continue;
        best = new Box();
        best.add(left, y + 1 - low);
        best.add(right + 1, y + 1);
      }
    }
  }
  return best;
}

import type { Rect } from '../../engine/math';
import type { Picture } from '../../engine/picture';

/** What lies before the background that is painted now, as boxes around the middle of the screen, y down. */
let boards: readonly Rect[] = [];

/** Paints a background for a screen on which these boards lie before it. */
export function behind(before: readonly Rect[], paint: () => string): string {
  boards = before;
  try {
    return paint();
  } finally {
    boards = [];
  }
}

const places = 6;

/**
 * Whether boards hide more than a third of a thing, so that it is better left out: scraps would look out from under them.
 * The middle of the thing lies so far from that of the screen, y down.
 */
export function isHidden(x: number, y: number, width: number, height = width): boolean {
  if (!boards.length) return false;
  let hidden = 0;
  for (let i = 0; i < places ** 2; i++) {
    const [across, down] = [((i % places) + 0.5) / places - 0.5, (Math.floor(i / places) + 0.5) / places - 0.5];
    const [px, py] = [x + across * width, y + down * height];
    if (
      boards.some((board) => px > board.x && px < board.x + board.width && py > board.y && py < board.y + board.height)
    )
      hidden++;
  }
  return hidden > places ** 2 / 3;
}

/** Marks what nobody sees through, so that the background behind it leaves out what it mostly hides. */
export const asBoard = <P extends Picture>(picture: P): P => Object.assign(picture, { isBoard: true });

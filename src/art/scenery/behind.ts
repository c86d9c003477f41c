import type { Rect } from '../../engine/math';
import type { Picture } from '../../engine/picture';

/**
 * Marks what nobody sees through, so that the background behind it leaves out what it mostly hides. A picture that doesn't
 * fill its box says which `parts` of it do.
 */
export const asBoard = <P extends Picture>(
  picture: P,
  parts: readonly Rect[] = [{ x: 0, y: 0, width: picture.width, height: picture.height }],
): P => Object.assign(picture, { solid: parts });

/** The screen on which a background is painted now, around its middle, y down. */
interface Scene {
  readonly boards: readonly Rect[];
  readonly screen: Rect;
  /** What was left out. */
  readonly hidden: string[];
}
let scene: Scene | undefined;

/**
 * A background for a screen on which these boards lie before it. It is looked at when it is first shown; where nothing had
 * to stay away, it is the same picture as without boards.
 */
export function behind(boards: readonly Rect[], screen: Rect, painted: Picture): Picture {
  let shown: { svg: string; hidden: string[] } | undefined;
  const look = () => {
    if (shown) return shown;
    const hidden: string[] = [];
    scene = { boards, screen, hidden };
    try {
      shown = { svg: painted.svg(), hidden };
    } finally {
      scene = undefined;
    }
    return shown;
  };
  return {
    ...painted,
    get name() {
      const { hidden } = look();
      return hidden.length ? `${painted.name} without ${hidden}` : painted.name;
    },
    svg: () => look().svg,
  };
}

/** What the display takes of the screen's upper edge, with a key in each corner, and each key of its lower corners. */
const display = { side: 24, from: 24, to: 136, key: 128 };
const [keyWidth, keyHeight] = [150, 140];
const places = 6;

/**
 * Whether a thing is better left out, since boards or the display would leave only a scrap of it: together with the screen's edge and its
 * keys they hide more than a third. Its middle lies so far from that of the screen, y down.
 */
export function isHidden(x: number, y: number, width: number, height = width): boolean {
  if (!scene) return false;
  const { boards, screen, hidden } = scene;
  const isIn = (px: number, py: number, box: Rect) =>
    px > box.x && px < box.x + box.width && py > box.y && py < box.y + box.height;
  const isUnderDisplay = (px: number, py: number) =>
    (Math.abs(px) < 375 - display.side || Math.abs(px) > screen.width / 2 - display.key) &&
    py > screen.y + display.from &&
    py < screen.y + display.to;
  const isUnderKey = (px: number, py: number) =>
    Math.abs(px) > screen.width / 2 - keyWidth && py > screen.y + screen.height - keyHeight;
  let [byBoards, byOthers] = [0, 0];
  for (let i = 0; i < places ** 2; i++) {
    const px = x + width * (((i % places) + 0.5) / places - 0.5);
    const py = y + height * ((Math.floor(i / places) + 0.5) / places - 0.5);
    if (isUnderDisplay(px, py) || boards.some((board) => isIn(px, py, board))) byBoards++;
    else if (!isIn(px, py, screen) || isUnderKey(px, py)) byOthers++;
  }
  const isScrap = byBoards > 1 && byBoards + byOthers > places ** 2 / 3;
  if (isScrap) hidden.push(`${Math.round(x)} ${Math.round(y)}`);
  return isScrap;
}

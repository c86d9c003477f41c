import type { Picture } from '../engine/picture';
import { ink, night, type ToneName, tone, white } from './palette';
import { area, at, disc, drawing, faded, light, lit, num, oval, rect, shade } from './shapes';

const { paper, sun } = tone;

/** Flat paper that carries texts; it has no lip, since it can't be touched. */
export function plaque(width: number, height: number, radius = 36, shadow = 8): Picture {
  return drawing(
    `plaque ${width}×${height} ${radius} ${shadow}`,
    [0, 0, width, height],
    () => rect(0, shadow, width, height, radius, ink, faded(0.16)) + rect(0, 0, width, height, radius, paper.base),
  );
}

/** A round-ended plaque for a number with its picture. */
export const counter = (width = 210, height = 64) => plaque(width, height, height / 2, 6);

/** A row of a list. */
export function listRow(width = 626, height = 124): Picture {
  return drawing(
    `row ${width}×${height}`,
    [0, 0, width, height + 6],
    () => rect(0, 6, width, height, 34, paper.lip) + rect(0, 0, width, height, 34, white),
  );
}

/** A thick paper card with a picture's floor in its upper part, and a strip for its name. */
export function pictureTile(width: number, height: number, floor: string, strip = 58): Picture {
  return drawing(`tile ${width}×${height} ${floor} ${strip}`, [0, 0, width, height], () =>
    [
      light(paper),
      `<rect y="8" width="${width}" height="${height}" rx="36" ${shade()}/>`,
      rect(0, 0, width, height, 36, paper.lip),
      rect(0, 0, width, height - 10, 36, lit(paper)),
      rect(12, 12, width - 24, height - 22 - strip, 24, floor),
    ].join(''),
  );
}

/**
 * A window: frame with a head for the title, paper inside. `paperTop` is where the paper begins; with tabs above it,
 * the paper's upper left corner is straight, so that the first tab grows out of it.
 */
export function windowFrame(
  width: number,
  height: number,
  options: { tone?: ToneName; paperTop?: number; tabs?: boolean } = {},
): Picture {
  const { tone: name = 'sky', paperTop = 124, tabs = false } = options;
  const t = tone[name];
  return drawing(
    `window ${width}×${height} ${name} ${paperTop} ${tabs}`,
    [0, 0, width, height],
    () => {
      const [x, w, bottom] = [14, width - 28, height - 30];
      const sheet = `M${x} ${paperTop}H${x + w - 46}a46 46 0 0 1 46 46V${bottom - 46}a46 46 0 0 1-46 46H${x + 46}a46 46 0 0 1-46-46z`;
      return [
        light(t),
        rect(0, 18, width, height, 60, ink, faded(0.35)),
        rect(0, 0, width, height, 60, t.lip),
        rect(0, 0, width, height - 14, 60, lit(t)),
        tabs ? area(sheet, paper.base) : rect(x, paperTop, w, bottom - paperTop, 46, paper.base),
      ].join('');
    },
    24,
  );
}

/** A tab above a window's paper; the chosen one is paper itself, 12 higher, and reaches down into the sheet. */
export function tab(chosen: boolean, width = chosen ? 156 : 150, name: ToneName = 'sky'): Picture {
  return drawing(`tab ${chosen} ${width} ${name}`, [0, 0, width, chosen ? 130 : 110], () =>
    chosen ? rect(0, 0, width, 130, 34, paper.base) : rect(0, 0, width, 110, 30, tone[name].lip),
  );
}

/** The banner of a result: `width` is its front, the tails reach 58 further on both sides. */
export function ribbon(width = 430, name: ToneName = 'berry'): Picture {
  const t = tone[name];
  const h = width / 2;
  return drawing(`ribbon ${width} ${name}`, [-h - 58, 0, width + 116, 134], () =>
    [
      light(t),
      area(`M${-h - 58} 30H${-h + 40}V134H${-h - 58}l30-52zM${h + 58} 30H${h - 40}V134H${h + 58}l-30-52z`, t.lip),
      area(`M${-h} 116h40v18zM${h} 116h-40v18z`, t.deep),
      rect(-h, 0, width, 118, 22, t.lip),
      rect(-h, 0, width, 106, 22, lit(t)),
    ].join(''),
  );
}

/** What winners stand on; their feet are 40 below its upper edge. */
export function goldStand(width = 452): Picture {
  const k = width / 452;
  return drawing(`stand ${width}`, [0, 0, width, 98 * k], () =>
    at(width / 2, 0, oval(0, 58, 226, 40, sun.lip) + oval(0, 40, 226, 40, sun.base) + oval(0, 38, 188, 29, sun.hi), k),
  );
}

/** The dark strip of a short message. */
export function toast(width = 270, height = 72): Picture {
  return drawing(`toast ${width}×${height}`, [0, 0, width, height], () =>
    rect(0, 0, width, height, height / 2, night, faded(0.86)),
  );
}

/** The groove of a progress bar; `barFill` lies 6 inside it. */
export function barTrack(width = 300, height = 48): Picture {
  return drawing(
    `track ${width}×${height}`,
    [0, 0, width, height],
    () =>
      rect(0, 0, width, height, height / 2, paper.lip) +
      rect(6, 6, width - 12, height - 12, height / 2, night, faded(0.16)),
  );
}

/** The filled part of a progress bar; never narrower than it is high. */
export function barFill(width: number, height = 36, name: ToneName = 'leaf'): Picture {
  const w = Math.max(width, height);
  return drawing(
    `fill ${w}×${height} ${name}`,
    [0, 0, w, height],
    () =>
      light(tone[name]) +
      rect(0, 0, w, height, height / 2, lit(tone[name])) +
      (w > 1.6 * height ? rect(height / 3, height / 6, w - 0.83 * height, height / 5, 4, white, faded(0.5)) : ''),
  );
}

/** A stage on the way through an endless game: a medal for its number. */
export function stageDisc(reached: boolean, size = 66): Picture {
  const t = reached ? sun : tone.off;
  const r = size / 2;
  return drawing(
    `stage ${reached} ${size}`,
    [0, 0, size, size + 5],
    () => light(t) + disc(r, r + 5, r, t.lip) + disc(r, r, r, lit(t)),
  );
}

/** A small tilted flag such as "new" on the corner of a tile. */
export function cornerFlag(width = 92, name: ToneName = 'berry'): Picture {
  const t = tone[name];
  return drawing(`flag ${width} ${name}`, [0, 0, width, 52], () =>
    at(
      width / 2,
      26,
      rect(-width / 2 + 2, -17, width - 4, 42, 16, ink, faded(0.18)) +
        rect(-width / 2 + 2, -22, width - 4, 42, 16, t.base) +
        rect(-width / 2 + 10, -18, width - 20, 5, 3, t.hi),
      1,
      7,
    ),
  );
}

/** A switch of the settings, thumb left or right. */
export function toggle(on: boolean): Picture {
  const t = on ? tone.leaf : tone.off;
  return drawing(`toggle ${on}`, [0, 0, 132, 72], () =>
    [
      light(paper),
      rect(0, 0, 132, 68, 34, t.lip),
      rect(0, 5, 132, 63, 32, t.base),
      disc(on ? 97 : 35, 40, 30, ink, faded(0.2)),
      disc(on ? 97 : 35, 36, 30, paper.lip),
      disc(on ? 97 : 35, 32, 30, lit(paper)),
    ].join(''),
  );
}

/** A field to write into. */
export function inputField(width: number, height = 88): Picture {
  return drawing(
    `input ${width}×${height}`,
    [0, 0, width, height],
    () => rect(0, 0, width, height, 28, paper.lip) + rect(4, 6, width - 8, height - 10, 24, white),
  );
}

/** A speech bubble; its tail points down at `tail` (from the left edge), which needs 26 below the bubble. */
export function bubble(width: number, height: number, tail = num(width / 3)): Picture {
  return drawing(`bubble ${width}×${height} ${tail}`, [0, 0, width, height + 26], () => {
    const d = `M${tail - 18} ${height - 6}q10 22-8 32q34-4 44-32z`;
    return (
      at(0, 8, rect(0, 0, width, height, 32, ink) + area(d, ink), 1, 0, faded(0.16)) +
      rect(0, 0, width, height, 32, white) +
      area(d, white)
    );
  });
}

import type { Picture } from '../../engine/picture';
import { sign } from '../drawing/glyphs';
import { letter } from '../drawing/letters';
import { ink, night, type ToneName, tone, white } from '../drawing/palette';
import {
  area,
  at,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  num,
  oval,
  rays,
  rect,
  shade,
  star,
} from '../drawing/shapes';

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

function ribbonMarkup(width: number, name: ToneName): string {
  const t = tone[name];
  const h = width / 2;
  return [
    light(t),
    area(`M${-h - 58} 30H${-h + 40}V134H${-h - 58}l30-52zM${h + 58} 30H${h - 40}V134H${h + 58}l-30-52z`, t.lip),
    area(`M${-h} 116h40v18zM${h} 116h-40v18z`, t.deep),
    rect(-h, 0, width, 118, 22, t.lip),
    rect(-h, 0, width, 106, 22, lit(t)),
  ].join('');
}

/** The ribbon of a title or result: `width` is its front, the tails reach 58 further on both sides. */
export function ribbon(width = 430, name: ToneName = 'berry'): Picture {
  return drawing(`ribbon ${width} ${name}`, [-width / 2 - 58, 0, width + 116, 134], () => ribbonMarkup(width, name));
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
      rect(0, 0, width, height, height / 2, white) +
      rect(6, 6, width - 12, height - 12, height / 2, '#B4A6D2') +
      rect(6, 11, width - 12, height - 17, height / 2, '#CDC2E4'),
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

/** Round the key of the level that comes next. */
export const nextRing = (width: number, height: number, radius: number): Picture =>
  drawing(`next level ${width}×${height}`, [0, 0, width + 20, height + 20], () =>
    rect(4, 4, width + 12, height + 12, radius, 'none', `stroke="${sun.base}" stroke-width="8"`),
  );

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

/** The plaque of a rank's title, 1 to 11: from plain wood to a crowned one with wings and gems. */
export function rankPlaque(rank: number, width = 320): Picture {
  const names: readonly ToneName[] = [
    'cocoa',
    'orange',
    'leaf',
    'teal',
    'sky',
    'navy',
    'grape',
    'pink',
    'berry',
    'sun',
    'grape',
  ];
  const t = tone[names[Math.max(0, Math.min(10, rank - 1))]];
  const gem = rank > 9 ? tone.berry : tone.sky;
  return drawing(
    `rank ${rank} ${width}`,
    [-width / 2, 0, width, 110],
    () => {
      const w = width / 2;
      const tail = (side: number) =>
        area(`M${side * (w - 60)} 40H${side * w}L${side * (w - 20)} 68L${side * w} 96H${side * (w - 60)}z`, t.lip);
      const feathers = (side: number) =>
        [0, 1, 2]
          .map((i) =>
            area(
              `M${side * (w - 70)} ${72 - 16 * i}Q${side * (w - 10)} ${60 - 22 * i} ${side * (w - 4 - 9 * i)} ${24 - 10 * i}Q${side * (w - 50)} ${26 - 8 * i} ${side * (w - 80)} ${46 - 10 * i}z`,
              i % 2 ? white : sun.hi,
            ),
          )
          .join('');
      return [
        light(t),
        light(sun),
        rank > 6 ? feathers(-1) + feathers(1) : rank > 2 ? tail(-1) + tail(1) : '',
        rect(-w + 34, 28, width - 68, 78, 30, rank > 4 ? sun.lip : t.lip),
        rect(-w + 34, 22, width - 68, 76, 30, rank > 4 ? lit(sun) : t.hi),
        rect(-w + 42, 30, width - 84, 60, 23, t.lip),
        rect(-w + 42, 34, width - 84, 56, 22, lit(t)),
        rank > 8
          ? area('M-34 26L-40-2L-18 10L0-12L18 10L40-2L34 26z', sun.lip, 'transform="translate(0 4)"') +
            area('M-34 24L-40-4L-18 8L0-14L18 8L40-4L34 24z', lit(sun)) +
            disc(0, 14, 7, gem.base) +
            disc(-2, 12, 2.5, gem.hi)
          : rank > 3
            ? area('M0 2l6 12l13 2l-9.5 9l2.2 13L0 32l-11.7 6l2.2-13l-9.5-9l13-2z', sun.base)
            : '',
      ].join('');
    },
    24,
  );
}

/** The banner of a result without its word: a ribbon before rays and a star, or before a rain cloud. */
export function resultBanner(won: boolean, width = 430, hasRibbon = true): Picture {
  const h = width / 2;
  return drawing(`result ${won} ${width} ${hasRibbon}`, [-h - 58, 59 - h, width + 116, width], () => {
    const cloud = [
      disc(-64, -10, 44, '#A9B7D6'),
      disc(62, -6, 46, '#A9B7D6'),
      disc(0, -34, 62, '#C3CEE6'),
      line('M-120 150l-8 26M-40 150l-8 26M40 150l-8 26M120 150l-8 26', tone.sky.hi, 9),
    ];
    const rise = [
      at(0, 59, area(rays(14, h, 6), sun.hi), 1, 0, faded(0.45)),
      at(0, -4, area(star(5, 76, 38), sun.lip, 'stroke="#E8890C" stroke-width="10" stroke-linejoin="round"')),
      at(0, -12, area(star(5, 76, 38), sun.base, 'stroke="#FFBF1F" stroke-width="10" stroke-linejoin="round"')),
      at(0, -14, area(star(5, 52, 26), sun.hi)),
    ];
    return (won ? rise : cloud).join('') + (hasRibbon ? ribbonMarkup(width, won ? 'berry' : 'sky') : '');
  });
}

/** The banner of a won first stage without its word: its medal has a tick, and an arrow leads on to the second one. */
export function stageBanner(): Picture {
  return drawing('stage banner', [-273, -156, 546, 430], () => {
    const medal = (x: number, reached: boolean) => {
      const t = reached ? sun : tone.off;
      return disc(x, -46, 74, t.lip) + disc(x, -54, 74, lit(t)) + disc(x, -54, 56, t.hi, faded(0.6));
    };
    return [
      light(sun),
      light(tone.off),
      line('M-24 -54h38M-2 -78l26 24l-26 24', white, 16),
      medal(-130, true),
      sign('done', -130, -54, 92),
      medal(130, false),
      letter('2', 130, -54, 76, tone.off.deep, 0.06),
      ribbonMarkup(430, 'sky'),
    ].join('');
  });
}

import { type TextLine, type TextRun, textLines } from '../engine/textLines';
import { letterWidth } from '../engine/textWidth';
import type { Context } from './canvas';
import { fontFamily } from './font';

/** All that decides how a label looks. */
export interface Letters {
  readonly text: string;
  readonly size: number;
  readonly lineHeight: number;
  readonly color: string;
  readonly align?: 'left' | 'center' | 'right';
  /** The colour of the contour below, which makes cut letters for coloured grounds. */
  readonly cut?: string;
  /** False: thin letters also where names and titles have stronger ones. */
  readonly strong?: boolean;
  /** Whether colour and size marks in the text count. */
  readonly rich?: boolean;
}

/** Where letters go: a box of `width` × `height`, with `margin` on all sides for contours and swings. */
interface LettersBox {
  readonly lines: readonly TextLine[];
  readonly width: number;
  readonly height: number;
  readonly margin: number;
}

/** Shares of the letter size. */
const baseline = 0.38;
const overshoot = 0.1;

/** One going over all letters: `weight` is the width of their stroke, `drop` how much lower they stand. */
interface Layer {
  readonly weight: (run: TextRun, line: TextLine) => number;
  readonly drop: number;
  readonly color?: string;
}
const contour: Layer = { weight: () => 0.2, drop: 0.035 };
const face: Layer = { weight: () => 0.028, drop: 0 };
const thin: Layer = { weight: () => 0, drop: 0 };
/** The font has one weight: a stroke makes names and titles stronger. Sentences are small and long, and stay thin. */
const onPaper: Layer = {
  weight: ({ size }, { runs }) => {
    if (size >= 48) return 0.03;
    const length = runs.reduce((sum, { text }) => sum + text.length, 0);
    return size <= 30 && length > 4 ? 0 : 0.018;
  },
  drop: 0,
};

export function lettersBox({ text, size, lineHeight, cut, rich }: Letters): LettersBox {
  const lines = textLines(text, size, rich);
  const largest = Math.max(...lines.map((line) => line.size));
  // Half of the contour's stroke lies outside the letters.
  const outside = largest * (overshoot + (cut ? 0.1 + contour.drop : 0));
  return {
    lines,
    width: Math.max(...lines.map((line) => line.width)),
    height: lines.length * lineHeight,
    margin: Math.ceil(outside + Math.max(0, (largest - lineHeight) / 2)),
  };
}

/** Paints letters at `scale` pixels a unit; (x, y) is the pixel at the upper left corner of the margin. */
export function paintLetters(
  context: Context,
  letters: Letters,
  { lines, width, margin }: LettersBox,
  x: number,
  y: number,
  scale: number,
): void {
  const { lineHeight, color, cut, align = 'center', strong = true } = letters;
  const free = { left: 0, center: 0.5, right: 1 }[align];
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = 1;
  context.setLineDash([]);
  context.lineJoin = context.lineCap = 'round';
  context.textAlign = 'left';
  context.textBaseline = 'alphabetic';
  const layers = cut ? [{ ...contour, color: cut }, face] : [strong ? onPaper : thin];
  for (const layer of layers) {
    lines.forEach((line, i) => {
      let left = margin + (width - line.width) * free;
      const base = margin + (i + 0.5) * lineHeight + baseline * line.size;
      for (const run of line.runs) {
        const weight = layer.weight(run, line);
        context.font = `${run.size * scale}px ${fontFamily}, sans-serif`;
        context.fillStyle = context.strokeStyle = layer.color ?? run.color ?? color;
        context.lineWidth = weight * run.size * scale;
        // Whole pixels for the line, so that the same word looks the same everywhere.
        const bottom = y + Math.round((base + layer.drop * run.size) * scale);
        for (const letter of run.text) {
          const at = x + left * scale;
          if (weight) context.strokeText(letter, at, bottom);
          context.fillText(letter, at, bottom);
          left += letterWidth(letter, run.size);
        }
      }
    });
  }
}

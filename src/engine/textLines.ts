import { textWidth } from './textWidth';

/** Letters of one size and colour. */
export interface TextRun {
  readonly text: string;
  readonly size: number;
  /** Missing: the label's own colour. */
  readonly color?: string;
}

export interface TextLine {
  readonly runs: readonly TextRun[];
  readonly width: number;
  /** The largest letters' size, which the line is centred by. */
  readonly size: number;
}

const mark = /\[color=([^\]]+)\]|\[size=(\d+(?:\.\d+)?)\]|\[\/(color|size)\]/g;

/**
 * A label's lines. With `rich`, "[color=#f00]…[/color]" and "[size=40]…[/size]" change what stands between them; marks
 * may lie in each other and span lines. Any other brackets are text.
 */
export function textLines(text: string, size: number, rich = false): TextLine[] {
  const lines: TextRun[][] = [[]];
  const colors: string[] = [];
  const sizes: number[] = [];
  const add = (part: string) => {
    part.split('\n').forEach((piece, i) => {
      if (i > 0) lines.push([]);
      if (piece) lines[lines.length - 1].push({ text: piece, size: sizes.at(-1) ?? size, color: colors.at(-1) });
    });
  };
  let at = 0;
  for (const found of rich ? text.matchAll(mark) : []) {
    add(text.slice(at, found.index));
    at = found.index + found[0].length;
    if (found[1]) colors.push(found[1]);
    else if (found[2]) sizes.push(Number(found[2]));
    else (found[3] === 'color' ? colors : sizes).pop();
  }
  add(text.slice(at));
  return lines.map((runs) => ({
    runs,
    width: runs.reduce((sum, run) => sum + textWidth(run.text, run.size), 0),
    size: runs.length ? Math.max(...runs.map((run) => run.size)) : size,
  }));
}

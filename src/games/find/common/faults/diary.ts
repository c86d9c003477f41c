import type { ToneName } from '../../../../art/drawing/palette';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import type { Placed } from '../scenes/things';

export interface DiaryLevel {
  date: string;
  /** A fault stands in brackets, the wrong character before the right one: "公[圆园]". */
  text: string;
  /** What the student has written, if it is no diary. */
  paper?: string;
  /** What is drawn beside it. */
  sketch?: Placed;
  cover: ToneName;
  time: number;
  /** The hand shows the first fault. */
  guide?: boolean;
}

export interface Square {
  shown: string;
  /** Where `shown` is wrong. */
  right?: string;
  /** A sign that may not begin a line, and so ends this one. */
  squeezed?: string;
  at: Spot;
}

/** The page's squares, and what is written in them. Short texts have larger ones. */
export function pageOf(text: string) {
  const signs = [...text.matchAll(/\[(.)(.)\]|./gsu)];
  const [columns, cell] = signs.length <= 62 ? [8, 82] : [9, 73];
  const places: (Omit<Square, 'at'> & { place: number })[] = [];
  const indent = 2;
  let next = indent;
  for (const [whole, wrong, right] of signs) {
    if (whole === '\n') next = columns * Math.ceil(next / columns) + indent;
    else if (next % columns === 0 && /[，。！？、：]/.test(whole)) places.at(-1)!.squeezed = whole;
    else places.push({ shown: wrong ?? whole, right, place: next++ });
  }
  const rows = Math.max(Math.ceil(next / columns), Math.floor(732 / cell));
  const [left, top] = [(-columns * cell) / 2, -108 + (rows * cell) / 2];
  const squares = places.map(({ place, ...square }): Square => {
    const [column, row] = [place % columns, Math.floor(place / columns)];
    return { ...square, at: [left + (column + 0.5) * cell, top - (row + 0.5) * cell] };
  });
  return { columns, rows, cell, left, top, squares };
}

const diarySolution = (text: string): Solution =>
  pageOf(text).squares.flatMap(({ right, at }) => (right ? [{ tap: at }] : []));

export type Entry = readonly [idea: string, date: string, text: string, paper?: string, sketch?: Placed];

const covers: readonly ToneName[] = ['sky', 'leaf', 'grape', 'teal', 'orange'];

/** The level of a diary entry, for makers. Long pages leave more time for reading. */
export const diaryOf = ([idea, date, text, paper, sketch]: Entry, index: number) => ({
  idea,
  date,
  text,
  paper,
  sketch,
  cover: covers[index % covers.length],
  time: pageOf(text).squares.length > 62 ? 90 : 60,
  guide: index === 0 || undefined,
  solution: diarySolution(text),
});

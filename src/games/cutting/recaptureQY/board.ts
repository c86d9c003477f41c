import type { Point, Rect } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { cutPolygon } from '../../../kits/shapes/cutPolygon';

/** A level without its looks, for making and solving it. Pushes of some units are left out. */
export interface Board {
  pieces: readonly (readonly Point[])[];
  beings: readonly Being[];
  /** Everybody wants to be alone. */
  alone: boolean;
}

export interface Being {
  at: Point;
  captor: boolean;
  /** What no stroke may touch. */
  box: Rect;
}

export type Stroke = readonly [from: Point, to: Point];

export const pieceOf = ({ pieces }: Board, { at }: Being) => pieces.findIndex((piece) => pointInPolygon(at, piece));

export function isFree(board: Board): boolean {
  const places = board.beings.map((being) => pieceOf(board, being));
  if (board.alone) return new Set(places).size === places.length;
  const taken = new Set(places.filter((_, i) => board.beings[i].captor));
  return !board.beings.some(({ captor }, i) => !captor && taken.has(places[i]));
}

/** What a stroke leaves: pieces without a target are gone, with all on them. */
export function afterStroke(board: Board, [from, to]: Stroke): Board {
  const pieces = board.pieces.flatMap((piece) => {
    const parts = cutPolygon(from, to, piece);
    return parts.length ? parts : [piece];
  });
  const next = { ...board, pieces };
  const places = board.beings.map((being) => pieceOf(next, being));
  const held = new Set(places.filter((_, i) => !board.beings[i].captor));
  return {
    alone: board.alone,
    pieces: pieces.filter((_, i) => held.has(i)),
    beings: board.beings.filter((_, i) => held.has(places[i])),
  };
}

interface Span {
  from: number;
  to: number;
}

/** Where a line runs through a box, if it does. */
function spanIn({ x, y, width, height }: Rect, at: Point, way: Point): Span | undefined {
  let [from, to] = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (const [start, step, low, high] of [
    [at.x, way.x, x, x + width],
    [at.y, way.y, y, y + height],
  ]) {
    if (Math.abs(step) < 1e-9) {
      if (start < low || start > high) return undefined;
      continue;
    }
    const ends = [(low - start) / step, (high - start) / step];
    from = Math.max(from, Math.min(...ends));
    to = Math.min(to, Math.max(...ends));
  }
  return from <= to ? { from, to } : undefined;
}

/** Where it runs through the ground. */
function chordsOf(piece: readonly Point[], at: Point, way: Point): Span[] {
  const side = piece.map((p) => (p.y - at.y) * way.x - (p.x - at.x) * way.y);
  const meets: number[] = [];
  for (const [i, a] of piece.entries()) {
    const next = (i + 1) % piece.length;
    if (side[i] > 0 === side[next] > 0) continue;
    const share = side[i] / (side[i] - side[next]);
    const b = piece[next];
    meets.push((a.x + share * (b.x - a.x) - at.x) * way.x + (a.y + share * (b.y - a.y) - at.y) * way.y);
  }
  meets.sort((a, b) => a - b);
  return meets.flatMap((from, i) => (i % 2 || meets[i + 1] === undefined ? [] : [{ from, to: meets[i + 1] }]));
}

/** The longest strokes along the line through two points that touch nobody. */
export function strokesAlong(board: Board, a: Point, b: Point): Stroke[] {
  const length = Math.hypot(b.x - a.x, b.y - a.y);
  if (length < 1) return [];
  const way = { x: (b.x - a.x) / length, y: (b.y - a.y) / length };
  const chords = board.pieces.flatMap((piece) => chordsOf(piece, a, way));
  if (!chords.length) return [];
  const blocked = board.beings.flatMap(({ box }) => spanIn(box, a, way) ?? []).sort((one, two) => one.from - two.from);
  const gaps: Span[] = [];
  let from = Number.NEGATIVE_INFINITY;
  for (const block of blocked) {
    if (block.from > from) gaps.push({ from, to: block.from });
    from = Math.max(from, block.to);
  }
  gaps.push({ from, to: Number.POSITIVE_INFINITY });
  const place = (t: number) => ({ x: a.x + t * way.x, y: a.y + t * way.y });
  return gaps.flatMap((gap): Stroke[] => {
    const cut = chords.filter((chord) => chord.from > gap.from && chord.to < gap.to);
    if (!cut.length) return [];
    return [[place(Math.min(...cut.map((c) => c.from)) - 0.5), place(Math.max(...cut.map((c) => c.to)) + 0.5)]];
  });
}

const corners = ({ x, y, width, height }: Rect): Point[] => [
  { x: x - 1, y: y - 1 },
  { x: x + width + 1, y: y - 1 },
  { x: x + width + 1, y: y + height + 1 },
  { x: x - 1, y: y + height + 1 },
];

/** The lines that part people in every possible way: each runs by two of their corners. */
const allLines = (marks: readonly Point[]) => marks.flatMap((a, i) => marks.slice(i + 1).map((b): Stroke => [a, b]));

/** Those that everybody tries first. */
const plainLines = (marks: readonly Point[]) =>
  marks.flatMap((a): Stroke[] => [
    [a, { x: a.x + 100, y: a.y }],
    [a, { x: a.x, y: a.y + 100 }],
  ]);

/** All boards that one stroke can lead to, one for each way of parting those who are left. */
function partings(board: Board, linesBy: (marks: readonly Point[]) => readonly Stroke[]): Board[] {
  const marks = board.beings.flatMap(({ box }) => corners(box));
  const found = new Map<string, Board>();
  for (const [a, b] of linesBy(marks))
    for (const stroke of strokesAlong(board, a, b)) {
      const next = afterStroke(board, stroke);
      const key = next.beings.map((being) => `${being.at.x},${being.at.y}:${pieceOf(next, being)}`).join(' ');
      if (!found.has(key)) found.set(key, next);
    }
  return [...found.values()];
}

/** Whether so many strokes can free everybody; "plain" ones are level or upright. */
export function canFree(board: Board, strokes: number, plain = false): boolean {
  if (isFree(board)) return true;
  return (
    strokes > 0 && partings(board, plain ? plainLines : allLines).some((next) => canFree(next, strokes - 1, plain))
  );
}

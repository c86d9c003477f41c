import type { Point } from '../../../engine';
import { segmentsMeet } from '../../../engine/geometry';
import { CalType, RoleType } from './MREvent';

export interface Line {
  startPos: Point;
  endPos: Point;
}

export const edgesOf = (outline: readonly Point[]): Line[] =>
  outline.map((startPos, i) => ({ startPos, endPos: outline[(i + 1) % outline.length] }));

/** The straight way, or the first of four detours that crosses no wall; the last two follow the board's axes. */
export function getMovePosArr(e: Point, t: Point, walls: readonly Line[]): Point[] | undefined {
  const at = (x: number, y: number) => ({ x, y });
  const ways = [[t], [at(t.x, e.y), t], [at(e.x, t.y), t], [at(e.x, 0), at(t.x, 0), t], [at(0, e.y), at(0, t.y), t]];
  const isClear = (to: Point, i: number, way: Point[]) =>
    !walls.some(({ startPos, endPos }) => segmentsMeet(i ? way[i - 1] : e, to, startPos, endPos));
  return ways.find((way) => way.every(isClear));
}

/** Not the length of the walk: every point is measured from the start. */
export const getDis = (e: Point, way: readonly Point[]): number =>
  way.reduce((sum, { x, y }) => sum + Math.sqrt((x - e.x) ** 2 + (y - e.y) ** 2), 0);

/** Whom the hero goes to next; of two that are equally near, the earlier one. */
export function nextTarget<T>(
  hero: Point,
  figures: readonly T[],
  placeOf: (figure: T) => Point,
  walls: readonly Line[],
) {
  let best: { dis: number; movePos: Point[]; roleObj: T } | undefined;
  for (const roleObj of figures) {
    const movePos = getMovePosArr(hero, placeOf(roleObj), walls);
    if (!movePos) continue;
    const dis = getDis(hero, movePos);
    if (!best || dis < best.dis) best = { dis, movePos, roleObj };
  }
  return best;
}

/** The hero's number after a meeting; nothing after a lost fight. */
export function afterMeeting(hero: number, kind: RoleType, operation: CalType, number: number): number | undefined {
  if (kind === RoleType.敌人) return hero > number ? hero + number : undefined;
  return operation === CalType.乘 ? hero * number : hero + number;
}

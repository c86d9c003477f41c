import type { Point } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { cellSpot, cornerSpot, type Ends, outlineOf, type Plan, stakesOf } from '../common/stakes/plan';
import type { Role } from './level';
import { afterMeeting, edgesOf, getMovePosArr, type Line, nextTarget } from './model';

/** Who stands where, by cells. */
export interface Position {
  ropes: readonly Ends[];
  hero: number;
  left: readonly number[];
}

/** A rope's end carried from one corner to another, and whom the hero meets then. */
export interface Step {
  move: Ends;
  /** The rope is rolled up, not hung elsewhere. */
  folds: boolean;
  met: number[];
  next: Position;
}

/** Plays a yard without nodes, and without regard to numbers. */
export class Plays {
  private readonly corners: Point[] = [];
  private readonly cells: Point[];
  private readonly border: Line[];
  private readonly known = new Map<string, Step[]>();

  /** `ropes` as they hang at the start, which tells their lengths. */
  constructor(
    plan: Plan,
    private readonly ropes: readonly Ends[],
  ) {
    const point = ([x, y]: readonly number[]) => ({ x, y });
    for (const corner of stakesOf(plan)) this.corners[corner] = point(cornerSpot(plan, corner));
    this.cells = Array.from({ length: plan.columns * plan.rows }, (_, cell) => point(cellSpot(plan, cell)));
    this.border = edgesOf(outlineOf(plan).map(point));
  }

  private wallsOf(ropes: readonly Ends[]): Line[] {
    const hung = ropes.filter(([a, b]) => a !== b);
    return [...hung.map(([a, b]) => ({ startPos: this.corners[a], endPos: this.corners[b] })), ...this.border];
  }

  /** Whom the hero meets as the ropes hang. */
  walk({ ropes, hero, left }: Position): Pick<Step, 'met' | 'next'> {
    const walls = this.wallsOf(ropes);
    const met: number[] = [];
    for (;;) {
      const target = nextTarget(this.cells[hero], left, (cell) => this.cells[cell], walls)?.roleObj;
      if (target === undefined) return { met, next: { ropes, hero, left } };
      met.push(target);
      hero = target;
      left = left.filter((cell) => cell !== target);
    }
  }

  /** Whether he once leaves somebody aside who is nearer on foot: nobody plans that by eye. */
  strays({ ropes, hero, left }: Position): boolean {
    const walls = this.wallsOf(ropes);
    const { met } = this.walk({ ropes, hero, left });
    return met.some((target, i) => {
      const from = this.cells[met[i - 1] ?? hero];
      const walkTo = (cell: number) => {
        const way = getMovePosArr(from, this.cells[cell], walls);
        if (!way) return Number.POSITIVE_INFINITY;
        return way.reduce((sum, place, i) => sum + distance(place, way[i - 1] ?? from), 0);
      };
      const others = left.filter((cell) => !met.slice(0, i + 1).includes(cell));
      return others.some((cell) => walkTo(cell) < walkTo(target) - 1);
    });
  }

  /** Whether he goes round a corner. */
  turns({ ropes, hero, left }: Position): boolean {
    const walls = this.wallsOf(ropes);
    const { met } = this.walk({ ropes, hero, left });
    return met.some(
      (target, i) => getMovePosArr(this.cells[met[i - 1] ?? hero], this.cells[target], walls)!.length > 1,
    );
  }

  /** The moves along the cells' sides that set the hero going. */
  steps(position: Position, mayHang: boolean): Step[] {
    const key = `${position.ropes}|${position.hero}|${position.left}|${mayHang}`;
    const steps = this.known.get(key) ?? this.find(position, mayHang);
    this.known.set(key, steps);
    return steps;
  }

  private find(position: Position, mayHang: boolean): Step[] {
    const { ropes } = position;
    const steps: Step[] = [];
    const span = (a: number, b: number) => {
      const [p, q] = [this.corners[a], this.corners[b]];
      return p.x === q.x || p.y === q.y ? Math.abs(p.x - q.x + p.y - q.y) : Number.POSITIVE_INFINITY;
    };
    for (const [i, [a, b]] of ropes.entries()) {
      const walkWith = (ends: Ends) => this.walk({ ...position, ropes: ropes.map((one, j) => (j === i ? ends : one)) });
      if (a === b || !walkWith([a, a]).met.length) continue;
      for (const [from, fixed] of [
        [a, b],
        [b, a],
      ]) {
        if (ropes.findIndex((ends) => ends.includes(from)) !== i) continue;
        for (const to of mayHang ? Object.keys(this.corners).map(Number) : [fixed]) {
          if (span(fixed, to) > span(...this.ropes[i])) continue;
          const walked = walkWith([fixed, to]);
          if (walked.met.length) steps.push({ move: [from, to], folds: to === fixed, ...walked });
        }
      }
    }
    return steps;
  }
}

/** The hero's number after these meetings, if he lives. */
export const numberAfter = (number: number, met: readonly number[], roles: readonly Role[]) =>
  met.reduce<number | undefined>((hero, cell) => {
    const [, kind, operation, value] = roles.find((role) => role[0] === cell)!;
    return hero === undefined ? hero : afterMeeting(hero, kind, operation, value);
  }, number);

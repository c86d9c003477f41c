import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { ParticleType } from './PinDef';

export interface PinLevel {
  /**
   * Three rows of three signs, and the floor. Flasks: "W" water, "L" lava, "l" a few drops of it, "V" venom, "o" empty,
   * "E" endless water.
   * Chutes fall to the side they point to: "\" and "/" always, ">" and "<" until their pin is pulled, "}" and "{" once it
   * is pushed in. On the floor: "F" the fish, "S" the shark, "." a drain.
   */
  rows: readonly string[];
  place?: number;
  guide?: readonly Spot[];
  idea?: string;
  solution?: Solution;
}

export interface Pin {
  /** Where its ring is while it is in. */
  ring: Spot;
  /** Degrees of the way out. */
  angle: number;
  /** From the ring to the tip. */
  length: number;
  travel: number;
  isOut: boolean;
}

export interface Flask {
  /** The middle of its neck. */
  at: Spot;
  kind: ParticleType;
  drops: number;
}

export const wallThickness = 14;
export const floorY = -480;
export const basinTop = -296;
/** Near enough to each other that a pin which is drawn out to the side stays clear of the screen's edge. */
export const pitch = 180;
export const columnX = (column: number) => pitch * (column - 1);
const neckY = (row: number) => 290 - 243 * row;

/** The right halves, from the rim down. */
// biome-ignore format: a row of points
export const flaskWall: Spot[] = [[80, 184], [80, 80], [32, 24], [32, -16]];
// biome-ignore format: a row of points
export const basinWall: Spot[] = [[82, basinTop - floorY], [82, 44], [72, 18], [50, 7], [0, 7]];
export const mirrored = (way: readonly Spot[]): Spot[] => way.map(([x, y]) => [-x, y]);

const contents: Record<string, readonly [ParticleType, number]> = {
  W: [ParticleType.Water, 99],
  L: [ParticleType.Lave, 99],
  l: [ParticleType.Lave, 9],
  V: [ParticleType.venom, 99],
  E: [ParticleType.Water, Number.POSITIVE_INFINITY],
  o: [ParticleType.None, 0],
};
const facings: Record<string, number> = { '\\': 1, '>': 1, '}': 1, '/': -1, '<': -1, '{': -1 };
const slope = 30;
/** From the middle of a trapdoor to the boards on its sides. */
const hinge = 38;

/** What the signs of the three upper rows stand for. Pins are known by row and column: "01". */
export function plumbingOf(rows: readonly string[]) {
  const flasks: Flask[] = [];
  const chutes: Spot[][] = [];
  const pins = new Map<string, Pin>();
  for (const [row, signs] of rows.slice(0, 3).entries())
    for (const [column, sign] of [...signs].entries()) {
      const [x, y] = [columnX(column), neckY(row)];
      const name = `${row}${column}`;
      if (sign in contents) {
        const [kind, drops] = contents[sign];
        // Its ring keeps clear of the rings below it and beside it.
        const below = rows[row + 1][column];
        const isLeft = column === 0 || (column === 1 && signs[2] !== '.');
        const out = '<>{}'.includes(below) ? facings[below] : isLeft ? -1 : 1;
        flasks.push({ at: [x, y], kind, drops });
        pins.set(name, { ring: [x + 76 * out, y], angle: out > 0 ? 0 : 180, length: 124, travel: 78, isOut: false });
      } else if (sign in facings) {
        const to = facings[sign];
        const on = (dx: number): Spot => [x + to * dx, Math.round(y + 130 - dx * Math.tan((slope * Math.PI) / 180))];
        const isFixed = '\\/'.includes(sign);
        const [topX, topY] = on(-hinge);
        chutes.push([[topX, topY + 58], on(-hinge), ...(isFixed ? [on(124)] : [])]);
        if (!isFixed) {
          chutes.push([on(hinge), on(124)]);
          const angle = to > 0 ? 180 - slope : slope;
          pins.set(name, { ring: on(-74), angle, length: 136, travel: 82, isOut: '}{'.includes(sign) });
        }
        // A board stops the rush, so that it falls straight down; where two chutes meet, it hangs below the other.
        if (facings[signs[column + 2 * to]] !== -to)
          chutes.push([
            [x + to * 220, y + 70],
            [x + to * 220, y + 10],
            [x + to * 212, y - 24],
          ]);
        else
          chutes.push([
            [x + to * 260, y + 60],
            [x + to * 260, y - 20],
            [x + to * 248, y - 50],
          ]);
      }
    }
  return { flasks, chutes, pins };
}

/** The drag that pulls a pin that is in, or pushes one in that is out. */
export function slide({ ring: [x, y], angle, travel }: Pin, isOut: boolean): Move & { drag: Spot[] } {
  const along = (way: number): Spot => [
    Math.round(x + way * Math.cos((angle * Math.PI) / 180)),
    Math.round(y + way * Math.sin((angle * Math.PI) / 180)),
  ];
  return { drag: isOut ? [along(travel), along(-14)] : [along(0), along(travel)], for: 0.4 };
}

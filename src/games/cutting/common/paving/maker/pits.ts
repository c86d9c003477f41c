import type { Dice } from '../../../../../kits/makers/Dice';
import type { Pool } from '../level';
import type { Corner } from '../look';

export const shapes = ['box', 'ledge', 'uneven', 'vee', 'steps', 'tooth', 'tilt', 'stairs'] as const;
export type Shape = (typeof shapes)[number];

/** Far below every screen. */
export const depth = -900;
/** Between a plug and the walls of its gap. */
const slack = 2.5;

/** A gap between two rims: its floor, and the underside of what fits into it, both from left to right. */
export interface Pit {
  a: Corner;
  b: Corner;
  floor: readonly Corner[];
  under: readonly Corner[];
  water?: Pool;
}

export function pitOf(shape: Shape, a: Corner, b: Corner, dice: Dice): Pit {
  const [x0, yL] = a;
  const [x1, yR] = b;
  const width = x1 - x0;
  const low = Math.min(yL, yR);
  const solid = (floor: readonly Corner[]): Pit => ({ a, b, floor, under: floor });
  /** Two ledges above deep water. */
  const shaft = (lowL: number, lowR: number): Pit => {
    const [eL, eR] = [dice.between(26, 40, 2), dice.between(26, 40, 2)];
    const [left, right] = [x0 + eL, x1 - eR];
    const middle = Math.round((left + right) / 2);
    const step: Corner[] =
      lowL === lowR
        ? []
        : [
            [middle, lowL],
            [middle, lowR],
          ];
    return {
      a,
      b,
      floor: [
        [x0, lowL],
        [left, lowL],
        [left, depth],
        [right, depth],
        [right, lowR],
        [x1, lowR],
      ],
      under: [[x0, lowL], ...step, [x1, lowR]],
      water: [left, right, Math.min(lowL, lowR) - dice.between(70, 100, 10)],
    };
  };
  switch (shape) {
    case 'box': {
      const y = low - dice.between(80, 140, 5);
      return solid([
        [x0, y],
        [x1, y],
      ]);
    }
    case 'ledge': {
      const y = low - dice.between(60, 110, 5);
      return shaft(y, y);
    }
    case 'uneven': {
      const y = low - dice.between(50, 70, 5);
      const deeper = y - dice.between(30, 50, 5);
      return dice.chance(0.5) ? shaft(y, deeper) : shaft(deeper, y);
    }
    case 'vee': {
      // One climbs whatever is not upright: above the slants there are walls.
      const [collar, y] = [low - dice.between(44, 56, 4), low - dice.between(115, 150, 5)];
      const [sL, sR] = [dice.between(25, 0.3 * width, 5), dice.between(25, 0.3 * width, 5)];
      return solid([
        [x0, collar],
        [x0 + sL, y],
        [x1 - sR, y],
        [x1, collar],
      ]);
    }
    case 'steps': {
      const middle = Math.round(x0 + width * (0.35 + 0.3 * dice.random()));
      const [y, deeper] = [low - dice.between(50, 70, 5), low - dice.between(105, 140, 5)];
      const [l, r] = dice.chance(0.5) ? [y, deeper] : [deeper, y];
      return solid([
        [x0, l],
        [middle, l],
        [middle, r],
        [x1, r],
      ]);
    }
    case 'tooth': {
      const [y, deeper] = [low - dice.between(40, 60, 5), low - dice.between(110, 150, 5)];
      const [eL, eR] = [dice.between(40, 0.3 * width, 5), dice.between(40, 0.3 * width, 5)];
      return solid([
        [x0, y],
        [x0 + eL, y],
        [x0 + eL, deeper],
        [x1 - eR, deeper],
        [x1 - eR, y],
        [x1, y],
      ]);
    }
    case 'tilt': {
      const [y, deeper] = [low - dice.between(40, 60, 5), low - dice.between(110, 140, 5)];
      const [l, r] = dice.chance(0.5) ? [y, deeper] : [deeper, y];
      return solid([
        [x0, l],
        [x1, r],
      ]);
    }
    case 'stairs': {
      const depths = [dice.between(45, 60, 5), dice.between(75, 95, 5), dice.between(110, 140, 5)];
      if (dice.chance(0.5)) depths.reverse();
      if (dice.chance(0.3)) depths.push(depths.shift()!);
      const at = (i: number) => Math.round(x0 + (width * i) / 3);
      return solid(
        depths.flatMap((deep, i): Corner[] => [
          [at(i), low - deep],
          [at(i + 1), low - deep],
        ]),
      );
    }
  }
}

/** The plug is a little narrower than its gap between upright walls; slanted ones take it in as it is. */
export function plugOf({ a, b, under }: Pit, narrower = slack): Corner[] {
  const outline = [a, ...under, b];
  return outline.map(([x, y], i): Corner => {
    for (const [from, to] of [
      [i - 1, i],
      [i, i + 1],
    ]) {
      const [p, q] = [outline[from], outline[to]];
      if (!p || !q || p[0] !== q[0]) continue;
      // Going down on the way to the right, a wall has the plug on its right.
      return [x + (q[1] < p[1] ? narrower : -narrower), y];
    }
    return [x, y];
  });
}

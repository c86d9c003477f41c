import { type Ground, grounds } from '../../../art/scenery/seasons';
import { seeded } from '../../../engine';
import { distanceToSegment } from '../../../engine/geometry';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { soldierWarLevel } from './level';
import { foeNames, reach, type SoldierWarLevel } from './things';

/** Cells in pairs of x and y; the hero's comes first. */
const cells = (...numbers: number[]) => numbers.flatMap((x, i): Spot[] => (i % 2 ? [] : [[x, numbers[i + 1]]]));

/** Strengths begin with the hero's. `detours` is how often the straight way to the next foe leads over a stronger one. */
const plans: readonly { idea: string; strengths: number[]; places: Spot[]; detours: number }[] = [
  { idea: 'grow', strengths: [5, 3, 7], places: cells(-170, -340, 170, -20, -130, 310), detours: 0 },
  { idea: 'weakest first', strengths: [6, 4, 9, 15], places: cells(0, -370, -220, -20, 220, -20, 0, 320), detours: 0 },
  {
    idea: 'equal loses',
    strengths: [10, 8, 10, 24, 40],
    places: cells(0, -20, -220, -330, 220, -330, -220, 300, 220, 300),
    detours: 0,
  },
  {
    idea: 'go round',
    strengths: [8, 5, 12, 20, 36],
    places: cells(0, -370, 0, -20, 0, 330, -240, 110, 240, -150),
    detours: 1,
  },
  {
    idea: 'upgrade',
    strengths: [12, 9, 18, 33, 60, 120],
    places: cells(-130, -380, 170, -330, -230, -60, 230, 10, -160, 310, 130, 330),
    detours: 0,
  },
  {
    idea: 'go round',
    strengths: [7, 6, 11, 21, 42, 80, 150],
    places: cells(0, -380, 0, -20, -245, -190, 245, -190, -245, 160, 245, 160, 0, 340),
    detours: 2,
  },
  {
    idea: 'twins',
    strengths: [13, 12, 21, 23, 32, 96, 169, 196],
    places: cells(0, -20, -140, -370, 140, -370, -255, -80, 255, -80, -245, 220, 245, 220, 0, 350),
    detours: 1,
  },
  {
    idea: 'equal loses',
    strengths: [9, 7, 9, 16, 25, 41, 66, 107],
    places: cells(-245, -380, 0, -260, 245, -380, -245, -20, 245, -20, 0, 100, -245, 340, 245, 340),
    detours: 2,
  },
  {
    idea: 'twins',
    strengths: [18, 16, 19, 45, 54, 89, 98, 265, 562],
    places: cells(0, -20, -250, -370, 0, -370, 250, -370, -250, -20, 250, -20, -250, 330, 0, 330, 250, 330),
    detours: 3,
  },
  {
    idea: 'go round',
    strengths: [4, 3, 6, 12, 21, 43, 86, 168, 186, 520],
    places: cells(0, -400, -250, -270, 250, -270, 0, -150, -250, -20, 250, -20, 0, 100, -250, 230, 250, 230, 0, 360),
    detours: 4,
  },
];

const point = ([x, y]: Spot) => ({ x, y });
const isClear = (from: Spot, to: Spot, others: readonly Spot[], by: number) =>
  others.every((other) => distanceToSegment(point(other), point(from), point(to)) > by);

const bends = Array.from({ length: 23 * 31 }, (_, i): Spot => [30 * (i % 23) - 330, 30 * Math.floor(i / 23) - 460]);

/** A stroke through the cells in their order, which bends round those whose turn has not come. */
function strokeThrough(order: readonly Spot[]): Spot[] | undefined {
  const stroke = [order[0]];
  for (let i = 1; i < order.length; i++) {
    const [from, to, later] = [order[i - 1], order[i], order.slice(i + 1)];
    const clear = (a: Spot, b: Spot) => isClear(a, b, later, reach + 22);
    if (!clear(from, to)) {
      const length = ([x, y]: Spot) => Math.hypot(x - from[0], y - from[1]) + Math.hypot(x - to[0], y - to[1]);
      const [bend] = bends.filter((spot) => clear(from, spot) && clear(spot, to)).sort((a, b) => length(a) - length(b));
      if (!bend) return undefined;
      stroke.push(bend);
    }
    stroke.push(to);
  }
  return stroke;
}

function makeLevel(index: number) {
  const { idea, strengths, places, detours } = plans[index];
  const dice = new Dice(seeded(index + 1));
  const seasons = Object.keys(grounds) as Ground[];
  for (let tries = 0; tries < 5000; tries++) {
    const order = index ? [places[0], ...dice.mix(places.slice(1))] : places;
    const blocked = order.slice(1).filter((to, i) => !isClear(order[i], to, order.slice(i + 2), reach)).length;
    const stroke = blocked === detours && strokeThrough(order);
    if (!stroke) continue;
    const faces = dice.mix(foeNames.slice(0, -1));
    const foes = order.slice(1).map(([x, y], i) => {
      const isBoss = index > 3 && i === order.length - 2;
      return [x, y, strengths[i + 1], isBoss ? 'dragon' : faces[i % faces.length]] as const;
    });
    const level: SoldierWarLevel = {
      idea,
      ground: seasons[Math.floor(index / 2) % seasons.length],
      hero: [...places[0], strengths[0]],
      foes: foes.sort((a, b) => b[1] - a[1]),
      ...(index === 0 && { guide: stroke }),
    };
    const solution = [{ drag: stroke, for: Math.round(3.5 * stroke.length) / 10 }];
    const trial = {
      kind: GameTypeDef.SoldierWar,
      folder: 'soldierWar',
      level: () => soldierWarLevel(level, 1),
      solution,
    };
    if (tryLevel(trial).win && isSteady(trial)) return { ...level, solution };
  }
  throw new Error(`No field for level ${index + 1}.`);
}

export const make = () => Object.fromEntries(plans.map((_, i) => [52001 + i, makeLevel(i)]));

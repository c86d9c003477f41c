import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import { bestHerd, type Herd, leaveBlindly, listed } from '../common/runners/drawHerd';
import type { Runner } from '../common/runners/herd';
import { kindCount } from '../common/runners/runnerNode';
import { type TrackField, trackRoot, trackStage } from './level';
import { trackWords } from './words';

interface Plan {
  idea: string;
  size: readonly [lines: number, columns: number];
  /** The corners, as "line,column"; without them the track runs round the edge. */
  track?: string;
  /** The animals stand outside the track. */
  hasPond?: boolean;
  kinds: number;
  /** How many lap at once on the way of the solution. */
  crowd: number;
}

const plans: readonly Plan[] = [
  { idea: 'three of a kind vanish', size: [6, 5], kinds: 2, crowd: 2 },
  { idea: 'wait for a gap', size: [9, 6], kinds: 3, crowd: 4 },
  { idea: 'queues on both banks', size: [12, 7], track: '4,0 4,6 7,6 7,0', hasPond: true, kinds: 3, crowd: 3 },
  { idea: 'the third of a kind stands deep inside', size: [11, 7], kinds: 5, crowd: 5 },
  { idea: 'a track with a bend inwards', size: [11, 7], track: '0,0 0,4 4,4 4,6 10,6 10,0', kinds: 4, crowd: 4 },
  { idea: 'a full field', size: [12, 8], kinds: 6, crowd: 6 },
  { idea: 'a short track fills quickly', size: [12, 8], track: '4,0 4,7 7,7 7,0', hasPond: true, kinds: 5, crowd: 4 },
  { idea: 'a track with two bends', size: [13, 8], track: '0,0 0,5 3,5 3,7 12,7 12,2 9,2 9,0', kinds: 7, crowd: 7 },
  { idea: 'two pens on one track', size: [13, 8], track: '0,0 0,7 12,7 12,0 7,0 7,3 5,3 5,0', kinds: 6, crowd: 6 },
  { idea: 'every kind at once', size: [13, 8], kinds: 8, crowd: 8 },
];

function cornersOf({ size: [lines, columns], track }: Plan): TrackField['corners'] {
  const text = track ?? `0,0 0,${columns - 1} ${lines - 1},${columns - 1} ${lines - 1},0`;
  return text.split(' ').map((pair) => pair.split(',').map(Number) as [number, number]);
}

/** Nobody may stand straight behind a corner: lapping animals poke their heads out there before they turn. */
function mapOf(plan: Plan): string[] {
  const [lines, columns] = plan.size;
  const corners = cornersOf(plan);
  const legs = corners.map((from, i) => [from, corners[(i + 1) % corners.length]] as const);
  const isBetween = (at: number, a: number, b: number) => at >= Math.min(a, b) && at <= Math.max(a, b);
  const signAt = (x: number, y: number) => {
    if (legs.some(([a, b]) => isBetween(x, a[0], b[0]) && isBetween(y, a[1], b[1]))) return 'o';
    if (legs.some(([a, b]) => x === b[0] + Math.sign(b[0] - a[0]) && y === b[1] + Math.sign(b[1] - a[1]))) return '.';
    const isInside = legs.filter(([a, b]) => a[1] > y && a[0] > x !== b[0] > x).length % 2 === 1;
    return isInside === !plan.hasPond && (isInside || (y > 0 && y < columns - 1)) ? '#' : '.';
  };
  return Array.from({ length: lines }, (_, x) => Array.from({ length: columns }, (_, y) => signAt(x, y)).join(''));
}

/** Kinds for the animals in their order of leaving, so that as many as `crowd` are on the track at once, never more. */
function kindsFor(count: number, { kinds, crowd }: Plan, dice: Dice): number[] {
  const cast = dice.mix([...Array(kinds > 5 ? kindCount : kinds + 1).keys()]).slice(0, kinds);
  const left = Array.from({ length: count }, (_, i) => cast[Math.floor(i / 3) % kinds]);
  const order: number[] = [];
  const lapping = (kind: number) => order.filter((one) => one === kind).length % 3;
  while (left.length) {
    const onTrack = cast.reduce((sum, kind) => sum + lapping(kind), 0);
    const hasPair = cast.some((kind) => lapping(kind) === 2);
    // The last place on the track is kept for the second of a pair.
    const fits = (kind: number) => lapping(kind) === 2 || onTrack + (hasPair || lapping(kind) ? 1 : 2) <= crowd;
    order.push(...left.splice(left.indexOf(dice.pick(left.filter(fits))), 1));
  }
  return order;
}

/** How many lap at once at the most, if they leave in this order. */
function mostLapping(order: readonly Runner[]): number {
  const lapping = Array<number>(kindCount).fill(0);
  const counts = order.map(([, , , kind]) => {
    lapping[kind] = (lapping[kind] + 1) % 3;
    return lapping.reduce((sum, count) => sum + count);
  });
  return Math.max(...counts);
}

function fieldOf(plan: Plan, number: number): TrackField & { idea: string; solution: string[] } {
  const dice = new Dice(seeded(seedOf(110, 'course', number)));
  const { idea, size, hasPond } = plan;
  const map = mapOf(plan);
  // Who taps whatever may go shall neither jam the field for good, nor often find the track full.
  const finger = new Dice(seeded(number));
  const blindOrders = (runners: readonly Runner[]) =>
    Array.from({ length: 200 }, () => leaveBlindly({ map }, runners, finger));
  const staysOpen = ({ runners }: Herd) => blindOrders(runners).every((order) => order);
  const isCrowded = (runners: readonly Runner[]) =>
    blindOrders(runners).filter((order) => order && mostLapping(order) > 10).length >= 10;
  for (let tries = 0; tries < 60; tries++) {
    const { runners } = bestHerd({ map, chained: 0.5 + 0.04 * number, per: 3 }, dice, 40, staysOpen);
    const kinds = kindsFor(runners.length, plan, dice);
    const herd = runners.map(([x, y, heading], i): Runner => [x, y, heading, kinds[i]]);
    if (isCrowded(herd)) continue;
    const { animals, solution } = listed(herd);
    const guide = number === 1 ? Number(solution[0]) : undefined;
    const field = {
      idea,
      lines: size[0],
      columns: size[1],
      corners: cornersOf(plan),
      hasPond,
      animals,
      guide,
      solution,
    };
    const trial = {
      kind: GameTypeDef.AnimalsEliminate,
      folder: 'saveAnimals',
      root: trackRoot,
      level: () => trackStage(field, number),
      words: trackWords,
      solution,
      seconds: 3,
    };
    if (tryLevel(trial).win && isSteady(trial, 10, 1)) return field;
  }
  throw new Error(`Stage ${number}: no herd could be led round the track.`);
}

export const make = () => Object.fromEntries(plans.map((plan, i) => [i + 1, fieldOf(plan, i + 1)]));

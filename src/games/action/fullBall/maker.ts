import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { ordersOf } from '../../../kits/makers/ordersOf';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { type Design, designs } from './designs';
import { FullBallLevelConfigJson } from './FullBallLevelConfig.json';
import { fullBallRoot, fullBallStage } from './level';
import levels from './levels.json';
import {
  type Drop,
  type FullBallStage,
  isCircle,
  keyX,
  keyY,
  outlineOf,
  paceOf,
  type ShapeName,
  type VesselName,
  vessels,
} from './things';

/** Empties the keys in the given order. */
const pour = ({ drops }: FullBallStage, order: readonly number[], pause: number): Solution =>
  order.flatMap((i) => {
    const seconds = 1.08 * paceOf(drops[i]) * drops[i][2] + 0.05;
    return [{ wait: pause }, { tap: [keyX(i, drops.length), keyY] as const, for: Math.round(100 * seconds) / 100 }];
  });

const wins = (stage: FullBallStage, order: readonly number[], pause = 0.5) =>
  tryLevel({
    kind: GameTypeDef.FullBall,
    folder: 'ball',
    root: fullBallRoot,
    level: () => fullBallStage(stage, 0),
    solution: pour(stage, order, pause),
    seconds: 5,
  }).win === true;

/** A heap settles otherwise after every other pause between the keys: the right order fits after all of these. */
const pauses = [0.5, 0.15, 1.1, 0.3, 0.8];

/** How far a shape of radius 1 reaches at least and at most. */
const reach = (shape: ShapeName) => {
  const far = outlineOf([shape, 1, 0]).map(({ x, y }) => Math.hypot(x, y));
  const corners = outlineOf([shape, 1, 0]);
  const sides = corners.map((a, i) => {
    const b = corners[(i + 1) % corners.length];
    return Math.abs(a.x * b.y - b.x * a.y) / Math.hypot(b.x - a.x, b.y - a.y);
  });
  return isCircle(shape) ? { least: 1, most: 1 } : { least: Math.min(...sides), most: Math.max(...far) };
};

/** Vessels by the number of their bellies. */
const vesselsWith = (bellies: number, isFlat: boolean) =>
  (Object.keys(vessels) as VesselName[]).filter((name) => {
    const vessel: { bellies: readonly unknown[]; isFlat?: boolean } = vessels[name];
    return vessel.bellies.length === bellies && !!vessel.isFlat === isFlat;
  });

/** Room that a passing thing has on both sides together, and by how much a stopper is wider than its hole. */
const [play, hold] = [14, 13];

/** A stage that isn't tried yet; its drops stand in the order that fits. */
function draft({ hole, necks = 0, small = 1, lid }: Design, vessel: VesselName, dice: Dice): FullBallStage {
  /** What only passes may have corners; what stops an opening is round. */
  const [plain, tight]: ShapeName[][] = [
    dice.mix(['block', 'egg', 'honey', 'star']),
    dice.mix(['round', 'cookie', 'donut']),
  ];
  const { bellies } = vessels[vessel];
  const roomOf = (i: number) => 1.5 * bellies[i][0] * bellies[i][1];
  /** As many as fill a share of a belly. */
  const filling = (shape: ShapeName, radius: number, room: number): Drop => {
    const { least, most } = reach(shape);
    const count = Math.round(room / (3.9 * radius * radius * least * most));
    // Without a neck nothing depends on a full vessel, and a long pour is dull.
    return [shape, Math.round(radius), Math.max(1, necks ? count : Math.min(count, 14))];
  };
  let widest = 0;
  /** Goes through what `widest` goes through. */
  const passer = (width: number, room: number): Drop => {
    const shape = plain.shift() ?? 'round';
    widest = Math.max(widest, 2 * width);
    return filling(shape, width / reach(shape).most, room);
  };
  /** Stops an opening that all others so far go through. */
  const stopper = (room: number): [opening: number, drop: Drop] => {
    const opening = widest + play;
    const shape = tight.shift() ?? 'honey';
    const radius = (opening + hold) / 2 / reach(shape).least;
    widest = 2 * radius * reach(shape).most;
    return [Math.round(opening), filling(shape, radius, room)];
  };
  const counted = ([shape, radius]: Drop, count: number): Drop => [shape, radius, count];

  /** Few bellies hold larger things, so that no pour takes long. */
  const size = necks ? [41, 34][necks - 1] : hole === 'uneven' ? 42 : 47;
  const room = roomOf(0);
  const smalls = Array.from({ length: small }, (_, i) => passer(size + dice.between(0, 2, 1) + 3 * i, room / small));
  const drops: Drop[] = [...smalls];
  const gaps = [0];
  let second: number | undefined;
  if (hole === 'plank') {
    gaps[0] = Math.round(widest + play);
    drops.unshift(['plank', Math.round(gaps[0] / 2 + dice.between(60, 75, 5)), dice.between(1, 2, 1)]);
  } else if (hole) {
    const [opening, stop] = stopper(room);
    gaps[0] = opening;
    if (hole === 'twin') second = opening;
    drops.unshift(counted(stop, hole === 'twin' ? dice.between(2, 3, 1) : dice.between(1, 2, 1)));
    if (hole === 'uneven') {
      drops[0] = counted(stop, dice.between(1, 2, 1));
      const [wide, large] = stopper(room);
      second = opening;
      gaps[0] = wide;
      drops.unshift(counted(large, 1));
    }
  }
  for (let i = 1; i <= necks; i++) {
    if (lid && i === necks) {
      gaps.push(Math.round(widest + play));
      drops.push(['plank', Math.round(gaps[i] / 2 + 50), dice.between(1, 2, 1)]);
    } else {
      const [opening, drop] = stopper(roomOf(i));
      gaps.push(opening);
      drops.push(drop);
    }
  }
  return { vessel, gaps, second, drops };
}

/** Takes one drop after the other away until the right order fits whatever the pauses. */
function fitted(stage: FullBallStage): FullBallStage | undefined {
  const order = [...stage.drops.keys()];
  for (let turn = 0; turn < 14; turn++) {
    if (pauses.every((pause) => wins(stage, order, pause))) return stage;
    const bulk = stage.drops.map(([, radius, count]) => (count > 1 ? radius * radius * count : 0));
    const most = bulk.indexOf(Math.max(...bulk));
    if (!bulk[most]) return;
    stage = { ...stage, drops: stage.drops.map((drop, i): Drop => [drop[0], drop[1], drop[2] - Number(i === most)]) };
  }
}

/** The `place`-th stage of the game: of several drafts the one that the fewest orders win. */
function makeOne(place: number): FullBallStage {
  const design = designs[place];
  const sortOf = ({ necks = 0, hole }: Design) => `${necks} ${hole === 'plank'}`;
  const fit = vesselsWith(1 + (design.necks ?? 0), design.hole === 'plank');
  const earlier = designs.slice(0, place).filter((one) => sortOf(one) === sortOf(design));
  const vessel = fit[earlier.length % fit.length];
  let best: FullBallStage | undefined;
  let fewest = Number.POSITIVE_INFINITY;
  for (let seed = 0; seed < 20 && (!best || (fewest > (design.most ?? 1) && seed < 5)); seed++) {
    const dice = new Dice(seeded(126 + 7919 * place + 104729 * seed));
    const first = draft(design, vessel, dice);
    const isHuge = first.drops.some(([shape, radius]) => shape !== 'plank' && radius * reach(shape).most > 84);
    const stage = isHuge ? undefined : fitted(first);
    if (!stage) continue;
    const all = ordersOf(stage.drops.length);
    const winning = all.filter((order) => wins(stage, order)).length;
    if (winning >= fewest) continue;
    fewest = winning;
    const row = dice.pick(all.filter((order) => order.length < 3 || order[0] !== 0));
    const laid = { ...stage, drops: row.map((i) => stage.drops[i]) };
    const right = [...row.keys()].map((i) => row.indexOf(i));
    best = { idea: design.idea, ...laid, solution: pour(laid, right, 0.5) };
  }
  if (!best) throw new Error(`Stage ${place} never fits`);
  return best;
}

/** Whether a stage has its place's idea and is won in its order after any pause. */
function isGood(stage: FullBallStage, place: number): boolean {
  if (stage.idea !== designs[place].idea) return false;
  const order = (stage.solution ?? []).flatMap((move) =>
    [...stage.drops.keys()].filter(
      (i) => typeof move === 'object' && 'tap' in move && move.tap[0] === keyX(i, stage.drops.length),
    ),
  );
  return pauses.every((pause) => wins(stage, order, pause));
}

/** Drafting all anew takes a quarter of an hour. */
export const make = () =>
  Object.fromEntries(
    FullBallLevelConfigJson.flatMap(({ arrayParam }) => arrayParam as number[]).map((number, place) => [
      number,
      keepOrMake(
        levels,
        number,
        (stage: FullBallStage) => isGood(stage, place),
        () => makeOne(place),
      ),
    ]),
  );

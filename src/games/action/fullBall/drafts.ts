// Stages that aren't tried yet.
import type { Dice } from '../../../kits/makers/Dice';
import type { Design } from './designs';
import {
  type Drop,
  type FullBallStage,
  halfWall,
  insideOf,
  isCircle,
  outlineOf,
  type ShapeName,
  type VesselName,
  vessels,
} from './things';

/** How far a shape of radius 1 reaches at least and at most. */
export const reach = (shape: ShapeName) => {
  const far = outlineOf([shape, 1, 0]).map(({ x, y }) => Math.hypot(x, y));
  const corners = outlineOf([shape, 1, 0]);
  const sides = corners.map((a, i) => {
    const b = corners[(i + 1) % corners.length];
    return Math.abs(a.x * b.y - b.x * a.y) / Math.hypot(b.x - a.x, b.y - a.y);
  });
  return isCircle(shape) ? { least: 1, most: 1 } : { least: Math.min(...sides), most: Math.max(...far) };
};

/** Vessels that suit a design. */
export function vesselsFor({ necks = 0, hole, isTwice }: Design): VesselName[] {
  const names = Object.keys(vessels) as VesselName[];
  return names.filter((name) => {
    const { bellies, isFlat = false }: { bellies: readonly unknown[]; isFlat?: boolean } = vessels[name];
    const isEither = hole === 'side' && !isTwice;
    return bellies.length === 1 + necks && (isEither || isFlat === (hole === 'plank'));
  });
}

/** Room that a passing thing has on both sides together, and by how much a stopper is wider than its hole. */
const [play, hold] = [14, 13];

/** What only passes may have corners; what stops an opening is round. */
const shapesFor = (dice: Dice): [plain: ShapeName[], tight: ShapeName[]] => [
  dice.mix(['block', 'egg', 'honey', 'star']),
  dice.mix(['round', 'cookie', 'donut']),
];

/** Openings that the right things pass or stop. */
function withOpenings({ hole, necks = 0, small = 1, lid }: Design, vessel: VesselName, dice: Dice): FullBallStage {
  const [plain, tight] = shapesFor(dice);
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
  /** Of two small kinds there may be more of either. */
  const part = small > 1 ? dice.between(3, 7, 1) / 10 : 1;
  const smalls = [part, 1 - part]
    .slice(0, small)
    .map((share, i) => passer(size + dice.between(0, 2, 1) + 3 * i, share * room));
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

/** How high a vessel's bottom is there. */
function floorAt(form: FullBallStage, x: number): number {
  const wall = insideOf(form);
  const heights = wall.slice(1).flatMap(([bx, by], i) => {
    const [ax, ay] = wall[i];
    return (ax - x) * (bx - x) <= 0 && ax !== bx ? [ay + ((by - ay) * (x - ax)) / (bx - ax)] : [];
  });
  return Math.round(Math.min(...heights));
}

interface Passing {
  /** The small ones; the first kind comes first. */
  smalls: Drop[];
  /** How wide a hole is that only they go through. */
  hole: number;
  stopper: Drop;
  /** The neck that only the topmost things don't go through, if the vessel has one. */
  neck: number[];
  top: Drop[];
}

/** Things for a hole that is to be stopped late, under a neck or an open mouth. */
function latecomers({ small = 1, necks = 0 }: Design, counts: readonly number[], dice: Dice): Passing {
  const [plain, tight] = shapesFor(dice);
  const [least, most] = necks ? [30, 36] : [34, 44];
  const radii = Array.from({ length: small }, () => dice.between(least, most, 1));
  const smalls = radii.map((radius, i): Drop => {
    const few = [1, 0.55, 0.4][small - 1];
    return [
      plain[i],
      Math.round(radius / reach(plain[i]).most),
      Math.round(few * dice.between(counts[0], counts[1], 1)),
    ];
  });
  const hole = 2 * Math.max(...radii) + dice.between(12, 20, 2);
  const large = Math.round(hole / 2) + dice.between(necks ? 6 : 8, necks ? 11 : 20, 1);
  const neck = 2 * large + play;
  return {
    smalls,
    hole,
    stopper: [tight[0], large, dice.between(counts[2], counts[3], 1)],
    neck: necks ? [neck] : [],
    top: necks ? [[tight[1], Math.round((neck + hold) / 2), dice.between(1, 2, 1)]] : [],
  };
}

/**
 * A room that a partition parts from the hole. All falls into the room first, and only over a heap does the stopper get to
 * the hole. Either another kind fills the room, or a part of the small ones.
 */
function withRoom(design: Design, vessel: VesselName, dice: Dice): FullBallStage {
  const { smalls, hole, stopper, neck, top } = latecomers(design, [8, 15, 1, 2], dice);
  const side = dice.pick([1, -1]);
  const foot = dice.between(20, 80, 10);
  const [width, height] = vessels[vessel].bellies[0];
  const farthest = 0.93 * width - hole / 2 - halfWall;
  const aside = Math.round(side * Math.min(farthest, foot + hole / 2 + dice.between(30, 60, 10)));
  const form: FullBallStage = { vessel, gaps: [hole, ...neck], aside, drops: [] };
  return {
    ...form,
    partition: [
      [side * foot, floorAt(form, side * foot)],
      [side * (foot + dice.between(-40, 40, 10)), dice.between(80, Math.min(190, height - 90), 10)],
    ],
    drops: [smalls[0], stopper, ...smalls.slice(1), ...top],
  };
}

/** A hole in the side: small ones up to it, then large ones before it, and small ones again. */
function withLeak(design: Design, vessel: VesselName, dice: Dice): FullBallStage {
  const { smalls, hole, stopper, neck, top } = latecomers(design, [11, 18, 2, 5], dice);
  const low = dice.between(70, Math.min(190, vessels[vessel].bellies[0][1] - hole - 40), 10);
  const drops = [smalls[0], stopper, ...smalls.slice(1), ...top];
  return { vessel, gaps: [design.isTwice ? hole : 0, ...neck], leak: [low, low + hole], drops };
}

/** Its drops stand in the order that fits. */
export function draft(design: Design, vessel: VesselName, dice: Dice): FullBallStage {
  if (design.hole === 'room') return withRoom(design, vessel, dice);
  if (design.hole === 'side') return withLeak(design, vessel, dice);
  return withOpenings(design, vessel, dice);
}

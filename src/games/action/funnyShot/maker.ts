/*
 * Makes the six boards by trial and error, with the real game as judge. draft puts pieces into the
 * simulated flight of a bullet, with the baffles where they win; finish slides each baffle to the
 * far end of its stick, adds pegs and a solution, and plays the result. A failed try gives
 * undefined, and makeOne begins anew. make keeps a stored board that still passes.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Node, seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import { winningRange } from '../../../kits/makers/winningRange';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { FSBullet } from './FSBullet';
import { funnyShotLevel } from './level';
import levels from './levels.json';
import { type Baffle, cup, type FunnyShotLevel, fireKey, onStick, stickLength } from './things';

/** What the bullets meet on their way to the cup, in order, and how many of them may be wasted. */
const course: [pieces: string, spare: number][] = [
  ['baffle', 8],
  ['baffle baffle', 6],
  ['baffle baffle gear', 10],
  ['baffle portal baffle shutter', 6],
  ['fan baffle baffle shutter', 5],
  ['baffle mill baffle shutter', 16],
];
const wanted = 10;
const game = { kind: GameTypeDef.FunnyShot, folder: 'funnyShot' };
const rim = cup.y + cup.height / 2;
const apart = (a: Spot, b: Spot) => Math.hypot(a[0] - b[0], a[1] - b[1]);
const isInside = ([x, y]: Spot) => Math.abs(x) <= 290 && y > rim + 70 && y < 440;

/** The flight of one bullet, step by step, down to the height of the cup's rim. */
function flightOf(data: FunnyShotLevel): Spot[] {
  const flight: Spot[] = [];
  let level: Node;
  // Notes a spot whenever the trial asks. It gives 0 before the shot and while the bullet is above
  // the rim, and 1 below it. Once the bullet is gone, the length of the flight, at least 1, meets
  // the goal as well.
  const count = () => {
    const bullet = level.first(FSBullet)?.node;
    if (!bullet) return flight.length;
    const { x, y } = level.toLocal(bullet.worldPlace);
    flight.push([Math.round(x), Math.round(y)]);
    return Number(y < rim);
  };
  const build = () => {
    level = funnyShotLevel(data, 1);
    return level;
  };
  tryLevel({
    ...game,
    level: build,
    solution: [{ tap: fireKey }],
    seconds: 5,
    goal: { what: 'landings', count, least: 1 },
  });
  return flight;
}

/** Puts one piece after the other into the bullet's way, and the cup where it lands. */
function draft(dice: Dice, pieces: string[], spare: number): FunnyShotLevel | undefined {
  const side = dice.pick([1, -1]);
  const tilt = dice.between(-20, 25, 5);
  const baffles: Baffle[] = [];
  // Left and right are mirror images: a tilt of 20 gives the angle 20 on the left and 160 on the
  // right.
  const cannon = { at: [-270 * side, 390] as Spot, angle: side > 0 ? tilt : 180 - tilt, count: wanted + spare };
  // At x 2000 the cup can't stop the bullet; its true place is known only at the end. The baffles
  // array is shared, so every push shows in data.
  const data: FunnyShotLevel = { cannon, cup: { x: 2000, count: wanted }, baffles };
  const taken: Spot[] = [cannon.at, [cannon.at[0], 320]];
  // All or nothing: spots are noted only when each is inside and over 120 from what is taken. push
  // returns a length above 0, so success counts as true.
  const claim = (spots: Spot[]) =>
    spots.every((spot) => isInside(spot) && taken.every((other) => apart(spot, other) > 120)) && taken.push(...spots);
  let step = 0;
  for (const piece of pieces) {
    // Flown anew for every piece, as the last one may have bent the path. Gear and mill are left
    // out, since they move and their effect hangs on the moment.
    const flight = flightOf({ ...data, gears: [], mill: undefined });
    // Steps add up, so each piece stands 12 to 40 steps further along the flight than the one
    // before.
    step += dice.between(12, 40, 1);
    const [here, next] = [flight[step], flight[step + 1]];
    if (!next) return undefined;
    const [x, y] = here;
    if (piece === 'baffle') {
      const baffleAngle = dice.pick([-75, -60, -45, -30, -15, 15, 30, 45, 60, 75, 90]);
      const lineAngle = dice.pick([0, 90]);
      const start = dice.pick([-70, -50, 50, 70]);
      // The middle is set back by start, which brings the pad itself, at start, to here.
      const at = onStick({ at: here, lineAngle, baffleAngle, start }, -start);
      const baffle = { at, lineAngle, baffleAngle, start };
      if (!claim([-120, 0, 120].map((along) => onStick(baffle, along)))) return undefined;
      baffles.push(baffle);
    } else if (piece === 'portal') {
      data.portal = [here, [dice.between(-250, 250), dice.between(100, 300)]];
      if (apart(...data.portal) < 280 || !claim([...data.portal])) return undefined;
    } else if (piece === 'fan') {
      // Against the flight: a bullet going left, from 100 to 95, meets a fan that blows right from
      // x -70.
      const blows = x > next[0] ? 1 : -1;
      data.fan = { at: [x - 170 * blows, y], side: blows };
      if (!claim([data.fan.at, here])) return undefined;
    } else if (piece === 'gear') {
      const isFalling = Math.abs(next[1] - y) > Math.abs(next[0] - x);
      const route: Spot[] = [isFalling ? [x - Math.sign(x) * 260, y] : [x, y + 260], here];
      data.gears = [route];
      if (!claim(route)) return undefined;
    } else {
      data.mill = [x + dice.pick([-95, 95]), y];
      if (!claim([data.mill])) return undefined;
    }
  }
  const flight = flightOf({ ...data, gears: [], mill: undefined });
  const [x, y] = flight.at(-1)!;
  if (y > rim || Math.abs(x) > 250 || flight.some((spot) => Math.abs(spot[0]) > 350 || spot[1] > 490)) return undefined;
  // Leads the cup by two more steps of the last drift: after 97 and 100 it is put at 106.
  return { ...data, cup: { x: x + 2 * (x - flight.at(-2)![0]), count: wanted } };
}

/** Pegs all over the wall, but for the bullets' way and the room of the other pieces. */
function pegsRound(data: FunnyShotLevel): Spot[] {
  const { cannon, baffles, gears = [], portal = [], fan, mill } = data;
  const taken: [spot: Spot, room: number][] = [
    ...flightOf({ ...data, gears: [], mill: undefined }).map((spot): [Spot, number] => [spot, 58]),
    ...baffles.flatMap((baffle) =>
      [-120, -80, -40, 0, 40, 80, 120].map((along): [Spot, number] => [onStick(baffle, along), 98]),
    ),
    ...gears.flat().map((spot): [Spot, number] => [spot, 90]),
    ...portal.map((spot): [Spot, number] => [spot, 90]),
    [cannon.at, 130],
    [[cannon.at[0], cannon.at[1] - 90], 80],
  ];
  for (const [[ax, ay], [bx, by]] of gears as [Spot, Spot][])
    for (let part = 0; part <= 1; part += 0.1) taken.push([[ax + part * (bx - ax), ay + part * (by - ay)], 80]);
  if (fan) for (let x = 0; x <= 380; x += 40) taken.push([[fan.at[0] + x * fan.side, fan.at[1]], 95]);
  if (mill) taken.push([mill, 130]);
  const pegs: Spot[] = [];
  // Rows run from y 410 down to -190. Odd ones start 60 further left and hold 6 places instead of
  // 5, which staggers the pegs.
  for (let row = 0; row < 7; row++)
    for (let x = row % 2 ? -300 : -240; x <= 300; x += 120) {
      const peg: Spot = [x, 410 - 100 * row];
      if (taken.every(([spot, room]) => apart(spot, peg) > room)) pegs.push(peg);
    }
  return pegs;
}

/** Adds a baffle that stands in the bullets' way at first, and is out of it at the other end of its stick. */
function withShutter(dice: Dice, data: FunnyShotLevel): FunnyShotLevel | undefined {
  const { cannon, baffles, gears = [], portal = [], fan, mill } = data;
  const flight = flightOf({ ...data, gears: [], mill: undefined });
  const sticks = baffles.flatMap((baffle) => [-120, -60, 0, 60, 120].map((along) => onStick(baffle, along)));
  const taken: Spot[] = [cannon.at, ...sticks, ...gears.flat(), ...portal];
  if (fan) taken.push(fan.at);
  if (mill) taken.push(mill);
  for (let tries = 0; tries < 60; tries++) {
    const start = dice.pick([-1, 1]) * (stickLength / 2);
    const shutter = {
      at: dice.pick(flight),
      lineAngle: dice.pick([0, 90]),
      baffleAngle: dice.pick([-45, 0, 45, 90]),
      start,
    };
    // Until now at was a spot on the flight. Moved by start, the stick has its other end, -start,
    // on that spot, and its start end a whole stickLength away; finish later puts the shutter at
    // the blocking end.
    shutter.at = onStick(shutter, start);
    const spots = [-120, -60, 0, 60, 120].map((along) => onStick(shutter, along));
    const away = onStick(shutter, start);
    const isFree = spots.every((spot) => isInside(spot) && taken.every((other) => apart(spot, other) > 110));
    if (isFree && flight.every((spot) => apart(spot, away) > 105)) return { ...data, baffles: [...baffles, shutter] };
  }
  return undefined;
}

/** Pulls the baffles from where they stand to these places on their sticks, and fires. */
const pulling = (baffles: readonly Baffle[], places: readonly number[]) => [
  ...baffles.map((baffle, k) => ({ drag: [onStick(baffle, baffle.start), onStick(baffle, places[k])] })),
  { tap: fireKey, for: 7 },
];
const trialOf = (data: FunnyShotLevel, solution: Solution) => ({
  ...game,
  level: () => funnyShotLevel(data, 1),
  solution,
  seconds: 4,
});

/** Whether only some of the baffles have to be pulled, or none. */
function isWonByFewer(data: FunnyShotLevel, solution: Solution): boolean {
  const pulls = solution.slice(0, -1);
  // Each bit of part stands for one pull. With 2 pulls, parts 0 to 2 give none, the first and the
  // second; the full set, 3, is left out.
  const parts = Array.from({ length: 2 ** pulls.length - 1 }, (_, part) => pulls.filter((_, k) => (part >> k) & 1));
  // Undecided counts as won here: without all its pulls a board has to be lost outright.
  return parts.some((part) => tryLevel(trialOf(data, [...part, solution.at(-1)!])).win !== false);
}

/** The places in the middle of those that win too, or at the end of the stick if that wins: a hand finds them again. */
function centred(data: FunnyShotLevel, places: readonly number[]): number[] {
  const found = [...places];
  const end = stickLength / 2;
  for (const k of places.keys()) {
    const wins = (place: number) => tryLevel(trialOf(data, pulling(data.baffles, found.with(k, place)))).win === true;
    const [low, high] = winningRange(found[k], 4, [-end, end], wins);
    // An end of the stick goes before the middle; without one, a range from 20 to 60 gives 40.
    const stop = [low, high].find((place) => Math.abs(place) === end);
    found[k] = stop ?? Math.round((low + high) / 2);
  }
  return found;
}

/** The level as it is given to the player, if its baffles win it and none of them can be left where it is. */
function finish(right: FunnyShotLevel): FunnyShotLevel | undefined {
  // In right, start is the place that wins; here it becomes the opposite end, so 50 turns into
  // -stickLength / 2.
  const baffles = right.baffles.map((baffle) => ({ ...baffle, start: (-Math.sign(baffle.start) * stickLength) / 2 }));
  const data = { ...right, baffles, pegs: pegsRound(right) };
  const wins = (places: readonly number[]) => {
    const trial = trialOf(data, pulling(baffles, places));
    return tryLevel(trial).win && isSteady(trial);
  };
  const places = right.baffles.map(({ start }) => start);
  if (!wins(places)) return undefined;
  if (isWonByFewer(data, pulling(baffles, places))) return undefined;
  const middle = centred(data, places);
  // Places centred one by one are tried together once more, and the old ones stand in if they
  // fail.
  return { ...data, solution: pulling(baffles, wins(middle) ? middle : places) };
}

const guideOf = ({ baffles: [first], solution }: FunnyShotLevel): Spot[] => {
  const [move] = solution as readonly { drag: readonly Spot[] }[];
  return [onStick(first, first.start), move.drag[1]];
};

function makeOne([idea, spare]: (typeof course)[number], i: number): FunnyShotLevel {
  const dice = new Dice(seeded(1100 + i));
  const pieces = idea.split(' ');
  const isShut = pieces.at(-1) === 'shutter';
  for (let tries = 0; tries < 20000; tries++) {
    const right = draft(dice, isShut ? pieces.slice(0, -1) : pieces, spare);
    // Before a shutter is added, the board has to win without it, which saves eight vain tries.
    if (!right || (isShut && !finish(right))) continue;
    for (let more = 0; more < (isShut ? 8 : 1); more++) {
      const whole = isShut ? withShutter(dice, right) : right;
      const level = whole && finish(whole);
      if (level) return { idea, ...level, guide: i ? undefined : guideOf(level) };
    }
  }
  throw new Error(`No board with ${idea}`);
}

export const make = () =>
  Object.fromEntries(
    course.map((plan, i) => {
      const isGood = ({ idea, solution = [], ...data }: FunnyShotLevel) => {
        const trial = trialOf(data, solution);
        // The idea is compared too, so a changed course makes its board anew.
        return idea === plan[0] && tryLevel(trial).win === true && isSteady(trial) && !isWonByFewer(data, solution);
      };
      return [19001 + i, keepOrMake(levels, 19001 + i, isGood, () => makeOne(plan, i))];
    }),
  );

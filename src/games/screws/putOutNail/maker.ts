/*
 * Builds the blocks of screws for the numbered stages, together with the moves that empty them.
 * `stage` draws screws from seeded dice, has `packBackwards` pile them up under the rules of
 * `rulesOf`, and then adds screws that call for another to be drawn half way out. `solve` works
 * through the finished pile and yields both the drags and the number of such half pulls, which
 * must match the table. Boxes and `wayOut` measure from the block's middle with y upwards; `pull`
 * shifts by `blockY` into the level's space.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Point, seeded } from '../../../engine';
import { polygonsMeet, rectCorners } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { type Leaving, leavingRounds, longestChainOf, packBackwards } from '../../../kits/makers/leaveFirst';
import { isSteady } from '../../../kits/makers/trial';
import type { Move, Spot } from '../../../kits/replay/solution';
import { nailRoot, nailStage } from './level';
import levels from './levels.json';
import { blockY, headHalf, headLength, type Nail, type NailLevel, onBlock, shaftHalf, wayOut } from './things';

const straight = [0, 90, 180, 270];
const slanted = [45, 135, 225, 315];
/**
 * The count includes the screws that bring a half pull with them: 9 with 1 shove means 8 packed
 * ones and one added later. In the last row the straight angles stand twice, so 8 of its 12
 * entries are straight.
 */
const stages: [idea: string, count: number, angles: number[], shoves?: number][] = [
  ['who is in the way', 3, [0, 90, 270]],
  ['a chain', 7, straight],
  ['slanted screws', 6, slanted],
  ['a chain', 11, straight],
  ['pull one half way', 5, straight, 1],
  ['straight and slanted', 12, [...straight, ...slanted]],
  ['slanted and half way', 9, slanted, 1],
  ['a full block', 14, straight, 1],
  ['half way twice', 11, straight, 2],
  ['all at once', 14, [...straight, ...straight, ...slanted], 2],
];

/** Head and shaft as boxes, with `room` round them, stretched over a way of `ahead`. */
const boxes = (nail: Nail, room: number, ahead = 0) =>
  [
    [headHalf, headLength],
    [shaftHalf, nail.length],
  ].map(([half, length]) =>
    rectCorners({
      x: -half - room,
      y: -length - room,
      width: 2 * (half + room),
      height: length + 2 * room + ahead,
    }).map((corner) => onBlock(nail, corner)),
  );
const meet = (a: Point[][], b: Point[][]) => a.some((one) => b.some((other) => polygonsMeet(one, other)));
const moved = (nail: Nail, by: number): Nail => ({ ...nail, ...onBlock(nail, { x: 0, y: by }) });

/** A screw that another one stops by less than this looks as if it just fitted past. */
const graze = 7;

function rulesOf(half: Point): Leaving<Nail> {
  const sweeps = (nail: Nail, room: number, other: Nail) =>
    meet(boxes(nail, room, wayOut(nail, half)), boxes(other, 0));
  const blocks = (other: Nail, nail: Nail) => sweeps(nail, 2, other);
  // Shrunk by 7 the screw would slip by, yet at full size with 2 to spare it is stopped. A
  // neighbour that reaches 5 into the way counts as such a graze, while one that reaches 10 is a
  // plain block. Layouts with a graze are refused through `overlap`.
  const grazes = (nail: Nail, other: Nail) => blocks(other, nail) && !sweeps(nail, -graze, other);
  return { overlap: (a, b) => meet(boxes(a, 6), boxes(b, 0)) || grazes(a, b) || grazes(b, a), blocks };
}

function pull(nail: Nail, by: number): Move {
  const spot = (y: number): Spot => {
    const point = onBlock(nail, { x: 0, y });
    return [Math.round(point.x), Math.round(point.y + blockY)];
  };
  const end = spot(by - 30);
  // The finger rests at the end, until the screw has caught up.
  return { drag: [spot(-30), end, end], for: 0.7 };
}

/** Pulls out what is free; where nothing is, draws one screw up to its stop so that another gets past. */
function solve(nails: Nail[], half: Point): { moves: Move[]; shoves: number } | undefined {
  const rules = rulesOf(half);
  const gone = leavingRounds(rules, nails).flat();
  const moves = gone.map((nail) => pull(nail, wayOut(nail, half) + 45));
  const rest = nails.filter((nail) => !gone.includes(nail));
  if (!rest.length) return { moves, shoves: 0 };
  for (const nail of rest) {
    const others = rest.filter((other) => other !== nail);
    let way = 0;
    // Feels ahead in steps of 5 and halts before the first touch, or once the way comes to within
    // 40 of `wayOut`.
    while (way < wayOut(nail, half) - 40 && !others.some((other) => meet(boxes(nail, 0, way + 5), boxes(other, 0))))
      way += 5;
    // It must make room well before its stop, or the player could not see it.
    const isHelp = (by: number) => leavingRounds(rules, [...others, moved(nail, by)]).length > 0;
    if (way < 60 || !isHelp(way - 20) || !isHelp(way)) continue;
    // `isHelp(way)` has shown that something can leave next, so the pile shrinks from call to call
    // and the search ends. The first order that works is taken, not the one with the fewest half
    // pulls.
    const later = solve([...others, moved(nail, way)], half);
    if (later) return { moves: [...moves, pull(nail, way + 10), ...later.moves], shoves: later.shoves + 1 };
  }
  return undefined;
}

/**
 * The third screw's shaft lies at y 200 from x -200 to 80, right across the way of the first,
 * which goes up at x -130. The second has nothing below it.
 */
const firstLesson: Nail[] = [
  { x: -130, y: 30, angle: 0, length: 280 },
  { x: 130, y: -220, angle: 180, length: 340 },
  { x: 80, y: 200, angle: 270, length: 280 },
];

function stage(number: number): NailLevel {
  const [, count, angles, shoves = 0] = stages[number - 1];
  const dice = new Dice(seeded(number));
  const half = count < 6 ? { x: 270, y: 330 } : { x: 305, y: 425 };
  const rules = rulesOf(half);
  const lengths = count < 8 ? [220, 280, 340] : [140, 180, 220, 280];
  const draft = (): Nail => {
    const [x, y] = [dice.between(-half.x, half.x), dice.between(-half.y, half.y)];
    const nail = { x, y, angle: dice.pick(angles), length: dice.pick(lengths) };
    const isInside = boxes(nail, 0)
      .flat()
      .every((p) => Math.abs(p.x) < half.x - 14 && Math.abs(p.y) < half.y - 14);
    // `wayOut` adds 20 to the distance from the edge, so a head with less than about 35 to go is
    // drawn anew.
    return isInside && wayOut(nail, half) > 55 ? nail : draft();
  };
  for (let round = 0; round < 60; round++) {
    let nails = longestChainOf(
      rules,
      Array.from({ length: shoves ? 2 : 12 }, () => packBackwards(rules, draft, count - shoves)),
    );
    if (number === 1) nails = firstLesson;
    // Each further screw closes a circle of screws that block each other.
    for (let i = 0, added = 0; i < 2500 && added < shoves; i++) {
      const nail = draft();
      // A candidate stays only if the pile then needs exactly one half pull more. An unsolvable
      // pile yields undefined and fails the same comparison.
      if (nails.some((other) => rules.overlap(other, nail)) || solve([...nails, nail], half)?.shoves !== added + 1)
        continue;
      nails = [...nails, nail];
      added++;
    }
    const found = solve(nails, half);
    // One screw fewer than planned is accepted, a different number of half pulls is not.
    if (found?.shoves !== shoves || nails.length < count - 1) continue;
    const data = { nails, half, solution: found.moves };
    const level = () => nailStage(data, number);
    const trial = {
      kind: GameTypeDef.PutOutNail,
      folder: 'putOutNail',
      level,
      root: nailRoot,
      solution: found.moves,
      seconds: 1,
    };
    if (isSteady(trial, 10, 2)) return data;
  }
  throw new Error(`No block for stage ${number}.`);
}

/** Whether every screw plainly passes another one or plainly doesn't. */
export const isClear = ({ nails, half }: NailLevel) =>
  nails.every((nail, i) => !nails.slice(0, i).some((other) => rulesOf(half).overlap(other, nail)));

export const make = () =>
  Object.fromEntries(
    stages.map(([idea], i) => [i + 1, keepOrMake(levels, i + 1, isClear, () => ({ idea, ...stage(i + 1) }))]),
  );

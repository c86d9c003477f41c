/*
 * Makes the levels by drawing many random mazes for each and keeping one that a simulated finger
 * solves. `draft` grows passages from the doors and measures how hard the way is, `approach` adds
 * the path outside the building, and `make` sorts the drafts, picks by difficulty and plays the
 * candidates. Outlines and ideas are matched to the levels by position. Every random choice comes
 * from a seeded dice, so the order of the dice calls is part of the result.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { LabyrinthTreasureLevelConfigJson } from './LabyrinthTreasureLevelConfig.json';
import { type LabyrinthLevel, labyrinthLevel } from './level';
import { baseY, type Maze, middleOf, type Place, roomSize, shoulder, type Wall } from './maze';
import { themes } from './themes';

/**
 * Another value gives every level a different sequence of dice.
 */
const seed = 61;

/** The heights of each level's columns. */
const outlines = [
  '3443 24642 35653 346643 245542',
  '45554 44644 45654 356653 446644',
  '55655 464464 456654 366663 457754',
  '64446 65656 755557 746647 757757',
  '456654 467764 567765 4678764 5688865',
  '447744 3668663 5578755 4488844 6678766',
  '8668668 6867686 7788877 8778778 7888887',
].flatMap((row) => row.split(' '));

interface Idea {
  name: string;
  /** Where the door lies that leads to the treasure. */
  door: 'below' | 'side' | 'roof';
  /** Doors below whose rooms are walled off from it. */
  falseDoors?: number;
  /** A hall with a free pillar. */
  hall?: boolean;
}
const ideas: Record<string, Idea> = {
  p: { name: 'one door', door: 'below' },
  h: { name: 'a hall of pillars', door: 'below', hall: true },
  f: { name: 'a false door', door: 'below', falseDoors: 1 },
  s: { name: 'in from the side', door: 'side' },
  S: { name: 'the front door is false', door: 'side', falseDoors: 1 },
  t: { name: 'three doors', door: 'below', falseDoors: 2 },
  r: { name: 'in by the roof', door: 'roof' },
  R: { name: 'only the roof leads in', door: 'roof', falseDoors: 2, hall: true },
};
/**
 * One letter per level, a key of `ideas`; the spaces are only for reading. It runs in step with
 * `outlines`, 35 entries each, so a further level needs both.
 */
const ideaOfLevel = 'pphsf rhSft srRhS ftrRS htRSr tSRfR tSRtR'.replaceAll(' ', '');

const around = ([column, row]: Place): Place[] => [
  [column + 1, row],
  [column - 1, row],
  [column, row + 1],
  [column, row - 1],
];
/**
 * The side that two neighbouring rooms share, the same whichever comes first. Rooms [1, 0] and [2,
 * 0] give the upright [2, 0, 1], rooms [1, 0] and [1, 1] give the level [1, 1, 0].
 */
const between = (a: Place, b: Place): Wall => [Math.max(a[0], b[0]), Math.max(a[1], b[1]), Number(a[1] === b[1])];

/** The room behind a door and the place before it. */
type Entrance = readonly [room: Place, front: Place];

function entrance(heights: readonly number[], where: Idea['door'], dice: Dice): Entrance {
  const last = heights.length - 1;
  const column = where === 'side' ? dice.pick([0, last]) : dice.between(0, last, 1);
  if (where === 'below')
    return [
      [column, 0],
      [column, -1],
    ];
  if (where === 'side') {
    // Starts at row 1, so an edge column needs at least two rooms to have a side door.
    const row = dice.between(1, heights[column] - 1, 1);
    return [
      [column, row],
      [column ? column + 1 : -1, row],
    ];
  }
  // Only an edge column is used, as the arm comes up beside the building and then moves in over
  // the roof.
  const edge = dice.pick([0, last]);
  return [
    [edge, heights[edge] - 1],
    [edge, heights[edge]],
  ];
}

/** Passages grow from all doors at once and never meet; the treasure lies in the furthest room behind the true one. */
function draft(heights: number[], idea: Idea, dice: Dice) {
  const rooms = heights.flatMap((height, column) => Array.from({ length: height }, (_, row): Place => [column, row]));
  // Columns outside the building count as having height 0, so neighbours beyond either edge are
  // refused.
  const isRoom = ([column, row]: Place) => row >= 0 && row < (heights[column] ?? 0);
  const falseOnes = Array.from({ length: idea.falseDoors ?? 0 }, () => entrance(heights, 'below', dice));
  // The true entrance comes first: index 0 means the true passage in all that follows.
  const entrances = [entrance(heights, idea.door, dice), ...falseOnes];
  // A distance under 2 rules out the same room and rooms that touch, even at a corner.
  const isCrowded = entrances.some(([a], i) =>
    entrances.slice(0, i).some(([b]) => Math.hypot(a[0] - b[0], a[1] - b[1]) < 2),
  );
  if (isCrowded) return undefined;
  const doors = entrances.map(([room, front]) => between(room, front));
  // Walls and rooms are kept as strings such as "2,0,1", because a set or map compares arrays by
  // identity.
  const open = new Set(doors.map(String));
  const owner = new Map(entrances.map(([room], i) => [`${room}`, i]));
  const trails = entrances.map(([room]) => [room]);
  while (trails.some((trail) => trail.length)) {
    // The true passage is favoured. With three doors it gets 0.55 + 0.45 / 3, so 70% of the turns.
    const i = dice.chance(0.55) ? 0 : dice.between(0, trails.length - 1, 1);
    const trail = trails[i];
    if (!trail.length) continue;
    // Mostly the newest room grows on, which makes long corridors; now and then an older one does,
    // which makes a branch.
    const index = dice.chance(0.15) ? dice.between(0, trail.length - 1, 1) : trail.length - 1;
    const next = dice.pick(around(trail[index]).filter((room) => isRoom(room) && !owner.has(`${room}`)));
    // A room with no free neighbour can never grow again. Each turn on a trail with rooms left
    // either claims a room or drops one, so the loop ends.
    if (!next) trail.splice(index, 1);
    else {
      open.add(`${between(trail[index], next)}`);
      owner.set(`${next}`, i);
      trail.push(next);
    }
  }
  if (idea.hall) {
    const [column, row] = dice.pick(rooms);
    const hall: Place[] = [
      [column, row],
      [column + 1, row],
      [column + 1, row + 1],
      [column, row + 1],
    ];
    // All four rooms must belong to the true passage, or opening their sides could join it to a
    // false one.
    if (hall.some((room) => owner.get(`${room}`) !== 0)) return undefined;
    for (const [i, room] of hall.entries()) open.add(`${between(room, hall[(i + 1) % 4])}`);
  }
  // Drops a draft in which a passage, true or false, has fewer rooms than the building has
  // columns.
  if (entrances.some((_, i) => [...owner.values()].filter((one) => one === i).length < heights.length))
    return undefined;
  const ways = new Map([[`${entrances[0][0]}`, [entrances[0][0]]]]);
  const exits = (room: Place) => around(room).filter((next) => isRoom(next) && open.has(`${between(room, next)}`));
  // A map also visits entries added during the loop, so this is a breadth-first search: ways come
  // out shortest first, and the last one leads to a furthest room.
  for (const way of ways.values())
    for (const next of exits(way.at(-1)!)) if (!ways.has(`${next}`)) ways.set(`${next}`, [...way, next]);
  const way = [...ways.values()].at(-1)!;
  // Neighbouring rooms name their common side with the same key, so it is kept once. Outer sides
  // are included, as `around` is not filtered here.
  const sides = new Map(
    rooms.flatMap((room) => around(room).map((next) => [`${between(room, next)}`, between(room, next)] as const)),
  );
  const walls = [...sides].filter(([key]) => !open.has(key)).map(([, wall]) => wall);
  const maze: Maze = { heights, walls, doors, treasure: way.at(-1)! };
  const forks = way.filter((room) => exits(room).length > 2).length;
  // A way of 12 rooms with 2 forks counts 12 + 5 = 17.
  return { maze, way, front: entrances[0][1], hardness: way.length + 2.5 * forks };
}

/** From the shoulder round the building to the place before the door. */
function approach(maze: Maze, front: Place, { door }: Idea): Spot[] {
  const [x, y] = middleOf(maze, front);
  if (door === 'below') return [shoulder, [x, baseY - 70]];
  // The building reaches at most 295 to either side, so this keeps the finger 53 or more away from
  // it.
  const beside = Math.sign(x) * 348;
  const round: Spot[] = [
    shoulder,
    [beside / 2, baseY - 90],
    [beside, baseY - 70],
    [beside, (baseY + y) / 2],
    [beside, y],
    [beside, y],
  ];
  return door === 'side' ? round : [...round, [x, y]];
}

export function make(): Record<string, LabyrinthLevel & { idea: string; solution: Solution }> {
  const levels: ReturnType<typeof make> = {};
  for (const [i, { prefabId }] of LabyrinthTreasureLevelConfigJson.entries()) {
    const dice = new Dice(seeded(seedOf(seed, 'maze', i + 1)));
    const idea = ideas[ideaOfLevel[i]];
    const heights = [...outlines[i]].map(Number);
    // Failed drafts become empty arrays, which `flat` removes.
    const drafts = Array.from({ length: 600 }, () => draft(heights, idea, dice) ?? []).flat();
    drafts.sort((a, b) => a.hardness - b.hardness);
    // The share climbs from 30% by 3 points a level and stops at 99%. For the first level, 401
    // drafts give rank 120. Without drafts the rank is -1, the slice below is empty and the error
    // is thrown.
    const rank = Math.floor((drafts.length - 1) * Math.min(0.99, 0.3 + 0.03 * i));
    // Starts at the wanted rank and goes on to easier drafts, twelve at most.
    for (const { maze, way, front } of drafts
      .slice(0, rank + 1)
      .reverse()
      .slice(0, 12)) {
      const spots = [...approach(maze, front, idea), ...way.map((room) => middleOf(maze, room))];
      // The finger rests until the hand has caught up.
      const drag = [...spots, spots.at(-1)!, spots.at(-1)!];
      // The time grows with spots and room size, rounded to tenths: 20 spots in rooms of 118 take
      // 5.1 seconds.
      const solution = [{ drag, for: Math.round((drag.length * roomSize(maze)) / 46) / 10 }];
      const level = { ...maze, theme: i % themes.length, ...(i === 0 && { guide: spots }) };
      const trial = { kind: GameTypeDef.LabyrinthTreasure, folder: 'labyrinthTreasure', solution, seconds: 12 };
      if (!isSteady({ ...trial, level: () => labyrinthLevel(level, prefabId) }, 10, 3)) continue;
      levels[prefabId] = { idea: idea.name, ...level, solution };
      break;
    }
    if (!levels[prefabId]) throw new Error(`Level ${i + 1}: no maze was found.`);
  }
  return levels;
}

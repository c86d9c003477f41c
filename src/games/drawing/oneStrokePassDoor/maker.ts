/*
 * Makes the five levels from the drafts. Rooms and garden are treated as places and doors as links
 * between them, so a solution is a trail that uses each link once. setDoors draws sets of doors
 * until forty can be solved and keeps the one that random trails solve least often; strokeOf turns
 * a trail into points, and make() plays the result before it is accepted.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { lengthOf } from '../../../engine/geometry';
import type { Link } from '../../../kits/graphs/links';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { luckyTrails, oddPlaces, type Trail } from '../common/oneStroke/trails';
import { type HouseLevel, oneStrokePassDoorLevel, words } from './level';
import { before, house, outside, type Side, sidesOf, yard } from './plan';

/**
 * The outer doors are counted within doorCount: 7 doors with 2 outer ones leave 5 between rooms.
 */
interface Draft extends Pick<HouseLevel, 'theme' | 'rooms' | 'seconds'> {
  idea: string;
  doorCount: number;
  /** How many of them lead out of the house. */
  outer: number;
}

// biome-ignore format: a table
const drafts: Draft[] = [
  { idea: 'from room to room', theme: 'morning', rooms: ['aab', 'aab', 'ccc', 'ccc'], doorCount: 4, outer: 1, seconds: 45 },
  { idea: 'begin in a room with three doors', theme: 'noon', rooms: ['abb', 'abb', 'ccd', 'ccd'], doorCount: 7, outer: 2, seconds: 50 },
  { idea: 'round the house and in again', theme: 'evening', rooms: ['aab', 'cdb', 'cde', 'ffe'], doorCount: 10, outer: 4, seconds: 60 },
  { idea: 'a hall that is passed again and again', theme: 'winter', rooms: ['abb', 'acd', 'ecd', 'ffg'], doorCount: 13, outer: 4, seconds: 75 },
  { idea: 'leave no corner behind', theme: 'night', rooms: ['abb', 'cde', 'cfg', 'hhi'], doorCount: 16, outer: 4, seconds: 90 },
];

/** The corners of the garden on the shorter way round the house. */
function roundHouse(from: Spot, to: Spot): Spot[] {
  // The middle of the yard, 299 and 418 from the centre. before() stands 52 from a wall, at 301 or
  // 420, so a spot in front of an outer door passes one of the tests in sideOf. With a step below
  // 50 none would match and sideOf would give -1.
  const [x, y] = [(house.width + yard) / 2, (house.height + yard) / 2];
  const corners: Spot[] = [
    [-x, y],
    [x, y],
    [x, -y],
    [-x, -y],
  ];
  // Each side has the number of the corner at which it begins, clockwise.
  const sideOf = ([px, py]: Spot) => [py >= y, px >= x, py <= -y, px <= -x].indexOf(true);
  // From the top, side 0, to the bottom, side 2, it passes corners 1 and 2. From the left, side 3,
  // to the top it is (0 - 3 + 4) % 4 = 1 corner, number 0. Two spots on one side need none.
  const clockwise = (a: Spot, b: Spot) =>
    Array.from({ length: (sideOf(b) - sideOf(a) + 4) % 4 }, (_, i) => corners[(sideOf(a) + i + 1) % 4]);
  // The way against the clock is the clockwise way back, read from its end.
  const [one, other] = [clockwise(from, to), clockwise(to, from).reverse()];
  return lengthOf([from, ...one, to]) < lengthOf([from, ...other, to]) ? one : other;
}

/** Through each door from its near side to its far one. */
function strokeOf({ places, links }: Trail, doors: readonly Side[]): Spot[] {
  // Places are character codes, because setDoors makes its links from the letters of the rooms.
  const names = places.map((place) => String.fromCharCode(place));
  const steps = links.map((door, i) => [before(doors[door], names[i]), before(doors[door], names[i + 1])]);
  // Within a room the straight way from door to door is free, since rooms are rectangles. Between
  // two outer doors the house can be in the way, so the corners go in; at the very start there is
  // no door to come from.
  return steps.flatMap((step, i) =>
    i && names[i] === outside ? [...roundHouse(steps[i - 1][1], step[0]), ...step] : step,
  );
}

/** Of many ways to set the doors, the one that thoughtless tries win least often. */
function setDoors({ rooms, doorCount, outer }: Draft, dice: Dice) {
  const sides = sidesOf(rooms);
  const some = (isOuter: boolean, count: number) =>
    dice.mix([...sides.keys()].filter((i) => sides[i].rooms.includes(outside) === isOuter)).slice(0, count);
  const found = [];
  // Nothing but forty finds ends the loop, so a draft must leave enough sets of doors that pass
  // the tests below.
  while (found.length < 40) {
    const doors = [...some(true, outer), ...some(false, doorCount - outer)];
    const links = doors.map((i): Link => [sides[i].rooms[0].charCodeAt(0), sides[i].rooms[1].charCodeAt(0)]);
    const odd = oddPlaces(links);
    const isDeadEnd = (room: number) => links.filter((link) => link.includes(room)).length === 1;
    // With exactly two places that have an odd number of doors, a single stroke has to begin at
    // one of them and end at the other. The second test wants a door for each room and for the
    // garden: three rooms need four linked places.
    if (odd.length !== 2 || new Set(links.flat()).size <= new Set(rooms.join('')).size) continue;
    // A room with a single door, or the garden, would give the start away.
    if (outer > 1 && odd.some((room) => isDeadEnd(room) || room === outside.charCodeAt(0))) continue;
    // Of 500 random tries the ones that got through come back, so 25 of them mean a luck of 0.05.
    const lucky = luckyTrails(links, 500, dice);
    const strokes = lucky.map((trail) =>
      strokeOf(
        trail,
        doors.map((i) => sides[i]),
      ),
    );
    strokes.sort((a, b) => lengthOf(a) - lengthOf(b));
    // Without a lucky trail there is no known solution, as when the doors fall into separate
    // groups, and the set isn't counted.
    if (lucky.length) found.push({ doors, luck: lucky.length / 500, way: strokes[0] });
  }
  return found.sort((a, b) => a.luck - b.luck)[0];
}

export function make() {
  const boards = drafts.map((draft, i) => {
    const { idea, theme, rooms, seconds } = draft;
    // Each draft has its own seed, so a rerun gives the same level, and a change to one draft
    // leaves the dice of the others alone. After the split, doors is an object that holds both the
    // door indices and the luck.
    const { way, ...doors } = setDoors(draft, new Dice(seeded(i + 1)));
    const board = { idea, theme, rooms, seconds, ...doors, guide: i ? undefined : way };
    const solution = [way.join(' ')];
    const level = () => oneStrokePassDoorLevel(board);
    // The stroke was only computed so far; here it is played against the real level, and one that
    // isn't won stops the whole run.
    if (!isSteady({ kind: GameTypeDef.OneStrokePassDoor, folder: 'oneStrokePassDoor', level, solution, words }))
      throw new Error(`"${idea}" is not won.`);
    return [78001 + i, { ...board, solution }];
  });
  return Object.fromEntries(boards);
}

import { area, distance } from '../../../../../engine/geometry';
import type { Point } from '../../../../../engine/math';
import type { Dice } from '../../../../../kits/makers/Dice';
import { centreOfMass, grid, seatsOn, sparesMarks } from '../../plates/drafting';
import type { PictureName } from '../../plates/pictures';
import { depthIn, platesOf, pointOf } from '../../plates/plates';
import { wall } from '../board';
import type { Draft } from './model';

export interface Plan {
  picture: PictureName;
  /** Free holes on the rail. */
  spare: number;
  /** Free holes behind plates. */
  hidden: number;
  /** From this area on a plate gets a third screw. */
  large: number;
  hasKey?: boolean;
  hasLockedHole?: boolean;
  /** Where the breakable screw shall be. */
  breakAt?: [x: number, y: number];
}

/** Between two holes, and between one and the key. */
export const apart = 92;

/** Answers a source of drafts, which gives nothing when a try has failed. */
export function drafter({ picture, spare, hidden, large, hasKey, hasLockedHole, breakAt }: Plan, dice: Dice) {
  const plates = platesOf(picture);
  // A screw goes through a plate or clears it; it never sits on an edge.
  const isClean = (point: Point) =>
    sparesMarks(plates, point) && plates.every(({ outline }) => Math.abs(depthIn(outline, point)) >= 27);
  const seats = plates.map((plate) => seatsOn(plate).filter(isClean));
  const seatSets = seats.map((list) => new Set(list));
  const bare = seats.findIndex(({ length }) => !length);
  if (bare >= 0) throw new Error(`No screw fits on the plate "${plates[bare].name}".`);
  const keyPlaces = hasKey
    ? grid.filter((point) => point.y === -380 && plates.every(({ outline }) => depthIn(outline, point) < -34))
    : [];
  const centres = plates.map(centreOfMass);
  const isUnderCentre = ({ x, y }: Point, i: number) => Math.abs(x - centres[i].x) < 4 && y < centres[i].y - 8;
  const rail = spare + (hasLockedHole ? 1 : 0);

  return (): Draft | undefined => {
    const holes: Point[] = [];
    const isRoomy = (point: Point) => holes.every((hole) => distance(hole, point) >= apart);
    if (breakAt)
      holes.push(seats.flat().sort((a, b) => distance(a, pointOf(breakAt)) - distance(b, pointOf(breakAt)))[0]);
    const [most, sharing] = [dice.between(3, 4, 1), dice.random()];
    const order = dice.mix([...plates.keys()]).sort((a, b) => seats[a].length - seats[b].length);
    for (const round of [1, 2, 3])
      for (const i of order) {
        const own = holes.filter((hole) => seatSets[i].has(hole));
        const size = area(plates[i].outline);
        if (own.length >= round || size < [0, 0, 15000, large][round]) continue;
        const roomy = seats[i].filter((seat) => isRoomy(seat) && (size < 15000 || !isUnderCentre(seat, i)));
        if (!roomy.length && !own.length) return undefined;
        // A plate with more screws than there are holes to take them can never be freed.
        const full = seatSets.filter((set) => holes.filter((hole) => set.has(hole)).length >= most);
        const light = roomy.filter((seat) => !full.some((set) => set.has(seat)));
        const alone = light.filter((seat) => seatSets.filter((set) => set.has(seat)).length === 1);
        const free = alone.length && !dice.chance(sharing) ? alone : light.length || own.length ? light : roomy;
        if (!free.length) continue;
        // Of a few places the one far from its other screws, or from its middle: plates are held at their ends.
        const away = (point: Point) =>
          Math.min(...(own.length ? own : [plates[i].middle]).map((hole) => distance(hole, point)));
        const tries = Array.from({ length: size < 15000 ? 1 : 4 }, () => dice.pick(free));
        holes.push(tries.sort((a, b) => away(b) - away(a))[0]);
      }
    const screws = holes.length;
    for (let i = 0; i < hidden; i++) {
      const free = seats.flat().filter(isRoomy);
      if (free.length) holes.push(dice.pick(free));
    }
    for (let i = 0; i < rail; i++) holes.push({ x: 124 * (i - (rail - 1) / 2), y: wall.railY });
    const free = keyPlaces.filter(isRoomy);
    if (hasKey && !free.length) return undefined;
    const key = hasKey ? dice.pick(free) : undefined;
    return {
      picture,
      holes: holes.map(({ x, y }) => [x, y]),
      screws,
      lockedHole: hasLockedHole ? holes.length - 1 : undefined,
      lockedScrew: key && dice.between(breakAt ? 1 : 0, screws - 1, 1),
      key: key && [key.x, key.y],
      breakable: breakAt && 0,
    };
  };
}
